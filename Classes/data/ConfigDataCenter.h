#pragma once
// Where each table of the game stands: one call for each file of "res/config/", with the column that tells its rows
// apart. Tables are built from what these answer.
#include "basics/Singleton.h"
#include "data/Columns.h"

/// A table's file. `rows` is null when it is missing or malformed.
struct TableSource {
    const Json* rows = nullptr;
    const char* file = "";
    const char* key = "id";
};

class ConfigDataCenter : public tov::Singleton<ConfigDataCenter> {
  public:
    // The garden
    TableSource SeedConfig() const { return open("seed.json"); }
    TableSource LandConfig() const { return open("land.json"); }
    TableSource YaoShuiConfig() const { return open("yaoshui.json"); }
    TableSource ResPathConfig() const { return open("ResPath.json"); }
    // The wardrobe
    TableSource DressConfig() const { return open("dress.json"); }
    TableSource Dress2Config() const { return open("dress2.json"); }
    TableSource SuitConfig() const { return open("suit.json"); }
    TableSource PersonSpineDataConfig() const { return open("personSpine.json"); }
    TableSource ThemeModelDataConfig() const { return open("themeModel.json"); }
    TableSource ThemeRewardDataConfig() const { return open("themeModelReward.json"); }
    TableSource SceneSelConfig() const { return open("sceneSel.json"); }
    TableSource PetConfig() const { return open("pet.json"); }
    // Progress and daily rewards
    TableSource LevelConfig() const { return open("level.json", "level"); }
    TableSource AchiveConfig() const { return open("achive.json"); }
    TableSource RenWuConfig() const { return open("renwu.json"); }
    TableSource LuckyConfig() const { return open("lucky.json"); }
    TableSource OnLineConfig() const { return open("onLine.json"); }
    TableSource SignConfig() const { return open("sign.json"); }
    // Season passes
    TableSource TongXingConfig() const { return open("tongXingReward.json"); }
    TableSource FlowPass_21_1Config() const { return open("FlowPass_21_1Reward.json"); }
    TableSource FlowPass_21_2Config() const { return open("FlowPass_21_2Reward.json"); }
    TableSource FlowPass_21_3Config() const { return open("FlowPass_21_3Reward.json"); }
    // The shop
    TableSource StoreConfig() const { return open("store.json"); }
    TableSource LiBaoConfig() const { return open("libao.json"); }
    TableSource PurchaseItemConfig() const { return open("purchaseItem.json", "purchaseId"); }
    TableSource PurchaseItemPriceConfig() const { return open("purchaseItemPrice.json", "priceId"); }
    TableSource ClothShopConfig() const { return open("clothShop.json"); }
    TableSource MangHeShopConfig() const { return open("mangHeShop.json"); }
    // Events
    TableSource EventConfig() const { return open("events.json", "eventId"); }
    TableSource XHXLRewardConfig() const { return open("XHXLReward.json", "XHXLId"); }
    TableSource XRJ2021XCRewardConfig() const { return open("XRJ2021XCReward.json", "XRJ2021XCId"); }
    TableSource ShiYi2021SweetRewardConfig() const { return open("ShiYi2021SweetReward.json", "XHXLId"); }
    // Texts and pictures
    TableSource MessageConfig() const { return open("Message.json"); }
    TableSource LoadConfig() const { return open("load.json"); }
    TableSource UITextureConfig() const { return open("UITexture.json"); }
    // Videos, ads and reports
    TableSource RewardVideoConfig() const { return open("rewardVedioType.json", "adId"); }
    TableSource PopAdConfig() const { return open("popAdType.json", "adId"); }
    TableSource UmTokenConfig() const { return open("umengToken.json", "umId"); }
    TableSource AdjustTokenConfig() const { return open("adjustToken.json", "adjustId"); }

    /// For a table that one window alone reads: it needs no call here.
    static TableSource open(const char* file, const char* key = "id");
};
