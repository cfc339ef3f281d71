/*
 * Leads the player through a real-name check by showing one panel at a time. `submit` tests the
 * input, opens the waiting panel and sends the request; a notice then brings `onResult`, or a
 * timer ends the wait. `show_` holds the state, and `refreshShowType` draws it. The typed number
 * stays in its field until the form is entered anew, because the result reads the birthday from
 * it.
 */
#include "ui/DrelkIosShiMingForm.h"

#include "action/Action.h"
#include "basics/TovLayout.h"
#include "basics/TovUtils.h"
#include "data/MessageId.h"
#include "data/SaveKeys.h"
#include "event/Notices.h"
#include "platform/RealName.h"
#include "platform/TovSDK.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/UIFactory.h"

using namespace eng;
using namespace eng::act;

// In the order of `Show`, whose values begin at 1. The waiting panel comes last and has no such
// value: it is hidden with the others, but `wait` shows it.
constexpr const char* kPanels[] = {"Node_renzheng", "Node_renzhengSuc", "Node_renzhengFail",
                                   "Node_timeOut",  "Node_payOut",      "Node_wait"};
constexpr float kLongestWait = 15;

void DrelkIosShiMingForm::showShiMingRenZheng_drelk1(Node* parent) {
    Player& player = Player::get();
    // A negative age means that it isn't known yet. No window opens if the SDK can read one.
    if (player.getShiMingAge() >= 0 || TovSDK::get().readShiMingAge()) return;
    auto* window = UIFactory::show<DrelkIosShiMingForm>(enter);
    if (!window) return;
    // This becomes the first part of the event that `onResult` sends.
    player.setShiMingSource("login");
    parent->addChild(window, 1000);
}

bool DrelkIosShiMingForm::init() {
    if (!Form::init() || !load("drelk/DrelkShiMingForm.csb")) return false;
    name_ = entry("bg_name", "err_name");
    number_ = entry("bg_zheng", "err_zheng");

    const auto exit = [] { TovSDK::get().exitGame(); };
    // Several panels have buttons of the same name, so each is looked for within its own panel.
    const auto button = [this](const char* panel, const char* name) { return node<Widget>(name, node(panel)); };
    onClick(button("Node_renzheng", "Btn_exit"), exit);
    onClick(button("Node_renzheng", "Btn_renzheng"), [this] { submit(); });
    onClick(button("Node_renzhengSuc", "Btn_game"), [this] { play(); });
    onClick(button("Node_renzhengFail", "Btn_reset"), [this] { startAgain(); });
    onClick(button("Node_timeOut", "Btn_exit"), exit);
    onClick(button("Node_timeOut", "Btn_reset"), [this] { startAgain(); });
    onClick(button("Node_payOut", "Btn_game"), [this] { play(); });
    onClick(button("Node_payOut", "Btn_reset"), [this] { startAgain(); });
    TovLayout::setRelativePos(node("Panel_stopTouch"), TovAlignment::bottomLeft, ETovScale::both);

    Notices::observe(this, Notice_ShiMingDrelkResult_Suc, [this](const std::string&) { onResult(true); });
    Notices::observe(this, Notice_ShiMingDrelkResult_Fail, [this](const std::string&) { onResult(false); });
    refreshShowType();
    return true;
}

DrelkIosShiMingForm::Entry DrelkIosShiMingForm::entry(std::string_view ground, std::string_view error) {
    const Entry made{node<TextField>("TextField_name", node(ground)), node(error)};
    // The mark is copied into the callback, because `made` is local and gone when the field is
    // opened. Going back into the field hides the old complaint.
    made.field->onEvent([mark = made.error](TextField::Event event) {
        if (event == TextField::Event::opened) mark->setVisible(false);
    });
    return made;
}

void DrelkIosShiMingForm::setShowType(int show) {
    show_ = show;
    refreshShowType();
}

void DrelkIosShiMingForm::refreshShowType() {
    for (const char* panel : kPanels) node(panel)->setVisible(false);
    // A value outside the enum leaves all the panels hidden, and keeps the index below within the
    // table.
    if (show_ < enter || show_ > payLimit) return;
    const int age = Player::get().getShiMingAge();
    if (show_ == enter) {
        // Both a new start and the first showing begin with empty fields and no complaints.
        for (const Entry& entry : {name_, number_}) {
            entry.field->setText("");
            entry.error->setVisible(false);
        }
    }
    const auto told = [age](int message) {
        return Player::get().getMessageById(msg::youAre) + std::to_string(age) + Player::get().getMessageById(message);
    };
    // Without an age the layout's own text holds: the service has not answered.
    if (show_ == timeOver && age >= 0) text("info_1")->setText(told(msg::playTimeOver));
    // Up to 7, from 8 to 15, and 16 or 17 have messages of their own. From 18 on the layout's text
    // stays.
    if (show_ == payLimit && age < 18)
        text("info")->setText(told(age <= 7 ? msg::tooYoungToPay : age <= 15 ? msg::payLimitTo15 : msg::payLimitTo17));
    node(kPanels[show_ - 1])->setVisible(true);
}

void DrelkIosShiMingForm::submit() {
    const std::string typed = name_.field->text(), number = number_.field->text();
    // A name of nothing but spaces counts as missing. Leading spaces are cut off before sending,
    // those at the end are kept.
    const auto begin = typed.find_first_not_of(' ');
    name_.error->setVisible(begin == std::string::npos);
    if (begin == std::string::npos) return;
    number_.error->setVisible(!RealName::isNumber(number));
    if (!RealName::isNumber(number)) return;
    std::string identifier = Store::getText(DataSave_DrelkShiMing_AIStr);
    // The identifier is stored before the request goes out, and a later attempt uses it again
    // until a refusal replaces it.
    if (identifier.empty()) {
        identifier = TovSDK::get().getShiMingAI_drelk();
        Store::setText(DataSave_DrelkShiMing_AIStr, identifier);
        Store::flush();
    }
    // The wait has to begin before the request: `onResult` drops an answer that finds the waiting
    // panel hidden.
    wait(true);
    TovSDK::get().sentToShiMing_drelk(typed.substr(begin), number, identifier);
}

void DrelkIosShiMingForm::wait(bool on) {
    Node* panel = node("Node_wait");
    panel->setVisible(on);
    // Ends the timer of an earlier wait, and after an answer the running one, which would
    // otherwise show the time-out over the result.
    panel->stopActions();
    if (on) panel->run(sequence(delay(kLongestWait), call([this] { setShowType(timeOver); })));
}

void DrelkIosShiMingForm::onResult(bool ok) {
    if (!node("Node_wait")->visible()) return;  // nobody asked, or it took too long
    wait(false);
    Player& player = Player::get();
    const std::vector<int> born = RealName::birthday(number_.field->text());
    const int age = RealName::age(born);
    if (ok) {
        Store::setText(DataSave_DrelkShiMing_Born, tov::TovUtils::join(born, "_"));
        player.setShiMingAge(age);
    } else {
        // After a refusal the next attempt goes out under a new identifier.
        Store::setText(DataSave_DrelkShiMing_AIStr, TovSDK::get().getShiMingAI_drelk());
    }
    Store::flush();
    setShowType(ok ? passed : refused);
    // For example `login_success_adult` at 18 or older, or `change_failed_teenager` after a new
    // start.
    TovSDK::get().sendShiMingUm(player.getShiMingSource() + (ok ? "_success_" : "_failed_") +
                                (age > 17 ? "adult" : "teenager"));
}

void DrelkIosShiMingForm::startAgain() {
    Player::get().setShiMingSource("change");
    setShowType(enter);
    TovSDK::get().sendShiMingUm("change_show_unknown");
}

void DrelkIosShiMingForm::play() {
    // A passed check isn't enough by itself: the SDK may still say that there is no time to play.
    if (TovSDK::get().IsCanPlayGame_drelkshiming())
        close();
    else
        setShowType(timeOver);
}
