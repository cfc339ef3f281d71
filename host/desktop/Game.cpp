/*
 * Builds a Game from the options, steps it frame by frame and holds the body of the program.
 * runDesktop reads the options, makes the Game and hands it either to a script or to its own play
 * loop. The constructor settles drivers, edition, clock and random seed first, because start and
 * GameLife then build on them; the view is opened by a function handed to GameLife. For scripts,
 * run and pause both go through frame, which is where the Director advances.
 */
#include "desktop/Game.h"

#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>

#include "data/Edition.h"
#include "desktop/Desk.h"
#include "desktop/Patience.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "draw/Art.h"
#include "host/Application.h"
#include "host/View.h"
#include "scene/Director.h"

using namespace eng;

Game::Game(const Options& options, const std::function<void()>& start) : host_(std::make_shared<StandInHost>()) {
    const bool scripted = !options.drive.empty();
    // SDL would otherwise catch SIGINT and SIGTERM and turn them into a quit event; the hint has
    // to be there before SDL starts.
    if (scripted) SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");  // a script ends where it stands
    if (scripted && !options.window) {
        SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
    }
    Edition::versionType = options.edition;
    Edition::springFestival = options.festival;
    if (options.halloween) Edition::halloween = 0;

    Clock::simulate(scripted);
    if (options.now) Clock::set(*options.now);
    // A script without a seed draws from 1 and so repeats itself. Otherwise the clock gives the
    // seed, which is why this follows Clock::set.
    std::srand(options.seed.value_or(scripted ? 1 : static_cast<unsigned>(Clock::seconds())));

    if (!scripted) Desk::furnish(*host_);
    if (start) {
        HostCalls::use(host_);
        start();
    }
    const std::string language = options.language.empty() && scripted ? "cn" : options.language;
    life_.emplace(GameLife::Home{options.profile, language}, [&] { openView(options); });
    ready_ = View::current() && life_->begin();
}

Game::~Game() {
    // The game's life ends while its host still answers. Only then is the host withdrawn, and only
    // if it is ours: with an empty start another one may be in use.
    life_.reset();
    if (&HostCalls::current() == host_.get()) HostCalls::use(nullptr);
}

void Game::openView(const Options& options) {
    Size size = options.size;
    // An unset size becomes 640 by 960, and zoom fits it to nine tenths of the room: 1080 usable
    // pixels give 972 / 960, about 1.01. Scripts keep 1.
    float zoom = 1;
    if (size.width <= 0) {
        size = {640, 960};
        SDL_Rect room;
        // As large as the screen has room for, the window's frame included.
        if (options.drive.empty() && SDL_InitSubSystem(SDL_INIT_VIDEO) == 0 &&
            SDL_GetDisplayUsableBounds(0, &room) == 0)
            zoom = std::clamp(static_cast<float>(room.h) * 0.9f / size.height, 0.4f, 2.0f);
    }
    if (View* view = View::create("Vellumtide", size, zoom)) view->onPicture(Desk::takePicture);
    if (SDL_Window* window = SDL_GL_GetCurrentWindow()) {
        SDL_Surface* flower = Art::get().draw("res/pic/home/icon.png", 2);
        SDL_SetWindowIcon(window, flower);
        SDL_FreeSurface(flower);
    }
}

bool Game::watched() const { return View::current() && View::current()->shown(); }

void Game::frame() {
    // Polls at least once; while the Director is stopped it waits and polls again, until that ends
    // or the window closes, which sets left_.
    if (watched()) {
        if (paced_) View::current()->nextFrame(1.0f / 60);
        while (!(left_ = !View::current()->poll()) && Director::stopped()) View::current()->wait();
    }
    nextStep();
    const Uint64 before = SDL_GetPerformanceCounter();
    Director::frame(1.0f / 60);
    const auto ticks = static_cast<double>(SDL_GetPerformanceCounter() - before);
    if (frameCall_) frameCall_(ticks / static_cast<double>(SDL_GetPerformanceFrequency()));
}

void Game::run(float seconds) {
    // Rounds to whole frames: 0.5 s are 30, and 0.005 s are none.
    for (long i = std::lround(seconds * 60); i > 0 && !left_; --i) frame();
}

void Game::pause(float seconds) {
    Application::current()->background();
    Clock::move(seconds);
    Application::current()->foreground();
    frame();
}

int runDesktop(int count, char** words, const std::function<void()>& start) {
    Options options;
    const std::vector<std::string> said(words + 1, words + count);
    std::string fault = options.read(said);
    Script script;
    if (fault.empty() && !options.drive.empty() && !options.help) {
        fault = script.open(options.drive);
        // A script may bring options of its own; those of the command line hold over them.
        if (fault.empty()) fault = options.read(script.options());
        // Given --seed 5 here and --seed 9 in the script, the passes leave 5, then 9, then 5
        // again.
        if (fault.empty()) fault = options.read(said);
    }
    if (!fault.empty() || options.help) {
        std::fprintf(fault.empty() ? stdout : stderr, "%s%s%s", fault.c_str(), fault.empty() ? "" : "\n",
                     Options::usage());
        return fault.empty() ? 0 : 2;
    }
    Game game(options, start);
    if (!game.ready()) return 1;
    if (!options.drive.empty()) return script.run(game);
    game.play();
    return 0;
}
