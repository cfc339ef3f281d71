#pragma once
// Who the player is: level, exp, title and the next one, and how famous her flowers are (shengwang). The HUD's level
// button opens it.
#include "ui/PopupForm.h"

/// A flower with its fame: a ring that fills up until the next level.
class SeedShengWangItem : public eng::Node {
  public:
    explicit SeedShengWangItem(int seed) : seed_(seed) {}
    bool init() override;

  private:
    int seed_;
};

class PlayerDataForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PlayerDataForm;
    static constexpr Place PLACE{Place::lower};
    PlayerDataForm() : PopupForm(ID) {}
    bool init() override;
    /// First it closes what explains fame.
    bool onKeyBackPressedCall() override;

  protected:
    ~PlayerDataForm() override;

  private:
    void showLevel();
    void addSeedFames();
    void showInfoForm();
    void closeInfoForm();
};
