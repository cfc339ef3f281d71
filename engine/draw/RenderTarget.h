#pragma once
// A picture that nodes are drawn into, with a stencil of its own. The drawing is finished when the call returns. Shown
// as a sprite its texture is upside down; a saved file is the right way up.
#include <functional>
#include <string>

#include "draw/Texture.h"

namespace eng {

class Node;

class RenderTarget : public Ref {
  public:
    /// `density` pixels make a unit; 0: as on the screen.
    static RenderTarget* create(Size size, float density = 0) { return make<RenderTarget>(size, density); }
    bool init(Size size, float density);

    void clear(Color color = {0, 0, 0, 0});
    /// The branch as it stands on the screen, with its parents' placing, without its siblings. Several may follow.
    void draw(Node* branch);
    Texture* texture() const { return texture_; }  ///< lives on when the target has gone
    /// The same picture, the right way up, for as long as anybody shows it: the card may lose its own at any time, as
    /// phones do while the player is away.
    Texture* copy();
    /// Runs drawing commands of one's own on it; for `Shader`.
    void fill(const std::function<void()>& commands);
    unsigned glTexture();

    /// PNG or JPEG by the ending, below the writable folder or at a full path. True when accepted; the file is written
    /// at the end of a frame, and `done` tells whether it is there.
    bool save(const std::string& path, std::function<void(bool ok, const std::string& file)> done = {});
    bool write(const std::string& file);  ///< at once; the file's place as with `save`
    SDL_Surface* read();  ///< its pixels, the right way up; the caller frees them, null without a screen

  protected:
    ~RenderTarget() override;

  private:
    SDL_Surface* readMultiplied();  ///< colours as the card has them, multiplied with their opacity
    bool bind();
    Hold<Texture> texture_;
    int wide_ = 0, high_ = 0, context_ = -1;
    unsigned frame_ = 0, stencil_ = 0;
};

}  // namespace eng
