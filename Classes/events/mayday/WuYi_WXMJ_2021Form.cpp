/*
 * Draws the flower fight that TapFight keeps, feeds it taps and seconds, and pays for beaten
 * flowers. Damage from a tap, the auto tap or the star light goes through reduceHp, which shows
 * the reward when the flower falls; the fight moves on when the reward's callback calls advance.
 * Time away is settled by catchUp, except for a video's, which is skipped. The two flags set by
 * waitForVideo tell these cases apart: videoRuns_ halts the ticking, and skipReturn_ marks the
 * next return to the foreground as one from a video.
 */
#include "events/mayday/WuYi_WXMJ_2021Form.h"

#include <utility>
#include <vector>

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "data/GradeLists.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/PurchaseId.h"
#include "data/VideoId.h"
#include "events/SuitReport.h"
#include "player/Player.h"
#include "shop/Goods.h"
#include "shop/Purchase.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;

// In the order of TapFight::Booster, because refreshBooster uses the booster as the index.
static constexpr const char* kNodes[] = {"Node_autoTap", "Node_double", "Node_xingguang"};

WuYi_WXMJ_2021Form::WuYi_WXMJ_2021Form() : PopupForm(ID, ad::eventCloses) {}

bool WuYi_WXMJ_2021Form::init() {
    if (!Form::init() || !Form::load("huodong/wuyi2021/wuyiWXMJ.csb")) return false;
    node<ScrollView>("ScrollView_road")->setTouchEnabled(false);
    monster_ = Skeleton::create("res/spine/shirenhua/shirenhua.json", "res/spine/shirenhua/shirenhua.atlas", 0.8f);
    monster_->play("idle", true);
    node("Node_guaiwu")->addChild(monster_);
    hand_ = node("tag_hand");
    // Kept before hideHand, which puts the hand back to this place.
    handPlace_ = hand_->position();
    hideHand();

    constexpr float fiveTapsASecond = 0.2f;
    onClick(
        "Panel_touch",
        [this] {
            hideHand();
            reduceHp(fight_.tapDamage());
        },
        fiveTapsASecond);
    const auto onButton = [this](const char* booster, std::function<void()> call) {
        // The buttons share one name, so each is looked up below its own node.
        onClick(node<Widget>("Btn_video", node(booster)), [this, call = std::move(call)] {
            hideHand();
            call();
        });
    };
    onButton("Node_yiyin", [this] {
        watch(video::attractMonsters, moment::lureVideo, [](TapFight& fight) {
            // By the time the video is paid, a wave may already be running; it must not be thrown
            // back to flower 1.
            if (fight.running()) return;
            fight.startWave();
            report(moment::waveStarted);
        });
    });
    onButton("Node_autoTap", [this] {
        watch(video::autoTap, moment::autoTapVideo, [](TapFight& fight) {
            fight.start(TapFight::autoTap);
            report(moment::autoTap);
        });
    });
    onButton("Node_double", [this] {
        watch(video::doubleDamage, moment::doubleVideo, [](TapFight& fight) {
            fight.start(TapFight::doubleDamage);
            report(moment::doubleDamage);
        });
    });
    onButton("Node_xingguang", [this] { useStarLight(); });
    refreshData();
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::WuYi_WXMJInfo_2021Form); });
    onClick("Btn_close", [this] { dismiss(); });

    // Settles the time since the last visit before the timer below starts to count seconds.
    catchUp();
    if (fight_.firstVisit()) UIFactory::open(WINDOW_ID::WuYi_WXMJInfo_2021Form);
    every(1, "second", [this](float) { onUpdate(); });
    open();
    return true;
}

// --- the fight ---

void WuYi_WXMJ_2021Form::onUpdate() {
    // Neither the boosters nor the wait for the hand advance during a video or while a reward is
    // shown.
    if (videoRuns_ || fight_.resting()) return;
    // Noted before the tick: a booster with 1 second left is at 0 afterwards, yet needs one more
    // refresh to swap its time for the button.
    const bool ran[] = {fight_.secondsLeft(TapFight::autoTap) > 0, fight_.secondsLeft(TapFight::doubleDamage) > 0,
                        fight_.secondsLeft(TapFight::starLight) > 0};
    if (const int damage = fight_.tick()) reduceHp(damage);
    for (int booster = 0; booster < TapFight::boosters; ++booster)
        if (ran[booster]) refreshBooster(static_cast<TapFight::Booster>(booster));

    constexpr int patience = 180;
    // Equal and not greater, so the hand's endless action starts once. The count runs on past 180
    // until hideHand sets it to 0.
    if (idleSeconds_++ == patience) showHand();
}

void WuYi_WXMJ_2021Form::reduceHp(int damage) {
    if (!fight_.running()) return;
    showReduceHp(damage);
    // The beaten flower and its reward are stored under one Together; it is the same in catchUp.
    const Store::Together paidOnce;
    if (fight_.hit(damage)) showReward();
    refreshMonster();
}

void WuYi_WXMJ_2021Form::showReduceHp(int damage) {
    monster_->play("touch", false);
    monster_->queue("idle", true);
    Text* number = Text::create("-" + std::to_string(damage), 34);
    number->setColor({255, 0, 0});
    number->setOutline(Color::white(), 3);
    number->setPosition(0, 15);
    number->run(act::sequence(act::moveBy(1, {0, 100}), act::removeSelf()));
    node("Node_diaoxie")->addChild(number);
}

void WuYi_WXMJ_2021Form::catchUp() {
    {
        const Store::Together paidOnce;
        if (fight_.catchUp()) showReward();
    }
    refreshAll();
}

void WuYi_WXMJ_2021Form::onTimeResumeEnterForeground(float /*seconds*/, bool /*newDay*/) {
    // The flag is used up here, so the next return counts its time again.
    if (std::exchange(skipReturn_, false)) return fight_.skipTime();  // from a video
    catchUp();
}

/// Gems, or one of the missing garments.
void WuYi_WXMJ_2021Form::showReward() {
    // Read now, because advance in the callback below changes the number.
    const int monster = fight_.monster();
    report(moment::flowerBeaten(monster));
    const bool withGarment = monster == TapFight::withGarment || monster == TapFight::monsters;
    // Flowers 4 and 9 draw a garment. With 0 the gems are paid instead: 1, 2 and 3 for the first
    // three flowers, 5 from the fourth on.
    const int garment = withGarment ? drawId(Player::get().getMissingDresses(17001)) : 0;
    if (garment) SuitReport::garment(moment::jungleGarment, garment);
    if (monster == 1) report(moment::firstFlowerBeaten);
    if (monster == 3) report(moment::thirdFlowerBeaten);
    if (garment) report(moment::flowerGarment);
    // If the window goes before the callback runs, the fight is saved as rewarded, and the
    // TapFight constructor moves it on next time.
    Rewards::showBought(
        garment ? RewardData(REWARD_DRESS, {garment, 1}) : RewardData(REWARD_GEMS, {monster <= 3 ? monster : 5}),
        whileHere([this] {
            fight_.advance();
            refreshAll();
        }));
}

// --- boosters ---

/// Its time passes neither for the fight nor for the boosters.
void WuYi_WXMJ_2021Form::watch(int placement, const Moment& asked, void (*watched)(TapFight&)) {
    // watched is a plain function that captures nothing, so it can be applied to whichever
    // TapFight exists when the video has been paid, even if this window is gone.
    constexpr float untilItCovers = 5, untilTheGameIsBack = 2;
    const auto pay = [placement, watched] {
        report(moment::boosterWatched, placement - video::attractMonsters + 1);
        const auto begin = [watched] {
            // Looked up anew and not taken from this, because the window may have been closed
            // during the video.
            auto* window = UIManager::find<WuYi_WXMJ_2021Form>();
            if (!window) window = UIFactory::open<WuYi_WXMJ_2021Form>();  // it was closed meanwhile: back to the fight
            if (!window) return;
            watched(window->fight_);
            window->refreshAll();
        };
        if (!MainForm::current()) {  // whoever leaves the game now still has it; in a room its time begins anew
            // This one loads the saved fight, and watched saves it again. When begin calls watched
            // a second time nothing is doubled: start sets the timer to 60 seconds and does not
            // add to it, and a running wave is left alone.
            TapFight fight;
            watched(fight);
        }
        Tell::inARoom(begin);
    };
    const auto goOn = [this] { waitForVideo(false, untilTheGameIsBack); };
    // If nothing plays, the flags stay as they are and the fight goes on.
    if (!Video::play(placement, this, pay, goOn, goOn)) return;
    // Five seconds bridge the time until the video covers the game. Afterwards goOn lets the
    // seconds tick again at once, but keeps skipReturn_ for two more, in case the return to the
    // foreground comes after it.
    waitForVideo(true, untilItCovers);
    report(asked);
}

/// Ends by itself, so that a video which never comes stops nothing.
void WuYi_WXMJ_2021Form::waitForVideo(bool runs, float seconds) {
    videoRuns_ = runs;
    skipReturn_ = true;
    after(seconds, "video", [this] { videoRuns_ = skipReturn_ = false; });
}

void WuYi_WXMJ_2021Form::useStarLight() {
    if (!Goods::isBought(purchase::mayDayPack)) {
        if (UIFactory::open(WINDOW_ID::WuYiPurchse2021Form)) Tell::toast(msg::needsMayDayPack);
        return;
    }
    // Its timer does no damage in tick; it only keeps the star light from being used again for 60
    // seconds.
    if (!fight_.running() || fight_.hp() < 1 || fight_.secondsLeft(TapFight::starLight) > 0) return;
    fight_.start(TapFight::starLight);
    refreshBooster(TapFight::starLight);
    // Half of what is left, rounded down: 110 loses 55, and 1 loses 0. So the star light alone
    // does not beat a flower.
    reduceHp(fight_.hp() / 2);
    report(moment::starLight);
}

// --- what is seen ---

void WuYi_WXMJ_2021Form::refreshData() {
    // Who owns the pack keeps the star light even where nothing can be bought.
    node("Node_xingguang")->setVisible(Purchase::possible() || Goods::isBought(purchase::mayDayPack));
}

void WuYi_WXMJ_2021Form::refreshAll() {
    refreshMonster();
    refreshLure();
    for (const auto booster : {TapFight::autoTap, TapFight::doubleDamage, TapFight::starLight}) refreshBooster(booster);
}

void WuYi_WXMJ_2021Form::refreshMonster() {
    for (const char* name : {"Node_guaiwu", "Node_hp"}) node(name)->setVisible(fight_.running());
    node<LoadingBar>("LoadingBar_hp")
        ->setPercent(static_cast<float>(fight_.hp()) * 100 / static_cast<float>(fight_.maxHp()));
    text("Text_hp")->setText(std::to_string(fight_.hp()) + "/" + std::to_string(fight_.maxHp()));
    text("Text_step")->setText(fight_.monster());
}

static void setBtnEnable(Widget* button, bool on) {
    button->setEnabled(on);
    button->find<Node>("Text_normal")->setVisible(on);
    button->find<Node>("Text_gray")->setVisible(!on);
}

void WuYi_WXMJ_2021Form::refreshLure() {
    setBtnEnable(node<Widget>("Btn_video", node("Node_yiyin")), !fight_.running());
    if (fight_.running()) return;
    report(moment::lureOffered);
}

void WuYi_WXMJ_2021Form::refreshBooster(TapFight::Booster booster) {
    Node* place = node(kNodes[booster]);
    auto* button = node<Widget>("Btn_video", place);
    const int left = fight_.secondsLeft(booster);
    // The video boosters need a running wave; the star light also needs health to halve, which a
    // beaten flower has not.
    const bool usable = fight_.running() && (booster != TapFight::starLight || fight_.hp() > 0);
    // Either the button or the remaining time is seen.
    button->setVisible(left == 0);
    text("Text_time", place)->setVisible(left > 0);
    text("Text_time", place)
        ->setText(tov::TovUtils::toStringForMinuteTime(static_cast<float>(left)) + ":" +
                  tov::TovUtils::toStringForSecondTime(static_cast<float>(left)));
    setBtnEnable(button, usable);
    // An offer is reported when its button can really be pressed, so not while the booster runs or
    // between waves.
    if (left > 0 || !usable || booster == TapFight::starLight) return;
    report(booster == TapFight::autoTap ? moment::autoTapOffered : moment::doubleOffered);
}

void WuYi_WXMJ_2021Form::hideHand() {
    idleSeconds_ = 0;
    // Stopped first, then put back, because the movement may be cut off halfway.
    hand_->stopActions();
    hand_->setVisible(false);
    hand_->setPosition(handPlace_);
}

void WuYi_WXMJ_2021Form::showHand() {
    // Builds a new action at each call, as the sequence below holds two taps and then a second's
    // pause.
    const auto tap = [this] {
        return act::sequence(act::moveTo(0.3f, handPlace_ + Vec2{5, 20}), act::moveTo(0.3f, handPlace_));
    };
    hand_->setVisible(true);
    hand_->run(act::forever(act::sequence(tap(), tap(), act::delay(1))));
}
