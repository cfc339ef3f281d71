/*
 * Fills the shop's items from one table of offers and sells them. buy() sends an offer priced in
 * coins or gems through Spend and one priced in videos through watch(); both ways lead to give(),
 * which adds the goods and shows them. Progress towards an offer of several videos is kept in the
 * Watched record, from which refreshShowData() fills the counters.
 */
#include "breeding/PeiYuShopNode.h"

#include <string>

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "player/BreedingStock.h"
#include "player/SavedRecord.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/Video.h"

using namespace eng;

namespace {

// Coins and gems keep the value of their reward type so that an offer's currency can go straight
// to Spend; videos does not get there, as buy() branches off first.
enum Currency { coins = REWARD_COINS, gems = REWARD_GEMS, videos };

// An offer for videos needs both video and watched, for watch() reads through the pointer.
struct Offer {
    BreedingStock::Good good;
    int count;
    Currency currency;
    int price;
    int video = 0;                    // the place
    const Moment* watched = nullptr;  // counted when the last one was
};

// The position names the item in the layout (index 0 is item_1) and the saved counter, so moving a
// row would hand its counter to another offer.
constexpr Offer kOffers[] = {
    {BreedingStock::ticket, 1, gems, 20},
    {BreedingStock::ticket, 1, videos, 1, video::breedingTicket, &moment::breedingTicketWatched},
    {BreedingStock::ticket, 5, videos, 3, video::breedingTickets, &moment::breedingTicketsWatched},
    {BreedingStock::magicSeed, 1, gems, 15},
    {BreedingStock::magicSeed, 1, videos, 1, video::magicSeed, &moment::magicSeedWatched},
    {BreedingStock::dew, 1, coins, 1000},
    {BreedingStock::sunDust, 1, coins, 1000},
    {BreedingStock::moonstone, 1, videos, 1, video::moonstone, &moment::materialWatched},
};
constexpr int kCount = std::size(kOffers);

struct Watched : SavedRecord {
    Watched() : SavedRecord(DataSave_PeiYuShopItemVideoNum, ':') {}
    Numbers videos{this, kCount};
};

std::string itemName(int offer) { return "item_" + std::to_string(offer + 1); }

}  // namespace

bool PeiYuShopNode::init() {
    for (int i = 0; i < kCount; ++i) {
        Node* item = node(itemName(i));
        const Offer& offer = kOffers[i];
        image("Image_icon", item)->setPicture(BreedingStock::picture(offer.good));
        text("Text_rewardNum", item)->setText("X " + std::to_string(offer.count));
        text("Text_JbNum", item)->setText(offer.price);
        text("Text_zshNum", item)->setText(offer.price);
        text("Text_videoSholdNum", item)->setText("/" + std::to_string(offer.price));
        for (const auto& [name, currency] : {std::pair{"Btn_jb", coins}, {"Btn_zsh", gems}, {"Btn_video", videos}}) {
            node(name, item)->setVisible(offer.currency == currency);
            Form::onClick(node<Widget>(name, item), [this, i] { buy(i); });
        }
        Form::onClick(node<Widget>("Image_icon", item), [this, i] { buy(i); });
    }
    return true;
}

void PeiYuShopNode::refreshShowData() {
    const Watched watched;
    for (int i = 0; i < kCount; ++i) text("Text_videoNum", node(itemName(i)))->setText(watched.videos[i]);
}

void PeiYuShopNode::buy(int i) {
    const Offer& offer = kOffers[i];
    if (offer.currency == videos) return watch(i);
    if (!Spend::quietly(offer.currency, offer.price, [i] { give(i); }))
        Tell::toast(offer.currency == coins ? msg::coinsShort : msg::gemsShort);
}

void PeiYuShopNode::watch(int i) {
    report(moment::breedingShopVideo);
    // Captures the index alone, and give() is static, so the payment does not need the page.
    const auto pay = [i] {
        const Store::Together together;
        Watched watched;
        // At a price of 3 the counter goes to 1, to 2, then back to 0 with the goods given; at a
        // price of 1 it stays 0.
        const bool enough = watched.videos[i] + 1 >= kOffers[i].price;
        watched.videos.set(i, enough ? 0 : watched.videos[i] + 1);
        if (enough) give(i);
        report(*kOffers[i].watched);
    };
    Video::play(kOffers[i].video, this, pay, [this] { refreshShowData(); });
}

void PeiYuShopNode::give(int i) {
    const Offer& offer = kOffers[i];
    BreedingStock::add(offer.good, offer.count);
    Rewards::showItem(BreedingStock::picture(offer.good), Tell::message(BreedingStock::name(offer.good)), offer.count);
    report(moment::breedingGoodsPaid(i));
}
