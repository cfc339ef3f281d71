/*
 * Hands out capsule tokens for watched videos and, once a day, for gems. Both ways end in `give`,
 * which raises the saved count and shows the reward. Progress through the videos and the purchases
 * of the day are saved too, and `refreshShowData` writes both on the page. `give` does not refresh
 * the page, so its callers see to that.
 */
#include "shop/NiuDanShopTokenNode.h"

#include <string>

#include "basics/Figures.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "player/DayCount.h"
#include "player/SavedValue.h"
#include "shop/NiuDanShopForm.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/Video.h"

using namespace eng;

/// So many tokens after so many videos, which may be of different days.
struct NiuDanShopTokenNode::VideoOffer {
    const char* item;
    int tokens, videos, placement;
    const Moment &asked, &watched;
};
// The token count is also part of the save key for the progress, so a changed count starts from
// another key.
const NiuDanShopTokenNode::VideoOffer NiuDanShopTokenNode::videoOffers[] = {
    {"Node_Item_1", 1, 1, video::oneCapsuleToken, moment::oneTokenVideo, moment::oneTokenWatched},
    {"Node_Item_2", 5, 3, video::fiveCapsuleTokens, moment::fiveTokensVideo, moment::fiveTokensWatched},
};

static constexpr char kGemItem[] = "Node_Item_3";
// Part of the save key as well as the limit: another limit counts under another key.
constexpr int kTokensADay = 1;
static const DayCount& boughtToday() {
    static const DayCount count(savedKey(DataSave_TokenBuyCountPerDay_, kTokensADay), DataSave_NiuDanTokenOpenDay);
    return count;
}

static std::string of(int part, int whole) { return std::to_string(part) + "/" + std::to_string(whole); }

static void give(int tokens) {
    NiuDanTokens::set(NiuDanTokens::held() + tokens);
    Rewards::showItem("res/pic/form/duanwu/bg_niudan_sel_1.png", Tell::message(msg::capsuleToken), tokens);
}

bool NiuDanShopTokenNode::init() {
    for (const VideoOffer& offer : videoOffers) Form::onClick(button(offer.item), [this, &offer] { watch(offer); });
    fillIn(text("Text_info", node(kGemItem)), {{"price", gemsForToken}});
    Form::onClick(button(kGemItem), [this] { buy(); });
    return true;
}

void NiuDanShopTokenNode::refreshShowData() {
    for (const VideoOffer& offer : videoOffers)
        left(offer.item)->setText(of(saved::read(savedKey(DataSave_TokenVideoNum_, offer.tokens)), offer.videos));
    // Held at 0, should the saved count ever exceed the limit; the button is then disabled.
    const int rest = std::max(0, kTokensADay - boughtToday().get());
    left(kGemItem)->setText(of(rest, kTokensADay));
    button(kGemItem)->setEnabled(rest > 0);
}

void NiuDanShopTokenNode::watch(const VideoOffer& offer) {
    report(offer.asked);
    const auto pay = [&offer] {
        report(offer.watched);
        const Store::Together together;
        const std::string key = savedKey(DataSave_TokenVideoNum_, offer.tokens);
        // The count wraps to 0 when the offer is complete. With three videos it goes 1, 2, 0, and
        // the third brings the five tokens; with one video it is 0 each time, so each brings its
        // token.
        const int watched = (saved::read(key) + 1) % offer.videos;
        Store::setInt(key, watched);
        Store::flush();
        if (watched == 0) give(offer.tokens);
    };
    Video::play(offer.placement, this, pay, [this] { refreshShowData(); });
}

void NiuDanShopTokenNode::buy() {
    // The day's count rises in the callback together with the token, not at the tap.
    Spend::gems(gemsForToken, window_, [this] {
        boughtToday().set(boughtToday().get() + 1);
        give(1);
        report(moment::tokenBought);
        refreshShowData();
    });
}
