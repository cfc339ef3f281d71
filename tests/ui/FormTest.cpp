// Windows: the registry, the back key, closing, and the boxes that tell and ask.
#include "ui/Form.h"

#include "GameTest.h"
#include "data/MessageId.h"
#include "ui/GuideDialogForm.h"
#include "ui/PopupForm.h"
#include "ui/Spend.h"
#include "ui/Tell.h"
#include "ui/TipForm.h"
#include "ui/TipMoveUpForm.h"
#include "ui/UIMask.h"

using W = WINDOW_ID;

namespace {

/// Answers the back key as it is told, and notes that it was asked.
template <WINDOW_ID id>
class AskedForm : public Form {
  public:
    static constexpr WINDOW_ID ID = id;
    // The log belongs to the test and has to outlive the form. With handles set to false the form
    // is asked, but lets the key go on to the next one.
    explicit AskedForm(std::string* log, bool handles = true) : Form(id), log_(log), handles_(handles) {}
    bool onKeyBackPressedCall() override {
        *log_ += std::string(windowName(id)) + " ";
        return handles_;
    }

  private:
    std::string* log_;
    bool handles_;
};

// Its init() fails, so UIFactory::show() has to return null and leave nothing in the registry.
class FailingForm : public Form {
  public:
    static constexpr WINDOW_ID ID = W::AboutForm;
    FailingForm() : Form(ID) {}
    bool init() override { return false; }
};

/// Counts the taps that reach it, wherever they are.
class CountingForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = W::AboutForm;
    CountingForm() : PopupForm(ID) {}
    bool init() override {
        if (!Form::init()) return false;
        auto* sheet = eng::Button::create();
        // Anchored at its corner, the sheet covers 640 by 960, so a touch at 320, 480 lands in its
        // middle.
        sheet->setSize({640, 960});
        sheet->setAnchor({});
        // Counts where a touch begins and not a finished click, so each touch that gets through
        // shows.
        sheet->onTouch([this](eng::Widget*, eng::TouchPhase phase) { taps += phase == eng::TouchPhase::began; });
        addChild(sheet);
        return true;
    }
    int taps = 0;
};

class FormTest : public GameTest {
  protected:
    // Attaches the form where its type belongs, past the check in UIFactory::show() that refuses a
    // second window with the same id. It needs a current MainForm, so enterGame() comes first.
    template <class F>
    F* add(F* form) {
        MainForm::current()->attach(form, F::PLACE);
        return form;
    }
};

TEST_F(FormTest, TheRegistryKnowsTheNewestOfEachId) {
    enterGame();
    EXPECT_EQ(UIFactory::show<FailingForm>(), nullptr);
    EXPECT_EQ(UIManager::findForm(W::AboutForm), nullptr);
    std::string log;
    Form* older = add(eng::makeWith<AskedForm<W::TipForm>>(&log));
    EXPECT_EQ(UIFactory::show(W::TipForm, {1}), nullptr) << "one is open";
    Form* newer = add(eng::makeWith<AskedForm<W::TipForm>>(&log));
    EXPECT_EQ(UIManager::findForm(W::TipForm), newer);
    older->removeFromParent();
    run(0.05f);
    EXPECT_EQ(UIManager::findForm(W::TipForm), newer) << "the older one took the newer one's place along";
    // No frame runs before the next show(), so the id must be free as soon as the window is
    // removed.
    newer->removeFromParent();
    EXPECT_NE(UIFactory::show(W::TipForm, {1}), nullptr) << "the next one may open at once";
    for (W id : {W::none, static_cast<W>(69), static_cast<W>(127)}) EXPECT_EQ(UIManager::findForm(id), nullptr);
}

TEST_F(FormTest, TheBackKeyAsksFromTheTopOfTheScreenDownAndGoesHomeLast) {
    enterGame();
    std::string log;
    const auto put = [&](Form* form, Place place) {
        MainForm::current()->attach(form, place);
        return form;
    };
    // In the order in which they lie, from the top down, and not in that of their opening.
    Form* shop = put(eng::makeWith<AskedForm<W::ShopForm>>(&log), {Place::lower, 10});
    Form* offer = put(eng::makeWith<AskedForm<W::NewAddOpenLiBaoForm>>(&log), {Place::upper, 100});
    Form* passive = put(eng::makeWith<AskedForm<W::PetGetTipForm>>(&log, false), {Place::upper, 10});
    Form* board = put(eng::makeWith<AskedForm<W::NiuDanShopForm>>(&log), {Place::lower, 100});
    // It would lie on top of the others, but a hidden window must not be asked.
    put(eng::makeWith<AskedForm<W::TipForm>>(&log), {Place::upper, 1000})->setVisible(false);
    // Gives the names of those one key press has asked. The second back() falls into the lock and
    // must add nothing; the 0.2 s after it free the key for the next call.
    const auto press = [&] {
        log.clear();
        back();
        const std::string asked = log;
        back();
        EXPECT_EQ(log, asked) << "locked for 0.2 s";
        run(0.2f);
        return asked;
    };
    EXPECT_EQ(press(), "NewAddOpenLiBaoForm ");
    offer->removeFromParent();
    // The passive form lets the key through. It is asked before the board, though its number is
    // lower, because the upper layer comes before the lower one.
    EXPECT_EQ(press(), "PetGetTipForm NiuDanShopForm ");
    board->removeFromParent();
    EXPECT_EQ(press(), "PetGetTipForm ShopForm ");
    shop->removeFromParent();
    passive->removeFromParent();
    eng::Director::key(eng::Key::other, false);  // locks too
    run(0.05f);
    // Only 0.05 s have passed since the other key, so this press is lost and the room stays.
    back();
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom);
    run(0.2f);
    back();
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::loading);
    run(3.1f);
    EXPECT_EQ(scenes().curSceneId, ESceneID::home);
}

TEST_F(FormTest, TheBackKeysLockEndsThoughItsSceneGoes) {
    enterGame();
    back();
    EXPECT_TRUE(scenes().backKeyLocked);
    // The scene is replaced while the lock still runs. If the lock's end hung on the old scene,
    // the back key would stay dead.
    scenes().onStatusChanged(ESceneID::home);
    run(0.3f);
    EXPECT_FALSE(scenes().backKeyLocked);
}

/// A shop with one row, whose button counts.
class OneRowShop : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = W::ShopForm;
    // The page given at the opening and the one from turnTo() end in the same field, so a test can
    // read either there.
    explicit OneRowShop(int page) : PopupForm(ID), shown(page) {}
    bool init() override {
        if (!Form::init()) return false;
        auto* row = eng::Node::create();
        button = eng::Button::create();
        button->setSize({100, 100});
        row->setPosition(300, 300);
        row->addChild(onClick(button, [this] { ++clicks; }, 0));
        addChild(row);
        return true;
    }
    void turnTo(int page) override { shown = page; }
    eng::Button* button = nullptr;
    int shown, clicks = 0;
};

TEST_F(FormTest, WhoIsShortOfMoneyInTheShopIsShownItsOtherPage) {
    enterGame();
    const auto open = [](std::initializer_list<int> page) -> Form* {
        return UIFactory::show<OneRowShop>(*page.begin());
    };
    // standIn() hands back what was registered before. It is put back at the end, or later tests
    // would get this shop.
    const auto before = UIFactory::standIn(W::ShopForm, {open, {}});
    // In the first round no shop is open, so a yes opens one on page 4. In the second the shop is
    // there already and is turned to page 2 for the other kind of money.
    for (int i = 0; i < 2; ++i) {
        auto* shop = UIManager::find<OneRowShop>();  // first there is none
        EXPECT_FALSE(Spend::money(i + 1, 5, shop, [] { FAIL(); }));
        run(0.5f);
        tap(UIManager::findForm(W::TipForm)->descendant("Btn_yes"));
        run(0.3f);
        ASSERT_NE(UIManager::find<OneRowShop>(), nullptr);
        EXPECT_EQ(UIManager::find<OneRowShop>()->shown, i == 0 ? 4 : 2);
    }
    UIFactory::standIn(W::ShopForm, before);
}

TEST_F(FormTest, AClosingWindowsCellsRestAndItsSuccessorMayHaveItsId) {
    enterGame();
    auto* shop = add(UIFactory::show<OneRowShop>(1));
    Form* next = nullptr;
    // The successor opens while the old window is closing, so both have the same id for a moment.
    // The old one's removal must not take the new one's entry along.
    shop->setCloseCall([&] { next = add(UIFactory::show<OneRowShop>(2)); });
    tapAtOnce(shop->button);
    EXPECT_EQ(shop->clicks, 0) << "nobody has seen it yet";
    tap(shop->button);
    back();
    // The window is on its way out, so this tap must not count.
    tapAtOnce(shop->button);
    EXPECT_EQ(shop->clicks, 1);
    // The old shop may be gone after this, so only its successor is looked at.
    run(0.2f);
    EXPECT_NE(next, nullptr);
    EXPECT_EQ(UIManager::findForm(W::ShopForm), next);
}

TEST_F(FormTest, AnAnswerForAWindowThatHasGoneReachesNobody) {
    enterGame();
    for (const bool gone : {false, true}) {
        auto* shop = add(UIFactory::show<OneRowShop>(1));
        int answers = 0;
        // whileHere() ties the answer to the shop: if the shop has gone before she says yes, the
        // count stays 0.
        Tell::ask("Sure?", shop->whileHere([&] { ++answers; }));
        run(0.5f);
        if (gone) shop->removeFromParent();
        tap(UIManager::findForm(W::TipForm)->descendant("Btn_yes"));
        EXPECT_EQ(answers, gone ? 0 : 1);
        if (!gone) shop->removeFromParent();
        run(0.3f);
    }
}

TEST_F(FormTest, ATipBoxTakesOneAnswer) {
    // The back key counts as a no even where the box has only an ok button, while Btn_close gives
    // neither answer.
    const struct {
        EUITipType type;
        const char* button;  // null: the back key
        const char* answer;
    } cases[] = {
        {EUITipType::ok, "btn_ok", "yes"},         {EUITipType::ok, nullptr, "no"},
        {EUITipType::yesNo, "Btn_yes", "yes"},     {EUITipType::yesNo, "Btn_no", "no"},
        {EUITipType::yesNo, "Btn_close", ""},      {EUITipType::miniOkNo, "Btn_mini_ok", "yes"},
        {EUITipType::video, "Btn_video_no", "no"},
    };
    PlainDressRoom* room = enterGame();
    for (const auto& one : cases) {
        SCOPED_TRACE(one.button ? one.button : "back");
        std::string answer;
        TipForm* tip = TipForm::create(one.type);
        tip->setContentStr("Sure?");
        tip->setBtnClickLisner([&] { answer += "yes"; }, [&] { answer += "no"; });
        tip->showTip();
        run(0.5f);
        if (one.button) {
            tap(tip->descendant(one.button));
            // The box has its answer already. The key must neither add a second one nor reach the
            // room, which is checked after the loop.
            back();  // too late
        } else {
            back();
        }
        run(0.3f);
        EXPECT_EQ(answer, one.answer);
        EXPECT_EQ(UIManager::findForm(W::TipForm), nullptr);
    }
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom) << "a closing box keeps the back key";

    TipForm::create(EUITipType::ok)->showTip();
    EXPECT_TRUE(room->layersEmpty()) << "there is nothing to tell";
}

TEST_F(FormTest, OfTwoBoxesTheLowerOneStillAnswersWhenTheUpperOneHasGone) {
    enterGame();
    std::string answers;
    // Both boxes are open under one id. The name is copied into its answer, because the loop's
    // variable has gone by the time the key is pressed.
    for (const char* name : {"lower ", "upper "}) Tell::ask("Sure?", {}, [&answers, name] { answers += name; });
    for (int i = 0; i < 2; ++i) {
        run(0.5f);
        back();
    }
    EXPECT_EQ(answers, "upper lower ");
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom);
}

TEST_F(FormTest, AskingWithoutANoIsStillNoOnTheBackKey) {
    // There is no room yet, so the question is dropped. If it waited as a toast does, its box
    // would still be there at the end.
    Tell::ask("Nobody hears this", [] { FAIL(); });
    enterGame();
    Tell::ask("Spend it all?", [] { FAIL(); });
    run(0.5f);
    back();
    run(0.3f);
    EXPECT_TRUE(MainForm::current()->layersEmpty());
}

TEST_F(FormTest, ToastsStartOneAfterTheOther) {
    Tell::toast("at the title");
    enterGame();
    auto* toasts = UIManager::find<TipMoveUpForm>();
    ASSERT_NE(toasts, nullptr);
    eng::Node* lines = toasts->descendant("contentNode");
    // Only visible lines count, since one that waits for its turn may already hang there hidden.
    const auto shown = [&] {
        int count = 0;
        for (const auto& line : lines->children()) count += line->visible();
        return count;
    };
    run(0.1f);
    EXPECT_EQ(shown(), 1) << "it waited for a room";
    run(3);
    // All three come at once, but start apart: after 0.35 s only the first is seen, after 0.45 s
    // two and after 0.87 s all three.
    for (const char* text : {"1", "2", "3"}) Tell::toast(text);
    EXPECT_EQ(shown(), 1);
    run(0.35f);
    EXPECT_EQ(shown(), 1) << "it would stand on the first one";
    run(0.1f);
    EXPECT_EQ(shown(), 2);
    run(0.42f);
    EXPECT_EQ(shown(), 3);
    run(2.1f);
    // Toasts that have ended must be removed and not just hidden.
    EXPECT_EQ(lines->childCount(), 0);
    Tell::toast("4");
    EXPECT_EQ(shown(), 1) << "an idle queue starts at once";

    run(1.4f);
    EXPECT_TRUE(Tell::toasting());
    // A single frame of 0.7 s, unlike the short steps before it, has to end the toast as well.
    eng::Director::frame(0.7f);
    EXPECT_FALSE(Tell::toasting()) << "it went in a slow frame";
}

TEST_F(FormTest, TheBubbleWaitsForItsTapAndCanStay) {
    enterGame();
    auto* bubble = GuideDialogForm::create();
    bubble->setContentStr("Tap here");
    bubble->showGuideForm();
    int told = 0;
    // The bubble stays after a tap, so it can be tried several times and each answer shows in the
    // count.
    bubble->setTouchBgShouldRemove(false);
    bubble->setBgClickLisner([&] { ++told; });
    eng::Node* anywhere = bubble->descendant("Panel_touch");
    run(1.2f);
    tap(anywhere);
    run(0.5f);
    EXPECT_EQ(told, 0) << "it was still arriving";
    tap(anywhere);
    run(0.2f);
    EXPECT_EQ(told, 1);
    tap(anywhere);
    run(0.2f);
    EXPECT_EQ(told, 1) << "kept, until it is switched on again";
    // An answer switches touching off until this call. The back key then counts like a tap.
    bubble->setTouchLayerTouchEnable(true);
    back();
    run(0.2f);
    EXPECT_EQ(told, 2);
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom) << "the bubble took the key";
    // The key is still taken by the bubble, but brings no answer, as touching is off again.
    back();
    run(0.2f);
    EXPECT_EQ(told, 2);
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom) << "between two texts the key rests";
    bubble->setTouchBgShouldRemove(true);
    bubble->setTouchLayerTouchEnable(true);
    tap(anywhere);
    run(0.6f);
    EXPECT_EQ(told, 3);
    EXPECT_EQ(UIManager::findForm(W::GuideDialogForm), nullptr);

    GuideDialogForm::say(msg::tourShop, [&] { ++told; });
    // Unlike a tap, the key is accepted before the bubble has arrived.
    run(0.2f);
    back();
    run(0.6f);
    EXPECT_EQ(told, 4) << "the key answers while it slides in";
    EXPECT_EQ(scenes().curGameFormId, EGameFormId::dressRoom);
}

// She taps as quickly as a game asks for when a window comes. Whoever taps at ease finds no dead button.
TEST_F(FormTest, ARowOfQuickTapsReachesNoWindowThatCameMeanwhile) {
    enterGame();
    // Sends bare touches to the middle of the screen, with a pause after each, the last one
    // included.
    const auto tapEvery = [](float seconds, int times) {
        for (int i = 0; i < times; ++i) {
            eng::Director::touch(0, eng::TouchPhase::began, {320, 480});
            eng::Director::touch(0, eng::TouchPhase::ended, {320, 480});
            run(seconds);
        }
    };
    // Of seven taps 0.2 s apart, the last comes 1.2 s after the first and none gets through; of
    // nine, one does. With 0.55 s between them, two of three reach the window.
    const struct {
        const char* who;
        float pause;
        int after, reach;
    } cases[] = {{"quick", 0.2f, 7, 0}, {"quick, for long", 0.2f, 9, 1}, {"at ease", 0.55f, 3, 2}};
    for (const auto& [who, pause, after, reach] : cases) {
        SCOPED_TRACE(who);
        // Ends the row of taps from the case before, so that it doesn't count for this one.
        run(1);
        tapEvery(pause, 4);
        auto* window = add(eng::makeWith<CountingForm>());
        tapEvery(pause, after);
        EXPECT_EQ(window->taps, reach);
        // Together with the pause after the last quick tap this makes 0.5 s of rest, after which a
        // tap must count again.
        run(0.3f);
        tapEvery(0.02f, 1);
        EXPECT_EQ(window->taps, reach + 1) << "after a short pause she means it";
        window->removeFromParent();
    }
}

TEST_F(FormTest, AMaskTakesEveryTouchBelowIt) {
    enterGame();
    int clicks = 0;
    // The buttons lie apart, at heights 400 and 600, so neither covers the other. What matters is
    // whether their z is below or above the mask's 2.
    const auto button = [&](int z) {
        eng::Button* one = eng::Button::create();
        one->setSize({100, 100});
        one->setPosition(300, 300 + static_cast<float>(z) * 100);
        one->onClick([&](eng::Widget*) { ++clicks; });
        eng::Director::running()->addChild(one, z);
        return one;
    };
    eng::Node *below = button(1), *above = button(3);
    UIMask* mask = UIMask::create();
    eng::Director::running()->addChild(mask, 2);
    tap(below);
    EXPECT_EQ(clicks, 0);
    tap(above);
    EXPECT_EQ(clicks, 1);
    // After this the mask no longer holds touches back, and the lower button can be reached.
    mask->cols();
    tap(below);
    EXPECT_EQ(clicks, 2);
}

}  // namespace
