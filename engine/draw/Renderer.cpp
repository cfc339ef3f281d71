#include "draw/Renderer.h"

#include <GLES2/gl2.h>
#include <SDL.h>

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <numbers>
#include <unordered_map>
#include <vector>

#include "base/Log.h"
#include "draw/Art.h"
#include "draw/Card.h"
#include "draw/DrawnPicture.h"
#include "draw/Fonts.h"
#include "draw/Pages.h"
#include "draw/Recording.h"
#include "draw/RenderTarget.h"
#include "draw/Texture.h"
#include "draw/Workers.h"
#include "scene/Director.h"
#include "scene/Scene.h"

namespace eng {
namespace {

// How many seconds a frame of the game waits for pictures that were never shown before. What takes longer appears a few
// frames later; a window that opens is still tiny then. A new scene waits for its large backgrounds.
// And a figure waits for its clothes: rather a late frame than one without them.
constexpr float kPatience = 0.006f, kScenePatience = 0.3f, kFigurePatience = 0.03f;

// Pixels. Copying pictures to the card takes time, too: what is not shown yet leaves it at so many a frame.
constexpr int kCopied = 200000, kCopy = 8000;  // each costs something by itself

// How much finer than the screen a picture must be drawn to be shown this much larger. In steps, so that a pulsing
// button is not drawn anew in every frame.
float fineness(float zoom) {
    return zoom <= 0.25f ? 0.25f : zoom <= 0.5f ? 0.5f : zoom <= 1.3f ? 1 : zoom <= 1.8f ? 1.5f : zoom <= 2.6f ? 2 : 3;
}

/// Smoothing reaches over two of a picture's pixels, and no further.
constexpr float kRagged = 1.9f;

/// They are never finer than the screen: on a tall phone one of them would take 30 MB.
bool isBackground(Size size) { return size.width * size.height > 500000; }

struct LetterKey {
    char32_t letter;
    int quarters, ring;
    bool operator==(const LetterKey&) const = default;
};
struct LetterHash {
    size_t operator()(const LetterKey& k) const {
        return (k.letter * 0x1001u + static_cast<size_t>(k.quarters)) * 0x101u + static_cast<size_t>(k.ring);
    }
};
struct DrawnLetter {
    Spot spot;
    int x = 0, y = 0;
    long shown = 0;
    std::shared_ptr<DrawnPicture> coming;  // while another thread draws it
};

}  // namespace

struct Renderer::State {
    Recording now;
    long frame = 0;
    std::vector<Hold<Node>> soon;  // branches that will be shown
    struct Ahead {
        Hold<Texture> texture;
        float zoom;
    };
    std::vector<Ahead> ahead;  // their pictures, until they are there
    int copied = 0;            // in this frame
    int recordings = 0;        // a node may draw others into a picture while it is drawn itself
    std::unordered_map<LetterKey, DrawnLetter, LetterHash> letters;
    Card card;
    bool window = false;
    const Scene* shown = nullptr;  // in the last frame
    int contexts = 0, calls = 0;
    float windowDensity = 1;

    Place& place() { return now.place(); }

    // --- pictures and letters ---

    /// Null while the picture is being drawn elsewhere. One that is not `seen` yet holds no frame up.
    const Spot* spotOf(Texture& texture, float zoom, bool seen = true) {
        float finest = isBackground(texture.size_) ? 1 : 3;
        float wanted = std::max(now.densityX, now.densityY) * std::min(fineness(zoom), finest);
        if (std::exchange(texture.shown_, frame) != frame) texture.before_ = std::exchange(texture.wanted_, 0.0f);
        texture.wanted_ = std::max(texture.wanted_, wanted);
        bool there = texture.spot_.page && texture.spot_.page->id;
        if (there && texture.path_.empty()) return &texture.spot_;
        if (there && texture.drawnAt_ >= wanted * 0.8f) {
            // Drawn for a larger place than any of this frame and the last one, it would be ragged.
            const bool waits = now.patience > 1;
            wanted = waits ? texture.wanted_ : std::max(texture.wanted_, texture.before_);
            if (texture.drawnAt_ < wanted * kRagged) return &texture.spot_;
            seen = waits;
        }
        if (texture.path_.empty()) {
            if (!texture.own_) return nullptr;
            texture.spot_ = Pages::add(*texture.own_, texture.opaque_, texture.smooth_);
            return &texture.spot_;
        }
        if (now.gathers) {
            ahead.push_back({&texture, zoom});
            return nullptr;
        }
        float scale = std::min(wanted, 4094 / std::max({texture.size_.width, texture.size_.height, 1.0f}));
        if (!texture.coming_) {
            std::vector<DrawnPicture::Draw> strips;
            for (auto& job : Art::get().jobs(texture.path_, scale)) {
                strips.emplace_back([job = std::move(job)] { return Fonts::Letter{job(), 0, 0}; });
            }
            texture.coming_ = std::make_shared<DrawnPicture>(std::move(strips), scale);
        }
        if (!isThere(texture.coming_, seen)) return there ? &texture.spot_ : nullptr;
        DrawnPicture& drawn = *texture.coming_;
        SDL_Surface*& pixels = drawn.letter.pixels;
        if (!pixels) {  // broken: the tile
            SDL_Surface* tile = Art::get().draw(texture.path_, scale);
            if (tile) drawn.opaque = Pages::prepare(*tile);
            pixels = Art::join({tile}, true);
        }
        if (!pixels) return nullptr;
        if (texture.next_.page && !texture.next_.page->id) texture.next_ = {}, texture.rows_ = 0;
        const int most = seen ? pixels->w * pixels->h : std::max(0, kCopied - copied), before = texture.rows_;
        const bool whole = Pages::add(texture.next_, texture.rows_, most, *pixels, drawn.opaque, texture.smooth_);
        copied += kCopy + pixels->w * (whole ? pixels->h - before : texture.rows_ - before);
        if (!whole) return there ? &texture.spot_ : nullptr;
        Pages::free(texture.spot_);
        texture.spot_ = std::exchange(texture.next_, {});
        texture.rows_ = 0;
        texture.drawnAt_ = scale < wanted ? wanted : drawn.scale;  // as fine as it can be, or as it was asked for
        texture.coming_ = nullptr;
        return &texture.spot_;
    }

    /// Has it drawn. One frame waits for a picture, the next ones do not.
    bool isThere(const std::shared_ptr<DrawnPicture>& picture, bool seen) {
        seen = seen && !now.gathers;
        if (picture->ready && (seen || copied < kCopied)) return true;
        picture->begin(!seen);
        if (seen && (!std::exchange(picture->awaited, true) || now.patience > 1)) now.awaited.push_back(picture);
        return false;
    }

    const DrawnLetter* letter(char32_t letter, int quarters, int ring) {
        auto [found, fresh] = letters.try_emplace({letter, quarters, ring});
        DrawnLetter& one = found->second;
        one.shown = frame;
        if (fresh || (one.spot.page && !one.spot.page->id)) {
            one.spot = {};
            const auto draw = [=] {
                return Fonts::draw(letter, static_cast<float>(quarters) / 4, static_cast<float>(ring));
            };
            one.coming = std::make_shared<DrawnPicture>(std::vector<DrawnPicture::Draw>{draw}, 1.0f);
        }
        if (one.coming) {
            if (!isThere(one.coming, true)) return nullptr;
            const Fonts::Letter& drawn = one.coming->letter;
            if (drawn.pixels) {
                one.spot = Pages::add(*drawn.pixels, false);
                copied += kCopy + drawn.pixels->w * drawn.pixels->h;
            }
            one.x = drawn.x;
            one.y = drawn.y;
            one.coming = nullptr;
        }
        return one.spot.page ? &one : nullptr;
    }

    // --- handing over ---

    void recordAll(Node& root, const Place& start);
    void drawAhead();
};

Renderer::Renderer() : state_(std::make_unique<State>()) {}
Renderer::~Renderer() = default;

Renderer& Renderer::get() {
    static Renderer& renderer = *new Renderer;  // outlives whatever still holds a texture
    return renderer;
}

void Renderer::enter(const Node& node) {
    const Place& above = state_->place();
    Place here;
    here.at = above.at * node.placing();
    here.scale = std::abs(node.scaleY());
    here.own = above.passes * static_cast<float>(node.opacity()) / 255;
    here.passes = node.cascadeOpacity() ? here.own : above.passes;
    here.grey = above.grey;
    state_->now.places.push_back(here);
}

void Renderer::leave() { state_->now.places.pop_back(); }

void Node::visit(Renderer& renderer) {
    if (!visible_) return;
    sortChildren();
    renderer.enter(*this);
    size_t i = 0;
    for (; i < children_.size() && children_[i]->z_ < 0; ++i) children_[i]->visit(renderer);
    draw(renderer);
    for (; i < children_.size(); ++i) children_[i]->visit(renderer);
    renderer.leave();
}

const Affine& Renderer::placing() const { return state_->place().at; }
uint8_t Renderer::opacity() const { return static_cast<uint8_t>(state_->place().own * 255 + 0.5f); }
void Renderer::setBlend(Blend blend) { state_->place().blend = blend; }
void Renderer::setGrey(bool on) { state_->place().grey = on; }

void Renderer::picture(const SpriteFrame& frame, Rect to, Color tint, bool flipX, bool flipY) {
    Texture& texture = *frame.texture();
    const Rect& part = frame.part();
    Size size = texture.size();
    if (part.width <= 0 || part.height <= 0) return;
    const Affine& at = placing();
    // What is about to scroll, slide or fade in is drawn ahead; no frame waits for it.
    constexpr float kSoon = 200;
    Recording& now = state_->now;
    const Box box = boxOf(at, to);
    if (box.outside(now.clip.wider(kSoon))) return;
    const bool clear = !now.masking && state_->place().own <= 0 && state_->place().blend == Blend::normal();
    const bool seen = !clear && !box.outside(now.clip);
    float zoom = std::abs(to.height) / part.height * std::max(1.0f, std::sqrt(at.c * at.c + at.d * at.d));
    if (isBackground(size)) zoom *= std::min(1.0f, state_->place().scale);  // small in an album
    const Spot* spot = state_->spotOf(texture, zoom, seen);
    if (!seen) return;
    // Rather a late frame than one with nothing behind it.
    if (!spot && Box{0, 0, now.size.width, now.size.height}.inside(box)) now.waitFor(kScenePatience);
    if (!spot) return;
    float du = (spot->u1 - spot->u0) / size.width, dv = (spot->v1 - spot->v0) / size.height;
    float u0 = spot->u0 + part.x * du, u1 = u0 + part.width * du;
    float v0 = spot->v0 + part.y * dv, v1 = v0 + part.height * dv;
    if (flipX) std::swap(u0, u1);
    if (flipY) std::swap(v0, v1);
    state_->now.quad(*spot, u0, v0, u1, v1, to, tint);
}

void Renderer::nine(const SpriteFrame& frame, const float (&borders)[4], Rect to, Color tint) {
    const Rect& part = frame.part();
    Size size = frame.texture()->size();
    const Spot* spot = state_->spotOf(*frame.texture(), 1);
    if (!spot || part.width <= 0 || part.height <= 0) return;
    // Borders shrink together where there is no room for them.
    float narrow = std::min(1.0f, to.width / std::max(borders[0] + borders[2], 1e-3f));
    float low = std::min(1.0f, to.height / std::max(borders[1] + borders[3], 1e-3f));
    float x[] = {to.x, to.x + borders[0] * narrow, to.x + to.width - borders[2] * narrow, to.x + to.width};
    float y[] = {to.y, to.y + borders[1] * low, to.y + to.height - borders[3] * low, to.y + to.height};
    float u[] = {part.x, part.x + borders[0], part.x + part.width - borders[2], part.x + part.width};
    float v[] = {part.y + part.height, part.y + part.height - borders[1], part.y + borders[3], part.y};
    for (float& one : u) one = spot->u0 + one / size.width * (spot->u1 - spot->u0);
    for (float& one : v) one = spot->v0 + one / size.height * (spot->v1 - spot->v0);
    for (int row = 0; row < 3; row++) {
        for (int column = 0; column < 3; column++) {
            Rect cell(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);
            if (cell.width > 0 && cell.height > 0) {
                state_->now.quad(*spot, u[column], v[row + 1], u[column + 1], v[row], cell, tint);
            }
        }
    }
}

void Renderer::fill(Rect to, Color color) {
    // Joins the pictures around it: every shared page has a white spot.
    const auto& batches = state_->now.batches;
    Spot white;
    white.page = !batches.empty() && batches.back().page->shared ? batches.back().page : &Pages::plain();
    float u = Pages::kWhite / static_cast<float>(white.page->width);
    float v = Pages::kWhite / static_cast<float>(white.page->height);
    state_->now.quad(white, u, v, u, v, to, color);
}

void Renderer::disc(Vec2 middle, float radius, Color color) {
    constexpr int kCorners = 48;
    Vertex points[kCorners];
    uint16_t corners[(kCorners - 2) * 3];
    Spot white;
    white.page = &Pages::plain();
    white.u0 = white.u1 = Pages::kWhite / static_cast<float>(white.page->width);
    white.v0 = white.v1 = Pages::kWhite / static_cast<float>(white.page->height);
    for (int i = 0; i < kCorners; i++) {
        float turn = static_cast<float>(i) * 2 * std::numbers::pi_v<float> / kCorners;
        points[i] = {middle + Vec2{std::cos(turn), std::sin(turn)} * radius, {}, color};
    }
    for (int i = 0; i < kCorners - 2; i++) {
        corners[i * 3] = 0;
        corners[i * 3 + 1] = static_cast<uint16_t>(i + 1);
        corners[i * 3 + 2] = static_cast<uint16_t>(i + 2);
    }
    state_->now.triangles(white, points, corners);
}

void Renderer::triangles(Texture* texture, std::span<const Vertex> points, std::span<const uint16_t> corners) {
    if (!texture) return;
    const Spot* spot = state_->spotOf(*texture, 1);
    if (!spot) state_->now.waitFor(kFigurePatience);
    if (spot) state_->now.triangles(*spot, points, corners);
}

void Renderer::text(const std::string& text, const TextStyle& style, Rect box, Color color) {
    State& s = *state_;
    const Recording& now = s.now;
    const Affine at = placing();
    float reach = style.size;  // letters may hang over their box
    Rect around(box.x - reach, box.y - reach, box.width + 2 * reach, box.height + 2 * reach);
    if (text.empty() || style.size <= 0 || boxOf(at, around).outside(now.clip)) return;

    float zoom = std::hypot(at.c, at.d);
    float fine = now.densityY * std::max(1.0f, fineness(zoom));
    int quarters = std::max(4, static_cast<int>(std::lround(style.size * fine * 4)));
    int ring = style.outline > 0 ? std::max(1, static_cast<int>(std::lround(style.outline * fine))) : 0;
    float unit = style.size * 4 / static_cast<float>(quarters);  // of one drawn pixel
    // Letters that stand upright in their own size go to whole pixels, or they would be blurred.
    bool sharp = at.b == 0 && at.c == 0 && std::abs(at.a * now.densityX * unit - 1) < 0.03f &&
                 std::abs(at.d * now.densityY * unit - 1) < 0.03f;

    std::vector<Fonts::Line> lines = Fonts::lines(text, style);
    float high = Fonts::kLineHeight * style.size;
    float foot = box.y + box.height / 2 + high * (static_cast<float>(lines.size()) / 2 - 1);
    for (int pass = ring ? 0 : 1; pass < 2; pass++) {  // all rings lie below all letters
        int width = pass == 0 ? ring : 0;
        Color ink = pass == 0 ? style.outlineColor : color;
        if (pass == 0) ink.a = static_cast<uint8_t>(ink.a * color.a / 255);
        float y = foot + Fonts::kBaseline * style.size;
        for (const Fonts::Line& line : lines) {
            float room = box.width - line.width, x = box.x;
            if (style.align == TextStyle::Align::center) x += room / 2;
            if (style.align == TextStyle::Align::left) x += style.outline;
            if (style.align == TextStyle::Align::right) x += room - style.outline;
            for (char32_t letter : line.letters) {
                if (const DrawnLetter* drawn = s.letter(letter, quarters, width)) {
                    const DrawnLetter& one = *drawn;
                    Rect to(x + static_cast<float>(one.x) * unit, y + static_cast<float>(one.y) * unit,
                            static_cast<float>(one.spot.width) * unit, static_cast<float>(one.spot.height) * unit);
                    if (sharp) {
                        float left = (at.a * x + at.tx) * now.densityX, base = (at.d * y + at.ty) * now.densityY;
                        left = std::round(left) + static_cast<float>(one.x);
                        base = std::round(base) + static_cast<float>(one.y);
                        to = {(left / now.densityX - at.tx) / at.a, (base / now.densityY - at.ty) / at.d,
                              static_cast<float>(one.spot.width) / now.densityX / at.a,
                              static_cast<float>(one.spot.height) / now.densityY / at.d};
                    }
                    s.now.quad(one.spot, one.spot.u0, one.spot.v0, one.spot.u1, one.spot.v1, to, ink);
                }
                x += Fonts::advance(letter) * style.size;
            }
            y -= high;
        }
    }
}

void Renderer::forgetLetters() {
    auto& letters = state_->letters;
    for (auto one = letters.begin(); one != letters.end();) {
        bool old = state_->frame - one->second.shown > 600;
        if (old) Pages::free(one->second.spot);
        one = old ? letters.erase(one) : std::next(one);
    }
}

/// What windows leave behind when they close makes room, and the pages close up.
void Renderer::tidy() {
    Texture::removeOld(state_->frame);
    forgetLetters();
    Pages::collect();
    Page* page = Pages::wasted();
    if (!page) return;
    Texture::leave(*page);
    for (auto& [key, letter] : state_->letters)
        if (letter.spot.page == page) Pages::move(letter.spot);
}

// --- clipping and masks ---

void Renderer::pushClip(Rect inNode) {
    Recording& now = state_->now;
    const Affine& at = placing();
    Box box = boxOf(at, inNode);
    bool turned = (at.b != 0 || at.c != 0) && (at.a != 0 || at.d != 0) && !now.masking;
    if (turned) {
        beginMask(-1);
        fill(inNode, Color::white());
        useMask();
    }
    now.clips.push_back({now.clip, now.clipped, turned});
    now.clip = now.clip.cut(box);
    now.clipped = true;
}

void Renderer::popClip() {
    Recording& now = state_->now;
    const Recording::Clip outer = now.clips.back();
    now.clips.pop_back();
    now.clip = outer.box;
    now.clipped = outer.clipped;
    if (outer.turned) endMask();
}

void Renderer::beginMask(float threshold) {
    Recording& now = state_->now;
    if (now.masking++) return;
    now.masks.push_back({Box::none(), now.clip, threshold});
}

void Renderer::useMask() {
    Recording& now = state_->now;
    if (--now.masking) return;
    now.clip = now.clip.cut(now.masks.back().bounds);  // nothing can be seen outside
    now.level++;
}

void Renderer::endMask() {
    State& s = *state_;
    Recording& now = s.now;
    if (now.masking) return;  // a mask within a mask: its shape went into the outer one
    const Recording::Mask ended = now.masks.back();
    now.masks.pop_back();
    now.clip = ended.clipBefore;
    now.level--;
    if (ended.bounds.empty()) return;
    // Takes the stencil back to the level outside, wherever the mask was drawn.
    const Box& b = ended.bounds;
    uint16_t first = now.batch(&Pages::plain(), 4, 6, true, false, Recording::unmask);
    for (Vec2 corner : {Vec2{b.left - 1, b.bottom - 1}, Vec2{b.right + 1, b.bottom - 1}, Vec2{b.right + 1, b.top + 1},
                        Vec2{b.left - 1, b.top + 1}}) {
        now.points.push_back({corner, {}, 0});
    }
    for (int i : {0, 1, 2, 0, 2, 3}) now.corners.push_back(static_cast<uint16_t>(first + i));
}

// --- handing over ---

void Renderer::State::recordAll(Node& root, const Place& start) {
    frame++;
    if (recordings++ == 0) Pages::collect();
    while (true) {
        now.begin(now.size);
        now.places[0] = start;
        root.visit(Renderer::get());
        if (now.awaited.empty()) break;
        Workers::wait(now.patience, [awaited = now.awaited] {
            return std::all_of(awaited.begin(), awaited.end(),
                               [](const auto& picture) { return picture->ready.load(); });
        });
        if (now.patience > 1) continue;
        // What came too late shows in the next frames.
        if (std::ranges::none_of(now.awaited, [](const auto& picture) { return picture->ready.load(); })) break;
        now.begin(now.size);
        now.places[0] = start;
        root.visit(Renderer::get());
        break;
    }
    calls = static_cast<int>(now.batches.size());
    card.submit(now);
    now.cover();
    recordings--;
}

void Renderer::State::drawAhead() {
    for (const Hold<Node>& branch : std::exchange(soon, {})) {
        // In its full size: a window that is about to open is still tiny, and hidden.
        const Vec2 pivot{branch->anchor().x * branch->size().width, branch->anchor().y * branch->size().height};
        const Vec2 origin = branch->placing().apply(pivot) - pivot;
        now.begin(now.size);
        now.gathers = true;
        place().at =
            (branch->parent() ? branch->parent()->worldPlacing() : Affine()) * Affine{1, 0, 0, 1, origin.x, origin.y};
        branch->draw(get());
        for (const Hold<Node>& child : branch->children()) child->visit(get());
        now.gathers = false;
    }
    now.cover();
    std::erase_if(ahead, [this](const Ahead& one) { return spotOf(*one.texture, one.zoom, false); });
}

void Renderer::drawAhead(Node* branch) {
    if (branch && state_->window) state_->soon.emplace_back(branch);
}

void Renderer::drawEarly(const std::string& picture, float density) {
    state_->now.densityX = state_->now.densityY = density;
    state_->spotOf(*Texture::get(picture), 1, false);
}

void Renderer::drawScene(Rect pixels) {
    Scene* scene = Director::running();
    if (!available() || pixels.width <= 0 || pixels.height <= 0) return;
    Recording& now = state_->now;
    now.size = Director::windowSize();
    now.densityX = pixels.width / now.size.width;
    now.densityY = pixels.height / now.size.height;
    now.left = static_cast<int>(pixels.x);
    now.bottom = static_cast<int>(pixels.y);
    now.patience = scene == state_->shown ? kPatience : kScenePatience;
    state_->shown = scene;
    state_->window = true;
    state_->windowDensity = std::max(now.densityX, now.densityY);
    glViewport(now.left, now.bottom, static_cast<int>(pixels.width), static_cast<int>(pixels.height));
    glClearColor(0, 0, 0, 1);
    glClearStencil(0);
    glClear(GL_COLOR_BUFFER_BIT | GL_STENCIL_BUFFER_BIT);
    state_->copied = 0;
    state_->card.compileNext();
    if (state_->frame % 128 == 0) tidy();
    if (scene) state_->recordAll(*scene, {});
    state_->drawAhead();
}

void Renderer::drawBranch(Node& branch, Size size, int pixelsWide, int pixelsHigh) {
    Recording outer = std::exchange(state_->now, Recording());  // a node may ask for it while it is drawn itself
    Recording& now = state_->now;
    now.size = size;
    now.densityX = static_cast<float>(pixelsWide) / size.width;
    now.densityY = static_cast<float>(pixelsHigh) / size.height;
    Place start;
    if (Node* parent = branch.parent()) start.at = parent->worldPlacing();
    for (Node* above = branch.parent(); above; above = above->parent()) {
        if (above->cascadeOpacity()) start.passes *= static_cast<float>(above->opacity()) / 255;
    }
    glViewport(0, 0, pixelsWide, pixelsHigh);
    state_->recordAll(branch, start);
    state_->now = std::move(outer);
}

bool Renderer::saveScene(const std::string& file, float scale) {
    Scene* scene = Director::running();
    if (!scene || !available()) return false;
    RenderTarget* target = RenderTarget::create(Director::windowSize(), scale);
    target->clear(Color::black());
    target->draw(scene);
    return target->write(file);
}

float Renderer::density() const { return state_->windowDensity; }
bool Renderer::showsWindow() const { return state_->window; }
int Renderer::drawingCalls() const { return state_->calls; }
int Renderer::contexts() const { return state_->contexts; }

// --- the graphics card ---

void Renderer::wantContext() {
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 2);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    for (SDL_GLattr color : {SDL_GL_RED_SIZE, SDL_GL_GREEN_SIZE, SDL_GL_BLUE_SIZE, SDL_GL_ALPHA_SIZE}) {
        SDL_GL_SetAttribute(color, 8);
    }
    SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, 24);
    SDL_GL_SetAttribute(SDL_GL_STENCIL_SIZE, 8);
    SDL_GL_SetAttribute(SDL_GL_MULTISAMPLESAMPLES, 0);
    // Mesa's drivers then work beside the game, not in its frames, and don't remark on it.
    SDL_setenv("mesa_glthread", "true", 0);
    SDL_setenv("MESA_DEBUG", "silent", 0);
}

bool Renderer::available() {
    static bool failed = false;
    if (SDL_GL_GetCurrentContext()) return true;
    if (failed) return false;
    if (!SDL_WasInit(SDL_INIT_VIDEO)) {
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
        SDL_InitSubSystem(SDL_INIT_VIDEO);
    }
    wantContext();
    SDL_Window* window = SDL_CreateWindow("", 0, 0, 16, 16, SDL_WINDOW_OPENGL | SDL_WINDOW_HIDDEN);
    failed = !window || !SDL_GL_CreateContext(window);
    if (failed) logWarn("nothing can be drawn: %s", SDL_GetError());
    return !failed;
}

void Renderer::contextLost() {
    Pages::forget();
    state_->letters.clear();
    state_->soon.clear();
    state_->ahead.clear();
    state_->card = {};
    state_->window = false;  // until the next frame is shown
    state_->contexts++;
}

}  // namespace eng
