/*
 * Shows the points that a game won, with a coin or a fish, and hands the base class a gift to pay
 * them. The gift's first function adds to the saved points; the second gets the number of times,
 * tells the player the sum and has the games window redraw its points. Closing the dialog redraws
 * them too.
 */
#include "events/summer/DoubleJiFenForm.h"

#include "data/MessageId.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "ui/Tell.h"
#include "ui/UIManager.h"

using namespace eng;

DoubleJiFenForm::DoubleJiFenForm(int points, Picture picture, int video)
    : VideoOfferForm(ID, {.layout = "huodong/XRJ2021/DoubleJiFen.csb",
                          .video = video,
                          .doubles = true,
                          .saying = {.notReady = Video::Say::toast}}),
      points_(points),
      picture_(picture) {}

bool DoubleJiFenForm::init() {
    if (!VideoOfferForm::init()) return false;
    const bool fish = picture_ != coin;
    Node *fishes = node("Node_jinyu"), *coins = node("Node_jifen");
    fishes->setVisible(fish);
    coins->setVisible(!fish);
    text("Text_rewardNum", fish ? fishes : coins)->setText("x" + std::to_string(points_));
    if (fish)
        image("Tag_rewardType", fishes)
            ->setPicture(std::string("res/pic/huodong/xrj2021/minigame/tag_yu_") + (picture_ == bigFish ? "1" : "2") +
                         ".png");
    // A game can end with 0 points: then the offer of a video gives way to Node_noPoints.
    for (const char* name : {"Btn_video", "Text_info", "Text_title"}) node(name)->setVisible(points_ > 0);
    node("Node_noPoints")->setVisible(points_ == 0);
    return true;
}

static void showPoints() { UIManager::tell({WINDOW_ID::XRJ2021_MiniGameForm}, &Form::refreshData); }

VideoOfferForm::Gift DoubleJiFenForm::gift() const {
    // The points are captured by value, so neither function needs the dialog itself.
    return {[points = points_] {
                events().setXRJ2021MiniGameJiFenNum(Earn::sum(events().getXRJ2021MiniGameJiFenNum(), points));
            },
            [points = points_](int times) {
                // With 50 points and times 2 the toast says 100.
                Tell::toast(Tell::counted(Tell::message(msg::points), times * points));
                showPoints();
            }};
}

void DoubleJiFenForm::dismiss() {
    showPoints();
    VideoOfferForm::dismiss();
}
