// A list is as long as its cells: the last one can be scrolled to.
#include "ui/CellList.h"

#include <gtest/gtest.h>

#include "scene/Node.h"

TEST(CellListTest, EndsBelowItsLastRow) {
    const eng::Hold<eng::Node> list(eng::Node::create());
    for (const int columns : {1, 3}) {
        const CellList rows{.height = 100, .margin = 5, .columns = columns, .width = 50};
        std::vector<eng::Node*> cells;
        for (int i = 0; i < 10; ++i) cells.push_back(eng::Node::create());
        const eng::Size area = rows.area({200, 150}, cells.size());
        rows.place(list, cells, area);
        EXPECT_FLOAT_EQ(cells.front()->y(), area.height - 55);
        EXPECT_FLOAT_EQ(cells.back()->y(), 55);
    }
}
