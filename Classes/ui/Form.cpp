#include "ui/Form.h"

#include <span>

#include "SceneManager.h"
#include "SoundManage.h"
#include "TovLayout.h"
#include "action/Action.h"
#include "base/Log.h"
#include "data/VideoId.h"
#include "draw/Renderer.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "time/Schedule.h"
#include "ui/Layout.h"
#include "ui/UIManager.h"

using namespace eng;
using W = WINDOW_ID;

// Who is asked to answer the back key, in this order: first the popups, then the windows below them.
constexpr W popups[] = {
    W::DrelkIosShiMingForm,  // answers and stays
    W::TipRewardForm,
    W::TipForm,
    W::TipJBBuyForm,
    W::TipLevelUpForm,
    W::BianYiCongradulateForm,
    W::GuideDialogForm,
    W::TipSeedFameLvUpForm,
    W::TipSuitCompleteForm,
    W::TipYaoShuiBuyForm,
    W::YaoJiGuideShowForm,
    W::TipVideoGetYaoShuiForm,
    W::PetGetTipForm,
    W::TipGemNotEnoughForm,
    W::ChunJie2021HongBaoRewardForm,
    W::ChunJie2021EventInfoForm,
    W::ChunJie2021PinTuInfoForm,
    W::ChunJie2021VideoZShForm,
    W::HeChengFailForm,
    W::PeiYuInfoForm,
    W::PeiYuPeiFangForm,
    W::ZshBuZuVideoForm,
    W::WuYi_XHXLInfo_2021Form,
    W::WuYi_WXMJInfo_2021Form,
    W::WuYi_AllInfo_2021Form,
    W::WuYiPurchse2021Form,
    W::TipDoubleVideoForm,
    W::DoubleRewardForm,
    W::DWPurchse2021Form,
    W::DW2021AllInfoForm,
    W::DW2021EventInfoForm,
    W::DW2021EventRewardTipForm,
    W::DW2021XXLInfoForm,
    W::XRJ2021_AllInfoForm,
    W::XRJ2021_XiaoChiInfoForm,
    W::XRJ2021_XuYuanInfoForm,
    W::DoubleJiFenForm,
    W::XRJ2021PurchaseForm,
    W::ShiYiPurchase2021Form,
    W::ShiYi2021ShouWeiInfoForm,
    W::ShiYi2021ShouWeiDoubleJiFenForm,
    W::ShiYi2021TianMiInfoForm,
    W::AgeTipForm,
    W::WS2021InfoForm,
    W::GanEn2021EventStopInfoForm,
    W::GanEn2021PassInfoForm,
    W::SD2021PurchaseForm,
    W::SD2021ClothShopInfoForm,
    W::SD2021HuanLeSongInfoForm,
    W::SD2021MangHeInfoForm,
    W::SD2021SeedShopInfoForm,
    W::SD2021MangHeRewardForm,
};
constexpr W windows[] = {
    W::AchiveForm,
    W::CameraForm,
    W::LuckyForm,
    W::OnLineForm,
    W::PlayerDataForm,
    W::RenWuForm,
    W::SceneSelForm,
    W::TheSetForm,
    W::ShopForm,
    W::SignForm,
    W::CollectItemInfoForm,
    W::CollectionForm,
    W::GameOpenLiBaoForm,
    W::BoxSelectForm,
    W::UnLockLandInfoForm,
    W::LandPlantInfoForm,
    W::WuXingForm,
    W::AboutForm,
    W::DuiHuanForm,
    W::ShopFreeForm,
    W::LuckyPlantForm,
    W::PetShopForm,
    W::XinShouRenWuForm,
    W::NiuDanRewardTipForm,
    W::NiuDanInfoForm,
    W::NiuDanShopForm,  // below these two
    W::JingJiChangInfoForm,  // lies over the next
    W::JingJiChangShowForm,
    W::NewAddOpenLiBaoForm,
    W::TongXingForm,
    W::ChunJie2021SignForm,
    W::ChunJie2021HongBaoForm,
    W::ChunJie2021EventForm,
    W::ChunJie2021TeHuiForm,
    W::ChunJie2021PinTuForm,
    W::HeChengForm,
    W::PeiYuCenterForm,
    W::PeiYuOpenLiBaoForm,
    W::EventCenterForm,
    W::WuYi_XHXL_2021Form,
    W::WuYi_WXMJ_2021Form,
    W::TestBtnsForm,
    W::EventRenWuForm,
    W::JiuGongBoxForm,
    W::SecondVideoGoldForm,
    W::DW2021EventForm,
    W::DW2021XXLForm,
    W::XRJ2021_MiniGameForm,
    W::XRJ2021_XiaoChiForm,
    W::XRJ2021_XuYuanForm,
    W::FlowPass_21_2Form,
    W::ShiYi2021ShouWeiForm,
    W::ShiYi2021TianMiForm,
    W::WS2021GameForm,
    W::FlowPass_21_3Form,
    W::SD2021ClothShopForm,
    W::SD2021HuanLeSongForm,
    W::SD2021MangHeDuiHuanForm,
    W::SD2021MangHeForm,
    W::SD2021SeedShopForm,
};

constexpr int redDotTag = 1000;
constexpr int floatingTag = 10500;

Form::Form(WINDOW_ID id) : id_(id) {
    UIManager::createForm(id, this);
    setKeyboard(true);
}

Form* Form::of(Node* node) {
    while (node && !dynamic_cast<Form*>(node)) node = node->parent();
    return static_cast<Form*>(node);
}

static bool anybodyHandledBack() {
    for (const auto& list : {std::span<const W>(popups), std::span<const W>(windows)})
        for (W id : list)
            if (Form* form = UIManager::findForm(id); form && form->onKeyBackPressedCall()) return true;
    return false;
}

// Every open window hears every key; the lock lets only the first of them act. It ends by time, whatever becomes of the
// scene meanwhile.
void Form::onKeyReleased(Key key) {
    SceneManager& scenes = SceneManager::get();
    if (scenes.backKeyLocked) return;
    scenes.backKeyLocked = true;
    Schedule::after(&scenes, "BACK_KEY_LOCK", 0.2f, [&scenes] { scenes.backKeyLocked = false; });
    if (key != Key::back) return;

    if (scenes.curSceneId == ESceneID::home) {
        if (anybodyHandledBack()) return;
        TovSDK::get().showInterstitialAd(ad::leaving);
        TovSDK::get().ExitAD();
        return;
    }
    if (scenes.curSceneId != ESceneID::game || scenes.backKeyBlocked || anybodyHandledBack()) return;
    if (UIManager::findForm(W::DressForm) || UIManager::findForm(W::LandForm)) {
        Player::get().setNewDressIdToShow(0);
        scenes.switchTo(EGameFormId::home);
    }
}

void Form::openFormScaleNode(Node* panel, float delay) {
    panel->setScale(0.01f);
    panel->setVisible(false);
    Renderer::get().drawAhead(panel);
    panel->run(act::sequence(act::delay(delay), act::show(), act::scaleTo(0.15f, 1.05f), act::scaleTo(0.05f, 0.96f),
                             act::scaleTo(0.05f, 1.03f), act::scaleTo(0.05f, 1.0f)));
}

void Form::closeFormScaleNode(Node* panel, std::function<void()> then) {
    panel->run(act::sequence(act::scaleTo(0.1f, 0.01f), act::hide(), act::call([then = std::move(then)] {
                                 if (then) then();
                             })));
}

void Form::close(std::function<void()> then) {
    if (closing_) return;
    closing_ = true;
    closeFormScaleNode(content_, [this, then = std::move(then)] {
        removeFromParent();
        if (closeCall_) closeCall_();
        if (then) then();
    });
}

void Form::delayEnableWidget(Widget* widget, float seconds) { widget->lock(seconds); }

void Form::delayExecute(Node* node, float seconds, std::function<void()> call) {
    if (auto* widget = dynamic_cast<Widget*>(node)) widget->lock(seconds);
    node->run(act::sequence(act::delay(seconds), act::call(std::move(call))));
}

void Form::delayShowReddot(Widget* widget) {
    widget->stopAction(redDotTag);
    hideSubWidgetByName(widget, "Image_dot");
}

void Form::hideSubWidgetByName(Node* widget, std::string_view name) {
    if (Node* found = widget->descendant(name)) found->setVisible(false);
}

void Form::showSubWidgetByName(Node* widget, std::string_view name) {
    if (Node* found = widget->descendant(name)) found->setVisible(true);
}

void Form::widgetRunPiaoFuAnim(Node* node, float distance, float period) {
    if (node->runsAction(floatingTag)) return;
    const float quarter = period * 0.25f;
    const Vec2 up{0, distance}, down{0, -distance};
    node->run(act::forever(act::sequence(act::moveBy(quarter, up), act::moveBy(quarter, down),
                                         act::moveBy(quarter, down), act::moveBy(quarter, up))),
              floatingTag);
}

bool Form::load(const std::string& path) {
    root_ = Layout::load("res/ui/" + path);
    addChild(root_);
    if (Node* shadow = root_->child("Panel_shadow"))
        TovLayout::setRelativePos(shadow, TovAlignment::bottomLeft, ETovScale::both);
    content_ = root_->child("contentNode");
    if (content_)
        TovLayout::setRelativePos(content_, TovAlignment::centre);
    else
        content_ = root_;
    return true;
}

Widget* Form::onClick(Widget* widget, std::function<void()> call, float lock) {
    widget->setTouchEnabled(true);
    widget->setTouchShouldScale(true);
    widget->onTouch([call = std::move(call), lock](Widget* sender, TouchPhase phase) {
        if (const Form* window = of(sender); window && window->closing_) return;
        if (phase == TouchPhase::began) SoundManage::get().playSound(RES_SOUND_ID::click_common);
        if (phase != TouchPhase::ended) return;
        if (lock > 0) delayEnableWidget(sender, lock);
        call();
    });
    return widget;
}

void Form::open(float delay) { openFormScaleNode(content_, delay); }

void Form::reportMissing(Node* below, std::string_view name, bool otherKind) {
    const Form* window = of(below);
    logWarn("%s: its layout %s \"%.*s\"", window ? windowName(window->id_) : below->name().c_str(),
            otherKind ? "has another kind of" : "lacks", static_cast<int>(name.size()), name.data());
}
