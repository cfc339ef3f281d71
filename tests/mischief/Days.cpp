/*
 * Uses up a whole day in the game, then starts it again from copies of that folder at shifted
 * clock times and in other zones, and compares what was saved. Each start runs in a forked
 * process, so its result comes back through day.txt in the profile folder and not through memory.
 * The starts of a story follow one another, each on a copy of the folder that the one before it
 * left. The first four stories are the measure: they show which numbers go by the day, and the
 * stories are then held against them. Two stories of a new player are compared with each other.
 */
#include "mischief/Days.h"

#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <set>
#include <string>
#include <utility>
#include <vector>

#include "Playground.h"
#include "app/GameApp.h"
#include "basics/GameTime.h"
#include "desktop/Game.h"
#include "mischief/Moments.h"
#include "mischief/RandomPlay.h"
#include "mischief/Visits.h"
#include "store/Remains.h"
#include "store/Store.h"
#include "ui/MainForm.h"

using std::string;
using tov::TovUtils;

namespace {

// All in seconds. A year has 365 days here, without leap days, so 51 of them back lands about 12
// or 13 days later in the calendar than the same date would.
constexpr long long hour = 3600, day = 24 * hour, year = 365 * day, nineteenSeventy = -51 * year;

struct Start {
    long long when;  ///< seconds after noon of the day that was used up, as the clock says
    const char* then = "";
    const char* zone = "Home0";  ///< she has travelled
};
// What `day` asks of the end of a story: `same` wants the values of the first story, `next` those
// of the third, and `either` takes one or the other, for each number by itself.
struct Story {
    const char* what;
    enum { same, next, either } day;
    std::vector<Start> starts;
};
constexpr const char* offline =
    "host canPlayRewardAd false\nhost hasRewardAd false\nhost canPayEstimate false\n"
    "host canShowShareTip false\nhost checkCanSaveImg false";
// The order counts: begin() takes the first four by their index, so new stories belong behind
// them. Noon and 20 hours is eight the next morning; noon and 12 hours less 60 seconds is 23:59,
// which "wait 70" carries ten seconds past midnight.
const std::vector<Story> stories = {
    {"the same evening", Story::same, {{10 * hour}}},
    {"the same evening, twice", Story::same, {{9 * hour}, {10 * hour}}},
    {"the next morning", Story::next, {{20 * hour}}},
    {"the next morning, twice", Story::next, {{20 * hour}, {21 * hour}}},
    {"the same evening, with a phone that offers nothing", Story::same, {{10 * hour, offline}}},
    {"… and with one that does again", Story::same, {{9 * hour, offline}, {10 * hour}}},
    {"left open over midnight", Story::next, {{12 * hour - 60, "wait 70"}}},
    {"in the background over midnight", Story::next, {{10 * hour, "pause 36000"}}},
    {"the clock ran an hour ahead", Story::same, {{2 * hour}}},
    {"the clock ran a day ahead", Story::same, {{-day}}},
    {"… and the next morning", Story::next, {{-day}, {20 * hour - day}}},
    {"the clock ran a month ahead", Story::same, {{-30 * day}}},
    {"… and the next morning", Story::next, {{-30 * day}, {20 * hour - 30 * day}}},
    {"the clock ran a year ahead", Story::same, {{-year}}},
    {"… and the next morning", Story::next, {{-year}, {20 * hour - year}}},
    {"a visit to last month", Story::either, {{-30 * day}, {10 * hour}}},
    {"a visit to 1970", Story::same, {{nineteenSeventy}, {10 * hour}}},
    {"… and the next morning", Story::next, {{nineteenSeventy}, {20 * hour}}},
    {"a visit to next month, over midnight", Story::next, {{10 * hour}, {30 * day + 10 * hour}, {13 * hour}}},
    {"a flight east, over midnight", Story::next, {{13 * hour, "", "East-9"}}},
    {"… back on the evening before, and the next morning",
     Story::next,
     {{13 * hour, "", "East-9"}, {11 * hour}, {20 * hour}}},
    {"a flight west, after midnight", Story::next, {{12 * hour + 1800}, {5 * hour, "", "West+9"}}},
    {"… and the next morning there", Story::next, {{12 * hour + 1800}, {20 * hour, "", "West+9"}}},
    {"a flight west on the same day", Story::same, {{8 * hour, "", "West+9"}}},
    {"a visit to tomorrow", Story::either, {{day}, {10 * hour}}},
    {"… and the next morning", Story::next, {{day}, {10 * hour}, {20 * hour}}},
    {"a visit to next year", Story::either, {{year}, {10 * hour}}},
    {"… and the next morning", Story::next, {{year}, {10 * hour}, {20 * hour}}},
};

/// Each number of each saved value, "DataSave_KeyBoxDate 3". A time counts as the day that it is of.
using Saved = std::map<string, string>;

// Splits a value at its underscores and numbers the sorted parts: "7_2021_3_5_10_0_0_4" on that
// day becomes "7_today_4", and then "4", "7" and "today" under the key with 0, 1 and 2. The order
// is that of text, "10" before "2", which does for a comparison.
void add(Saved& all, const string& key, const string& text) {
    static const std::regex time("(\\d{4})[:_](\\d+)[:_](\\d+)([:_]\\d+){3}"), part("[^_]+");
    string told, rest = text;
    for (std::smatch found; std::regex_search(rest, found, time); rest = found.suffix()) {
        // What isn't 0 days away is "before", a time that lies ahead as well. Without this each
        // start would save other numbers just because its clock differs.
        const bool today = GameTime::daysSince({std::stoi(found[1]), std::stoi(found[2]), std::stoi(found[3])}) == 0;
        told += found.prefix().str() + (today ? "today" : "before");
    }
    told += rest;
    std::vector<string> parts(std::sregex_token_iterator(told.begin(), told.end(), part), {});
    std::ranges::sort(parts);  // some are dealt anew
    for (std::size_t i = 0; i < parts.size(); ++i) all[key + " " + std::to_string(i)] = parts[i];
}

void write(const string& folder) {
    // The rows are read from the file itself, so what the store still holds back has to be written
    // first.
    eng::Store::flush();
    Saved all;
    eng::eachSoundRow(folder + "/saved.db", [&](std::string_view key, const eng::SavedCell& cell) {
        add(all, string(key), cell.kind == eng::SavedCell::text ? string(cell.words) : std::to_string(cell.number));
    });
    std::erase_if(all, [](const auto& one) { return one.first.starts_with("DataSave_Time"); });
    std::ofstream file(folder + "/day.txt");
    for (const auto& [key, value] : all) file << key << '\t' << value << '\n';
}

Saved read(const string& folder) {
    Saved all;
    std::ifstream file(folder + "/day.txt");
    // The key ends at the first tab and the value at the end of the line, so an empty value is
    // kept. Without the file the map is empty.
    for (string key, value; std::getline(file, key, '\t') && std::getline(file, value);) all[key] = value;
    return all;
}

// --- the player ---

constexpr const char* pages[] = {"1", "2", "3", "4"};

void open(Game& game, const string& window, const char* page) {
    // A tap may have led out of the room, and without the room there are no layers to clear.
    if (!MainForm::current()) Visits::make(game, "");
    for (eng::Node* layer : {MainForm::current()->getSecondBaseNode(), MainForm::current()->getThirdBaseNode()})
        layer->removeAllChildren();
    Visits::say(game, "open " + window + " " + page + "\nwait 0.5");
}

void useUp(Game& game) {
    Visits::say(game,
                string(Moments::rich) + "\nhost playRewardAd watched\nhost purchaseItem paid\npause 7200\nwait 30");
    // The page isn't part of what is remembered: a place that several pages share is tapped once
    // for the window.
    std::set<string> tapped;
    for (const string& window : RandomPlay::windows())
        for (const char* page : pages)
            for (bool more = true; std::exchange(more, false);) {
                // Opened anew after each tap, since that may have changed or closed the window.
                // With two places it opens three times: for the first, for the second, and to find
                // that none is left.
                open(game, window, page);
                for (const eng::Vec2 place : RandomPlay::places()) {
                    const string at = RandomPlay::written(place);
                    if (!tapped.insert(window + at).second) continue;
                    Visits::say(game, "tap " + at + "\nwait 0.5");
                    more = true;
                    break;
                }
            }
    Visits::say(game, Moments::usedUp());  // and what no tap reaches
}

void lookAround(Game& game) {
    for (const string& window : RandomPlay::windows())
        for (const char* page : pages) open(game, window, page);
}

/// In a process of its own, as on a phone.
template <class Play>
void start(Options options, const Start& one, const Play& play) {
    // This refers into `options`, so the new time is worked out before `now` is replaced below.
    // Minutes and seconds of the given time are dropped.
    const auto& noon = *options.now;
    const tov::Date at = TovUtils::dateOf(TovUtils::secondsOf({noon.year, noon.month, noon.day, noon.hour}) + one.when);
    options.now = eng::DateTime{at[0], at[1], at[2], at[3], at[4], at[5]};
    const pid_t child = playground::fork();
    // The zone is set in the child alone, so the next start isn't touched by it. The block inside
    // ends the game before std::exit, which wouldn't destroy local objects.
    if (child == 0) {
        ::setenv("TZ", one.zone, 1);
        {
            Game game(options, [] { startVellumtide(nullptr); });
            Visits::enter(game);
            Visits::say(game, one.then);
            play(game);
            write(options.profile);
        }
        std::exit(0);
    }
    int status = 0;
    ::waitpid(child, &status, 0);
    if (status != 0) std::fprintf(stderr, "the game failed\n");
}

/// Goes on after the day that was used up, or begins as a new player. Stories that begin alike are one up to there.
Saved tell(Options options, const std::vector<Start>& starts, bool anew = false) {
    namespace fs = std::filesystem;
    static std::map<string, string> told;  // where each of them has led
    const fs::path all = fs::path(options.profile).parent_path();
    // The word in front keeps a new player's starts apart from starts at the same times after the
    // used day, which have led to other folders.
    string before = anew ? "" : options.profile, story = anew ? "anew" : "";
    for (const Start& one : starts) {
        story += std::to_string(one.when) + one.then + one.zone + "\n";
        // The size is taken before the new entry is in, so the folders are called 0, 1, 2 and so
        // on. "The next morning, twice" finds its first start already played and plays just the
        // second, on a copy.
        const auto [now, isNew] = told.try_emplace(story, all / std::to_string(told.size()));
        options.profile = now->second;
        if (isNew) {
            playground::clear(options.profile);
            if (!before.empty())
                fs::copy(before, options.profile, fs::copy_options::recursive | fs::copy_options::overwrite_existing);
            start(options, one, lookAround);
        }
        before = options.profile;
    }
    return read(options.profile);
}

}  // namespace

int Days::begin(Options options) {
    // One folder deeper, because tell() puts its numbered folders beside this one.
    options.profile += "/used";
    start(options, {0}, useUp);
    std::vector<Saved> told;
    for (const Story& story : stories) told.push_back(tell(options, story.starts));
    // Both new players end at the same noon, one after a start the day before, the other after a
    // start in 1970. What goes by the day has to be equal.
    Saved first = tell(options, {{-day}, {0}}, true), firstWithoutClock = tell(options, {{nineteenSeventy}, {0}}, true);
    // What changes with each look is none of the day's.
    const Saved &same = told[0], &next = told[2];
    const auto is = [](const Saved& all, const string& key, const string& value) {
        const auto found = all.find(key);
        return found != all.end() && found->second == value;
    };
    std::vector<string> daily;
    // A number that reads 3 and 3 in the two evenings and 0 and 0 in the two mornings goes by the
    // day. One that reads 3 and then 4 in the evenings changes with each start and is left out.
    for (const auto& [key, value] : same)
        if (next.contains(key) && next.at(key) != value && is(told[1], key, value) && is(told[3], key, next.at(key)))
            daily.push_back(key);
    constexpr std::size_t known = 80;
    // Finding too few numbers is a fault in itself: with nothing to compare, the loop below would
    // pass without having tested anything.
    int faults = daily.size() < known;
    if (faults) std::fprintf(stderr, "of what comes by the day only %zu numbers were found\n", daily.size());
    for (const string& key : daily) {
        std::fprintf(stderr, "%s: %s, then %s\n", key.c_str(), same.at(key).c_str(), next.at(key).c_str());
        for (std::size_t i = 0; i < stories.size(); ++i) {
            // `either` gets through both of these lines, the others through one. A number that is
            // missing matches neither and counts as a fault.
            if (stories[i].day != Story::next && is(told[i], key, same.at(key))) continue;
            if (stories[i].day != Story::same && is(told[i], key, next.at(key))) continue;
            ++faults;
            std::fprintf(stderr, "    %s: %s\n", stories[i].what, told[i][key].c_str());
        }
        // The brackets put in "" for a key that isn't there, so a number that both lack counts as
        // equal.
        if (firstWithoutClock[key] == first[key]) continue;
        ++faults;
        std::fprintf(stderr, "    the first start shows 1970: %s\n", firstWithoutClock[key].c_str());
    }
    return faults;
}
