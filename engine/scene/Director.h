#pragma once
// Runs the frames, in the one order that the whole game counts on:
//   1 time, 2 scene change, 3 jobs from the host, 4 touches and keys, 5 actions, 6 schedules, 7 release pool, 8
//   drawing.
// A scene change that is asked for in one frame happens in the next; until then touches and keys are dropped.
#include <functional>
#include <string>

#include "base/Geometry.h"
#include "event/Touch.h"

namespace eng {

class Node;
class Scene;

class Director {
  public:
    // --- scenes ---
    static void replace(Scene* scene);  ///< also starts the first one; of two in a frame the last one wins
    static void push(Scene* scene);     ///< covers the running one, which stands still
    static void pop();                  ///< back to the covered one; twice in a frame is once
    static Scene* running();            ///< or null
    static bool changing();             ///< a change waits for the next frame

    // --- sizes ---
    /// The device's size until the design size is set, then the design size.
    static Size windowSize();
    static Size deviceSize();              ///< in pixels
    static void setDesignSize(Size size);  ///< stretched over the whole screen, each axis by itself
    static void setDeviceSize(Size size);  ///< the host window's

    // --- frames ---
    static void setInterval(float seconds);
    static float interval();
    /// One frame of `dt` seconds. The first one after launch, and after `stop` and `start`, counts as 1/60 s.
    static void frame(float dt);
    static void stop();  ///< to the background: no frames until `start`
    static void start();
    static bool stopped();
    static long frameCount();
    static double time();  ///< the seconds of all frames so far
    /// Step 8 of the frame. Hosts that show a window set it; without it nothing is drawn unless somebody looks.
    static void setDrawing(std::function<void()> draw);
    /// Runs once at the end of this frame, after the drawing: pictures that wait to be saved.
    static void afterDrawing(std::function<void()> job);
    /// Drops every scene and object, in order: for the end of the program and between tests.
    static void end();

    // --- what the player does; points in design units ---
    static void touch(int finger, TouchPhase phase, Vec2 at);
    static void key(Key key, bool pressed);
    static void type(const std::string& text);  ///< into the open text field; "\b" deletes
    /// Who gets the typed letters: a text field sets this when it opens and clears it when it closes.
    static void setTyping(std::function<void(const std::string&)> into);

  private:
    static void changeScene();
};

}  // namespace eng
