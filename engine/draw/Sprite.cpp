/*
 * Draws pictures whole, with fixed borders or as a partly filled ring, and masks the children of a
 * node. The sprites share one frame: setFrame stores it and takes over its size, and draw
 * stretches it over the size the node has by then. Without a frame they draw nothing. Masking
 * works in visit, as it has to enclose the drawing of the children.
 */
#include "draw/Sprite.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace eng {

bool Sprite::init(const std::string& picture) { return init(SpriteFrame::get(picture)); }

bool Sprite::init(SpriteFrame* frame) {
    setAnchor({0.5f, 0.5f});
    setFrame(frame);
    return true;
}

void Sprite::setPicture(const std::string& picture) { setFrame(SpriteFrame::get(picture)); }

void Sprite::setFrame(SpriteFrame* frame) {
    frame_ = frame;
    // With null, the old size stays.
    if (frame) setSize(frame->size());
}

void Sprite::draw(Renderer& renderer) {
    if (!frame_) return;
    if (blend_ != Blend::normal()) renderer.setBlend(blend_);
    renderer.picture(*frame_, Rect({}, size()), color(), flipX_, flipY_);
}

NineSprite* NineSprite::create(const std::string& picture, float left, float bottom, float right, float top) {
    auto* sprite = make<NineSprite>(picture);
    const float borders[] = {left, bottom, right, top};
    std::copy(std::begin(borders), std::end(borders), sprite->borders_);
    return sprite;
}

void NineSprite::draw(Renderer& renderer) {
    if (frame_) renderer.nine(*frame_, borders_, Rect({}, size()), color());
}

void ProgressSprite::setPercent(float percent) { percent_ = std::clamp(percent, 0.0f, 100.0f); }

void ProgressSprite::draw(Renderer& renderer) {
    float part = percent_ / 100;
    if (!frame_ || part <= 0) return;
    if (part >= 1) return Sprite::draw(renderer);
    Size all = size();
    auto at = [&](Vec2 p, Color tint) {  // p: 0…1 from the lower left
        Vec2 inPicture{flipX_ ? 1 - p.x : p.x, flipY_ ? p.y : 1 - p.y};
        return Vertex{{p.x * all.width, p.y * all.height}, frame_->uv(inPicture), tint};
    };
    // A fan from the middle, over the corners that the hand has passed.
    const Vec2 rim[] = {{0.5f, 1}, {1, 1}, {1, 0}, {0, 0}, {0, 1}};
    // The share of the turn at which the hand reaches each rim point. At 50 percent, 0, 0.125 and
    // 0.375 are passed; the hand adds (0.5, 0), which makes five points and three triangles. At
    // most there are seven points and five triangles, hence the 15 corners.
    const float passed[] = {0, 0.125f, 0.375f, 0.625f, 0.875f};
    Vertex points[7] = {at({0.5f, 0.5f}, color())};
    uint16_t order[15], count = 0;
    for (int i = 0; i < 5 && passed[i] < part; i++) points[++count] = at(rim[i], color());
    float turn = part * 2 * std::numbers::pi_v<float>;
    Vec2 hand{std::sin(turn), std::cos(turn)};
    // Dividing by the larger part moves the hand's end from the circle out to the square's edge:
    // at 25 percent it is (1, 0.5).
    points[++count] = at(Vec2{0.5f, 0.5f} + hand * (0.5f / std::max(std::abs(hand.x), std::abs(hand.y))), color());
    for (uint16_t i = 0; i + 1 < count; i++) {
        order[i * 3] = 0;
        order[i * 3 + 1] = static_cast<uint16_t>(i + 1);
        order[i * 3 + 2] = static_cast<uint16_t>(i + 2);
    }
    renderer.triangles(frame_->texture(), {points, count + 1u}, {order, (count - 1u) * 3});
}

MaskNode* MaskNode::create(Node* mask, float threshold) {
    auto* node = make<MaskNode>();
    node->mask_ = mask;
    node->threshold_ = threshold;
    return node;
}

// The mask is visited between enter and leave, so it follows this node's placing. Without a mask,
// the children are not shown either.
void MaskNode::visit(Renderer& renderer) {
    if (!visible() || !mask_) return;
    renderer.enter(*this);
    renderer.beginMask(threshold_);
    mask_->visit(renderer);
    renderer.useMask();
    renderer.leave();
    Node::visit(renderer);
    renderer.endMask();
}

}  // namespace eng
