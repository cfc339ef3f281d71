#include "mischief/SlowVideos.h"

#include <algorithm>
#include <cstdio>
#include <map>
#include <set>
#include <sstream>
#include <string>
#include <vector>

#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "desktop/StandInHost.h"
#include "mischief/RandomPlay.h"
#include "store/Files.h"
#include "store/Remains.h"
#include "ui/MainForm.h"

using std::string;

/// All that is saved, but for what every video counts.
static std::map<string, string> profile() {
    std::map<string, string> values;
    eng::eachSoundRow(eng::Files::writable() + "saved.db", [&](std::string_view key, const eng::SavedCell& cell) {
        values[string(key)] = string(cell.words) + std::to_string(cell.number);
    });
    std::erase_if(values, [](const auto& value) {
        return value.first == DataSave_JingJiGetHuaNum || value.first.starts_with("DataSave_RenWu");
    });
    return values;
}

int SlowVideos::visit(Game& game) {
    const auto say = [&](const string& lines) {
        std::istringstream all(lines);
        string fault;
        for (string line; std::getline(all, line);) fault += Script::execute(game, line);
        return fault;
    };
    const auto closeAll = [] {
        for (eng::Node* layer : {MainForm::current()->getSecondBaseNode(), MainForm::current()->getThirdBaseNode()})
            layer->removeAllChildren();
    };
    say("host getAgreePrivacyPolicy true\nset DataSave_XinShouYinDaoHaveDone bool true\nwait 6\ntap 320,170\nwait 8\n"
        "host playRewardAd never\nhost canPayEstimate false");
    // Of three the opener of the window gives what they bring, one tells something that has to be remembered.
    std::set<string> seen;
    for (const int notSaved : {video::bonus, video::potion, video::leaves, video::recipe})
        seen.insert("playRewardAd \"video_" + std::to_string(notSaved) + "\"");
    int faults = 0;
    for (const string& window : RandomPlay::windows()) {
        std::vector<string> pages = RandomPlay::argumentsOf(window);
        pages.push_back("3");
        for (const string& page : pages)
            for (std::size_t place = 0, places = 1; place < places; ++place) {
                if (!MainForm::current()) say("wait 8");
                if (!MainForm::current()) say("tap 320,170\nwait 8");
                closeAll();
                say("set DataSave_SignLastTime text 0\nset DataSave_PlayerZSHNum int 0");
                if (!say("open " + window + " " + page + "\nwait 1").empty()) break;
                const std::vector<eng::Vec2> found = RandomPlay::places();
                places = std::min<std::size_t>(found.size(), 25);
                if (place >= places) break;
                game.host().takeCalls();
                say("tap " + RandomPlay::written(found[found.size() - 1 - place]) + "\nwait 0.1");
                const string calls = game.host().takeCalls();
                const std::size_t call = calls.find("playRewardAd");
                if (call == string::npos) continue;
                say("wait 6");
                closeAll();
                say("wait 1");
                const auto before = profile();
                say("host-call finishWatchView 0 x\nwait 1");
                const string video = calls.substr(call, calls.find('\n', call) - call);
                if (!seen.insert(video).second || profile() != before) continue;
                std::fprintf(stderr, "%s: %s brings nothing when it comes late\n", window.c_str(), video.c_str());
                ++faults;
            }
    }
    std::fprintf(stderr, "%zu videos\n", seen.size());
    return faults;
}
