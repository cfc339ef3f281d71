/*
 * Fills one layout in three ways by `kind_`. When the player agrees, the form closes and hands
 * over to the platform: to the settings for `onlyInSettings`, otherwise to the permission call,
 * which is told the kind.
 */
#include "hud/PermissionTipForm.h"

#include "data/MessageId.h"
#include "platform/TovSDK.h"
#include "ui/Tell.h"

bool PermissionTipForm::init() {
    if (!Form::init() || !load("form/PermissionTip.csb")) return false;
    const bool first = kind_ == neverAsked;
    const int info = first ? msg::savePhotosInfo : kind_ == refused ? msg::noAccessInfo : msg::noAccessForGood;
    text("Text_title")->setText(Tell::message(first ? msg::savePhotosTitle : msg::noAccessTitle));
    text("Text_content")->setText(Tell::message(info));
    node<eng::Button>("Btn_1")->setTitle(Tell::message(first ? msg::savePhotosGoOn : msg::noAccessNotNow));
    node<eng::Button>("Btn_2")->setTitle(
        Tell::message(kind_ == refused ? msg::noAccessAskAgain : msg::noAccessSettings));

    const auto ask = [this] {
        // The kind is copied into the call, so it doesn't have to reach back into a form that is
        // closing.
        close([kind = kind_] {
            if (kind == onlyInSettings)
                TovSDK::get().callCameraPermissionSet();
            else
                TovSDK::get().callCameraPermission(kind);
        });
    };
    if (first) {
        // `Btn_1` goes on here, while in the other two kinds it declines and `Btn_2` asks. As the
        // only button it moves to x 0.
        onClick("Btn_1", ask)->setX(0);
        node("Btn_2")->setVisible(false);
    } else {
        onClick("Btn_1", [this] { dismiss(); });
        onClick("Btn_2", ask);
    }
    open();
    return true;
}
