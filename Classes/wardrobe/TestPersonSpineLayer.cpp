/*
 * Shows the model and steps through the suits from 1001 to 1036 with two buttons, keeping the
 * present one in shownSuitId.
 */
#include "wardrobe/TestPersonSpineLayer.h"

#include "wardrobe/PersonNode.h"

constexpr int firstSuit = 1001, lastSuit = 1036;

bool TestPersonSpineLayer::init() {
    if (!Form::init() || !load("TestPersonSpineLayer.csb")) return false;
    personNode = PersonNode::create();
    node("personBaseNode")->addChild(personNode);
    personNode->setAnimtion("idle", true);
    show(firstSuit);
    // Both directions wrap round: after 1036 comes 1001, and before 1001 comes 1036.
    onClick("Btn_change_a", [this] { show(shownSuitId == lastSuit ? firstSuit : shownSuitId + 1); }, 0);
    onClick("Btn_change_r", [this] { show(shownSuitId == firstSuit ? lastSuit : shownSuitId - 1); }, 0);
    onClick("Btn_close", [this] { removeFromParent(); });
    return true;
}

void TestPersonSpineLayer::show(int suit) {
    shownSuitId = suit;
    personNode->personOnDressSuit(suit);
}
