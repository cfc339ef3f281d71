// Draws a skeleton's animations into one PNG, a row each, and says what does not fit in its files.
//   skeletonsheet [-o sheet.png] [-n MOMENTS] [-s SCALE] [-a ANIMATION] [--loose] [--base FOLDER] NAME
//   [SLOT=PICTURE...]
// NAME stands for NAME.json and NAME.atlas: res/spine/person/pemtiora. A picture goes into the attachment "p_SLOT", or
// where SLOT/ATTACHMENT says; with --loose as large as it is, else stretched as the file says. Ends with 1 for a fault.
#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <string>
#include <vector>

#include "anim/Skeleton.h"
#include "draw/ColorLayer.h"
#include "draw/Renderer.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"

using namespace eng;

int main(int count, char** words) {
    std::string out = "sheet.png", only, name;
    int moments = 6;
    float scale = 0.5f;
    bool loose = false;
    std::vector<std::string> pictures;
    for (int i = 1; i < count; i++) {
        const std::string word = words[i];
        // Moves i on to the value, so the loop does not take it for a word of its own; at the end
        // of the line it gives an empty string.
        const auto next = [&] { return std::string(i + 1 < count ? words[++i] : ""); };
        if (word == "-o") {
            out = next();
        } else if (word == "-n") {
            // At least one, because moments divides the animation's length and the cell index
            // below; text that is no number counts as 0 and becomes 1.
            moments = std::max(1, std::atoi(next().c_str()));
        } else if (word == "-s") {
            scale = std::strtof(next().c_str(), nullptr);
        } else if (word == "-a") {
            only = next();
        } else if (word == "--base") {
            Files::setBase(next());
        } else if (word == "--loose") {
            loose = true;
        } else if (name.empty()) {
            name = word;
        } else {
            pictures.push_back(word);
        }
    }
    if (name.empty()) return std::fputs("skeletonsheet NAME, as res/spine/person/pemtiora\n", stderr), 1;
    // The atlas may be missing; an empty name then stands for it, here and in faults(). The search
    // comes after the options, so that --base has taken effect.
    const std::string json = name + ".json", atlas = Files::find(name + ".atlas").empty() ? "" : name + ".atlas";

    // Makes a new skeleton at each call, since every cell holds its own moment of the animation.
    const auto dressed = [&] {
        Skeleton* skeleton = Skeleton::create(json, atlas);
        for (const std::string& word : pictures) {
            // The slash is looked for only before the equals sign, so folders in the picture's
            // path do not count. "hat/p_x=res/a.png" gives slot "hat", attachment "p_x" and
            // picture "res/a.png"; "hat=res/a.png" gives attachment "p_hat".
            const size_t equals = word.find('='), slash = word.substr(0, equals).find('/');
            const std::string slot = word.substr(0, std::min(slash, equals));
            const std::string attachment = slash < equals ? word.substr(slash + 1, equals - slash - 1) : "p_" + slot;
            skeleton->setPicture(slot, attachment, equals < word.size() ? word.substr(equals + 1) : "", !loose);
        }
        return skeleton;
    };

    // Every moment that is shown, and one cell for all.
    std::vector<Skeleton*> all;
    std::vector<std::string> animations = dressed()->animations();
    if (!only.empty()) animations = {only};
    // A skeleton without animations still gets one row, under an empty name.
    if (animations.empty()) animations.push_back("");
    // The box starts around the origin and is never empty, whatever the skeletons reach.
    float left = 0, bottom = 0, right = 1, top = 1;
    for (const std::string& animation : animations) {
        for (int i = 0; i < moments; i++) {
            Skeleton* skeleton = dressed();
            skeleton->play(animation, false);
            // The length is cut into equal parts and each part's start is shown: 6 moments of 3
            // seconds are 0, 0.5 and so on to 2.5, but not the end itself.
            skeleton->advance(skeleton->length(animation) * static_cast<float>(i) / static_cast<float>(moments));
            const Rect reach = skeleton->reach();
            left = std::min(left, reach.x), bottom = std::min(bottom, reach.y);
            right = std::max(right, reach.x + reach.width), top = std::max(top, reach.y + reach.height);
            all.push_back(skeleton);
        }
        std::printf("%s: %.2f s\n", animation.c_str(), dressed()->length(animation));
    }
    std::printf("reaches from %.0f, %.0f to %.0f, %.0f\n", left, bottom, right, top);

    const float gap = 10, wide = right - left + gap, high = top - bottom + gap;
    const auto rows = static_cast<float>(animations.size());
    const Size sheet(wide * static_cast<float>(moments), high * rows);
    Director::setDeviceSize(sheet);
    Director::setDesignSize(sheet);
    Scene* scene = Scene::create();
    scene->addChild(ColorLayer::create(Color(255, 246, 238), sheet));
    for (size_t i = 0; i < all.size(); i++) {
        // The list was filled animation by animation, so the remainder is the moment and the
        // quotient the animation.
        const auto column = static_cast<float>(i % static_cast<size_t>(moments));
        const auto row = static_cast<float>(i / static_cast<size_t>(moments));
        // The first animation gets the greatest y. Taking off left and bottom puts the common box,
        // not the skeleton's origin, into the cell: with left -40, wide 110 and gap 10, column 1
        // is placed at 155 and reaches left to 115.
        all[i]->setPosition(column * wide + gap / 2 - left, (rows - 1 - row) * high + gap / 2 - bottom);
        scene->addChild(all[i]);
    }
    Director::replace(scene);
    // No time passes in this frame, so the skeletons stay at the moments set above.
    Director::frame(0);
    const bool saved = Renderer::get().saveScene(out, scale);
    if (!saved) std::fprintf(stderr, "%s cannot be written\n", out.c_str());
    // Asked after saving, so a skeleton with faults still leaves a sheet to look at, and then ends
    // with 1.
    const bool fits = Skeleton::faults(json, atlas).empty();
    Director::end();
    return saved && fits ? 0 : 1;
}
