/*
 * Builds the title screen in one pass of `init`, which also runs the profile steps, and then waits
 * for the start button. A touch inside its outline plays "start"; when that ends, `onStartAnimEnd`
 * either enters the game or brings the button back. `startPressed` bars a second touch in between,
 * and `offlineStartSeen` makes the next start that succeeds begin the services again.
 * `beginServices` is reached from `init`, from the closing notice or from `enterGame`, so it has
 * to bear being called more than once.
 */
#include "app/HomeForm.h"

#include <algorithm>

#include "action/Action.h"
#include "anim/Skeleton.h"
#include "basics/TovLayout.h"
#include "basics/TovUtils.h"
#include "data/Edition.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/SavedDay.h"
#include "draw/Renderer.h"
#include "minigames/MiniGameVisit.h"
#include "platform/Consent.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/SavedValue.h"
#include "scene/Director.h"
#include "store/Store.h"
#include "ui/Layout.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/SoundManage.h"

using namespace eng;
using tov::TovUtils;

bool HomeForm::init() {
    if (!Form::init()) return false;
    resetHuoDongData();
    TovSDK::get().hideBannerAD();
    if (!load("home/Home.csb")) return false;
    placeNodes();
    showNoticeLine();
    showCover();
    showEntries();
    showPrivacyTexts();
    if (Form* toasts = UIFactory::show(WINDOW_ID::TipMoveUpForm)) root()->addChild(toasts, 10);

    // The seeds come before the guide: `prepareGuide` ends the guide for a player without a rose,
    // so a new player would lose it if the two were swapped.
    giveStarterSeeds();
    prepareGuide();
    // The panel takes a touch wherever it lands, and the listener then tests the button's outline.
    // It uses `startAnim`, so `showCover` must have run.
    node("Panel_touch")->listenTouches({.began = [this](const Touch& touch) {
        onTouchBeginListener(touch.start);
        return true;
    }});
    after(0.1f, [this] { showIconAd(); });
    SoundManage::get().playMusic(RES_SOUND_ID::start_bgm);
    judgeNewcomerTasks();
    Player::get().setSignChecked(false);
    TovSDK::get().isNewUserFirstDay();  // the first time, it writes the day down
    Consent::given() ? beginServices() : offerPrivacyNotice();
    return true;
}

// The platform shows these ads, not the form's nodes, so they don't go away with the form and must
// be hidden here.
HomeForm::~HomeForm() {
    TovSDK::get().hideBannerAD();
    TovSDK::get().hideOptAD();
}

// --- what one sees ---

void HomeForm::placeNodes() {
    using A = TovAlignment;
    TovLayout::fillScreen(image("Image_bg"), "res/pic/home/bg.png");
    for (const auto& [name, alignment] : {std::pair{"Image_bg", A::centre},
                                          {"Text_tip_cn", A::topLeft},
                                          {"Text_tip_en", A::topLeft},
                                          {"aniNode", A::bottomCentre},
                                          {"logoNode", A::topCentre},
                                          {"Button_icon", A::bottomRight},
                                          {"Image_iocnbg", A::bottomRight},
                                          {"Button_miniGame", A::bottomLeft},
                                          {"Btn_gengduojingcai", A::bottomRight},
                                          {"Node_yinsi", A::bottomCentre},
                                          {"Node_yinsi_en", A::bottomCentre}})
        TovLayout::setRelativePos(node(name), alignment);
    // The cover grows with a tall screen. On a wide one it keeps its size.
    Node* cover = node("aniNode");
    cover->setScale(cover->scale() * TOV_SCALE_Y);
}

// The stores say where the garden is kept, the channels where customer service is.
void HomeForm::showNoticeLine() {
    TovSDK& sdk = TovSDK::get();
    const bool service = Edition::isChannel() && !sdk.isHuaWeiChannel() && sdk.canShowKeFu();
    node("Text_tip_cn")->setVisible(service);
    node("Text_tip_en")->setVisible(Edition::isStore());
}

static Skeleton* addSkeleton(Node* parent, const std::string& file, const char* animation) {
    Skeleton* skeleton = Skeleton::create("res/spine/home/" + file + ".json", "res/spine/home/" + file + ".atlas");
    parent->addChild(skeleton);
    skeleton->play(animation, true);
    skeleton->advance(0);
    return skeleton;
}

// The stores share one logo file with an animation for each language: `kAppStore` with
// `Edition::chinese` false plays "logo_en". The two Drelk editions have a file each and play
// "logo_zhong" in either language.
static void addLogo(Node* parent) {
    switch (Edition::versionType) {
        case Edition::kGooglePlay:
        case Edition::kAppStore:
            addSkeleton(parent, "logo/logo_gp/logo", Edition::chinese ? "logo_cn" : "logo_en");
            break;
        case Edition::kDrelkNormal: addSkeleton(parent, "logo/logo_drelk_qv/logo", "logo_zhong"); break;
        case Edition::kDrelkIos: addSkeleton(parent, "logo/logo_drelk_jr/logo", "logo_zhong"); break;
        default: parent->setVisible(false);  // these channels show none
    }
}

/// All that moves on the screen; gives the start button's animation.
static Skeleton* addCover(Node* root) {
    // Needs only a tree loaded from the home layout, not a form, so that `drawAhead` and
    // `showCover` build the same picture.
    addSkeleton(root->descendant("personNode"), "fengmian/fengmian", "animation2");
    addSkeleton(root->descendant("girlNode"), "fengmian/girl", "idle");
    addLogo(root->descendant("logoNode"));
    return addSkeleton(root->descendant("startNode"), "start/start", "animation");
}

void HomeForm::drawAhead() {
    Node* whole = Layout::load("res/ui/home/Home.csb");
    addCover(whole);
    Renderer::get().drawAhead(whole);
}

void HomeForm::showCover() {
    startAnim = addCover(root());
    // This hears the skeleton and not one animation, which is why `onStartAnimEnd` asks first what
    // was playing.
    startAnim->onEnd([this] { onStartAnimEnd(); });
}

void HomeForm::showEntries() {
    iconButton = node<Button>("Button_icon");
    onClick(iconButton, [] {
        if (TovSDK::get().HaveDevAd()) TovSDK::get().ClickDevAd();
    });
    // The button stays dead and its backing hidden until `showIconAd` has an ad to put there; it
    // switches both on together.
    iconButton->setTouchEnabled(false);
    node("Image_iocnbg")->setVisible(false);
    onClick("Button_miniGame", [] { MiniGameVisit::gotoMinigame(); })->setVisible(false);
    onClick("Btn_gengduojingcai", [] {
        TovSDK::get().showGengDuoJingCai();
    })->setVisible(TovSDK::get().shouldShowGengDuoJingCai());

    // Makes a click handler that creates its window at the click. Order 100 keeps it below the
    // privacy notice, which is added at 1000.
    const auto open = [this](WINDOW_ID id) {
        return [this, id] {
            if (Form* window = UIFactory::show(id)) addChild(window, 100);
        };
    };
    onClick("Btn_test", open(WINDOW_ID::TestPersonSpineLayer))->setVisible(false);
    if (Edition::isChannel() && TovSDK::get().shouldShowAgeTip())
        onClick("ageTip", open(WINDOW_ID::AgeTipForm))->setVisible(true);
    else if (!Edition::isChannel())
        node("ageTip")->setVisible(false);
}

// Of the six pieces of the line only the link to the privacy policy and the words before it are shown.
void HomeForm::showPrivacyTexts() {
    node("Node_yinsi")->setVisible(Edition::isStore() && Edition::chinese);
    node("Node_yinsi_en")->setVisible(Edition::isStore() && !Edition::chinese);
    if (!Edition::isStore()) return;
    // Both lines name their pieces alike, so each lookup below must be told which line to search.
    Node* line = node(Edition::chinese ? "Node_yinsi" : "Node_yinsi_en");
    onClick(text("Text_yinsi_1", line), [] { TovSDK::get().showPrivacyPolicyDetail(); });
    for (const char* name : {"Text_yinsi_2", "Text_yinsi_3", "Text_yinsi_4", "Text_yinsi_6"})
        text(name, line)->setVisible(false);
}

void HomeForm::showIconAd() {
    TovSDK& sdk = TovSDK::get();
    if (!sdk.isNetworkAvailable() || !sdk.CanShowOptAD()) return;
    // The ad is laid over the button's place, so `placeNodes` must have run. The casts cut
    // fractions off: 12.9 becomes 12.
    const Rect place = iconButton->bounds();
    sdk.showOptAD(static_cast<int>(place.x), static_cast<int>(place.y), static_cast<int>(place.width),
                  static_cast<int>(place.height));
    iconButton->setTouchEnabled(true);
    node("Image_iocnbg")->setVisible(true);
}

// The channels ask for consent before the first start; the notice lies over everything until it is answered. In the
// stores' editions the start itself is the consent.
void HomeForm::offerPrivacyNotice() {
    Form* notice = Edition::isChannel() ? UIFactory::show(WINDOW_ID::DrelkYinSiForm) : nullptr;
    // Without a notice nothing starts yet; `enterGame` then finds no consent and begins the
    // services itself.
    if (!notice) return;
    addChild(notice, 1000);
    notice->setCloseCall(beginServices);
}

/// Statistics and ads: the player has agreed.
void HomeForm::beginServices() {
    Consent::give();
    TovSDK& sdk = TovSDK::get();
    sdk.showUmInit_drelk();
    // On a repeated call, consent and the statistics are set again, but the ads below are loaded
    // only while this flag still stands.
    if (!Player::get().isFirstEnterHome()) return;
    Player::get().setFirstEnterHome(false);
    // Having bought the ads away spares the player the opening ad only; the reward ad is loaded
    // regardless.
    if (!Player::get().getHaveBuyNoAD()) sdk.showOnLoadAd();
    sdk.loadRewardAd();
}

// --- the profile ---

void HomeForm::resetHuoDongData() {
    const Store::Together together;
    if (!firstTime(DataSave_HaveResetEvent_CJ2021)) return;
    Store::setText(DataSave_EventSignLastSignData_CJ2021, "0");
    Store::setInt(DataSave_EventSignHaveSignDays_CJ2021, 0);
}

void HomeForm::giveStarterSeeds() {
    // Must stand before `firstTime`, so that the once-only mark and the seeds fall into the same
    // group of writes.
    const Store::Together givenOnce;
    if (!firstTime(DataSave_XinShouYinDaoGetSeed)) return;
    Player::get().setSeedNum(seed::rose, 4, true);
    report(moment::firstStart);
}

// The newcomer's guide runs until it is done or the player has reached level 2. It comes with one of each potion, and
// needs a rose to plant: without one it would wait for ever. With the first garment it goes on in the dress room,
// whatever came between.
void HomeForm::prepareGuide() {
    Player& player = Player::get();
    if (player.getPlayerLv() >= 2 || player.getSeedNum(seed::rose) < 1) player.setYinDaoDone();
    // A saved garment counts only if the player owns it; otherwise `garment` is 0. An owned one
    // keeps the guide running even at level 2, where the line above has just marked it done.
    const int called = saved::read(DataSave_XinShouYinDaoDress), garment = player.getDressHaveGet(called) ? called : 0;
    const bool guided = !player.isYinDaoDone() || garment > 0;
    player.setYinDaoRunning(guided);
    if (!guided) return;

    const Store::Together givenOnce;
    // Only potions at zero are filled up to one; a player who has three of a kind keeps three.
    if (firstTime(haveGetGuideYaoShui))
        for (const auto& [id, row] : player.getYaoShuiDataList().rows())
            if (player.getYaoShuiNumById(id) < 1) player.setYaoShuiNumById(id, 1);
    player.setYinDaoDressId(garment);
}

void HomeForm::judgeNewcomerTasks() {
    Player& player = Player::get();
    if (player.getPlayerLv() >= 3) player.finishXinShouRenWuItem(Player::reachLevel3);
    // One whole suit is enough, so the search stops at the first: with 1003 and 1010 complete it
    // ends at 1003.
    for (int suit = 1001; suit <= 1042; ++suit)
        if (player.isSuitPartAllGet(suit)) return player.finishXinShouRenWuItem(Player::finishASuit);
}

void HomeForm::judgeContinueOpen() {
    const SavedDay last(ContinueOpenLastOpenDay);
    const int days = last.daysAgo() == 1 ? saved::read(ContinueOpenLastOpenDayTime) + 1 : 1;
    Store::setInt(ContinueOpenLastOpenDayTime, days);
    last.setNow();
    // Days 2 to 7 and day 14 are reported: 7 sends "OpenDay_7", while 8 to 13 send nothing.
    if ((days >= 2 && days <= 7) || days == 14) TovSDK::get().fireBaseEvent("OpenDay_" + std::to_string(days));
}

// --- start ---

void HomeForm::onTouchBeginListener(Vec2 at) {
    // The touch is turned into the skeleton's own coordinates before the test. A miss leaves
    // `startPressed` false, so the next touch may still start.
    if (startPressed || !startAnim->hitsOutline("001", "001", startAnim->toNode(at))) return;
    startPressed = true;
    SoundManage::get().playSound(RES_SOUND_ID::start_button);
    startAnim->play("start", false);
}

void HomeForm::onStartAnimEnd() {
    if (startAnim->playing() != "start") return;
    if (TovSDK::get().isConnectionNetwork()) return enterGame();
    Tell::toast(msg::noNetwork);
    offlineStartSeen = true;
    startPressed = false;  // the button comes back for another try
    startAnim->play("animation", true);
}

void HomeForm::enterGame() {
    TovSDK& sdk = TovSDK::get();
    // In a store's edition the first start arrives here without consent, and this call gives it.
    if (offlineStartSeen || !Consent::given()) beginServices();
    sdk.getShouldShowShiMing_DrelkSwitch();
    judgeContinueOpen();
    // Set before the switch to the loading screen, which leads on to this scene.
    SceneManager::get().nextSceneId = ESceneID::game;
    SceneManager::get().onStatusChanged(ESceneID::load);
    if (Player::get().isHaveStartGame()) return;
    sdk.loadIOSADS();
    // `GameApp` reads this mark: from now on a resize no longer refits the running scene, and a
    // return to the app may bring an ad.
    Player::get().setHaveStartGame(true);
}
