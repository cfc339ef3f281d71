#include "app/GameApp.h"

#include <algorithm>
#include <memory>

#include "app/HostReports.h"
#include "app/ShapForm.h"
#include "base/Log.h"
#include "basics/TovLayout.h"
#include "data/Edition.h"
#include "data/MessageId.h"
#include "data/VideoId.h"
#include "draw/Renderer.h"
#include "host/View.h"
#include "minigames/MiniGameVisit.h"
#include "platform/TovSDK.h"
#include "player/EntityMgr.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "shop/Orders.h"
#include "store/Files.h"
#include "store/Store.h"
#include "time/Schedule.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/UIManager.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/Scenes.h"
#include "ui/frame/SoundManage.h"
#include "ui/frame/TimeManager.h"

using namespace eng;

static std::unique_ptr<GameApp> app;

extern "C" void startVellumtide(void*) {
    logInfo("main: the game's library was started");
    app = std::make_unique<GameApp>();
}

void GameApp::openView() { View::create("Vellumtide", {640, 960}); }

void GameApp::wantContext() {
    View::setBits({8, 8, 8, 8, 24, 8, 0});
    // Making a window takes a while, and so does the first picture that it shows.
    const Size screen = Director::deviceSize();
    const float density = std::min(screen.width / TOV_DEFAULT_W, screen.height / TOV_DEFAULT_H);
    if (const std::string first = ShapForm::picture(); !first.empty()) Renderer::get().drawEarly(first, density);
}

/// A phone may start the game again in the process where the player left it: nothing of that life may be left.
static void forgetLastLife() {
    EntityMgr::get().clearPlayer();
    SceneManager::forget();
    SoundManage::forget();
    TovSDK::forget();
    Orders::stopWaiting();
    Video::forgetWhoWaits();
    Tell::forget();
}

bool GameApp::launch() {
    forgetLastLife();
    if (!View::current()) openView();
    TovLayout::fitWindow();
    Director::setInterval(1.0f / 60);
    Layout::setLanguage(Edition::chinese ? "cn" : "en");
    EntityMgr::get().createPlayer();
    if (Store::state() == Store::inUse) {
        View::say(Tell::message(msg::openTwice));
        return false;
    }
    HostReports::listen(Files::writable() + "receipts.txt");
    EntityMgr::get().createEventCenterMgr();
    Files::addSearchPath("res");
    TimeManager::rememberDay();
    MiniGameVisit::installHooks();
    SceneManager::get().onStartGame();
    if (const View* view = View::current(); view && view->shown())
        Director::afterDrawing([] { Layout::readAhead("res/ui/layouts.txt"); });
    return true;
}

void GameApp::background() {
    sentAway_ = TovSDK::get().sentAway() || Video::awaited();
    SceneManager::get().onGamePauseCall();
    Director::stop();
}

void GameApp::uncovered() {
    // Not an action of the running scene: one that is replaced meanwhile would leave the game's clock standing.
    if (Director::running()) Schedule::after(this, "RESUME", 0.05f, [] { SceneManager::get().onGameResumeCall(); });
    Director::start();
}

void GameApp::foreground() {
    uncovered();
    if (!Edition::isStore() && Player::get().isHaveStartGame() && !sentAway_)
        TovSDK::get().showInterstitialAd(ad::backInTheGame);
}

// What stands keeps its places until the next scene. But a phone's bars may go a moment after the first one has come.
void GameApp::resized() {
    Schedule::after(this, "FIT", 0.1f, [] {
        if (Player::get().isHaveStartGame()) return;
        if (auto* first = dynamic_cast<FrameScene*>(Director::running())) first->fitWindow();
    });
}

void GameApp::savedAnew() { EntityMgr::get().reload(); }

std::vector<Application::OpenWindow> GameApp::openWindows() const {
    std::vector<OpenWindow> open;
    for (int id = 0; id < WINDOW_COUNT; ++id)
        if (const auto window = static_cast<WINDOW_ID>(id); UIManager::findForm(window))
            open.push_back({id, windowName(window)});
    return open;
}

bool GameApp::openWindow(const std::string& name, const std::vector<int>& arguments) {
    const auto argument = [&](size_t i) { return i < arguments.size() ? arguments[i] : 0; };
    const WINDOW_ID id = windowId(name.c_str());
    return UIFactory::open(id, {argument(0), argument(1), argument(2)});
}
