#pragma once
// An empty scene of 640 x 960 with fingers, for tests of what the player touches.
#include <gtest/gtest.h>

#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"
#include "ui/Widget.h"

class Stage : public testing::Test {
  protected:
    Stage() {
        eng::Files::addSearchPath("tests/engine/ui/fixture");
        eng::Director::setDesignSize({640, 960});
        scene = eng::Scene::create();
        eng::Director::replace(scene);
        frames(2);
    }
    ~Stage() override { eng::Director::end(); }

    static void frames(int count, float dt = 1.f / 60) {
        for (int i = 0; i < count; ++i) eng::Director::frame(dt);
    }
    static void finger(eng::TouchPhase phase, eng::Vec2 at, int number = 0) {
        eng::Director::touch(number, phase, at);
        frames(1);
    }
    static void press(eng::Vec2 at, int number = 0) { finger(eng::TouchPhase::began, at, number); }
    static void move(eng::Vec2 at, int number = 0) { finger(eng::TouchPhase::moved, at, number); }
    static void lift(eng::Vec2 at, int number = 0) { finger(eng::TouchPhase::ended, at, number); }
    static void tap(eng::Vec2 at) { press(at), lift(at); }
    /// In even steps, one a frame.
    static void drag(eng::Vec2 from, eng::Vec2 to, int steps = 10) {
        press(from);
        for (int i = 1; i <= steps; ++i) move(from + (to - from) * (static_cast<float>(i) / steps));
    }

    /// Gives a widget a size and a place, and writes down its phases: "b" began, "m" moved, "e" ended, "c" cancelled.
    template <class T>
    T* put(T* widget, eng::Rect where, std::string* log = nullptr, eng::Node* parent = nullptr) {
        widget->setSize({where.width, where.height});
        widget->setPosition(eng::Vec2{where.x, where.y} +
                            eng::Vec2{widget->anchor().x * where.width, widget->anchor().y * where.height});
        widget->setTouchEnabled(true);
        if (log)
            widget->onTouch([log](eng::Widget*, eng::TouchPhase phase) { *log += "bmec"[static_cast<int>(phase)]; });
        (parent ? parent : scene)->addChild(widget);
        return widget;
    }

    eng::Scene* scene = nullptr;
};
