/*
 * Checks eng::Audio from the outside, with each test run for three driver names, so that its
 * promises hold with and without a device. The fixture closes what was open, picks the driver by
 * hint and writes a brief and a lasting WAV file; the tests play these and then ask Audio, or
 * SDL_mixer itself, what sounds. Playback needs real time while fades and waiting sounds move with
 * Audio::step(), so a test either polls through soon() or steps by exact amounts. Audio is shared
 * by the whole process, which is why the fixture resets it at both ends.
 */
#include "audio/Audio.h"

#include <SDL.h>
#include <SDL_mixer.h>
#include <gtest/gtest.h>
#include <unistd.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <set>
#include <vector>

#include "store/Files.h"

using eng::Audio;
namespace fs = std::filesystem;

namespace {

std::string tone(const std::string& file, float seconds) {
    const auto samples = static_cast<uint32_t>(seconds * 8000);
    std::string bytes = "RIFF....WAVEfmt ";
    const auto number = [&](uint32_t value, int size) {
        // WAV numbers start with their lowest byte: 8000 is 0x1F40 and becomes 40 1F 00 00.
        for (int i = 0; i < size; i++) bytes += static_cast<char>(value >> 8 * i);
    };
    // In order: length of the format block, PCM, one channel, samples a second, bytes a second,
    // bytes per sample, bits per sample.
    number(16, 4), number(1, 2), number(1, 2), number(8000, 4), number(8000, 4), number(1, 2), number(8, 2);
    bytes += "data";
    number(samples, 4);
    // Samples of 8 bits are unsigned and rest at 128, so the wave runs from 88 to 168.
    for (uint32_t i = 0; i < samples; i++)
        bytes += static_cast<char>(128 + 40 * std::sin(static_cast<float>(i) * 0.3f));
    // The RIFF size leaves out the first 8 bytes, itself included: 3236 for a file of 3244. It
    // replaces the four dots, as it is known only now.
    const auto size = static_cast<uint32_t>(bytes.size() - 8);
    for (int i = 0; i < 4; i++) bytes[static_cast<size_t>(4 + i)] = static_cast<char>(size >> 8 * i);
    EXPECT_TRUE(eng::Files::write(file, bytes));
    return file;
}

// Waits up to some three seconds, 300 rounds of 10 ms, and moves Audio's clock by as much as it
// sleeps. The condition is asked again at the end, so asking must not change anything.
template <class Condition>
bool soon(Condition condition) {
    for (int i = 0; i < 300 && !condition(); i++) {
        SDL_Delay(10);
        Audio::step(0.01f);
    }
    return condition();
}

class AudioTest : public testing::TestWithParam<const char*> {
  protected:
    // The driver has to be chosen after closing and before the first sound, since SDL reads the
    // hint when audio is opened.
    AudioTest() : folder(fs::temp_directory_path() / ("audio" + std::to_string(::getpid()))) {
        Audio::close();  // as other tests left it
        SDL_setenv("SDL_DISKAUDIOFILE", "/no/such/folder/sound", 1);
        SDL_SetHint(SDL_HINT_AUDIODRIVER, GetParam());
        brief = tone(folder / "brief.wav", 0.4f);  // a busy machine may look late
        lasting = tone(folder / "lasting.wav", 20);
    }
    // The volumes outlive a single test, so they go back to full; the files are removed after
    // Audio is closed.
    ~AudioTest() override {
        Audio::setMusicVolume(1);
        Audio::setEffectVolume(1);
        Audio::close();
        SDL_ResetHint(SDL_HINT_AUDIODRIVER);
        fs::remove_all(folder);
    }
    const fs::path folder;
    std::string brief, lasting;
};

// "disk" writes into a place that does not exist, so that no device can be opened.
INSTANTIATE_TEST_SUITE_P(WithAndWithoutDevice, AudioTest, testing::Values("dummy", "disk", "no such driver"));

TEST_P(AudioTest, AHandleIsOneSoundForEver) {
    const int loop = Audio::playEffect(lasting, true), first = Audio::playEffect(brief);
    std::set<int> handles{loop, first};
    EXPECT_TRUE(Audio::effectPlaying(loop));
    EXPECT_TRUE(Audio::effectPlaying(first));
    EXPECT_TRUE(soon([&] { return !Audio::effectPlaying(first); }));

    // These 300, with loop and first before them and second after them, make the 303 different
    // handles expected below.
    for (int i = 0; i < 300; i++) handles.insert(Audio::playEffect(lasting));  // more than there are channels
    const int second = Audio::playEffect(lasting, true);
    handles.insert(second);
    EXPECT_EQ(handles.size(), 303u);
    EXPECT_GT(*handles.begin(), 0);
    // One handle whose sound has ended and three that were not handed out: stopping them must not
    // hit a sound that took over a channel.
    for (const int stale : {first, 0, -1, 99999}) Audio::stopEffect(stale);
    EXPECT_TRUE(Audio::effectPlaying(loop));
    EXPECT_TRUE(Audio::effectPlaying(second));
    EXPECT_FALSE(Audio::effectPlaying(0));
    Audio::stopEffect(loop);
    EXPECT_FALSE(Audio::effectPlaying(loop));
    EXPECT_TRUE(Audio::effectPlaying(second));
    Audio::unloadEffect(lasting);
    EXPECT_FALSE(Audio::effectPlaying(second));
}

TEST_P(AudioTest, OneMusicPausesInTheBackground) {
    EXPECT_FALSE(Audio::musicPlaying());
    Audio::setMusicVolume(0.25f);
    // Volumes end at 1, so 7 is read back as 1. The 0.25 above is exact in binary and can be
    // compared without tolerance.
    Audio::setEffectVolume(7);
    EXPECT_EQ(Audio::musicVolume(), 0.25f);
    EXPECT_EQ(Audio::effectVolume(), 1);
    Audio::preloadMusic(lasting);
    Audio::playMusic(brief, false);
    EXPECT_TRUE(Audio::musicPlaying());
    // A paused music still counts as playing.
    Audio::pauseAll();
    SDL_Delay(200);
    EXPECT_TRUE(Audio::musicPlaying());
    Audio::resumeAll();
    EXPECT_TRUE(soon([] { return !Audio::musicPlaying(); }));
    Audio::playMusic(brief, true);
    SDL_Delay(200);
    EXPECT_TRUE(Audio::musicPlaying());
    Audio::playMusic(lasting, true);
    Audio::stopMusic();
    EXPECT_FALSE(Audio::musicPlaying());
    // Music stopped right after its start must not turn up a moment later.
    SDL_Delay(50);
    EXPECT_FALSE(Audio::musicPlaying());
    Audio::playMusic("no/such.ogg", true);
    EXPECT_FALSE(Audio::musicPlaying());
}

TEST_P(AudioTest, OfManyEqualSoundsAFewAreHeardInTurn) {
    const int first = Audio::playEffect(brief);
    ASSERT_TRUE(soon([&] { return !Audio::effectPlaying(first); }));  // the mixer is open
    const int loop = Audio::playEffect(lasting, true);
    ASSERT_TRUE(soon([] { return Mix_Playing(-1) == 1; }));
    std::vector<int> handles;
    // Of these nine, the first sounds, two wait and six are dropped. With the loop that makes two
    // busy channels, while effectPlaying() says yes to three, as it counts the waiting ones.
    for (int i = 0; i < 9; i++) handles.push_back(Audio::playEffect(lasting));
    const auto heard = [&] { return std::ranges::count_if(handles, Audio::effectPlaying); };
    EXPECT_EQ(Mix_Playing(-1), 2);
    EXPECT_EQ(heard(), 3);  // two wait
    // The waiting handles[1] is taken out of the queue, so handles[2] is next. It starts after 0.2
    // seconds of steps; handles[0] then fades on its channel but no longer counts as playing.
    Audio::stopEffect(handles[1]);
    Audio::step(0.1f);
    EXPECT_EQ(Mix_Playing(-1), 2);
    Audio::step(0.1f);
    EXPECT_EQ(Mix_Playing(-1), 3);
    EXPECT_EQ(heard(), 1);  // the one before fades
    Audio::step(0.2f);
    EXPECT_EQ(Mix_Playing(-1), 2);
    EXPECT_TRUE(Audio::effectPlaying(handles[2]));
    // A stopped sound keeps its channel until its fade is over, hence 2 now and 1 after the step.
    Audio::stopEffect(loop);
    EXPECT_EQ(Mix_Playing(-1), 2);
    Audio::step(0.2f);
    EXPECT_EQ(Mix_Playing(-1), 1);
}

TEST_P(AudioTest, MusicFadesAndGoesOnWhereItWasLeft) {
    const auto heard = [this](const std::string& path) {
        // SDL_mixer does not tell the path, so the length decides: 0.4 seconds for brief, 20 for
        // lasting.
        return Mix_PlayingMusic() && (Mix_MusicDuration(nullptr) > 1) == (path == lasting);
    };
    Audio::playMusic(lasting, true);
    ASSERT_TRUE(soon([&] { return heard(lasting); }));
    Audio::setMusicVolume(0);  // it glides there
    // The volume asked for is reported at once, while the mixer's own volume follows over the next
    // steps.
    EXPECT_EQ(Audio::musicVolume(), 0);
    Audio::step(0.1f);
    EXPECT_GT(Mix_VolumeMusic(-1), 0);
    Audio::step(0.3f);
    EXPECT_EQ(Mix_VolumeMusic(-1), 0);

    // Seven seconds in is the mark by which the return to lasting is recognised further down.
    EXPECT_EQ(Mix_SetMusicPosition(7), 0);
    Audio::playMusic(brief, true);
    Audio::pauseAll();
    EXPECT_EQ(Mix_FadingMusic(), MIX_FADING_OUT);
    SDL_Delay(400);
    Audio::step(0.4f);
    EXPECT_TRUE(heard(lasting));  // a fade stands still meanwhile, and nobody waits for it
    Audio::resumeAll();
    EXPECT_TRUE(soon([&] { return heard(brief); }));

    Audio::playMusic(lasting, true);
    EXPECT_TRUE(soon([&] { return heard(lasting); }));
    EXPECT_GE(Mix_GetMusicPosition(nullptr), 7);
    Audio::stopMusic();
    Audio::pauseAll();
    // Unloading must end the music even while its fade is held by the pause.
    Audio::unloadEffect(lasting);
    EXPECT_FALSE(Mix_PlayingMusic());

    Audio::resumeAll();
    Audio::playMusic(brief, true);
    ASSERT_TRUE(soon([&] { return heard(brief); }));
    Audio::stopMusic();
    Audio::pauseAll();
}  // and the game ends

}  // namespace
