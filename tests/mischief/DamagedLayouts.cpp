#include "mischief/DamagedLayouts.h"

#include <unistd.h>

#include <algorithm>
#include <functional>
#include <set>
#include <sstream>

#include "app/SceneManager.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "mischief/RandomPlay.h"
#include "scene/Node.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"

using eng::Node;
using std::string;

static void eachName(const Node* node, const std::function<void(const string&)>& call) {
    for (const auto& child : node->children()) {
        if (!child->name().empty()) call(child->name());
        eachName(child, call);
    }
}

DamagedLayouts::DamagedLayouts(Game& game) : game_(game) {
    std::vector<string> visits{"", "tap Btn_04\nwait 1",
                               "tap Btn_land\nwait 5\ntap 100,830\nwait 1\ntap 212,140\nwait 1"};
    for (const string& window : RandomPlay::windows())
        for (const string& arguments : RandomPlay::argumentsOf(window))
            visits.push_back("open " + window + " " + arguments + "\nwait 1");

    std::set<string> known;
    for (const string& visit : visits) {
        eng::Layout::onLoad([&](const string& path, Node* root) {
            eachName(root, [&](const string& name) {
                if (known.insert(path + " " + name).second) damages_.push_back({path, name, visit});
            });
        });
        this->visit(visit);
    }
}

void DamagedLayouts::say(const string& lines) {
    std::istringstream all(lines);
    for (string line; std::getline(all, line);) {
        ::alarm(60);
        Script::execute(game_, line);
    }
}

/// In the dress room, which the first visit enters from the title screen.
void DamagedLayouts::visit(const string& lines) {
    SceneManager& scenes = SceneManager::get();
    if (lines.empty() || !MainForm::current() || scenes.curGameFormId != EGameFormId::dressRoom) {
        scenes.curSceneId = ESceneID::none;
        scenes.onStatusChanged(ESceneID::home);
        say("wait 1\ntap 320,170\nwait 5");
    }
    say(lines);
    std::vector<eng::Vec2> places = RandomPlay::places();
    for (std::size_t i = 0; i < std::min<std::size_t>(places.size(), 10); ++i)
        say("tap " + RandomPlay::written(places[places.size() - 1 - i]) + "\nwait 0.3");
    if (MainForm* form = MainForm::current())
        for (Node* layer : {form->getSecondBaseNode(), form->getThirdBaseNode()}) layer->removeAllChildren();
}

string DamagedLayouts::describe(int number) const {
    const Damage& damage = damages_[static_cast<std::size_t>(number)];
    return damage.layout + " without " + damage.node;
}

void DamagedLayouts::play(int number) {
    const Damage& damage = damages_[static_cast<std::size_t>(number)];
    eng::Layout::onLoad([&](const string& path, Node* root) {
        if (path != damage.layout) return;
        if (Node* node = root->maybe(damage.node)) node->removeFromParent();
    });
    visit(damage.visit);
}
