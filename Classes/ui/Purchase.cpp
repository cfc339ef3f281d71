/*
 * Checks whether a purchase may start, then sends it to the SDK and lets an Awaited turn the
 * result notice into one of the caller's two functions.
 */
#include "ui/Purchase.h"

#include <string>
#include <utility>

#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "ui/Awaited.h"
#include "ui/Tell.h"

using eng::Notices;

bool Purchase::possible() { return TovSDK::get().canPayEstimate(); }

void Purchase::buy(int purchaseItemId, eng::Node* owner, std::function<void()> paid, std::function<void()> failed) {
    constexpr int suitPack = 1009;
    TovSDK& sdk = TovSDK::get();
    if (!possible()) return Tell::inform(101110);
    if (purchaseItemId == suitPack && Player::get().getShopLiBaoSuitRandId1() < 1) return Tell::inform(101053);
    // Neither function runs when it ends here or above.
    if (sdk.purchaseRunning() || sdk.showShiMingCanNotPay_drelk(purchaseItemId)) return;

    Awaited* end = Awaited::create(owner, 30, std::move(paid), std::move(failed));
    // Both observers stand before the request goes out, so an immediate result isn't missed.
    // Success for another item ends the wait with false.
    Notices::observe(end, Notice_Buy_Result_Suc,
                     [end, own = std::to_string(purchaseItemId)](const std::string& id) { end->end(id == own); });
    Notices::observe(end, Notice_Buy_Result_Fail, [end](const std::string&) {
        Tell::inform(101006);
        end->end(false);
    });
    sdk.purchaseItem(purchaseItemId);
}
