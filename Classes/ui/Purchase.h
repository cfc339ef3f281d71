#pragma once
// Buying with real money, for every window that sells something: may pay, real-name gate, request, result. Nothing
// can be pressed while the store decides (`Awaited`).
//
//     Purchase::buy(1006, this, [this] { close(); });
//
// The goods come from the one table `Goods` and are granted exactly once, whoever reports the paid order; the calls
// here are for the window's own looks. Neither runs when the owner has gone.
#include <functional>

namespace eng {
class Node;
}

class Purchase {
  public:
    static bool possible();
    static void buy(int purchaseItemId, eng::Node* owner, std::function<void()> paid,
                    std::function<void()> failed = {});
};
