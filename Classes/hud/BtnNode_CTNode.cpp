/*
 * Keeps the money counters, the strip of keys and the two dress-room offers up to date. Player and
 * Store hold the values; each refresh reads them anew, and notices start most refreshes, so no
 * amount is kept here. What is kept is each money icon with its resting place, which the flying
 * coins aim at and the shaking returns to. The counters have to be set up before the first
 * refreshMoney.
 */
#include "hud/BtnNode_CTNode.h"

#include <algorithm>

#include "action/Action.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "hud/ControlMenuForm.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"

using namespace eng;

BtnNode_CTNode::BtnNode_CTNode(ControlMenuForm* hud) : ControlBtnBaseNode(hud, "BtnNode_CT", {-800, 0}, 0.01f) {}

bool BtnNode_CTNode::init() {
    if (!ControlBtnBaseNode::init()) return false;
    // Both counters are filled before refreshMoney, which writes through their text pointers.
    initCounter(Money::coins, "Image_bg_jb", "Image_tag_jb", "Text_num_jb", "Btn_add_jb");
    initCounter(Money::gems, "Image_bg_zsh", "Image_tag_zsh", "Text_num_zsh", "Btn_add_zsh");
    observe(Notice_Gold_Change, [this](const std::string&) { refreshMoney(); });
    refreshMoney();

    // Hidden until the HUD's setHuoDongShow asks for the strip; refreshKeys fills it all the same,
    // so it is right when it appears.
    setHuoDongShow(false);
    for (const char* notice : {Notice_KeyBoxChange, Notice_New_Day})
        observe(notice, [this](const std::string&) { refreshKeys(); });
    refreshKeys();

    hud_->onButton(hud_->node<Widget>("Btn_newDress"), [this] {
        report(moment::newSuitButton);
        hud_->openWindow("Btn_newDress");
    });
    setShown("Btn_newDress", inDressRoom() && TovSDK::get().canPayEstimate());
    // Without the pack the newcomer's board moves into its place and leaves no gap.
    if (!hud_->node("Btn_newDress")->visible()) hud_->node("Btn_xinshourenwu")->setX(hud_->node("Btn_newDress")->x());
    // The first refresh comes with refreshDotVisible, which the HUD calls just before the groups
    // slide in.
    observe(Notice_XinShouRenWuChange, [this](const std::string&) { refreshXinShouRenWuDot(); });
    return true;
}

// --- coins and gems ---

void BtnNode_CTNode::initCounter(Money money, const char* plate, const char* icon, const char* number,
                                 const char* add) {
    Node* tag = hud_->node(icon, group_);
    // The resting place is noted before the icon ever shakes; read during a shake it would be off
    // by up to 3.
    counter(money) = {tag, tag->position(), hud_->node<Text>(number, group_)};
    const auto buy = [money] {
        if (MainForm* form = MainForm::current())
            form->showShopForm(money == Money::coins ? EUIShopType::coins : EUIShopType::gems);
    };
    for (const char* name : {plate, add}) hud_->onButton(hud_->node<Widget>(name, group_), buy);
    // onButton has just switched the scaling on, so this must come after it.
    hud_->node<Widget>(plate, group_)->setTouchShouldScale(false);
}

void BtnNode_CTNode::refreshMoney() {
    counter(Money::coins).number->setText(Player::get().getPlayerJb());
    counter(Money::gems).number->setText(Player::get().getPlayerZsh());
}

Vec2 BtnNode_CTNode::iconAt(Money money) const {
    const Counter& counted = counter(money);
    // Gives the point where the icon will rest, whatever moves now. `iconPlace` leaves out a
    // shake, and the difference leaves out the slide: with the group still 800 left of its place,
    // 800 is added to x.
    return counted.icon->parent()->toWorld(counted.iconPlace) + place_ - group_->position();
}

void BtnNode_CTNode::shakeIcon(Money money) {
    const auto& [icon, place, number] = counter(money);
    // A shake may be cut short here, but the new one moves between fixed points and ends on
    // `place`, so the icon does not wander. Four rounds of four moves take 0.32 seconds.
    icon->stopActions();
    icon->run(act::repeat(4, act::sequence(act::moveTo(0.02f, place + Vec2(0, 3)), act::moveTo(0.02f, place),
                                           act::moveTo(0.02f, place - Vec2(0, 3)), act::moveTo(0.02f, place))));
}

// --- the day's keys ---

void BtnNode_CTNode::setHuoDongShow(bool shown) { setShown("Node_HuoDong", shown); }

void BtnNode_CTNode::refreshKeys() {
    const Player& player = Player::get();
    // The first count that reaches 3 decides. With both at 3 the text is moreKeysTomorrow and not
    // keysWait; keysFromHarvest is left for when both are below 3.
    const int words = player.getKeyBoxPlantKeyNum() >= 3 ? msg::moreKeysTomorrow
                      : player.getKeyBoxKeyCount() >= 3  ? msg::keysWait
                                                         : msg::keysFromHarvest;
    hud_->node<Text>("Text_huodongInfo", group_)->setText(Tell::message(words));
    // With a count of 2, tags 1 and 2 get yaoshi_2 and tag 3 gets yaoshi_1. A count above 3 looks
    // like 3.
    for (int i = 1; i <= 3; ++i)
        hud_->node<ImageView>("Tag_key_" + std::to_string(i), group_)
            ->setPicture(player.getKeyBoxKeyCount() >= i ? "res/pic/huodong/renwu/jiugong/yaoshi_2.png"
                                                         : "res/pic/huodong/renwu/jiugong/yaoshi_1.png");
}

// --- red dots ---

void BtnNode_CTNode::refreshDotVisible() {
    refreshNewDressDotShow();
    refreshXinShouRenWuDot();
}

void BtnNode_CTNode::refreshNewDressDotShow() {
    // Opening the window does not clear this dot; it stays until the saved flag is set.
    setDot("Btn_newDress", !Store::getBool(DataSave_SD2021NewDressHaveBuy));
}

void BtnNode_CTNode::refreshXinShouRenWuDot() {
    enum { open, done, rewarded };
    const std::vector<int> states = Player::get().getXinShouRenWuStates();
    // One state below `rewarded` is enough to keep the board, and an empty list hides it. States
    // 2, 1, 0 show the board with a dot; 2, 2, 0 show it without one, as nothing waits to be
    // collected.
    setShown("Btn_xinshourenwu", inDressRoom() && !std::ranges::all_of(states, [](int s) { return s >= rewarded; }));
    setDot("Btn_xinshourenwu", std::ranges::count(states, done) > 0);
}
