/*
 * Fills the pet house with a cell for each row of the pet table, and lets the player buy a pet,
 * call it or send it home. Ownership and the chosen pet live in Player, and refreshData() reads
 * them back. A summon therefore stores the choice before it has the shop refresh its cells, while
 * a purchase ends the window.
 */
#include "wardrobe/PetShopForm.h"

#include <algorithm>

#include "data/ItemId.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/WardrobeTables.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "ui/CellList.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/ScrollView.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "wardrobe/PetGetTipForm.h"

using namespace eng;

/// Only these are counted.
static bool isElf(int pet) { return pet == pet::sunflowerElf || pet == pet::cherryElf; }

// --- a pet ---

bool PetShopItem::init() {
    addChild(Layout::load("res/ui/form/petShop/petShopItem.csb"));
    this->find<ImageView>("Image_icon")->setPicture(row_->petIcon);
    this->find<Text>("Text_name")->setText(row_->getPetName());
    this->find<Text>("Text_info")->setText(row_->petInfo.text());
    const bool nowInCapsules = row_->id == pet::imp && EventCenterMgr::isInWS2021Days() > 0;
    this->find<Text>("Text_unlockInfo")
        ->setText(nowInCapsules ? Tell::message(msg::petInCapsules) : row_->petUnlockInfo.text());
    this->find<ImageView>("tag_money")->setPicture(Player::getRewardIconByType(row_->petPriceType));
    this->find<Text>("Text_moneyNum")->setText(row_->petPrice);
    Form::onClick(this->find<Widget>("Btn_buy"), [this] { buy(); });
    Form::onClick(this->find<Widget>("Btn_zhaohuan"), [this] { summon(row_->id); });
    Form::onClick(this->find<Widget>("Btn_quxiaozhaohuan"), [this] { summon(0); });
    refreshData();
    return true;
}

/// The stores' players complete a suit first. Without a suit to complete, a pet comes another way.
bool PetShopItem::forSale() const {
    // A conditionSuitId below 1000 keeps the pet out of the shop in every edition, because only
    // the last condition, the finished suit, is waived for a channel.
    constexpr int firstSuit = 1000;
    return !Player::get().isPetHaveGet(row_->id) && row_->conditionSuitId >= firstSuit &&
           (Edition::isChannel() || Player::get().isSuitPartAllGet(row_->conditionSuitId));
}

int PetShopItem::pet() const { return row_->id; }

bool PetShopItem::inReach() const {
    const Player& player = Player::get();
    return forSale() &&
           (row_->petPriceType == REWARD_COINS ? player.getPlayerJb() : player.getPlayerZsh()) >= row_->petPrice;
}

// Exactly one of the four is visible: sending home for the chosen pet, calling for another owned
// one, buying for one on sale, otherwise the hint. It rests on forSale() being false for an owned
// pet.
void PetShopItem::refreshData() {
    const Player& player = Player::get();
    const bool owned = player.isPetHaveGet(row_->id), here = owned && player.getSelectedPetId() == row_->id;
    this->find<eng::Node>("Btn_quxiaozhaohuan")->setVisible(here);
    this->find<eng::Node>("Btn_zhaohuan")->setVisible(owned && !here);
    this->find<eng::Node>("Btn_buy")->setVisible(forSale());
    this->find<eng::Node>("Text_unlockInfo")->setVisible(!owned && !forSale());
}

void PetShopItem::buy() {
    if (!forSale()) return;
    // Reported before the payment, so a tap that ends without a purchase counts too.
    if (isElf(row_->id)) report(moment::elfTapped(row_->id));
    // The pet is handed over in the callback. buyPetSucCall() comes last because it dismisses the
    // window this cell lies in.
    if (Spend::money(row_->petPriceType, row_->petPrice, shop_,
                     [this] { Player::get().setPetGetState(row_->id, true); }))
        shop_->buyPetSucCall(row_->id);
}

void PetShopItem::summon(int pet) {
    Player::get().setSelectedPetId(pet);
    if (MainForm* form = MainForm::current()) form->onPetChangeCall();
    // All cells, not just this one: the pet that was out before must get its summon button back.
    shop_->refreshData();
    // Only state 0 moves to 1, so calling the imp again never puts a later state back.
    if (pet == pet::imp && events().getWS2021EMoFreeNiuDanState() == 0) events().setWS2021EMoFreeNiuDanState(1);
}

// --- the shop ---

bool PetShopForm::init() {
    if (!Form::init() || !load("form/petShop/petShop.csb")) return false;
    image("Image_title")
        ->setPicture(std::string("res/pic/form/petShop/petShop_title_") +
                     (TovSDK::get().isCNLanguage() ? "cn.png" : "en.png"));
    std::vector<Node*> cells;
    for (const auto& [id, pet] : Player::get().getPetDataList().rows()) {
        pets_.push_back(makeWith<PetShopItem>(&pet, this));
        cells.push_back(pets_.back());
        if (isElf(id) && pets_.back()->forSale()) report(moment::elfOffered(id));
    }
    // Added to cells alone and at the end, so an index into pets_ fits cells too.
    cells.push_back(Layout::load("res/ui/form/petShop/petShopLater.csb"));
    constexpr CellList rows{.height = 390, .margin = 10, .columns = 2, .width = 262};
    auto* list = node<ScrollView>("Scrol_Items");
    rows.fill(list, cells);
    // Whoever has many pets would have to look for it far down.
    const auto next = std::ranges::find_if(
        pets_, [this](const PetShopItem* item) { return shown_ ? item->pet() == shown_ : item->inReach(); });
    // Zero or less when the whole list fits; then there is nothing to scroll, and the division
    // below is skipped.
    const float hidden = list->innerSize().height - list->size().height;
    if (next != pets_.end() && hidden > 0) {
        // The sixth pet has index 5 and so row 5 / 2 = 2. With 1000 hidden that gives 100 * 390 *
        // 2 / 1000 = 78 percent; row 3 would give 117 and is cut to 100.
        const auto row = (next - pets_.begin()) / rows.columns;
        list->toPercent(std::min(100.0f, 100 * rows.height * static_cast<float>(row) / hidden));
        CellList::appear({cells.begin() + row * rows.columns, cells.end()});
    }
    onClick("Btn_close", [this] { dismiss(); });
    report(moment::petShopOpened);
    open();
    return true;
}

void PetShopForm::refreshData() {
    for (PetShopItem* pet : pets_) pet->refreshData();
}

void PetShopForm::buyPetSucCall(int pet) {
    UIFactory::open<PetGetTipForm>(pet);
    if (isElf(pet)) report(moment::elfBought(pet));
    dismiss();
}
