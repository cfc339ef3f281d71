#pragma once
// How windows write a flower's fame (shengwang): "Famous", white on a plate in its level's colour.
namespace eng {
class Text;
}

class FameText {
  public:
    static void show(eng::Text* text, int level);     ///< 1 to 4
    static void outline(eng::Text* text, int level);  ///< for a number that stands beside it
};
