/*
 * Shows today's standing in the flower arena. The window is redrawn when it opens and whenever the
 * flower number changes, while a timer renews just the countdown each second. The ranks are worked
 * out anew from the fixed rival figures and the player's flowers, so no order is kept between
 * redraws.
 */
#include "daily/JingJiChangShowForm.h"

#include <vector>

#include "basics/GameTime.h"
#include "data/SaveKeys.h"
#include "data/WardrobeTables.h"
#include "player/Arena.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "ui/RulesForm.h"
#include "ui/UIFactory.h"
#include "ui/rewards/ArenaReward.h"

using namespace eng;
using tov::TovUtils;

bool JingJiChangShowForm::init() {
    if (!Form::init() || !load("form/jingjichang/JingJiChangShow.csb")) return false;
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::JingJiChangInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    observe(Notice_JingJiHuaNumberChange, [this](const std::string&) { refreshData(); });
    every(1, "countdown", [this](float) { showReduceTime(); });
    refreshData();
    open();
    return true;
}

void JingJiChangShowForm::refreshData() {
    ArenaReward::payDue();
    showPrize();
    showRanks();
    showReduceTime();
    RulesForm::showOnce(DataSave_JingJiInfoHaveShow, WINDOW_ID::JingJiChangInfoForm);
}

void JingJiChangShowForm::showPrize() {
    // The prize is looked up as a garment. If the table has none by that number, a fixed picture
    // is shown instead, together with the prize's amount.
    const int prize = Arena::getJingJiBigRewardTag();
    const DressData* garment = Player::get().getDressDataList().getDressDataByID(prize);
    image("icon_reward")->setPicture(garment ? garment->iconRes : "res/pic/form/shop/shop_zsh_tag_01.png");
    node("bigRewardNum")->setVisible(!garment);
}

/// The player takes a place among the rivals, and those below move down.
void JingJiChangShowForm::showRanks() {
    struct Row {
        int picture, flowers;
    };
    constexpr int pictures[] = {4, 2, 3, 1};
    std::vector<Row> rows;
    for (int i = 0; i < 4; ++i) rows.push_back({pictures[i], Arena::kRivals[i]});
    const int flowers = Arena::flowers(), place = Arena::getJingJiRewardLv(flowers);
    // Places count from 1, and 0 means the player is not ranked. At place 2 the rows are rival,
    // player, rival, rival: the list then has five entries, but the loop below draws four, so the
    // last rival drops out.
    if (place > 0) rows.insert(rows.begin() + place - 1, {5, flowers});
    for (int i = 0; i < 4; ++i) {
        Node* row = node("playerIcon_bg_" + std::to_string(i + 1));
        image("playerIcon", row)
            ->setPicture("res/pic/form/jingjichang/playerIcon_" + std::to_string(rows[i].picture) + ".png");
        text("lab_huaNum", row)->setText(rows[i].flowers);
    }
    text("lab_huanum")->setText(flowers);
    text("lab_rank_num")->setText(place);
    node("lab_rank_num")->setVisible(place > 0);
    node("lab_rank_out")->setVisible(place == 0);
}

void JingJiChangShowForm::showReduceTime() {
    const tov::Date now = GameTime::now();
    constexpr int day = 24 * 3600;
    // Seconds left until midnight, from hour, minute and second: at 23:59:50 it is 86400 - 86390 =
    // 10.
    text("lab_time")->setText(TovUtils::countdown(day - (now[3] * 3600 + now[4] * 60 + now[5])));
}
