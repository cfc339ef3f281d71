/*
 * Shows the garden's scenes and the dress room's in two lists on one scroll view, where a locked
 * scene opens through a video and an open one can be put to use. Each cell asks Player for its
 * state again after a notice or its own video. A choice is stored in Player first; then either the
 * other main form is entered, or a notice goes out for the present one and the window closes.
 */
#include "wardrobe/SceneSelForm.h"

#include "basics/TovUtils.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/SaveKeys.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "event/Notices.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/CellList.h"
#include "ui/GuideDialogForm.h"
#include "ui/Layout.h"
#include "ui/ScrollView.h"
#include "ui/TabPages.h"
#include "ui/Tell.h"
#include "ui/Video.h"
#include "ui/frame/SceneManager.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

static bool isGarden(const SceneSelData& scene) { return scene.sceneType == 1; }

// --- a scene ---

bool SceneSelItem::init() {
    addChild(Layout::load("res/ui/form/sceneSel/SceneSelItem.csb"));
    this->find<ImageView>("Image_bg")->setPicture(row_->iconRes);
    this->find<Text>("Lab_title")->setText(row_->getSceneName());
    this->find<Button>("Btn_sel")->setTitle(Tell::message(msg::use));
    Form::onClick(this->find<Widget>("Btn_sel"), [this] { onSelectBtnClicked(); });
    Form::onClick(this->find<Widget>("Btn_buy_video"), [this] { playVideo(); });
    for (const char* notice : {Notice_New_Day, Notice_Goods_Came})
        observe(notice, [this](const std::string&) { refreshItemBtnShow(); });
    refreshItemBtnShow();
    return true;
}

// A scene that isn't open offers the video even while it is in use, so the tag needs both
// conditions.
void SceneSelItem::refreshItemBtnShow() {
    const Player& player = Player::get();
    const bool open = player.isSceneOpen(row_->id);
    const bool inUse = row_->id == player.getCurLandSceneId() || row_->id == player.getCurDressSceneId();
    this->find<eng::Node>("Btn_sel")->setVisible(open && !inUse);
    this->find<eng::Node>("Btn_buy_video")->setVisible(!open);
    this->find<eng::Node>("Tag_inUse")->setVisible(open && inUse);

    // Counts the days after today: on the last day it is 0 and the label says 1, with 2 it says 3.
    // Below 0 the countdown is hidden.
    const int daysAfterToday = player.getSceneSelLastDay(row_->id);
    this->find<eng::Node>("Node_daojishi")
        ->setVisible(row_->unlockType > 0 && !player.getSceneSelLockState(row_->id) && daysAfterToday >= 0);
    this->find<Text>("Text_time")->setText(daysAfterToday + 1);
}

void SceneSelItem::playVideo() {
    // Takes the id by value and not the cell, so that unlocking doesn't depend on the cell when
    // the video ends.
    const auto pay = [scene = row_->id] {
        // Returning here leaves the open day as it is and keeps two videos from counting twice for
        // the achievement.
        if (Player::get().isSceneOpen(scene)) return Video::payGems();  // an earlier video was slow, too
        const Store::Together together;
        Player::get().setSceneSelOpenDay(scene, tov::TovUtils::getcurrTime());

        Player::get().addAhiveCompleteNum(AchiveData::ownScenes);
        report(moment::sceneWatched);
    };
    Video::play({video::scene, 1, {row_->id}}, this, pay, [this] { refreshItemBtnShow(); }, {},
                {.notReady = Video::Say::stillLoading});
}

/// A scene of the other main form leads there; the way ends this window.
void SceneSelItem::onSelectBtnClicked() {
    Player& player = Player::get();
    const EGameFormId its = isGarden(*row_) ? EGameFormId::garden : EGameFormId::dressRoom;
    if (isGarden(*row_))
        player.setCurLandSceneId(row_->id);
    else
        player.setCurDressSceneId(row_->id);
    if (SceneManager::get().curGameFormId != its) {
        player.setNewDressIdToShow(0);
        return SceneManager::get().switchTo(its);
    }
    Notices::post(Notice_SceneSel_Change);
    SoundManage::get().playSound(RES_SOUND_ID::changebg_effect);
    // Last, because it dismisses the window that this cell lies in.
    chosen_();
}

// --- the window ---

static constexpr CellList rows{.height = 190};

bool SceneSelForm::init() {
    if (!Form::init() || !load("form/sceneSel/sceneSel.csb")) return false;
    showTitle(1);
    for (const auto& [id, scene] : Player::get().getSceneSelDataList().rows())
        cells_[isGarden(scene) ? 0 : 1].push_back(makeWith<SceneSelItem>(&scene, [this] { dismiss(); }));
    cells_[0].push_back(node("Image_qidai_land"));  // more to come
    cells_[1].push_back(node("Image_qidai_dress"));
    const Size view = node("ScrollView_Item")->size();
    // Each list is laid out in the area for its own count, the closing picture included;
    // refreshFormShow() must give the scroll view the same area, or the cells no longer fit it.
    rows.place(node("landBaseNode"), cells_[0], rows.area(view, cells_[0].size()));
    rows.place(node("dressBaseNode"), cells_[1], rows.area(view, cells_[1].size()));
    // The handler copies tab, as the pairs are gone by the time a button is tapped.
    for (const auto& [button, tab] : {std::pair{"Btn_plant", Tab::garden}, {"Btn_dress", Tab::dressRoom}})
        onClick(button, [this, tab = tab] {
            tab_ = tab;
            refreshFormShow(0);
        });
    onClick("Btn_close", [this] { dismiss(); });
    refreshFormShow(0.5f);
    GuideDialogForm::sayOnce(this, haveShowSceneSelInfo, msg::aboutScenes);
    open();
    return true;
}

void SceneSelForm::refreshFormShow(float delay) {
    const bool garden = tab_ == Tab::garden;
    TabPages::showTab(this, node<Widget>("Btn_plant"), garden);
    TabPages::showTab(this, node<Widget>("Btn_dress"), !garden);
    node("landBaseNode")->setVisible(garden);
    node("dressBaseNode")->setVisible(!garden);

    const std::vector<Node*>& cells = cells_[garden ? 0 : 1];
    auto* list = node<ScrollView>("ScrollView_Item");
    // The lists share the scroll view, so its inner size follows the visible one; left at that of
    // a longer list, it would scroll on into emptiness.
    list->setInnerSize(rows.area(list->size(), cells.size()));
    list->glideToTop(0.5f);
    CellList::appear(cells, delay);
}
