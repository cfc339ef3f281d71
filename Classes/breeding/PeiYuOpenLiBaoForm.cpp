#include "breeding/PeiYuOpenLiBaoForm.h"

bool PeiYuOpenLiBaoForm::init() {
    constexpr const char* packs[] = {"seedNode", "peiyuNode", "dressNode"};
    if (pack_ < 1 || pack_ > 3 || !PackForm::init()) return false;
    for (const char* name : packs) node(name)->setVisible(name == packs[pack_ - 1]);
    constexpr int beforeFirstItem = 1020;
    sell(node(packs[pack_ - 1]), beforeFirstItem + pack_);
    return true;
}
