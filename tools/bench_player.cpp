// What a rich profile costs. A game of its own gains everything but one suit and is killed; this one opens what it
// left, loads the profile and gains the rest. Prints milliseconds.
#include <signal.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <filesystem>

#include "data/GardenTables.h"
#include "data/ProgressTables.h"
#include "data/WardrobeTables.h"
#include "player/EntityMgr.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "store/Store.h"

using eng::Store;

namespace {

// The child skips this suit, and main gains it piece by piece: 10000 + 100 * 85 + part gives the
// garments 18501 to 18509.
constexpr int kLastSuit = 1085;

template <class Work>
double cost(Work work) {
    using Clock = std::chrono::steady_clock;
    // A steady clock does not jump when the system time is set.
    const auto start = Clock::now();
    work();
    return std::chrono::duration<double, std::milli>(Clock::now() - start).count();
}

void gainAlmostEverything() {
    Player& player = Player::get();
    for (const auto& [id, row] : player.getDressDataList().rows()) {
        if (row.suitId == kLastSuit) continue;
        player.setDressHaveGet(id, true);
        player.setDressHaveBeUsed(id, true);
    }
    for (const auto& [id, row] : player.getSeedDataList().rows()) {
        player.setSeedNum(id, 99, false);
        player.setSeedHavePlantNum(id, 500);
        player.setSeedShengWangNum(id, 6000);
        player.setPlantSucSeedCount(id, 20);
    }
    for (const auto& [id, row] : player.getAchiveDataList().rows()) player.setAchiveCompNumber(id, row.achievenumber);
    for (int plot = 1001; plot <= 1008; ++plot) {
        LandPlantInfoStruct land = player.getLandPlantInfo(plot);
        // The land is a copy, so the changed fields count only once it is handed back; the other
        // fields keep what the player had.
        land.UnlockPraNum = 0, land.PlantId = plot, land.PlantState = 3;
        player.setLandPlantInfo(plot, land);
    }
    player.setPlayerExp(10000000);
}

}  // namespace

int main() {
    namespace fs = std::filesystem;
    const fs::path folder = fs::temp_directory_path() / ("bench_player" + std::to_string(::getpid()));
    const std::string file = folder / "save.db";
    // The child forks off before the parent has touched the store or the player, so the parent
    // starts with nothing loaded. SIGKILL lets no exit handler or destructor run, and the store is
    // left as it was at that moment, without Store::close().
    if (::fork() == 0) {
        Store::open(file);
        gainAlmostEverything();
        ::kill(::getpid(), SIGKILL);
    }
    ::wait(nullptr);

    std::printf("%8.2f  open the store of the killed game\n", cost([&] { Store::open(file); }));
    // The first creation pays for tables and profile, the second, after clearPlayer(), for the
    // profile; the difference is printed as the cost of the tables.
    const double first = cost([] { EntityMgr::get().createPlayer(); });
    EntityMgr::get().clearPlayer();
    const double profile = cost([] { EntityMgr::get().createPlayer(); });
    std::printf("%8.2f  read the tables\n", first - profile);
    std::printf("%8.2f  load the profile\n", profile);
    std::printf("%8.2f  load the events\n", cost([] { EntityMgr::get().createEventCenterMgr(); }));

    Player& player = Player::get();
    const int suits = player.getSuitCompCount();
    double dearest = 0, all = 0;
    for (int part = 1; part <= 9; ++part) {
        // Timed one by one, because the garment that completes the suit may cost more than the
        // others, and a sum would hide it.
        const double one = cost([&] { player.setDressHaveGet(10000 + 100 * (kLastSuit - 1000) + part, true); });
        dearest = std::max(dearest, one);
        all += one;
    }
    std::printf("%8.3f  gain a garment (dearest of nine; together %.3f)\n", dearest, all);
    std::printf("%8.3f  ask for the red dots of all nine parts\n", cost([&] {
                    // The sum in all has been printed already, so it can take these counts without
                    // changing any figure.
                    for (int part = 1; part <= 9; ++part) all += player.getNewDressNumByPart(part);
                }));
    std::printf("%8d  suits before, %d after\n", suits, player.getSuitCompCount());
    Store::close();
    fs::remove_all(folder);
    // Doubles as a check: 84 suits must have survived the kill, and the nine garments must
    // complete exactly one more.
    return suits == 84 && player.getSuitCompCount() == 85 ? 0 : 1;
}
