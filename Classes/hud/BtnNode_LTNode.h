#pragma once
// Top left: the player's level, events, daily tasks (renwu), and two drawers, one with gifts and one with settings,
// collection, achievements (achive) and camera.
#include "hud/ControlBtnBaseNode.h"

class BtnNode_LTNode : public ControlBtnBaseNode {
  public:
    explicit BtnNode_LTNode(ControlMenuForm* hud);
    bool init() override;

    void refreshDotVisible() override;
    void refreshEventCenterDot();
    void refreshRenWuDot();
    void refreshOnLineDot();
    void refreshAhiveDot();
    void showCameraRedDot();  ///< in five minutes: time for another photo

    void refreshBtnShowOnLvUp() override;
    void refreshSeasonBtns();  ///< Halloween and Christmas
    void onGuidCompleteCall() override;

  private:
    void refreshLevel();
    void refreshControlDot();
    void openTasks();
    void openHalloween();
};
