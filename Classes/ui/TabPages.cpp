/*
 * Binds each tab button to a page and shows one page at a time. `add` hangs the page on its panel,
 * hides it and gives it the next number; the owner then calls `turnTo`, which hides all pages and
 * shows the chosen one with fresh data. Pages also refresh themselves on notices of a new day or
 * of goods.
 */
#include "ui/TabPages.h"

#include <algorithm>
#include <utility>

#include "player/PlayerNotices.h"

using namespace eng;

TabPage::TabPage(Form* window, const char* panel) : window_(window), panel_(window->node(panel)) {
    observe(Notice_New_Day, [this](const std::string&) { refreshShowData(); });
    observe(Notice_Goods_Came, [this](const std::string&) {
        // A hidden page can skip this, since `showNode` reads everything again.
        if (panel_->seen()) refreshShowData();
    });
}

void TabPage::showNode() {
    refreshShowData();
    panel_->setVisible(true);
}

void TabPage::hideNode() { panel_->setVisible(false); }

void TabPages::add(std::string_view button, TabPage* page) {
    page->panel()->addChild(page);  // lives as long as what it works on
    page->hideNode();
    const int number = static_cast<int>(tabs_.size()) + 1;
    auto* tab = window_->node<Widget>(button);
    const auto turn = [this, number] { turnTo(number); };
    tap_ == pressed ? Form::onPress(tab, turn) : Form::onClick(tab, turn);
    tabs_.push_back({tab, page});
}

void TabPages::turnTo(int page) {
    // Needs at least one tab. With three tabs, 9 becomes 3 and 0 becomes 1.
    page = std::clamp(page, 1, static_cast<int>(tabs_.size()));
    // `current_` starts at 0, so the first call counts as a turn, while choosing the open page
    // again only refreshes it.
    const bool turns = std::exchange(current_, page) != page;
    for (const Tab& tab : tabs_) tab.page->hideNode();
    for (int number = 1; const Tab& tab : tabs_) {
        const bool chosen = number++ == page;
        showTab(window_, tab.button, chosen);
        if (!chosen) continue;
        tab.page->showNode();
        if (turns) Haste::hasTurnedTo(tab.page->panel());
    }
    if (turned_) turned_(page);
}

void TabPages::refresh() {
    for (const Tab& tab : tabs_) tab.page->refreshShowData();
}

void TabPages::showTab(Form* window, Widget* tab, bool open) {
    tab->setEnabled(!open);
    window->node("Text_type1", tab)->setVisible(open);
    window->node("Text_type2", tab)->setVisible(!open);
}
