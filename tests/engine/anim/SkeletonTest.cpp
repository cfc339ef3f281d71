/*
 * Checks how figures described in JSON take their poses, change pictures, follow one animation
 * with another and report faults in their files. The fixture writes a figure to a temporary
 * folder, and the tests make skeletons from it, either moved by hand with advance or placed in a
 * running scene and moved by its frames. Poses are mostly read from the outline of the slot
 * "area", whose fourth point lies on the hand's joint. Listeners record events and ends as time
 * passes, and some of them remove the figure that is calling them.
 */
#include "anim/Skeleton.h"

#include <gtest/gtest.h>
#include <unistd.h>

#include <filesystem>

#include "base/Log.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"

using namespace eng;
namespace fs = std::filesystem;

namespace {

// The bones stand with children before their parents, so they have to be sorted on reading. At
// rest the arm is 50 above the root and the hand 100 above the arm, 150 in all. The polygon has a
// notch that reaches down to the joint, and "order" gives the animations the indexes used by
// Armature.
const char* const kFigure = R"({
  "bones": [
    {"name": "hand", "parent": "arm", "at": [0, 100]},
    {"name": "arm", "parent": "root", "at": [0, 50]},
    {"name": "root"},
  ],
  "slots": [
    {"name": "body", "bone": "root", "show": "p_body"},
    {"name": "coat", "bone": "arm", "show": "p_coat"},
    {"name": "glove", "bone": "hand", "show": "p_glove"},
    {"name": "area", "bone": "hand"}
  ],
  "attachments": {
    "body": {"p_body": {"size": [20, 40]}},
    "coat": {"p_coat": {"kind": "mesh", "size": [20, 100], "at": [0, 50], "grid": [1, 2], "weights": {"hand": [0, 1]}}},
    "glove": {"p_glove": {"size": [10, 10], "at": [5, 0], "rotate": 90}, "p_fist": {"size": [4, 4]}},
    "area": {"area": {"kind": "polygon", "points": [[-10, -10], [10, -10], [10, 10], [0, 0], [-10, 10]]}}
  },
  "animations": {
    "idle": {"length": 2, "bones": {"arm": {"waves": [["rotate", 10, 1]]}}, "events": [[0, "start"], [1, "middle"]]},
    "raise": {"length": 1, "loop": false,
              "bones": {"arm": {"rotate": [[0, 0, "line"], [1, 90]]}, "hand": {"scale": [[0, 1, "step"], [0.5, 2]]}},
              "slots": {"glove": {"show": [[0, "p_glove"], [0.5, "p_fist"], [0.9, ""]]}},
              "events": [[1, "up"]]},
    "turn": {"length": 1, "bones": {"arm": {"rotate": [[0, 0, "line"], [1, 360]]}}}
  },
  "order": ["turn", "raise"],
  "hit": [60, 80]
})";

class SkeletonTest : public testing::Test {
  protected:
    // The process id in the folder's name keeps test programs that run at the same time apart.
    SkeletonTest() : folder(fs::temp_directory_path() / ("anim" + std::to_string(::getpid()))) {
        // A new name for each test, since what was read is remembered.
        static int count = 0;
        json = write("figure" + std::to_string(++count) + ".json", kFigure);
        atlas = write("figure.atlas", "# no pictures of its own\n");
        picture = write("p.svg", "<svg width=\"30\" height=\"70\"></svg>");
    }
    ~SkeletonTest() override {
        // The scene ends first, and with it the figures that were made from these files.
        Director::end();
        fs::remove_all(folder);
    }
    std::string write(const std::string& name, const std::string& text) {
        EXPECT_TRUE(Files::write((folder / name).string(), text));
        return (folder / name).string();
    }
    /// In a running scene.
    Skeleton* placedFigure() {
        // A later call finds the scene running, so two figures of one test stand in the same
        // scene.
        if (!Director::running()) {
            Director::replace(Scene::create());
            Director::frame(0);
        }
        Skeleton* figure = Skeleton::create(json, atlas);
        Director::running()->addChild(figure);
        return figure;
    }

    const fs::path folder;
    std::string json, atlas, picture;
};

void run(float seconds) {
    for (int i = 0; i < static_cast<int>(seconds * 60 + 0.5f); i++) Director::frame(1 / 60.f);
}

TEST_F(SkeletonTest, PosesFollowTheBones) {
    Skeleton* figure = Skeleton::create(json, atlas, 2);
    EXPECT_TRUE(Skeleton::faults(json, atlas).empty());
    const auto tip = [&] { return figure->outline("area", "area").at(3); };  // the hand's joint
    const auto near = [](Vec2 a, Vec2 b) { return a.distance(b) < 0.01f; };
    // The height of 150 is doubled by the scale of 2 given to create.
    EXPECT_TRUE(near(tip(), {0, 300}));
    EXPECT_TRUE(figure->hitsOutline("area", "area", {-14, 310}));
    EXPECT_FALSE(figure->hitsOutline("area", "area", {0, 310}));  // in the notch
    ASSERT_TRUE(figure->play("raise", false));
    figure->advance(0);
    EXPECT_TRUE(near(tip(), {0, 300}));
    figure->advance(10);
    // The animation lasts 1 s and does not loop, so it holds its last pose. The arm's joint is at
    // (0, 100), and the hand, 200 above it, has swung to its right.
    EXPECT_TRUE(near(tip(), {200, 100}));  // clockwise
    EXPECT_EQ(figure->playing(), "raise");
    // From the joint this is (20, 28). Halved for the figure, halved again for the hand and turned
    // back it is (-7, 5), the same spot inside the polygon as before; without the hand's growth it
    // would lie outside.
    EXPECT_TRUE(figure->hitsOutline("area", "area", {220, 128}));  // the hand has grown
    figure->play("turn", true);
    figure->advance(3.5f);
    // After three full rounds the fourth is half done: the arm is turned by 180 degrees and the
    // hand is 200 below its joint.
    EXPECT_TRUE(near(tip(), {0, -100}));
    EXPECT_FALSE(figure->play("dance", true));
    EXPECT_EQ(figure->playing(), "turn");
    EXPECT_TRUE(figure->outline("nobody", "area").empty());
}

TEST_F(SkeletonTest, TwoModelsKeepTheirClothesThroughAnimations) {
    Skeleton *one = placedFigure(), *other = placedFigure();
    for (Skeleton* each : {one, other}) each->play("idle", true);
    EXPECT_EQ(one->reach(), Rect());  // the file has no pictures
    const auto size = [](const Skeleton* of) { return Size(of->reach().width, of->reach().height); };
    // The last argument decides the size: true fits the picture into the part's own 20 by 40,
    // false takes the picture's 30 by 70.
    one->setPicture("body", "p_body", picture, true);
    other->setPicture("body", "p_body", picture, false);
    other->setPicture("glove", "p_glove", picture, true);
    other->setPicture("nothing", "p_glove", picture, true);
    other->setPicture("body", "nothing", picture, true);
    EXPECT_EQ(size(one), Size(20, 40));
    // A slot with alpha 0 no longer counts for the reach, although it has a picture. Names the
    // figure does not have are passed over.
    other->setSlotAlpha("glove", 0);
    other->setSlotAlpha("nothing", 0);
    EXPECT_EQ(size(other), Size(30, 70));
    for (const char* animation : {"raise", "turn", "idle"}) {
        for (Skeleton* each : {one, other}) each->play(animation, false);
        run(0.2f);
        EXPECT_EQ(size(one), Size(20, 40));
        EXPECT_EQ(size(other), Size(30, 70));
    }
    one->setVisible(false);
    one->setPicture("body", "p_body", "", true);
    one->setPicture("coat", "p_coat", picture, false);  // a mesh keeps its shape
    one->play("raise", false);
    run(1.1f);
    // Its lower edge stays with the arm, its upper one went to the right with the hand and grew with it.
    const Rect coat = one->reach();
    // The arm has turned the coat by 90 degrees, so its length of 100 now runs along x from the
    // arm's joint. The edge at the hand is doubled from 20 to 40 by the hand's scale and sets the
    // height.
    EXPECT_NEAR(coat.x, 0, 0.1f);
    EXPECT_NEAR(coat.width, 100, 0.1f);
    EXPECT_NEAR(coat.height, 40, 0.1f);
}

TEST_F(SkeletonTest, AnimationsFollowEachOtherInTime) {
    Skeleton* figure = placedFigure();
    std::string heard;
    figure->onEvent([&](const std::string& event) { heard += event + " "; });
    figure->onEnd([&] { heard += "end "; });
    figure->play("idle", true);
    run(2.5f);
    EXPECT_EQ(heard, "start middle end start ");
    // Stopping the node's actions does not touch the animation: idle goes on and the queue waits
    // for it.
    figure->stopActions();
    figure->queue("raise", false);
    figure->queue("turn", true);
    // Idle has now run 3.5 s and its second round ends at 4. Raise starts there, lasts 1 s and
    // hands over to turn at 5, within the third second of running.
    run(1);
    EXPECT_EQ(figure->playing(), "idle");  // until its round ends
    run(1);
    EXPECT_EQ(figure->playing(), "raise");
    heard.clear();
    run(1);
    EXPECT_EQ(heard, "up end ");
    EXPECT_EQ(figure->playing(), "turn");
    figure->queue("idle", true);
    figure->play("raise", false);  // drops the queue
    heard.clear();
    figure->pause();
    run(2);
    EXPECT_EQ(heard, "");
    figure->resume();
    run(3);
    // The pause has cost no time, and raise ends once. Had the queued idle survived, its start
    // would be heard as well.
    EXPECT_EQ(heard, "up end ");
    figure->queue("turn", true);  // nothing plays: at once
    EXPECT_EQ(figure->playing(), "turn");
}

TEST_F(SkeletonTest, WhatCutsAnAnimationShortGrowsOutOfIt) {
    // The new file takes the whole figure from the other one and adds a mix of 0.2 s.
    json = write("mixed.json", R"({"mix": 0.2, "like": ")" + json + "\"}");
    EXPECT_TRUE(Skeleton::faults(json, atlas).empty());
    Skeleton *figure = placedFigure(), *calm = placedFigure();
    const auto tip = [](const Skeleton* of) { return of->outline("area", "area").at(3); };
    figure->play("raise", false);
    figure->advance(0.7f);
    Vec2 last = tip(figure);
    EXPECT_GT(last.distance(tip(calm)), 80);
    for (int taps = 0; taps < 5; taps++) {  // impatient: each cuts short what has hardly begun
        figure->play("idle", true);
        // The change itself must not move anything: the mix starts from the pose that is seen,
        // even when that pose is itself halfway through a mix. Three frames are 0.05 s, so each
        // tap cuts the last mix short.
        EXPECT_EQ(tip(figure), last);
        for (int frame = 0; frame < 3; frame++) {
            figure->advance(1 / 60.f);
            EXPECT_LT(tip(figure).distance(last), 15);
            last = tip(figure);
        }
    }
    figure->play("idle", true);
    // Longer than the mix, so nothing of the old pose may be left and both figures agree exactly.
    figure->advance(0.3f);
    calm->play("idle", true);
    calm->advance(0.3f);
    EXPECT_EQ(tip(figure), tip(calm));
}

TEST_F(SkeletonTest, AListenerMayEndEverything) {
    Skeleton* figure = placedFigure();
    const Weak<Skeleton> life(figure);
    int after = 0;
    // The listener replaces itself and removes its figure, then still reads its own captured text.
    // The function must therefore be kept until it returns; the 100 also shows that it was called
    // once.
    figure->onEvent([&, text = std::string(100, 'x')](const std::string&) {
        figure->onEvent(nullptr);
        figure->removeFromParent();
        after += static_cast<int>(text.size());
    });
    figure->play("idle", true);
    run(0.1f);
    EXPECT_EQ(after, 100);
    EXPECT_FALSE(life);

    Skeleton* second = placedFigure();
    const Weak<Skeleton> secondLife(second);
    int ends = 0;
    second->onEnd([&] {
        ends++;
        second->play("raise", false);
        Director::replace(Scene::create());
    });
    second->play("raise", false);
    // Five seconds pass in one step, but raise, started again by the listener, must not use up the
    // four that are left, or ends would go on counting. The figure also has to outlast the step,
    // though its scene is being replaced.
    second->advance(5);
    EXPECT_EQ(ends, 1);
    EXPECT_TRUE(secondLife);
    run(0.1f);
    EXPECT_FALSE(secondLife);
}

TEST_F(SkeletonTest, ArmaturesPlayByIndex) {
    Armature::load(json);
    Armature::load(json);
    // Made for the running scene it brings; the clip is added to that scene below.
    placedFigure();
    Armature* clip = Armature::create(fs::path(json).stem());
    Director::running()->addChild(clip);
    clip->setPosition(100, 100);
    // The "hit" size of 60 by 80 is centred on the position: 100 - 30 is 70 and 100 - 40 is 60.
    EXPECT_EQ(clip->bounds(), Rect(70, 60, 60, 80));
    EXPECT_EQ(clip->toWorld(clip->outline("area", "area").at(3)), Vec2(100, 250));
    const Weak<Armature> life(clip);
    int done = 0;
    clip->onComplete([&] {
        done++;
        clip->removeFromParent();
    });
    clip->playIndex(0);
    run(2.5f);
    // Turn loops, and its finished rounds are not reported here, while a Skeleton's onEnd is
    // called after a round of a loop too.
    EXPECT_EQ(done, 0);
    clip->playIndex(7);
    // Index 7 lies beyond the two names in "order" and turn is still the one that plays.
    EXPECT_EQ(clip->playing(), "turn");
    clip->playIndex(1);
    run(1.1f);
    EXPECT_EQ(done, 1);
    EXPECT_FALSE(life);
}

TEST_F(SkeletonTest, FaultsAreNamed) {
    // Each text stands beside words that must appear among its faults. Two bones that are each
    // other's parent have no root to start from, a loop whose last key differs from its first
    // would jump, and a grid of 2 by 2 has 9 corners, so three weights fit nothing.
    const std::pair<const char*, const char*> wrong[] = {
        {"", "missing or empty"},
        {"{\n\"bones\": [}", "line 2"},
        {R"({"bones": [{"name": "a", "parent": "b"}, {"name": "b", "parent": "a"}]})", "no parent"},
        {R"({"bones": [{"name": "a", "turn": 5}]})", "unknown field \"turn\""},
        {R"({"slots": [{"name": "s", "bone": "nobody", "show": "x"}]})", "no attachment \"x\""},
        {R"({"slots": [{"name": "s"}], "attachments": {"s": {"x": {"region": "r"}}}})", "no region \"r\""},
        {R"({"slots": [{"name": "s"}], "attachments": {"s": {"x": {"kind": "mesh", "size": 9, "grid": [2, 2],
            "weights": {"root": [1, 2, 3]}}}}})",
         "one number, two or 9"},
        {R"({"animations": {"a": {"length": 2, "bones": {"root": {"rotate": [[0, 0], [2, 5]]}}}}})", "not close"},
        {R"({"animations": {"a": {"length": 2, "bones": {"root": {"waves": [["y", 4, 1.5]]}}}}})", "not close"},
        {R"({"animations": {"a": {"length": 2, "bones": {"root": {"move": [[0, 0]]}}}}})", "a key is"},
        {R"({"like": "no/such.json"})", "no/such.json is missing"},
    };
    int count = 0;
    for (const auto& [text, fault] : wrong) {
        // The fixture's own file name is part of this one, so that no file read earlier under the
        // same path is remembered in its place.
        const std::string file = write("wrong" + std::to_string(count++) + json.substr(json.rfind('/') + 1), text);
        std::string all;
        for (const std::string& each : Skeleton::faults(file, atlas)) all += each + "\n";
        EXPECT_NE(all.find(fault), all.npos) << text << "\n" << all;
        Skeleton* figure = Skeleton::create(file, atlas);
        // A faulty file still has to give a figure that can be played and moved on, even if it has
        // no animation "a".
        ASSERT_TRUE(figure);
        figure->play("a", true);
        figure->advance(1);
    }
    const std::string same = write("same.json", "{\"like\": \"" + json + "\"}");
    EXPECT_TRUE(Skeleton::create(same, atlas)->hasAnimation("turn"));
}

}  // namespace
