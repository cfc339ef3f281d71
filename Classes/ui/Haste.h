#pragma once
// A child presses twice when she wants something gone, or when nothing seems to happen. The second press finds what the
// first one brought, which isn't what she meant. Here is all that guards her from it, but for two guards of the engine:
// a pressed button rests for a moment (`Widget::lock`), and a finger that is down when its window goes or is covered
// holds nothing any more (`Touches::hidden`). What comes or changes without her: `Form::changedByItself`.
namespace eng {
struct Vec2;
}

class Haste {
  public:
    static constexpr double kAimed = 0.5;  ///< a finger that comes down sooner was on its way to what was there before

    /// Keys within 0.2 s are one press, whoever hears them: false for all but the first.
    static bool keyCounts();
    /// Something has closed, or answered the back key. For half a second nobody leaves the screen below it.
    static void hasClosed();
    static bool mayLeave();
    /// A window has come or gone. For half a second a tap at the place of the one that did it does nothing. False: no
    /// tap did.
    static bool hasChanged();
    static bool isSecondTap(eng::Vec2 at);
};
