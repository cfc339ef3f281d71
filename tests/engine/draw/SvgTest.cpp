/*
 * Checks the gate in front of the SVG rasteriser: Svg::fault answers with an empty string for a
 * drawing it accepts and with some text for one it refuses. The first test sets good and bad
 * fragments into one small document. The second damages real pictures at random and demands that
 * whatever passes fault can also be drawn.
 */
#include "draw/Svg.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <random>

#include "store/Files.h"

namespace Svg = eng::Svg;

namespace {

std::string drawing(const std::string& inside, const std::string& view = "0 0 40 40") {
    return "<svg width=\"40\" height=\"40\" viewBox=\"" + view +
           "\"><defs><linearGradient id=\"a\" x1=\"0%\" x2=\"90%\"><stop offset=\"0\" stop-color=\"#123e45\"/>"
           "<stop offset=\"1\" stop-color=\"#99999999\"/></linearGradient></defs>" +
           inside + "</svg>";
}

std::string path(const std::string& points) { return "<path d=\"" + points + "\" fill=\"url(#a)\"/>"; }

// Each of them makes SDL_image read or write where it shouldn't, or count for minutes.
TEST(SvgTest, WhatBringsTheRasteriserDownIsRefused) {
    // Must pass by itself and inside a group, or the refusals below would prove nothing about the
    // part that was changed.
    const std::string leaf = path("M3 -6.22C9 4 30 30.125 3 20Z");
    EXPECT_EQ(Svg::fault(drawing(leaf)), "");
    EXPECT_EQ(Svg::fault(drawing("<g transform=\"translate(4 5) scale(-0.5 2) rotate(30)\">" + leaf + "</g>")), "");
    for (const char* points : {"M3 -6e22L9 4L3 20Z", "M3 -6.2E9L9 4L3 20Z", "M3 99999999999999999999999L9 4L3 20Z"})
        EXPECT_NE(Svg::fault(drawing(path(points))), "") << points;
    // Besides missing brackets and wrong counts of numbers, this has two scales that multiply to
    // 9801.
    for (const char* transform : {"scale(0 79)", "scale()", "scale81.06)", "scale(1.06", "rotate(3 5)", "skewX(90)",
                                  "scale(99) scale(99)", "matrix(1 2 3)"})
        EXPECT_NE(Svg::fault(drawing("<g transform=\"" + std::string(transform) + "\">" + leaf + "</g>")), "")
            << transform;
    // The third box would enlarge the drawing 40 / 0.01 = 4000 times.
    for (const char* view : {"0 0 0 40", "0 0 -4 40", "0 0 0.01 0.01", ""})
        EXPECT_NE(Svg::fault(drawing(leaf, view)), "") << view;
    std::string lonely = drawing(leaf);
    // Both tags have five characters, so just the name changes and the gradient is left with a
    // single stop.
    lonely.replace(lonely.find("<stop"), 5, "<step");
    EXPECT_NE(Svg::fault(lonely), "");
    EXPECT_NE(Svg::fault(drawing("<path d=\"M1 2L3 4L5 9\" fill=\"url(#a\"/>")), "");
}

TEST(SvgTest, ADrawingWithChangedBytesIsRefusedOrDrawn) {
    const std::string likely = "0123456789eE-+.,% \"'<>/#MLCQAZ(){}";
    // The fixed seed gives the same damage in each run, so a failure can be repeated.
    std::mt19937 random(5);
    const auto below = [&random](size_t count) { return random() % count; };
    int drawn = 0, refused = 0;
    for (const char* name :
         {"form/menu/btn_hide", "ui/ticket", "common/tag_jb", "ui/coin", "festive/koi", "play/pond"}) {
        const std::string whole = eng::Files::readText("res/pic/" + std::string(name) + ".png.svg");
        ASSERT_EQ(Svg::fault(whole), "") << name;
        for (int i = 0; i < 150; ++i) {
            std::string damaged = whole;
            // One or two bytes change; three times in four the new one comes from the characters
            // that SVG numbers and tags are made of.
            for (size_t changes = 1 + below(2); changes > 0; --changes)
                damaged[below(damaged.size())] = below(4) ? likely[below(likely.size())] : static_cast<char>(random());
            if (!Svg::fault(damaged).empty()) {
                ++refused;
                continue;
            }
            ++drawn;
            SDL_Surface* picture = Svg::draw(damaged, 90, 90);
            EXPECT_TRUE(picture) << damaged;
            SDL_FreeSurface(picture);
        }
    }
    // Of 6 * 150 = 900 drawings, enough must fall on each side, or one half of the test would be
    // idle.
    EXPECT_GT(drawn, 300);
    EXPECT_GT(refused, 100);
}

}  // namespace
