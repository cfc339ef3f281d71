#include "ui/VideoWaitForm.h"

#include "action/Action.h"
#include "basics/TovLayout.h"

using namespace eng;

bool VideoWaitForm::init() {
    if (!Form::init() || !load("form/videoWait.csb")) return false;
    TovLayout::setRelativePos(node("tag_videoWait"), TovAlignment::centre);
    node("tag_videoWait")->run(act::forever(act::rotateBy(2, -360)));
    return true;
}
