#pragma once
// Where a suit or a scene is to be had today. The row of a suit names every way that the game has to it, with a number
// that says when it is open; the player is told of those alone that lead there.
#include <string>

struct SceneSelData;
struct SuitData;

class Ways {
  public:
    /// A line for each open way. Where none is open it says so.
    static std::string today(const SuitData& suit);
    static std::string today(const SceneSelData& scene);

  private:
    static bool isOpen(int way);

    // The numbers of tools/tables/ways.txt. Above them are the events of the calendar.
    enum Way : int { always, forMoney, christmas, springFestival, halloween, never, flowerShow };
};
