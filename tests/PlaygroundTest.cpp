/*
 * Checks that clearing a playground spares a folder with a foreign file in it and empties one that
 * carries its own mark.
 */
#include "Playground.h"

#include <gtest/gtest.h>

namespace fs = std::filesystem;

// Whoever gives a tester the folder that `./play` saves in loses nothing.
TEST(PlaygroundDeathTest, EmptiesItsOwnFoldersOnly) {
    const fs::path home = fs::temp_directory_path() / ("playground" + std::to_string(::getpid()));
    const auto save = [&home] { std::ofstream(home / "saved.db") << "a year of play"; };
    fs::create_directories(home);
    save();
    EXPECT_EXIT(playground::clear(home), testing::ExitedWithCode(2), "stays as it is");
    EXPECT_TRUE(fs::exists(home / "saved.db"));

    fs::remove(home / "saved.db");
    // The first run finds the folder empty and marks it; the second finds that mark beside the
    // save and may delete.
    for (int run = 0; run < 2; ++run) {
        playground::clear(home);
        EXPECT_FALSE(fs::exists(home / "saved.db"));
        save();
    }
    fs::remove_all(home);
}
