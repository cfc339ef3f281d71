/*
 * Shows one of three offers from a single layout, chosen by offer_. Offer 1 advertises the first
 * purchase gift and leads to the shop's packs, while 2 and 3 sell a small pack right here.
 */
#include "shop/NewAddOpenLiBaoForm.h"

#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "data/SaveKeys.h"
#include "shop/Orders.h"
#include "store/Store.h"
#include "ui/MainForm.h"

using eng::Store;

bool NewAddOpenLiBaoForm::init() {
    constexpr struct {
        const char* node;
        int item;
        const Moment& offered;
    } packs[] = {{"yiyuanNode", purchase::gardenersGift, moment::firstSmallPackOffered},
                 {"sanyuanNode", purchase::stylistsGift, moment::secondSmallPackOffered}};
    const auto firstGiftCame = [] { return Store::getBool(DataSave_XinRenTeHuiState); };
    // Offer 1 is pointless once the gift has come, so it is refused before anything loads.
    if (offer_ < 1 || offer_ > 3 || (offer_ == 1 && firstGiftCame()) || !PackForm::init()) return false;
    node("xinrenNode")->setVisible(offer_ == 1);
    showFirstGift(node("xinrenNode"));
    for (int i = 0; i < 2; ++i) {
        const auto& [name, item, offered] = packs[i];
        // Offers 2 and 3 stand at places 0 and 1 of `packs`; the other node stays hidden and
        // unsold.
        node(name)->setVisible(offer_ == i + 2);
        if (offer_ != i + 2) continue;
        sell(node(name), item);
        report(offered);
    }
    // What follows belongs to the first gift alone.
    if (offer_ > 1) return true;
    Orders::afterGoods(this, [this, firstGiftCame] {
        if (firstGiftCame()) close();  // an earlier order has brought what is promised here
    });
    onClick(node<eng::Widget>("Btn_close", node("xinrenNode")), [this] { dismiss(); });
    onClick("Btn_go", [this] {
        if (MainForm* form = MainForm::current()) form->showShopForm(EUIShopType::packs);
        dismiss();
    });
    return true;
}
