#pragma once
// A program of the game's own that mixes two pictures into a third: "u_texture" and "u_texture1" at the same place,
// "v_at" from 0 to 1. Built anew by itself when the graphics context was lost.
#include <string>

#include "base/Ref.h"

namespace eng {

class RenderTarget;

class Shader : public Ref {
  public:
    /// Every fragment shader begins with it. Places in a picture are `fine`: old phones have no `highp` there.
    static constexpr char fragmentHead[] =
        "#ifdef GL_FRAGMENT_PRECISION_HIGH\n#define fine highp\n#else\n#define fine mediump\n#endif\n"
        "precision mediump float;\n";
    /// From two files; null when one is missing.
    static Shader* create(const std::string& vertexFile, const std::string& fragmentFile) {
        return make<Shader>(vertexFile, fragmentFile);
    }
    bool init(const std::string& vertexFile, const std::string& fragmentFile);
    /// Fills `to`. All three should have the same size.
    void mix(RenderTarget& first, RenderTarget& second, RenderTarget& to);

  protected:
    ~Shader() override;

  private:
    bool build();
    std::string vertex_, fragment_;
    unsigned program_ = 0;
    int context_ = -1;
};

}  // namespace eng
