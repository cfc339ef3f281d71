/*
 * Lets the player open one of three boxes and pays the gems inside. Each box drops in, idles and
 * rolls its content only on opening; it passes the number to the window, which locks all boxes,
 * books the prize and shows it later.
 */
#include "hud/BoxSelectForm.h"

#include <algorithm>
#include <cstdlib>

#include "data/MessageId.h"
#include "data/RewardData.h"
#include "player/Earn.h"
#include "player/GiftBoxes.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

// --- a box ---

bool BoxSelectItem::init() {
    const std::string file = "res/ui/form/boxSelectItem.csb";
    Node* root = Layout::load(file);
    addChild(root);
    timeline_ = Layout::timeline(file);
    root->run(timeline_);
    gems_ = root->find<Text>("Text_gold");
    box_ = root->find<Widget>("Image_box_1");
    setBoxTouch(true);
    box_->onTouch([this](Widget*, TouchPhase phase) {
        if (phase == TouchPhase::began) SoundManage::get().playSound(RES_SOUND_ID::click_common);
        if (phase == TouchPhase::ended) touched_(showOpenAnim());
    });
    setVisible(false);
    after(delay_, [this] { showChuXianAnim(); });
    return true;
}

void BoxSelectItem::showChuXianAnim() {
    setVisible(true);
    SoundManage::get().playSound(RES_SOUND_ID::summongood_effect);
    timeline_->play("showAnim", false);
    // Named so that `showOpenAnim` can cancel it.
    after(0.5f, "stand", [this] { timeline_->play("standAnim", true); });
}

int BoxSelectItem::showOpenAnim() {
    // A remainder of 0 to 3 plus 2 makes 2 to 5 gems. Each call rolls anew, so the window has to
    // see that the chosen box opens once.
    const int gems = std::rand() % 4 + 2;
    gems_->setText("x" + std::to_string(gems));
    SoundManage::get().playSound(RES_SOUND_ID::opengift);
    // A box opened within half a second of dropping in would otherwise fall back to its idle
    // animation in the middle of opening.
    unschedule("stand");
    timeline_->play("openAnim", false);
    return gems;
}

// --- the window ---

bool BoxSelectForm::init() {
    if (!Form::init() || !load("form/boxSelect.csb")) return false;
    for (int i = 1; i <= 3; ++i) {
        // The boxes drop in one after another, at 0.85, 1.05 and 1.25 seconds.
        auto* box = makeWith<BoxSelectItem>(0.65f + 0.2f * static_cast<float>(i));
        box->setOnBoxTouchCallLinstner([this, box](int gems) { onBoxTouchCall(box, gems); });
        node("Node_reward_" + std::to_string(i))->addChild(box);
        boxes_.push_back(box);
    }
    open(0.6f);
    return true;
}

/// The others show what the player missed.
void BoxSelectForm::onBoxTouchCall(BoxSelectItem* chosen, int gems) {
    for (BoxSelectItem* box : boxes_) {
        // All boxes are locked at once, the chosen one too, so no second tap can pay again.
        box->setBoxTouch(false);
        if (box != chosen) box->after(1, [box] { box->showOpenAnim(); });
    }
    {
        const Store::Together openedOnce;
        GiftBoxes boxes;
        // One won visit is used up, and the count stops at 0.
        boxes.won.set(std::max(0, boxes.won - 1));
        Earn::gems(gems, false);
    }
    // The gems are booked already; this only shows them, a second after the other boxes opened.
    after(2, [this, gems] {
        Rewards::showItem(Player::getRewardIconByType(REWARD_GEMS), Tell::message(msg::gems), gems,
                          [gems] { Hud::fly(REWARD_GEMS, gems); });
        close();
    });
}
