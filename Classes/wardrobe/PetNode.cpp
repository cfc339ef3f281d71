/*
 * Shows the player's selected pet and keeps it busy: it stands, walks off to the left and returns,
 * in a loop of actions on the holder node. `init` only prepares the layout; `refreshPet` must
 * follow for a pet to appear, and again when the selection changes. A touch shows the talk bubble
 * for as long as the finger is down.
 */
#include "wardrobe/PetNode.h"

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "basics/TovUtils.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "ui/Layout.h"
#include "ui/Widgets.h"

using namespace eng;

bool PetNode::init() {
    if (!Node::init()) return false;
    Node* root = Layout::load("res/ui/item/PetNode.csb");
    addChild(root);
    touch_ = root->find<Widget>("Btn_petTouch");
    holder_ = root->descendant("Node_Pet");
    bubble_ = root->descendant("Node_talk");
    words_ = root->find<Text>("Text_talk");

    home_ = holder_->position();
    touch_->onTouch([this](Widget*, TouchPhase phase) {
        if (phase == TouchPhase::began) showPetTalk();
        if (phase == TouchPhase::ended || phase == TouchPhase::cancelled) hidePetTalk();
    });
    touch_->setEnabled(false);
    hidePetTalk();
    return true;
}

void PetNode::refreshPet() {
    // The running walk must stop before the skeleton is removed, because its callbacks use `pet_`
    // and `row_`.
    holder_->stopActions();
    // A walk cut short may have left the holder mirrored and away from home.
    holder_->setScaleX(1);
    holder_->setPosition(home_);
    touch_->setEnabled(false);
    hidePetTalk();
    if (pet_) pet_->removeFromParent();
    pet_ = nullptr;

    row_ = Player::get().getPetDataList().getPetDataByID(Player::get().getSelectedPetId());
    // Without a row the place stays empty and the button off.
    if (!row_) return;
    pet_ = Skeleton::create(row_->petPath2, row_->petPath1, row_->scale);
    pet_->setPosition(row_->getPetPos());
    holder_->addChild(pet_);
    pet_->play(row_->petActiveAnim1, false);
    pet_->queue(row_->petNormalAnim, true);
    startPetAnim();
}

// Stands, walks away, turns round, comes back, and begins again.
void PetNode::startPetAnim() {
    touch_->setEnabled(true);
    const auto wait = static_cast<float>(tov::TovUtils::idleChance(10));
    // One round lasts 8 + 3 + 3 seconds plus `wait`, which is drawn anew for each. The button is
    // off for the 6 seconds of walking, and a bubble still open is hidden as they begin.
    holder_->run(act::sequence(act::delay(8), act::call([this] {
                                   pet_->play(row_->petActiveAnim2, true);
                                   touch_->setEnabled(false);
                                   hidePetTalk();
                               }),
                               act::moveTo(3, home_ - Vec2{400, 0}), act::call([this] { holder_->setScaleX(-1); }),
                               act::moveTo(3, home_), act::call([this] {
                                   holder_->setScaleX(1);
                                   pet_->play(row_->petNormalAnim, true);
                                   touch_->setEnabled(true);
                               }),
                               act::delay(wait), act::call([this] { startPetAnim(); })));
}

void PetNode::showPetTalk() {
    if (!row_) return;
    words_->setText(row_->petTalk.text());
    bubble_->setVisible(true);
}

void PetNode::hidePetTalk() { bubble_->setVisible(false); }
