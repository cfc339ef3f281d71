/*
 * Runs whole lives of the game, from its start to its end, and checks what passes from one to the
 * next: nothing of the old screens, but whatever was saved or reported by the host. A life is a
 * Game built from Options and a start function; Script::execute feeds it steps, and its destructor
 * ends it. Lives in one process share the statics, the clock and the file paths, which the fixture
 * restores. Lives that end by exit or by a signal, or that need a window, run in a child process,
 * where the exit code is the result.
 */
#include "app/GameLife.h"

#include <SDL.h>
#include <sys/wait.h>
#include <unistd.h>

#include <atomic>
#include <chrono>
#include <csignal>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <string>
#include <string_view>
#include <thread>
#include <vector>

#include <gtest/gtest.h>

#include "Playground.h"
#include "app/GameApp.h"
#include "data/Edition.h"
#include "data/SaveKeys.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "host/Application.h"
#include "host/Driver.h"
#include "host/HostCallbacks.h"
#include "host/View.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "store/Files.h"
#include "store/Remains.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "time/MainQueue.h"
#include "ui/Video.h"

/// What a new player sees on the way through these steps, at whose end the game is left.
static std::string live(int edition, const std::vector<std::string>& steps,
                        const std::vector<std::string>& wishes = {}) {
    // The process id keeps test processes that run side by side out of each other's profile. It is
    // emptied before the life as well as after it, so that she is a new player even if an earlier
    // run broke off.
    const std::string profile = std::filesystem::temp_directory_path() / ("life" + std::to_string(::getpid()));
    std::filesystem::remove_all(profile);
    Options options;
    options.read({"--drive", "-", "--profile", profile, "--now", "2021:5:1:12:0:0"});
    // Read after the defaults, so that a second --now among the wishes replaces the one above. The
    // edition is set last and comes from the argument.
    options.read(wishes);
    options.edition = edition;
    std::string seen;
    {
        // The game lives in a block of its own, so that it has ended before its profile is
        // deleted.
        Game game(options, [] { startVellumtide(nullptr); });
        for (const std::string& step : steps) seen += step + Script::execute(game, step) + "\n" + eng::Driver::tree();
    }
    std::filesystem::remove_all(profile);
    return seen;
}

class GameLifeTest : public testing::Test {
  protected:
    // A Game moves the clock, the paths and the edition for the whole process. Without this the
    // next test would begin with the leavings of this one.
    ~GameLifeTest() override {
        Edition::versionType = Edition::kDrelkNormal;
        Edition::chinese = true;
        eng::Clock::simulate(false);
        eng::Files::setBase(base);
        eng::Files::setWritable(writable);
        TovSDK::forget();  // a life leaves that to the next one
        Video::forgetWhoWaits();
    }
    // Read when the fixture is built, before a Game in the test body can change them.
    const std::string base = eng::Files::base(), writable = eng::Files::writable();
};

// A phone keeps the process when the player has left.
TEST_F(GameLifeTest, TheNextLifeInTheSameProcessIsLikeTheFirst) {
    const std::vector<std::string> title{"wait 1", "host getAgreePrivacyPolicy true", "wait 5"};
    std::vector<std::string> all = title;
    // The coins are set in the last step of this part and the video is still pending at the end of
    // the list, so both would show in the next life if something of them stayed in memory.
    all.insert(all.end(), {"tap 320,170", "wait 7", "open ShopForm 1", "wait 1", "set DataSave_PlayerJBNum int 54321"});
    // She leaves while a video is on its way.
    all.insert(all.end(), {"set DataSave_SucPlantSeedCount1 text 1001_4", "set DataSave_HeChengInfoShowState bool true",
                           "host playRewardAd never", "open HeChengForm", "wait 1", "tap item_1/Image_bg",
                           "tap item_1/Image_bg", "tap Btn_hecheng_zsh", "wait 3", "tap Btn_hecheng_video"});
    for (int edition : {Edition::kDrelkNormal, Edition::kGooglePlay}) {
        const std::string first = live(edition, all);
        // Two lives that both got stuck at the title would be equal too, so the first has to have
        // reached the shop.
        EXPECT_NE(first.find("ShopForm"), first.npos) << first;
        EXPECT_EQ(live(edition, all), first);
        // A life that stops at the title leaves other things behind than a full one, so the full
        // life is compared once more after it.
        live(edition, title);
        EXPECT_EQ(live(edition, all), first);
    }
}

TEST_F(GameLifeTest, WhatWaitsForTheNextRoomEndsWithTheGame) {
    std::vector<std::string> room{"host getAgreePrivacyPolicy true", "set DataSave_XinShouYinDaoHaveDone bool true",
                                  "set DataSave_SignLastTime text 2021:05:01:09:00:00",
                                  "set DataSave_PlayerLevel int 9"};
    for (int task = 1001; task <= 1006; ++task)
        room.push_back("set DataSave_RenWuGetState_" + std::to_string(task) + " int 2");
    room.insert(room.end(), {"wait 6", "tap 320,170", "wait 8", "wait 1"});
    // The same way into the room, then one step further: the life ends a second after the button
    // is pressed, with the change of room still ahead. A plain life after it has to look like the
    // one before.
    std::vector<std::string> toTheWheel = room;
    toTheWheel.insert(toTheWheel.end(), {"open RenWuForm", "wait 1", "tap RenWuForm/Btn_do#1", "wait 1"});
    const std::string first = live(Edition::kDrelkNormal, room);
    live(Edition::kDrelkNormal, toTheWheel);
    EXPECT_EQ(live(Edition::kDrelkNormal, room), first);
}

// Whatever she meets is drawn from the one seed of the run, loading screens included.
TEST_F(GameLifeTest, ASeededRunIsTheSameEachTime) {
    const std::vector<std::string> steps{"host getAgreePrivacyPolicy true", "wait 6", "tap 320,170", "wait 6"};
    // What rand gives after the life depends on the seed and on how many numbers the life drew. An
    // equal number therefore tells that both lives drew equally often, without comparing their
    // screens.
    const auto drawnNext = [&](const char* seed, const char* now) {
        live(Edition::kDrelkNormal, steps, {"--seed", seed, "--now", now});
        return std::rand();
    };
    const int drawn = drawnNext("7", "2021:5:1:12:0:0");
    // Seven seconds' difference in the starting time must not reach the seed.
    EXPECT_EQ(drawnNext("7", "2021:5:1:12:0:7"), drawn);
    EXPECT_NE(drawnNext("8", "2021:5:1:12:0:0"), drawn);
}

// Whoever reads the file or the player next needs no further line for it.
TEST_F(GameLifeTest, WhatAScriptSetsLastIsReadAndSaved) {
    const std::string profile = std::filesystem::temp_directory_path() / ("set" + std::to_string(::getpid()));
    std::filesystem::remove_all(profile);
    Options options;
    options.read({"--drive", "-", "--profile", profile});
    {
        Game game(options, [] { startVellumtide(nullptr); });
        // Looks in both places, the player in memory and the row in saved.db. Without such a row,
        // saved stays 0 and the check fails.
        const auto expectCoins = [](int coins) {
            EXPECT_EQ(Player::get().getPlayerJb(), coins);
            int saved = 0;
            eng::eachSoundRow(eng::Files::writable() + "saved.db", [&](std::string_view key, const auto& cell) {
                if (key == DataSave_PlayerJBNum) saved = static_cast<int>(cell.number);
            });
            EXPECT_EQ(saved, coins);
        };
        // No wait follows, so no later step could do the saving. Of two lines for the same key the
        // last one counts.
        EXPECT_EQ(Script::execute(game, "set DataSave_PlayerJBNum int 41\nset DataSave_PlayerJBNum int 42"), "");
        expectCoins(42);
        const std::string file = profile + "/last.play";
        // The stream is a temporary and closes at the end of this statement, so the file is
        // complete when the script opens it. It lies in the profile and is deleted with it.
        std::ofstream(file) << "set DataSave_PlayerJBNum int 43\n";
        Script script;
        EXPECT_EQ(script.open(file), "");
        EXPECT_EQ(script.run(game), 0);
        expectCoins(43);
    }
    std::filesystem::remove_all(profile);
}

// Its end is reported while the game is still covered, and the stage that it was to finish has ended by itself.
TEST_F(GameLifeTest, AVideoPaysWhenTheGameHasCaughtUpOnItsTime) {
    const std::string profile = std::filesystem::temp_directory_path() / ("covered" + std::to_string(::getpid()));
    std::filesystem::remove_all(profile);
    Options options;
    options.read({"--drive", "-", "--profile", profile, "--now", "2021:5:1:12:0:0"});
    {
        Game game(options, [] { startVellumtide(nullptr); });
        // The start time is 14 seconds after --now, and the waits up to the last tap add up to 18,
        // so it has passed when the video is asked for. The host is told never to answer, which
        // leaves the report to the test.
        for (const char* step :
             {"host getAgreePrivacyPolicy true", "set DataSave_XinShouYinDaoHaveDone bool true",
              "set DataSave_SignLastTime text 2021:05:01:09:00:00", "set haveShowVideoReduceTimeGuide bool true",
              "set DataSave_LandPlantId_1001 int 1002", "set DataSave_LandPlantState_1001 int 2",
              "set DataSave_LandPlantGetReward_1001 bool true",
              "set DataSave_LandPlantStartTime_1001 text 2021:5:1:12:0:14", "host playRewardAd never", "wait 5",
              "tap 320,170", "wait 6", "tap Btn_land", "wait 6", "tap LandItemNode_1/landTouchRect", "wait 1",
              "tap LandPlantInfoForm/Btn_video"})
            EXPECT_EQ(Script::execute(game, step), "") << step;
        eng::Application::current()->background();
        // The order matters: time passes while the game is covered, the report comes next, and
        // only then does the game return. State 2 has run out by itself, so it must rise to 3 and
        // no further, and the video is credited as a paid stage.
        eng::Clock::move(30);
        eng::HostCallbacks::call("finishWatchView", {0, std::string("video_1005")});
        eng::Application::current()->foreground();
        game.run(1);
        EXPECT_EQ(eng::Store::getInt("DataSave_LandPlantState_1001"), 3);
        EXPECT_EQ(eng::Store::getInt("DataSave_LandPaidStages_1001"), 1) << "the next stage is paid for";
    }
    std::filesystem::remove_all(profile);
}

// She has paid and watched. Then the system ends the activity, and the process lives on.
TEST_F(GameLifeTest, WhatTheHostReportsBetweenTwoLivesIsHers) {
    const std::string profile = std::filesystem::temp_directory_path() / ("reports" + std::to_string(::getpid()));
    Options options;
    options.read({"--drive", "-", "--profile", profile, "--now", "2021:5:1:12:0:0"});
    const auto report = [] {
        eng::HostCallbacks::call("purchaseItemComplete", {0, std::string("1001")});
        eng::HostCallbacks::call("finishWatchView", {0, std::string("video_1007")});
    };
    const auto play = [](Game& game, const std::vector<std::string>& steps) {
        for (const std::string& step : steps) EXPECT_EQ(Script::execute(game, step), "") << step;
    };
    const std::vector<std::string> enter{"host getAgreePrivacyPolicy true", "wait 6", "tap 320,170", "wait 7"};
    // The first letter of each text picks the moment of the report below: i while the first game
    // still exists, a when there is none, b inside the start function of the second.
    for (const char* when : {"in the background", "after its end", "between the next start and its first screen"}) {
        std::filesystem::remove_all(profile);
        {
            Game game(options, [] { startVellumtide(nullptr); });
            play(game, {"set DataSave_XinShouYinDaoHaveDone bool true", "set DataSave_XinRenTeHuiState bool true",
                        "set DataSave_SignLastTime text 2021:05:01:09:00:00"});
            play(game, enter);
            // Neither the purchase nor the video gets an answer from the host here. Both are still
            // open when the first life ends, so what she receives can come from report alone.
            play(game, {"host purchaseItem never", "host playRewardAd never", "open TipGemNotEnoughForm", "wait 1",
                        "tap Btn_video_ok", "wait 6", "back", "wait 1", "open ShopForm 2", "wait 1",
                        "tap libao_Item_1/Btn_buy"});
            eng::Application::current()->background();
            if (when[0] == 'i') report();
        }
        if (when[0] == 'a') report();
        // The profile is kept between the two games, since the second has to pay what the first
        // one asked for.
        Game game(options, [&] {
            startVellumtide(nullptr);
            if (when[0] == 'b') report();
        });
        play(game, enter);
        // Both reports have to arrive: 60 for the purchase and 5 for the video make 65. The same
        // video reported again below must leave it at 65.
        constexpr int paid = 60, watched = 5;
        EXPECT_EQ(Player::get().getPlayerZsh(), paid + watched) << when;
        eng::HostCallbacks::call("finishWatchView", {0, std::string("video_1007")});
        game.run(1);
        EXPECT_EQ(Player::get().getPlayerZsh(), paid + watched) << "once";
    }
    std::filesystem::remove_all(profile);
}

// The services of a phone have threads of their own, and know nothing of the game's beginning and end.
TEST_F(GameLifeTest, ReportsMayComeFromAnotherThreadAtAnyTime) {
    const std::string profile = std::filesystem::temp_directory_path() / ("threads" + std::to_string(::getpid()));
    std::filesystem::remove_all(profile);
    Options options;
    options.read({"--drive", "-", "--profile", profile, "--now", "2021:5:1:12:0:0"});
    std::atomic<bool> over = false;
    // Started before the first Game and stopped in the last one, so reports fall before, during
    // and between lives. The flag is atomic because two threads use it.
    std::thread services([&over] {
        while (!over) {
            for (const char* report : {"purchaseItemComplete", "checkItemComplete"})
                eng::HostCallbacks::call(report, {0, std::string("1001")});
            eng::HostCallbacks::call("finishWatchView", {0, std::string("video_1016")});
            for (const char* report : {"purchaseLouDan", "onPurchasePriceRefrsh", "onRemoteConfigNetSucCall"})
                eng::HostCallbacks::call(report);
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
    });
    for (int life = 0; life < 3; ++life) {
        Game game(options, [] { startVellumtide(nullptr); });
        for (const char* step : {"host getAgreePrivacyPolicy true", "set DataSave_XinShouYinDaoHaveDone bool true",
                                 "set DataSave_SignLastTime text 2021:05:01:09:00:00", "wait 6", "tap 320,170",
                                 "wait 7", "pause 3", "wait 1"})
            EXPECT_EQ(Script::execute(game, step), "") << step;
        // The three lives share one profile, and the purchase is reported about every millisecond.
        // The sum stays 60 in each life, so a purchase already paid is recognised after a restart
        // as well.
        EXPECT_EQ(Player::get().getPlayerZsh(), 60) << "once, whoever says so and however often";
        if (life < 2) continue;
        // Only the last life gets here. The thread has to be joined before its object goes, as the
        // destructor of a running std::thread ends the program.
        over = true;
        services.join();
    }
    std::filesystem::remove_all(profile);
}

// An activity calls System.exit on a thread of its own; when a desktop's screen goes, so does the program, wherever it
// is.
TEST(ExitDeathTest, TheProcessMayEndInTheMiddleOfTheGame) {
    // Named before the fork, so that parent and child mean the same folder. The child exits
    // without cleaning up, and the parent deletes it at the end.
    const std::string home = std::filesystem::temp_directory_path() / ("exit" + std::to_string(::getpid()));
    // Neither 0 nor a usual failure code, so that it can only be taken for the exit asked for
    // here.
    constexpr int told = 7;
    for (const bool fromAnotherThread : {false, true}) {
        const pid_t child = playground::fork();
        if (child == 0) {
            Options options;
            options.read({"--drive", "-", "--profile", home, "--now", "2021:5:1:12:0:0"});
            Game game(options, [] { startVellumtide(nullptr); });
            for (const char* step : {"host getAgreePrivacyPolicy true", "set DataSave_XinShouYinDaoHaveDone bool true",
                                     "wait 5", "tap 320,170", "wait 7"})
                Script::execute(game, step);
            // Comes due inside a later frame, so exit is called from the game's own loop. In the
            // other round the second thread calls it while this one goes on drawing frames.
            if (!fromAnotherThread) eng::MainQueue::post([] { std::exit(told); }, 1);
            std::thread other([fromAnotherThread] {
                if (fromAnotherThread) std::exit(told);
            });
            // The loop has no way out but exit, which does not unwind this stack: neither the game
            // nor the thread object is destroyed, while statics are.
            for (;;) game.frame();  // a busy machine takes a while to begin the other thread
        }
        int status = 0;
        ::waitpid(child, &status, 0);
        // A crash on the way out ends the child by a signal, so WIFEXITED is checked before the
        // code.
        EXPECT_TRUE(WIFEXITED(status) && WEXITSTATUS(status) == told) << status;
    }
    std::filesystem::remove_all(home);
}

constexpr int noDriver = 9;  // for graphics

/// A long wait in a window that no screen shows, and what befalls it. Ends its process.
static void watchScript(const std::function<void()>& what) {
    ::unsetenv("SDL_VIDEODRIVER");
    // SDL prefers an environment variable to a hint of normal priority, which is why the variable
    // is removed first.
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    const std::string home = std::filesystem::temp_directory_path() / ("watched" + std::to_string(::getpid()));
    Options options;
    options.read({"--drive", "-", "--window", "--profile", home});
    Game game(options, [] { startVellumtide(nullptr); });
    // Deleted while the game runs, because _exit and the signal skip whatever would come later.
    std::filesystem::remove_all(home);
    if (!game.watched()) ::_exit(noDriver);
    // Comes due early in the wait of 60, so the script has to be broken off from within. Any
    // answer other than that of the closed window gives code 1.
    eng::MainQueue::post(what, 0.1f);
    ::_exit(Script::execute(game, "wait 60") == "the window was closed" ? 0 : 1);
}

TEST(GameLifeDeathTest, AWatchedScriptEndsWithItsWindowAndWhenItIsTold) {
    // Lets a test pass on a machine without the offscreen driver: either the expected end or the
    // code noDriver will do.
    const auto may = [](auto end) {
        return [end](int status) { return end(status) || testing::ExitedWithCode(noDriver)(status); };
    };
    EXPECT_EXIT(watchScript([] { eng::View::current()->leave(); }), may(testing::ExitedWithCode(0)), "");
    // It has to die of the signal itself; an orderly exit after SIGTERM would not match.
    EXPECT_EXIT(watchScript([] { std::raise(SIGTERM); }), may(testing::KilledBySignal(SIGTERM)), "");
}

/// As the thread of an activity does it, in English. Gives what the process ends with.
static int liveTwice() {
    const std::string home = std::filesystem::temp_directory_path() / ("home" + std::to_string(::getpid()));
    ::setenv("XDG_DATA_HOME", home.c_str(), 1);
    // Arrays and not literals, because the words are passed as char*, like the arguments of main.
    char name[] = "", language[] = "en";
    char* words[] = {name, language};
    int lives = 0;
    for (int i = 0; i < 2; ++i) {
        startVellumtide(nullptr);
        // Counts a life if the first screen is up and in English, then leaves the view so that
        // playVellumtide returns. It is posted before that call, which does not come back until
        // the view is left.
        const auto look = [&] {
            if (!eng::Driver::find("ShapForm").empty() && !Edition::chinese) ++lives;
            eng::View::current()->leave();
        };
        eng::MainQueue::post(look, 0.1f);
        if (playVellumtide(2, words) != 0) return 1;
    }
    // No profile was named, so the save has to be found under XDG_DATA_HOME.
    const bool saved = std::filesystem::exists(home + "/Vellumtide/saved.db");
    std::filesystem::remove_all(home);
    return lives == 2 && saved ? 0 : 1;
}

// In a process of its own, since SDL takes the graphics driver along when it quits.
TEST(GameLifeDeathTest, ItNeedsNothingButTheStartAndALanguage) {
    EXPECT_EXIT(::_exit(liveTwice()), testing::ExitedWithCode(0), "");
}
