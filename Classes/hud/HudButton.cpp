/*
 * Holds the table that ties a button's name in the HUD to the window it opens, with what is
 * counted, passed on and saved along the way. `find()` looks a row up by name and gives null for a
 * name that has none.
 */
#include "hud/HudButton.h"

#include <algorithm>

#include "data/Moment.h"
#include "data/SaveKeys.h"

using W = WINDOW_ID;

// Short rows fill the fields in their declared order, so an argument without a moment needs `{}`
// before it, as in `Btn_surprise`. Rows with a sign for new buttons name their fields, and set
// `newTag` and `usedKey` together. A field left out keeps its default.
const std::vector<HudButton> hudButtons{
    // top left
    {"Btn_player", W::PlayerDataForm, moment::playerButton},
    {"Btn_eventCent", W::EventCenterForm, moment::eventsButton},
    {"Btn_renwu", W::RenWuForm},
    {"Btn_onLine", W::OnLineForm, moment::onlineGiftsButton},
    {"Btn_jingjichang", W::JingJiChangShowForm},
    {"Btn_shopfree", W::ShopFreeForm, moment::freeSeedsButton},
    {"Btn_set", W::TheSetForm},
    {.name = "Btn_collecte",
     .window = W::CollectionForm,
     .opened = moment::albumButton,
     .argument = 2,
     .newTag = "Tag_collectNew",
     .usedKey = DataSave_ControlBtnHaveOpenOnce_Collect},
    {.name = "Btn_achive",
     .window = W::AchiveForm,
     .newTag = "Tag_achiveNew",
     .usedKey = DataSave_ControlBtnHaveOpenOnce_Achive},
    {"Btn_sd2021_huanle", W::SD2021HuanLeSongForm},
    {"Btn_test", W::TestBtnsForm},
    // top centre
    {"Btn_xinshourenwu", W::XinShouRenWuForm},
    {"Btn_newDress", W::SD2021PurchaseForm},
    {"Panel_touch", W::JiuGongBoxForm},
    // top right
    {.name = "Btn_lucky",
     .window = W::LuckyForm,
     .opened = moment::wheelButton,
     .newTag = "Tag_luckyNew",
     .usedKey = DataSave_ControlBtnHaveOpenOnce_Lucky},
    {"Btn_surprise", W::EventRenWuForm, {}, 1},
    {"Btn_sd2021_ye", W::SD2021SeedShopForm},
    // bottom
    {"Btn_hecheng", W::HeChengForm, moment::synthesisButton},
    {"Btn_peiyu", W::PeiYuCenterForm, {}, 1},
    {"Btn_clothShop", W::SD2021ClothShopForm},
    {"Btn_manghe", W::SD2021MangHeForm},
    {"Btn_petShop", W::PetShopForm, moment::petsButton},
    {.name = "Btn_scenebg",
     .window = W::SceneSelForm,
     .opened = moment::scenesButton,
     .argument = 2,
     .newTag = "Tag_sceneNew",
     .usedKey = DataSave_ControlBtnHaveOpenOnce_Scene},
    {"Btn_niudan", W::NiuDanShopForm, moment::capsulesButton, 2},
    {"Btn_tongxing", W::FlowPass_21_3Form, moment::passButton},
};

const HudButton* HudButton::find(const std::string& name) {
    // Compares the text, not the pointers, as `name` is a `std::string`. The first match wins, so
    // a second row of the same name would never be found. The result points into the constant
    // table.
    const auto found = std::ranges::find(hudButtons, name, &HudButton::name);
    return found == hudButtons.end() ? nullptr : &*found;
}
