/*
 * Shows an amount of coins and gems with a video that doubles them. The base VideoOfferForm runs
 * the offer; this class supplies the layout, the two rows and the gift, and posts the change of
 * money on closing.
 */
#include "daily/DoubleRewardForm.h"

#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "event/Notices.h"
#include "player/Earn.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Tell.h"

using namespace eng;

static const Moment& watchedMoment(int video) {
    if (video == video::cardGemsAgain) return moment::cardGemsDoubled;
    return video == video::wishGemsAgain ? moment::wishGemsDoubled : moment::doubled;
}

DoubleRewardForm::DoubleRewardForm(int gems, int coins, int video)
    : VideoOfferForm(ID, {.layout = "huodong/renwu/DoubleReward.csb",
                          .video = video,
                          .doubles = true,
                          .oneTry = true,
                          .watched = watchedMoment(video)}),
      gems_(gems),
      coins_(coins) {}

bool DoubleRewardForm::init() {
    if (!VideoOfferForm::init()) return false;
    // With both amounts the rows sit at 35 and -35; a single one moves to 0.
    const bool both = coins_ > 0 && gems_ > 0;
    const auto show = [this, both](const char* name, int amount, float y) {
        Node* row = node(name);
        text("Text_rewardNum", row)->setText("x " + std::to_string(amount));
        row->setVisible(amount > 0);
        row->setY(both ? y : 0);
    };
    show("Node_jb", coins_, 35);
    show("Node_zsh", gems_, -35);
    return true;
}

VideoOfferForm::Gift DoubleRewardForm::gift() const {
    // Both functions copy the amounts instead of capturing this, so they hold when the dialog is
    // gone. The first pays, the second shows the amounts multiplied: 50 coins at times = 2 show as
    // 100.
    return {[coins = coins_, gems = gems_] {
                const Store::Together together;
                Earn::coins(coins, false);
                Earn::gems(gems, false);
            },
            [coins = coins_, gems = gems_](int times) {
                if (coins > 0) Tell::money(REWARD_COINS, times * coins);
                if (gems > 0) Tell::money(REWARD_GEMS, times * gems);
            }};
}

void DoubleRewardForm::dismiss() {
    VideoOfferForm::dismiss();
    Notices::post(Notice_Gold_Change);
}
