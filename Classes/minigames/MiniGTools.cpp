/*
 * Serves the mini-game scenes through one shared object that keeps the visit's result callback,
 * the sound table and the loaded frame animations. A visit is armed by `SetResultCallback` and
 * ends in `returnGameMainScene`, which stops the sounds, reports the result, pops the scene and
 * half a second later drops animations and sheets. Sounds are picked by using the enum value as a
 * table index. Starting one asks the sound hook first; stopping and preloading do not.
 */
#include "minigames/MiniGTools.h"

#include <cstdio>
#include <utility>

#include "action/Action.h"
#include "audio/Audio.h"
#include "data/Edition.h"
#include "platform/TovSDK.h"
#include "scene/Director.h"
#include "time/Schedule.h"

using namespace eng;

// The row number is the game index, on which `MiniGamePreview` also switches, so a reordered row
// would start another game. The name becomes part of a layout's file name: "Fishing" leads to
// "Mini_Game_Fishing.json".
const std::vector<MiniGameData> miniGameDatas = {
    {"HitMouse", "HitMouse/mini_game_hitmouse.png", "HitMouse/ui_name_hitmouse.png",
     "HitMouse/mini_preview_hitmouse.png", 40},
    {"FindCat", "FindCat/mini_game_findcat.png", "FindCat/ui_name_findcat.png", "FindCat/mini_preview_findcat.png", 20},
    {"Fishing", "Fishing/mini_game_fishingt.png", "Fishing/ui_name_fishing.png", "Fishing/mini_preview_fishing.png",
     35},
};

namespace {

/// In the order of `EFFECT_MUSIC`.
struct MusicEffect {
    const char* file;
    bool music = false;
};
// The flag only decides how a sound is preloaded; whether it plays as effect or music depends on
// the method called.
constexpr MusicEffect musicDatas[] = {
    {"catmiaomiao"},  {"coin1"},         {"coin2"},   {"decreasetime"}, {"increasetime"}, {"escape"},
    {"hit1"},         {"hit2"},          {"hit3"},    {"hit4"},         {"hitmouse"},     {"rope"},
    {"button"},       {"321"},           {"go"},      {"damage"},       {"junk"},         {"catbg", true},
    {"fishbg", true}, {"mousebg", true}, {"gamewin"}, {"gameover"},
};

std::string soundPath(const MusicEffect& sound) { return std::string("res/Minigames/Sound/") + sound.file + ".ogg"; }

}  // namespace

MiniGTools& MiniGTools::getInstance() {
    // Never deleted, so the held frames are not released among the static objects at program exit.
    static MiniGTools* const it = new MiniGTools;
    return *it;
}

// --- the way back ---

void MiniGTools::SetResultCallback(std::function<void(int result)> call) {
    resultCallback = std::move(call);
    returned_ = false;
}

void MiniGTools::returnGameMainScene(int result) {
    // The first call sets the flag and goes on. A second one stops here, before it could pop the
    // scene below as well.
    if (std::exchange(returned_, true)) return;
    stopAllSound();
    TovSDK::get().hideBannerAD();
    // After the games have left the screen, and long before a next visit could show one.
    Schedule::after(this, "SCHEDULE_CLEAR", 0.5f, [this] {
        // The animations hold frames of these sheets, so they go first; the textures are looked
        // through last.
        animations_.clear();
        for (const char* sheet : {"FindCat/FindCatAni.plist", "Fishing/Fishing.plist", "HitMouse/hitmouse.plist"})
            SpriteSheets::remove(path(sheet));
        Texture::removeUnused();
    });
    // Emptied before it is called, so it runs once at most, and it runs while the mini-game is
    // still on top.
    if (const auto call = std::exchange(resultCallback, nullptr)) call(result);
    Director::pop();
}

void MiniGTools::showNativeAd(const Node* over, int kind) const {
    if (showNativeAdHook) showNativeAdHook(over->worldBounds(), kind);
}

// --- sounds ---

int MiniGTools::playEffect(EFFECT_MUSIC id, bool loop) const {
    return isSoundEnabled() ? Audio::playEffect(soundPath(musicDatas[id]), loop) : 0;
}

void MiniGTools::playBgMusic(EFFECT_MUSIC id, bool loop) const {
    if (isSoundEnabled()) Audio::playMusic(soundPath(musicDatas[id]), loop);
}

void MiniGTools::stopEffect(int handle) const { Audio::stopEffect(handle); }

void MiniGTools::stopBgMusic() const { Audio::stopMusic(); }

void MiniGTools::stopAllSound() const {
    Audio::stopAllEffects();
    stopBgMusic();
}

void MiniGTools::preloadEffect(EFFECT_MUSIC id) const {
    const MusicEffect& sound = musicDatas[id];
    sound.music ? Audio::preloadMusic(soundPath(sound)) : Audio::preloadEffect(soundPath(sound));
}

void MiniGTools::preloadAllEffect() const {
    // `EFFECT_GAMEOVER` has to stay the last enum value, or the sounds after it are not preloaded.
    for (int id = 0; id <= EFFECT_GAMEOVER; ++id) preloadEffect(static_cast<EFFECT_MUSIC>(id));
}

// --- small helps ---

std::string MiniGTools::path(const std::string& file) { return TovSDK::get().getGameLanguage() + file; }

std::string MiniGTools::wordPicture(const std::string& file) {
    // Outside the Chinese edition "ui_name_fishing.png" becomes "ui_name_fishing_en.png".
    return path(Edition::chinese ? file : file.substr(0, file.rfind('.')) + "_en.png");
}

std::string MiniGTools::intToTime(int seconds) {
    char text[16];
    // Whole hours are dropped: 3725 seconds are 62 minutes, shown as "2:05".
    std::snprintf(text, sizeof text, "%d:%02d", seconds / 60 % 60, seconds % 60);
    return text;
}

bool MiniGTools::addAnimation(const std::string& prefix, const std::string& name, int count) {
    std::vector<Hold<SpriteFrame>> frames;
    // Frames count from 1 and `count` itself is left out: 5 asks for 01 to 04. The first gap ends
    // the search and keeps what came before it.
    for (int i = 1; i < count; ++i) {
        char number[16];
        std::snprintf(number, sizeof number, "%02d.png", i);
        SpriteFrame* frame = SpriteSheets::frame(prefix + number);
        if (!frame) break;
        frames.emplace_back(frame);
    }
    // An animation already stored under this name stays as it was.
    if (frames.empty()) return false;
    animations_[name] = std::move(frames);
    return true;
}

Action* MiniGTools::animation(const std::string& name) const {
    const auto found = animations_.find(name);
    if (found == animations_.end()) return nullptr;
    return act::animate({found->second.begin(), found->second.end()}, 0.1f);
}
