/*
 * Plays short lives of the game, each started from one of two prepared saves with the same clock
 * and random seed, and compares what they leave behind. The constructor makes those saves in a
 * folder of its own; `begin` brings one back and walks into the room, and `say` then plays script
 * lines, adding words of its own for how a request to the host ends. `offers` searches the screens
 * by tapping and notes each tap that makes the host be asked for the service. The other public
 * methods replay given lines in a new life and report the gains, texts, requests or commits.
 */
#include "mischief/Trials.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <map>
#include <regex>
#include <set>
#include <sstream>
#include <string>
#include <vector>

#include "Playground.h"
#include "basics/GameTime.h"
#include "data/Edition.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "host/Application.h"
#include "mischief/Moments.h"
#include "mischief/RandomPlay.h"
#include "mischief/Visits.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"
#include "store/Remains.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "ui/MainForm.h"
#include "ui/Video.h"
#include "ui/Widgets.h"
#include "ui/frame/SceneManager.h"

using std::size_t;
using std::string;
namespace fs = std::filesystem;

// --- what something brings ---

using Profile = std::map<string, string>;

// Worked out anew at each call, because the constructor and the destructor change the writable
// folder.
static string file() { return eng::Files::writable() + "saved.db"; }

// Numbers become decimal text, so that two saves can be compared as plain maps of strings.
static Profile saved() {
    Profile values;
    eng::eachSoundRow(file(), [&](std::string_view key, const eng::SavedCell& cell) {
        values[string(key)] = cell.kind == eng::SavedCell::text ? string(cell.words) : std::to_string(cell.number);
    });
    // What each video counts for, on the day on which it ends; the shop's offers, which the clock draws; and what the
    // game remembers of orders and of the clock.
    std::erase_if(values, [](const auto& value) {
        // These are beginnings of keys: a key that goes on after one of them is left out as well.
        const char* others[] = {"DataSave_JingJi",    DataSave_LastSaveJingJiTime,
                                "DataSave_RenWu",     "DataSave_Achive",
                                "DataSave_ShopCheep", DataSave_ShopVideoSeedRefreshTime,
                                OrderedItems,         LastBuyItemId,
                                DeliveredItemIds,     SettledReceipts,
                                DataSave_TimeSeen};
        return std::ranges::any_of(others, [&](const char* other) { return value.first.starts_with(other); });
    });
    return values;
}

// Counts every number in `without` as minus and in `with` as plus, by key and place. "1_0_9_99"
// against "1_0_12_99" leaves only "key 2" with 3. A key that stands in one save alone counts from
// zero.
static Gain gain(const Profile& without, const Profile& with) {
    // A whole moment shrinks to a single 1: "2021:2:5:23:50:0+3600+1045" is read as 1, 3600 and
    // 1045. So a later time in place of an earlier one is no gain, while a time where there was
    // none gains 1.
    static const std::regex moment("20\\d\\d([:_-]\\d+){5}"), number("-?\\d+");
    Gain gained;
    for (const auto& [profile, sign] : {std::pair{&without, -1}, {&with, 1}})
        for (const auto& [key, value] : *profile) {
            const string text = std::regex_replace(value, moment, "1");
            int place = 0;
            for (std::sregex_iterator it(text.begin(), text.end(), number), end; it != end; ++it)
                gained[key + " " + std::to_string(place++)] += sign * std::atoi(it->str().c_str());
        }
    std::erase_if(gained, [](const auto& one) { return one.second == 0; });
    return gained;
}

// --- the players ---

/// Both have seen the rules of everything. One has enough to draw and to win, the other one has used up what is free.
static const struct {
    // The clock at the start of each life, ten minutes before midnight for both.
    eng::DateTime day;
    // Script lines, run once in the constructor; later lives find their effect in the copied save.
    const char* saved;
} players[] = {
    {{2021, 5, 1, 23, 50, 0},
     "set DataSave_PlayerLevel int 12\nset DataSave_PlayerJBNum int 900000\nset DataSave_PlayerZSHNum int 9000\n"
     "set DataSave_EventTouZiNum int 99\nset DataSave_TokenNum int 99\nset DataSave_DW2021EventDate text 1_0_9_99\n"
     "set DataSave_DW2021XXLDate text 1_99_3\nset DataSave_XRJ2021XuYuanEventDate text 99_0_1\n"
     "set DataSave_XRJ2021MiniGameDate text 9000_99_99_99\nset DataSave_ShiYi2021ShouWeiData text 1_99\n"
     "set DataSave_ShiYi2021TianMiDate text 1_1_99\nset DataSave_PeiYuCaiLiaoNum text 99:99:99:99\n"
     "set DataSave_KeyBoxDate text 99\nset DataSave_SignLastTime text 2021:5:1:9:0:0"},
    {{2021, 2, 5, 23, 50, 0},
     "set DataSave_SignLastTime text 2021:2:5:9:0:0\nset DataSave_LuckyLastFreeTime text 2021:2:5:9:0:0\n"
     "set DataSave_LuckyLastFreeState int 0\nset DataSave_PlayerJBNum int 1000\n"
     "set DataSave_LandPlantId_1001 int 1027\nset DataSave_LandPlantState_1001 int 4\n"
     "set DataSave_LandPlantGetReward_1001 bool true\nset DataSave_LandPlantStartTime_1001 text 2021:2:5:23:50:0\n"
     "set DataSave_LandPlantId_1002 int 1027\nset DataSave_LandPlantState_1002 int 5\n"
     "set DataSave_LandPlantGetReward_1002 bool true\n"
     "set DataSave_PeiYuLastTicketTime text 2021:2:5:23:50:0\n"
     "set DataSave_PeiYuLastGrowState text 2021:2:5:23:50:0+3600+1045\n"
     "set DataSave_SucPlantSeedCount1 text 1001_4,1002_4\n"
     "set DataSave_SD2021HLSRewardItemIds text 13601_13602_1_13603_13604_2\n"
     "set DataSave_EventRenWuRenWuDate text 2_2_2_2_0_0_0_0_1_1_1_1_2021_2_5_9_0_0\n"
     "set DataSave_XRJ2021MiniGameDate text 50_0_0_0_0_0_0_0_0_0_0_0_0_0_0_2021_2_5_9_0_0\n"
     "set DataSave_WuYi2021WXMJDate text 1,0,1,110,0,0,0,0,0,0,0,0,0,0"},
};
static constexpr int playerCount = std::size(players);

// --- lives ---

static string saveOf(int player) { return eng::Files::writable() + "player" + std::to_string(player); }

// `home_` has taken the old writable folder before this body runs, so it must stay a member
// initializer. The folder has to be changed before the first `restart`, which deletes the save it
// finds there.
Trials::Trials(Game& game, const Service& service) : game_(game), service_(service) {
    eng::Files::setWritable(playground::inMemory(home_));
    Edition::springFestival = true;
    const bool sells = service.ask == string("purchaseItem");
    say(string("host getAgreePrivacyPolicy true\nhost ") + service.ask + " never\nhost canPayEstimate " +
        (sells ? "true\nhost getPayAmount 99" : "false"));
    // No copy exists yet on this pass, so `restart` launches without a save. What is copied at the
    // end of the pass is where every later life of this player begins.
    for (int player = 0; player < playerCount; ++player) {
        restart(player);
        for (const char* done :
             {"DataSave_XinShouYinDaoHaveDone", "DataSave_HeChengInfoShowState", "DataSave_HaveShareOnce",
              "HaveGetSharePicReward", "DataSave_HaveShowWuXing", "haveShowVideoReduceTimeGuide"})
            eng::Store::setBool(done, true);
        say(players[player].saved);
        // Only saved.db itself is copied, without a -wal beside it, so all that was set has to
        // have reached that file first.
        eng::Store::settle();
        fs::copy_file(file(), saveOf(player));
    }
}

// The order matters: `remove_all` asks for the writable folder, so setting `home_` back first
// would delete the player's real folder.
Trials::~Trials() {
    eng::Store::close();
    fs::remove_all(eng::Files::writable());
    eng::Files::setWritable(home_);
}

/// As if the program had begun anew, only quicker: no video is on its way.
void Trials::restart(int player) {
    // Clears the videos of the last life until `ended` has no more to report, before the scene and
    // the store go.
    Video::forgetWhoWaits();
    while (Video::ended(false, "")) continue;
    eng::Director::end();
    eng::Store::close();
    // SQLite's -wal and -shm belong to the old database and must not lie beside the fresh copy.
    // `copy_file` also fails when its target exists. Removing a file that is not there does no
    // harm.
    for (const char* part : {"", "-wal", "-shm", ".copy"}) fs::remove(file() + part);
    // Lies outside the database, so it would otherwise pass from one life into the next.
    fs::remove(eng::Files::writable() + "receipts.txt");
    if (fs::exists(saveOf(player))) fs::copy_file(saveOf(player), file());
    // Clock and seed are set before the launch, so that whatever the launch reads or draws is the
    // same in each life.
    eng::Clock::set(players[player].day);
    std::srand(1);
    eng::Store::open(file());
    eng::Application::current()->launch();
}

static size_t windowCount() { return eng::Application::current()->openWindows().size(); }

// Notes how many windows an empty room has, which "uncover" in `say` counts from; call it before
// any lines that use that word.
void Trials::begin(int player) {
    restart(player);
    enter();
    room_ = windowCount();
}

static void closeAll() {
    if (const MainForm* room = MainForm::current())
        for (eng::Node* layer : {room->getSecondBaseNode(), room->getThirdBaseNode()}) layer->removeAllChildren();
}

void Trials::enter() { Visits::walkIn(game_); }

// Plays all lines even after one has failed. The result tells only of lines handed to the script;
// what the words handled here run inside is not counted. `ends` decides between the two ends of
// "perhaps", and whether "late" and "owned" report anything.
bool Trials::say(const string& lines, bool ends) {
    std::istringstream all(lines);
    bool fine = true;
    for (string line; std::getline(all, line);) {
        // Keeps the space in front: "done 12" gives " 12", ready to be appended to the report. A
        // line without a space gives an empty tag.
        const string tag = line.substr(std::min(line.size(), line.find(' ')));
        // Seeds anew before each report, so what is drawn from there on does not depend on what
        // was drawn earlier in the life.
        const auto report = [&](const string& call) { say("seed 5\nhost-call " + call + "\nwait 1"); };
        if (line.starts_with("done")) {
            report(service_.answer + string(" 0") + tag);
        } else if (line.starts_with("perhaps")) {
            report(service_.answer + string(ends ? " 0" : " 1") + tag);
        } else if (line == "late") {
            if (ends) report("purchaseLouDan");
        } else if (line.starts_with("owned")) {
            if (ends) report("checkItemComplete 0" + tag);
        } else if (line == "uncover") {  // the window from what came up with it
            // Goes back until one window is left above the room: with `room_` 1 and three windows
            // open, that is once. The limit of three ends it when a window does not close.
            for (int i = 0; i < 3 && windowCount() > room_ + 1; ++i) say("back\nwait 1");
        } else if (line == "close") {
            closeAll();
        } else if (line == "title") {
            SceneManager::get().curSceneId = ESceneID::none;
            SceneManager::get().onStatusChanged(ESceneID::home);
            say("wait 1");
        } else if (line == "next life") {  // in the same process
            // Unlike `restart`, this leaves the store, its file, the clock and the seed as they
            // are.
            eng::Director::end();
            eng::Application::current()->launch();
            enter();
        } else if (line == "killed") {
            Visits::kill();
            enter();
        } else {
            fine &= Script::execute(game_, line).empty();
        }
    }
    return fine;
}

// Plays the lines in two lives that differ only in `ends`, then subtracts. What the way there
// costs or brings is the same in both and cancels out, so only what the end brings remains.
Gain Trials::gainOf(int player, const string& lines) {
    Profile ends[2];
    for (const bool ended : {false, true}) {
        begin(player);
        say(lines, ended);
        ends[ended] = saved();
    }
    return gain(ends[false], ends[true]);
}

// The lines are played before the recording starts, so only the commits of the report are
// returned.
std::vector<string> Trials::commitsOf(int player, const string& lines, const string& report) {
    begin(player);
    say(lines);
    return Moments::commitsOf([&] { say(report); });
}

// Takes the seen texts of the room's two upper layers, one to a line. The lines must end in a
// room. Only the digits of a countdown are cut out; the words around them stay.
string Trials::textsAfter(int player, const string& lines) {
    static const std::regex countdown("\\d+:\\d\\d(:\\d\\d)?");
    begin(player);
    say(lines);
    string all;
    const MainForm* room = MainForm::current();
    for (eng::Node* layer : {room->getSecondBaseNode(), room->getThirdBaseNode()})
        layer->eachFromTop([&](eng::Node* node) {
            const auto* text = dynamic_cast<eng::Text*>(node);
            if (text && text->seen()) all += std::regex_replace(text->text(), countdown, "") + "\n";
        });
    return all;
}

int Trials::asked(int player, const string& lines) {
    begin(player);
    // Empties the list of calls, so that those made while walking in are not counted.
    game_.host().takeCalls();
    say(lines);
    std::istringstream calls(game_.host().takeCalls());
    int count = 0;
    for (string call; std::getline(calls, call);) count += call.starts_with(service_.ask);
    return count;
}

// --- where something is offered ---

/// What is seen, and what it says in a sentence: neither which garment nor how many.
static string looks() {
    // In bytes: a text of 25 is left out, one of 26 counts. As the names form a set, neither their
    // order nor how often one appears changes the result.
    constexpr size_t sentence = 25;
    std::set<string> names;
    eng::Director::running()->eachFromTop([&](eng::Node* node) {
        if (!node->seen()) return;
        names.insert(node->name());
        const auto* text = dynamic_cast<eng::Text*>(node);
        if (text && text->text().size() > sentence) names.insert(text->text());
    });
    string all;
    for (const string& name : names) all += name + " ";
    return all;
}

std::vector<Offer> Trials::offers() {
    const string garden = "tap Btn_land\nwait 10\n";  // a gift box comes by
    for (int player = 0; player < playerCount; ++player) {
        look(player, "", true);
        look(player, garden, true);
        look(player, garden + "tap Btn_over\nwait 1\nseed 4\ntap btn_call_jb\nwait 4\n", false);
        look(player, "open HeChengForm\nwait 1\nuncover\ntap item_1/Image_bg\ntap item_2/Image_bg\n", false);
        for (const string& window : RandomPlay::windows()) {
            std::vector<string> pages = RandomPlay::argumentsOf(window);
            for (const char* more : {"3", "4"}) pages.emplace_back(more);
            bool only = false;  // looked, and tapped nothing since this life began
            // `only` hands the result of one page to the next: while nothing was tapped, the life
            // is reused, which saves a restart for each page.
            for (const string& page : pages)
                only = look(player, "open " + window + " " + page + "\nwait 1\nuncover\n", true, only);
        }
    }
    // `look` appends to `further_` while this loop runs, so it goes by index and takes a copy of
    // the entry; a reference could be left dangling when the vector grows.
    for (size_t i = 0; i < further_.size(); ++i) {
        const auto [player, way] = further_[i];
        look(player, way, false);
    }
    return offers_;
}

/// Taps all that can be tapped there. `deeper`: what comes of it is looked at later. True when there was nothing new:
/// then the next page may be looked for in the same life, `goesOn`.
bool Trials::look(int player, const string& way, bool deeper, bool goesOn) {
    // The quick check: if this page looks like one already seen, no new life is needed. Otherwise
    // the work starts over from a clean one.
    if (goesOn) {
        closeAll();
        if (say(way) && seen_.contains(looks())) return true;
    }
    begin(player);
    const std::vector<eng::Vec2> room = RandomPlay::places();
    if (!say(way)) return false;
    const string before = looks();
    // `seen_` is shared by both players and all ways, so a screen that looks the same is tapped
    // through only once, for whoever came first.
    if (!seen_.insert(before).second) return true;
    std::vector<eng::Vec2> places = RandomPlay::places();
    if (way.starts_with("open"))  // the room's own buttons beside it are tapped there
        std::erase_if(places, [&](eng::Vec2 at) { return std::ranges::count(room, at) > 0; });
    constexpr size_t most = 40;
    // Keeps the last 40 places: of 55 the first 15 go, of 12 none.
    places.erase(places.begin(), places.end() - static_cast<std::ptrdiff_t>(std::min(most, places.size())));
    Profile was = saved();
    bool changed = false;
    for (const eng::Vec2 at : places) {
        // A tap that changed nothing leaves the life fit for the next one; after any other, the
        // way is walked again from the start.
        if (changed) {
            begin(player);
            say(way);
            was = saved();
        }
        game_.host().takeCalls();
        const string tap = "tap " + RandomPlay::written(at) + "\n", word = service_.ask + string(" \"");
        say(tap + "wait 0.1");
        string calls = game_.host().takeCalls();
        if (calls.find(word) != calls.npos) {  // once more from the start: an earlier tap may have turned a page
            begin(player);
            say(way);
            game_.host().takeCalls();
            say(tap + "wait 0.1");
            calls = game_.host().takeCalls();
        }
        // The tag is what stands between the quotes after the method's name. When the repeated tap
        // no longer asks, nothing is noted, since way and tap alone would not lead there.
        if (const size_t call = calls.find(word); call != calls.npos) {
            const size_t tag = call + word.size();
            const Offer offer{player, way, tap, calls.substr(tag, calls.find('"', tag) - tag),
                              way + tap + "wait " + std::to_string(service_.patience) + "\n"};
            // Set even when the offer is then skipped, because a request is now open in this life.
            changed = true;
            // At most three offers are kept for one tag, over all players and ways.
            if (std::ranges::count(offers_, offer.tag, &Offer::tag) > 2) continue;
            offers_.push_back(offer);
            // What comes after the end is looked at later whatever `deeper` says.
            further_.emplace_back(player, way + tap + offer.done() + "wait 4\n");
            continue;
        }
        say("wait 0.5");  // a page that turns
        // A change in the save alone also calls for a new life, even if the screen looks the same.
        changed = looks() != before || saved() != was;
        if (!changed || !deeper) continue;
        say("wait 4");
        // Looks once more after the wait, so that something which only flashed up is not followed,
        // nor a tap that left the room.
        if (MainForm::current() && looks() != before) further_.emplace_back(player, way + tap + "wait 4\n");
    }
    // This life may have been tapped in, so the next page must not go on in it.
    return false;
}
