#pragma once
// What a harvest finds besides its garment: a key for the key box, and the things that the running events count: dice,
// wish papers, card flips, courage.

struct SeedData;

class HarvestDrops {
  public:
    /// A call finds all of them; plants that are harvested by a mere tap find no dice and no papers.
    static void find(const SeedData& seed, bool called);
};
