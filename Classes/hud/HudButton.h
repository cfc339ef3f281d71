#pragma once
// The buttons of the HUD that open a window, in one table.
#include <string>
#include <vector>

#include "data/Moment.h"
#include "ui/WindowId.h"

struct HudButton {
    const char* name;  ///< in the HUD's layout
    WINDOW_ID window;
    Moment opened{};                ///< counted
    int argument = 0;               ///< for the window, if it takes one: its first page
    const char* newTag = nullptr;   ///< the sign that it was never used
    const char* usedKey = nullptr;  ///< saved when it was

    static const HudButton* find(const std::string& name);
};

extern const std::vector<HudButton> hudButtons;
