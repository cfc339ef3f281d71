/*
 * Works out a design size in the window's shape, and places nodes and pictures by it. The sizes
 * and scales lie in four globals: the scale getters fill them when first needed, and fitWindow
 * renews them. A position is an anchor point of the present window plus an offset stretched by the
 * scales. Where a picture is narrower than the screen, copies of it or of a matching picture
 * continue it at both sides.
 */
#include "basics/TovLayout.h"

#include <algorithm>
#include <cmath>
#include <ctime>

#include "draw/Sprite.h"
#include "host/View.h"
#include "scene/Director.h"
#include "ui/Widgets.h"

using namespace eng;

float TOV_DEFAULT_W = 640, TOV_DEFAULT_H = 960;
// 0 stands for not worked out yet, which ready() looks for.
float TOV_SCALE_X = 0, TOV_SCALE_Y = 0;

void TovLayout::TovLayoutInit() {
    const Size window = Director::windowSize();
    // Without a window size the globals stay as they are, so a scale of 0 makes the next getter
    // try again.
    if (window.width <= 0 || window.height <= 0) return;
    // A window of 1024 x 768 is wider than 2 : 3, so the height stays 960, the width becomes 1280
    // and the x scale 2. One of 1000 x 2000 keeps the width 640 and gets the height 1280.
    if (window.width / window.height > 2.0f / 3.0f) {
        TOV_DEFAULT_H = 960;
        TOV_DEFAULT_W = window.width / window.height * 960;
    } else {
        TOV_DEFAULT_W = 640;
        TOV_DEFAULT_H = window.height / window.width * 640;
    }
    TOV_SCALE_X = TOV_DEFAULT_W / 640;
    TOV_SCALE_Y = TOV_DEFAULT_H / 960;
}

void TovLayout::fitWindow() {
    // The order matters: the old design size is taken off before the window is measured, and the
    // new one is set afterwards.
    if (View::current()) Director::setDesignSize({});
    TovLayoutInit();
    if (View::current()) View::current()->setDesignSize({TOV_DEFAULT_W, TOV_DEFAULT_H});
}

// `scale` must stay a reference to the global: TovLayoutInit changes it, and the return reads the
// new value. A copy would still be 0.
static float ready(const float& scale) {
    if (std::abs(scale) <= 0.01f) TovLayout::TovLayoutInit();
    return scale;
}

float TovLayout::TovGetScaleX() { return ready(TOV_SCALE_X); }
float TovLayout::TovGetScaleY() { return ready(TOV_SCALE_Y); }
float TovLayout::TovGetCenterX() { return Director::windowSize().width / 2; }
float TovLayout::TovGetCenterY() { return Director::windowSize().height / 2; }
Vec2 TovLayout::TovGetCenterXY() { return {TovGetCenterX(), TovGetCenterY()}; }

static Vec2 anchorPoint(TovAlignment alignment, Size screen) {
    // Relies on the order of TovAlignment, three to a row from the bottom left. middleRight is 5:
    // 5 % 3 = 2 gives the full width, 5 / 3 = 1 half the height.
    const int a = static_cast<int>(alignment);
    return {static_cast<float>(a % 3) * screen.width / 2, static_cast<float>(a / 3) * screen.height / 2};
}

Vec2 TovLayout::TovGetScreenPoint(Vec2 offset, TovAlignment alignment) {
    return Vec2{TovGetScaleX() * offset.x, TovGetScaleY() * offset.y} + anchorPoint(alignment, Director::windowSize());
}

void TovLayout::setRelativePos(Node* node, Vec2 offset, TovAlignment alignment, ETovScale scale) {
    node->setPosition(TovGetScreenPoint(offset, alignment));
    // The globals can be read directly here, as TovGetScreenPoint has just been through both
    // getters.
    if (scale == ETovScale::x || scale == ETovScale::both) node->setScaleX(TOV_SCALE_X);
    if (scale == ETovScale::y || scale == ETovScale::both) node->setScaleY(TOV_SCALE_Y);
}

void TovLayout::setRelativePos(Node* node, TovAlignment alignment, ETovScale scale) {
    // A node at (600, 900) with topRight has the offset (-40, -60) from the corner of 640 x 960.
    // Call this once for a node: a second call would take the moved position for the layout's.
    setRelativePos(node, node->position() - anchorPoint(alignment, {640, 960}), alignment, scale);
}

void TovLayout::fillScreen(ImageView* picture, SpriteFrame* beside) {
    picture->setScale(std::max(1.0f, Director::windowSize().height / picture->size().height));
    continueSideways(picture, beside);
}

std::string TovLayout::besideOf(const std::string& picture) {
    // The name needs a dot, else the second substr throws. The last one counts: a.b.png becomes
    // a.b_beside.png.
    const std::size_t ending = picture.rfind('.');
    return picture.substr(0, ending) + "_beside" + picture.substr(ending);
}

void TovLayout::fillScreen(ImageView* view, const std::string& picture) {
    view->setPicture(picture);
    fillScreen(view, SpriteFrame::get(besideOf(picture)));
}

void TovLayout::continueSideways(ImageView* picture, SpriteFrame* beside) {
    // The name marks the copies, so a repeated call replaces them instead of adding more.
    constexpr char name[] = "beside";
    while (Node* old = picture->maybeChild(name)) old->removeFromParent();
    if (!picture->frame()) return;
    const Size size = picture->size();
    const float step = size.width - 1;  // no gap where two of them meet
    const float beyond = (Director::windowSize().width - size.width) / 2;
    // With a picture 640 wide on a screen of 1280, `beyond` is 320 and `step` 639: one copy on
    // each side is enough. If the screen is no wider than the picture, none is made.
    for (int i = 1; static_cast<float>(i - 1) * step < beyond; ++i)
        for (const int side : {-1, 1}) {
            Sprite* copy = Sprite::create(beside ? beside : picture->frame());
            copy->setName(name);
            // Odd copies are mirrored and even ones are not, so equal edges meet everywhere when
            // the picture continues itself.
            copy->setFlip(i % 2 == 1, false);
            copy->setPosition(size.width / 2 + static_cast<float>(side * i) * step, size.height / 2);
            picture->addChild(copy, -1);
        }
}

void TovLayout::continueSideways(ImageView* view, const std::string& picture) {
    view->setPicture(picture);
    continueSideways(view, SpriteFrame::get(besideOf(picture)));
}

void TovLayout::sideBySide(std::initializer_list<Node*> nodes, float x, float gap) {
    // Starts at minus one gap, because there is one gap fewer than nodes. Widths of 100 and 50
    // with a gap of 10 give 160; around x = 200 the row begins at 120.
    float width = -gap;
    for (const Node* node : nodes) width += node->bounds().width + gap;
    x -= width / 2;
    for (Node* node : nodes) {
        const Rect place = node->bounds();
        // Moves the node by the distance from its present left edge to the wanted one, so its own
        // anchor does not matter.
        node->setX(node->x() + x - place.x);
        x += place.width + gap;
    }
}

bool TovLayout::isSameDay(int64_t first, int64_t second) {
    if (first == 0) return false;
    const std::time_t a = first, b = second;
    std::tm dayA{}, dayB{};
    localtime_r(&a, &dayA);
    localtime_r(&b, &dayB);
    // Both are needed, since the day of the year comes again each year. Two times a minute apart
    // are different days if local midnight lies between them.
    return dayA.tm_year == dayB.tm_year && dayA.tm_yday == dayB.tm_yday;
}
