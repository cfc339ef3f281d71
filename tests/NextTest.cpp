// Each unit test is a step that has to end.
#include <gtest/gtest.h>

#include "desktop/Patience.h"

namespace {

struct NextTest : testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo&) override { nextStep(); }
};

[[maybe_unused]] const bool listens = [] {
    testing::UnitTest::GetInstance()->listeners().Append(new NextTest);
    return true;
}();

}  // namespace
