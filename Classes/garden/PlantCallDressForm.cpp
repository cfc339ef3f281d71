/*
 * Shows what one call brought and books it while the window is still being built. `init` sorts the
 * result number into garment, prize or failure; the matching show method fills in picture and
 * words, makes one of three button groups visible and, where something was won, gives it. `summon`
 * then hides all that and brings it back step by step, so it has to come after the show methods,
 * whose `buttons_` it animates. The ways out, `leave`, `onGo` and `callAgain`, grant nothing more:
 * they tell about money already paid, lead to another window or start the video.
 */
#include "garden/PlantCallDressForm.h"

#include <cstdlib>
#include <utility>

#include "action/Action.h"
#include "action/Easing.h"
#include "data/Edition.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "garden/GardenGuide.h"
#include "platform/TovSDK.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "ui/Layout.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

// The number `isHuoDongTime` is asked with; both the jigsaw pieces and the lion's way to its event
// window depend on it.
static constexpr int kSpringFestival = 1;

// Every state except `over` counts as running here.
static bool dragonBoatRuns() { return events().getEventState(season::dragonBoat) != EventCenterMgr::over; }
/// These editions offer a video after a success, too.
static bool offersMore() { return Edition::isHarder() && !GardenGuide::current(); }

bool PlantCallDressForm::init() {
    if (!Form::init() || !load("land/PlantCallDress.csb")) return false;
    // Garments have ids above 10000, so 10104 is looked up, while 3002 leaves `dress_` null and is
    // taken for a prize below. Later code tells a garment from the rest by `dress_` alone.
    dress_ = result_ > 10000 ? Player::get().getDressDataList().getDressDataByID(result_) : nullptr;
    // Has to come before the show methods: it hides all three button groups, and `showPart` then
    // makes one of them visible again.
    bindButtons();
    if (dress_)
        showDress();
    else if (result_ >= leaves && result_ <= pumpkin)
        showPrize();
    else
        showFailure();
    summon();
    report(moment::callShown);
    return true;
}

void PlantCallDressForm::bindButtons() {
    for (const char* way : {"Btn_later", "Btn_sell", "Btn_continue"}) onClick(way, [this] { leave(); });
    // While the guide runs the garment can't be put off; the guide leads on through `Btn_go`.
    node<Widget>("Btn_later")->setTouchEnabled(!GardenGuide::current());
    onClick("Btn_go", [this] { onGo(); });
    for (const char* part : {"Node_dressUp", "Node_sell", "Node_continue"}) {
        node(part)->setVisible(false);
        // Each group has its own video node under the same name, so the search starts at the group
        // and not at the window.
        Node* video = node("Node_onceVideo", node(part));
        video->setVisible(offersMore());
        onClick(node<Widget>("Btn_video", video), [this] { callAgain(); });
    }
    node("Text_videosellTip")->setVisible(offersMore());
    node("Btn_close")->setVisible(false);
}

// --- what came of it ---

void PlantCallDressForm::showDress() {
    Player& player = Player::get();
    // Asked before `give` hands the garment over, since afterwards a new one could pass for one
    // that was owned already. The words, the buttons and the message on leaving all follow this
    // answer.
    sold_ = player.getDressHaveGet(dress_->id);
    image("Image_icon")->setPicture(dress_->iconRes);
    widgetRunPiaoFuAnim(node("Image_icon"));

    Node* part = Layout::loadPlaying("res/ui/item/PlantCallDressTypeAnim.csb", "tagAnim", false);
    image("Image_icon", node("Image_tagbg", part))->setPicture(Player::getDressPartIconByPartTag(dress_->partTag));
    node("Node_dressTag")->addChild(part);

    text("Text_info")
        ->setText(Tell::message(sold_ ? msg::ownedGarment : msg::calledGarment) + dress_->getDressName() +
                  Tell::message(sold_ ? msg::ownedGarmentEnd : msg::calledGarmentEnd));
    showPart(sold_ ? "Node_sell" : "Node_dressUp");
    if (sold_) {
        image("Image_sell_tag")->setPicture(Player::getRewardIconByType(dress_->sellType));
        text("Text_sellNum")->setText(dress_->sellPrice);
    }
    give(*dress_);
}

// Hands the garment over. If `giveDress` answers a worth other than 0, that sum is paid in the
// garment's own kind of money. The task and the achievement for calling count in either case, and
// during the guide the garment's id is stored as well.
void PlantCallDressForm::give(const DressData& dress) {
    Player& player = Player::get();
    const Store::Together together;
    if (const int worth = player.giveDress(dress)) Earn::money(dress.sellType, worth, false);
    player.addRenWuCompletNum(RenWuData::callFlowers);
    player.addAhiveCompleteNum(AchiveData::callFlowers);
    if (GardenGuide::current()) Store::setInt(DataSave_XinShouYinDaoDress, dress.id);
}

void PlantCallDressForm::showPrize() {
    std::string picture;
    int message = 0;
    switch (result_) {
        case leaves:
            picture = "form/duanwu/icon_ruoye.png";
            message = dragonBoatRuns() ? msg::leavesCalled : msg::leavesCalledLate;
            // The leaves are added only while the festival runs, two for a plant; later the player
            // just reads the late message.
            if (dragonBoatRuns()) events().setDW2021EventRuoYeNum(events().getDW2021EventRuoYeNum() + leavesOfAPlant);
            break;
        case chocolate:
            picture = "form/duanwu/icon_qiaokeli.png";
            message = msg::chocolateCalled;
            break;
        case pumpkin:
            picture = "huodong/ws2021/nangua.png";
            events().setWS2021NanGuaGuoShiCount(events().getWS2021NanGuaGuoShiCount() + 1);
            message = msg::pumpkinCalled(EventCenterMgr::isInWS2021Days());
            break;
        default: {
            const char* const parts[] = {"tou", "shen", "wei"};  // head, body, tail
            // 3001 gives index 0 (tou), 3002 gives 1 (shen) and 3003 gives 2 (wei). The unsigned
            // remainder keeps the index within the array for other numbers too.
            picture = std::string("huodong/chunjie2021/event/tag_") +
                      parts[static_cast<unsigned>(result_ - lionPart) % 3] + ".png";
            message = msg::lionPartCalled;
            giveLionPart();
        }
    }
    image("Image_icon")->setPicture("res/pic/" + picture);
    widgetRunPiaoFuAnim(node("Image_icon"));
    text("Text_info")->setText(Tell::message(message));
    // The group with the way onward appears only if `leadsOn` finds a use for the prize now;
    // otherwise the player can just continue.
    showPart(leadsOn() ? "Node_dressUp" : "Node_continue");
}

// The part is booked first and in any case; the checks after it concern only the jigsaw piece.
// Result 3002 adds one of part 2.
void PlantCallDressForm::giveLionPart() {
    Player& player = Player::get();
    player.addShiZiPart(result_ - lionPart + 1, 1);
    // The lion sometimes brings a piece of the festival's jigsaw.
    const int pieces = player.getPinTuSuiPianNum(), planted = player.getPinTuPlantSuiPianNum();
    if (!TovSDK::get().isHuoDongTime(kSpringFestival) || !player.needsPinTuPieces()) return;
    // `planted` counts the pieces that came this way and ends them at 12. Below that, rolls 0 to
    // 19 of 0 to 99 win, which is one call in five.
    if (planted >= 12 || std::rand() % 100 >= 20) return;
    player.setPinTuSuiPianNum(pieces + 1);
    player.setPinTuPlantSuiPianNum(planted + 1);
    Tell::toastAfterwards(msg::jigsawPieceGot);
}

// Nothing is given here. The video button, which `bindButtons` set for successes, is decided anew:
// it needs the caller's offer and a video that is ready, and only an offer the player can see is
// reported.
void PlantCallDressForm::showFailure() {
    image("Image_icon")->setPicture("res/pic/land/callFailIcon.png");
    text("Text_info")->setText(Tell::message(msg::callFailed));
    node("Node_dressTag")->setVisible(false);
    showPart("Node_continue");
    const bool again = offerRetry_ && Video::ready(video::callAgain);
    node("Node_onceVideo", node("Node_continue"))->setVisible(again);
    if (again) report(moment::callAgainOffered);
}

// --- the summoning: two seconds, then the picture in its rays, then the words, and last the buttons ---

static void emerge(Node* part, float delay, float seconds) {
    // The layout's own scale is read before the part shrinks to 0.8 of it, so that the animation
    // ends at the size the layout gave. Opacity cascades so that the children fade in with their
    // parent.
    const float size = part->scale();
    part->setVisible(true);
    part->setCascadeOpacity(true);
    part->setOpacity(0);
    part->setScale(size * 0.8f);
    part->run(act::sequence(act::delay(delay), act::together(act::fadeIn(seconds),
                                                             act::ease(act::scaleTo(seconds, size), curve::backOut))));
}

// The effect plays alone for 2 seconds, then `reveal` shows the picture, and half a second later
// `speak` shows the words and buttons. Content and words are hidden separately because they return
// at different times.
void PlantCallDressForm::summon() {
    Node* words = node("Node_infoNode");
    content()->setVisible(false);
    words->setVisible(false);

    Node* stage = node("callAnimNode");
    stage->setPosition(content()->position() + Vec2{0, 135});
    Node* effect = Layout::loadPlaying("res/ui/item/PlantCallDressTeXiao.csb", "callAnim", false);
    Node* glow = Layout::loadPlaying("res/ui/item/plantCallDressBgAnim.csb", "bgAnim", true);
    glow->setVisible(false);
    node("Node_bg", effect)->addChild(glow);
    stage->addChild(effect);
    SoundManage::get().playSound(RES_SOUND_ID::summoning_effect);

    const bool good = result_ != failed;
    // Both steps run long after this method has returned, so they hold copies of the local values
    // and no references.
    const auto reveal = [this, glow, good] {
        content()->setVisible(true);
        if (good) emerge(glow, 0, 0.5f);  // while the flash goes out
        openFormScaleNode(node("Image_icon"), 0);
        SoundManage::get().playSound(good ? RES_SOUND_ID::summongood_effect : RES_SOUND_ID::summonbad_effect);
        if (result_ == leaves && dragonBoatRuns()) Tell::gain(msg::leaves, 1);
        if (result_ == pumpkin) Tell::toast(Tell::message(msg::youGot) + Tell::message(msg::aPumpkin));
    };
    const auto speak = [this, words] {
        words->setVisible(true);
        emerge(node("Node_words"), 0, 0.25f);
        // A failure has hidden the tag, and fading it in would make it visible again.
        if (node("Node_dressTag")->visible()) emerge(node("Node_dressTag"), 0.1f, 0.25f);
        // The words start at once, the tag after 0.1 and the buttons after 0.2 seconds, so
        // everything stands 0.45 seconds after `speak`.
        emerge(buttons_, 0.2f, 0.25f);
        Haste::hasChanged();  // she may have tapped all the while
        if (GardenGuide* guide = GardenGuide::current()) guide->garmentShown(words->descendant("Btn_go"));
    };
    stage->run(act::sequence(act::delay(2), act::call(reveal), act::delay(0.5f), act::call(speak)));
}

// --- the ways out ---

void PlantCallDressForm::leave() {
    // A second tap while the window closes would otherwise tell of the sale twice. The money
    // itself was paid in `give`.
    if (closing()) return;
    if (sold_) Tell::money(dress_->sellType, dress_->sellPrice);
    close();
}

bool PlantCallDressForm::onKeyBackPressedCall() {
    // `Node_infoNode` becomes visible in `speak`, so for the first 2.5 seconds the key does
    // nothing, and during the guide it never leaves.
    if (node("Node_infoNode")->visible() && !GardenGuide::current()) leave();
    return true;
}

/// A chocolate is a chocolate, and out of season nobody wants leaves or a part of the lion.
bool PlantCallDressForm::leadsOn() const {
    return (result_ == leaves && dragonBoatRuns()) || result_ == pumpkin ||
           (result_ >= lionPart && TovSDK::get().isHuoDongTime(kSpringFestival));
}

void PlantCallDressForm::onGo() {
    using W = WINDOW_ID;
    if (dress_) {
        // Noted before the switch, so that the dressing room can find the garment to show.
        Player::get().setNewDressIdToShow(dress_->id);
        if (GardenGuide* guide = GardenGuide::current()) guide->goingToWear(*dress_);
        return SceneManager::get().switchTo(EGameFormId::dressRoom);
    }
    // The result is copied because the function runs as part of closing and should not depend on
    // the window's members.
    close([result = result_] {
        constexpr int wheel = 3, lion = 3, demon = 3;  // the pages
        if (result == leaves) return UIFactory::open(W::DW2021EventForm, {wheel});
        if (result == pumpkin && EventCenterMgr::isInWS2021Days() < 1)
            return UIFactory::open(W::WS2021GameForm, {demon});
        // A pumpkin that was not sent to its event above passes this check too, since the range
        // ends below 4000, and goes on to synthesis.
        if (result >= lionPart && result < pumpkin) return UIFactory::open(W::ChunJie2021EventForm, {lion});
        report(moment::synthesisFromCall);
        return UIFactory::open(W::HeChengForm);
    });
}

void PlantCallDressForm::callAgain() {
    report(moment::callAgainVideo);
    // Without a video the window stays open and the result stands, so the player can try again or
    // leave.
    if (!Video::ready(video::callAgain)) return sold_ ? Tell::inform(msg::noVideo) : Tell::toast(msg::videoLoading);
    // This way out skips `leave`, so the sale has to be told here.
    if (sold_) Tell::money(dress_->sellType, dress_->sellPrice);
    removeFromParent();
    if (const auto call = std::exchange(videoCall_, {})) call();
}
