#pragma once
#include <SDL.h>

#include <atomic>
#include <functional>
#include <memory>
#include <vector>

#include "draw/Art.h"
#include "draw/Fonts.h"
#include "draw/Pages.h"
#include "draw/Workers.h"

namespace eng {

/// A picture or letter that other threads draw, for the renderer to fetch when it is ready.
struct DrawnPicture : std::enable_shared_from_this<DrawnPicture> {
    using Draw = std::function<Fonts::Letter()>;

    Fonts::Letter letter;  // of a picture only the pixels
    float scale = 1;
    std::atomic<bool> opaque = true, ready = false;
    bool awaited = false;  // a frame has waited for it, and no other will

    /// Several `strips` make up one picture from its top down.
    DrawnPicture(std::vector<Draw> strips, float pixelsAUnit)
        : scale(pixelsAUnit), draws_(std::move(strips)), drawn_(draws_.size()), left_(draws_.size()) {}
    ~DrawnPicture() {
        SDL_FreeSurface(letter.pixels);
        if (!ready)
            for (const Fonts::Letter& strip : drawn_) SDL_FreeSurface(strip.pixels);
    }

    /// Asked for again without `ahead` it is hurried.
    void begin(bool ahead) {
        if (begun_ && (ahead || !ahead_)) return;
        begun_ = true;
        ahead_ = ahead;
        for (size_t i = 0; i < draws_.size(); i++) {
            Workers::run([self = shared_from_this()] { self->drawNext(); }, ahead);
        }
    }

  private:
    void drawNext() {
        const size_t i = next_++;
        if (i >= draws_.size()) return;
        Fonts::Letter& strip = drawn_[i];
        strip = draws_[i]();
        if (strip.pixels && !Pages::prepare(*strip.pixels)) opaque = false;
        if (--left_ > 0) return;
        letter = drawn_[0];
        std::vector<SDL_Surface*> pixels;
        for (const Fonts::Letter& one : drawn_) pixels.push_back(one.pixels);
        letter.pixels = Art::join(pixels, true);
        ready = true;
    }

    std::vector<Draw> draws_;
    std::vector<Fonts::Letter> drawn_;
    std::atomic<size_t> next_ = 0, left_;
    bool begun_ = false, ahead_ = false;
};

}  // namespace eng
