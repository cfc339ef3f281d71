#pragma once
// The gift boxes of won mini-games that wait to be opened. A room brings them one after the other, and each wants to be
// opened: so there are never many, whatever the file says.
#include "data/ProfileKeys.h"
#include "player/SavedRecord.h"

struct GiftBoxes : SavedRecord {
    GiftBoxes() : SavedRecord(DataSave_GiftBoxesWon) {}
    static constexpr int most = 3;
    Number won{this, 0, always, 0, most};
};
