#pragma once
// The graphics card: it takes what was recorded, with the few programs that paint it.
#include "draw/Recording.h"

namespace eng {

class Card {
  public:
    void submit(const Recording& now);
    /// Compiling takes a while: each of the first frames makes one program, before a window needs it.
    void compileNext();

  private:
    struct Program {
        unsigned id = 0;
        int view = -1, threshold = -1;
    };
    const Program& program(Recording::Pass pass);

    Program programs_[Recording::kPasses];
    unsigned points_ = 0, corners_ = 0;  // buffers
};

}  // namespace eng
