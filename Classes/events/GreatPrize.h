#pragma once
// The suit whose garments an event gives, piece by piece: it stands in the window from the beginning, with its name
// (`blocks/greatprize`).

namespace eng {
class Node;
}

struct GreatPrize {
    /// The suit of this garment; without one the place stays empty.
    static void show(eng::Node* window, int garment);
};
