/*
 * Shows one plot and turns taps, drops and clock ticks into calls on its `LandPlant`, which holds
 * the record and applies the rules. Entering loads the record and draws soil, plant, troubles and
 * one button from it. After that, actions change `plant_` first and the picture follows, often
 * when a short animation has ended. `busy_` covers that gap, so a tap can't act on a picture that
 * is behind the record. Growth comes back as `LandPlant::News`, which goes through `changed()` to
 * an open info window and the drawing.
 */
#include "garden/LandItem.h"

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "basics/TovUtils.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "draw/Particles.h"
#include "event/Notices.h"
#include "garden/GardenGuide.h"
#include "garden/HarvestDrops.h"
#include "garden/LandControlForm.h"
#include "garden/LandForm.h"
#include "garden/LandPlantInfoForm.h"
#include "garden/SeedCall.h"
#include "garden/UnLockLandInfoForm.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "player/TaskMgr.h"
#include "store/Store.h"
#include "ui/GuideHand.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/frame/SoundManage.h"

using namespace eng;
using tov::TovUtils;
using State = LandPlant::State;

static void sound(RES_SOUND_ID id) { SoundManage::get().playSound(id); }
static LandControlForm* garden() { return UIManager::find<LandControlForm>(); }

// Reads the ids from the plant's record, so it has to run before anything clears that record.
static void tellMutation(const LandPlant& plant, const LandPlant::News& news) {
    if (news.mutated) LandControlForm::showPlantBianYi1(plant.plot(), plant.record().PlantId, plant.record().BianYiId);
}

// What is seen of weeds and pests, and of what removes them.
struct TroubleShow {
    const char *node, *sprayNode, *spray;
    ETaskType task;
};
// Indexed by `LandTrouble::Kind`, so the rows must stay in the order of that enum.
static constexpr TroubleShow kTroubles[] = {
    {"Node_cao", "Node_chucaoAnim", "chucao", ETaskType::weedKiller},
    {"Node_chong", "Node_chuchongAnim", "chuchong", ETaskType::insecticide},
};
static constexpr LandTrouble::Kind kBoth[] = {LandTrouble::weeds, LandTrouble::pests};

bool LandItem::init() {
    root_ = Layout::load("res/ui/land/landItem.csb");
    addChild(root_);
    mark_ = root_->descendant("Image_selectTag");
    plantNode_ = root_->descendant("Node_plant");
    plantPicture_ = Skeleton::create("res/spine/plant/zhiwu.json", "res/spine/plant/zhiwu.atlas");
    plantNode_->addChild(plantPicture_);

    area_ = root_->find<Widget>("landTouchRect");
    plantArea_ = root_->find<Widget>("plantTouchRect");
    // Soil and plant share one handler, so a tall flower can be tapped above its plot.
    for (Widget* area : {area_, plantArea_})
        area->onTouch([this](Widget*, TouchPhase phase) {
            if (phase == TouchPhase::began) onLandClick();
        });
    water_ = root_->find<Widget>("Btn_water");
    coin_ = root_->find<Widget>("Btn_jb");
    bloom_ = root_->find<Widget>("Btn_over");
    growing_ = root_->find<Widget>("Btn_pro");
    onBtnClick(water_, [this] { onJiaoShuiBtnTouched(); });
    onBtnClick(coin_, [this] { onJinBiBtnTouched(); });
    onBtnClick(bloom_, [this] { onBloom(); });
    // `onEnter()` loads the record later; until then the plot shows nothing but bare soil.
    clearShow();
    return true;
}

// Loads again on entering, so time that passed while the plot was off the screen is caught up
// here. Quiet, because a stage that waits to pay should not sound and burst on arrival.
void LandItem::onEnter() {
    joinClock();
    refreshItemData(true);
}

// --- taps: the plot acts when the finger goes down ---

void LandItem::onBtnClick(Widget* button, std::function<void()> call) {
    button->setTouchShouldScale(true);
    // The call is made when the finger goes down. Moves are ignored, and whatever phase ends the
    // touch goes to `delayEnableWidget()`.
    button->onTouch([call = std::move(call)](Widget* sender, TouchPhase phase) {
        if (phase == TouchPhase::moved) return;
        if (phase != TouchPhase::began) return Form::delayEnableWidget(sender);
        sound(RES_SOUND_ID::click_common);
        GuideHand::hide();
        call();
        if (Hud* hud = Hud::current()) hud->hideAllScrol();
    });
}

// Taps on the soil or the plant do nothing while something is played or the guide runs; the
// buttons have their own path in `onBtnClick()`. Thirsty, growing and paying plants all open the
// info window, and a locked plot doesn't flash.
void LandItem::onLandClick() {
    if (busy_ || GardenGuide::current()) return;
    const State state = plant_.state();
    if (state != State::locked) flash(state == State::empty ? 0.5f : 0.3f);
    if (state == State::locked)
        showLockLandInfo();
    else if (state == State::empty)
        onKongLandTouched();
    else if (state == State::grown)
        onBloom();
    else
        onProBtnTouched();
    if (Hud* hud = Hud::current()) hud->hideAllScrol();
}

void LandItem::onKongLandTouched() {
    if (LandControlForm* form = garden()) form->sow();
}

void LandItem::showPlant() {
    if (!busy_ && plant_.planted()) onProBtnTouched();
}

void LandItem::showLockLandInfo() {
    auto* window = UIFactory::open<UnLockLandInfoForm>(plant_.plot());
    if (!window) return;
    // Runs once the plot has been opened. The record is read again because the soil's picture and
    // the state both depend on it.
    window->setUnlockLandCall([this] {
        report(moment::plotOpened);
        refreshItemData(false);
        sound(RES_SOUND_ID::newland_effect);
    });
}

void LandItem::onProBtnTouched() {
    auto* window = UIFactory::open<LandPlantInfoForm>(plant_.plot());
    if (!window) return;
    // Kept as a weak reference so that `changed()` can send the remaining time to the window while
    // it is there.
    info_ = window;
    window->refreshData(plant_.secondsLeft());
    using Choice = LandPlantInfoForm::Choice;
    window->setBtnTouchCall([this](Choice choice) {
        // Forgotten before the choice is carried out, so what the choice changes is no longer
        // reported to this window.
        info_ = {};
        const auto call = [this](SeedCall::By by) {
            if (!plant_.seed()) return;
            const Store::Together plantForGarment;
            // The call and the penalty are both prepared before `clear()`, which drops the seed
            // and resets the weeds and pests. Moved below it, there would be no seed to call with
            // and no trouble left to charge for.
            SeedCall harvest(*plant_.seed());
            const int penalty = plant_.coinPenalty();
            plant_.clear();
            clearShow();
            harvest.call(by, penalty);
        };
        switch (choice) {
            case Choice::collect: return onJinBiBtnTouched();
            case Choice::water: return onJiaoShuiBtnTouched();
            case Choice::finish: return onJiaSuBtnTouched();
            case Choice::callCoins: return call(SeedCall::By::coins);
            case Choice::callGems: return call(SeedCall::By::gems);
            case Choice::synthesis: return call(SeedCall::By::synthesis);
        }
    });
}

// Bamboo leaf and pumpkin are harvested by the tap itself; any other flower opens the info window,
// where the way of calling is chosen.
void LandItem::onBloom() {
    const int seed = plant_.seed() ? plant_.seed()->id : 0;
    if (seed != seed::bambooLeaf && seed != seed::pumpkin) return onProBtnTouched();
    if (seed == seed::bambooLeaf) report(moment::harvest);
    pluck();
}

/// Harvested by a mere tap, without a call.
void LandItem::pluck() {
    // Refers to the seed itself, not to the plant's pointer, so it can still be used after
    // `clear()` has set that pointer to null.
    const SeedData& seed = *plant_.seed();
    const Store::Together plantForGarment;
    plant_.clear();
    clearShow();
    HarvestDrops::find(seed, false);
    SeedCall(seed).seedCallSuc();
}

// --- growing ---

void LandItem::onLandBeSeed(const SeedData& seed) {
    flash(0.5f);
    const Store::Together endOfTheGuideToo;
    // From here the record is already planted, at stage 1 and thirsty, though the plant is not
    // drawn until 1.5 seconds later. That is why `showBtn()` in the callback brings up the water
    // button.
    plant_.plant(seed);
    sound(RES_SOUND_ID::seeding_effect);
    busy_ = true;  // until the plant is to be seen
    Node* sowing = Layout::loadPlaying("res/ui/item/SeedPlantAnim.csb", "plantAnim", false);
    sowing->find<ImageView>("Image_seed")->setPicture(seed.iconRes);
    playOn(root_->descendant("Node_plantAnim"), sowing, 1.5f, [this] {
        busy_ = false;
        refreshItemPlantShow();
        showBtn(false);
    });
    if (GardenGuide* guide = GardenGuide::current()) guide->sown();
}

// The state is checked again here, since the info window can also ask for water and not just the
// button.
void LandItem::onJiaoShuiBtnTouched() {
    if (busy_ || plant_.state() != State::thirsty) return;
    const Store::Together newsOfAMutationToo;
    GardenGuide* guide = GardenGuide::current();
    const LandPlant::News news = plant_.water(guide);
    // Must come before `changed()`. If `water()` spends a stage paid for earlier, the news says
    // that the stage has ended and `changed()` sets this back to false.
    active = true;
    showBtn(false);
    changed(news);
    sound(RES_SOUND_ID::watering_effect);
    playOn(root_->descendant("Node_WaterAnim"), Layout::loadPlaying("res/ui/land/LandWaterAnim.csb", "waterAni", false),
           1);
    if (guide) guide->watered();
}

// With the garden open, the plot's own `plant_` has to be used: a second `LandPlant` would save a
// record that the one on the screen doesn't know of and would later overwrite. Otherwise a
// temporary one is loaded, changed and saved, and the plot finds the result when it is next
// entered.
void LandItem::finishPaidStage(int plot) {
    const auto finish = [](LandPlant& plant) {
        const LandPlant::News news = plant.finishPaidStage();
        // No stage was running, so the plant has stored the paid one for the next watering, and
        // the player is told so.
        if (!news.stageEnded) Tell::toast(msg::nextStageAtOnce);
        return news;
    };
    if (LandControlForm* form = garden()) {
        LandItem* item = form->field()->plot(plot);
        return item->changed(finish(item->plant_));
    }
    LandPlant plant(plot);
    plant.load();
    // `finish()` runs before `tellMutation()` begins, and the plant is passed by reference, so the
    // message reads the record as it is after the mutation.
    tellMutation(plant, finish(plant));
}

// The guide is passed on because a stage that ends under it must not mutate.
void LandItem::onJiaSuBtnTouched() { changed(plant_.finishStage(GardenGuide::current())); }

// A plant that has nothing to pay gives zeros, and no message appears. Afterwards `showBtn()`
// offers the next step: water below stage 5, the harvest at stage 5.
void LandItem::onJinBiBtnTouched() {
    const LandPlant::Pay pay = plant_.collect();
    if (pay.coins > 0) {
        Tell::money(REWARD_COINS, pay.coins);
        Tell::gain(msg::exp, pay.exp);
    }
    if (pay.fame > 0)
        Tell::toast(plant_.seed()->getFlowerName() + Tell::message(msg::fame) + "+" + std::to_string(pay.fame));
    showBtn(false);
}

void LandItem::onTimeResumeEnterForeground(float seconds, bool) {
    if (GardenGuide::current()) return;  // it ends the stages by itself, after the weeds that it is about to explain
    // Fractions are cut off: 90.7 seconds away pass as 90, in a single step.
    if (seconds >= 1) pass(static_cast<int>(seconds));
}

// Serves the one-second tick as well as the jump after a pause. `changed()` is called even without
// news, which keeps the countdown in an open info window running.
void LandItem::pass(int seconds) {
    const Store::Together newsOfAMutationToo;
    const LandPlant::News news = plant_.pass(seconds);
    for (auto kind : kBoth)
        if (news.appeared[kind]) showTrouble(kind);
    changed(news);
}

void LandItem::changed(const LandPlant::News& news) {
    if (auto* window = info_.get()) window->onPlantReduceTimeCall(plant_.secondsLeft());
    if (!news.stageEnded) return;
    // The plant now waits for its coins to be taken, so the clock has nothing to count until it is
    // watered again.
    active = false;
    refreshItemPlantShow();
    showBtn(false);
    plantNode_->stopActions();
    const float size = plantNode_->scale();
    plantNode_->setScale(size * 0.7f);
    plantNode_->run(
        act::sequence(act::scaleTo(0.15f, size * 1.12f), act::scaleTo(0.08f, size * 0.96f), act::scaleTo(0.08f, size)));
    tellMutation(plant_, news);
}

// --- potions ---

bool LandItem::covers(Vec2 at) const { return area_->hit(at) || (plantArea_->seen() && plantArea_->takesTouch(at)); }

// Stays until `hideMark()`, unlike `flash()`. A flash still running is stopped first, or its end
// would hide the mark.
void LandItem::mark() {
    mark_->stopActions();
    mark_->setVisible(true);
}

void LandItem::hideMark() {
    mark_->stopActions();
    mark_->setVisible(false);
}

// Expects a potion that `canTake()` accepts: `take()` subtracts one from the player's stock
// without looking at it.
void LandItem::onLandBeYaoJi(int potion) {
    const Store::Together andItsTask;
    plant_.take(potion);
    Notices::post(Notice_YaoShuiNumChangeCall);
    run(act::repeat(5, act::sequence(act::delay(0.3f), act::call([] { sound(RES_SOUND_ID::yaoshui); }))));
    // The record is already empty here, so nothing below applies; `digUp()` handles the picture.
    if (potion == potion::shovel) return digUp();

    if (GardenGuide* guide = GardenGuide::current()) guide->potionUsed();
    for (auto kind : kBoth) {
        if (LandTrouble::of(kind).potion != potion) continue;
        const TroubleShow& show = kTroubles[kind];
        TaskMgr::get().onOneTaskCompCall(show.task);
        Skeleton* can =
            Skeleton::create("res/spine/newadd/chuchong_chucao.json", "res/spine/newadd/chuchong_chucao.atlas");
        can->play(show.spray, false);
        // The record has the trouble as removed already, but its picture goes when the spray has
        // played for a second.
        playOn(root_->descendant(show.sprayNode), can, 1, [this, kind] { showTrouble(kind); });
    }
}

// The record is empty already; the picture follows.
void LandItem::digUp() {
    TaskMgr::get().onOneTaskCompCall(ETaskType::shovel);
    active = false;
    // Set back by `clearShow()` when the shovel is done. Until then the old plant stays in view
    // and taps are ignored.
    busy_ = true;
    mark_->setVisible(false);
    hideButtons();
    playOn(root_->descendant("Node_chanziAnim"),
           Layout::loadPlaying("res/ui/land/LandChanZiAnim.csb", "chanziAni", false), 1, [this] { clearShow(); });
}

// --- what is seen ---

/// A free plot, with nothing going on any more.
void LandItem::clearShow() {
    active = false;
    // Needed because stopping the holders below also drops their callbacks, among them the one
    // that would have ended `busy_` after sowing.
    busy_ = false;
    stopActions();
    unscheduleAll();
    hideButtons();
    mark_->setVisible(false);
    plantNode_->setVisible(false);
    root_->descendant("Node_partical")->setVisible(false);
    for (const char* name : {"Node_WaterAnim", "Node_plantAnim", "Node_chanziAnim", "Node_chucaoAnim",
                             "Node_chuchongAnim", "Node_chong"}) {
        Node* holder = root_->descendant(name);
        holder->stopActions();
        holder->removeAllChildren();
    }
    // Just hidden, not emptied like the others: `showTrouble()` switches the weeds on and off but
    // never creates them, whereas it makes a new pest each time.
    root_->descendant("Node_cao")->setVisible(false);
}

void LandItem::refreshItemData(bool quiet) {
    // Loading comes first because it may end a stage or let a trouble appear, and everything below
    // draws the result.
    plant_.load();
    clearShow();
    const bool locked = plant_.state() == State::locked;
    root_->find<ImageView>("Image_land")
        ->setPicture(locked ? "res/pic/land/landItemBg_1.png" : "res/pic/land/landItemBg_2.png");
    // After `clearShow()`, which sets it to false.
    active = plant_.state() == State::growing;
    refreshItemPlantShow();
    showBtn(quiet);
}

// Also covers a record whose seed is not in the table: the plant is hidden, and `changePlantImg()`
// is not reached without a seed.
void LandItem::refreshItemPlantShow() {
    const bool there = plant_.planted() && plant_.seed() && plant_.state() != State::locked;
    plantNode_->setVisible(there);
    if (!there) return;
    plantArea_->setTouchEnabled(plant_.stage() > 3);  // until then it is no higher than the plot's own area
    changePlantImg();
    // Neighbours don't sway in step.
    after(static_cast<float>(TovUtils::idleChance(200)) * 0.01f, "sway", [this] { playPlantAni(); });
    for (auto kind : kBoth) showTrouble(kind);
}

void LandItem::hideButtons() {
    for (Widget* button : {water_, coin_, bloom_, growing_}) button->setVisible(false);
}

void LandItem::showBtn(bool quiet) {
    hideButtons();
    Node* sparkle = root_->descendant("Node_partical");
    switch (plant_.state()) {
        case State::thirsty: water_->setVisible(true); break;
        case State::growing: growing_->setVisible(true); break;
        case State::grown: bloom_->setVisible(true); break;
        case State::paying: {
            coin_->setVisible(true);
            const bool inBloom = plant_.stage() == 5;
            // Nothing here but `clearShow()` hides the sparkle, so it stays on after the last
            // coins are taken, until the plot is cleared or loaded again.
            if (inBloom) sparkle->setVisible(true);
            if (quiet) break;
            sound(inBloom ? RES_SOUND_ID::mature_effect : RES_SOUND_ID::growup_effect);
            if (inBloom) break;
            Particles* burst = Particles::create("res/pic/plist/Effect_bianhuan1.plist");
            burst->setPosition(sparkle->position());
            burst->setRemoveWhenDone(true);
            root_->addChild(burst, 30);
            break;
        }
        default: break;
    }
    // Told of quiet refreshes too, with the state and not the button, so it also hears of empty
    // and locked plots.
    if (GardenGuide* guide = GardenGuide::current()) guide->buttonShown(plant_.state());
}

void LandItem::changePlantImg() {
    const int stage = plant_.stage();
    // Stages count from 1 and the list from 0: stage 5 shows the fifth picture.
    const int picture = plant_.seed()->growPicIds[static_cast<std::size_t>(stage - 1)];
    // The pumpkin wears its face in slots of its own.
    const char* pictures[4] = {};
    // Must live as long as `pictures`, which holds a bare pointer into this string.
    const std::string& usual = Player::get().getResPathById(picture);
    pictures[plant_.seed()->animTag == 2 ? 1 : 0] = usual.c_str();
    // These two replace what is in the first slot and add one or two more; a picture put in the
    // second slot by `animTag` stays.
    if (picture == 104050) {
        pictures[0] = "res/pic/seed/nangua_2.png";
        pictures[2] = "res/pic/seed/nangua_2_1.png";
    } else if (picture == 105050) {
        pictures[0] = "res/pic/seed/nangua_3.png";
        pictures[2] = "res/pic/seed/nangua_3_1.png";
        pictures[3] = "res/pic/seed/nangua_3_2.png";
    }
    // `pictures[2]` belongs to slot bianhua_3, and so on. Slots without a picture are hidden,
    // otherwise one used by an earlier plant or stage would stay visible.
    for (int i = 0; i < 4; ++i) {
        const std::string slot = "bianhua_" + std::to_string(i + 1);
        TovUtils::setSpineSlotVisible(plantPicture_, slot, pictures[i] != nullptr);
        if (pictures[i]) TovUtils::changeSpineSkin(plantPicture_, slot, "zhiwu_0", pictures[i]);
    }
}

void LandItem::playPlantAni() {
    const char* animation = plant_.stage() >= 3 ? "animation" : "idle";
    // An animation that already runs is left alone, so a refresh doesn't make the plant jump back
    // to its start.
    if (plantPicture_->playing() != animation) plantPicture_->play(animation, true);
}

// Draws what the record says now, so the same call serves for a trouble that appears and one that
// is gone. The pest's holder is emptied first, or repeated refreshes would pile up skeletons.
void LandItem::showTrouble(LandTrouble::Kind kind) {
    Node* holder = root_->descendant(kTroubles[kind].node);
    const bool there = plant_.has(kind);
    holder->setVisible(there);
    if (kind != LandTrouble::pests) return;
    holder->removeAllChildren();
    if (!there) return;
    Skeleton* pest = Skeleton::create("res/spine/newadd/chongzi.json", "res/spine/newadd/chongzi.atlas");
    pest->play("animation", true);
    holder->addChild(pest);
}

// A new flash replaces one still running, whose end would otherwise hide the mark too early.
void LandItem::flash(float seconds) {
    mark_->stopActions();
    mark_->run(act::sequence(act::show(), act::delay(seconds), act::hide()));
    mark_->setVisible(true);
}

/// Plays something on one of the plot's places, and takes it away again.
void LandItem::playOn(Node* holder, Node* animation, float seconds, std::function<void()> then) {
    // Starting anew on the same holder drops the earlier animation together with its `then`. A
    // `then` that ends `busy_` is lost that way, so whoever stops a holder has to reset the flag
    // as `clearShow()` does.
    holder->stopActions();
    holder->removeAllChildren();
    holder->setVisible(true);
    holder->addChild(animation);
    holder->run(act::sequence(act::delay(seconds), act::call([holder, then = std::move(then)] {
                                  holder->removeAllChildren();
                                  if (then) then();
                              })));
}
