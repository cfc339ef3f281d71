#pragma once
// What the mini-games ask of the scenes that they interrupt: sound, ads and the pause between two of them.
// `MiniGameVisit` fills these hooks at start-up, and hears of the result through the callback. An empty hook does
// nothing and answers false. It also keeps what all of them share: the list of games, their sounds, and a few small
// helps.
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "draw/Texture.h"
#include "ui/Widget.h"

namespace eng {
class Action;
}

/// The mini-games' sounds, "res/Minigames/Sound/".
enum EFFECT_MUSIC {
    EFFECT_CATMIAOMIAO,
    EFFECT_COIN1,
    EFFECT_COIN2,
    EFFECT_DECREASETIME,
    EFFECT_INCREASETIME,
    EFFECT_ESCAPE,
    EFFECT_HIT1,
    EFFECT_HIT2,
    EFFECT_HIT3,
    EFFECT_HIT4,
    EFFECT_HITMOUSE,
    EFFECT_ROPE,
    EFFECT_BUTTON,
    EFFECT_321,
    EFFECT_GO,
    EFFECT_DAMAGE,
    EFFECT_JUNK,
    EFFECT_CATBG,
    EFFECT_FISHBG,
    EFFECT_MOUSEBG,
    EFFECT_GAMEWIN,
    EFFECT_GAMEOVER
};

/// What the list and the start screen show of a game. Pictures are named below the mini-games' folder.
struct MiniGameData {
    const char* name;
    const char* listPicture;
    const char* namePicture;  ///< in the player's language: `MiniGTools::wordPicture`
    const char* previewPicture;
    int target;  ///< the score that wins
};
/// By game index: 0 hit the mouse, 1 find the cat, 2 fishing.
extern const std::vector<MiniGameData> miniGameDatas;

class MiniGTools {
  public:
    static MiniGTools& getInstance();

    // --- the way back ---
    /// 1: a game was left with its target reached; 0: without; 2: none was played. Called once for each visit.
    void SetResultCallback(std::function<void(int result)> call);
    /// The only way back: tells the result and uncovers the scene below. A visit ends once, whoever asks how often.
    void returnGameMainScene(int result);

    // --- hooks, and how the mini-games call them ---
    using Hook = std::function<void()>;
    using Question = std::function<bool()>;
    Question isSoundEnabledHook;
    // Ads: native ones in a place on the screen, interstitials ("pop").
    Question isNativeAdLoadedHook, isRejectPopAndNativeHook, isShowRandomPopAvailableHook;
    std::function<void(eng::Rect place, int)> showNativeAdHook;
    Hook hideNativeAdHook, showNormalPopAdHook;
    Hook wonHook;  ///< a game has reached its target and ends: its reward is the player's before she reads so

    bool isSoundEnabled() const { return ask(isSoundEnabledHook); }
    bool isNativeAdLoaded() const { return ask(isNativeAdLoadedHook); }
    bool isRejectPopAndNative() const { return ask(isRejectPopAndNativeHook); }
    bool isShowRandomPopAvailable() const { return ask(isShowRandomPopAvailableHook); }
    void showNativeAd(const eng::Node* over, int kind) const;  ///< where that node stands
    void hideNativeAd() const { run(hideNativeAdHook); }
    void showNormalPopAd() const { run(showNormalPopAdHook); }
    void win() const { run(wonHook); }

    // --- sounds; none while the player has effects switched off ---
    /// A handle, 0 when nothing plays.
    int playEffect(EFFECT_MUSIC id, bool loop = false) const;
    void playBgMusic(EFFECT_MUSIC id, bool loop) const;
    void stopEffect(int handle) const;
    void stopBgMusic() const;
    void stopAllSound() const;
    void preloadEffect(EFFECT_MUSIC id) const;
    void preloadAllEffect() const;

    // --- small helps ---
    /// The place of a picture, layout or sheet of the mini-games.
    static std::string path(const std::string& file);
    /// The same for a picture with words in it, in the player's language.
    static std::string wordPicture(const std::string& file);
    static std::string intToTime(int seconds);  ///< 125 gives "2:05"
    /// A frame animation from the loaded frames "PREFIX01.png" and on, fewer than `count`; false when there is none.
    bool addAnimation(const std::string& prefix, const std::string& name, int count);
    eng::Action* animation(const std::string& name) const;  ///< once through, or null

  private:
    static void run(const Hook& hook) {
        if (hook) hook();
    }
    static bool ask(const Question& question) { return question && question(); }

    std::function<void(int result)> resultCallback;
    bool returned_ = false;
    std::map<std::string, std::vector<eng::Hold<eng::SpriteFrame>>> animations_;
};
