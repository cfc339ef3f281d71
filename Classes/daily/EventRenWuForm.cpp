/*
 * Builds the event window with its three pages and reports its first opening of a day.
 */
#include "daily/EventRenWuForm.h"

#include "daily/EventRenWuGemsNode.h"
#include "daily/EventRenWuRenWuNode.h"
#include "daily/EventRenWuSignNode.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "data/SavedDay.h"

static void reportFirstOfDay() {
    // The saved day must be asked before setNow() overwrites it, or no opening would count as the
    // first.
    const SavedDay last(firebaseLastOpenTime);
    if (!last.isToday()) report(moment::surpriseOpened);
    last.setNow();
}

bool EventRenWuForm::init() {
    if (!Form::init() || !load("huodong/renwu/EventRenWu.csb")) return false;
    onLineTasks_ = tabs_.add<EventRenWuRenWuNode>("Btn_RenWu");
    tabs_.add<EventRenWuSignNode>("Btn_Sign");
    tabs_.add<EventRenWuGemsNode>("Btn_Gems");
    tabs_.turnTo(page_);
    onClick("Img_close", [this] { dismiss(); });
    open();
    reportFirstOfDay();
    return true;
}

// Needs init() to have set onLineTasks_ first.
void EventRenWuForm::refreshData() { onLineTasks_->refreshShowData(); }
