/*
 * Shows a season's rules once, or just marks them shown after the news.
 */
#include "events/SeasonForm.h"

#include "store/Store.h"
#include "ui/RulesForm.h"

void SeasonForm::showRulesOnce(const char* savedFlag, WINDOW_ID rules) {
    if (!fromNews_) return RulesForm::showOnce(savedFlag, rules);
    eng::Store::setBool(savedFlag, true);
    eng::Store::flush();
}
