#include "app/GameLife.h"

#include <unistd.h>

#include <filesystem>
#include <string>
#include <vector>

#include <gtest/gtest.h>

#include "app/GameApp.h"
#include "data/Edition.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "host/Driver.h"
#include "store/Files.h"
#include "time/Clock.h"

/// What a new player sees on the way through these steps, at whose end the game is left.
static std::string live(int edition, const std::vector<std::string>& steps) {
    const std::string profile = std::filesystem::temp_directory_path() / ("life" + std::to_string(::getpid()));
    std::filesystem::remove_all(profile);
    Options options;
    options.read({"--drive", "-", "--profile", profile, "--now", "2021:5:1:12:0:0"});
    options.edition = edition;
    std::string seen;
    {
        Game game(options, [] { startVellumtide(nullptr); });
        for (const std::string& step : steps) seen += step + Script::execute(game, step) + "\n" + eng::Driver::tree();
    }
    std::filesystem::remove_all(profile);
    return seen;
}

// A phone keeps the process when the player has left.
TEST(GameLifeTest, TheNextLifeInTheSameProcessIsLikeTheFirst) {
    const std::vector<std::string> title{"wait 1", "host getAgreePrivacyPolicy true", "wait 5"};
    std::vector<std::string> all = title;
    all.insert(all.end(), {"tap 320,170", "wait 7", "open ShopForm 1", "wait 1", "set DataSave_PlayerJBNum int 54321"});
    const std::string base = eng::Files::base(), writable = eng::Files::writable();
    for (int edition : {Edition::kDrelkNormal, Edition::kGooglePlay}) {
        const std::string first = live(edition, all);
        EXPECT_NE(first.find("ShopForm"), first.npos) << first;
        EXPECT_EQ(live(edition, all), first);
        live(edition, title);
        EXPECT_EQ(live(edition, all), first);
    }
    Edition::versionType = Edition::kDrelkNormal;
    eng::Clock::simulate(false);
    eng::Files::setBase(base);
    eng::Files::setWritable(writable);
}
