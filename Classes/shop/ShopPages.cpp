/*
 * Builds three pages of the shop and ties the gem and coin buttons to payment. The gem and pack
 * pages read the player's tables and fill themselves once, on whichever comes first, being shown
 * or a direct call of `fill`. The coin page has a fixed price list and is complete after `init`.
 * Money goes through `Purchase` by the id of a purchase item, gems through `Spend`.
 */
#include "shop/ShopPages.h"

#include <cstdio>

#include "data/Edition.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "shop/PackForm.h"
#include "shop/PriceButton.h"
#include "shop/Purchase.h"
#include "shop/ShopPackRows.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/ScrollView.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"

using namespace eng;

// --- gems for money ---

void ShopGemsPage::showNode() {
    report(moment::shopGems);
    fill();
    TabPage::showNode();
}

void ShopGemsPage::fill() {
    // The flag is set before the work begins, so a second call returns here and leaves the cards
    // as they are.
    if (std::exchange(filled_, true)) return;
    const Player& player = Player::get();
    for (const auto& [id, row] : player.getStroeDataList().rows()) {
        // The cards come from the layout: a new row in the table needs a node of its own there.
        Node* card = node("libao_Item_" + std::to_string(id));
        const int item = player.getPurchaseItemDataList().idOfProduct(row.AndroidKey);
        text("Text_count", card)->setText(row.reward.count);
        auto* buy = node<Button>("Btn_buy", card);
        PriceButton::show(buy, item);
        Form::onClick(buy, [this, item] { Purchase::buy(item, this, {}); });
        swingNowAndThen(node("jiaobaoNode", card));
    }
}

/// In most channels a sum removes the ads, elsewhere any purchase does.
void ShopGemsPage::refreshShowData() {
    TovSDK& sdk = TovSDK::get();
    const bool bySum = Edition::isAndroidChannel();
    // What is still to be paid. Where the sum decides, the hint goes once this is zero or less.
    const float missing = sdk.getAdAmount() - sdk.getPayAmount();
    const bool wanted = sdk.offersNoAds() && (!bySum || missing > 0);
    node("Node_Tip_AD")->setVisible(wanted);
    const float share = wanted ? 0 : 13;  // the gaps between the rows take the room of a line that isn't there
    // Without the hint the rows stand at -13, -26 and -39, with it at 0. These are fixed places,
    // so repeated calls don't add up.
    for (int row = 1; row <= 3; ++row) node("Node_row_" + std::to_string(row))->setY(-share * static_cast<float>(row));
    node("noAd_pro_bg")->setVisible(bySum);
    if (!wanted || !bySum) return;
    char sum[32];
    std::snprintf(sum, sizeof sum, "%.1f", missing);
    text("Text_tip_noAd")
        ->setText(Tell::message(msg::spendMoreForNoAds) + sum + Tell::message(msg::spendMoreForNoAdsEnd));
    // With a sum of 30 and 12 paid, the text says 18.0 and the bar stands at 60: it shows the part
    // that is missing.
    node<LoadingBar>("noAd_pro")->setPercent(100 * missing / sdk.getAdAmount());
}

// --- gift packs ---

void ShopPacksPage::showNode() {
    report(moment::shopPacks);
    fill();
    TabPage::showNode();
}

void ShopPacksPage::fill() {
    if (std::exchange(filled_, true)) return;
    auto* list = node<ListView>("ScrollView_libao");
    onClick("Btn_xinshou", [] { UIFactory::open(WINDOW_ID::NewAddOpenLiBaoForm, {1}); });
    PackForm::showFirstGift(node("Btn_xinshou"));
    // It has to be the first row, since the refresh below looks for it at place 0.
    list->addRow(node<Widget>("Btn_xinshou"));
    list->addRow(NewAddShopLiBaoItem::create());
    list->addRow(PeiYuShopLiBaoItem::create());
    const Player& player = Player::get();
    for (const auto& [id, pack] : player.getLiBaoDataList().rows()) {
        const int item = player.getPurchaseItemDataList().idOfProduct(pack.AndroidKey);
        // A pack is left out if the list already has a row named after the same purchase item.
        if (!list->maybe("pack_" + std::to_string(item))) list->addRow(ShopLiBaoItem::create(id));
    }

    // The suit for a first purchase is promised until it was given.
    const auto refresh = [list](const std::string&) {
        // This runs at each change of gold. Once the gift is gone another pack is at place 0, and
        // the name keeps that one from being removed.
        if (Store::getBool(DataSave_XinRenTeHuiState) && list->row(0)->name() == "Btn_xinshou") list->removeRow(0);
    };
    refresh("");
    Notices::observe(list, Notice_Gold_Change, refresh);
}

// --- coins for gems ---

bool ShopCoinsPage::init() {
    // The order is that of the cards, `duihuan_Item_1` to `duihuan_Item_5`. Larger trades give
    // more: 60 coins a gem in the first, 120 in the last.
    constexpr struct {
        int gems, coins;
    } trades[] = {{10, 600}, {60, 4000}, {200, 15000}, {400, 35000}, {1000, 120000}};
    int row = 0;
    for (const auto& [gems, coins] : trades) {
        Node* card = node("duihuan_Item_" + std::to_string(++row));
        text("Text_coins", card)->setText("x" + std::to_string(coins));
        text("Text_gems", card)->setText(gems);
        Form::onClick(node<Widget>("Btn_buy", card), [this, gems, coins] {
            // The coins are granted in the callback of the spending, not after the call, so they
            // depend on `Spend` running it.
            Spend::gems(gems, window_, [coins] { Rewards::showMoney(REWARD_COINS, coins); });
        });
    }
    return true;
}
