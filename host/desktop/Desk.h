#pragma once
// What the host does for somebody who plays at a desk: the store is a practice store that charges nothing, photos and
// pictures go into the pictures folder, pages open in the browser, and leaving the game ends the program.
#include <string>

class StandInHost;

class Desk {
  public:
    static void furnish(StandInHost& host);
    /// What the player sees now, into the pictures folder.
    static void takePicture();

  private:
    static std::string newPicture(const char* kind);
};
