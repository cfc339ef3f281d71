#pragma once
// Where the breeding centre (peiyu) grows its seeds. A ticket opens it for an hour, and only while it is open does the
// seed in it grow: whether the player looks on, plays elsewhere or has closed the game.
#include "basics/TovUtils.h"

/// How an hour of a ticket and a growth stand: plain arithmetic.
struct GreenhouseTime {
    static constexpr int kHour = 3600;

    int open = 0;          ///< seconds until it closes
    int growth = 0;        ///< seconds until the seed is ripe
    bool setBack = false;  ///< the clock shows a time before the ticket was used: its hour begins anew

    /// `opened`: when the ticket was used, empty while there is none. The growth had `growth` seconds left at `saved`.
    static GreenhouseTime at(const tov::Date& now, const tov::Date& opened, const tov::Date& saved, int growth);
    void pass(int seconds);
};

/// The player's own, saved with each change.
class Greenhouse {
  public:
    Greenhouse();  ///< as it stands now, after all the time in which nobody looked

    bool isOpen() const { return time_.open > 0; }
    int secondsOpen() const { return time_.open; }
    void useTicket();

    bool isGrowing() const { return seed_ > 0; }
    int secondsToGrow() const { return time_.growth; }
    /// A seed that can only be bred, a quick one or a slow one.
    void sow();
    static constexpr int quickHours = 1, slowHours = 2;
    void ripen();  ///< at once
    /// Half the time; what lasts no longer than a quarter of an hour is ripe. True when it is.
    bool halve();
    /// The same for a video. When nothing grows any more, the next seed takes half its time.
    enum class Paid { halved, ripe, nextTime };
    Paid halvePaid();

    void pass(int seconds);

    /// The ripe seed that waits for the player, and is given once; 0 for none.
    static int ripeSeed();
    static void giveRipeSeed();

  private:
    void saveGrowth() const;
    void settle();

    GreenhouseTime time_;
    int seed_ = 0;
};
