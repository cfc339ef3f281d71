#pragma once
// One page at a time: it follows the finger, turns once the finger has gone far enough, and is held at both ends; the
// arrows at its sides turn it too. The old page leaves on one side while the next one comes in on the other.
//
//     pages_ = SwipedPages::create({.content = node("Node_cloth"), .touch = node<Widget>("Panel_touch"),
//                                   .back = node<Widget>("Btn_Left"), .on = node<Widget>("Btn_Right"),
//                                   .number = text("Text_page")}, [this](int page) { showSuit(page); });
//     addChild(pages_);
//     pages_->show(first, count);
#include <functional>

#include "ui/Widgets.h"

class SwipedPages : public eng::Node {
  public:
    struct Parts {
        eng::Node* content;           ///< what slides
        eng::Widget* touch;           ///< where the finger is followed
        eng::Widget *back, *on;       ///< the arrows
        eng::Text* number = nullptr;  ///< "3/8"
        float way = 640;              ///< how far a page slides to be out of sight
        float enough = 100;           ///< how far a finger goes to turn it
    };
    /// `draw` puts the page's data into the content.
    static SwipedPages* create(const Parts& parts, std::function<void(int page)> draw) {
        return eng::make<SwipedPages>(parts, std::move(draw));
    }
    using Node::init;
    bool init(const Parts& parts, std::function<void(int page)> draw);

    int page() const { return page_; }  ///< from 1
    void show(int page, int count);     ///< at once

  private:
    void follow(eng::TouchPhase phase);
    void turn(int by);
    void drawPage();

    Parts parts_{};
    std::function<void(int)> draw_;
    eng::Vec2 home_;
    int page_ = 1, count_ = 1;
    bool turned_ = false;  // by this touch
};
