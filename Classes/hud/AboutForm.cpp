/*
 * Offers contact by phone or group; each button reads its number or key from the layout's text
 * when tapped.
 */
#include "hud/AboutForm.h"

#include "data/MessageId.h"
#include "platform/TovSDK.h"
#include "ui/Tell.h"

bool AboutForm::init() {
    if (!Form::init() || !load("form/about/about.csb")) return false;
    showTitle(1);
    TovSDK& sdk = TovSDK::get();
    onClick("Btn_phone", [this] { TovSDK::get().callPhone(text("Text_phone")->text()); });
    const bool group = !sdk.isVivoChannel() && sdk.canShowqqgroup();
    onClick("Btn_qun", [this] { TovSDK::get().joinQQGroup(text("Text_qun")->text()); })->setVisible(group);
    // Without the group button the phone button moves to height -5.
    if (!group) node("Btn_phone")->setY(-5);
    observe(Notice_QQCALL_FAIL, [](const std::string&) { Tell::toast(msg::contactFailed); });
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}
