/*
 * Draws small node trees off screen and compares single pixels, covering masks, clips, opacity,
 * saved pictures, particles, lost contexts and shrunk textures. A Picture renders a branch into a
 * RenderTarget, reads it back and owns the pixels, so most tests build nodes, make a Picture and
 * ask at(). The DrawTest fixture needs a working renderer and sets a design size of 100 by 100,
 * while the fonts, missing pictures and sheets at the end are tested without it. Director, Files
 * and the warning count are shared by the process, so tests set them and compare them with care.
 */
#include <SDL.h>
#include <SDL_image.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <filesystem>
#include <fstream>

#include "base/Log.h"
#include "draw/ColorLayer.h"
#include "draw/Fonts.h"
#include "draw/Particles.h"
#include "draw/RenderTarget.h"
#include "draw/Renderer.h"
#include "draw/Sprite.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"
#include "ui/Widgets.h"

using namespace eng;
namespace fs = std::filesystem;

namespace {

constexpr Color kRed{255, 0, 0}, kGreen{0, 255, 0}, kBlue{0, 0, 255}, kNothing{0, 0, 0, 0};

/// What was drawn; places are counted from the lower left.
class Picture {
  public:
    // Takes over the surface, which may be null if loading failed; at() copes with that.
    explicit Picture(SDL_Surface* pixels) : pixels_(pixels) {}
    // At scale 1 a unit is a pixel, so tests can use the same numbers for placing nodes and for
    // asking colors.
    explicit Picture(Node* branch, Size size = {100, 100}) {
        RenderTarget* target = RenderTarget::create(size, 1);
        target->draw(branch);
        pixels_ = target->read();
    }
    // A copy would free the same surface twice.
    Picture(const Picture&) = delete;
    Picture& operator=(const Picture&) = delete;
    ~Picture() { SDL_FreeSurface(pixels_); }
    Color at(int x, int y) const {
        // A place beyond the right or upper edge, or a picture that is not there, gives a color
        // that no test expects, so the comparison fails instead of reading foreign memory.
        // Negative places are not checked.
        if (!pixels_ || x >= pixels_->w || y >= pixels_->h) return {1, 2, 3, 4};
        // The surface has its top row first, so y is turned round: y 0 of a picture 100 high is
        // row 99.
        const auto* row = static_cast<const uint8_t*>(pixels_->pixels) + (pixels_->h - 1 - y) * pixels_->pitch + x * 4;
        return {row[0], row[1], row[2], row[3]};
    }

  private:
    SDL_Surface* pixels_ = nullptr;
};

class Disc : public Node {
  public:
    static Disc* create(Vec2 at, float radius) {
        auto* disc = make<Disc>();
        disc->setPosition(at);
        disc->radius_ = radius;
        return disc;
    }
    // Drawn round the node's own origin; the place comes from setPosition() alone.
    void draw(Renderer& renderer) override { renderer.disc({}, radius_, Color::white()); }

  private:
    float radius_ = 1;
};

Node* filled(Rect at, Color color) {
    auto* layer = ColorLayer::create(color, {at.width, at.height});
    layer->setPosition(at.x, at.y);
    return layer;
}

class DrawTest : public testing::Test {
  protected:
    DrawTest() : folder(fs::temp_directory_path() / ("draw" + std::to_string(::getpid()))) {
        // Thrown before anything is changed, which matters because C++ does not run the destructor
        // of a fixture whose constructor throws.
        if (!Renderer::available()) throw std::runtime_error("no OpenGL ES: install Mesa's software renderer");
        Director::setDesignSize({100, 100});
    }
    ~DrawTest() override {
        // The scenes end before the design size is taken from under them.
        Director::end();
        Director::setDesignSize({});
        fs::remove_all(folder);
    }
    Scene* start() {
        Director::replace(Scene::create());
        // A frame of no length lets the new scene take over without any time passing for it.
        Director::frame(0);
        return Director::running();
    }
    const fs::path folder;
};

}  // namespace

std::ostream& operator<<(std::ostream& out, const Color& c) {
    // As int, because a stream prints byte-sized values as characters.
    return out << int{c.r} << ' ' << int{c.g} << ' ' << int{c.b} << ' ' << int{c.a};
}

// Panel (upright clip) > mask (disc) > turned panel (clip by stencil) > mask (disc) > red.
TEST_F(DrawTest, MasksAndClipsNest) {
    Node* root = Node::create();
    Panel* list = Panel::create({100, 50});
    list->setClip(true);
    MaskNode* outer = MaskNode::create(Disc::create({50, 50}, 40));
    Panel* turned = Panel::create({60, 60});
    turned->setClip(true);
    turned->setRotation(-45);
    // Half the diagonal of a square of 60 is 42.4, so with its lowest corner at (50, 8) the
    // panel's centre is close to (50, 50).
    turned->setPosition(50, 8);  // its corners: left, top, right and bottom of (50, 50), some 42 away
    MaskNode* inner = MaskNode::create(Disc::create({0, 0}, 60));
    root->addChild(list);
    list->addChild(outer);
    outer->addChild(turned);
    turned->addChild(inner);
    inner->addChild(filled({-100, -100, 300, 300}, kRed));
    outer->addChild(filled({70, 30, 30, 10}, kGreen));  // the turned clip is over, the disc is not
    list->addChild(filled({0, 0, 4, 100}, kBlue));      // all masks are over, the list is not
    root->addChild(filled({96, 90, 4, 10}, kBlue));

    const Picture picture(root);
    // Each point tests one border. For example, (30, 20) is 36 from the centre and inside the
    // outer disc, but 20 + 30 = 50 is more than 42, so the turned panel cuts it off. (80, 35) is
    // cut off by that panel too, yet it is green because the sibling is drawn after its clip has
    // ended.
    struct {
        int x, y;
        Color color;
        const char* why;
    } points[] = {{50, 40, kRed, "inside everything"},
                  {50, 60, kNothing, "above the list"},
                  {30, 20, kNothing, "outside the turned panel"},
                  {50, 5, kNothing, "outside the outer disc"},
                  {80, 35, kGreen, "a sibling after the turned panel"},
                  {95, 35, kNothing, "the sibling outside the disc"},
                  {2, 20, kBlue, "after the masks"},
                  {2, 60, kNothing, "after the masks, above the list"},
                  {98, 95, kBlue, "after the list"}};
    for (const auto& point : points) EXPECT_EQ(picture.at(point.x, point.y), point.color) << point.why;
}

TEST_F(DrawTest, AClipFollowsTheScaleOfItsWindow) {
    Node* window = Node::create();
    Panel* list = Panel::create({40, 40});
    list->setClip(true);
    list->setPosition(-20, -20);
    list->addChild(filled({-50, -50, 200, 200}, kRed));
    window->addChild(list);
    window->setPosition(50, 50);
    // The list reaches 20 to each side, so it now covers x 40 to 60 and y 10 to 90. The points lie
    // just within and just beyond these borders; unscaled, the clip would run from 30 to 70, and
    // (38, 50) would be red.
    window->setScale(-0.5f, 2);  // mirrored, too
    const Picture picture(window);
    EXPECT_EQ(picture.at(42, 12), kRed);
    EXPECT_EQ(picture.at(57, 87), kRed);
    EXPECT_EQ(picture.at(38, 50), kNothing);
    EXPECT_EQ(picture.at(50, 8), kNothing);
}

TEST_F(DrawTest, OpacityReachesTheBranchOnlyWhereItCascades) {
    Node* parent = Node::create();
    parent->setOpacity(0);
    Node* between = Node::create();
    parent->addChild(between);
    between->addChild(filled({0, 0, 100, 100}, kRed));
    // The parent's opacity of 0 concerns itself alone as long as it does not cascade.
    EXPECT_EQ(Picture(parent).at(50, 50), kRed);
    parent->setCascadeOpacity(true);
    parent->setOpacity(51);
    // The node between is left as it was created and still hands the 51 on to its child. The
    // tolerance of 1 is for rounding.
    EXPECT_NEAR(Picture(parent).at(50, 50).a, 51, 1);
    EXPECT_NEAR(Picture(between).at(50, 50).a, 51, 1) << "drawn alone, it looks as it does on the screen";
}

TEST_F(DrawTest, ABranchIsSavedAsItStoodTheRightWayUp) {
    Scene* scene = start();
    Node* garden = Node::create();
    garden->setPosition(10, 0);
    garden->addChild(filled({0, 0, 50, 50}, kRed));
    garden->addChild(filled({0, 50, 50, 50}, kGreen));
    MaskNode* pond = MaskNode::create(Disc::create({75, 80}, 12));
    pond->addChild(filled({60, 60, 30, 40}, kBlue));
    garden->addChild(pond);
    scene->addChild(garden);
    // Covers the whole scene, so any blue where the garden has none would mean that a sibling got
    // into the photo.
    scene->addChild(filled({0, 0, 100, 100}, kBlue));
    RenderTarget* target = RenderTarget::create({100, 100}, 1);
    target->draw(garden);
    // Held, because it is shown again at the end of the test.
    const Hold<Texture> texture = target->texture();
    std::string saved;
    Files::setWritable(folder.string());
    // The callback writes to a local variable, so the frame that calls it has to run before the
    // test returns.
    ASSERT_TRUE(target->save("photo.png", [&](bool fine, const std::string& file) { saved = fine ? file : "failed"; }));
    // The picture was taken by draw(), so removing the branch before the file is written must not
    // change it. The callback comes with the next frame and not from within save().
    garden->removeFromParent();
    EXPECT_EQ(saved, "");
    Director::frame(0);
    EXPECT_EQ(saved, (folder / "photo.png").string());
    const Picture photo(IMG_Load(saved.c_str()));
    EXPECT_EQ(photo.at(30, 20), kRed);
    EXPECT_EQ(photo.at(30, 80), kGreen);
    EXPECT_EQ(photo.at(85, 80), kBlue);
    // The garden is moved by 10, so the disc's centre is (85, 80). This point lies in the blue
    // rectangle but 19 from the centre, beyond the radius of 12.
    EXPECT_EQ(photo.at(73, 65), kNothing) << "outside the mask";
    EXPECT_EQ(photo.at(5, 50), kNothing) << "the place that its parents give it, without its siblings";

    // The texture outlives its target. Shown again, it stands on its head.
    Sprite* shown = Sprite::create(SpriteFrame::create(texture));
    shown->setPosition(50, 50);
    EXPECT_EQ(Picture(shown).at(30, 20), kGreen);
    shown->setFlip(false, true);
    EXPECT_EQ(Picture(shown).at(30, 20), kRed);
}

TEST_F(DrawTest, ParticlesKeepTheirTimeWhenACoveredSceneComesBack) {
    Scene* garden = start();
    Particles* sparks = Particles::create("res/pic/plist/Effect_bianhuan1.plist");  // for 0.6 to 0.95 seconds
    garden->addChild(sparks);
    // Twelve frames of 0.1 make 1.2 seconds, longer than the longest spark lives. They can still
    // be alive only if the time under the other scene is not charged to them.
    for (int i = 0; i < 4; i++) {
        Director::push(Scene::create());
        Director::frame(0.1f);
        Director::pop();
        Director::frame(0.1f);
        Director::frame(0.1f);
    }
    EXPECT_TRUE(sparks->alive());
    for (int i = 0; i < 6; i++) Director::frame(0.1f);
    EXPECT_FALSE(sparks->alive());
}

TEST_F(DrawTest, ManySmallPicturesAndTextsAreAFewCalls) {
    Panel* list = Panel::create({100, 100});
    list->setClip(true);
    // Pictures and texts alternate in the tree, 80 nodes in all. One call for each would be far
    // above the limit, so both kinds have to share calls, inside a clip as well.
    for (int i = 0; i < 40; i++) {
        Sprite* icon = Sprite::create("res/pic/no/icon_" + std::to_string(i) + ".png");
        icon->setPosition(static_cast<float>(i * 3), 50);
        icon->addChild(Text::create(std::to_string(i), 20));
        list->addChild(icon);
    }
    // The count is read after this drawing, so the order of these two lines matters.
    Picture picture(list);
    EXPECT_LE(Renderer::get().drawingCalls(), 2);
}

TEST_F(DrawTest, PicturesComeBackAfterTheContextWasLost) {
    SDL_Surface* pixels = SDL_CreateRGBSurfaceWithFormat(0, 10, 10, 32, SDL_PIXELFORMAT_RGBA32);
    SDL_FillRect(pixels, nullptr, SDL_MapRGB(pixels->format, 0, 255, 0));
    // Ten pixels at 0.5 pixels per unit make 20 units. Around (50, 50) the sprite reaches to 60,
    // so (58, 58) is green only if that scale is respected.
    Sprite* sprite = Sprite::create(SpriteFrame::create(Texture::fromSurface(pixels, 0.5f)));
    EXPECT_EQ(sprite->size(), Size(20, 20));
    sprite->setPosition(50, 50);
    EXPECT_EQ(Picture(sprite).at(58, 58), kGreen);
    // This texture was made from memory and has no file to be read from again, which makes it the
    // harder case.
    Renderer::get().contextLost();
    EXPECT_EQ(Picture(sprite).at(58, 58), kGreen);
}

TEST_F(DrawTest, WhatWasShownLargeIsNotRaggedWhereItIsSmall) {
    const std::string base = Files::base();
    fs::create_directories(folder / "res/pic");
    std::ofstream drawing(folder / "res/pic/stripes.png.svg");
    drawing << R"(<svg width="60" height="60">)";
    // A stripe of 0.4 and a gap of 0.4, 75 times, fill the 60. At scale 3 a stripe is 1.2 pixels
    // wide and stands out; at scale 1 stripe and gap share one pixel and should blend to an even
    // half.
    for (int i = 0; i < 75; ++i) drawing << "<rect x=\"" << i * 0.8 << R"(" width="0.4" height="60" fill="#ffffff"/>)";
    drawing << "</svg>";
    // Closed first, so that the whole text is on disk before anyone reads it.
    drawing.close();
    Files::setBase(folder);
    const Hold<Sprite> stripes = Sprite::create("res/pic/stripes.png");
    stripes->setPosition(50, 50);
    // The difference between the most and the least opaque pixel along one row. The columns 32 to
    // 67 lie inside the sprite at both scales, so its edges do not count.
    const auto contrast = [&] {
        const Picture picture(stripes);
        int least = 255, most = 0;
        for (int x = 32; x < 68; x++) {
            least = std::min<int>(least, picture.at(x, 50).a);
            most = std::max<int>(most, picture.at(x, 50).a);
        }
        return most - least;
    };
    stripes->setScale(3);
    EXPECT_GT(contrast(), 200);
    // Small after large is the case that matters: a picture made for scale 3 is now squeezed to a
    // third.
    stripes->setScale(1);
    EXPECT_LT(contrast(), 100);
    stripes->setScale(3);
    EXPECT_GT(contrast(), 200) << "and large again";
    Files::setBase(base);
}

TEST(Fonts, MeasureWithoutDrawing) {
    TextStyle style;
    style.size = 20;
    float line = Fonts::measure("花", style).height;
    // Each of these letters is as wide as the font size, so a wrap of 100 holds five of them and
    // 200 holds ten.
    EXPECT_FLOAT_EQ(Fonts::measure("花园", style).width, 40);
    EXPECT_GT(Fonts::measure("WW", style).width, Fonts::measure("il", style).width * 1.5f);
    EXPECT_FLOAT_EQ(Fonts::measure("一行\n两行", style).height, 2 * line);
    style.wrap = 100;
    EXPECT_FLOAT_EQ(Fonts::measure("花园花园花，园", style).height, 2 * line);
    // Five letters would fit, but then the comma would lead the second line, so the letter before
    // it moves down as well.
    EXPECT_EQ(Fonts::lines("花园花园花，园", style)[1].letters, U"花，园") << "no line begins with a comma";
    EXPECT_EQ(Fonts::lines("花园花园花园。", style)[1].letters, U"花园。") << "no letter is left alone";
    EXPECT_EQ(Fonts::lines("种下五颗C级种子", style)[1].letters, U"C级种子") << "a letter stays with its word";
    style.wrap = 200;
    // Ten letters would fit, but the line ends after the ninth, the comma, to keep the phrase
    // whole.
    EXPECT_EQ(Fonts::lines("花园里的第一朵花，香气跟着你。", style)[1].letters, U"香气跟着你。")
        << "what belongs together";
    style.wrap = 100;
    EXPECT_EQ(Fonts::lines("the garden gate", style)[0].letters, U"the");
    const std::string most = "One spin a day is free, every day. Good", wish = most + " luck!";
    // Measuring obeys the wrap, so the 100 from above has to go before the full width can be
    // taken.
    style.wrap = 0;
    style.wrap = Fonts::measure(most, style).width + 1;
    ASSERT_EQ(Fonts::lines(wish, style).back().letters, U"luck!");
    // evenWrap() takes the present wrap as its limit and gives one that spreads the text over the
    // same two lines more evenly.
    style.wrap = Fonts::evenWrap(wish, style);
    EXPECT_EQ(Fonts::lines(wish, style).size(), 2u);
    EXPECT_GT(Fonts::lines(wish, style).back().letters.size(), 15u) << "no word alone";
    const std::string hello = "花园里的花会变成漂亮衣服，一起去看看吧！";
    style.wrap = 300;
    style.wrap = Fonts::evenWrap(hello, style);
    // Fifteen letters fit into 300, yet the first line ends with the comma, the thirteenth.
    EXPECT_EQ(Fonts::lines(hello, style).front().letters.back(), U'，') << "no word is torn apart";
    // The byte ff does not occur in UTF-8, and e8 8a is the start of a letter of three bytes that
    // breaks off.
    EXPECT_LE(Fonts::measure("a\xff\xe8\x8a", style).width, 100) << "broken letters do no harm";
}

TEST(Pictures, MissingOnesAreATileAndALineInTheLog) {
    int before = warningCount();
    Sprite* sprite = Sprite::create("res/pic/no/such/picture.png");
    EXPECT_GT(sprite->size().width, 0);
    Sprite::create("res/pic/no/such/picture.png");
    // Two sprites, one warning. The name has to be one that was not asked for earlier in the same
    // process, or its warning would already have been given.
    EXPECT_EQ(warningCount(), before + 1);
}

TEST(Sheets, GiveFramesUntilTheyAreRemoved) {
    const fs::path folder = fs::temp_directory_path() / ("sheet" + std::to_string(::getpid()));
    const std::string sheet = (folder / "fish.plist").string();
    // The sheet is named without ".json", which is added for the file. No fish.png is written, so
    // the size of the frame has to come from these numbers.
    ASSERT_TRUE(Files::write(sheet + ".json", R"({"picture": "fish.png", "frames": {"fish_1": [10, 20, 30, 40]}})"));
    SpriteSheets::add(sheet);
    // Adding it twice must do no harm, and a single remove() below is enough to take it away.
    SpriteSheets::add(sheet);
    Sprite* fish = Sprite::create("fish_1");
    EXPECT_EQ(fish->size(), Size(30, 40));
    SpriteSheets::removeUnusedFrames();
    EXPECT_EQ(SpriteSheets::frame("fish_1"), fish->frame()) << "it is shown";
    SpriteSheets::remove(sheet);
    EXPECT_EQ(SpriteSheets::frame("fish_1"), nullptr);
    // The sheet no longer knows the name, but the sprite keeps its frame alive and unchanged.
    EXPECT_EQ(fish->frame()->part(), Rect(10, 20, 30, 40));
    fs::remove_all(folder);
}
