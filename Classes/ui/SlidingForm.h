#pragma once
// A window that slides in from the left and out again: the collection book and what it tells about one thing. The book
// may also wait outside, hidden, until that has been read.
#include "ui/PopupForm.h"

class SlidingForm : public PopupForm {
  public:
    using PopupForm::PopupForm;

  protected:
    /// With the sound of a popup.
    void slideIn(float delay);
    void slideOut(std::function<void()> then);
    void moveOut(std::function<void()> gone) override { slideOut(std::move(gone)); }
};
