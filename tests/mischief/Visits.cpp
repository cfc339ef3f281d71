/*
 * Builds console scripts that open the game's places, plays them with some taps on top, and
 * restarts the game on the files an abrupt end would have left. A visit is plain text: make()
 * brings up the dress room, hands the text to say() and then empties the two upper layers for the
 * next visit. Both enter() and make() get past the title through walkIn().
 */
#include "mischief/Visits.h"

#include <algorithm>
#include <filesystem>

#include "desktop/Script.h"
#include "host/Application.h"
#include "mischief/RandomPlay.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "store/Files.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/frame/SceneManager.h"

using std::string;
namespace fs = std::filesystem;

std::vector<string> Visits::all() {
    std::vector<string> visits{"", "tap Btn_04\nwait 1",
                               "tap Btn_land\nwait 5\ntap 100,830\nwait 1\ntap 212,140\nwait 1"};
    for (const string& window : RandomPlay::windows())
        for (const string& arguments : RandomPlay::argumentsOf(window))
            visits.push_back("open " + window + " " + arguments + "\nwait 1");
    return visits;
}

void Visits::say(Game& game, const string& lines) { Script::execute(game, lines); }

void Visits::walkIn(Game& game) {
    const eng::Size screen = eng::Director::windowSize();
    const string start = "tap " + RandomPlay::written({screen.width / 2, screen.height * 0.177f});
    // The form is looked up again before each line, so the tap is skipped once a room is open.
    for (const string& line : {string("wait 6"), start, string("wait 8")})
        if (!MainForm::current()) say(game, line);
}

void Visits::enter(Game& game, const string& before) {
    say(game,
        "host getAgreePrivacyPolicy true\nset DataSave_XinShouYinDaoHaveDone bool true\n"
        "set DataSave_PlayerLevel int 12\n" +
            before);
    walkIn(game);
    for (int i = 0; i < 5 && Player::get().isYinDaoRunning(); ++i) {  // some editions had begun before that was set
        say(game, "back\nwait 1");
        walkIn(game);
    }
}

void Visits::make(Game& game, const string& visit) {
    SceneManager& scenes = SceneManager::get();
    if (visit.empty() || !MainForm::current() || scenes.curGameFormId != EGameFormId::dressRoom) {
        scenes.curSceneId = ESceneID::none;
        scenes.onStatusChanged(ESceneID::home);
        walkIn(game);
    }
    say(game, visit);
    std::vector<eng::Vec2> places = RandomPlay::places();
    // Taps from the end of the list, at most ten: of 25 places, 24 down to 15.
    for (std::size_t i = 0; i < std::min<std::size_t>(places.size(), 10); ++i)
        say(game, "tap " + RandomPlay::written(places[places.size() - 1 - i]) + "\nwait 0.3");
    if (MainForm* form = MainForm::current())
        for (eng::Node* layer : {form->getSecondBaseNode(), form->getThirdBaseNode()}) layer->removeAllChildren();
}

void Visits::kill() {
    const string file = eng::Files::writable() + "saved.db";
    const fs::path left = eng::Files::writable() + "killed";
    fs::create_directories(left);
    constexpr const char* parts[] = {"", "-wal", ".copy"};
    // Copied while the store is still open, so that nothing written on closing gets in. Below, a
    // part without a copy is removed too, and renaming empties the folder, as copy_file fails on
    // an existing target.
    for (const char* part : parts)
        if (fs::exists(file + part)) fs::copy_file(file + part, left / ("db" + string(part)));
    eng::Director::end();
    eng::Store::close();
    for (const char* part : parts) {
        fs::remove(file + part);
        if (fs::exists(left / ("db" + string(part)))) fs::rename(left / ("db" + string(part)), file + part);
    }
    eng::Store::open(file);
    eng::Application::current()->launch();
}
