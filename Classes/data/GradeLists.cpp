/*
 * Sorts ids by grade and draws from them at random. The seven lists are reached through `placeOf`,
 * which closes the gap between grades 6 and 10, so a grade is never used as an index itself. The
 * season pass has fixed lists of the same shape, looked up by the same rule.
 */
#include "data/GradeLists.h"

#include <algorithm>
#include <cstdlib>

#include "base/Log.h"

namespace {
// Where a grade's list stands, -1 for a grade that does not exist.
int placeOf(int grade) { return grade >= 1 && grade <= 6 ? grade - 1 : grade == 10 ? 6 : -1; }

bool contains(const std::vector<int>& ids, int id) { return std::find(ids.begin(), ids.end(), id) != ids.end(); }

using Choice = std::array<std::vector<int>, 7>;

// `none` is static because a reference is returned, which must outlive the call also for an
// unknown grade.
const std::vector<int>& chosen(const Choice& choice, int grade) {
    static const std::vector<int> none;
    const int place = placeOf(grade);
    return place < 0 ? none : choice[place];
}
}  // namespace

void GradeLists::put(int grade, int id) {
    // A row of another grade, such as 7, enters no list, so no draw by grade finds it.
    if (const int place = placeOf(grade); place >= 0) lists_[place].push_back(id);
}

std::vector<int> GradeLists::ofGrade(int grade) const {
    const int place = placeOf(grade);
    return place < 0 ? std::vector<int>{} : lists_[place];
}

std::vector<int> GradeLists::ofGrades(int from, int to) const {
    std::vector<int> out;
    // Grades 7 to 9 add nothing: from 5 to 10 gives the ids of 5, 6 and 10. The bounds keep the
    // loop short for extreme arguments.
    for (int grade = std::max(from, 1); grade <= std::min(to, 10); ++grade) {
        const std::vector<int> ids = ofGrade(grade);
        out.insert(out.end(), ids.begin(), ids.end());
    }
    return out;
}

std::vector<int> idsBetween(int first, int last) {
    std::vector<int> out;
    constexpr int most = 10000;
    // Unsigned subtraction gives the right distance even where the signed one would overflow. From
    // 1 to 10001 still passes, with 10001 ids; a reversed range is no error and just stays empty.
    if (last >= first && static_cast<unsigned>(last) - static_cast<unsigned>(first) > most) {
        eng::logWarn("the ids from %d to %d are absurdly many", first, last);
        return out;
    }
    for (int id = first; id <= last; ++id) out.push_back(id);
    return out;
}

std::vector<int> drawIds(int count, const std::vector<int>& candidates, const std::vector<int>& excluded) {
    std::vector<int> out;
    if (count < 1 || candidates.empty()) return out;
    std::vector<int> pool;
    for (int id : candidates) {
        if (!contains(excluded, id)) pool.push_back(id);
    }
    if (pool.empty()) pool.push_back(candidates.front());
    const std::size_t wanted = count;
    if (pool.size() >= wanted) {
        std::vector<int> left = pool;
        while (out.size() < wanted && !left.empty()) {
            const int id = drawId(left);
            out.push_back(id);
            // Takes out all equal entries, so an id listed twice is still drawn once. The pool {5,
            // 5, 8} can thus run dry before three are drawn, and the loop below adds the third.
            std::erase(left, id);
        }
    }
    // Fills up from the pool in turn, without chance: five wanted of {3, 4} give 3, 4, 3, 4, 3.
    for (std::size_t i = out.size(); i < wanted; ++i) out.push_back(pool[i % pool.size()]);
    return out;
}

// The test also keeps the remainder from dividing by zero.
int drawId(const std::vector<int>& ids) { return ids.empty() ? 0 : ids[std::rand() % ids.size()]; }

const std::vector<int>& passSuitsOfGrade(int grade) {
    // Built once, at the first call. Index 3 is grade 4 and index 6 is grade 10; grades 5 and 6
    // stay empty.
    static const Choice choice = [] {
        Choice c{idsBetween(1001, 1009), idsBetween(1010, 1018), idsBetween(1019, 1026), idsBetween(1027, 1036)};
        c[3].insert(c[3].end(), {1038, 1041});
        c[6] = {1043, 1044, 1045, 1046, 1047, 1037, 1039, 1040};
        return c;
    }();
    return chosen(choice, grade);
}

const std::vector<int>& passSeedsOfGrade(int grade) {
    // Not interchangeable with the suits: 1038 has grade 10 here but grade 4 there.
    static const Choice choice = [] {
        Choice c{idsBetween(1001, 1009), idsBetween(1010, 1018), idsBetween(1019, 1026), idsBetween(1027, 1036)};
        c[3].insert(c[3].end(), {1039, 1041});
        c[6] = {1037, 1038, 1040, 1042, 1043};
        return c;
    }();
    return chosen(choice, grade);
}
