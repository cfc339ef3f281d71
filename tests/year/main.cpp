// Lives through 2021 and into January with one player (see `Life`). Every few days the game is closed, now and then it
// is killed in the middle of something. Whatever she owned then must be in the saved file, nothing missing and nothing
// twice.
//
//     year [--every N] [--seed N] [--profile DIR]      three days of each N sessions; 1 is every day
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <map>
#include <string>

#include "app/GameApp.h"
#include "data/SaveKeys.h"
#include "desktop/Game.h"
#include "desktop/Options.h"
#include "store/Remains.h"
#include "ui/WindowId.h"
#include "year/Life.h"

/// What the child told last, in memory that outlives it.
struct Told {
    Belongings all;
    bool exact;                       ///< she was doing nothing since
    Belongings gained[Life::places];  ///< by what she did
    int days, poorDays;               ///< all, and those that end without the coins for a call
};

static Belongings saved(const std::string& file) {
    std::map<std::string, std::int64_t> numbers;
    eng::eachSoundRow(
        file, [&](std::string_view key, const eng::SavedCell& cell) { numbers[std::string(key)] = cell.number; });
    Belongings all{static_cast<int>(numbers[DataSave_PlayerJBNum]), static_cast<int>(numbers[DataSave_PlayerZSHNum])};
    for (const auto& [key, number] : numbers) {
        if (key.starts_with(DataSave_DressGetState_)) all.garments += number != 0;
        if (key.starts_with(DataSave_PetHaveGet_)) all.pets += number != 0;
    }
    return all;
}

static void live(const Options& options, int days, unsigned seed, Told* told) {
    Game game(options, [] { startVellumtide(nullptr); });
    if (!game.ready()) ::_exit(3);
    const bool killed = seed % 3 == 0;
    int rests = killed && seed % 2 == 0 ? 40 + static_cast<int>(seed % 50) : 0;
    int frames = killed && seed % 2 == 1 ? 20000 + static_cast<int>(seed % 977) * 30 : 0;
    ::alarm(600);  // a day without an end
    const auto die = [] { ::kill(::getpid(), SIGKILL); };
    game.onFrame([&](double) {
        told->exact = false;
        if (frames > 0 && --frames == 0) die();
    });
    Life life(game, seed, [&](int where, const Belongings& all) {
        Belongings& gained = told->gained[where];
        gained.coins += all.coins - told->all.coins;
        gained.gems += all.gems - told->all.gems;
        gained.garments += all.garments - told->all.garments;
        gained.pets += all.pets - told->all.pets;
        told->all = all;
        told->exact = true;
        if (rests > 0 && --rests == 0) die();
    });
    life.begin();
    for (int day = 0; day < days; ++day) {
        life.liveDay();
        constexpr int dearestCall = 1000;
        ++told->days;
        told->poorDays += told->all.coins < dearestCall;
        life.nextDay();
    }
}

/// What is missing or too much in the file, or "".
static std::string compare(const Told& told, const Belongings& saved) {
    char text[200];
    const Belongings& all = told.all;
    const bool sound = told.exact ? saved == all : saved.garments >= all.garments && saved.pets >= all.pets;
    std::snprintf(text, sizeof text, "had %d coins, %d gems, %d garments, %d pets; saved are %d, %d, %d, %d", all.coins,
                  all.gems, all.garments, all.pets, saved.coins, saved.gems, saved.garments, saved.pets);
    return sound ? "" : text;
}

int main(int count, char** words) {
    using namespace std::chrono;
    int every = 1;
    unsigned seed = 1;
    Options options;
    options.drive = "-";
    options.profile = std::filesystem::temp_directory_path() / ("year-" + std::to_string(::getpid()));
    for (int i = 1; i + 1 < count; i += 2) {
        const std::string name = words[i];
        if (name == "--every") every = std::max(1, std::atoi(words[i + 1]));
        if (name == "--seed") seed = static_cast<unsigned>(std::atoi(words[i + 1]));
        if (name == "--profile") options.profile = words[i + 1];
    }
    std::filesystem::remove_all(options.profile);
    std::filesystem::create_directories(options.profile);
    auto* told =
        static_cast<Told*>(::mmap(nullptr, sizeof(Told), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));

    constexpr int session = 3;
    int faults = 0;
    sys_days day = 2021y / January / 1;
    for (; day < sys_days(2022y / January / 25); day += days(session * every), ++seed) {
        const year_month_day date = day;
        options.now = eng::DateTime{int(date.year()), int(unsigned(date.month())), int(unsigned(date.day())), 12, 0, 0};
        options.seed = seed;
        const pid_t child = ::fork();
        if (child == 0) {
            live(options, session, seed, told);
            std::exit(0);
        }
        int status = 0;
        ::waitpid(child, &status, 0);
        const bool killed = WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL;
        std::string fault = compare(*told, saved(options.profile + "/saved.db"));
        if (!killed && status != 0) fault += " and the game failed";
        std::printf("%d-%02u-%02u%s: %s\n", int(date.year()), unsigned(date.month()), unsigned(date.day()),
                    killed ? " (killed)" : "", fault.empty() ? "all there" : fault.c_str());
        std::fflush(stdout);
        faults += !fault.empty();
    }
    std::printf("%-26s %9s %7s %9s %5s\n", "", "coins", "gems", "garments", "pets");
    for (int where = 0; where <= Life::places; ++where) {
        const Belongings& all = where < Life::places ? told->gained[where] : told->all;
        if (all == Belongings()) continue;
        const char* name = where < WINDOW_COUNT    ? windowName(static_cast<WINDOW_ID>(where))
                           : where == Life::garden ? "the garden"
                           : where == Life::start  ? "coming by"
                                                   : "after the year";
        std::printf("%-26s %9d %7d %9d %5d\n", name, all.coins, all.gems, all.garments, all.pets);
    }
    std::printf("%d of %d days end without the coins for a call\n", told->poorDays, told->days);
    return faults || told->poorDays * 10 > told->days ? 1 : 0;
}
