/*
 * Counts the plays of a summer game through a SummerPlays, whose member pointers pick the saved
 * number that belongs to the game. A game asks hasPlay, pays, and then calls usePlay; watch adds
 * three plays for a video. Both ways end in the virtual refreshShowData, so a game's own display
 * follows the count.
 */
#include "events/summer/XRJ2021_MiniGamePage.h"

#include <algorithm>

#include "data/Moment.h"
#include "events/summer/XRJ2021_MiniGameForm.h"
#include "player/EventCenterMgr.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;

static constexpr int kPlaysForVideo = 3;

bool XRJ2021_MiniGamePage::init() {
    onClick("Btn_video", [this] { watch(); });
    return true;
}

void XRJ2021_MiniGamePage::refreshShowData() { node<Widget>("Btn_video")->setEnabled(plays() < 1); }

int XRJ2021_MiniGamePage::plays() const { return (events().*plays_.get)(); }

bool XRJ2021_MiniGamePage::hasPlay() const {
    if (plays() > 0) return true;
    Tell::toast(plays_.noneLeft);
    return false;
}

void XRJ2021_MiniGamePage::usePlay() {
    (events().*plays_.set)(std::max(0, plays() - 1));
    refreshShowData();
}

bool XRJ2021_MiniGamePage::pay(int points, DoubleJiFenForm::Picture picture, int video) {
    return UIFactory::open(WINDOW_ID::DoubleJiFenForm, {points, picture, video});
}

void XRJ2021_MiniGamePage::showPlays(int left, const std::string& names, const std::string& full,
                                     const std::string& used) {
    // With 2 left, pictures 1 and 2 get the full look and 3 the used one; more than three plays
    // look like three.
    for (int i = 1; i <= kPlaysForVideo; ++i)
        image(names + std::to_string(i))
            ->setPicture("res/pic/huodong/xrj2021/minigame/" + (i <= left ? full : used) + ".png");
}

XRJ2021_MiniGameForm* XRJ2021_MiniGamePage::games() const { return static_cast<XRJ2021_MiniGameForm*>(window_); }

void XRJ2021_MiniGamePage::watch() {
    // The reference leads to the game's static SummerPlays, not into the page, so this function
    // doesn't need the page.
    const auto pay = [&plays = plays_] {
        report(moment::summerVideo, plays.report);
        const auto set = plays.set;  // in one line the checked build sees an uninitialised copy of it
        (events().*set)((events().*plays.get)() + kPlaysForVideo);  // a new day may have brought some, too
        Tell::toast(Tell::counted(Tell::message(plays.name), kPlaysForVideo));
        report(moment::summerPlays);
    };
    Video::play(plays_.video, this, pay, [this] { refreshShowData(); });
}
