/*
 * Checks how Driver finds a button for a scripted tap. Driver::shows tells whether a title can be
 * read, and Driver::reach returns an empty string when a finger could get to the named node,
 * otherwise the reason why not. One test puts a resting window in the way, the other a clipping
 * list.
 */
#include "host/Driver.h"

#include "engine/ui/Stage.h"
#include "scene/Layer.h"
#include "ui/Widgets.h"

using namespace eng;

namespace {

/// As a window does that has just changed.
struct Resting : Layer {
    bool takesTouch(Vec2) const override { return rests; }
    bool clipsTouch(Vec2 at) const override { return takesTouch(at); }
    bool rests = true;
};

class DriverTest : public Stage {
  protected:
    Button* addButton(Node* parent, const char* title, Rect where) {
        Button* button = put(make<Button>(), where, nullptr, parent);
        button->setName("Btn_ok");
        button->setTitle(title);
        return button;
    }
    // Turns the answer of reach into the whole result; the point and the node it asks for are
    // dropped.
    static std::string tapped() {
        Vec2 at;
        Node* node = nullptr;
        return Driver::reach("Btn_ok", at, node);
    }
};

TEST_F(DriverTest, WhatRestsCanBeReadAndNotTouched) {
    Resting* window = make<Resting>();
    scene->addChild(window);
    addButton(window, "Plant", {100, 100, 200, 80});
    EXPECT_TRUE(Driver::shows("Plant"));
    EXPECT_EQ(tapped(), "Btn_ok in Resting cannot be reached: Resting takes each finger itself for a moment");
    window->rests = false;
    EXPECT_EQ(tapped(), "");
}

TEST_F(DriverTest, WhatAListHidesIsNeitherReadNorTouched) {
    Panel* list = put(Panel::create(), {100, 100, 200, 200});
    list->setClip(true);
    // At y 250 the button lies above the list, which is 200 high; at y 100 it ends at 180 and
    // fits.
    Button* button = addButton(list, "Plant", {0, 250, 200, 80});
    EXPECT_FALSE(Driver::shows("Plant"));
    EXPECT_EQ(tapped(), "Btn_ok is outside the screen or its list");
    button->setY(100);
    EXPECT_TRUE(Driver::shows("Plant"));
    EXPECT_EQ(tapped(), "");
}

}  // namespace
