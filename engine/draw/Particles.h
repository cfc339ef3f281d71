#pragma once
// A cloud of small pictures: snow, light, sparks. "NAME.plist" is read from "NAME.plist.json" (see PARTICLES.md). It
// starts when it is added and draws its chances from numbers of its own.
#include <string>

#include "draw/Sprite.h"

namespace eng {

class Particles : public Node {
  public:
    static Particles* create(const std::string& plist);
    void restart();
    void setRemoveWhenDone(bool on);
    bool alive() const;
    void onEnter() override;
    void draw(Renderer& renderer) override;

  protected:
    Particles();
    ~Particles() override;
    template <class T, class... A>
    friend T* make(A&&...);
    using Node::init;
    bool init(const std::string& plist);

  private:
    struct State;
    std::unique_ptr<State> state_;
};

}  // namespace eng
