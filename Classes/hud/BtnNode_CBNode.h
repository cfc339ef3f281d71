#pragma once
// At the bottom: seed synthesis (hecheng) and breeding (peiyu) in the garden, Christmas suits and blind boxes (manghe)
// in the dress room, the capsule machine (niudan), the season pass (tongxing), the drawer with shop, pets and scenes,
// and the garden's seeds, for which the whole group makes room.
#include "hud/ControlBtnBaseNode.h"

class BtnNode_CBNode : public ControlBtnBaseNode {
  public:
    explicit BtnNode_CBNode(ControlMenuForm* hud);
    bool init() override;

    void hideCBNode();
    void showCBNode();

    void refreshBtnShowOnLvUp() override;
    void refreshTongXingBtnShow();  ///< the other buttons close up without it, and make room on its first day
    void onGuidCompleteCall() override { showSceneSelRedDot(); }

  private:
    void openSeeds();
    void watchToUnlockScenes();
    void showSceneSelRedDot();
};
