#pragma once
// What the three summer games have in common: a few plays a day, three more for a video once they are used up, and
// points that come through the dialog which offers to double them. A member is a tab of `XRJ2021_MiniGameForm`.
#include "events/summer/DoubleJiFenForm.h"
#include "player/EventStates.h"
#include "ui/TabPages.h"

class XRJ2021_MiniGameForm;

struct SummerPlays {
    int (XRJ2021State::*get)() const;
    void (XRJ2021State::*set)(int);
    int video;           ///< the placement that brings more
    int name, noneLeft;  ///< messages
    const char* report;  ///< the video's number among those of the summer games
};

class XRJ2021_MiniGamePage : public TabPage {
  public:
    bool init() override;
    void refreshShowData() override;

  protected:
    XRJ2021_MiniGamePage(Form* window, const char* panel, const SummerPlays& plays)
        : TabPage(window, panel), plays_(plays) {}
    int plays() const;
    /// Tells the player when there is none.
    bool hasPlay() const;
    /// Counted together with what it pays: `Store::Together` around both.
    void usePlay();
    /// False when the dialog can't come: then nothing is paid.
    static bool pay(int points, DoubleJiFenForm::Picture picture, int video);
    /// The first of three pictures, as many as plays are left, in the one look, the others in the other.
    void showPlays(int left, const std::string& names, const std::string& full, const std::string& used);
    XRJ2021_MiniGameForm* games() const;

  private:
    void watch();
    const SummerPlays& plays_;
};
