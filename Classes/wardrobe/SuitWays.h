#pragma once
// Where a suit is to be had today. Its row names every way that the game has to it, with a number that says when it is
// open; whoever tells the player names only those that lead there.
#include <string>

struct SuitData;

class SuitWays {
  public:
    /// A line for each open way. Where none is open it says so.
    static std::string today(const SuitData& suit);

  private:
    static bool isOpen(int way);

    // The numbers of tools/tables/ways.txt. Above them are the events of the calendar.
    enum Way : int { always, forMoney, christmas, springFestival, halloween, never };
};
