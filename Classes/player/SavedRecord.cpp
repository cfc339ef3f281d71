/*
 * Cuts a saved text into numbers while a record's members are constructed, and joins them again at
 * each save. The order of declaration is therefore the format: a member inserted in the middle
 * shifts the meaning of older texts.
 */
#include "player/SavedRecord.h"

#include <algorithm>
#include <charconv>
#include <string>

#include "basics/GameTime.h"
#include "store/Store.h"

using tov::TovUtils;

// With lowest 0, "-5" becomes 0. "12x", an empty piece and a number too big for int all take the
// default.
std::size_t SavedRecord::add(const Slot& slot) {
    const std::string piece = unread_.substr(0, unread_.find(separator_));
    unread_.erase(0, piece.size() + 1);
    int number = 0;
    const char* last = piece.data() + piece.size();
    const auto [end, error] = std::from_chars(piece.data(), last, number);
    const bool whole = error == std::errc() && end == last;
    slots_.push_back(slot);
    values_.push_back(whole ? std::clamp(number, slot.lowest, slot.highest) : slot.absent);
    return slots_.size() - 1;
}

void SavedRecord::save() const {
    eng::Store::setText(key_, text());
    eng::Store::flush();
}

void SavedRecord::renewDay(const std::function<void()>& before) {
    const eng::Store::Together together;
    // A first opening is stamped as today, so nothing is settled.
    if ((*day_)[0] == 0) day_->set(GameTime::now());
    if (GameTime::daysSince(day_->all()) == 0) return;
    if (before) before();
    for (std::size_t i = 0; i < slots_.size(); ++i)
        if (slots_[i].keep == today) values_[i] = slots_[i].absent;
    // Comes last so that `before` still sees the old day; it also saves the values reset above.
    day_->set(GameTime::now());
}

std::string SavedRecord::text() const { return TovUtils::join(values_, std::string(1, separator_)); }

SavedRecord::Numbers::Numbers(SavedRecord* record, const std::vector<int>& absent, Keep keep)
    : record_(record), first_(record->slots_.size()), count_(static_cast<int>(absent.size())) {
    for (int value : absent) record->add({value, 0, kMost, keep});
}

void SavedRecord::Numbers::set(int place, int value) {
    if (!has(place)) return;
    record_->values_[first_ + place] = value;
    record_->save();
}

std::vector<int> SavedRecord::Numbers::all() const {
    const auto from = record_->values_.begin() + static_cast<std::ptrdiff_t>(first_);
    return {from, from + count_};
}

void SavedRecord::Numbers::set(const std::vector<int>& values) {
    // A longer list is cut, or it would overwrite the numbers declared after these.
    const std::size_t taken = std::min(values.size(), static_cast<std::size_t>(count_));
    std::copy_n(values.begin(), taken, record_->values_.begin() + static_cast<std::ptrdiff_t>(first_));
    record_->save();
}
