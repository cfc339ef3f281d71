#pragma once
// A picture on the graphics card, shared by all who show it, and the named cuttings of it. The size is known at once;
// the pixels are made when it is first drawn, so a headless run without a picture never makes them. Small pictures
// share pages, so that a window full of them is a few drawing calls.
#include <memory>
#include <string>

#include "base/Geometry.h"
#include "base/Ref.h"

struct SDL_Surface;

namespace eng {

struct Page;
struct DrawnPicture;

/// Where a picture lies on the graphics card.
struct Spot {
    Page* page = nullptr;
    int x = 0, y = 0, width = 0, height = 0;  ///< pixels
    float u0 = 0, v0 = 0, u1 = 1, v1 = 1;     ///< the same, as parts of the page
};

class Texture : public Ref {
  public:
    /// From the cache, by the path that the game uses (see ART.md). Never null: a missing picture is a soft tile.
    static Texture* get(const std::string& path);
    /// From pixels (takes the surface over). `scale` pixels make one unit. `multiplied`: with their opacity, already.
    static Texture* fromSurface(SDL_Surface* surface, float scale = 1, bool multiplied = false);
    /// Drops what only the cache holds.
    static void removeUnused();
    /// The same, but spares some that were shown or drawn ahead lately: a window that was closed is often opened again.
    static void removeOld(long frame);

    const std::string& path() const { return path_; }
    Size size() const { return size_; }  ///< in game units
    void setSmooth(bool on);

  protected:
    ~Texture() override;

  private:
    friend class Renderer;
    friend class RenderTarget;
    static void leave(const Page& page);

    std::string path_;
    Size size_;
    Spot spot_;
    float drawnAt_ = 0;                     // pixels a unit
    long shown_ = 0;                        // in which frame, last
    float wanted_ = 0, before_ = 0;         // pixels a unit at its largest place in that frame, and in the one before
    std::shared_ptr<DrawnPicture> coming_;  // while another thread draws it
    Spot next_;                             // its place
    int rows_ = 0;                          // that lie there already
    bool smooth_ = true, opaque_ = false;
    SDL_Surface* own_ = nullptr;  // pixels that no file can give again
};

/// A rectangle of a texture (x, y from its upper left, in game units), by name.
class SpriteFrame : public Ref {
  public:
    static SpriteFrame* create(Texture* texture, Rect part);
    static SpriteFrame* create(Texture* texture);  ///< all of it
    /// A frame of a loaded sheet by its name, else the picture file of that path. Never null.
    static SpriteFrame* get(const std::string& nameOrPath);

    Texture* texture() const { return texture_; }
    const Rect& part() const { return part_; }
    Size size() const { return {part_.width, part_.height}; }
    Vec2 uv(Vec2 inFrame) const;  ///< 0…1 of the frame, y down, as a place in the texture

  private:
    Hold<Texture> texture_;
    Rect part_;
};

/// Sheets: "NAME.plist" is read from "NAME.plist.json": {"picture": "NAME.png", "frames": {"a.png": [x, y, w, h]}};
/// a frame may also be a picture of its own: {"a.png": "res/…/a.png"}.
class SpriteSheets {
  public:
    static void add(const std::string& plist);  ///< adding twice is harmless
    static void remove(const std::string& plist);
    static void removeUnusedFrames();
    static SpriteFrame* frame(const std::string& name);  ///< null when no sheet has it
};

}  // namespace eng
