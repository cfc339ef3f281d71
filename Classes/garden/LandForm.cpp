/*
 * Holds the garden's scene: eight plots, the pet, and a background with its moving decoration.
 * Drags from the bar arrive as screen points; plotUnder() finds the plot that is meant, and the
 * plot itself does the planting or takes the potion. A change of scene rebuilds background and
 * effects from the chosen scene's row, while plots and pet stay. Clouds and boats keep themselves
 * going, each launch scheduling the next on a node that refreshFormBG() clears.
 */
#include "garden/LandForm.h"

#include <algorithm>
#include <ranges>

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "basics/TovLayout.h"
#include "basics/TovUtils.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/WardrobeTables.h"
#include "draw/Particles.h"
#include "draw/Sprite.h"
#include "garden/GardenGuide.h"
#include "garden/LandItem.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "scene/Director.h"
#include "ui/Layout.h"
#include "wardrobe/PetNode.h"

using namespace eng;
using tov::TovUtils;

bool LandForm::init() {
    if (!Form::init() || !load("land/land.csb")) return false;
    background_ = image("Image_bg");
    effects_ = node("Node_Partical");
    pet_ = PetNode::create();
    node("PetNode")->addChild(pet_, 10);
    // Needs pet_, which was made just above.
    onPetChangeCall();
    observe(Notice_SceneSel_Change, [this](const std::string&) { refreshFormBG(); });
    for (int i = 1; i <= 8; ++i) {
        Node* holder = node("LandItemNode_" + std::to_string(i));
        holder->setZ(9 + i);  // the lower ones stand in front
        // Plot ids run from 1001 to 1008, so plot 1003 is at index 2 of plots_.
        plots_.push_back(LandItem::create(1000 + i));
        holder->addChild(plots_.back());
    }
    // Moves and scales relative to the loaded layout, so it must run once; a second call would
    // shift everything again.
    useHeight();
    refreshFormBG();
    return true;
}

/// On the smallest screen the first row's plants end just below the day's keys. On a tall phone the plots are larger
/// and take more room above and below, and the pet stays below them.
void LandForm::useHeight() {
    // 0 up to a height of 960, 0.5 at 1160, and 1 from 1360 on.
    const float tall = std::clamp((Director::windowSize().height - 960) / 400, 0.0f, 1.0f);
    const float higher = 20 * tall, rowApart = 62 * tall;
    const auto lower = [](Node* place, float by) { place->setY(place->position().y - by); };
    for (std::size_t i = 0; i < plots_.size(); ++i) {
        Node* holder = plots_[i]->parent();
        holder->setScale(holder->scale() * (1 + 0.07f * tall));
        // Two plots make a row. At full height the first row rises by 20, the second sinks by 62 -
        // 20 = 42 and the fourth by 3 * 62 - 20 = 166. The pet sinks by the same 166 and keeps its
        // distance to the last row.
        lower(holder, static_cast<float>(i / 2) * rowApart - higher);
    }
    lower(node("PetNode"), 3 * rowApart - higher);
}

void LandForm::onPetChangeCall() { pet_->refreshPet(); }

// Goes through the plots in the order of their ids and gives the first that fits, or null if none
// does.
static LandItem* firstThat(const std::vector<LandItem*>& plots, const std::function<bool(const LandPlant&)>& takes) {
    const auto found = std::ranges::find_if(plots, [&](const LandItem* plot) { return takes(plot->plant()); });
    return found == plots.end() ? nullptr : *found;
}

LandItem* LandForm::plotFor(const SeedData& seed) const {
    return firstThat(plots_, [&](const LandPlant& plant) { return plant.canPlant(seed); });
}

LandItem* LandForm::plotFor(const YaoShuiData& potion) const {
    return firstThat(plots_, [&](const LandPlant& plant) { return plant.canTake(potion.id); });
}

// --- drags ---

/// A flower reaches up over the soil of the plot behind it. Who can't use what is held there lets it pass to that one,
/// but nothing passes a plot on which something is still played: its flower may be leaving it just now.
LandItem* LandForm::plotUnder(Vec2 at, const std::function<bool(const LandItem*)>& takes) const {
    // From the last plot to the first, since the later ones are drawn in front: where two overlap,
    // the front one is asked first.
    for (LandItem* plot : plots_ | std::views::reverse) {
        if (!plot->covers(at)) continue;
        if (plot->busy()) return nullptr;
        if (takes(plot)) return plot;
    }
    return nullptr;
}

LandItem* LandForm::plotUnder(Vec2 at, const YaoShuiData& potion) const {
    return plotUnder(at, [&](const LandItem* plot) { return plot->plant().canTake(potion.id); });
}

void LandForm::onSeedMoveEndCall(const SeedData& seed, Vec2 at) {
    const GardenGuide* guide = GardenGuide::current();
    // While the guide runs its plot is the sole one that takes the seed; a drop elsewhere sows
    // nothing.
    const auto takes = [&](const LandItem* plot) {
        return plot->plant().canPlant(seed) && (!guide || guide->mayPlant(plot));
    };
    if (LandItem* plot = plotUnder(at, takes)) plot->onLandBeSeed(seed);
}

void LandForm::onYaoShuiMoveCall(const YaoShuiData& potion, Vec2 at) {
    // Clears every mark first, so that at most the plot under the finger is marked, and none when
    // the potion is of no use there.
    hideMarks();
    if (LandItem* plot = plotUnder(at, potion)) plot->mark();
}

void LandForm::hideMarks() {
    for (LandItem* plot : plots_) plot->hideMark();
}

void LandForm::onYaoShuiMoveEndCall(const YaoShuiData& potion, Vec2 at) {
    if (LandItem* plot = plotUnder(at, potion)) plot->onLandBeYaoJi(potion.id);
}

// --- the scene ---

static const SceneSelData* chosenScene() {
    // Null when the saved scene id has no row; both callers check for it.
    const Player& player = Player::get();
    return player.getSceneSelDataList().getSceneSelDataByID(player.getCurLandSceneId());
}

// Gathers the garden's layouts and the chosen scene's pictures under one node that isn't attached
// to the form, and hands it to the renderer in one go.
void LandForm::drawAhead() {
    Node* whole = Layout::load("res/ui/land/land.csb");
    whole->addChild(Layout::load("res/ui/land/landItem.csb"));
    if (const SceneSelData* scene = chosenScene()) {
        whole->addChild(Sprite::create(scene->picRes));
        for (const std::string& layer : scene->behind) whole->addChild(Sprite::create(layer));
    }
    Renderer::get().drawAhead(whole);
}

/// What lies behind the garden's picture: clouds and boats pass between. Gives the farthest.
static ImageView* addBehind(ImageView* garden, const SceneSelData& scene) {
    ImageView* farthest = nullptr;
    // The layers are listed from far to near and get -20, -10 and so on; all below 0 lie behind
    // the garden's own picture. Without layers the result is null.
    int z = -20;
    for (const std::string& layer : scene.behind) {
        ImageView* picture = ImageView::create();
        TovLayout::continueSideways(picture, layer);
        // Reads the picture's size, so the layer must have been set before.
        picture->setPosition(garden->size().width / 2, garden->size().height - picture->size().height / 2);
        garden->addChild(picture, z);
        if (!farthest) farthest = picture;
        z += 10;
    }
    return farthest;
}

void LandForm::refreshFormBG() {
    background_->removeAllChildren();
    // The next cloud is scheduled on the background itself. Without this stop the old chain would
    // run on in the new scene, and coming back to the fields would start a second one. Boats are
    // scheduled on a child, which has just been removed.
    background_->stopActions();
    effects_->removeAllChildren();
    const SceneSelData* scene = chosenScene();
    if (!scene) return;
    TovLayout::fillScreen(background_, scene->picRes);
    ImageView* farthest = addBehind(background_, *scene);

    const Size window = Director::windowSize();
    // Half the window, as the effects are placed from the middle: {-right, -top} is the lower left
    // corner.
    const float right = window.width / 2, top = window.height / 2;
    const auto add = [this](Node* effect, Vec2 at) {
        effect->setPosition(at);
        effects_->addChild(effect);
    };
    const auto skeleton = [](const std::string& name, const char* animation) {
        Skeleton* made =
            Skeleton::create("res/spine/landScene/" + name + ".json", "res/spine/landScene/" + name + ".atlas");
        made->play(animation, true);
        return made;
    };
    // A low screen has no room between beds and buttons.
    if (!scene->pond.empty() && top > 553) add(Sprite::create(scene->pond), {-194, 165 - top});
    switch (scene->id) {
        case scene::fields: {
            Skeleton* fields = skeleton("nongtian", "idle");
            fields->setScale(TOV_SCALE_Y);
            add(fields, {0, -top});
            yunRandAct();
            break;
        }
        case scene::snow: add(Particles::create("res/pic/plist/Effect_xuehua.plist"), {100, top}); break;
        case scene::glassHouse:
            add(skeleton("shinei", "animation"), {-160, 420});
            add(skeleton("shinei1", "animation"), {-right, -top});
            break;
        case scene::waterside:
            add(Particles::create("res/pic/plist/Effect_guangxian1.plist"), {100, top - 110});
            // Boats are placed and timed by this layer, so the waterside scene needs at least one
            // entry in its list of layers behind.
            xiaoChuanRandAct(farthest);
            break;
        default: break;
    }
}

void LandForm::yunRandAct() {
    const Size sky = background_->size();
    // The window's upper edge, measured in the background with the window centred on it. For a sky
    // 1400 high and a window of 1000 it is 1200, and a cloud that would fly at 1250 is brought
    // down to that.
    const float highest = sky.height / 2 + Director::windowSize().height / 2;
    const float y = std::min(1100 + static_cast<float>(TovUtils::idleChance(200)), highest);
    Sprite* cloud = Sprite::create("res/pic/land/yunduo.png");
    cloud->setAnchor({0, 0.5f});
    // The anchor is the cloud's left edge, so it starts just outside the right border. A sky 700
    // wide in a window of 900 gives (700 + 900) / 2 = 800.
    cloud->setPosition(std::max(sky.width, (sky.width + Director::windowSize().width) / 2), y);
    background_->addChild(cloud, -10);  // behind trees and house
    cloud->run(act::sequence(act::moveTo(25, {-1000, y}), act::removeSelf()));
    // Scheduled on the background, since the cloud removes itself. The pause is at least 10
    // seconds against a flight of 25, so several clouds can be under way together.
    background_->run(act::sequence(act::delay(10 + static_cast<float>(TovUtils::idleChance(30)) * 0.1f),
                                   act::call([this] { yunRandAct(); })));
}

void LandForm::xiaoChuanRandAct(Node* picture) {
    // One number sets both height and depth: a boat in lane 5 sails at 1095 with z 95, above and
    // behind one in lane 0. So the lower boat passes in front.
    const int lane = TovUtils::idleChance(20);
    // How far the window reaches beyond the picture on each side, or 0 when the picture is wider.
    // Boats start and end 100 beyond that, out of sight.
    const float width = picture->size().width, beside = std::max(0.0f, (Director::windowSize().width - width) / 2);
    const Vec2 left{-beside - 100, 1090 + static_cast<float>(lane)}, right{width + beside + 100, left.y};
    const bool toTheRight = TovUtils::idleChance(2) == 0;
    Sprite* boat = Sprite::create("res/pic/land/chuan.png");
    boat->setFlip(!toTheRight, false);
    boat->setPosition(toTheRight ? left : right);
    picture->addChild(boat, 100 - lane);
    // Keeps the speed the same on wide windows. A picture 700 wide takes 30 seconds for 900; in a
    // window of 900 the way is 1100 and takes about 36.7.
    const float seconds = 30 * (right.x - left.x) / (width + 200);
    boat->run(act::sequence(act::moveTo(seconds, toTheRight ? right : left), act::removeSelf()));
    // The next launch hangs on the picture, not on the boat, which is gone after its trip. When
    // the picture is removed with the scene, the chain ends with it.
    picture->run(act::sequence(act::delay(5 + static_cast<float>(TovUtils::idleChance(100)) * 0.1f),
                               act::call([this, picture] { xiaoChuanRandAct(picture); })));
}
