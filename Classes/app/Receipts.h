#pragma once
// What the store, or the redeem service, reported as paid and what has not brought its goods yet. They are on disk
// before the host's call returns: the system may end the game while the store's own page still lies above it, and the
// store then takes the payment for settled. The next start goes on from here.
#include <functional>
#include <string>

class Receipts {
  public:
    using Settle = std::function<void(const std::string& kind, const std::string& product)>;
    /// A life begins: on the game's thread `settle` gets what was left over, and from now on what is added.
    static void open(const std::string& file, const Settle& settle);
    /// From any thread. The kind is a word.
    static void add(const std::string& kind, const std::string& product);
};
