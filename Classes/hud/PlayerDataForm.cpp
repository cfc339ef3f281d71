/*
 * Builds a window from the player's progress: level and exp, title, and a grid of flowers ordered
 * by fame. All of it is read in `init()` and isn't refreshed while the window stands. The text
 * that explains fame belongs to the same layout. Whether `Panel_touch_info` is visible tells if
 * that text is open, and both a tap on the panel and the back key close it.
 */
#include "hud/PlayerDataForm.h"

#include <algorithm>
#include <cstdio>

#include "basics/Figures.h"
#include "basics/TovLayout.h"
#include "data/GardenTables.h"
#include "data/MessageId.h"
#include "data/ProgressTables.h"
#include "draw/Sprite.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "ui/CellList.h"
#include "ui/FameText.h"
#include "ui/Layout.h"
#include "ui/ScrollView.h"
#include "ui/Tell.h"

using namespace eng;

// --- a flower ---

bool SeedShengWangItem::init() {
    const Player& player = Player::get();
    const SeedData* seed = player.getSeedDataList().getSeedDataByID(seed_);
    if (!seed) return false;
    addChild(Layout::load("res/ui/item/SeedFameItem.csb"));
    const std::vector<int> fame = player.getSeedShengWangNumAndLv(seed_);
    const int points = fame[0], level = fame[1];
    const std::string pictures = "res/pic/seedFame/SFame_" + std::to_string(level);
    this->find<ImageView>("bg_fame")->setPicture(pictures + "_1.png");
    auto* plant = this->find<ImageView>("tag_seed");
    plant->setPicture(player.getResPathById(seed->growPicIds.back()));
    plant->setPosition(seed->getPicRevisePos(5));

    // The points at which levels 1 to 4 begin. The ring shows the way from one to the next: 800
    // points at level 2 give (800 - 500) * 100 / (2000 - 500) = 20. Above level 3 there is no next
    // bound, so the ring is full. The level must be at least 1, because `level - 1` is an index
    // here.
    constexpr int bounds[] = {0, 500, 2000, 5000};
    const float percent = level > 3 ? 100
                                    : static_cast<float>(points - bounds[level - 1]) * 100 /
                                          static_cast<float>(bounds[level] - bounds[level - 1]);
    ProgressSprite* ring = ProgressSprite::create(pictures + "_2.png");
    ring->setPercent(percent);
    this->find<eng::Node>("Node_pro")->addChild(ring);

    this->find<Text>("Text_name")->setText(seed->getFlowerName());
    FameText::show(this->find<Text>("Text_fame"), level);
    auto* number = this->find<Text>("Text_percent");
    // Cut, not rounded: 99.9 reads 99%, so a flower just short of the next level doesn't claim
    // 100%.
    number->setText(std::to_string(static_cast<int>(percent)) + "%");
    FameText::outline(number, level);
    return true;
}

// --- the window ---

bool PlayerDataForm::init() {
    if (!Form::init() || !load("form/playerData.csb")) return false;
    showTitle(1);
    showLevel();
    addSeedFames();
    onClick("Btn_info", [this] { showInfoForm(); });
    onClick("Btn_close", [this] { dismiss(); });
    TovLayout::setRelativePos(node("Panel_touch_info"), TovAlignment::bottomLeft, ETovScale::both);
    TovLayout::setRelativePos(node("Node_info"), TovAlignment::centre);
    node<Widget>("Panel_touch_info")->onClick([this](Widget*) { closeInfoForm(); });
    open();
    // The destructor hides the banner again, whichever way the window goes.
    TovSDK::get().showBannerAD("main");
    return true;
}

PlayerDataForm::~PlayerDataForm() { TovSDK::get().hideBannerAD(); }

void PlayerDataForm::showLevel() {
    const Player& player = Player::get();
    const LevelDataList& levels = player.getLevelDataList();
    const LevelData* row = levels.getLevelDataByID(player.getPlayerLv());
    text("Text_LvNum")->setText(player.getPlayerLv());
    // A level without a row, or one that asks for no exp, shows a full bar; this also avoids a
    // division by zero. 50 of 150 exp is written as 33.33%.
    const float percent =
        row && row->exp > 0 ? static_cast<float>(player.getPlayerExp()) * 100 / static_cast<float>(row->exp) : 100;
    node<LoadingBar>("LoadingBar_exp")->setPercent(percent);
    char written[16];
    std::snprintf(written, sizeof written, "%.2f%%", static_cast<double>(percent));
    text("Text_expNum")->setText(written);

    const int title = player.getPlayerCH();
    constexpr int highest = 3;
    image("Image_ch")->setPicture(Player::getCHPicByCH(title));
    // At the highest title there is no next one: the icon is hidden, and the function returns
    // before it asks for the picture and level of title 4.
    node("Image_nextLvIcon")->setVisible(title < highest);
    if (title >= highest) return text("Lab_tip")->setText(Tell::message(msg::highestTitle));
    image("Image_nextLvIcon")->setPicture(Player::getCHPicByCH(title + 1));
    text("Lab_tip")->setText(
        withFigures(Tell::message(msg::nextTitleAtLevel), {{"level", levels.getFameUnlockLv(title + 1)}}));
}

void PlayerDataForm::addSeedFames() {
    const Player& player = Player::get();
    std::vector<int> seeds = player.getSeedDataList().getBtweenFameSeedIds(1, 10);
    // Most points first. The sort is stable, so flowers with equal points keep the order in which
    // the list gave them.
    std::ranges::stable_sort(seeds, std::greater(), [&](int seed) { return player.getSeedShengWangNum(seed); });
    std::vector<Node*> cells;
    for (int seed : seeds) cells.push_back(makeWith<SeedShengWangItem>(seed));
    CellList{.height = 200, .columns = 3, .width = 170}.fill(node<ScrollView>("Scrol_seedFame"), cells);
}

// --- what explains fame ---

void PlayerDataForm::showInfoForm() {
    node("Panel_touch_info")->setVisible(true);
    openFormScaleNode(node("Node_info"));
}

void PlayerDataForm::closeInfoForm() {
    // The panel is hidden by the call and not right here, so until that runs the explanation still
    // counts as open for the back key.
    closeFormScaleNode(node("Node_info"), [this] { node("Panel_touch_info")->setVisible(false); });
}

bool PlayerDataForm::onKeyBackPressedCall() {
    if (!node("Panel_touch_info")->visible()) return PopupForm::onKeyBackPressedCall();
    closeInfoForm();
    // The key press is used up by the explanation; the window itself takes another one.
    return true;
}
