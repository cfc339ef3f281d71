// Tells whoever adds an event what is still missing; see Classes/events/EVENT.md.
#include <algorithm>
#include <string>
#include <vector>

#include "GameTest.h"
#include "data/EventData.h"
#include "data/ItemId.h"
#include "events/DiceBoardForm.h"
#include "events/EventWindows.h"
#include "player/EventCenterMgr.h"
#include "ui/RulesForm.h"

class CalendarTest : public GameTest {
  protected:
    CalendarTest() { enterGame(); }

    /// The window of this kind that the call opens, or null. The others that come with it are closed.
    template <class W, class Open>
    static W* opens(Open open) {
        open();
        run(0.5f);
        W* found = nullptr;
        // Goes through the windows by number and keeps the first one of the wanted kind. Any other
        // popup is closed, also a second of that kind, while forms that are no PopupForm stay
        // open. With W = PopupForm the lowest number wins.
        for (int id = 0; id < WINDOW_COUNT; ++id)
            if (Form* form = UIManager::findForm(static_cast<WINDOW_ID>(id)); dynamic_cast<PopupForm*>(form)) {
                if (auto* wanted = dynamic_cast<W*>(form); wanted && !found)
                    found = wanted;
                else
                    form->close();
            }
        run(0.5f);
        return found;
    }
    static void close(Form* form) {
        // Null is allowed, so a caller can pass on what opens() returned even when nothing opened.
        if (form) form->close();
        run(0.5f);
    }
};

TEST_F(CalendarTest, EveryWindowIsInTheListOfThoseThatOpen) {
    const UIFactory::Openers all = UIFactory::allWindows();
    EXPECT_EQ(windowId(""), WINDOW_ID::none) << "one number has no window";
    for (int i = 0; i < WINDOW_COUNT; ++i) {
        const std::string name = windowName(static_cast<WINDOW_ID>(i));
        if (name == "none" || name == "VideoWaitForm") continue;  // that one covers the game, and stands in no room
        // Name and number have to lead to each other: a name used twice would give back the wrong
        // number for one of the two.
        EXPECT_EQ(windowId(name.c_str()), static_cast<WINDOW_ID>(i));
        EXPECT_TRUE(all[i].make) << name << " has no line in app/Windows.cpp, and as rules none in app/AllRules.h";
    }
}

TEST_F(CalendarTest, EveryEventHasAllThatItsWindowNeeds) {
    for (int board : season::diceBoards)
        EXPECT_TRUE(EventCenterMgr::get().getEventDataList().find(board)) << board << " has no row in events.txt";
    for (const auto& [id, event] : EventCenterMgr::get().getEventDataList().rows()) {
        if (event.isPurchase == 1) continue;
        SCOPED_TRACE(event.eventName);
        if (event.haveInfo == 1) {
            Form* rules = opens<RulesForm>([&] { EventWindows::showEventInfo(id); });
            EXPECT_TRUE(rules) << "events/EventWindows.cpp names no rules";
            close(rules);
        }
        // Any popup will do here, as the kind of window differs from event to event. The checks do
        // not stop the test, so one run names everything that is missing.
        auto* window = opens<PopupForm>([&] { EventWindows::showEventForm(id); });
        EXPECT_TRUE(window) << "events/EventWindows.cpp leads to no window";
        // The cast gives null for a null window too, so an event that opened nothing skips the
        // board checks.
        if (dynamic_cast<DiceBoardForm*>(window)) {
            // The other direction of the first loop: there each listed board needs a row, here
            // each row that opens a board must be listed.
            EXPECT_TRUE(std::ranges::count(season::diceBoards, id)) << "nobody finds dice: season::diceBoards lacks it";
            EXPECT_TRUE(window->find<eng::Node>("Btn_touzi_video")->visible())
                << "no tile pays: it has no table of tiles (BOARDS in tools/tables/make.py)";
        }
        close(window);
    }
}
