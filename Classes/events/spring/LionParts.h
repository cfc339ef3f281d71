#pragma once
// The parts of the dancing lion that the player holds: 1 head (tou), 2 body (shen), 3 tail (wei).

class LionParts {
  public:
    static int held(int part);
    static void add(int part, int count);  ///< saved at once; takes some when negative
    /// The player gets one, and a popup says so.
    static void win(int part);
};
