/*
 * Checks the timing of frames against a simulated display, without a window or a real clock. The
 * simulation asks Pace::due when to start, reports the start to Pace::begin and collects the frame
 * lengths it returns. These lengths must be even and still add up to the time that passed.
 */
#include "host/Pace.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>
#include <vector>

namespace eng {
namespace {

struct Display {
    const char* name;
    double rate;        // in truth
    int said;           // what the system says
    // A fast display is expected to show each picture for two refreshes: 120 gives 60 and 144
    // gives 72.
    double perSecond;   // frames that the game shall show
    bool waits = true;  // a game that draws faster is held up
};

/// Ten seconds of frames on it, each begun a little early or late.
std::vector<double> play(const Display& display, double& seconds) {
    Pace pace;
    pace.setDisplay(display.said);
    double now = 1000, shown = 0, begun = 0;
    std::vector<double> lengths;
    for (int i = 0; now < 1010; ++i) {
        // The start comes up to 0.9 ms late, in a fixed pattern, so that Pace has something to
        // smooth.
        now = std::max(now, pace.due(1.0f / 60)) + 0.0001 * (i * 7 % 10);
        if (i == 0) begun = now;
        lengths.push_back(pace.begin(now));
        now += 0.002 + 0.0002 * (i * 5 % 11);  // its work
        if (!display.waits) continue;
        // Refreshes are counted from time zero; each picture takes the first one after its work is
        // done, but never the one of the picture before.
        shown = std::max(shown + 1, std::ceil(now * display.rate));  // with this refresh
        now = std::max(now, (shown - 2) / display.rate);             // two pictures may wait
    }
    // The first length has no earlier frame to be measured from.
    lengths.erase(lengths.begin());
    seconds = now - begun;
    return lengths;
}

TEST(PaceTest, FramesAreEvenOnEveryDisplayAndTheirLengthsAreTheRealTime) {
    const Display displays[] = {{"usual", 60, 60, 60},       {"usual, rounded down", 59.94, 59, 59.94},
                                {"phone", 90, 90, 90},       {"fast phone", 120, 120, 60},
                                {"fast desk", 144, 144, 72}, {"slow", 50, 50, 50},
                                {"unknown", 60, 0, 60},      {"one that waits for nobody", 60, 60, 66, false}};
    for (const Display& display : displays) {
        double seconds = 0, sum = 0;
        std::vector<double> lengths = play(display, seconds);
        for (double length : lengths) sum += length;
        EXPECT_NEAR(static_cast<double>(lengths.size()) / seconds, display.perSecond, 2) << display.name;
        EXPECT_NEAR(sum, seconds, 0.03) << display.name;
        // The first 60 frames may be uneven while Pace settles.
        lengths.erase(lengths.begin(), lengths.begin() + 60);
        const auto [shortest, longest] = std::ranges::minmax(lengths);
        // At 60 frames a second the spread must stay below 0.1 / 60, about 1.7 ms.
        EXPECT_LT(longest - shortest, 0.1 / display.perSecond) << display.name;
    }
}

TEST(PaceTest, AFrameThatComesLateCountsWhatItTook) {
    Pace pace;
    double now = 1000;
    for (int i = 0; i < 100; ++i) pace.begin(now += 1.0 / 60);
    // A real pause must be told in full and not be smoothed away, and the frame after it is an
    // ordinary one again.
    EXPECT_NEAR(pace.begin(now += 0.3), 0.3, 0.001);
    EXPECT_NEAR(pace.begin(now += 1.0 / 60), 1.0 / 60, 0.001);
}

}  // namespace
}  // namespace eng
