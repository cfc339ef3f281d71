// Prints what the game costs on this machine, one figure a line, with its goal. Each is measured in a process of its
// own. `bench WORD` measures only the lines with that word. A new figure is a line in `measures`: a name, a goal, and a
// function; most of them play a script up to the place that they look at.
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <ctime>
#include <filesystem>
#include <fstream>
#include <string>

#include <GLES2/gl2.h>
#include <SDL.h>

#include "GameApp.h"
#include "Yardstick.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "event/Notices.h"
#include "host/View.h"
#include "player/PlayerNotices.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Store.h"

namespace {

double clockTime(clockid_t clock) {
    timespec t{};
    clock_gettime(clock, &t);
    return static_cast<double>(t.tv_sec) * 1000 + static_cast<double>(t.tv_nsec) / 1e6;
}
double wall() { return clockTime(CLOCK_MONOTONIC); }
double processor() { return clockTime(CLOCK_PROCESS_CPUTIME_ID); }

double started = 0;  // when this process was asked for
std::string folder;  // for its saved state

/// The game, drawn where nobody looks, as far as the script brings it.
class Played {
  public:
    explicit Played(const std::string& script, bool drawn = false)
        : game_(options(drawn), [] { startVellumtide(nullptr); }) {
        game_.setPaced(false);
        game_.onFrame([this](double seconds) {
            longest_ = std::max(longest_, seconds * 1000);
            if (game_.watched()) glFinish();  // or frames that wait to be drawn pile up in the memory
        });
        play(script);
    }
    void play(const std::string& script) {
        const std::string file = folder + "/bench.play";
        std::ofstream(file) << script;
        Script run;
        if (!run.open(file).empty() || run.run(game_) != 0) std::_Exit(1);
    }

    /// Milliseconds a frame, on average over some seconds of play.
    double frame(double (*clock)()) {
        constexpr int frames = 600;
        const double before = clock();
        for (int i = 0; i < frames; ++i) game_.frame();
        return (clock() - before) / frames;
    }
    /// The longest frame of the script, the graphics card's part left out.
    double longest(const std::string& script) {
        longest_ = 0;
        play(script);
        return longest_;
    }

  private:
    static Options options(bool drawn) {
        Options all;
        all.read({"--drive", "-", "--profile", folder, "--now", "2021:5:1:12:0:0", "--size", "640x960"});
        all.window = drawn;
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
        return all;
    }
    double longest_ = 0;
    Game game_;
};

const std::string title = "host getAgreePrivacyPolicy true\nwait 6\nexpect window HomeForm\n";

double firstFrame() {
    Played game("", true);  // a script begins with a frame
    return wall() - started;
}

/// A player who knows the game opens it, and the garden.
const std::string dressRoom = std::string("set DataSave_XinShouYinDaoHaveDone bool true\n") +
                              "set DataSave_SignLastTime text 2021:05:01:09:00:00\n" + title +
                              "tap 320,170\nwait 6\nexpect window DressForm\n";
const std::string garden = dressRoom + "tap Btn_land\nwait 6\nexpect window LandForm\n";

double dailyWindows() {
    Played game(garden, true);
    std::string script = "set DataSave_JingJiInfoHaveShow bool true\nset haveShowLuckyInfo bool true\n";
    for (const char* window : {"RenWuForm", "LuckyForm", "OnLineForm", "JingJiChangShowForm", "ShopFreeForm",
                               "EventRenWuForm 2", "JiuGongBoxForm", "XinShouRenWuForm"})
        script += std::string("open ") + window + "\nwait 2\nback\nwait 1\n";
    return game.longest(script);
}

/// Eight plots, with something on each that takes hours to grow, or with nothing.
std::string plots(bool planted) {
    std::string script;
    for (int plot = 1001; plot <= 1008; ++plot) {
        const auto set = [&](const char* key, const std::string& value) {
            script += "set DataSave_Land" + std::string(key) + "_" + std::to_string(plot) + " " + value + "\n";
        };
        set("UnlockPraNum", "int 0");
        if (!planted) continue;
        set("PlantId", "int " + std::to_string(plot + 26));
        set("PlantState", "int 4");
        set("PlantStartTime", "text 2021:5:1:12:0:0");
        set("CaoState", "int 1");
        set("ChongState", "int 1");
    }
    return script;
}
const std::string growing = plots(true) + garden + "expect node Btn_pro#8\n";

/// The player owns all garments, and she wears a whole suit.
std::string everyGarment() {
    std::string script;
    for (int suit = 1; suit <= 85; ++suit)
        for (int part = 1; part <= 9; ++part) {
            const std::string garment = std::to_string(10000 + 100 * suit + part);
            script += "set DataSave_DressGetState_" + garment + " bool true\n";
            if (suit == 10) script += "set DataSave_RoleDressId_" + std::to_string(part) + " int " + garment + "\n";
        }
    return script;
}
const std::string dresses = "tap Btn_04\nwait 2\nexpect node DressListItem#85\n";

double listRebuilt() {
    Played room(everyGarment() + dressRoom + dresses, true);
    constexpr int times = 20;
    const double before = wall();
    for (int i = 0; i < times; ++i) eng::Notices::post(Notice_DressClothNumChange);
    return (wall() - before) / times;
}

double sowing() {
    return Played(plots(false) + garden + "set DataSave_HaveSeedNum_1001 int 9\ntap Btn_plant\nwait 1\n", true)
        .longest(
            "press LandSeedShowItem#2/Image_icon\nmove 212,140\nmove 200,294\nmove 440,294\nmove 440,442\n"
            "move 200,442\nmove 200,590\nmove 440,590\nmove 440,738\nmove 200,738\nrelease\n"
            "wait 2\nexpect node Btn_water#8\n");
}

/// The shop opens, turns to each of its pages, and a page of its seeds.
double shopping() {
    return Played("host canPayEstimate true\n" + dressRoom, true)
        .longest(
            "open ShopForm 1\nwait 1.5\ntap Btn_right\nwait 1\ntap Btn_chongzhi\nwait 1\ntap Btn_libao\nwait 1\n"
            "drag 320,300 320,800\nwait 1\ntap Btn_duihuan\nwait 1\nexpect window ShopForm\n");
}

/// Three models change into each suit.
double suitsShown() {
    std::string turns;
    for (int i = 0; i < 7; ++i) turns += "tap Btn_Right\nwait 1\n";
    return Played("set DataSave_ClothShopBaoShiCountAndInfoHaveShow text 0_1\n" + dressRoom, true)
        .longest("open SD2021ClothShopForm\nwait 1\n" + turns + "expect text 8/8\n");
}

/// With everything owned, through all kinds and some pages.
double albumRead() {
    std::string turns;
    const std::string swipe = "drag 500,480 120,480\nwait 1\n";
    for (const char* tab : {"", "tap Btn_01\nwait 1\n", "tap Btn_03\nwait 1\n"}) turns += tab + swipe + swipe;
    return Played(everyGarment() + "set haveShowCollectionInfo bool true\n" + dressRoom + "wait 2\n", true)
        .longest("open CollectionForm 2\nwait 1\n" + turns);
}

/// A hundred taps in ten seconds, each of them saved.
double tapping() {
    std::string taps;
    for (int i = 0; i < 100; ++i) taps += "tap 250,400\nwait 0.1\n";
    return Played(dressRoom + "open WuYi_WXMJ_2021Form\nwait 1\nback\nwait 1\ntap 250,400\nwait 1\n", true)
        .longest(taps + "expect text 59/110\n");
}

/// A mini-game's start screen, as the gift box leads there.
std::string minigame(int item) {
    return "host hasRewardAd false\n" + garden + "wait 44\ntap Panel_Box\nwait 1\ntap Btn_mini_ok\nwait 4\ntap Item_" +
           std::to_string(item) + "\nwait 1\n";
}
/// Half a minute into a game that nobody plays: whatever comes by is still there.
std::string crowd(int item) { return minigame(item) + "tap Button_Start\nseed 7\nwait 30\nexpect node Label_Time\n"; }

double flush(int keys) {
    constexpr int times = 500;
    eng::Store::open(folder + "/saved.db");
    for (int i = 0; i < 3000; ++i) eng::Store::setInt("DataSave_" + std::to_string(i), i);
    eng::Store::flush();
    double all = 0;
    for (int i = 0; i < times; ++i) {
        for (int key = 0; key < keys; ++key) eng::Store::setInt("DataSave_" + std::to_string(key * 7), i + key);
        const double before = wall();
        eng::Store::flush();
        all += wall() - before;
    }
    eng::Store::close();
    return all / times;
}

double highestMemory() {
    rusage use{};
    getrusage(RUSAGE_SELF, &use);
    return static_cast<double>(use.ru_maxrss) / 1024;
}

double memory() {
    Played game(growing, true);
    return highestMemory();
}

/// Of a window with nothing in it: what the graphics driver takes.
double emptyWindow() {
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    if (!eng::View::create("", {640, 960})) std::_Exit(1);
    eng::Director::replace(eng::Scene::create());
    for (int i = 0; i < 3; ++i) eng::Director::frame(0);
    glFinish();
    return highestMemory();
}

struct Measure {
    const char* name;
    const char* unit;
    double goal;  // 0 for none
    double (*run)();
};

const Measure measures[] = {
    {"start to the first frame", "ms", 300, firstFrame},
    {"title screen, a frame without drawing", "ms", 1, [] { return Played(title).frame(processor); }},
    {"title screen, a frame with drawing", "ms", 0, [] { return Played(title, true).frame(wall); }},
    {"the frame in which it appears", "ms", 0, [] { return Played("", true).longest(title); }},
    {"dress room, a frame without drawing", "ms", 1,
     [] { return Played(everyGarment() + dressRoom).frame(processor); }},
    {"dress room, a frame with drawing", "ms", 0, [] { return Played(everyGarment() + dressRoom, true).frame(wall); }},
    {"a list of 85 garments, rebuilt", "ms", 16, listRebuilt},
    {"longest frame while it slides in", "ms", 16,
     [] { return Played(everyGarment() + dressRoom + "wait 2\n", true).longest(dresses); }},
    {"garden with eight plants, without drawing", "ms", 1, [] { return Played(growing).frame(processor); }},
    {"garden with eight plants, with drawing", "ms", 0, [] { return Played(growing, true).frame(wall); }},
    {"longest frame while a plant's window opens", "ms", 16,
     [] { return Played(growing, true).longest("tap 200,738\nwait 1\nexpect window LandPlantInfoForm\n"); }},
    {"longest frame while eight daily windows open", "ms", 16, dailyWindows},
    {"longest frame while eight seeds are sown", "ms", 16, sowing},
    {"longest frame while the shop opens and turns pages", "ms", 16, shopping},
    {"longest frame while the Christmas suits are shown", "ms", 16, suitsShown},
    {"longest frame while a full album is read", "ms", 16, albumRead},
    {"longest frame in a hundred taps on the Snapping Flower", "ms", 16, tapping},
    {"mice at their thickest, without drawing", "ms", 1, [] { return Played(crowd(1)).frame(processor); }},
    {"mice at their thickest, with drawing", "ms", 0, [] { return Played(crowd(1), true).frame(wall); }},
    {"a sea full of fish, without drawing", "ms", 1, [] { return Played(crowd(3)).frame(processor); }},
    {"a sea full of fish, with drawing", "ms", 0, [] { return Played(crowd(3), true).frame(wall); }},
    {"longest frame while fishing begins", "ms", 16,
     [] { return Played(minigame(3), true).longest("tap Button_Start\nwait 4\n"); }},
    {"saving one changed value", "ms", 0.05, [] { return flush(1); }},
    {"saving ten changed values", "ms", 0.05, [] { return flush(10); }},
    {"memory at its highest, in the garden", "MB", 150, memory},
    {"of it an empty window", "MB", 0, emptyWindow},
    {"2000 turning pictures, a frame", "ms", 0, [] { return measureTurningPictures(2000, 100).scene; }},
    {"the same by SDL's own renderer", "ms", 0, [] { return measureTurningPictures(2000, 100).sdl; }},
};

/// In a new process; the result comes back through a pipe, the game's own words go nowhere.
bool inItsOwnProcess(const char* program, int which, double& result) {
    int ends[2];
    if (pipe(ends) != 0) return false;
    const std::string number = std::to_string(which), begin = std::to_string(wall()), back = std::to_string(ends[1]);
    const pid_t child = fork();
    if (child == 0) {
        close(ends[0]);
        if (!std::freopen("/dev/null", "w", stdout)) _exit(1);
        execl(program, program, "--measure", number.c_str(), begin.c_str(), back.c_str(), nullptr);
        _exit(1);
    }
    close(ends[1]);
    const bool came = read(ends[0], &result, sizeof result) == sizeof result;
    close(ends[0]);
    waitpid(child, nullptr, 0);
    return came;
}

void measure(int which, int pipe) {
    const auto temporary = std::filesystem::temp_directory_path() / ("vellumtide-bench-" + std::to_string(getpid()));
    std::filesystem::create_directories(temporary);
    folder = temporary;
    const double result = measures[which].run();
    std::filesystem::remove_all(temporary);
    if (write(pipe, &result, sizeof result) != sizeof result) std::exit(1);
}

}  // namespace

int main(int count, char** words) {
    unsetenv("SDL_VIDEODRIVER");  // the tests' setting: nothing is drawn with it, and every frame would seem free
    if (count == 5 && std::strcmp(words[1], "--measure") == 0) {
        started = std::atof(words[3]);
        measure(std::atoi(words[2]), std::atoi(words[4]));
        return 0;
    }
    const std::string wanted = count > 1 && words[1][0] != '-' ? words[1] : "";
    const std::string self = std::filesystem::read_symlink("/proc/self/exe");
    int failed = 0, which = 0;
    for (const Measure& one : measures) {
        const int number = which++;
        if (std::string(one.name).find(wanted) == std::string::npos) continue;
        double result = 0;
        std::printf("%-42s", one.name);
        std::fflush(stdout);
        if (!inItsOwnProcess(self.c_str(), number, result)) {
            std::printf("  failed\n");
            ++failed;
            continue;
        }
        std::printf("%9.3f %s", result, one.unit);
        if (one.goal > 0) std::printf("   goal %g%s", one.goal, result > one.goal ? "  <- missed" : "");
        std::printf("\n");
    }
    return failed ? 1 : 0;
}
