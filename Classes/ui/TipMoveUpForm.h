#pragma once
// The toasts: lines of text that rise from the middle of the screen and fade, each clear of the one before. Home,
// garden and dress room each hold one queue, which goes with them; everybody else calls `Tell::toast`.
#include <deque>

#include "ui/Form.h"

/// One toast: a text, or the picture of a 2021 event.
class TipMoveUpFormItem : public eng::Node {
  public:
    static TipMoveUpFormItem* create() { return eng::make<TipMoveUpFormItem>(); }
    bool init() override;
    void setShowStr(const std::string& text);
    void showShiYi2021Tip();
    void showSD2021MoveUpTip();
    /// Rises, fades, and is gone after 2 s. `read` runs when it has faded enough for something else in its place.
    void showTip(std::function<void()> read);

  private:
    void showOnly(eng::Node* part);
    void showEvent(const char* picture);
    eng::Node* root = nullptr;
};

class TipMoveUpForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipMoveUpForm;
    TipMoveUpForm() : Form(ID) {}
    bool init() override;
    void showMessage(const std::string& text);
    void showShiYi2021Tip();                     ///< National Day
    void showSD2021MoveUpTip();                  ///< Christmas
    bool unread() const { return unread_ > 0; }  ///< some wait, or were too short on the screen to be read

  private:
    TipMoveUpFormItem* add();
    void showMessage2();

    std::deque<TipMoveUpFormItem*> pendingItems;
    int unread_ = 0;
    bool readyToShow = true;
};
