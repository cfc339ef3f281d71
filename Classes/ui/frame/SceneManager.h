#pragma once
// Decides which screen the player sees: the load, home or game scene, and in the game scene one main form (loading
// form, garden or dress room). To go from one main form to another, or home, call `switchTo`: the way always leads
// through the loading form. To change the scene, write `nextSceneId` and ask for the load scene.
#include <functional>

#include "basics/Singleton.h"

namespace eng {
class Scene;
}
class TimeManager;

enum class ESceneID : int { none = 0, load = 1, home = 2, game = 3 };
enum class EGameFormId : int { none = 0, loading = 1, garden = 2, dressRoom = 3, home = 4 };

class SceneManager : public tov::Singleton<SceneManager> {
  public:
    void onStartGame();  ///< the first scene of this edition
    void onStatusChanged(ESceneID id);
    void onGameGoToGameForm(EGameFormId id);  ///< at once: for the loading form, which `switchTo` brings up
    void switchTo(EGameFormId next);
    bool inGameScene() const;

    // --- the app leaves the screen and comes back ---
    void onGamePauseCall();
    void onGameResumeCall();

    TimeManager* getTimeManager() const;  ///< the game's clock; null outside the game scene
    void playSceneMusic();                ///< after something with music of its own
    void removeUnusedTextures();
    void sceneGone(eng::Scene* scene);  ///< only for scenes that die

    ESceneID curSceneId = ESceneID::none;
    ESceneID nextSceneId = ESceneID::none;  ///< what the load scene opens when it is done
    EGameFormId curGameFormId = EGameFormId::none;
    EGameFormId nextGameFormId = EGameFormId::none;  ///< what the loading form opens when it is done
    std::function<void()> onArrival;                 ///< what the next room begins with, see `RoomForm::go`
    eng::Scene* curScene = nullptr;
    bool gamePaused = false;
    bool backKeyLocked = false;   ///< for a moment after each press, so that one press closes one window
    bool backKeyBlocked = false;  ///< while the game waits for an ad or the store (`Awaited`)

  private:
    eng::Scene* makeGameScene();
};
