#pragma once
// The names under which the classes of player/ save; SaveKeys.h has all others. Their headers name these, and most of
// the game sees those headers: a new key here compiles it anew, one there only who uses keys.
#include <string>

inline std::string savedKey(const char* key, int number) { return key + std::to_string(number); }

#define SAVED_KEY(name) inline constexpr char name[] = #name

// Coins (jinbi) and gems (zuanshi); the seven-day sign-in
SAVED_KEY(DataSave_PlayerJBNum);
SAVED_KEY(DataSave_PlayerZSHNum);
SAVED_KEY(DataSave_SignDays);
SAVED_KEY(DataSave_SignLastTime);

// Scenes of garden and dress room, for good and on loan. [scene]
SAVED_KEY(DataSave_CurLandSceneId);
SAVED_KEY(DataSave_CurDressSceneId);
SAVED_KEY(DataSave_CurDressSceneLockState_);
SAVED_KEY(DataSave_SceneSelOpenDay_);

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

// Seeds: in stock, flowers called so far, fame. [seed]
SAVED_KEY(DataSave_HaveSeedNum_);
SAVED_KEY(DataSave_HavePlantSeedNum_);
SAVED_KEY(DataSave_SeedFameNum_);

// Garments [garment], and what the model wears [part 1 to 9]
SAVED_KEY(DataSave_DressGetState_);
SAVED_KEY(DataSave_DressHaveBeUsed_);
SAVED_KEY(DataSave_RoleDressId_);

// Level
SAVED_KEY(DataSave_PlayerLevel);
SAVED_KEY(DataSave_PlayerEXP);
SAVED_KEY(DataSave_ShouldShowLvUpTip);

// Daily tasks (renwu) [task], the lucky wheel, achievements [achievement], newcomer tasks [item 1 to 15]
SAVED_KEY(DataSave_RenWuLastOpenData);
SAVED_KEY(DataSave_RenWuCompNum_);
SAVED_KEY(DataSave_RenWuGetState_);
SAVED_KEY(DataSave_LuckyLastFreeTime);
SAVED_KEY(DataSave_LuckyLastFreeState);
SAVED_KEY(DataSave_LuckyVideoCount);
SAVED_KEY(DataSave_AchiveCompNum_);
SAVED_KEY(DataSave_AchiveGetState_);
SAVED_KEY(DataSave_XinShouRenWuItemState_);

// Gift boxes of won mini-games that wait to be opened; gifts for time online [gift 1 to 6]; the key box
SAVED_KEY(DataSave_GiftBoxesWon);
SAVED_KEY(DataSave_OnLineRewardState_);
SAVED_KEY(DataSave_KeyBoxDate);

// Potions (yaoshui) [potion], pets [pet]
SAVED_KEY(DataSave_YaoShuiNum_);
SAVED_KEY(DataSave_SelectedPetId);
SAVED_KEY(DataSave_PetHaveGet_);

// No ads; the newcomer packs for one and three yuan; the tutorial (xinshou yindao)
SAVED_KEY(DataSave_HaveBuyNoAD);
SAVED_KEY(DataSave_YiYuanBuyState);
SAVED_KEY(DataSave_SanYuanBuyState);
SAVED_KEY(DataSave_HaveShowWuXing);
SAVED_KEY(DataSave_XinShouYinDaoHaveDone);

// The flower arena (jingjichang)
SAVED_KEY(DataSave_LastSaveJingJiTime);
SAVED_KEY(DataSave_JingJiRewardTag);
SAVED_KEY(DataSave_JingJiDue);
SAVED_KEY(DataSave_JingJiGetHuaNum);

// Seed synthesis (hecheng) and the stock of the breeding centre (peiyu)
SAVED_KEY(DataSave_SucPlantSeedCount);
SAVED_KEY(DataSave_PeiYuTicketNum);
SAVED_KEY(DataSave_PeiYuCaiLiaoNum);

// The season passes (tongxing)
SAVED_KEY(DataSave_TongXingLevel);
SAVED_KEY(DataSave_TongXingEXP);
SAVED_KEY(DataSave_FlowPass_21_2Data);
SAVED_KEY(DataSave_FP_21_2NorRewardGetGetState);
SAVED_KEY(DataSave_FP_21_2PassRewardGetState);
SAVED_KEY(DataSave_FlowPass_21_3Data);
SAVED_KEY(DataSave_FP_21_3NorRewardGetGetState);
SAVED_KEY(DataSave_FP_21_3PassRewardGetState);

// Spring Festival (chunjie): sign-in, red packets, lion parts [part 1 to 3], jigsaw, offers
SAVED_KEY(DataSave_EventSignLastSignData_CJ2021);
SAVED_KEY(DataSave_EventSignHaveSignDays_CJ2021);
SAVED_KEY(DataSave_EventHongBaoLastGetData_CJ2021);
SAVED_KEY(DataSave_EventShiZiPartNum_CJ2021_);
SAVED_KEY(DataSave_EventPinTuGetState_CJ2021);
SAVED_KEY(DataSave_EventPinTuPartStates_CJ2021);
SAVED_KEY(DataSave_EventPinTuSuiPianNum_CJ2021);
SAVED_KEY(DataSave_EventPinTuPlantSuiPianNum_CJ2021);
SAVED_KEY(DataSave_TeHuiGetState_CJ2021);

// May Day (wuyi) with its dice (touzi), event tasks
SAVED_KEY(DataSave_WuYi2021XHXLDate);
SAVED_KEY(DataSave_WuYi2021XHXLDate1);
SAVED_KEY(DataSave_EventTouZiNum);
SAVED_KEY(DataSave_EventRenWuGemsDate);
SAVED_KEY(DataSave_EventRenWuSignDate);
SAVED_KEY(DataSave_EventRenWuRenWuDate);

// Dragon Boat festival (duanwu)
SAVED_KEY(DataSave_DW2021XXLDate);
SAVED_KEY(DataSave_DW2021EventDate);
SAVED_KEY(DataSave_WuYiTicketNum);

// Summer festival (xiariji), National Day (shiyi), Halloween (wansheng)
SAVED_KEY(DataSave_XRJ2021XuYuanEventDate);
SAVED_KEY(DataSave_XRJ2021XiaoChiEventDate);
SAVED_KEY(DataSave_XRJ2021MiniGameDate);
SAVED_KEY(DataSave_ShiYi2021ShouWeiData);
SAVED_KEY(DataSave_ShiYi2021TianMiDate);
SAVED_KEY(DataSave_WS2021Date);

#undef SAVED_KEY
