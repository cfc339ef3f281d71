/*
 * Leads a new player through two stretches; the constructor picks one by whether the profile
 * already names a guide garment. Each text hands the next step to its tap callback, which also
 * reports the progress through `onGuideStep`. The bar is locked from the constructor until
 * `completeGuideCall`, while the garment's icon is unlocked when it is to be tapped and again at
 * the end.
 */
#include "wardrobe/DressGuide.h"

#include <utility>

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/GuideDialogForm.h"
#include "ui/Hud.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "wardrobe/DressBar.h"
#include "wardrobe/DressForm.h"
#include "wardrobe/DressListItem.h"

using eng::Store;

DressGuide::DressGuide(DressForm* room, DressBar* bar) : room_(room), bar_(bar) {
    bar_->setTouchEnabled(false);
    // An id above 0 starts the dressing half. With 0 the welcome comes after a second, and its tap
    // sends the player to the garden button.
    if (Player::get().getYinDaoDressId() > 0)
        beginDressing();
    else
        room_->after(1, [this] {
            GuideDialogForm::say(msg::guideWelcome, [this] {
                gotoLandGuidePosShow();
                Player::get().onGuideStep(GuideStep::welcomed);
            });
        });
}

void DressGuide::beginDressing() {
    if (!firstDress()) return;
    // The icon stays locked until the bubble is tapped, so the garment cannot go on before the
    // player was told how.
    firstDress()->setIconTouchEnable(false);
    room_->after(1, [this] {
        const Player& player = Player::get();
        if (player.getDressHaveBeUsed(player.getYinDaoDressId())) return showShopInfoGuide();  // killed during the tour
        GuideDialogForm::say(msg::guidePutOn, [this] {
            firstDress()->setIconTouchEnable(true);
            firstDress()->showGuideHand();
            Player::get().onGuideStep(GuideStep::puttingOnTold);
        });
    });
}

void DressGuide::dressed() {
    firstDress()->setIconTouchEnable(false);  // a second tap would open its suit
    room_->after(GuideDialogForm::ADMIRING, [this] { showShopInfoGuide(); });
}

DressListItem* DressGuide::firstDress() const { return bar_->cellOf(Player::get().getYinDaoDressId()); }

/// The HUD may come a little later.
void DressGuide::gotoLandGuidePosShow() {
    // Without a HUD this asks again every half second until there is one.
    if (Hud* hud = Hud::current())
        hud->pointAt("Btn_land");
    else
        room_->after(0.5f, [this] { gotoLandGuidePosShow(); });
}

// --- one bubble, three texts ---

static void sayNext(GuideDialogForm* bubble, int message, std::function<void()> then) {
    bubble->setContentStr(Tell::message(message));
    bubble->setBgClickLisner(std::move(then));
    bubble->after(1, [bubble] { bubble->setTouchLayerTouchEnable(true); });
}

void DressGuide::showShopInfoGuide() {
    GuideDialogForm* bubble = GuideDialogForm::say(msg::tourShop);
    // One bubble carries all three texts, so a tap must not remove it yet; `showCollecInfoGuide`
    // turns removal on before the last text.
    bubble->setTouchBgShouldRemove(false);
    bubble->setBgClickLisner([this, bubble] {
        showRenWuInfoGuide(bubble);
        Player::get().onGuideStep(GuideStep::shopTold);
    });
}

void DressGuide::showRenWuInfoGuide(GuideDialogForm* bubble) {
    sayNext(bubble, msg::tourTasks, [this, bubble] {
        showCollecInfoGuide(bubble);
        Player::get().onGuideStep(GuideStep::tasksTold);
    });
}

void DressGuide::showCollecInfoGuide(GuideDialogForm* bubble) {
    bubble->setTouchBgShouldRemove(true);
    sayNext(bubble, msg::tourBook, [this] {
        showPresent();
        Player::get().onGuideStep(GuideStep::bookTold);
    });
}

void DressGuide::showPresent() {
    const Store::Together once;
    Store::setInt(DataSave_XinShouYinDaoDress, 0);
    Rewards::showBought(
        {{REWARD_COINS, {100}}, {REWARD_GEMS, {20}}}, [this] { completeGuideCall(); }, msg::tourPresent);
}

void DressGuide::completeGuideCall() {
    // This comes before the id is set to 0, because `firstDress` looks the cell up by that id.
    firstDress()->setIconTouchEnable(true);
    Player::get().setYinDaoRunning(false);
    Player::get().setYinDaoDressId(0);
    bar_->setTouchEnabled(true);
    if (Hud* hud = Hud::current()) {
        hud->showBoxSelectBtn();
        hud->onGuidCompleteCall();
    }
    report(moment::tourDone);
    room_->greet();
}
