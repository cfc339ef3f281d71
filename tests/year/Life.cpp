/*
 * Plays one player's days by sending script lines to the game: first the garden, then the windows
 * whose season and dice allow a visit. begin() comes first, and then liveDay() and nextDay() take
 * turns. After a finished step, tell() hands a full count of the belongings to the callback
 * together with a place, and the caller books the change since the previous call there. Where a
 * tell() stands therefore decides which activity a gain or cost belongs to. The dice come from one
 * generator seeded in the constructor.
 */
#include "year/Life.h"

#include <algorithm>
#include <map>

#include "basics/GameTime.h"
#include "data/GardenTables.h"
#include "data/ItemId.h"
#include "data/ProfileKeys.h"
#include "data/WardrobeTables.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "store/Remains.h"
#include "ui/UIFactory.h"
#include "ui/UIManager.h"

using eng::Node;
using W = WINDOW_ID;

namespace {

/// What a player comes across every day, and what only a season has.
struct Visit {
    W window;
    // Both ends are inclusive and written as month * 100 + day, so 128 to 304 runs from 28 January
    // to 4 March. A season across New Year would need two rows, as `from` must not exceed `to`.
    int from = 101, to = 1231;  // month and day
    int argument = 0;
    // Rolled anew each day: 1 means daily, 5 means every fifth day on average. It must not be 0,
    // because below() divides by it.
    int oneIn = 1;  // days
};
// Rows are visited in this order. A window may stand here twice with different arguments, and each
// row rolls for itself, so both can come up on one day.
constexpr Visit visits[] = {
    {W::SignForm},
    {W::RenWuForm},
    {W::OnLineForm},
    {W::XinShouRenWuForm, 101, 131},
    {W::AchiveForm, 101, 1231, 0, 5},
    {W::LuckyForm},
    {W::JingJiChangShowForm, 101, 1231, 0, 2},
    {W::EventRenWuForm},
    {W::JiuGongBoxForm, 101, 1231, 0, 3},
    {W::ShopFreeForm, 101, 1231, 0, 2},
    {W::ShopForm, 101, 1231, 1, 4},
    {W::ShopForm, 101, 1231, 4, 9},
    {W::NiuDanShopForm, 101, 1231, 0, 5},
    {W::PetShopForm, 101, 1231, 0, 30},
    {W::SceneSelForm, 101, 1231, 0, 10},
    {W::CollectionForm, 101, 1231, 0, 15},
    {W::PeiYuCenterForm, 101, 1231, 0, 3},
    {W::HeChengForm, 101, 1231, 0, 6},
    {W::EventCenterForm, 101, 1231, 0, 10},
    {W::FlowPass_21_3Form, 101, 1231, 0, 5},
    {W::ChunJie2021SignForm, 128, 304},
    {W::ChunJie2021HongBaoForm, 128, 304},
    {W::ChunJie2021EventForm, 128, 304, 0, 2},
    {W::ChunJie2021PinTuForm, 128, 304, 0, 2},
    {W::WuYi_XHXL_2021Form, 428, 531},
    {W::WuYi_WXMJ_2021Form, 428, 531},
    {W::DW2021EventForm, 608, 705, 3, 2},
    {W::DW2021XXLForm, 608, 705},
    {W::XRJ2021_XuYuanForm, 710, 831, 0, 2},
    {W::XRJ2021_XiaoChiForm, 710, 831, 0, 2},
    {W::XRJ2021_MiniGameForm, 710, 831, 1, 2},
    {W::ShiYi2021ShouWeiForm, 928, 1020, 1},
    {W::ShiYi2021TianMiForm, 928, 1020},
    {W::WS2021GameForm, 1022, 1110, 0},
    {W::SD2021HuanLeSongForm, 1222, 1231},
    {W::SD2021ClothShopForm, 1222, 1231, 0, 4},
    {W::SD2021MangHeForm, 1222, 1231, 0, 4},
    {W::SD2021SeedShopForm, 1222, 1231},
};

// These do not count as something to close; otherwise closeAll() would use up all its rounds while
// one of them is running.
constexpr W always[] = {W::DressForm, W::ControlMenuForm, W::TipMoveUpForm, W::LandControlForm, W::LandForm};

// Gives the running window with the lowest number, or null. With -1 no window is spared except
// those in `always`.
Form* windowBut(int but) {
    for (int id = 0; id < WINDOW_COUNT; ++id)
        if (id != but && !std::ranges::count(always, static_cast<W>(id)))
            if (Form* form = UIManager::findForm(static_cast<W>(id)); form && form->isRunning()) return form;
    return nullptr;
}

// Collects the middles of touchable nodes in world coordinates, parents before children. A hidden
// node ends the descent, so nothing below it is offered.
void touchable(Node* node, std::vector<eng::Vec2>& places) {
    if (!node->visible()) return;
    const eng::Size size = node->size(), screen = eng::Director::windowSize();
    const eng::Vec2 middle = node->toWorld({size.width / 2, size.height / 2});
    // A node this large is left out as a target, as is a close button, but the children of both
    // are still searched.
    const bool shade = size.width >= 600 && size.height >= 900;
    const bool close = node->name() == "Btn_close" || node->name() == "Img_close";
    if (!shade && !close && node->takesTouch(middle) && middle.x > 0 && middle.y > 0 && middle.x < screen.width &&
        middle.y < screen.height)
        places.push_back(middle);
    for (const auto& child : node->children()) touchable(child, places);
}

std::string at(eng::Vec2 place) {
    return std::to_string(static_cast<int>(place.x)) + "," + std::to_string(static_cast<int>(place.y));
}

}  // namespace

// Must count in the same way as saved(), since the two results are compared for equality:
// garments, pets and flowers by how many there are, seeds and potions by their amounts.
Belongings Belongings::now() {
    const Player& player = Player::get();
    Belongings all;
    all.count[coins] = player.getPlayerJb();
    all.count[gems] = player.getPlayerZsh();
    for (const auto& [id, row] : player.getDressDataList().rows()) all.count[garments] += player.getDressHaveGet(id);
    for (const auto& [id, row] : player.getPetDataList().rows()) all.count[pets] += player.isPetHaveGet(id);
    for (const auto& [id, row] : player.getSeedDataList().rows()) all.count[seeds] += player.getSeedNum(id);
    for (const auto& [id, row] : player.getYaoShuiDataList().rows()) all.count[potions] += player.getYaoShuiNumById(id);
    for (int plot = plot::first; plot <= plot::last; ++plot)
        all.count[flowers] += player.getLandPlantInfo(plot).PlantId > 0;
    return all;
}

Belongings Belongings::saved(const std::string& file) {
    // Reading a key that the file lacks yields 0, so a profile without coins or gems needs no
    // special case. If a key comes twice, the later row wins.
    std::map<std::string, int, std::less<>> numbers;
    eng::eachSoundRow(file, [&](std::string_view key, const eng::SavedCell& cell) {
        numbers.insert_or_assign(std::string(key), static_cast<int>(cell.number));
    });
    Belongings all;
    all.count[coins] = numbers[DataSave_PlayerJBNum];
    all.count[gems] = numbers[DataSave_PlayerZSHNum];
    for (const auto& [key, number] : numbers) {
        // A state other than 0 adds one, whatever its value; seeds and potions below add the
        // number itself.
        if (key.starts_with(DataSave_DressGetState_)) all.count[garments] += number != 0;
        if (key.starts_with(DataSave_PetHaveGet_)) all.count[pets] += number != 0;
        if (key.starts_with(DataSave_HaveSeedNum_)) all.count[seeds] += number;
        if (key.starts_with(DataSave_YaoShuiNum_)) all.count[potions] += number;
        if (key.starts_with(DataSave_LandPlantId_)) all.count[flowers] += number != 0;
    }
    return all;
}

Life::Life(Game& game, unsigned seed, Told told) : game_(game), chance_(seed), told_(std::move(told)) {}

// An empty answer from the script means success. Use this where the next step depends on the
// outcome, and say() where a button may well be absent and the failure does not matter.
bool Life::tries(const std::string& line) { return Script::execute(game_, line).empty(); }
void Life::say(const std::string& line) { tries(line); }

// Gives up after 30 rounds, so a window that will not go cannot hang the run; callers must not
// rely on an empty screen afterwards.
void Life::closeAll(int but) {
    for (int i = 0; i < 30 && windowBut(but); ++i) {
        say("back");
        say("wait 1");
        if (i % 5 == 4) say("tap 320,60");  // some wait for a finger
    }
}

void Life::begin() {
    say("host getAgreePrivacyPolicy true");
    say("set DataSave_XinShouYinDaoHaveDone bool true");  // the first minutes have their own script
    say("wait 5");
    say("tap 320,170");
    say("wait 8");
    closeAll();
    tell(start);
}

void Life::nextDay() {
    const tov::Date today = GameTime::calendar();
    // Adding 24 hours to noon leaves month ends and leap years to the calendar: 31 January becomes
    // 1 February.
    const tov::Date next = tov::TovUtils::getAfterTimeArr({today[0], today[1], today[2], 12, 0, 0}, 24 * 3600);
    say("clock " + std::to_string(next[0]) + ":" + std::to_string(next[1]) + ":" + std::to_string(next[2]) + ":12:0:0");
    say("wait 2");
    closeAll();
    tell(start);
}

void Life::liveDay() {
    const tov::Date today = GameTime::calendar();
    // 5 March gives 305, which is past a season ending at 304. The date is read before the garden,
    // so time spent there does not alter the choice.
    const int day = today[1] * 100 + today[2];
    lookAfterGarden();
    for (const Visit& visit : visits)
        if (day >= visit.from && day <= visit.to && below(visit.oneIn) == 0)
            use(static_cast<int>(visit.window), {visit.argument});
}

// --- the garden ---

constexpr int plots = 8;
static std::string onPlot(int plot, const char* what) { return "LandItemNode_" + std::to_string(plot) + "/" + what; }

/// The quick flowers bloom within some rounds; the others go on tomorrow.
void Life::lookAfterGarden() {
    // Without this button the garden is skipped for the day, and the windows still get their turn.
    if (!tries("tap Btn_land")) return;
    say("wait 5");
    closeAll();
    // One that is locked can be bought.
    for (const std::string& line : {"tap " + onPlot(5 + below(4), "landTouchRect"), std::string("wait 1"),
                                    std::string("tap UnLockLandInfoForm/Btn_use"), std::string("wait 1")})
        say(line);
    closeAll();
    say("tap Button_plantHide");
    tell(garden);
    for (int round = 0; round < 6; ++round) {
        for (int plot = 1; plot <= plots; ++plot) {
            say("tap " + onPlot(plot, "Btn_jb"));
            // Only a plot where this tap succeeds leads to call(), which closes its windows again
            // before the next plot is touched.
            if (tries("tap " + onPlot(plot, "Btn_over"))) call();
            say("tap " + onPlot(plot, "Btn_water"));
        }
        // Books what the plots brought before heal() and sow() start, so that their own tallies
        // stay free of it.
        tell(garden);
        heal();
        sow();
        say("wait 30");
        closeAll();
        tell(garden);
    }
    say("tap Btn_dress");
    say("wait 6");
    closeAll();
    tell(garden);
}

void Life::call() {
    constexpr const char* ways[] = {"btn_call_jb", "btn_call_jb", "btn_call_jb", "btn_call_zsh", "btn_toHeCheng"};
    say("wait 1");
    // Of five equally likely entries three are the same, so btn_call_jb is chosen in 60% of the
    // calls.
    say(std::string("tap ") + ways[below(std::size(ways))]);
    say("wait 4");
    if (below(2) && tries("tap Btn_video")) say("wait 4");
    // Whichever of these is on the screen gets tapped; the others fail without effect.
    for (const char* button : {"Btn_later", "Btn_continue", "Btn_sell"}) say(std::string("tap ") + button);
    say("wait 1");
    // Told before the windows are closed, so anything that closing brings goes to the garden and
    // not to the call.
    tell(calling);
    closeAll();
    tell(garden);
}

/// From the bar; false when none is left.
bool Life::dragOverPlots(const std::string& cell) {
    // A failed press ends here with nothing held, so no release is due. After a good press the
    // release always follows, and true says only that the drag took place, not that a plot
    // accepted it.
    if (!tries("press " + cell + "/Image_icon")) return false;
    for (int plot = 1; plot <= plots; ++plot) say("move " + onPlot(plot, "landTouchRect"));
    say("release");
    return true;
}

void Life::heal() {
    for (const auto& [trouble, potion] :
         {std::pair("Node_cao", "LandYaoShuiShowItem#1"), {"Node_chong/Skeleton", "LandYaoShuiShowItem#2"}}) {
        // Looks for the trouble first, so no potion is bought or dragged when no plot shows it.
        if (!tries(std::string("expect node ") + trouble)) continue;
        say("tap Btn_plant");
        say("wait 1");
        say("tap Image_yaoji1");
        if (tries(std::string("tap ") + potion + "/Btn_add")) {
            say("wait 1");
            say("tap Btn_yes");
            say("wait 1");
            closeAll();
            // Separates buying from using. If she buys 3 potions and uses 2, the garden gets +3
            // and healing -2; told together, healing would show +1 and the final tally of healed
            // plants would be wrong.
            tell(garden);
        }
        dragOverPlots(potion);
        say("wait 1");
        say("tap Button_plantHide");
        say("wait 1");
        tell(healing);
    }
}

void Life::sow() {
    say("tap Btn_plant");
    say("wait 1");
    // Tries a random cell from 2 to 5, then cell 2. The shop is opened only when both presses
    // fail, because && stops at the first drag that works.
    if (!dragOverPlots("LandSeedShowItem#" + std::to_string(2 + below(4))) && !dragOverPlots("LandSeedShowItem#2") &&
        tries("tap Image_getMore")) {
        say("wait 1");
        say("tap Node_place_" + std::to_string(1 + below(8)) + "/Image_bg");
        for (int i = 0; i < 3; ++i) say("tap Btn_BuyNum_add");
        say("tap Btn_buy");
        say("wait 1");
        closeAll();
        // The price and the new seeds are booked under the garden, which leaves the planting
        // itself for `sowing`.
        tell(garden);
        dragOverPlots("LandSeedShowItem#2");
    }
    say("wait 2");
    say("tap Button_plantHide");
    say("wait 1");
    tell(sowing);
}

// --- windows ---

/// Opens it, tries some of its buttons, and goes away again.
void Life::use(int window, std::vector<int> arguments) {
    const auto open = [&] {
        std::string line = std::string("open ") + windowName(static_cast<W>(window));
        for (int argument : arguments) line += " " + std::to_string(argument);
        const bool opened = tries(line);
        say("wait 1");
        // Spares the window itself, as it is to be used next.
        closeAll(window);  // its rules
        return opened;
    };
    if (!open()) return;
    for (int i = 0; i < 6; ++i) {
        Form* form = UIManager::findForm(static_cast<W>(window));
        // A tap may have closed the window. It is then opened once more, and the visit ends if
        // that fails.
        if (!form && !open()) break;
        // Looked up again because reopening creates a form that the earlier null pointer does not
        // know; it can still be null, which leaves `places` empty.
        form = UIManager::findForm(static_cast<W>(window));
        std::vector<eng::Vec2> places;
        if (form) touchable(form, places);
        // Also protects the choice below, since below(0) would divide by zero.
        if (places.empty()) break;
        // With 5 places the index is 0 to 4. The places are gathered anew for each of the six
        // taps, as the previous one may have changed the window.
        say("tap " + at(places[static_cast<std::size_t>(below(static_cast<int>(places.size())))]));
        say("wait 3");
        closeAll(window);
        // Told after each tap under the window's own number, so a process killed later in the
        // visit has already reported the earlier taps.
        tell(window);
    }
    closeAll();
    tell(window);
}
