#include "desktop/Game.h"

#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <utility>

#include "audio/Audio.h"
#include "base/Log.h"
#include "data/Edition.h"
#include "desktop/Desk.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "draw/Renderer.h"
#include "host/Application.h"
#include "host/View.h"
#include "scene/Director.h"
#include "store/Files.h"
#include "store/Store.h"

using namespace eng;

static double now() {
    using namespace std::chrono;
    return duration<double>(steady_clock::now().time_since_epoch()).count();
}

static bool systemIsChinese() {
    SDL_Locale* wanted = SDL_GetPreferredLocales();
    const bool chinese = wanted && wanted[0].language && std::string(wanted[0].language) == "zh";
    SDL_free(wanted);
    return chinese;
}

static std::string dataFolder() {
    char* folder = SDL_GetPrefPath("", "Vellumtide");
    const std::string place = folder ? folder : ".";
    SDL_free(folder);
    return place;
}

Game::Game(const Options& options, std::function<void()> start) : scripted_(!options.drive.empty()) {
    if (scripted_ && !options.window) {
        SDL_setenv("SDL_VIDEODRIVER", "offscreen", 1);
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
    }
    if (!findResources()) return;
    Edition::versionType = options.edition;
    Edition::springFestival = options.festival;
    if (options.halloween) Edition::halloween = 0;
    Edition::chinese = options.language.empty() ? scripted_ || systemIsChinese() : options.language == "cn";

    Clock::simulate(scripted_);
    if (options.now) Clock::set(*options.now);
    std::srand(options.seed.value_or(scripted_ ? 1 : static_cast<unsigned>(Clock::seconds())));

    Files::setWritable(options.profile.empty() ? dataFolder() : options.profile);
    Store::open(Files::writable() + "saved.db");
    host_ = std::make_shared<StandInHost>();
    if (!scripted_) Desk::furnish(*host_, [this] { leave(); });
    HostCalls::use(host_);

    start();
    Application* game = Application::current();
    ready_ = game && openView(options) && game->launch();
    last_ = now();
}

Game::~Game() {
    // A player who closes the window leaves the game as one who goes home on a phone.
    if (Application* game = Application::current(); game && ready_ && !Director::stopped()) game->background();
    Director::end();
    HostCalls::use(nullptr);
    Store::close();
    Audio::close();
    View::close();  // the graphics driver stays until the process ends: unloading it is slow
}

/// The folder with "res/": where the program was started, or near the program itself.
bool Game::findResources() {
    char* folder = SDL_GetBasePath();
    const std::string program = folder ? folder : "./";
    SDL_free(folder);
    for (const std::string& place : {std::string("."), program, program + "..", program + "../.."}) {
        if (!std::filesystem::is_directory(place + "/res")) continue;
        Files::setBase(place);
        return true;
    }
    View::say("The game's folder \"res\" is missing. Start the game from its own folder.");
    return false;
}

bool Game::openView(const Options& options) {
    Size size = options.size;
    float zoom = 1;
    if (size.width <= 0) {
        size = {640, 960};
        SDL_Rect room;
        // As large as the screen has room for, the window's frame included.
        if (!scripted_ && SDL_InitSubSystem(SDL_INIT_VIDEO) == 0 && SDL_GetDisplayUsableBounds(0, &room) == 0)
            zoom = std::clamp(static_cast<float>(room.h) * 0.9f / size.height, 0.4f, 2.0f);
    }
    View* view = View::create("Vellumtide", size, zoom);
    if (view) view->onPicture([] { Desk::takePicture(); });
    return view != nullptr;
}

bool Game::watched() const { return View::current() && View::current()->shown(); }

/// The screen sets the pace; this keeps to it where there is none, or a faster one.
void Game::pace(float interval) {
    const double early = last_ + interval - now();
    if (early > 0.002) SDL_Delay(static_cast<Uint32>((early - 0.001) * 1000));
}

int Game::play() {
    View* view = View::current();
    while (!left_ && view->poll()) {
        if (Director::stopped()) {
            view->wait();
            last_ = now();
            continue;
        }
        pace(Director::interval());
        const double time = now(), passed = time - std::exchange(last_, time);
        Director::frame(static_cast<float>(passed));
    }
    return 0;
}

void Game::frame() {
    if (watched()) {
        if (paced_) pace(1.0f / 60);
        if (!View::current()->poll()) left_ = true;
    }
    last_ = now();
    Director::frame(1.0f / 60);
    if (frameCall_) frameCall_(now() - last_);
}

void Game::run(float seconds) {
    for (long i = std::lround(seconds * 60); i > 0; --i) frame();
}

void Game::pause(float seconds) {
    Application::current()->background();
    Clock::move(seconds);
    Application::current()->foreground();
    frame();
}

int runDesktop(int count, char** words, std::function<void()> start) {
    Options options;
    const std::vector<std::string> said(words + 1, words + count);
    std::string fault = options.read(said);
    Script script;
    if (fault.empty() && !options.drive.empty() && !options.help) {
        fault = script.open(options.drive);
        // A script may bring options of its own; those of the command line hold over them.
        if (fault.empty()) fault = options.read(script.options());
        if (fault.empty()) fault = options.read(said);
    }
    if (!fault.empty() || options.help) {
        std::fprintf(fault.empty() ? stdout : stderr, "%s%s%s", fault.c_str(), fault.empty() ? "" : "\n",
                     Options::usage());
        return fault.empty() ? 0 : 2;
    }
    Game game(options, std::move(start));
    if (!game.ready()) return 1;
    return options.drive.empty() ? game.play() : script.run(game);
}
