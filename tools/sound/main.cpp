// Plays score files into Ogg files and listens to the result: see README.md.

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <exception>
#include <filesystem>

#include "Instruments.h"
#include "OggFile.h"
#include "Score.h"

namespace {

/// How far the wave jumps from the last sample to the first, against its greatest jump nearby. Above 1 it clicks.
double seam(const Stereo& sound) {
    double worst = 0;
    for (const auto& side : sound) {
        const size_t near = std::min<size_t>(side.size() / 2, SampleRate / 10);
        double usual = 1e-4;
        for (size_t i = 1; i < near; i++)
            usual = std::max<double>(
                {usual, std::abs(side[i] - side[i - 1]), std::abs(side[side.size() - i] - side[side.size() - i - 1])});
        worst = std::max(worst, std::abs(side.front() - side.back()) / usual);
    }
    return worst;
}

/// Prints what a player will hear and says whether it is fit to ship.
bool listen(const Piece& piece, const std::string& path) {
    const Stereo sound = readOgg(path);
    const Levels levels = measure(sound);
    const double loudness = piece.music ? levels.loudness : levels.moment, jump = piece.loop ? seam(sound) : 0;
    std::string faults;
    if (std::abs(loudness - piece.level) > 3) faults += "  far from its level";
    if (levels.peak > -1) faults += "  too loud at its peak";
    if (jump > 1) faults += "  clicks where it begins again";
    std::printf("%-44s %6.2f s %5.1f kB %6.1f LUFS, peak %5.1f dB, seam %.2f%s\n", piece.file.c_str(),
                double(sound[0].size()) / SampleRate, std::filesystem::file_size(path) / 1000.0, loudness, levels.peak,
                jump, faults.c_str());
    return faults.empty();
}

}  // namespace

int main(int count, char** arguments) {
    if (count < 3) {
        std::puts("compose FOLDER SCORE...   writes the sounds of the scores below FOLDER");
        return 2;
    }
    try {
        bool good = true;
        for (int i = 2; i < count; i++)
            for (const Piece& piece : readScore(arguments[i])) {
                const std::string path = std::string(arguments[1]) + "/" + piece.file;
                writeOgg(path, record(piece), piece.music, piece.loop);
                good &= listen(piece, path);
            }
        return good ? 0 : 1;
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}
