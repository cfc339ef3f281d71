#pragma once
// What the flower arena (jingjichang) pays for the flowers of a day that is over. The dress room asks when it opens,
// the arena's window whenever it shows the ranks: whoever comes first on a new day pays.
class ArenaReward {
  public:
    /// Answers the place that was paid, 1 to 4, or 0.
    static int payDue();
};
