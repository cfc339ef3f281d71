#pragma once
// The flower arena (jingjichang): the flowers that the player has won today, the place that they bring, and the prize
// of the day. `ArenaReward` gives what is due.

class Arena {
  public:
    /// She has won a flower, or looked at it: its days are counted from then on.
    static bool isBegun();
    static int flowers();
    static constexpr int forPlanting = 5, forVideo = 20;
    static void addFlowers(int more);  ///< saved at once

    /// The rivals' flowers, best first.
    static constexpr int kRivals[] = {300, 200, 100, 50};
    /// The place among them, 1 to 4; 0 for none.
    static int getJingJiRewardLv(int flowers);
    static constexpr int daysWithGarment = 18;
    /// Today's garment for the first place, or after these days 1000: gems instead.
    static int getJingJiBigRewardTag();
    static bool hasGarment() { return getJingJiBigRewardTag() != 1000; }

    /// Of the first day that was not paid; place 0 when there is none.
    struct Due {
        int place = 0, prize = 0;
    };
    static Due takeDue();

  private:
    /// Before flowers are counted or paid: what a day that is over has brought is due, and the flowers begin anew.
    static void beginDay();
};
