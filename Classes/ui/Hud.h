#pragma once
// What the rest of the game asks of the HUD that lies over garden and dress room (`ControlMenuForm`). Where there is
// none, the caller does nothing.
#include "base/Geometry.h"
#include "data/RewardData.h"
#include "ui/Form.h"
#include "ui/UIManager.h"

class Hud : public Form {
  public:
    using Form::Form;
    static Hud* current() { return dynamic_cast<Hud*>(UIManager::findForm(WINDOW_ID::ControlMenuForm)); }

    /// `REWARD_COINS` or `REWARD_GEMS` fly from there, or out of the HUD, to their counter. `Tell::money` says it, too.
    static void fly(int currency, int amount, eng::Vec2 from = {-10000, -10000}) {
        Hud* hud = current();
        if (hud && currency == REWARD_COINS) hud->showAddJbForm(amount, from);
        if (hud && currency == REWARD_GEMS) hud->showAddZuanShiForm(amount, from);
    }
    /// Coins (jinbi) or gems (zuanshi) fly from there to their counter, which shows the player's new number.
    virtual void showAddJbForm(int amount, eng::Vec2 from) = 0;
    virtual void showAddZuanShiForm(int amount, eng::Vec2 from) = 0;

    // --- red dots: all of them, or the one whose reason may just have changed ---
    virtual void refreshDotVisible() = 0;
    virtual void refreshOnLineDot() = 0;
    virtual void refreshLuckyDot() = 0;
    virtual void refreshSurpiseDot() = 0;

    // --- what the garden and the dress room below it ask ---
    virtual void refreshBtnShowOnLvUp() = 0;      ///< a new level opens some buttons
    virtual void hideAllScrol() = 0;              ///< folds every drawer that is open
    virtual void setHuoDongShow(bool shown) = 0;  ///< the strip of events at the top
    /// The buttons at the bottom make room for the garden's seeds, and come back.
    virtual void hideCBNode() = 0;
    virtual void showCBNode() = 0;

    // --- the newcomer's guide, and what waits for its end ---
    virtual void pointAt(const char* button) = 0;  ///< the hand taps there
    virtual void onGuidCompleteCall() = 0;         ///< it is over, all buttons work
    virtual void showBoxSelectBtn() = 0;           ///< from now on a gift box comes by in the garden
};
