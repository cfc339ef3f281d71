/*
 * Loads the waiting window and turns its `tag_videoWait` node once every two seconds, without end.
 */
#include "ui/VideoWaitForm.h"

#include "action/Action.h"

using namespace eng;

bool VideoWaitForm::init() {
    if (!Form::init() || !load("form/videoWait.csb")) return false;
    node("tag_videoWait")->run(act::forever(act::rotateBy(2, -360)));
    return true;
}
