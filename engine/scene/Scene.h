#pragma once
// The root of what is shown. The director runs one scene and keeps those that were covered.
#include "scene/Node.h"

namespace eng {

class Scene : public Node {
  public:
    static Scene* create() { return make<Scene>(); }
    bool init() override;  ///< as large as the window
};

}  // namespace eng
