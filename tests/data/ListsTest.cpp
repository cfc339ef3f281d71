// Whoever makes a slip in a list that the tables are made from is told its line.
#include <gtest/gtest.h>

#include <cstdlib>

#include "store/Files.h"

TEST(ListsTest, SlipsAreTold) {
    if (std::system("python3 --version") != 0) GTEST_SKIP() << "the tables are made with Python";
    EXPECT_EQ(std::system(("python3 '" + eng::Files::base() + "/tests/data/slips.py'").c_str()), 0);
}
