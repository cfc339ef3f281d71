// The program that one plays: a window, or a script, around the game's library.
#include "app/GameApp.h"
#include "desktop/Game.h"

int main(int count, char** words) {
    return runDesktop(count, words, [] { startVellumtide(nullptr); });
}
