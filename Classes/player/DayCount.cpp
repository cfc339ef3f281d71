/*
 * Starts the count anew when it is first read on another day, writing day and zero in one commit.
 */
#include "player/DayCount.h"

#include "player/SavedValue.h"
#include "store/Store.h"

using eng::Store;

int DayCount::get() const {
    if (!day_.isToday()) {
        const Store::Together together;
        day_.setNow();
        set(0);
    }
    return saved::read(countKey_);
}

// Leaves the saved day alone, so call get() first: on a new day, the next get() would wipe a count
// set before it.
void DayCount::set(int count) const {
    Store::setInt(countKey_, count);
    Store::flush();
}
