/*
 * Lists the achievements and pays their rewards. A row's state goes from 0, unfinished, through 1,
 * ready to be taken, to 2, taken, and `refresh` draws the row from the player's data. `take` pays
 * and posts `Notice_AchiveChange`, on which the window redraws its rows, the one just taken
 * included.
 */
#include "wardrobe/AchiveForm.h"

#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/ProgressTables.h"
#include "data/RewardData.h"
#include "data/SaveKeys.h"
#include "event/Notices.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/CellList.h"
#include "ui/GuideDialogForm.h"
#include "ui/Layout.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"

using namespace eng;

// --- one achievement ---

AchiveItem::AchiveItem(int id) : row_(Player::get().getAchiveDataList().getAchiveDataByID(id)) {}

bool AchiveItem::init() {
    Node* root = Layout::load("res/ui/form/achivement/achiveItem.csb");
    addChild(root);
    root->find<ImageView>("Image_icon")->setPicture(row_->iconRes);
    root->find<Text>("Lab_Name")->setText(row_->getAchiveName());
    root->find<Text>("Lab_info")->setText(row_->getAchiveInfo());
    root->find<Text>("Text_jbNum")->setText("x" + std::to_string(row_->rewardJb));
    root->find<Text>("Text_zshNum")->setText("x" + std::to_string(row_->rewardGems));
    take_ = Form::onClick(root->find<Widget>("Btn_get"), [this] { take(); });
    refresh();
    return true;
}

void AchiveItem::refresh() {
    const int state = Player::get().getAchiveGetState(row_->id), target = row_->achievenumber;
    // Once it is finished the target itself is shown, whatever the counter says. Before that, 3 of
    // 12 gives 25 percent.
    const int done = state > 0 ? target : Player::get().getAchiveCompNumber(row_->id);
    find<LoadingBar>("LoadingBar_comp")->setPercent(static_cast<float>(done) * 100 / static_cast<float>(target));
    find<Text>("Text_ProNum")->setText(std::to_string(done) + "/" + std::to_string(target));
    take_->setVisible(state < 2);
    // In state 0 the button is visible but cannot be pressed; in state 2 the mark for a taken
    // reward replaces it.
    take_->setEnabled(state == 1);
    descendant("Node_haveGet")->setVisible(state == 2);
}

void AchiveItem::take() {
    // Looks at the stored state, not at the button, so a reward is not paid a second time.
    if (Player::get().getAchiveGetState(row_->id) != 1) return;
    {
        // Lives until the end of the block, so that the new state and both sums are saved
        // together; otherwise one could be kept without the other.
        const Store::Together paidOnce;
        Player::get().setAchiveGetState(row_->id, 2);
        Earn::coins(row_->rewardJb, false);
        Earn::gems(row_->rewardGems, false);
    }
    Tell::money(REWARD_COINS, row_->rewardJb);
    Tell::money(REWARD_GEMS, row_->rewardGems);
    // Comes after the state was set, since the rows read it again on this notice.
    Notices::post(Notice_AchiveChange);
    report(moment::achievement(row_->id));
}

// --- the window ---

bool AchiveForm::init() {
    if (!Form::init() || !load("form/achivement/achive.csb")) return false;
    showTitle(1);
    // The order is settled here: taking a reward redraws the rows but does not move them.
    for (int id : Player::get().getAchivesWaitingFirst()) items_.push_back(makeWith<AchiveItem>(id));
    CellList{.height = 152, .margin = 5}.fill(node<ScrollView>("ScrollView_content"), {items_.begin(), items_.end()});
    observe(Notice_AchiveChange, [this](const std::string&) { refreshData(); });
    onClick("Btn_close", [this] { dismiss(); });
    GuideDialogForm::sayOnce(this, haveShowAchiveInfo, msg::aboutAchievements);
    open();
    return true;
}

void AchiveForm::refreshData() {
    for (AchiveItem* item : items_) item->refresh();
}
