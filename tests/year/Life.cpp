#include "year/Life.h"

#include <algorithm>

#include "basics/GameTime.h"
#include "data/WardrobeTables.h"
#include "desktop/Game.h"
#include "desktop/Script.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "scene/Director.h"
#include "store/Files.h"
#include "ui/UIFactory.h"
#include "ui/UIManager.h"

using eng::Node;
using W = WINDOW_ID;

namespace {

/// What a player comes across every day, and what only a season has.
struct Visit {
    W window;
    int from = 101, to = 1231;  // month and day
    int argument = 0;
    int oneIn = 1;  // days
};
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

constexpr W always[] = {W::DressForm, W::ControlMenuForm, W::TipMoveUpForm, W::LandControlForm, W::LandForm};

Form* windowBut(int but) {
    for (int id = 0; id < WINDOW_COUNT; ++id)
        if (id != but && !std::ranges::count(always, static_cast<W>(id)))
            if (Form* form = UIManager::findForm(static_cast<W>(id)); form && form->isRunning()) return form;
    return nullptr;
}

void touchable(Node* node, std::vector<eng::Vec2>& places) {
    if (!node->visible()) return;
    const eng::Size size = node->size(), screen = eng::Director::windowSize();
    const eng::Vec2 middle = node->toWorld({size.width / 2, size.height / 2});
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

Life::Life(Game& game, unsigned seed, Told told) : game_(game), chance_(seed), told_(std::move(told)) {}

bool Life::tries(const std::string& line) { return Script::execute(game_, line).empty(); }
void Life::say(const std::string& line) { tries(line); }

void Life::tell(int where) {
    const Player& player = Player::get();
    Belongings all{player.getPlayerJb(), player.getPlayerZsh()};
    for (const auto& [id, row] : player.getDressDataList().rows()) all.garments += player.getDressHaveGet(id);
    for (const auto& [id, row] : player.getPetDataList().rows()) all.pets += player.isPetHaveGet(id);
    told_(where, all);
}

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
    const tov::Date next = tov::TovUtils::getAfterTimeArr({today[0], today[1], today[2], 12, 0, 0}, 24 * 3600);
    say("clock " + std::to_string(next[0]) + ":" + std::to_string(next[1]) + ":" + std::to_string(next[2]) + ":12:0:0");
    say("wait 2");
    closeAll();
    tell(start);
}

void Life::liveDay() {
    const tov::Date today = GameTime::calendar();
    const int day = today[1] * 100 + today[2];
    lookAfterGarden();
    for (const Visit& visit : visits)
        if (day >= visit.from && day <= visit.to && below(visit.oneIn) == 0)
            use(static_cast<int>(visit.window), {visit.argument});
}

void Life::lookAfterGarden() {
    if (!tries("tap Btn_land")) return;
    say("wait 5");
    closeAll();
    for (const char* button : {"Btn_water#1", "Btn_jb#1", "Btn_cao#1", "Btn_chong#1"})
        for (int i = 0; i < 8 && tries(std::string("tap ") + button); ++i) continue;
    say("wait 1");
    for (int i = 0; i < 3 && tries("tap Btn_over#1"); ++i) {
        say("wait 1");
        say("tap btn_call_jb");
        say("wait 5");
        for (const char* button : {"Btn_later", "Btn_continue", "Btn_sell"}) say(std::string("tap ") + button);
        say("wait 2");
        closeAll();
        tell(garden);
    }
    if (tries("tap Btn_plant")) {
        say("wait 1");
        if (tries("press LandSeedShowItem#2/Image_icon")) {
            for (const char* plot : {"212,140", "200,294", "440,294", "440,442", "200,442"})
                say(std::string("move ") + plot);
            say("release");
        }
        say("wait 1");
    }
    say("tap Btn_dress");
    say("wait 6");
    closeAll();
    tell(garden);
}

/// Opens it, tries some of its buttons, and goes away again.
void Life::use(int window, std::vector<int> arguments) {
    const auto open = [&] {
        std::string line = std::string("open ") + windowName(static_cast<W>(window));
        for (int argument : arguments) line += " " + std::to_string(argument);
        const bool opened = tries(line);
        say("wait 1");
        closeAll(window);  // its rules
        return opened;
    };
    if (!open()) return;
    for (int i = 0; i < 6; ++i) {
        Form* form = UIManager::findForm(static_cast<W>(window));
        if (!form && !open()) break;
        form = UIManager::findForm(static_cast<W>(window));
        std::vector<eng::Vec2> places;
        if (form) touchable(form, places);
        if (places.empty()) break;
        say("tap " + at(places[static_cast<std::size_t>(below(static_cast<int>(places.size())))]));
        say("wait 3");
        closeAll(window);
        tell(window);
    }
    closeAll();
    tell(window);
}
