#include "app/GameLife.h"

#include <SDL.h>

#include <cstdlib>
#include <future>

#include "app/GameApp.h"
#include "audio/Audio.h"
#include "data/Edition.h"
#include "draw/Renderer.h"
#include "host/View.h"
#include "player/PlayerTables.h"
#include "scene/Director.h"
#include "store/Files.h"
#include "store/Store.h"
#include "time/Clock.h"

using namespace eng;

/// In the app's package, in the folder where the program was started, or near the program itself.
static bool findResources() {
    char* folder = SDL_GetBasePath();
    const std::string program = folder ? folder : "./";
    SDL_free(folder);
    for (const std::string& place : {std::string(), program + "..", program + "../.."}) {
        Files::setBase(place);
        if (!Files::find("res/config/Message.json").empty()) return true;
    }
    return false;
}

static std::string dataFolder() {
    char* folder = SDL_GetPrefPath("", "Vellumtide");
    const std::string place = folder ? folder : ".";
    SDL_free(folder);
    return place;
}

static bool playerIsChinese() {
    SDL_Locale* wanted = SDL_GetPreferredLocales();
    const bool chinese = wanted && wanted[0].language && std::string(wanted[0].language) == "zh";
    SDL_free(wanted);
    return chinese;
}

GameLife::GameLife(const Home& home, const std::function<void()>& openView) : complete_(findResources()) {
    Edition::chinese = home.language.empty() ? playerIsChinese() : home.language == "cn";
    Files::setWritable(home.saved.empty() ? dataFolder() : home.saved);
    Renderer::wantContext();  // sets the environment, which no other thread may read meanwhile
    auto reading = std::async(std::launch::async, [this] {
        Store::open(Files::writable() + "saved.db");
        if (complete_) PlayerTables::read();
        SDL_TLSCleanup();  // its last error messages
    });
    openView();
    reading.get();
}

GameLife::~GameLife() {
    // A player who closes the window leaves the game as one who goes home on a phone.
    if (Application* game = Application::current(); game && begun_ && !Director::stopped()) game->background();
    Director::end();
    Store::close();
    Audio::close();
    View::close();  // the graphics driver stays until the process ends: unloading it is slow
}

bool GameLife::begin() {
    if (!complete_) View::say("The game's folder \"res\" is missing. Start the game from its own folder.");
    Application* game = Application::current();
    begun_ = complete_ && game && game->launch() && View::current();
    return begun_;
}

void GameLife::play() {
    View* view = View::current();
    while (view->poll()) Director::stopped() ? view->wait() : Director::frame(view->nextFrame(Director::interval()));
}

int playVellumtide(int count, char** words) {
    std::srand(static_cast<unsigned>(Clock::seconds()));
    bool begun = false;
    {
        GameLife life({"", count > 1 ? words[1] : ""}, GameApp::openView);
        begun = life.begin();
        if (begun) life.play();
    }
    SDL_Quit();  // the next activity begins with a new SDL
    return begun ? 0 : 1;
}
