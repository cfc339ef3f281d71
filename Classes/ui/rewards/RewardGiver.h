#pragma once
// Gives rewards of every kind to the player and remembers what came of them: the pictures that the popup shows, a line
// for each, and what an owned garment was worth. Random ones are drawn here, none twice while there are others.
// Garments and suits are always given; one that the player owns turns into coins or gems at once.
#include <string>
#include <vector>

#include "player/BreedingStock.h"

class RewardData;
class RewardDataList;
struct DressData;

class RewardGiver {
  public:
    /// The notices about money and seeds are the caller's.
    void give(const RewardData& reward);
    void give(const RewardDataList& rewards);

    struct Cell {
        std::string picture;
        int count;  ///< 0: shown without a number
        float scale;
    };
    std::vector<Cell> cells;
    std::vector<std::string> lines;  ///< "Coins x50"
    int coins = 0, gems = 0;         ///< given in all
    bool seedsChanged = false;
    std::vector<int> suits;  ///< that got garments
    struct {
        int currency = 0, amount = 0;  ///< `REWARD_COINS` or `REWARD_GEMS`
        int title = 0;                 ///< a message, or 0 for the layout's words
    } traded;                          ///< the last trade of a garment or suit

  private:
    void money(int currency, int amount);
    void goods(int name, const std::string& picture, int count, float scale = 0.8f);
    void breedingGoods(BreedingStock::Good good, int count, float scale);
    void materials(int count, float scale);  ///< so many of each
    void seed(int id, int count);
    void garment(int id, int title);
    void suit(int id, float scale);
    void trade(int currency, int amount, int title, const std::string& what);

    int listSize_ = 0;
    std::vector<int> seedsDrawn_, garmentsDrawn_, suitsDrawn_;
};
