#pragma once
// What the store, or the redeem service, reported as paid. It is on disk before the host's call returns: the system may
// end the game while the store's own page still lies above it, and the store then takes the payment for settled.
//
// Receipts are numbered. The number of the last one that was settled is saved in the commit that brings its goods, so
// the next start goes on where the game was killed, or where the disk was full.
#include <functional>
#include <string>

class Receipts {
  public:
    using Settle = std::function<void(const std::string& kind, const std::string& product)>;
    /// A life begins: on the game's thread `settle` gets what was left over, and from now on what is added. Without a
    /// file they last as long as this life.
    static void open(const std::string& file, const Settle& settle);
    /// Before anything is paid for: the file has room for what will be reported, however full the disk is by then.
    /// False when it can't be had: nothing may be sold.
    static bool keepRoom();
    /// From any thread. The kind is a word.
    static void add(const std::string& kind, const std::string& product);
};
