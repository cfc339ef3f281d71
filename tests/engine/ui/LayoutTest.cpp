/*
 * Loads layout files and compares the built nodes with what the files state: kinds, places, texts,
 * repeated parts, language, mood, faults and timelines. Most cases load a tree, walk to a node by
 * a path of names and check its properties. The language is shared by all loads and takes effect
 * when a file is loaded, so a changed language needs a new load. Timelines are run as an action of
 * the root and advance with the frames that the test lets pass.
 */
#include "ui/Layout.h"

#include "Stage.h"
#include "base/Log.h"
#include "draw/Art.h"
#include "ui/ScrollView.h"

using namespace eng;

class LayoutTest : public Stage {
  protected:
    // The language outlives a test, so it is set back even when a test stops early.
    ~LayoutTest() override { Layout::setLanguage("cn"); }
    // Follows the names down from root, one child at a time. If one is missing, the test is marked
    // as failed with the last name of the path, and an empty node is returned so that calls on the
    // result still work. The path needs at least one name.
    static Node* at(Node* root, std::initializer_list<const char*> path) {
        for (const char* name : path) root = root ? root->maybeChild(name) : nullptr;
        EXPECT_TRUE(root) << *(path.end() - 1);
        return root ? root : Node::create();
    }
    // Gives null when the node is there but of another kind. The cast itself reports nothing, so a
    // caller has to check before using the result.
    template <class T>
    static T* widget(Node* root, std::initializer_list<const char*> path) {
        return dynamic_cast<T*>(at(root, path));
    }
};

TEST_F(LayoutTest, BuildsWhatTheFileSays) {
    const int warnings = warningCount();
    Node* root = Layout::load("res/ui/test/window.csb");
    EXPECT_EQ(warningCount(), warnings);

    auto* shadow = widget<Panel>(root, {"Panel_shadow"});
    ASSERT_TRUE(shadow);
    EXPECT_TRUE(shadow->touchEnabled());
    EXPECT_EQ(shadow->worldBounds(), (Rect{0, 0, 640, 960}));

    Node* content = at(root, {"contentNode"});
    EXPECT_TRUE(content->cascadeOpacity());
    EXPECT_EQ(at(content, {"Image_bg"})->size(), (Size{520, 400}));
    EXPECT_EQ(at(content, {"Image_bg"})->z(), -1);
    EXPECT_EQ(at(content, {"Text_title"})->color(), (Color{0x7a, 0x4b, 0x3a}));

    auto* close = widget<Button>(content, {"Btn_close"});
    ASSERT_TRUE(close);
    EXPECT_TRUE(close->touchEnabled());
    EXPECT_EQ(close->scaleY(), -0.5f);
    EXPECT_EQ(close->rotation(), 90);
    EXPECT_EQ(close->tag(), 5);
    EXPECT_EQ(close->opacity(), 0);
    EXPECT_EQ(at(close, {"Image_dot"})->position(), (Vec2{31, 42}));
    EXPECT_FALSE(at(close, {"Image_dot"})->visible());

    auto* link = widget<Text>(content, {"Text_link"});
    ASSERT_TRUE(link);
    EXPECT_TRUE(link->touchEnabled() && !link->swallow());

    EXPECT_FLOAT_EQ(widget<LoadingBar>(content, {"LoadingBar_exp"})->percent(), 12.5f);
    auto* list = widget<ScrollView>(content, {"Scrol_list"});
    ASSERT_TRUE(list);
    EXPECT_EQ(list->inner()->y(), -600);
    // The path starts at the list itself, yet the child found hangs in its inner node: a scroll
    // view passes its children on and also finds them there.
    EXPECT_EQ(at(list, {"Node_first"})->parent(), list->inner());
    EXPECT_TRUE(widget<TextField>(content, {"TextField_code"}));
}

TEST_F(LayoutTest, RepeatsAndBlocksAreWrittenOut) {
    Node* content = at(Layout::load("res/ui/test/window.csb"), {"contentNode"});
    EXPECT_EQ(at(content, {"Item_1"})->position(), (Vec2{10, 60}));
    EXPECT_EQ(at(content, {"Item_4"})->position(), (Vec2{110, -30}));
    // The number of the repetition is written into names and texts alike: the third item is Item_3
    // and says x3.
    EXPECT_EQ(widget<Text>(content, {"Item_3", "Text_num"})->text(), "x3");
    EXPECT_EQ(at(content, {"Item_3", "tag_3_09"})->position(), (Vec2{3, 4}));
    EXPECT_EQ(at(content, {"Fact_1"})->position(), (Vec2{5, 80}));
    EXPECT_EQ(at(content, {"Fact_2"})->position(), (Vec2{5, 40}));
    EXPECT_EQ(widget<Text>(content, {"Fact_2", "Text_say"})->text(), "雨");

    Node* price = at(content, {"Node_price"});
    EXPECT_EQ(price->y(), -120);
    // Both nodes contain a Text_money with the same amount, but each has its own currency sign and
    // size, so the settings of one use of a block do not leak into the next.
    EXPECT_EQ(widget<Text>(price, {"Node_gp", "Text_money"})->text(), "$30");
    EXPECT_EQ(widget<Text>(price, {"Node_gp", "Text_money"})->fontSize(), 40);
    EXPECT_EQ(widget<Text>(price, {"Node_drelk", "Text_money"})->text(), "¥30");
    EXPECT_EQ(widget<Text>(price, {"Node_drelk", "Text_money"})->fontSize(), 24);
    EXPECT_EQ(at(price, {"Node_drelk", "Text_money"})->color(), Color::white());
    EXPECT_FALSE(price->maybeChild("Node_google"));
    // at() fails the test by itself when the node is missing, so its result can be ignored.
    at(price, {"Node_gp", "Image_line"});

    // A block of one node lends its looks.
    auto* buy = widget<Button>(content, {"Btn_2"});
    ASSERT_TRUE(buy);
    EXPECT_EQ(buy->position(), (Vec2{0, -50}));
    EXPECT_EQ(buy->size(), (Size{160, 60}));
    EXPECT_EQ(buy->title()->text(), "购买2");
    at(buy, {"Image_shine"});
    at(buy, {"Image_more"});
}

TEST_F(LayoutTest, RepeatedNamesAreFoundUnderTheStatedParentNearestFirst) {
    Node* root = Layout::load("res/ui/test/window.csb");
    Node* price = root->descendant("Node_price");
    // maybeChild looks at direct children only, while find goes deeper and returns the first
    // match, here the one under Node_gp. Starting from Node_drelk gives the other.
    EXPECT_EQ(price->maybeChild("Text_money"), nullptr);
    EXPECT_EQ(price->find<Text>("Text_money")->text(), "$30");
    EXPECT_EQ(price->child("Node_drelk")->find<Text>("Text_money")->text(), "¥30");
    // The name fits but the kind does not, which counts as not found; the next line shows that
    // capitals matter in names.
    EXPECT_EQ(price->maybe<Button>("Text_money"), nullptr);
    EXPECT_EQ(price->maybe("text_money"), nullptr);
}

TEST_F(LayoutTest, OneFileServesBothLanguages) {
    // A language folder, a language ending in either case and the full name with .json all lead to
    // the same layout.
    for (const char* path : {"res/ui/cn/test/window.csb", "res/ui/test/window_en.csb", "res/ui/test/window_CN.csb",
                             "res/ui/test/window.csb.json"})
        EXPECT_TRUE(Layout::exists(path)) << path;
    EXPECT_FALSE(Layout::exists("res/ui/test/windows.csb"));

    Node* other = Layout::load("res/ui/test/other_cn.csb");
    EXPECT_EQ(widget<Text>(other, {"contentNode", "Text_title"})->text(), "Other");
    at(other, {"Panel_stopTouch"});

    // Loads anew on each call, because a tree that is already built keeps the language it was
    // loaded with.
    const auto title = [] {
        return widget<Text>(Layout::load("res/ui/cn/test/window.csb"), {"contentNode", "Text_title"})->text();
    };
    EXPECT_EQ(title(), "设置");
    Layout::setLanguage("en");
    EXPECT_EQ(title(), "Settings");
    EXPECT_EQ(at(Layout::load("res/ui/test/window.csb"), {"contentNode", "Text_link"})->size().width, 200);
}

TEST_F(LayoutTest, AMoodRepaintsTheKitAndItsLetters) {
    const int warnings = warningCount();
    Node* root = Layout::load("res/ui/test/mood.csb");
    EXPECT_EQ(warningCount(), warnings);
    EXPECT_EQ(at(root, {"Image_ribbon"})->size(), Art::get().size("res/pic/mood/spring/title.png"));
    // The two pictures must differ in size, or the line above would prove nothing about which one
    // was taken.
    EXPECT_NE(at(root, {"Image_ribbon"})->size(), Art::get().size("res/pic/ui/title.png"));
    EXPECT_EQ(at(root, {"Image_coin"})->size(), Art::get().size("res/pic/ui/coin.png"));
    EXPECT_EQ(at(root, {"Text_season"})->color(), (Color{0x9c, 0x2a, 0x2a}));
    EXPECT_EQ(widget<Text>(root, {"Text_season"})->text(), "Hello");
}

TEST_F(LayoutTest, FaultsAreReportedWithFileAndNodeAndTheRestIsBuilt) {
    std::string all;
    for (const std::string& complaint : Layout::check("res/ui/test/faults.csb")) {
        EXPECT_TRUE(complaint.starts_with("res/ui/test/faults.csb.json")) << complaint;
        // All complaints are joined into one text, so the parts below may come in any order and
        // beside others.
        all += complaint + "\n";
    }
    for (const char* part :
         {"Image_a: images have no field \"pictur\"", "\"at\" has a value of the wrong sort",
          "there is no kind \"picture\"", "res/pic/nobody/drew/this.png", "Node_c/Text_d: texts have no", "{who}",
          "test/nowhere", "Text_gone", "Image_z", "nothing can move \"size\""})
        EXPECT_NE(all.find(part), all.npos) << part << " in\n" << all;

    // Loading the same faulty file still builds the nodes that are in order.
    Node* root = Layout::load("res/ui/test/faults.csb");
    at(root, {"Node_c", "Text_d"});
    at(root, {"Node_gp"});
    EXPECT_FALSE(Layout::check("res/ui/test/loop.csb").empty());

    const int warnings = warningCount();
    // A missing file gives a node all the same, not null, and exactly one warning.
    EXPECT_TRUE(Layout::load("res/ui/test/missing.csb"));
    EXPECT_EQ(warningCount(), warnings + 1);
    EXPECT_TRUE(Layout::check("res/ui/test/window.csb").empty());
}

TEST_F(LayoutTest, TimelinesMoveWhatTheyHaveKeysFor) {
    Node* root = Layout::load("res/ui/test/window.csb");
    scene->addChild(root);
    Node* picture = at(root, {"contentNode", "Image_bg"});
    // Held here, because the root lets go of the timeline when its actions are stopped further
    // down, and it is run once more after that.
    const Hold<Timeline> timeline = Layout::timeline("res/ui/test/window.csb");
    root->run(timeline);
    EXPECT_EQ(picture->scale(), 1) << "nothing plays yet";

    timeline->play("openAnim", false);
    // play() applies the first keys at once, before any frame has passed.
    EXPECT_EQ(picture->scale(), 0.5f);
    EXPECT_EQ(picture->opacity(), 0);
    frames(10);
    EXPECT_NEAR(picture->scale(), 1.25f, 0.01f);
    EXPECT_EQ(picture->opacity(), 255);
    // This animation has no keys for the position, so the place set here must still stand when it
    // has ended.
    picture->setPosition(7, 8);
    frames(16);
    EXPECT_FALSE(picture->visible());
    frames(10);
    EXPECT_TRUE(picture->visible());
    EXPECT_EQ(picture->scale(), 1);
    EXPECT_EQ(picture->position(), (Vec2{7, 8}));
    EXPECT_FALSE(timeline->playing());

    // A way counts from where the node stands, also when the code moves it meanwhile.
    Node* title = at(root, {"contentNode", "Text_title"});
    timeline->play("standAnim", true);
    frames(30);
    EXPECT_NEAR(title->y(), 170, 0.1f);
    // The way had added 20 to a start of 150. Moving the node by 100 shifts the start to 250, so
    // at frame 120, where the way is back at nothing, y is 250, and 30 frames later 270.
    title->setY(title->y() + 100);
    frames(90);
    EXPECT_NEAR(title->y(), 250, 0.1f);
    frames(30);
    EXPECT_NEAR(title->y(), 270, 0.1f);

    // It is one of the root's actions, and can be run again.
    root->stopActions();
    frames(15);
    EXPECT_NEAR(title->y(), 270, 0.1f);
    root->run(timeline);
    timeline->play("standAnim", false);
    // Playing again first takes back the 20 that the stopped run had left, so the way does not add
    // up from run to run.
    EXPECT_NEAR(title->y(), 250, 0.1f);
    timeline->play("openAnim", false);
    frames(40);
    EXPECT_FALSE(timeline->playing());
    EXPECT_FALSE(timeline->has("nowhere"));
}

// The test plays nothing itself: the turning must come from a timeline that the block starts on
// its own when it is loaded into the scene.
TEST_F(LayoutTest, ABlockMayPlayItsOwnTimelineForEver) {
    Node* root = Layout::load("res/ui/test/other.csb");
    scene->addChild(root);
    frames(75);
    EXPECT_NEAR(at(root, {"Node_glow", "Image_rays"})->rotation(), 90, 7);
}
