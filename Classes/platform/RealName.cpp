/*
 * Checks identity numbers and reads the birth date and age from them. isNumber() tests length,
 * characters, date and check character in that order, since the later steps rely on the earlier
 * ones. Nothing is stored here; today's date comes from GameTime.
 */
#include "platform/RealName.h"

#include <algorithm>
#include <cstdlib>

#include "basics/GameTime.h"

static bool isDigit(char c) { return c >= '0' && c <= '9'; }

std::vector<int> RealName::birthday(const std::string& number) {
    const bool full = number.size() == 18;
    if (!full && number.size() != 15) return {0, 0, 0};
    // The older form has a two-digit year: 900228 becomes 19900228 and gives 1990, 2, 28.
    const std::string date = full ? number.substr(6, 8) : "19" + number.substr(6, 6);
    return {std::atoi(date.substr(0, 4).c_str()), std::atoi(date.substr(4, 2).c_str()),
            std::atoi(date.substr(6, 2).c_str())};
}

int RealName::daysOf(int year, int month) {
    if (month < 1 || month > 12) return -1;
    if (month == 2) return tov::TovUtils::yearIsRunNian(year) ? 29 : 28;
    return month == 4 || month == 6 || month == 9 || month == 11 ? 30 : 31;
}

bool RealName::hasBirthday(const std::string& number) {
    const std::vector<int> born = birthday(number);
    // A month that does not exist has -1 days, so no day passes.
    return born[0] > 0 && born[2] > 0 && born[2] <= daysOf(born[0], born[1]);
}

/// ISO 7064 MOD 11-2 over the first 17 digits.
static char checkCharacter(const std::string& number) {
    static constexpr int weights[] = {7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2};
    int sum = 0;
    for (std::size_t i = 0; i < 17; ++i) sum += (number[i] - '0') * weights[i];
    // A sum of 35 leaves 2, which picks X.
    return "10X98765432"[sum % 11];
}

bool RealName::isNumber(const std::string& number) {
    const bool full = number.size() == 18;
    if (!full && number.size() != 15) return false;
    const char last = number.back() == 'x' ? 'X' : number.back();
    if (!std::all_of(number.begin(), number.end() - 1, isDigit) || !(isDigit(last) || last == 'X')) return false;
    return hasBirthday(number) && (!full || last == checkCharacter(number));
}

int RealName::age(const std::vector<int>& born) {
    if (born.size() < 3) return 0;
    const tov::Date now = GameTime::calendar();
    // Born 2010, 6, 15, she is 13 on 2024, 6, 14: 14 less one for the birthday still to come.
    const bool before = now[1] < born[1] || (now[1] == born[1] && now[2] < born[2]);
    return now[0] - born[0] - before;
}
