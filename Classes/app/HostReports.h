#pragma once
// What the host reports by itself: its 14 calls into the game. They may come on any thread; here they reach the game's
// own and go to whom they concern, a short moment later, so that a window that has just asked for something is ready.
#include <string>

class HostReports {
  public:
    /// Once, before the first scene. Without a file for the `Receipts` they last as long as this life.
    static void listen(const std::string& receipts = "");
    /// What the host asks of the game, on any thread. Until the first life knows its tables the answer is yes: what was
    /// taken for sold once can still be used up later.
    static bool isSoldOnce(const std::string& product);
};
