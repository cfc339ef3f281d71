/*
 * Takes a purchase through its gates in a fixed order, places the order, then sets up an `Awaited`
 * that ends on success, on failure or after 30 seconds. The request goes out last, once every
 * listener stands, so that even an immediate answer is heard.
 */
#include "shop/Purchase.h"

#include <string>
#include <utility>

#include "data/MessageId.h"
#include "data/PurchaseId.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "scene/Node.h"
#include "shop/Orders.h"
#include "time/Schedule.h"
#include "ui/Awaited.h"
#include "ui/Tell.h"

using namespace eng;

bool Purchase::possible() { return TovSDK::get().canPayEstimate(); }

void Purchase::buy(int purchaseItemId, Node* owner, std::function<void()> paid, std::function<void()> failed) {
    if (!possible()) return Tell::inform(msg::cannotPay);
    if (Orders::purchaseRunning() || TovSDK::get().showShiMingCanNotPay_drelk(purchaseItemId)) return;
    // An id below 1 stops the sale here, before an order exists.
    if (purchaseItemId == purchase::luckyWardrobe && Player::get().getShopLiBaoSuitRandId1() < 1)
        return Tell::inform(msg::nothingNewInPack);
    if (!Orders::place(purchaseItemId)) return;

    constexpr float longest = 30;
    Awaited* end = Awaited::create(longest, owner->whileHere(std::move(paid)), owner->whileHere(std::move(failed)));
    Schedule::after(end, "give up", longest, Orders::stopWaiting);
    Notices::observe(end, Notice_Buy_Result_Suc, [end, own = std::to_string(purchaseItemId)](const std::string& id) {
        if (id == own) end->end(true);  // others are orders of earlier purchases
    });
    Notices::observe(end, Notice_Buy_Result_Fail, [end](const std::string&) {
        Tell::inform(msg::purchaseFailed);
        end->end(false);
    });
    // A refusal names no item: from now on it is about this one.
    static Weak<Awaited> latest;
    // The wait before this one stops hearing failures, or one refusal would tell the player twice.
    // It still hears success, since that notice carries the item's id.
    if (const Weak<Awaited> before = std::exchange(latest, end)) Notices::ignore(before.get(), Notice_Buy_Result_Fail);
    Orders::purchaseItem(purchaseItemId);
}
