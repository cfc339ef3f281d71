// Lives through 2021 and into January with one player (see `Life`). Every few days the game is closed, or killed in the
// middle of something. Whatever she owned then must be in the saved file, nothing missing and nothing twice. At the end
// stands what she gained and spent where; a player who called no garment from a flower has not played the game.
//
//     year [--every N] [--seed N] [options of ./play]      three days of each N sessions; 1 is every day
#include <sqlite3.h>
#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <string>

#include "Playground.h"
#include "app/GameApp.h"
#include "desktop/Game.h"
#include "desktop/Options.h"
#include "ui/WindowId.h"
#include "year/Life.h"

/// What the child told last, in memory that outlives it.
struct Told {
    Belongings before, all;           ///< around the moment that was under way when it died
    Belongings gained[Life::places];  ///< by what she did
    int days, poorDays;               ///< all, and those that end without the coins for a call
};

/// Kills the game when something has just happened: right after a frame that brought or cost something, or in the
/// middle of one, between two commits.
class Killer {
  public:
    enum How { never, afterChange, betweenCommits };
    Killer(Told* told, unsigned seed)
        : told_(told), how_(static_cast<How>(seed % 3)), frames_(1000 + static_cast<int>(seed * 7919 % 60000)) {}

    void frameEnds() {
        if (how_ == never || --frames_ > 0) return;
        const Belongings now = Belongings::now();
        const bool changed = frames_ < 0 && now != told_->all;
        told_->before = told_->all = now;
        commits_ = 0;
        if (changed && how_ == afterChange) ::kill(::getpid(), SIGKILL);
    }
    int commitBegins() {
        if (how_ != betweenCommits || frames_ > 0 || ++commits_ < 2) return 0;
        told_->all = Belongings::now();
        return ::kill(::getpid(), SIGKILL);
    }

  private:
    Told* told_;
    How how_;
    int frames_, commits_ = 0;
};

static void eachCommit(Killer* killer) {
    static Killer* called;
    called = killer;
    const auto watch = [](sqlite3* file, const char**, const sqlite3_api_routines*) {
        sqlite3_commit_hook(file, [](void*) { return called->commitBegins(); }, nullptr);
        return SQLITE_OK;
    };
    sqlite3_auto_extension(reinterpret_cast<void (*)()>(+watch));
}

static void live(const Options& options, int days, unsigned seed, Told* told) {
    Killer killer(told, seed);
    eachCommit(&killer);
    Game game(options, [] { startVellumtide(nullptr); });
    if (!game.ready()) ::_exit(3);
    game.onFrame([&](double) { killer.frameEnds(); });
    Belongings last = told->all;
    Life life(game, seed, [&](int where, const Belongings& all) {
        for (int kind = 0; kind < Belongings::kinds; ++kind)
            told->gained[where].count[kind] += all.count[kind] - last.count[kind];
        last = told->before = told->all = all;
    });
    life.begin();
    for (int day = 0; day < days; ++day) {
        life.liveDay();
        constexpr int dearestCall = 1000;
        ++told->days;
        told->poorDays += told->all.count[Belongings::coins] < dearestCall;
        life.nextDay();
    }
}

static std::string written(const Belongings& all) {
    std::string text;
    char cell[16];
    for (const int count : all.count) {
        std::snprintf(cell, sizeof cell, "%9d", count);
        text += cell;
    }
    return text;
}

/// What she did in the garden, or "" when she has not done all that is done there.
static std::string gardening(const Belongings (&gained)[Life::places]) {
    const int sown = gained[Life::sowing].count[Belongings::flowers];
    const int healed = -gained[Life::healing].count[Belongings::potions];
    const int called = gained[Life::calling].count[Belongings::garments];
    if (sown < 1 || healed < 1 || called < 1) return "";
    return "sowed " + std::to_string(sown) + " flowers, healed " + std::to_string(healed) + " and called " +
           std::to_string(called) + " new garments from them";
}

int main(int count, char** words) {
    using namespace std::chrono;
    int every = 1;
    unsigned seed = 1;
    Options options;
    options.drive = "-";
    options.profile = std::filesystem::temp_directory_path() / ("year-" + std::to_string(::getpid()));
    for (int i = 1; i + 1 < count; i += 2) {
        const std::string name = words[i], value = words[i + 1];
        if (name == "--every")
            every = std::max(1, std::atoi(value.c_str()));
        else if (name == "--seed")
            seed = static_cast<unsigned>(std::atoi(value.c_str()));
        else if (const std::string fault = options.read({name, value}); !fault.empty())
            return std::fprintf(stderr, "%s\n", fault.c_str()), 2;
    }
    playground::clear(options.profile);
    auto* told =
        static_cast<Told*>(::mmap(nullptr, sizeof(Told), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0));

    constexpr int session = 3;
    int faults = 0;
    sys_days day = 2021y / January / 1;
    for (; day < sys_days(2022y / January / 25); day += days(session * every), ++seed) {
        const year_month_day date = day;
        options.now = eng::DateTime{int(date.year()), int(unsigned(date.month())), int(unsigned(date.day())), 12, 0, 0};
        options.seed = seed;
        const pid_t child = playground::fork();
        if (child == 0) {
            live(options, session, seed, told);
            std::exit(0);
        }
        int status = 0;
        ::waitpid(child, &status, 0);
        const bool killed = WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL;
        const Belongings saved = Belongings::saved(options.profile + "/saved.db");
        std::string fault;
        if (saved != told->all && saved != told->before)
            fault = "had" + written(told->before) + "\n                and" + written(told->all) +
                    "\n              saved" + written(saved);
        if (!killed && status != 0) fault += " and the game failed";
        std::printf("%d-%02u-%02u%s: %s\n", int(date.year()), unsigned(date.month()), unsigned(date.day()),
                    killed ? " (killed)" : "", fault.empty() ? "all there" : fault.c_str());
        std::fflush(stdout);
        faults += !fault.empty();
    }
    std::printf("%-26s    coins     gems garments     pets    seeds  potions  flowers\n", "");
    for (int where = 0; where <= Life::places; ++where) {
        const Belongings& all = where < Life::places ? told->gained[where] : told->all;
        if (all == Belongings()) continue;
        constexpr const char* names[] = {"coming by", "the garden", "sowing", "healing", "calling", "after the year"};
        const char* name =
            where < WINDOW_COUNT ? windowName(static_cast<WINDOW_ID>(where)) : names[where - WINDOW_COUNT];
        std::printf("%-26s%s\n", name, written(all).c_str());
    }
    const std::string garden = gardening(told->gained);
    std::printf("she %s\n", garden.empty() ? "NEVER SOWED, HEALED OR CALLED" : garden.c_str());
    std::printf("%d of %d days end without the coins for a call\n", told->poorDays, told->days);
    return faults || garden.empty() || told->poorDays * 10 > told->days ? 1 : 0;
}
