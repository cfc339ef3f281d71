/*
 * A flower that flies off the middle, spins, and reports its points when it is pressed. It is done
 * when hit or at the end of its flight, but then only hides: the game's list still points at it,
 * so it leaves the scene after onGameEndCall. A done flower goes in that call, one in flight
 * shortly after its flight ends.
 */
#include "events/summer/XRJ2021_MiniGame_FlowerItem.h"

#include "action/Action.h"
#include "basics/TovUtils.h"
#include "ui/Form.h"
#include "ui/Layout.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

XRJ2021_MiniGame_FlowerItem* XRJ2021_MiniGame_FlowerItem::create(bool red, int angle, Hit hit) {
    return make<XRJ2021_MiniGame_FlowerItem>(red, angle, std::move(hit));
}

bool XRJ2021_MiniGame_FlowerItem::init(bool red, int angle, Hit hit) {
    if (!Node::init()) return false;
    hit_ = std::move(hit);
    points_ = red ? -2 : 1;
    Node* layout = Layout::load("res/ui/huodong/XRJ2021/XRJ2021_minigame_flower.csb");
    addChild(layout);
    for (const char* name : {"lab_jifen_blue", "lab_jifen_red"}) layout->find<Node>(name)->setVisible(false);
    layout->find<Node>("Node_blue")->setVisible(!red);
    layout->find<Node>("Node_red")->setVisible(red);
    label_ = layout->find<Node>(red ? "lab_jifen_red" : "lab_jifen_blue");

    picture_ = layout->find<Widget>(red ? "icon_red" : "icon_blue");
    // The parent is turned and the picture moves along the parent's x axis, so the angle sets the
    // direction of flight, and the picture's own spin doesn't bend it.
    picture_->parent()->setRotation(static_cast<float>(angle));
    picture_->onTouch([this](Widget*, TouchPhase phase) {
        if (phase == TouchPhase::began) onFlowerClicked();
    });
    const int speed = tov::TovUtils::idleChance(5) + 1;
    picture_->run(act::forever(act::rotateBy(0.1f, static_cast<float>(tov::TovUtils::idleChance(2) ? speed : -speed))));
    return true;
}

void XRJ2021_MiniGame_FlowerItem::startRun() {
    picture_->run(act::sequence(act::moveBy(4, {330, 0}), act::call([this] { onFlightEnd(); })));
}

void XRJ2021_MiniGame_FlowerItem::onFlightEnd() {
    setVisible(false);
    picture_->stopActions();
    done_ = true;
    if (gameEnded_) run(act::sequence(act::delay(0.2f), act::removeSelf()));
}

void XRJ2021_MiniGame_FlowerItem::onGameEndCall() {
    gameEnded_ = true;
    if (done_) removeFromParent();
}

void XRJ2021_MiniGame_FlowerItem::onFlowerClicked() {
    // Flowers still in flight after the end of the game score nothing.
    if (gameEnded_ || done_) return;
    SoundManage::get().playSound(RES_SOUND_ID::click_common);
    done_ = true;
    // Stops the flight along with the spin, so onFlightEnd doesn't follow a hit.
    picture_->stopActions();
    // Goes from the picture's parent to the label's by way of world coordinates, and before hit_
    // takes the label away.
    label_->setPosition(label_->parent()->toNode(picture_->parent()->toWorld(picture_->position())));
    setVisible(false);
    hit_(label_, points_);
}
