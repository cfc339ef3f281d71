/*
 * Builds a window from one `Rules` row. `init` loads the layout, binds its buttons, fills the
 * row's numbers into the texts and gathers the pages before it opens the window. `showPage` then
 * moves between those pages, while `refreshData` can run again later on the same nodes. The static
 * `showOnce` pair works without a window and opens one by its id.
 */
#include "ui/RulesForm.h"

#include "player/SavedValue.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"

Figures Rules::allFigures() const {
    Figures all = chances ? chances() : Figures{};
    for (const auto& figure : figures)
        if (figure.first) all.push_back(figure);
    return all;
}

bool RulesForm::init() {
    if (!Form::init() || !load(rules_.layout)) return false;
    onClick("Btn_close", [this] { dismiss(); });
    if (content()->maybe("Btn_go")) onClick("Btn_go", [this] { close(rules_.go); });
    refreshData();
    fillIn(content(), rules_.allFigures());
    while (eng::Node* page = content()->maybe("Image_bg_" + std::to_string(pages_.size() + 1))) pages_.push_back(page);
    // The search stopped at the first missing number: a layout with "Image_bg_1" and "Image_bg_3"
    // has one page. Without pages "Btn_next" and "Btn_front" are never looked up, so such a layout
    // may lack them.
    if (!pages_.empty()) {
        onClick("Btn_next", [this] { showPage(page_ + 1); });
        onClick("Btn_front", [this] { showPage(page_ - 1); });
        showPage(1);
    }
    open();
    report(rules_.opened);
    return true;
}

void RulesForm::refreshData() {
    if (content()->maybe("Text_lastDay")) text("Text_lastDay")->setText(Tell::lastDay(rules_.event));
    eng::Node* go = content()->maybe("Btn_go");
    if (!go) return;
    go->setVisible(withGo_ && rules_.go && (!rules_.runs || rules_.runs()));
    if (eng::Node* decor = content()->maybe("Image_decor")) decor->setVisible(!go->visible());  // in its place
}

void RulesForm::showPage(int page) {
    const int last = static_cast<int>(pages_.size());
    for (int i = 1; i <= last; ++i) pages_[i - 1]->setVisible(i == page);
    // On page 2 of 3 both arrows show and the close button is hidden; a single page shows only the
    // close button.
    node("Btn_close")->setVisible(page == last);
    node("Btn_next")->setVisible(page < last);
    node("Btn_front")->setVisible(page > 1);
    page_ = page;
}

void RulesForm::showOnce(const char* savedFlag, WINDOW_ID rules) {
    if (firstTime(savedFlag)) UIFactory::open(rules);
}

void RulesForm::showOnce(SavedRecord::Number& shown, WINDOW_ID rules) {
    if (shown != 0) return;
    shown.set(1);
    UIFactory::open(rules);
}
