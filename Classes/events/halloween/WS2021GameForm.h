#pragma once
// Halloween 2021 (wansheng), in four pages: the witch suit, seven days of tasks, the demon pet and the candy shop. The
// HUD opens it, the news of the season with their "go", and a pumpkin that was called.
#include "events/SeasonForm.h"
#include "ui/TabPages.h"

class WS2021GameForm : public SeasonForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::WS2021GameForm;
    enum Page : int { withSomethingToTake, suit, tasks, demon, candy };
    explicit WS2021GameForm(Page first = withSomethingToTake, bool fromNews = false)
        : SeasonForm(ID, fromNews), first_(first) {}
    bool init() override;

  private:
    TabPages tabs_{this};
    const Page first_;
};

/// A page of it. What it offers lies in `reward`; before and after Halloween a word about that takes its place.
class WS2021GamePage : public TabPage {
  public:
    WS2021GamePage(Form* window, const char* panel, const char* reward) : TabPage(window, panel), reward_(reward) {}
    void refreshShowData() override;

  protected:
    enum Take : int { notYet, ready, taken };
    /// "Btn_get", or the word that it was taken.
    void showTake(Take state);

  private:
    const char* const reward_;
};
