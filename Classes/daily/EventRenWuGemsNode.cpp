/*
 * Shows five gem gifts and gives one for a watched video. EventGemVideos keeps which are taken;
 * refreshShowData() orders the page by it, and watch() picks the next gift, then marks and pays
 * it.
 */
#include "daily/EventRenWuGemsNode.h"

#include "basics/GameTime.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "player/EventRenWuDays.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/Video.h"

using namespace eng;

static constexpr int kGems[] = {3, 5, 8, 10, 20};
// Has to match the length of kGems, which getReward() indexes by step.
static constexpr int kSteps = 5;

bool EventRenWuGemsNode::init() {
    for (int step = 1; step <= kSteps; ++step) {
        steps_.push_back(node("Node_item_" + std::to_string(step)));
        places_.push_back(steps_.back()->position());
    }
    onClick("Btn_video", [this] { watch(); });
    return true;
}

void EventRenWuGemsNode::refreshShowData() {
    const EventGemVideos saved;
    std::size_t place = 0;
    // Both passes share place, so gifts still open come first: with step 0 taken, steps 1 to 4
    // move to places 0 to 3 and step 0 to place 4.
    for (const bool taken : {false, true}) {
        for (int step = 0; step < kSteps; ++step) {
            if ((saved.taken[step] != 0) != taken) continue;
            steps_[step]->setPosition(places_[place++]);
            node("Node_notGet", steps_[step])->setVisible(!taken);
            node("Node_haveGet", steps_[step])->setVisible(taken);
        }
    }
    node("Btn_video")->setVisible(saved.anyOpen());
    node<ScrollView>("ScrollView_stopEvent")->glideToTop(0.1f);
}

/// The next gift that is neither taken nor promised to a video on its way.
void EventRenWuGemsNode::watch() {
    const EventGemVideos saved;
    std::vector<int> open;
    for (int step = 0; step < kSteps; ++step)
        if (saved.taken[step] == 0) open.push_back(step);
    if (open.empty()) return;
    const int left = static_cast<int>(open.size());
    const Video::Wish wish{video::surpriseGems, left, {GameTime::today()}};
    // Videos under way reserve the gifts before this one: with steps 1, 3 and 4 open and one video
    // on its way, step 3 is next. The bound keeps the index inside the list when as many videos
    // are under way as gifts are open.
    const int step = open[static_cast<std::size_t>(std::min(Video::underWay(wish), left - 1))];
    // What the window said. A new day begins with all of its own.
    const auto take = GameTime::whileToday([step] { EventGemVideos().taken.set(step, 1); });
    // Captures no page, so it does not depend on the window still being open.
    const auto pay = [step, take] {
        const Store::Together paidOnce;
        take();
        getReward(step);
    };
    Video::play(wish, this, pay, [this] { refreshShowData(); });
}

void EventRenWuGemsNode::getReward(int step) {
    report(moment::surpriseGems);
    Rewards::showMoney(REWARD_GEMS, kGems[step]);
    if (Hud* hud = Hud::current()) hud->refreshSurpiseDot();
    if (step == 1) report(moment::surpriseGemsSecond);
    if (step == 4) report(moment::surpriseGemsLast);
    // Steps 0 to 4 report as 2, 3, 4, 5 and 0.
    report(moment::surpriseGemsTaken, (step + 2) % (kSteps + 1));
}
