/*
 * Wires one seed into the shared seed shop. The values name its layout, its video and the saved
 * count of videos watched, and the form itself loads the frame, puts the shop into it and passes
 * refreshes on.
 */
#include "events/christmas/SD2021SeedShopForm.h"

#include "data/ItemId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "events/SeedShop.h"
#include "player/DayCount.h"
#include "ui/UIFactory.h"

// Built at the first call, not at program start, so it doesn't depend on the order in which other
// files' globals are set up.
static const DayCount& videos() {
    static const DayCount count(savedKey(DataSave_SD2021TreeVideoCount, seed::christmasTree),
                                DataSave_SD2021TreeOpenDay);
    return count;
}

static const SeedShopValues values{.seed = seed::christmasTree,
                                   .layout = "huodong/shengdan2021/SD2021_Ye_SeedItem.csb",
                                   .video = video::christmasSeed,
                                   .watched = [] { return videos().get(); },
                                   .setWatched = [](int count) { videos().set(count); },
                                   .videoWatched = moment::treeSeedWatched};

bool SD2021SeedShopForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/SD2021_Ye.csb")) return false;
    shop_ = SeedShop::create(node("Node_seed"), values);
    addChild(shop_);
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::SD2021SeedShopInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    showRulesOnce(HaveShowSD2021SeedShopInfo, WINDOW_ID::SD2021SeedShopInfoForm);
    open();
    report(moment::treeSeedOpened);
    return true;
}

// `shop_` is null until init has got past its load, so no refresh may come before that.
void SD2021SeedShopForm::refreshData() { shop_->refresh(); }
