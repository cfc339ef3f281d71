#include "audio/Audio.h"

#include <SDL.h>
#include <SDL_mixer.h>

#include <algorithm>
#include <cmath>
#include <condition_variable>
#include <deque>
#include <map>
#include <memory>
#include <mutex>
#include <thread>
#include <utility>
#include <vector>

#include "base/Log.h"
#include "store/Files.h"

namespace eng {
namespace {

// Opening the device and decoding thirty sounds takes a tenth of a second, so one worker does it. The calls of the game
// only note what is wanted; a sound that is not decoded yet begins as soon as it is.
class Mixer {
  public:
    static Mixer& get() {
        static Mixer* mixer = new Mixer;  // never destroyed: the worker may outlive everything static
        return *mixer;
    }

    void preload(const std::string& path, bool music) {
        const std::lock_guard guard(lock_);
        sound(path, music);
    }

    /// What waits for its turn or for the end of a fade begins; what was stopped fades; the music's volume glides.
    void step(float seconds) {
        const std::lock_guard guard(lock_);
        now_ += static_cast<double>(seconds);
        beginEffects();
        for (size_t i = 0; i < channels_.size(); ++i) {
            float& fading = channels_[i].fading;
            if (fading <= 0) continue;
            fading -= seconds;
            const int channel = static_cast<int>(i);
            fading > 0 ? Mix_Volume(channel, level(effectVolume_ * fading / kRelease)) : Mix_HaltChannel(channel);
        }
        if (open_ && heardVolume_ != musicVolume_) {
            const float glide = seconds * 1000 / kFade;
            heardVolume_ = std::clamp(musicVolume_, heardVolume_ - glide, heardVolume_ + glide);
            Mix_VolumeMusic(level(heardVolume_));
        }
        if (musicCanBegin()) wake_.notify_one();
    }

    void unload(const std::string& path) {
        const std::lock_guard guard(lock_);
        const auto found = sounds_.find(path);
        if (found == sounds_.end()) return;
        std::erase_if(waiting_, [&](const Waiting& each) { return each.sound == found->second; });
        if (found->second != beginning_) free(*found->second);
        sounds_.erase(found);
    }

    int play(const std::string& path, bool loop) {
        const std::lock_guard guard(lock_);
        const SoundPtr wanted = sound(path, false);
        const int handle = ++lastHandle_;
        double turn = now_;
        if (!loop) {
            turn = std::max(now_, wanted->nextTurn);
            if (turn > now_ + kLongestWait) return handle;
            wanted->nextTurn = turn + kApart;
        }
        waiting_.push_back({handle, wanted, loop, turn});
        beginEffects();
        if (wanted->state == Sound::coming) hurry(wanted);
        return handle;
    }

    void stop(int handle) {
        const std::lock_guard guard(lock_);
        std::erase_if(waiting_, [&](const Waiting& each) { return each.handle == handle; });
        if (const int channel = channelOf(handle); channel >= 0) silence(channel);
    }

    void stopAll() {
        const std::lock_guard guard(lock_);
        waiting_.clear();
        for (size_t channel = 0; channel < channels_.size(); ++channel) silence(static_cast<int>(channel));
    }

    bool isPlaying(int handle) {
        const std::lock_guard guard(lock_);
        for (const Waiting& each : waiting_) {
            if (each.handle == handle) return true;
        }
        const int channel = channelOf(handle);
        return channel >= 0 && Mix_Playing(channel);
    }

    void playMusic(const std::string& path, bool loop) {
        const std::lock_guard guard(lock_);
        fadeOut();
        music_ = sound(path, true);
        ++musicOrder_;
        musicLoops_ = loop;
        musicWaits_ = music_->state != Sound::missing;
        if (music_->state == Sound::coming) hurry(music_);
        if (musicCanBegin()) wake_.notify_one();
    }

    void stopMusic() {
        const std::lock_guard guard(lock_);
        fadeOut();
        ++musicOrder_;
        music_ = nullptr;
        musicWaits_ = false;
    }

    bool musicPlaying() {
        const std::lock_guard guard(lock_);
        return musicWaits_ || (music_ && music_ == sounding_ && Mix_PlayingMusic());
    }

    void setVolumes(float music, float effects) {
        const std::lock_guard guard(lock_);
        musicVolume_ = music;
        effectVolume_ = effects;
        if (open_) Mix_Volume(-1, level(effectVolume_));
    }
    float musicVolume() const { return musicVolume_; }
    float effectVolume() const { return effectVolume_; }

    void pause(bool on) {
        const std::lock_guard guard(lock_);
        paused_ = on;
        if (!open_) return;
        on ? Mix_Pause(-1) : Mix_Resume(-1);
        on ? Mix_PauseMusic() : Mix_ResumeMusic();
    }

    void close() {
        {
            const std::lock_guard guard(lock_);
            if (!worker_.joinable()) return;
            ending_ = true;
            jobs_.clear();
            wake_.notify_one();
        }
        worker_.join();
        ending_ = false;
        waiting_.clear();
        music_ = nullptr;
        musicWaits_ = paused_ = false;
        if (open_) Mix_HaltChannel(-1);
        for (auto& [path, sound] : sounds_) free(*sound);
        sounds_.clear();
        channels_.clear();
        if (open_) Mix_CloseAudio();
        open_ = false;
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
    }

  private:
    struct Sound {
        enum State { coming, ready, missing };
        State state = coming;
        bool isMusic = false;
        std::string path, file;
        Mix_Chunk* chunk = nullptr;
        Mix_Music* music = nullptr;
        int newest = 0;       // an effect's handle
        double nextTurn = 0;  // when an effect may begin once more
        double left = 0;      // where a looping music goes on, in seconds
    };
    using SoundPtr = std::shared_ptr<Sound>;
    struct Waiting {
        int handle;
        SoundPtr sound;
        bool loop;
        double turn;  // when it may begin
    };

    struct Channel {
        int owner = 0;     // the handle that may stop it
        float fading = 0;  // seconds until it is silent
    };

    /// Found, or on its way.
    const SoundPtr& sound(const std::string& path, bool music) {
        SoundPtr& sound = sounds_[path];
        if (sound) return sound;
        sound = std::make_shared<Sound>();
        sound->isMusic = music;
        sound->path = path;
        sound->file = Files::find(path);
        if (sound->file.empty()) {
            sound->state = Sound::missing;
            logWarn("%s: no such sound", path.c_str());
            return sound;
        }
        jobs_.push_back(sound);
        if (!worker_.joinable()) {
            // Here and not on the worker, since SDL's other parts may be started at the same time.
            if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) {
                SDL_SetHintWithPriority(SDL_HINT_AUDIODRIVER, "dummy", SDL_HINT_OVERRIDE);
                SDL_InitSubSystem(SDL_INIT_AUDIO);
            }
            // SDL looks at the processor when it is first asked. Two threads that ask together may find it without any
            // abilities, for good, and then no sound can be decoded.
            SDL_HasSSE2();
            worker_ = std::thread([this] { work(); });
        }
        wake_.notify_one();
        return sound;
    }

    void hurry(const SoundPtr& sound) {
        const auto at = std::find(jobs_.begin(), jobs_.end(), sound);
        if (at != jobs_.end()) std::rotate(jobs_.begin(), at, at + 1);
    }

    void work() {
        const auto open = [] { return Mix_OpenAudio(44100, AUDIO_S16SYS, 2, 1024) == 0; };
        // Without a device the silent one keeps the same time.
        const bool opened = open() || (SDL_AudioInit("dummy") == 0 && open());
        std::unique_lock guard(lock_);
        if (opened) {
            open_ = true;
            channels_.resize(static_cast<size_t>(Mix_AllocateChannels(kChannels)));
            Mix_VolumeMusic(level(heardVolume_ = musicVolume_));
        } else {
            logWarn("no sound: %s", Mix_GetError());
        }
        for (;;) {
            wake_.wait(guard, [this] { return ending_ || !jobs_.empty() || musicCanBegin(); });
            if (ending_) break;
            if (musicCanBegin()) {
                beginMusic(guard);
                continue;
            }
            const SoundPtr sound = jobs_.front();
            jobs_.pop_front();
            guard.unlock();
            Mix_Chunk* chunk = opened && !sound->isMusic ? Mix_LoadWAV(sound->file.c_str()) : nullptr;
            Mix_Music* music = opened && sound->isMusic ? Mix_LoadMUS(sound->file.c_str()) : nullptr;
            if (opened && !chunk && !music) logWarn("%s: %s", sound->path.c_str(), Mix_GetError());
            guard.lock();
            sound->chunk = chunk;
            sound->music = music;
            sound->state = chunk || music ? Sound::ready : Sound::missing;
            const auto known = sounds_.find(sound->path);
            if (known == sounds_.end() || known->second != sound) {  // unloaded meanwhile
                free(*sound);
                continue;
            }
            if (!music && music_ == sound) musicWaits_ = false;
            beginEffects();
        }
        SDL_TLSCleanup();  // its last error messages
    }

    void beginEffects() {
        std::erase_if(waiting_, [this](const Waiting& each) {
            const bool begins = each.sound->state != Sound::coming && each.turn <= now_;
            if (begins) begin(each);
            return begins;
        });
    }

    void begin(const Waiting& wanted) {
        if (!wanted.sound->chunk) return;  // it is missing, or was loaded as music
        const int loops = wanted.loop ? -1 : 0;
        int channel = Mix_PlayChannel(-1, wanted.sound->chunk, loops);
        if (channel < 0 && wanted.loop) {  // a loop is heard whatever else sounds; one more star is not missed
            channels_.resize(static_cast<size_t>(Mix_AllocateChannels(static_cast<int>(channels_.size()) + 8)));
            channel = Mix_PlayChannel(-1, wanted.sound->chunk, loops);
        }
        if (channel < 0) return;
        Mix_Volume(channel, level(effectVolume_));
        channels_[static_cast<size_t>(channel)] = {wanted.handle};
        if (paused_) Mix_Pause(channel);
        if (wanted.loop) return;
        // Equal sounds that ring on together would soon be the loudest thing in the game.
        const int before = channelOf(std::exchange(wanted.sound->newest, wanted.handle));
        if (before >= 0) silence(before);
    }

    /// The mixer itself would wait for the end of a fade: for ever, when it is paused.
    bool musicCanBegin() const { return musicWaits_ && music_->state == Sound::ready && !Mix_PlayingMusic(); }

    /// Takes a while, too: nobody else waits for it.
    void beginMusic(std::unique_lock<std::mutex>& guard) {
        beginning_ = music_;
        const int order = musicOrder_;
        const int loops = musicLoops_ ? -1 : 1;
        const double from = musicLoops_ ? music_->left : 0;
        guard.unlock();
        const bool plays =
            beginning_->music && Mix_FadeInMusicPos(beginning_->music, loops, from > 0 ? kFade : 0, from) == 0;
        guard.lock();
        const SoundPtr sound = std::exchange(beginning_, nullptr);
        if (plays) sounding_ = sound;
        if (plays && paused_) Mix_PauseMusic();
        if (order == musicOrder_)
            musicWaits_ = false;
        else
            fadeOut();  // stopped meanwhile; the same piece may be wanted anew
        const auto known = sounds_.find(sound->path);
        if (known == sounds_.end() || known->second != sound) free(*sound);  // unloaded meanwhile
    }

    void fadeOut() {
        if (!sounding_ || !Mix_PlayingMusic()) return;
        sounding_->left = Mix_GetMusicPosition(sounding_->music);
        Mix_FadeOutMusic(kFade);
    }

    int channelOf(int handle) const {
        const auto owned = std::ranges::find(channels_, handle, &Channel::owner);
        return handle > 0 && owned != channels_.end() ? static_cast<int>(owned - channels_.begin()) : -1;
    }

    static int level(float volume) { return static_cast<int>(std::lround(volume * MIX_MAX_VOLUME)); }

    /// Cut off in the middle it would click. In the background it has ended when the player returns.
    void silence(int channel) {
        if (paused_) Mix_HaltChannel(channel);
        Channel& stopped = channels_[static_cast<size_t>(channel)];
        stopped.owner = 0;
        if (stopped.fading <= 0) stopped.fading = kRelease;
    }

    void free(Sound& sound) {
        if (sounding_.get() == &sound) {
            Mix_HaltMusic();  // or the mixer waits here for the end of a fade
            sounding_ = nullptr;
        }
        if (sound.chunk) Mix_FreeChunk(sound.chunk);  // also ends it where it plays
        if (sound.music) Mix_FreeMusic(sound.music);
        sound.chunk = nullptr;
        sound.music = nullptr;
    }

    static constexpr int kChannels = 64;
    static constexpr int kFade = 250;                           // of music, in milliseconds
    static constexpr float kRelease = 0.12f;                    // of an effect, in seconds
    static constexpr double kApart = 0.08, kLongestWait = 0.2;  // of equal effects, in seconds

    std::mutex lock_;
    std::condition_variable wake_;
    std::thread worker_;
    std::deque<SoundPtr> jobs_;
    std::map<std::string, SoundPtr> sounds_;
    double now_ = 0;                // the frames' time
    std::vector<Waiting> waiting_;  // effects that begin once they are decoded and it is their turn
    std::vector<Channel> channels_;
    SoundPtr music_, beginning_, sounding_;  // wanted, about to sound, last heard
    float musicVolume_ = 1, heardVolume_ = 1, effectVolume_ = 1;
    int lastHandle_ = 0, musicOrder_ = 0;
    bool open_ = false, ending_ = false, paused_ = false, musicLoops_ = false, musicWaits_ = false;
};

float between0And1(float volume) { return volume > 0 ? std::min(volume, 1.f) : 0; }

}  // namespace

void Audio::preloadMusic(const std::string& path) { Mixer::get().preload(path, true); }
void Audio::preloadEffect(const std::string& path) { Mixer::get().preload(path, false); }
void Audio::unloadEffect(const std::string& path) { Mixer::get().unload(path); }

void Audio::playMusic(const std::string& path, bool loop) { Mixer::get().playMusic(path, loop); }
void Audio::stopMusic() { Mixer::get().stopMusic(); }
bool Audio::musicPlaying() { return Mixer::get().musicPlaying(); }

int Audio::playEffect(const std::string& path, bool loop) { return Mixer::get().play(path, loop); }
void Audio::stopEffect(int handle) { Mixer::get().stop(handle); }
void Audio::stopAllEffects() { Mixer::get().stopAll(); }
bool Audio::effectPlaying(int handle) { return Mixer::get().isPlaying(handle); }

void Audio::setMusicVolume(float volume) { Mixer::get().setVolumes(between0And1(volume), Mixer::get().effectVolume()); }
float Audio::musicVolume() { return Mixer::get().musicVolume(); }
void Audio::setEffectVolume(float volume) { Mixer::get().setVolumes(Mixer::get().musicVolume(), between0And1(volume)); }
float Audio::effectVolume() { return Mixer::get().effectVolume(); }

void Audio::pauseAll() { Mixer::get().pause(true); }
void Audio::resumeAll() { Mixer::get().pause(false); }
void Audio::step(float seconds) { Mixer::get().step(seconds); }
void Audio::close() { Mixer::get().close(); }

}  // namespace eng
