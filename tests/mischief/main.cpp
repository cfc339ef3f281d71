// Looks for faults that nobody thought of.
//
//     mischief play [--seed N] [--steps N] [options of ./play]   plays at random, in two starts of the game; the diary
//                                                                stands beside the profile, with one of the second
//     mischief replay DIARY [options of ./play]                  plays such a run again
//     mischief garden [--seed N] [--steps N]                     plays in the garden, where each plot shows what it is
//     mischief layouts [--from N] [--every N]                    opens windows without one of their nodes, each in turn
//     mischief tables [--from N] [--every N]                     plays with a damaged table, each in turn
//     mischief windows [--shots DIR] [options of ./play]         opens and closes every window; takes pictures
//     mischief rooms [options of ./play]                         taps all there is in both rooms and every window
//     mischief fingers [options of ./play]                       taps there twice, and while something wants to come up
//     mischief waits [options of ./play]                         presses back while a payment or a video is awaited
//     mischief ways [options of ./play]                          taps each button that says "go"
//     mischief guide [options of ./play]                         who does more than the guide says comes to its end
//     mischief videos [options of ./play]                        each video comes late and brings what was promised
//     mischief payments [options of ./play]                      each payment comes late and brings what was bought
//     mischief taps [--from N] [--every N]                       what a tap brings is saved with it, in one commit
//     mischief leaves [--from N] [--every N]                     a window is left at each moment of what was begun
//     mischief starts [--from N] [--every N]                     a window says the same after a kill
//     mischief nights [options of ./play]                        windows lie open over midnight, and while goods come
//     mischief holds [options of ./play]                         a finger presses what was there when it came down
//     mischief days [options of ./play]                          a day begins once, whatever the clock says
//     mischief flashes [--from N] [--every N]                    no play script comes across quick, bright flashes
//
// Build it with -DVT_SANITIZE=ON, or it sees only crashes. --profile is a folder of its own, which it empties first.
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <map>
#include <string_view>

#include "Playground.h"
#include "app/GameApp.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "mischief/DamagedLayouts.h"
#include "mischief/DamagedTables.h"
#include "mischief/Days.h"
#include "mischief/EveryWindow.h"
#include "mischief/Flashes.h"
#include "mischief/GardenPlay.h"
#include "mischief/Moments.h"
#include "mischief/Newcomer.h"
#include "mischief/RandomPlay.h"
#include "mischief/SlowPayments.h"
#include "mischief/SlowVideos.h"

static int play(Game& game, unsigned seed, int steps, const std::string& diary, const std::string& answers) {
    RandomPlay player(game, seed, diary, answers);
    player.play(steps);
    const bool home = player.comesHome();
    if (!home) std::fprintf(stderr, "the player does not come home\n");
    if (player.unseen() > 0) std::fprintf(stderr, "a tap asks for what she can't have seen yet\n");
    return !home || player.unseen() > 0;
}

/// Each start is a process of its own, as on a phone. The last one is this one.
static bool isNextStart(int& status) {
    const pid_t first = playground::fork();
    if (first == 0) return false;
    ::waitpid(first, &status, 0);
    return true;
}

static int replay(Game& game, const std::string& diary) {
    std::ifstream lines(diary);
    for (std::string line; std::getline(lines, line);) {
        std::fprintf(stderr, "> %s\n", line.c_str());
        Script::execute(game, line);
    }
    return 0;
}

static int damage(Game& game, int from, int every) {
    DamagedLayouts layouts(game);
    for (int i = from; i < layouts.count(); i += every) {
        std::fprintf(stderr, "%d %s\n", i, layouts.describe(i).c_str());
        layouts.play(i);
    }
    return 0;
}

static int damageTables(int from, int every, const std::string& place) {
    int crashes = 0;
    for (int i = from; i < DamagedTables::count(); i += every) {
        const bool fine = DamagedTables::play(i, place);
        std::fprintf(stderr, "%d %s%s\n", i, DamagedTables::describe(i).c_str(), fine ? "" : ": CRASHES");
        crashes += !fine;
    }
    return crashes > 0;
}

int main(int count, char** words) {
    const std::string what = count > 1 ? words[1] : "";
    const bool replays = what == "replay" && count > 2;
    std::string diary = replays ? words[2] : "";
    std::string pictures;
    std::map<std::string, int> numbers = {{"--seed", 1}, {"--steps", 300}, {"--from", 0}, {"--every", 1}};
    std::vector<std::string> options = {"--drive", "-", "--now", "2021:5:1:12:0:0"};
    for (int i = replays ? 3 : 2; i < count; ++i) {
        const std::string name = words[i];
        if (i + 1 == count || std::string_view(words[i + 1]).starts_with("--")) {  // "--halloween"
            options.push_back(name);
            continue;
        }
        const std::string value = words[++i];
        if (const auto own = numbers.find(name); own != numbers.end()) own->second = std::atoi(value.c_str());
        if (name == "--shots")
            pictures = value;
        else if (name == "--seed" || !numbers.contains(name))
            options.insert(options.end(), {name, value});
    }
    Options all;
    const std::string fault = all.read(options);
    constexpr std::string_view kinds[] = {"play",     "layouts", "tables",  "windows", "rooms", "ways",  "videos",
                                          "payments", "taps",    "nights",  "days",    "guide", "waits", "leaves",
                                          "fingers",  "starts",  "flashes", "garden",  "holds"};
    if ((!replays && std::ranges::count(kinds, what) == 0) || !fault.empty()) {
        std::fprintf(
            stderr,
            "mischief play | replay DIARY | layouts | tables | windows | rooms | ways | videos | payments | taps | "
            "nights | days | guide | waits | leaves | fingers | starts | flashes | garden | holds, and options: "
            "see tests/mischief/main.cpp. %s\n",
            fault.c_str());
        return 2;
    }
    if (all.profile.empty())
        all.profile = std::filesystem::temp_directory_path() / ("mischief-" + std::to_string(::getpid()));
    playground::clear(all.profile);
    if (!replays) diary = all.profile + "/diary.play";

    ::setenv("PATIENCE", "60", 0);
    std::signal(SIGALRM, [](int) { std::abort(); });
    const int from = numbers["--from"], every = std::max(1, numbers["--every"]);
    if (what == "days") return Days::begin(all) ? 1 : 0;
    if (what == "flashes") return Flashes::look(from, every) ? 1 : 0;
    if (what == "tables") return damageTables(from, every, all.profile);
    const std::string second = diary + ".again", answers = all.profile + "/answers.txt";
    if (what == "play" || (replays && std::filesystem::exists(second))) {
        int status = 0;
        if (isNextStart(status)) {
            if (status != 0) return 1;
            diary = second;
        }
    }
    if (what == "taps" || what == "leaves" || what == "payments") Moments::watchCommits();
    Game game(all, [] { startVellumtide(nullptr); });
    if (!game.ready()) return 1;
    if (what == "play") return play(game, static_cast<unsigned>(numbers["--seed"]), numbers["--steps"], diary, answers);
    if (replays) return replay(game, diary);
    if (what == "windows") return EveryWindow::visit(game, pictures) ? 1 : 0;
    if (what == "ways") return EveryWindow::followWays(game) ? 1 : 0;
    if (what == "rooms") return EveryWindow::tapAround(game) + EveryWindow::tapInside(game) ? 1 : 0;
    if (what == "fingers") return EveryWindow::tapTwice(game) + EveryWindow::tapBefore(game) ? 1 : 0;
    if (what == "waits") return EveryWindow::waitEverywhere(game) ? 1 : 0;
    if (what == "taps") return Moments::tapEverything(game, from, every) ? 1 : 0;
    if (what == "leaves") return Moments::leaveEverywhere(game, from, every);
    if (what == "nights") return Moments::stayOverNight(game) + Moments::stayWhileGoodsCome(game) ? 1 : 0;
    if (what == "holds") return Moments::holdEverywhere(game) ? 1 : 0;
    if (what == "starts") return Moments::startEverywhere(game, from, every) ? 1 : 0;
    if (what == "garden") return GardenPlay::visit(game, static_cast<unsigned>(numbers["--seed"]), numbers["--steps"]);
    if (what == "payments") return SlowPayments::visit(game) ? 1 : 0;
    if (what == "guide") return Newcomer::visit(game) ? 1 : 0;
    if (what == "videos") return SlowVideos::visit(game) ? 1 : 0;
    return damage(game, from, every);
}
