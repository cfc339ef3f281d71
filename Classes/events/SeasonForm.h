#pragma once
// The window that the news of a season lead into, by the "go" of a rules window. Who comes from there opens it with
// `fromNews`: he has just read the rules.
#include "ui/PopupForm.h"

class SeasonForm : public PopupForm {
  public:
    static constexpr Place PLACE{Place::lower};
    SeasonForm(WINDOW_ID id, bool fromNews) : PopupForm(id), fromNews_(fromNews) {}

  protected:
    /// The rules come up by themselves once; the saved key remembers it.
    void showRulesOnce(const char* savedFlag, WINDOW_ID rules);

  private:
    bool fromNews_;
};
