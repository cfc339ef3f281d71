/*
 * Fills in the layout, board, video and reported moments with which DiceBoardForm runs this event;
 * the class adds no behaviour.
 */
#include "events/mayday/WuYi_XHXL_2021Form.h"

#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "player/EventCenterMgr.h"

static const DiceBoardValues::Counted counted{
    .firstRollKey = XHXLFirstDo, .firstRoll = moment::trailFirstRoll, .prize = moment::trailPrize};

// The board is given as a function, so events() is asked when the board is needed and not during
// static initialisation.
static const DiceBoardValues values{
    .layout = "huodong/wuyi2021/wuyiXHXL.csb",
    .rules = WINDOW_ID::WuYi_XHXLInfo_2021Form,
    .board = []() -> DiceBoard& { return events().getWuYi2021Board(); },
    .video = video::mayDayRoll,
    .tileWidth = 108.75f,
    .firstPage = 222,
    .roll = moment::trailRoll,
    .freeRoll = moment::trailFreeRoll,
    .garment = moment::trailGarment,
    .counted = &counted,
};

WuYi_XHXL_2021Form::WuYi_XHXL_2021Form() : DiceBoardForm(ID, values) {}
