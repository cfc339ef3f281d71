/*
 * Turns the plain entries of one layout into a plan of its node tree and a plan of its timeline,
 * and gathers mistakes as text rather than stopping at them. The tree is walked from the root
 * down: a node's kind is settled first, then its fields are looked up in one table that says which
 * kinds may have a field and how it is stored. `Value` stands between JSON and plan: it converts
 * what it is given and raises `wrong` when it can't, which the planner turns into a complaint. The
 * timeline comes second, because its tracks name nodes that are searched for in the finished tree.
 */
#include "ui/LayoutFile.h"

#include <algorithm>
#include <cstdlib>

#include "draw/Art.h"
#include "store/Files.h"
#include "ui/LayoutEntries.h"

namespace eng {

using namespace json;

namespace {

using Kind = NodePlan::Kind;

/// One value of a field, read as what the field wants.
struct Value {
    // Borrowed from the JSON document, which has to outlive this, and read without a null check.
    const Json* json;
    bool chinese;
    // Raised by a reader that can't use the JSON, which then gives back a fallback such as 0 or an
    // empty text. Whoever reads has to look here afterwards.
    bool wrong = false;

    float number() {
        if (json->IsNumber()) return json->GetFloat();
        if (json->IsString()) {  // a number that came through a word in braces
            char* end;
            const float value = std::strtof(json->GetString(), &end);
            // The whole string has to be used up: "12.5" passes, while "12px" and "" are wrong.
            if (end != json->GetString() && !*end) return value;
        }
        return wrong = true, 0.f;
    }
    // Cuts the fraction off, so 2.9 becomes 2.
    int whole() { return static_cast<int>(number()); }
    bool flag() {
        if (!json->IsBool()) wrong = true;
        return json->IsTrue();
    }
    std::string text() {
        // A list of two is a pair of languages, English first: ["Yes", "Shi"] gives "Shi" when
        // `chinese` is set. The loop also unwraps a pair within a pair. A whole number is accepted
        // as text too, so 7 becomes "7".
        const Json* v = json;
        while (v->IsArray() && v->Size() == 2) v = &(*v)[chinese ? 1 : 0];
        if (v->IsString()) return std::string(view(*v));
        if (v->IsInt()) return std::to_string(v->GetInt());
        return wrong = true, "";
    }
    // The part has a `wrong` of its own that starts out false. A mistake in it is lost unless the
    // caller carries it back. `i` must lie within the list, so check with `isList` first.
    Value part(rapidjson::SizeType i) { return {&(*json)[i], chinese}; }
    bool isList(rapidjson::SizeType size) {
        if (json->IsArray() && json->Size() == size) return true;
        wrong = true;
        return false;
    }
    Vec2 point() {
        if (!isList(2)) return {};
        Value x = part(0), y = part(1);
        const Vec2 made{x.number(), y.number()};
        wrong = x.wrong || y.wrong;
        return made;
    }
    Size size() {
        const Vec2 v = point();
        return {v.x, v.y};
    }
    // One number serves both axes: 2 gives {2, 2}, [1, 2] gives {1, 2}.
    Vec2 pointOrNumber() {
        if (json->IsArray()) return point();
        const float both = number();
        return {both, both};
    }
    Color color() {
        const std::string hex = text();
        char* end = nullptr;
        const unsigned long rgb = std::strtoul(hex.c_str(), &end, 16);
        if (hex.size() != 6 || *end) return wrong = true, Color{};
        // Each cast keeps the lowest eight bits of what the shift leaves: "ff8000" gives 255, 128
        // and 0.
        return {static_cast<uint8_t>(rgb >> 16), static_cast<uint8_t>(rgb >> 8), static_cast<uint8_t>(rgb)};
    }
    /// The place of the text in a list of words.
    int oneOf(std::initializer_list<std::string_view> words) {
        // Some callers cast the place to an enum or count with it, so the order of their words is
        // part of their meaning. An unknown word gives 0, the same as the first word, and only
        // `wrong` tells the two apart.
        const std::string given = text();
        int i = 0;
        for (std::string_view word : words) {
            if (word == given) return i;
            ++i;
        }
        return wrong = true, 0;
    }
};

// `kinds` is a set of `Kind` bits that may have the field. `read` is a plain function pointer, so
// the lambdas in the table can't capture anything.
struct Field {
    unsigned kinds;
    void (*read)(NodePlan&, Value&);
};

constexpr unsigned all = ~0u;
constexpr unsigned pictured = Kind::image | Kind::button | Kind::panel | Kind::scroll | Kind::list | Kind::bar;
constexpr unsigned scrolling = Kind::scroll | Kind::list;
// Leaves out the three kinds whose entries get a complaint for "touch", "swallow" or "disabled".
constexpr unsigned touchable = all & ~(Kind::node | Kind::particles | Kind::layer);
constexpr unsigned filled = Kind::panel | scrolling | Kind::layer;
constexpr unsigned lettered = Kind::text | Kind::button | Kind::field;

/// The whole vocabulary. A thread may still read while the program ends.
const std::unordered_map<std::string_view, Field>& vocabulary() {
    using P = NodePlan;
    // Built at the first call and never destroyed. The keys are views of string literals, so they
    // stay valid as long as the map does.
    static const auto& fields = *new const std::unordered_map<std::string_view, Field>{
        {"name", {all, [](P& p, Value& v) { p.name = v.text(); }}},
        {"at", {all, [](P& p, Value& v) { p.at = v.point(); }}},
        {"mid", {all, [](P& p, Value& v) { p.at = v.point(), p.fromMiddle = true; }}},
        {"size", {all, [](P& p, Value& v) { p.size = v.size(); }}},
        {"anchor", {all, [](P& p, Value& v) { p.anchor = v.point(); }}},
        {"scale", {all, [](P& p, Value& v) { p.scale = v.pointOrNumber(); }}},
        {"rotate", {all, [](P& p, Value& v) { p.rotation = v.number(); }}},
        {"z", {all, [](P& p, Value& v) { p.z = v.whole(); }}},
        {"tag", {all, [](P& p, Value& v) { p.tag = v.whole(); }}},
        {"opacity", {all, [](P& p, Value& v) { p.opacity = v.whole(); }}},
        {"cascade", {all, [](P& p, Value& v) { p.cascade = v.flag(); }}},
        {"hidden", {all, [](P& p, Value& v) { p.hidden = v.flag(); }}},
        {"color", {all, [](P& p, Value& v) { p.color = v.color(); }}},

        {"touch", {touchable, [](P& p, Value& v) { p.touch = v.flag(); }}},
        {"swallow", {touchable, [](P& p, Value& v) { p.swallow = v.flag(); }}},
        {"disabled", {touchable, [](P& p, Value& v) { p.disabled = v.flag(); }}},

        {"picture", {pictured | Kind::digits, [](P& p, Value& v) { p.picture = v.text(); }}},
        {"pressed", {Kind::button, [](P& p, Value& v) { p.pressed = v.text(); }}},
        {"disabledPicture", {Kind::button, [](P& p, Value& v) { p.disabledPicture = v.text(); }}},
        {"file", {Kind::particles, [](P& p, Value& v) { p.picture = v.text(); }}},
        {"nine",
         {pictured,
          [](P& p, Value& v) {
              // With any other length `nine` keeps its former value, and `isList` has already
              // raised `wrong`.
              if (!v.isList(4)) return;
              float side[4] = {};
              for (int i = 0; i < 4; ++i) {
                  Value part = v.part(i);
                  side[i] = part.number();
                  // Gathered with |= so that one bad side is remembered even when later sides are
                  // good.
                  v.wrong |= part.wrong;
              }
              p.nine = Rect{side[0], side[1], side[2], side[3]};
          }}},
        {"keep", {Kind::image | Kind::button, [](P& p, Value& v) { p.keepShape = v.flag(); }}},
        {"flip",
         {Kind::image | Kind::button,
          [](P& p, Value& v) {
              // The places 0, 1 and 2 become 1, 2 and 3, whose bits are the axes: "xy" is 3, which
              // holds both bit 1 for x and bit 2 for y.
              const int axes = 1 + v.oneOf({"x", "y", "xy"});
              p.flipX = axes & 1, p.flipY = axes & 2;
          }}},

        {"text", {Kind::text | Kind::button | Kind::digits, [](P& p, Value& v) { p.label = v.text(); }}},
        {"placeholder", {Kind::field, [](P& p, Value& v) { p.label = v.text(); }}},
        {"font", {lettered, [](P& p, Value& v) { p.style.size = v.number(); }}},
        {"outline",
         {Kind::text | Kind::button,
          [](P& p, Value& v) {
              if (!v.isList(2)) return;
              Value color = v.part(0), width = v.part(1);
              p.style.outlineColor = color.color(), p.style.outline = width.number();
              // Both parts were read through copies, so their mistakes have to be brought back
              // here.
              v.wrong = color.wrong || width.wrong;
          }}},
        {"align",
         {Kind::text,
          [](P& p, Value& v) { p.style.align = static_cast<TextStyle::Align>(v.oneOf({"left", "center", "right"})); }}},
        {"valign",
         {Kind::text,
          [](P& p, Value& v) { p.vertical = static_cast<Text::Vertical>(v.oneOf({"top", "middle", "bottom"})); }}},
        {"fit", {Kind::text, [](P& p, Value& v) { p.fit = v.number(); }}},
        {"textColor", {Kind::button, [](P& p, Value& v) { p.titleColor = v.color(); }}},
        {"textAt", {Kind::button, [](P& p, Value& v) { p.titleAt = v.point(); }}},

        {"fill", {filled, [](P& p, Value& v) { p.fill = v.color(); }}},
        {"fillOpacity", {filled, [](P& p, Value& v) { p.fillOpacity = v.whole(); }}},
        {"clip", {Kind::panel | scrolling, [](P& p, Value& v) { p.clip = v.flag(); }}},

        {"inner", {scrolling, [](P& p, Value& v) { p.inner = v.size(); }}},
        {"direction",
         {scrolling,
          [](P& p, Value& v) {
              // "vertical" sets neither flag. An unknown word also counts as vertical, along with
              // a complaint.
              const int way = v.oneOf({"vertical", "horizontal", "both"});
              p.horizontal = way == 1, p.bothWays = way == 2;
          }}},
        {"bounce", {scrolling, [](P& p, Value& v) { p.bounce = v.flag(); }}},
        {"bar", {scrolling, [](P& p, Value& v) { p.scrollBar = v.flag(); }}},
        {"gap", {Kind::list, [](P& p, Value& v) { p.gap = v.number(); }}},

        {"percent", {Kind::bar, [](P& p, Value& v) { p.percent = v.number(); }}},
        {"from", {Kind::bar, [](P& p, Value& v) { p.fromRight = v.oneOf({"left", "right"}) == 1; }}},
        {"first",
         {Kind::digits,
          [](P& p, Value& v) {
              // Exactly one char is wanted. A longer text earns a complaint but still hands over
              // its first char; an empty one leaves `firstDigit` as it was.
              const std::string first = v.text();
              if (first.size() != 1) v.wrong = true;
              if (!first.empty()) p.firstDigit = first[0];
          }}},
        {"count", {Kind::digits, [](P& p, Value& v) { p.count = std::max(1, v.whole()); }}},
        {"max", {Kind::field, [](P& p, Value& v) { p.max = v.whole(); }}},
        {"password", {Kind::field, [](P& p, Value& v) { p.password = v.flag(); }}},
        {"play", {Kind::node, [](P& p, Value& v) { p.playRange = v.text(); }}},
        {"block", {Kind::node, [](P& p, Value& v) { p.playFile = "res/ui/" + v.text() + ".csb"; }}},
    };
    return fields;
}

struct KindName {
    const char* name;
    Kind kind;
};
// Read in both directions: `plan` finds the kind for a word in "kind", and `nameOf` finds the word
// for a complaint. A new kind needs a row here to be usable from a file by name.
constexpr KindName kindNames[] = {
    {"node", Kind::node}, {"panel", Kind::panel},   {"button", Kind::button}, {"image", Kind::image},
    {"text", Kind::text}, {"scroll", Kind::scroll}, {"list", Kind::list},     {"field", Kind::field},
    {"bar", Kind::bar},   {"digits", Kind::digits}, {"layer", Kind::layer},   {"particles", Kind::particles},
};

const char* nameOf(unsigned kind) {
    for (const KindName& each : kindNames)
        if (each.kind == kind) return each.name;
    return "?";
}

// Guesses the kind from the node's name, and the first match wins, so the order matters:
// "Btn_Text" is a button and "TextField_1" a field, because both are asked before "Text". "Layer"
// gives a panel, not `Kind::layer`. Lists, bars, digits, layers and particles are not guessed and
// need a "kind".
Kind kindByName(std::string_view name) {
    const auto has = [&](std::string_view part) { return name.find(part) != name.npos; };
    if (has("Node")) return Kind::node;
    if (has("Panel") || has("Layout") || has("Layer")) return Kind::panel;
    if (name.starts_with("Btn") || name.starts_with("btn") || name.starts_with("Button")) return Kind::button;
    if (has("TextField")) return Kind::field;
    if (has("Text") || has("text") || has("lab") || has("Lab")) return Kind::text;
    if (has("Scrol")) return Kind::scroll;
    return Kind::image;
}

// Used when an entry has no name to go by. An entry with both "text" and "picture" is a text, as
// "text" is asked first.
Kind kindByFields(const Json& entry) {
    if (entry.HasMember("text")) return Kind::text;
    if (entry.HasMember("picture")) return Kind::image;
    if (entry.HasMember("fill")) return Kind::panel;
    return Kind::node;
}

class Planner {
  public:
    Planner(const std::string& file, bool chinese, const std::string& mood, std::vector<std::string>& complaints)
        : file_(file),
          chinese_(chinese),
          mood_(mood),
          isBlock_(file.find("/blocks/") != file.npos),
          complaints_(complaints) {}

    // Fills `out` from one entry and calls itself for the children. `entry` has to be a JSON
    // object. `above` is the path of the parent with a slash at its end, or empty, and serves only
    // the complaints.
    void plan(const Json& entry, const std::string& above, NodePlan& out, bool root = false) {
        const Json* name = member(entry, "name");
        const std::string where =
            root ? "" : above + (name && name->IsString() ? std::string(view(*name)) : "(no name)");
        // The kind has to be known before the fields are read, since it decides which of them are
        // allowed. The guess made here stands if "kind" is absent or unknown.
        out.kind = root ? Kind::node : name && name->IsString() ? kindByName(view(*name)) : kindByFields(entry);
        if (const Json* said = member(entry, "kind")) {
            const std::string kind = Value{said, chinese_}.text();
            const auto* known = std::find_if(std::begin(kindNames), std::end(kindNames),
                                             [&](const KindName& each) { return kind == each.name; });
            if (known == std::end(kindNames))
                complain(where, "there is no kind \"" + kind + "\"");
            else
                out.kind = known->kind;
        }
        for (auto& field : entry.GetObject()) {
            const std::string_view key = view(field.name);
            if (key == "kind" || key == "children") continue;
            const auto known = vocabulary().find(key);
            // An unknown field and one that belongs to other kinds end alike: "pressed" on an
            // image gives: images have no field "pressed".
            if (known == vocabulary().end() || !(known->second.kinds & out.kind)) {
                complain(where, std::string(nameOf(out.kind)) + "s have no field \"" + std::string(key) + "\"");
                continue;
            }
            Value value{&field.value, chinese_};
            const Json *english = member(field.value, "en"), *chinese = member(field.value, "cn");
            // An object with both "en" and "cn" is swapped for the one of the chosen language
            // before the reader sees it, so any field can differ by language. With only one of the
            // two the object stays as it is.
            if (english && chinese) value.json = chinese_ ? chinese : english;
            known->second.read(out, value);
            // The reader has already written its fallback by now: a "z" of true leaves 0 in the
            // plan as well as this complaint.
            if (value.wrong) complain(where, "\"" + std::string(key) + "\" has a value of the wrong sort");
        }
        // Done before the pictures are checked, so that the check looks for the path that will be
        // used. For particles `picture` holds a path without its ending, which is no piece of the
        // kit.
        if (out.kind != Kind::particles)
            for (std::string* picture : {&out.picture, &out.pressed, &out.disabledPicture}) setMood(*picture);
        checkPictures(out, where);
        checkWords(out, where);
        if (const Json* children = member(entry, "children"); children && children->IsArray()) {
            // Sized in one go, so the references to the children handed to the calls below don't
            // move while they are filled.
            out.children.resize(children->Size());
            for (rapidjson::SizeType i = 0; i < children->Size(); ++i)
                plan((*children)[i], root ? "" : where + "/", out.children[i]);
        }
    }

    // `root` must already be planned, since the paths of the tracks are looked up in it. A null
    // timeline leaves `out` untouched.
    void planTimeline(const Json& timeline, const NodePlan& root, TimelinePlan& out) {
        if (!timeline.IsObject()) return;
        for (auto& part : timeline.GetObject()) {
            if (view(part.name) == "ranges" && part.value.IsObject()) {
                for (auto& range : part.value.GetObject()) {
                    Value value{&range.value, chinese_};
                    const Vec2 frames = value.point();
                    // First and last may be the same frame. A bad range is left out of the plan.
                    if (value.wrong || frames.y < frames.x)
                        complain("timeline", "the range \"" + std::string(view(range.name)) + "\" wants [first, last]");
                    else
                        out.ranges[std::string(view(range.name))] = {static_cast<int>(frames.x),
                                                                     static_cast<int>(frames.y)};
                }
            } else if (view(part.name) == "tracks" && part.value.IsObject()) {
                for (auto& node : part.value.GetObject()) {
                    const auto path = LayoutEntries::split(view(node.name));
                    // Only a complaint: the tracks of a node that isn't found are still planned.
                    if (!reaches(root, path, 0))
                        complain("timeline", "there is no node \"" + std::string(view(node.name)) + "\"");
                    if (!node.value.IsObject()) continue;
                    for (auto& property : node.value.GetObject())
                        planTrack(std::string(view(node.name)), view(property.name), property.value, path, out);
                }
            } else {
                complain("timeline", "there is no \"" + std::string(view(part.name)) + "\" in a timeline");
            }
        }
    }

  private:
    void complain(const std::string& where, const std::string& what) {
        // An empty `where`, as the root has, is left out together with its colon.
        complaints_.push_back(file_ + ": " + (where.empty() ? "" : where + ": ") + what);
    }

    /// A piece of the interface kit that moods repaint becomes that of the layout's mood.
    void setMood(std::string& picture) const {
        static constexpr std::string_view kit = "res/pic/ui/", ending = ".png";
        if (mood_.empty() || !picture.starts_with(kit) || !picture.ends_with(ending)) return;
        // The kit's path ends in "/" and the ending starts with ".", so the two can't overlap and
        // the length can't drop below zero. "res/pic/ui/btn/ok.png" has 21 chars; less 11 and 4
        // that leaves 6, "btn/ok".
        const std::string piece = picture.substr(kit.size(), picture.size() - kit.size() - ending.size());
        // The drawing decides whether a piece takes part in moods; without one the picture keeps
        // its path.
        if (!Files::find("res/art/mood/" + piece + ".svg").empty())
            picture = "res/pic/mood/" + mood_ + "/" + piece + ".png";
    }

    void checkPictures(const NodePlan& plan, const std::string& where) {
        if (plan.kind == Kind::particles) {
            if (!plan.picture.empty() && Files::find(plan.picture + ".json").empty())
                complain(where, "there is no file \"" + plan.picture + ".json\"");
            return;
        }
        // The frames of a sheet may come later; they are no paths from "res/". Words may still be missing in a block.
        for (const std::string* picture : {&plan.picture, &plan.pressed, &plan.disabledPicture})
            if (picture->starts_with("res/") && picture->find('{') == picture->npos && !Art::get().exists(*picture))
                complain(where, "there is no picture \"" + *picture + "\"");
    }

    void checkWords(const NodePlan& plan, const std::string& where) {
        // In a block, words in braces may still be open, so they are no mistake there.
        if (isBlock_) return;
        for (const std::string* text : {&plan.name, &plan.label, &plan.picture})
            if (const size_t open = text->find('{'); open != text->npos && text->find('}', open) != text->npos)
                complain(where, "nobody says what \"" + text->substr(open) + "\" means");
    }

    // Searches depth first for the parts of `path` in order. Nodes in between may be skipped:
    // Node_a/Btn_b also finds a Btn_b inside a panel inside Node_a. `path` needs at least one
    // part, as `path[part]` is read unchecked.
    static bool reaches(const NodePlan& node, const std::vector<std::string>& path, size_t part) {
        for (const NodePlan& child : node.children) {
            if (child.name == path[part] && (part + 1 == path.size() || reaches(child, path, part + 1))) return true;
            // Also tried when the child's name matched but the rest of the path wasn't below it,
            // so a second node of the same name further down still gets its chance.
            if (reaches(child, path, part)) return true;
        }
        return false;
    }

    void planTrack(const std::string& node, std::string_view property, const Json& keys,
                   const std::vector<std::string>& path, TimelinePlan& out) {
        using P = TimelinePlan::Property;
        // The place in this list is cast to `TimelinePlan::Property`, so both have to keep the
        // same order.
        static constexpr std::string_view names[] = {"at",      "move",    "scale",   "rotate",
                                                     "opacity", "visible", "picture", "color"};
        const auto* known = std::find(std::begin(names), std::end(names), property);
        if (known == std::end(names))
            return complain("timeline: " + node, "nothing can move \"" + std::string(property) + "\"");
        TimelinePlan::Track track;
        track.path = path;
        track.property = static_cast<P>(known - names);
        // One bad key spoils the whole track: the loop stops there and nothing of the track
        // reaches `out`. An empty list counts as bad too.
        bool good = keys.IsArray() && !keys.Empty();
        for (rapidjson::SizeType i = 0; good && i < keys.Size(); ++i) {
            const Json& from = keys[i];
            if (!from.IsArray() || from.Size() < 2 || from.Size() > 3 || !from[0].IsNumber()) {
                good = false;
                break;
            }
            TimelinePlan::Key key;
            key.frame = from[0].GetFloat();
            Value value{&from[1], chinese_};
            // How much of `key.value` is filled depends on the property: two numbers for places
            // and scales, three for a color, one for the rest, with a flag stored as 1 or 0. A
            // picture goes into `key.picture` instead.
            switch (track.property) {
                case P::at:
                case P::move:
                case P::scale: {
                    const Vec2 v = track.property == P::scale ? value.pointOrNumber() : value.point();
                    key.value[0] = v.x, key.value[1] = v.y;
                    break;
                }
                case P::rotate:
                case P::opacity: key.value[0] = value.number(); break;
                case P::visible: key.value[0] = value.flag(); break;
                // Keys go through the same change of mood as the pictures of nodes, so a swapped
                // picture matches the rest of the layout.
                case P::picture: key.picture = value.text(), setMood(key.picture); break;
                case P::color: {
                    const Color c = value.color();
                    key.value[0] = c.r, key.value[1] = c.g, key.value[2] = c.b;
                }
            }
            // Frames may repeat but not go back: 0, 10, 10 passes, 0, 10, 5 doesn't.
            good = !value.wrong && (track.keys.empty() || track.keys.back().frame <= key.frame);
            if (from.Size() == 3) {
                Value curve{&from[2], chinese_};
                // One is added so that a named curve is never 0: "in" gives 1 and "step" gives 5.
                // The words have to follow the order of `TimelinePlan::Curve`.
                key.curve = static_cast<TimelinePlan::Curve>(1 + curve.oneOf({"in", "out", "inout", "back", "step"}));
                good = good && !curve.wrong;
            }
            track.keys.push_back(std::move(key));
        }
        if (good)
            out.tracks.push_back(std::move(track));
        else
            complain("timeline: " + node,
                     "\"" + std::string(property) +
                         "\" wants a list of [frame, value] or [frame, value, \"curve\"], by frame");
    }

    std::string file_;
    bool chinese_;
    std::string mood_;
    // True when the path has a folder "blocks" with a slash on both sides.
    bool isBlock_;
    // Belongs to the caller and has to outlive the planner.
    std::vector<std::string>& complaints_;
};

}  // namespace

// Gives back an object even when the file yields no root; then the tree stays as it was made and
// the timeline knows only its file. Callers learn of mistakes through `complaints`, not through a
// null.
std::unique_ptr<LayoutFile> LayoutFile::read(const std::string& file, bool chinese,
                                             std::vector<std::string>& complaints) {
    auto made = std::make_unique<LayoutFile>();
    auto timeline = std::make_shared<TimelinePlan>();
    timeline->file = file;
    // Owns the memory behind the JSON and is gone when this returns. The plans can outlast it
    // because names and texts are copied into strings of their own.
    const LayoutEntries entries = LayoutEntries::read(file, chinese, complaints);
    if (!entries.root.IsNull()) {
        Planner planner(file, chinese, entries.mood, complaints);
        planner.plan(entries.root, "", made->root, true);
        planner.planTimeline(entries.timeline, made->root, *timeline);
    }
    made->timeline = std::move(timeline);
    return made;
}

}  // namespace eng
