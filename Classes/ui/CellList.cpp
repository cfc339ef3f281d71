/*
 * Lays cells out in centred rows from the top and fades them in. `fill` sets the inner size first,
 * since the places are measured from its upper edge.
 */
#include "ui/CellList.h"

#include <algorithm>

#include "action/Action.h"
#include "ui/Haste.h"
#include "ui/ScrollView.h"

using namespace eng;

void CellList::fill(ScrollView* list, const std::vector<Node*>& cells) const {
    list->setInnerSize(area(list->size(), cells.size()));
    place(list, cells, list->innerSize());
    appear(cells);
}

void CellList::appear(const std::vector<Node*>& cells, float delay) {
    const float last = delay + 1;
    for (Node* cell : cells) {
        cell->setCascadeOpacity(true);
        cell->setOpacity(0);
        cell->stopActions();
        cell->run(act::sequence(act::delay(delay), act::fadeIn(0.5f)));
        Haste::hasTurnedTo(cell, delay);
        // From 0.5 s the delays grow to 1.5 s, which the eleventh cell and those after it share.
        delay = std::min(delay + 0.1f, last);
    }
}

Size CellList::area(Size view, std::size_t cells) const {
    // Rounded up: 7 cells in 3 columns need (7 + 2) / 3 = 3 rows.
    const auto rows = (static_cast<int>(cells) + columns - 1) / columns;
    return {view.width, std::max(view.height, static_cast<float>(rows) * height + 2 * margin)};
}

void CellList::place(Node* parent, const std::vector<Node*>& cells, Size area) const {
    for (int i = 0; i < static_cast<int>(cells.size()); ++i) {
        Node* cell = cells[static_cast<std::size_t>(i)];
        const auto row = static_cast<float>(i / columns), column = static_cast<float>(i % columns);
        // Three columns 100 apart stand at -100, 0 and 100 from the middle. The half row leads to
        // the cell's centre.
        cell->setPosition(area.width / 2 + width * (column - static_cast<float>(columns - 1) / 2),
                          area.height - margin - height * (row + 0.5f));
        if (cell->parent() != parent) parent->addChild(cell);
    }
}
