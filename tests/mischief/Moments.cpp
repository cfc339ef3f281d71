#include "mischief/Moments.h"

#include <algorithm>
#include <cstdio>
#include <map>
#include <regex>
#include <set>
#include <sstream>
#include <string>
#include <vector>

#include "data/SaveKeys.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "mischief/RandomPlay.h"
#include "store/Files.h"
#include "store/Remains.h"
#include "ui/MainForm.h"
#include "ui/UIManager.h"
#include "ui/Widgets.h"

using std::string;

static string say(Game& game, const string& lines) {
    std::istringstream all(lines);
    string fault;
    for (string line; std::getline(all, line);) fault += Script::execute(game, line);
    return fault;
}

static void closeAll() {
    for (eng::Node* layer : {MainForm::current()->getSecondBaseNode(), MainForm::current()->getThirdBaseNode()})
        layer->removeAllChildren();
}

/// Back in a room, with nothing open.
static void begin(Game& game) {
    if (!MainForm::current()) say(game, "wait 8");
    if (!MainForm::current()) say(game, "tap 320,170\nwait 8");
    closeAll();
}

static std::vector<string> pagesOf(const string& window) {
    std::vector<string> pages = RandomPlay::argumentsOf(window);
    for (const char* more : {"3", "4"}) pages.emplace_back(more);
    return pages;
}

// --- taps ---

static std::map<string, string> saved() {
    std::map<string, string> values;
    eng::eachSoundRow(eng::Files::writable() + "saved.db", [&](std::string_view key, const eng::SavedCell& cell) {
        values[string(key)] = string(cell.words) + std::to_string(cell.number);
    });
    // What the clock counts.
    std::erase_if(values, [](const auto& value) {
        return value.first.starts_with("DataSave_OnLine") || value.first == DataSave_EventRenWuRenWuDate ||
               value.first == DataSave_WuYi2021WXMJDate || value.first.starts_with("DataSave_Shop");
    });
    return values;
}

/// Enough for every draw of a window. The gifts for sharing were taken: they come when the phone's page has gone.
static constexpr char kRich[] =
    "set DataSave_PlayerJBNum int 900000\nset DataSave_PlayerZSHNum int 9000\nset DataSave_EventTouZiNum int 99\n"
    "set DataSave_TokenNum int 99\nset DataSave_DW2021EventDate text 1_0_9_99\nset DataSave_DW2021XXLDate text 1_99_3\n"
    "set DataSave_XRJ2021XuYuanEventDate text 99_0_1\nset DataSave_XRJ2021MiniGameDate text 9000_99_99_99\n"
    "set DataSave_ShiYi2021ShouWeiData text 1_99\nset DataSave_ShiYi2021TianMiDate text 1_1_99\n"
    "set DataSave_SucPlantSeedCount1 text 1001_99,1002_99,\nset DataSave_PeiYuCaiLiaoNum text 99:99:99:99\n"
    "set DataSave_SignLastTime text 0\nset DataSave_KeyBoxDate text 99\n"
    "set DataSave_HaveShareOnce bool true\nset HaveGetSharePicReward bool true";

int Moments::tapEverything(Game& game) {
    say(game,
        "host getAgreePrivacyPolicy true\nset DataSave_XinShouYinDaoHaveDone bool true\nset DataSave_PlayerLevel int "
        "12\n"
        "host canPayEstimate false\nhost playRewardAd never\nwait 6\ntap 320,170\nwait 8");
    // Some want a choice before.
    const std::map<string, string> before = {{"HeChengForm", "\ntap item_1/Image_bg\ntap item_1/Image_bg\nwait 0.5"}};
    int faults = 0, taps = 0;
    std::set<string> seen;  // what was tapped, and what was found
    for (const string& window : RandomPlay::windows()) {
        say(game, kRich);
        for (const string& page : pagesOf(window))
            for (std::size_t place = 0, places = 1; place < places; ++place) {
                begin(game);
                if (!say(game, "open " + window + " " + page + "\nwait 1").empty()) break;
                if (const auto choice = before.find(window); choice != before.end()) say(game, choice->second);
                const std::vector<eng::Vec2> found = RandomPlay::places();
                places = std::min<std::size_t>(found.size(), 25);
                if (place >= places) break;
                const string at = RandomPlay::written(found[found.size() - 1 - place]);
                if (!seen.insert(window + at).second) continue;  // another page has it, too
                const MainForm* room = MainForm::current();
                say(game, "tap " + at + "\nwait 0.1");
                const auto atOnce = saved();
                ++taps;
                say(game, "wait 10");
                if (MainForm::current() != room) continue;
                string later;
                for (const auto& [key, value] : saved())
                    if (const auto was = atOnce.find(key); was == atOnce.end() || was->second != value)
                        later += " " + key + "=" + value + " (" + (was == atOnce.end() ? "" : was->second) + ")";
                if (later.empty() || !seen.insert(window + later.substr(0, later.find('='))).second) continue;
                std::fprintf(stderr, "%s %s, %s: saved later:%s\n", window.c_str(), page.c_str(), at.c_str(),
                             later.c_str());
                ++faults;
            }
    }
    std::fprintf(stderr, "%d taps\n", taps);
    return faults;
}

// --- a night ---

/// What is seen below this node, line by line; but no countdown.
static void describe(const eng::Node* node, const string& path, std::vector<string>& lines) {
    static const std::regex countdown("\\d\\d:\\d\\d");
    if (!node->visible()) return;
    const string name = path + "/" + node->name();
    string line = name;
    if (const auto* text = dynamic_cast<const eng::Text*>(node); text && !std::regex_search(text->text(), countdown))
        line += " \"" + text->text() + "\"";
    if (const auto* button = dynamic_cast<const eng::Button*>(node); button && !button->enabled()) line += " (off)";
    if (!node->name().empty()) lines.push_back(line);
    for (const auto& child : node->children()) describe(child.get(), name, lines);
}

static std::vector<string> shown(const string& window) {
    std::vector<string> lines;
    if (const Form* form = UIManager::findForm(windowId(window.c_str()))) describe(form, "", lines);
    std::ranges::sort(lines);  // what can be taken comes first when it opens
    return lines;
}

/// All that can be done in a day is done.
static string usedUp(const string& day) {
    const string at = day + ":9:0:0", date = "_" + std::regex_replace(at, std::regex(":"), "_");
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
    text(DataSave_WS2021Date, "5_0_2" + date + "_2_1" + zeros(5) + "_1_1_1_1_1_1" + zeros(8) + "_3_1_2_5");
    text(DataSave_EventRenWuRenWuDate, "3_3_3_3_0_0_0_0_5_5_3_1" + date);
    text(DataSave_EventRenWuSignDate, "1_3" + date);
    text(DataSave_EventRenWuGemsDate, "1_1_1_1_1" + date);
    return lines;
}

int Moments::stayOverNight(Game& game) {
    say(game,
        "host getAgreePrivacyPolicy true\nset DataSave_XinShouYinDaoHaveDone bool true\nset DataSave_PlayerLevel int "
        "12\n"
        "set DataSave_JingJiInfoHaveShow bool true\n"
        "set DataSave_HeChengInfoShowState bool true\nhost canPayEstimate false\nwait 6\ntap 320,170\nwait 8");
    int faults = 0;
    // They show what is drawn, or given, when they open.
    const std::set<string> newEachTime = {"GameOpenLiBaoForm", "PlantCallDressForm"};
    // Of each season that brings something by the day.
    for (const char* day : {"2021:2:5", "2021:6:15", "2021:7:20", "2021:10:3", "2021:12:28"})
        for (const string& window : RandomPlay::windows())
            for (const string& page : pagesOf(window)) {
                if (newEachTime.contains(window)) break;
                say(game, string("clock ") + day + ":12:0:0\nwait 2");
                begin(game);
                say(game, usedUp(day) + "clock " + day + ":23:59:50");
                const string open = "open " + window + " " + page + "\nwait 3";
                if (!say(game, open).empty()) break;
                const auto evening = shown(window);
                say(game, "wait 12");
                const auto overNight = shown(window);
                begin(game);
                const string refused = say(game, open);
                const auto morning = shown(window);
                if (overNight == morning || overNight.empty()) continue;
                ++faults;
                std::fprintf(stderr, "%s %s on %s%s%s\n", window.c_str(), page.c_str(), day,
                             refused.empty() ? "" : " doesn't open again: ", refused.c_str());
                for (std::size_t i = 0; i < std::min(overNight.size(), morning.size()); ++i)
                    if (overNight[i] != morning[i]) {
                        std::fprintf(stderr, "    %s\n    %s\n", overNight[i].c_str(), morning[i].c_str());
                        break;
                    }
            }
    return faults;
}
