#pragma once
// A table of the game: the rows of one file, found by their key. Built once from what `ConfigDataCenter` answers and
// never changed, so row pointers stay good for the whole run. The first row of a repeated key stays, the others only
// count. `Index` sees every row as it is read and answers further questions (see `GradeLists`).
//
// A damaged table never ends the game. What it lacks reads as 0 or empty, a column as well as the whole row of an id
// that the code names itself (`row`): whoever reads on gives nothing for it, and shows nothing. No number is so great
// that one could not reckon with it.
#include <functional>
#include <map>

#include "data/ConfigDataCenter.h"

/// Calls `each` for every element of the source, with its key. Nothing happens when there are no rows.
void eachRow(const TableSource& source, const std::function<void(int key, const Cells& cells)>& each);

/// Those of a row without columns.
const Cells& noCells();

struct NoIndex {
    template <class Row>
    void add(const Row&) {}
};

template <class Row, class Index = NoIndex>
class DataTable : protected Index {
  public:
    explicit DataTable(const TableSource& source) { read(source); }
    DataTable(const DataTable&) = delete;
    DataTable& operator=(const DataTable&) = delete;

    const Row* find(int key) const {
        auto it = rows_.find(key);
        return it == rows_.end() ? nullptr : &it->second;
    }
    /// The row that every sound table has.
    const Row& row(int key) const {
        if (const Row* there = find(key)) return *there;
        static const Row missing(noCells());
        return missing;
    }
    /// The elements of the file. Ids have no gaps, so code walks from the first id over this many.
    int count() const { return count_; }
    /// All rows (key and row), by rising key.
    const std::map<int, Row>& rows() const { return rows_; }

  protected:
    void read(const TableSource& source) {
        eachRow(source, [this](int key, const Cells& cells) {
            Row row(cells);
            Index::add(row);
            rows_.try_emplace(rows_.end(), key, std::move(row));
            ++count_;
        });
    }

  private:
    std::map<int, Row> rows_;
    int count_ = 0;
};
