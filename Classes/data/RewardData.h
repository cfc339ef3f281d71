#pragma once
// One reward: what kind, which one, how many. Tables write it as a kind and a short list of integers that ends with the
// count ("[1005,2]"); windows write the same in code: `RewardData(REWARD_SEED, {1005, 2})`. `Rewards` gives it
// to the player.
#include <initializer_list>
#include <string>
#include <vector>

#include "data/Columns.h"

enum ERewardType : int {
    REWARD_NONE = 0,
    REWARD_COINS = 1,             // [count]
    REWARD_GEMS = 2,              // [count]
    REWARD_EXP = 3,               // [count]
    REWARD_SEED = 4,              // [seed, count]
    REWARD_SEED_RANGE = 5,        // [first seed, last seed, count]
    REWARD_DRESS = 6,             // [garment, count]
    REWARD_DRESS_RANGE = 7,       // [first garment, last garment, count]
    REWARD_SUIT = 8,              // [suit, count]
    REWARD_SUIT_RANGE = 9,        // [first suit, last suit, count]
    REWARD_PASS_DRESS = 10,       // [grade, count] of the season pass's own choice
    REWARD_PASS_SEED = 11,        // [grade, count]
    REWARD_SEED_OF_GRADE = 12,    // [grade, count]
    REWARD_UNUSED = 13,           // [low grade, high grade, count]; gives nothing
    REWARD_DRESS_OF_GRADE = 14,   // [grade, count]
    REWARD_DRESS_OF_GRADES = 15,  // [low grade, high grade, count]
    REWARD_SUIT_OF_GRADE = 16,    // [grade, count]
    REWARD_SUIT_OF_GRADES = 17,   // [low grade, high grade, count]
    REWARD_PEIYU_SEED = 18,       // [count] the breeding centre's magic seeds
    REWARD_PEIYU_MATERIALS = 19,  // [count] of each of its three materials
    REWARD_PEIYU_TICKETS = 20,    // [count]
    REWARD_CANDY = 21,            // [count] Halloween
};

class RewardData {
  public:
    explicit RewardData(int type) : type(static_cast<ERewardType>(type)) {}
    RewardData(int type, const std::string& pra) : RewardData(type) { initWithPraStr(pra); }
    RewardData(int type, std::initializer_list<int> pra) : RewardData(type) { initWithPra(pra); }
    /// The columns "rewardType" (a number) and "rewardPra" of a table's row.
    explicit RewardData(const Cells& row) : RewardData(row.number("rewardType"), row.text("rewardPra")) {}

    /// Fills in the parameters from "[…]". Missing ones are 0; a text that is no list changes nothing.
    void initWithPraStr(const std::string& pra);
    void initWithPra(const std::vector<int>& pra);

    // Draws for the kinds that leave a choice: one id that is not excluded, 0 (nothing is given) when there is none.
    int getSeedRewardSeedId(const std::vector<int>& excluded) const;                ///< REWARD_SEED_RANGE
    int getDressRewardDressId(const std::vector<int>& excluded) const;              ///< REWARD_DRESS_RANGE
    int getSuitRewardDressId(const std::vector<int>& excluded) const;               ///< REWARD_SUIT_RANGE: a suit id
    int getTongXingFameDressRewardDressId(const std::vector<int>& excluded) const;  ///< REWARD_PASS_DRESS
    int getTongXingFameSeedRewardSeedId(const std::vector<int>& excluded) const;    ///< REWARD_PASS_SEED

    ERewardType type;
    int count = 0;
    int seedId = 0, seedMinId = 0, seedMaxId = 0;
    int dressId = 0, dressMinId = 0, dressMaxId = 0;
    int suitId = 0, suitMinId = 0, suitMaxId = 0;
    int tongXingDressFame = 0, tongXingSeedFame = 0;  ///< the pass's kinds
    int fame = 0, fameMax = 0;                        ///< the grade, or the lowest and highest, of the kinds 12 to 17
    /// Of a gift pack of the shop: where it leaves the suit open, it is the one that the profile drew for the pack.
    bool isShopLiBao = false;
};
