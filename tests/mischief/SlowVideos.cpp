#include "mischief/SlowVideos.h"

#include <unistd.h>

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

#include "data/Edition.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "host/Application.h"
#include "mischief/RandomPlay.h"
#include "platform/TovSDK.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"
#include "store/Remains.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "ui/MainForm.h"
#include "ui/Widgets.h"
#include "ui/frame/SceneManager.h"

using std::size_t;
using std::string;
namespace fs = std::filesystem;

// --- what a video brings ---

using Profile = std::map<string, string>;

static string file() { return eng::Files::writable() + "saved.db"; }

static Profile saved() {
    Profile values;
    eng::eachSoundRow(file(), [&](std::string_view key, const eng::SavedCell& cell) {
        values[string(key)] = cell.kind == eng::SavedCell::text ? string(cell.words) : std::to_string(cell.number);
    });
    // What each video counts for, on the day on which it ends; and the shop's offers, which the clock draws.
    std::erase_if(values, [](const auto& value) {
        const char* others[] = {"DataSave_JingJi", "DataSave_RenWu", "DataSave_Achive", "DataSave_ShopCheep",
                                DataSave_ShopVideoSeedRefreshTime};
        return std::ranges::any_of(others, [&](const char* other) { return value.first.starts_with(other); });
    });
    return values;
}

/// By how much each saved number rises ("DataSave_KeyBoxDate 0"). A time counts as one, whichever it is.
using Gain = std::map<string, int>;

static Gain gain(const Profile& without, const Profile& with) {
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
    eng::DateTime day;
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

/// Where a video is asked for, and by whom. The lines are the script console's and those of `Trials::say`.
struct Offer {
    int player;
    string way, tap, tag;
    string ask() const { return way + tap + "wait 6\n"; }  // nobody waits for it any longer
    string watch() const { return "watch " + tag + "\n"; }
    string seen() const { return "seen " + tag + "\n"; }
};

class Trials {
  public:
    /// In memory, where the system has a place for that: each trial is a life of its own.
    explicit Trials(Game& game);
    ~Trials();
    /// Everywhere, and in what comes of a tap there: some of each video.
    std::vector<Offer> offers();
    /// What the videos that are watched on the way bring.
    Gain gainOf(int player, const string& lines);
    /// How many the host is asked for.
    int asked(int player, const string& lines);

  private:
    string saveOf(int player) const { return eng::Files::writable() + "player" + std::to_string(player); }
    void restart(int player);
    void begin(int player);
    void enter() { say("wait 6\ntap 320,170\nwait 8"); }
    /// False when a line does not go.
    bool say(const string& lines, bool watches = true);
    void look(int player, const string& way, bool deeper);

    Game& game_;
    const string home_ = eng::Files::writable();
    size_t room_ = 0;  // the windows of an empty room
    std::vector<Offer> offers_;
    std::set<string> seen_;
    std::vector<std::pair<int, string>> further_;  // where a tap leads
};

// --- lives ---

Trials::Trials(Game& game) : game_(game) {
    const fs::path memory = "/dev/shm";
    const fs::path place =
        (fs::is_directory(memory) ? memory : fs::path(home_)) / ("videos" + std::to_string(::getpid()));
    fs::create_directories(place);
    eng::Files::setWritable(place);
    Edition::springFestival = true;
    say("host getAgreePrivacyPolicy true\nhost playRewardAd never\nhost canPayEstimate false");
    for (int player = 0; player < playerCount; ++player) {
        restart(player);
        for (const char* done :
             {"DataSave_XinShouYinDaoHaveDone", "DataSave_HeChengInfoShowState", "DataSave_HaveShareOnce",
              "HaveGetSharePicReward", "DataSave_HaveShowWuXing", "haveShowVideoReduceTimeGuide"})
            eng::Store::setBool(done, true);
        say(players[player].saved);
        eng::Store::settle();
        fs::copy_file(file(), saveOf(player));
    }
}

Trials::~Trials() {
    eng::Store::close();
    fs::remove_all(eng::Files::writable());
    eng::Files::setWritable(home_);
}

/// As if the program had begun anew, only quicker: no video is on its way.
void Trials::restart(int player) {
    TovSDK::forget();
    while (const int left = TovSDK::get().videoUnderWay("")) TovSDK::get().onPlayRewardAdCall(false, left);
    eng::Director::end();
    eng::Store::close();
    for (const char* part : {"", "-wal", "-shm", ".copy"}) fs::remove(file() + part);
    if (fs::exists(saveOf(player))) fs::copy_file(saveOf(player), file());
    eng::Clock::set(players[player].day);
    std::srand(1);
    eng::Store::open(file());
    eng::Application::current()->launch();
}

static size_t windowCount() { return eng::Application::current()->openWindows().size(); }

void Trials::begin(int player) {
    restart(player);
    enter();
    room_ = windowCount();
}

static void closeAll() {
    if (const MainForm* room = MainForm::current())
        for (eng::Node* layer : {room->getSecondBaseNode(), room->getThirdBaseNode()}) layer->removeAllChildren();
}

bool Trials::say(const string& lines, bool watches) {
    std::istringstream all(lines);
    bool fine = true;
    for (string line; std::getline(all, line);) {
        const string tag = line.substr(std::min(line.size(), line.find(' ')));
        if (line.starts_with("seen")) {  // to its end
            say("seed 5\nhost-call finishWatchView 0" + tag + "\nwait 1");
        } else if (line.starts_with("watch")) {  // the same, or broken off: the difference is what it brings
            say((watches ? "seed 5\nhost-call finishWatchView 0" : "seed 5\nhost-call finishWatchView 1") + tag +
                "\nwait 1");
        } else if (line == "uncover") {  // the window from what came up with it
            for (int i = 0; i < 3 && windowCount() > room_ + 1; ++i) say("back\nwait 1");
        } else if (line == "close") {
            closeAll();
        } else if (line == "title") {
            SceneManager::get().curSceneId = ESceneID::none;
            SceneManager::get().onStatusChanged(ESceneID::home);
            say("wait 1");
        } else if (line == "next life") {  // in the same process
            eng::Director::end();
            eng::Application::current()->launch();
            enter();
        } else {
            fine &= Script::execute(game_, line).empty();
        }
    }
    return fine;
}

Gain Trials::gainOf(int player, const string& lines) {
    Profile ends[2];
    for (const bool watches : {false, true}) {
        begin(player);
        say(lines, watches);
        ends[watches] = saved();
    }
    return gain(ends[false], ends[true]);
}

int Trials::asked(int player, const string& lines) {
    begin(player);
    game_.host().takeCalls();
    say(lines);
    std::istringstream calls(game_.host().takeCalls());
    int count = 0;
    for (string call; std::getline(calls, call);) count += call.starts_with("playRewardAd");
    return count;
}

// --- where videos are offered ---

/// What is seen, and what it says in a sentence: neither which garment nor how many.
static string looks() {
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
            for (const string& page : pages) look(player, "open " + window + " " + page + "\nwait 1\nuncover\n", true);
        }
    }
    for (size_t i = 0; i < further_.size(); ++i) {
        const auto [player, way] = further_[i];
        look(player, way, false);
    }
    return offers_;
}

/// Taps all that can be tapped there. `deeper`: what comes of it is looked at later.
void Trials::look(int player, const string& way, bool deeper) {
    begin(player);
    const std::vector<eng::Vec2> room = RandomPlay::places();
    if (!say(way)) return;
    const string before = looks();
    if (!seen_.insert(before).second) return;
    std::vector<eng::Vec2> places = RandomPlay::places();
    if (way.starts_with("open"))  // the room's own buttons beside it are tapped there
        std::erase_if(places, [&](eng::Vec2 at) { return std::ranges::count(room, at) > 0; });
    constexpr size_t most = 40;
    places.erase(places.begin(), places.end() - static_cast<std::ptrdiff_t>(std::min(most, places.size())));
    Profile was = saved();
    bool changed = false;
    for (const eng::Vec2 at : places) {
        if (changed) {
            begin(player);
            say(way);
            was = saved();
        }
        game_.host().takeCalls();
        const string tap = "tap " + RandomPlay::written(at) + "\n", word = "playRewardAd \"";
        say(tap + "wait 0.1");
        const string calls = game_.host().takeCalls();
        if (const size_t call = calls.find(word); call != calls.npos) {
            const size_t tag = call + word.size();
            const Offer offer{player, way, tap, calls.substr(tag, calls.find('"', tag) - tag)};
            changed = true;
            if (std::ranges::count(offers_, offer.tag, &Offer::tag) > 2) continue;
            offers_.push_back(offer);
            further_.emplace_back(player, way + tap + offer.seen() + "wait 4\n");
            continue;
        }
        changed = looks() != before || saved() != was;
        if (!changed || !deeper) continue;
        say("wait 4");
        if (MainForm::current() && looks() != before) further_.emplace_back(player, way + tap + "wait 4\n");
    }
}

// --- what was promised, and what is paid ---

int SlowVideos::visit(Game& game) {
    Trials trials(game);
    // What opens these windows gives what they bring; the recipe is only told.
    std::set<string> nothing{"video_" + std::to_string(video::potion), "video_" + std::to_string(video::bonus),
                             "video_" + std::to_string(video::leaves), "video_" + std::to_string(video::recipe)};
    std::map<string, std::pair<Offer, Gain>> offers;  // by their tags
    std::set<string> running;                         // what runs down by itself
    int faults = 0;
    std::set<string> found;
    for (const Offer& offer : trials.offers()) {
        found.insert(offer.tag);
        if (offers.contains(offer.tag)) continue;
        const Gain now = trials.gainOf(offer.player, offer.ask() + offer.watch());
        if (!now.empty()) offers[offer.tag] = {offer, now};
        for (const auto& [key, more] : trials.gainOf(offer.player, offer.ask() + "wait 3\n" + offer.watch() + "wait 3"))
            if (const auto was = now.find(key); was == now.end() || was->second != more) running.insert(key);
    }
    for (const string& tag : found)
        if (!offers.contains(tag) && !nothing.contains(tag)) {
            std::fprintf(stderr, "%s brings nothing\n", tag.c_str());
            ++faults;
        }

    for (auto place = offers.begin(); place != offers.end(); ++place) {
        const Offer& offer = place->second.first;
        const Gain& promised = place->second.second;
        auto after = place;
        do {
            if (++after == offers.end()) after = offers.begin();
        } while (after->second.first.player != offer.player);
        const Offer& next = after->second.first;

        const auto gainOf = [&](const string& lines) { return trials.gainOf(offer.player, lines); };
        const auto asked = [&](const string& lines) { return trials.asked(offer.player, lines); };
        const auto same = [&](Gain one, Gain other) {
            for (const string& key : running) one.erase(key), other.erase(key);
            return one == other;
        };
        const auto expect = [&](const char* when, const string& lines, const std::vector<Gain>& wanted) {
            const Gain paid = gainOf(lines);
            if (std::ranges::any_of(wanted, [&](const Gain& one) { return same(one, paid); })) return;
            std::fprintf(stderr, "%s, %s:\n%s", offer.tag.c_str(), when, lines.c_str());
            for (const auto& [what, which] : {std::pair{"promised", &wanted.front()}, {"paid", &paid}})
                for (const auto& [key, more] : *which) std::fprintf(stderr, "    %s %s %+d\n", what, key.c_str(), more);
            ++faults;
        };

        const string ask = offer.ask(), watch = offer.watch(), close = "close\n";
        expect("reported again", ask + offer.seen() + watch, {{}});
        expect("its window was left", ask + close + watch, {promised});
        expect("at the title", ask + "title\n" + watch, {promised});
        expect("in the game's next life", ask + "next life\n" + watch, {promised});

        // What is counted by the day begins anew. The last line saves all that is not yet.
        const string midnight = "seed 7\npause 1200\nwait 2\n",
                     anew = close + offer.way + "set DataSave_HaveShowWuXing bool true\n";
        const Gain kept = gainOf(ask + watch + midnight + anew);
        expect("after midnight", ask + midnight + watch + anew, {kept.empty() ? promised : kept});

        const string both = ask + close + next.ask();
        if (asked(both) == asked(ask) + asked(next.ask())) {
            expect("before another one", both + watch, {promised});
            expect("after another one", both + next.seen() + watch, {promised});
            const Gain latest = gainOf(both + next.watch());
            expect("the latest one without a name", both + "watch\n", {latest});
            expect("the latest one with an unknown name", both + "watch x\n", {latest});
        }

        // Asked for twice: the host shows one video, or two that pay one after the other, or both what was promised.
        Gain twofold = promised;
        for (auto& [key, more] : twofold) more *= 2;
        std::vector<string> ways{ask + offer.tap + "wait 6\n"};
        if (offer.way.find("seen") == string::npos) ways.push_back(ask + close + ask);
        for (const string& again : ways) {
            const bool two = asked(again) > asked(ask);
            expect("asked for twice", again + watch + watch,
                   two ? std::vector{gainOf(ask + watch + close + ask + watch), twofold} : std::vector{promised});
        }
    }
    std::fprintf(stderr, "%zu videos\n", found.size());
    return faults;
}
