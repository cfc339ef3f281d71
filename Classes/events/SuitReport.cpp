#include "events/SuitReport.h"

#include <string>

#include "platform/TovSDK.h"
#include "player/Player.h"

bool SuitReport::garment(const char* event, int garment, int number) {
    if (Player::get().getDressHaveGet(garment)) return false;
    TovSDK::get().fireBaseEvent1(event, std::to_string(number ? number : garment % 100));
    const int suit = garment / 100 * 100;
    for (int part = 1; part <= 9; ++part)
        if (suit + part != garment && !Player::get().getDressHaveGet(suit + part)) return false;
    TovSDK::get().fireBaseEvent1(event, "10");
    return true;
}
