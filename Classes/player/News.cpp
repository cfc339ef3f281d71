/*
 * Counts the living holds and remembers one blocked notice, so nested holds post once, when the
 * last of them ends.
 */
#include "player/News.h"

#include <utility>

#include "event/Notices.h"
#include "player/PlayerNotices.h"

static int holds = 0;
static bool due = false;  // posted while it was held back

News::Hold::Hold() { ++holds; }
News::Hold::~Hold() {
    if (--holds == 0 && std::exchange(due, false)) post();
}

void News::post() {
    if (holds > 0)
        due = true;
    else
        eng::Notices::post(Notice_News);
}
