#pragma once
// A list whose cells fade in one after the other, from the top: achievements, scenes, daily tasks, the fame of flowers.
//
//     CellList{.height = 165, .margin = 5}.fill(node<ScrollView>("ScrollView_content"), cells);
//
// Rows of `height` stand below each other; `columns` cells side by side, `width` apart, around the middle of the list.
// What the player can take comes first: `PlayerTasks` gives achievements and tasks in that order.
#include <vector>

#include "base/Geometry.h"

namespace eng {
class Node;
class ScrollView;
}  // namespace eng

struct CellList {
    float height;
    float margin = 0;  ///< above the first row and below the last
    int columns = 1;
    float width = 0;

    /// Puts the cells into the list, makes it as high as they need, and lets them appear.
    void fill(eng::ScrollView* list, const std::vector<eng::Node*>& cells) const;
    /// The first after `delay`, each other one 0.1 s later; those that nobody sees yet come together.
    static void appear(const std::vector<eng::Node*>& cells, float delay = 0.5f);

    // --- for lists with several pages ---
    eng::Size area(eng::Size view, std::size_t cells) const;
    /// From the area's upper edge downwards.
    void place(eng::Node* parent, const std::vector<eng::Node*>& cells, eng::Size area) const;
};
