/*
 * Picks the lines of a suit's text whose ways are open now. today() pairs each line with the
 * number at the same place in ways and asks isOpen(), which settles 0 to 5 itself and looks up the
 * others as events.
 */
#include "wardrobe/SuitWays.h"

#include <sstream>

#include "data/EventData.h"
#include "data/MessageId.h"
#include "data/WardrobeTables.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "ui/Tell.h"

bool SuitWays::isOpen(int way) {
    switch (way) {
        case always: return true;
        case forMoney: return TovSDK::get().canPayEstimate();
        case christmas: return EventCenterMgr::isInSD2021Time();
        case springFestival: return Edition::springFestival;
        case halloween: return EventCenterMgr::isInWS2021Days() == 0;
        case never: return false;
        default: break;
    }
    // One that is over can be opened again, on every day.
    const EventData* event = events().getEventDataList().getEventDataByID(way);
    // A number without an event is closed; one with isPurchase 1 also needs payment to be
    // possible.
    return event && (event->isPurchase != 1 || isOpen(forMoney));
}

std::string SuitWays::today(const SuitData& suit) {
    // Who has kept its seed needs no season.
    const bool hasSeed = suit.seedId && Player::get().getSeedNum(suit.seedId) > 0;
    // With three lines and the ways 0 and 5, the first stays, the second goes, and the third,
    // having no number, stays.
    std::istringstream all(suit.getSuitGetPath());
    std::string open, line;
    for (std::size_t i = 0; std::getline(all, line); ++i)
        if (i >= suit.ways.size() || isOpen(suit.ways[i]) || (i == 0 && hasSeed))
            open += (open.empty() ? "" : "\n") + line;
    return open.empty() ? Tell::message(msg::notToBeHad) : open;
}
