/*
 * Leads the newcomer through her first plant as a chain of events. The garden, plot and bar report
 * what happened; each report shows a dialog or the pointing hand and records the step reached in
 * Player. What is allowed meanwhile hangs on a few fields: the one plot, whether the rose is sown,
 * and the potion needed now. The same plot state can come several times, so the recorded step and
 * the flags decide what it means.
 */
#include "garden/GardenGuide.h"

#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/WardrobeTables.h"
#include "garden/LandControlForm.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "garden/PlantBar.h"
#include "player/Player.h"
#include "ui/GuideDialogForm.h"
#include "ui/GuideHand.h"
#include "ui/Hud.h"
#include "ui/UIManager.h"

using namespace eng;
using Step = GuideStep;

static constexpr int kPlot = 1003;

static void reach(Step step) { Player::get().onGuideStep(step); }
/// Moves on to this step, if it stands at that one.
static void reach(Step at, Step next) {
    if (Player::get().getGuideStep() == at) reach(next);
}

GardenGuide* GardenGuide::current() {
    const auto* garden = UIManager::find<LandControlForm>();
    return garden ? garden->guide() : nullptr;
}

// Needs the garden's field and bar to exist already, as the plot is fetched at once. The listed
// buttons and lists are locked so that the player can't leave the path; the first dialog comes a
// second later.
GardenGuide::GardenGuide(LandControlForm* garden, PlantBar* bar)
    : garden_(garden), bar_(bar), plot_(garden->field()->plot(kPlot)) {
    for (const char* name : {"Image_Seed1", "Image_yaoji1", "Button_plantHide", "Btn_yaoshuiGuideShow",
                             "ScrollView_plant", "ScrollView_yaoshui"})
        button(name)->setTouchEnabled(false);
    garden->after(1, [] {
        GuideDialogForm::say(msg::guidePlant, [] {
            if (Hud* hud = Hud::current()) hud->pointAt("Btn_plant");
            reach(Step::plantingTold);
        });
    });
}

Widget* GardenGuide::button(const char* name) const { return garden_->find<Widget>(name); }

void GardenGuide::showDrag(int seedOrPotion) {
    if (const Node* cell = bar_->cellOf(seedOrPotion)) GuideHand::drag(cell, plot_);
}

// --- the seed ---

bool GardenGuide::mayDrag(const SeedData* seed) const { return seed && seed->id == seed::rose && !sown_; }

void GardenGuide::seedsShown() {
    plot_->mark();
    showDrag(seed::rose);
    reach(Step::seedsOpen);
}

// Called after a drag, whether it hit or missed. If nothing was sown, the hand shows the way
// again.
void GardenGuide::seedLetGo() {
    if (!sown_) showDrag(seed::rose);
}

/// From now on the player manages alone: after another start there is no guide.
void GardenGuide::sown() {
    // Set at once, before the delay: from here mayDrag() refuses another rose and beginsAnew() is
    // false.
    sown_ = true;
    Player::get().setYinDaoDone();
    plot_->after(0.5f, "guideSown", [this] {
        reach(Step::planted);
        GuideDialogForm::say(msg::guideWater, [this] {
            // Until this dialog is closed thirsty() stays silent, so the hand doesn't point at the
            // water under the open dialog.
            waterTold_ = true;
            GuideHand::tap(plot_->find<Widget>("Btn_water"));
            reach(Step::waterTold);
        });
    });
}

// --- water and coins ---

void GardenGuide::buttonShown(LandPlant::State state) {
    if (state == LandPlant::State::thirsty) thirsty();
    if (state == LandPlant::State::paying) coinsGrown();
    if (state == LandPlant::State::grown) inBloom();
}

void GardenGuide::thirsty() {
    if (!waterTold_) return;
    GuideHand::tap(plot_->find<Widget>("Btn_water"));
    // The plot gets thirsty several times, and the step it stands at tells which time this is.
    // Each line acts on its own step; at any other step the hand is shown and the step stays.
    reach(Step::coinsTold, Step::thirstyAgain);
    reach(Step::weedsGone, Step::thirstyAfterWeeds);
    reach(Step::moreCoins, Step::thirstyBeforePests);
}

/// Nobody waits for the next stage; but first come the weeds.
void GardenGuide::watered() {
    const LandPlantInfoStruct& record = plot_->plant().record();
    // Weeds go first when the record has both weeds and pests; 0 means that the plant has no
    // trouble.
    const int potion = !record.TimeCao.empty()     ? potion::weedKiller
                       : !record.TimeChong.empty() ? potion::insecticide
                                                   : 0;
    plot_->after(1, "guideTrouble", [this, potion] {
        if (potion) showTrouble(potion);
    });
    // Growth is pushed on through the plot's own button handler. With trouble it waits 3 seconds,
    // so that showTrouble(), due after 1, has already locked the coins; without it 1.5 seconds are
    // enough.
    plot_->after(potion ? 3 : 1.5f, "guideGrown", [plot = plot_] { plot->onJiaSuBtnTouched(); });
}

// The first coins get a dialog. Later ones get just the hand, and not even that while a potion is
// needed: then potionLetGo() points at them once the trouble is gone.
void GardenGuide::coinsGrown() {
    Widget* coins = plot_->find<Widget>("Btn_jb");
    if (!coinsTold_) {
        coinsTold_ = true;
        reach(Step::coinsGrown);
        GuideDialogForm::say(msg::guideCoins, [coins] {
            GuideHand::tap(coins);
            reach(Step::coinsTold);
        });
    } else if (!needed_) {
        GuideHand::tap(coins);
        reach(Step::moreCoins);
    }
}

// --- weeds and pests ---

void GardenGuide::need(int potion) {
    // The needed potion and the lock on the coins change together here; 0 clears the need and
    // frees the button.
    needed_ = potion;
    plot_->find<Widget>("Btn_jb")->setTouchEnabled(!potion);
}

void GardenGuide::showTrouble(int potion) {
    need(potion);
    const bool pests = potion == potion::insecticide;
    reach(pests ? Step::pestsCame : Step::weedsCame);
    GuideDialogForm::say(pests ? msg::guidePests : msg::guideWeeds, [this, pests] {
        reach(pests ? Step::pestsTold : Step::weedsTold);
        // For pests the hand goes straight to the potion in the bar. For weeds the tab must be
        // opened first, so it is unlocked here; pressing it leads to potionsShown(), which locks
        // it again.
        if (pests) return showDrag(potion::insecticide);
        Widget* tab = button("Image_yaoji1");
        tab->setTouchEnabled(true);
        GuideHand::tap(tab);
    });
}

void GardenGuide::potionsShown() {
    button("Image_yaoji1")->setTouchEnabled(false);
    showDrag(potion::weedKiller);
    reach(Step::weedKillerShown);
}

bool GardenGuide::mayDrag(const YaoShuiData& potion) const { return potion.id == needed_; }

void GardenGuide::potionUsed() { need(0); }

void GardenGuide::potionLetGo() {
    // Relies on potionUsed() having come first when the drop hit. A need that is still set means a
    // miss, and the drag is shown again.
    if (needed_) return showDrag(needed_);
    GuideHand::tap(plot_->find<Widget>("Btn_jb"));
    reach(Step::weedKillerShown, Step::weedsGone);
    reach(Step::pestsTold, Step::pestsGone);
}

// --- the first call ---

void GardenGuide::inBloom() {
    reach(Step::inBloom);
    GuideDialogForm::say(msg::guideRipe, [this] {
        GuideHand::tap(plot_->find<Widget>("Btn_over"));
        reach(Step::bloomTold);
    });
}

void GardenGuide::callOpened(Node* button) {
    reach(Step::callOpen);
    button->after(0.5f, [button] {
        // The callback goes through the button's whileHere(), because it uses the bare pointer at
        // a later time, when the dialog is done.
        GuideDialogForm::say(msg::guideCall, button->whileHere([button] {
            GuideHand::tap(button);
            reach(Step::callTold);
        }));
    });
}

void GardenGuide::called() {
    GuideHand::hide();
    reach(Step::called);
}

// The garment is left to be admired for a while before the dialog asks for the next tap.
void GardenGuide::garmentShown(Node* go) {
    go->after(GuideDialogForm::ADMIRING, [go] {
        GuideDialogForm::say(msg::guideFirstGarment, go->whileHere([go] {
            GuideHand::tap(go);
            reach(Step::garmentTold);
        }));
    });
}

// The garment's id is stored before the step moves on, so it is there for whatever follows in the
// dress room.
void GardenGuide::goingToWear(const DressData& garment) {
    Player::get().setYinDaoDressId(garment.id);
    GuideHand::hide();
    reach(Step::leftForDressRoom);
}
