/*
 * Shows a start picture, draws the home screen's pictures ahead behind it, then asks
 * `SceneManager` for home.
 */
#include "app/ShapForm.h"

#include "action/Action.h"
#include "app/HomeForm.h"
#include "basics/TovLayout.h"
#include "data/Edition.h"
#include "platform/TovSDK.h"
#include "ui/frame/SceneManager.h"

using namespace eng;

std::string ShapForm::picture() {
    if (!Edition::isChannel()) return "";
    return std::string("res/pic/shap/ShapImage_") + Edition::channelArt() +
           (TovSDK::get().isHuaWeiChannel() ? "_2.jpg" : "_1.jpg");
}

bool ShapForm::init() {
    if (!Form::init() || !load("home/ShapForm.csb")) return false;
    ImageView* view = image("Image_shap");
    TovLayout::setRelativePos(view, TovAlignment::centre);
    // An empty name leaves the layout's own picture in place.
    if (const std::string channel = picture(); !channel.empty()) TovLayout::fillScreen(view, channel);
    // Early in the 3.5 s wait, so the work is hidden behind the picture.
    after(0.1f, HomeForm::drawAhead);
    run(act::sequence(act::delay(3.5f), act::call([] { SceneManager::get().onStatusChanged(ESceneID::home); })));
    return true;
}
