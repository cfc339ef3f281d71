#pragma once
// All about the plant on a plot, with exactly what can be done now: collect a stage's coins, water, finish the stage
// for gems or a video, or, in bloom, call it. A tap on the plot opens it (`LandItem`). It takes the price itself and
// tells the plot what the player chose; the plot does the work.
#include <functional>

#include "ui/PopupForm.h"
#include "ui/Video.h"

struct SeedData;

class LandPlantInfoForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::LandPlantInfoForm;
    explicit LandPlantInfoForm(int plot) : PopupForm(ID), plot_(plot) {}
    /// False for a plot on which nothing grows.
    bool init() override;
    bool onKeyBackPressedCall() override;  ///< the newcomer's guide leads on with its own button

    enum class Choice { collect, water, finish, callCoins, callGems, synthesis };
    /// Once, with what the player chose.
    void setBtnTouchCall(std::function<void(Choice)> call) { choice_ = std::move(call); }

    /// Shows what the plot's record says now.
    using Form::refreshData;
    void refreshData(int secondsLeft);
    /// The plot's tick.
    void onPlantReduceTimeCall(int secondsLeft);

  private:
    void bindButtons();
    void showPlant();
    void showCall();
    void setGrowReduceTime(int secondsLeft);
    void choose(Choice choice);
    void onJiaSu();  // faster (jiasu), for gems
    Video::Wish finishing() const;
    void onVideo();
    void onCall(Choice by);

    int plot_;
    const SeedData* seed_ = nullptr;
    int stage_ = 0;
    int finishCost_ = 0;
    std::function<void(Choice)> choice_;
};
