#pragma once
// "Level up!": shows both levels and their titles, pays the reward of the level just left and says what opens. A video
// brings 15 gems more. The main form opens one for each level climbed.
#include "ui/rewards/CelebrationForm.h"

struct LevelData;

class TipLevelUpForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipLevelUpForm;
    TipLevelUpForm(int oldLevel, int newLevel);
    bool init() override;

    /// What a level opens, "" for nothing: the line in the popup, and the bubble that follows it.
    static std::string getUnlockInfo(int level);
    static std::string getUnlockInfo2(int level);

  protected:
    void dismiss() override;

  private:
    void showTitles();
    void payReward();
    void showUnlock();
    void moreGems();

    const LevelData *old_, *new_;
    std::string advice_;  // on what has opened, for afterwards
};
