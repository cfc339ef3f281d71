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
    static RenderTarget* create(Size size) { return make<RenderTarget>(size); }
    bool init(Size size);

    void clear(Color color = {0, 0, 0, 0});
    /// The branch as it stands on the screen, with its parents' placing, without its siblings. Several may follow.
    void draw(Node* branch);
    Texture* texture() const { return texture_; }  ///< lives on when the target has gone

    /// PNG or JPEG by the ending, below the writable folder or at a full path. True when accepted; the file is written
    /// at the end of a frame, and `done` tells whether it is there.
    bool save(const std::string& path, std::function<void(bool ok, const std::string& file)> done = {});
    SDL_Surface* read();  ///< its pixels, the right way up; the caller frees them

  protected:
    ~RenderTarget() override;

  private:
    Hold<Texture> texture_;
    unsigned frame_ = 0, stencil_ = 0;
};

}  // namespace eng
