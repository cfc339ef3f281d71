/*
 * Flies one coin or gem to a given point. The node stays hidden from `init` until `playAnim` loads
 * the picture for its kind of money and starts the flight.
 */
#include "hud/AddMoneyAnimNode.h"

#include "action/Action.h"
#include "action/Easing.h"
#include "hud/ControlMenuForm.h"
#include "ui/Layout.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

bool AddMoneyAnimNode::init() {
    setVisible(false);
    return true;
}

void AddMoneyAnimNode::playAnim(Vec2 target) {
    const bool coin = money_ == Money::coins;
    addChild(coin ? Layout::loadPlaying("res/ui/item/AddJbAnim.csb", "addJbAnim", false)
                  : Layout::loadPlaying("res/ui/item/AddZshAnim.csb", "addZshAnim", true));
    setVisible(true);
    // The flight takes half a second and speeds up towards the end. Removal comes last, since the
    // step before it still reads `money_`; without a HUD only the sound plays.
    run(act::sequence(act::ease(act::moveTo(0.5f, target), curve::powerIn(1.6f)), act::call([this] {
                          SoundManage::get().playSound(RES_SOUND_ID::getcoins_common);
                          if (auto* hud = UIManager::find<ControlMenuForm>()) hud->getBtnNode_CT()->shakeIcon(money_);
                      }),
                      act::removeSelf()));
}
