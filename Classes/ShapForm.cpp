/*
 * Shows the opening picture, exchanged for a channel's own where there is one, and changes to the
 * home scene after 3.5 seconds.
 */
#include "ShapForm.h"

#include "HomeForm.h"
#include "SceneManager.h"
#include "TovLayout.h"
#include "action/Action.h"
#include "data/Edition.h"
#include "platform/TovSDK.h"

using namespace eng;

// Null where the layout's own picture stays.
static const char* channelName() {
    switch (Edition::versionType) {
        case 2:
        case 3: return "qv";
        case 4: return "zk";
        case 5: return "jr";
        default: return nullptr;
    }
}

bool ShapForm::init() {
    if (!Form::init() || !load("home/ShapForm.csb")) return false;
    ImageView* picture = image("Image_shap");
    TovLayout::setRelativePos(picture, TovAlignment::centre);
    // Version type 4 gives ShapImage_zk_2.jpg when isHuaWeiChannel() is true and
    // ShapImage_zk_1.jpg otherwise.
    if (const char* channel = channelName())
        picture->setPicture(std::string("res/pic/shap/ShapImage_") + channel +
                            (TovSDK::get().isHuaWeiChannel() ? "_2.jpg" : "_1.jpg"));
    // Runs while the picture is already up and well before the change of scene.
    after(0.1f, HomeForm::drawAhead);
    run(act::sequence(act::delay(3.5f), act::call([] { SceneManager::get().onStatusChanged(ESceneID::home); })));
    return true;
}
