/*
 * Compares what drawing many turning pictures costs through the engine's scene and through SDL's
 * renderer. measureTurningPictures() makes one list of places and hands it to scene() and then to
 * straight(), which draw into the same window one after the other. Both use measure(), which takes
 * the thread's processor time for each frame and returns the middle value.
 */
#include "Yardstick.h"

#include <GLES2/gl2.h>
#include <SDL.h>

#include <algorithm>
#include <ctime>
#include <vector>

#include "draw/Art.h"
#include "draw/Renderer.h"
#include "draw/Sprite.h"
#include "scene/Director.h"
#include "scene/Scene.h"

namespace {

constexpr int kWide = 640, kHigh = 960;
const char* kPictures[] = {"res/pic/common/tag_jb.png", "res/pic/common/tag_zsh.png"};

struct Place {
    float x, y, turn;
};

std::vector<Place> places(int count) {
    std::vector<Place> all;
    unsigned seed = 1;
    auto next = [&](int below) {
        // Keeps 16 bits of the seed above the lowest 8, which repeat soonest, so the result lies
        // from 0 to just under `below`. The first call turns seed 1 into 1103527590, takes 50814
        // of it and gives about 496 for a width of 640.
        return static_cast<float>((seed = seed * 1103515245 + 12345) >> 8 & 0xffff) / 65536 * static_cast<float>(below);
    };
    for (int i = 0; i < count; i++) all.push_back({next(kWide), next(kHigh), next(360)});
    return all;
}

/// What a frame costs the main thread until its last drawing call has returned: the middle of many.
template <class Frame, class Finish>
double measure(int frames, Frame frame, Finish finish) {
    const auto work = [] {
        timespec t{};
        clock_gettime(CLOCK_THREAD_CPUTIME_ID, &t);
        return static_cast<double>(t.tv_sec) * 1000 + static_cast<double>(t.tv_nsec) / 1e6;
    };
    std::vector<double> all;
    for (int i = 0; i < frames; i++) {
        const double before = work();
        frame(i);
        all.push_back(work() - before);
        // Outside the measured time: reading a pixel back waits for the drawing, so that frames
        // don't pile up.
        finish();
    }
    // Only the middle element needs its place. 12 frames give index 6, the upper of the two middle
    // ones; `frames` must be at least 1.
    std::nth_element(all.begin(), all.begin() + static_cast<long>(all.size() / 2), all.end());
    return all[all.size() / 2];
}

double scene(SDL_Window* window, const std::vector<Place>& all, int frames) {
    eng::Renderer::wantContext();
    SDL_GLContext context = SDL_GL_CreateContext(window);
    eng::Director::setDesignSize({kWide, kHigh});
    auto* root = eng::Scene::create();
    eng::Director::replace(root);
    eng::Director::frame(0);
    std::vector<eng::Sprite*> sprites;
    for (const Place& at : all) {
        sprites.push_back(eng::Sprite::create(kPictures[sprites.size() % 2]));
        sprites.back()->setPosition(at.x, at.y);
        root->addChild(sprites.back());
    }
    const double cost = measure(
        frames,
        [&](int i) {
            for (size_t n = 0; n < all.size(); n++) sprites[n]->setRotation(all[n].turn + static_cast<float>(i));
            eng::Renderer::get().drawScene({0, 0, kWide, kHigh});
        },
        [] {
            unsigned pixel;
            glReadPixels(0, 0, 1, 1, GL_RGBA, GL_UNSIGNED_BYTE, &pixel);
        });
    eng::Director::end();
    SDL_GL_DeleteContext(context);
    return cost;
}

double straight(SDL_Window* window, const std::vector<Place>& all, int frames) {
    SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");
    SDL_Renderer* renderer = SDL_CreateRenderer(window, -1, SDL_RENDERER_ACCELERATED);
    if (!renderer) return {};
    SDL_Texture* textures[2];
    SDL_FRect size[2];
    for (int i = 0; i < 2; i++) {
        SDL_Surface* drawn = eng::Art::get().draw(kPictures[i], 1);
        textures[i] = SDL_CreateTextureFromSurface(renderer, drawn);
        SDL_SetTextureScaleMode(textures[i], SDL_ScaleModeLinear);
        size[i] = {0, 0, static_cast<float>(drawn->w), static_cast<float>(drawn->h)};
        SDL_FreeSurface(drawn);
    }
    const double cost = measure(
        frames,
        [&](int i) {
            SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
            SDL_RenderClear(renderer);
            for (size_t n = 0; n < all.size(); n++) {
                SDL_FRect to = size[n % 2];
                to.x = all[n].x - to.w / 2;
                // The scene counts y from the bottom, SDL from the top, and `to` starts at a
                // corner rather than the middle: y 300 with a height of 40 gives 960 - 300 - 20 =
                // 640.
                to.y = kHigh - all[n].y - to.h / 2;
                SDL_RenderCopyExF(renderer, textures[n % 2], nullptr, &to, all[n].turn + static_cast<float>(i), nullptr,
                                  SDL_FLIP_NONE);
            }
            // SDL collects drawing commands; without the flush they would be carried out in the
            // read-back, which isn't timed.
            SDL_RenderFlush(renderer);
        },
        [&] {
            unsigned pixel;
            SDL_Rect corner{0, 0, 1, 1};
            SDL_RenderReadPixels(renderer, &corner, SDL_PIXELFORMAT_RGBA32, &pixel, 4);
        });
    // Takes the two textures with it.
    SDL_DestroyRenderer(renderer);
    return cost;
}

}  // namespace

TurningPictures measureTurningPictures(int pictures, int frames) {
    SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    if (SDL_Init(SDL_INIT_VIDEO) != 0) return {};
    eng::Renderer::wantContext();
    SDL_Window* window = SDL_CreateWindow("", 0, 0, kWide, kHigh, SDL_WINDOW_OPENGL);
    const std::vector<Place> all = places(pictures);
    // The scene's context is gone before the renderer sets up its own on this window.
    const double ours = scene(window, all, frames);
    return {ours, straight(window, all, frames)};
}
