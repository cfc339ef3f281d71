#pragma once
// The game with a new player at noon of the first of May 2021. Light main forms stand in for garden and dress room, so
// that the frame can be tested by itself and quickly.
#include <gtest/gtest.h>

#include "audio/Audio.h"
#include "data/Edition.h"
#include "event/Notices.h"
#include "player/EntityMgr.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/TimeManager.h"

/// A main form with its two dialog layers and nothing else; of `RoomForm` with what comes up by itself.
template <WINDOW_ID id, class Base = MainForm>
class PlainMainForm : public Base {
  public:
    static constexpr WINDOW_ID ID = id;
    PlainMainForm() : Base(id) {}
    bool init() override {
        if (!Form::init()) return false;
        for (const char* name : {"secondBaseNode", "thirdBaseNode"}) {
            eng::Node* layer = eng::Node::create();
            layer->setName(name);
            this->addChild(layer);
        }
        this->initLayers();
        return true;
    }
    void showCameraPicLayout() override {}
    void onPetChangeCall() override {}
};
using PlainDressRoom = PlainMainForm<WINDOW_ID::DressForm>;
using PlainGarden = PlainMainForm<WINDOW_ID::LandControlForm>;

class GameTest : public testing::Test {
  protected:
    GameTest() {
        eng::Director::setDesignSize({640, 960});
        eng::Store::open(":memory:");
        eng::Clock::simulate(true);
        eng::Clock::set({2021, 5, 1, 12, 0, 0});
        TimeManager::rememberDay();
        EntityMgr::get().clearPlayer();
        EntityMgr::get().clearEventCenterMgr();
        eng::Store::setBool("DrelkYinSiHaveShow", true);  // the player has consented
        SceneManager::forget();
        Tell::forget();
        Video::forgetWhoWaits();
        dressRoom_ = standIn<PlainDressRoom>();
        garden_ = standIn<PlainGarden>();
    }
    ~GameTest() override {
        eng::Director::end();
        eng::Audio::stopMusic();
        for (int id = 0; id < WINDOW_COUNT; ++id)
            EXPECT_EQ(UIManager::findForm(static_cast<WINDOW_ID>(id)), nullptr)
                << windowName(static_cast<WINDOW_ID>(id)) << " outlived the game";
        UIFactory::standIn(WINDOW_ID::DressForm, dressRoom_);
        UIFactory::standIn(WINDOW_ID::LandControlForm, garden_);
        SceneManager::forget();
        eng::Clock::simulate(false);
        eng::Store::close();
        Edition::versionType = Edition::kDrelkNormal;
    }

    template <class W>
    static UIFactory::Opener standIn() {
        return UIFactory::standIn(W::ID,
                                  {[](std::initializer_list<int>) -> Form* { return UIFactory::show<W>(); }, W::PLACE});
    }
    static void run(float seconds) {
        for (int i = 0, n = static_cast<int>(seconds * 60 + 0.5f); i < n; ++i) eng::Director::frame(1.0f / 60);
    }
    static void back() {
        eng::Director::key(eng::Key::back, true);
        eng::Director::key(eng::Key::back, false);
        run(0.02f);
    }
    /// As soon as a finger can have aimed at it.
    static void tap(eng::Node* widget) {
        while (Haste::isTooSoon(widget->worldBounds().middle())) run(0.02f);
        tapAtOnce(widget);
    }
    static void tapAtOnce(eng::Node* widget) {
        EXPECT_TRUE(widget->seen()) << "nobody can tap " << widget->name();
        const eng::Vec2 at = widget->worldBounds().middle();
        eng::Director::touch(0, eng::TouchPhase::began, at);
        eng::Director::touch(0, eng::TouchPhase::ended, at);
        run(0.02f);
    }
    static SceneManager& scenes() { return SceneManager::get(); }
    /// Straight into the dress room.
    static PlainDressRoom* enterGame() {
        scenes().onStatusChanged(ESceneID::game);
        run(0.05f);
        return UIManager::find<PlainDressRoom>();
    }

  private:
    UIFactory::Opener dressRoom_, garden_;
};
