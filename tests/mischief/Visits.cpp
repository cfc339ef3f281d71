#include "mischief/Visits.h"

#include <unistd.h>

#include <algorithm>
#include <sstream>

#include "desktop/Script.h"
#include "mischief/RandomPlay.h"
#include "ui/MainForm.h"
#include "ui/frame/SceneManager.h"

using std::string;

std::vector<string> Visits::all() {
    std::vector<string> visits{"", "tap Btn_04\nwait 1",
                               "tap Btn_land\nwait 5\ntap 100,830\nwait 1\ntap 212,140\nwait 1"};
    for (const string& window : RandomPlay::windows())
        for (const string& arguments : RandomPlay::argumentsOf(window))
            visits.push_back("open " + window + " " + arguments + "\nwait 1");
    return visits;
}

void Visits::say(Game& game, const string& lines) {
    std::istringstream all(lines);
    for (string line; std::getline(all, line);) {
        ::alarm(60);
        Script::execute(game, line);
    }
}

void Visits::make(Game& game, const string& visit) {
    SceneManager& scenes = SceneManager::get();
    if (visit.empty() || !MainForm::current() || scenes.curGameFormId != EGameFormId::dressRoom) {
        scenes.curSceneId = ESceneID::none;
        scenes.onStatusChanged(ESceneID::home);
        say(game, "wait 1\ntap 320,170\nwait 5");
    }
    say(game, visit);
    std::vector<eng::Vec2> places = RandomPlay::places();
    for (std::size_t i = 0; i < std::min<std::size_t>(places.size(), 10); ++i)
        say(game, "tap " + RandomPlay::written(places[places.size() - 1 - i]) + "\nwait 0.3");
    if (MainForm* form = MainForm::current())
        for (eng::Node* layer : {form->getSecondBaseNode(), form->getThirdBaseNode()}) layer->removeAllChildren();
}
