#include "draw/Fonts.h"

#include <SDL_ttf.h>

#include <algorithm>
#include <cctype>
#include <cmath>
#include <condition_variable>
#include <cstdio>
#include <cstdlib>
#include <mutex>
#include <unordered_map>

#include "base/Log.h"
#include "store/Files.h"

namespace eng {
namespace {

constexpr int kMeasure = 1000;  // pixels of the size in which widths are taken

constexpr int kFonts = 2;  // each takes 2 MB and a while to open

// Threads that draw letters borrow a font, one at a time.
struct Shelf {
    std::mutex lock;
    std::condition_variable returned;
    std::vector<TTF_Font*> free;
    int lent = 0;
    std::string file, packed;  // packed: the whole font, for a phone unpacks it anew for each look back
    long face = 0;
    bool missing = false;
};
Shelf& shelf = *new Shelf;  // a thread may still draw while the program ends

bool isThere(const std::string& file) {
    SDL_RWops* opened = SDL_RWFromFile(file.c_str(), "rb");
    return opened && SDL_RWclose(opened) == 0;
}

// A heavy sans with Chinese letters, of a desktop or a phone; the last ones have none. Known places are asked first:
// fontconfig takes a while.
std::string findFont(long& face) {
    const struct {
        const char* file;
        long face;  // simplified Chinese
    } places[] = {{"/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc", 2},
                  {"/usr/share/fonts/noto-cjk/NotoSansCJK-Bold.ttc", 2},
                  {"/usr/share/fonts/google-noto-cjk/NotoSansCJK-Bold.ttc", 2},
                  {"/usr/share/fonts/opentype/noto/NotoSansCJK-Regular.ttc", 2},
                  {"/system/fonts/NotoSansCJK-Regular.ttc", 2},
                  {"/system/fonts/NotoSansSC-Regular.otf", 0},
                  {"/system/fonts/NotoSansHans-Regular.otf", 0},
                  {"/system/fonts/DroidSansFallback.ttf", 0},
                  {"/system/fonts/DroidSansFallbackFull.ttf", 0},
                  {"/system/fonts/Roboto-Regular.ttf", 0},
                  {"/system/fonts/DroidSans.ttf", 0}};
    for (const auto& place : places) {
        face = place.face;
        if (isThere(place.file)) return place.file;
    }
    std::string found;
    if (FILE* asked = popen("fc-match -f '%{index} %{file}' 'Noto Sans CJK SC:bold:lang=zh-cn' 2>/dev/null", "r")) {
        char line[1024] = {};
        size_t length = fread(line, 1, sizeof line - 1, asked);
        pclose(asked);
        char* rest = line;
        face = std::strtol(line, &rest, 10) & 0xffff;
        if (length && *rest == ' ') found = rest + 1;
    }
    return found;
}

/// The font that the game ships with, if any, else the system's.
TTF_Font* openFont() {
    if (shelf.file.empty() && shelf.packed.empty()) {
        shelf.packed = Files::readText("res/font.ttf");
        if (shelf.packed.empty()) shelf.file = findFont(shelf.face);
    }
    if (!TTF_WasInit() && TTF_Init() != 0) return nullptr;
    if (shelf.packed.empty()) return TTF_OpenFontIndex(shelf.file.c_str(), kMeasure, shelf.face);
    return TTF_OpenFontRW(SDL_RWFromConstMem(shelf.packed.data(), static_cast<int>(shelf.packed.size())), 1, kMeasure);
}

class Borrowed {
  public:
    Borrowed() {
        std::unique_lock guard(shelf.lock);
        shelf.returned.wait(guard, [] { return shelf.lent < kFonts; });
        shelf.lent++;
        if (!shelf.free.empty()) {
            font_ = shelf.free.back();
            shelf.free.pop_back();
            return;
        }
        if (shelf.missing) return;
        font_ = openFont();
        if (font_) TTF_SetFontHinting(font_, TTF_HINTING_LIGHT);
        shelf.missing = !font_;
        if (!font_) logWarn("no font found (install fonts-noto-cjk): texts stay invisible");
    }
    ~Borrowed() {
        {
            std::lock_guard guard(shelf.lock);
            shelf.lent--;
            if (font_) shelf.free.push_back(font_);
        }
        shelf.returned.notify_one();
    }
    Borrowed(const Borrowed&) = delete;
    Borrowed& operator=(const Borrowed&) = delete;
    operator TTF_Font*() const { return font_; }

    void setPixels(float pixels, int outline) {
        auto quarters = static_cast<unsigned>(std::max(4L, std::lround(pixels * 4)));
        TTF_SetFontSizeDPI(font_, 18, quarters, quarters);
        if (TTF_GetFontOutline(font_) != outline) TTF_SetFontOutline(font_, outline);
    }

  private:
    TTF_Font* font_ = nullptr;
};

char32_t next(const char*& at, const char* end) {
    auto byte = [&](int i) { return static_cast<unsigned char>(at[i]); };
    int more = byte(0) < 0x80 ? 0 : byte(0) >= 0xf0 ? 3 : byte(0) >= 0xe0 ? 2 : byte(0) >= 0xc0 ? 1 : -1;
    if (more < 0 || end - at <= more) return at++, U'\ufffd';
    char32_t letter = more ? byte(0) & (0x3f >> more) : byte(0);
    for (int i = 1; i <= more; i++) {
        if ((byte(i) & 0xc0) != 0x80) return at++, U'\ufffd';
        letter = letter << 6 | (byte(i) & 0x3f);
    }
    at += more + 1;
    return letter;
}

bool wide(char32_t letter) {
    return (letter >= 0x3000 && letter <= 0x30ff) || (letter >= 0x3400 && letter <= 0x9fff) ||
           (letter >= 0xff01 && letter <= 0xff5e);
}

bool closes(char32_t letter) {
    static const std::u32string marks = U"，。！？：；、）》」』】”’…～,.!?:;)%";
    return marks.find(letter) != marks.npos;
}

// A line may begin here: after a space, or between Chinese letters, but not with a mark that closes, after one that
// opens, nor between a number or a Latin letter and the Chinese one that goes with it: "5颗", "C级".
bool breaks(char32_t before, char32_t letter) {
    static const std::u32string opening = U"（《「『【“‘(";
    if (closes(letter) || opening.find(before) != opening.npos) return false;
    if (before < 0x80 && std::isalnum(static_cast<int>(before)) && wide(letter)) return false;
    return before == U' ' || before == U'-' || wide(before) || wide(letter);
}

}  // namespace

float Fonts::advance(char32_t letter) {
    if (wide(letter)) return 1;  // without opening the font: most Chinese texts are measured so
    static std::unordered_map<char32_t, float> known;
    auto [found, fresh] = known.try_emplace(letter, 0.55f);
    if (!fresh) return found->second;
    int width = 0;
    if (Borrowed font; font) {
        font.setPixels(kMeasure, 0);
        if (TTF_GlyphMetrics32(font, letter, nullptr, nullptr, nullptr, nullptr, &width) == 0) {
            found->second = static_cast<float>(width) / kMeasure;
        }
    }
    return found->second;
}

std::vector<Fonts::Line> Fonts::lines(const std::string& text, const TextStyle& style) {
    std::vector<Line> all(1);
    float room = style.wrap > 0 ? style.wrap / style.size : 1e9f;
    bool turned = false;  // this line goes on with the one before
    size_t cut = 0;       // the last place in this line where it may end
    float widthAtCut = 0;
    // A Chinese letter is not left alone in the last line: the one before it comes along.
    auto join = [&] {
        if (all.size() < 2 || !turned) return;
        Line &last = all.back(), &before = all[all.size() - 2];
        const size_t count = before.letters.size();
        if (count < 3 || !wide(last.letters[0]) || !std::all_of(last.letters.begin() + 1, last.letters.end(), closes))
            return;
        const char32_t moved = before.letters.back();
        if (!wide(moved) || !breaks(before.letters[count - 2], moved)) return;
        before.letters.pop_back();
        before.width -= advance(moved);
        last.letters.insert(0, 1, moved);
        last.width += advance(moved);
    };
    auto turn = [&](size_t from, float width) {
        // One or two Chinese letters after a comma or a full stop go on to the next line, with what they belong to.
        for (size_t few = 1; few <= 2 && from > few + 5; few++) {
            const std::u32string& letters = all.back().letters;
            if (closes(letters[from - few]) || !wide(letters[from - few])) break;
            if (std::u32string_view(U"，。！？；：").find(letters[from - few - 1]) == std::u32string::npos) continue;
            for (; few > 0; few--) width -= advance(letters[--from]);
            break;
        }
        std::u32string rest = all.back().letters.substr(from);
        float restWidth = all.back().width - width;
        all.back().letters.resize(from);
        all.back().width = width;
        while (!all.back().letters.empty() && all.back().letters.back() == U' ') {
            all.back().letters.pop_back();
            all.back().width -= advance(U' ');
        }
        all.push_back({std::move(rest), restWidth});
        cut = 0;
        turned = true;
    };
    for (const char *at = text.data(), *end = at + text.size(); at < end;) {
        char32_t letter = next(at, end);
        if (letter == U'\n') {
            join();
            all.emplace_back();
            cut = 0;
            turned = false;
            continue;
        }
        if (letter == U'\r') continue;
        Line& line = all.back();
        if (!line.letters.empty() && breaks(line.letters.back(), letter)) {
            cut = line.letters.size();
            widthAtCut = line.width;
        }
        float width = advance(letter);
        line.letters += letter;
        line.width += width;
        if (line.width > room && letter != U' ' && cut) turn(cut, widthAtCut);
    }
    join();
    for (Line& line : all) line.width *= style.size;
    return all;
}

Size Fonts::measure(const std::string& text, const TextStyle& style) {
    float width = 0, count = 1;
    if (style.wrap <= 0 && text.find('\n') == text.npos) {
        for (const char *at = text.data(), *end = at + text.size(); at < end;) width += advance(next(at, end));
        width *= style.size;
    } else {
        std::vector<Line> all = lines(text, style);
        count = static_cast<float>(all.size());
        for (const Line& line : all) width = std::max(width, line.width);
    }
    return {width + 2 * style.outline, count * kLineHeight * style.size + 2 * style.outline};
}

float Fonts::evenWrap(const std::string& text, const TextStyle& style) {
    const size_t count = lines(text, style).size();
    if (count < 2) return style.wrap;
    TextStyle tried = style;
    float narrow = style.wrap / 2, even = style.wrap;
    while (even - narrow > 6) {
        tried.wrap = (narrow + even) / 2;
        const std::vector<Line> all = lines(text, tried);
        const bool fits =
            all.size() <= count && std::ranges::all_of(all, [&](const Line& line) { return line.width <= tried.wrap; });
        (fits ? even : narrow) = tried.wrap;
    }
    // Chinese words have no spaces between them: a line ends best with a mark.
    for (tried.wrap = even; tried.wrap <= style.wrap; tried.wrap += style.size / 2) {
        const std::vector<Line> all = lines(text, tried);
        const auto torn = [](const Line& line, const Line& next) {
            if (line.letters.empty() || next.letters.empty() || closes(line.letters.back())) return false;
            return wide(line.letters.back()) || wide(next.letters.front());
        };
        if (std::ranges::adjacent_find(all, torn) == all.end()) return tried.wrap;
    }
    return even;
}

Fonts::Letter Fonts::draw(char32_t letter, float pixels, float outline) {
    Borrowed font;
    if (!font) return {};
    int ring = outline > 0 ? std::max(1, static_cast<int>(std::lround(outline))) : 0;
    font.setPixels(pixels, ring);
    int left = 0, right = 0, bottom = 0, top = 0;
    if (TTF_GlyphMetrics32(font, letter, &left, &right, &bottom, &top, nullptr) != 0) return {};
    SDL_Surface* drawn = TTF_RenderGlyph32_Blended(font, letter, {255, 255, 255, 255});
    if (!drawn) return {};
    // The ink stands where the metrics say, from the pen and the baseline.
    SDL_Rect ink{std::max(left, 0), TTF_FontAscent(font) - top, right - left, top - bottom};
    SDL_Rect all{0, 0, drawn->w, drawn->h};
    Letter made;
    if (SDL_IntersectRect(&ink, &all, &ink)) {
        made.pixels = SDL_CreateRGBSurfaceWithFormat(0, ink.w, ink.h, 32, SDL_PIXELFORMAT_RGBA32);
        SDL_SetSurfaceBlendMode(drawn, SDL_BLENDMODE_NONE);
        if (made.pixels) SDL_BlitSurface(drawn, &ink, made.pixels, nullptr);
        made.x = left - ring;
        made.y = TTF_FontAscent(font) - (ink.y + ink.h) - ring;
    }
    SDL_FreeSurface(drawn);
    return made;
}

}  // namespace eng
