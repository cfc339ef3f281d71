#pragma once
// Level-ups, fame and finished suits come up one after the other when the screen is free. While rewards are being
// granted they are held back and run once after it:
//
//     Announcer::Hold hold;  // until the end of the block
//     for (auto& reward : rewards) grant(reward);

class Announcer {
  public:
    struct Hold {
        Hold();
        ~Hold();
        Hold(const Hold&) = delete;
        Hold& operator=(const Hold&) = delete;
    };
    /// Something new is due, or a popup has gone: shows the next notice if the screen is free.
    static void next();
    static bool held();
};
