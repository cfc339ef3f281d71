#pragma once
// Decides which screen the player sees: the load, home or game scene, and in the game scene one main form (loading
// form, garden or dress room). Every change between garden and dress room, and the way home, passes through the loading
// form: write `nextGameFormId`, then ask for the loading form. Also passes on effects that belong to whatever is up.
#include <string>

#include "base/Geometry.h"
#include "base/Ref.h"
#include "basics/Singleton.h"

namespace eng {
class Node;
class Scene;
}  // namespace eng
class TimeController;
class TimeManager;

enum class ESceneID : int { none = 0, load = 1, home = 2, game = 3 };
enum class EGameFormId : int { none = 0, loading = 1, garden = 2, dressRoom = 3, home = 4 };

class SceneManager : public tov::Singleton<SceneManager> {
  public:
    void onGameInit();   ///< start-up: resources, first scene, mini-game hooks
    void onStartGame();  ///< the first scene of this edition
    void onStatusChanged(ESceneID id);
    void onGameGoToGameForm(EGameFormId id);
    /// The usual way to another main form or home: through the loading form.
    void switchTo(EGameFormId next);
    bool inGameScene() const;

    // --- the app leaves the screen and comes back ---
    void onGamePauseCall();
    void onGameResumeCall();

    // --- the game's clock; outside the game scene these do nothing or answer 0 ---
    TimeManager* getTimeManager() const;
    void addTimeControl(TimeController* controller);
    void removeTimeControl(TimeController* controller);
    int getTimeOnLineTime() const;
    void setBoxTimeUpdateNum(int value);
    int getBoxTimeUpdateNum() const;

    // --- effects; without the window that shows them nothing happens ---
    void showTipMoveUp(const std::string& text);
    void showShiYi2021Tip();
    void showSD2021MoveUpTip();
    /// Coins (jinbi) or gems (zuanshi) fly from there, or out of the HUD, to their counter. `Tell::money` says it too.
    void showAddJbAnim(int amount, eng::Vec2 from = {-10000, -10000});
    void showAddZuanShiAnim(int amount, eng::Vec2 from = {-10000, -10000});
    void judgeShouldShowBianYi();
    void showColItemInfoPage(int kind, int id);
    void addRewardBgAnim(eng::Node* parent);
    void addTitleBgAnim(eng::Node* parent, int type);  ///< 1 settings, 2 congratulations, 3 shop
    void showBoxSelectForm(int kind);

    // --- mini-games ---
    void gotoMinigame();
    void onMinigameResult(int result);  ///< 1 wins a gift box, at home 50 coins

    void removeUnusedTextures();
    void sceneGone(eng::Scene* scene);  ///< only for scenes that die

    ESceneID curSceneId = ESceneID::none;
    ESceneID nextSceneId = ESceneID::none;  ///< what the load scene opens when it is done
    EGameFormId curGameFormId = EGameFormId::none;
    EGameFormId nextGameFormId = EGameFormId::none;  ///< what the loading form opens when it is done
    bool backKeyLocked = false;
    eng::Scene* curScene = nullptr;
    bool gamePaused = false;
    bool backKeyBlocked = false;

  private:
    eng::Scene* makeGameScene();
    void playSceneMusic();
    void installMinigameHooks();
};
