#pragma once
// Nodes that show pictures. Their anchor is the middle.
#include <string>

#include "draw/Renderer.h"
#include "draw/Texture.h"
#include "scene/Node.h"

namespace eng {

class Sprite : public Node {
  public:
    static Sprite* create(const std::string& picture) { return make<Sprite>(picture); }
    static Sprite* create(SpriteFrame* frame) { return make<Sprite>(frame); }
    using Node::init;
    bool init(const std::string& picture);
    bool init(SpriteFrame* frame);

    void setPicture(const std::string& picture);  ///< takes the picture's size
    void setFrame(SpriteFrame* frame) override;
    SpriteFrame* frame() const { return frame_; }
    void setFlip(bool x, bool y) { flipX_ = x, flipY_ = y; }
    void setBlend(Blend blend) { blend_ = blend; }
    Blend blend() const { return blend_; }
    void draw(Renderer& renderer) override;

  protected:
    Hold<SpriteFrame> frame_;
    bool flipX_ = false, flipY_ = false;
    Blend blend_;
};

/// A picture whose borders keep their size when it grows.
class NineSprite : public Sprite {
  public:
    static NineSprite* create(const std::string& picture, float left, float bottom, float right, float top);
    void draw(Renderer& renderer) override;

  private:
    float borders_[4] = {};
};

/// A picture that fills up as a ring, clockwise from the top.
class ProgressSprite : public Sprite {
  public:
    static ProgressSprite* create(const std::string& picture) { return make<ProgressSprite>(picture); }
    void setPercent(float percent);
    float percent() const { return percent_; }
    void draw(Renderer& renderer) override;

  private:
    float percent_ = 0;
};

/// Shows its children only where the mask picture's alpha is above the threshold. The mask has a place, scale and
/// anchor of its own.
class MaskNode : public Node {
  public:
    static MaskNode* create(Node* mask, float threshold = 0);
    Node* mask() const { return mask_; }
    void visit(Renderer& renderer) override;

  private:
    Hold<Node> mask_;
    float threshold_ = 0;
};

}  // namespace eng
