/*
 * Builds the whole set of tables in one go, each from its own entry of `ConfigDataCenter`. The
 * default constructor takes the shared configuration and hands it to the other one, which does the
 * work. Garments are the exception: they come from two entries, the second added once the members
 * stand.
 */
#include "data/GameTables.h"

GameTables::GameTables() : GameTables(ConfigDataCenter::get()) {}

// Members are built in the order of their declaration in the header, whatever the order here; keep
// both lists alike when a table is added.
GameTables::GameTables(const ConfigDataCenter& config)
    : seeds(config.SeedConfig()),
      lands(config.LandConfig()),
      yaoshuis(config.YaoShuiConfig()),
      resPaths(config.ResPathConfig()),
      dresses(config.DressConfig()),
      suits(config.SuitConfig()),
      personSpines(config.PersonSpineDataConfig()),
      themeModels(config.ThemeModelDataConfig()),
      themeRewards(config.ThemeRewardDataConfig()),
      scenes(config.SceneSelConfig()),
      pets(config.PetConfig()),
      levels(config.LevelConfig()),
      achives(config.AchiveConfig()),
      renwus(config.RenWuConfig()),
      luckys(config.LuckyConfig()),
      onLines(config.OnLineConfig()),
      signs(config.SignConfig()),
      stroes(config.StoreConfig()),
      libaos(config.LiBaoConfig()),
      purchaseItems(config.PurchaseItemConfig()),
      purchaseItemPrices(config.PurchaseItemPriceConfig()),
      clothShops(config.ClothShopConfig()),
      mangHeShops(config.MangHeShopConfig()),
      tongXings(config.TongXingConfig()),
      flowPass_21_2s(config.FlowPass_21_2Config()),
      flowPass_21_3s(config.FlowPass_21_3Config()),
      xhxlRewards(config.XHXLRewardConfig()),
      xrj2021XCRewards(config.XRJ2021XCRewardConfig()),
      shiYi2021SweetRewards(config.ShiYi2021SweetRewardConfig()),
      messages(config.MessageConfig()),
      loads(config.LoadConfig()),
      uiTextures(config.UITextureConfig()),
      rewardVideos(config.RewardVideoConfig()),
      popAds(config.PopAdConfig()),
      umTokens(config.UmTokenConfig()),
      adjustTokens(config.AdjustTokenConfig()) {
    // This has to wait for the body, since it extends a list that must already exist. Both halves
    // then answer through the same `dresses`.
    dresses.addSecondDressData(config.Dress2Config());
}
