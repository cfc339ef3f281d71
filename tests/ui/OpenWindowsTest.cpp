// Whatever comes while a window is open, it says the same as if it were opened anew.
#include <algorithm>
#include <cstdlib>
#include <iterator>
#include <set>
#include <tuple>

#include "GameTest.h"
#include "data/SaveKeys.h"
#include "data/ShopTables.h"
#include "shop/Orders.h"
#include "ui/Widgets.h"

using W = WINDOW_ID;

namespace {

// Made by hand, not by TEST_F, so TestBody is overridden with nothing in it just to let the class
// be built. Each object enters the game anew, and no change reaches the next window or page.
class OpenWindow : public GameTest {
  public:
    OpenWindow(W window, int page) : window_(window), page_(page) {
        eng::Store::setBool(DataSave_HeChengInfoShowState, true);
        enterGame();
    }

    void meets(void (*change)()) {
        SCOPED_TRACE(std::string(windowName(window_)) + " " + std::to_string(page_));
        // A window that does not open at this page has nothing to compare.
        if (!open()) return;
        run(0.5f);
        change();
        run(1);
        const auto before = said();
        if (Form* form = UIManager::findForm(window_)) form->close();
        run(0.5f);
        open();
        run(1.5f);
        const auto anew = said();
        std::string stale, missing;
        // Two passes with the sides swapped: words left only in the open window go to stale, words
        // only in the fresh one to missing. Repeats count: "OK" twice here and once there leaves
        // one "OK".
        for (const auto& [here, there, only] : {std::tuple{&before, &anew, &stale}, {&anew, &before, &missing}}) {
            std::vector<std::string> words;
            std::ranges::set_difference(*here, *there, std::back_inserter(words));
            for (const std::string& word : words) *only += word + "|";
        }
        EXPECT_EQ(stale, missing);
    }

  private:
    void TestBody() override {}
    Form* open() const {
        // The same seed before both openings, or windows that pick with rand could differ without
        // any change.
        std::srand(1);
        return UIFactory::open(window_, {page_, 1});
    }
    /// Its words and buttons that are seen, but for clocks.
    std::vector<std::string> said() const {
        std::vector<std::string> all;
        // Eight characters with a colon third, such as 01:23:45. The time runs on between the two
        // readings.
        const auto isClock = [](const std::string& text) { return text.size() == 8 && text[2] == ':'; };
        if (eng::Node* form = UIManager::findForm(window_))
            form->eachFromTop([&](eng::Node* node) {
                if (!node->seen()) return;
                if (const auto* text = dynamic_cast<eng::Text*>(node); text && !isClock(text->text()))
                    all.push_back(text->text());
                // The state is part of the entry, so a button that should have been greyed out
                // shows up as a difference.
                if (const auto* button = dynamic_cast<eng::Button*>(node))
                    all.push_back(button->name() + (button->enabled() ? "" : " off"));
            });
        // set_difference in meets needs both lists sorted.
        std::ranges::sort(all);
        return all;
    }

    const W window_;
    const int page_;
};

/// A popup's video counts for tasks and achievements.
void watch() {
    Player::get().countVideo();
    for (int type = 1; type <= 20; ++type) Player::get().addAhiveCompleteNum(type);
}

void bringLateOrders() {
    for (const auto& [item, row] : Player::get().getPurchaseItemDataList().rows()) {
        Orders::place(item);
        Orders::onPruchseLouDanCall();
    }
}

}  // namespace

TEST(OpenWindowsTest, SayTheSameAsOpenedAnew) {
    const std::set<W> others = {W::LoadForm,
                                W::HomeForm,
                                W::LandControlForm,
                                W::LandForm,
                                W::DressForm,
                                W::FlowPass_21_3Form,         // goes with its season
                                W::CollectionForm,            // a book, as it was when it was opened
                                W::SD2021MangHeDuiHuanForm};  // opens at the first suit that is missing
    for (int id = 0; id < WINDOW_COUNT; ++id) {
        const auto window = static_cast<W>(id);
        // Six fresh games for each window that is not left out: three pages, two changes.
        for (int page = 1; page <= 3 && !others.contains(window); ++page)
            for (const auto change : {watch, bringLateOrders}) OpenWindow(window, page).meets(change);
    }
}
