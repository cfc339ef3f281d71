/*
 * Plays scripts through one Trials to learn what each video brings when it is answered at once,
 * then answers it late, twice, or among other requests, and compares. The first loop fills offers
 * with the gain of each tag and running with the keys that change by waiting alone. The second
 * loop takes every offer together with another one of the same player and checks gains, the texts
 * of a window opened again, and how often the host was asked. Differences are printed to stderr
 * and counted.
 */
#include "mischief/SlowVideos.h"

#include <algorithm>
#include <cstdio>
#include <map>
#include <set>
#include <string>
#include <vector>

#include "data/VideoId.h"
#include "mischief/Trials.h"

using std::string;

// --- what was promised, and what is paid ---

int SlowVideos::visit(Game& game) {
    Trials trials(game, {"playRewardAd", "finishWatchView", 6});
    // What opens these windows gives what they bring; the recipe is only told.
    std::set<string> nothing{"video_" + std::to_string(video::potion), "video_" + std::to_string(video::bonus),
                             "video_" + std::to_string(video::leaves), "video_" + std::to_string(video::recipe)};
    // What comes of these is played in their window.
    const std::set<string> movesOn{"video_" + std::to_string(video::combine), "video_" + std::to_string(video::autoTap),
                                   "video_" + std::to_string(video::yetMoreCoins)};
    std::map<string, std::pair<Offer, Gain>> offers;  // by their tags
    std::set<string> running;                         // what runs down by itself
    int faults = 0;
    std::set<string> found;
    for (const Offer& offer : trials.offers()) {
        found.insert(offer.tag);
        // A tag is settled by the first of its offers that brings something. Until then each
        // further offer with this tag is tried, so one that brings nothing in one place may still
        // count in another.
        if (offers.contains(offer.tag)) continue;
        const Gain now = trials.gainOf(offer.player, offer.ask + offer.perhaps());
        if (!now.empty()) offers[offer.tag] = {offer, now};
        // The same answer after a wait, with another wait behind it. A key that differs from the
        // gain at once depends on time and not only on the video: with +5 at once and +8 here it
        // goes into running, and same() leaves it out.
        for (const auto& [key, more] : trials.gainOf(offer.player, offer.ask + "wait 3\n" + offer.perhaps() + "wait 3"))
            if (const auto was = now.find(key); was == now.end() || was->second != more) running.insert(key);
    }
    for (const string& tag : found)
        if (!offers.contains(tag) && !nothing.contains(tag)) {
            std::fprintf(stderr, "%s brings nothing\n", tag.c_str());
            ++faults;
        }

    for (auto place = offers.begin(); place != offers.end(); ++place) {
        const Offer& offer = place->second.first;
        const Gain& promised = place->second.second;
        // Goes round the map to the next offer of the same player. It ends at the latest at the
        // offer itself, so a player with a single video gets that one as its own neighbour.
        auto after = place;
        do {
            if (++after == offers.end()) after = offers.begin();
        } while (after->second.first.player != offer.player);
        const Offer& next = after->second.first;

        const auto gainOf = [&](const string& lines) { return trials.gainOf(offer.player, lines); };
        const auto asked = [&](const string& lines) { return trials.asked(offer.player, lines); };
        const auto same = [&](Gain one, Gain other) {
            for (const string& key : running) one.erase(key), other.erase(key);
            return one == other;
        };
        // Any one of the wanted gains will do, but the message shows only the first, so wanted
        // must not be empty.
        const auto expect = [&](const char* when, const string& lines, const std::vector<Gain>& wanted) {
            const Gain paid = gainOf(lines);
            if (std::ranges::any_of(wanted, [&](const Gain& one) { return same(one, paid); })) return;
            std::fprintf(stderr, "%s, %s:\n%s", offer.tag.c_str(), when, lines.c_str());
            for (const auto& [what, which] : {std::pair{"promised", &wanted.front()}, {"paid", &paid}})
                for (const auto& [key, more] : *which) std::fprintf(stderr, "    %s %s %+d\n", what, key.c_str(), more);
            ++faults;
        };

        const string ask = offer.ask, watch = offer.perhaps(), close = "close\n";
        // The list holds one empty gain: a second report after done() has to change nothing.
        expect("reported again", ask + offer.done() + watch, {{}});
        expect("its window was left", ask + close + watch, {promised});
        expect("at the title", ask + "title\n" + watch, {promised});
        expect("in the game's next life", ask + "next life\n" + watch, {promised});

        // Whoever has closed the window, and opened it again before the end, sees what came.
        const string calm = "wait 8\nuncover\n", again = close + offer.way + calm;
        // In seen the video ends while the window is open again, in fresh before it is opened.
        // Different texts mean that the open window didn't take in what came.
        const string seen = trials.textsAfter(offer.player, ask + again + watch + calm),
                     fresh = trials.textsAfter(offer.player, ask + close + watch + calm + again);
        if (seen != fresh && !movesOn.contains(offer.tag)) {
            std::fprintf(stderr, "%s, its window is open again:\n%s--- and should be:\n%s", offer.tag.c_str(),
                         seen.c_str(), fresh.c_str());
            ++faults;
        }

        // What is counted by the day begins anew. The last line saves all that is not yet.
        const string midnight = "seed 7\npause 1200\nwait 2\n",
                     anew = close + offer.way + "set DataSave_HaveShowWuXing bool true\n";
        // The payment before midnight is the measure. Where nothing of it is left on the new day,
        // the late one has to bring the promised gain.
        const Gain kept = gainOf(ask + watch + midnight + anew);
        expect("after midnight", ask + midnight + watch + anew, {kept.empty() ? promised : kept});

        const string both = ask + close + next.ask;
        // Two videos are under way only if the host was asked for both. Where the second request
        // was held back, there is nothing to tell apart.
        if (asked(both) == asked(ask) + asked(next.ask)) {
            expect("before another one", both + watch, {promised});
            expect("after another one", both + next.done() + watch, {promised});
            // An answer that names no known video has to count for the last request, just as if
            // next had been named.
            const Gain latest = gainOf(both + next.perhaps());
            expect("the latest one without a name", both + "perhaps\n", {latest});
            expect("the latest one with an unknown name", both + "perhaps x\n", {latest});
        }

        // Asked for twice: the host shows one video, or two that pay one after the other, or both what was promised.
        Gain twofold = promised;
        for (auto& [key, more] : twofold) more *= 2;
        std::vector<string> ways{ask + offer.tap + "wait 6\n"};
        // Where the way itself holds a done, going it again would bring another answer into the
        // script, so there only the tap is repeated.
        if (offer.way.find("done") == string::npos) ways.push_back(ask + close + ask);
        for (const string& again : ways) {
            // After two requests, two answers may bring what two separate rounds do, or double the
            // promise, +50 becoming +100. After one request the second answer must add nothing.
            const bool two = asked(again) > asked(ask);
            expect("asked for twice", again + watch + watch,
                   two ? std::vector{gainOf(ask + watch + close + ask + watch), twofold} : std::vector{promised});
        }
    }
    std::fprintf(stderr, "%zu videos\n", found.size());
    return faults;
}
