/*
 * Makes the pictures that the book's cells and the window about one thing have in common. A plant
 * changes an image that exists, while a suit or a scene adds new children to the holder at each
 * call and removes nothing.
 */
#include "wardrobe/CollectPicture.h"

#include <string>
#include <vector>

#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/WardrobeTables.h"
#include "draw/Sprite.h"
#include "player/Player.h"
#include "ui/Widgets.h"

using namespace eng;

void CollectPicture::plant(ImageView* picture, const SeedData& seed) {
    // The last growth picture is the grown plant, so the list must not be empty.
    picture->setPicture(Player::get().getResPathById(seed.growPicIds.back()));
    picture->setPosition(seed.getPicRevisePos(5));
}

void CollectPicture::suit(Node* holder, const SuitData& suit) { holder->addChild(Sprite::create(suit.showPic)); }

void CollectPicture::scene(Node* holder, const SceneSelData& scene, bool open) {
    Sprite* shape = Sprite::create("res/pic/common/bg/bg_11.png");
    shape->setScale(0.94f, 0.96f);
    MaskNode* frame = MaskNode::create(shape);
    holder->addChild(frame);

    // The layers behind go in first, so that the scene's own picture lies on top.
    std::vector<std::string> layers = scene.behind;
    layers.push_back(scene.picRes);
    for (const std::string& layer : layers) {
        Sprite* picture = Sprite::create(layer);
        picture->setScale(0.35f);
        // Lines up the upper edges of centred pictures: a frame 384 high and a layer 420 high,
        // both after scaling, give y = -18, and both tops are at 192.
        picture->setY((shape->size().height * shape->scaleY() - picture->size().height * picture->scaleY()) / 2);
        if (!open) picture->setColor({127, 127, 127});
        frame->addChild(picture);
    }
}
