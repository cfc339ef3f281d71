/*
 * Translates window ids to their names and back, using a table cut once from the function text
 * that the compiler writes for each id below WINDOW_COUNT.
 */
#include "ui/WindowId.h"

#include <array>
#include <string>
#include <utility>

/// The compiler's own words: "… id = WINDOW_ID::LoadForm]", or "… id = (WINDOW_ID)69]" for a number that no window has.
template <WINDOW_ID id>
static const char* words() {
    return __PRETTY_FUNCTION__;
}

// Takes what follows the last "WINDOW_ID::" and drops the closing bracket: "WINDOW_ID::LoadForm]"
// gives "LoadForm". A number without an enumerator has no such prefix and gives an empty name.
static std::string nameIn(const std::string& words) {
    const std::string before = "WINDOW_ID::";
    const std::size_t name = words.rfind(before);
    return name == std::string::npos ? "" : words.substr(name + before.size(), words.size() - name - before.size() - 1);
}

template <int... ids>
static std::array<std::string, WINDOW_COUNT> allNames(std::integer_sequence<int, ids...>) {
    return {nameIn(words<static_cast<WINDOW_ID>(ids)>())...};
}

static const std::array<std::string, WINDOW_COUNT>& names() {
    static const auto all = allNames(std::make_integer_sequence<int, WINDOW_COUNT>());
    return all;
}

const char* windowName(WINDOW_ID id) {
    const auto i = static_cast<std::size_t>(id);
    return i < names().size() && !names()[i].empty() ? names()[i].c_str() : "none";
}

WINDOW_ID windowId(const char* name) {
    // Empty names are skipped, so that an empty `name` can't match a number that no window has.
    for (int i = 0; i < WINDOW_COUNT; ++i)
        if (!names()[i].empty() && names()[i] == name) return static_cast<WINDOW_ID>(i);
    return WINDOW_ID::none;
}
