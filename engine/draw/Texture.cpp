/*
 * Keeps one shared texture for each path, and named frames cut out of such textures, grouped by
 * sheet. Both maps own one reference to what they hold, so a count of 1 means that nobody else
 * holds it; the clean-up calls rest on that. `SpriteFrame::get` asks the sheets first and turns to
 * the texture cache only when none knows the name.
 */
#include "draw/Texture.h"

#include <SDL.h>
#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include <algorithm>
#include <functional>
#include <map>
#include <unordered_map>
#include <vector>

#include "base/Log.h"
#include "draw/Art.h"
#include "draw/Pages.h"
#include "draw/Renderer.h"
#include "store/Files.h"

namespace eng {
namespace {

// Never destroyed: what they hold may outlive this file's statics.
auto& cache = *new std::unordered_map<std::string, Hold<Texture>>;
auto& sheets = *new std::map<std::string, std::unordered_map<std::string, Hold<SpriteFrame>>>;

}  // namespace

Texture* Texture::get(const std::string& path) {
    Hold<Texture>& texture = cache[path];
    if (!texture) {
        auto* made = new Texture;
        made->path_ = path;
        made->size_ = Art::get().size(path);
        texture = made;
        // The map's `Hold` has its own reference; giving back the one from `new` leaves a count of
        // 1, which `removeUnused` looks for.
        made->release();
    }
    return texture;
}

// The result is autoreleased, so the caller must hold it to keep it. Without a surface, or when
// the conversion fails, it is an empty texture, not null.
Texture* Texture::fromSurface(SDL_Surface* surface, float scale, bool multiplied) {
    auto* made = new Texture;
    made->autorelease();
    if (!surface) return made;
    if (surface->format->format != SDL_PIXELFORMAT_RGBA32) {
        SDL_Surface* plain = SDL_ConvertSurfaceFormat(surface, SDL_PIXELFORMAT_RGBA32, 0);
        SDL_FreeSurface(surface);
        surface = plain;
    }
    if (!surface) return made;
    made->opaque_ = !multiplied && Pages::prepare(*surface);
    made->size_ = {static_cast<float>(surface->w) / scale, static_cast<float>(surface->h) / scale};
    made->own_ = Art::join({surface}, true);
    return made;
}

void Texture::removeUnused() {
    std::erase_if(cache, [](const auto& one) { return one.second->refCount() == 1; });
    Renderer::get().forgetLetters();
}

// Last shown first, unheld textures stay until their pixels add up to more than the limit; from
// there on all go, as do those not shown for over 1800 frames. With 800000, 600000 and 300000
// pixels the sums are 800000, 1400000 and 1700000, so by size only the third goes.
void Texture::removeOld(long frame) {
    constexpr int kKept = 1500000;  // pixels
    constexpr long kFrames = 1800;
    std::vector<Texture*> unheld;
    for (const auto& [path, texture] : cache)
        if (texture->refCount() == 1) unheld.push_back(texture);
    std::ranges::sort(unheld, std::greater(), &Texture::shown_);
    int pixels = 0;
    // The path is copied for `erase`, since the texture that owns it dies in that call.
    for (const Texture* one : unheld)
        if ((pixels += one->spot_.width * one->spot_.height) > kKept || frame - one->shown_ > kFrames)
            cache.erase(std::string(one->path_));
}

void Texture::leave(const Page& page) {
    for (const auto& [path, texture] : cache)
        if (texture->spot_.page == &page) Pages::move(texture->spot_);
}

void Texture::setSmooth(bool on) {
    if (smooth_ == on) return;
    smooth_ = on;
    Pages::free(spot_);  // made again in the other way
}

Texture::~Texture() {
    Pages::free(spot_);
    Pages::free(next_);
    SDL_FreeSurface(own_);
}

SpriteFrame* SpriteFrame::create(Texture* texture, Rect part) {
    auto* frame = new SpriteFrame;
    frame->texture_ = texture;
    frame->part_ = part;
    frame->autorelease();
    return frame;
}

SpriteFrame* SpriteFrame::create(Texture* texture) { return create(texture, Rect({}, texture->size())); }

// Part and texture size are both in game units, so the scale drops out. For the part (10, 20, 30,
// 40) of a 100x200 texture, the middle (0.5, 0.5) gives (0.25, 0.2).
Vec2 SpriteFrame::uv(Vec2 inFrame) const {
    Size all = texture_->size();
    return {(part_.x + part_.width * inFrame.x) / all.width, (part_.y + part_.height * inFrame.y) / all.height};
}

SpriteFrame* SpriteFrame::get(const std::string& nameOrPath) {
    SpriteFrame* frame = SpriteSheets::frame(nameOrPath);
    return frame ? frame : create(Texture::get(nameOrPath));
}

void SpriteSheets::add(const std::string& plist) {
    std::string file = plist + ".json", text = Files::readText(file);
    rapidjson::Document all;
    all.Parse<rapidjson::kParseCommentsFlag | rapidjson::kParseTrailingCommasFlag>(text.c_str(), text.size());
    if (all.HasParseError() || !all.IsObject() || !all.HasMember("frames") || !all["frames"].IsObject()) {
        logWarn("%s: no sheet of frames: %s", file.c_str(), rapidjson::GetParseError_En(all.GetParseError()));
        return;
    }
    std::string picture = all.HasMember("picture") && all["picture"].IsString() ? all["picture"].GetString() : "";
    auto& frames = sheets[plist];
    for (const auto& entry : all["frames"].GetObject()) {
        Hold<SpriteFrame>& frame = frames[entry.name.GetString()];
        // Frames already there stay, so adding again only fills in missing ones, such as those
        // that `removeUnusedFrames` took.
        if (frame) continue;
        if (entry.value.IsString()) {
            frame = SpriteFrame::create(Texture::get(entry.value.GetString()));
            continue;
        }
        float part[4] = {};
        bool right = entry.value.IsArray() && entry.value.Size() == 4 && !picture.empty();
        for (unsigned i = 0; right && i < 4; i++) {
            right = entry.value[i].IsNumber();
            if (right) part[i] = entry.value[i].GetFloat();
        }
        if (!right) logWarn("%s: frame %s needs [x, y, width, height]", file.c_str(), entry.name.GetString());
        // A bad entry still gets a frame: the whole picture whose path is the entry's name.
        Texture* texture = Texture::get(right ? picture : entry.name.GetString());
        frame =
            right ? SpriteFrame::create(texture, {part[0], part[1], part[2], part[3]}) : SpriteFrame::create(texture);
    }
}

void SpriteSheets::remove(const std::string& plist) { sheets.erase(plist); }

// Call it before `Texture::removeUnused`: a frame that stays keeps its texture's count above 1.
void SpriteSheets::removeUnusedFrames() {
    for (auto& [name, frames] : sheets) {
        std::erase_if(frames, [](const auto& one) { return one.second->refCount() == 1; });
    }
}

// Sheets are asked in the order of their names, so of two that share a frame name the
// alphabetically first wins.
SpriteFrame* SpriteSheets::frame(const std::string& name) {
    for (auto& [sheet, frames] : sheets) {
        auto found = frames.find(name);
        if (found != frames.end()) return found->second;
    }
    return nullptr;
}

}  // namespace eng
