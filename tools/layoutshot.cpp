// Draws layouts as the player sees them and says what is wrong with them.
//
//     layoutshot [-l en|cn] [-t RANGE[:SECONDS]] [-s WxH] [-b RRGGBB] [-o PICTURE.png] LAYOUT…
//
// LAYOUT is a path as the game names it ("form/set.csb"); "res/ui/" and ".csb" may be left out. One that has no
// window's shade and content is drawn around the middle of the screen. With several layouts the picture's name gets
// theirs. The exit status is 1 when anything is wrong.
#include <cstdio>
#include <cstdlib>
#include <string>
#include <vector>

#include "draw/ColorLayer.h"
#include "draw/Renderer.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "store/Files.h"
#include "ui/Layout.h"

using namespace eng;

static std::string pathOf(std::string name) {
    if (!name.starts_with("res/")) name = "res/ui/" + name;
    if (name.ends_with(".csb.json")) name.resize(name.size() - 5);
    return name.ends_with(".csb") || name.ends_with(".json") ? name : name + ".csb";
}

int main(int count, char** arguments) {
    std::string language = "cn", range, out;
    float seconds = 0.5f;
    int wide = 640, high = 960;
    unsigned long back = 0xbfe3c8;
    std::vector<std::string> layouts;
    for (int i = 1; i < count; ++i) {
        const std::string word = arguments[i];
        if (word.size() != 2 || word[0] != '-' || i + 1 == count) {
            layouts.push_back(pathOf(word));
            continue;
        }
        const std::string value = arguments[++i];
        if (word == "-l") language = value;
        if (word == "-o") out = value;
        if (word == "-b") back = std::strtoul(value.c_str(), nullptr, 16);
        if (word == "-s") std::sscanf(value.c_str(), "%dx%d", &wide, &high);
        if (word == "-t") {
            const size_t colon = value.find(':');
            range = value.substr(0, colon);
            if (colon != value.npos) seconds = std::strtof(value.c_str() + colon + 1, nullptr);
        }
    }
    if (layouts.empty()) {
        std::puts("layoutshot [-l en|cn] [-t RANGE[:SECONDS]] [-s WxH] [-b RRGGBB] [-o PICTURE.png] LAYOUT...");
        return 2;
    }

    Files::addSearchPath("res");
    Layout::setLanguage(language);
    const Size size(static_cast<float>(wide), static_cast<float>(high));
    Director::setDeviceSize(size);
    Director::setDesignSize(size);
    bool wrong = false;
    for (const std::string& path : layouts) {
        for (const std::string& complaint : Layout::check(path)) {
            std::puts(complaint.c_str());
            wrong = true;
        }
        if (out.empty()) continue;
        Scene* scene = Scene::create();
        Director::replace(scene);
        const Color color(static_cast<uint8_t>(back >> 16), static_cast<uint8_t>(back >> 8),
                          static_cast<uint8_t>(back));
        scene->addChild(ColorLayer::create(color));
        Node* root = range.empty() ? Layout::load(path) : Layout::loadPlaying(path, range, true);
        scene->addChild(root);
        // Where windows put them.
        Node *shadow = root->maybeChild("Panel_shadow"), *content = root->maybeChild("contentNode");
        if (shadow) shadow->setSize(size);
        if (content) content->setPosition(size.width / 2, size.height / 2);
        if (root->size() == Size{} && !shadow && !content) root->setPosition(size.width / 2, size.height / 2);
        for (float time = 0; time <= seconds; time += 1 / 60.f) Director::frame(1 / 60.f);

        std::string file = out;
        if (layouts.size() > 1) {
            std::string name = path.substr(path.rfind('/') + 1);
            name.resize(name.find('.'));
            const size_t ending = file.rfind('.');
            file = file.substr(0, ending) + "_" + name + ".png";
        }
        if (!Renderer::get().saveScene(file)) {
            std::printf("%s: can't be drawn or written\n", file.c_str());
            wrong = true;
        }
    }
    Director::end();
    return wrong;
}
