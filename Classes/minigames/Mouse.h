#pragma once
// A mouse that runs up the lawn, an armature.
#include "anim/Skeleton.h"

enum class MOUSE { slow, zigzag, fast };
enum class MOUSESTATE { running, hit };

class Mouse : public eng::Armature {
  public:
    static Mouse* create(const std::string& armature, MOUSE kind) { return eng::make<Mouse>(armature, kind); }
    using Armature::init;
    bool init(const std::string& armature, MOUSE kind);

    MOUSE getMouse() const { return kind_; }
    MOUSESTATE getState() const { return state_; }
    void setState(MOUSESTATE state) { state_ = state; }
    void playRunAnimation();
    void playDieAnimation();
    eng::Rect collisionRect() const;  ///< where it can be hit, within its parent

  private:
    MOUSE kind_ = MOUSE::slow;
    MOUSESTATE state_ = MOUSESTATE::running;
};
