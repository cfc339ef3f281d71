#pragma once
// What the profile saves under a key of its own. Kept in memory, since windows ask for hundreds of them to draw one
// list; a change is saved at once.
#include <algorithm>
#include <string>
#include <string_view>
#include <unordered_map>

#include "data/ProfileKeys.h"
#include "store/Store.h"

namespace saved {

/// Whole numbers are counts, states or ids: one below 0 is damaged, and counts as none.
inline int read(std::string_view key, int absent = 0) { return std::max(0, eng::Store::getInt(key, absent)); }
inline bool read(std::string_view key, bool absent) { return eng::Store::getBool(key, absent); }
inline std::string read(std::string_view key, const std::string& absent) { return eng::Store::getText(key, absent); }
inline void write(std::string_view key, int value) { eng::Store::setInt(key, value); }
inline void write(std::string_view key, bool value) { eng::Store::setBool(key, value); }
inline void write(std::string_view key, const std::string& value) { eng::Store::setText(key, value); }

}  // namespace saved

/// What happens once in a player's life, remembered under this key: true the first time it is asked. Saved at once.
inline bool firstTime(std::string_view key) {
    if (eng::Store::getBool(key)) return false;
    eng::Store::setBool(key, true);
    eng::Store::flush();
    return true;
}

/// `SavedValue<int> coins{DataSave_PlayerJBNum};`
template <class T>
class SavedValue {
  public:
    explicit SavedValue(const char* key, const T& absent = {}) : key_(key), value_(saved::read(key, absent)) {}
    const T& get() const { return value_; }
    operator const T&() const { return value_; }
    void set(const T& value) {
        value_ = value;
        saved::write(key_, value);
        eng::Store::flush();
    }
    /// For a saved value that makes no sense: it counts so from here on, and is saved with the next change.
    void mend(const T& value) { value_ = value; }

  private:
    const char* key_;
    T value_;
};

/// One value for each seed, garment, task …; `SavedById<int> stock{DataSave_HaveSeedNum_};`
template <class T>
class SavedById {
  public:
    explicit SavedById(const char* key, const T& absent = {}) : key_(key), absent_(absent) {}
    const T& get(int id) const { return get(id, absent_); }
    /// With a default of its own for this id; the first read counts.
    const T& get(int id, const T& absent) const {
        const auto known = values_.find(id);
        if (known != values_.end()) return known->second;
        return values_.emplace(id, saved::read(savedKey(key_, id), absent)).first->second;
    }
    void set(int id, const T& value) {
        values_.insert_or_assign(id, value);
        saved::write(savedKey(key_, id), value);
        eng::Store::flush();
    }
    void mend(int id, const T& value) { values_.insert_or_assign(id, value); }

  private:
    const char* key_;
    T absent_;
    mutable std::unordered_map<int, T> values_;
};
