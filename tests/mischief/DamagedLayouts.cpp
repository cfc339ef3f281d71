/*
 * Finds the named nodes of the layouts, then makes a visit again with one of them gone. The
 * constructor listens to the loader during each visit and lists a node when its layout and name
 * are first met. A place in that list is the number that `describe` and `play` take, so it must
 * lie below `count`.
 */
#include "mischief/DamagedLayouts.h"

#include <functional>
#include <set>

#include "mischief/Visits.h"
#include "scene/Node.h"
#include "ui/Layout.h"

using eng::Node;
using std::string;

static void eachName(const Node* node, const std::function<void(const string&)>& call) {
    for (const auto& child : node->children()) {
        if (!child->name().empty()) call(child->name());
        eachName(child, call);
    }
}

DamagedLayouts::DamagedLayouts(Game& game) : game_(game) {
    std::set<string> known;
    for (const string& visit : Visits::all()) {
        eng::Layout::onLoad([&](const string& path, Node* root) {
            eachName(root, [&](const string& name) {
                if (known.insert(path + " " + name).second) damages_.push_back({path, name, visit});
            });
        });
        Visits::make(game_, visit);
    }
}

string DamagedLayouts::describe(int number) const {
    const Damage& damage = damages_[static_cast<std::size_t>(number)];
    return damage.layout + " without " + damage.node;
}

void DamagedLayouts::play(int number) {
    const Damage& damage = damages_[static_cast<std::size_t>(number)];
    eng::Layout::onLoad([&](const string& path, Node* root) {
        if (path != damage.layout) return;
        // A layout can be loaded more than once in a visit; each copy loses the node.
        if (Node* node = root->maybe(damage.node)) node->removeFromParent();
    });
    Visits::make(game_, damage.visit);
}
