#pragma once
// The game's own numbers in a text, which names them in brackets: {{"day", 3}} makes "up to 3 a day" of "up to [day] a
// day". So the words stay true when a number changes.
#include <string>
#include <utility>
#include <vector>

#include "basics/TovString.h"

using Figures = std::vector<std::pair<const char*, int>>;

inline std::string withFigures(std::string text, const Figures& figures) {
    for (const auto& [name, number] : figures)
        tov::TovString::replace(text, "[" + std::string(name) + "]", std::to_string(number));
    return text;
}

/// The same for a text of a window's layout.
template <class Text>
void fillIn(Text* text, const Figures& figures) {
    text->setText(withFigures(text->text(), figures));
}
