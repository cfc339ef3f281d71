#pragma once
// What the cells of a table hold, and `Cells`, which reads them. A row is built from the `Cells` of one element of its
// file: an absent cell is 0 or empty; so is a cell of the wrong kind, or the missing end of a list, after a line in the
// log that names file, row and column.
#include <rapidjson/fwd.h>

#include <array>
#include <set>
#include <string>
#include <vector>

#include "data/Edition.h"

using Json = rapidjson::Value;

/// A text, or a picture's path, in both languages.
struct LangText {
    std::string cn, en;
    /// The one for the language that is set at this moment.
    const std::string& text() const { return Edition::chinese ? cn : en; }
};

/// One value for each edition.
template <class T>
struct EditionColumn {
    std::array<T, 6> values{};
    /// The value for a version type 1 to 6, else `none`.
    T of(int versionType, const T& none) const {
        return versionType >= 1 && versionType <= 6 ? values[versionType - 1] : none;
    }
};
struct EditionInt : EditionColumn<int> {
    int of(int versionType) const { return EditionColumn::of(versionType, 0); }
};
/// The text "null" stands for: not in this edition.
struct EditionText : EditionColumn<std::string> {
    std::string of(int versionType) const { return EditionColumn::of(versionType, "null"); }
};

class Cells {
  public:
    /// `file` and `key` are for the log.
    Cells(const Json& row, const char* file, int key) : row_(row), file_(file), key_(key) {}

    int number(const char* column) const;
    std::string text(const char* column) const;
    bool has(const char* column) const;

    /// Columns "name_cn" and "name_en" for "name"; `cn` and `en` when the endings are others. `folder` comes first.
    LangText lang(const std::string& column, const char* cn = "_cn", const char* en = "_en",
                  const std::string& folder = "") const;
    EditionInt editionInts(const std::string& column) const;
    /// Numbers become their digits, those below 1 "null".
    EditionText editionTexts(const std::string& column, const char* absent = "") const;

    /// A text that holds a JSON array of integers.
    std::vector<int> ints(const char* column) const;
    /// The same with exactly N integers.
    template <std::size_t N>
    std::array<int, N> ints(const char* column) const {
        std::array<int, N> out{};
        fill(column, ints(column), out.data(), N);
        return out;
    }
    /// A text of N integers joined by commas.
    template <std::size_t N>
    std::array<int, N> joinedInts(const char* column) const {
        std::array<int, N> out{};
        fill(column, joinedInts(column), out.data(), N);
        return out;
    }
    std::vector<int> joinedInts(const char* column) const;

    /// Notes "file column" of every cell that is asked for, until it gets null: a column that nobody ever wants is
    /// misspelt, and reads as 0 without a word.
    static void noteColumns(std::set<std::string>* asked) { asked_ = asked; }

  private:
    const Json* cell(const char* column) const;
    void fill(const char* column, const std::vector<int>& from, int* to, std::size_t count) const;
    void fault(const char* column, const char* wanted) const;

    static std::set<std::string>* asked_;
    const Json& row_;
    const char* file_;
    int key_;
};
