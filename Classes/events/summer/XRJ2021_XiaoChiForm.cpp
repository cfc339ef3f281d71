#include "events/summer/XRJ2021_XiaoChiForm.h"

#include "data/EventTables.h"
#include "data/VideoId.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"

static const DiceBoardValues::Numbers numbers{
    .firstRollKey = XRJXCFirstDo, .firstRoll = 1246, .roll = 1247, .freeRoll = 1248, .coins = 1249};

static const DiceBoardValues values{
    .layout = "huodong/XRJ2021/XRJ2021_xiaochi.csb",
    .rules = WINDOW_ID::XRJ2021_XiaoChiInfoForm,
    .board = []() -> DiceBoard& { return EventCenterMgr::get().getXRJ2021Board(); },
    .tile =
        [](int number) { return Player::get().getXRJ2021XCRewardDataList().getXRJ2021XCRewardDataByID(1000 + number); },
    .video = video::summerRoll,
    .tileWidth = 102.5f,
    .firstPage = 205,
    .sound = true,
    .rollEvent = "party_Dice",
    .freeRollEvent = "party_AD",
    .garmentEvent = "party_clothes",
    .numbers = &numbers,
};

XRJ2021_XiaoChiForm::XRJ2021_XiaoChiForm() : DiceBoardForm(ID, values) {}
