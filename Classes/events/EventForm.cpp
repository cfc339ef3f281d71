/*
 * Closes event windows, with an ad where the ending asks for one, and opens their rules once.
 */
#include "events/EventForm.h"

#include "platform/TovSDK.h"
#include "store/Store.h"
#include "ui/Announcer.h"
#include "ui/UIFactory.h"

void EventForm::dismiss() {
    // The ending is copied, so the callback needs nothing of the window.
    close([ending = ending_] {
        constexpr int eventClosed = 1020;
        if (ending == Ending::ad) TovSDK::get().showInterstitialAd(eventClosed);
        Announcer::next();
    });
}

void EventForm::showOnce(const char* savedFlag, WINDOW_ID rules) {
    if (eng::Store::getBool(savedFlag)) return;
    eng::Store::setBool(savedFlag, true);
    eng::Store::flush();
    UIFactory::open(rules);
}
