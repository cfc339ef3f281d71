#include "events/christmas/SD2021SeedShopForm.h"

#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "events/SeedShop.h"
#include "platform/TovSDK.h"
#include "player/DayCount.h"
#include "ui/UIFactory.h"

static constexpr int kTree = 1043;

static const DayCount& videos() {
    static const DayCount count(savedKey(DataSave_SD2021TreeVideoCount, kTree), DataSave_SD2021TreeOpenDay);
    return count;
}

static const SeedShopValues values{.seed = kTree,
                                   .layout = "huodong/shengdan2021/SD2021_Ye_SeedItem.csb",
                                   .video = video::christmasSeed,
                                   .watched = [] { return videos().get(); },
                                   .setWatched = [](int count) { videos().set(count); },
                                   .watchedEvents = {"christmas_party_ad", "tree_seed_get"}};

bool SD2021SeedShopForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/SD2021_Ye.csb")) return false;
    addChild(SeedShop::create(node("Node_seed"), values));
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::SD2021SeedShopInfoForm); });
    bindClose();
    showRulesOnce(HaveShowSD2021SeedShopInfo, WINDOW_ID::SD2021SeedShopInfoForm);
    open();
    TovSDK::get().fireBaseEvent("christmas_party_open");
    return true;
}
