#pragma once
// Top centre: coins and gems with the way to more, the newcomer's board and the pack with the newest dress in the dress
// room, and in the garden the strip that counts the day's keys.
#include "hud/ControlBtnBaseNode.h"

namespace eng {
class Text;
}

enum class Money : int { coins, gems };

class BtnNode_CTNode : public ControlBtnBaseNode {
  public:
    explicit BtnNode_CTNode(ControlMenuForm* hud);
    bool init() override;

    void refreshMoney();
    eng::Vec2 iconAt(Money money) const;  ///< on the screen, when the group stands at its place
    void shakeIcon(Money money);          ///< something landed there

    void setHuoDongShow(bool shown);  ///< the strip of the keys

    void refreshDotVisible() override;
    void refreshNewDressDotShow();
    void refreshXinShouRenWuDot();  ///< the newcomer's board leaves when all of it is done

  private:
    void initCounter(Money money, const char* plate, const char* icon, const char* number, const char* add);
    void refreshKeys();

    struct Counter {
        eng::Node* icon;
        eng::Vec2 iconPlace;
        eng::Text* number;
    };
    Counter& counter(Money money) { return counters_[money == Money::coins ? 0 : 1]; }
    const Counter& counter(Money money) const { return counters_[money == Money::coins ? 0 : 1]; }
    Counter counters_[2];
};
