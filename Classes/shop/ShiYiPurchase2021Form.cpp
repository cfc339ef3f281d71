#include "shop/ShiYiPurchase2021Form.h"

bool ShiYiPurchase2021Form::init() {
    if (!PackForm::init()) return false;
    sell(node("Node_muguang"), 1028);
    sell(node("Node_lucky"), 1029);
    onClick("Btn_NextPage", [this] { showPage(2); });
    onClick("Btn_FrontPage", [this] { showPage(1); });
    return true;
}

void ShiYiPurchase2021Form::showPage(int page) {
    if (page != 1 && page != 2) return;
    node("Node_muguang")->setVisible(page == 1);
    node("Node_lucky")->setVisible(page == 2);
}
