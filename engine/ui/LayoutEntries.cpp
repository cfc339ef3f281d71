/*
 * Writes a layout out into plain entries: words in braces are replaced, repeats and blocks are
 * copied in, bases and changes are merged. `Expander::read` first fills the words of a whole file,
 * then sorts its top fields into root, nodes and timeline. A block or base goes through
 * `takeBlock` back into `read` with words of its own. What is made lives in the pool of the
 * result. Mistakes are added to the complaints, and the work goes on with what is left.
 */
#include "ui/LayoutEntries.h"

#include <rapidjson/error/en.h>

#include <algorithm>
#include <cstdio>
#include <functional>
#include <unordered_map>
#include <utility>

#include "base/Geometry.h"
#include "draw/Art.h"
#include "store/Files.h"

namespace eng {
using namespace json;

namespace {

// Two strings are one text in two languages, English first; see `textOf`.
bool isPair(const Json& v) { return v.IsArray() && v.Size() == 2 && v[0].IsString() && v[1].IsString(); }

/// The words that stand in braces, and what they mean now.
struct Words {
    std::vector<std::pair<std::string, Json>> list;

    const Json* find(std::string_view name) const {
        // From the back, so that a word added later hides an earlier one of the same name. This is
        // how "with" overrides what the surrounding file passed on.
        for (auto word = list.rbegin(); word != list.rend(); ++word)
            if (word->first == name) return &word->second;
        return nullptr;
    }
    void add(std::string name, const Json& value, Pool& pool) { list.emplace_back(std::move(name), Json(value, pool)); }
    // A `Json` is copied with a pool at hand, so `Words` has this in place of a copy constructor.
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

// One of these serves a whole layout: the nested reads share the parsed files, the mood, the depth
// and the name of the file at work. Parsed documents stay unchanged, since `fill` makes copies,
// and so one can be used for many blocks.
class Expander {
  public:
    Expander(Pool& pool, bool chinese, std::vector<std::string>& complaints)
        : pool_(pool), chinese_(chinese), complaints_(complaints) {}

    bool read(const std::string& file, const Words& words, Content& out) {
        // The outermost file is read at depth 0, so thirteen may be nested; a block that contains
        // itself ends here with a complaint instead of running out of stack.
        if (depth_ > 12) return complain(file, "takes itself in"), false;
        const rapidjson::Document& document = parse(file);
        // `parse` has complained already.
        if (!document.IsObject()) return false;

        ++depth_;
        // Complaints name this file until the end of the function, where it and the depth are put
        // back. A return in between would have to restore both.
        const std::string outer = std::exchange(file_, file);
        // The first mood found stays. The outer file is looked at before its blocks, so its mood
        // holds for them, too; a block's own counts when none is set yet.
        if (const Json* mood = member<const Json>(document, "mood"); mood && mood->IsString() && mood_.empty()) {
            mood_ = view(*mood);
            // A mood exists when it has a word "rose".
            if (Art::get().word("mood", mood_, "rose").empty()) complain(file, "there is no mood \"" + mood_ + "\"");
        }
        // Defaults are put in here, once for the whole file. Words that a repeat inside counts in
        // are still in their braces afterwards.
        Json top = fill(document, words, true);
        // The base comes first: its fields and nodes are then in `out`, where this file's fields
        // replace them and its nodes follow them. When the base cannot be read, the file goes on
        // without it.
        if (const Json* base = member(top, "base")) takeBlock(*base, top, words.copy(pool_), out);
        for (auto& field : top.GetObject()) {
            const std::string_view name = view(field.name);
            if (name == "nodes") {
                expandAll(field.value, out.nodes);
            } else if (name == "node") {
                out.oneNode = true;
                expand(field.value, out.nodes);
            } else if (name == "timeline") {
                // Replaces the base's timeline as a whole; nothing is merged.
                out.timeline = std::move(field.value);
            } else if (name != "base" && name != "with" && name != "set" && name != "add" && name != "mood") {
                setField(out.top, name, field.value);
            }
        }
        file_ = outer;
        --depth_;
        return true;
    }

    const std::string& mood() const { return mood_; }

  private:
    void complain(const std::string& where, const std::string& what) { complaints_.push_back(where + ": " + what); }

    /// Most blocks stand in a layout several times.
    const rapidjson::Document& parse(const std::string& file) {
        // The map keeps its entries in place when it grows, so a document stays valid while the
        // blocks inside it are parsed. A broken file is kept as well and complained of once.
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
        // The order matters: the words are complete before the file is read, and "set" and "add"
        // work on the entries that came out of it, "add" on what "set" has left.
        if (!name.IsString()) return complain(file_, "a block or base wants a name"), false;
        const std::string path = "res/ui/" + std::string(view(name));
        std::string file = path + ".csb.json";
        // When both files exist, the one in ".csb.json" is taken.
        if (Files::find(file).empty()) file = path + ".json";
        if (Files::find(file).empty()) return complain(file_, "there is no block \"" + path + "\""), false;
        if (const Json* with = member(entry, "with"); with && with->IsObject())
            for (auto& word : with->GetObject()) words.add(std::string(view(word.name)), word.value, pool_);
        if (!read(file, words, out)) return false;
        // `out` holds at this point what the block or base gave and nothing of the file that asks,
        // so a path here cannot hit that file's own nodes.
        if (Json* set = member(entry, "set"); set && set->IsObject())
            for (auto& change : set->GetObject()) changeNodes(view(change.name), change.value, out.nodes);
        if (Json* add = member(entry, "add"); add && add->IsObject())
            for (auto& more : add->GetObject()) {
                // Written out once for each path; `append` then copies the list into every node
                // that matches.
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
        // Comes before all else: `repeat` sends each copy back here without the fields that made
        // it repeat.
        if (entry.HasMember("repeat")) return repeat(entry, out);

        Json children(rapidjson::kArrayType);
        if (auto own = entry.FindMember("children"); own != entry.MemberEnd()) {
            expandAll(own->value, children);
            // Removing a member moves the last one into its place, so pointers into `entry` are
            // taken after this.
            entry.RemoveMember(own);
        }
        if (const Json* name = member(entry, "block")) {
            Content block;
            // Without its block the whole entry is left out, its children included.
            if (!takeBlock(*name, entry, repeatWords_.copy(pool_), block)) return;
            Json node(rapidjson::kObjectType);
            if (const Json* range = member(entry, "play")) {
                setField(node, "play", *range);
                setField(node, "block", *name);
            }
            // An entry under "node" may still give several nodes, for instance when it repeats, or
            // when a base adds its own. Then they are treated as a group.
            const bool one = block.oneNode && block.nodes.Size() == 1;
            if (one) node = std::move(block.nodes[0]);
            bool named = one || node.MemberCount() > 0;
            for (auto& field : entry.GetObject()) {
                const std::string_view key = view(field.name);
                if (key == "block" || key == "with" || key == "set" || key == "add" || key == "play") continue;
                // The asking entry has the last word: its field replaces the one of the block's
                // node.
                setField(node, key, field.value);
                named = true;
            }
            // An entry that says nothing of its own needs no node: the block's nodes go straight
            // into the list around it. With an "at", for example, a node is made to hold them and
            // to carry the place.
            if (!named) {
                for (Json& each : block.nodes.GetArray()) out.PushBack(each, pool_);
                for (Json& each : children.GetArray()) out.PushBack(each, pool_);
                return;
            }
            if (!one) {
                if (!node.HasMember("kind")) setField(node, "kind", Json("node"));
                // The block's nodes come before the children that the asking entry adds.
                append(node, block.nodes);
            }
            append(node, children);
            out.PushBack(node, pool_);
            return;
        }
        if (!children.Empty()) append(entry, children);
        // `PushBack` takes the value over and leaves a null behind, so an entry can be expanded
        // once.
        out.PushBack(entry, pool_);
    }

    void repeat(Json& entry, Json& out) {
        const auto number = [&](const char* name, int otherwise) {
            const Json* value = member(entry, name);
            // Clamped before the cast, as a double too large for an `int` has no defined result;
            // it also keeps `first + i` from overflowing.
            return value && value->IsNumber() ? static_cast<int>(std::clamp(value->GetDouble(), -1e6, 1e6)) : otherwise;
        };
        const auto place = [&](const Json& from, const char* name) {
            const Json* v = member(from, name);
            // Whatever is not two numbers counts as no offset.
            const bool good = v && v->IsArray() && v->Size() == 2 && (*v)[0].IsNumber() && (*v)[1].IsNumber();
            return good ? Vec2{(*v)[0].GetFloat(), (*v)[1].GetFloat()} : Vec2{};
        };
        const Json* each = member(entry, "repeat");
        if (!each->IsArray()) each = nullptr;
        // A list makes one copy for each element; an object in it gives that copy its words.
        const int copies = each ? static_cast<int>(each->Size()) : number("repeat", 0);
        const int first = number("from", 1), digits = number("digits", 0);
        // Without "columns" all copies stand in one row.
        const int columns = std::max(1, number("columns", std::max(1, copies)));
        // "spread" is parted evenly and each copy stands in the middle of its part: 400 over 4
        // copies gives 100 each, at 50, 150, 250 and 350. The division comes before the check of
        // `copies`, hence the `max`.
        const Vec2 share = place(entry, "spread") * (1 / static_cast<float>(std::max(1, copies)));
        const Vec2 step = place(entry, "step") + share, row = place(entry, "row");
        const Json* as = member(entry, "as");
        const Json* values = member(entry, "values");
        if (copies <= 0 || copies > 1000) return complain(file_, "\"repeat\" wants a number from 1 to 1000, or a list");

        for (int i = 0; i < copies; ++i) {
            Words words;
            Json count(first + i);
            if (digits > 0) {
                char written[16];
                // With 3 digits, 7 becomes "007". Nine digits at most, so that number and end fit
                // into the buffer.
                const int length = std::snprintf(written, sizeof written, "%0*d", std::min(digits, 9), first + i);
                count.SetString(written, length, pool_);
            }
            // The counter goes in first, then the list's words, then those of "values"; of equal
            // names the last one wins.
            words.add(as && as->IsString() ? std::string(view(*as)) : "n", count, pool_);
            if (each && (*each)[i].IsObject())
                for (auto& word : (*each)[i].GetObject()) words.add(std::string(view(word.name)), word.value, pool_);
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
                static constexpr std::string_view ours[] = {"repeat", "from", "digits", "columns", "step",
                                                            "spread", "row",  "as",     "values"};
                // A "from" that is text belongs to a bar and stays in the copy; as a number it is
                // where the counting starts.
                const bool barFrom = field.name == "from" && field.value.IsString();
                // Words still unknown keep their braces here, with or without a default.
                if (barFrom || std::find(std::begin(ours), std::end(ours), view(field.name)) == std::end(ours))
                    copy.AddMember(Json(field.name, pool_), fill(field.value, words, false), pool_);
            }
            // Copies fill a row, then start the next: with 3 columns, the fifth (i = 4) is moved
            // by one step and one row.
            const Vec2 way =
                share * 0.5f + step * static_cast<float>(i % columns) + row * static_cast<float>(i / columns);
            // A copy that is not moved gets no place it did not have. One placed by "mid" stays
            // so, as writing "at" would remove the "mid".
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
        // Numbers, truth values and nulls have no words in them.
        if (!from.IsObject()) return Json(from, pool_);
        const Words* known = &words;
        Words fewer;
        if (from.HasMember("repeat")) {
            const Json* as = member(from, "as");
            const Json* values = member(from, "values");
            const std::string_view counter = as && as->IsString() ? view(*as) : "n";
            // A block given n = 5 that holds a repeat of 3 with the text "{n}" shows 1, 2, 3 and
            // not 5 three times. `known` points at `fewer`, which therefore has to outlive the
            // loop below.
            for (auto& [name, value] : words.list)
                if (name != counter && !(values && member(*values, name.c_str()))) fewer.add(name, value, pool_);
            known = &fewer;
        }
        Json object(rapidjson::kObjectType);
        // Field names are copied as they stand; words are replaced in values alone.
        for (auto& field : from.GetObject())
            object.AddMember(Json(field.name, pool_), fill(field.value, *known, defaults), pool_);
        return object;
    }

    // Goes from brace to brace and builds the result apart from the source, so braces inside a
    // value that was put in are not looked at again. With n = 3 and no word "max", "{n} of {max}"
    // gives "3 of {max}".
    Json fillText(const Json& from, const Words& words, bool defaults) {
        const std::string_view text = view(from);
        std::string made;
        size_t done = 0;
        for (size_t open; (open = text.find('{', done)) != text.npos;) {
            const size_t close = text.find('}', open);
            // A brace that is never closed is ordinary text, and so is all that follows.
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
                // The mood may have a word of this name; it goes before the default after the bar.
                const std::string moody =
                    mood_.empty() ? "" : Art::get().word("mood", mood_, std::string(inside.substr(0, bar)));
                made += moody.empty() ? inside.substr(bar + 1) : moody;
            } else {
                // Left in its braces for a later `fill`: the repeat that knows the word comes
                // after the file's own.
                made += text.substr(open, done - open);
            }
        }
        made += text.substr(done);
        return Json(made.data(), static_cast<rapidjson::SizeType>(made.size()), pool_);
    }

    std::string textOf(const Json& value) const {
        if (value.IsString()) return std::string(view(value));
        if (isPair(value)) return std::string(view(value[chinese_ ? 1 : 0]));
        // Other lists, objects, truth values and nulls leave nothing in the text.
        if (!value.IsNumber()) return "";
        char written[32];
        // Whole numbers come without a point, 3.0 as "3"; six significant digits at most.
        std::snprintf(written, sizeof written, "%g", value.GetDouble());
        return written;
    }

    // --- changes to plain entries ---

    void setField(Json& node, std::string_view name, const Json& value) {
        // Both say where a node stands, so the newer one drives out the other; otherwise a "set"
        // of "at" would leave the block's "mid" in force beside it.
        if (name == "at") node.RemoveMember("mid");
        if (name == "mid") node.RemoveMember("at");
        const Json key(name.data(), static_cast<rapidjson::SizeType>(name.size()), pool_);
        // Replaces instead of adding a second member of the same name. The value is copied, so one
        // change can go to several nodes.
        if (auto old = node.FindMember(key); old != node.MemberEnd())
            old->value = Json(value, pool_);
        else
            node.AddMember(Json(key, pool_), Json(value, pool_), pool_);
    }

    void append(Json& node, const Json& children) {
        // Keeps nodes without children from getting an empty list.
        if (children.Empty()) return;
        if (!node.HasMember("children")) node.AddMember("children", Json(rapidjson::kArrayType), pool_);
        Json& list = node["children"];
        // Copies, because "add" may give the same children to several nodes. The list may move as
        // it grows: pointers to its entries do not outlast this.
        for (const Json& each : children.GetArray()) list.PushBack(Json(each, pool_), pool_);
    }

    void changeNodes(std::string_view path, Json& change, Json& nodes) {
        auto found = matches(path, nodes);
        if (found.empty()) complain(file_, "\"set\" finds no \"" + std::string(path) + "\"");
        // Written out once, ahead of the loop that copies them into each node. They take the place
        // of the node's children and do not join them.
        if (change.IsObject() && change.HasMember("children")) {
            Json children(rapidjson::kArrayType);
            expandAll(change["children"], children);
            change["children"] = std::move(children);
        }
        // Backwards, because `matches` lists a node before those inside it: new "children" for the
        // outer one would take away the inner ones still to be changed.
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
                // Goes on before the search below, which works on objects, not on a null. `Erase`
                // has already given the next entry.
                continue;
            }
            if (auto children = node->FindMember("children"); children != node->MemberEnd()) sweep(children->value);
            ++node;
        }
    }

    static std::vector<Json*> matches(std::string_view path, Json& nodes) {
        std::vector<Json*> found;
        const auto parts = LayoutEntries::split(path);
        // The parts of a path need not follow directly: "a/b" finds a "b" at any depth below an
        // "a". A node that fits moves the search on to the next part for its children; under the
        // others, and under a final match, the same part is still looked for.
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

    Pool& pool_;
    std::unordered_map<std::string, rapidjson::Document> parsed_;
    bool chinese_;
    std::vector<std::string>& complaints_;
    std::string file_, mood_;
    // What the innermost repeated block may use as words; empty outside of one.
    Words repeatWords_;
    int depth_ = 0;
};

}  // namespace

std::vector<std::string> LayoutEntries::split(std::string_view path) {
    std::vector<std::string> parts;
    // Running up to and including the size gives at least one part, on which `matches` relies: ""
    // gives one empty part, and "a/" gives "a" and an empty one.
    for (size_t from = 0, to; from <= path.size(); from = to + 1) {
        to = std::min(path.find('/', from), path.size());
        parts.emplace_back(path.substr(from, to - from));
    }
    return parts;
}

LayoutEntries LayoutEntries::read(const std::string& file, bool chinese, std::vector<std::string>& complaints) {
    LayoutEntries made;
    // The pool belongs to the result and stands behind a pointer, so the values stay valid when
    // `made` is handed out.
    Expander expander(*made.pool, chinese, complaints);
    Content content;
    // The complaint is already in the list; the caller gets a result without entries.
    if (!expander.read(file, {}, content)) return made;
    made.root = std::move(content.top);
    // The nodes become the children of the root and are moved, not copied, as both live in the
    // same pool.
    made.root.AddMember("children", content.nodes, *made.pool);
    made.timeline = std::move(content.timeline);
    made.mood = expander.mood();
    return made;
}

}  // namespace eng
