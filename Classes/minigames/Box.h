#pragma once
// A box that a cat may hide in, an armature.
#include "anim/Skeleton.h"

enum class BOXSTATE { cat, empty };

class Box : public eng::Armature {
  public:
    static Box* create(const std::string& armature, BOXSTATE state) { return eng::make<Box>(armature, state); }
    using Armature::init;
    bool init(const std::string& armature, BOXSTATE state) {
        state_ = state;
        return Armature::init(armature);
    }
    BOXSTATE getState() const { return state_; }
    /// The place where it stands or to which it moves.
    int getTarget() const { return target_; }
    void setTarget(int place) { target_ = place; }

    void playInitAnimation() { playIndex(getState() == BOXSTATE::cat ? 0 : 1); }  ///< the cat waves and hides
    void playOpenAnimation(float delay = 0);
    void playOpenWrongAnimation() { playIndex(6); }  ///< picked, and empty

  private:
    BOXSTATE state_ = BOXSTATE::empty;
    int target_ = 0;
};
