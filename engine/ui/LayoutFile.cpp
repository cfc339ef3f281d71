#include "ui/LayoutFile.h"

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <functional>

#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include "draw/Art.h"
#include "draw/Texture.h"
#include "store/Files.h"

namespace eng {
namespace {

using Json = rapidjson::Value;
using Pool = rapidjson::Document::AllocatorType;
using Kind = NodePlan::Kind;

std::string_view view(const Json& v) { return {v.GetString(), v.GetStringLength()}; }

/// Null when it has none.
template <class J>
J* member(J& object, const char* name) {
    if (!object.IsObject()) return nullptr;
    auto found = object.FindMember(name);
    return found == object.MemberEnd() ? nullptr : &found->value;
}

bool isPair(const Json& v) { return v.IsArray() && v.Size() == 2 && v[0].IsString() && v[1].IsString(); }

std::vector<std::string> split(std::string_view path) {
    std::vector<std::string> parts;
    for (size_t from = 0, to; from <= path.size(); from = to + 1) {
        to = std::min(path.find('/', from), path.size());
        parts.emplace_back(path.substr(from, to - from));
    }
    return parts;
}

/// The words that stand in braces, and what they mean now.
struct Words {
    std::vector<std::pair<std::string, Json>> list;

    const Json* find(std::string_view name) const {
        for (auto word = list.rbegin(); word != list.rend(); ++word)
            if (word->first == name) return &word->second;
        return nullptr;
    }
    void add(std::string name, const Json& value, Pool& pool) { list.emplace_back(std::move(name), Json(value, pool)); }
    Words copy(Pool& pool) const {
        Words made;
        for (const auto& [name, value] : list) made.add(name, value, pool);
        return made;
    }
};

/// What one file gives after its blocks and repeats were written out.
struct Content {
    Json top{rapidjson::kObjectType};   // fields of the root
    Json nodes{rapidjson::kArrayType};  // plain entries, without repeat or block
    Json timeline;
    bool oneNode = false;  // its node's looks are those of the entry that asks for the block
};

// --- first step: from files to plain entries ---

class Expander {
  public:
    Expander(bool chinese, std::vector<std::string>& complaints) : chinese_(chinese), complaints_(complaints) {}

    bool read(const std::string& file, const Words& words, Content& out) {
        if (depth_ > 12) return complain(file, "takes itself in"), false;
        const rapidjson::Document& document = parse(file);
        if (!document.IsObject()) return false;

        ++depth_;
        const std::string outer = std::exchange(file_, file);
        if (const Json* mood = member<const Json>(document, "mood"); mood && mood->IsString() && mood_.empty()) {
            mood_ = view(*mood);
            if (Art::get().word("mood", mood_, "rose").empty()) complain(file, "there is no mood \"" + mood_ + "\"");
        }
        Json top = fill(document, words, true);
        if (const Json* base = member(top, "base")) takeBlock(*base, top, words.copy(pool_), out);
        for (auto& field : top.GetObject()) {
            const std::string_view name = view(field.name);
            if (name == "nodes") {
                expandAll(field.value, out.nodes);
            } else if (name == "node") {
                out.oneNode = true;
                expand(field.value, out.nodes);
            } else if (name == "timeline") {
                out.timeline = std::move(field.value);
            } else if (name != "base" && name != "with" && name != "set" && name != "add" && name != "mood") {
                setField(out.top, name, field.value);
            }
        }
        file_ = outer;
        --depth_;
        return true;
    }

    Pool& pool() { return pool_; }
    const std::string& mood() const { return mood_; }

  private:
    void complain(const std::string& where, const std::string& what) { complaints_.push_back(where + ": " + what); }

    /// Most blocks stand in a layout several times.
    const rapidjson::Document& parse(const std::string& file) {
        auto [known, fresh] = parsed_.try_emplace(file, &pool_);
        rapidjson::Document& document = known->second;
        if (!fresh) return document;
        const std::string text = Files::readText(file);
        document.Parse<rapidjson::kParseCommentsFlag | rapidjson::kParseTrailingCommasFlag>(text.data(), text.size());
        if (text.empty()) {
            complain(file, "is missing or empty");
        } else if (document.HasParseError()) {
            const auto line = 1 + std::count(text.begin(), text.begin() + document.GetErrorOffset(), '\n');
            complain(file + ":" + std::to_string(line), rapidjson::GetParseError_En(document.GetParseError()));
        } else if (!document.IsObject()) {
            complain(file, "is no object");
        }
        return document;
    }

    /// The file of a block or base, changed as `entry` says by "with", "set" and "add".
    bool takeBlock(const Json& name, Json& entry, Words words, Content& out) {
        if (!name.IsString()) return complain(file_, "a block or base wants a name"), false;
        const std::string path = "res/ui/" + std::string(view(name));
        std::string file = path + ".csb.json";
        if (Files::find(file).empty()) file = path + ".json";
        if (Files::find(file).empty()) return complain(file_, "there is no block \"" + path + "\""), false;
        if (const Json* with = member(entry, "with"); with && with->IsObject())
            for (auto& word : with->GetObject()) words.add(std::string(view(word.name)), word.value, pool_);
        if (!read(file, words, out)) return false;
        if (Json* set = member(entry, "set"); set && set->IsObject())
            for (auto& change : set->GetObject()) changeNodes(view(change.name), change.value, out.nodes);
        if (Json* add = member(entry, "add"); add && add->IsObject())
            for (auto& more : add->GetObject()) {
                Json nodes(rapidjson::kArrayType);
                expandAll(more.value, nodes);
                auto found = matches(view(more.name), out.nodes);
                if (found.empty()) complain(file_, "\"add\" finds no \"" + std::string(view(more.name)) + "\"");
                // Deeper ones first: growing a list moves the entries in it.
                for (auto node = found.rbegin(); node != found.rend(); ++node) append(**node, nodes);
            }
        return true;
    }

    void expandAll(Json& entries, Json& out) {
        if (!entries.IsArray()) return complain(file_, "nodes and children are lists");
        for (Json& entry : entries.GetArray()) expand(entry, out);
    }

    void expand(Json& entry, Json& out) {
        if (!entry.IsObject()) return complain(file_, "a node is an object in braces");
        if (entry.HasMember("repeat")) return repeat(entry, out);

        Json children(rapidjson::kArrayType);
        if (auto own = entry.FindMember("children"); own != entry.MemberEnd()) {
            expandAll(own->value, children);
            entry.RemoveMember(own);
        }
        if (const Json* name = member(entry, "block")) {
            Content block;
            if (!takeBlock(*name, entry, repeatWords_.copy(pool_), block)) return;
            Json node(rapidjson::kObjectType);
            if (const Json* range = member(entry, "play")) {
                setField(node, "play", *range);
                setField(node, "block", *name);
            }
            const bool one = block.oneNode && block.nodes.Size() == 1;
            if (one) node = std::move(block.nodes[0]);
            bool named = one || node.MemberCount() > 0;
            for (auto& field : entry.GetObject()) {
                const std::string_view key = view(field.name);
                if (key == "block" || key == "with" || key == "set" || key == "add" || key == "play") continue;
                setField(node, key, field.value);
                named = true;
            }
            if (!named) {
                for (Json& each : block.nodes.GetArray()) out.PushBack(each, pool_);
                for (Json& each : children.GetArray()) out.PushBack(each, pool_);
                return;
            }
            if (!one) {
                if (!node.HasMember("kind")) setField(node, "kind", Json("node"));
                append(node, block.nodes);
            }
            append(node, children);
            out.PushBack(node, pool_);
            return;
        }
        if (!children.Empty()) append(entry, children);
        out.PushBack(entry, pool_);
    }

    void repeat(Json& entry, Json& out) {
        const auto number = [&](const char* name, int otherwise) {
            const Json* value = member(entry, name);
            return value && value->IsNumber() ? static_cast<int>(std::clamp(value->GetDouble(), -1e6, 1e6)) : otherwise;
        };
        const auto place = [&](const Json& from, const char* name) {
            const Json* v = member(from, name);
            const bool good = v && v->IsArray() && v->Size() == 2 && (*v)[0].IsNumber() && (*v)[1].IsNumber();
            return good ? Vec2{(*v)[0].GetFloat(), (*v)[1].GetFloat()} : Vec2{};
        };
        const int copies = number("repeat", 0), first = number("from", 1), digits = number("digits", 0);
        const int columns = std::max(1, number("columns", std::max(1, copies)));
        const Vec2 step = place(entry, "step"), row = place(entry, "row");
        const Json* as = member(entry, "as");
        const Json* values = member(entry, "values");
        if (copies <= 0 || copies > 1000) return complain(file_, "\"repeat\" wants a number from 1 to 1000");

        for (int i = 0; i < copies; ++i) {
            Words words;
            Json count(first + i);
            if (digits > 0) {
                char written[16];
                const int length = std::snprintf(written, sizeof written, "%0*d", std::min(digits, 9), first + i);
                count.SetString(written, length, pool_);
            }
            words.add(as && as->IsString() ? std::string(view(*as)) : "n", count, pool_);
            if (values && values->IsObject())
                for (auto& word : values->GetObject()) {
                    if (word.value.IsArray() && static_cast<int>(word.value.Size()) > i)
                        words.add(std::string(view(word.name)), word.value[i], pool_);
                    else
                        complain(file_, "\"values\" lacks one for copy " + std::to_string(i + 1) + " of \"" +
                                            std::string(view(word.name)) + "\"");
                }
            Json copy(rapidjson::kObjectType);
            for (auto& field : entry.GetObject()) {
                static constexpr std::string_view ours[] = {"repeat", "from", "digits", "columns",
                                                            "step",   "row",  "as",     "values"};
                const bool barFrom = field.name == "from" && field.value.IsString();
                if (barFrom || std::find(std::begin(ours), std::end(ours), view(field.name)) == std::end(ours))
                    copy.AddMember(Json(field.name, pool_), fill(field.value, words, false), pool_);
            }
            const Vec2 way = step * static_cast<float>(i % columns) + row * static_cast<float>(i / columns);
            if (way != Vec2{}) {
                const char* key = copy.HasMember("mid") ? "mid" : "at";
                const Vec2 at = place(copy, key) + way;
                Json moved(rapidjson::kArrayType);
                moved.PushBack(at.x, pool_).PushBack(at.y, pool_);
                setField(copy, key, moved);
            }
            // A repeated block knows the number, too.
            Words outer = std::exchange(repeatWords_, copy.HasMember("block") ? std::move(words) : Words{});
            expand(copy, out);
            repeatWords_ = std::move(outer);
        }
    }

    // --- words ---

    /// A copy with its words replaced. Inside a repeat that counts in the same word, that word is left to it.
    Json fill(const Json& from, const Words& words, bool defaults) {
        if (from.IsString()) return fillText(from, words, defaults);
        if (from.IsArray()) {
            Json list(rapidjson::kArrayType);
            list.Reserve(from.Size(), pool_);
            for (const Json& each : from.GetArray()) list.PushBack(fill(each, words, defaults), pool_);
            return list;
        }
        if (!from.IsObject()) return Json(from, pool_);
        const Words* known = &words;
        Words fewer;
        if (from.HasMember("repeat")) {
            const Json* as = member(from, "as");
            const Json* values = member(from, "values");
            const std::string_view counter = as && as->IsString() ? view(*as) : "n";
            for (auto& [name, value] : words.list)
                if (name != counter && !(values && member(*values, name.c_str()))) fewer.add(name, value, pool_);
            known = &fewer;
        }
        Json object(rapidjson::kObjectType);
        for (auto& field : from.GetObject())
            object.AddMember(Json(field.name, pool_), fill(field.value, *known, defaults), pool_);
        return object;
    }

    Json fillText(const Json& from, const Words& words, bool defaults) {
        const std::string_view text = view(from);
        std::string made;
        size_t done = 0;
        for (size_t open; (open = text.find('{', done)) != text.npos;) {
            const size_t close = text.find('}', open);
            if (close == text.npos) break;
            const std::string_view inside = text.substr(open + 1, close - open - 1);
            const size_t bar = inside.find('|');
            made += text.substr(done, open - done);
            done = close + 1;
            if (const Json* value = words.find(inside.substr(0, bar))) {
                // A word alone may be anything: a number, a pair, a place.
                if (open == 0 && done == text.size()) return Json(*value, pool_);
                made += textOf(*value);
            } else if (defaults && bar != inside.npos) {
                const std::string moody =
                    mood_.empty() ? "" : Art::get().word("mood", mood_, std::string(inside.substr(0, bar)));
                made += moody.empty() ? inside.substr(bar + 1) : moody;
            } else {
                made += text.substr(open, done - open);
            }
        }
        made += text.substr(done);
        return Json(made.data(), static_cast<rapidjson::SizeType>(made.size()), pool_);
    }

    std::string textOf(const Json& value) const {
        if (value.IsString()) return std::string(view(value));
        if (isPair(value)) return std::string(view(value[chinese_ ? 1 : 0]));
        if (!value.IsNumber()) return "";
        char written[32];
        std::snprintf(written, sizeof written, "%g", value.GetDouble());
        return written;
    }

    // --- changes to plain entries ---

    void setField(Json& node, std::string_view name, const Json& value) {
        if (name == "at") node.RemoveMember("mid");
        if (name == "mid") node.RemoveMember("at");
        const Json key(name.data(), static_cast<rapidjson::SizeType>(name.size()), pool_);
        if (auto old = node.FindMember(key); old != node.MemberEnd())
            old->value = Json(value, pool_);
        else
            node.AddMember(Json(key, pool_), Json(value, pool_), pool_);
    }

    void append(Json& node, const Json& children) {
        if (children.Empty()) return;
        if (!node.HasMember("children")) node.AddMember("children", Json(rapidjson::kArrayType), pool_);
        Json& list = node["children"];
        for (const Json& each : children.GetArray()) list.PushBack(Json(each, pool_), pool_);
    }

    void changeNodes(std::string_view path, Json& change, Json& nodes) {
        auto found = matches(path, nodes);
        if (found.empty()) complain(file_, "\"set\" finds no \"" + std::string(path) + "\"");
        if (change.IsObject() && change.HasMember("children")) {
            Json children(rapidjson::kArrayType);
            expandAll(change["children"], children);
            change["children"] = std::move(children);
        }
        for (auto node = found.rbegin(); node != found.rend(); ++node) {
            if (change.IsObject())
                for (auto& field : change.GetObject()) setField(**node, view(field.name), field.value);
            else
                (*node)->SetNull();
        }
        if (!change.IsObject()) sweep(nodes);
    }

    static void sweep(Json& nodes) {
        for (auto node = nodes.Begin(); node != nodes.End();) {
            if (node->IsNull()) {
                node = nodes.Erase(node);
                continue;
            }
            if (auto children = node->FindMember("children"); children != node->MemberEnd()) sweep(children->value);
            ++node;
        }
    }

    static std::vector<Json*> matches(std::string_view path, Json& nodes) {
        std::vector<Json*> found;
        const auto parts = split(path);
        const std::function<void(Json&, size_t)> look = [&](Json& list, size_t part) {
            for (Json& node : list.GetArray()) {
                const Json* name = member(node, "name");
                const bool fits = name && name->IsString() && view(*name) == parts[part];
                const bool last = part + 1 == parts.size();
                if (fits && last && std::find(found.begin(), found.end(), &node) == found.end()) found.push_back(&node);
                if (auto children = node.FindMember("children"); children != node.MemberEnd())
                    look(children->value, fits && !last ? part + 1 : part);
            }
        };
        look(nodes, 0);
        return found;
    }

    Pool pool_;
    std::unordered_map<std::string, rapidjson::Document> parsed_;
    bool chinese_;
    std::vector<std::string>& complaints_;
    std::string file_, mood_;
    Words repeatWords_;
    int depth_ = 0;
};

// --- second step: from plain entries to plans ---

/// One value of a field, read as what the field wants.
struct Value {
    const Json* json;
    bool chinese;
    bool wrong = false;

    float number() {
        if (json->IsNumber()) return json->GetFloat();
        if (json->IsString()) {  // a number that came through a word in braces
            char* end;
            const float value = std::strtof(json->GetString(), &end);
            if (end != json->GetString() && !*end) return value;
        }
        return wrong = true, 0.f;
    }
    int whole() { return static_cast<int>(number()); }
    bool flag() {
        if (!json->IsBool()) wrong = true;
        return json->IsTrue();
    }
    std::string text() {
        const Json* v = json;
        while (v->IsArray() && v->Size() == 2) v = &(*v)[chinese ? 1 : 0];
        if (v->IsString()) return std::string(view(*v));
        if (v->IsInt()) return std::to_string(v->GetInt());
        return wrong = true, "";
    }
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
        return {static_cast<uint8_t>(rgb >> 16), static_cast<uint8_t>(rgb >> 8), static_cast<uint8_t>(rgb)};
    }
    /// The place of the text in a list of words.
    int oneOf(std::initializer_list<std::string_view> words) {
        const std::string given = text();
        int i = 0;
        for (std::string_view word : words) {
            if (word == given) return i;
            ++i;
        }
        return wrong = true, 0;
    }
};

struct Field {
    unsigned kinds;
    void (*read)(NodePlan&, Value&);
};

constexpr unsigned all = ~0u;
constexpr unsigned pictured = Kind::image | Kind::button | Kind::panel | Kind::scroll | Kind::list | Kind::bar;
constexpr unsigned scrolling = Kind::scroll | Kind::list;
constexpr unsigned touchable = all & ~(Kind::node | Kind::particles | Kind::layer);
constexpr unsigned filled = Kind::panel | scrolling | Kind::layer;
constexpr unsigned lettered = Kind::text | Kind::button | Kind::field;

/// The whole vocabulary. A thread may still read while the program ends.
const std::unordered_map<std::string_view, Field>& vocabulary() {
    using P = NodePlan;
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
              if (!v.isList(4)) return;
              float side[4] = {};
              for (int i = 0; i < 4; ++i) {
                  Value part = v.part(i);
                  side[i] = part.number();
                  v.wrong |= part.wrong;
              }
              p.nine = Rect{side[0], side[1], side[2], side[3]};
          }}},
        {"flip",
         {Kind::image | Kind::button,
          [](P& p, Value& v) {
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

    void plan(const Json& entry, const std::string& above, NodePlan& out, bool root = false) {
        const Json* name = member(entry, "name");
        const std::string where =
            root ? "" : above + (name && name->IsString() ? std::string(view(*name)) : "(no name)");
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
            if (known == vocabulary().end() || !(known->second.kinds & out.kind)) {
                complain(where, std::string(nameOf(out.kind)) + "s have no field \"" + std::string(key) + "\"");
                continue;
            }
            Value value{&field.value, chinese_};
            const Json *english = member(field.value, "en"), *chinese = member(field.value, "cn");
            if (english && chinese) value.json = chinese_ ? chinese : english;
            known->second.read(out, value);
            if (value.wrong) complain(where, "\"" + std::string(key) + "\" has a value of the wrong sort");
        }
        if (out.kind != Kind::particles)
            for (std::string* picture : {&out.picture, &out.pressed, &out.disabledPicture}) setMood(*picture);
        checkPictures(out, where);
        checkWords(out, where);
        if (const Json* children = member(entry, "children"); children && children->IsArray()) {
            out.children.resize(children->Size());
            for (rapidjson::SizeType i = 0; i < children->Size(); ++i)
                plan((*children)[i], root ? "" : where + "/", out.children[i]);
        }
    }

    void planTimeline(const Json& timeline, const NodePlan& root, TimelinePlan& out) {
        if (!timeline.IsObject()) return;
        for (auto& part : timeline.GetObject()) {
            if (view(part.name) == "ranges" && part.value.IsObject()) {
                for (auto& range : part.value.GetObject()) {
                    Value value{&range.value, chinese_};
                    const Vec2 frames = value.point();
                    if (value.wrong || frames.y < frames.x)
                        complain("timeline", "the range \"" + std::string(view(range.name)) + "\" wants [first, last]");
                    else
                        out.ranges[std::string(view(range.name))] = {static_cast<int>(frames.x),
                                                                     static_cast<int>(frames.y)};
                }
            } else if (view(part.name) == "tracks" && part.value.IsObject()) {
                for (auto& node : part.value.GetObject()) {
                    const auto path = split(view(node.name));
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
        complaints_.push_back(file_ + ": " + (where.empty() ? "" : where + ": ") + what);
    }

    /// A piece of the interface kit that moods repaint becomes that of the layout's mood.
    void setMood(std::string& picture) const {
        static constexpr std::string_view kit = "res/pic/ui/", ending = ".png";
        if (mood_.empty() || !picture.starts_with(kit) || !picture.ends_with(ending)) return;
        const std::string piece = picture.substr(kit.size(), picture.size() - kit.size() - ending.size());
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
        if (isBlock_) return;
        for (const std::string* text : {&plan.name, &plan.label, &plan.picture})
            if (const size_t open = text->find('{'); open != text->npos && text->find('}', open) != text->npos)
                complain(where, "nobody says what \"" + text->substr(open) + "\" means");
    }

    static bool reaches(const NodePlan& node, const std::vector<std::string>& path, size_t part) {
        for (const NodePlan& child : node.children) {
            if (child.name == path[part] && (part + 1 == path.size() || reaches(child, path, part + 1))) return true;
            if (reaches(child, path, part)) return true;
        }
        return false;
    }

    void planTrack(const std::string& node, std::string_view property, const Json& keys,
                   const std::vector<std::string>& path, TimelinePlan& out) {
        using P = TimelinePlan::Property;
        static constexpr std::string_view names[] = {"at",      "move",    "scale",   "rotate",
                                                     "opacity", "visible", "picture", "color"};
        const auto* known = std::find(std::begin(names), std::end(names), property);
        if (known == std::end(names))
            return complain("timeline: " + node, "nothing can move \"" + std::string(property) + "\"");
        TimelinePlan::Track track;
        track.path = path;
        track.property = static_cast<P>(known - names);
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
                case P::picture: key.picture = value.text(), setMood(key.picture); break;
                case P::color: {
                    const Color c = value.color();
                    key.value[0] = c.r, key.value[1] = c.g, key.value[2] = c.b;
                }
            }
            good = !value.wrong && (track.keys.empty() || track.keys.back().frame <= key.frame);
            if (from.Size() == 3) {
                Value curve{&from[2], chinese_};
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
    bool isBlock_;
    std::vector<std::string>& complaints_;
};

}  // namespace

std::unique_ptr<LayoutFile> LayoutFile::read(const std::string& file, bool chinese,
                                             std::vector<std::string>& complaints) {
    auto made = std::make_unique<LayoutFile>();
    auto timeline = std::make_shared<TimelinePlan>();
    timeline->file = file;
    Expander expander(chinese, complaints);
    Content content;
    if (expander.read(file, {}, content)) {
        Json& root = content.top;
        root.AddMember("children", content.nodes, expander.pool());
        Planner planner(file, chinese, expander.mood(), complaints);
        planner.plan(root, "", made->root, true);
        planner.planTimeline(content.timeline, made->root, *timeline);
    }
    made->timeline = std::move(timeline);
    return made;
}

}  // namespace eng
