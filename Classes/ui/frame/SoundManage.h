#pragma once
// Plays the game's music and sound effects, and remembers the player's two switches for them.
#include <map>
#include <string>

#include "basics/Singleton.h"

/// Each is its file's name. The first four are music; who talks has a file for each language: "talk_en_01".
#define VT_SOUNDS                                                                                                    \
    start_bgm, garden_bgm, fitting_bgm, store_bgm, start_button, popup_common, click_common, getcoins_common,        \
        levelup_effect, growup_effect, mature_effect, summoning_effect, summongood_effect, summonbad_effect,         \
        dragseed_button, seeding_effect, watering_effect, seedchange_effect, newland_effect, clickclothes_button,    \
        changeclothes_effect, changebg_effect, rolling_effect, takepic_button, modelfinish_effect, talk_01, talk_02, \
        talk_03, talk_04, opengift, yaoshui, niudanreward

enum class RES_SOUND_ID : int { none = -1, VT_SOUNDS };

class SoundMapping {
  public:
    /// The file of a sound in the player's language, "" for none.
    static std::string getSoundPath(RES_SOUND_ID id);
};

class SoundManage : public tov::Singleton<SoundManage> {
  public:
    SoundManage();
    bool isSoundOn() const { return soundOn; }
    bool isMusicOn() const { return musicOn; }
    void setMusicOn(bool on);
    void setSoundOn(bool on);

    /// A handle, or -1 while effects are off.
    int playSound(RES_SOUND_ID id, bool loop = false);
    void stopSound(RES_SOUND_ID id);  ///< the looping effect of that id
    /// Makes it the current music, also while music is off: switching it on then starts it.
    void playMusic(RES_SOUND_ID id);
    void stopMusic();

    void setBackgroundMusicVolume(float volume);
    float getBackgroundMusicVolume() const;
    void setEffectsVolume(float volume);
    float getEffectsVolume() const;

  private:
    bool musicOn = true;
    bool soundOn = true;
    RES_SOUND_ID curMusicId = RES_SOUND_ID::none;
    std::map<RES_SOUND_ID, int> loopEffectHandles;
};
