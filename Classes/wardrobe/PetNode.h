#pragma once
// The summoned pet beside the model: it says hello, stands, walks to the left and back every now and then, and talks
// while a finger holds it. Garden and dress room own one each and call `refreshPet` when the pet may have changed.
#include "scene/Node.h"

namespace eng {
class Skeleton;
class Text;
class Widget;
}  // namespace eng
struct PetData;

class PetNode : public eng::Node {
  public:
    static PetNode* create() { return eng::make<PetNode>(); }
    bool init() override;

    /// Shows the pet that the profile names, from the beginning; nothing when it names none.
    void refreshPet();

  private:
    void startPetAnim();
    void showPetTalk();
    void hidePetTalk();

    eng::Widget* touch_ = nullptr;  // takes the finger while the pet stands
    eng::Node* holder_ = nullptr;   // walks, with the pet inside
    eng::Node* bubble_ = nullptr;
    eng::Text* words_ = nullptr;
    eng::Vec2 home_;
    eng::Skeleton* pet_ = nullptr;
    const PetData* row_ = nullptr;
};
