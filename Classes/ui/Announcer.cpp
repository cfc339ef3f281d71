/*
 * Counts holds that may be nested and remembers a single postponed request, so the end of the
 * outermost one asks the main form once.
 */
#include "ui/Announcer.h"

#include <utility>

#include "ui/MainForm.h"

static int holds = 0;
static bool due = false;  // asked for while it was held back

Announcer::Hold::Hold() { ++holds; }
Announcer::Hold::~Hold() {
    if (--holds == 0 && std::exchange(due, false)) next();
}

bool Announcer::held() { return holds > 0; }

void Announcer::next() {
    if (held()) {
        due = true;
    } else if (MainForm* form = MainForm::current()) {
        form->showLvUpCon();
    }
}
