/*
 * Gives the gems on a tap and hides the button, both now and whenever the window is opened again,
 * by a flag in the save.
 */
#include "daily/LuckyPlantForm.h"

#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "player/Earn.h"
#include "store/Store.h"
#include "ui/Tell.h"

using eng::Store;

bool LuckyPlantForm::init() {
    if (!Form::init() || !load("form/luckyPlant/luckyPlant.csb")) return false;
    onClick("Btn_get", [this] { onBtnGetTouch(); });
    onClick("Btn_close", [this] { dismiss(); });
    node("Btn_get")->setVisible(!Store::getBool(DataSave_LuckyPlantRewardState));
    open();
    return true;
}

void LuckyPlantForm::onBtnGetTouch() {
    constexpr int gems = 100;
    {
        // The flag and the gems are stored as one step, and the message follows after it.
        const Store::Together paidOnce;
        Store::setBool(DataSave_LuckyPlantRewardState, true);
        Earn::gems(gems);
    }
    node("Btn_get")->setVisible(false);
    Tell::money(REWARD_GEMS, gems);
}
