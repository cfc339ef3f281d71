/*
 * Puts messages before the player: rising lines, boxes with callbacks, and words that replace
 * parts of a window. Toasts go to the toast form if there is one and otherwise wait for a main
 * form; those kept in `afterwards` wait until `nothingLiesOver` is called. The boxes all pass
 * through `box`, which sets up a `TipForm` and shows it. `told` remembers which state of the store
 * the player has heard of, so that `aboutSaving` doesn't repeat itself.
 */
#include "ui/Tell.h"

#include <sstream>
#include <utility>
#include <vector>

#include "basics/Figures.h"
#include "data/Edition.h"
#include "data/MessageId.h"
#include "data/RewardData.h"
#include "platform/TovSDK.h"
#include "player/EventCenterMgr.h"
#include "player/Outside.h"
#include "player/Player.h"
#include "store/Store.h"
#include "time/MainQueue.h"
#include "ui/Hud.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/TipForm.h"
#include "ui/TipMoveUpForm.h"
#include "ui/UIManager.h"
#include "ui/Widgets.h"

using namespace eng;

std::string Tell::message(int id) { return Player::get().getMessageById(id); }

void Tell::inARoom(std::function<void()> call) {
    if (MainForm::current()) return call();
    // Tries again every 0.05 seconds until a main form is up.
    MainQueue::post([call = std::move(call)] { inARoom(call); }, 0.05f);
}

// The title has toasts, too; on the way between two screens there are none.
void Tell::toast(const std::string& text) {
    if (auto* toasts = UIManager::find<TipMoveUpForm>()) return toasts->showMessage(text);
    inARoom([text] { toast(text); });
}

std::string Tell::lastDay(int event) {
    const tov::Date day = events().getLastDay(event);
    if (day.empty()) return "";
    std::istringstream months(message(msg::months));
    std::string month, text = withFigures(message(msg::lastDay), {{"day", day[2]}});
    // The message lists the months in order, parted by spaces. For month 6 six words are read and
    // the sixth stays in `month`, so a translation must keep each month a single word.
    for (int i = 0; i < day[1]; ++i) months >> month;
    tov::TovString::replace(text, "[month]", month);
    return text;
}

static std::vector<std::string> afterwards;

void Tell::toastAfterwards(const std::string& text) { afterwards.push_back(text); }

void Tell::nothingLiesOver() {
    // The list is emptied before the first toast goes out, so none is told twice.
    for (const std::string& text : std::exchange(afterwards, {})) toast(text);
}

bool Tell::toasting() {
    const auto* toasts = UIManager::find<TipMoveUpForm>();
    return !afterwards.empty() || (toasts && toasts->unread());
}

void Tell::insteadOf(std::initializer_list<Node*> parts, int messageId) {
    Node* first = *parts.begin();
    Node* parent = first->parent();
    const std::string name = "Node_insteadOf_" + first->name();
    // The words are found by the first part's name. Removing the old ones first lets a new text
    // replace them, and lets 0 take them away.
    if (Node* old = parent->maybeChild(name)) old->removeFromParent();
    // The parts must be given from left to right, as only the first and the last are measured.
    // With one at x 100 and the last at 300, 80 wide, the width is 280 and the words are centred
    // at 240.
    const Rect place = first->bounds(), last = (*(parts.end() - 1))->bounds();
    const float width = last.x + last.width - place.x;
    for (Node* part : parts) part->setVisible(messageId == 0);
    if (messageId == 0) return;
    Node* words = Layout::load("res/ui/item/words.csb");
    words->setName(name);
    words->setPosition(place.x + width / 2, place.middle().y);
    auto* text = words->find<Text>("Text_words");
    if (width < 200) text->setFontSize(20);
    text->setArea({width - 10, 0});
    text->setText(message(messageId));
    parent->addChild(words, first->z());
}

std::string Tell::counted(const std::string& what, int count) {
    return what + (Edition::chinese ? "x" : " x") + std::to_string(count);
}

void Tell::gain(const std::string& what, int count) { toast(message(msg::youGot) + counted(what, count)); }

void Tell::money(int currency, int count) {
    gain(currency == REWARD_COINS ? msg::coins : msg::gems, count);
    inARoom([currency, count] { Hud::fly(currency, count); });
}

static void box(EUITipType type, const std::string& text, std::function<void()> yes, std::function<void()> no) {
    TipForm* tip = TipForm::create(type);
    // An ok box that leads on loses its cross; the back key still answers it, as `TipForm` falls
    // back to the ok callback.
    if (type == EUITipType::ok && yes) tip->hideColseBtn();
    tip->setContentStr(text);
    tip->setBtnClickLisner(std::move(yes), std::move(no));
    tip->showTip();
}

void Tell::inform(const std::string& text, std::function<void()> then) {
    box(EUITipType::ok, text, std::move(then), {});
}

// The state last told. `sound` means that there was nothing to tell.
static eng::Store::State told = eng::Store::sound;

void Tell::forget() {
    told = eng::Store::sound;
    afterwards.clear();
}

void Tell::notSaving() {
    told = eng::Store::unsaved;
    inform(msg::cannotSave);
}

void Tell::aboutSaving() {
    const eng::Store::State state = eng::Store::state();
    // Without a main form `told` stays as it is, so the news is kept for a later call instead of
    // being lost.
    if (state == told || !MainForm::current()) return;
    told = state;
    switch (state) {
        case eng::Store::mended: return inform(msg::saveMended);
        case eng::Store::lost: return inform(msg::saveLost);
        case eng::Store::unsaved: return notSaving();
        default: return;
    }
}

void Tell::ask(const std::string& text, std::function<void()> yes, std::function<void()> no) {
    // A missing `no` becomes an empty function rather than none: with none, `TipForm` would take
    // the back key for a yes. The same holds for the video and mini boxes below.
    box(EUITipType::yesNo, text, std::move(yes), no ? std::move(no) : [] {});
}

void Tell::askVideo(const std::string& text, std::function<void()> yes, std::function<void()> no) {
    box(EUITipType::video, text, std::move(yes), no ? std::move(no) : [] {});
}

void Tell::askMini(const std::string& text, std::function<void()> yes, std::function<void()> no) {
    box(EUITipType::miniOkNo, text, std::move(yes), no ? std::move(no) : [] {});
}

static void offerShop(int lacking, EUIShopType page, eng::Weak<Form> seller) {
    // The seller is held weakly because the window may be gone before the player answers; the shop
    // opens all the same.
    Tell::ask(Tell::message(lacking) + Tell::message(msg::getSomeInTheShop), [page, seller = std::move(seller)] {
        // The shop itself stays and turns its page.
        if (Form* window = seller.get(); window && window->windowId() != WINDOW_ID::ShopForm) window->close();
        if (MainForm* form = MainForm::current()) form->showShopForm(page);
    });
}

void Tell::coinsShort(Form* seller) { offerShop(msg::coinsShort, EUIShopType::coins, seller); }

/// The shop has some for money or for a video, where there is one of them.
void Tell::gemsShort(Form* seller) {
    if (!TovSDK::get().canPayEstimate() && !Outside::videos()) return inform(msg::gemsShort);
    offerShop(msg::gemsShort, EUIShopType::gems, seller);
}
