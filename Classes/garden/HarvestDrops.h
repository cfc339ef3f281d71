#pragma once
// What a harvest finds besides its garment: a key for the key box, and the things that the running events count: dice,
// wish papers, card flips, courage.

struct SeedData;

class HarvestDrops {
  public:
    static constexpr int keysADay = 3;
    static constexpr int callsForFlip = 5, flipsADay = 3;  ///< of the pairs
    static constexpr int callsForCourage = 2, courage = 10, couragesADay = 3;

    /// A call finds all of them; plants that are harvested by a mere tap find no dice and no papers. The player hears
    /// of them when she has seen her garment.
    static void find(const SeedData& seed, bool called);
};
