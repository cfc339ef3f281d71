/*
 * Sets up the snack street's dice board with data alone. One table holds the layout, rules window,
 * board getter, video and report moments, and points to a second one for the counted first roll;
 * the constructor hands it to DiceBoardForm.
 */
#include "events/summer/XRJ2021_XiaoChiForm.h"

#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "player/EventCenterMgr.h"

static const DiceBoardValues::Counted counted{
    .firstRollKey = XRJXCFirstDo, .firstRoll = moment::snackFirstRoll, .prize = moment::snackPrize};

static const DiceBoardValues values{
    .layout = "huodong/XRJ2021/XRJ2021_xiaochi.csb",
    .rules = WINDOW_ID::XRJ2021_XiaoChiInfoForm,
    .board = []() -> DiceBoard& { return events().getXRJ2021Board(); },
    .video = video::summerRoll,
    .tileWidth = 102.5f,
    .firstPage = 205,
    .sound = true,
    .roll = moment::snackRoll,
    .freeRoll = moment::snackFreeRoll,
    .garment = moment::snackGarment,
    .counted = &counted,
};

XRJ2021_XiaoChiForm::XRJ2021_XiaoChiForm() : DiceBoardForm(ID, values) {}
