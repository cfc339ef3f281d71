#pragma once
// What grows on a plot, by the rules alone: four stages that each need water and end with a payment, then the flower;
// weeds and pests; mutation. `LandItem` shows it. It works on a copy of the plot's record and saves it at every change;
// a tick saves nothing.
#include <array>
#include <string>

#include "data/SaveKeys.h"
#include "player/PlayerLands.h"

struct SeedData;

/// Weeds (cao) and pests (chong) come and go by the same rules, with these values.
struct LandTrouble {
    enum Kind { weeds, pests };
    static constexpr int kinds = 2;
    static const LandTrouble& of(Kind kind);

    int firstStage;            ///< watered from here to stage 4 they may be on their way
    int (*chance)(int stage);  ///< percent
    int potion;                ///< removes them
};

class LandPlant {
  public:
    explicit LandPlant(int plot) : plot_(plot) {}

    enum class State {
        locked,
        empty,
        thirsty,  ///< waits for water
        growing,
        paying,  ///< a finished stage waits to be paid out
        grown,   ///< in bloom: waits for its call
    };
    static State stateOf(const LandPlantInfoStruct& record);
    State state() const { return stateOf(record_); }
    bool planted() const { return record_.PlantId > 0; }
    int plot() const { return plot_; }
    int stage() const { return record_.PlantState; }
    const LandPlantInfoStruct& record() const { return record_; }
    const SeedData* seed() const { return seed_; }        ///< what it is by now: a mutated plant is another seed
    int secondsLeft() const { return secondsLeft_; }      ///< of the running stage
    bool has(LandTrouble::Kind kind) const;               ///< it stands in weeds, or pests sit on it
    int coinPenalty() const { return penalty(record_); }  ///< percent that they cost a call with coins

    static int penalty(const LandPlantInfoStruct& record);
    /// The seed by which the running stage will pay, or the last one has.
    static const SeedData* payer(const LandPlantInfoStruct& record);
    static int fameLevel(int seed);
    static int stageSeconds(const SeedData& seed, int stage);  ///< famous seeds grow faster

    /// Reads the record and catches up on the time since the garden was left. At most one stage can have ended.
    void load();

    // --- what the player does ---
    bool canPlant(const SeedData& seed) const;  ///< the plot is free, and there is one in stock
    void plant(const SeedData& seed);           ///< takes it from the stock and counts for all tasks
    struct News {
        bool stageEnded = false, mutated = false;
        std::array<bool, LandTrouble::kinds> appeared{};
    };
    /// A stage that was paid for in advance ends at once. In the newcomer's guide weeds and pests come for certain, and
    /// at once.
    News water(bool guide = false);
    struct Pay {
        int coins = 0, exp = 0;
        int fame = 0;
    };
    Pay collect();
    bool canTake(int potion) const;  ///< it helps here, and there is one in stock
    void take(int potion);
    void clear();

    // --- time ---
    News pass(int seconds);
    /// Ends the running stage now.
    News finishStage(bool guide = false);
    /// The same for a video. When none runs any more, the plot's next one is paid for.
    News finishPaidStage();

  private:
    /// One of the two on this plant, with its place in the record.
    struct Trouble {
        enum State { none, there, removed /* this plant gets no more */ };
        LandTrouble::Kind kind;
        int& state;
        std::string& time;  ///< when they will appear
        int& wait;          ///< the same in seconds from now
        void become(State now) const { state = now, time.clear(), wait = 0; }
        bool isComing() const { return state == none && !time.empty(); }
    };
    std::array<Trouble, LandTrouble::kinds> troubles();

    void save() const;
    std::string paidStages() const { return savedKey(DataSave_LandPaidStages_, plot_); }
    void findSeed();
    bool catchUpStage();
    bool catchUp(const Trouble& trouble) const;
    bool neverTroubled() const;
    void rollTrouble(const Trouble& trouble, bool guide) const;

    int plot_;
    LandPlantInfoStruct record_;
    const SeedData* seed_ = nullptr;
    int secondsLeft_ = 0;
    std::array<int, LandTrouble::kinds> wait_{};  // for weeds and pests
};
