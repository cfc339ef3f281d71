#include "draw/Art.h"

#include <SDL.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <cmath>
#include <filesystem>
#include <fstream>

#include "base/Log.h"
#include "store/Files.h"

namespace fs = std::filesystem;
using eng::Art;
using eng::Size;

namespace {

// Pictures of its own in a folder of its own.
class ArtTest : public testing::Test {
  protected:
    // The old base is saved before setBase() replaces it. The rule files are in place before
    // reload() reads them; a.json is listed but does not exist yet, which must do no harm.
    ArtTest() : base(eng::Files::base()), folder(fs::temp_directory_path() / ("art" + std::to_string(::getpid()))) {
        put("res/art/rules.txt", "a.json b.json");
        put("res/art/rules/b.json",
            R"({"sets": {"suit": {"*": {"main": "ffffff", "cut": "a"}, "03": {"main": "ff0000", "wide": "40"}}},
                "rules": [{"match": "res/pic/1{suit:2}{part:2}_{slot}.png", "use": ["suit/{suit}"], "svg": "res/art/{slot}_{cut}.svg"},
                          {"match": "res/pic/1{any}.png", "words": {"main": "0000ff"}, "svg": "res/art/q_a.svg"},
                          {"match": "res/pic/list_{any}.png", "size": [30, 20], "svg": "res/art/{any}.svg"}]})");
        // The width is the word "wide", or 20 where no rule gives one. The included dot gets its
        // own "main", which must not change the color around it.
        put("res/art/q_a.svg", R"(<svg width="{wide|20}" height="10"><rect width="50" height="50" fill="#{main}"/>
            {include:res/art/dot.svg main=00ff00}</svg>)");
        put("res/art/dot.svg", R"(<svg width="1" height="1"><rect width="5" height="10" fill="#{main}"/></svg>)");
        eng::Files::setBase(folder);
        Art::get().reload();
    }
    ~ArtTest() override {
        eng::Files::setBase(base);
        Art::get().reload();
        fs::remove_all(folder);
    }
    // An ofstream makes no folders, so they are created first. The temporary stream closes at the
    // end of the statement, and the text is on disk when put() returns.
    void put(const std::string& name, const std::string& text) {
        fs::create_directories((folder / name).parent_path());
        std::ofstream(folder / name) << text;
    }
    /// The color at a place, as 0xRRGGBB, and the picture's size in pixels.
    static std::pair<unsigned, Size> look(const std::string& path, float scale, int x, int y) {
        SDL_Surface* drawn = Art::get().draw(path, scale);
        const auto* at = static_cast<const unsigned char*>(drawn->pixels) + y * drawn->pitch + x * 4;
        const unsigned color = static_cast<unsigned>(at[0] << 16 | at[1] << 8 | at[2]);
        const Size size(static_cast<float>(drawn->w), static_cast<float>(drawn->h));
        SDL_FreeSurface(drawn);
        return {color, size};
    }

    const std::string base;
    const fs::path folder;
};

TEST_F(ArtTest, RulesFillTemplatesWithWords) {
    const std::string red = "res/pic/10304_q.png";
    // The path splits into suit 03, part 04 and slot q. The entry "03" gives red and a width of
    // 40, "*" adds cut a, and together they lead to q_a.svg.
    EXPECT_EQ(Art::get().size(red), Size(40, 10));
    // At scale 1.5 the 40 by 10 drawing has 60 by 15 pixels, and x 45 is 30 in the drawing, well
    // clear of the dot.
    EXPECT_EQ(look(red, 1.5f, 45, 5), std::pair(0xff0000u, Size(60, 15)));
    EXPECT_EQ(look(red, 1, 2, 5).first, 0x00ff00u);                         // the include has its own color
    EXPECT_EQ(look("res/pic/19904_q.png", 1, 15, 5).first, 0xffffffu);      // no entry but the one for all
    EXPECT_EQ(look("res/pic/10304_other.png", 1, 15, 5).first, 0x0000ffu);  // no such template: the next rule
    EXPECT_FALSE(Art::get().exists("res/pic/1/a.png"));                     // a gap never holds a folder

    // The rule with suits matches this path too and would lead to q_a.svg, so this color proves
    // which file was asked first.
    put("res/art/rules/a.json",
        R"({"rules": [{"match": "res/pic/10204_{slot}.png", "svg": "res/art/dot.svg", "words": {"main": "123456"}}]})");
    eng::Files::setBase(folder);  // forgets what was found
    Art::get().reload();
    EXPECT_EQ(look("res/pic/10204_q.png", 1, 0, 0).first, 0x123456u);  // the first file's rules come first
}

TEST_F(ArtTest, WhatARuleMeasuresIsReadOnlyByWhoDrawsIt) {
    put("res/art/dress.svg", R"(<svg width="30" height="20"><rect width="30" height="20" fill="#ff0000"/></svg>)");
    put("res/art/hat.svg", R"(<svg width="30" height="30"></svg>)");
    // Warnings and opened files are counted for the whole process, so differences matter, not
    // totals.
    const int opened = eng::Files::opened(), warnings = eng::warningCount();
    for (const char* name : {"dress", "hat", "missing"})
        EXPECT_EQ(Art::get().size(std::string("res/pic/list_") + name + ".png"), Size(30, 20)) << name;
    // The size comes from the rule alone: no drawing was opened, not even to learn that one is
    // missing.
    EXPECT_EQ(eng::Files::opened(), opened);
    // The last pixel at scale 2, so the drawing fills all of its 60 by 40.
    EXPECT_EQ(look("res/pic/list_dress.png", 2, 59, 39), std::pair(0xff0000u, Size(60, 40)));
    EXPECT_EQ(eng::warningCount(), warnings);
    EXPECT_FALSE(Art::get().exists("res/pic/list_missing.png"));
    // The hat is 30 high but its rule says 20. That can be noticed only when it is drawn.
    look("res/pic/list_hat.png", 1, 0, 0);
    EXPECT_GT(eng::warningCount(), warnings) << "nobody heard that the drawing has another size than its rule says";
}

TEST_F(ArtTest, ALargeDrawingMadeInStripsHasNoSeams) {
    std::string text = R"(<svg width="600" height="900" viewBox="-300 -450 600 900">)";
    for (int i = 0; i < 36; i++) {  // each row has its own red
        // The viewBox starts at -450, so the 36 rows of 25 fill the height of 900 exactly, with
        // reds from 0 to 245 in steps of 7.
        text += "<rect x=\"-300\" y=\"" + std::to_string(i * 25 - 450) + "\" width=\"600\" height=\"25\" fill=\"rgb(" +
                std::to_string(i * 7) + ",0,0)\"/>";
    }
    put("res/pic/rows.png.svg", text + "</svg>");
    for (const float scale : {1.0f, 1.4f}) {
        // More than one job means that the drawing really is made in strips; otherwise the test
        // would prove nothing about seams.
        EXPECT_GT(Art::get().jobs("res/pic/rows.png", scale).size(), 1u);
        SDL_Surface* drawn = Art::get().draw("res/pic/rows.png", scale);
        ASSERT_EQ(drawn->h, std::lround(900 * scale));
        for (int y = 0; y < drawn->h; y++) {
            const auto* at = static_cast<const unsigned char*>(drawn->pixels) + y * drawn->pitch;
            // A gap between strips would show as a pixel that is not fully opaque.
            ASSERT_EQ(at[3], 255) << y;
            // The middle of the pixel is taken back to the drawing: at scale 1.4, y 700 gives
            // 500.4, row 20 and red 140. The tolerance of 7 is one row, for pixels on a border. A
            // strip put in the wrong place would be off by more.
            ASSERT_NEAR(at[0], static_cast<int>((static_cast<float>(y) + 0.5f) / scale / 25) * 7, 7) << y;
        }
        SDL_FreeSurface(drawn);
    }
}

TEST_F(ArtTest, WhatIsMissingOrBrokenIsToldOnceAndStillDrawn) {
    // An element left open, a drawing that includes itself, a word nobody defines, a drawing
    // without size and a file that is no picture; the first name in the loop has no file at all.
    put("res/pic/open.png.svg", R"(<svg width="9" height="9"><g></svg>)");
    put("res/pic/round.png.svg", R"(<svg width="9" height="9">{include:res/pic/round.png.svg}</svg>)");
    put("res/pic/word.png.svg", R"(<svg width="9" height="9"><rect width="9" height="9" fill="#{nobody}"/></svg>)");
    put("res/pic/flat.png.svg", "<svg></svg>");
    put("res/pic/junk.png", "no picture");
    for (const char* name : {"a/missing", "open", "round", "word", "flat", "junk"}) {
        const std::string path = std::string("res/pic/") + name + ".png";
        const int before = eng::warningCount();
        const Size size = look(path, 1, 0, 0).second;
        EXPECT_GT(size.width, 0) << name;
        EXPECT_EQ(size, Art::get().size(path)) << name;
        const int told = eng::warningCount();
        EXPECT_GT(told, before) << name;
        // Drawing it again must add no warning, so a broken picture shown in every frame cannot
        // flood the log.
        look(path, 1, 0, 0);
        EXPECT_EQ(eng::warningCount(), told) << name;
    }
}

}  // namespace
