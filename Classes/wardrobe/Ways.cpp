/*
 * Tells which of the listed ways to a suit or scene lead there today. For a suit, each line of its
 * text is checked against the number at the same place in ways; isOpen() answers for the fixed
 * numbers and asks for the event's state with the others.
 */
#include "wardrobe/Ways.h"

#include <sstream>

#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/WardrobeTables.h"
#include "platform/TovSDK.h"
#include "player/Arena.h"
#include "player/EventCenterMgr.h"
#include "player/Outside.h"
#include "player/Player.h"
#include "ui/Tell.h"

bool Ways::isOpen(int way) {
    switch (way) {
        case always: return true;
        case forMoney: return TovSDK::get().canPayEstimate();
        case christmas: return EventCenterMgr::isInSD2021Time();
        case springFestival: return Edition::springFestival;
        case halloween: return EventCenterMgr::isInWS2021Days() == 0;
        case never: return false;
        case flowerShow: return Arena::hasGarment();
        // Asks itself twice: the fight has no case of its own, so its event's state decides.
        case season::mayDayPack: return isOpen(forMoney) && isOpen(season::mayDayFight);  // which offers it
        default: break;
    }
    // An event that is over begins again for a video.
    return events().getEventState(way) != EventCenterMgr::over || Outside::videos();
}

std::string Ways::today(const SuitData& suit) {
    // Who has kept its seed needs no season.
    const bool hasSeed = suit.seedId && Player::get().getSeedNum(suit.seedId) > 0;
    // A kept seed opens the first line only; later lines still need their own way.
    std::istringstream all(suit.getSuitGetPath());
    std::string open, line;
    for (std::size_t i = 0; std::getline(all, line); ++i)
        if (i >= suit.ways.size() || isOpen(suit.ways[i]) || (i == 0 && hasSeed))
            open += (open.empty() ? "" : "\n") + line;
    return open.empty() ? Tell::message(msg::notToBeHad) : open;
}

/// Those that aren't free take a video.
std::string Ways::today(const SceneSelData& scene) {
    // The || binds tighter than the ?:, so either condition gives the scene's text.
    return scene.unlockType == 0 || Outside::videos() ? scene.getSceneGetPath() : Tell::message(msg::notToBeHad);
}
