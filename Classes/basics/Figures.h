#pragma once
// The game's own numbers in a text, which names them in brackets: {{"day", 3}} makes "up to 3 a day" of "up to [day] a
// day". So the words stay true when a number changes.
#include <string>
#include <utility>
#include <vector>

#include "basics/TovString.h"
#include "ui/Widgets.h"

using Figures = std::vector<std::pair<const char*, int>>;

inline std::string withFigures(std::string text, const Figures& figures) {
    for (const auto& [name, number] : figures)
        tov::TovString::replace(text, "[" + std::string(name) + "]", std::to_string(number));
    return text;
}

/// The same for a window's layout or a part of it: for each text that it holds.
inline void fillIn(eng::Node* part, const Figures& figures) {
    part->eachFromTop([&figures](eng::Node* each) {
        auto* text = dynamic_cast<eng::Text*>(each);
        if (text && text->text().find('[') != std::string::npos) text->setText(withFigures(text->text(), figures));
    });
}
