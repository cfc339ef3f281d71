// The pages that tell how something works say what the game does: each number in them comes from where the game takes
// it.
#include <regex>
#include <set>

#include "GameTest.h"
#include "app/AllRules.h"
#include "ui/Layout.h"

class RulesTest : public GameTest {
  protected:
    ~RulesTest() override { eng::Layout::setLanguage("cn"); }

    /// The layout's texts as they stand in the file.
    static std::string words(const Rules& rules, const char* language) {
        eng::Layout::setLanguage(language);
        std::string all;
        eng::Layout::load(std::string("res/ui/") + rules.layout)->eachFromTop([&](eng::Node* node) {
            if (const auto* text = dynamic_cast<eng::Text*>(node)) all += text->text() + "\n";
        });
        return all;
    }
};

TEST_F(RulesTest, PagesNameTheGamesOwnNumbers) {
    const std::regex figure("\\[([a-z]+)\\]"), mayDay("五一");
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
            EXPECT_EQ(named, given) << row.rules.layout << ", " << language;
            const std::string rest = std::regex_replace(std::regex_replace(all, figure, ""), mayDay, "");
            std::smatch found;
            EXPECT_FALSE(std::regex_search(rest, found, written))
                << row.rules.layout << " writes \"" << found[0]
                << "\" itself: a figure of its row in AllRules.h says it";
        }
    }
}
