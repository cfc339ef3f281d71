#pragma once
// The wheel of the Dragon Boat Festival: a frame runs round twelve prizes, slower and slower. A spin costs a leaf,
// which is taken when it ends, so that one that is broken off costs nothing. A video after it brings one more for free.
#include "ui/TabPages.h"

class DW2021EventLuckyNode : public TabPage {
  public:
    explicit DW2021EventLuckyNode(Form* window);
    void refreshShowData() override;

    static int drawSlot();  ///< 1 to 12, by its chance

  private:
    void onStart();
    void takeTicket();
    void refreshPlayNumData();
    void lunPanStartRun(bool free);
    void step(float delay, int left);
    void lunPanEndRun();

    eng::Node* const frame_;
    eng::Node* shine_ = nullptr;  // runs round the frame while it rests on a prize
    int slot_ = 1, result_ = 1;
    bool free_ = false;
};
