/*
 * Ties each of the two page nodes to its purchase item, and turns pages by showing one node and
 * hiding the other.
 */
#include "shop/ShiYiPurchase2021Form.h"

#include "data/PurchaseId.h"

bool ShiYiPurchase2021Form::init() {
    if (!PackForm::init()) return false;
    sell(node("Node_muguang"), purchase::twilightPack);
    sell(node("Node_lucky"), purchase::luckyStarPack);
    onClick("Btn_NextPage", [this] { showPage(2); });
    onClick("Btn_FrontPage", [this] { showPage(1); });
    return true;
}

void ShiYiPurchase2021Form::showPage(int page) {
    // Any other number leaves the current page standing.
    if (page != 1 && page != 2) return;
    node("Node_muguang")->setVisible(page == 1);
    node("Node_lucky")->setVisible(page == 2);
    Haste::hasTurnedTo(node(page == 1 ? "Node_muguang" : "Node_lucky"));
}
