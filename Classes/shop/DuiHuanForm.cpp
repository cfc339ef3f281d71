/*
 * Sends a typed code to Orders::exchange and waits for the answer as a notice. Success closes the
 * window; failure shows the reason that came with the notice and empties the field for another
 * try.
 */
#include "shop/DuiHuanForm.h"

#include "data/MessageId.h"
#include "event/Notices.h"
#include "shop/Orders.h"
#include "ui/Tell.h"
#include "ui/Widgets.h"

using namespace eng;

bool DuiHuanForm::init() {
    if (!Form::init() || !load("form/duihuan/duihuan.csb")) return false;
    showTitle(1);
    auto* code = node<TextField>("TextField_ma");
    onClick("Btn_duihuan", [code] {
        if (code->text().empty()) return Tell::inform(msg::noCode);
        Orders::exchange(code->text());
    });
    onClick("Btn_close", [this] { dismiss(); });
    Notices::observe(this, Notice_Exchange_Result_Suc, [this](const std::string&) { dismiss(); });
    Notices::observe(this, Notice_Exchange_Result_Fail, [code](const std::string& why) {
        Tell::toast(why);
        code->setText("");
    });
    open();
    return true;
}
