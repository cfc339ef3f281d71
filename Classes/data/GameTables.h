#pragma once
// All tables of the game in one piece. The first `Player` builds the one set, which stays for the whole run; everybody
// reaches a table through her profile (`PlayerTables`). (The calendar of events is `EventCenterMgr`'s.)
#include "data/EventTables.h"
#include "data/GardenTables.h"
#include "data/ProgressTables.h"
#include "data/ReportTables.h"
#include "data/ShopTables.h"
#include "data/TextTables.h"
#include "data/WardrobeTables.h"

struct GameTables {
    GameTables();
    explicit GameTables(const ConfigDataCenter& config);

    // Garden
    SeedDataList seeds;
    LandDataList lands;
    YaoShuiDataList yaoshuis;
    ResPathDataList resPaths;
    // Wardrobe
    DressDataList dresses;
    SuitDataList suits;
    PersonSpineDataList personSpines;
    ThemeModelDataList themeModels;
    ThemeRewardDataList themeRewards;
    SceneSelDataList scenes;
    PetDataList pets;
    // Progress
    LevelDataList levels;
    AchiveDataList achives;
    RenWuDataList renwus;
    LuckyDataList luckys;
    OnLineDataList onLines;
    SignDataList signs;
    // Shop
    StroeDataList stroes;
    LiBaoDataList libaos;
    PurchaseItemDataList purchaseItems;
    PurchaseItemPriceDataList purchaseItemPrices;
    ClothShopDataList clothShops;
    MangHeShopDataList mangHeShops;
    // Seasons and events
    TongXingDataList tongXings;
    FlowPass_21_2DataList flowPass_21_2s;
    FlowPass_21_3DataList flowPass_21_3s;
    XHXLRewardDataList xhxlRewards;
    XRJ2021XCRewardDataList xrj2021XCRewards;
    ShiYi2021SweetRewardDataList shiYi2021SweetRewards;
    // Texts, reports
    MessageDataList messages;
    LoadDataList loads;
    UITextureDataList uiTextures;
    RewardVideoDataList rewardVideos;
    PopAdDataList popAds;
    UmTokenDataList umTokens;
    AdjustTokenDataList adjustTokens;
};
