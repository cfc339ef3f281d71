// The album shows suits whole: no hat, wing or train reaches over its card.
#include "GameTest.h"

namespace {

using W = WINDOW_ID;

class AlbumTest : public GameTest {
  protected:
    /// The first visible place of a suit that isn't empty.
    static eng::Node* suitIn(eng::Node* node) {
        if (!node->visible()) return nullptr;
        if (node->name() == "personNode" && !node->children().empty()) return node;
        for (const auto& child : node->children())
            if (eng::Node* found = suitIn(child.get())) return found;
        return nullptr;
    }
};

TEST_F(AlbumTest, SuitsKeepInsideTheirCards) {
    Player::get().setDressHaveGet(10101, true);
    enterGame();
    constexpr int suits = 2;
    for (const W window : {W::CollectionForm, W::CollectItemInfoForm}) {
        SCOPED_TRACE(windowName(window));
        Form* album = UIFactory::open(window, {suits, 1001});
        ASSERT_TRUE(album);
        run(1.5f);
        eng::Node* place = suitIn(album);
        ASSERT_TRUE(place);
        const eng::Rect suit = place->children()[0]->worldBounds(), card = place->parent()->worldBounds();
        constexpr float border = 5;
        EXPECT_GE(suit.x, card.x + border);
        EXPECT_GE(suit.y, card.y + border);
        EXPECT_LE(suit.x + suit.width, card.x + card.width - border);
        EXPECT_LE(suit.y + suit.height, card.y + card.height - border);
        album->close();
        run(1);
    }
}

}  // namespace
