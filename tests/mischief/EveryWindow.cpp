/*
 * Drives the game with script lines through its windows and both rooms, taps what a finger can
 * reach and counts what goes wrong; a fault is handed on as a text, and "" means none. Most rounds
 * open a window alone, list its spots, act on the one whose turn it is and come back, so that what
 * a tap changed on the screen doesn't hide the next spot. They end when the window doesn't open
 * any more or the spots run out. What a visit sets in the host or in the saved values stays set
 * afterwards.
 */
#include "mischief/EveryWindow.h"

#include <algorithm>
#include <cstdio>
#include <functional>
#include <iomanip>
#include <map>
#include <regex>
#include <set>
#include <sstream>
#include <string>
#include <utility>
#include <vector>

#include "base/Log.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/ProfileKeys.h"
#include "data/ProgressTables.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "garden/LandPlant.h"
#include "mischief/Moments.h"
#include "mischief/RandomPlay.h"
#include "mischief/Stumbles.h"
#include "mischief/Visits.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "store/Files.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/UIManager.h"
#include "ui/Widgets.h"
#include "ui/frame/SceneManager.h"

using eng::Node;
using std::string;

/// The windows that lie over the room, the topmost first.
static std::vector<Form*> openWindows() {
    // The third layer is asked first because it lies above the second; others rely on front()
    // being the topmost. Without a room the list is empty too, so an empty list alone doesn't say
    // that closing went well: ask MainForm::current() as well.
    std::vector<Form*> open;
    if (const MainForm* room = MainForm::current())
        for (Node* layer : {room->getThirdBaseNode(), room->getSecondBaseNode()})
            layer->eachFromTop([&](Node* node) {
                if (auto* form = dynamic_cast<Form*>(node); form && form->seen()) open.push_back(form);
            });
    return open;
}

// The name that the script's "open" takes, so what is printed can be typed again.
static string nameOf(const Form* form) { return windowName(form->windowId()); }

/// A text on the screen that has this in it, or "".
static string textWith(const std::regex& part) {
    // The walk goes on after a match, so of several texts the last one visited is returned.
    string found;
    eng::Director::running()->eachFromTop([&](Node* node) {
        if (const auto* text = dynamic_cast<eng::Text*>(node);
            text && std::regex_search(text->text(), part) && node->seen())
            found = text->text();
    });
    return found;
}

/// One press of the key closes one window. What it did wrong, or "".
static string pressBack(Game& game) {
    // Held weakly, since a form that closes may be gone by the time it is looked at. The topmost
    // is taken out again: it may close, and whether it did is for closeAll() to see.
    std::vector<eng::Weak<Form>> below;
    for (Form* form : openWindows()) below.emplace_back(form);
    const string top = below.empty() ? "the room" : nameOf(below.front().get());
    if (!below.empty()) below.erase(below.begin());
    Script::execute(game, "back");
    Script::execute(game, "wait 2.5");
    if (!MainForm::current()) return "the back key leaves the room over " + top;
    for (const eng::Weak<Form>& form : below)
        if (!form || !form.get()->isRunning()) return "the back key closes more than " + top;
    return "";
}

static string closeAll(Game& game) {
    const eng::Size screen = eng::Director::windowSize();
    // At most twelve presses, so a window that never closes can't hold up the run. In each four
    // rounds two only press back, the third also taps the middle of the screen, and the fourth
    // taps at a height of 60.
    for (int i = 0; i < 12 && !openWindows().empty(); ++i) {
        if (const string fault = pressBack(game); !fault.empty()) return fault;
        if (i % 4 >= 2)  // a few wait for a finger
            Script::execute(game,
                            "tap " + RandomPlay::written({screen.width / 2, i % 4 == 2 ? screen.height / 2 : 60}));
    }
    return openWindows().empty() ? "" : "does not close";
}

// What closeAll() has to say is dropped here: this only restores the room for the next try.
static void comeBack(Game& game) {
    Visits::walkIn(game);
    closeAll(game);
}

/// False, and told, when it can't be done.
static bool enter(Game& game) {
    Visits::enter(game);
    closeAll(game);
    if (!MainForm::current()) std::fprintf(stderr, "the game can't be entered\n");
    return MainForm::current();
}

/// By the main thread, since this was asked last. A phone takes its time over each.
static int filesOpened() {
    // Lives on between calls, and the first call counts from the start of the program. Whoever
    // wants to count from now on calls this once and drops the result.
    static int before = 0;
    const int now = eng::Files::opened();
    return now - std::exchange(before, now);
}

/// Tells each thing once that a thumb or an eye would stumble over.
static int look(Game& game, const string& name, const string& pictures) {
    // Kept for the whole run, so a second visit to a window tells only what is new. The text is
    // part of it: "opens 41 files" and "opens 45 files" are two faults.
    static std::set<string> told;
    static int count = 0;
    int faults = 0;
    std::vector<string> all = Stumbles::now();
    if (const string lost = Moments::unsaved(); !lost.empty()) all.push_back("doesn't save" + lost);
    // Whoever draws its pictures reads them, in threads of their own. What fills a list has its size in the rules.
    constexpr int mostFiles = 40;
    // Counted since the last look, so files opened while the window before was closing are among
    // them. 40 pass, 41 don't.
    if (const int files = filesOpened(); files > mostFiles) all.push_back("opens " + std::to_string(files) + " files");
    static const std::regex figure("\\[[a-z]+\\]");  // "[day]", which nobody has put in
    if (const string unfilled = textWith(figure); !unfilled.empty()) all.push_back("doesn't say a number: " + unfilled);
    for (const string& one : all)
        if (told.insert(name + one).second) {
            std::fprintf(stderr, "%s: %s\n", name.c_str(), one.c_str());
            ++faults;
        }
    // The number runs on over all windows, so several pictures of one window don't overwrite each
    // other.
    if (!pictures.empty()) Script::execute(game, "shot " + pictures + "/" + name + std::to_string(++count) + ".png");
    return faults;
}

/// With what its tabs show, and with a seed that was chosen: only then can one buy it.
static int lookAtPages(Game& game, const string& name, const string& pictures) {
    int faults = look(game, name, pictures);
    // The places are gathered before the first tap, because a tap may change the tree that is
    // being walked. A node counts as a tab when it has both of these texts as children.
    std::vector<eng::Vec2> tabs;
    eng::Director::running()->eachFromTop([&](Node* node) {
        if (node->seen() && node->maybeChild("Text_type1") && node->maybeChild("Text_type2"))
            tabs.push_back(node->worldBounds().middle());
    });
    for (const eng::Vec2 tab : tabs) {
        Script::execute(game, "tap " + RandomPlay::written(tab));
        Script::execute(game, "wait 0.8");
        faults += look(game, name, pictures);
    }
    for (const char* seed : {"Node_place_2/Image_bg", "Node_Item_1/PriceBg"}) {
        // Script::execute answers "" when the line could be done. Any other answer means that this
        // window has no such seed to tap, which is no fault.
        if (!Script::execute(game, string("tap ") + seed).empty()) continue;
        for (const char* line : {"wait 0.8", "tap Btn_BuyNum_add", "wait 0.3"}) Script::execute(game, line);
        faults += look(game, name, pictures);
    }
    return faults;
}

static int visitAll(Game& game, const string& pictures) {
    const auto say = [&](const string& line) { return Script::execute(game, line); };
    // They show what has just happened, and refuse to come without it.
    const std::vector<string> notAlone = {"LandPlantInfoForm", "ChunJie2021HongBaoRewardForm",
                                          "SD2021MangHeRewardForm"};
    int faults = 0;
    for (const string& name : RandomPlay::windows()) {
        say("set DataSave_SignLastTime text 0");  // the sign-in opens once a day
        // Taken before the window opens, so a warning on opening, on any of its pages or on
        // closing counts against this window.
        const int warnings = eng::warningCount();
        // Only the first of its arguments; other rounds below go through all of them.
        const string refused = say("open " + name + " " + RandomPlay::argumentsOf(name).front());
        say("wait 1.5");
        if (refused.empty()) faults += lookAtPages(game, name, pictures);
        // Closing may leave the room. Then the fault is already noted here, and the next line only
        // brings the room back for the next window.
        string fault = refused.empty() ? closeAll(game) : "";
        if (!MainForm::current()) comeBack(game);
        if (!refused.empty() && std::ranges::count(notAlone, name) == 0) fault = "does not open";
        if (fault.empty() && warnings != eng::warningCount()) fault = "complains";
        if (fault.empty()) continue;
        std::fprintf(stderr, "%s: %s %s\n", name.c_str(), fault.c_str(), refused.c_str());
        ++faults;
        // A window that stays open would lie over all that come after it, and each of them would
        // seem faulty. So the round ends here.
        if (!openWindows().empty()) return faults;
    }
    return faults;
}

int EveryWindow::visit(Game& game, const string& pictures) {
    const auto say = [&](std::initializer_list<const char*> lines) {
        for (const char* line : lines) Script::execute(game, line);
    };
    const auto lookInto = [&](const char* drawer) {
        // A button that can't be tapped at this moment is passed over without a fault.
        if (!Script::execute(game, string("tap ") + drawer).empty()) return 0;
        say({"wait 1.5"});
        const int faults = look(game, drawer, pictures);
        say({"back", "wait 1"});
        return faults;
    };
    say({"host getAgreePrivacyPolicy true", "wait 6"});
    std::istringstream layouts(eng::Files::readText("res/ui/layouts.txt"));  // read while somebody looks at the title
    for (string layout; layouts >> layout;) eng::Layout::timeline(layout);
    // The result is dropped: the layouts read above shall not count against the title.
    filesOpened();
    int faults = look(game, "title", pictures);
    if (!enter(game)) return 1;
    faults += look(game, "dress room", pictures);
    for (const char* drawer : {"Btn_04", "Btn_benifit", "Btn_control"}) faults += lookInto(drawer);
    faults += visitAll(game, pictures);
    // Then as somebody who has seen each window before, who is rich and has grown flowers for years.
    say({"set DataSave_PlayerJBNum int 1234567", "set DataSave_PlayerZSHNum int 123456"});
    // Large numbers have more digits, which is what the second look is after: a text may fit with
    // 3 and not with 12345.
    for (const auto& [seed, row] : Player::get().getSeedDataList().rows()) {
        Player::get().setSeedNum(seed, 1234);
        Player::get().setPlantSucSeedCount(seed, 12345);
    }
    // That is 10104, 10204 and so on up to 12004.
    for (int suit = 1; suit <= 20; ++suit) Player::get().setDressHaveGet(10004 + 100 * suit, true);
    faults += lookInto("Btn_04");
    say({"tap Btn_land", "wait 7"});
    closeAll(game);
    faults += look(game, "garden", pictures);
    // The second round through the same windows. look() keeps quiet about what it told in the
    // first, while a window that doesn't open, doesn't close or complains is counted again.
    return faults + visitAll(game, pictures);
}

// --- the rooms ---

using Spot = std::pair<string, eng::Vec2>;

/// What a finger would find, by its name.
static std::vector<Spot> touchable() {
    // A place counts when a node under it has its middle within one unit of it, and the first such
    // node gives the name. So a place yields one spot at most, and none where something else lies
    // over it and catches the touch.
    std::vector<Spot> found;
    for (const eng::Vec2 at : RandomPlay::places())
        for (const Node* node : eng::Touches::under(at))
            if (const eng::Vec2 middle = node->worldBounds().middle(); (middle - at).length() < 1) {
                found.emplace_back(node->name(), at);
                break;
            }
    return found;
}

static std::multiset<string> names() {
    // A multiset, since names repeat: of two buttons with one name both have to be back before the
    // room counts as unchanged.
    std::multiset<string> all;
    for (const Spot& spot : touchable()) all.insert(spot.first);
    all.erase("Panel_Box");  // the gift box comes by when it likes
    return all;
}

/// When the back key is pressed, and when once more, as a child does.
struct Presses {
    const char* first;
    const char* second;
};
// Null in the second place means a single press. The last pair presses 0.1 seconds after the tap,
// while something may still be opening, and again 0.4 seconds later.
constexpr Presses kPresses[] = {
    {"wait 1.5", nullptr}, {"wait 1.5", "wait 0.1"}, {"wait 1.5", "wait 0.3"}, {"wait 0.1", "wait 0.4"}};

/// The back key brings the room back to how it was.
static string tap(Game& game, const Spot& spot, const std::multiset<string>& before, const Presses& presses) {
    const EGameFormId room = SceneManager::get().curGameFormId;
    Script::execute(game, "tap " + RandomPlay::written(spot.second));
    Script::execute(game, presses.first);
    if (SceneManager::get().curGameFormId != room) return "";  // it leads elsewhere
    // A tap that changed nothing ends this before the first press. Otherwise up to ten rounds are
    // allowed, since one tap may have opened several things that close one by one. Only names are
    // compared, so things may have moved.
    for (int i = 0; i < 10 && names() != before; ++i) {
        Script::execute(game, "back");
        if (presses.second) {
            Script::execute(game, presses.second);
            Script::execute(game, "back");
        }
        Script::execute(game, "wait 2.5");
        if (!MainForm::current()) return "the back key leaves the room over what it opened";
    }
    return names() == before ? "" : "the back key doesn't close what it opened";
}

int EveryWindow::tapAround(Game& game) {
    if (!enter(game)) return 1;
    int faults = 0;
    for (const char* way : {"Btn_land", "Btn_dress"}) {
        const auto go = [&] {
            Script::execute(game, string("tap ") + way);
            Script::execute(game, "wait 7");
            closeAll(game);
        };
        go();
        // Taken once for the whole room. The spots are tapped later by their position, so the room
        // has to look the same each time.
        const std::vector<Spot> places = touchable();
        const std::multiset<string> before = names();
        for (const Spot& place : places) {
            // The ways of pressing take turns by the index of the place: places 0, 4 and 8 get the
            // single press, place 5 gets the second way.
            const string fault = tap(game, place, before, kPresses[(&place - places.data()) % 4]);
            if (!fault.empty()) std::fprintf(stderr, "%s: %s\n", place.first.c_str(), fault.c_str());
            faults += !fault.empty();
            comeBack(game);
            // The tap may have led into the other room, where the remaining places would mean
            // other things. The form that belongs to this room tells whether it did.
            if (!UIManager::findForm(way == string("Btn_land") ? WINDOW_ID::LandControlForm : WINDOW_ID::DressForm))
                go();
        }
    }
    return faults;
}

// --- what lies over a window, as a part of it ---

/// Opens the window with nothing above it.
static Form* openAlone(Game& game, const string& name, const string& arguments) {
    // Starts from a bare room, so that what is found afterwards belongs to this window.
    closeAll(game);
    Script::execute(game, "set DataSave_SignLastTime text 0");
    if (!Script::execute(game, "open " + name + " " + arguments).empty()) return nullptr;
    Script::execute(game, "wait 1.5");
    // Something may have come up over the window by itself. Up to five such windows are closed,
    // each with one press.
    for (int i = 0; i < 5 && openWindows().size() > 1; ++i) pressBack(game);
    const std::vector<Form*> open = openWindows();
    // Null also when a different window is left. Callers use this as the end of their loops, so a
    // window that stops opening ends its round instead of being tried for ever.
    return open.size() == 1 && open.front()->windowId() == windowId(name.c_str()) ? open.front() : nullptr;
}

static Form* openAlone(Game& game, const string& name) {
    return openAlone(game, name, RandomPlay::argumentsOf(name).front());
}

// As a set: the order is lost, and two windows of one kind count as one.
static std::set<WINDOW_ID> openIds() {
    std::set<WINDOW_ID> ids;
    for (const Form* form : openWindows()) ids.insert(form->windowId());
    return ids;
}

/// While a window closes, nothing in it or below it can be pressed: what is open afterwards is the same as without the
/// tap.
static int tapClosing(Game& game, const string& name) {
    int faults = 0;
    std::set<WINDOW_ID> left;
    // Round 0 only closes the window and notes what is left then. Round i closes it again and taps
    // spot i - 1 meanwhile, so three spots take rounds 0 to 3.
    for (std::size_t i = 0; const Form* window = openAlone(game, name); ++i) {
        static const std::regex money("^(\\$|¥)[0-9]");
        if (const string price = i == 0 ? textWith(money) : ""; !price.empty()) {
            std::fprintf(stderr, "%s: has a price of %s where nothing can be sold\n", name.c_str(), price.c_str());
            ++faults;
        }
        const std::vector<Spot> spots = touchable();
        if (i > spots.size()) break;
        Script::execute(game, "back");
        // If the key didn't start to close the window, a tap would be an ordinary one and prove
        // nothing.
        if (!window->closing()) break;
        if (i > 0) Script::execute(game, "tap " + RandomPlay::written(spots[i - 1].second));
        Script::execute(game, "wait 1");
        if (i == 0) left = openIds();
        if (openIds() == left && MainForm::current()) continue;
        std::fprintf(stderr, "%s: %s can be pressed while it closes\n", name.c_str(), spots[i - 1].first.c_str());
        ++faults;
        comeBack(game);
    }
    return faults;
}

/// What the host answers late, as lines: the payment or the video that the last tap asked for.
static string owed(Game& game) {
    // Taking the calls also empties the list, so each call is seen once. A line such as
    // playRewardAd "gift" becomes finishWatchView 0 gift, and the first line of either kind
    // decides.
    std::istringstream calls(game.host().takeCalls());
    for (string line; std::getline(calls, line);) {
        std::istringstream words(line);
        string method, what;
        words >> method >> std::quoted(what);
        if (method == "playRewardAd") return "finishWatchView 0 " + what;
        if (method == "purchaseItem") return "purchaseItemComplete 0 " + what;
    }
    return "";
}

/// While the game waits for the store or a video the back key rests, and when the answer has come, or she no longer
/// waits for it, nothing of that is left.
static int waitOutside(Game& game, const string& name, const string& arguments) {
    int faults = 0;
    for (std::size_t i = 0; openAlone(game, name, arguments); ++i) {
        const std::vector<Spot> spots = touchable();
        if (i >= spots.size()) break;
        // Drops what opening the window asked of the host, so that what is read below comes from
        // this tap.
        owed(game);
        Script::execute(game, "tap " + RandomPlay::written(spots[i].second));
        const string answer = owed(game);
        // This spot asks for neither a video nor a payment, so there is nothing to wait for.
        if (answer.empty()) {
            Script::execute(game, "wait 1");
            comeBack(game);
            continue;
        }
        const auto fault = [&](const char* what) {
            std::fprintf(stderr, "%s %s, %s (%s): %s\n", name.c_str(), arguments.c_str(), spots[i].first.c_str(),
                         answer.c_str(), what);
            ++faults;
        };
        // Noted after the tap, as something may have opened with it. Two presses of the key must
        // leave exactly these windows.
        const std::set<WINDOW_ID> open = openIds();
        for (const char* line : {"back", "wait 0.3", "back", "wait 1"}) Script::execute(game, line);
        if (!MainForm::current() || openIds() != open) fault("the back key doesn't rest");
        // The host still hasn't answered. After this time the game has to take touches again by
        // itself, and its windows have to close.
        Script::execute(game, "wait 31");
        if (touchable().empty()) fault("nothing can be touched any more");
        if (const string late = closeAll(game); !late.empty()) fault(late.c_str());
        // Now the answer comes after all, when its window is closed already. It may open
        // something, but that has to close like any other window.
        Script::execute(game, "host-call " + answer);
        Script::execute(game, "wait 4");
        if (const string late = closeAll(game); !late.empty()) fault(("then " + late).c_str());
        // Something invisible may still catch the touches though no window is open. Fewer than ten
        // spots in a room count as that.
        if (MainForm::current() && touchable().size() < 10) fault("the room can't be touched any more");
        comeBack(game);
    }
    return faults;
}

int EveryWindow::waitEverywhere(Game& game) {
    if (!enter(game)) return 1;
    // The host keeps its answers back, so waitOutside() alone decides when one comes.
    for (const char* method : {"playRewardAd", "purchaseItem"})
        Script::execute(game, string("host ") + method + " never");
    int faults = 0;
    for (const string& name : RandomPlay::windows()) {
        // Two more pages than the listed arguments are tried. A page that doesn't open ends
        // waitOutside() at once and counts nothing.
        std::vector<string> pages = RandomPlay::argumentsOf(name);
        for (const char* more : {"3", "4"}) pages.emplace_back(more);
        for (const string& page : pages) faults += waitOutside(game, name, page);
    }
    return faults;
}

/// Plays in both rooms and in every window. `come` leads there.
static int everywhere(Game& game, int (*play)(Game&, const string& name, const std::function<bool()>& come)) {
    // `play` calls `come` before each try and stops when it says false, so it needn't know whether
    // it works in a room or in a window.
    int faults = 0;
    for (const EGameFormId room : {EGameFormId::garden, EGameFormId::dressRoom})
        faults += play(game, room == EGameFormId::garden ? "the garden" : "the dress room", [&] {
            closeAll(game);
            comeBack(game);
            if (SceneManager::get().curGameFormId != room) {
                Script::execute(game, room == EGameFormId::garden ? "tap Btn_land" : "tap Btn_dress");
                Script::execute(game, "wait 7");
                closeAll(game);
            }
            return MainForm::current() != nullptr;
        });
    for (const string& name : RandomPlay::windows())
        for (const string& arguments : RandomPlay::argumentsOf(name))
            faults += play(game, name, [&] { return openAlone(game, name, arguments) != nullptr; });
    return faults;
}

static int orders(Game& game) {
    // Taking the calls empties them. Called just before a tap and once after it, this counts the
    // orders of that tap alone.
    const string calls = game.host().takeCalls();
    int count = 0;
    for (std::size_t at = calls.find("purchaseItem"); at != string::npos; at = calls.find("purchaseItem", at + 1))
        ++count;
    return count;
}

/// A tap, and a second one at the same place a moment later: what has come or gone between them doesn't get it.
static int tapTwice(Game& game, const string& name, const std::function<bool()>& come) {
    int faults = 0;
    for (std::size_t i = 0; come(); ++i) {
        const std::vector<Spot> spots = touchable();
        if (i >= spots.size()) break;
        const string tap = "tap " + RandomPlay::written(spots[i].second);
        // First a trial with a single tap: where it leads, and whether the place is the same when
        // one comes back.
        const EGameFormId before = SceneManager::get().curGameFormId;
        Script::execute(game, tap);
        Script::execute(game, "wait 3");
        const EGameFormId room = SceneManager::get().curGameFormId;
        comeBack(game);
        if (!come()) break;
        if (SceneManager::get().curGameFormId != before || touchable() != spots) continue;  // it was good for once

        // Now the two taps in a row. If the first changes which windows are open, the second meets
        // something that wasn't there when she aimed.
        const std::set<WINDOW_ID> open = openIds();
        Script::execute(game, tap);
        Script::execute(game, "wait 0.3");
        const bool changed = openIds() != open;
        // Read between the two taps, so what the first one costs is not held against the second.
        const Player& player = Player::get();
        const int coins = player.getPlayerJb(), gems = player.getPlayerZsh();
        // Drops the orders made so far; only those of the second tap count below.
        orders(game);
        Script::execute(game, tap);
        Script::execute(game, "wait 3");
        // The first case that fits is told. Where no window came or went, both taps met the same
        // thing, and paying twice is what she asked for. The room is compared with the one that a
        // single tap led to.
        const char* fault = !changed                                                       ? nullptr
                            : SceneManager::get().curGameFormId != room                    ? "leaves the room"
                            : player.getPlayerJb() < coins || player.getPlayerZsh() < gems ? "pays"
                            : orders(game) > 0                                             ? "orders something"
                                                                                           : nullptr;
        if (fault) std::fprintf(stderr, "%s: who taps twice on %s %s\n", name.c_str(), spots[i].first.c_str(), fault);
        faults += fault != nullptr;
        comeBack(game);
    }
    return faults;
}

int EveryWindow::tapTwice(Game& game) {
    if (!enter(game)) return 1;
    // With money at hand a second tap could really pay, and a refused order changes nothing that
    // the next spot depends on.
    for (const char* line :
         {"host purchaseItem refused", "set DataSave_PlayerJBNum int 1000000", "set DataSave_PlayerZSHNum int 1000000"})
        Script::execute(game, line);
    // The colons pick the function of this file; without them the name would mean this member
    // itself.
    return everywhere(game, ::tapTwice);
}

/// A level was won, three keys are together and a gift box waits; but she taps somewhere and presses back. All of them
/// come, one after the other.
static int tapBefore(Game& game, const string& name, const std::function<bool()>& come) {
    constexpr WINDOW_ID waiting[] = {WINDOW_ID::TipLevelUpForm, WINDOW_ID::JiuGongBoxForm, WINDOW_ID::BoxSelectForm};
    int faults = 0;
    for (std::size_t i = 0; come(); ++i) {
        const std::vector<Spot> spots = touchable();
        if (i >= spots.size()) break;
        // Set anew for each spot, because the round before has used them up.
        Script::execute(game, "set DataSave_GiftBoxesWon int 1");
        Player::get().setLvUpCount(1);
        Player::get().setKeyBoxReady(true);
        // Gathers the windows seen after each step. The three come one after the other, so they
        // are hardly ever open together.
        std::set<WINDOW_ID> seen;
        const auto say = [&](const string& line) {
            Script::execute(game, line);
            seen.merge(openIds());
        };
        say("tap " + RandomPlay::written(spots[i].second));
        // Spots with an odd index are left after 0.1 seconds, the others after 0.4, so the key
        // falls both into the opening of a window and after it.
        for (const char* line : {i % 2 ? "wait 0.1" : "wait 0.4", "back", "wait 0.3", "back", "wait 1"}) say(line);
        const auto came = [&] { return std::ranges::all_of(waiting, [&](WINDOW_ID id) { return seen.contains(id); }); };
        // At most 60 rounds of a second each, and done as soon as all three were seen. While
        // windows are open, two rounds of three press back and the third taps the last place.
        for (int second = 0; second < 60 && !came(); ++second) {
            if (!MainForm::current()) say("tap 320,170");
            say("wait 1");
            if (openIds().empty() && second % 8 == 7) say("tap Btn_land");  // the keys wait in the garden
            if (openIds().empty()) continue;
            const std::vector<eng::Vec2> places = RandomPlay::places();  // some want a choice
            say(second % 3 || places.empty() ? "back" : "tap " + RandomPlay::written(places.back()));
        }
        if (came() || name == windowName(WINDOW_ID::BoxSelectForm)) continue;  // that one is open already
        std::fprintf(stderr, "%s: what waits doesn't come after a tap on %s\n", name.c_str(), spots[i].first.c_str());
        ++faults;
    }
    return faults;
}

int EveryWindow::tapBefore(Game& game) {
    if (!enter(game)) return 1;
    Script::execute(game, "host canPayEstimate false");
    return everywhere(game, ::tapBefore);
}

/// All that a player sees change: pictures, words, and where these stand.
static string looks() {
    std::ostringstream all;
    // Of a picture the path is taken, of a text its words and its left edge. So a text that slides
    // sideways counts as a change, while a picture that only moves doesn't.
    eng::Director::running()->eachFromTop([&](Node* node) {
        if (!node->seen()) return;
        all << node->name();
        if (const auto* image = dynamic_cast<eng::ImageView*>(node); image && image->frame())
            all << image->frame()->texture()->path();
        if (const auto* text = dynamic_cast<eng::Text*>(node)) all << text->text() << text->worldBounds().x;
    });
    return all.str();
}

int EveryWindow::tapInside(Game& game) {
    if (!enter(game)) return 1;
    int faults = 0;
    Script::execute(game, "host canPayEstimate false");  // and no offer follows now and then
    for (const string& name : RandomPlay::windows()) faults += tapClosing(game, name);
    Script::execute(game, "host canPayEstimate true");
    for (const string& name : RandomPlay::windows())
        for (std::size_t i = 0; Form* window = openAlone(game, name); ++i) {
            const std::vector<Spot> spots = touchable();
            const std::multiset<string> before = names();
            if (i >= spots.size()) break;
            // Whether this tap has to show something: only buttons are held to that. A tap
            // elsewhere may do nothing.
            const bool says = eng::Touches::under(spots[i].second).front()->isButton() && name != "TestBtnsForm" &&
                              spots[i].first != "star_gray_1";  // one star is what she begins with
            const string seen = looks();
            // Emptied before the tap, since a call to the host counts as an effect even when the
            // screen stays the same.
            game.host().takeCalls();
            Script::execute(game, "tap " + RandomPlay::written(spots[i].second));
            Script::execute(game, "wait 1.6");
            if (says && looks() == seen && game.host().takeCalls().empty()) {
                std::fprintf(stderr, "%s: a tap on %s does nothing\n", name.c_str(), spots[i].first.c_str());
                ++faults;
            }
            const std::vector<Spot> left = touchable();
            // None of the former spots can be touched any more, though the window is the same:
            // something that belongs to it lies over it. One press must then take away just that
            // and bring the former names back.
            const bool covered =
                std::ranges::none_of(spots, [&](const Spot& one) { return std::ranges::count(left, one) > 0; });
            const std::multiset<string> now = names();
            const bool rests =
                now.contains("Panel_stopTouch") || now.contains("Panel_bgTouch");  // it goes on by itself
            if (covered && !rests && openWindows() == std::vector{window}) {
                pressBack(game);
                if (names() != before) {
                    std::fprintf(stderr, "%s: the back key closes it with what lies over it, after a tap on %s\n",
                                 name.c_str(), spots[i].first.c_str());
                    ++faults;
                }
            }
            closeAll(game);
            comeBack(game);
        }
    return faults;
}

// --- ways ---

using Rooms = std::map<EGameFormId, std::multiset<string>>;  ///< what can be touched while nothing is open

/// There, and everything closed.
static void goTo(Game& game, EGameFormId room, const Rooms& rooms) {
    closeAll(game);
    comeBack(game);
    // Looked up for the room she is in now, which needn't be the one she wants. While `rooms` is
    // still empty there is nothing to compare with, and no extra press is made.
    const auto closed = rooms.find(SceneManager::get().curGameFormId);
    for (int i = 0; i < 3 && closed != rooms.end() && names() != closed->second; ++i) pressBack(game);  // a bar
    if (SceneManager::get().curGameFormId == room) return;
    Script::execute(game, room == EGameFormId::garden ? "tap Btn_land" : "tap Btn_dress");
    Script::execute(game, "wait 7");
    closeAll(game);
}

/// As long as nothing changes: with a free garden, or with one where everything grows.
static int followAll(Game& game) {
    Player& player = Player::get();
    // Filled first, with both rooms closed. follow() can only tell that a way led somewhere by
    // comparing with these, so they hold only as long as the rooms keep their buttons.
    Rooms rooms;
    for (const EGameFormId room : {EGameFormId::garden, EGameFormId::dressRoom}) {
        goTo(game, room, rooms);
        rooms[room] = names();
    }
    int faults = 0;
    /// Wherever it leads, something is open there.
    const auto follow = [&](const string& window, const string& button, const string& what) {
        if (!Script::execute(game, "tap " + window + "/" + button).empty()) return;  // it isn't offered
        Script::execute(game, "wait 9");
        // An open window is enough, and so is a bar or a drawer: then the names differ from those
        // of the closed room. Only a bare room, unchanged after nine seconds, counts as nowhere.
        if (!openWindows().empty() || names() != rooms[SceneManager::get().curGameFormId]) return;
        std::fprintf(stderr, "%s: %s leads nowhere for %s\n", window.c_str(), button.c_str(), what.c_str());
        ++faults;
    };
    for (const EGameFormId room : {EGameFormId::dressRoom, EGameFormId::garden}) {
        for (const auto& [id, task] : player.getRenWuDataList().rows()) {
            if (task.type == RenWuData::countsOthers) continue;
            goTo(game, room, rooms);
            for (const auto& [other, row] : player.getRenWuDataList().rows())
                player.setRenWuGetState(other, other == id ? 0 : 2);  // it stands first
            Script::execute(game, "open RenWuForm");
            Script::execute(game, "wait 1");
            follow("RenWuForm", "Btn_do", task.getRenWuInfo());
        }
        for (const string& name : RandomPlay::windows())
            for (const string& argument : RandomPlay::argumentsOf(name))
                for (const char* button : {"Btn_go", "Btn_ToBuy"}) {
                    // Done for each button again, since following the one before may have led into
                    // the other room.
                    goTo(game, room, rooms);
                    if (!Script::execute(game, "open " + name + " " + argument).empty()) continue;
                    Script::execute(game, "wait 3");
                    follow(name, button, argument);
                }
    }
    return faults;
}

/// Taps there. What that opens lies on top; else what doesn't, or "".
static string opensBelow(Game& game, const Spot& spot) {
    const std::vector<Form*> before = openWindows();
    Script::execute(game, "tap " + RandomPlay::written(spot.second));
    Script::execute(game, "wait 1.5");
    const std::vector<Form*> now = openWindows();
    // The list begins with the topmost, so the first new window in it should also be the first of
    // all. With A open before and the list now A, B, the answer is "B opens below A".
    const auto opened = std::ranges::find_if(now, [&](Form* form) { return std::ranges::count(before, form) == 0; });
    if (opened == now.end() || opened == now.begin()) return "";
    return nameOf(*opened) + " opens below " + nameOf(now.front());
}

/// All that a tap in this window opens, and a tap there, for somebody who can't pay for it: the shop comes up above.
static int tapFurther(Game& game, const string& name, const string& arguments) {
    int faults = 0;
    // The pair of taps whose turn it is. If spot 0 opens something with three spots, the runs are
    // 0 and 0, 0 and 1, 0 and 2, and then 1 and 0. A spot that opens nothing takes one run.
    std::size_t first = 0, second = 0;
    while (openAlone(game, name, arguments)) {
        // Emptied in each run, since a tap of the run before may have brought her some.
        for (const char* money : {"DataSave_PlayerJBNum", "DataSave_PlayerZSHNum"})
            Script::execute(game, string("set ") + money + " int 0");
        const std::vector<Form*> alone = openWindows();
        const std::vector<Spot> spots = touchable();
        if (first >= spots.size()) break;
        string fault = opensBelow(game, spots[first]);
        const std::vector<Spot> further = touchable();
        const bool opened = MainForm::current() && !openWindows().empty() && openWindows() != alone;
        if (fault.empty() && opened && second < further.size()) fault = opensBelow(game, further[second]);
        if (!fault.empty())
            std::fprintf(stderr, "%s, %s: %s\n", name.c_str(), spots[first].first.c_str(), fault.c_str());
        faults += !fault.empty();
        // `second` only moves on when the first tap opened something; otherwise the next spot of
        // the window is due at once.
        const bool more = opened && ++second < further.size();
        if (!more) ++first, second = 0;
        Script::execute(game, "wait 1");
        comeBack(game);
    }
    return faults;
}

int EveryWindow::followWays(Game& game) {
    Script::execute(game, "host canPayEstimate false");  // no gift packs come in between
    if (!enter(game)) return 1;
    int faults = 0;
    for (const string& name : RandomPlay::windows())
        for (const string& arguments : RandomPlay::argumentsOf(name)) faults += tapFurther(game, name, arguments);
    goTo(game, EGameFormId::dressRoom, {});  // both rooms are made anew from here
    faults += followAll(game);
    goTo(game, EGameFormId::dressRoom, {});  // the garden reads them when it opens
    for (int plot = plot::first; plot <= plot::last; ++plot) {
        // A locked plot stays as it is; all others get the same plant in the same state, so that
        // followAll() meets a garden with no free plot.
        if (LandPlant::stateOf(Player::get().getLandPlantInfo(plot)) == LandPlant::State::locked) continue;
        Script::execute(game, "set " + savedKey(DataSave_LandPlantId_, plot) + " int 1027");
        Script::execute(game, "set " + savedKey(DataSave_LandPlantState_, plot) + " int 2");
    }
    return faults + followAll(game);
}
