#include "ui/frame/SoundManage.h"

#include "audio/Audio.h"
#include "data/SaveManage.h"
#include "platform/TovSDK.h"

using eng::Audio;

static const char* const kNames[] = {"start_bgm",
                                     "garden_bgm",
                                     "fitting_bgm",
                                     "store_bgm",
                                     "start_button",
                                     "popup_common",
                                     "click_common",
                                     "getcoins_common",
                                     "levelup_effect",
                                     "growup_effect",
                                     "mature_effect",
                                     "summoning_effect",
                                     "summongood_effect",
                                     "summonbad_effect",
                                     "dragseed_button",
                                     "seeding_effect",
                                     "watering_effect",
                                     "seedchange_effect",
                                     "newland_effect",
                                     "clickclothes_button",
                                     "changeclothes_effect",
                                     "changebg_effect",
                                     "rolling_effect",
                                     "takepic_button",
                                     "modelfinish_effect",
                                     "talk_XX_01",
                                     "talk_XX_02",
                                     "talk_XX_03",
                                     "talk_XX_04",
                                     "opengift",
                                     "yaoshui",
                                     "niudanreward"};
static constexpr int kCount = sizeof kNames / sizeof *kNames;
static constexpr int kMusics = 4;

std::string SoundMapping::getSoundPath(RES_SOUND_ID id) {
    const int i = static_cast<int>(id);
    if (i < 0 || i >= kCount) return "";
    std::string name = kNames[i];
    if (const auto at = name.find("XX"); at != std::string::npos)
        name.replace(at, 2, TovSDK::get().isCNLanguage() ? "cn" : "en");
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
    if (id == curMusicId) return;
    curMusicId = id;
    if (musicOn) Audio::playMusic(SoundMapping::getSoundPath(id), true);
}

void SoundManage::stopMusic() {
    curMusicId = RES_SOUND_ID::none;
    Audio::stopMusic();
}

void SoundManage::setBackgroundMusicVolume(float volume) { Audio::setMusicVolume(volume); }
float SoundManage::getBackgroundMusicVolume() const { return Audio::musicVolume(); }
void SoundManage::setEffectsVolume(float volume) { Audio::setEffectVolume(volume); }
float SoundManage::getEffectsVolume() const { return Audio::effectVolume(); }
