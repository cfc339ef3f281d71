#pragma once
// The dress room, where the game begins: the model with her pet and the HUD around them.
#include "ui/MainForm.h"

class PersonNode;
class PetNode;

class DressForm : public MainForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DressForm;
    DressForm() : MainForm(ID) {}
    bool init() override;

    void showSign() override {}
    void onPetChangeCall() override;
    void onGameResumeCall() override;

  protected:
    ~DressForm() override;
    std::vector<eng::Node*> photoParts() const override;

  private:
    void initModel();
    void addMenuForm();
    void refreshBgShow();

    PersonNode* model_ = nullptr;
    PetNode* pet_ = nullptr;
};
