#pragma once
// Three gift boxes, one of which the player may open: 2 to 5 gems. Comes up after a mini-game was won
// (`MiniGameVisit`).
#include <vector>

#include "ui/Form.h"

namespace eng {
class Timeline;
}

/// One of the boxes.
class BoxSelectItem : public eng::Node {
  public:
    explicit BoxSelectItem(float delay) : delay_(delay) {}
    bool init() override;
    /// Tells that the player opened it, and the gems inside.
    void setOnBoxTouchCallLinstner(std::function<void(int gems)> call) { touched_ = std::move(call); }
    void setBoxTouch(bool on) { box_->setTouchEnabled(on); }
    int showOpenAnim();  ///< answers the gems inside

  private:
    void showChuXianAnim();

    float delay_;  // until it drops in
    eng::Widget* box_ = nullptr;
    eng::Text* gems_ = nullptr;
    eng::Timeline* timeline_ = nullptr;
    std::function<void(int)> touched_;
};

class BoxSelectForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::BoxSelectForm;
    static constexpr Place PLACE{Place::lower, 9};
    BoxSelectForm() : Form(ID) {}
    bool init() override;
    bool onKeyBackPressedCall() override { return true; }  ///< the prize was won: nobody leaves without it

  private:
    void onBoxTouchCall(BoxSelectItem* chosen, int gems);

    std::vector<BoxSelectItem*> boxes_;
};
