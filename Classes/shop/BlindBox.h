#pragma once
// The Christmas blind boxes (manghe): draws prizes by their weight, gives them, and shows what came. Of a suit the
// player gets the missing garments; each one that was owned already becomes a red gem.
#include <functional>
#include <vector>

#include "basics/Figures.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "player/SavedRecord.h"

/// The Christmas coin (baoshi): a finished suit of the suit shop and garments owned twice bring it, the exchange takes
/// it. Reads what is saved:
///     RedGems gems;
///     gems.count.set(gems.count - price);
struct RedGems : SavedRecord {
    RedGems() : SavedRecord(DataSave_ClothShopBaoShiCountAndInfoHaveShow) {}
    Number count{this};
    Number rulesShown{this};  ///< the suit shop's
};

class BlindBox {
  public:
    static constexpr int atOnce = 3;  ///< the most that are sold together
    /// What one holds, in percent: "suits", "seeds", "gems".
    static Figures chances();
    /// A prize that is not excluded; 0 when there is none left.
    static int getMangHeReward(const std::vector<int>& excluded);
    /// So many different ones, fewer when the table has no more.
    static std::vector<int> getMangHeRewardIds(int count);

    struct Prize {
        MangHeShopData row;
        int seed = 0;  ///< the one that a prize of seeds gave
    };
    struct Batch {
        std::vector<Prize> prizes;
        int baoshi = 0;              ///< red gems
        std::function<void()> then;  ///< after everything was shown
    };
    /// Gives these prizes, without any notice. `show` or `take` is for them until the next ones are given.
    static const Batch& give(const std::vector<int>& prizes, std::function<void()> then = {});
    /// For a window that has something to show before them. Empty when they are on the screen already.
    static Batch take();
    /// Opens the result window for them, when its turn comes: several purchases may be reported together. After the
    /// last one numbers on the screen are brought up to date, the suits that they finished come up one after the other,
    /// and then whatever their givers have to say.
    static void show(Batch batch = take());
    /// For the result window.
    static const Batch& shown();
};
