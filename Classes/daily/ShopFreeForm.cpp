/*
 * Offers four kinds of seeds, each with its own saved count of watched videos. A tap plays the
 * offer's video, whose success callback raises the count and, once enough are watched, gives the
 * seeds. That callback is static and reads the count from the store, so it needs nothing from the
 * form.
 */
#include "daily/ShopFreeForm.h"

#include "data/Edition.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "player/SavedValue.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Video.h"

using namespace eng;

static constexpr struct {
    int seed, count;
    int inStores, inChannels;  ///< videos that it takes
} kOffers[] = {{1010, 2, 3, 1}, {1011, 2, 3, 2}, {1019, 1, 4, 3}, {1027, 1, 6, 3}};

static int wanted(int offer) { return Edition::isStore() ? kOffers[offer].inStores : kOffers[offer].inChannels; }
// Offers count from 0 in the code, but keys, box names and the final report count from 1.
static std::string countKey(int offer) { return savedKey(DataSave_ShopFreeVideoCount_, offer + 1); }
static std::string boxName(int offer) { return "ItemBg_" + std::to_string(offer + 1); }

bool ShopFreeForm::init() {
    if (!Form::init() || !load("form/shopfree/shopfree.csb")) return false;
    showTitle(3);
    const bool ready = Video::ready(video::freeSeeds);
    for (int offer = 0; offer < 4; ++offer) {
        auto* button = node<Button>("Btn_Video", node(boxName(offer)));
        onClick(button, [this, offer] { onBtnClicked(offer); });
        button->setEnabled(ready);
    }
    refreshData();
    onClick("Btn_close", [this] { dismiss(); });
    open();
    if (ready) report(moment::freeSeedsOffered);
    return true;
}

void ShopFreeForm::refreshData() {
    for (int offer = 0; offer < 4; ++offer)
        text("Text_videoNum", node(boxName(offer)))
            ->setText(std::to_string(saved::read(countKey(offer))) + "/" + std::to_string(wanted(offer)));
}

void ShopFreeForm::onBtnClicked(int offer) {
    report(moment::freeSeedsVideo);
    // Each offer has its own video id, so the four ids from `freeSeeds` on must stay consecutive.
    Video::play(video::freeSeeds + offer, this, [offer] { videoSucCall(offer); }, [this] { refreshData(); });
}

void ShopFreeForm::videoSucCall(int offer) {
    report(moment::freeSeedsWatched);
    const int watched = saved::read(countKey(offer)) + 1, needed = wanted(offer);
    const Store::Together paidOnce;
    // Reaching the goal takes its price off instead of setting 0: with 3 needed, a count of 3
    // leaves 0 and 4 would leave 1.
    Store::setInt(countKey(offer), watched < needed ? watched : watched - needed);
    Store::flush();
    if (watched < needed) return;
    const auto& [seed, count, inStores, inChannels] = kOffers[offer];
    Rewards::show(RewardData(REWARD_SEED, {seed, count}));
    report(moment::freeSeedsTaken, offer + 1);
}
