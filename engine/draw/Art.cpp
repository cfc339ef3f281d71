/*
 * Turns a picture's path into pixels. The path is tried against rules read from JSON files, then
 * as an SVG or picture file, and ends as a tile with its name on it if nothing fits. What was
 * found is kept as a Source; for a drawing it holds the template and the words that fill its
 * braces. jobs() cuts the drawing into strips that can run on several threads, and join() puts
 * them together. Rules and sets are filled by the constructor and read without a lock afterwards,
 * while the caches grow under one.
 */
#include "draw/Art.h"

#include <SDL.h>
#include <SDL_image.h>
#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <functional>
#include <map>
#include <mutex>
#include <set>
#include <sstream>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "base/Log.h"
#include "draw/Svg.h"
#include "store/Files.h"

namespace eng {
namespace {

using Map = std::map<std::string, std::string, std::less<>>;

/// What the words in braces mean: several maps on top of each other.
struct Words {
    std::vector<const Map*> maps;

    // Goes from the last map to the first, so a map pushed later overrides the earlier ones. The
    // result points into that map and is valid as long as the map is.
    const std::string* find(std::string_view name) const {
        for (auto map = maps.rbegin(); map != maps.rend(); ++map)
            if (const auto word = (*map)->find(name); word != (*map)->end()) return &word->second;
        return nullptr;
    }
};

using Place = std::function<std::string()>;  // file and line, wanted only when something is wrong
constexpr int kDeepest = 12;                 // includes and values within each other; more is a circle

// "res/pic/1{suit:2}{part:2}_{slot}.png", cut into texts and gaps.
struct Pattern {
    struct Piece {
        std::string text;  // a gap's name, or plain text
        bool gap = false;
        size_t length = 0;  // of a gap; 0: any
    };
    std::vector<Piece> pieces;

    // Cuts at each pair of braces: "{part:2}" becomes a gap named "part" of length 2, and "{slot}"
    // one of any length. Without a closing brace the rest is taken as plain text.
    explicit Pattern(std::string_view from) {
        while (!from.empty()) {
            size_t open = from.find('{'), close = from.find('}', open == from.npos ? 0 : open);
            if (open == from.npos || close == from.npos) {
                pieces.push_back({std::string(from)});
                break;
            }
            if (open > 0) pieces.push_back({std::string(from.substr(0, open))});
            std::string name(from.substr(open + 1, close - open - 1));
            size_t colon = name.find(':'), length = 0;
            if (colon != name.npos) {
                length = std::strtoul(name.c_str() + colon + 1, nullptr, 10);
                name.resize(colon);
            }
            pieces.push_back({name, true, length});
            from.remove_prefix(close + 1);
        }
    }

    // Tries the pieces from `at` on and goes back when the rest doesn't fit, the shortest length
    // first. A gap takes at least one character and doesn't cross a slash. Against the pattern
    // above, "res/pic/10203_7.png" gives suit 02, part 03 and slot 7. A word is written after the
    // rest has matched, so a failed try leaves nothing in `words`.
    bool match(std::string_view path, Map& words, size_t at = 0) const {
        if (at == pieces.size()) return path.empty();
        const Piece& piece = pieces[at];
        if (!piece.gap) return path.starts_with(piece.text) && match(path.substr(piece.text.size()), words, at + 1);
        size_t most = std::min(path.find('/'), path.size());
        size_t from = piece.length ? piece.length : 1, to = piece.length ? piece.length : most;
        for (size_t n = from; n <= to && n <= most; n++) {
            if (!match(path.substr(n), words, at + 1)) continue;
            words[piece.text] = std::string(path.substr(0, n));
            return true;
        }
        return false;
    }
};

struct Rule {
    Pattern match;
    std::vector<std::string> use;
    Map words;
    std::string svg;
    Size size;  // 0: the drawing has to be read for it
};

int lineOf(std::string_view text, size_t at) {
    return 1 + static_cast<int>(std::count(text.begin(), text.begin() + std::min(at, text.size()), '\n'));
}

// "f4a9c0" with "-40" is 40 % of the way to its shadow, with "+40" to white. Shadows are warm: nothing turns grey.
std::string shade(const std::string& color, int percent) {
    unsigned long rgb = std::strtoul(color.c_str(), nullptr, 16);
    const double ink[3] = {0.42, 0.22, 0.38};
    double part = std::min(std::abs(percent), 100) / 100.0;
    char out[8];
    unsigned channels[3];
    for (int i = 0; i < 3; i++) {
        double c = (rgb >> (16 - 8 * i)) & 255;
        // For f4, which is 244, "-40" gives 244 * (0.6 + 0.4 * 0.42) = 187, or bb; "+40" gives 244
        // + 11 * 0.4 = 248, or f8.
        c = percent < 0 ? c * (1 - part + part * ink[i]) : c + (255 - c) * part;
        channels[i] = static_cast<unsigned>(std::lround(c)) & 255;
    }
    std::snprintf(out, sizeof out, "%02x%02x%02x", channels[0], channels[1], channels[2]);
    return out;
}

// Letters of the tile, three dots wide and five high: rows from the top, three bits each.
unsigned letter(char c) {
    static const unsigned digits[] = {075557, 026227, 071747, 071717, 055711, 074717, 074757, 071111, 075757, 075717};
    static const unsigned letters[] = {025755, 065656, 034443, 065556, 074647, 074644, 034553, 055755, 072227,
                                       011152, 055655, 044447, 057755, 065555, 025552, 065644, 025563, 065655,
                                       034216, 072222, 055557, 055552, 055775, 055255, 055222, 071247};
    if (std::isdigit(static_cast<unsigned char>(c))) return digits[c - '0'];
    if (std::isalpha(static_cast<unsigned char>(c))) return letters[std::tolower(c) - 'a'];
    return c == '.' ? 000002 : c == '_' ? 000007 : 000700;
}

constexpr float kTile = 120;

int pixels(float units, float scale) { return std::max(1, static_cast<int>(std::lround(units * scale))); }

// The colour depends on the whole path, so a path keeps its colour while the program runs. The
// name is drawn as small squares in one path element, so it needs no font and no escaping.
std::string tile(const std::string& path) {
    static const char* soft[] = {"f7d6e0", "dcecf9", "e3f2dc", "fbeccb", "e8def5", "fbdfcd"};
    std::string fill = soft[std::hash<std::string>()(path) % std::size(soft)];
    std::string name = path.substr(path.rfind('/') + 1), out;
    out = "<svg width=\"120\" height=\"120\"><rect x=\"2\" y=\"2\" width=\"116\" height=\"116\" rx=\"18\" fill=\"#" +
          fill + "\" stroke=\"#" + shade(fill, -35) + "\" stroke-width=\"2\"/><path fill=\"#" + shade(fill, -60) +
          "\" d=\"";
    for (size_t i = 0; i < name.size() && i < 39; i++) {  // three lines of thirteen
        for (int bit = 0; bit < 15; bit++) {
            if (!(letter(name[i]) >> (14 - bit) & 1)) continue;
            // Character 14 stands second in the second line: x starts at 8 + 1 * 8 = 16 and y at
            // 38 + 16 = 54. Within a letter, bit % 3 is the column and bit / 3 the row, each dot
            // two units wide.
            size_t x = 8 + i % 13 * 8 + bit % 3 * 2, y = 38 + i / 13 * 16 + bit / 3 * 2;
            out += "M" + std::to_string(x) + " " + std::to_string(y) + "h2v2h-2z";
        }
    }
    return out + "\"/></svg>";
}

}  // namespace

// Holds everything read or found for one loading of the rules. Sources point into `rules` and
// `sets`, so these two must not change once the constructor is done. Entries of the locked maps
// are not removed and don't move when the maps grow, which lets references to them be used after
// the lock is released.
struct Art::Rules {
    // Where a path's picture comes from, found once.
    struct Source {
        enum Kind { Tile, File, Drawing } kind = Tile;
        std::string file;  // a picture's full path, or the template
        // On the heap because `words` points at it: the Source can be moved into the cache while
        // the map stays at its address.
        std::unique_ptr<const Map> gaps;
        Words words;
        Size size;
    };

    std::unordered_map<std::string, std::map<std::string, Map, std::less<>>> sets;
    std::vector<Rule> rules;
    std::mutex lock;  // for the rest, which only grows: what was found once stays where it is
    std::unordered_map<std::string, std::string> templates;
    std::unordered_map<std::string, Source> sources;
    std::set<std::string> told;

    Rules() {
        // Each artist has a file, and nobody has to merge. The list names them: a phone's package can't be searched.
        std::istringstream files(Files::readText("res/art/rules.txt"));
        // The order of the list counts, because findRule() takes the first rule that fits.
        for (std::string file; files >> file;) read("res/art/rules/" + file);
    }

    /// True for the first one who asks.
    bool first(const std::string& what) {
        std::lock_guard guard(lock);
        return told.insert(what).second;
    }
    void tell(const std::string& what) {
        if (first(what)) logWarn("%s", what.c_str());
    }

    static Map wordsOf(const rapidjson::Value& from) {
        Map words;
        for (const auto& word : from.GetObject()) {
            if (word.value.IsString()) words[word.name.GetString()] = word.value.GetString();
        }
        return words;
    }

    void read(const std::string& file) {
        std::string text = Files::readText(file);
        rapidjson::Document all;
        all.Parse<rapidjson::kParseCommentsFlag | rapidjson::kParseTrailingCommasFlag>(text.c_str(), text.size());
        if (all.HasParseError() || !all.IsObject()) {
            return tell(file + ":" + std::to_string(lineOf(text, all.GetErrorOffset())) + ": " +
                        rapidjson::GetParseError_En(all.GetParseError()));
        }
        if (all.HasMember("sets") && all["sets"].IsObject()) {
            for (const auto& set : all["sets"].GetObject()) {
                if (!set.value.IsObject()) continue;
                for (const auto& entry : set.value.GetObject()) {
                    if (entry.value.IsObject()) {
                        // Sets of one name from several files are merged. An entry that comes
                        // again replaces the earlier one as a whole, not word by word.
                        sets[set.name.GetString()][entry.name.GetString()] = wordsOf(entry.value);
                    }
                }
            }
        }
        if (!all.HasMember("rules") || !all["rules"].IsArray()) return;
        for (const auto& rule : all["rules"].GetArray()) {
            auto has = [&](const char* name) { return rule.HasMember(name) && rule[name].IsString(); };
            // IsObject() has to be asked first, as HasMember() may be called on objects only.
            if (!rule.IsObject() || !has("match") || !has("svg")) {
                tell(file + ": a rule needs \"match\" and \"svg\"");
                continue;
            }
            Rule made{Pattern(rule["match"].GetString()), {}, {}, rule["svg"].GetString(), {}};
            if (rule.HasMember("size")) {
                const auto& size = rule["size"];
                // A wrong size is reported but the rule stays. Its size remains 0, so the drawing
                // is measured instead.
                if (!size.IsArray() || size.Size() != 2 || !size[0].IsNumber() || !size[1].IsNumber())
                    tell(file + ": the size of a rule is [width, height]");
                else
                    made.size = {size[0].GetFloat(), size[1].GetFloat()};
            }
            if (rule.HasMember("words") && rule["words"].IsObject()) made.words = wordsOf(rule["words"]);
            if (rule.HasMember("use") && rule["use"].IsArray()) {
                for (const auto& use : rule["use"].GetArray()) {
                    if (use.IsString()) made.use.push_back(use.GetString());
                }
            }
            rules.push_back(std::move(made));
        }
    }

    // Reads outside the lock, so a slow file doesn't hold up other threads. Two of them may read
    // the same file; the first text stored is the one both get. An empty text is kept too, and
    // callers take it for a missing file.
    const std::string& textOf(const std::string& file) {
        {
            std::lock_guard guard(lock);
            if (const auto known = templates.find(file); known != templates.end()) return known->second;
        }
        std::string text = Files::readText(file);
        std::lock_guard guard(lock);
        return templates.try_emplace(file, std::move(text)).first->second;
    }

    /// The drawing with its words filled in; "" when it can't be drawn.
    std::string svg(const Source& source) {
        // jobs() reckons its pixels from source.size, so a drawing that states another size is
        // refused here instead of being drawn out of proportion.
        std::string drawing = fill(textOf(source.file), source.words, source.file);
        std::string fault = Svg::fault(drawing);
        if (fault.empty() && Svg::size(drawing) != source.size) fault = "<svg> has another size than its rule says";
        if (fault.empty()) return drawing;
        tell(source.file + ": " + fault);
        return "";
    }

    /// Replaces all that stands in braces. `file` is for messages.
    std::string fill(std::string_view text, const Words& words, const std::string& file, int deep = 0) {
        std::string out;
        out.reserve(text.size() + text.size() / 4);
        for (size_t at = 0;;) {
            size_t open = text.find('{', at);
            // Without another brace `open` is npos, and substr() cuts the huge length down to the
            // end of the text.
            out += text.substr(at, open - at);
            if (open == text.npos) return out;
            size_t close = open;
            // Counts the depth so that a default may hold braces itself: in "{a|{b|x}}" it goes 1,
            // 2, 1, 0, and `inside` becomes "a|{b|x}".
            for (int depth = 0; close < text.size(); close++) {
                if (text[close] == '{') depth++;
                if (text[close] == '}' && --depth == 0) break;
            }
            auto place = [&, open] { return file + ":" + std::to_string(lineOf(text, open)) + ": "; };
            // `deep` grows with each include or value that is entered. Past kDeepest the text made
            // so far is returned, which ends a word that leads back to itself.
            if (close == text.size() || deep > kDeepest) {
                tell(place() + (deep > kDeepest ? "goes round in circles" : "a brace is never closed"));
                return out;
            }
            std::string_view inside = text.substr(open + 1, close - open - 1);
            at = close + 1;
            out += inside.starts_with("include:") ? include(inside.substr(8), words, file, place, deep + 1)
                                                  : value(inside, words, file, place, deep + 1);
        }
    }

    // word, word|default, color-30, color+30
    std::string value(std::string_view inside, const Words& words, const std::string& file, const Place& place,
                      int deep) {
        // "color-30|f4a9c0" gives the name "color", the percentage -30 and the default "f4a9c0".
        // The shade is applied to the default as well as to a found word. The sign is looked for
        // before the bar only, so a default may contain a minus.
        size_t bar = inside.find('|');
        std::string_view name = inside.substr(0, bar);
        size_t sign = name.find_first_of("+-");
        int percent = sign == name.npos ? 0 : std::atoi(std::string(name.substr(sign)).c_str());
        name = name.substr(0, sign);
        std::string made;
        // A word that is found but empty counts as found: neither the default nor the warning is
        // used.
        if (const std::string* found = words.find(name)) {
            made = found->find('{') == std::string::npos ? *found : fill(*found, words, file, deep);
        } else if (bar != inside.npos) {
            made = fill(inside.substr(bar + 1), words, file, deep);
        } else {
            // once for each word of a file, at its first place
            if (first(file + "{" + std::string(name))) {
                tell(place() + "nothing says what {" + std::string(name) + "} is");
            }
        }
        return percent && !made.empty() ? shade(made, percent) : made;
    }

    // path word=value word=value
    std::string include(std::string_view inside, const Words& words, const std::string& file, const Place& place,
                        int deep) {
        // The braces are filled before the text is split, so words may stand in the path and in
        // the values. Since a space ends a value, a filled-in value can't contain one.
        std::string all = fill(inside, words, file, deep), path = all.substr(0, all.find(' '));
        const std::string& text = textOf(path);
        if (text.empty()) {
            tell(place() + path + " is missing");
            return "";
        }
        Map own;
        for (size_t at = path.size(); at < all.size();) {
            size_t end = std::min(all.find(' ', at + 1), all.size()), equals = all.find('=', at);
            // A part without "=" is skipped: the search then runs on to a later part or to npos,
            // and neither lies before `end`.
            if (equals < end) own[all.substr(at + 1, equals - at - 1)] = all.substr(equals + 1, end - equals - 1);
            at = end;
        }
        // What stands between the opening and the closing tag is taken without the tags, because
        // it goes into another drawing that has its own.
        size_t head = text.find("<svg"), from = text.find('>', head), to = text.rfind("</svg>");
        if (head == text.npos || from == text.npos || to == text.npos) return "";
        Words changed = words;
        // Pushed last, so the include's own words override those of the drawing around it. The map
        // is local, which is enough because fill() is done with it before this method returns.
        changed.maps.push_back(&own);
        return fill(std::string_view(text).substr(from + 1, to - from - 1), changed, path, deep);
    }

    static Size sizeOfFile(const std::string& full) {
        SDL_RWops* file = SDL_RWFromFile(full.c_str(), "rb");
        unsigned char head[24] = {};
        // A PNG states its size within the first 24 bytes, so it need not be decoded. Width and
        // height are big-endian from bytes 16 and 20, and number() reads the lower three bytes: 0,
        // 1, 44 is 256 + 44 = 300. Other formats, and files too short for this, are loaded whole.
        bool png = file && SDL_RWread(file, head, sizeof head, 1) == 1 && std::memcmp(head + 12, "IHDR", 4) == 0;
        if (file) SDL_RWclose(file);
        auto number = [&](int at) { return static_cast<float>(head[at] << 16 | head[at + 1] << 8 | head[at + 2]); };
        if (png) return {number(17), number(21)};
        SDL_Surface* drawn = IMG_Load(full.c_str());
        if (!drawn) return {};
        Size size(static_cast<float>(drawn->w), static_cast<float>(drawn->h));
        SDL_FreeSurface(drawn);
        return size;
    }

    const Source& find(const std::string& path) {
        {
            std::lock_guard guard(lock);
            if (const auto known = sources.find(path); known != sources.end()) return known->second;
        }
        // Must run without the lock: look() comes to textOf() and tell(), which take the same
        // mutex, and it can't be locked twice by one thread. If two threads look up one path, the
        // first result stays.
        Source source = look(path);
        std::lock_guard guard(lock);
        return sources.try_emplace(path, std::move(source)).first->second;
    }

    // The order matters. A rule goes before a file, and measure() may turn a drawing into a tile,
    // so the tile's size is set last.
    Source look(const std::string& path) {
        Source source;
        if (!findRule(path, source)) findFile(path, source);
        if (source.kind == Source::Drawing && source.size.width <= 0) measure(source);
        if (source.kind == Source::Tile) source.size = {kTile, kTile};
        return source;
    }

    void findFile(const std::string& path, Source& source) {
        // ".svg" is added to the whole path, so "a.png" is looked for as "a.png.svg" before the
        // picture itself. A path that leads nowhere leaves the kind at Tile.
        source.file = path.ends_with(".svg") ? path : path + ".svg";
        if (!textOf(source.file).empty()) {
            source.kind = Source::Drawing;
            return;
        }
        source.file = Files::find(path);
        if (source.file.empty()) return tell(path + ": no such picture");
        source.size = sizeOfFile(source.file);
        if (source.size.width <= 0) return tell(path + ": is no picture that can be read");
        source.kind = Source::File;
    }

    bool findRule(const std::string& path, Source& source) {
        for (const Rule& rule : rules) {
            Map gaps;
            if (!rule.match.match(path, gaps)) continue;
            // From weakest to strongest: the gaps of the path, the rule's words, then the sets in
            // the order of `use`.
            Words words{{&gaps, &rule.words}};
            std::string missing;
            for (const std::string& use : rule.use) {
                // Filled with the words known so far, so an entry can be chosen by a gap or by a
                // word from an earlier set. With suit 02, "suits/{suit}" means entry 02 of the set
                // "suits".
                std::string name = fill(use, words, path);
                size_t slash = name.find('/');
                auto set = sets.find(name.substr(0, slash));
                bool known = false;
                if (set != sets.end() && slash != name.npos) {
                    // "*" holds what is common to the whole set and goes first, so that the named
                    // entry overrides it. Either of the two is enough for the set to count as
                    // known.
                    for (const std::string& key : {std::string("*"), name.substr(slash + 1)}) {
                        auto entry = set->second.find(key);
                        if (entry == set->second.end()) continue;
                        known = true;
                        words.maps.push_back(&entry->second);
                    }
                }
                if (!known) missing = name;
            }
            std::string file = fill(rule.svg, words, path);
            // Without a size the template is read now, and if it is empty the next rule gets its
            // turn. A rule with a size is taken without reading, which is why exists() asks for
            // the text again.
            if (rule.size.width <= 0 && textOf(file).empty()) continue;
            if (!missing.empty()) tell(path + ": no set holds " + missing);
            source.kind = Source::Drawing;
            source.file = file;
            source.size = rule.size;
            source.gaps = std::make_unique<const Map>(std::move(gaps));
            source.words = std::move(words);
            // The first map was the local `gaps`, which ends with this turn of the loop. The
            // pointer has to move to the copy the source owns.
            source.words.maps[0] = source.gaps.get();
            return true;
        }
        return false;
    }

    void measure(Source& source) {
        // Fills only what Svg::head() returns, so the size may come from words without the whole
        // drawing being filled.
        source.size = Svg::size(fill(Svg::head(textOf(source.file)), source.words, source.file));
        if (source.size.width > 0) return;
        tell(source.file + ": <svg> needs a width and a height");
        source.kind = Source::Tile;
    }
};

Art::Art() : rules_(std::make_shared<Rules>()) {}
Art::~Art() = default;

Art& Art::get() {
    static Art& art = *new Art;  // a thread may still draw while the program ends
    return art;
}

// Starts with empty caches. Jobs already handed out for drawings hold the old rules and can still
// finish with them.
void Art::reload() { rules_ = std::make_shared<Rules>(); }

Size Art::size(const std::string& path) { return rules_->find(path).size; }

bool Art::exists(const std::string& path) {
    const Rules::Source& source = rules_->find(path);
    return source.kind == Rules::Source::File ||
           (source.kind == Rules::Source::Drawing && !rules_->textOf(source.file).empty());
}

std::string Art::svg(const std::string& path) {
    const Rules::Source& source = rules_->find(path);
    return source.kind == Rules::Source::Drawing ? rules_->svg(source) : "";
}

std::string Art::word(const std::string& set, const std::string& entry, const std::string& name) {
    const auto entries = rules_->sets.find(set);
    if (entries == rules_->sets.end()) return "";
    const auto words = entries->second.find(entry);
    if (words == entries->second.end()) return "";
    const auto found = words->second.find(name);
    return found == words->second.end() ? "" : found->second;
}

// Gives one job for a picture file and one to eight for a drawing or tile. The jobs can run at the
// same time, but their results must go to join() in the order of this vector.
std::vector<std::function<SDL_Surface*()>> Art::jobs(const std::string& path, float scale) {
    const Rules::Source& source = rules_->find(path);
    if (source.kind == Rules::Source::File) {
        return {[file = source.file]() -> SDL_Surface* {
            SDL_Surface* read = IMG_Load(file.c_str());
            // join() copies four bytes a pixel, so every format is brought to RGBA32 here.
            SDL_Surface* plain = read ? SDL_ConvertSurfaceFormat(read, SDL_PIXELFORMAT_RGBA32, 0) : nullptr;
            SDL_FreeSurface(read);
            return plain;
        }};
    }
    const int width = pixels(source.size.width, scale), height = pixels(source.size.height, scale);
    // The first one fills in the words.
    struct Filled {
        std::once_flag once;
        std::string svg;
    };
    // The strips share one Filled: the first job to come fills the words and the others wait for
    // it. Holding `rules` keeps `source` valid even after reload().
    const auto text = [filled = std::make_shared<Filled>(), rules = rules_, &source, path]() -> const std::string& {
        std::call_once(filled->once,
                       [&] { filled->svg = source.kind == Rules::Source::Tile ? tile(path) : rules->svg(source); });
        return filled->svg;
    };
    constexpr int kStrip = 150000, kMostStrips = 8;
    const int strips = std::clamp(width * height / kStrip, 1, kMostStrips);
    if (strips == 1) return {[=] { return Svg::draw(text(), width, height); }};
    std::vector<std::function<SDL_Surface*()>> all;
    for (int i = 0; i < strips; i++) {
        all.emplace_back([=] {
            // One row more than is wanted: the last one may be lost to rounding.
            int from = height * i / strips, high = height * (i + 1) / strips - from;
            float first = static_cast<float>(from) / static_cast<float>(height);
            float part = static_cast<float>(high + 1) / static_cast<float>(height);
            SDL_Surface* drawn = Svg::draw(text(), width, high + 1, first, part);
            // Lowers the height alone; the pixels stay as they are, and join() copies just the
            // rows counted here.
            if (drawn) drawn->h = std::min(drawn->h, high);
            return drawn;
        });
    }
    return all;
}

// Runs the jobs one after another on the calling thread. If a strip fails, the fault is reported
// once and a tile is drawn at the size the picture should have had.
SDL_Surface* Art::draw(const std::string& path, float scale) {
    std::vector<SDL_Surface*> strips;
    for (const auto& job : jobs(path, scale)) strips.push_back(job());
    if (SDL_Surface* drawn = join(strips)) return drawn;
    rules_->tell(path + ": cannot be drawn");
    const Size size = rules_->find(path).size;
    return Svg::draw(tile(path), pixels(size.width, scale), pixels(size.height, scale));
}

// Takes over the strips: a single one without a border is returned itself, otherwise all are
// freed, even on failure. No strips, or a null among them, gives null.
SDL_Surface* Art::join(const std::vector<SDL_Surface*>& strips, bool border) {
    if (strips.size() == 1 && !border) return strips[0];
    const int edge = border ? 1 : 0;
    int height = 0;
    // A missing strip takes off more rows than the others can have, so the sum falls below zero
    // and no surface is created.
    for (const SDL_Surface* strip : strips) height += strip ? strip->h : -(1 << 20);
    SDL_Surface* whole = height > 0 ? SDL_CreateRGBSurfaceWithFormat(0, strips[0]->w + 2 * edge, height + 2 * edge, 32,
                                                                     SDL_PIXELFORMAT_RGBA32)
                                    : nullptr;
    const auto row = [&](int y) {
        return reinterpret_cast<uint32_t*>(static_cast<uint8_t*>(whole->pixels) +
                                           static_cast<ptrdiff_t>(y) * whole->pitch);
    };
    int at = edge;
    for (SDL_Surface* strip : strips) {
        // `whole` is asked first because a strip can be null when there is no whole.
        for (int y = 0; whole && y < strip->h; y++, at++) {
            const auto wide = static_cast<size_t>(strip->w);
            std::memcpy(row(at) + edge,
                        static_cast<const uint8_t*>(strip->pixels) + static_cast<size_t>(y) * strip->pitch, wide * 4);
            if (border) row(at)[0] = row(at)[1], row(at)[wide + 1] = row(at)[wide];
        }
        SDL_FreeSurface(strip);
    }
    if (whole && border) {
        // Comes after the sides are filled, so the copied rows bring the corners along. With
        // strips of 2 and 3 rows the picture lies in rows 1 to 5, and `at` has arrived at 6, the
        // lower border.
        std::memcpy(row(0), row(1), static_cast<size_t>(whole->w) * 4);
        std::memcpy(row(at), row(at - 1), static_cast<size_t>(whole->w) * 4);
    }
    return whole;
}

}  // namespace eng
