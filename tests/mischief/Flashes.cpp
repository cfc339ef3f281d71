/*
 * Plays scripts in child processes and measures, on a small copy of the screen, how often each
 * quarter swings between bright and dark. Frames reach Watcher through the game's onFrame; it sums
 * the light for each Quarter, which keeps the times of its latest turns. The verdict leaves the
 * child as its exit status, and the parent counts those that aren't 0.
 */
#include "mischief/Flashes.h"

#include <SDL.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>

#include "Playground.h"
#include "app/GameApp.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "draw/RenderTarget.h"
#include "scene/Director.h"
#include "scene/Scene.h"

namespace fs = std::filesystem;

namespace {

/// A quarter of the screen. Its light turns when it goes the other way for a while; twice is a flash.
struct Quarter {
    double sum = 0, light = 0;
    bool rises = false;
    // Seven turns are three and a half flashes, so a whole second must lie between the first and
    // the last of them. The -9 puts unused places so far back that the first turns of a script
    // can't count as flashing.
    std::array<double, 7> turns{-9, -9, -9, -9, -9, -9, -9};  ///< when; the latest last

    void see(double now, double time) {
        constexpr double enough = 0.05;
        const bool turned = (now > light) != rises;
        // A swing back of less than 0.05 leaves light at its extreme, so that small steps add up:
        // after rising to 0.40, 0.37 is passed over, but 0.34 is a turn.
        if (turned && std::abs(now - light) < enough) return;
        if (turned) {
            std::shift_left(turns.begin(), turns.end(), 1);
            turns.back() = time;
            rises = !rises;
        }
        light = now;
    }
    bool flashes(double time) const { return time - turns.front() < 1; }
};

class Watcher {
  public:
    void look() {
        constexpr int everyThird = 3;
        constexpr float density = 0.05f;
        if (++frame_ % everyThird || !eng::Director::running()) return;
        if (!screen_) screen_ = eng::RenderTarget::create(eng::Director::windowSize(), density);
        screen_->clear(eng::Color::black());
        screen_->draw(eng::Director::running());
        SDL_Surface* picture = screen_->read();
        if (!picture) return;
        const auto* pixel = static_cast<const uint8_t*>(picture->pixels);
        for (int y = 0; y < picture->h; ++y)
            for (int x = 0; x < picture->w; ++x, pixel += 4) {
                const auto part = [&](int colour) { return std::pow(pixel[colour] / 255.0, 2.2); };
                quarters_[2 * (2 * y / picture->h) + 2 * x / picture->w].sum +=
                    0.2126 * part(0) + 0.7152 * part(1) + 0.0722 * part(2);
            }
        // Time is counted in frames, sixty to a second, whatever the real speed; dividing by a
        // quarter's pixels makes its sum a mean from 0 to 1.
        const double time = frame_ / 60.0, all = picture->w * picture->h / 4.0;
        for (Quarter& quarter : quarters_) {
            quarter.see(std::exchange(quarter.sum, 0) / all, time);
            if (quarter.flashes(time)) flashed = time;
        }
        SDL_FreeSurface(picture);
    }
    double flashed = 0;  ///< then, last

  private:
    eng::Hold<eng::RenderTarget> screen_;
    std::array<Quarter, 4> quarters_;
    int frame_ = 0;
};

bool flashes(const fs::path& file, const fs::path& profile) {
    Script script;
    Options options;
    script.open(file);
    options.read({"--drive", file, "--profile", profile});
    options.read(script.options());
    Game game(options, [] { startVellumtide(nullptr); });
    Watcher watcher;
    game.onFrame([&](double) { watcher.look(); });
    script.run(game);
    if (watcher.flashed > 0)
        std::fprintf(stderr, "%s flashes too quickly, %.1f seconds after its beginning\n", file.c_str(),
                     watcher.flashed);
    return watcher.flashed > 0;
}

}  // namespace

int Flashes::look(int from, int every) {
    int faults = 0, place = 0;
    const fs::path profile = fs::temp_directory_path() / ("flashes" + std::to_string(::getpid()));
    for (const auto& entry : fs::recursive_directory_iterator("tests/play")) {
        if (entry.path().extension() != ".play" || place++ % every != from) continue;
        fs::remove_all(profile);
        const pid_t child = playground::fork();  // each player is a process of his own
        // _Exit skips the exit handlers and static destructors copied from the parent. A crash
        // gives a status other than 0 as well, so it counts as a fault.
        if (child == 0) std::_Exit(flashes(entry.path(), profile));
        int status = 0;
        ::waitpid(child, &status, 0);
        faults += status != 0;
    }
    fs::remove_all(profile);
    return faults;
}
