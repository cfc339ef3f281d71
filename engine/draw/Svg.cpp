#include "draw/Svg.h"

#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <cctype>
#include <cstdio>
#include <cstdlib>
#include <utility>
#include <vector>

namespace eng {
namespace {

bool isLetterOrDigit(char c) { return std::isalnum(static_cast<unsigned char>(c)) != 0; }

/// A number of the <svg> tag: width="120". Without it, 0.
float attribute(std::string_view head, std::string_view name) {
    for (size_t at = head.find(name); at != head.npos; at = head.find(name, at + 1)) {
        const size_t value = at + name.size();
        if (at > 0 && std::isspace(static_cast<unsigned char>(head[at - 1])) && head.substr(value).starts_with("=\""))
            return std::strtof(std::string(head.substr(value + 2, 24)).c_str(), nullptr);
    }
    return 0;
}

/// What is seen of the drawing's own space: left, top, width and height.
struct View {
    float box[4];

    explicit View(std::string_view head) : box{0, 0, attribute(head, "width"), attribute(head, "height")} {
        const float width = box[2], height = box[3];
        const size_t given = head.find("viewBox=\"");
        if (given == head.npos) return;
        const std::string numbers(head.substr(given + 9, 99));
        const char* at = numbers.c_str();
        for (float& number : box) {
            char* end = nullptr;
            number = std::strtof(at, &end);
            at = end + (*end == ',');
        }
        if (!(box[2] > 0 && box[3] > 0)) return;
        // It is drawn as large as fits, in the middle: there is room for more beside it, or above and below.
        const float across = std::max(box[2], box[3] * width / height), up = std::max(box[3], box[2] * height / width);
        box[0] -= (across - box[2]) / 2, box[1] -= (up - box[3]) / 2;
        box[2] = across, box[3] = up;
    }
};

/// True when the tag has a number of five digits, or with an exponent. No drawing needs one; it comes from a damaged
/// file, and when sums with it overflow, SDL_image reads beyond its colours.
bool isExcessive(std::string_view tag) {
    int digits = 0;
    for (size_t at = 0; at < tag.size(); ++at) {
        const bool named = tag.substr(at).starts_with(" id=\"");
        if (named || tag[at] == '#') {  // names and colours
            at += named ? 5 : 1;
            while (at < tag.size() && (isLetterOrDigit(tag[at]) || tag[at] == '_' || tag[at] == '-')) ++at;
            digits = 0;
        } else if (std::isdigit(static_cast<unsigned char>(tag[at]))) {
            if (++digits == 5) return true;
        } else if (tag[at] == '.') {  // as many as one likes behind it
            while (at + 1 < tag.size() && std::isdigit(static_cast<unsigned char>(tag[at + 1]))) ++at;
            digits = 1;
        } else {
            if (digits > 0 && (tag[at] == 'e' || tag[at] == 'E')) return true;
            digits = 0;
        }
    }
    return false;
}

/// How many times larger the tag's transform makes what lies in it, such as "translate(4 5) scale(2)". 0 for one that
/// lacks a number, for which SDL_image would take whatever the memory holds, or that leaves nothing to be seen.
float enlargement(std::string_view tag) {
    const size_t given = tag.find("ransform=\"");  // a gradient's, too
    if (given == tag.npos) return 1;
    std::string_view rest = tag.substr(given + 10);
    rest = rest.substr(0, rest.find('"'));
    float times = 1;
    while (!rest.empty()) {
        const size_t open = rest.find('('), close = rest.find(')', std::min(open, rest.size()));
        if (close == rest.npos) return 0;
        const std::string_view word = rest.substr(0, open);
        const std::string inside(rest.substr(open + 1, close - open - 1));
        float x = 0, y = 0, z = 0;
        int read = 0;
        const int count = std::sscanf(inside.c_str(), "%f%n%*[ ,]%f%n%*[ ,]%f%n", &x, &read, &y, &read, &z, &read);
        if (count < 1 || read != static_cast<int>(inside.size())) return 0;
        if (word == "scale" && count < 3) {
            if (count == 1) y = x;
            if (!(std::min(std::abs(x), std::abs(y)) > 0.001f)) return 0;
            times *= std::max(std::abs(x), std::abs(y));
        } else if (word == "rotate" ? count == 2 : word != "translate" || count == 3) {
            return 0;
        }
        rest.remove_prefix(std::min(rest.find_first_not_of(' ', close + 1), rest.size()));
    }
    return times;
}

}  // namespace

std::string_view Svg::head(std::string_view svg) {
    const size_t open = svg.find("<svg");
    return open == svg.npos ? "" : svg.substr(open, svg.find('>', open) - open);
}

Size Svg::size(std::string_view svg) {
    const std::string_view tag = head(svg);
    const Size size(attribute(tag, "width"), attribute(tag, "height"));
    return size.width > 0 && size.height > 0 ? size : Size();
}

std::string Svg::fault(std::string_view svg) {
    static constexpr std::string_view unknown[] = {"text",  "clipPath", "mask",    "filter", "use",
                                                   "style", "symbol",   "pattern", "image"};
    constexpr float kLargest = 100;  // beyond it, SDL_image can cut the round end of a line into billions of pieces
    const Size size = Svg::size(svg);
    const View view(head(svg));
    if (!(size.width > 0 && view.box[2] > 0 && view.box[3] > 0)) return "<svg> needs a size";
    struct Open {
        std::string_view name;
        float scale;
    };
    std::vector<Open> open;
    int stops = 0;  // of a gradient
    size_t end = 0;
    for (size_t at = svg.find('<'); at != svg.npos; at = svg.find('<', end)) {
        end = std::min(svg.find('>', at), svg.size());  // also within quotes and comments: SDL_image does the same
        std::string_view tag = svg.substr(at + 1, end - at - 1);
        const auto told = [&tag](const char* what) { return "<" + std::string(tag.substr(0, 60)) + "…> " + what; };
        if (tag.starts_with('?') || tag.starts_with('!')) continue;
        if (end == svg.size() || std::ranges::count(tag, '"') % 2 || tag.find('\'') != tag.npos)
            return told("has an end or a quote too few");
        const bool closes = tag.starts_with('/'), empty = tag.ends_with('/');
        const std::string_view whole = tag.substr(closes, tag.size() - closes - empty);
        const std::string_view name = whole.substr(0, whole.find_first_of(" \t\n\v\f\r"));
        if (std::ranges::find(unknown, name) != std::end(unknown)) return told("is not drawn");
        if (isExcessive(tag)) return told("holds a number of five digits, or with an exponent");
        if (const size_t url = tag.find("url("); url != tag.npos && tag.find(')', url) > tag.find('"', url))
            return told("names no gradient");
        const float larger = enlargement(tag);
        if (larger <= 0) return told("has a transform that is not drawn");
        const float scale = larger * (open.empty() ? size.width / view.box[2] : open.back().scale);
        if (scale > kLargest) return told("makes its drawing too large");
        if (closes) {
            if (open.empty() || open.back().name != name) return told("closes nothing");
            open.pop_back();
            // With a single one, SDL_image reads beyond it.
            if (name.ends_with("Gradient") && std::exchange(stops, 0) < 2) return told("needs two stops");
        } else {
            stops += name == "stop";
            if (!empty) open.push_back({name, scale});
        }
    }
    return open.empty() ? "" : "<" + std::string(open.back().name) + "> is never closed";
}

SDL_Surface* Svg::draw(const std::string& svg, int width, int height, float from, float part) {
    if (svg.empty()) return nullptr;
    std::string cut;
    if (part < 1) {
        const std::string_view tag = head(svg);
        const Size whole = Svg::size(svg);
        const View view(tag);
        char open[200];
        std::snprintf(open, sizeof open, "<svg width=\"%.9g\" height=\"%.9g\" viewBox=\"%.9g %.9g %.9g %.9g\"",
                      whole.width, whole.height * part, view.box[0], view.box[1] + view.box[3] * from, view.box[2],
                      view.box[3] * part);
        cut = open + svg.substr(static_cast<size_t>(tag.data() + tag.size() - svg.data()));
    }
    const std::string& text = part < 1 ? cut : svg;
    SDL_RWops* bytes = SDL_RWFromConstMem(text.data(), static_cast<int>(text.size()));
    SDL_Surface* drawn = bytes ? IMG_LoadSizedSVG_RW(bytes, width, height) : nullptr;
    if (bytes) SDL_RWclose(bytes);
    if (!drawn || drawn->format->format == SDL_PIXELFORMAT_RGBA32) return drawn;
    SDL_Surface* plain = SDL_ConvertSurfaceFormat(drawn, SDL_PIXELFORMAT_RGBA32, 0);
    SDL_FreeSurface(drawn);
    return plain;
}

}  // namespace eng
