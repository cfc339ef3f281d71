#pragma once
// Chooses the scene of the garden and that of the dress room. A locked one is the player's for three days after a
// video; when they are over it stays in use until another one is chosen. The HUD opens it.
#include <array>
#include <vector>

#include "ui/PopupForm.h"

struct SceneSelData;

class SceneSelItem : public eng::Node {
  public:
    /// `chosen` runs when the scene is on the screen.
    SceneSelItem(const SceneSelData* row, std::function<void()> chosen) : row_(row), chosen_(std::move(chosen)) {}
    bool init() override;

  private:
    void refreshItemBtnShow();
    void playVideo();
    void onSelectBtnClicked();

    const SceneSelData* row_;
    std::function<void()> chosen_;
};

class SceneSelForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::SceneSelForm;
    static constexpr Place PLACE{Place::lower};
    enum class Tab : int { garden = 1, dressRoom = 2 };
    explicit SceneSelForm(Tab first) : PopupForm(ID), tab_(first) {}
    bool init() override;

  private:
    void refreshFormShow(float delay);

    Tab tab_;
    std::array<std::vector<eng::Node*>, 2> cells_;
};
