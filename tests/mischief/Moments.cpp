/*
 * Plays windows through script lines and asks what an unlucky moment does to them: a kill between
 * two commits, a window left early, midnight or a delivery while it is open, a finger that is down
 * as it changes, a restart. Each check starts from a cleared room, then compares saved rows,
 * payments, or the lines that shown draws from the visible nodes. Commits are seen through a hook
 * that SQLite gives to new connections, so watchCommits has to run before the store opens its
 * file. Where from and every are asked for, several runs can share the windows between them.
 */
#include "mischief/Moments.h"

#include <sqlite3.h>

#include <algorithm>
#include <cstdio>
#include <map>
#include <regex>
#include <set>
#include <string>
#include <vector>

#include "basics/GameTime.h"
#include "data/GardenTables.h"
#include "data/PurchaseId.h"
#include "data/SaveKeys.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "mischief/RandomPlay.h"
#include "mischief/Visits.h"
#include "player/Player.h"
#include "shop/Orders.h"
#include "store/Files.h"
#include "store/Remains.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/UIManager.h"
#include "ui/Widgets.h"

using std::string;

// An empty answer is taken throughout as "every line could be done"; any words in it are the
// reason why not, and the callers then give up the window or the page.
static string say(Game& game, const string& lines) { return Script::execute(game, lines); }

// Takes the windows out of both layers at once, without the back key and whatever it would do.
// There must be a current room, so walkIn comes first in begin.
static void closeAll() {
    for (eng::Node* layer : {MainForm::current()->getSecondBaseNode(), MainForm::current()->getThirdBaseNode()})
        layer->removeAllChildren();
}

/// Back in a room, with nothing open.
static void begin(Game& game) {
    Visits::walkIn(game);
    closeAll();
}

// Adds 3 and 4 to the arguments that RandomPlay knows. A window that gets the same page twice
// costs little in tapEverything, which skips a place already tapped there.
static std::vector<string> pagesOf(const string& window) {
    std::vector<string> pages = RandomPlay::argumentsOf(window);
    for (const char* more : {"3", "4"}) pages.emplace_back(more);
    return pages;
}

// --- taps ---

static std::map<string, string> file() {
    // Reads the rows of saved.db itself, so that what the store has not yet written is missing
    // here; unsaved rests on this. Words and number are joined into one string, so a change in
    // either shows.
    std::map<string, string> values;
    eng::eachSoundRow(eng::Files::writable() + "saved.db", [&](std::string_view key, const eng::SavedCell& cell) {
        values[string(key)] = string(cell.words) + std::to_string(cell.number);
    });
    return values;
}

static std::map<string, string> savedNow() {
    std::map<string, string> values = file();
    const string playedTenMinutes = savedKey(DataSave_XinShouRenWuItemState_, Player::playTenMinutes);
    // What the clock counts, and what only says that a window was seen.
    std::erase_if(values, [&](const auto& value) {
        // The H is left out of "aveShow" so that it is found in either spelling, HaveShow or
        // haveShow: DataSave_JingJiInfoHaveShow is dropped by it.
        return value.first.starts_with("DataSave_OnLine") || value.first == DataSave_EventRenWuRenWuDate ||
               value.first == DataSave_WuYi2021WXMJDate || value.first == playedTenMinutes ||
               value.first == DataSave_TimeSeen || value.first.starts_with("DataSave_Shop") ||
               value.first.find("aveShow") != string::npos || value.first.starts_with("FireBase");
    });
    return values;
}

// Set again before each window or page, because earlier taps spend what they find. A button that
// is refused for want of coins saves nothing, and then there would be nothing to check behind it.
const char* const Moments::rich =
    "set DataSave_PlayerJBNum int 900000\nset DataSave_PlayerZSHNum int 9000\nset DataSave_EventTouZiNum int 99\n"
    "set DataSave_TokenNum int 99\nset DataSave_DW2021EventDate text 1_0_9_99\nset DataSave_DW2021XXLDate text 1_99_3\n"
    "set DataSave_XRJ2021XuYuanEventDate text 99_0_1\nset DataSave_XRJ2021MiniGameDate text 9000_99_99_99\n"
    "set DataSave_ShiYi2021ShouWeiData text 1_99\nset DataSave_ShiYi2021TianMiDate text 1_1_99\n"
    "set DataSave_SucPlantSeedCount1 text 1001_99,1002_99,\nset DataSave_PeiYuCaiLiaoNum text 99:99:99:99\n"
    "set DataSave_SignLastTime text 0\nset DataSave_KeyBoxDate text 99\n"
    "set DataSave_HaveShareOnce bool true\nset HaveGetSharePicReward bool true";

/// A window, and what was tapped in it so far.
using Way = std::vector<string>;

// Opens the way from the beginning and answers where one can tap at its end. An answer without
// places means that a step was refused, or that there is nothing to tap; callers treat both alike.
// The order is turned round before the cut: of 40 places the last 25 are kept, the very last one
// first.
static std::vector<eng::Vec2> go(Game& game, const Way& way) {
    begin(game);
    for (std::size_t i = 0; i < way.size(); ++i)
        if (!say(game, way[i] + "\nwait 1").empty()) return {};
    std::vector<eng::Vec2> places = RandomPlay::places();
    std::ranges::reverse(places);
    if (places.size() > 25) places.resize(25);
    return places;
}

/// A video that was asked for is seen to its end.
static void touch(Game& game, const string& how) {
    // Takes away what was asked for earlier, so that only a video asked for by this tap is
    // answered.
    game.host().takeCalls();
    say(game, how + "\nwait 0.1");
    if (game.host().takeCalls().find("playRewardAd") != string::npos)
        say(game, "host-call finishWatchView 0 x\nwait 0.2");
}

/// What was saved before each commit of the tap that is under way.
static std::vector<std::map<string, string>> commits;
// True only while commitsOf plays. Commits made by the walking in, opening and setting between two
// taps leave no snapshot.
static bool watching = false;

// SQLite calls the registered function for each connection opened from then on, and that one sets
// the commit hook. The hook runs before the commit is done, so savedNow still finds the state
// before it. It must answer 0: anything else would turn the commit into a rollback. Neither lambda
// may capture anything, since SQLite takes plain function pointers; this is why commits and
// watching are static.
void Moments::watchCommits() {
    const auto watch = [](sqlite3* file, const char**, const sqlite3_api_routines*) {
        const auto commit = [](void*) {
            if (watching) commits.push_back(savedNow());
            return 0;
        };
        sqlite3_commit_hook(file, commit, nullptr);
        return SQLITE_OK;
    };
    sqlite3_auto_extension(reinterpret_cast<void (*)()>(+watch));
}

/// What is new or another, as "key=value (before)".
static string difference(const std::map<string, string>& before, const std::map<string, string>& after) {
    // From a=1 to a=2 and b=3 this tells " a=2 (1) b=3 ()". A key that has vanished isn't told, as
    // only the later state is walked through.
    string all;
    for (const auto& [key, value] : after)
        if (const auto was = before.find(key); was == before.end() || was->second != value)
            all += " " + key + "=" + value + " (" + (was == before.end() ? "" : was->second) + ")";
    return all;
}

// What flush adds to the file had been in memory only, and a kill just before would have lost it.
// DataSave_TimeSeen gets its earlier value back, or is taken out if there was none, so that it
// never counts as unsaved.
string Moments::unsaved() {
    const auto before = file();
    eng::Store::flush();
    auto after = file();
    eng::Store::settle();  // the next look finds a short log
    if (const auto was = before.find(DataSave_TimeSeen); was != before.end())
        after[DataSave_TimeSeen] = was->second;
    else
        after.erase(DataSave_TimeSeen);
    return difference(before, after);
}

// Answers what each commit changed while play ran. Snapshots are taken before every commit and
// once at the end, so two commits give three, A, B and C, and the steps are A to B and B to C.
// Without a commit there is one snapshot and no step. A commit that touched only keys left out by
// savedNow is dropped, as its difference is empty.
std::vector<string> Moments::commitsOf(const std::function<void()>& play) {
    commits.clear();
    eng::Store::settle();  // a short log is soon read
    watching = true;
    play();
    watching = false;
    // The hook sees only what was before a commit; without this last look the final commit would
    // have no state after it. It also is what torn compares with ten seconds later.
    commits.push_back(savedNow());
    std::vector<string> steps;
    for (std::size_t i = 1; i < commits.size(); ++i)
        if (const string step = difference(commits[i - 1], commits[i]); !step.empty()) steps.push_back(step);
    return steps;
}

/// Taps or drags, and says what a kill on the way would have torn apart, or leaving within ten seconds refused.
static string torn(Game& game, const string& how, bool& brings) {
    // More than one step is a fault, because a kill between them would keep one and lose the
    // other. A change that comes only in the ten seconds afterwards is one as well. That second
    // look is left out if the tap led into another room, where other things are saved. brings
    // tells whether the tap itself saved something.
    const MainForm* room = MainForm::current();
    const std::vector<string> steps = Moments::commitsOf([&] { touch(game, how); });
    brings = !steps.empty();
    string fault;
    if (steps.size() > 1)
        for (const string& step : steps) fault += "\n    a commit:" + step;
    say(game, "wait 10");
    const bool fights = UIManager::findForm(WINDOW_ID::WuYi_WXMJ_2021Form);  // a booster goes on tapping by itself
    if (MainForm::current() != room || fights) return fault;
    const string later = difference(commits.back(), savedNow());
    return later.empty() ? fault : fault + "\n    later:" + later;
}

/// The garden's own: a plot in each of its states, and what is done to it there.
static int touchPlots(Game& game) {
    // Writes every value of the plot, so that nothing is left over from the case before; a seed of
    // 0 makes it empty. Both troubles are set to 0 first, and the line for the wanted one comes
    // last and wins.
    const auto plot = [](int seed, int stage, bool paid, const char* trouble = "") {
        const auto line = [](const char* key, const string& value) {
            return "set " + savedKey(key, 1001) + " " + value + "\n";
        };
        return line(DataSave_LandPlantId_, "int " + std::to_string(seed)) + line(DataSave_LandBianYiId_, "int 0") +
               line(DataSave_LandPlantState_, "int " + std::to_string(stage)) +
               line(DataSave_LandPlantGetReward_, paid ? "bool true" : "bool false") +
               line(DataSave_LandPlantStartTime_, "text ") + line(DataSave_LandCaoState_, "int 0") +
               line(DataSave_LandChongState_, "int 0") + (*trouble ? line(trouble, "int 1") : "");
    };
    const auto drag = [](const string& what, const string& to) {
        return "press " + what + "/Image_icon\nmove 212,140\nmove " + to + "\nrelease";
    };
    // The potions are reached from the page with the seeds, so tools begins with the same taps as
    // seeds and goes one further.
    const string seeds = "tap Btn_plant\nwait 1", tools = seeds + "\ntap Image_yaoji1\nwait 1", itsPlace = "200,738";
    const struct {
        string saved, before, how;
    } all[] = {
        {plot(0, 1, true), seeds, drag("LandSeedShowItem#2", itsPlace)},
        {plot(1001, 1, true), "", "tap Btn_water#1"},
        {plot(1001, 2, false), "", "tap Btn_jb#1"},
        {plot(1001, 5, false), "", "tap Btn_jb#1"},
        {plot(1040, 5, true), "", "tap Btn_over#1"},
        {plot(1050, 5, true), "", "tap Btn_over#1"},
        {plot(1001, 2, false, DataSave_LandCaoState_), tools, drag("LandYaoShuiShowItem#1", itsPlace)},
        {plot(1001, 2, false, DataSave_LandChongState_), tools, drag("LandYaoShuiShowItem#2", itsPlace)},
        {plot(1001, 2, false), tools, drag("LandYaoShuiShowItem#3", itsPlace)},
        // The newcomer's first rose ends her guide.
        {"set DataSave_XinShouYinDaoHaveDone bool false\nset DataSave_PlayerLevel int 1\n" + plot(0, 1, true), seeds,
         drag("LandSeedShowItem#2", "200,590")},
    };
    int faults = 0;
    for (const auto& [saved, before, how] : all) {
        begin(game);
        string roses;  // alone, so that they are the first: earlier taps may have bought others
        for (const auto& [seed, row] : Player::get().getSeedDataList().rows())
            roses += "set " + savedKey(DataSave_HaveSeedNum_, seed) + (seed == 1001 ? " int 9\n" : " int 0\n");
        say(game, saved + roses +
                      "set DataSave_YaoShuiNum_1001 int 5\n"
                      "set DataSave_YaoShuiNum_1002 int 5\nset DataSave_YaoShuiNum_1003 int 5\n"
                      "wait 1\nback\nwait 1\nback\nwait 8\ntap 320,170\nwait 8");
        // While isYinDaoRunning says yes, the layers are left alone and a tap is made instead;
        // otherwise whatever lies open is simply removed.
        const auto clear = [&game] {
            Player::get().isYinDaoRunning() ? void(say(game, "tap 320,480\nwait 1")) : closeAll();
        };
        clear();
        say(game, "tap Btn_land\nwait 7");
        clear();
        say(game, before);
        bool brings = false;
        const string fault = torn(game, how, brings);
        // Each case is chosen to save something. One that does nothing is a fault, too, for
        // otherwise a drag that misses its plot would look like a good result.
        if (brings && fault.empty()) continue;
        std::fprintf(stderr, "in the garden, %s:%s\n", how.c_str(), brings ? fault.c_str() : " does nothing");
        ++faults;
    }
    return faults;
}

// Taps each place of each page, then goes one window deeper: a tap that uncovers new places is
// added to ways as a way of its own. Places and faults already seen are told once. Answers the
// number of faults; the garden's plots belong to the run with from 0, so that runs sharing the
// windows do them only once.
int Moments::tapEverything(Game& game, int from, int every) {
    // The host never answers a video by itself, so touch alone decides when it has been watched,
    // and this falls within the commits of that tap.
    Visits::enter(game, "host canPayEstimate false\nhost playRewardAd never");
    // Some want a choice before.
    const std::map<string, string> before = {{"HeChengForm", "tap item_1/Image_bg\ntap item_1/Image_bg"}};
    int faults = 0, taps = 0;
    std::set<string> seen;  // what was tapped, and what was found
    const std::vector<string> windows = RandomPlay::windows();
    for (std::size_t number = static_cast<std::size_t>(from); number < windows.size();
         number += static_cast<std::size_t>(every)) {
        const string& window = windows[number];
        std::vector<Way> ways;
        for (const string& page : pagesOf(window)) {
            ways.push_back({"open " + window + " " + page});
            if (const auto choice = before.find(window); choice != before.end()) ways.back().push_back(choice->second);
        }
        const std::size_t pages = ways.size();
        for (std::size_t i = 0; i < ways.size(); ++i) {
            // A copy, not a reference: push_back further down may move the whole list while this
            // way is still in use.
            const Way way = ways[i];
            say(game, rich);
            const std::vector<eng::Vec2> places = go(game, way);
            for (const eng::Vec2 place : places) {
                const string at = RandomPlay::written(place);
                if (!seen.insert(window + (i < pages ? "" : way.back()) + at).second)
                    continue;  // another page has it, too
                // What brings something is drawn, perhaps: it has more ends than one.
                constexpr int kEnds = 3;
                bool brings = true;
                // Draws with the seeds 1, 2 and 3, each from a freshly opened window, but stops as
                // soon as a tap saves nothing.
                for (int end = 0; brings && end < kEnds; ++end) {
                    if (go(game, way).empty()) break;
                    say(game, "seed " + std::to_string(end + 1));
                    const string fault = torn(game, "tap " + at, brings);
                    ++taps;
                    // Faults are told apart by window and text up to the first "=", which holds
                    // the first key that changed. Ten buttons that tear the same key apart are
                    // thus one fault, whatever the amounts.
                    if (fault.empty() || !seen.insert(window + fault.substr(0, fault.find('='))).second) continue;
                    std::fprintf(stderr, "%s, tap %s:%s\n", way.front().c_str(), at.c_str(), fault.c_str());
                    if (i >= pages) std::fprintf(stderr, "    after %s\n", way.back().c_str());
                    ++faults;
                }
                // What opened above it.
                if (i >= pages || go(game, way).empty()) continue;
                const MainForm* room = MainForm::current();
                touch(game, "tap " + at);
                say(game, "wait 1");
                if (MainForm::current() != room) continue;
                const std::vector<eng::Vec2> more = RandomPlay::places();
                // A place that wasn't on the page before means that something new lies there. If
                // all places were known, the tap changed nothing worth a second visit.
                if (std::ranges::any_of(more, [&](eng::Vec2 one) { return std::ranges::count(places, one) == 0; })) {
                    ways.push_back(way);
                    ways.back().push_back("tap " + at);
                }
            }
        }
    }
    std::fprintf(stderr, "%d taps\n", taps);
    return faults + (from == 0 ? touchPlots(game) : 0);
}

// Presses back at many moments after each tap that sets something going. Nothing is compared here:
// the game has to live through it, and the answer is 1 only if no tap was ever left, which would
// make the whole run empty.
int Moments::leaveEverywhere(Game& game, int from, int every) {
    Visits::enter(game);
    std::set<string> tapped;
    int times = 0;
    const std::vector<string> windows = RandomPlay::windows();
    for (std::size_t number = static_cast<std::size_t>(from); number < windows.size();
         number += static_cast<std::size_t>(every))
        for (const string& page : pagesOf(windows[number])) {
            const Way way{"open " + windows[number] + " " + page};
            say(game, rich);
            for (const eng::Vec2 place : go(game, way)) {
                const string tap = "tap " + RandomPlay::written(place);
                if (!tapped.insert(windows[number] + tap).second || go(game, way).empty()) continue;
                bool brings = false;
                // torn must come first, since it is what sets brings. A tap goes on to the moments
                // if it saved something at once or within the ten seconds after.
                if (torn(game, tap, brings).empty() && !brings) continue;  // nothing began
                // It takes 0.1 s to close, in which all that was to come still comes.
                for (int moment = 0; moment < 50 && !go(game, way).empty(); ++moment, ++times)
                    say(game, "seed 1\n" + tap + "\nwait " + std::to_string(0.09 * moment) + "\nback\nwait 2.5");
            }
        }
    std::fprintf(stderr, "left %d times\n", times);
    return times == 0;
}

// --- a night ---

/// What is seen below this node, line by line; but no countdown.
static void describe(const eng::Node* node, const string& path, std::vector<string>& lines) {
    // Any text with two digits, a colon and two digits in it is kept out, as it differs with each
    // second: "01:12:05" is left out, its node is still listed.
    static const std::regex countdown("\\d\\d:\\d\\d");
    // A hidden node ends the walk, as nothing below it can be seen either.
    if (!node->visible()) return;
    const string name = path + "/" + node->name();
    string line = name;
    if (const auto* text = dynamic_cast<const eng::Text*>(node); text && !std::regex_search(text->text(), countdown))
        line += " \"" + text->text() + "\"";
    if (const auto* button = dynamic_cast<const eng::Button*>(node); button && !button->enabled()) line += " (off)";
    // A node without a name gets no line of its own, but leaves an empty part in the path of its
    // children, as in "/a//b".
    if (!node->name().empty()) lines.push_back(line);
    for (const auto& child : node->children()) describe(child.get(), name, lines);
}

// No lines at all mean that the window isn't open; the callers ask for this before or instead of
// comparing.
static std::vector<string> shown(const string& window) {
    std::vector<string> lines;
    if (const Form* form = UIManager::findForm(windowId(window.c_str()))) describe(form, "", lines);
    std::ranges::sort(lines);  // what can be taken comes first when it opens
    return lines;
}

/// Tells the first line that differs.
static bool same(const std::vector<string>& stayed, const std::vector<string>& opened) {
    if (stayed == opened) return true;
    // One list may be the beginning of the other. Then mismatch stops at the end of the shorter,
    // and an empty line is printed for it.
    const auto [one, other] = std::ranges::mismatch(stayed, opened);
    std::fprintf(stderr, "    %s\n    %s\n", one == stayed.end() ? "" : one->c_str(),
                 other == opened.end() ? "" : other->c_str());
    return false;
}

// Script lines that make the day's gifts and tries look used, dated by the game's clock at the
// moment of this call. The clock therefore has to stand on the wanted day already when it is
// called, not only when the lines are played.
string Moments::usedUp() {
    static const std::regex colon(":0?");
    // Turns colons into underscores and drops one zero behind each: ":05" becomes "_5", ":24"
    // becomes "_24" and ":00" becomes "_0".
    const string at = tov::TovUtils::getcurrTime(), date = "_" + std::regex_replace(at, colon, "_");
    string lines;
    const auto text = [&](const string& key, const string& value) { lines += "set " + key + " text " + value + "\n"; };
    const auto number = [&](const string& key, int value) {
        lines += "set " + key + " int " + std::to_string(value) + "\n";
    };
    for (const char* key :
         {DataSave_SignLastTime, DataSave_RenWuLastOpenData, DataSave_LuckyLastFreeTime, DataSave_NiuDanTokenOpenDay,
          DataSave_SD2021TreeOpenDay, DataSave_EventSeedOpenDay_CJ2021, DataSave_EventSignLastSignData_CJ2021,
          DataSave_OnLineLastTime, DataSave_LastSaveJingJiTime})
        text(key, at);
    text(savedKey(DataSave_SceneSelOpenDay_, 1007), at);
    number(DataSave_LuckyVideoCount, 20);
    number(DataSave_LuckyLastFreeState, 0);
    number(DataSave_JingJiGetHuaNum, 20);
    number(savedKey(DataSave_TokenBuyCountPerDay_, 1), 1);
    number(savedKey(DataSave_SD2021TreeVideoCount, 1043), 5);
    number(savedKey(DataSave_EventSeedVideoNum_CJ2021_, 1044), 5);
    for (int i = 1; i <= 6; ++i) number(savedKey(DataSave_OnLineRewardState_, i), 1);
    for (int task = 1001; task <= 1010; ++task) number(savedKey(DataSave_RenWuGetState_, task), 2);
    // zeros(3) is "_0_0_0". The records are lists parted by underscores, so a wrong count would
    // shift every part after it, the date included.
    const auto zeros = [](int count) {
        string all;
        for (int i = 0; i < count; ++i) all += "_0";
        return all;
    };
    text(DataSave_KeyBoxDate, "1_3_1_1_1_1_1_1_1_1_1_1_2_3_4_5_6_7_8_9" + date);
    text(DataSave_DW2021XXLDate, "1_0_0_2" + zeros(20) + date);
    text(DataSave_DW2021EventDate, "1_5_3_3" + date);
    text(DataSave_XRJ2021MiniGameDate, "50_0_0_0" + zeros(11) + date);
    text(DataSave_ShiYi2021ShouWeiData, "1_5_2_3_50_2" + zeros(11) + date);
    // Here the date stands in the middle, not at the end as in the other records.
    text(DataSave_WS2021Date, "5_0_2" + date + "_2_1" + zeros(5) + "_1_1_1_1_1_1" + zeros(8) + "_3_1_2_5");
    text(DataSave_EventRenWuRenWuDate, "3_3_3_3_0_0_0_0_5_5_3_1" + date);
    text(DataSave_EventRenWuSignDate, "1_3" + date);
    text(DataSave_EventRenWuGemsDate, "1_1_1_1_1" + date);
    return lines;
}

// Leaves each window open over midnight and compares it with the same window opened anew in the
// morning: both must show the same. The day's gifts are used up before, so that a window which
// misses the new day still shows them as taken.
int Moments::stayOverNight(Game& game) {
    Visits::enter(game,
                  "set DataSave_JingJiInfoHaveShow bool true\nset DataSave_HeChengInfoShowState bool true\n"
                  "host canPayEstimate false");
    int faults = 0;
    // They show what is drawn, or given, when they open.
    const std::set<string> newEachTime = {"GameOpenLiBaoForm", "PlantCallDressForm"};
    // The last night of each season that brings something by the day, so that what ends with it is seen, too.
    for (const char* day : {"2021:3:3", "2021:6:24", "2021:8:15", "2021:10:12", "2022:1:22"})
        for (const string& window : RandomPlay::windows())
            for (const string& page : pagesOf(window)) {
                if (newEachTime.contains(window)) break;
                say(game, string("clock ") + day + ":11:0:0\nwait 2");  // the same day for the game, which saw its end
                begin(game);
                // usedUp is worked out before the line is played, so it is still dated 11 o'clock
                // of this day; only then does the clock jump to ten seconds before midnight.
                say(game, usedUp() + "clock " + day + ":23:59:50");
                const string open = "open " + window + " " + page + "\nwait 3";
                if (!say(game, open).empty()) break;
                const auto evening = shown(window);
                // Opening took 3 seconds, up to 23:59:53; twelve more lead to about five seconds
                // past midnight.
                say(game, "wait 12");
                const auto overNight = shown(window);
                begin(game);
                const string refused = say(game, open);
                const auto morning = shown(window);
                // A window that has closed itself in the night is in order. One that stayed but
                // doesn't open again has an empty morning, differs by that, and is told with the
                // reason.
                if (overNight.empty() || same(overNight, morning)) continue;
                ++faults;
                std::fprintf(stderr, "in %s %s on %s%s%s\n", window.c_str(), page.c_str(), day,
                             refused.empty() ? "" : " doesn't open again: ", refused.c_str());
            }
    return faults;
}

// Buys while a window is open, then opens it once more. Both times the player owns the same, so a
// difference means that the open window didn't follow the purchase.
int Moments::stayWhileGoodsCome(Game& game) {
    // Gems, packs with all kinds of goods, and another suit each time.
    const auto buy = [&game] {
        for (int item : {purchase::gems1, purchase::breedingKit, purchase::botanist, purchase::luckyWardrobe}) {
            if (Orders::place(item)) Orders::purchaseItem(item);
            say(game, "wait 1");
        }
    };
    // They show what is drawn when they open.
    const std::set<string> newEachTime = {"GameOpenLiBaoForm", "PlantCallDressForm", "OnLineForm", "TipRewardForm"};
    int faults = 0;
    for (const string& window : RandomPlay::windows())
        for (const string& page : pagesOf(window)) {
            if (newEachTime.contains(window)) break;
            const string open = "open " + window + " " + page + "\nwait 3\n";
            begin(game);
            if (!say(game, open).empty()) break;
            buy();
            say(game, "wait 2");
            const auto stayed = shown(window);
            begin(game);
            say(game, open);
            const auto opened = shown(window);
            // Without lines on either side there is nothing to compare: the window closed when the
            // goods came, or didn't open a second time.
            if (stayed.empty() || opened.empty() || same(stayed, opened)) continue;
            ++faults;
            std::fprintf(stderr, "in %s %s, open when goods came\n", window.c_str(), page.c_str());
        }
    return faults;
}

// --- a finger, when a window changes by itself ---

/// What a player pays meanwhile, and what the phone is asked for.
static string paid(Game& game, const string& lines) {
    // Takes the name of the call and the rest of its line, so that two purchases of different
    // things are different effects.
    static const std::regex asked("(purchaseItem|playRewardAd)[^\\n]*");
    const int coins = Player::get().getPlayerJb(), gems = Player::get().getPlayerZsh();
    game.host().takeCalls();
    say(game, lines);
    // Only a loss counts: from 500 coins to 450 is "50 coins", from 500 to 600 is "0 coins". A
    // reward that arrives by itself therefore doesn't look like a payment.
    string all = std::to_string(std::max(0, coins - Player::get().getPlayerJb())) + " coins, " +
                 std::to_string(std::max(0, gems - Player::get().getPlayerZsh())) + " gems";
    const string calls = game.host().takeCalls();
    for (std::sregex_iterator it(calls.begin(), calls.end(), asked), end; it != end; ++it) all += ", " + it->str();
    return all;
}

// A button may change under the finger when the half hour or the day ends. Whatever the finger
// does around that moment, it may cost either nothing more than waiting does, or exactly what the
// button promised before.
int Moments::holdEverywhere(Game& game) {
    Visits::enter(game,
                  "set DataSave_JingJiInfoHaveShow bool true\nset DataSave_HeChengInfoShowState bool true\n"
                  "host canPayEstimate false\nhost playRewardAd skipped");
    // Two seconds before it.
    const auto halfPast = [&](const string& open) {
        begin(game);
        constexpr int half = 1800;
        // At 1000 seconds the next half hour is 800 away and the clock goes on by 796. Four
        // seconds are left then, and opening takes two of them.
        const int left = half - static_cast<int>(tov::TovUtils::secondsOf(GameTime::steady()) % half);
        say(game, string(rich) + "\nclock +" + std::to_string(left - 4));
        return say(game, "seed 1\n" + open + "\nwait 2").empty();
    };
    const auto midnight = [&](const string& open) {
        say(game, "clock 2021:6:24:11:0:0\nwait 2");
        begin(game);
        say(game, string(rich) + "\n" + usedUp() + "clock 2021:6:24:23:59:56");
        return say(game, "seed 1\n" + open + "\nwait 2").empty();
    };
    int faults = 0, held = 0;
    const auto hold = [&](const string& window, const string& open, const std::function<bool(const string&)>& come) {
        if (!come(open)) return;
        const auto before = shown(window);
        std::vector<eng::Vec2> places = RandomPlay::places();
        const string nothing = paid(game, "wait 4");
        // If four seconds across the moment leave the window as it was, no button can have
        // changed, and the slow part is spared.
        if (shown(window) == before) return;
        for (const eng::Vec2 place : places) {
            const string at = RandomPlay::written(place);
            come(open);
            // The tap is over a second before the change, so this is the price that the player has
            // read. Each try opens the window anew, at the same moment and with the same seed, for
            // the effects to be comparable.
            const string promised = paid(game, "tap " + at + "\nwait 1");
            const auto tell = [&](const char* what, const string& effect) {
                if (effect == nothing || effect == promised) return;
                std::fprintf(stderr, "%s: a finger on %s that %s pays %s\n    in place of %s\n", open.c_str(),
                             at.c_str(), what, effect.c_str(), promised.c_str());
                ++faults;
            };
            come(open);
            tell("was down when it changed", paid(game, "press " + at + "\nwait 4\nrelease\nwait 1"));
            come(open);
            // Waits in tenths, for up to five seconds, until the change is seen, and taps just
            // after it: the finger of somebody who had aimed at the old button.
            for (int i = 0; i < 50 && shown(window) == before; ++i) say(game, "wait 0.1");
            tell("was on its way when it changed", paid(game, "wait 0.1\ntap " + at + "\nwait 2"));
            ++held;
        }
    };
    for (const string& window : RandomPlay::windows())
        for (const string& page : pagesOf(window)) {
            hold(window, "open " + window + " " + page, halfPast);
            hold(window, "open " + window + " " + page, midnight);
        }
    std::fprintf(stderr, "held %d buttons\n", held);
    // A run in which no window changed has tried nothing, so it counts as a fault.
    return faults + (held == 0);
}

// --- a restart ---

int Moments::startEverywhere(Game& game, int from, int every) {
    // Taps its way through a page, then looks at it before and after a kill. Both looks open it by
    // the same way, so a difference comes from something that was shown but not saved, or is
    // loaded otherwise than it was kept.
    Visits::enter(game);
    // One shows what is drawn when it opens; in the other a booster goes on fighting.
    const std::set<string> newEachTime = {"GameOpenLiBaoForm", "WuYi_WXMJ_2021Form"};
    int faults = 0;
    const std::vector<string> windows = RandomPlay::windows();
    for (std::size_t number = static_cast<std::size_t>(from); number < windows.size();
         number += static_cast<std::size_t>(every))
        for (const string& page : pagesOf(windows[number])) {
            if (newEachTime.contains(windows[number])) break;
            const Way way{"open " + windows[number] + " " + page + "\nwait 3"};
            say(game, rich);
            for (const eng::Vec2 place : go(game, way)) {
                // The places are those of the first opening. The window is opened again for each,
                // since the tap before may have closed it; once it can't be entered any more, what
                // was done so far is enough.
                if (go(game, way).empty()) break;
                touch(game, "tap " + RandomPlay::written(place));
                say(game, "wait 3");
            }
            const auto look = [&] {
                go(game, way);
                return shown(windows[number]);
            };
            const auto before = look();
            Visits::kill();
            const auto after = look();
            if (same(before, after)) continue;
            ++faults;
            std::fprintf(stderr, "in %s %s after a restart\n", windows[number].c_str(), page.c_str());
        }
    return faults;
}
