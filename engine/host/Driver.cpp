/*
 * Finds nodes of the running scene by name and works out where a finger would touch them. `find`,
 * `tree` and `shows` rest on `eachSeen`, which walks the visible nodes in drawing order, so the
 * last match counts as the topmost. `locate` takes that match as it is, while `reach` also tests
 * points on it against the screen, clipping parents and the nodes that `Touches` reports there.
 */
#include "host/Driver.h"

#include <cxxabi.h>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <functional>
#include <typeinfo>

#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "ui/Widgets.h"

namespace eng {

namespace {

std::string kind(const Node* node) {
    int failed = 0;
    char* readable = abi::__cxa_demangle(typeid(*node).name(), nullptr, nullptr, &failed);
    std::string name = readable ? readable : typeid(*node).name();
    std::free(readable);
    return name;
}

// "eng::Text" gives "Text"; without a colon `rfind` gives npos, which plus 1 is 0, so the whole
// name stays.
std::string shortKind(const Node* node) {
    const std::string name = kind(node);
    return name.substr(name.rfind(':') + 1);
}

const std::string* textOf(const Node* node) {
    if (const auto* text = dynamic_cast<const Text*>(node)) return &text->text();
    if (const auto* field = dynamic_cast<const TextField*>(node)) return &field->text();
    if (const auto* digits = dynamic_cast<const DigitLabel*>(node)) return &digits->text();
    return nullptr;
}

std::vector<Node*> drawnOrder(const Node* node) {
    std::vector<Node*> children(node->children().begin(), node->children().end());
    // Stable, so children of equal z keep their order.
    std::stable_sort(children.begin(), children.end(), [](Node* a, Node* b) { return a->z() < b->z(); });
    return children;
}

using Visit = std::function<void(Node*, int depth)>;

// A hidden node hides all below it.
void eachSeen(Node* node, int depth, const Visit& visit) {
    if (!node || !node->visible()) return;
    visit(node, depth);
    for (Node* child : drawnOrder(node)) eachSeen(child, depth + 1, visit);
}

bool onScreen(const Node* node, Vec2 at) {
    const Size screen = Director::windowSize();
    if (at.x < 0 || at.y < 0 || at.x > screen.width || at.y > screen.height) return false;
    for (const Node* above = node; above; above = above->parent())
        if (above->clips(at)) return false;
    return true;
}

/// Points all over a node, its middle first.
std::vector<Vec2> pointsOn(const Node* node) {
    // A 5 by 5 grid at sixths of the size, so the edges are never tried: in a node of 60x120,
    // column 2 and row 3 give (20, 60).
    const Size size = node->size();
    std::vector<Vec2> points{node->toWorld({size.width / 2, size.height / 2})};
    for (int row : {3, 2, 4, 1, 5})
        for (int column : {3, 2, 4, 1, 5})
            points.push_back(node->toWorld(
                {size.width * static_cast<float>(column) / 6, size.height * static_cast<float>(row) / 6}));
    return points;
}

bool canBeTouched(const Node* node) {
    const Size size = node->size();
    return node->touchListener() || node->takesTouch(node->toWorld({size.width / 2, size.height / 2}));
}

/// Who keeps a finger at this point from the node; the node itself when nobody does, null when nobody gets it.
Node* firstAt(Vec2 at, Node* node) {
    // A swallowing node with a listener is in the way only if it takes the touch here; one without
    // a listener is in the way regardless.
    for (Node* other : Touches::under(at))
        if (other == node || (other->swallowsTouch() && (other->takesTouch(at) || !other->touchListener())))
            return other;
    return nullptr;
}

bool holds(const Node* above, const Node* node) {
    while (node && node != above) node = node->parent();
    return node;
}

bool isPoint(std::string_view place, Vec2& at) {
    const std::string text(place);
    // `%n` tells how much was read, so "12,30" is a point with 5 of 5 characters, while "12,30px"
    // is taken for a name.
    int end = 0;
    return std::sscanf(text.c_str(), "%f,%f%n", &at.x, &at.y, &end) == 2 && end == static_cast<int>(text.size());
}

// Its own opacity always counts, a parent's only if it cascades: 128 under a cascading 128 gives
// about 0.25.
float opacity(const Node* node) {
    auto all = static_cast<float>(node->opacity()) / 255;
    for (const Node* above = node->parent(); above; above = above->parent())
        if (above->cascadeOpacity()) all *= static_cast<float>(above->opacity()) / 255;
    return all;
}

}  // namespace

// Each part between slashes replaces `found` by the matches below it, beginning with the scene.
// For "TipForm/Btn_ok#2" that is first every visible TipForm, then the second Btn_ok below them.
// An empty name gives the scene itself.
std::vector<Node*> Driver::find(std::string_view name) {
    std::vector<Node*> found;
    if (Director::running()) found.push_back(Director::running());
    while (!name.empty() && !found.empty()) {
        const size_t slash = name.find('/');
        std::string_view part = name.substr(0, slash);
        name = slash == name.npos ? "" : name.substr(slash + 1);
        size_t which = 0;
        if (const size_t hash = part.rfind('#'); hash != part.npos) {
            std::from_chars(part.data() + hash + 1, part.data() + part.size(), which);
            part = part.substr(0, hash);
        }
        std::vector<Node*> next;
        for (Node* branch : found) {
            eachSeen(branch, 0, [&](Node* node, int depth) {
                // An A inside an A leads to the same B twice, and a double would shift the
                // numbers. Depth 0 is the branch itself, which is not below itself.
                const bool known = std::find(next.begin(), next.end(), node) != next.end();
                if (!known && depth > 0 && (node->name() == part || shortKind(node) == part)) next.push_back(node);
            });
        }
        // Counted from 1 over all branches together; too high a number leaves nothing and ends the
        // search. Without a number `which` is 0 and all matches stay.
        if (which > 0) next = which <= next.size() ? std::vector{next[which - 1]} : std::vector<Node*>{};
        found = std::move(next);
    }
    std::erase_if(found, [](Node* node) { return !node->seen(); });
    return found;
}

std::string Driver::describe(const Node* node) {
    std::string text = node->name().empty() ? shortKind(node) : node->name();
    for (const Node* above = node->parent(); above; above = above->parent())
        if (!kind(above).starts_with("eng::")) return text + " in " + shortKind(above);
    return text;
}

// An unnamed text one level down reads, after two spaces: - Text 10,20 100x40 "Hello". The word
// "clear" marks a node whose opacity comes to 0.
std::string Driver::tree(Node* branch) {
    std::string all;
    eachSeen(branch ? branch : Director::running(), 0, [&](Node* node, int depth) {
        const Rect place = node->worldBounds();
        char numbers[96];
        std::snprintf(numbers, sizeof numbers, " %.0f,%.0f %.0fx%.0f", place.x, place.y, place.width, place.height);
        all += std::string(static_cast<size_t>(depth) * 2, ' ');
        all += node->name().empty() ? "-" : node->name();
        all += " " + shortKind(node) + numbers;
        if (canBeTouched(node)) all += " touch";
        if (opacity(node) == 0) all += " clear";
        if (const std::string* text = textOf(node)) all += " \"" + *text + "\"";
        all += "\n";
    });
    return all;
}

// The walk can't be stopped, so `found` makes the rest of it cheap. One tried point of the text on
// the screen is enough.
bool Driver::shows(std::string_view wanted) {
    bool found = false;
    eachSeen(Director::running(), 0, [&](Node* node, int) {
        const std::string* text = found ? nullptr : textOf(node);
        if (!text || text->find(wanted) == text->npos || opacity(node) == 0) return;
        const std::vector<Vec2> points = pointsOn(node);
        found = std::any_of(points.begin(), points.end(), [node](Vec2 at) { return onScreen(node, at); });
    });
    return found;
}

std::string Driver::locate(std::string_view place, Vec2& at) {
    if (isPoint(place, at)) return "";
    const std::vector<Node*> found = find(place);
    if (found.empty()) return "there is no " + std::string(place);
    at = pointsOn(found.back()).front();
    return "";
}

// Tries the matches from the topmost down. The first with a free point wins, the first with only
// blocked points ends the search with the name of what blocks it, and those off the screen or at
// rest just leave a reason. For a bare point `node` stays null.
std::string Driver::reach(std::string_view place, Vec2& at, Node*& node) {
    node = nullptr;
    if (isPoint(place, at)) return "";
    const std::vector<Node*> found = find(place);
    if (found.empty()) return "there is no " + std::string(place);
    const std::string resting = " takes no touches now";
    std::string why;
    for (auto one = found.rbegin(); one != found.rend(); ++one) {
        if (!canBeTouched(*one)) continue;
        Node* above = nullptr;
        std::string fault = " is outside the screen or its list";
        for (Vec2 point : pointsOn(*one)) {
            if (!onScreen(*one, point)) continue;
            fault = resting;
            Node* first = firstAt(point, *one);
            if (first == *one) {
                at = point;
                node = *one;
                return "";
            }
            if (!above) above = first;
        }
        // Rows of a list that were scrolled away leave the turn to those that are there.
        if (above)
            return describe(*one) + " cannot be reached: " + describe(above) +
                   (holds(above, *one) ? " takes each finger itself for a moment" : " is in the way");
        // Only the topmost candidate's reason is kept, for when no other can be reached either.
        if (why.empty()) why = describe(*one) + fault;
    }
    return why.empty() ? describe(found.back()) + resting : why;
}

}  // namespace eng
