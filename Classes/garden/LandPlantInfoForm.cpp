/*
 * Shows one plot's plant in a popup and turns a tap into a single choice handed back to the plot.
 * Setting up reads the saved record into a seed row and a stage, on which the later drawing,
 * pricing and video steps rely. While the stage stays the same, a tick only moves the time and the
 * gem price; when it changes, the plant is drawn again. A price is settled before the choice goes
 * out, and the popup closes on the way. The video is the exception: its reward goes to the plot
 * directly.
 */
#include "garden/LandPlantInfoForm.h"

#include <algorithm>
#include <utility>

#include "action/Action.h"
#include "basics/TovLayout.h"
#include "basics/TovUtils.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "garden/GardenGuide.h"
#include "garden/LandItem.h"
#include "garden/LandPlant.h"
#include "garden/SeedCall.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "ui/FameText.h"
#include "ui/GuideDialogForm.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/Video.h"

using namespace eng;

// Fails for an empty plot, and also when the table has no row for the plant: showPlant() then
// leaves seed_ null, and later steps read it without a check. So that test stands before open(),
// and the guide hears of the popup only once it is open.
bool LandPlantInfoForm::init() {
    if (!Form::init()) return false;
    if (Player::get().getLandPlantInfo(plot_).PlantId < 1) return false;
    load("land/landPlantInfo.csb");
    bindButtons();
    showPlant();
    if (!seed_) return false;
    open();
    if (GardenGuide* guide = GardenGuide::current()) guide->callOpened(node("btn_call_zsh"));
    report(moment::plantInfo);
    return true;
}

// While the guide runs this returns true without asking PopupForm, so the key does not reach the
// usual handling.
bool LandPlantInfoForm::onKeyBackPressedCall() { return GardenGuide::current() || PopupForm::onKeyBackPressedCall(); }

// During the guide the close and coin buttons take no touches; in bloom that leaves the gem call,
// which is free then, as the way on.
void LandPlantInfoForm::bindButtons() {
    onClick("Btn_close", [this] { dismiss(); })->setTouchEnabled(!GardenGuide::current());
    onClick("Btn_reward", [this] { choose(Choice::collect); });
    onClick("Btn_water", [this] { choose(Choice::water); });
    onClick("Btn_quick", [this] { onJiaSu(); });
    onClick("Btn_video", [this] { onVideo(); });
    onClick("btn_call_jb", [this] { onCall(Choice::callCoins); })->setTouchEnabled(!GardenGuide::current());
    onClick("btn_call_zsh", [this] { onCall(Choice::callGems); });
    onClick("btn_toHeCheng", [this] { onCall(Choice::synthesis); });
    text("Text_warter")->setText(Tell::message(msg::water));
}

// --- what it shows ---

void LandPlantInfoForm::showPlant() {
    const Player& player = Player::get();
    const LandPlantInfoStruct record = player.getLandPlantInfo(plot_);
    // A BianYiId above 0 marks a mutation and names the seed to show; otherwise PlantId does.
    seed_ = player.getSeedDataList().getSeedDataByID(record.BianYiId > 0 ? record.BianYiId : record.PlantId);
    if (!seed_) return;
    // The clamp keeps the picture index below within 0 to 4 whatever the record holds: stage 3
    // takes growPicIds[2].
    stage_ = std::clamp(record.PlantState, 1, 5);
    text("lab_name")->setText(seed_->getFlowerName());
    node("tag_bianyi")->setVisible(record.BianYiId > 0);
    text("Text_step_now")->setText(stage_);
    text("Text_step_next")->setText(stage_ + 1);

    ImageView* picture = image("icon");
    picture->setPicture(player.getResPathById(seed_->growPicIds[static_cast<std::size_t>(stage_ - 1)]));
    picture->setPosition(seed_->getPicRevisePos(stage_));
    Node* holder = node("Node_icon");
    // A redraw can come while the last movement still runs; that one is stopped first, so that two
    // do not scale the same node.
    holder->stopActions();
    holder->setScale(0.01f);
    holder->run(
        act::sequence(act::delay(0.2f), act::scaleTo(0.1f, 1.05f), act::scaleTo(0.1f, 0.98f), act::scaleTo(0.1f, 1)));

    const int fame = LandPlant::fameLevel(seed_->id);
    // Both panels hold texts of the same names, so each lookup starts from its own panel. A fame
    // level of 1 or less stays hidden.
    for (const char* panel : {"plantNode", "callNode"}) {
        FameText::show(text("Text_seedFame", node(panel)), fame);
        for (const char* part : {"Text_seedFame", "Text_title_seedFame"}) node(part, node(panel))->setVisible(fame > 1);
    }
    showCall();
}

// A seed chance of 60 with a fame part of 5 gives "60% +5%"; with a fame part of 0 it is just
// "60%".
static std::string written(const SeedCall::Chance& chance) {
    const std::string seed = std::to_string(chance.seed) + "%";
    return chance.fame > 0 ? seed + " +" + std::to_string(chance.fame) + "%" : seed;
}

/// What a call gives, its chances and its prices.
void LandPlantInfoForm::showCall() {
    std::string prize;
    switch (seed_->id) {
        case seed::bambooLeaf: prize = Tell::message(msg::leaves); break;
        case seed::chocolate: prize = Tell::message(msg::chocolate); break;
        case seed::lion: prize = Tell::message(msg::lionPart); break;
        case seed::surprise: prize = Tell::message(msg::anySuit) + Tell::message(msg::pieceOfSuit); break;
        case seed::pumpkin: prize = Tell::message(msg::pieceOfSuit); break;
        default: {
            // A suit that the table lacks leaves the name blank. Chinese takes no space between
            // the name and the words after it.
            const SuitData* suit = Player::get().getSuitDataList().getSuitDataByID(seed_->suitId);
            prize = (suit ? suit->getFullName() : "") + (TovSDK::get().isCNLanguage() ? "" : " ") +
                    Tell::message(msg::pieceOfSuit);
        }
    }
    text("lab_call_reward")->setText(prize);

    const int penalty = LandPlant::penalty(Player::get().getLandPlantInfo(plot_));
    const SeedCall::Chance forCoins = SeedCall::chance(*seed_, SeedCall::By::coins, penalty);
    auto *rate = text("Text_callRateNum_jb"), *loss = text("Text_callRateLoss_jb");
    rate->setText(written(forCoins));
    loss->setText(forCoins.loss > 0 ? "-" + std::to_string(forCoins.loss) + "%" : "");
    // Placed by the width of the rate, so the rate's text has to be set before this.
    loss->setX(rate->x() + rate->size().width + 8);
    text("Text_callRateNum_zsh")->setText(written(SeedCall::chance(*seed_, SeedCall::By::gems, penalty)));
    // Fame level 4 makes the coin call free here and in onCall(). The two conditions must stay
    // alike, or the price shown is not the price taken.
    text("Text_callCost_jb")
        ->setText(LandPlant::fameLevel(seed_->id) == 4 ? Tell::message(msg::free) : std::to_string(seed_->callCoins));
    const bool firstCall = GardenGuide::current();
    text("Text_callCost_zsh")->setText(firstCall ? Tell::message(msg::free) : std::to_string(seed_->callGems));

    const bool synthesis = !firstCall && seed_->unlockFame >= 1 && seed_->unlockFame <= 9;
    node("Node_hecheng")->setVisible(synthesis);
    if (synthesis) return;
    // Without the synthesis button the two call buttons get places of their own; with it they are
    // left where they stand.
    node("Node_call_jb")->setY(-180);
    node("Node_call_zsh")->setY(-260);
}

// Reads the record afresh but takes stage_ and seed_ from the last showPlant(). After a change of
// stage that has to run first, as in onPlantReduceTimeCall().
void LandPlantInfoForm::refreshData(int secondsLeft) {
    const LandPlantInfoStruct record = Player::get().getLandPlantInfo(plot_);
    using State = LandPlant::State;
    const State state = LandPlant::stateOf(record);
    const bool runs = state == State::growing, blooms = state == State::grown;
    node("plantNode")->setVisible(!blooms);
    node("callNode")->setVisible(blooms);
    node("timeNode")->setVisible(runs);
    node("rewardNode")->setVisible(state == State::paying);
    node("warterNode")->setVisible(state == State::thirsty);
    Node *step = node("Text_step"), *now = node("Text_step_now");
    Node *arrow = node("Image_arrow"), *next = node("Text_step_next");
    arrow->setVisible(runs);
    next->setVisible(runs);
    if (runs)
        TovLayout::sideBySide({step, now, arrow, next}, 0, 10);
    else
        TovLayout::sideBySide({step, now}, 0, 10);
    node("Node_icon")->setY(blooms ? -20 : -46);

    // A running stage shows what it will pay, any other what the last one paid.
    const SeedData* payer = LandPlant::payer(record);
    // Index 0 is the first stage's pay. Stage 3 running gives 2, its own pay; stage 3 still
    // thirsty gives 1, that of stage 2; stage 5 in bloom gives 3. Stage 1 before its first water
    // would give -1 and is held at 0.
    const int paid = std::clamp(runs ? stage_ - 1 : stage_ - 2, 0, 3);
    text("Text_reward")->setText(payer ? payer->rewardCoins[static_cast<std::size_t>(paid)] : 0);
    if (!runs) return;

    setGrowReduceTime(secondsLeft);
    const bool video = Video::ready(video::finishPlant);
    node("Btn_video")->setVisible(video);
    node("Btn_quick")->setX(video ? -100 : 0);
    if (!video) return;
    report(moment::finishPlantOffered);
    if (firstTime(haveShowVideoReduceTimeGuide)) GuideDialogForm::say(msg::guideVideo);
}

void LandPlantInfoForm::setGrowReduceTime(int secondsLeft) {
    // A stage length below 1 counts as 1, so the division below holds. With 30 of 120 seconds left
    // the bar stands at 75 percent; with more left than the stage lasts, at 0.
    const int left = std::max(0, secondsLeft), all = std::max(1, LandPlant::stageSeconds(*seed_, stage_));
    node<LoadingBar>("time_pro")
        ->setPercent(static_cast<float>(std::max(all - left, 0)) * 100 / static_cast<float>(all));
    text("Text_time")->setText(tov::TovUtils::countdown(left));
    constexpr int secondsForAGem = 30;
    // Rounds up, so a started half minute costs a whole gem: 60 seconds cost 2, 61 cost 3. At 0
    // seconds the price is 0, and onJiaSu() then does nothing.
    finishCost_ = (left + secondsForAGem - 1) / secondsForAGem;
    text("Text_cost")->setText(finishCost_);
}

void LandPlantInfoForm::onPlantReduceTimeCall(int secondsLeft) {
    const LandPlantInfoStruct record = Player::get().getLandPlantInfo(plot_);
    // A new stage changes picture, texts and buttons, so everything is drawn again. Within a stage
    // only the time moves, and without a start time there is none to show.
    if (record.PlantState != stage_) {
        showPlant();
        refreshData(secondsLeft);
        Haste::hasChanged();
    } else if (!record.PlantStartTime.empty()) {
        setGrowReduceTime(secondsLeft);
    }
}

// --- what the player chooses ---

void LandPlantInfoForm::choose(Choice choice) {
    if (closing()) return;
    close();
    // The callback is moved out before it runs, so choice_ is empty from here on and no later
    // choice can reach the plot.
    if (const auto call = std::exchange(choice_, {})) call(choice);
}

void LandPlantInfoForm::onJiaSu() {
    // Asks about the very wish that onVideo() plays, so that gems are not taken for a stage which
    // a video is already about to finish.
    if (finishCost_ < 1 || closing() || Video::comes(finishing())) return;
    if (Spend::gems(finishCost_, this, [this] { choose(Choice::finish); })) report(moment::finishPlantForGems);
}

// Plot and stage are part of the wish: once the plant has moved on, the next stage is a different
// one.
Video::Wish LandPlantInfoForm::finishing() const { return {video::finishPlant, 1, {plot_, stage_}}; }

void LandPlantInfoForm::onVideo() {
    report(moment::finishPlantVideo);
    // Captures the plot's number and not the form, so paying out does not depend on this popup.
    const auto pay = [plot = plot_] {
        report(moment::finishPlantWatched);
        LandItem::finishPaidStage(plot);
    };
    Video::play(finishing(), this, pay, [this] { dismiss(); }, {}, {Video::Say::stillLoading});
}

void LandPlantInfoForm::onCall(Choice by) {
    if (closing()) return;
    // One call at a time: the neighbours rest as well.
    delayEnableWidget(node<Widget>("btn_call_jb"));
    delayEnableWidget(node<Widget>("btn_call_zsh"));
    const auto call = [this, by] { choose(by); };
    if (by == Choice::callCoins) {
        Spend::coins(LandPlant::fameLevel(seed_->id) == 4 ? 0 : seed_->callCoins, this, call);
    } else if (by == Choice::synthesis) {
        call();
    } else if (GardenGuide* guide = GardenGuide::current()) {
        // The guide is told before choose() closes the popup. No gems are spent on this path,
        // which matches the "free" that showCall() writes.
        guide->called();
        call();
    } else {
        Spend::gems(seed_->callGems, this, call);
    }
}
