// The pages that tell how something works say what the game does: each number in them comes from where the game takes
// it.
#include <regex>
#include <set>

#include "GameTest.h"
#include "app/AllRules.h"
#include "basics/GameTime.h"
#include "events/EventWindows.h"
#include "player/EventCenterMgr.h"
#include "ui/Layout.h"

class RulesTest : public GameTest {
  protected:
    // The language is global and would reach the tests that follow.
    ~RulesTest() override { eng::Layout::setLanguage("cn"); }

    /// The layout's texts as they stand in the file.
    static std::string words(const Rules& rules, const char* language) {
        // Set before the layout is loaded, since the texts are taken from the loaded nodes.
        eng::Layout::setLanguage(language);
        std::string all;
        eng::Layout::load(std::string("res/ui/") + rules.layout)->eachFromTop([&](eng::Node* node) {
            if (const auto* text = dynamic_cast<eng::Text*>(node)) all += text->text() + "\n";
        });
        return all;
    }
};

TEST_F(RulesTest, PagesNameTheGamesOwnNumbers) {
    // A figure stands in the text as a name in brackets. The holiday's name contains the numeral 五
    // and is cut out before the search for written numbers.
    const std::regex figure("\\[([a-z]+)\\]"), mayDay("五一");
    // The words for one, in either language, are not in the list, so a page may use them freely.
    const std::regex written(
        "[0-9]+|\\b(two|three|four|five|six|seven|eight|nine|ten|twelve|twenty|thirty|fifty|hundred)\\b|"
        "两|二|三|四|五|六|七|八|九|十|百",
        std::regex::icase);
    for (const RulesRow& row : allRules) {
        std::set<std::string> given;
        for (const auto& [name, number] : row.rules.allFigures()) given.insert(name);
        for (const char* language : {"en", "cn"}) {
            const std::string all = words(row.rules, language);
            std::set<std::string> named;
            for (std::sregex_iterator one(all.begin(), all.end(), figure), end; one != end; ++one)
                named.insert((*one)[1]);
            // Compared as whole sets: a name in the text without a figure fails, and so does a
            // figure that the text does not use.
            EXPECT_EQ(named, given) << row.rules.layout << ", " << language;
            const std::string rest = std::regex_replace(std::regex_replace(all, figure, ""), mayDay, "");
            std::smatch found;
            EXPECT_FALSE(std::regex_search(rest, found, written))
                << row.rules.layout << " writes \"" << found[0]
                << "\" itself: a figure of its row in AllRules.h says it";
        }
    }
}

/// What ripens a day after its end brings nothing: she is told in time.
TEST_F(RulesTest, AnEventsPageNamesItsLastDay) {
    enterGame();
    for (const auto& [id, event] : events().getEventDataList().rows()) {
        if (event.haveInfo == 0) continue;
        const auto [year, month, day] = event.endTime;
        // Noon of the last day, when the event still has to be open.
        eng::Clock::set({year, month, day, 12, 0, 0});
        EventWindows::showEventInfo(id);
        run(1);
        const eng::Text* said = nullptr;
        Form* page = nullptr;
        // Which window belongs to the event is not known here, so the windows of all rows are
        // tried. The page is closed below, or the next round could find it again.
        for (const RulesRow& row : allRules)
            if (Form* open = UIManager::findForm(row.window)) page = open, said = open->find<eng::Text>("Text_lastDay");
        ASSERT_TRUE(said) << event.eventName;
        const std::string date = std::to_string(month) + "月" + std::to_string(day) + "日";
        EXPECT_EQ(said->text(), event.isStatic == 1 ? "" : "最后一天：" + date) << event.eventName;
        page->close();
        run(1);
    }

    eng::Clock::set({2021, 5, 30, 12, 0, 0});
    EXPECT_EQ(Tell::lastDay(season::mayDayFight), "") << "it is over";
    // Restarted on May 30, it runs three days more, to June 2, although its dates in the table
    // have passed.
    events().getEventDataList().getEventDataByID(season::mayDayFight)->setRestartEventTime(GameTime::steady());
    EXPECT_EQ(Tell::lastDay(season::mayDayFight), "最后一天：6月2日") << "three days more";
    // The last day falls in the next year, and the text names month and day without it.
    eng::Clock::set({2021, 12, 25, 12, 0, 0});
    EXPECT_EQ(Tell::lastDay(season::christmas), "最后一天：1月22日");
}
