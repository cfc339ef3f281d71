/*
 * Builds the window with its four tabs and shows the points. The pages reach back into it: after
 * points were won its refreshData is called, and a running game locks the tabs and the close
 * button through setTypeAndCloseBtnTouchEnable.
 */
#include "events/summer/XRJ2021_MiniGameForm.h"

#include "events/summer/XRJ2021_MiniGameDaBaNode.h"
#include "events/summer/XRJ2021_MiniGameJinYuNode.h"
#include "events/summer/XRJ2021_MiniGamePokerNode.h"
#include "events/summer/XRJ2021_MiniGameShopNode.h"
#include "player/EventCenterMgr.h"

using namespace eng;

bool XRJ2021_MiniGameForm::init() {
    if (!Form::init() || !load("huodong/XRJ2021/XRJ2021_minigame.csb")) return false;
    tabs_.add<XRJ2021_MiniGameShopNode>("Btn_shop");
    tabs_.add<XRJ2021_MiniGameJinYuNode>("Btn_jinyu");
    tabs_.add<XRJ2021_MiniGameDaBaNode>("Btn_daba");
    tabs_.add<XRJ2021_MiniGamePokerNode>("Btn_poker");
    tabs_.turnTo(firstTab_);
    onClick("Btn_close", [this] { dismiss(); });
    refreshData();
    open();
    return true;
}

void XRJ2021_MiniGameForm::refreshData() { text("jifen_count")->setText(events().getXRJ2021MiniGameJiFenNum()); }

void XRJ2021_MiniGameForm::setTypeAndCloseBtnTouchEnable(bool enabled) {
    // The button of a tab added in init belongs in this list too, or it could be pressed in
    // mid-game.
    for (const char* button : {"Btn_shop", "Btn_jinyu", "Btn_daba", "Btn_poker", "Btn_close"})
        node<Widget>(button)->setTouchEnabled(enabled);
}
