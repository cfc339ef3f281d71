#pragma once
// The rows of the tables that the game itself knows by their number, since they play by a rule of their own.

namespace seed {
constexpr int rose = 1001;  ///< the first one, which the newcomer plants
constexpr int lastOfGradeC = 1009;
constexpr int surprise = 1037;    ///< a piece of any suit
constexpr int bambooLeaf = 1040;  ///< leaves for the Dragon Boat festival
constexpr int chocolate = 1042;
constexpr int christmasTree = 1043;
constexpr int lion = 1044;     ///< parts of the Spring Festival's lion
constexpr int pumpkin = 1050;  ///< Halloween's
}  // namespace seed

namespace potion {  // yaoshui
constexpr int weedKiller = 1001;
constexpr int insecticide = 1002;
constexpr int shovel = 1003;
}  // namespace potion

namespace pet {
constexpr int sunflowerElf = 1001;
constexpr int cherryElf = 1002;
constexpr int imp = 1003;  ///< Halloween's
}  // namespace pet

namespace suit {
constexpr int firstPurchase = 1048;  ///< comes with it
constexpr int secret = 1051;         ///< the one before it, with a bag of its own
constexpr int secretBag = 15106;     ///< that garment
}  // namespace suit

namespace scene {
constexpr int fields = 1001, snow = 1002, glassHouse = 1003, waterside = 1004;  ///< the garden's
constexpr int attic = 1005;                                                     ///< the dress room's first
}  // namespace scene

/// The plots of the garden.
namespace plot {
constexpr int first = 1001;
constexpr int last = 1008;
}  // namespace plot

/// The events of the seasons that the calendar knows (events.json).
namespace season {
constexpr int mayDayBoard = 1001, mayDayFight = 1002, mayDayPack = 1003;
constexpr int dragonBoat = 1004, dragonBoatPairs = 1005;
constexpr int summerWishes = 1006, snackStreet = 1007, summerGames = 1008;
constexpr int guard = 1009, sweets = 1010;  ///< National Day

constexpr int christmas = 2;  ///< it stands beside the calendar

constexpr int diceBoards[] = {mayDayBoard, snackStreet, sweets};  ///< while one runs, calls find dice
}  // namespace season
