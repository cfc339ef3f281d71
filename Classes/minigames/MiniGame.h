#pragma once
// Opens the mini-games.

namespace eng {
class Scene;
}

class MiniGame {
  public:
    /// The loading scene, to be pushed over the running one. `fromOutside`: a new visit begins.
    static eng::Scene* loadMiniGame(bool fromOutside);
};
