#pragma once
// Seeds, garments and suits have a grade of fame: 1 to 6, and 10 for those of events. Their tables keep the ids of each
// grade in a `GradeLists`; rewards draw from them.
#include <array>
#include <vector>

class GradeLists {
  public:
    /// Called by the table for each row, which tells its `grade()`.
    template <class Row>
    void add(const Row& row) {
        put(row.grade(), row.id);
    }
    /// In the order of the file; empty for a grade that does not exist.
    std::vector<int> ofGrade(int grade) const;
    /// Grade by grade, both ends included.
    std::vector<int> ofGrades(int from, int to) const;

  private:
    void put(int grade, int id);
    std::array<std::vector<int>, 7> lists_;
};

/// All integers from the first to the last.
std::vector<int> idsBetween(int first, int last);
/// `count` ids drawn without repeats from the candidates that are not excluded. Fewer candidates are repeated in order;
/// when all are excluded the first one is given nevertheless. No candidates, no ids.
std::vector<int> drawIds(int count, const std::vector<int>& candidates, const std::vector<int>& excluded);
/// One of them, 0 of none.
int drawId(const std::vector<int>& ids);

/// What the season pass gives by grade, a fixed choice: garments of these suits, and these seeds.
const std::vector<int>& passSuitsOfGrade(int grade);
const std::vector<int>& passSeedsOfGrade(int grade);
