/*
 * Turns one note into samples by adding up sine partials, filtered noise and bubbles in a single
 * buffer. playNote() looks the instrument up in a table, checks the syllable, sizes the buffer for
 * the note and its release, and lets a Player add each part before the loudness is applied. Pitch
 * and envelope are shared by the parts; spoken notes also send their partials through formants
 * blended from the syllable's letters. Randomness comes from the caller's generator, so the same
 * sound needs the same seed and the same order of notes.
 */
#include "Instruments.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <stdexcept>

#include "Score.h"

namespace {

constexpr double Pi = 3.14159265358979;
// Compared with == as a marker, so a held tone must use exactly this value.
constexpr double Held = 1e9;  // a decay that never comes: the tone lasts as long as the note

struct Partial {
    double ratio;  // to the note's pitch
    double level;
    double decay = Held;  // seconds to a third, at A4; higher notes die sooner
};

struct Breath {  // filtered noise
    double level = 0;
    double ratio = 1;  // its middle, to the note's pitch
    double sharpness = 1;
    double decay = Held;
};

// The table below fills these fields by position, so a new field belongs at the end. Attack and
// release must be above 0, because the envelope divides by them. Partials may be empty, which
// leaves noise alone, as in the shaker.
struct Instrument {
    double attack, release;  // seconds
    std::vector<Partial> partials;
    Breath breath = {};
    double vibrato = 0;  // semitones
    double chorus = 0;   // semitones between two players
    bool speaks = false;
    bool bubbles = false;
};

/// A string: all harmonics, those that the finger's place forbids left out, the high ones soon gone.
std::vector<Partial> string(int count, double place, double softness, double decay) {
    // Partial n is slightly sharp, as on a stiff string: the tenth lies at 10.04 instead of 10.
    // Its level vanishes where n * place is whole, so a place of .3 silences the tenth. With a
    // decay of 1.1 the second partial gets 1.1 / 1.45 = 0.76 seconds.
    std::vector<Partial> result;
    for (int n = 1; n <= count; n++)
        result.push_back({n * std::sqrt(1 + 0.00008 * n * n),
                          std::abs(std::sin(n * Pi * place)) / std::pow(n, softness), decay / (1 + 0.45 * (n - 1))});
    return result;
}

/// A bow: all harmonics, lifted where the body of the violin rings.
std::vector<Partial> bowed(int count) {
    // The fundamental is held back to .8, and harmonics 5 to 7 are raised by 1.3. No decay is
    // given, so they last as long as the bow.
    std::vector<Partial> result;
    for (int n = 1; n <= count; n++)
        result.push_back({double(n), (n == 1 ? .8 : 1) * (n > 4 && n < 8 ? 1.3 : 1) / std::pow(n, 1.25)});
    return result;
}

std::vector<Partial> harmonics(std::initializer_list<double> levels) {
    std::vector<Partial> result;
    // The size before the push gives the ratio, so the first level belongs to the note's own
    // pitch, the second to its octave.
    for (double level : levels) result.push_back({result.size() + 1.0, level});
    return result;
}

const std::map<std::string, Instrument> Instruments = {
    // struck and plucked
    {"musicbox",
     {.002,
      1.3,
      {{1, 1, .9}, {2, .25, .6}, {3, .16, .4}, {4.1, .15, .35}, {6.27, .2, .16}, {8.9, .1, .08}, {11.6, .05, .05}},
      {.07, 5, 2, .008}}},
    {"celesta", {.003, 1.2, {{1, 1, .8}, {2, .15, .5}, {4, .24, .3}, {6.1, .1, .16}, {8.1, .08, .1}}}},
    {"bell", {.002, 2.2, {{1, 1, 1.1}, {2.0, .2, .8}, {2.76, .2, .45}, {5.4, .1, .2}, {8.9, .04, .08}}}},
    {"coin", {.001, .15, {{1, 1, .09}, {2.41, .5, .07}, {3.87, .3, .05}, {5.2, .15, .03}}, {.05, 3, 2, .005}}},
    {"marimba", {.004, .5, {{1, 1, .32}, {3.93, .28, .12}, {9.2, .05, .025}}, {.06, 2, 1, .01}}},
    {"harp", {.003, 1.4, string(26, .37, .95, 1.1)}},
    {"guitar", {.004, .25, string(24, .23, 1.1, .6), {.06, 5, 1, .012}}},
    {"pizzicato", {.004, .25, string(10, .3, 1.4, .16), {.05, 2, 1, .012}}},
    {"bass", {.012, .12, string(5, .4, 1.9, 1.0)}},
    // blown and bowed
    {"ocarina", {.05, .14, harmonics({1, .13, .08, .02}), {.035, 2, 1.5}, .13}},
    {"reed", {.03, .09, harmonics({1, .06, .42, .05, .2, .03, .08}), {.01, 3, 1}, .08}},
    {"flute", {.06, .16, harmonics({1, .5, .3, .13, .09, .05, .03, .02}), {.05, 3, 1}, .14}},
    {"violin", {.11, .3, bowed(16), {.02, 5, 1}, .17, .07}},
    {"pad", {.5, .9, harmonics({1, .5, .33, .25, .18, .14, .11, .09, .07, .06, .05, .04}), {}, 0, .12}},
    // water, wood, air
    {"drop", {.004, .09, {{1, 1, .09}, {2.02, .12, .05}}}},
    {"thud", {.003, .12, {{1, 1, .1}, {2.3, .3, .04}}, {.2, 4, .7, .02}}},
    {"wood", {.001, .06, {{1, 1, .022}, {2.71, .45, .012}}, {.25, 1.5, 1, .006}}},
    {"shaker", {.012, .05, {}, {4, 1, .8, .03}}},
    {"air", {.12, .3, {}, {2.4, 1, 1.4}}},
    {"rustle", {.03, .1, {}, {3, 1, .7, .12}}},
    {"brook", {1.2, 1.2, {}, {.2, 3, .5}, 0, 0, false, true}},
    {"bird", {.012, .03, harmonics({1, .06, .02})}},
    // she speaks: many even harmonics, shaped by the mouth
    {"speech",
     {.025, .07, harmonics({1, .6, .42, .32, .25, .2, .16, .13, .11, .09, .08, .07}), {.012, 5, .8}, .18, 0, true}},
};

struct Mouth {
    double first, second, third;  // the formants, Hz
    double open;                  // how much sound comes out
    bool vowel;
};

// The letters a syllable may hold. playNote() refuses others beforehand, so the lookups with at()
// in mouthAt() find theirs.
const std::map<char, Mouth> Sounds = {
    {'a', {950, 1500, 3000, 1, true}},    {'e', {600, 2300, 3200, 1, true}},    {'i', {390, 2900, 3700, .9, true}},
    {'o', {560, 980, 3000, 1, true}},     {'u', {420, 850, 2900, .9, true}},    {'m', {300, 1100, 2500, .22, false}},
    {'n', {320, 1700, 2700, .22, false}}, {'l', {420, 1400, 2900, .35, false}}, {'w', {400, 750, 2700, .35, false}},
    {'y', {380, 2700, 3500, .35, false}}, {'b', {350, 800, 2500, .04, false}},  {'d', {380, 1900, 2900, .04, false}},
};

/// The mouth at a moment of a syllable: consonants pass quickly, vowels share the rest and melt into each other.
Mouth mouthAt(const std::string& syllable, double time, double length) {
    constexpr double Consonant = 0.065;
    const auto vowels = std::count_if(syllable.begin(), syllable.end(), [](char c) { return Sounds.at(c).vowel; });
    // "ma" sung for 0.5 seconds leaves 0.5 - 0.065 = 0.435 for the vowel. The floor of 0.04 keeps
    // vowels alive in very short notes, and the divisor of at least 1 serves syllables without a
    // vowel.
    const double vowelTime =
        std::max(0.04, (length - Consonant * (syllable.size() - vowels)) / std::max<long>(vowels, 1));
    const double melt = vowels > 1 ? vowelTime * 0.6 : 0.035;
    Mouth mouth = Sounds.at(syllable[0]);
    double begin = 0;
    for (char c : syllable) {
        const Mouth& next = Sounds.at(c);
        // The change is centred on the letter's begin: half done at that moment, started half a
        // melt earlier. The first letter counts in full at once. Letters still to come have share
        // 0 and change nothing, so the loop needs no early end.
        const double x = std::clamp((time - begin) / melt + .5, 0.0, 1.0), share = begin == 0 ? 1 : x * x * (3 - 2 * x);
        auto blend = [share](double& value, double goal) { value += (goal - value) * share; };
        blend(mouth.first, next.first);
        blend(mouth.second, next.second);
        blend(mouth.third, next.third);
        blend(mouth.open, next.open);
        begin += next.vowel ? vowelTime : Consonant;
    }
    return mouth;
}

double through(const Mouth& mouth, double frequency) {
    // Gives 1 at the formant itself and one half at a distance of width, so 'a' lets the first
    // formant through in full at 950 Hz and by half at 1140.
    auto peak = [frequency](double middle, double width) {
        return 1 / (1 + std::pow((frequency - middle) / width, 2));
    };
    return mouth.open * (peak(mouth.first, 190) + .9 * peak(mouth.second, 260) + .4 * peak(mouth.third, 380));
}

double smooth(double x) { return x <= 0 ? 0 : x >= 1 ? 1 : x * x * (3 - 2 * x); }

// Keeps references, so the instrument and the note must outlive it. The add functions sum into out
// and can follow each other.
struct Player {
    const Instrument& instrument;
    const Note& note;
    std::vector<float> out;

    // At 32000 samples a second this is one millisecond.
    static constexpr int Block = 32;  // pitch and loudness are worked out once for so many samples

    double envelope(double time) const {
        // The second factor stays 1 until the note's length and falls to 0 at length + release,
        // just where the buffer ends, so nothing is cut off with a click.
        return smooth(time / instrument.attack) * smooth(1 - (time - note.length) / instrument.release);
    }

    double pitch(double time) const {
        const auto& way = note.pitches;
        // The pitches are spread evenly over the note: with three of them, a quarter of the way
        // gives place 0.5, midway between the first two. There must be at least one pitch, and the
        // length must be above 0.
        const double place = std::clamp(time / note.length, 0.0, 1.0) * (way.size() - 1);
        const size_t step = std::min<size_t>(place, way.size() - 1), next = std::min(step + 1, way.size() - 1);
        // Vibrato sets in after 0.15 seconds and is full at 0.55.
        const double wobble = instrument.vibrato * smooth((time - .15) / .4) * std::sin(2 * Pi * 5.2 * time);
        // Glides by ratio, not by difference, so it sounds even: halfway from 220 to 440 is 311.
        // On the last pitch next equals step and the ratio is 1.
        return way[step] * std::pow(way[next] / way[step], place - step) * std::pow(2, wobble / 12);
    }

    double fading(double decay, double time) const {
        // Scaled by the note's first pitch: a decay of .9 becomes 0.64 at 880 Hz.
        return decay == Held ? 1 : std::exp(-time / (decay * std::sqrt(440 / note.pitches[0])));
    }

    void addPartial(const Partial& partial, double detune, double phase) {
        const double ratio = partial.ratio * std::pow(2, detune / 12);
        // x and y are a point on the unit circle, turned by a fixed angle per sample; y is the
        // sine, without a call to sin() for each sample. The phase carries over between blocks, so
        // a change of pitch makes no jump.
        double x = std::cos(phase), y = std::sin(phase), level = 0;
        for (size_t from = 0; from < out.size(); from += Block) {
            // Taken at the block's end, because level climbs in a straight line and arrives at
            // goal there.
            const double time = double(from + Block) / SampleRate, frequency = pitch(time) * ratio;
            double goal = partial.level * fading(partial.decay, time) * envelope(time);
            // Tones above half the sample rate would fold back as false ones, so partials fade out
            // from 14400 Hz on.
            if (frequency > SampleRate * .45) goal = 0;
            if (instrument.speaks) goal *= through(mouthAt(note.syllable, time, note.length), frequency);
            const double angle = 2 * Pi * frequency / SampleRate, c = std::cos(angle), s = std::sin(angle);
            const double rise = (goal - level) / Block;
            for (size_t i = from; i < std::min(from + Block, out.size()); i++) {
                const double turned = x * c - y * s;
                y = x * s + y * c;
                x = turned;
                level += rise;
                out[i] += float(level * y);
            }
            // A decayed partial will not come back, so the rest is skipped. During the attack a
            // small goal means little, and held partials may swell again, as speech does after a
            // closed consonant.
            if (partial.decay != Held && time > instrument.attack && goal < 1e-5) break;
        }
    }

    /// Water over stones: bubbles of all sizes, each a drop whose tone rises while it dies away.
    void addBubbles(std::mt19937& chance) {
        // Spread evenly by ratio: a value is as likely between 1 and 2 as between .5 and 1, where
        // the range allows both.
        auto between = [&](double low, double high) { return low * std::pow(high / low, chance() / 4294967296.0); };
        for (double time = 0; time < note.length + instrument.release; time += between(.012, .2)) {
            // A larger size means a higher, softer and shorter bubble: it multiplies the pitch and
            // divides loudness and length.
            const double size = between(.7, 3.2), loudness = between(.1, 1) * envelope(time) / size;
            const double length = .05 / size, rise = between(.1, .8);
            double phase = 0;
            // After six lengths exp(-6), about 0.0025, is left, so the bubble can stop there.
            // Bubbles may overlap.
            for (size_t i = 0, from = size_t(time * SampleRate); from + i < out.size() && i < 6 * length * SampleRate;
                 i++) {
                const double age = double(i) / SampleRate;
                // The phase is summed up, because the pitch rises with age; multiplying pitch by
                // age would bend the tone wrongly.
                phase += 2 * Pi * pitch(time) * size * (1 + rise * age / length) / SampleRate;
                out[from + i] += float(loudness * smooth(age / .002) * std::exp(-age / length) * std::sin(phase));
            }
        }
    }

    void addBreath(std::mt19937& chance) {
        const Breath& breath = instrument.breath;
        double band = 0, low = 0;  // the memory of a state variable filter
        for (size_t i = 0; i < out.size(); i++) {
            const double time = double(i) / SampleRate;
            // The tangent below grows without limit towards half the sample rate, so the middle
            // stays under it.
            const double middle = std::min(pitch(time) * breath.ratio, SampleRate * .42);
            const double g = std::tan(Pi * middle / SampleRate), damping = 1 / breath.sharpness;
            const double noise = chance() / 2147483648.0 - 1;
            // This must use band and low from the sample before; both are renewed only afterwards.
            const double high = (noise - (damping + g) * band - low) / (1 + g * (g + damping));
            const double through = g * high + band;
            band = through + g * high;
            low += 2 * g * through;
            const double decay = breath.decay == Held ? 1 : std::exp(-time / breath.decay);
            // A sharper filter rings louder by 1 / damping; multiplying by damping evens that out,
            // so level means the same at any sharpness.
            out[i] += float(breath.level * damping * through * decay * envelope(time));
        }
    }
};

}  // namespace

std::vector<float> playNote(const std::string& name, const Note& note, std::mt19937& chance) {
    const auto found = Instruments.find(name);
    if (found == Instruments.end()) throw std::runtime_error("no instrument " + name);
    const Instrument& instrument = found->second;
    if (instrument.speaks && note.syllable.empty()) throw std::runtime_error(name + " needs syllables");
    for (char letter : note.syllable)
        if (!Sounds.count(letter)) throw std::runtime_error("can't say " + note.syllable);
    Player player{instrument, note, std::vector<float>(size_t((note.length + instrument.release) * SampleRate))};
    for (const Partial& partial : instrument.partials) {
        // Two players share the chorus, half up and half down: .07 becomes +.035 and -.035. The
        // second starts at another phase.
        player.addPartial(partial, instrument.chorus / 2, 0);
        if (instrument.chorus > 0) player.addPartial(partial, -instrument.chorus / 2, partial.ratio);
    }
    if (instrument.breath.level > 0) player.addBreath(chance);
    if (instrument.bubbles) player.addBubbles(chance);
    for (float& sample : player.out) sample *= float(note.loudness);
    // out is a member, so without the move it would be copied on return.
    return std::move(player.out);
}
