#pragma once
// The red packet (hongbao) of each day of the Spring Festival: closed, and opened. The dress room's start-up chain
// opens the first; whoever waits for its end goes on after the second.
#include "ui/rewards/CelebrationForm.h"

class ChunJie2021HongBaoForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021HongBaoForm;
    static constexpr Place PLACE{Place::upper, 100};
    ChunJie2021HongBaoForm() : CelebrationForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    void openPacket();
};

/// It has paid eight gems when it opens. A video doubles them, and money makes them more still.
class ChunJie2021HongBaoRewardForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021HongBaoRewardForm;
    static constexpr Place PLACE{Place::upper, 100};
    ChunJie2021HongBaoRewardForm() : CelebrationForm(ID) {}
    bool init() override;

  protected:
    void dismiss() override;

  private:
    void showPrice();
    void watch();
    bool told_ = false;
};
