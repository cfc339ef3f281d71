#include "garden/YaoJiGuideShowForm.h"

#include "SoundManage.h"
#include "ui/Announcer.h"

bool YaoJiGuideShowForm::init() {
    if (!Form::init() || !load("form/YaoJiInfoShow.csb")) return false;
    onClick("Btn_close", [this] { close(Announcer::next); });
    open();
    SoundManage::get().playSound(RES_SOUND_ID::popup_common);
    return true;
}

bool YaoJiGuideShowForm::onKeyBackPressedCall() {
    close(Announcer::next);
    return true;
}
