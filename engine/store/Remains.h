#pragma once
// Reads what is left of a damaged store, or of one that cannot be opened for writing: every row that is sound, whatever
// the rest of the file looks like. It looks at the pages of the file one by one and trusts neither its header nor its
// tree; a row is believed by its check sum.
#include <cstdint>
#include <functional>
#include <string>
#include <string_view>

namespace eng {

/// A saved value as the file holds it, and the sum that stands beside it.
struct SavedCell {
    enum Kind : char { none /* it was removed */, whole, real, text };
    Kind kind = none;
    std::int64_t number = 0;
    double fraction = 0;
    std::string_view words;

    /// Of the value and its key. A changed byte in either shows.
    std::uint32_t sum(std::string_view key) const;
};

/// Goes through the file and then through what its log still holds, oldest first: the last value of a key is the
/// newest. Either file may be missing. The texts are gone after the call.
void eachSoundRow(const std::string& path, const std::function<void(std::string_view key, const SavedCell&)>& call);

/// The log of a killed game has a fault before its end, behind which the database would silently forget everything.
bool logIsDamaged(const std::string& path);

/// The pages that all stores are made of.
constexpr std::size_t kPageSize = 1024;

}  // namespace eng
