#pragma once
// Seed synthesis (hecheng): two harvests that the player kept are put together, for gems or a video, and with some luck
// become a seed or a garment. The HUD opens it, and the garden after a harvest.
#include <vector>

#include "breeding/SeedPair.h"
#include "ui/PopupForm.h"

class SwipedPages;

class HeChengForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::HeChengForm;
    static constexpr Place PLACE{Place::upper, 100};
    HeChengForm() : PopupForm(ID) {}
    bool init() override;

  private:
    void refresh();
    void refreshSlots();
    void showPage(int page);
    void onHeChengForGems();
    void onHeChengForVideo();
    /// The two flowers meet, then it is seen what became of them.
    void doHeCheng(std::function<void()> reveal);

    struct Harvest {
        int seed, count;
    };
    std::vector<Harvest> harvests_;  // beside the chosen ones
    SeedPair chosen_;
    SwipedPages* pages_ = nullptr;
};

/// Nothing came of it: some gems as a comfort, which the player has already.
class HeChengFailForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::HeChengFailForm;
    static constexpr Place PLACE{Place::upper, 100};
    static constexpr int kGems = 5;
    HeChengFailForm() : PopupForm(ID) {}
    bool init() override;

  protected:
    void dismiss() override;
};
