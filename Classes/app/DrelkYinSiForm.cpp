/*
 * Wires the notice's buttons, two of which open the SDK's detail pages; the back key closes it
 * just as `Btn_close` does.
 */
#include "app/DrelkYinSiForm.h"

#include "platform/TovSDK.h"

bool DrelkYinSiForm::init() {
    if (!Form::init() || !load("drelk/DrelkYinSi.csb")) return false;
    onClick("Btn_close", [this] { close(); });
    onClick("Btn_yonghu", [] { TovSDK::get().showUserProtocolDetail(); });
    onClick("Btn_yinsi", [] { TovSDK::get().showPrivacyPolicyDetail(); });
    return true;
}

bool DrelkYinSiForm::onKeyBackPressedCall() {
    close();
    return true;
}
