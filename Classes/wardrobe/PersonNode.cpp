/*
 * Dresses the skeleton by putting a garment's pictures into its named slots and showing or hiding
 * those slots. A whole outfit starts with the slots hidden, while a change in the dress room
 * touches only the slots of the part concerned, then plays a turn. Parts count from 1, so index 0
 * of an outfit is part 1, hair.
 */
#include "wardrobe/PersonNode.h"

#include "anim/Skeleton.h"
#include "basics/TovUtils.h"
#include "data/WardrobeTables.h"
#include "draw/Particles.h"
#include "player/Player.h"
#include "scene/Director.h"

using namespace eng;
using tov::TovUtils;

namespace {

constexpr int hair = 1, clothes = 4;

/// What she has on below hair and clothes; their pictures are named after the slots.
const std::vector<std::string>& baseSlots(int part) {
    static const std::vector<std::string> ofHair{"toufa01", "toufa11"}, ofClothes{"shade", "q19", "q24", "q26"}, none;
    return part == hair ? ofHair : part == clothes ? ofClothes : none;
}

const DressData* garmentOf(int id) { return Player::get().getDressDataList().getDressDataByID(id); }

}  // namespace

bool PersonNode::init() {
    if (!Node::init()) return false;
    skeleton_ = Skeleton::create("res/spine/person/pemtiora.json", "res/spine/person/pemtiora.atlas");
    addChild(skeleton_);
    return true;
}

void PersonNode::show(const std::string& slot, const std::string& picture) {
    TovUtils::changeSpineSkin2(skeleton_, slot, "p_" + slot, picture);
    TovUtils::setSpineSlotVisible(skeleton_, slot, true);
}

void PersonNode::hide(const std::string& slot) { TovUtils::setSpineSlotVisible(skeleton_, slot, false); }

void PersonNode::wear(const DressData& garment) {
    // Slots and pictures go in pairs; with three slots and two pictures only the first two are
    // shown.
    const std::size_t pieces = std::min(garment.slotName.size(), garment.slotRes.size());
    for (std::size_t i = 0; i < pieces; ++i) show(garment.slotName[i], garment.slotRes[i]);
}

void PersonNode::wearBase(int part) {
    for (const std::string& slot : baseSlots(part)) show(slot, "res/pic/dress/dressPic/base_000_" + slot + ".png");
}

void PersonNode::personOnDressIds(const std::vector<int>& garments) {
    // Wearing only shows slots, so without this pass pieces of the former outfit would stay
    // visible.
    for (const auto& [id, row] : Player::get().getPersonSpineDataList().rows()) hide(row.slotName);
    for (std::size_t i = 0; i < garments.size(); ++i) {
        // An id without a row gets the part's base pictures instead: index 3 is part 4, clothes.
        // Other parts than hair and clothes have none and stay hidden.
        if (const DressData* garment = garmentOf(garments[i]))
            wear(*garment);
        else
            wearBase(static_cast<int>(i) + 1);
    }
}

void PersonNode::personOnDressSuit(int suit) {
    if (const SuitData* row = Player::get().getSuitDataList().getSuitDataByID(suit)) personOnDressIds(row->dressIds);
}

void PersonNode::dressRoomPersonChangePart(int oldGarment, int newGarment) {
    const DressData *old = garmentOf(oldGarment), *garment = garmentOf(newGarment);
    // The old slots go first, because the new garment may use some of them and shows them again.
    if (old)
        for (const std::string& slot : old->slotName) hide(slot);
    if (garment) {
        // With no old garment the base pictures may be showing, and they would stay visible beside
        // the new ones.
        if (!old)
            for (const std::string& slot : baseSlots(garment->partTag)) hide(slot);
        wear(*garment);
        sparkle(garment->partTag);
    }

    const DressData* worn = garmentOf(Player::get().getRoleDressIdByPart(clothes));
    static const char* const shows[] = {"duanqun", "changqun", "jinshenyi"};
    // `aniType` 1 to 3 picks index 0 to 2, so 2 is "changqun". No clothes count as 1; other values
    // skip the turn and only queue "idle".
    const int kind = worn ? worn->aniType : 1;
    if (kind >= 1 && kind <= 3) setAnimtion(shows[kind - 1], false);
    addAnimtion("idle", true);
}

void PersonNode::sparkle(int part) {
    // Where the parts are, from her feet up. Clothes reach from the shoulders to the knees.
    static const std::vector<Vec2> places[] = {{{0, 510}}, {{0, 580}},   {{0, 490}},  {{0, 390}, {0, 290}, {0, 190}},
                                               {{0, 45}},  {{-85, 270}}, {{85, 270}}, {{0, 480}},
                                               {{0, 400}}};
    constexpr double calm = 0.4;  // no more than three flashes a second, however fast she changes
    // `sparkled_` starts at -1, so even a change at time 0 passes. Clothes have three places but
    // are checked once, so their bursts appear together.
    if (Director::time() - sparkled_ < calm || part < 1 || part > static_cast<int>(std::size(places))) return;
    sparkled_ = Director::time();
    for (const Vec2 place : places[part - 1]) {
        Particles* burst = Particles::create("res/pic/plist/Effect_dress.plist");
        burst->setPosition(place);
        burst->setRemoveWhenDone(true);
        addChild(burst, 1);
    }
}

void PersonNode::setAnimtion(const std::string& animation, bool loop) { skeleton_->play(animation, loop); }
void PersonNode::addAnimtion(const std::string& animation, bool loop) { skeleton_->queue(animation, loop); }

void PersonNode::showStaticPic() {
    setAnimtion("idle", false);
    // Moving the animation on in one step gives the pose without waiting for it to play.
    skeleton_->advance(10);
}
