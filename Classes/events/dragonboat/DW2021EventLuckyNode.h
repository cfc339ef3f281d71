#pragma once
// The wheel of the Dragon Boat Festival: a frame runs round twelve prizes, slower and slower. A spin costs a leaf,
// which is taken when it ends, so that one that is broken off costs nothing. A video after it brings one more for free;
// the prize of that is the player's from the beginning.
#include "ui/TabPages.h"

class DW2021EventRewardTipForm;

class DW2021EventLuckyNode : public TabPage {
  public:
    static constexpr int spinsForTicket = 30;
    explicit DW2021EventLuckyNode(Form* window);
    void refreshShowData() override;
    void onExit() override;

    static int drawSlot();  ///< 1 to 12, by its chance

  private:
    void onStart();
    void takeTicket();
    void refreshPlayNumData();
    void lunPanStartRun(int slot);
    void step(float delay, int left);
    void lunPanEndRun();
    static void spinFree(const eng::Weak<DW2021EventLuckyNode>& wheel);

    eng::Node* const frame_;
    eng::Node* shine_ = nullptr;  // runs round the frame while it rests on a prize
    int slot_ = 1, result_ = 1;
    bool turns_ = false;
    eng::Hold<DW2021EventRewardTipForm> prize_;  // of a free spin
};
