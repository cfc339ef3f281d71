// Draws pictures side by side into one PNG or JPEG, so that one can look at them, and tells how long each took.
//   artsheet [-o sheet.png] [-b fff4ec|check] [-s scale] [-w width] [--base FOLDER] [--svg] PICTURE...
// Pictures are named as the game asks for them; "-" reads names from standard input. --svg prints the filled-in
// drawing instead. Ends with 1 when a picture is missing.
#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <chrono>
#include <cstdio>
#include <cstdlib>
#include <iostream>
#include <string>
#include <vector>

#include "draw/Art.h"
#include "store/Files.h"

namespace {

struct Drawn {
    std::string name;
    SDL_Surface* picture;
    double ms;
    SDL_Rect at{};
};

// Rows as high as their highest picture.
int place(std::vector<Drawn>& all, int width, int gap) {
    // An empty row is told by x still being gap, so a picture wider than the sheet starts a row
    // and is not wrapped again. With width 100 and gap 8, a picture 40 wide leaves x at 56; a
    // second one would need 56 + 40 + 8 = 104 and goes to the next row.
    int x = gap, y = gap, row = 0;
    for (Drawn& one : all) {
        if (x > gap && x + one.picture->w + gap > width) {
            x = gap;
            y += row + gap;
            row = 0;
        }
        one.at = {x, y, one.picture->w, one.picture->h};
        x += one.picture->w + gap;
        row = std::max(row, one.picture->h);
    }
    // The last row has not been added to y yet, so its height and a bottom margin come on top.
    return y + row + gap;
}

void paintBackground(SDL_Surface* sheet, const std::string& color) {
    // Parsing stops at the first character that is no hex digit, so "check" would read as 0xc; the
    // fill below takes white for it instead.
    unsigned long rgb = std::strtoul(color.c_str(), nullptr, 16);
    auto mapped = [&](unsigned long c) {
        return SDL_MapRGB(sheet->format, static_cast<Uint8>(c >> 16), static_cast<Uint8>(c >> 8),
                          static_cast<Uint8>(c));
    };
    SDL_FillRect(sheet, nullptr, mapped(color == "check" ? 0xffffff : rgb));
    if (color != "check") return;
    for (int y = 0; y < sheet->h; y += 12) {
        // Evaluated from left to right: y = 12 gives 1 % 2 * 12 = 12 and y = 24 gives 0, so every
        // other line of squares starts one square further right.
        for (int x = y / 12 % 2 * 12; x < sheet->w; x += 24) {
            SDL_Rect square{x, y, 12, 12};
            SDL_FillRect(sheet, &square, mapped(0xd8d8d8));
        }
    }
}

}  // namespace

int main(int count, char** arguments) {
    std::string out = "sheet.png", background = "fff4ec", base = ".";
    float scale = 1;
    int width = 1200;
    bool print = false;
    std::vector<std::string> names;
    for (int i = 1; i < count; i++) {
        // An option that ends the command line gets an empty value; for -w that is 0, which is
        // later raised to the widest picture.
        std::string argument = arguments[i], next = i + 1 < count ? arguments[i + 1] : "";
        if (argument == "-o") {
            out = next, i++;
        } else if (argument == "-b") {
            background = next, i++;
        } else if (argument == "-s") {
            scale = std::strtof(next.c_str(), nullptr), i++;
        } else if (argument == "-w") {
            width = std::atoi(next.c_str()), i++;
        } else if (argument == "--base") {
            base = next, i++;
        } else if (argument == "--svg") {
            print = true;
        } else if (argument == "-") {
            for (std::string name; std::cin >> name;) names.push_back(name);
        } else {
            names.push_back(argument);
        }
    }
    eng::Files::setBase(base);
    eng::Art& art = eng::Art::get();
    std::vector<Drawn> all;
    bool complete = true;
    double total = 0;
    for (const std::string& name : names) {
        // A missing picture does not stop the run: it is still drawn or printed, and complete,
        // once false, stays false until it becomes the exit status.
        complete = art.exists(name) && complete;
        if (print) {
            std::printf("%s\n", art.svg(name).c_str());
            continue;
        }
        auto start = std::chrono::steady_clock::now();
        SDL_Surface* picture = art.draw(name, scale);
        double ms = std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
        if (!picture) return std::fprintf(stderr, "%s: out of memory\n", name.c_str()), 1;
        all.push_back({name, picture, ms});
        total += ms;
    }
    // With --svg nothing was collected, so no sheet is written.
    if (print || all.empty()) return complete ? 0 : 1;
    // The 16 is the gap of 8 on both sides, the same gap that place() gets below.
    for (const Drawn& one : all) width = std::max(width, one.picture->w + 16);
    int height = place(all, width, 8);
    SDL_Surface* sheet = SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32);
    paintBackground(sheet, background);
    // SDL writes the clipped rectangle back into one.at, which is why the list is not const here.
    for (Drawn& one : all) SDL_BlitSurface(one.picture, nullptr, sheet, &one.at);
    const int saved = out.ends_with(".jpg") ? IMG_SaveJPG(sheet, out.c_str(), 85) : IMG_SavePNG(sheet, out.c_str());
    if (saved != 0) return std::fprintf(stderr, "%s: %s\n", out.c_str(), IMG_GetError()), 1;
    // Slowest first, for the three names printed below. The pictures are on the sheet by now, so
    // their order no longer matters; total counts drawing alone, not the blits or the saving.
    std::sort(all.begin(), all.end(), [](const Drawn& a, const Drawn& b) { return a.ms > b.ms; });
    std::printf("%s: %zu pictures, %.1f ms, the slowest:", out.c_str(), all.size(), total);
    for (size_t i = 0; i < all.size() && i < 3; i++) std::printf(" %s %.1f ms", all[i].name.c_str(), all[i].ms);
    std::printf("\n");
    return complete ? 0 : 1;
}
