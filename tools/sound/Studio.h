#pragma once
#include <array>
#include <vector>

struct Piece;

/// Samples from -1 to 1. A mono recording has the same on both sides.
using Stereo = std::array<std::vector<float>, 2>;

/// Plays all voices, adds the room and brings the piece to its level.
Stereo record(const Piece& piece);

struct Levels {
    double loudness = -99;  ///< LUFS, of the whole
    double moment = -99;    ///< LUFS, of the loudest fifth of a second
    double peak = -99;      ///< dB
};
Levels measure(const Stereo& sound);
