#pragma once
// Sells for real money, for every window that does: may pay, real-name gate, order, request, result. Nothing can be
// pressed while the store decides (`Awaited`).
//
//     Purchase::buy(purchase::firstBloom, this, [this] { close(); });
//
// The window gives nothing. The goods of each item stand in `Goods`, and `Orders` hands them over exactly once, whoever
// reports the payment and whenever; the calls here are for the window's own looks. Neither runs when the owner has
// gone, and none when nothing could be sold: the player has been told then.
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
