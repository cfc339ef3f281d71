#pragma once
#include <string>
#include <vector>

/// What a score file says, worked out to the last note. README.md describes the notation.

struct Note {
    double start = 0, length = 0;  ///< seconds
    std::vector<double> pitches;   ///< Hz; the tone glides evenly from one to the next
    double loudness = 1;
    std::string syllable;  ///< for voices that speak
};

struct Voice {
    std::string name, instrument;
    double volume = 1;
    double pan = 0;  ///< -1 left to 1 right
    std::vector<Note> notes;
};

struct Piece {
    std::string file;    ///< below the project's folder
    bool music = false;  ///< stereo, played by a hand that is never quite even
    bool loop = false;
    double length = 0;   ///< seconds; what rings on after them runs into the next round of a loop
    double level = -19;  ///< LUFS: of the whole piece for music, of its loudest moment for an effect
    double room = 0.15;  ///< share of reverb
    std::vector<Voice> voices;
};

/// Throws std::runtime_error with file and line when the score makes no sense.
std::vector<Piece> readScore(const std::string& path);
