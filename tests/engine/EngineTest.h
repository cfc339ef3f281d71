#pragma once
// A running engine with an empty scene and no screen. What a test leaves behind fails it.
#include <gtest/gtest.h>

#include <algorithm>
#include <string>
#include <vector>

#include "action/Action.h"
#include "scene/Director.h"
#include "scene/Layer.h"
#include "scene/Scene.h"

namespace eng {

class EngineTest : public testing::Test {
  protected:
    EngineTest() {
        Director::setDesignSize({640, 960});
        ReleasePool::drain();  // what other tests made and left
        before_ = living();
        Director::replace(Scene::create());
        frame();
    }
    ~EngineTest() override {
        Director::end();
        EXPECT_LE(living(), before_) << "objects outlived the end of the game";
    }

    static Scene* scene() { return Director::running(); }
    static void frame(float dt = 1.0f / 60) { Director::frame(dt); }
    /// As scripts do: frames of 1/60 s.
    static void run(float seconds) {
        for (int i = 0, n = static_cast<int>(seconds * 60 + 0.5f); i < n; ++i) frame();
    }
    static int living() {
        int sum = 0;
        for (const auto& [name, count] : Ref::living()) sum += count;
        return sum;
    }
    static void tap(Vec2 at, int finger = 0) {
        Director::touch(finger, TouchPhase::began, at);
        Director::touch(finger, TouchPhase::ended, at);
        frame();
    }
    /// Adds a new T to the scene.
    template <class T = Node>
    static T* added(Node* parent = nullptr) {
        T* node = make<T>();
        (parent ? parent : scene())->addChild(node);
        return node;
    }

  private:
    int before_ = 0;
};

}  // namespace eng
