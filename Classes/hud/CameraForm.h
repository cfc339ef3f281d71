#pragma once
// The photo: the scene shrinks into a frame, and the player saves it to the phone's album or shares it. The main form
// opens it when the HUD's camera is tapped. What is saved carries the game's logo.
#include <optional>

#include "ui/PopupForm.h"

namespace eng {
class RenderTarget;
class SpriteFrame;
}  // namespace eng

class CameraForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::CameraForm;
    static constexpr Place PLACE{Place::lower};
    CameraForm() : PopupForm(ID) {}
    bool init() override;

  protected:
    void dismiss() override;

  private:
    enum class Wish { save, share };
    void showTextureByRender();
    void onBtnClicked(Wish wish);
    void fulfil(Wish wish);
    void saveCapturePicture();
    void saved();

    eng::Hold<eng::SpriteFrame> picture_;
    std::optional<Wish> wish_;  // the last button; what the permission is asked for, and what follows the saving
    std::string file_;          // one for this window, once it is written
    bool writing_ = false;
};
