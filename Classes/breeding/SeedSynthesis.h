#pragma once
// What comes of two harvests that are put together (hecheng): a seed, a garment, or nothing. After a success the next
// one is less likely, after a failure more. The very first try always brings a garment.
#include "data/RewardDataList.h"

class SeedSynthesis {
  public:
    /// Draws once; an empty list when nothing comes of it. Gives nothing yet.
    static RewardDataList draw(int seed, int other);
};
