#pragma once
// The names under which the player's progress is saved. Each constant is its own text. A key that ends in "_" takes a
// number, said in [brackets]: `savedKey(DataSave_HaveSeedNum_, 1005)`. They never change: installed games hold them.
#include <string>

inline std::string savedKey(const char* key, int number) { return key + std::to_string(number); }

#define SAVED_KEY(name) inline constexpr char name[] = #name

// Coins (jinbi) and gems (zuanshi); the seven-day sign-in
SAVED_KEY(DataSave_PlayerJBNum);
SAVED_KEY(DataSave_PlayerZSHNum);
SAVED_KEY(DataSave_SignDays);
SAVED_KEY(DataSave_SignLastTime);

// Scenes of garden and dress room. [scene]
SAVED_KEY(DataSave_CurLandSceneId);
SAVED_KEY(DataSave_CurDressSceneId);
SAVED_KEY(DataSave_CurDressSceneLockState_);

// The eight plots: price, plant, mutation (bianyi), weeds (cao) and pests (chong). [plot]
SAVED_KEY(DataSave_LandUnlockPraNum_);
SAVED_KEY(DataSave_LandPlantId_);
SAVED_KEY(DataSave_LandBianYiId_);
SAVED_KEY(DataSave_LandPlantState_);
SAVED_KEY(DataSave_LandPlantGetReward_);
SAVED_KEY(DataSave_LandPlantStartTime_);
SAVED_KEY(DataSave_LandCaoState_);
SAVED_KEY(DataSave_LandChongState_);
SAVED_KEY(DataSave_LandTimeCao_);
SAVED_KEY(DataSave_LandTimeChong_);
SAVED_KEY(DataSave_LandPaidStages_);
SAVED_KEY(DataSave_ShowPlantBianYi_);

// Seeds: in stock, flowers called so far, fame. [seed]
SAVED_KEY(DataSave_HaveSeedNum_);
SAVED_KEY(DataSave_HavePlantSeedNum_);
SAVED_KEY(DataSave_SeedFameNum_);

// Garments. [garment]
SAVED_KEY(DataSave_DressGetState_);
SAVED_KEY(DataSave_DressHaveBeUsed_);

// Level; which buttons of the menu have been used once
SAVED_KEY(DataSave_PlayerLevel);
SAVED_KEY(DataSave_PlayerEXP);
SAVED_KEY(DataSave_ShouldShowLvUpTip);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Scene);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Collect);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Achive);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Lucky);
SAVED_KEY(DataSave_ControlBtnHaveOpenOnce_Model);

// Daily tasks (renwu) [task], the lucky wheel, achievements [achievement]
SAVED_KEY(DataSave_RenWuLastOpenData);
SAVED_KEY(DataSave_RenWuCompNum_);
SAVED_KEY(DataSave_RenWuGetState_);
SAVED_KEY(DataSave_LuckyLastFreeTime);
SAVED_KEY(DataSave_LuckyLastFreeState);
SAVED_KEY(DataSave_AchiveCompNum_);
SAVED_KEY(DataSave_AchiveGetState_);

// Gift boxes of won mini-games that wait to be opened
SAVED_KEY(DataSave_GiftBoxesWon);

// What the model wears. [part 1 to 9]
SAVED_KEY(DataSave_RoleDressId_);

// Gifts for time online. [gift 1 to 6]
SAVED_KEY(DataSave_OnLineLastTime);
SAVED_KEY(DataSave_OnLineRewardState_);
SAVED_KEY(DataSave_OnLineTimeNum);

// The shop with its videos [offer 1 to 4], sharing, the tutorial (xinshou yindao)
SAVED_KEY(DataSave_HaveBuyNoAD);
SAVED_KEY(DataSave_ShopFreeVideoCount_);
SAVED_KEY(DataSave_HaveShowWuXing);
SAVED_KEY(DataSave_HaveShareOnce);
SAVED_KEY(DataSave_XinShouYinDaoHaveDone);
SAVED_KEY(DataSave_XinShouYinDaoGetSeed);
SAVED_KEY(DataSave_XinShouYinDaoDress);  // the first garment, until its tour has brought the present
SAVED_KEY(DataSave_ShopVideoSeedRefreshTime);
SAVED_KEY(DataSave_ShopCheepSeedGetState);
SAVED_KEY(DataSave_ShopCheepSeedId);
SAVED_KEY(DataSave_ShopCheepSeedPrice);
SAVED_KEY(DataSave_ShopVideoZshGetState);
SAVED_KEY(DataSave_ShopVideoToolGetState);

// Potions (yaoshui). [potion]
SAVED_KEY(DataSave_YaoShuiNum_);

// The plant of the day
SAVED_KEY(DataSave_LuckyPlantId);
SAVED_KEY(DataSave_LastLuckyPlantStr);
SAVED_KEY(DataSave_LastLuckyPlantNum);
SAVED_KEY(DataSave_LuckyPlantRewardState);

// Pets. [pet]
SAVED_KEY(DataSave_SelectedPetId);
SAVED_KEY(DataSave_PetHaveGet_);

// Newcomer tasks. [item 1 to 15]
SAVED_KEY(DataSave_XinShouRenWuItemState_);

// The capsule machine (niudan) and its tokens. [tokens of the offer, 1 or 5]
SAVED_KEY(DataSave_NiuDanTokenOpenDay);
SAVED_KEY(DataSave_TokenBuyCountPerDay_);
SAVED_KEY(DataSave_TokenVideoNum_);
SAVED_KEY(DataSave_TokenNum);

// The flower arena (jingjichang)
SAVED_KEY(DataSave_LastSaveJingJiTime);
SAVED_KEY(DataSave_JingJiRewardTag);
SAVED_KEY(DataSave_JingJiDue);
SAVED_KEY(DataSave_JingJiGetHuaNum);
SAVED_KEY(DataSave_JingJiInfoHaveShow);

// Newcomer packs: one yuan, three yuan, the special offer
SAVED_KEY(DataSave_YiYuanBuyState);
SAVED_KEY(DataSave_SanYuanBuyState);
SAVED_KEY(DataSave_XinRenTeHuiState);

// The season pass (tongxing)
SAVED_KEY(DataSave_TongXingLevel);
SAVED_KEY(DataSave_TongXingEXP);
SAVED_KEY(DataSave_TXNorRewardGetState);
SAVED_KEY(DataSave_TXPassRewardGetState);
SAVED_KEY(DataSave_TXPassRewardBuyState);

// Counters of videos and purchases
SAVED_KEY(DataSave_playRewardVideoTimes);
SAVED_KEY(DataSave_firstOpenGameTime);
SAVED_KEY(DataSave_buyItemSucTimes);

// Spring Festival (chunjie): sign-in, red packets, seeds [seed], lion parts [part 1 to 3], jigsaw, offers
SAVED_KEY(DataSave_HaveResetEvent_CJ2021);
SAVED_KEY(DataSave_EventSignLastSignData_CJ2021);
SAVED_KEY(DataSave_EventSignHaveSignDays_CJ2021);
SAVED_KEY(DataSave_EventHongBaoLastGetData_CJ2021);
SAVED_KEY(DataSave_EventSeedOpenDay_CJ2021);
SAVED_KEY(DataSave_EventSeedVideoNum_CJ2021_);
SAVED_KEY(DataSave_EventShiZiPartNum_CJ2021_);
SAVED_KEY(DataSave_EventPinTuGetState_CJ2021);
SAVED_KEY(DataSave_EventPinTuPartStates_CJ2021);
SAVED_KEY(DataSave_EventPinTuSuiPianNum_CJ2021);
SAVED_KEY(DataSave_EventPinTuPlantSuiPianNum_CJ2021);
SAVED_KEY(DataSave_TeHuiGetState_CJ2021);
SAVED_KEY(spring2021LionMakeFirst);

// Seed synthesis (hecheng) and the breeding centre (peiyu)
SAVED_KEY(DataSave_HeChengInfoShowState);
SAVED_KEY(DataSave_SucPlantSeedCount);
SAVED_KEY(DataSave_HeChengFirstTime);
SAVED_KEY(DataSave_PeiYuLastTicketTime);
SAVED_KEY(DataSave_PeiYuLastGrowState);
SAVED_KEY(DataSave_PeiYuGrowSucSeedId);
SAVED_KEY(DataSave_PeiYuPaidHalves);
SAVED_KEY(DataSave_PeiYuTicketNum);
SAVED_KEY(DataSave_PeiYuCaiLiaoNum);
SAVED_KEY(DataSave_PeiYuShopItemVideoNum);
SAVED_KEY(DataSave_PeiYuShopInfoHaveShow);

// An ended event opened again [event, appended to the key as it is]; scenes on loan [scene]
SAVED_KEY(DataSave_EventRestartTime);
SAVED_KEY(DataSave_SceneSelOpenDay_);

// May Day (wuyi), the key box, event tasks
SAVED_KEY(DataSave_LuckyVideoCount);
SAVED_KEY(DataSave_WuYi2021ShiZiHaveBuy);
SAVED_KEY(DataSave_WuYi2021XHXLDate);
SAVED_KEY(DataSave_WuYi2021WXMJDate);
SAVED_KEY(DataSave_KeyBoxDate);
SAVED_KEY(DataSave_EventRenWuGemsDate);
SAVED_KEY(DataSave_EventRenWuSignDate);
SAVED_KEY(DataSave_EventRenWuRenWuDate);

// Dragon Boat festival (duanwu)
SAVED_KEY(DataSave_DW2021BiYeHaveBuy);
SAVED_KEY(DataSave_DW2021XXLDate);
SAVED_KEY(DataSave_DW2021EventDate);
SAVED_KEY(DataSave_WuYiTicketNum);

// Summer festival (xiariji) and the dice (touzi)
SAVED_KEY(DataSave_XRJ2021XuYuanEventDate);
SAVED_KEY(DataSave_XRJ2021XiaoChiEventDate);
SAVED_KEY(DataSave_EventTouZiNum);
SAVED_KEY(XHXLFirstDo);  // the first throw on this board, and on the summer's
SAVED_KEY(XRJXCFirstDo);
SAVED_KEY(DataSave_WuYi2021XHXLDate1);
SAVED_KEY(DataSave_XRJ2021MiniGameDate);
SAVED_KEY(DataSave_XueZheShaoNvHaveBuy);

// The second season pass
SAVED_KEY(DataSave_FlowPass_21_2Data);
SAVED_KEY(DataSave_FP_21_2NorRewardGetGetState);
SAVED_KEY(DataSave_FP_21_2PassRewardGetState);

// National Day (shiyi)
SAVED_KEY(DataSave_ShiYi2021MuGuangHaveBuy);
SAVED_KEY(DataSave_ShiYi2021LuckyHaveBuy);
SAVED_KEY(DataSave_ShiYi2021ShouWeiData);
SAVED_KEY(DataSave_ShiYi2021TianMiDate);

// The real-name check (shiming)
SAVED_KEY(DataSave_DrelkShiMing_Zheng);
SAVED_KEY(DataSave_DrelkShiMing_Born);
SAVED_KEY(DataSave_DrelkShiMing_Name);
SAVED_KEY(DataSave_DrelkShiMing_Pay);
SAVED_KEY(DataSave_DrelkShiMing_AIStr);

// Halloween (wansheng) and the third season pass
SAVED_KEY(DataSave_WS2021Date);
SAVED_KEY(DataSave_FlowPass_21_3Data);
SAVED_KEY(DataSave_FP_21_3NorRewardGetGetState);
SAVED_KEY(DataSave_FP_21_3PassRewardGetState);

// Christmas (shengdan): suit shop, carol board (huanlesong), tree seeds
SAVED_KEY(DataSave_ClothShopBaoShiCountAndInfoHaveShow);
SAVED_KEY(DataSave_ClothShopBaoShiGetState);
SAVED_KEY(DataSave_SD2021PurchaseDressHaveGet);
SAVED_KEY(DataSave_SD2021HLSState);
SAVED_KEY(DataSave_SD2021HLSRewardItemIds);
SAVED_KEY(DataSave_SD2021HLSRewardItemStates);
SAVED_KEY(DataSave_SD2021HLSSelectItemStates);
SAVED_KEY(DataSave_SD2021TreeVideoCount);
SAVED_KEY(DataSave_SD2021TreeOpenDay);
SAVED_KEY(HaveShowSD2021SeedShopInfo);
SAVED_KEY(HaveShowSD2021HuanLeSongInfo);
SAVED_KEY(haveShowInfo_sd2021mangheshop);
SAVED_KEY(DataSave_SD2021NewDressHaveBuy);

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
SAVED_KEY(HaveGetSharePicReward);

// Days on which the newcomer signed in, and the last opening of the event tasks
SAVED_KEY(haveOpenGameDays);
SAVED_KEY(firebaseLastOpenTime);

#undef SAVED_KEY
