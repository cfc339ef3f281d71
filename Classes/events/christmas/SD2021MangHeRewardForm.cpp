/*
 * Shows what a batch of blind boxes brought. init() reads the batch that BlindBox::shown() holds,
 * so that has to be set before the window opens. showPrizes() makes a cell for each prize through
 * cellFor() and lays them out, and a line with the red gems appears when there are any.
 */
#include "events/christmas/SD2021MangHeRewardForm.h"

#include "data/GardenTables.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "shop/BlindBox.h"
#include "ui/Widgets.h"
#include "ui/frame/SoundManage.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

bool SD2021MangHeRewardForm::init() {
    if (!Form::init() || !load("huodong/shengdan2021/mangheReward.csb", RES_SOUND_ID::popup_common)) return false;
    showPrizes();
    const int gems = BlindBox::shown().baoshi;
    node("Node_haveGetSuit")->setVisible(gems > 0);
    text("Text_haveGetNum")->setText(gems);
    closeByTap(0);
    open();
    return true;
}

static TipRewardItem* cellFor(const BlindBox::Prize& prize) {
    const Player& player = Player::get();
    const MangHeShopData& row = prize.row;
    // The scale is in percent: 80 gives 0.8. For gems and seeds rewardDate is the number on the
    // cell, for a suit it is the id to look up, and the number is 0. A seed or suit that is not in
    // its table gives no cell.
    const float scale = static_cast<float>(row.scaleNum) / 100;
    if (row.rewardType == MangHeShopData::gems)
        return TipRewardItem::createInst("res/pic/form/shop/shop_zsh_tag_02.png", scale, row.rewardDate);
    if (row.rewardType == MangHeShopData::seeds) {
        const SeedData* seed = player.getSeedDataList().getSeedDataByID(prize.seed);
        return seed ? TipRewardItem::createInst(seed->iconRes, scale, row.rewardDate) : nullptr;
    }
    const SuitData* suit = player.getSuitDataList().getSuitDataByID(row.rewardDate);
    return suit ? TipRewardItem::createInst(suit->showPic, scale, 0) : nullptr;
}

void SD2021MangHeRewardForm::showPrizes() {
    const std::vector<BlindBox::Prize>& prizes = BlindBox::shown().prizes;
    const int count = static_cast<int>(prizes.size());
    for (int i = 0; i < count; ++i) {
        TipRewardItem* cell = cellFor(prizes[i]);
        // A prize without a cell leaves its place empty, as position and number style go by the
        // size of the whole batch.
        if (!cell) continue;
        cell->showNumberDirect(count == 1  ? TipRewardItem::beside
                               : count < 4 ? TipRewardItem::below
                                           : TipRewardItem::atFixedPlace);
        // Each row carries a shift of its own, added to the common position for this index and
        // count.
        const Vec2 moved(static_cast<float>(prizes[i].row.posx), static_cast<float>(prizes[i].row.posy));
        cell->setPosition(TipRewardForm::getItemPos(i, count) + moved);
        node("rewardNode")->addChild(cell);
        // The cells appear one after the other: at 0.3, 0.38 and 0.46 seconds for the first three.
        cell->appear(0.3f + 0.08f * static_cast<float>(i));
    }
}
