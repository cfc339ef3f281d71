// Prints what the game costs, for a phone: its core is about a sixth as fast as a desk's, so that 2.7 ms of the main
// thread here fill a frame of 16 there. Times are those of the main thread without the graphics driver, which is
// another one on each machine; a stand-in for it (nodriver.c) counts what every one of them has to do: pixels handed
// over, bytes of textures made, shaders compiled. Only measures marked `real` have their own. They are the least
// of several runs, each in a process of its own; so they mean something on a busy machine, too. `bench WORD` measures
// only what has that word in its name in `measures`.
#include <dlfcn.h>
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
#include <functional>
#include <string>
#include <utility>
#include <vector>

#include <GLES2/gl2.h>
#include <SDL.h>

#include "Yardstick.h"
#include "app/GameApp.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "draw/Pages.h"
#include "draw/Renderer.h"
#include "draw/Workers.h"
#include "event/Notices.h"
#include "host/View.h"
#include "mischief/RandomPlay.h"
#include "player/PlayerNotices.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Store.h"
#include "ui/MainForm.h"

namespace {

double clockTime(clockid_t clock) {
    timespec t{};
    clock_gettime(clock, &t);
    return static_cast<double>(t.tv_sec) * 1000 + static_cast<double>(t.tv_nsec) / 1e6;
}
double wall() { return clockTime(CLOCK_MONOTONIC); }
double work() { return clockTime(CLOCK_THREAD_CPUTIME_ID); }

struct Figure {
    char name[60] = {}, unit[8] = {};
    double value = 0, goal = 0;  // goal: 0 for none
};

int figures = 0;     // where they go
std::string folder;  // for the saved state

void say(const std::string& name, double value, const char* unit, double goal = 0) {
    Figure one;
    std::snprintf(one.name, sizeof one.name, "%s", name.c_str());
    std::snprintf(one.unit, sizeof one.unit, "%s", unit);
    one.value = value;
    one.goal = goal;
    if (write(figures, &one, sizeof one) != sizeof one) std::_Exit(1);
}

/// What the game asked of the stand-in for the driver so far; 0 when the real one is there.
long asked(const char* counter) {
    const auto* count = static_cast<const long*>(dlsym(RTLD_DEFAULT, counter));
    return count ? *count : 0;
}

/// Of one frame, or the most that one of several had.
struct Cost {
    double time = work();
    long pixels = asked("pixelsHandedOver"), bytes = asked("bytesMade"), shaders = asked("shadersCompiled");

    Cost since(const Cost& before) const {
        return {time - before.time, pixels - before.pixels, bytes - before.bytes, shaders - before.shaders};
    }
    Cost most(const Cost& other) const {
        return {std::max(time, other.time), std::max(pixels, other.pixels), std::max(bytes, other.bytes),
                std::max(shaders, other.shaders)};
    }
};
constexpr Cost none{0, 0, 0, 0};

/// The game, drawn where nobody looks, as far as the script brings it.
class Played {
  public:
    explicit Played(const std::string& script) : game_(options(), [] { startVellumtide(nullptr); }) {
        game_.setPaced(false);
        game_.onFrame([this](double) {
            last_ = Cost().since(begun_);
            most_ = most_.most(last_);
            eng::Workers::rest();  // as they can between a phone's frames
            glFinish();            // or frames that wait to be drawn pile up in the memory
            begun_ = Cost();
        });
        play(script);
    }
    void play(const std::string& script) {
        const std::string file = folder + "/bench.play";
        std::ofstream(file) << script;
        Script run;
        if (!run.open(file).empty() || run.run(game_) != 0) std::_Exit(1);
    }
    /// One line; false when it fails.
    bool tries(const std::string& line) { return Script::execute(game_, line).empty(); }

    /// Milliseconds a frame, on average over some seconds of play.
    double frame() {
        constexpr int frames = 120;
        double all = 0;
        for (int i = 0; i < frames; ++i) {
            game_.frame();
            all += last_.time;
        }
        return all / frames;
    }
    /// The most that a frame cost since this was asked last.
    Cost dearest() { return std::exchange(most_, none); }
    Cost dearest(const std::string& script) {
        dearest();
        play(script);
        return dearest();
    }

    static Options options() {
        Options all;
        all.read({"--drive", "-", "--profile", folder, "--now", "2021:5:1:12:0:0", "--size", "640x960"});
        all.window = true;
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
        SDL_setenv("SDL_AUDIODRIVER", "dummy", 1);
        return all;
    }

  private:
    Cost begun_, last_ = none, most_ = none;
    Game game_;
};

constexpr double kFrame = 2.7;  // milliseconds

void sayAsked(const Cost& most) {
    say("   pixels handed over in one frame", static_cast<double>(most.pixels) / 1e6, "million", 1);
    say("   textures made in one frame", static_cast<double>(most.bytes) / 1048576, "MB", 8);
    if (most.shaders > 1) say("   shaders compiled in one frame", static_cast<double>(most.shaders), "", 1);
}

void sayDearest(const std::string& name, const Cost& most) {
    say(name + ", dearest frame", most.time, "ms", kFrame);
    sayAsked(most);
}

/// What a frame costs there, and what it asks of the graphics card.
void scene(const char* name, const std::string& script) {
    Played game(script);
    say(std::string(name) + ", a frame", game.frame(), "ms", 1);
    say("   its drawing calls", eng::Renderer::get().drawingCalls(), "");
    say("   its textures", eng::Pages::bytes() / 1048576.0, "MB");
}

const std::string title = "host getAgreePrivacyPolicy true\nwait 6\nexpect window HomeForm\n";

/// A player who knows the game opens it, and the garden.
const std::string dressRoom = std::string("set DataSave_XinShouYinDaoHaveDone bool true\n") +
                              "set DataSave_SignLastTime text 2021:05:01:09:00:00\n" + title +
                              "tap 320,170\nwait 6\nexpect window DressForm\n";
const std::string garden = dressRoom + "tap Btn_land\nwait 6\nexpect window LandForm\n";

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

void garments(const char* name) {
    Played room(everyGarment() + dressRoom + "wait 2\n");
    sayDearest(name, room.dearest("tap Btn_04\nwait 2\nexpect node DressListItem#85\n"));
    constexpr int times = 20;
    const double before = work();
    for (int i = 0; i < times; ++i) eng::Notices::post(Notice_DressClothNumChange);
    say("   their list made anew", (work() - before) / times, "ms", 16);
}

/// The dearest frame of the second script, which goes on where the first one leads to.
void deed(const char* name, const std::string& before, const std::string& script) {
    sayDearest(name, Played(before).dearest(script));
}

void sowing(const char* name) {
    deed(name, plots(false) + garden + "set DataSave_HaveSeedNum_1001 int 9\ntap Btn_plant\nwait 1\n",
         "press LandSeedShowItem#2/Image_icon\nmove 212,140\nmove 200,294\nmove 440,294\nmove 440,442\n"
         "move 200,442\nmove 200,590\nmove 440,590\nmove 440,738\nmove 200,738\nrelease\n"
         "wait 2\nexpect node Btn_water#8\n");
}

/// It opens and turns to each of its pages, and to a page of its seeds.
void shopping(const char* name) {
    deed(name, "host canPayEstimate true\n" + dressRoom,
         "open ShopForm 1\nwait 1.5\ntap Btn_right\nwait 1\ntap Btn_chongzhi\nwait 1\ntap Btn_libao\nwait 1\n"
         "drag 320,300 320,800\nwait 1\ntap Btn_duihuan\nwait 1\nexpect window ShopForm\n");
}

/// Three models change into each of the Christmas suits.
void suitsShown(const char* name) {
    std::string turns;
    for (int i = 0; i < 7; ++i) turns += "tap Btn_Right\nwait 1\n";
    deed(name, "set DataSave_ClothShopBaoShiCountAndInfoHaveShow text 0_1\n" + dressRoom,
         "open SD2021ClothShopForm\nwait 1\n" + turns + "expect text 8/8\n");
}

/// With everything owned, through all kinds and some pages.
void album(const char* name) {
    std::string turns;
    const std::string swipe = "drag 500,480 120,480\nwait 1\n";
    for (const char* tab : {"", "tap Btn_01\nwait 1\n", "tap Btn_03\nwait 1\n"}) turns += tab + swipe + swipe;
    deed(name, everyGarment() + "set haveShowCollectionInfo bool true\n" + dressRoom + "wait 2\n",
         "open CollectionForm 2\nwait 1\n" + turns);
}

/// A hundred taps in ten seconds, each of them saved.
void tapping(const char* name) {
    std::string taps;
    for (int i = 0; i < 100; ++i) taps += "tap 250,400\nwait 0.1\n";
    deed(name, dressRoom + "open WuYi_WXMJ_2021Form\nwait 1\nback\nwait 1\ntap 250,400\nwait 1\n",
         taps + "expect text 59/110\n");
}

/// A mini-game's start screen, as the gift box leads there.
std::string minigame(int item) {
    return "host hasRewardAd false\n" + garden + "wait 44\ntap Panel_Box\nwait 1\ntap Btn_mini_ok\nwait 4\ntap Item_" +
           std::to_string(item) + "\nwait 1\n";
}
/// Half a minute into a game that nobody plays: whatever comes by is still there.
std::string crowd(int item) { return minigame(item) + "tap Button_Start\nseed 7\nwait 30\nexpect node Label_Time\n"; }

// --- every window ---

/// Textures included: with the real driver they lie in the same memory.
double memory() {
    long pages = 0;
    std::ifstream("/proc/self/statm") >> pages >> pages;
    return (static_cast<double>(pages) * static_cast<double>(sysconf(_SC_PAGESIZE)) + eng::Pages::bytes()) / 1048576;
}

/// Opens each once and says what it cost, and how much they leave in the memory a moment later.
void windows(const char*) {
    Played game(growing);
    const double before = memory();
    Cost most = none;
    for (const std::string& window : RandomPlay::windows()) {
        game.dearest();
        for (const std::string& arguments : RandomPlay::argumentsOf(window))
            if (game.tries("open " + window + " " + arguments)) break;
        game.play("wait 0.3\n");
        const Cost cost = game.dearest();
        // A photo is drawn, read back and saved under its flash, where nobody sees that a frame is late.
        say(window, cost.time, "ms", window == "CameraForm" ? 0 : kFrame);
        most = most.most(cost);
        for (eng::Node* layer : {MainForm::current()->getSecondBaseNode(), MainForm::current()->getThirdBaseNode()})
            layer->removeAllChildren();
        game.play("wait 0.05\n");
    }
    sayAsked(most);
    game.play("wait 40\n");
    say("   memory that they leave taken", memory() - before, "MB", 20);
}

// --- saving, memory, drawing ---

void saving(const char*) {
    eng::Store::open(folder + "/saved.db");
    for (int i = 0; i < 3000; ++i) eng::Store::setInt("DataSave_" + std::to_string(i), i);
    eng::Store::flush();
    for (const int keys : {1, 10}) {
        constexpr int times = 50;
        double least = 1e9;
        for (int round = 0; round < 10; ++round) {
            double all = 0;
            for (int i = 0; i < times; ++i) {
                for (int key = 0; key < keys; ++key)
                    eng::Store::setInt("DataSave_" + std::to_string(key * 7), round * times + i + key);
                const double before = work();
                eng::Store::flush();
                all += work() - before;
            }
            least = std::min(least, all / times);
        }
        say("saving " + std::to_string(keys) + (keys == 1 ? " value" : " values"), least, "ms", 0.05);
    }
    eng::Store::close();
}

/// With nothing in it: what the graphics driver takes.
void showEmptyWindow() {
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    if (!eng::View::create("", {640, 960})) std::_Exit(1);
    eng::Director::replace(eng::Scene::create());
    eng::Director::frame(0);
}

/// MB at its highest, in a new process.
double memory(void (*play)()) {
    const pid_t child = fork();
    if (child == 0) {
        play();
        _exit(0);
    }
    int end = 0;
    rusage use{};
    if (wait4(child, &end, 0, &use) != child || end != 0) std::_Exit(1);
    return static_cast<double>(use.ru_maxrss) / 1024;
}

void gardenMemory(const char* name) {
    const double all = memory([] { Played game(growing); });
    say(name, all - memory(showEmptyWindow), "MB", 75);
    say("   with the driver's", all, "MB");
}

/// Milliseconds until the first frame is there, and what the threads worked for it.
struct Start {
    double time = 1e9, main = 1e9, others = 1e9;

    Start least(const Start& other) const {
        return {std::min(time, other.time), std::min(main, other.main), std::min(others, other.others)};
    }
};

/// In a new process, which ends with that frame.
Start start(void (*show)()) {
    int ends[2];
    Start all;
    const double begun = wall();
    if (pipe(ends) != 0) std::_Exit(1);
    const pid_t child = fork();
    if (child == 0) {
        show();
        all = {wall() - begun, work(), clockTime(CLOCK_PROCESS_CPUTIME_ID) - work()};
        _exit(write(ends[1], &all, sizeof all) == sizeof all ? 0 : 1);
    }
    close(ends[1]);
    if (read(ends[0], &all, sizeof all) != sizeof all) std::_Exit(1);
    close(ends[0]);
    waitpid(child, nullptr, 0);
    return all;
}

void showGame() {
    static Game game(Played::options(), [] { startVellumtide(nullptr); });
    game.frame();
}

/// The game's, and those of an empty window, which is opened in turn with it.
std::pair<Start, Start> firstFrames() {
    Start game, window;
    for (int i = 0; i < 12; ++i) {
        window = window.least(start(showEmptyWindow));
        game = game.least(start(showGame));
    }
    return {game, window};
}

void firstFrame(const char* name) {
    const auto [game, window] = firstFrames();
    say(name, game.main - window.main, "ms", 20);
    say("   other threads', while the window opens", game.others - window.others, "ms");
}

/// Only a quiet machine tells how long a player waits.
void untilFirstFrame(const char* name) {
    const auto [game, window] = firstFrames();
    say(name, game.time, "ms");
    say("   an empty window's", window.time, "ms");
}

void turningPictures(const char* name) {
    const TurningPictures cost = measureTurningPictures(2000, 12);
    say(name, cost.scene, "ms", 1.2);
    say("   by SDL's own renderer", cost.sdl, "ms");
}

enum Driver { standIn, real };

struct Measure {
    const char* name;
    std::function<void(const char* name)> run;
    int runs = 3;
    Driver driver = standIn;
};

const Measure measures[] = {
    {"first frame, more than an empty window's", firstFrame, 1},
    {"start to the first frame", untilFirstFrame, 1, real},
    {"title screen", [](auto name) { scene(name, title); }, 2},
    {"dress room", [](auto name) { scene(name, everyGarment() + dressRoom); }, 2},
    {"garden with eight plants", [](auto name) { scene(name, growing); }, 2},
    {"mice at their thickest", [](auto name) { scene(name, crowd(1)); }, 2},
    {"a sea full of fish", [](auto name) { scene(name, crowd(3)); }, 2},
    {"every window", windows},
    {"85 garments slide in", garments, 6},
    {"eight seeds are sown", sowing},
    {"the shop turns its pages", shopping},
    {"the Christmas suits are shown", suitsShown},
    {"a full album is read", album},
    {"a hundred taps on a flower", tapping},
    {"fishing begins", [](auto name) { deed(name, minigame(3), "tap Button_Start\nwait 4\n"); }},
    {"saving", saving, 2},
    {"memory in the garden, more than an empty window's", gardenMemory, 2, real},
    {"2000 turning pictures", turningPictures, 2, real},
};

/// In a new process; its figures come back through a pipe, the game's own words go nowhere.
bool runAlone(const char* program, int which, std::vector<Figure>& least) {
    int ends[2];
    if (pipe(ends) != 0) return false;
    const std::string number = std::to_string(which), back = std::to_string(ends[1]);
    const pid_t child = fork();
    if (child == 0) {
        close(ends[0]);
        const std::string driver = std::filesystem::path(program).parent_path() / "libnodriver.so";
        if (measures[which].driver == standIn) setenv("LD_PRELOAD", driver.c_str(), 1);
        if (!std::freopen("/dev/null", "w", stdout) || !std::freopen("/dev/null", "w", stderr)) _exit(1);
        execl(program, program, "--measure", number.c_str(), back.c_str(), nullptr);
        _exit(1);
    }
    close(ends[1]);
    for (Figure one; read(ends[0], &one, sizeof one) == sizeof one;) {
        const auto known = std::ranges::find_if(least, [&](const Figure& f) { return !std::strcmp(f.name, one.name); });
        if (known == least.end())
            least.push_back(one);
        else
            known->value = std::min(known->value, one.value);
    }
    close(ends[0]);
    int status = 0;
    return waitpid(child, &status, 0) == child && status == 0;
}

void measure(int which) {
    const auto temporary = std::filesystem::temp_directory_path() / ("vellumtide-bench-" + std::to_string(getpid()));
    std::filesystem::create_directories(temporary);
    folder = temporary;
    measures[which].run(measures[which].name);
    std::filesystem::remove_all(temporary);
}

}  // namespace

int main(int count, char** words) {
    unsetenv("SDL_VIDEODRIVER");  // the tests' setting: nothing is drawn with it, and every frame would seem free
    if (count == 4 && std::strcmp(words[1], "--measure") == 0) {
        figures = std::atoi(words[3]);
        measure(std::atoi(words[2]));
        return 0;
    }
    const std::string wanted = count > 1 && words[1][0] != '-' ? words[1] : "";
    const std::string self = std::filesystem::read_symlink("/proc/self/exe");
    int failed = 0, which = -1;
    for (const Measure& one : measures) {
        ++which;
        if (std::string(one.name).find(wanted) == std::string::npos) continue;
        std::vector<Figure> all;
        bool fine = true;
        for (int i = 0; i < one.runs && fine; ++i) fine = runAlone(self.c_str(), which, all);
        if (!fine) {
            std::printf("%-54s failed\n", one.name);
            ++failed;
            continue;
        }
        // Of many windows only the dearest ones.
        constexpr long shown = 6;
        const auto window = [](const Figure& figure) { return figure.goal == kFrame ? figure.value : 0; };
        std::ranges::stable_sort(all, std::greater(), window);
        const auto end = std::ranges::find(all, 0.0, window);
        if (end - all.begin() > shown) all.erase(all.begin() + shown, end);
        for (const Figure& figure : all) {
            const int digits = !figure.unit[0] ? 0 : figure.value < 1 ? 3 : 1;
            std::printf("%-54s%8.*f %-3s", figure.name, digits, figure.value, figure.unit);
            if (figure.goal > 0) std::printf("  goal %g%s", figure.goal, figure.value > figure.goal ? "  missed" : "");
            std::printf("\n");
            std::fflush(stdout);
        }
    }
    return failed ? 1 : 0;
}
