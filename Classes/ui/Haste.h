#pragma once
// A child presses twice when she wants something gone, or when nothing seems to happen; and while she taps one thing
// after the other, her finger is on its way before she sees what has come there. Such a press finds what she didn't
// mean. Here is all that guards her from it, but for two guards of the engine: a pressed button rests for a moment
// (`Widget::lock`), and a finger that is down when its window goes or is covered holds nothing any more
// (`Touches::hidden`).
namespace eng {
class Node;
struct Vec2;
}  // namespace eng

class Haste {
  public:
    /// Keys within 0.2 s are one press, whoever hears them: false for all but the first.
    static bool keyCounts();
    /// Something has closed, or answered the back key. For half a second nobody leaves the screen below it, and a tap
    /// at the place of the one that did it does nothing.
    static void hasClosed();
    static bool mayLeave();
    /// Something else stands on the screen now. Every window says so when it comes, whoever opened it, and one that
    /// changes without her: a sale was renewed, a day began, a countdown ended. Fingers that are down let go, and for
    /// half a second each new one was on its way to what was there before. By then a window has sprung up. Who was
    /// tapping quickly goes on for a while: those taps don't count, either, until they pause.
    static void hasChanged();
    /// Her own tap turned to this page. What was hidden a moment ago rests for half a second: nobody has aimed at it.
    /// All else can be pressed at once, so that tabs turn as quickly as she taps. `after`: it isn't seen before.
    static void hasTurnedTo(eng::Node* page, float after = 0);
    /// The same for what this part still covers: a drawer that folds, a card that slides away.
    static void uncovers(eng::Node* part);
    /// Whether a finger that comes down here now presses nothing.
    static bool isTooSoon(eng::Vec2 at);
};
