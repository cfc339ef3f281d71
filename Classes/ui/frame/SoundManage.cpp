/*
 * Turns sound ids into file paths and passes them to Audio, subject to two saved switches. The
 * names come from the same macro as the enum, so an id is also an index into kNames. The current
 * music is remembered apart from the switch, and looping effects are kept by id so that they can
 * be stopped later.
 */
#include "ui/frame/SoundManage.h"

#include <sstream>
#include <string_view>
#include <vector>

#include "audio/Audio.h"
#include "data/SaveManage.h"
#include "platform/TovSDK.h"

using eng::Audio;

// Two steps are needed: TEXT_OF expands VT_SOUNDS first, then TEXT makes a string of the result.
// TEXT alone would give "VT_SOUNDS".
#define TEXT(...) #__VA_ARGS__
#define TEXT_OF(list) TEXT(list)
static const std::vector<std::string> kNames = [] {
    std::vector<std::string> names;
    std::istringstream all(TEXT_OF(VT_SOUNDS));
    // std::ws drops the blank after each comma, which would otherwise become part of the file
    // name.
    for (std::string name; std::getline(all >> std::ws, name, ',');) names.push_back(name);
    return names;
}();
static const int kCount = static_cast<int>(kNames.size());
// Must match the number of music names at the head of VT_SOUNDS: ids 0 to 3 are preloaded as
// music, the rest as effects.
static constexpr int kMusics = 4;

std::string SoundMapping::getSoundPath(RES_SOUND_ID id) {
    const int i = static_cast<int>(id);
    if (i < 0 || i >= kCount) return "";
    std::string name = kNames[i];
    constexpr std::string_view talks = "talk_";
    // With English, talk_01 becomes "res/sound/ogg/talk_en_01.ogg".
    if (name.starts_with(talks)) name.insert(talks.size(), TovSDK::get().isCNLanguage() ? "cn_" : "en_");
    return "res/sound/ogg/" + name + ".ogg";
}

SoundManage::SoundManage()
    : musicOn(SaveManage::get().getBoolSave(SAVE_MUSIC_ON, true)),
      soundOn(SaveManage::get().getBoolSave(SAVE_SOUND_ON, true)) {
    for (int i = 0; i < kCount; ++i) {
        const std::string path = SoundMapping::getSoundPath(static_cast<RES_SOUND_ID>(i));
        i < kMusics ? Audio::preloadMusic(path) : Audio::preloadEffect(path);
    }
}

void SoundManage::setMusicOn(bool on) {
    musicOn = on;
    if (!on)
        Audio::stopMusic();
    else if (curMusicId != RES_SOUND_ID::none)
        Audio::playMusic(SoundMapping::getSoundPath(curMusicId), true);
    // curMusicId stays when music is switched off, so switching it on again finds the track to
    // start.
    SaveManage::get().setBoolSave(SAVE_MUSIC_ON, on);
}

void SoundManage::setSoundOn(bool on) {
    soundOn = on;
    for (const auto& [id, handle] : loopEffectHandles) {
        if (on)
            playSound(id);
        else
            Audio::stopEffect(handle);
    }
    SaveManage::get().setBoolSave(SAVE_SOUND_ON, on);
}

int SoundManage::playSound(RES_SOUND_ID id, bool loop) {
    const std::string path = SoundMapping::getSoundPath(id);
    // An id outside the list, such as none, has an empty path and also gives -1.
    if (!soundOn || path.empty()) return -1;
    const int handle = Audio::playEffect(path, loop);
    if (loop) loopEffectHandles.emplace(id, handle);
    return handle;
}

void SoundManage::stopSound(RES_SOUND_ID id) {
    const auto found = loopEffectHandles.find(id);
    if (found == loopEffectHandles.end()) return;
    Audio::stopEffect(found->second);
    loopEffectHandles.erase(found);
}

void SoundManage::playMusic(RES_SOUND_ID id) {
    // Asking for the current track again does not restart it.
    if (id == curMusicId) return;
    curMusicId = id;
    if (musicOn) Audio::playMusic(SoundMapping::getSoundPath(id), true);
}

void SoundManage::stopMusic() {
    // Forgetting the id keeps setMusicOn(true) from bringing the track back, and lets playMusic()
    // start the same one again.
    curMusicId = RES_SOUND_ID::none;
    Audio::stopMusic();
}

void SoundManage::setBackgroundMusicVolume(float volume) { Audio::setMusicVolume(volume); }
float SoundManage::getBackgroundMusicVolume() const { return Audio::musicVolume(); }
void SoundManage::setEffectsVolume(float volume) { Audio::setEffectVolume(volume); }
float SoundManage::getEffectsVolume() const { return Audio::effectVolume(); }
