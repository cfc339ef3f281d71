/*
 * Gives a picture a framebuffer of its own, lets nodes or plain drawing commands fill it, and
 * reads it back as a surface, a texture or a file. `init` only fixes the sizes; the framebuffer is
 * made by `bind` on first use and anew after the context was lost, so whatever touches the card
 * calls `bind` first. Reading goes from `readMultiplied`, for `copy`, to `read`, for files. `save`
 * reads the pixels at once, packs and writes them on another thread, and reports through `finish`
 * after a later drawing.
 */
#include "draw/RenderTarget.h"

#include <GLES2/gl2.h>
#include <GLES2/gl2ext.h>
#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstring>
#include <future>
#include <memory>
#include <vector>

#include "base/Log.h"
#include "draw/Pages.h"
#include "draw/Renderer.h"
#include "scene/Director.h"
#include "store/Files.h"

namespace eng {
namespace {

struct Save {
    std::string file;
    std::function<void(bool, const std::string&)> done;
    std::future<bool> written;  // whoever drops it waits: a picture is saved, also when the game ends at once
};

// Frees the surface. Empty when it fails.
std::string encode(SDL_Surface* picture, bool jpeg) {
    std::string bytes;
    SDL_RWops* out = SDL_AllocRW();
    if (!out || !picture) return bytes;
    out->type = SDL_RWOPS_UNKNOWN;
    out->hidden.unknown.data1 = &bytes;
    out->size = [](SDL_RWops*) -> Sint64 { return -1; };
    // Bytes are only appended, so the position asked for is ignored and the answer is the end
    // reached so far.
    out->seek = [](SDL_RWops* to, Sint64, int) {
        return static_cast<Sint64>(static_cast<std::string*>(to->hidden.unknown.data1)->size());
    };
    out->read = [](SDL_RWops*, void*, size_t, size_t) -> size_t { return 0; };
    out->write = [](SDL_RWops* to, const void* from, size_t size, size_t count) {
        static_cast<std::string*>(to->hidden.unknown.data1)->append(static_cast<const char*>(from), size * count);
        return count;
    };
    out->close = [](SDL_RWops* to) {
        SDL_FreeRW(to);
        return 0;
    };
    bool fine = jpeg ? IMG_SaveJPG_RW(picture, out, 0, 90) == 0 : IMG_SavePNG_RW(picture, out, 0) == 0;
    SDL_RWclose(out);
    SDL_FreeSurface(picture);
    // Half a picture is dropped: `writePicture` takes an empty string for failure.
    return fine ? bytes : "";
}

bool isJpeg(const std::string& file) { return file.ends_with(".jpg") || file.ends_with(".jpeg"); }

// Consumes the surface and makes no GL calls, which is why `save` may run it on another thread.
bool writePicture(SDL_Surface* picture, const std::string& file) {
    const std::string bytes = encode(picture, isJpeg(file));
    return !bytes.empty() && Files::write(file, bytes);
}

std::string place(const std::string& file) { return file.starts_with("/") ? file : Files::writable() + file; }

// Puts itself in line again until the file is written, so `done` is called from the Director's
// turn and not from the writing thread.
void finish(const std::shared_ptr<Save>& save) {
    Director::afterDrawing([save] {
        // Packing a large picture takes longer than a frame: with a window the game goes on meanwhile.
        bool ready = save->written.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
        // Without a window it goes on to `get()`, which blocks until the writing is over.
        if (!ready && Renderer::get().showsWindow()) return finish(save);
        bool fine = save->written.get();
        if (!fine) logWarn("%s: the picture could not be saved", save->file.c_str());
        if (save->done) save->done(fine, save->file);
    });
}

// Drawing into a target leaves the one before as it was.
struct Bound {
    int before = 0;
    explicit Bound(unsigned frame) {
        glGetIntegerv(GL_FRAMEBUFFER_BINDING, &before);
        glBindFramebuffer(GL_FRAMEBUFFER, frame);
    }
    ~Bound() { glBindFramebuffer(GL_FRAMEBUFFER, static_cast<unsigned>(before)); }
};

}  // namespace

bool RenderTarget::init(Size size, float density) {
    if (size.width <= 0 || size.height <= 0) return false;
    if (density <= 0) density = Renderer::get().density();
    // 3000 units at density 2 would be 6000 pixels and become 4096; the texture keeps its 3000
    // units, so the picture gets coarser, not smaller.
    wide_ = std::clamp(static_cast<int>(std::lround(size.width * density)), 1, 4096);
    high_ = std::clamp(static_cast<int>(std::lround(size.height * density)), 1, 4096);
    texture_ = Texture::fromSurface(nullptr);
    texture_->size_ = size;
    return true;
}

RenderTarget::~RenderTarget() {
    // The numbers belong to the context they were made in; in a newer one they could name somebody
    // else's objects.
    if (!frame_ || context_ != Renderer::get().contexts()) return;
    glDeleteFramebuffers(1, &frame_);
    glDeleteRenderbuffers(1, &stencil_);
}

// True at once while the framebuffer belongs to the present context. After a loss all is made
// anew, and the picture starts out transparent.
bool RenderTarget::bind() {
    if (!Renderer::available()) return false;
    if (frame_ && context_ == Renderer::get().contexts()) return true;
    context_ = Renderer::get().contexts();
    texture_->spot_ = Pages::addTarget(wide_, high_);
    glGenFramebuffers(1, &frame_);
    Bound bound(frame_);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture_->spot_.page->id, 0);
    glGenRenderbuffers(1, &stencil_);
    glBindRenderbuffer(GL_RENDERBUFFER, stencil_);
    // Most cards want depth and stencil together.
    const char* can = reinterpret_cast<const char*>(glGetString(GL_EXTENSIONS));
    bool together = can && std::strstr(can, "GL_OES_packed_depth_stencil");
    glRenderbufferStorage(GL_RENDERBUFFER, together ? GL_DEPTH24_STENCIL8_OES : GL_STENCIL_INDEX8, wide_, high_);
    glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_STENCIL_ATTACHMENT, GL_RENDERBUFFER, stencil_);
    if (together) glFramebufferRenderbuffer(GL_FRAMEBUFFER, GL_DEPTH_ATTACHMENT, GL_RENDERBUFFER, stencil_);
    if (glCheckFramebufferStatus(GL_FRAMEBUFFER) != GL_FRAMEBUFFER_COMPLETE) {
        logWarn("a render target of %d x %d cannot be made", wide_, high_);
    }
    glClearColor(0, 0, 0, 0);
    glClearStencil(0);
    // New storage holds anything at all, and masks count their levels up from a stencil of 0.
    glClear(GL_COLOR_BUFFER_BIT | GL_STENCIL_BUFFER_BIT);
    return true;
}

void RenderTarget::clear(Color color) {
    if (!bind()) return;
    Bound bound(frame_);
    float a = static_cast<float>(color.a) / 255;
    // Colours lie multiplied on the card: red 255 with opacity 128 is cleared to about 0.5, not 1.
    auto part = [&](uint8_t c) { return static_cast<float>(c) / 255 * a; };
    glClearColor(part(color.r), part(color.g), part(color.b), a);
    glClear(GL_COLOR_BUFFER_BIT);
}

void RenderTarget::fill(const std::function<void()>& commands) {
    if (!bind()) return;
    Bound bound(frame_);
    int view[4];
    // `drawBranch` sets a viewport too, so the one outside is put back here, after the commands.
    glGetIntegerv(GL_VIEWPORT, view);
    glViewport(0, 0, wide_, high_);
    commands();
    glViewport(view[0], view[1], view[2], view[3]);
}

void RenderTarget::draw(Node* branch) {
    if (branch) fill([&] { Renderer::get().drawBranch(*branch, texture_->size(), wide_, high_); });
}

unsigned RenderTarget::glTexture() { return bind() ? texture_->spot_.page->id : 0; }

SDL_Surface* RenderTarget::readMultiplied() {
    if (!bind()) return nullptr;
    SDL_Surface* picture = SDL_CreateRGBSurfaceWithFormat(0, wide_, high_, 32, SDL_PIXELFORMAT_RGBA32);
    if (!picture) return nullptr;
    auto* pixels = static_cast<uint32_t*>(picture->pixels);  // 4 bytes a pixel: no gaps between the rows
    const auto row = [&](int y) { return pixels + static_cast<size_t>(y) * wide_; };
    Bound bound(frame_);
    glReadPixels(0, 0, wide_, high_, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
    // The card's first row is the lowest.
    for (int y = 0; y < high_ / 2; y++) std::swap_ranges(row(y), row(y + 1), row(high_ - 1 - y));
    return picture;
}

SDL_Surface* RenderTarget::read() {
    SDL_Surface* picture = readMultiplied();
    if (!picture) return nullptr;
    auto* at = static_cast<uint8_t*>(picture->pixels);
    for (size_t left = static_cast<size_t>(wide_) * high_; left > 0; left--, at += 4) {
        const unsigned a = at[3];
        if (a == 255 || a == 0) continue;
        // Divides the opacity out again, rounded: 64 at opacity 128 gives (16320 + 64) / 128 =
        // 128. A colour brighter than its opacity would pass 255, hence the limit.
        for (int c = 0; c < 3; c++) at[c] = static_cast<uint8_t>(std::min(255u, (at[c] * 255u + a / 2) / a));
    }
    return picture;
}

Texture* RenderTarget::copy() {
    // The density is worked out from the pixels, since `init` may have limited them.
    return Texture::fromSurface(readMultiplied(), static_cast<float>(wide_) / texture_->size().width, true);
}

bool RenderTarget::write(const std::string& file) { return writePicture(read(), place(file)); }

bool RenderTarget::save(const std::string& path, std::function<void(bool, const std::string&)> done) {
    // Read now, on the thread that has the context; later drawing into the target doesn't change
    // the file. When this fails, `done` is never called.
    SDL_Surface* picture = path.empty() ? nullptr : read();
    if (!picture) return false;
    const std::string file = place(path);
    // `async` has to be asked for: a deferred task never becomes ready by waiting, and `finish`
    // would queue itself for ever while a window is shown.
    finish(std::make_shared<Save>(
        Save{file, std::move(done), std::async(std::launch::async, writePicture, picture, file)}));
    return true;
}

}  // namespace eng
