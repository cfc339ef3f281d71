/*
 * Sells blind boxes and plays the door that opens on them. A purchase comes back as a notice;
 * openDoor() then takes the batch, puts it in behindDoor_ and starts the animation, in which
 * popOut() shows the boxes and showPrizes() the results. behindDoor_ ties these together: while it
 * holds something a run is under way, and whoever empties it first, the animation or dismiss(),
 * shows the prizes.
 */
#include "events/christmas/SD2021MangHeForm.h"

#include <utility>

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "data/SaveKeys.h"
#include "event/Notices.h"
#include "player/PlayerNotices.h"
#include "shop/Orders.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "ui/Layout.h"
#include "ui/RulesForm.h"
#include "ui/UIFactory.h"
#include "ui/UIMask.h"

using namespace eng;

static std::string boxName(int box) { return "Node_rewardSpinNode_" + std::to_string(box); }

bool SD2021MangHeForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/manghe.csb")) return false;
    Timeline* lamps = Layout::timeline("res/ui/huodong/shengdan2021/manghe.csb");
    root()->run(lamps);
    lamps->play("dengAnim", true);
    // Read once, before the door first moves, so that a door caught halfway is never taken for its
    // resting place.
    doorHome_ = node("men")->position();
    // The skeletons are made once here; popOut() finds each as the first child of its node, so
    // nothing may be put in front of it.
    for (int box = 1; box <= 3; ++box)
        node(boxName(box))
            ->addChild(Skeleton::create("res/spine/manghe/manghe.json", "res/spine/manghe/manghe.atlas", 0.6f));
    sell("Btn_Buy_Dan", purchase::blindBox);
    sell("Btn_Buy_San", purchase::threeBlindBoxes);
    // Also for boxes that were asked for here before and are paid only now. When the store's check of old orders brings
    // them, their prizes are on the screen already.
    observe(Notice_Buy_Result_Suc, [this](const std::string& id) {
        if (id == std::to_string(purchase::blindBox) || id == std::to_string(purchase::threeBlindBoxes)) openDoor();
    });
    for (const char* button : {"Btn_JiangChi", "Btn_duihuan"}) onClick(button, [this] { showExchange(); });
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::SD2021MangHeInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    RulesForm::showOnce(haveShowInfo_sd2021mangheshop, WINDOW_ID::SD2021MangHeInfoForm);
    open();
    report(moment::blindBoxesOpened);
    return true;
}

void SD2021MangHeForm::sell(const char* name, int purchaseItemId) {
    auto* button = node<Button>(name);
    PriceButton::show(button, purchaseItemId);
    // The price swells and shrinks without end, one second each way.
    if (Edition::isStore())
        node("Text_money", button)->run(act::forever(act::sequence(act::scaleTo(1, 1.05f), act::scaleTo(1, 0.95f))));
    onClick(button, [this, purchaseItemId] { Purchase::buy(purchaseItemId, this, {}); });
}

/// The prizes are the player's already. More boxes may come while it opens: it does so once.
void SD2021MangHeForm::openDoor() {
    constexpr float up = 150, slide = 0.8f;
    BlindBox::Batch boxes = BlindBox::take();
    if (boxes.prizes.empty()) return;
    behindDoor_.push_back(std::move(boxes));
    // A batch that comes while another waits joins it in the list, and the run that is under way
    // shows both.
    if (behindDoor_.size() > 1) return;
    UIMask* mask = UIMask::create();
    addChild(mask, 1000);
    node("tag_manghe")->setVisible(true);
    Node* door = node("men");
    // The list is empty again after 1.8 seconds, but the door needs 2.6 to close. A batch that
    // comes in between starts a new run, so the old slide is stopped and the door put back first.
    door->stopActions();
    door->setPosition(doorHome_);
    door->run(act::sequence(act::moveTo(slide, doorHome_ + Vec2(0, up)), act::call([this] { popOut(); }), act::delay(1),
                            act::moveTo(slide, doorHome_)));
    // Runs beside the door's own sequence. The door is up at 0.8 seconds and the boxes pop out; at
    // 1.8 it starts down and the prizes come up; at 2.6 it is closed, and at 2.8 the boxes are
    // hidden and the mask goes.
    run(act::sequence(act::delay(slide + 1), act::call([this] { showPrizes(); }), act::delay(1),
                      act::call([this, mask] {
                          node("Node_rewardAnim")->setVisible(false);
                          mask->removeFromParent();
                      })));
}

void SD2021MangHeForm::popOut() {
    if (behindDoor_.empty()) return;  // she is leaving
    // The first batch alone decides how many boxes are seen; later ones add their prizes but no
    // boxes. A single box stands lower, at -30 instead of 100.
    const std::size_t count = behindDoor_.front().prizes.size();
    node("tag_manghe")->setVisible(false);
    node(boxName(1))->setPosition(0, count == 1 ? -30 : 100);
    for (int box = 1; box <= 3; ++box) {
        node(boxName(box))->setVisible(box <= static_cast<int>(count));
        auto* skeleton = static_cast<Skeleton*>(node(boxName(box))->children().front().get());
        skeleton->play("tanchu", false);
        skeleton->queue("xunhuan", true);
    }
    node("Node_rewardAnim")->setVisible(true);
}

void SD2021MangHeForm::showPrizes() {
    // The list is emptied before the first result is shown, so a second call finds nothing to show
    // twice, and a batch that arrives meanwhile starts its own run.
    for (BlindBox::Batch& boxes : std::exchange(behindDoor_, {})) BlindBox::show(std::move(boxes));
}

void SD2021MangHeForm::dismiss() {
    PopupForm::dismiss();
    showPrizes();                       // she doesn't wait for the door
    Notices::post(Notice_Gold_Change);  // for prizes that nobody waited to see
}

/// This window waits out of sight.
void SD2021MangHeForm::showExchange() {
    Form* exchange = UIFactory::open(WINDOW_ID::SD2021MangHeDuiHuanForm);
    // When the exchange doesn't open, this window must stay visible, since it is the close call of
    // the other one that brings it back.
    if (!exchange) return;
    setVisible(false);
    exchange->setCloseCall(whileHere([this] { setVisible(true); }));
}
