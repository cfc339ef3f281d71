#include "ui/Purchase.h"

#include <string>
#include <utility>

#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "scene/Node.h"
#include "time/Schedule.h"
#include "ui/Tell.h"

using namespace eng;

namespace {

/// The one purchase under way. It lives until the end is reported, whatever becomes of the window.
class Buying : public Ref {
  public:
    Buying(int item, Node* owner, std::function<void()> paid, std::function<void()> failed)
        : owner_(owner), paid_(std::move(paid)), failed_(std::move(failed)) {
        current = this;
        block(true);
        // Nobody is locked in by a store that never answers; whatever it says later still counts.
        Schedule::after(this, "blocker", 30, [this] { block(false); });
        Notices::observe(this, Notice_Buy_Result_Suc,
                         [this, own = std::to_string(item)](const std::string& id) { end(id == own); });
        Notices::observe(this, Notice_Buy_Result_Fail, [this](const std::string&) {
            Tell::inform(101006);
            end(false);
        });
    }

  private:
    /// Covers the window, so that nothing else can be touched until the answer comes.
    void block(bool on) const {
        Node* window = owner_.get();
        if (!window) return;
        Node* panel = window->descendant("Panel_stopTouch");
        if (!panel) panel = window->descendant("Panel_touch");
        if (panel) panel->setVisible(on);
    }

    void end(bool ok) {
        Notices::ignoreAll(this);
        Schedule::cancelAll(this);
        current = {};
        block(false);
        const Hold<Node> owner(owner_.get());
        const auto& call = ok ? paid_ : failed_;
        if (owner.get() && call) call();
    }

    static inline Hold<Buying> current;
    Weak<Node> owner_;
    std::function<void()> paid_, failed_;
};

constexpr int suitPack = 1009;

}  // namespace

bool Purchase::possible() { return TovSDK::get().canPayEstimate(); }

void Purchase::buy(int purchaseItemId, Node* owner, std::function<void()> paid, std::function<void()> failed) {
    TovSDK& sdk = TovSDK::get();
    if (!possible()) return Tell::inform(101110);
    if (purchaseItemId == suitPack && Player::get().getShopLiBaoSuitRandId1() < 1) return Tell::inform(101053);
    if (sdk.purchaseRunning() || sdk.showShiMingCanNotPay_drelk(purchaseItemId)) return;
    (new Buying(purchaseItemId, owner, std::move(paid), std::move(failed)))->autorelease();
    sdk.purchaseItem(purchaseItemId);
}
