#pragma once
// Two places for seeds that are to become one. The same seed may take both.
#include <algorithm>
#include <array>

struct SeedPair {
    std::array<int, 2> seeds{};  ///< 0 for an empty place

    bool full() const { return std::ranges::count(seeds, 0) == 0; }
    int count(int seed) const { return static_cast<int>(std::ranges::count(seeds, seed)); }
    /// Into the first empty place, if there is one.
    void add(int seed) {
        if (const auto place = std::ranges::find(seeds, 0); place != seeds.end()) *place = seed;
    }
    void clear() { seeds = {}; }
    bool operator==(const SeedPair&) const = default;
};
