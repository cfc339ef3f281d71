#pragma once
// The wheel of the Dragon Boat Festival: a frame runs round twelve prizes, slower and slower. A spin costs a leaf, and
// a video after it brings one more for free. The prize is the player's from the beginning.
#include "ui/TabPages.h"

class DW2021EventLuckyNode : public TabPage {
  public:
    static constexpr int spinsForTicket = 30;
    explicit DW2021EventLuckyNode(Form* window);
    void refreshShowData() override;

    static int drawSlot();  ///< 1 to 12, by its chance

  private:
    void onStart();
    void takeTicket();
    void refreshPlayNumData();
    static void spin(const eng::Weak<DW2021EventLuckyNode>& wheel, bool free);
    void lunPanStartRun(int slot);
    void step(float delay, int left);
    void lunPanEndRun();

    eng::Node* const frame_;
    eng::Node* shine_ = nullptr;  // runs round the frame while it rests on a prize
    int slot_ = 1;
};
