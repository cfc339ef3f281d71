#pragma once
// Conversions of texts, on standard texts and on C texts with a buffer of a given size. A space means the space
// character alone, unless "white space" is said.
#include <cstddef>
#include <cstdint>
#include <string>

namespace tov {

class TovString {
  public:
    static bool isDigit(const std::string& text);  ///< true for an empty one
    /// Both cut to 15 characters.
    static std::string int2String(int64_t number);
    static std::string double2String(double number);

    // On a text that may be changed these change it; on others they answer a changed copy.
    static std::string toUpper(const std::string& text);
    static std::string& toUpper(std::string& text);
    static std::string toLower(const std::string& text);
    static std::string& toLower(std::string& text);
    static std::string ltrim(const std::string& text);
    static std::string& ltrim(std::string& text);
    static std::string rtrim(const std::string& text);
    static std::string& rtrim(std::string& text);
    static std::string trim(const std::string& text);
    static std::string& trim(std::string& text);
    /// Every occurrence; what was put in is not searched again.
    static std::string replace(const std::string& text, const std::string& from, const std::string& to);
    static std::string& replace(std::string& text, const std::string& from, const std::string& to);
};

class TovCString {
  public:
    static bool isDigit(const char* text);
    static int string2Int(const char* text);  ///< the number at its start, else 0
    static double string2Double(const char* text);
    static bool isWhiteSpace(const char* text);  ///< nothing else in it
    static bool isStartsWidth(const char* text, const char* prefix);
    static bool isEndsWidth(const char* text, const char* suffix);

    // These write at most `size` bytes, the closing zero among them.
    static void toUpper(char* to, std::size_t size, const char* text);
    static void toLower(char* to, std::size_t size, const char* text);
    static void ltrim(char* to, std::size_t size, const char* text);
    static void rtrim(char* to, std::size_t size, const char* text);
    static void trim(char* to, std::size_t size, const char* text);
    static void replace(char* to, std::size_t size, const char* text, const char* from, const char* by);
};

}  // namespace tov
