/*
 * Plays a piece into a finished recording: the voices are mixed dry, the room is added, the silent
 * end is cut and the gain is set from the measured levels. The order matters, since averaging the
 * sides and trimming both change the levels that the gain is worked out from. Loops go their own
 * way: their length stays exact, late notes wrap round to the start, and a first round that isn't
 * kept fills the room.
 */
#include "Studio.h"

#include <algorithm>
#include <cmath>

#include "Instruments.h"
#include "Score.h"

namespace {

constexpr double Pi = 3.14159265358979;
constexpr double HighestPeak = -2;  // dB; the encoder may add a little

// The floor makes silence -120 dB. Minus infinity would become an infinite gain in record(), and
// zero times that is not a number.
double decibels(double factor) { return 20 * std::log10(std::max(factor, 1e-6)); }
double factor(double decibels) { return std::pow(10, decibels / 20); }

/// A soft room: twelve echoes that feed each other and lose their brightness on the way. Their walls sway a little, or
/// the room would sing some notes and swallow others. After `length` samples they stand where they stood at first.
class Room {
  public:
    Room(double seconds, size_t length) {
        for (size_t i = 0; i < Lines; i++) {
            _echoes[i].resize(Lengths[i] + 2 * Sway);
            // Sets the loss on each trip so that, even without the dulling, a tone is down by 60
            // dB after `seconds`. Longer echoes lose more per trip, so they fade at the same pace
            // as the short ones.
            _keep[i] = std::pow(10, -3.0 * Lengths[i] / (seconds * SampleRate));
            // Rounded up to whole turns: in 9 seconds the first wall would sway 3.6 times, which
            // becomes 4.
            _turn[i] = 2 * Pi * std::ceil((.4 + .07 * i) * length / SampleRate) / length;
        }
    }

    std::array<double, 2> next(std::array<double, 2> in) {
        for (int side : {0, 1}) in[side] -= _bass[side] += .035 * (in[side] - _bass[side]);  // it would only boom
        std::array<double, Lines> heard;
        double sum = 0;
        for (size_t i = 0; i < Lines; i++) {
            const auto& echo = _echoes[i];
            const double ago = Lengths[i] + Sway * std::sin(_turn[i] * _now + i);
            const size_t whole = size_t(ago), at = _now + 2 * echo.size() - whole;
            // Reads between two samples, or the sway would jump by whole ones: 1200.25 ago is
            // three quarters of the sample 1200 back and one quarter of the one before it.
            const double between =
                echo[at % echo.size()] + (ago - whole) * (echo[(at - 1) % echo.size()] - echo[at % echo.size()]);
            _dull[i] += .75 * (between - _dull[i]);
            sum += heard[i] = _dull[i] * _keep[i];
        }
        std::array<double, 2> result = {};
        for (size_t i = 0; i < Lines; i++) {
            // Taking a sixth of the sum from each mixes the echoes and keeps their energy: a lone
            // 1 becomes 5/6 in its own line and -1/6 in the eleven others, and the squares still
            // add up to 1. Only `_keep` and `_dull` let the room fade.
            _echoes[i][_now % _echoes[i].size()] = in[i % 2] * (i % 4 < 2 ? 1 : -1) + heard[i] - sum * 2 / Lines;
            result[i % 2] += heard[i] * (i % 4 < 2 ? 1 : -1);
        }
        _now++;
        return result;
    }

  private:
    static constexpr size_t Lines = 12, Sway = 24;
    static constexpr std::array<size_t, Lines> Lengths = {1187, 1361, 1543, 1733, 1949, 2179,
                                                          2423, 2687, 2957, 3251, 3557, 3877};
    std::array<std::vector<double>, Lines> _echoes;
    std::array<double, Lines> _dull = {}, _keep = {}, _turn = {};
    std::array<double, 2> _bass = {};
    size_t _now = 0;
};

/// In a loop, what rings on after the end is heard at the beginning.
void addVoices(const Piece& piece, Stereo& dry) {
    std::mt19937 chance(1);
    // The generator's 0 to 2^32 - 1 is brought to 0 to 2, then to -range to range.
    auto about = [&](double range) { return range * (chance() / 2147483648.0 - 1); };
    const size_t length = dry[0].size();
    for (const Voice& voice : piece.voices) {
        // Pan runs along a quarter circle, which keeps the power the same everywhere: the middle
        // gives 1 and 1, far left 1.41 and 0.
        const double angle = (voice.pan + 1) * Pi / 4;
        const std::array<double, 2> sides = {std::cos(angle) * std::sqrt(2), std::sin(angle) * std::sqrt(2)};
        for (Note note : voice.notes) {
            if (piece.music) {
                // The start becomes an unsigned index below, so it must not fall under 0.
                note.start = std::max(0.0, note.start + about(.005));
                note.loudness *= 1 + about(.1);
            }
            const std::vector<float> played = playNote(voice.instrument, note, chance);
            const size_t start = size_t(note.start * SampleRate);
            for (size_t i = 0; i < played.size(); i++) {
                if (start + i >= length && !piece.loop) break;
                for (int side : {0, 1})
                    dry[side][(start + i) % length] += float(played[i] * voice.volume * sides[side]);
            }
        }
    }
}

/// A loop is played twice and recorded the second time, when the room is already full of it.
Stereo addRoom(const Piece& piece, const Stereo& dry) {
    Room room(piece.music ? 1.9 : .9, dry[0].size());
    Stereo wet = dry;
    for (int round = piece.loop ? 0 : 1; round < 2; round++)
        for (size_t i = 0; i < dry[0].size(); i++) {
            const auto echo = room.next({dry[0][i], dry[1][i]});
            for (int side : {0, 1}) wet[side][i] = float(dry[side][i] + piece.room * echo[side]);
        }
    return wet;
}

/// Cuts the silence after a sound, softly.
void trim(Stereo& sound) {
    // 48 dB down is about 1/251 of the peak. In pure silence the floor in decibels() keeps this
    // above 0, so the whole sound is cut away.
    const double quiet = factor(measure(sound).peak - 48);
    size_t end = sound[0].size();
    while (end > 0 && std::abs(sound[0][end - 1]) < quiet && std::abs(sound[1][end - 1]) < quiet) end--;
    const size_t fade = std::min<size_t>(end, SampleRate / 20);
    for (auto& side : sound) {
        side.resize(end);
        for (size_t i = 0; i < fade; i++) side[end - 1 - i] *= float(i) / float(fade);
    }
}

/// The ear's own weights, as in ITU-R BS.1770: a lift for the high, a cut for the very low.
std::vector<double> asHeard(const std::vector<float>& sound) {
    struct Filter {
        double b0, b1, b2, a1, a2, x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        double next(double x) {
            const double y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            // The older values have to move first, or both would hold the newest.
            x2 = x1, x1 = x, y2 = y1, y1 = y;
            return y;
        }
    };
    const double k = std::tan(Pi * 1681.97445 / SampleRate), q = .70717524, high = factor(3.99984385);
    const double middle = std::pow(high, .49966677), a = 1 + k / q + k * k;
    // Its gain is 1 for the lowest tones and `high`, about 4 dB, for the highest.
    Filter lift{(high + middle * k / q + k * k) / a, 2 * (k * k - high) / a, (high - middle * k / q + k * k) / a,
                2 * (k * k - 1) / a, (1 - k / q + k * k) / a};
    const double l = std::tan(Pi * 38.1354709 / SampleRate), p = .50032704, c = 1 + l / p + l * l;
    Filter cut{1, -2, 1, 2 * (l * l - 1) / c, (1 - l / p + l * l) / c};
    std::vector<double> result;
    for (float sample : sound) result.push_back(cut.next(lift.next(sample)));
    return result;
}

}  // namespace

Levels measure(const Stereo& sound) {
    Levels levels;
    const std::array<std::vector<double>, 2> heard = {asHeard(sound[0]), asHeard(sound[1])};
    const size_t length = sound[0].size(), window = SampleRate / 5;
    double all = 0, now = 0, loudest = 0, peak = 0;
    auto power = [&](size_t i) { return heard[0][i] * heard[0][i] + heard[1][i] * heard[1][i]; };
    for (size_t i = 0; i < length; i++) {
        all += power(i);
        now += power(i) - (i >= window ? power(i - window) : 0);
        loudest = std::max(loudest, now);
        peak = std::max<double>({peak, std::abs(sound[0][i]), std::abs(sound[1][i])});
    }
    levels.loudness = -.691 + decibels(std::sqrt(all / std::max<size_t>(length, 1)));
    // Divides by the whole window even when the sound is shorter: a steady tenth of a second
    // counts 3 dB less than the same sound held for longer.
    levels.moment = -.691 + decibels(std::sqrt(loudest / window));
    levels.peak = decibels(peak);
    return levels;
}

Stereo record(const Piece& piece) {
    constexpr double Ringing = 4;  // seconds after the last note, cut where it gets silent
    const size_t length = size_t(std::lround((piece.length + (piece.loop ? 0 : Ringing)) * SampleRate));
    Stereo dry = {std::vector<float>(length), std::vector<float>(length)};
    addVoices(piece, dry);
    Stereo sound = addRoom(piece, dry);
    if (!piece.music)
        for (size_t i = 0; i < length; i++) sound[0][i] = sound[1][i] = (sound[0][i] + sound[1][i]) / 2;
    if (!piece.loop) trim(sound);

    const Levels levels = measure(sound);
    const double wanted = piece.level - (piece.music ? levels.loudness : levels.moment);
    // The peak has the last word: for a level of -19, a loudness of -25 and a peak of -5, 6 dB are
    // wanted but 3 allowed, so the piece ends at -22.
    const double gain = factor(std::min(wanted, HighestPeak - levels.peak));
    for (auto& side : sound)
        for (float& sample : side) sample *= float(gain);
    return sound;
}
