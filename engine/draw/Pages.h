#pragma once
// Room on the graphics card. Small pictures and letters share pages, so that a window full of them is a few drawing
// calls; large ones and render targets have a page to themselves. For `Texture` and `Renderer` only.
#include <cstdint>
#include <map>
#include <vector>

#include "draw/Texture.h"

namespace eng {

struct Page {
    unsigned id = 0;  ///< the GL name
    int width = 0, height = 0;
    bool opaque = false;  ///< nothing shines through: it can be drawn without blending

    // A shared page is cut into shelves, each with its free pieces from x to width.
    struct Shelf {
        int y = 0, height = 0, used = 0;
        std::map<int, int> free;
    };
    bool shared = false;
    std::vector<Shelf> shelves;
    int taken() const;  ///< pixels
};

class Pages {
  public:
    /// What every picture goes through first, on whatever thread: RGBA32 with plain colours gets colours premultiplied
    /// with their alpha. True when it is opaque.
    static bool prepare(SDL_Surface& pixels);
    /// Copies prepared pixels to the card. They have a border: smoothing never reaches into the neighbour.
    static Spot add(const SDL_Surface& bordered, bool opaque, bool smooth = true);
    /// The same for so many more pixels of a large picture; true when it is `done`. Small ones are it at once.
    static bool add(Spot& spot, int& rows, int pixels, const SDL_Surface& bordered, bool opaque, bool smooth);
    static Spot addTarget(int width, int height);
    /// The frame that is being recorded may still show it, so the room is used again from the next one on.
    static void free(Spot& spot);
    static void collect();  ///< when no frame is being recorded: takes back what was freed
    /// A shared page with so little on it that the others have room for that, or null.
    static Page* wasted();
    static void move(Spot& spot);     ///< to another shared page that has room
    static Page& plain();             ///< a page with a white spot, for plain colours
    static constexpr int kWhite = 2;  ///< the middle of that spot, in pixels; every shared page has it
    /// After the context was lost: every page has id 0, and what lay there is to be added again.
    static void forget();
    static int bytes();

  private:
    static bool find(Page& page, int width, int height, Spot& spot);
    static void takeBack(const Spot& spot);
};

}  // namespace eng
