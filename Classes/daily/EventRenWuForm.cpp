#include "daily/EventRenWuForm.h"

#include "basics/TovUtils.h"
#include "daily/EventRenWuGemsNode.h"
#include "daily/EventRenWuRenWuNode.h"
#include "daily/EventRenWuSignNode.h"
#include "data/Moment.h"
#include "data/SaveKeys.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"

using eng::Store;
using tov::TovUtils;

static void reportFirstOfDay() {
    const std::string last = Store::getText(firebaseLastOpenTime);
    if (last.empty() || TovUtils::daysSince(last) >= 1) report(moment::surpriseOpened);
    Store::setText(firebaseLastOpenTime, TovUtils::getcurrTime());
    Store::flush();
}

bool EventRenWuForm::init() {
    if (!Form::init() || !load("huodong/renwu/EventRenWu.csb")) return false;
    onLineTasks_ = tabs_.add<EventRenWuRenWuNode>("Btn_RenWu");
    tabs_.add<EventRenWuSignNode>("Btn_Sign");
    tabs_.add<EventRenWuGemsNode>("Btn_Gems");
    tabs_.turnTo(page_);
    onClick("Img_close", [this] { dismiss(); });
    observe(Notice_New_Day, [this](const std::string&) { tabs_.refresh(); });
    open();
    reportFirstOfDay();
    return true;
}

void EventRenWuForm::refreshData() { onLineTasks_->refreshShowData(); }
