#include "ui/WindowId.h"

#include <cstring>

static const char* const names[WINDOW_COUNT] = {
    "LoadForm", "HomeForm", "TestPersonSpineLayer", "LandControlForm", "LandForm", "DressForm", "AchiveForm",
    "CameraForm", "CollectionForm", "LuckyForm", "ControlMenuForm", "OnLineForm", "PlayerDataForm", "RenWuForm",
    "SceneSelForm", "TheSetForm", "ShopForm", "SignForm", "CollectItemInfoForm", "GameOpenLiBaoForm",
    "BoxSelectForm", "TipForm", "TipJBBuyForm", "TipRewardForm", "TipLevelUpForm", "UnLockLandInfoForm",
    "LandPlantInfoForm", "TipMoveUpForm", "PlantCallDressForm", "BianYiCongradulateForm", "GuideDialogForm",
    "TipSeedFameLvUpForm", "TipSuitCompleteForm", "WuXingForm", "AboutForm", "DuiHuanForm", "ShopFreeForm",
    "TipYaoShuiBuyForm", "YaoJiGuideShowForm", "LuckyPlantForm", "TipVideoGetYaoShuiForm", "ShapForm",
    "PetShopForm", "PetGetTipForm", "XinShouRenWuForm", "NiuDanShopForm", "NiuDanRewardTipForm", "NiuDanInfoForm",
    "JingJiChangShowForm", "JingJiChangInfoForm", "NewAddOpenLiBaoForm", "TongXingForm", "TipGemNotEnoughForm",
    "ChunJie2021SignForm", "ChunJie2021HongBaoForm", "ChunJie2021HongBaoRewardForm", "ChunJie2021AllInfoForm",
    "ChunJie2021EventForm", "ChunJie2021EventInfoForm", "ChunJie2021TeHuiForm", "ChunJie2021PinTuForm",
    "ChunJie2021PinTuInfoForm", "ChunJie2021VideoZShForm", "HeChengForm", "HeChengFailForm", "PeiYuCenterForm",
    "PeiYuInfoForm", "PeiYuPeiFangForm", "ZshBuZuVideoForm", nullptr, "PeiYuOpenLiBaoForm", "EventCenterForm",
    "WuYi_XHXLInfo_2021Form", "WuYi_XHXL_2021Form", "WuYi_WXMJInfo_2021Form", "WuYi_WXMJ_2021Form",
    "WuYi_AllInfo_2021Form", "WuYiPurchse2021Form", "TipDoubleVideoForm", "TestBtnsForm", "EventRenWuForm",
    "JiuGongBoxForm", "SecondVideoGoldForm", "DoubleRewardForm", "DWPurchse2021Form", "DW2021AllInfoForm",
    "DW2021EventForm", "DW2021EventInfoForm", "DW2021EventRewardTipForm", "DW2021XXLForm", "DW2021XXLInfoForm",
    "VideoWaitForm", "XRJ2021_AllInfoForm", "XRJ2021_MiniGameForm", "XRJ2021_XiaoChiForm",
    "XRJ2021_XiaoChiInfoForm", "XRJ2021_XuYuanForm", "XRJ2021_XuYuanInfoForm", "DoubleJiFenForm",
    "PermissionTipForm", "XRJ2021PurchaseForm", "FlowPass_21_2Form", "ShiYiPurchase2021Form",
    "ShiYi2021ShouWeiForm", "ShiYi2021ShouWeiInfoForm", "ShiYi2021ShouWeiDoubleJiFenForm", "ShiYi2021TianMiForm",
    "ShiYi2021TianMiInfoForm", "AgeTipForm", "DrelkYinSiForm", "DrelkIosShiMingForm", "WS2021GameForm",
    "WS2021InfoForm", "GanEn2021EventStopInfoForm", "GanEn2021PassInfoForm", "FlowPass_21_3Form",
    "SD2021PurchaseForm", "SD2021ClothShopForm", "SD2021ClothShopInfoForm", "SD2021HuanLeSongForm",
    "SD2021HuanLeSongInfoForm", "SD2021MangHeDuiHuanForm", "SD2021MangHeForm", "SD2021MangHeInfoForm",
    "SD2021SeedShopForm", "SD2021SeedShopInfoForm", "SD2021MangHeRewardForm",
};

const char* windowName(WINDOW_ID id) {
    const int i = static_cast<int>(id);
    return i >= 0 && i < WINDOW_COUNT && names[i] ? names[i] : "none";
}

WINDOW_ID windowId(const char* name) {
    for (int i = 0; i < WINDOW_COUNT; ++i)
        if (names[i] && std::strcmp(names[i], name) == 0) return static_cast<WINDOW_ID>(i);
    return WINDOW_ID::none;
}
