/*
 * Trades pumpkins for the demon pet. The page shows the count and what the button may do; take
 * checks both again, pays, gives the pet and then opens its news.
 */
#include "events/halloween/WS2021GamePetNode.h"

#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "wardrobe/PetGetTipForm.h"

bool WS2021GamePetNode::init() {
    onClick("Btn_get", [this] { take(); });
    return true;
}

void WS2021GamePetNode::refreshShowData() {
    WS2021GamePage::refreshShowData();
    const int pumpkins = events().getWS2021NanGuaGuoShiCount();
    text("lab_nanguacount")->setText(pumpkins);
    // Owning the pet comes first, whatever the number of pumpkins.
    showTake(Player::get().isPetHaveGet(pet::imp) ? taken : pumpkins >= kPumpkins ? ready : notYet);
}

void WS2021GamePetNode::take() {
    const int pumpkins = events().getWS2021NanGuaGuoShiCount();
    if (Player::get().isPetHaveGet(pet::imp)) return;
    if (pumpkins < kPumpkins) return Tell::inform(msg::pumpkinsShort);
    {
        // Payment and pet belong together, and the block closes before anything is shown. Pumpkins
        // beyond the price stay: 63 become 13.
        const eng::Store::Together paidOnce;
        events().setWS2021NanGuaGuoShiCount(pumpkins - kPumpkins);
        events().setWS2021EMoGetState(1);
        Player::get().setPetGetState(pet::imp, true);
    }
    refreshShowData();
    report(moment::halloweenDemon);
    // The window may not open, so its pointer is checked before the call is set.
    if (auto* news = UIFactory::open<PetGetTipForm>(pet::imp))
        news->setSummomCallFunc(whileHere([this] { window_->onKeyBackPressedCall(); }));
}
