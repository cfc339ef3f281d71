/*
 * Lets the player pick one to five stars and splits on the choice: four or five go to the store's
 * page and close the form, fewer show thanks in place. Both ways mark the prompt as answered.
 */
#include "daily/WuXingForm.h"

#include "data/Edition.h"
#include "platform/TovSDK.h"
#include "player/Player.h"

static constexpr int kStars = 5;

bool WuXingForm::init() {
    if (!Form::init() || !load("form/wuxing/wuxing.csb")) return false;
    for (int star = 1; star <= kStars; ++star)
        onClick(node<eng::Widget>("star_gray_" + std::to_string(star)), [this, star] { setStars(star); }, 0.2f);
    // One star is set from the start, so submitting without a choice counts as one.
    setStars(1);
    onClick("Btn_tijiao", [this] { onBtnClicked(); });
    onClick("Btn_close", [this] { dismiss(); });
    node("Node_Thank")->setVisible(false);
    open();
    after(0.5f, [this] { widgetRunPiaoFuAnim(content(), 15, 6); });
    return true;
}

void WuXingForm::setStars(int stars) {
    stars_ = stars;
    for (int star = 1; star <= kStars; ++star)
        node("star_light", node("star_gray_" + std::to_string(star)))->setVisible(star <= stars);
}

// Who comes back from the store's page is thanked by the HUD, unless the prompt counts as answered before. One edition
// has no such report.
void WuXingForm::onBtnClicked() {
    if (stars_ > 3) {
        TovSDK::get().gotoShopMarket();
        // The answer is recorded only after this delay, so the prompt still counts as open when
        // the store's page is requested.
        return after(0.8f, [this] {
            if (Edition::versionType == Edition::kDrelkIos) TovSDK::get().onGoToShopMarketReslut();
            Player::get().setWuXingDone();
            dismiss();
        });
    }
    Player::get().setWuXingDone();
    node("Node_Rate")->setVisible(false);
    node("Node_Thank")->setVisible(true);
}
