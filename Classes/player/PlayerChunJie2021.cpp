/*
 * Keeps the festival's progress in saved lists and counts, and finds today's red packet by the
 * days passed since the event's first day. Sign-in goes by a saved date and so lapses by itself
 * the next day. A bought offer also fills up the jigsaw pieces, in the same save.
 */
#include "player/PlayerChunJie2021.h"

#include <algorithm>

#include "basics/GameTime.h"
#include "data/Edition.h"
#include "data/SavedDay.h"
#include "player/SavedValue.h"

using eng::Store;
using tov::TovUtils;

// The red packet of today, from 0.
static int dayOfEvent() { return TovUtils::getDisDay(GameTime::calendar(), {2021, 1, 28}); }

// The home screen clears the sign-in of earlier profiles in the store itself.
int PlayerChunJie2021::getHuoDongSignState() const { return SavedDay(DataSave_EventSignLastSignData_CJ2021).isToday(); }

void PlayerChunJie2021::setHuoDongSignState(int state) {
    // Only 1 has an effect, as the state is worked out from the saved day.
    if (state == 1) SavedDay(DataSave_EventSignLastSignData_CJ2021).setNow();
}

int PlayerChunJie2021::getHuoDongSignDays() const { return saved::read(DataSave_EventSignHaveSignDays_CJ2021); }

void PlayerChunJie2021::setHuoDongSignDays(int days) {
    Store::setInt(DataSave_EventSignHaveSignDays_CJ2021, days);
    Store::flush();
}

int PlayerChunJie2021::getHongBaoGetState() const {
    return Edition::springFestival ? hongBao_.states[dayOfEvent()] : 0;
}

void PlayerChunJie2021::setHongBaoGetState(int state) {
    if (state == 1) hongBao_.states.set(dayOfEvent(), 1);
}

// The range is tested before the list is read, so a day before or after the event answers false.
bool PlayerChunJie2021::isHongBaoDue() const {
    const int day = dayOfEvent();
    return Edition::springFestival && day >= 0 && day < hongBao_.states.count() && hongBao_.states[day] == 0;
}

int PlayerChunJie2021::getPinTuGetPartNum() const {
    return static_cast<int>(std::ranges::count_if(getPinTuPartStateArr(), [](int state) { return state > 0; }));
}

void PlayerChunJie2021::setPinTuPartStateArr(const std::vector<int>& states) {
    // A shorter list is ignored as a whole.
    if (states.size() >= 24) parts_.states.set(states);
}

void PlayerChunJie2021::setChunJie2021TeHuiBought(int offer) {
    const Store::Together together;
    // Asked first, so that a higher count is not lowered to 24.
    if (needsPinTuPieces()) pieces_.set(allPinTuPieces);
    setChunJie2021TeHuiState(offer, 1);
}

void PlayerChunJie2021::setChunJie2021TeHuiStateArr(const std::vector<int>& states) {
    if (states.size() >= 2) offers_.states.set(states);
}
