#pragma once
// The dress room, where the game begins: the model with her pet, the HUD around them, and the bar with the garments at
// the right edge (`DressBar`). `SceneManager` opens it; it writes what the model wears.
#include <memory>

#include "ui/RoomForm.h"

class DressBar;
class DressGuide;
class PersonNode;
class PetNode;
struct DressData;

class DressForm : public RoomForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DressForm;
    DressForm();
    bool init() override;
    /// Has its large pictures drawn while another screen is up.
    static void drawAhead();

    void wear(const DressData& garment);
    /// She moves until her hand, whatever it holds, is left of this place on the screen, and back for a far one.
    void stepAside(float right);
    float chin() const;  ///< how high on the screen her face begins, which no card may cover
    void hideDressBtnNode() override;
    void onPetChangeCall() override;
    void onGameResumeCall() override;
    /// Slides the open list of garments away. While the guide runs, that needs it.
    bool onKeyBackPressedCall() override;

  protected:
    ~DressForm() override;
    std::vector<eng::Node*> photoParts() const override;

  private:
    void initScene();
    void initBar();
    void addMenuForm();
    void refreshBgShow();
    void refreshPersonShow();

    eng::Vec2 place_;  // of the model and her pet
    PersonNode* model_ = nullptr;
    PetNode* pet_ = nullptr;
    std::unique_ptr<DressBar> bar_;
    std::unique_ptr<DressGuide> guide_;  // while the newcomer's guide runs
};
