/*
 * Shows the age notice until its close button or the back key ends it.
 */
#include "app/AgeTipForm.h"

bool AgeTipForm::init() {
    if (!Form::init() || !load("drelk/ageTip.csb")) return false;
    onClick("Btn_close", [this] { close(); });
    return true;
}

bool AgeTipForm::onKeyBackPressedCall() {
    close();
    return true;
}
