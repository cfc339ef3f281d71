/*
 * Tests, changes and parses texts, telling letters and digits by plain character ranges. The work
 * is done in place on a standard text. The overloads for constant texts run the same code on a
 * copy, and the C versions build a standard text first and let write() fit the result into the
 * caller's buffer. Reading a number throws nothing: what cannot be read counts as 0.
 */
#include "basics/TovString.h"

#include <algorithm>
#include <climits>
#include <cstdlib>
#include <cstring>
#include <string_view>

namespace tov {

// Plain letters only: the player's system must not change what a saved text means.
static bool digit(char c) { return c >= '0' && c <= '9'; }
// Other bytes pass unchanged, so the bytes of an accented letter in UTF-8 stay as they are.
static char upper(char c) { return c >= 'a' && c <= 'z' ? static_cast<char>(c - 'a' + 'A') : c; }
static char lower(char c) { return c >= 'A' && c <= 'Z' ? static_cast<char>(c - 'A' + 'a') : c; }

bool TovString::isDigit(const std::string& text) { return std::all_of(text.begin(), text.end(), digit); }
std::string TovString::int2String(int64_t number) { return std::to_string(number).substr(0, 15); }
// Six decimals are written, then the text is cut, not rounded: 1.5 gives 1.500000, and
// 123456789.125 gives 123456789.12500.
std::string TovString::double2String(double number) { return std::to_string(number).substr(0, 15); }

std::string& TovString::toUpper(std::string& text) {
    std::transform(text.begin(), text.end(), text.begin(), upper);
    return text;
}

std::string& TovString::toLower(std::string& text) {
    std::transform(text.begin(), text.end(), text.begin(), lower);
    return text;
}

// In a text of spaces alone nothing is found, and npos as the length erases it all.
std::string& TovString::ltrim(std::string& text) { return text.erase(0, text.find_first_not_of(' ')); }
// Here npos + 1 wraps round to 0, so a text of spaces alone becomes empty too.
std::string& TovString::rtrim(std::string& text) { return text.erase(text.find_last_not_of(' ') + 1); }
std::string& TovString::trim(std::string& text) { return ltrim(rtrim(text)); }

std::string& TovString::replace(std::string& text, const std::string& from, const std::string& to) {
    // An empty `from` would be found at every place, and the loop would never end.
    if (from.empty()) return text;
    // Goes on behind what was put in: replacing "a" by "aa" turns "aa" into "aaaa" and stops.
    for (auto at = text.find(from); at != std::string::npos; at = text.find(from, at + to.size()))
        text.replace(at, from.size(), to);
    return text;
}

template <class F>
static std::string changed(std::string copy, F change) {
    change(copy);
    return copy;
}

// `t` is not constant, so the call inside picks the overload that works in place. With a constant
// `t` this function would call itself without end. The same holds for the five below.
std::string TovString::toUpper(const std::string& text) {
    return changed(text, [](std::string& t) { toUpper(t); });
}
std::string TovString::toLower(const std::string& text) {
    return changed(text, [](std::string& t) { toLower(t); });
}
std::string TovString::ltrim(const std::string& text) {
    return changed(text, [](std::string& t) { ltrim(t); });
}
std::string TovString::rtrim(const std::string& text) {
    return changed(text, [](std::string& t) { rtrim(t); });
}
std::string TovString::trim(const std::string& text) {
    return changed(text, [](std::string& t) { trim(t); });
}
std::string TovString::replace(const std::string& text, const std::string& from, const std::string& to) {
    return changed(text, [&](std::string& t) { replace(t, from, to); });
}

// Unlike the two number readers below, this needs a text: null is not allowed.
bool TovCString::isDigit(const char* text) { return TovString::isDigit(text); }

int TovCString::string2Int(const char* text) {
    if (!text) return 0;
    // Reads as far as the digits go: "12abc" gives 12. What is too large stops at the limit:
    // "3000000000" gives 2147483647.
    return static_cast<int>(std::clamp<long long>(std::strtoll(text, nullptr, 10), INT_MIN, INT_MAX));
}

// By hand: a point is a point, whatever the player's system writes there, and not every phone's library knows better.
double TovCString::string2Double(const char* text) {
    if (!text) return 0;
    // Without a point the text is read as a whole number, so the limits of int hold for it.
    if (!std::strchr(text, '.')) return string2Int(text);
    const bool negative = *text == '-';
    if (negative || *text == '+') ++text;
    // All digits are gathered as one whole number and divided once at the end: "-12.5" gives 125
    // and 10, so -12.5.
    double number = 0, parts = 1;
    for (; digit(*text); ++text) number = number * 10 + (*text - '0');
    // After 15 decimals the rest is ignored, which keeps `parts` from growing without limit.
    if (*text == '.')
        for (++text; digit(*text) && parts < 1e15; ++text, parts *= 10) number = number * 10 + (*text - '0');
    return (negative ? -number : number) / parts;
}

// Skips all white space and looks whether the closing zero comes next; so an empty text counts as
// white space too.
bool TovCString::isWhiteSpace(const char* text) { return text[std::strspn(text, " \t\n\r")] == 0; }

bool TovCString::isStartsWidth(const char* text, const char* prefix) {
    return std::string_view(text).starts_with(prefix);
}

bool TovCString::isEndsWidth(const char* text, const char* suffix) { return std::string_view(text).ends_with(suffix); }

// One byte is kept for the closing zero: with a size of 4, "hello" becomes "hel". With a size of 0
// nothing is written, not even the zero.
static void write(char* to, std::size_t size, const std::string& text) {
    if (size == 0) return;
    const std::size_t length = std::min(size - 1, text.size());
    std::memcpy(to, text.data(), length);
    to[length] = 0;
}

// The result is complete in a text of its own before anything is written, so `to` may be the same
// buffer as `text`. This holds for all of these down to replace.
void TovCString::toUpper(char* to, std::size_t size, const char* text) {
    write(to, size, TovString::toUpper(std::string(text)));
}
void TovCString::toLower(char* to, std::size_t size, const char* text) {
    write(to, size, TovString::toLower(std::string(text)));
}
void TovCString::ltrim(char* to, std::size_t size, const char* text) {
    write(to, size, TovString::ltrim(std::string(text)));
}
void TovCString::rtrim(char* to, std::size_t size, const char* text) {
    write(to, size, TovString::rtrim(std::string(text)));
}
void TovCString::trim(char* to, std::size_t size, const char* text) {
    write(to, size, TovString::trim(std::string(text)));
}
void TovCString::replace(char* to, std::size_t size, const char* text, const char* from, const char* by) {
    write(to, size, TovString::replace(std::string(text), from, by));
}

}  // namespace tov
