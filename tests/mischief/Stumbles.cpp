/*
 * Looks at the running scene as a finger and an eye would, and returns a line of text for each
 * thing that they stumble over. now() first collects the visible widgets from the top down, as far
 * as the first that fills the screen and takes the touch. What can be touched is then checked for
 * size, overlap and distance, with Touches telling who gets a finger; texts are checked for
 * contrast, cuts and covers, partly on pixels drawn by Picture. The order of the collected parts
 * tells above from below in all these checks, so it must stay as it was gathered.
 */
#include "mischief/Stumbles.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <cmath>
#include <memory>
#include <regex>

#include "draw/RenderTarget.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "ui/Form.h"
#include "ui/ScrollView.h"
#include "ui/Widgets.h"

using namespace eng;
using std::string;

namespace {

constexpr float kThumb = 72;        // the larger side of what is touched, as a thumb feels it
constexpr float kThumbInARow = 64;  // the smaller one: its neighbours have their thumbs, too
constexpr float kLetters = 15.5f;   // the smallest that a phone shows well
constexpr float kContrast = 3;      // of large letters, and all of ours are large
constexpr float kApart = 6;         // between two things to touch
constexpr float kApartMoney = 12;   // where one of them spends something
constexpr float kSeen = 0.16f;      // of the window below, around a button

// One visible widget, measured once by now(). The node isn't owned. touch means that it is
// switched on and has a handler, text that its text isn't empty, and picture that it is an
// ImageView with a frame.
struct Part {
    Node* node;
    Rect box;    // on the screen
    Rect shown;  // what its lists and panels leave of it
    bool touch, text, picture;
};

// Only for parts with picture set: the cast isn't checked, and without a frame there is no texture
// to ask.
const string& pictureOf(const Part& part) {
    return static_cast<const ImageView*>(part.node)->frame()->texture()->path();
}
// Where the two don't meet, a side becomes 0 and never negative, so area() of the result is 0 and
// can be used as the test. For x from 0 to 10 and from 20 to 25 the width is max(0, 10 - 20) = 0.
Rect common(const Rect& a, const Rect& b) {
    const float x = std::max(a.x, b.x), y = std::max(a.y, b.y);
    return {x, y, std::max(0.0f, std::min(a.x + a.width, b.x + b.width) - x),
            std::max(0.0f, std::min(a.y + a.height, b.y + b.height) - y)};
}
float area(const Rect& r) { return r.width * r.height; }
bool within(const Rect& inner, const Rect& outer, float slack) {
    return inner.x >= outer.x - slack && inner.y >= outer.y - slack &&
           inner.x + inner.width <= outer.x + outer.width + slack &&
           inner.y + inner.height <= outer.y + outer.height + slack;
}
/// The gap between them, 0 where they meet.
float gap(const Rect& a, const Rect& b) {
    // The larger of the two distances, not the diagonal: boxes 10 apart across and 4 apart in
    // height have a gap of 10. Side by side at the same height, only the distance across is left.
    const float x = std::max({0.0f, a.x - b.x - b.width, b.x - a.x - a.width});
    const float y = std::max({0.0f, a.y - b.y - b.height, b.y - a.y - a.height});
    return std::max(x, y);
}
// Below in the tree, not on the screen. A node counts as below itself.
bool isBelow(const Node* node, const Node* branch) {
    for (; node; node = node->parent())
        if (node == branch) return true;
    return false;
}

/// With the named places that it stands in.
string called(const Node* node) {
    // At most two ancestors are put in front. Those without a name, with a slash in it, or called
    // content are passed over, as they wouldn't help to find the place.
    string name = node->name();
    int more = 2;
    for (const Node* at = node->parent(); at && more > 0; at = at->parent()) {
        if (at->name().empty() || at->name().find('/') != string::npos || at->name().find("ontent") != string::npos)
            continue;
        name = at->name() + "/" + name;
        --more;
    }
    return name;
}
/// Cells of a list, tabs, pieces of a jigsaw: a slip among them costs nothing.
string kind(const Node* node) {
    // Digits at the end are cut off, so cell3 and cell12 are the same kind. A name of digits only
    // becomes empty, and all such names are one kind.
    if (node->maybeChild("Text_type1")) return "tab";
    return node->name().substr(0, node->name().find_last_not_of("0123456789") + 1);
}
string number(float value) { return std::to_string(static_cast<int>(std::lround(value))); }
string written(const Rect& r) {
    return number(r.x) + "," + number(r.y) + " " + number(r.width) + "x" + number(r.height);
}

// Goes by the button's name alone: a fragment anywhere in it is enough, in capitals or not. A tab
// doesn't count, whatever its name.
bool spends(const Node* node) {
    static const std::regex names("buy|duihuan|call_|quick|diamod|zsh|gems|BaoShi|unlock", std::regex::icase);
    return dynamic_cast<const Button*>(node) && kind(node) != "tab" && std::regex_search(node->name(), names);
}
/// Turns pages rather than being tapped.
bool isSwept(const Part& part) { return part.shown.width > 400 && !dynamic_cast<const Button*>(part.node); }
/// A finger aims at its middle, far from the neighbour.
bool isLarge(const Part& part) { return std::min(part.shown.width, part.shown.height) >= 100; }
/// Pests of the guard game: they run about, and across each other.
bool runs(const Node* node) {
    // The whole name has to match here, while the lists of pictures below are searched for
    // anywhere in the path.
    static const std::regex names("chongzi|laoshu|woniu");
    return std::regex_match(node->name(), names);
}
/// Light and ornaments that nothing disappears under.
bool isThin(const string& picture) {
    static const std::regex names("halo|glow|/title|frame_on|card_on|decor|corner|view|hand|wheel");
    return std::regex_search(picture, names);
}

/// What texts are written on.
bool isCard(const string& picture) {
    static const std::regex names("/(card|panel|plate|btn_|ribbon|tip)");
    return std::regex_search(picture, names);
}

// A point far outside is clipped by any ancestor that cuts off its children, so this finds them
// without knowing their types. Each one narrows the box further, down to an area of 0 when nothing
// is left to see.
Rect leftByClips(const Node* node, Rect box) {
    constexpr Vec2 farAway{-1e6f, -1e6f};
    for (const Node* above = node->parent(); above; above = above->parent())
        if (above->clips(farAway)) box = common(box, above->worldBounds());
    return box;
}

/// It gets a finger there, or the plate that it is a part of.
bool isFirst(const Node* node, Vec2 at) {
    // Takers that let the touch through are passed over; the first that is the node itself or
    // swallows decides. A swallowing ancestor still counts for the node if it isn't a button and
    // the point isn't too far off for it. With no such taker the answer is no.
    for (const Node* taker : Touches::under(at))
        if (taker == node || taker->swallowsTouch())
            return taker == node ||
                   (isBelow(node, taker) && !taker->isButton() && taker->missedBy(at) < Node::notMeant);
    return false;
}
/// As far as a finger may go from its middle in this direction, and it is still the one.
float feltTo(const Node* node, Vec2 middle, Vec2 direction, float own) {
    // Comes inwards in steps of 4 from half a thumb away, so the farthest point that still works
    // is the answer, and the ones between aren't asked. The result is never less than own, the
    // half of the box itself.
    for (float far = Widget::thumb / 2; far > own; far -= 4)
        if (isFirst(node, middle + direction * far)) return far;
    return own;
}
/// Does a finger that hits it, at its nearest to this neighbour, press that instead?
bool isTakenBy(const Part& part, const Part& neighbour) {
    // What lies inside the part, like a button on a card, is meant to take the finger there and
    // isn't a wrong press.
    if (!part.node->isAimedAt() || within(neighbour.box, part.box, 3)) return false;
    const Vec2 to = neighbour.box.middle();
    const Rect& own = part.shown;
    const Vec2 at{std::clamp(to.x, own.x + 1, own.x + own.width - 1),
                  std::clamp(to.y, own.y + 1, own.y + own.height - 1)};
    // If the neighbour itself lies at this point, the two overlap, which now() reports in its own
    // way; beyond a thumb's length no mix-up is looked for.
    if (own.width < 2 || own.height < 2 || neighbour.node->hit(at) || (at - to).length() > Widget::thumb) return false;
    bool taken = false;
    // The order decides: the neighbour before the part means a wrong press, the part before the
    // neighbour doesn't. A taker that keeps the touch for itself ends the search with no.
    for (const Node* taker : Touches::under(at)) {
        if (taker == part.node) return taken;
        taken |= taker == neighbour.node;
        if (taker->takesTouch(at) && taker->swallowsTouch()) break;
    }
    return false;
}
/// How large a thumb feels it.
Size felt(const Node* node, const Rect& box) {
    // Both directions are added, so a box 40 wide that is felt as far as 36 to the left but only
    // its own 20 to the right, where a neighbour begins, is 56 wide to a thumb.
    const auto across = [&](Vec2 way, float own) {
        return feltTo(node, box.middle(), way, own) + feltTo(node, box.middle(), -way, own);
    };
    return {across({1, 0}, box.width / 2), across({0, 1}, box.height / 2)};
}

/// It isn't coming or going.
bool isSolid(const Node* node) {
    // The node may be half transparent by itself, but its ancestors have to be nearly opaque: one
    // that is fading takes everything in it along, and a text caught in that moment would be
    // called pale for nothing.
    if (node->opacity() < 100) return false;
    while ((node = node->parent()))
        if (node->opacity() < 250) return false;
    return true;
}

// Begins with the node itself, so a ScrollView is listed, too. What is listed may lie beyond the
// screen, since it can be scrolled into sight.
bool isListed(const Node* node) {
    for (; node; node = node->parent())
        if (dynamic_cast<const ScrollView*>(node)) return true;
    return false;
}

/// Below the sheet of another page, or a panel that takes its place.
bool isHidden(const std::vector<Part>& parts, std::size_t part) {
    // Only what comes earlier in the list lies above. A picture hides the part if it covers all
    // that is shown of it, is larger than 100 by 100, and either takes touches or isn't one of the
    // thin ones.
    for (std::size_t i = 0; i < part; ++i)
        if (const auto* sheet = dynamic_cast<ImageView*>(parts[i].node);
            sheet && parts[i].picture && area(parts[i].shown) > 10000 && within(parts[part].shown, parts[i].shown, 0) &&
            (sheet->touchEnabled() || !isThin(pictureOf(parts[i]))))
            return true;
    return false;
}

bool hasWord(const std::vector<Part>& parts, const Part& countdown) {
    // The countdown is told from its neighbours by its address, so it has to be an element of
    // parts and not a copy. Another text less than 40 away explains it, or a picture smaller than
    // 60 on both sides.
    return std::ranges::any_of(parts, [&](const Part& by) {
        const bool sign = by.picture && std::max(by.box.width, by.box.height) < 60;
        return &by != &countdown && (by.text || sign) && gap(by.box, countdown.box) < 40;
    });
}

/// It looks like a button and nothing lies over it, but a finger on it presses nothing.
bool isDead(const Part& part) {
    // The picture flag has to be asked first, as pictureOf() relies on it.
    const Vec2 middle = part.box.middle();
    if (!part.picture || pictureOf(part).find("/btn_") == string::npos || !part.shown.contains(middle)) return false;
    auto* widget = static_cast<Widget*>(part.node);
    if (!widget->enabled()) return false;
    const bool touch = widget->touchEnabled();
    // Switched on just for this question, so that the widget can appear among the takers even if
    // it is off now. The old state has to be back before any of the returns below, or the check
    // would change the game.
    widget->setTouchEnabled(true);
    const std::vector<Node*> takers = Touches::under(middle);
    widget->setTouchEnabled(touch);
    // Any taker with a handler means that a press does something. If a taker without one swallows
    // the touch first, the part is dead only when it stands before that taker; a widget that isn't
    // among the takers at all is not called dead.
    for (const Node* taker : takers) {
        if (static_cast<const Node*>(widget) == taker && !widget->hasHandler()) continue;
        if (const auto* other = dynamic_cast<const Widget*>(taker); other && other->hasHandler()) return false;
        if (taker->swallowsTouch()) return std::ranges::find(takers, widget) < std::ranges::find(takers, taker);
    }
    return false;
}

/// It goes on beyond its edge, and nothing that is cut there tells so.
bool endsUnseen(const ScrollView* list, const std::vector<Part>& parts) {
    // Only the right or the lower end is looked at, y growing upwards. With the view's lower edge
    // at 100 and the content's at 40, 60 are still to come. A row from 80 to 130 is cut by 20 and
    // shows 30, which is enough to tell; a row that ends just at the edge tells nothing.
    constexpr float much = 12, cut = 4;
    const Rect view = list->worldBounds(), inner = list->inner()->worldBounds();
    const bool across = list->isHorizontal();
    const float more = across ? inner.x + inner.width - view.x - view.width : view.y - inner.y;
    return more > much && std::ranges::none_of(parts, [&](const Part& part) {
               if (!isBelow(part.node, list->inner())) return false;
               const Rect& box = part.box;
               const float beyond = across ? box.x + box.width - view.x - view.width : view.y - box.y;
               return beyond > cut && (across ? box.width : box.height) - beyond > much;
           });
}

// What is on the screen now, to be read, or a branch of it.
class Picture {
  public:
    // The ground stays wherever the branch draws nothing. The default is transparent, so that
    // seenAround() can read from alpha where the window leaves a view of what is below.
    explicit Picture(Node* branch, Color ground = {0, 0, 0, 0}) {
        // Made at the first call with the window's size at that time, and never deleted. All
        // pictures draw into it, so each must hold pixels of its own: now() still reads the first
        // picture after a second one was drawn.
        static Hold<RenderTarget>& target =
            *new Hold<RenderTarget>;  // one for all: making it takes longer than drawing
        if (!target) target = RenderTarget::create(Director::windowSize(), 1);
        target->clear(ground);
        target->draw(branch);
        pixels_ = {target->read(), SDL_FreeSurface};
    }
    /// How much one sees of what lies below this branch, right around the box.
    float seenAround(const Rect& box) const {
        // Samples the four sides of a ring 8 outside the box and averages how transparent they
        // are: 0 where the window covers everything, 1 where it draws nothing. A quarter of clear
        // points gives 0.25, which is over kSeen. Points off the picture don't count, and if none
        // is left the answer is 0.
        constexpr float beside = 8;
        const Rect ring{box.x - beside, box.y - beside, box.width + 2 * beside, box.height + 2 * beside};
        float seen = 0, points = 0;
        for (float way = 0; way <= 1; way += 0.05f)
            for (const Vec2 at : {Vec2{way, 0}, Vec2{way, 1}, Vec2{0, way}, Vec2{1, way}}) {
                const int x = static_cast<int>(ring.x + at.x * ring.width);
                const int y = static_cast<int>(ring.y + at.y * ring.height);
                if (x < 0 || y < 0 || x >= pixels_->w || y >= pixels_->h) continue;
                // Rows of the surface are counted from the top, the boxes from the bottom, hence
                // the turn.
                seen += 1 - static_cast<float>(colorAt(x, pixels_->h - 1 - y).a) / 255;
                ++points;
            }
        return points > 0 ? seen / points : 0;
    }
    /// Of its letters, or the line around them, to what they stand on: 21 for black on white, 1 for no difference.
    float contrast(const Rect& box) const {
        // The lightest and the darkest fiftieth are left out, so that a few stray pixels don't
        // make the contrast. A box of 100 by 20 has 2000 values, of which number 40 and number
        // 1959 are compared. White on black gives 1.05 / 0.05 = 21, and an empty box gets the
        // same, so it is never called pale.
        std::vector<float> light;
        for (int y = static_cast<int>(box.y); y < static_cast<int>(box.y + box.height); ++y)
            for (int x = static_cast<int>(box.x); x < static_cast<int>(box.x + box.width); ++x)
                light.push_back(lightAt(x, pixels_->h - 1 - y));
        if (light.empty()) return 21;
        std::ranges::sort(light);
        const std::size_t few = light.size() / 50;
        return (light[light.size() - 1 - few] + 0.05f) / (light[few] + 0.05f);
    }

  private:
    Color colorAt(int x, int y) const {
        // The pitch is in bytes and may be more than the width needs, so the row is found by bytes
        // and only then read as pixels of four bytes.
        const auto* row =
            static_cast<const uint8_t*>(pixels_->pixels) + static_cast<std::ptrdiff_t>(y) * pixels_->pitch;
        Color color;
        SDL_GetRGBA(reinterpret_cast<const uint32_t*>(row)[x], pixels_->format, &color.r, &color.g, &color.b, &color.a);
        return color;
    }
    float lightAt(int x, int y) const {
        // Built once, since pow() for each pixel would be slow. It turns a stored colour value
        // into an amount of light; the three weights below add up to 1, so white gives 1 and black
        // 0.
        static const std::vector<float> linear = [] {
            std::vector<float> all;
            for (int one = 0; one < 256; ++one) all.push_back(std::pow(static_cast<float>(one) / 255, 2.2f));
            return all;
        }();
        const Color color = colorAt(x, y);
        return 0.2126f * linear[color.r] + 0.7152f * linear[color.g] + 0.0722f * linear[color.b];
    }
    std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)> pixels_{nullptr, SDL_FreeSurface};
};

/// How its letters look on what they are written on.
void read(const std::vector<Part>& parts, std::size_t which, std::vector<string>& found) {
    static const std::regex countdown("\\d\\d:\\d\\d");
    const Part& one = parts[which];
    const auto* text = static_cast<const Text*>(one.node);
    const string name = called(text) + " \"" + text->text().substr(0, 40) + "\" ";
    // The size on the screen, after all scaling: letters of 20 in a text shown at 0.7 of its
    // height count as 14 and are too small. The 1 keeps a text without height from dividing by 0.
    const float letters = text->letters() * one.box.height / std::max(1.0f, text->size().height);
    if (letters < kLetters) found.push_back("small letters: " + name + number(letters));
    if (std::regex_search(text->text(), countdown) && !hasWord(parts, one))
        found.push_back("a countdown to what? " + name);
    // The search starts at the text and goes down, so it finds the nearest card beneath its
    // middle. Faint cards are passed over, and a text without a card has no edges to keep to.
    const auto card =
        std::find_if(parts.begin() + static_cast<std::ptrdiff_t>(which), parts.end(), [&](const Part& part) {
            return part.picture && part.box.contains(one.box.middle()) && part.node->opacity() >= 100 &&
                   isCard(pictureOf(part));
        });
    if (card == parts.end()) return;
    const float right = one.shown.x + one.shown.width - card->box.x - card->box.width;
    const bool button = pictureOf(*card).find("btn_") != string::npos || pictureOf(*card).find("plate") != string::npos;
    // On a button or plate the words have to stay 4 away from the side, elsewhere they may reach
    // it. Words that begin 3 inside the edge give -3, which is reported on a button but not on a
    // card.
    if (const float over = std::max(card->box.x - one.shown.x, right); over > (button ? -4 : 0))
        found.push_back("over the edge: " + name + "by " + number(over) + " of " + pictureOf(*card));
    if (pictureOf(*card).ends_with("/panel.png")) return;  // its title stands on a ribbon that crosses the edge
    const float air = 0.2f * letters;                      // above and below what is written
    // A text's box may stick out by a fifth of its letter size before it counts, and by 1 more.
    // With letters of 20 that is 4: sticking out by 6 leaves 2 and is reported, by 4.5 isn't.
    const float low = card->box.y - one.shown.y - air;
    const float high = one.shown.y + one.shown.height - air - card->box.y - card->box.height;
    if (const float over = std::max(low, high); over > 1)
        found.push_back("over the upper or lower edge: " + name + "by " + number(over) + " of " + pictureOf(*card));
}

}  // namespace

std::vector<string> Stumbles::now() {
    std::vector<string> found;
    const Size size = Director::windowSize();
    const Rect screen{{}, size};
    std::vector<Part> parts;  // topmost first, down to what fills the screen and takes every touch
    std::vector<const ScrollView*> lists;
    bool covered = !Director::running();
    Node* shade = nullptr;  // of the topmost window
    // The walk can't be stopped, so after the cover every further node returns at once. The cover
    // itself doesn't become a part.
    if (!covered)
        Director::running()->eachFromTop([&](Node* node) {
            if (covered || !node->seen()) return;
            auto* widget = dynamic_cast<Widget*>(node);
            if (!widget) return;
            const Rect box = node->worldBounds();
            const bool takes = widget->touchEnabled() && widget->swallow();
            // From here down no finger gets through, so nothing below can be pressed by mistake.
            // The 1 allows for rounding.
            if (takes && box.width >= size.width - 1 && box.height >= size.height - 1) {
                covered = true;
                if (node->name() == "Panel_shadow") shade = node;
                return;
            }
            if (const auto* list = dynamic_cast<ScrollView*>(node); list && list->touchEnabled()) lists.push_back(list);
            const auto* text = dynamic_cast<Text*>(node);
            const auto* image = dynamic_cast<ImageView*>(node);
            const Part part{node,
                            box,
                            leftByClips(node, box),
                            widget->touchEnabled() && widget->hasHandler(),
                            text && !text->text().empty(),
                            image && image->frame()};
            if (part.touch || part.text || part.picture) parts.push_back(part);
        });

    // Thumbs.
    std::vector<const Part*> touches;
    // These point into parts, which must not grow or be sorted from here on.
    for (const Part& part : parts)
        if (part.touch && area(common(part.shown, screen)) > 0) touches.push_back(&part);
    for (std::size_t i = 0; i < touches.size(); ++i) {
        const Part& one = *touches[i];
        const bool listed = isListed(one.node);
        // A cell that is half scrolled away or lies under something feels small only for now, so
        // the size is judged just when all of it shows and its middle is its own.
        const bool whole = within(one.box, common(one.shown, screen), 1) && isFirst(one.node, one.box.middle());
        if (const Size size = felt(one.node, one.box);
            whole && (std::max(size.width, size.height) < kThumb || std::min(size.width, size.height) < kThumbInARow))
            found.push_back("small: " + called(one.node) + " " + written(one.box) + ", felt " + number(size.width) +
                            "x" + number(size.height));
        // The box is meant here and not what is shown, since a panel may have cut off the part
        // that leans out.
        if (!listed && !within(one.box, screen, 1))
            found.push_back("leans out: " + called(one.node) + " " + written(one.box));
        // Who presses whom isn't the same both ways, so this goes over all the others, while the
        // pairs below are looked at once.
        for (const Part* other : touches)
            if (other != &one && isTakenBy(one, *other))
                found.push_back("presses another: " + called(one.node) + " " + written(one.box) + " presses " +
                                called(other->node) + " " + written(other->box));
        // j is greater than i, so one always lies above below.
        for (std::size_t j = i + 1; j < touches.size(); ++j) {
            const Part& below = *touches[j];
            const Rect both = common(one.shown, below.shown);
            if (both.width > 1 && both.height > 1) {
                // A button on a clearly larger surface belongs there: 1.5 times its area is the
                // limit.
                if (within(one.shown, below.shown, 3) && area(below.shown) > 1.5f * area(one.shown)) continue;
                if (isBelow(one.node, below.node) || isBelow(below.node, one.node)) continue;
                if (within(below.shown, one.shown, 4)) continue;  // one takes the other's place
                if (isSwept(below) || runs(one.node)) continue;
                found.push_back("reaches under: " + called(below.node) + " " + written(below.shown) + " under " +
                                called(one.node) + " " + written(one.shown));
                // Things that overlap have a gap of 0 and would be reported a second time as near.
                continue;
            }
            const bool money = spends(one.node) || spends(below.node);
            // Neighbours of one kind may stand close, unless one of them spends something.
            if (!money && kind(one.node) == kind(below.node)) continue;
            if (isSwept(one) || isSwept(below) || isLarge(one) || isLarge(below)) continue;
            const float wanted = money ? kApartMoney : kApart;
            // Half a unit is allowed for rounding: next to something that spends, 11.4 is too near
            // and 11.5 is enough.
            if (const float apart = gap(one.shown, below.shown); apart < wanted - 0.5f)
                found.push_back("near: " + called(one.node) + " " + written(one.shown) + " and " + called(below.node) +
                                " " + written(below.shown) + " gap " + number(apart));
        }
    }

    // Eyes.
    const Picture picture(Director::running(), Color::black());
    // The window is drawn once more alone, without the scene behind it, because only then does
    // alpha tell where it has no ground of its own. Without a Panel_shadow there is no such window
    // to ask for.
    if (shade) {
        const Picture window(Form::of(shade));
        for (const Part* button : touches) {
            const bool round = button->box.width < 1.3f * button->box.height;  // one that closes leans over the corner
            if (round || !dynamic_cast<Button*>(button->node) || !within(button->box, screen, 0)) continue;
            if (const float seen = window.seenAround(button->shown); seen > kSeen)
                found.push_back("stands among what lies below: " + called(button->node) + " " +
                                std::to_string(seen).substr(0, 4));
        }
    }
    for (std::size_t i = 0; i < parts.size(); ++i) {
        const Part& one = parts[i];
        if (one.picture) {
            const SpriteFrame* frame = static_cast<ImageView*>(one.node)->frame();
            const string& path = frame->texture()->path();
            if (path.ends_with("/panel.png") && one.box.width > 300)
                for (const Part* button : touches) {
                    if (isListed(button->node) || !button->box.meets(one.box)) continue;
                    // The lower 22 of a wide panel are taken as its frame. With the panel at 100
                    // the frame ends at 122: a button from 118 to 180 stands on it, one that
                    // begins at 122 doesn't.
                    const float line = one.box.y + 22;
                    if (button->box.y < line && button->box.y + button->box.height > one.box.y)
                        found.push_back("on the lower frame: " + called(button->node) + " " + written(button->box) +
                                        " frame ends at " + number(line));
                }
        }
        if (!one.text || area(common(one.shown, screen)) <= 0 || isHidden(parts, i)) continue;
        const string words = "\"" + static_cast<Text*>(one.node)->text().substr(0, 40) + "\" ";
        // Pixels are read only for a text that shows whole and isn't fading, as others would give
        // the contrast of something else. For the rest 21 stands in, which is never too little.
        const bool whole = within(one.box, common(one.shown, screen), 1) && isSolid(one.node);
        if (const float contrast = whole ? picture.contrast(one.box) : 21; contrast < kContrast)
            found.push_back("pale: " + called(one.node) + " " + words + std::to_string(contrast).substr(0, 4));
        if (!isListed(one.node) && !within(one.box, screen, 0))
            found.push_back("cut: " + called(one.node) + " " + words + written(one.box));
        // Only what comes before the text can cover it; its own children and faint things don't.
        for (std::size_t j = 0; j < i; ++j) {
            const Part& above = parts[j];
            if ((!above.picture && !above.text) || isBelow(above.node, one.node) || above.node->opacity() < 100)
                continue;
            if (above.picture && isThin(pictureOf(above))) continue;
            const Rect both = common(one.shown, above.shown);
            if (static_cast<Text*>(one.node)->text().find("   ") != string::npos) continue;  // room for a picture
            // Boxes are a little larger than the letters in them, so an overlap has to be wider
            // than 6 and higher than 8 to count.
            if (both.width > 6 && both.height > 8)
                found.push_back("covered: " + called(one.node) + " " + words + written(one.shown) + " by " +
                                called(above.node) + " " + written(above.shown));
        }
    }
    // A button that can be touched may have no picture, so its frame is asked for before the path.
    for (const Part* button : touches)
        if (const auto* image = dynamic_cast<const Button*>(button->node);
            image && image->enabled() && image->frame() && pictureOf(*button).find("grey") != string::npos)
            found.push_back("looks switched off: " + called(button->node));
    // Goes over all parts and not over touches, since what is looked for here has no handler or is
    // switched off and so isn't in touches.
    for (std::size_t i = 0; i < parts.size(); ++i)
        if (isDead(parts[i]) && !isHidden(parts, i))
            found.push_back("only looks like a button: " + called(parts[i].node));
    for (std::size_t i = 0; i < parts.size(); ++i)
        if (parts[i].text && area(common(parts[i].shown, screen)) > 0 && !isHidden(parts, i)) read(parts, i, found);
    for (const ScrollView* list : lists)
        if (endsUnseen(list, parts)) found.push_back("nobody sees that it goes on: " + called(list));
    for (const Part* button : touches) {  // words that stand alone on it
        std::vector<const Part*> on;
        for (const Part& part : parts)
            if (part.node != button->node && isBelow(part.node, button->node)) on.push_back(&part);
        // With a picture next to the words there are two parts, and the words rightly stand aside.
        // Only a text that is alone on its button has to be in the middle, give or take 4.
        if (on.size() != 1 || !on[0]->text || !dynamic_cast<Button*>(button->node)) continue;
        if (const float beside = on[0]->box.middle().x - button->box.middle().x; std::abs(beside) > 4)
            found.push_back("beside the middle: " + called(button->node) + " by " + number(beside));
    }
    return found;
}
