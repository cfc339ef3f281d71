#pragma once
// One music at a time and any number of effects. Without a sound device every call works and keeps the same state.
#include <string>

namespace eng {

class Audio {
  public:
    static void preloadMusic(const std::string& path);
    static void preloadEffect(const std::string& path);
    static void unloadEffect(const std::string& path);

    /// The old music fades out first. One that loops goes on where it was left.
    static void playMusic(const std::string& path, bool loop);
    static void stopMusic();
    static bool musicPlaying();

    /// A handle that is new for each sound, and never 0 or -1. Of many equal ones at once three are heard, one after
    /// the other, and each lets the one before fade. Those that loop are always heard.
    static int playEffect(const std::string& path, bool loop = false);
    static void stopEffect(int handle);  ///< a stale handle stops nothing
    static void stopAllEffects();
    static bool effectPlaying(int handle);

    /// 0 to 1, for the whole program.
    static void setMusicVolume(float volume);
    static float musicVolume();
    static void setEffectVolume(float volume);
    static float effectVolume();

    static void pauseAll();  ///< the background
    static void resumeAll();
    static void step(float seconds);  ///< once a frame
    static void close();
};

}  // namespace eng
