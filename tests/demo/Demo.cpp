// A program with everything that the engine shows on one page: pictures, texts in both languages, a button, a scrolled
// list, a mask, a skeleton and particles. Its script compares what is drawn unseen with what a real window shows.
#include <memory>
#include <string>

#include "anim/Skeleton.h"
#include "desktop/Game.h"
#include "draw/ColorLayer.h"
#include "draw/Particles.h"
#include "draw/Sprite.h"
#include "host/Application.h"
#include "host/View.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "ui/ScrollView.h"
#include "ui/Widgets.h"

using namespace eng;

namespace {

// Returns the node in its own type, so that a call such as setColor or setTitle can follow without
// a cast.
template <class T>
T* put(Node* parent, T* node, const std::string& name, Vec2 at) {
    node->setName(name);
    node->setPosition(at);
    parent->addChild(node);
    return node;
}

Scene* makePage() {
    Scene* page = Scene::create();
    page->addChild(ColorLayer::create(Color(255, 240, 230)));

    put(page, Text::create("A garden in both languages", 34), "Text_english", {320, 910})->setColor({122, 75, 58});
    Text* chinese = put(page, Text::create("花园里的花都开了", 40), "Text_chinese", {320, 855});
    chinese->setOutline({200, 90, 110}, 3);

    Button* button = put(page, Button::create("res/pic/ui/btn_pink.png"), "Btn_count", {160, 770});
    button->setTitle("0");
    button->setTouchShouldScale(true);
    // The count lives in the function itself, not in the title. After two clicks and a tap on the
    // third row the button shows that row's text, and the next click shows 3.
    button->onClick(
        [count = 0](Widget* sender) mutable { static_cast<Button*>(sender)->setTitle(std::to_string(++count)); });

    ScrollView* list = put(page, ScrollView::create({240, 300}), "Scroll_list", {40, 400});
    list->setInnerSize({240, 900});
    list->setFill({255, 255, 255}, 160);
    for (int i = 0; i < 9; i++) {
        // Nine rows, 100 apart, fill the inner height of 900: the first is at 850 and the last at
        // 50, so about three fit into the 300 that are seen.
        Button* row =
            put(list, Button::create("res/pic/ui/btn_blue.png"), "Btn_row", {120, 850 - 100 * static_cast<float>(i)});
        row->setTitle("第 " + std::to_string(i + 1) + " 行");
        row->onClick([button](Widget* sender) { button->setTitle(static_cast<Button*>(sender)->title()->text()); });
    }
    list->toTop();

    // A picture seen through another one's shape.
    MaskNode* window = put(page, MaskNode::create(Sprite::create("res/pic/ui/heart.png")), "Node_masked", {460, 630});
    // The scale is set on the mask and not on the window, whose children the coins are.
    window->mask()->setScale(5);
    for (int i = 0; i < 16; i++) {
        Sprite* coin = Sprite::create("res/pic/ui/coin.png");
        // Columns and rows fall on -75, -25, 25 and 75, which centres the four by four coins on
        // the window's origin.
        coin->setPosition(static_cast<float>(i % 4 - 2) * 50 + 25, static_cast<float>(i / 4 - 2) * 50 + 25);
        coin->setRotation(static_cast<float>(i) * 20);
        window->addChild(coin);
    }

    TextField* field = put(page, TextField::create("Your name", 26), "TextField_name", {460, 420});
    field->setSize({240, 50});
    field->setColor({122, 75, 58});

    const std::string garden = "res/spine/manghe/manghe";
    Skeleton* skeleton = put(page, Skeleton::create(garden + ".json", garden + ".atlas"), "Node_skeleton", {320, 190});
    // A skeleton without animations is left standing, since front() of an empty list is undefined.
    if (const auto all = skeleton->animations(); !all.empty()) skeleton->play(all.front(), true);
    put(page, Particles::create("res/pic/plist/Effect_xuehua.plist"), "Node_snow", {320, 960});
    return page;
}

class Demo : public Application {
  public:
    bool launch() override {
        // The page is laid out in these units, with its middle at x = 320, so the size is set
        // before the page is made.
        View::current()->setDesignSize({640, 960});
        Director::replace(makePage());
        return true;
    }
    void background() override { Director::stop(); }
    void foreground() override { Director::start(); }
};

}  // namespace

int main(int count, char** words) {
    // Being static, the demo lives on after the function that makes it has returned, and that
    // function needs no capture to reach it.
    static std::unique_ptr<Demo> demo;
    return runDesktop(count, words, [] { demo = std::make_unique<Demo>(); });
}
