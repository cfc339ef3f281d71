#pragma once
// A row of whole numbers that is saved as one text, "0_3_0_0_2021_7_15_9_30_0", with a name for each:
//
//     struct NetGame : SavedRecord {
//         NetGame() : SavedRecord(DataSave_NetGameDate) {}
//         Number points{this};
//         Number casts{this, 3, today};  // every day 3 again
//         Numbers goods{this, 2};        // two states
//         Day opened{this};              // the day that `today` means
//     } game;
//
//     game.renewDay();
//     game.casts.set(game.casts - 1);    // the whole text is saved at once
//
// The text holds the numbers in the order in which they are declared, and each reads itself as it is made. What is
// missing or no number takes its default, what is out of range goes to its border. A record without a `Day` knows no
// days.
#include <functional>
#include <initializer_list>
#include <string>
#include <vector>

#include "store/Store.h"

class SavedRecord {
  public:
    explicit SavedRecord(const char* key, char separator = '_')
        : key_(key), separator_(separator), unread_(eng::Store::getText(key)) {}
    SavedRecord(const SavedRecord&) = delete;
    SavedRecord& operator=(const SavedRecord&) = delete;

    void save() const;
    /// At each start and at each midnight. When the last day is over, what was said to hold `today` returns to its
    /// default; `before` that, the day can be settled. Saved in one.
    void renewDay(const std::function<void()>& before = {});
    /// All numbers joined.
    std::string text() const;

    enum Keep : bool { always, today };
    static constexpr int kMost = eng::Store::kMost;

    class Number {
      public:
        explicit Number(SavedRecord* record, int absent = 0, Keep keep = always, int lowest = 0, int highest = kMost)
            : record_(record), place_(record->add({absent, lowest, highest, keep})) {}
        operator int() const { return record_->values_[place_]; }
        void set(int value) {
            record_->values_[place_] = value;
            record_->save();
        }

      private:
        SavedRecord* record_;
        std::size_t place_;
    };

    class Numbers {
      public:
        Numbers(SavedRecord* record, int count, Keep keep = always, int absent = 0)
            : Numbers(record, std::vector<int>(static_cast<std::size_t>(count), absent), keep) {}
        Numbers(SavedRecord* record, const std::vector<int>& absent, Keep keep = always);
        int count() const { return count_; }
        /// Places count from 0. One outside reads 0 and can't be set.
        int operator[](int place) const { return has(place) ? record_->values_[first_ + place] : 0; }
        void set(int place, int value);
        std::vector<int> all() const;
        /// Takes as many as there are; missing ones stay as they are.
        void set(const std::vector<int>& values);
        /// For what changes each second: saved with the next change, or by the record's `save`.
        void setLater(int place, int value) {
            if (has(place)) record_->values_[first_ + place] = value;
        }

      private:
        bool has(int place) const { return place >= 0 && place < count_; }
        SavedRecord* record_;
        std::size_t first_;
        int count_;
    };

    /// Year, month, day, hour, minute, second; year 0 before the first opening.
    class Day : public Numbers {
      public:
        explicit Day(SavedRecord* record) : Numbers(record, 6) { record->day_ = this; }
    };

  private:
    struct Slot {
        int absent, lowest, highest;
        Keep keep;
    };
    std::size_t add(const Slot& slot);

    const char* key_;
    char separator_;
    std::string unread_;  // what the numbers that are still to come will find
    std::vector<Slot> slots_;
    std::vector<int> values_;
    Day* day_ = nullptr;
};
