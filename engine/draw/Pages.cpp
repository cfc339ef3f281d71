/*
 * Hands out rectangles of GL textures and takes them back. A surface goes through prepare, then
 * add uploads it to a page of its own or to a shelf of a shared page, where find takes the room
 * and place steps inside the border. What is freed waits in a list until collect passes it to
 * takeBack, which joins free pieces and drops empty pages. The lists have no lock, and all but
 * prepare belong where the GL context is current.
 */
#include "draw/Pages.h"

#include <GLES2/gl2.h>
#include <SDL.h>

#include <algorithm>
#include <memory>
#include <utility>

#include "draw/Renderer.h"

namespace eng {
namespace {

// Never destroyed: textures that outlive this file's statics give their places back.
auto& pages = *new std::vector<std::unique_ptr<Page>>;
// Pages of a lost context stay here for good, since spots may still point to them.
auto& lost = *new std::vector<std::unique_ptr<Page>>;
auto& freed = *new std::vector<Spot>;

constexpr int kPage = 1024;     // wide and high; twice that on a fine screen
// Compared with sizes that include the border: 400 pixels and one more on each side.
constexpr int kLargest = 402;   // larger pictures stand alone
constexpr int kShelfStep = 16;  // heights are rounded up, so that a freed place fits the next picture

// Leaves the new texture bound, which makeShared needs for its upload. With null pixels the
// content is undefined until something is written.
Page& make(int width, int height, bool smooth, const void* pixels) {
    auto page = std::make_unique<Page>();
    page->width = width;
    page->height = height;
    glGenTextures(1, &page->id);
    glBindTexture(GL_TEXTURE_2D, page->id);
    GLint filter = smooth ? GL_LINEAR : GL_NEAREST;
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, filter);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, filter);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
    glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
    glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
    pages.push_back(std::move(page));
    return *pages.back();
}

Page& makeShared() {
    int side = Renderer::get().density() > 1.5f ? 2 * kPage : kPage;
    Page& page = make(side, side, true, nullptr);
    page.shared = true;
    uint32_t white[4 * 4];
    std::fill(std::begin(white), std::end(white), 0xffffffffu);
    glTexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, 4, 4, GL_RGBA, GL_UNSIGNED_BYTE, white);
    // In use and without a free piece, so the white spot is never given away and its shelf never
    // dropped.
    page.shelves.push_back({0, 4, 1, {}});
    return page;
}

// Within its border.
void place(Spot& spot, int width, int height) {
    // The spot comes in with its outer corner and leaves with the inner one; later code subtracts
    // 1 to get back to the border.
    spot.x++;
    spot.y++;
    spot.width = width;
    spot.height = height;
    const float w = static_cast<float>(spot.page->width), h = static_cast<float>(spot.page->height);
    spot.u0 = static_cast<float>(spot.x) / w;
    spot.v0 = static_cast<float>(spot.y) / h;
    spot.u1 = static_cast<float>(spot.x + width) / w;
    spot.v1 = static_cast<float>(spot.y + height) / h;
}

}  // namespace

// Takes the lowest shelf that fits and in it the leftmost piece that is wide enough, or else opens
// a shelf above the last. False, with nothing changed, when no height is left. The width must not
// exceed the page's.
bool Pages::find(Page& page, int width, int height, Spot& spot) {
    int high = (height + kShelfStep - 1) / kShelfStep * kShelfStep;
    Page::Shelf* best = nullptr;
    int x = 0;
    auto fits = [&](Page::Shelf& shelf) {
        if (shelf.height < high || (best && shelf.height >= best->height)) return;
        // A height of 35 counts as 48: a shelf in use may then be 72 high at most, an empty one
        // 192, so that low pictures do not fill high shelves.
        if (shelf.height > (shelf.used ? high + high / 2 : 4 * high)) return;
        for (auto [from, free] : shelf.free) {
            if (free < width) continue;
            best = &shelf;
            x = from;
            return;
        }
    };
    for (Page::Shelf& shelf : page.shelves) fits(shelf);
    if (!best) {
        int y = page.shelves.empty() ? 0 : page.shelves.back().y + page.shelves.back().height;
        if (y + high > page.height) return false;
        page.shelves.push_back({y, high, 0, {{0, page.width}}});
        best = &page.shelves.back();
        x = 0;
    }
    auto piece = best->free.find(x);
    int left = piece->second - width;
    best->free.erase(piece);
    if (left > 0) best->free[x + width] = left;
    best->used++;
    spot.page = &page;
    spot.x = x;
    spot.y = best->y;
    return true;
}

bool Pages::prepare(SDL_Surface& pixels) {
    // Stays 255 only if every alpha is 255, since a smaller one clears a bit.
    uint32_t seen = 255;
    for (int y = 0; y < pixels.h; y++) {
        uint8_t* at = static_cast<uint8_t*>(pixels.pixels) + static_cast<size_t>(y) * pixels.pitch;
        for (int x = 0; x < pixels.w; x++, at += 4) {
            uint32_t a = at[3];
            seen &= a;
            if (a == 255) continue;
            // Divides by 255 with rounding: a colour of 200 at alpha 128 becomes 100. A second
            // pass would darken the picture again.
            for (int c = 0; c < 3; c++) at[c] = static_cast<uint8_t>((at[c] * a + 128) * 257 >> 16);
        }
    }
    return seen == 255;
}

Spot Pages::add(const SDL_Surface& pixels, bool opaque, bool smooth) {
    Spot spot;
    int rows = 0;
    add(spot, rows, pixels.w * pixels.h, pixels, opaque, smooth);
    return spot;
}

bool Pages::add(Spot& spot, int& rows, int most, const SDL_Surface& pixels, bool opaque, bool smooth) {
    const bool alone = !smooth || pixels.w > kLargest || pixels.h > kLargest;
    // A large picture goes up in strips: 1000 wide and 250000 pixels a call make 250 rows. At
    // least one row goes each time, so it always gets on.
    const int next = alone ? std::min(pixels.h - rows, std::max(1, most / pixels.w)) : pixels.h;
    const auto* from = static_cast<const uint8_t*>(pixels.pixels) + static_cast<size_t>(rows) * pixels.pitch;
    if (rows == 0) {
        const bool whole = next == pixels.h;
        if (alone) {
            spot.page = &make(pixels.w, pixels.h, smooth, whole ? from : nullptr);  // 4 bytes a pixel: no gaps
            spot.page->opaque = opaque;
        } else {
            bool found = false;
            // Asks no further page after the first with room, because find already takes the
            // place.
            for (auto& page : pages) found = found || (page->shared && find(*page, pixels.w, pixels.h, spot));
            if (!found) find(makeShared(), pixels.w, pixels.h, spot);
        }
        place(spot, pixels.w - 2, pixels.h - 2);
        if (alone && whole) return true;
    }
    glBindTexture(GL_TEXTURE_2D, spot.page->id);
    glTexSubImage2D(GL_TEXTURE_2D, 0, spot.x - 1, spot.y - 1 + rows, pixels.w, next, GL_RGBA, GL_UNSIGNED_BYTE, from);
    rows += next;
    return rows == pixels.h;
}

Spot Pages::addTarget(int width, int height) {
    Spot spot;
    spot.page = &make(width, height, true, nullptr);
    spot.width = width;
    spot.height = height;
    return spot;
}

void Pages::free(Spot& spot) {
    if (spot.page) freed.push_back(spot);
    spot = {};
}

void Pages::collect() {
    for (const Spot& spot : std::exchange(freed, {})) takeBack(spot);
}

void Pages::takeBack(const Spot& spot) {
    Page* page = spot.page;
    int x = spot.x - 1, y = spot.y - 1, width = spot.width + 2;
    auto held = std::find_if(pages.begin(), pages.end(), [&](const auto& one) { return one.get() == page; });
    if (!page || held == pages.end()) return;  // gone with a lost context
    const auto remove = [held] {
        glDeleteTextures(1, &(*held)->id);
        pages.erase(held);
    };
    if (!page->shared) return remove();
    for (Page::Shelf& shelf : page->shelves) {
        if (shelf.y != y) continue;
        // With 0 to 100 and 150 onward free, giving back 50 at 100 leaves a single piece from 0.
        // Unjoined pieces would soon be too narrow for wide pictures.
        auto piece = shelf.free.emplace(x, width).first;
        auto next = std::next(piece);
        if (next != shelf.free.end() && piece->first + piece->second == next->first) {
            piece->second += next->second;
            shelf.free.erase(next);
        }
        if (piece != shelf.free.begin()) {
            auto before = std::prev(piece);
            if (before->first + before->second == piece->first) {
                before->second += piece->second;
                shelf.free.erase(piece);
            }
        }
        shelf.used--;
        break;
    }
    while (page->shelves.size() > 1 && page->shelves.back().used == 0) page->shelves.pop_back();
    // Shelves go only from the top, as a new one starts where the last ends. A page with just its
    // white shelf left goes too, unless it is the last shared one.
    const bool last = std::ranges::count_if(pages, [](const auto& one) { return one->shared; }) == 1;
    if (page->shelves.size() == 1 && !last) remove();
}

int Page::taken() const {
    int sum = 0;
    for (const Shelf& shelf : shelves) {
        int length = width;
        for (auto [from, free] : shelf.free) length -= free;
        sum += length * shelf.height;
    }
    return sum;
}

Page* Pages::wasted() {
    Page* emptiest = nullptr;
    int free = 0, least = 0;
    for (auto& page : pages) {
        if (!page->shared) continue;
        const int taken = page->taken();
        free += page->width * page->height - taken;
        if (emptiest && taken >= least) continue;
        emptiest = page.get();
        least = taken;
    }
    if (!emptiest) return nullptr;
    free -= emptiest->width * emptiest->height - least;
    // 100000 pixels in use need more than 300000 free on the other pages, as free room is
    // scattered. With a single shared page nothing is free elsewhere, so the answer is null.
    return least * 3 < free ? emptiest : nullptr;
}

void Pages::move(Spot& spot) {
    const int width = spot.width + 2, height = spot.height + 2;
    Spot to;
    for (auto& page : pages)
        if (!to.page && page->shared && page.get() != spot.page) find(*page, width, height, to);
    if (!to.page) return;
    int before = 0;
    unsigned frame = 0;
    glGetIntegerv(GL_FRAMEBUFFER_BINDING, &before);
    glGenFramebuffers(1, &frame);
    glBindFramebuffer(GL_FRAMEBUFFER, frame);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, spot.page->id, 0);
    glBindTexture(GL_TEXTURE_2D, to.page->id);
    // Copies the border too: `to` still has its outer corner, because place comes only afterwards.
    glCopyTexSubImage2D(GL_TEXTURE_2D, 0, to.x, to.y, spot.x - 1, spot.y - 1, width, height);
    glBindFramebuffer(GL_FRAMEBUFFER, static_cast<unsigned>(before));
    glDeleteFramebuffers(1, &frame);
    place(to, spot.width, spot.height);
    free(spot);
    spot = to;
}

Page& Pages::plain() {
    for (auto& page : pages) {
        if (page->shared) return *page;
    }
    return makeShared();
}

void Pages::forget() {
    for (auto& page : pages) {
        page->id = 0;  // spots still point here and see that it is void
        lost.push_back(std::move(page));
    }
    pages.clear();
}

int Pages::bytes() {
    int sum = 0;
    for (auto& page : pages) sum += page->width * page->height * 4;
    return sum;
}

}  // namespace eng
