#pragma once
// A window of a seasonal event. Most of them end with an ad; otherwise they are popups like all others. The families of
// windows that the seasons share derive from it: rules (`RulesForm`) and dice boards (`DiceBoardForm`).
#include "ui/PopupForm.h"

class EventForm : public PopupForm {
  public:
    enum class Ending { quiet, ad };
    explicit EventForm(WINDOW_ID id, Ending ending = Ending::quiet) : PopupForm(id), ending_(ending) {}

  protected:
    void dismiss() override;
    /// The rules come up by themselves the first time; the saved key remembers it.
    static void showOnce(const char* savedFlag, WINDOW_ID rules);

  private:
    Ending ending_;
};
