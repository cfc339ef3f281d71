/*
 * Shows the privacy notice with links to both agreements, and leads the close button and the back
 * key to one closing function.
 */
#include "platform/DrelkYinSiForm.h"

#include "platform/TovSDK.h"

bool DrelkYinSiForm::init() {
    if (!Form::init() || !load("drelk/DrelkYinSi.csb")) return false;
    onClick("Btn_close", [this] { closeDrelkYinSiForm(); });
    onClick("Btn_yonghu", [] { TovSDK::get().showUserProtocolDetail(); });
    onClick("Btn_yinsi", [] { TovSDK::get().showPrivacyPolicyDetail(); });
    return true;
}

void DrelkYinSiForm::closeDrelkYinSiForm() {
    close([this] {
        // Empty if setCloseCall() was not used; calling it then would throw.
        if (agreed_) agreed_();
    });
}

bool DrelkYinSiForm::onKeyBackPressedCall() {
    closeDrelkYinSiForm();
    return true;
}
