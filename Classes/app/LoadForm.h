#pragma once
// Three seconds of a pretty picture between two screens. Then it opens what its caller left in `SceneManager`: the next
// scene, or in the game scene the next main form.
#include "ui/Form.h"

class LoadForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::LoadForm;
    LoadForm() : Form(ID) {}
    bool init() override;
    void completeLoadCall();

  protected:
    ~LoadForm() override;

  private:
    void countForAd();
    void showPicture();
    static void drawAhead();
    void playCaption();
    void showAds();
};
