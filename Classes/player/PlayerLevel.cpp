/*
 * Turns exp into levels and tells the rest of the game about it. setPlayerExp pays for one level
 * at a time and calls setPlayerLv for each, which saves the level, counts the popups still due,
 * refreshes the title and posts the notice. Coins and gems are plain saved values that share one
 * notice.
 */
#include "player/PlayerLevel.h"

#include <algorithm>

#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "event/Notices.h"
#include "player/PlayerNotices.h"
#include "player/PlayerTasks.h"

PlayerLevel::PlayerLevel(const LevelDataList& levels, PlayerTasks& tasks) : levels_(levels), tasks_(tasks) {
    // The inner max keeps the bounds in order when the table is empty; the level is then 1.
    level_.mend(std::clamp(level_.get(), 1, std::max(1, getLevelCount())));
    // This needs the mended level: at level 5 at most 4 climbs can be waiting.
    climbed_.mend(std::min(climbed_.get(), level_ - 1));  // each brings a popup and its reward
    if (const LevelData* row = levels_.getLevelDataByID(level_)) title_ = row->fame;
}

void PlayerLevel::setPlayerJb(int coins, bool notify) {
    coins_.set(coins);
    if (notify) eng::Notices::post(Notice_Gold_Change);
}

void PlayerLevel::setPlayerZsh(int gems, bool notify) {
    gems_.set(gems);
    if (notify) eng::Notices::post(Notice_Gold_Change);
}

int PlayerLevel::getLevelCount() const { return levels_.getLvCount(); }

int PlayerLevel::needed(int level) const {
    const LevelData* row = levels_.getLevelDataByID(level);
    return row ? row->exp : 0;
}

void PlayerLevel::setPlayerLv(int level) {
    const int old = level_;
    level = std::clamp(level, 1, std::max(1, getLevelCount()));
    {
        const eng::Store::Together together;
        level_.set(level);
        // From 4 to 6 adds 2. A lower level leaves the waiting popups alone.
        if (level > old) climbed_.set(climbed_ + level - old);
    }
    if (const LevelData* row = levels_.getLevelDataByID(level)) title_ = row->fame;
    eng::Notices::post(Notice_Player_LvExp_Change);
    // A level that fell or stayed still updates title and windows, but is not reported.
    if (level <= old) return;
    if (level <= 30) report(moment::level(level));
    report(moment::levelUp, level);
}

void PlayerLevel::setPlayerExp(int exp) {
    const eng::Store::Together together;
    const int top = getLevelCount();
    // If level 3 needs 100 and level 4 needs 150, 270 exp at level 3 leaves 170, then 20 at level
    // 5.
    while (level_ < top && exp >= needed(level_)) {
        // The old level is kept aside, because setPlayerLv changes level_ before the reports below
        // use it.
        const int left = level_;
        exp -= needed(left);
        if (left >= 2) tasks_.finishXinShouRenWuItem(PlayerTasks::reachLevel3);
        exp_.set(exp);  // who hears of the level reads both
        setPlayerLv(left + 1);
        tasks_.addAhiveCompleteNum(AchiveData::reachLevel);
        // The top level is tested first, so it replaces the report that its number would otherwise
        // bring.
        if (left + 1 == top) {
            report(moment::topLevel);
        } else if (left <= 6) {
            report(moment::levelLeft(left));
        } else if (left == 9 || left == 19) {
            report(left == 9 ? moment::level10 : moment::level20);
        }
    }
    exp_.set(level_ >= top ? needed(top) : exp);  // a full bar at the top
    eng::Notices::post(Notice_Player_LvExp_Change);
}

std::string PlayerLevel::getCHPicByCH(int title) {
    const char* folder = Edition::chinese ? "res/pic/common/cn/" : "res/pic/common/";
    return folder + ("tag_chenghao_" + std::to_string(title)) + ".png";
}

std::string PlayerLevel::getCHCharByCH(int title) { return title == 3 ? "A" : title == 2 ? "B" : "C"; }
