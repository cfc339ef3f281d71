#pragma once
// What the breeding centre (peiyu) uses up: its tickets, its magic seeds, and the three materials that go with one.
// Rewards, gift packs and the centre's own shop bring them.
#include <string>

class BreedingStock {
  public:
    enum Good { ticket, magicSeed, dew, sunDust, moonstone };

    static int count(Good good);
    /// Saved at once.
    static void add(Good good, int more);

    static int name(Good good);  ///< the number of a message
    static std::string picture(Good good);
};
