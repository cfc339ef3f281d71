/*
 * Offers shortcuts that change the player's real data at each tap: coins and gems through `Earn`,
 * tokens on top of those held, and the wardrobe through `ownEverything()`. The window stays open,
 * so they can be tapped repeatedly.
 */
#include "hud/TestBtnsForm.h"

#include "data/ItemId.h"
#include "data/SaveKeys.h"
#include "data/WardrobeTables.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "shop/NiuDanShopForm.h"
#include "store/Store.h"
#include "ui/Hud.h"

using eng::Store;

/// The secret suit stays one, but for its bag.
static void ownEverything() {
    const Store::Together together;
    Player& player = Player::get();
    // Writes a value for each garment, true or false, so parts of the secret suit other than the
    // bag are set to not owned even if they were before.
    for (const auto& [id, garment] : player.getDressDataList().rows())
        player.setDressHaveGet(id, garment.suitId != suit::secret || id == suit::secretBag);
    player.setSuitCompleteArr({});
    // These packs have saved flags of their own, apart from the garments.
    for (const char* pack : {DataSave_WuYi2021ShiZiHaveBuy, DataSave_DW2021BiYeHaveBuy, DataSave_XueZheShaoNvHaveBuy})
        Store::setBool(pack, true);
}

bool TestBtnsForm::init() {
    if (!Form::init() || !load("form/testBtns.csb")) return false;
    constexpr int plenty = 10000, tokens = 100;
    onClick("Btn_addGold", [] { Earn::coins(plenty); });
    onClick("Btn_addGem", [] { Earn::gems(plenty); });
    onClick("Btn_unlockClosths", [] {
        ownEverything();
        // Owning everything can change the red dots. There may be no HUD, hence the test.
        if (Hud* hud = Hud::current()) hud->refreshDotVisible();
    });
    onClick("Btn_addDaiBi", [] { NiuDanTokens::set(NiuDanTokens::held() + tokens); });
    onClick("Btn_close", [this] { dismiss(); });
    open();
    return true;
}
