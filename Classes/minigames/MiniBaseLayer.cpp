/*
 * Runs the frame around a mini-game: countdown, clock, score, pause and end. A game loads its
 * layout first, then counts down and, if it is timed, starts the clock; each tick lowers the time
 * until the end panel opens. Stars and time signs change the counters when they arrive, not when
 * they set off. The state decides what is allowed: pausing needs a running game, resuming a paused
 * one, and after the end late arrivals are ignored. Both panels lead on by replacing the scene or
 * returning to the main game, and the volumes silenced by a pause are put back before that.
 */
#include "minigames/MiniBaseLayer.h"

#include <algorithm>
#include <utility>

#include "action/Action.h"
#include "audio/Audio.h"
#include "basics/TovUtils.h"
#include "data/Edition.h"
#include "data/VideoId.h"
#include "draw/Sprite.h"
#include "minigames/MiniGame.h"
#include "platform/TovSDK.h"
#include "scene/Director.h"
#include "ui/Layout.h"

using namespace eng;

constexpr int kFlyingZ = 10;

MiniBaseLayer::~MiniBaseLayer() {
    // The layer may go while paused, and the muted volumes would otherwise outlast it.
    restoreVolumes();
    MiniGTools::getInstance().stopAllSound();
}

// --- the game's own screen ---

void MiniBaseLayer::loadGame(const std::string& layout) {
    load(layout);
    Widget* pause = node<Widget>("Button_Pause");
    toTheRight(pause);
    onClick(pause, [this] { showPausePanel(); });
    node<DigitLabel>("Label_Target")->setText(miniGameDatas[static_cast<size_t>(gameIndex)].target);
}

// Each picture lives a second, but the next follows after 0.6, so they overlap a little. The four
// steps take 2.4 seconds before `begin` is called.
void MiniBaseLayer::countDown(EFFECT_MUSIC music, std::function<void()> begin) {
    const auto show = [this](const char* picture, EFFECT_MUSIC sound) {
        return act::sequence(
            act::call([this, picture, sound] {
                MiniGTools::getInstance().playEffect(sound);
                Sprite* number = Sprite::create(MiniGTools::path(picture));
                number->setPosition(middle());
                number->setScale(4);
                addChild(number, kFlyingZ);
                number->run(act::sequence(act::scaleTo(0.5f, 1), act::fadeOut(0.5f), act::removeSelf()));
            }),
            act::delay(0.6f));
    };
    // As an action: a game that this one replaces silences everything when it goes.
    run(act::sequence(act::call([music] { MiniGTools::getInstance().playBgMusic(music, true); }),
                      show("Common/countdown_03.png", EFFECT_321), show("Common/countdown_02.png", EFFECT_321),
                      show("Common/countdown_01.png", EFFECT_321), show("Common/countdown_go.png", EFFECT_GO),
                      act::call(std::move(begin))));
}

void MiniBaseLayer::refresh() {
    node<DigitLabel>("Label_Coin")->setText(score);
    if (auto* time = root()->maybe<DigitLabel>("Label_Time")) time->setText(MiniGTools::intToTime(timeLeft));
}

void MiniBaseLayer::startClock(float wavePeriod, std::function<void()> wave) {
    every(1, "clock", [this](float) { tick(); });
    every(wavePeriod, "wave", [wave = std::move(wave)](float) { wave(); });
}

// The counter shows 0 before the panel opens, and both timers are stopped first so that no further
// wave or tick comes after the end.
void MiniBaseLayer::tick() {
    timeLeft = std::max(timeLeft - 1, 0);
    refresh();
    if (timeLeft > 0) return;
    unschedule("clock");
    unschedule("wave");
    showGameOverPanel();
}

void MiniBaseLayer::changeTime(int seconds) {
    if (isOver()) return;
    // With 115 seconds left, a bonus of 10 gives 120, not 125. A penalty that reaches 0 does not
    // end the game here; the next tick finds 0 and does.
    timeLeft = std::clamp(timeLeft + seconds, 0, kGameTime);
    refresh();
    MiniGTools::getInstance().playEffect(seconds < 0 ? EFFECT_DECREASETIME : EFFECT_INCREASETIME);
}

void MiniBaseLayer::forget(Node* node) { std::erase(pauseNodes, Hold<Node>(node)); }

// --- what flies to the top bar ---

void MiniBaseLayer::fly(Node* thing, float sideways, Node* to, float delay, std::function<void()> arrived) {
    // The goal is worked out now, in world coordinates, and used as a position in this layer. That
    // fits as long as the layer itself is neither shifted nor scaled, and a counter that moves
    // later is not followed.
    const Vec2 out(sideways, static_cast<float>(tov::TovUtils::idleChance(60) - 130));
    const float high = static_cast<float>(tov::TovUtils::idleChance(60) + 70);
    // Hidden while it waits, or it would lie visibly at its start until the delay is over.
    thing->setVisible(delay <= 0);
    addChild(thing, kFlyingZ);
    thing->run(
        act::sequence(act::delay(delay), act::show(), act::jumpBy(0.3f, out, high, 1), act::delay(0.3f),
                      act::together(act::moveTo(0.5f, to->parent()->toWorld(to->position())), act::scaleTo(0.5f, 0.2f)),
                      act::call(std::move(arrived)), act::removeSelf()));
}

void MiniBaseLayer::flyStars(int count, Vec2 from, float delay) {
    for (int i = 0; i < count; ++i) {
        Sprite* star = Sprite::create(MiniGTools::path("Common/ui_minigame_floor_stars.png"));
        star->setPosition(from);
        // One star is one point, so the score climbs star by star. The end is checked on arrival,
        // since the game may finish while stars are in the air.
        fly(star, static_cast<float>(tov::TovUtils::idleChance(100) - 50), node("Label_Coin"), delay, [this] {
            if (isOver()) return;
            ++score;
            refresh();
            MiniGTools::getInstance().playEffect(EFFECT_COIN1);
        });
    }
}

void MiniBaseLayer::flyTime(int seconds, SpriteFrame* picture, Vec2 from, float delay) {
    Sprite* clock = Sprite::create(MiniGTools::path("Common/mini_ui_info_time.png"));
    clock->setPosition(from);
    Sprite* number = Sprite::create(picture);
    number->setAnchor({0, 0.5f});
    number->setPosition(clock->size().width * 1.1f, clock->size().height / 2);
    number->setScale(0.6f);
    // As a child of the clock sign, the number moves, shrinks and disappears with it.
    clock->addChild(number);
    fly(clock, 0, node("Label_Time"), delay, [this, seconds] { changeTime(seconds); });
}

// --- pause ---

void MiniBaseLayer::pauseMiniGame() {
    // A second pause would save the volumes already set to 0, and the sound would stay off after
    // resuming.
    if (gameState != playing) return;
    gameState = paused;
    musicVolume = Audio::musicVolume();
    effectVolume = Audio::effectVolume();
    Audio::setMusicVolume(0);
    Audio::setEffectVolume(0);
    pause();
    // The moving things are paused one by one, besides the layer itself. Whatever a game moves
    // outside this list needs its own handling in an override.
    for (Node* each : pauseNodes) each->pause();
}

void MiniBaseLayer::resumeMiniGame() {
    if (gameState != paused) return;
    // Must come before the state changes, because the volumes are restored only while the state is
    // still `paused`.
    restoreVolumes();
    gameState = playing;
    resume();
    for (Node* each : pauseNodes) each->resume();
    MiniGTools::getInstance().hideNativeAd();
}

void MiniBaseLayer::restoreVolumes() {
    if (gameState != paused) return;
    Audio::setMusicVolume(musicVolume);
    Audio::setEffectVolume(effectVolume);
}

void MiniBaseLayer::resumeGame() {
    resumeMiniGame();
    if (Node* panel = pausePanel.get()) panel->removeFromParent();
}

void MiniBaseLayer::restartGame() {
    restoreVolumes();
    MiniGTools::getInstance().hideNativeAd();
    Director::replace(anotherGame());
}

bool MiniBaseLayer::win() {
    if (score < target()) return false;
    // Asked both when the end panel opens and when the player quits, so the flag keeps the reward
    // from being given twice. Quitting from the pause with enough points also counts as won.
    if (!std::exchange(rewarded_, true)) MiniGTools::getInstance().win();
    return true;
}

void MiniBaseLayer::quitGame() {
    restoreVolumes();
    MiniGTools::getInstance().hideNativeAd();
    constexpr int won = 1;
    if (win())
        MiniGTools::getInstance().returnGameMainScene(won);
    else
        Director::replace(MiniGame::loadMiniGame(false));
}

void MiniBaseLayer::onBack() {
    switch (gameState) {
        case playing: return showPausePanel();
        case paused: return resumeGame();
        case over: return quitGame();
    }
}

// --- the two panels ---

Node* MiniBaseLayer::openPanel(const std::string& layout, bool nativeAd) {
    TovSDK::get().hideBannerAD();
    Node* panel = Layout::load(MiniGTools::path(layout));
    panel->setSize({width(), height()});
    panel->child("Img_Center")->setPosition(middle());
    if (nativeAd) {  // between title and buttons
        Node *board = panel->descendant("Panel_Board"), *bottom = board->descendant("Panel_Board_Bottom");
        board->descendant("Panel_Board_Top")->setY(board->size().height + 50);
        bottom->setY(-10 - bottom->size().height);
    }
    Node* sheet = makeWith<MiniGameSheet>();
    sheet->addChild(panel);
    // The sheet hangs on the running scene above the game, not on this layer, which stands still
    // during a pause.
    Director::running()->addChild(sheet, 1);
    return sheet;
}

// `native` is set by the callers only in the store edition and the interstitial is left out there,
// so a panel shows at most one of the two.
void MiniBaseLayer::showAd(Node* panel, int kind, bool native, int interstitial) {
    Node* board = panel->descendant("Panel_Board");
    board->run(act::sequence(act::delay(0.5f), act::call([board, kind, native, interstitial] {
                                 if (native) MiniGTools::getInstance().showNativeAd(board, kind);
                                 if (!Edition::isStore() && interstitial)
                                     TovSDK::get().showInterstitialAd(interstitial);
                             })));
}

// Swells from nothing to 1.3, dips to 0.9 and settles at 1, a tenth of a second each. The node
// ends at scale 1 whatever its scale was before.
void MiniBaseLayer::popUp(Node* node, float delay) {
    node->stopActions();
    node->setScale(0);
    node->run(
        act::sequence(act::delay(delay), act::scaleTo(0.1f, 1.3f), act::scaleTo(0.1f, 0.9f), act::scaleTo(0.1f, 1)));
}

void MiniBaseLayer::showPausePanel() {
    if (gameState != playing) return;
    pauseMiniGame();
    const MiniGTools& tools = MiniGTools::getInstance();
    // Here the native ad gives way only if a random pop-up is available and the two exclude each
    // other. The end panel is stricter: there the exclusion alone is enough.
    const bool native = Edition::isStore() && tools.isNativeAdLoaded() &&
                        !(tools.isShowRandomPopAvailable() && tools.isRejectPopAndNative());
    Node* panel = openPanel("Mini_Game_Pause.json", native);
    pausePanel = panel;

    const auto button = [this, panel](const char* name, void (MiniBaseLayer::*call)(), float delay) {
        auto* found = panel->find<Widget>(name);
        onClick(found, [this, call] { (this->*call)(); });
        popUp(found, delay);
        return found;
    };
    popUp(panel->descendant("Img_Title"), 0.2f);
    button("Button_Restart", &MiniBaseLayer::restartGame, 0.6f);
    button("Button_Quit", &MiniBaseLayer::quitGame, 0.6f);
    // Where the pause button is, one tap goes in and out.
    Node* close = button("Button_Close", &MiniBaseLayer::resumeGame, 0.8f);
    const Node* pause = node("Button_Pause");
    // The two buttons have different parents, so the place goes through world coordinates into the
    // close button's own parent.
    close->setPosition(close->parent()->toNode(pause->parent()->toWorld(pause->position())));
    showAd(panel, 1, native, ad::miniGamePaused);
}

void MiniBaseLayer::showGameOverPanel() {
    if (isOver()) return;
    // Set before anything else, so that a second call returns at once and things still flying no
    // longer change the score the panel shows.
    gameState = over;
    refresh();
    const MiniGTools& tools = MiniGTools::getInstance();
    const bool native = Edition::isStore() && !tools.isRejectPopAndNative() && tools.isNativeAdLoaded();
    Node* panel = openPanel("Mini_Game_GameOver.json", native);

    const bool won = win();
    tools.stopBgMusic();  // its end has a tune of its own
    tools.playEffect(won ? EFFECT_GAMEWIN : EFFECT_GAMEOVER);
    // Hides the one of the pair that does not apply and returns the other.
    const auto either = [panel, won](const char* ifWon, const char* ifLost) {
        panel->descendant(won ? ifLost : ifWon)->setVisible(false);
        return panel->descendant(won ? ifWon : ifLost);
    };
    popUp(either("Img_Success_Title", "Img_Fail_Title"), 0.2f);
    popUp(panel->descendant("Img_Board_Bg"), 0.2f);
    popUp(panel->descendant("Img_Bonus"), 0.6f);
    // `either` returns a plain node; looking it up again by its name gives the label type that can
    // show a number.
    auto* points = panel->find<DigitLabel>(either("Label_Ticket_1", "Label_Ticket_2")->name());
    points->setText(score);
    popUp(points, 0.7f);
    popUp(panel->descendant("Img_Target"), 0.8f);
    auto* wanted = panel->find<DigitLabel>("Label_Ticket_3");
    wanted->setText(target());
    popUp(wanted, 0.9f);

    auto *retry = panel->find<Widget>("Button_Retry"), *quit = panel->find<Widget>("Button_Quit");
    onClick(retry, [this] { restartGame(); });
    onClick(quit, [this] { quitGame(); });
    if (won) {  // there is a reward to fetch
        // The quit button moves to the middle of the board, as it now stands there alone.
        retry->setVisible(false);
        quit->setX(panel->descendant("Panel_Board")->size().width / 2);
    }
    popUp(retry, 1);
    popUp(quit, 1);
    showAd(panel, 0, native, won ? 0 : ad::miniGameOver);
}
