/*
 * Plays the game at random from a seed, as lines of the script console, and writes each line to a
 * diary before it is executed. The save is either filled by chance or taken over from an earlier
 * run together with the answers still owed to it. Then play draws steps by weight and mixes in
 * taps that nobody can have aimed, noting when one of these asks for a video or a payment or
 * closes what just came. In slow games the phone keeps silent, and listen and answerLate hand in
 * its answers at odd times. At the end comesHome stores what is still owed and looks for the way
 * back to the first scene.
 */
#include "mischief/RandomPlay.h"

#include <algorithm>
#include <iomanip>
#include <map>
#include <set>
#include <sstream>
#include <vector>

#include "data/SaveKeys.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "store/Files.h"
#include "store/Remains.h"
#include "ui/Form.h"
#include "ui/UIManager.h"
#include "ui/WindowId.h"
#include "ui/frame/SceneManager.h"

using eng::Node;
using std::string;
using std::to_string;

RandomPlay::RandomPlay(Game& game, unsigned seed, const string& diary, const string& answers)
    : game_(game), chance_(seed), diary_(diary), answers_(answers) {
    // That the file exists is enough, even when it is empty: the save then belongs to an earlier
    // run and its pockets stay as they are.
    if (std::ifstream earlier(answers); earlier)
        for (string line; std::getline(earlier, line);) owed_.push_back(line);
    else
        fillPockets();
    begin();
}

// Sets, as say needs both sides sorted to compare them.
static std::set<const Form*> openWindows() {
    std::set<const Form*> open;
    for (int id = 0; id < WINDOW_COUNT; ++id)
        if (const Form* form = UIManager::findForm(static_cast<WINDOW_ID>(id)); form && form->isRunning())
            open.insert(form);
    return open;
}

void RandomPlay::say(const string& line) {
    diary_ << line << std::endl;
    const std::set<const Form*> before = openWindows();
    // Taken before the line runs, as a window may come at any time within a long wait. Its age is
    // thus counted from the earliest moment possible, and nobody is blamed for a tap that may have
    // been aimed.
    const double began = eng::Director::time();
    const string why = Script::execute(game_, line);  // what does not work just now is no fault
    if (!why.empty()) diary_ << "# " << why << std::endl;
    // Only a window that wasn't there before sets the time; one that closes leaves it alone.
    if (!std::ranges::includes(before, openWindows())) cameAt_ = began;
}

/// A newcomer, somebody who has played for a while, or somebody who has nearly everything.
void RandomPlay::fillPockets() {
    string all;
    const auto set = [&all](const string& key, const string& value) { all += "set " + key + " " + value + "\n"; };
    const auto number = [&set](const string& key, int value) { set(key, "int " + to_string(value)); };
    const auto yes = [&set](const string& key) { set(key, "bool true"); };
    // 0 leaves the save empty, for a newcomer. 2 gives level 14, 6000 and 800 of the two
    // currencies, about half of the seeds and a third of the garments.
    if (const int wealth = below(4); wealth > 0) {
        yes(DataSave_XinShouYinDaoHaveDone);
        number(DataSave_PlayerLevel, wealth * 7);
        number(DataSave_PlayerJBNum, wealth * 3000);
        number(DataSave_PlayerZSHNum, wealth * 400);
        for (int seed = 1001; seed <= 1050; ++seed)
            if (below(4) < wealth) number(savedKey(DataSave_HaveSeedNum_, seed), below(30));
        for (int suit = 1; suit <= 85; ++suit)
            for (int part = 1; part <= 9; ++part)
                if (below(3) < wealth - 1) yes(savedKey(DataSave_DressGetState_, 10000 + 100 * suit + part));
        const auto text = [&set](const string& key, const string& value) { set(key, "text " + value); };
        for (int group = 1; group <= 3; ++group) {  // harvests to blend
            string held;
            // Group 1 runs from 1001 to 1020, group 2 from 1021 to 1040, group 3 from 1041 to
            // 1060. The text reads like "1001_2,1002_0,", with at most twice the wealth of each.
            for (int seed = 981 + 20 * group; seed <= 1000 + 20 * group; ++seed)
                held += to_string(seed) + "_" + to_string(below(1 + 2 * wealth)) + ",";
            text(savedKey(DataSave_SucPlantSeedCount, group), held);
        }
        text(DataSave_PeiYuCaiLiaoNum, "9:9:9:9");
        for (const char* event : {DataSave_DW2021EventDate, DataSave_DW2021XXLDate, DataSave_XRJ2021XuYuanEventDate,
                                  DataSave_XRJ2021MiniGameDate, DataSave_ShiYi2021ShouWeiData})
            text(event, "9_9_9");
        for (const char* key : {DataSave_PeiYuTicketNum, DataSave_EventTouZiNum, DataSave_TokenNum,
                                DataSave_WuYiTicketNum, "DataSave_YaoShuiNum_1001", "DataSave_YaoShuiNum_1002"})
            number(key, 3 * wealth);
        for (int plot = 1001; plot <= 1008; ++plot) {
            if (wealth > 1) number(savedKey(DataSave_LandUnlockPraNum_, plot), 0);
            // Half of the plots stay empty. The others get a plant whose start lies in a fixed
            // past.
            if (below(2)) continue;
            number(savedKey(DataSave_LandPlantId_, plot), 1001 + below(50));
            number(savedKey(DataSave_LandPlantState_, plot), 1 + below(9));
            text(savedKey(DataSave_LandPlantStartTime_, plot), "2021:1:1:12:0:0");
            number(savedKey(DataSave_LandCaoState_, plot), below(3));
            number(savedKey(DataSave_LandChongState_, plot), below(3));
        }
    }
    say(all);
}

void RandomPlay::begin() {
    say("host getAgreePrivacyPolicy true");
    // In half of the games the host is told never to answer by itself. The answers then come from
    // owed_, which listen fills and answerLate empties.
    if ((slow_ = below(2)))
        for (const char* method : {"playRewardAd", "purchaseItem"}) say(string("host ") + method + " never");
    say("wait 6");
    say("tap 320,170");
    say("wait 6");
}

void RandomPlay::play(int steps) {
    constexpr double seen = 0.4;  // sooner nobody can have aimed at what a window shows
    for (int i = 0; i < steps; ++i) {
        const string line = step();
        // Decided before the line runs, since running it may open a window and move cameAt_. Lines
        // other than taps count as aimed.
        const bool aimed = !line.starts_with("tap") || eng::Director::time() - cameAt_ > seen;
        // Takes away the calls made earlier, so that those found after the line are its own. In a
        // slow game they are still noted as owed.
        listen();
        say(line);
        if (listen() && !aimed) noteUnseen("asked for");
        // One step in eight is followed by one of the two careless ways of tapping.
        if (below(8) == 0) below(2) ? tapBlindly() : tapQuickly();
        answerLate();
        if (below(3) == 0) say("wait " + to_string(below(30) * 0.1f));
    }
}

void RandomPlay::noteUnseen(const char* what) {
    diary_ << "# she " << what << " that without having seen it" << std::endl;
    ++unseen_;
}

/// A tap changes something in its window, and the next one comes down where it did so.
void RandomPlay::tapBlindly() {
    const auto lies = [](eng::Vec2 at) {
        const std::vector<Node*> under = eng::Touches::under(at);
        return under.empty() ? nullptr : under.front();
    };
    say("wait 1");  // what closes just now lies over what she can see already, and a list still comes
    std::vector<std::pair<eng::Vec2, const Node*>> before;
    for (const eng::Vec2 at : places())
        if (const Node* node = lies(at); !dynamic_cast<const Form*>(node)) before.emplace_back(at, node);  // it rests
    // Kept to tell a change within a window from a new window that came over it.
    const std::set<const Form*> windows = openWindows();
    say(tap());
    say("wait 0.4");
    // What the first tap asked for was aimed at, so it is taken out before the second one is
    // judged.
    listen();
    // Only places where another node lies on top now are left. One that kept its node may look
    // different, but isn't counted as changed.
    std::erase_if(before, [&](const auto& place) { return lies(place.first) == place.second; });
    // With other windows open, the place changed because something came or went above it, which is
    // not what is tried here.
    if (before.empty() || openWindows() != windows) return;
    say("tap " + written(one(before).first));
    if (listen()) noteUnseen("asked for");
}

/// As some games ask for it. What comes meanwhile stays until she has seen it.
void RandomPlay::tapQuickly() {
    const string line = tap();
    const Node* scene = eng::Director::running();
    const auto openNow = [] {  // by kind: a second bubble may come over the first
        std::set<WINDOW_ID> kinds;
        for (const Form* form : openWindows()) kinds.insert(form->windowId());
        return kinds;
    };
    const std::set<WINDOW_ID> before = openNow();
    std::set<WINDOW_ID> all = before;
    // The same spot gets five taps, 0.2 seconds apart, wherever the first one led.
    for (int i = 0; i < 5; ++i) {
        say(line);
        say("wait 0.2");
        if (eng::Director::running() != scene) return;
        const std::set<WINDOW_ID> now = openNow();
        // Looks for a kind that was not there at first, was seen after some tap and is gone now.
        // If a window opens at the second tap and is missing after the third, the third closed it
        // unseen. Windows open from the start may close freely.
        if (std::ranges::any_of(all, [&](WINDOW_ID one) { return !before.contains(one) && !now.contains(one); }))
            return noteUnseen("closed");
        all.insert(now.begin(), now.end());
    }
}

/// Whether the phone was asked for a video or a payment.
bool RandomPlay::listen() {
    bool asked = false;
    std::istringstream calls(game_.host().takeCalls());
    for (string line; std::getline(calls, line);) {
        std::istringstream words(line);
        string method, what;
        words >> method >> std::quoted(what);
        if (method != "playRewardAd" && method != "purchaseItem") continue;
        asked = true;
        // Three answers out of four carry 0, the others 1. The number is drawn in quick games too,
        // though only slow ones use it.
        const string how = below(4) ? " 0 " : " 1 ";
        // The answer repeats the name that the game asked with, so that it fits the call even when
        // others come in between.
        if (slow_ && method == "playRewardAd") owed_.push_back("host-call finishWatchView" + how + what);
        if (slow_ && method == "purchaseItem") owed_.push_back("host-call purchaseItemComplete" + how + what);
    }
    return asked;
}

/// After six seconds, after the next tap, some time, or in the next start.
void RandomPlay::answerLate() {
    if (owed_.empty()) return;
    // Three times out of five the oldest answer is given: after six seconds, after another tap or
    // at once. Otherwise it stays owed, and may be so until comesHome writes it down for the next
    // start.
    switch (below(5)) {
        case 0: say("wait 6"); break;
        case 1: say(tap()); break;
        case 2: break;
        default: return;
    }
    const string answer = owed_.front();
    owed_.erase(owed_.begin());
    say(answer);
}

string RandomPlay::step() {
    if (SceneManager::get().curSceneId == ESceneID::home && below(3) == 0) return "tap 320,170";  // into the game
    // Weights out of 100: 60 taps, 8 drags, 6 for single finger moves, 11 windows opened by name,
    // 4 times the back key; the last 11 are pauses, the clock, answers of the host, its reports
    // and spoilt values.
    const int kind = below(100);
    if (kind < 60) return tap();
    if (kind < 68) return "drag " + place() + " " + place() + (below(2) ? "" : " 1");
    if (kind < 70) return below(2) ? "press " + place() : "finger " + to_string(below(3));
    if (kind < 72) return "move " + place();
    if (kind < 74) return "release";
    if (kind < 85) return window();
    if (kind < 89) return "back";
    if (kind < 91) return "pause " + to_string(one(std::vector{0, 1, 5, 60, 4000, 100000}));
    if (kind < 93) return clock();
    if (kind < 96) return answer();
    if (kind < 98) return report();
    return savedValue();
}

// --- fingers ---

static bool seen(const Node* node) {
    while (node && node->visible()) node = node->parent();
    // The walk stops early at a hidden node; past the root, all on the way were visible.
    return !node;
}

/// Nothing below a panel that fills the screen.
std::vector<eng::Vec2> RandomPlay::places() {
    std::vector<eng::Vec2> places;
    const eng::Size screen = eng::Director::windowSize();
    bool covered = !eng::Director::running();
    if (covered) return places;
    eng::Director::running()->eachFromTop([&](Node* node) {
        const eng::Rect box = node->worldBounds();
        const eng::Vec2 at = box.middle();
        // A node counts only if it takes a touch at its own middle, which is where the tap will
        // go.
        if (covered || !seen(node) || !node->takesTouch(at)) return;
        if (at.x > 0 && at.y > 0 && at.x < screen.width && at.y < screen.height) places.push_back(at);
        // The panel itself is still listed, as this is set after it was added. Being the size of
        // the screen is not enough: it must swallow the touch as well.
        covered = node->swallowsTouch() && box.width >= screen.width && box.height >= screen.height;
    });
    // Gathered from the top, but place and comesHome expect the topmost at the end.
    std::ranges::reverse(places);
    return places;
}

string RandomPlay::written(eng::Vec2 at) {
    return to_string(static_cast<int>(at.x)) + "," + to_string(static_cast<int>(at.y));
}

/// Mostly where something can be touched; what is drawn last lies on top and is the likeliest.
string RandomPlay::place() {
    const std::vector<eng::Vec2> places = RandomPlay::places();
    if (places.empty() || below(6) == 0)
        return written({static_cast<float>(below(640)), static_cast<float>(below(960))});
    const int count = static_cast<int>(places.size());
    // Half of the time any place, otherwise one of the top eight. With 20 places that is an index
    // from 12 to 19; with 3 it is any of them.
    return written(places[static_cast<std::size_t>(below(2) ? below(count) : count - 1 - below(std::min(count, 8)))]);
}

string RandomPlay::tap() { return "tap " + place(); }

// --- what else happens to a game ---

std::vector<string> RandomPlay::windows() {
    using W = WINDOW_ID;
    // Those that only the game itself puts up, and the one that lets nobody go before he has said his name.
    static const std::vector<W> notByHand = {W::LoadForm,      W::HomeForm,           W::LandControlForm,
                                             W::LandForm,      W::DressForm,          W::ControlMenuForm,
                                             W::TipMoveUpForm, W::ShapForm,           W::TestPersonSpineLayer,
                                             W::VideoWaitForm, W::DrelkIosShiMingForm};
    std::vector<string> names;
    for (int id = 0; id < WINDOW_COUNT; ++id) {
        const string name = windowName(static_cast<W>(id));
        // Ids without a window of their own are called "none" and can't be opened.
        if (name != "none" && !std::ranges::count(notByHand, static_cast<W>(id))) names.push_back(name);
    }
    return names;
}

std::vector<string> RandomPlay::argumentsOf(const string& window) {
    // Windows about one thing get the number of one that exists; the others a page, or what they take for one.
    static const std::map<string, std::vector<string>> known = {
        {"PlantCallDressForm", {"10101 0", "10305 1", "11207 1", "0 1", "1000 0", "2000 0"}},
        {"LandPlantInfoForm", {"1001", "1003", "1008"}},
        {"UnLockLandInfoForm", {"1005", "1008"}},
        {"BianYiCongradulateForm", {"1001 1002", "1012 1020"}},
        {"TipSuitCompleteForm", {"1001", "1038", "1085"}},
        {"TipSeedFameLvUpForm", {"1001", "1030"}},
        {"TipYaoShuiBuyForm", {"1001", "1002"}},
        {"TipVideoGetYaoShuiForm", {"1003"}},
        {"TipLevelUpForm", {"1 2", "6 7", "29 30"}},
        {"PetGetTipForm", {"1001", "1002"}},
        {"CollectItemInfoForm", {"1 1001", "2 1001", "2 1038"}},
    };
    // A window not listed gets small numbers, of which some may mean nothing to it.
    const auto found = known.find(window);
    return found != known.end() ? found->second : std::vector<string>{"1", "2", "1 1"};
}

string RandomPlay::window() {
    // Those with much to watch, blend, turn and throw come more often.
    static const std::vector<string> busy = {
        "HeChengForm",        "LuckyForm",          "PeiYuCenterForm",     "DW2021EventForm 3",
        "WuYi_XHXL_2021Form", "WuYi_WXMJ_2021Form", "ShiYi2021TianMiForm", "DoubleRewardForm 3 3 1054"};
    // One time in four. Some of these bring their arguments along, so none are added.
    if (below(4) == 0) return "open " + one(busy);
    const string name = one(windows());
    return "open " + name + " " + one(argumentsOf(name));
}

string RandomPlay::clock() {
    // Forward three times out of four, by half a minute, an hour, a day or ten days; else back by
    // as much.
    if (below(2)) return "clock " + string(below(4) ? "+" : "-") + to_string(one(std::vector{30, 3600, 86400, 864000}));
    // Always in the last ten seconds before a full hour, such as 2021:5:14:23:59:57, so that at
    // hour 23 the day changes while she plays. Days end at 28, which each month has.
    return "clock " + to_string(2021 + below(2)) + ":" + to_string(1 + below(12)) + ":" + to_string(1 + below(28)) +
           ":" + to_string(below(24)) + ":59:5" + to_string(below(10));
}

string RandomPlay::answer() {
    static const std::vector<string> answers = {
        "playRewardAd watched",         "playRewardAd skipped",    "playRewardAd never",
        "playRewardAd missing",         "purchaseItem paid",       "purchaseItem refused",
        "purchaseItem never",           "purchaseItem missing",    "isRewardAdReady false",
        "isRewardAdReady true",         "canPayEstimate false",    "canPayEstimate true",
        "callCameraPermission refused", "checkPay nothing",        "exchange refused",
        "getCaptureImgPath missing",    "checkCanSaveImg false",   "gotoShopMarket never",
        "isNetworkAvailable false",     "isNetworkAvailable true",
    };
    // The disk stays as it was set until another line changes it; comesHome frees it in any case.
    if (below(12) == 0) return below(2) ? "disk full" : "disk free";
    return "host " + one(answers);
}

string RandomPlay::report() {
    static const std::vector<string> reports = {
        "purchaseItemComplete 0 nothing",
        "purchaseItemComplete 1 x",
        "purchaseItemComplete 0 1001",
        "checkItemComplete 0 1019",
        "purchaseLouDan 0 1002",
        "finishWatchView 0 1001",
        "finishWatchView 1 1020",
        "finishWatchView 0 x",
        "exchangeSuccess x",
        "exchangeFaild -1 x",
        "onPurchasePriceRefrsh",
        "onRequestPermissionsSucCall",
        "onRequestPermissionsFailCall",
        "onRequestPermissionsSet",
        "gotoShopMarketReward",
        "qqCallFail 3",
        "onRemoteConfigNetSucCall",
        "closeVideoCall",
    };
    const string product = to_string(1001 + below(40));
    // These calls come without the game having asked, half of them about a number from 1001 to
    // 1040, the others from the list.
    switch (below(6)) {
        case 0: return "host-call purchaseItemComplete 0 " + product;
        case 1: return "host-call checkItemComplete 0 " + product;
        case 2: return "host-call exchangeSuccess " + product;
        default: return "host-call " + one(reports);
    }
}

/// Something that stands in the file gets a value at the limit, or one that makes no sense.
string RandomPlay::savedValue() {
    std::vector<std::pair<string, bool>> keys;
    eng::eachSoundRow(eng::Files::writable() + "saved.db", [&](std::string_view key, const eng::SavedCell& cell) {
        // The kind is kept with the key, so that a text is replaced by a text and anything else by
        // a number.
        keys.emplace_back(key, cell.kind == eng::SavedCell::text);
    });
    if (keys.empty()) return "back";
    const auto& [key, text] = one(keys);
    static const std::vector<string> words = {"",    "x",           "0",          "-1",       "1_2_3",
                                              ":::", "2147483647:", "9999999999", "-5_-5_-5", "1:2:3:4:5:6:7:8:9"};
    static const std::vector<string> numbers = {"2147483647", "-2147483648", "-1", "0", "1", "1000000", "2147483600"};
    return "set " + key + (text ? " text " + one(words) : " int " + one(numbers));
}

// --- the way home ---

bool RandomPlay::comesHome() {
    // Written even when nothing is owed, since the next start knows by this file that a game has
    // gone before. Calls made from here on are not added, as listen isn't used on the way home.
    std::ofstream later(answers_);
    for (const string& line : owed_) later << line << "\n";
    later.close();
    // A finger left pressed by an earlier step would disturb the taps below. The first finger
    // comes last and so stays the chosen one.
    for (const char* finger : {"2", "1", "0"}) {
        say(string("finger ") + finger);
        say("release");
    }
    say("disk free");
    // Ends the silence of a slow game, where a window could wait for its answer and not let go.
    for (const char* method : {"playRewardAd watched", "purchaseItem paid", "exchange refused"})
        say(string("host ") + method);
    for (int i = 0; i < 200; ++i) {  // thirty windows may lie on each other
        say("wait 4");
        if (SceneManager::get().curSceneId == ESceneID::home) return true;
        // Asked only once, after some 400 seconds, so that a guide which can be left has had its
        // time.
        if (i == 100 && Player::get().isYinDaoRunning()) return true;  // it wants a seed dragged, and lets nobody go
        // Where no back key helps, one of the things on top does.
        const std::vector<eng::Vec2> places = RandomPlay::places();
        // Each round of two keys and a tap goes one place deeper: the topmost at i = 2, the next
        // at i = 5. With 5 places i = 17 begins at the top again.
        const std::size_t next = static_cast<std::size_t>(i / 3);
        const bool taps = i % 3 == 2 && !places.empty();  // the key twice: a tap in a room may open something
        say(taps ? "tap " + written(places[places.size() - 1 - next % places.size()]) : "back");
    }
    say("windows");
    return false;
}
