#pragma once
// A fish, and the table of what swims in the sea.
#include "draw/Sprite.h"

enum class FISH_DIRECTION { left, right };
enum class FishKind { points, timePenalty, timeBonus };

struct FishLevelData {
    const char* frameName;
    int chance;      ///< in a hundred
    float swimTime;  ///< seconds to cross the screen
    FishKind fishKind;
    int fishValue;         ///< points, or seconds
    eng::Vec2 hookAnchor;  ///< where the hook holds it
    float hookRotation;
    float reelFactor;  ///< a heavy one takes longer to reel in
};

class Fish : public eng::Sprite {
  public:
    /// Any of them, as often as the table says.
    static Fish* createRandom();
    using Sprite::init;
    bool init(const FishLevelData* data);

    const FishLevelData& data() const { return *data_; }
    void setDirection(FISH_DIRECTION direction) { setScaleX(direction == FISH_DIRECTION::right ? -1 : 1); }
    eng::Rect collisionRect() const;  ///< where the hook catches it, within its parent

  private:
    const FishLevelData* data_ = nullptr;
};
