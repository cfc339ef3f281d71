#pragma once
// Opens every screen and window again and again, each time without one of the nodes that its layouts name, and taps
// around in it. Nothing may crash: code asks for a node through `Node::need`, or lives without it.
#include <string>
#include <vector>

class Game;

class DamagedLayouts {
  public:
    explicit DamagedLayouts(Game& game);
    int count() const { return static_cast<int>(damages_.size()); }
    std::string describe(int number) const;
    void play(int number);

  private:
    struct Damage {
        std::string layout, node;
        std::string visit;  // the first one that loads the layout
    };

    Game& game_;
    std::vector<Damage> damages_;
};
