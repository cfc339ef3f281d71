/*
 * Shows the one gift pack chosen by number, hides the other two and puts it on sale.
 */
#include "breeding/PeiYuOpenLiBaoForm.h"

#include "data/PurchaseId.h"

bool PeiYuOpenLiBaoForm::init() {
    constexpr struct {
        const char* node;
        int item;
    } packs[] = {
        {"seedNode", purchase::seedBasket}, {"peiyuNode", purchase::breedingKit}, {"dressNode", purchase::botanist}};
    // The range is checked first because pack_ - 1 indexes packs below.
    if (pack_ < 1 || pack_ > 3 || !PackForm::init()) return false;
    const auto& [name, item] = packs[pack_ - 1];
    for (const auto& pack : packs) node(pack.node)->setVisible(pack.item == item);
    sell(node(name), item);
    return true;
}
