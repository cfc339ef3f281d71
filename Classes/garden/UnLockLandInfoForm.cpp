/*
 * Shows a locked plot's terms and sells it. `init` looks up the plot and fills the window; `onUse`
 * checks the title first and the money second, and changes the plot's record only as part of the
 * payment. After a refusal the player is told why and the window goes.
 */
#include "garden/UnLockLandInfoForm.h"

#include "basics/Figures.h"
#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/RewardData.h"
#include "player/Player.h"
#include "ui/MainForm.h"
#include "ui/Spend.h"
#include "ui/Tell.h"

// How the table counts money here; everywhere else coins are 1.
using enum LandData::Unlock;

// Everything but `forCoins` comes out as gems, so callers first make sure that the plot is sold
// for one of the two.
static int moneyFor(const LandData& land) { return land.unlocktype == forCoins ? REWARD_COINS : REWARD_GEMS; }

bool UnLockLandInfoForm::init() {
    land_ = Player::get().getLandDataList().getLandDataByID(plot_);
    // An unknown plot opens no window; from here on `land_` is never null.
    if (!land_ || !Form::init() || !load("land/UnlockLandInfo.csb")) return false;
    text("lab_name")->setText(land_->getLandName());
    text("lab_info")->setText(land_->getLandInfo());
    image("icon_chenghao")->setPicture(Player::getCHPicByCH(land_->unlockfame));
    text("lab_chenghao")->setText(Tell::message(msg::titleName(land_->unlockfame)));
    node("lab_chenghaoUnlockLv")->setVisible(false);
    if (land_->unlocktype == forCoins || land_->unlocktype == forGems) {
        image("tag_money")->setPicture(Player::getRewardIconByType(moneyFor(*land_)));
        text("Text_money")->setText(land_->unlocknumber);
    }
    onClick("Btn_use", [this] { onUse(); });
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}

void UnLockLandInfoForm::onUse() {
    Player& player = Player::get();
    if (player.getPlayerCH() < land_->unlockfame) {
        const int level = player.getLevelDataList().getFameUnlockLv(land_->unlockfame);
        Tell::inform(withFigures(Tell::message(msg::plotTitleTooLow), {{"level", level}}));
        Tell::toast(msg::plotStaysLocked);
        return dismiss();
    }
    // A plot with another kind of condition has no price, so the button does nothing and the
    // window stays.
    if (land_->unlocktype != forCoins && land_->unlocktype != forGems) return;
    // Handed to `Spend` so that payment and record go together; an `UnlockPraNum` of 0 stands for
    // an unlocked plot.
    const auto unlock = [&] {
        LandPlantInfoStruct record = player.getLandPlantInfo(plot_);
        record.UnlockPraNum = 0;
        player.setLandPlantInfo(plot_, record);
    };
    if (!Spend::quietly(moneyFor(*land_), land_->unlocknumber, unlock)) {
        const bool coins = land_->unlocktype == forCoins;
        // The question may be answered after this window is gone, so it holds only the kind of
        // money.
        Tell::ask(coins ? msg::plotCoinsShort : msg::plotGemsShort, [coins] {
            if (MainForm* form = MainForm::current())
                form->showShopForm(coins ? EUIShopType::coins : EUIShopType::gems);
        });
        Tell::toast(msg::plotStaysLocked);
        return dismiss();
    }
    // Plot 1005 is reported as 5.
    report(moment::plotUnlocked, plot_ - 1000);
    // Called after the record is saved, so the caller can read the plot's new state.
    if (unlocked_) unlocked_();
    dismiss();
}
