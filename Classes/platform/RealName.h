#pragma once
// The rules of the real-name check (shiming): what a Chinese identity number must look like, and the birth date and age
// that it tells. Numbers have 18 characters, or 15 in their older form.
#include <string>
#include <vector>

class RealName {
  public:
    /// Digits, a real birth date and, with 18 characters, the right check character at the end.
    static bool isNumber(const std::string& number);
    static bool hasBirthday(const std::string& number);
    /// Year, month, day; zeros for a text that is too short to hold them.
    static std::vector<int> birthday(const std::string& number);
    static int daysOf(int year, int month);  ///< -1 for a month that does not exist
    /// In whole years, today.
    static int age(const std::vector<int>& born);
};
