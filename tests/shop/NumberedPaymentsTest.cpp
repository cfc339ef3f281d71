// A store that numbers its payments, and sells an item again at any time: while the first payment for it is open, when
// its answer was lost, after a refusal that wasn't the last word. The host reports as `GameActivity` says.
#include <algorithm>
#include <random>
#include <vector>

#include "GameTest.h"
#include "app/HostReports.h"
#include "data/SaveKeys.h"
#include "desktop/StandInHost.h"
#include "host/HostCallbacks.h"
#include "platform/TovSDK.h"
#include "shop/Orders.h"

using namespace eng;

namespace {

class NumberedPaymentsTest : public GameTest {
  protected:
    struct Payment {
        int product = 0;
        bool paid = false, reported = false;
    };

    NumberedPaymentsTest() {
        Store::setBool(DataSave_XinRenTeHuiState, true);  // the gift for a first purchase came before
        host->answer("purchaseItem", [this](const StandInHost::Arguments& asked) {
            payments.push_back({std::stoi(std::get<std::string>(asked[0]))});
            return HostValue();
        });
        // Catches up on whatever was paid and not yet reported, and only then sends the closing
        // call.
        host->answer("checkPay", [this](const StandInHost::Arguments&) {
            for (Payment& payment : payments) report(payment);
            HostCallbacks::call("checkItemComplete", {1, std::string()});
            return HostValue();
        });
        HostCalls::use(host);
        start();
    }
    ~NumberedPaymentsTest() override { HostCalls::use(nullptr); }

    static void start() {
        Orders::stopWaiting();
        EntityMgr::get().clearPlayer();
        // Listening comes before checkPay(), whose answers would otherwise find nobody to take
        // them.
        HostReports::listen();
        TovSDK::get().checkPay();
        run(0.1f);
    }
    static void report(Payment& payment) {
        // An unpaid payment returns before the exchange, so it isn't marked and can still be
        // reported once it is paid. A paid one passes a single time.
        if (!payment.paid || std::exchange(payment.reported, true)) return;
        HostCallbacks::call("purchaseItemComplete", {0, std::to_string(payment.product)});
    }
    int draw(int count) { return static_cast<int>(chance() % static_cast<unsigned>(count)); }

    void next() {
        // Points into the vector, so it must not be used after an order, which may move the
        // payments.
        Payment* one = payments.empty() ? nullptr : &payments[static_cast<size_t>(draw(std::ssize(payments)))];
        switch (draw(6)) {
            case 0:
            case 1:
                if (const int product = 1001 + draw(2); !Orders::purchaseRunning() && Orders::place(product))
                    Orders::purchaseItem(product);
                break;
            case 2:  // and its answer may be lost
                if (one) one->paid = true;
                break;
            case 3:
                if (one) report(*one);
                break;
            case 4:
                // The payment itself stays as it was: a later step can still pay and report it.
                if (one && !one->paid) HostCallbacks::call("purchaseItemComplete", {1, std::to_string(one->product)});
                break;
            default: draw(2) ? Orders::stopWaiting() : start();
        }
        run(0.1f);
    }

    std::vector<Payment> payments;
    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
    std::mt19937 chance;
};

TEST_F(NumberedPaymentsTest, EachBringsItsGoodsOnce) {
    for (unsigned seed = 0; seed < 60; ++seed) {
        payments.clear();
        Player::get().setPlayerZsh(0);
        chance.seed(seed);
        for (int i = 0; i < 25; ++i) next();
        // Brings the reports still owed, so that every paid payment counts below: two of 1001 and
        // one of 1002 make 60 + 60 + 185 = 305.
        start();
        int gems = 0;
        for (const Payment& payment : payments) gems += !payment.paid ? 0 : payment.product == 1001 ? 60 : 185;
        ASSERT_EQ(Player::get().getPlayerZsh(), gems) << "history " << seed;
    }
}

}  // namespace
