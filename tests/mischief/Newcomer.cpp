/*
 * Plays the guided start of the game again and again from an empty save, following the guide's
 * hand and doing something else at chosen moments. The first run only obeys and counts the
 * moments, and that count tells how far the later runs have to go. Each run launches the game
 * anew, then alternates between the step that the hand shows and the manner's own lines, until the
 * first garment and its present are there. The result counts the runs that never get that far.
 */
#include "mischief/Newcomer.h"

#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <string>
#include <vector>

#include "app/GameApp.h"
#include "desktop/Game.h"
#include "mischief/RandomPlay.h"
#include "mischief/Visits.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"
#include "store/Store.h"
#include "ui/GuideDialogForm.h"
#include "ui/MainForm.h"
#include "ui/UIManager.h"
#include "ui/Widgets.h"
#include "ui/frame/SceneManager.h"

using eng::Vec2;
using std::string;

namespace {

struct Manner {
    const char* name;
    const char* lines;  // of the script console, or "taps" for all there is to touch, or "killed"
    // Set, the manner is tried at one single moment per run, and at each of them in turn;
    // otherwise also at all moments of one run.
    bool leaves = false;
};
constexpr Manner kManners[] = {
    {"does as she is told", ""},
    {"presses back", "back\n", true},
    {"presses back twice", "back\nwait 0.25\nback\n", true},
    {"taps the middle twice", "tap 320,480\ntap 320,480\n"},
    {"taps all that there is", "taps"},
    {"is called away", "pause 5\n"},
    {"is away for hours", "pause 10000\n"},
    {"rests", "wait 20\n"},
    {"is killed with her first garment", "killed", true},
};
constexpr int kAlways = -1;

// The store is closed before its files go, and open again before the launch reads it. The fixed
// seed lets runs resemble each other, as moments counted in one are used in the next.
void beginAnew() {
    const string file = eng::Files::writable() + "saved.db";
    eng::Director::end();
    eng::Store::close();
    for (const char* part : {"", "-wal", "-shm", ".copy"}) std::filesystem::remove(file + part);
    std::srand(1);
    eng::Store::open(file);
    eng::Application::current()->launch();
}

/// Where the hand points, or nothing.
std::vector<Vec2> hand() {
    std::vector<Vec2> found;
    if (const MainForm* room = MainForm::current())
        for (const auto& node : room->getThirdBaseNode()->children())
            if (const auto* picture = dynamic_cast<eng::ImageView*>(node.get());
                picture && picture->frame() && picture->frame()->texture()->path().ends_with("hand.png"))
                found.push_back(picture->parent()->toWorld(picture->position()));
    return found;
}

/// The next step, as the guide shows it.
string step(Game& game) {
    if (UIManager::find<GuideDialogForm>() || hand().empty()) return "tap 320,480\n";
    Vec2 from = hand().front(), to = from;
    // The hand may glide, so it is watched for about 2.5 seconds. The lowest and the highest point
    // seen are the ends: 80 and 500 in height make a drag, 80 and 100 a tap, being less than 30
    // apart.
    for (int i = 0; i < 25; ++i) {
        Visits::say(game, "wait 0.1");
        for (const Vec2 at : hand()) {  // from the bar up to the plot
            if (at.y < from.y) from = at;
            if (at.y > to.y) to = at;
        }
    }
    const string start = RandomPlay::written(from);
    return (to - from).length() < 30 ? "tap " + start + "\n" : "drag " + start + " " + RandomPlay::written(to) + "\n";
}

constexpr int kFirstDress = 10104;

/// She isn't told any more, and has what the guide leads to, with its present.
bool isThrough() {
    constexpr int present = 20;
    const Player& player = Player::get();
    return MainForm::current() && !player.isYinDaoRunning() && player.getRoleDressIdByPart(4) == kFirstDress &&
           player.getPlayerZsh() >= present && hand().empty();
}

/// Answers at how many moments she could have done something else, 0 when she never came to its end.
int comesThrough(Game& game, const Manner& manner, int when) {
    beginAnew();
    string diary;
    int moment = 0;
    bool tooEarly = false;
    const auto say = [&](const string& lines) {
        diary += lines;
        Visits::say(game, lines);
    };
    const auto somethingElse = [&] {
        // The number goes up even when nothing is done, so that moments mean the same in each run.
        if (const int now = moment++; when != kAlways && when != now) return;
        if (manner.lines == string("killed")) {
            // Without the garment there is nothing to keep yet; the run then ends early and
            // doesn't count as caught.
            tooEarly = !Player::get().getDressHaveGet(kFirstDress);
            return tooEarly ? void() : Visits::kill();
        }
        if (manner.lines != string("taps")) return say(manner.lines);
        for (const Vec2 at : RandomPlay::places()) say("tap " + RandomPlay::written(at) + "\nwait 0.1\n");
    };
    say("host getAgreePrivacyPolicy true\nwait 6\n");
    for (int i = 0; i < 60; ++i) {
        // A manner that leaves may have ended outside the room, where no hand shows.
        if (!MainForm::current()) say("wait 5\ntap 320,170\nwait 6\n");
        somethingElse();
        say(step(game) + "wait 0.1\n");
        somethingElse();
        say("wait 0.5\n");
        somethingElse();
        if (tooEarly) return moment;
        say("wait 1.5\n");
        if (isThrough()) return moment;
    }
    std::fprintf(stderr, "who %s at moment %d is caught in the guide:\n%s", manner.name, when, diary.c_str());
    return 0;
}

}  // namespace

int Newcomer::visit(Game& game) {
    int caught = 0;
    const int moments = comesThrough(game, kManners[0], kAlways);
    for (const Manner& manner : kManners) {
        // With 20 moments a leaving manner gets 20 runs, from 0 to 19. The others get kAlways
        // first, then 6 and 13.
        const int every = manner.leaves ? 1 : 7;
        for (int when = manner.leaves ? 0 : kAlways; when < moments; when += every)
            caught += !comesThrough(game, manner, when);
    }
    // When even the obedient run fails there are no moments, and that counts once more.
    return caught + !moments;
}
