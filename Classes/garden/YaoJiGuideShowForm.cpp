/*
 * Loads a fixed page whose one bound button dismisses it.
 */
#include "garden/YaoJiGuideShowForm.h"

bool YaoJiGuideShowForm::init() {
    if (!Form::init() || !load("form/YaoJiInfoShow.csb")) return false;
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}
