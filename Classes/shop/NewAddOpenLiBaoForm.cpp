#include "shop/NewAddOpenLiBaoForm.h"

#include "data/ReportId.h"
#include "platform/TovSDK.h"
#include "ui/MainForm.h"

bool NewAddOpenLiBaoForm::init() {
    constexpr struct {
        const char* node;
        int item, report;
    } packs[] = {{"yiyuanNode", 1011, adjust::firstSmallPackOffered},
                 {"sanyuanNode", 1012, adjust::secondSmallPackOffered}};
    if (offer_ < 1 || offer_ > 3 || !PackForm::init()) return false;
    node("xinrenNode")->setVisible(offer_ == 1);
    for (int i = 0; i < 2; ++i) {
        const auto& [name, item, report] = packs[i];
        node(name)->setVisible(offer_ == i + 2);
        if (offer_ != i + 2) continue;
        sell(node(name), item);
        TovSDK::get().StatisticsCustomEventADJust(report);
    }
    if (offer_ > 1) return true;
    onClick(node<eng::Widget>("Btn_close", node("xinrenNode")), [this] { dismiss(); });
    onClick("Btn_go", [this] {
        if (MainForm* form = MainForm::current()) form->showShopForm(EUIShopType::packs);
        dismiss();
    });
    return true;
}
