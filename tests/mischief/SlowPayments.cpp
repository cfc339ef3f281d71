/*
 * Plays scripts through one Trials and compares what they gain. For each tag, the gain of a
 * payment at once is the measure; the same purchase is then reported after its window was left,
 * after a kill, in three ways and in all of them together, and has to gain just that. Other checks
 * count commits and requests to the host, and cross the payment with midnight and with a second
 * order. Each difference goes to stderr and adds one to the number returned.
 */
#include "mischief/SlowPayments.h"

#include <algorithm>
#include <cstdio>
#include <map>
#include <string>
#include <tuple>
#include <vector>

#include "mischief/Trials.h"

using std::string;

int SlowPayments::visit(Game& game) {
    Trials trials(game, {"purchaseItem", "purchaseItemComplete", 31});
    std::map<string, Offer> offers;
    // Nothing leads to the passes of earlier seasons any more, and one of the packs that come by is drawn.
    constexpr const char* others[] = {"TongXingForm", "FlowPass_21_2Form", "GameOpenLiBaoForm"};
    const auto isLeftOut = [&](const Offer& offer) {
        return std::ranges::any_of(others, [&](const char* window) { return offer.way.find(window) != string::npos; });
    };
    // emplace keeps the first offer of a tag, so a thing sold in several places is tried only
    // where it was found first.
    for (const Offer& offer : trials.offers())
        if (!isLeftOut(offer)) offers.emplace(offer.tag, offer);
    int faults = 0;
    for (const auto& [tag, offer] : offers) {
        const string paid = offer.perhaps(), owned = "owned " + tag + "\n", late = "late\n";
        // The wanted gains come through here as well, so keys that begin with DataSave_OnLine are
        // missing on both sides of a comparison.
        const auto gainOf = [&](const string& lines) {
            Gain gain = trials.gainOf(offer.player, lines);
            std::erase_if(gain, [](const auto& one) { return one.first.starts_with("DataSave_OnLine"); });
            return gain;
        };
        const Gain promised = gainOf(offer.way + offer.tap + paid);
        if (promised.empty()) {
            std::fprintf(stderr, "%s brings nothing\n", tag.c_str());
            ++faults;
        }
        const auto expect = [&](const string& when, const string& lines, const Gain& wanted) {
            const Gain came = gainOf(lines);
            if (came == wanted) return;
            std::fprintf(stderr, "%s, %s:\n%s", tag.c_str(), when.c_str(), lines.c_str());
            // Both directions are needed: a key that one gain lacks shows only when the other is
            // walked through. A key with two different numbers is printed in both.
            for (const auto& [what, which, other] : {std::tuple{"promised", &wanted, &came}, {"paid", &came, &wanted}})
                for (const auto& one : *which)
                    if (const auto same = other->find(one.first); same == other->end() || same->second != one.second)
                        std::fprintf(stderr, "    %s %s %+d\n", what, one.first.c_str(), one.second);
            ++faults;
        };
        for (const auto& [how, report] :
             {std::pair{"as a purchase", paid}, {"as a late order", late}, {"as owned", owned}}) {
            // No commit at all is a fault, too. With two, a kill between them would leave half of
            // the purchase saved.
            const std::vector<string> commits = trials.commitsOf(offer.player, offer.ask, report);
            if (commits.size() != 1) {
                std::fprintf(stderr, "%s, %s, in %zu commits:\n", tag.c_str(), how, commits.size());
                for (const string& one : commits) std::fprintf(stderr, "   %s\n", one.c_str());
                ++faults;
            }
            // Begins with the report under test and then sends every kind again, so that a gain
            // from any repetition shows against what was promised.
            const string all = report + paid + late + owned + paid;
            for (const auto& [where, then] : {std::pair{"its window was left", "close\n"},
                                              {"at the title", "title\n"},
                                              {"in the game's next life", "next life\n"},
                                              {"after a kill", "killed\n"},
                                              {"while it is open", ""}})
                expect(string(how) + ", " + where, offer.ask + then + report, promised);
            expect(string(how) + ", and in all ways", offer.ask + all, promised);
            expect(string(how) + ", and in all ways after a kill", offer.ask + report + "killed\n" + all, promised);
        }

        // Whoever has closed the window, and opened it again before the end, isn't asked to pay for it once more.
        const string calm = "wait 8\nuncover\nuncover\n", again = "close\n" + offer.way + calm;
        for (const string& report : {paid, late, owned}) {
            const auto asked = [&](const string& lines) {
                return trials.asked(offer.player, offer.ask + lines + calm + offer.tap + "wait 1\n");
            };
            // Both sides end with the window open again and a tap; only the report moves, to after
            // the second opening or before it. More requests on the left mean that the open window
            // still sells what is already paid.
            if (asked(again + report) <= asked("close\n" + report + calm + again)) continue;
            std::fprintf(stderr, "%s is sold again in its window after %s", tag.c_str(), report.c_str());
            ++faults;
        }

        // What is sold by the day begins anew. The last line saves all that is not yet.
        const string midnight = "seed 7\npause 1200\nwait 2\n",
                     anew = "close\n" + offer.way + "set DataSave_HaveShowWuXing bool true\n";
        // Measured against a payment before midnight instead of promised, so that whatever the new
        // day and the last line change by themselves is on both sides.
        expect("after midnight", offer.ask + midnight + paid + anew, gainOf(offer.ask + paid + midnight + anew));

        // Another one is ordered before this one is paid: each brings its own, whichever comes first.
        const auto next = std::ranges::find_if(
            offers, [&](const auto& one) { return one.first > tag && one.second.player == offer.player; });
        // The map is sorted by tag, so next is the nearest later offer of the same player. The
        // last offer of each player has none and skips these checks.
        if (next != offers.end()) {
            const Offer& other = next->second;
            const string both = offer.ask + "close\n" + other.ask;
            expect("before another one", both + paid, promised);
            expect("after another one", both + other.done() + paid,
                   gainOf(other.ask + other.done() + "close\n" + offer.ask + paid));
            expect("both late", both + "late\nlate\n", gainOf(both + other.perhaps() + paid));
        }
    }
    std::fprintf(stderr, "%zu things for sale\n", offers.size());
    return faults;
}
