#pragma once
// Top right: the way from the dress room to the garden and back, the day's event tasks (surprise), in the garden also
// the lucky wheel, and at Christmas the tree's seeds.
#include "hud/ControlBtnBaseNode.h"

class BtnNode_RTNode : public ControlBtnBaseNode {
  public:
    explicit BtnNode_RTNode(ControlMenuForm* hud);
    bool init() override;

    void refreshDotVisible() override;
    void refreshDressDot();    ///< garments that were never worn
    void refreshLuckyDot();    ///< a spin that costs nothing, or a video
    void refreshSurpiseDot();  ///< something of the event tasks can be taken today

    void refreshSeasonBtns();

  private:
    void openLucky();
};
