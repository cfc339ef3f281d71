// The windows that others open by their number, each with the types of its constructor's arguments. A new window takes
// its line here.
#include <algorithm>
#include <array>
#include <iterator>
#include <utility>

#include "app/AgeTipForm.h"
#include "app/AllRules.h"
#include "app/DrelkYinSiForm.h"
#include "app/HomeForm.h"
#include "app/LoadForm.h"
#include "app/ShapForm.h"
#include "breeding/HeChengForm.h"
#include "breeding/PeiYuCenterForm.h"
#include "breeding/PeiYuOpenLiBaoForm.h"
#include "breeding/PeiYuPeiFangForm.h"
#include "daily/DoubleRewardForm.h"
#include "daily/EventRenWuForm.h"
#include "daily/JingJiChangShowForm.h"
#include "daily/JiuGongBoxForm.h"
#include "daily/LuckyForm.h"
#include "daily/LuckyPlantForm.h"
#include "daily/OnLineForm.h"
#include "daily/RenWuForm.h"
#include "daily/SecondVideoGoldForm.h"
#include "daily/ShopFreeForm.h"
#include "daily/SignForm.h"
#include "daily/WuXingForm.h"
#include "daily/XinShouRenWuForm.h"
#include "daily/ZshBuZuVideoForm.h"
#include "events/centre/EventCenterForm.h"
#include "events/christmas/SD2021ClothShopForm.h"
#include "events/christmas/SD2021HuanLeSongForm.h"
#include "events/christmas/SD2021MangHeDuiHuanForm.h"
#include "events/christmas/SD2021MangHeForm.h"
#include "events/christmas/SD2021MangHeRewardForm.h"
#include "events/christmas/SD2021SeedShopForm.h"
#include "events/dragonboat/DW2021EventForm.h"
#include "events/dragonboat/DW2021EventRewardTipForm.h"
#include "events/dragonboat/DW2021XXLForm.h"
#include "events/halloween/WS2021GameForm.h"
#include "events/mayday/WuYi_WXMJ_2021Form.h"
#include "events/mayday/WuYi_XHXL_2021Form.h"
#include "events/nationalday/ShiYi2021ShouWeiDoubleJiFenForm.h"
#include "events/nationalday/ShiYi2021ShouWeiForm.h"
#include "events/nationalday/ShiYi2021TianMiForm.h"
#include "events/pass/SeasonPasses.h"
#include "events/spring/ChunJie2021EventForm.h"
#include "events/spring/ChunJie2021HongBaoForm.h"
#include "events/spring/ChunJie2021PinTuForm.h"
#include "events/spring/ChunJie2021SignForm.h"
#include "events/spring/ChunJie2021TeHuiForm.h"
#include "events/spring/ChunJie2021VideoZShForm.h"
#include "events/summer/DoubleJiFenForm.h"
#include "events/summer/XRJ2021_MiniGameForm.h"
#include "events/summer/XRJ2021_XiaoChiForm.h"
#include "events/summer/XRJ2021_XuYuanForm.h"
#include "garden/BianYiCongradulateForm.h"
#include "garden/LandControlForm.h"
#include "garden/LandForm.h"
#include "garden/LandPlantInfoForm.h"
#include "garden/PlantCallDressForm.h"
#include "garden/UnLockLandInfoForm.h"
#include "hud/AboutForm.h"
#include "hud/BoxSelectForm.h"
#include "hud/CameraForm.h"
#include "hud/ControlMenuForm.h"
#include "hud/PermissionTipForm.h"
#include "hud/PlayerDataForm.h"
#include "hud/TestBtnsForm.h"
#include "hud/TheSetForm.h"
#include "shop/DuiHuanForm.h"
#include "shop/EventPacks.h"
#include "shop/GameOpenLiBaoForm.h"
#include "shop/NewAddOpenLiBaoForm.h"
#include "shop/NiuDanRewardTipForm.h"
#include "shop/NiuDanShopForm.h"
#include "shop/ShiYiPurchase2021Form.h"
#include "shop/ShopForm.h"
#include "ui/DrelkIosShiMingForm.h"
#include "ui/GuideDialogForm.h"
#include "ui/RulesForm.h"
#include "ui/TipForm.h"
#include "ui/TipMoveUpForm.h"
#include "ui/UIFactory.h"
#include "ui/rewards/TipDoubleVideoForm.h"
#include "ui/rewards/TipJBBuyForm.h"
#include "ui/rewards/TipLevelUpForm.h"
#include "ui/rewards/TipRewardForm.h"
#include "ui/rewards/TipSeedFameLvUpForm.h"
#include "ui/rewards/TipSuitCompleteForm.h"
#include "ui/rewards/TipVideoGetYaoShuiForm.h"
#include "ui/rewards/TipYaoShuiBuyForm.h"
#include "wardrobe/AchiveForm.h"
#include "wardrobe/CollectItemInfoForm.h"
#include "wardrobe/CollectionForm.h"
#include "wardrobe/DressForm.h"
#include "wardrobe/PetGetTipForm.h"
#include "wardrobe/PetShopForm.h"
#include "wardrobe/SceneSelForm.h"
#include "wardrobe/TestPersonSpineLayer.h"

namespace {

using Arguments = std::initializer_list<int>;
using Opener = UIFactory::Opener;

// An argument the caller left out counts as 0: for `{7}`, index 0 gives 7 and index 1 gives 0. The
// test also keeps the read inside the list, whose `begin()` knows no bounds.
int at(Arguments arguments, std::size_t i) { return i < arguments.size() ? arguments.begin()[i] : 0; }

// Pairs each type in `A` with a position in `I`: the caller names the types, and the compiler
// deduces the positions from the second parameter. A window without arguments has both packs empty
// and never reads `arguments`, hence `maybe_unused`.
template <class W, class... A, std::size_t... I>
Form* makeWith([[maybe_unused]] Arguments arguments, std::index_sequence<I...>) {
    // For `CollectItemInfoForm` with `{2, 15}` this becomes
    // `show<CollectItemInfoForm>(static_cast<EUICollectType>(2), static_cast<int>(15))`. The cast
    // checks no range, so callers must pass numbers the enum knows. Numbers beyond the listed
    // types are never read.
    return UIFactory::show<W>(static_cast<A>(at(arguments, I))...);
}

// Gives every window, whatever its constructor takes, the same signature, so that all of them fit
// into one table as `Opener`. Two types in `A` make the positions 0 and 1.
template <class W, class... A>
Form* make(Arguments arguments) {
    return makeWith<W, A...>(arguments, std::index_sequence_for<A...>());
}

// The table from window number to opener, filled while it is constructed. It adds no fields of its
// own to `Openers`; `allWindows` relies on that when it returns only the base part.
struct Windows : UIFactory::Openers {
    // The braces value-initialise the array, so a number without a line below has an empty entry
    // and not a random one. The order of the lines doesn't matter, since each writes to its own
    // window's slot; should two share an `ID`, the later one wins.
    Windows() : array{} {
        add<LoadForm>();
        add<HomeForm>();
        add<TestPersonSpineLayer>();
        // The types after the window must follow its constructor's order, because callers who open
        // it by number pass bare integers and the compiler can't notice two of them swapped.
        add<TipForm, EUITipType>();
        add<TipMoveUpForm>();
        add<GuideDialogForm>();
        add<ShapForm>();
        add<AgeTipForm>();
        add<DrelkYinSiForm>();
        add<DrelkIosShiMingForm, int>();
        // the HUD
        add<ControlMenuForm, float>();
        add<TheSetForm>();
        add<PlayerDataForm>();
        add<CameraForm>();
        add<PermissionTipForm, PermissionTipForm::Kind>();
        add<AboutForm>();
        add<TestBtnsForm>();
        add<BoxSelectForm>();
        // every day
        add<LuckyForm>();
        add<JingJiChangShowForm>();
        add<RenWuForm>();
        add<OnLineForm>();
        add<SignForm>();
        add<XinShouRenWuForm>();
        add<WuXingForm>();
        add<ShopFreeForm>();
        add<LuckyPlantForm>();
        add<EventRenWuForm, int>();
        add<JiuGongBoxForm>();
        add<SecondVideoGoldForm>();
        add<DoubleRewardForm, int, int, int>();
        add<ZshBuZuVideoForm>();
        // the dress room
        add<DressForm>();
        add<AchiveForm>();
        add<CollectionForm, EUICollectType>();
        // `SceneManager::showColItemInfoPage` sends `{kind, id}` in this order.
        add<CollectItemInfoForm, EUICollectType, int>();
        add<SceneSelForm, SceneSelForm::Tab>();
        add<PetShopForm>();
        add<PetGetTipForm, int>();
        // the garden
        add<LandControlForm>();
        add<LandForm>();
        add<LandPlantInfoForm, int>();
        // As a `bool`, 0 or a missing number is false and anything else true: `{4}` opens with 4
        // and false, `{4, 1}` with 4 and true.
        add<PlantCallDressForm, int, bool>();
        add<BianYiCongradulateForm, int, int>();
        add<UnLockLandInfoForm, int>();

        // the shop
        add<ShopForm, EUIShopType, int>();
        add<GameOpenLiBaoForm>();
        add<NewAddOpenLiBaoForm, int>();
        add<DuiHuanForm>();
        add<NiuDanShopForm, int>();
        add<NiuDanRewardTipForm>();
        add<WuYiPurchse2021Form>();
        add<DWPurchse2021Form>();
        add<XRJ2021PurchaseForm>();
        add<SD2021PurchaseForm>();
        add<ShiYiPurchase2021Form>();

        add<TipRewardForm, RewardOffer>();
        add<TipLevelUpForm, int, int>();
        add<TipSuitCompleteForm, int>();
        add<TipSeedFameLvUpForm, int>();
        add<TipDoubleVideoForm, int>();
        add<TipJBBuyForm>();
        add<TipYaoShuiBuyForm, int>();
        add<TipVideoGetYaoShuiForm, int>();

        // the breeding centre and seed synthesis
        add<PeiYuCenterForm, PeiYuCenterForm::Tab>();
        add<PeiYuPeiFangForm>();
        add<PeiYuOpenLiBaoForm, int>();
        add<HeChengForm>();
        add<HeChengFailForm>();

        // the event centre and the season passes
        add<EventCenterForm, EventCenterForm::Tab>();
        add<FlowPass_21_3Form>();
        add<FlowPass_21_2Form>();
        add<TongXingForm>();
        add<TipGemNotEnoughForm>();

        // the seasons' events, and their rules
        add<ChunJie2021EventForm, int>();
        add<ChunJie2021HongBaoForm>();
        add<ChunJie2021HongBaoRewardForm>();
        add<ChunJie2021TeHuiForm, int>();
        add<ChunJie2021VideoZShForm>();
        add<ChunJie2021PinTuForm>();
        add<ChunJie2021SignForm>();
        add<DW2021EventForm, DW2021EventForm::Page>();
        add<DW2021EventRewardTipForm, int, bool>();
        add<DW2021XXLForm>();
        add<WuYi_XHXL_2021Form>();
        add<WuYi_WXMJ_2021Form>();
        add<XRJ2021_XiaoChiForm>();
        add<XRJ2021_XuYuanForm>();
        add<XRJ2021_MiniGameForm, int>();
        // The middle number becomes a `Picture`: `{30, 1, 2}` arrives as 30, the picture numbered
        // 1, and 2.
        add<DoubleJiFenForm, int, DoubleJiFenForm::Picture, int>();
        add<ShiYi2021TianMiForm>();
        add<ShiYi2021ShouWeiForm, ShiYi2021ShouWeiForm::Page>();
        add<ShiYi2021ShouWeiDoubleJiFenForm>();
        // Opened with an empty list, this one gets the page numbered 0 and false.
        add<WS2021GameForm, WS2021GameForm::Page, bool>();
        add<SD2021ClothShopForm>();
        add<SD2021HuanLeSongForm, bool>();
        add<SD2021MangHeForm>();
        add<SD2021MangHeDuiHuanForm>();
        add<SD2021MangHeRewardForm>();
        add<SD2021SeedShopForm, bool>();
        // One position for each row of `allRules`, counted at compile time; a new row there gets
        // its window without a line here.
        addRules(std::make_index_sequence<std::size(allRules)>());
    }
    // The fold calls `add` once per row, from left to right: with three rows, for `allRules[0]`,
    // `[1]` and `[2]`. Each row's window number is a template argument and so makes a type of its
    // own, which is why `allRules` must be known at compile time.
    template <std::size_t... rows>
    void addRules(std::index_sequence<rows...>) {
        (add<RulesWindow<allRules[rows].window>, bool>(), ...);
    }
    // Stores the opener together with the window's place, under the value of its `ID`. The array's
    // `[]` checks no bounds, so `Openers` must have room for the highest number in use.
    template <class W, class... A>
    void add() {
        // Checked when compiling, for every window listed. On the lower layer any height passes;
        // elsewhere it may at most equal that of `TipForm`. Were that 50, a window at 50 would
        // build and one at 51 would stop the build.
        static_assert(W::PLACE.layer == Place::lower || W::PLACE.z <= TipForm::PLACE.z,
                      "what the player is told about a window lies above it");
        (*this)[static_cast<std::size_t>(W::ID)] = {make<W, A...>, W::PLACE};
    }
};

}  // namespace

// Each call builds the table anew and returns it as a plain `Openers`, so a caller who needs it
// often should keep the result.
UIFactory::Openers UIFactory::allWindows() { return Windows(); }

// Compares `id` with the `window` of each row and takes the first match. The result of the search
// isn't tested, so `id` must have a row in `allRules`, as each `RulesWindow` listed above does.
// The reference points into that table, not to a copy.
const Rules& rulesOf(WINDOW_ID id) { return std::ranges::find(allRules, id, &RulesRow::window)->rules; }
