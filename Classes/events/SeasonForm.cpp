#include "events/SeasonForm.h"

#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/RulesForm.h"

void SeasonForm::bindClose() {
    onClick("Btn_close", [this] {
        if (!fromNews_) return dismiss();
        close([] {
            if (MainForm* room = MainForm::current()) room->showSign();
        });
    });
}

void SeasonForm::showRulesOnce(const char* savedFlag, WINDOW_ID rules) {
    if (!fromNews_) return RulesForm::showOnce(savedFlag, rules);
    eng::Store::setBool(savedFlag, true);
    eng::Store::flush();
}
