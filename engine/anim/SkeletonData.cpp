/*
 * Reads a skeleton's JSON file and its atlas into SkeletonData, and gives the values of its tracks
 * and waves at a time. Reader does all the reading in its constructor: atlas, bones, slots with
 * their attachments, animations and last the order list, since each step looks up what earlier
 * ones stored. Names become indexes on the way, so a pose needs no search by name. Faults are
 * collected with their place, and the reading goes on where it can. SkeletonData::load keeps every
 * result and gives it out again for the same two files.
 */
#include "anim/SkeletonData.h"

#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include <algorithm>
#include <cmath>
#include <initializer_list>
#include <map>
#include <numbers>
#include <unordered_map>

#include "base/Log.h"
#include "draw/Texture.h"
#include "store/Files.h"

namespace eng {
namespace {

using Json = rapidjson::Value;
using Data = SkeletonData;

// At this limit a mesh has 65 * 65 = 4225 points, which the 16 bit corner indexes can still
// number.
constexpr int kMostCells = 64;  // of a mesh, on each side
// Slack for rounding, in seconds for a key after the end and in a track's own unit for a loop that
// closes.
constexpr float kNear = 0.001f;

const char* nameOf(const Json& member) { return member.GetString(); }

// What a missing part holds: nothing.
auto items(const Json* list) {
    static const Json none(rapidjson::kArrayType);
    return (list ? *list : none).GetArray();
}
auto members(const Json* object) {
    static const Json none(rapidjson::kObjectType);
    return (object ? *object : none).GetObject();
}

// Lives only as long as its constructor runs. What it needs for reading alone, such as the atlas
// and the resting matrices, goes away with it.
class Reader {
  public:
    Reader(Data& data, const std::string& file, const std::string& atlas) : data_(data), file_(file) {
        // First, since the attachments turn their regions into pictures through it.
        readAtlas(atlas);
        rapidjson::Document all;
        if (!parse(file, all, 0)) return;
        known(all, "", {"bones", "slots", "attachments", "animations", "order", "hit", "mix", "like"});
        readBones(part(all, "bones", Shape::list));
        readSlots(part(all, "slots", Shape::list), part(all, "attachments", Shape::object));
        readAnimations(part(all, "animations", Shape::object));
        for (const Json& name : items(part(all, "order", Shape::list))) {
            const std::string text = name.IsString() ? name.GetString() : "";
            const Data::Animation* found = data_.animation(text);
            if (!found) fault("order", "no animation \"" + text + "\"");
            // The place is kept with -1 when the name is unknown, so that the indexes after it do
            // not shift.
            data_.order.push_back(found ? static_cast<int>(found - data_.animations.data()) : -1);
        }
        const Vec2 hit = pair(all, "hit", {}, "");
        data_.hit = {hit.x, hit.y};
        data_.mix = number(all, "mix", 0, "");
    }

  private:
    enum class Shape { list, object };

    // Only notes the fault. The caller decides whether to skip the part, take a default or go on.
    void fault(const std::string& place, const std::string& what) {
        data_.faults.push_back(file_ + (place.empty() ? "" : ", " + place) + ": " + what);
    }

    // Each line is "region = picture", with # starting a comment. "arm = hero/arm.png # left"
    // stores "res/hero/arm.png" under "arm". A region that is named twice keeps the last picture.
    void readAtlas(const std::string& atlas) {
        if (atlas.empty()) return;
        const std::string text = Files::readText(atlas);
        hasAtlas_ = !Files::find(atlas).empty();
        if (!hasAtlas_) return fault("", atlas + " is missing");
        // Also takes off the \r of Windows line ends.
        const auto trim = [](std::string_view part) {
            const size_t from = part.find_first_not_of(" \t\r"), to = part.find_last_not_of(" \t\r");
            return from == part.npos ? std::string() : std::string(part.substr(from, to - from + 1));
        };
        for (size_t at = 0; at < text.size();) {
            // The last line may lack its line end; `at` then passes the size and the loop stops.
            const size_t end = std::min(text.find('\n', at), text.size());
            std::string_view line = std::string_view(text).substr(at, end - at);
            at = end + 1;
            line = line.substr(0, line.find('#'));
            const size_t equals = line.find('=');
            const std::string region = trim(line.substr(0, equals));
            // An empty line, or one with nothing but a comment.
            if (region.empty()) continue;
            std::string picture = equals == line.npos ? "" : trim(line.substr(equals + 1));
            if (picture.empty()) {
                fault(atlas, "\"" + region + "\" has no picture");
                continue;
            }
            if (!picture.starts_with("res/") && !picture.starts_with("/")) picture = "res/" + picture;
            regions_[region] = picture;
        }
    }

    // Reads one file and fills the fields it lacks from the one that "like" names. False only when
    // this file itself cannot be used; a broken "like" is reported, and the file's own fields
    // still count.
    bool parse(const std::string& file, rapidjson::Document& all, int deep) {
        const std::string text = Files::readText(file);
        if (text.empty()) return fault("", file == file_ ? "is missing or empty" : file + " is missing"), false;
        all.Parse<rapidjson::kParseCommentsFlag | rapidjson::kParseTrailingCommasFlag>(text.c_str(), text.size());
        if (all.HasParseError() || !all.IsObject()) {
            const auto at = text.begin() + static_cast<long>(std::min(all.GetErrorOffset(), text.size()));
            fault("line " + std::to_string(1 + std::count(text.begin(), at, '\n')),
                  all.HasParseError() ? rapidjson::GetParseError_En(all.GetParseError()) : "no object");
            return false;
        }
        const auto like = all.FindMember("like");
        if (like == all.MemberEnd()) return true;
        rapidjson::Document other;
        // Ends a circle of files. The first file has depth 0, so five more can follow it, and a
        // "like" in the last of them is refused.
        if (deep > 4 || !like->value.IsString()) return fault("like", "names no file, or goes round"), true;
        // The other file has already taken over what its own "like" gave, so the nearer file wins
        // over the farther one.
        if (!parse(like->value.GetString(), other, deep + 1)) return true;
        for (auto& member : other.GetObject()) {
            // Whole fields only: a file with its own "bones" takes none of the other's bones.
            if (all.HasMember(member.name)) continue;
            // Deep copies in this document's memory, since `other` and its memory end with this
            // call.
            all.AddMember(Json(member.name, all.GetAllocator()), Json(member.value, all.GetAllocator()),
                          all.GetAllocator());
        }
        return true;
    }

    // --- small values; what has the wrong shape is reported and left out ---

    void known(const Json& object, const std::string& place, std::initializer_list<std::string_view> names) {
        for (const auto& member : object.GetObject()) {
            if (std::find(names.begin(), names.end(), nameOf(member.name)) == names.end()) {
                fault(place, std::string("unknown field \"") + nameOf(member.name) + "\"");
            }
        }
    }

    // Null both for an absent field, silently, and for one of the wrong shape, with a fault.
    // items() and members() take null as empty.
    const Json* part(const Json& object, const char* name, Shape shape, const std::string& place = "") {
        const auto found = object.FindMember(name);
        if (found == object.MemberEnd()) return nullptr;
        const bool fits = shape == Shape::list ? found->value.IsArray() : found->value.IsObject();
        if (!fits) fault(place, std::string("\"") + name + "\" is no " + (shape == Shape::list ? "list" : "object"));
        return fits ? &found->value : nullptr;
    }

    std::string text(const Json& object, const char* name, const std::string& absent, const std::string& place) {
        const auto found = object.FindMember(name);
        if (found == object.MemberEnd()) return absent;
        if (!found->value.IsString()) return fault(place, std::string("\"") + name + "\" is no text"), absent;
        return found->value.GetString();
    }

    float number(const Json& object, const char* name, float absent, const std::string& place) {
        const auto found = object.FindMember(name);
        if (found == object.MemberEnd()) return absent;
        if (!found->value.IsNumber()) return fault(place, std::string("\"") + name + "\" is no number"), absent;
        return found->value.GetFloat();
    }

    /// [x, y], or one number for both.
    Vec2 pair(const Json& object, const char* name, Vec2 absent, const std::string& place) {
        const auto found = object.FindMember(name);
        if (found == object.MemberEnd()) return absent;
        const Json& value = found->value;
        // So "scale": 2 means {2, 2}, and "grid": 4 a mesh of four columns and four rows.
        if (value.IsNumber()) return {value.GetFloat(), value.GetFloat()};
        if (value.IsArray() && value.Size() == 2 && value[0].IsNumber() && value[1].IsNumber()) {
            return {value[0].GetFloat(), value[1].GetFloat()};
        }
        return fault(place, std::string("\"") + name + "\" needs two numbers"), absent;
    }

    // The index of the first bone of that name, or -1 with a fault. It can only be asked once
    // readBones is done.
    int bone(const std::string& name, const std::string& place) {
        for (size_t i = 0; i < data_.bones.size(); i++) {
            if (data_.bones[i].name == name) return static_cast<int>(i);
        }
        fault(place, "no bone \"" + name + "\"");
        return -1;
    }

    // --- bones, slots, attachments ---

    void readBones(const Json* list) {
        std::vector<std::pair<Data::Bone, std::string>> waiting;
        for (const Json& each : items(list)) {
            if (!each.IsObject()) {
                fault("bones", "an entry is no object");
                continue;
            }
            Data::Bone bone;
            bone.name = text(each, "name", "", "bones");
            const std::string place = "bone " + bone.name;
            known(each, place, {"name", "parent", "at", "rotate", "scale"});
            bone.at = pair(each, "at", {}, place);
            bone.scale = pair(each, "scale", {1, 1}, place);
            bone.rotate = number(each, "rotate", 0, place);
            waiting.emplace_back(bone, text(each, "parent", "", place));
        }
        // Parents first. Each round places those whose parent already stands.
        for (bool found = true; found && !waiting.empty();) {
            found = false;
            for (auto& [bone, parent] : waiting) {
                const auto same = [&](const std::string& name) {
                    return std::find_if(data_.bones.begin(), data_.bones.end(),
                                        [&](const Data::Bone& other) { return other.name == name; });
                };
                if (!parent.empty() && same(parent) == data_.bones.end()) continue;
                // Reported, but it still gets its place. A search by name finds the first of two.
                if (bone.name.empty() || same(bone.name) != data_.bones.end()) {
                    fault("bones", "\"" + bone.name + "\" is no name, or stands there twice");
                }
                bone.parent = parent.empty() ? -1 : static_cast<int>(same(parent) - data_.bones.begin());
                data_.bones.push_back(std::move(bone));
                // Marks the bone as placed. It cannot be erased here, while the loop still walks
                // the list.
                parent = "\n";
                found = true;
            }
            std::erase_if(waiting, [](const auto& each) { return each.second == "\n"; });
        }
        for (const auto& [bone, parent] : waiting) fault("bone " + bone.name, "no parent \"" + parent + "\"");
        // From here on bone 0 exists, which readSlots takes for a slot with no bone or an unknown
        // one.
        if (data_.bones.empty()) data_.bones.push_back({"root", -1, {}, {1, 1}, 0});
        for (const Data::Bone& bone : data_.bones) {
            const Affine own = placed(bone.at, bone.rotate, bone.scale);
            // The parent's matrix is already there, thanks to the order.
            setUp_.push_back(bone.parent < 0 ? own : setUp_[static_cast<size_t>(bone.parent)] * own);
        }
    }

    void readSlots(const Json* list, const Json* attachments) {
        for (const Json& each : items(list)) {
            if (!each.IsObject()) {
                fault("slots", "an entry is no object");
                continue;
            }
            Data::Slot slot;
            slot.name = text(each, "name", "", "slots");
            const std::string place = "slot " + slot.name;
            known(each, place, {"name", "bone", "show", "blend"});
            if (slot.name.empty() || data_.slot(slot.name) >= 0) fault(place, "has no name, or stands there twice");
            // Has to be known before the attachments are read, since a mesh ties its points to
            // this bone.
            slot.bone = std::max(0, bone(text(each, "bone", data_.bones[0].name, place), place));
            const std::string blend = text(each, "blend", "", place);
            if (!blend.empty() && blend != "add") fault(place, "unknown blend \"" + blend + "\"");
            slot.shines = blend == "add";
            // A slot's attachments lie side by side, from `first` on and `count` long, which lets
            // SkeletonData::attachment search this range alone. Two slots may so use the same
            // attachment name.
            slot.first = static_cast<int>(data_.attachments.size());
            const Json* own = attachments ? part(*attachments, slot.name.c_str(), Shape::object) : nullptr;
            for (const auto& one : members(own)) {
                readAttachment(one.value, nameOf(one.name), slot, place + "/" + nameOf(one.name));
            }
            // Taken from the list's growth, so entries that readAttachment refused are not
            // counted.
            slot.count = static_cast<int>(data_.attachments.size()) - slot.first;
            data_.slots.push_back(slot);
            const std::string show = text(each, "show", "", place);
            // Only after the slot is stored, since the search reads its range from the list.
            data_.slots.back().show = shown(static_cast<int>(data_.slots.size()) - 1, show, place);
        }
        // Looks from the other side: attachments under a slot name that does not exist were never
        // read above.
        for (const auto& member : members(attachments)) {
            if (data_.slot(nameOf(member.name)) < 0) {
                fault("attachments", std::string("no slot \"") + nameOf(member.name) + "\"");
            }
        }
    }

    // The index of the attachment, or -1 for nothing. An empty name asks for nothing on purpose
    // and is no fault.
    int shown(int slot, const std::string& name, const std::string& place) {
        const int found = name.empty() ? -1 : data_.attachment(slot, name);
        if (found < 0 && !name.empty()) fault(place, "no attachment \"" + name + "\"");
        return found;
    }

    void readAttachment(const Json& from, const std::string& name, const Data::Slot& slot, const std::string& place) {
        if (!from.IsObject()) return fault(place, "is no object");
        Data::Attachment made;
        made.name = name;
        known(from, place, {"kind", "region", "at", "rotate", "scale", "size", "grid", "weights", "points"});
        const std::string kind = text(from, "kind", "picture", place);
        made.placing =
            placed(pair(from, "at", {}, place), number(from, "rotate", 0, place), pair(from, "scale", {1, 1}, place));
        if (kind == "polygon") {
            made.kind = Data::Attachment::polygon;
            for (const Json& point : items(part(from, "points", Shape::list, place))) {
                if (point.IsArray() && point.Size() == 2 && point[0].IsNumber() && point[1].IsNumber()) {
                    // Moved to the bone's space once, here, so that an outline needs only the
                    // bone's matrix later.
                    made.points.push_back(made.placing.apply({point[0].GetFloat(), point[1].GetFloat()}));
                }
            }
            if (made.points.size() < 3) fault(place, "needs three points or more, each [x, y]");
        } else {
            if (kind != "picture" && kind != "mesh") fault(place, "unknown kind \"" + kind + "\"");
            const std::string region = text(from, "region", name, place);
            const auto named = regions_.find(region);
            // With an atlas the region is looked up; without one its name is the picture. A region
            // missing from the atlas is a fault only when the file names it: an attachment that
            // merely has its own name as region may stay empty until the game gives it a picture.
            if (named != regions_.end()) made.region = named->second;
            if (!hasAtlas_) made.region = region;
            if (named == regions_.end() && hasAtlas_ && from.HasMember("region")) {
                fault(place, "the atlas has no region \"" + region + "\"");
            }
            const Vec2 size = pair(from, "size", {}, place);
            made.size = {size.x, size.y};
            // Before the check below, since a mesh may still take its size from its picture.
            if (kind == "mesh") readMesh(from, made, slot, place);
            if (made.size == Size() && made.region.empty()) fault(place, "needs a size, since it has no picture");
        }
        data_.attachments.push_back(std::move(made));
    }

    // Lays a grid of points over the picture and ties each to the bones that pull it. The points
    // are stored as seen from each bone at rest, so that the weighted sum of the bones gives the
    // resting shape back when nothing moves.
    void readMesh(const Json& from, Data::Attachment& made, const Data::Slot& slot, const std::string& place) {
        made.kind = Data::Attachment::mesh;
        // Needed now, as the points are worked out here. A plain picture can wait for its size
        // until it is drawn.
        if (made.size == Size() && !made.region.empty()) made.size = SpriteFrame::get(made.region)->size();
        const Vec2 grid = pair(from, "grid", {1, 1}, place);
        const int columns = static_cast<int>(grid.x), rows = static_cast<int>(grid.y);
        if (columns < 1 || rows < 1 || columns > kMostCells || rows > kMostCells) {
            return fault(place, "a grid has 1 to " + std::to_string(kMostCells) + " columns and rows");
        }
        // One more point than cells on each side: a grid of 2 by 2 has 9 points.
        const size_t count = static_cast<size_t>((columns + 1) * (rows + 1));

        // Each bone's pull on each point; the slot's own bone takes the rest.
        std::vector<std::pair<int, std::vector<float>>> weights;
        // Starts at 1 for each point and loses what the named bones take.
        std::vector<float> rest(count, 1);
        const Json* pulls = part(from, "weights", Shape::object, place);
        for (const auto& pull : members(pulls)) {
            const int puller = bone(nameOf(pull.name), place);
            const Json& value = pull.value;
            std::vector<float> given;
            if (value.IsNumber()) given.push_back(value.GetFloat());
            if (value.IsArray()) {
                for (const Json& each : value.GetArray()) given.push_back(each.IsNumber() ? each.GetFloat() : 0);
            }
            // A count is at least 4, so a full list cannot be mistaken for the short forms.
            if (given.size() != 1 && given.size() != 2 && given.size() != count) {
                fault(place, std::string("the weights of \"") + nameOf(pull.name) + "\" are one number, two or " +
                                 std::to_string(count));
                continue;
            }
            if (puller < 0) continue;
            std::vector<float> each(count);
            for (size_t i = 0; i < count; i++) {
                // 0 for the row of lowest y, 1 for the highest. With a grid of 2 by 2 and the
                // weights [0, 1], point 4 lies in row 4 / 3 = 1, so it gets 0.5 and leaves 0.5 to
                // the slot's bone. One number alone is front and back at once and gives the same
                // weight everywhere.
                const float high = static_cast<float>(i / static_cast<size_t>(columns + 1)) / static_cast<float>(rows);
                each[i] = given.size() == count ? given[i] : given.front() + (given.back() - given.front()) * high;
                rest[i] -= each[i];
            }
            weights.emplace_back(puller, std::move(each));
        }
        // The small allowance is for weights that add up to 1 only after rounding.
        if (*std::min_element(rest.begin(), rest.end()) < -0.01f) fault(place, "the weights of a point exceed 1");
        // Added even where nothing is left, so that each point has the same number of pulls; the
        // drawing divides by this to find them.
        weights.emplace_back(slot.bone, std::move(rest));

        for (int row = 0; row <= rows; row++) {
            for (int column = 0; column <= columns; column++) {
                const float u = static_cast<float>(column) / static_cast<float>(columns);
                const float v = static_cast<float>(row) / static_cast<float>(rows);
                const Vec2 onBone = made.placing.apply({(u - 0.5f) * made.size.width, (v - 0.5f) * made.size.height});
                // Where the point stands at rest in the skeleton's space, the same for all the
                // bones that pull it.
                const Vec2 stands = setUp_[static_cast<size_t>(slot.bone)].apply(onBone);
                const size_t point = made.points.size();
                // Rows rise with y while v falls, so the first row takes the lower edge of the
                // picture, v = 1.
                made.points.push_back({u, 1 - v});
                for (const auto& [puller, each] : weights) {
                    const Affine& at = setUp_[static_cast<size_t>(puller)];
                    // The resting place as this bone sees it. A bone scaled to 0 has no inverse,
                    // and its own origin stands in.
                    made.pulls.push_back({puller, each[point], at.invertible() ? at.inverse().apply(stands) : Vec2()});
                }
                // The last row and column only close the cells before them and begin none.
                if (row == rows || column == columns) continue;
                const auto corner = static_cast<uint16_t>(point), above = static_cast<uint16_t>(point + 1 + columns);
                // Two triangles for each cell. With two columns, the first cell has corner 0 and
                // above 3, which gives 0, 1, 3 and 3, 1, 4. The plus signs make all entries of the
                // list int.
                for (const int each : {+corner, corner + 1, +above, +above, corner + 1, above + 1}) {
                    made.corners.push_back(static_cast<uint16_t>(each));
                }
            }
        }
    }

    // --- animations ---

    Track track(const Json& from, const char* name, int least, int most, float length, const std::string& place) {
        Track track;
        const Json* keys = part(from, name, Shape::list, place);
        if (!keys) return track;
        const std::string here = place + "/" + name;
        static const std::map<std::string_view, Track::Way> ways = {{"inout", Track::inout},
                                                                    {"in", Track::in},
                                                                    {"out", Track::out},
                                                                    {"line", Track::line},
                                                                    {"step", Track::step}};
        for (const Json& each : keys->GetArray()) {
            std::vector<float> numbers;
            Track::Key key;
            bool fits = each.IsArray();
            for (rapidjson::SizeType i = 0; fits && i < each.Size(); i++) {
                if (each[i].IsNumber()) {
                    numbers.push_back(each[i].GetFloat());
                } else {
                    const auto way = each[i].IsString() ? ways.find(each[i].GetString()) : ways.end();
                    // The way may only be the last entry.
                    fits = way != ways.end() && i + 1 == each.Size();
                    if (fits) key.way = way->second;
                }
            }
            // Without the time. An empty list gives -1 and is refused with the others.
            const int values = static_cast<int>(numbers.size()) - 1;
            if (!fits || values < least || values > most) {
                fault(here, "a key is [time, " + std::string(most == 1 ? "value" : "x, y") +
                                "], and perhaps in, out, inout, line or step");
                continue;
            }
            key.time = numbers[0];
            // With a single value both parts are the same, so [0, 2] in a scale track scales x and
            // y by 2.
            key.value = {numbers[1], numbers[static_cast<size_t>(values)]};
            inOrder(track.keys.empty() ? 0 : track.keys.back().time, key.time, length, here);
            track.keys.push_back(key);
        }
        return track;
    }

    // Track::at and SlotMotion::shownAt both count on times that rise. Equal times are allowed and
    // make a jump.
    void inOrder(float before, float time, float length, const std::string& place) {
        if (time < before || time > length + kNear) {
            fault(place, "the key at " + std::to_string(time) + " s is out of order or after the end");
        }
    }

    void readAnimations(const Json* all) {
        for (const auto& member : members(all)) {
            const std::string place = std::string("animation ") + nameOf(member.name);
            const Json& from = member.value;
            if (!from.IsObject()) {
                fault(place, "is no object");
                continue;
            }
            known(from, place, {"length", "loop", "bones", "slots", "events"});
            Data::Animation made;
            made.name = nameOf(member.name);
            // Read before the motions, which check their keys and waves against it.
            made.length = number(from, "length", 0, place);
            if (made.length <= 0) fault(place, "needs a length");
            // Anything but a plain false counts as looping.
            if (const auto loop = from.FindMember("loop"); loop != from.MemberEnd()) made.loop = !loop->value.IsFalse();
            readBoneMotions(part(from, "bones", Shape::object, place), made, place);
            readSlotMotions(part(from, "slots", Shape::object, place), made, place);
            if (const Json* events = part(from, "events", Shape::list, place)) {
                for (const Json& event : events->GetArray()) {
                    if (!event.IsArray() || event.Size() != 2 || !event[0].IsNumber() || !event[1].IsString()) {
                        fault(place, "an event is [time, \"name\"]");
                        continue;
                    }
                    inOrder(made.events.empty() ? 0 : made.events.back().first, event[0].GetFloat(), made.length,
                            place + "/events");
                    made.events.emplace_back(event[0].GetFloat(), event[1].GetString());
                }
            }
            data_.animations.push_back(std::move(made));
        }
    }

    void readBoneMotions(const Json* all, Data::Animation& made, const std::string& place) {
        static const std::map<std::string_view, Data::Wave::What> whats = {{"x", Data::Wave::x},
                                                                           {"y", Data::Wave::y},
                                                                           {"rotate", Data::Wave::rotate},
                                                                           {"scaleX", Data::Wave::scaleX},
                                                                           {"scaleY", Data::Wave::scaleY}};
        for (const auto& member : members(all)) {
            const std::string here = place + "/" + nameOf(member.name);
            Data::BoneMotion motion;
            // An unknown bone is reported by bone() and its motion left out, since Skeleton uses
            // the index unchecked.
            motion.bone = bone(nameOf(member.name), place);
            if (motion.bone < 0 || !member.value.IsObject()) continue;
            known(member.value, here, {"move", "rotate", "scale", "waves"});
            motion.move = track(member.value, "move", 2, 2, made.length, here);
            motion.rotate = track(member.value, "rotate", 1, 1, made.length, here);
            motion.scale = track(member.value, "scale", 1, 2, made.length, here);
            if (const Json* waves = part(member.value, "waves", Shape::list, here)) {
                for (const Json& from : waves->GetArray()) {
                    bool fits = from.IsArray() && from.Size() >= 3 && from.Size() <= 4 && from[0].IsString();
                    for (rapidjson::SizeType i = 1; fits && i < from.Size(); i++) fits = from[i].IsNumber();
                    const auto what = fits ? whats.find(from[0].GetString()) : whats.end();
                    // `what` is the end for any wave of the wrong shape, so entry 2 is read only
                    // when it is a number. It must be above 0, as it divides both here and in
                    // Wave::at.
                    if (what == whats.end() || from[2].GetFloat() <= 0) {
                        fault(here, "a wave is [x, y, rotate, scaleX or scaleY, reach, seconds, start]");
                        continue;
                    }
                    const Data::Wave wave{what->second, from[1].GetFloat(), from[2].GetFloat(),
                                          from.Size() > 3 ? from[3].GetFloat() : 0};
                    // A loop is smooth only when each wave makes whole rounds in it: a length of 2
                    // with waves of 0.5 s gives 4, but with 0.8 s it gives 2.5 and is reported.
                    const float rounds = made.length / wave.seconds;
                    if (made.loop && std::abs(rounds - std::round(rounds)) > 0.01f) {
                        fault(here, "the loop does not close: its length is no multiple of a wave");
                    }
                    motion.waves.push_back(wave);
                }
            }
            if (made.loop) {
                closes(motion.move, here + "/move", 0);
                // From 0 to 360 the bone ends as it began, so a full turn closes the loop.
                closes(motion.rotate, here + "/rotate", 360);
                closes(motion.scale, here + "/scale", 0);
            }
            made.bones.push_back(std::move(motion));
        }
    }

    void readSlotMotions(const Json* all, Data::Animation& made, const std::string& place) {
        for (const auto& member : members(all)) {
            const std::string here = place + "/" + nameOf(member.name);
            Data::SlotMotion motion;
            motion.slot = data_.slot(nameOf(member.name));
            if (motion.slot < 0) fault(place, std::string("no slot \"") + nameOf(member.name) + "\"");
            if (motion.slot < 0 || !member.value.IsObject()) continue;
            known(member.value, here, {"show", "alpha"});
            motion.alpha = track(member.value, "alpha", 1, 1, made.length, here);
            if (const Json* keys = part(member.value, "show", Shape::list, here)) {
                for (const Json& key : keys->GetArray()) {
                    if (!key.IsArray() || key.Size() != 2 || !key[0].IsNumber() || !key[1].IsString()) {
                        fault(here, "a key of \"show\" is [time, \"attachment\"]");
                        continue;
                    }
                    inOrder(motion.show.empty() ? 0 : motion.show.back().first, key[0].GetFloat(), made.length, here);
                    motion.show.emplace_back(key[0].GetFloat(), shown(motion.slot, key[1].GetString(), here));
                }
            }
            if (made.loop) {
                closes(motion.alpha, here + "/alpha", 0);
                // For a motion without keys both ends give this picture, and the loop closes.
                const int setUp = data_.slots[static_cast<size_t>(motion.slot)].show;
                if (motion.shownAt(0, setUp) != motion.shownAt(made.length, setUp)) {
                    fault(here + "/show", "the loop does not close");
                }
            }
            made.slots.push_back(std::move(motion));
        }
    }

    /// `turn`: a difference that cannot be seen.
    void closes(const Track& track, const std::string& place, float turn) {
        if (track.keys.empty()) return;
        const Vec2 apart = track.keys.back().value - track.keys.front().value;
        // std::remainder gives the distance to the nearest whole turn: 720 counts as 0, and 370 as
        // 10, which is seen.
        const auto seen = [&](float by) { return std::abs(turn > 0 ? std::remainder(by, turn) : by) > kNear; };
        if (seen(apart.x) || seen(apart.y)) {
            fault(place, "the loop does not close (or say \"loop\": false)");
        }
    }

    Data& data_;
    const std::string file_;
    std::unordered_map<std::string, std::string> regions_;
    bool hasAtlas_ = false;
    // In the order of the bones, without the scale and origin that a skeleton adds later.
    std::vector<Affine> setUp_;  // where each bone stands without an animation
};

template <class List>
int indexOf(const List& list, int from, int count, std::string_view name) {
    // Looks at `count` entries from `from` on, but gives the index in the whole list. The first of
    // equal names wins.
    for (int i = from; i < from + count; i++) {
        if (list[static_cast<size_t>(i)].name == name) return i;
    }
    return -1;
}

}  // namespace

Affine placed(Vec2 at, float rotate, Vec2 scale) {
    // The same matrix as below with a cosine of 1 and a sine of 0, without working them out.
    if (rotate == 0) return {scale.x, 0, 0, scale.y, at.x, at.y};
    const float angle = rotate * std::numbers::pi_v<float> / 180;
    const float cos = std::cos(angle), sin = std::sin(angle);
    return {cos * scale.x, -sin * scale.x, sin * scale.y, cos * scale.y, at.x, at.y};
}

// Holds the first value before the first key and the last one after the last key. Between two
// keys, the way of the earlier one shapes the change. Turns are plain numbers here, so a track
// from 0 to 720 spins twice.
Vec2 Track::at(float time, Vec2 absent) const {
    if (keys.empty()) return absent;
    // The first key later than `time`. The one before it is not later, so the difference of their
    // times is never 0, even where two keys share a time.
    const auto after = std::upper_bound(keys.begin(), keys.end(), time,
                                        [](float wanted, const Key& key) { return wanted < key.time; });
    if (after == keys.begin()) return keys.front().value;
    const Key& from = *(after - 1);
    if (after == keys.end() || from.way == step) return from.value;
    float part = (time - from.time) / (after->time - from.time);
    switch (from.way) {
        // Half way between two keys, inout gives 0.5, in 0.25 and out 0.75; a line leaves the part
        // as it is.
        case inout: part = part * part * (3 - 2 * part); break;
        case in: part = part * part; break;
        case out: part = part * (2 - part); break;
        default: break;
    }
    return from.value + (after->value - from.value) * part;
}

float SkeletonData::Wave::at(float time) const {
    // `start` counts in rounds, not seconds: 0.25 begins at the full reach.
    return reach * std::sin((time / seconds + start) * 2 * std::numbers::pi_v<float>);
}

int SkeletonData::SlotMotion::shownAt(float time, int absent) const {
    // Before its first key a slot already shows that key's attachment. The caller's value counts
    // only when there are no keys at all.
    int now = show.empty() ? absent : show.front().second;
    for (const auto& [from, attachment] : show) {
        if (from > time) break;
        now = attachment;
    }
    return now;
}

std::shared_ptr<const SkeletonData> SkeletonData::load(const std::string& json, const std::string& atlas) {
    static std::map<std::pair<std::string, std::string>, std::shared_ptr<const SkeletonData>> known;
    // A reference into the map, filled at the end. Data that was read stays for the whole run, and
    // a file with faults is neither read nor logged a second time.
    std::shared_ptr<const SkeletonData>& data = known[{json, atlas}];
    if (data) return data;
    const auto fresh = std::make_shared<SkeletonData>();
    Reader(*fresh, json, atlas);
    for (const std::string& fault : fresh->faults) logWarn("%s", fault.c_str());
    return data = fresh;
}

// The pointer leads into the list, so it is good for as long as the caller holds the data.
const SkeletonData::Animation* SkeletonData::animation(std::string_view name) const {
    const int found = indexOf(animations, 0, static_cast<int>(animations.size()), name);
    return found < 0 ? nullptr : &animations[static_cast<size_t>(found)];
}

int SkeletonData::slot(std::string_view name) const { return indexOf(slots, 0, static_cast<int>(slots.size()), name); }

int SkeletonData::attachment(int slot, std::string_view name) const {
    // `slot` must be a valid index; callers check for -1 before they ask.
    const Slot& of = slots[static_cast<size_t>(slot)];
    return indexOf(attachments, of.first, of.count, name);
}

}  // namespace eng
