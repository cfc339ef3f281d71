/*
 * Turns the notation of a score file into pieces whose notes carry seconds and hertz. Settings,
 * voices, sections and the play order are only gathered while the lines of a piece are read. Its
 * notes are worked out when the next sound begins or the file ends, so a section may stand below
 * the line that plays it. Voices have to come before the section lines that use them, and the
 * bar's length before the chords it divides. Time is counted in beats and becomes seconds as a
 * note is stored.
 */
#include "Score.h"

#include <algorithm>
#include <cmath>
#include <fstream>
#include <map>
#include <set>
#include <sstream>
#include <stdexcept>

namespace {

// Beats are sums of doubles, and ten times 0.1 isn't exactly 1. Without this margin a note could
// miss the chord that starts with it.
constexpr double Tiny = 1e-6;
constexpr double StrumSeconds = 0.011;  // between the notes of one chord

struct Line {
    int number = 0;
    std::string text;
};

struct Chord {
    int root = 0;         // pitch class, 0 is C
    std::set<int> tones;  // pitch classes
};

struct Section {
    std::vector<Chord> chords;  // one for each `chordBeats`
    // In beats from the section's start, rising, one for each chord: nextChord searches them by
    // halves, and chordTone uses the position found here for `chords` too.
    std::vector<double> chordStarts;
    double beats = 0;
    std::map<std::string, Line> lines;  // by voice
};

struct VoicePlan {
    Voice voice;
    int low = 60;  // from here upwards the chord's tones are counted
    Line line;     // what it plays where a section says nothing else
};

// In semitones above the root. A major seventh rubs against the root, which is left to the bass there.
const std::map<std::string, std::vector<int>> ChordKinds = {
    {"", {0, 4, 7}},        {"m", {0, 3, 7}},      {"7", {0, 4, 7, 10}},    {"maj7", {4, 7, 11}},
    {"m7", {0, 3, 7, 10}},  {"6", {0, 4, 7, 9}},   {"m6", {0, 3, 7, 9}},    {"7sus", {0, 5, 7, 10}},
    {"add9", {0, 2, 4, 7}}, {"dim", {0, 3, 6, 9}}, {"m7b5", {0, 3, 6, 10}}, {"9", {0, 2, 4, 10}},
};

double frequency(int key) { return 440 * std::pow(2, (key - 69) / 12.0); }

class Reader {
  public:
    explicit Reader(const std::string& path) : _path(path) {}

    std::vector<Piece> read() {
        std::ifstream in(_path);
        if (!in) throw std::runtime_error(_path + ": can't be read");
        for (std::string text; std::getline(in, text);) {
            _number++;
            // Within a line only a # after a space begins a comment; the one in F#4 has to stay.
            if (auto comment = text.find(" #"); comment != std::string::npos) text.resize(comment);
            std::istringstream words(text);
            std::string first;
            if (words >> first && first[0] != '#') command(first, words);
        }
        finishPiece();
        return std::move(_pieces);
    }

  private:
    [[noreturn]] void fail(const std::string& what) const {
        throw std::runtime_error(_path + ":" + std::to_string(_number) + ": " + what);
    }

    void command(const std::string& word, std::istringstream& rest) {
        if (word == "folder") {
            rest >> _folder;
        } else if (word == "sound") {
            finishPiece();
            startPiece(rest);
        } else if (_pieces.empty()) {
            fail("a score begins with a folder and a sound");
        } else if (word == "tempo") {
            double beatsPerMinute = 60;
            rest >> beatsPerMinute;
            // 120 beats per minute make 0.5 seconds. Notes are placed when the piece ends, so the
            // last tempo counts for all of it, also for the lines above.
            _beat = 60 / beatsPerMinute;
        } else if (word == "bar") {
            rest >> _bar;
        } else if (word == "level") {
            rest >> _pieces.back().level;
        } else if (word == "room") {
            rest >> _pieces.back().room;
        } else if (word == "voice") {
            addVoice(rest);
        } else if (word == "section") {
            startSection(rest);
        } else if (word == "chords") {
            addChords(_sections[_section], rest);
        } else if (word == "play") {
            for (std::string name; rest >> name;) _order.push_back(name);
        } else {
            auto known = [&](const VoicePlan& plan) { return plan.voice.name == word; };
            if (_section.empty() || std::none_of(_plans.begin(), _plans.end(), known)) fail("unknown word " + word);
            _sections[_section].lines[word] = remainder(rest);
        }
    }

    Line remainder(std::istringstream& rest) const {
        std::string text;
        std::getline(rest, text);
        return {_number, text};
    }

    void startPiece(std::istringstream& rest) {
        std::string name;
        rest >> name;
        Piece piece;
        piece.file = _folder + "/" + name + ".ogg";
        for (std::string word; rest >> word;) {
            if (word == "loop")
                piece.loop = true;
            else if (word == "music")
                piece.music = true;
            else
                fail("a sound is 'loop', 'music' or both, not " + word);
        }
        _pieces.push_back(piece);
        _plans.clear();
        _sections.clear();
        _order.clear();
        _section.clear();
        _beat = 1;
        _bar = 4;
    }

    // voice NAME=INSTRUMENT VOLUME [pan P] [low PITCH] [: notes]
    void addVoice(std::istringstream& rest) {
        VoicePlan plan;
        std::string name;
        rest >> name >> plan.voice.volume;
        const auto equals = name.find('=');
        plan.voice.name = name.substr(0, equals);
        plan.voice.instrument = equals == std::string::npos ? name : name.substr(equals + 1);
        for (std::string word; rest >> word;) {
            if (word == "pan") {
                rest >> plan.voice.pan;
            } else if (word == "low") {
                rest >> word;
                plan.low = key(word);
            } else if (word == ":") {
                plan.line = remainder(rest);
            } else {
                fail("unknown setting " + word);
            }
        }
        _plans.push_back(plan);
    }

    // section NAME [like OTHER]
    void startSection(std::istringstream& rest) {
        std::string like, other;
        rest >> _section >> like >> other;
        if (!like.empty() && (like != "like" || !_sections.count(other))) fail("no section to be like");
        // A copy, so later chords and lines change this section alone. Without "like" a name used
        // before starts empty again.
        _sections[_section] = like.empty() ? Section{} : Section(_sections[other]);
    }

    void addChords(Section& section, std::istringstream& rest) {
        section.chords.clear();
        section.chordStarts.clear();
        section.beats = 0;
        std::vector<std::string> names;
        auto closeBar = [&] {
            if (names.empty()) fail("a bar without a chord");
            for (size_t i = 0; i < names.size(); i++) {
                section.chords.push_back(chord(names[i]));
                // The chords of a bar share it evenly: in four beats, two start at 0 and 2, three
                // at 0, 1.33 and 2.67.
                section.chordStarts.push_back(section.beats + _bar * i / names.size());
            }
            section.beats += _bar;
            names.clear();
        };
        for (std::string word; rest >> word;) {
            if (word == "|")
                closeBar();
            else
                names.push_back(word);
        }
        closeBar();
    }

    Chord chord(const std::string& name) const {
        // Bb7 splits into Bb and 7, which gives root 10 and the tones 10, 2, 5 and 8. A bare C
        // leaves an empty kind, the major chord.
        const size_t kindStart = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
        const auto kind = ChordKinds.find(name.substr(kindStart));
        if (kind == ChordKinds.end()) fail("unknown chord " + name);
        Chord result;
        result.root = key(name.substr(0, kindStart) + "4") % 12;
        for (int tone : kind->second) result.tones.insert((result.root + tone) % 12);
        return result;
    }

    // Numbers the keys in semitones with C4 at 60: A4 is 12 * 5 + 9 = 69, Bb3 is 12 * 4 + 11 - 1 =
    // 58.
    int key(const std::string& name) const {
        static const std::map<char, int> Steps = {{'C', 0}, {'D', 2}, {'E', 4}, {'F', 5},
                                                  {'G', 7}, {'A', 9}, {'B', 11}};
        const auto step = name.empty() ? Steps.end() : Steps.find(name[0]);
        if (step == Steps.end() || name.size() < 2 || !std::isdigit(name.back())) fail("unknown note " + name);
        const int shift = name[1] == '#' ? 1 : name[1] == 'b' ? -1 : 0;
        return 12 * (name.back() - '0' + 1) + step->second + shift;
    }

    static bool ofChord(char name) { return std::isdigit(name) || name == 'R' || name == 'V'; }

    // Finds the first chord after `beat`; the one that sounds stands just before it. As the first
    // chord starts at 0, there is one before it unless the list is empty, which chordTone rules
    // out.
    static auto nextChord(const Section& section, double beat) {
        return std::upper_bound(section.chordStarts.begin(), section.chordStarts.end(), beat + Tiny);
    }

    // "R" the chord's root, "V" its fifth, a number its tones counted from the voice's lowest note upwards. A chord
    // that has just come stands on its root.
    int chordTone(const std::string& name, const Section& section, double beat, int low) const {
        if (section.chords.empty()) fail("no chord for " + name);
        const auto next = nextChord(section, beat);
        const Chord& chord = section.chords[next - section.chordStarts.begin() - 1];
        if (!std::isdigit(name[0])) {
            const bool root = name == "R" || beat < *std::prev(next) + Tiny;
            const int wanted = root ? chord.root : (chord.root + 7) % 12;
            // Takes the wanted pitch class at `low` or up to 11 keys above. With low at 40 (E2)
            // and an A chord, R gives 40 + (9 - 4 + 12) % 12 = 45 and V gives 40.
            return low + (wanted - low % 12 + 12) % 12;
        }
        // Starts one key below, so that `low` itself can be the first tone. From 60 upwards Am
        // counts 1 as 60, 2 as 64, 3 as 69 and 4 as 72.
        int key = low - 1;
        for (int left = std::stoi(name); left > 0;)
            if (chord.tones.count(++key % 12)) left--;
        return key;
    }

    // Reads one voice's line into notes from `start` on, again and again until it has filled its section. Returns how
    // many beats it took.
    double readNotes(VoicePlan& plan, const Line& line, const Section& section, double start) {
        _number = line.number;
        const bool once = section.beats == 0;
        double beat = 0;
        // One round is one pass through the line: 8 beats go twice into a section of 16. `before`
        // ends the loop when a pass adds nothing, as for a voice without a line, which would
        // otherwise go on forever.
        for (double before = -1; beat > before && (once ? beat == 0 : beat < section.beats - Tiny);) {
            before = beat;
            // A length holds until another is given: C4:2 D4 E4:1 lasts 2, 2 and 1 beats. The next
            // pass begins with 1 again.
            double length = 1;
            std::istringstream words(line.text);
            for (std::string word; words >> word;) {
                if (word == "|") {
                    if (!wholeBars(beat)) fail("the bar line is off, at beat " + std::to_string(beat));
                    continue;
                }
                // Tested where a word begins, but after the bar lines, so a closing "|" still
                // passes. Twelve notes of one beat fail in a section of 16: the second pass has
                // words left when it gets there.
                if (!once && beat > section.beats - Tiny) fail("longer than its section");
                for (std::string more; word[0] == '[' && word.find(']') == std::string::npos; word += " " + more)
                    if (!(words >> more)) fail("no ] after " + word);
                if (auto colon = word.find(':'); colon != std::string::npos) {
                    std::istringstream number(word.substr(colon + 1));
                    if (!(number >> length) || number.peek() != EOF) fail("no length in " + word);
                    word.resize(colon);
                }
                if (length <= 0) fail("a note needs a length");
                // A word that follows the chords is cut where they change: 1:8 over chords at 0
                // and 4 becomes two notes of 4 beats, each with its own pitch. heldUntil answers
                // with a later beat, so each round moves on.
                for (const double end = beat + length; beat < end - Tiny;) {
                    const double until = std::min(end, heldUntil(word, section, beat));
                    if (word != ".") addNotes(plan, word, section, start, beat, until - beat);
                    beat = until;
                }
            }
            if (!once && !wholeBars(beat)) fail("the last bar isn't full, at beat " + std::to_string(beat));
        }
        return beat;
    }

    // What is of the chord changes with it.
    static double heldUntil(const std::string& word, const Section& section, double beat) {
        const auto next = nextChord(section, beat);
        // In a group the character after "[" decides for the whole: [1 3] is cut at the next
        // chord, [C4 1] is held through it.
        const bool changes = ofChord(word[word[0] == '[']) && next != section.chordStarts.end();
        return changes ? *next : HUGE_VAL;
    }

    // std::remainder measures to the nearest multiple, so a sum just short of a full bar passes
    // too. fmod would give nearly a whole bar there.
    bool wholeBars(double beats) const { return std::abs(std::remainder(beats, _bar)) < Tiny; }

    void addNotes(VoicePlan& plan, std::string word, const Section& section, double start, double beat, double length) {
        Note note;
        note.start = (start + beat) * _beat;
        note.length = length * _beat;
        // Marks multiply: C4!! is 1.4 * 1.4 = 1.96 times as loud. They go first because they stand
        // behind the "]" of a group.
        for (; word.back() == '!' || word.back() == '~'; word.pop_back())
            note.loudness *= word.back() == '!' ? 1.4 : 0.6;
        if (word.front() == '[') word = word.substr(1, word.find(']') - 1);
        if (auto open = word.find('('); open != std::string::npos) {
            note.syllable = word.substr(open + 1, word.find(')') - open - 1);
            word.resize(open);
        }
        std::istringstream chordNotes(word);
        // The delay is in seconds and so the same at every tempo: the third note of a group starts
        // 0.022 s after the first.
        for (std::string name; chordNotes >> name; note.start += StrumSeconds) {
            note.pitches.clear();
            std::istringstream glide(name);
            for (std::string part; std::getline(glide, part, '>');) {
                note.pitches.push_back(
                    frequency(ofChord(part[0]) ? chordTone(part, section, beat, plan.low) : key(part)));
            }
            plan.voice.notes.push_back(note);
        }
    }

    // Works out the notes of the piece begun last. It has to run before startPiece, which clears
    // the voices and sections needed here; at the first sound there is nothing to finish yet.
    void finishPiece() {
        if (_pieces.empty()) return;
        Piece& piece = _pieces.back();
        double beats = 0;
        if (_order.empty()) {  // a short sound: each voice plays its line once
            // The empty section has no beats, which makes readNotes stop after one pass, and no
            // chords, so R, V and numbers fail here. The longest voice sets the length.
            for (auto& plan : _plans) beats = std::max(beats, readNotes(plan, plan.line, {}, 0));
        }
        for (const auto& name : _order) {
            if (!_sections.count(name)) fail("no section " + name);
            const Section& section = _sections[name];
            for (auto& plan : _plans) {
                const auto own = section.lines.find(plan.voice.name);
                // The beats it returns aren't used here: the section's own length moves the time
                // on, so the voices start the next one together.
                readNotes(plan, own == section.lines.end() ? plan.line : own->second, section, beats);
            }
            beats += section.beats;
        }
        piece.length = beats * _beat;
        for (auto& plan : _plans) piece.voices.push_back(std::move(plan.voice));
    }

    const std::string _path;
    int _number = 0;
    std::string _folder = ".";
    std::vector<Piece> _pieces;

    // of the piece that is being read
    std::vector<VoicePlan> _plans;
    std::map<std::string, Section> _sections;
    std::vector<std::string> _order;
    std::string _section;
    double _beat = 1;  // seconds
    double _bar = 4;   // beats
};

}  // namespace

std::vector<Piece> readScore(const std::string& path) { return Reader(path).read(); }
