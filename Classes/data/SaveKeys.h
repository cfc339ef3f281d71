#pragma once
// The names under which the player's progress is saved. Each constant is its own text. A key that ends in "_" takes a
// number, said in [brackets]: `savedKey(DataSave_HaveSeedNum_, 1005)`. They never change: installed games hold them.
// Those of the player's profile stand in ProfileKeys.h.
#include "data/ProfileKeys.h"

#define SAVED_KEY(name) inline constexpr char name[] = #name

// The garden's windows. [plot]
SAVED_KEY(DataSave_LandPaidStages_);
SAVED_KEY(DataSave_ShowPlantBianYi_);

// Which buttons of the menu have been used once
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Scene);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Collect);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Achive);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Lucky);

// Time online
SAVED_KEY(DataSave_OnLineLastTime);
SAVED_KEY(DataSave_OnLineTimeNum);

// The shop with its videos [offer 1 to 4], sharing, the tutorial (xinshou yindao)
SAVED_KEY(DataSave_ShopFreeVideoCount_);
SAVED_KEY(DataSave_HaveShareOnce);
SAVED_KEY(DataSave_XinShouYinDaoGetSeed);
SAVED_KEY(DataSave_XinShouYinDaoDress);  // the first garment, until its tour has brought the present
SAVED_KEY(DataSave_ShopVideoSeedRefreshTime);
SAVED_KEY(DataSave_ShopCheepSeedGetState);
SAVED_KEY(DataSave_ShopCheepSeedId);
SAVED_KEY(DataSave_ShopCheepSeedPrice);
SAVED_KEY(DataSave_ShopVideoZshGetState);
SAVED_KEY(DataSave_ShopVideoToolGetState);

// The plant of the day
SAVED_KEY(DataSave_LuckyPlantRewardState);

// The capsule machine (niudan) and its tokens. [tokens of the offer, 1 or 5]
SAVED_KEY(DataSave_NiuDanTokenOpenDay);
SAVED_KEY(DataSave_TokenBuyCountPerDay_);
SAVED_KEY(DataSave_TokenVideoNum_);
SAVED_KEY(DataSave_TokenNum);

// The suit for a first purchase
SAVED_KEY(DataSave_XinRenTeHuiState);

// What the first season pass (tongxing) has given
SAVED_KEY(DataSave_TXNorRewardGetState);
SAVED_KEY(DataSave_TXPassRewardGetState);
SAVED_KEY(DataSave_TXPassRewardBuyState);

// Spring Festival (chunjie): seeds [seed], the lion
SAVED_KEY(DataSave_HaveResetEvent_CJ2021);
SAVED_KEY(DataSave_EventSeedOpenDay_CJ2021);
SAVED_KEY(DataSave_EventSeedVideoNum_CJ2021_);
SAVED_KEY(spring2021LionMakeFirst);

// Seed synthesis (hecheng) and the breeding centre (peiyu)
SAVED_KEY(DataSave_HeChengInfoShowState);
SAVED_KEY(DataSave_HeChengFirstTime);
SAVED_KEY(DataSave_PeiYuLastTicketTime);
SAVED_KEY(DataSave_PeiYuLastGrowState);
SAVED_KEY(DataSave_PeiYuGrowSucSeedId);
SAVED_KEY(DataSave_PeiYuPaidHalves);
SAVED_KEY(DataSave_PeiYuShopItemVideoNum);
SAVED_KEY(DataSave_PeiYuShopInfoHaveShow);

// An ended event opened again [event, appended to the key as it is]
SAVED_KEY(DataSave_EventRestartTime);

// May Day (wuyi): the fight; the first throw of the dice on its board, and on the summer's
SAVED_KEY(DataSave_WuYi2021WXMJDate);
SAVED_KEY(XHXLFirstDo);
SAVED_KEY(XRJXCFirstDo);

// The packs of the events, each sold once
SAVED_KEY(DataSave_WuYi2021ShiZiHaveBuy);
SAVED_KEY(DataSave_DW2021BiYeHaveBuy);
SAVED_KEY(DataSave_XueZheShaoNvHaveBuy);
SAVED_KEY(DataSave_ShiYi2021MuGuangHaveBuy);
SAVED_KEY(DataSave_ShiYi2021LuckyHaveBuy);
SAVED_KEY(DataSave_SD2021NewDressHaveBuy);

// The real-name check (shiming)
SAVED_KEY(DataSave_DrelkShiMing_Born);
SAVED_KEY(DataSave_DrelkShiMing_AIStr);

// Christmas (shengdan): suit shop, carol board (huanlesong), tree seeds
SAVED_KEY(DataSave_ClothShopBaoShiCountAndInfoHaveShow);
SAVED_KEY(DataSave_ClothShopBaoShiGetState);
SAVED_KEY(DataSave_SD2021HLSState);
SAVED_KEY(DataSave_SD2021HLSRewardItemIds);
SAVED_KEY(DataSave_SD2021HLSRewardItemStates);
SAVED_KEY(DataSave_SD2021HLSSelectItemStates);
SAVED_KEY(DataSave_SD2021TreeVideoCount);
SAVED_KEY(DataSave_SD2021TreeOpenDay);
SAVED_KEY(HaveShowSD2021SeedShopInfo);
SAVED_KEY(HaveShowSD2021HuanLeSongInfo);
SAVED_KEY(haveShowInfo_sd2021mangheshop);

// What was paid for with real money, and redeem codes: `OrderBook`
SAVED_KEY(OrderedItems);      // orders that aren't settled, each with its state and day: "1005:0:18748_1002:2:18747"
SAVED_KEY(LastBuyItemId);     // the latest of them that has no answer, 0 for none
SAVED_KEY(DeliveredItemIds);  // purchase items that came to this installation
SAVED_KEY(OpenCodeCount);     // redeem codes sent and not answered
SAVED_KEY(SettledReceipts);   // the number of the last one that has brought its goods

// Single things that several places read
SAVED_KEY(HavePlayVideoUnlockScene);
SAVED_KEY(adjustPlantSeedNumPerDay);
SAVED_KEY(HAS_RUN_MINIGAME);

// The newcomer: what she was given and shown, her first day, and counts towards her tasks
SAVED_KEY(newUserFirstDayDate);
SAVED_KEY(haveGetGuideYaoShui);
SAVED_KEY(HaveSaveFirstOpenGameAdjust);  // she has seen the dress room
SAVED_KEY(haveShowVideoReduceTimeGuide);
SAVED_KEY(seedPlantFameCNum);
SAVED_KEY(haveUseYaoShuiNum);
SAVED_KEY(haveCostZshNum);

// Days in a row on which the game was started; seeds planted and bought on the last day, for reports
SAVED_KEY(ContinueOpenLastOpenDay);
SAVED_KEY(ContinueOpenLastOpenDayTime);
SAVED_KEY(FireBaseLandPlantCount);
SAVED_KEY(FireBaseLandPlantOpenTime);
SAVED_KEY(FireBaseShopBuySeedCount);
SAVED_KEY(FireBaseShopBuySeedLastTime);

SAVED_KEY(DrelkYinSiHaveShow);  // the privacy notice was agreed to: see `Consent`

// Windows that have explained themselves; the reward for the first shared photo
SAVED_KEY(haveShowCollectionInfo);
SAVED_KEY(haveShowAchiveInfo);
SAVED_KEY(haveShowSceneSelInfo);
SAVED_KEY(haveShowLuckyInfo);
SAVED_KEY(DataSave_JingJiInfoHaveShow);
SAVED_KEY(HaveGetSharePicReward);

// Days on which the newcomer signed in, and the last opening of the event tasks
SAVED_KEY(haveOpenGameDays);
SAVED_KEY(firebaseLastOpenTime);

// Taken names under which nothing is saved
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Model);
SAVED_KEY(DataSave_LuckyPlantId);
SAVED_KEY(DataSave_LastLuckyPlantStr);
SAVED_KEY(DataSave_LastLuckyPlantNum);
SAVED_KEY(DataSave_playRewardVideoTimes);
SAVED_KEY(DataSave_firstOpenGameTime);
SAVED_KEY(DataSave_buyItemSucTimes);
SAVED_KEY(DataSave_DrelkShiMing_Pay);
SAVED_KEY(DataSave_DrelkShiMing_Name);
SAVED_KEY(DataSave_DrelkShiMing_Zheng);
SAVED_KEY(DataSave_SD2021PurchaseDressHaveGet);

#undef SAVED_KEY
