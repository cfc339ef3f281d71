/*
 * Each offer has a period, a saved flag for having been taken, and a round: the time divided by
 * the period. When the round changes, renew() clears the flag and, for the seed, draws another
 * with its price. refresh() compares with the saved time and so catches what passed while the shop
 * was closed; countDown() compares every second with the round seen last. One saved time serves
 * all three offers, so both methods go through all of them in one pass.
 */
#include "shop/ShopOffers.h"

#include <algorithm>
#include <cstdlib>

#include "basics/GameTime.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "player/SavedValue.h"
#include "store/Store.h"
#include "ui/Form.h"
#include "ui/Rewards.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/Video.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;
using tov::TovUtils;

// Null when the table has no row for the saved id. refresh() then draws a new seed, while showing
// and buying do nothing.
static const SeedData* savedSeed() {
    return Player::get().getSeedDataList().getSeedDataByID(saved::read(DataSave_ShopCheepSeedId));
}

bool ShopOffers::init(Node* page) {
    page_ = page;
    add(seed, 1800, DataSave_ShopCheepSeedGetState, "Node_cheepSeed", &ShopOffers::buySeed);
    add(gems, 600, DataSave_ShopVideoZshGetState, "Node_videoZsh", &ShopOffers::watchForGems);
    add(tools, 900, DataSave_ShopVideoToolGetState, "Node_videoTool", &ShopOffers::watchForTools);
    // Without videos the two offers are only hidden: their rounds are still counted and renewed
    // like the seed's.
    const bool videos = TovSDK::get().isIncludeAd() && TovSDK::get().canPlayRewardAd();
    for (const char* name : {"Node_videoZsh", "Node_videoTool"}) page->find<Node>(name)->setVisible(videos);
    refresh();
    every(1, "offers", [this](float) { countDown(); });
    observe(Notice_Goods_Came, [this](const std::string&) { refresh(); });
    return true;
}

// The picture and Btn_take do the same. `round` stays 0 until refresh() fills it, so that must run
// before the first countDown(), which would otherwise see a change of round.
void ShopOffers::add(Which which, int period, const char* taken, const char* name, void (ShopOffers::*take)()) {
    Node* node = page_->find<Node>(name);
    auto* picture = node->find<ImageView>("Image_offer");
    offers_[which] = {period,
                      taken,
                      picture,
                      node->find<Node>("Node_open"),
                      node->find<Node>("Text_haveGet"),
                      node->find<Text>("Text_time")};
    for (Widget* button : {static_cast<Widget*>(picture), node->find<Widget>("Btn_take")})
        Form::onClick(button, [this, take] { (this->*take)(); });
}

// --- the clock ---

/// Periods begin with the hour. Negative for a damaged time.
static int roundOf(const tov::Date& time, int period) { return static_cast<int>(TovUtils::secondsOf(time) / period); }
static int roundNow(int period) { return roundOf(GameTime::steady(), period); }
// At 7250 seconds with a period of 1800, round 4 is 50 seconds old and 1750 are left. The result
// goes from the full period down to 1, not to 0: at that moment the next round has begun.
static int secondsLeft(int period) {
    return period - static_cast<int>(TovUtils::secondsOf(GameTime::steady()) % period);
}

void ShopOffers::refresh() {
    // The first renew() already writes the shared time. Saved without the others' changes, it
    // would make them look renewed at the next start.
    const Store::Together theyShareATime;
    // Read once, before the loop, because renew() writes the present time over it, and the offers
    // after it would then seem up to date.
    const tov::Date last = TovUtils::SplitStringToInt(Store::getText(DataSave_ShopVideoSeedRefreshTime), ":");
    for (Which which : {seed, gems, tools}) {
        Offer& offer = offers_[which];
        offer.round = roundNow(offer.period);
        // Unequal rather than smaller, so a saved time that is damaged or lies ahead renews the
        // offer too.
        if (roundOf(last, offer.period) != offer.round || (which == seed && !savedSeed()))
            renew(which);
        else
            show(offer);
    }
}

void ShopOffers::countDown() {
    const Store::Together theyShareATime;
    bool renewed = false;
    for (Which which : {seed, gems, tools}) {
        Offer& offer = offers_[which];
        // Stores the new round while handing back the old, so each change is acted on once. With a
        // period of 600, the step from 1199 to 1200 seconds turns round 1 into 2.
        const int before = std::exchange(offer.round, roundNow(offer.period));
        offer.time->setText(TovUtils::countdown(secondsLeft(offer.period)));
        if (offer.round == before) continue;
        renew(which);
        renewed = true;
    }
    if (renewed) Haste::hasChanged();
}

void ShopOffers::renew(Which which) {
    Store::setText(DataSave_ShopVideoSeedRefreshTime, GameTime::steadyText());
    Store::setBool(offers_[which].taken, false);
    if (which == seed) drawSeed();
    Store::flush();
    // Comes last, since show() reads the flag, and for the seed its id and price, back from the
    // store.
    show(offers_[which]);
}

void ShopOffers::show(const Offer& offer) {
    const bool taken = Store::getBool(offer.taken);
    offer.picture->setEnabled(!taken);
    offer.open->setVisible(!taken);
    offer.done->setVisible(taken);
    offer.time->setText(TovUtils::countdown(secondsLeft(offer.period)));
    // Compares addresses, so callers must pass the element of `offers_` itself; a copy of the
    // seed's offer would not be recognised.
    if (&offer == &offers_[seed]) showSeed();
}

// --- the seed ---

/// One of the player's title or above, for 60 to 89 percent of its price.
void ShopOffers::drawSeed() {
    const Player& player = Player::get();
    const SeedDataList& seeds = player.getSeedDataList();
    const LevelData* level = player.getLevelDataList().getLevelDataByID(player.getPlayerLv());
    // From the player's fame up to 4, or from 1 when the level has no row. If that range is empty,
    // the whole range from 1 to 4 is tried; if nothing can be drawn even then, the earlier seed
    // and price stay.
    std::vector<int> ids = seeds.getBtweenFameSeedIds(level ? level->fame : 1, 4);
    if (ids.empty()) ids = seeds.getBtweenFameSeedIds(1, 4);
    const SeedData* drawn = seeds.getSeedDataByID(seeds.getRandSeedIdInArr(ids));
    if (!drawn) return;
    Store::setInt(DataSave_ShopCheepSeedId, drawn->id);
    // A price of 200 with 17 drawn gives 200 * 77 / 100 = 154. Whole-number division would make a
    // price of 1 free, hence the lower bound.
    Store::setInt(DataSave_ShopCheepSeedPrice, std::max(1, drawn->price * (60 + std::rand() % 30) / 100));
}

void ShopOffers::showSeed() {
    const SeedData* row = savedSeed();
    if (!row) return;
    const Offer& offer = offers_[seed];
    offer.picture->setPicture(row->iconRes);
    page_->find<Text>("Text_seedName")->setText(row->getSeedName());
    offer.open->find<ImageView>("tag_cheepPirceTag")->setPicture(Player::getRewardIconByType(row->buyType));
    offer.open->find<Text>("Text_cheepCost")->setText(saved::read(DataSave_ShopCheepSeedPrice));
}

void ShopOffers::buySeed() {
    const SeedData* row = savedSeed();
    if (!row) return;
    // The price is the one saved with the draw, not worked out anew, so the player pays what the
    // page shows.
    Spend::money(row->buyType, saved::read(DataSave_ShopCheepSeedPrice), Form::of(this), [this, row] {
        Store::setBool(offers_[seed].taken, true);
        show(offers_[seed]);
        Earn::seeds(row->id, 1, false);
        Rewards::showItem(row->iconRes, row->getSeedName(), 1);
    });
}

// --- for a video ---

Video::Wish ShopOffers::once(int placement, const Offer& offer) { return {placement, 1, {roundNow(offer.period)}}; }

/// It is taken then, unless a new one has come by the end of the video.
std::function<void()> ShopOffers::taking(const Offer& offer) {
    // Period, flag and round are copied when the video is asked for. Begun at 1190 seconds and
    // ended at 1210, with a period of 600, it leaves the new offer open, and the reward is given
    // all the same.
    return [period = offer.period, taken = offer.taken, round = roundNow(offer.period)] {
        if (round == roundNow(period)) Store::setBool(taken, true);
    };
}

void ShopOffers::watchForGems() {
    report(moment::shopGemsVideo);
    const auto pay = [take = taking(offers_[gems])] {
        report(moment::shopGemsWatched);
        // Groups the flag with the gems, so that neither is saved without the other.
        const Store::Together together;
        take();
        Rewards::showMoney(REWARD_GEMS, 8);
    };
    // `pay` doesn't touch the page; drawing the offer as taken is left to the last callback.
    Video::play(once(video::shopGems, offers_[gems]), this, pay, [this] { show(offers_[gems]); });
}

void ShopOffers::watchForTools() {
    report(moment::shopToolVideo);
    const auto pay = [take = taking(offers_[tools])] {
        const Store::Together together;
        take();
        TipRewardForm* popup = TipRewardForm::create(RewardOffer::coins);
        std::vector<std::string> lines;
        constexpr struct {
            int potion, count;
        } gift[] = {{potion::weedKiller, 2}, {potion::insecticide, 1}};
        for (const auto& [potion, count] : gift) {
            // Earned before the row is looked up, which serves only the popup: a potion without a
            // row is given but not shown.
            Earn::potions(potion, count);
            const YaoShuiData* row = Player::get().getYaoShuiDataList().getYaoShuiDataByID(potion);
            if (!row) continue;
            popup->addRewardItem(row->iconRes, count, 0.5f);
            lines.push_back(Tell::counted(row->name.text(), count));
        }
        // Set after the loop because the callback takes a copy of `lines`, which would be empty
        // before it.
        popup->setBtnMoveUpTipCallFunc([lines] { Rewards::tell(lines); });
        popup->showTip();
    };
    Video::play(once(video::shopTool, offers_[tools]), this, pay, [this] { show(offers_[tools]); });
}
