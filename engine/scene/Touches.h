#pragma once
// Brings each finger to the nodes under it. The main loop feeds it, widgets and scroll views answer through a few
// virtual functions of `Node`:
//
//   takesTouch     is this node to have a finger that goes down here? (Widget: enabled, touch enabled, and hit)
//   swallowsTouch  then nothing below it gets the finger
//   missedBy       how far from its middle the finger went down: 1 at its edge, or where a thumb feels that, since
//                  nothing is felt smaller than a thumb; beyond it, and for what does nothing, `notMeant`. Who is
//                  on a button's words means the button, also where its name stands below it
//   isAimedAt      it does something, and isn't so large that one rather sweeps over it
//   onTouchEvent   began, moved, then ended or cancelled
//   onTouchLost    taken out of the scene under the finger, or spoiled: look as if let go, call nobody
//   clips          nothing below this node is seen here (clipping panels, scroll views)
//   clipsTouch     nor touched; what is seen may rest, too (windows that have just changed, lists that glide)
//   onDrag         for scroll views, see below
//
// Who takes a finger. When it goes down, all nodes are asked, what is drawn last first; hidden branches and clipped
// ones are left out. Each taker gets `began` at once, and the first one that swallows ends the round. All later phases
// go to the same takers, topmost first, wherever the finger is and whatever opens above it. A second finger on a widget
// that follows one already is swallowed and ignored; free listeners are asked for each finger.
//
// A finger that goes down beside something small may mean it: the nearest that is drawn above whatever it did hit, if
// it missed that by more. But whoever hits what one aims at (`isAimedAt`) means it, or something that lies wholly on
// it: no neighbour reaches into a picture that can be dragged, nor into a button, also while that rests or is switched
// off. Between two things one means neither, and nobody means what a list has scrolled out of sight.
//
// How a touch ends. Lifted on the widget it is `ended`, else `cancelled`. "On the widget" counts where it is now and
// where it was when the finger went down, so that a tap on the edge of a shrinking button still fires. A widget that
// was hidden, disabled or locked in between (`spoil`) still gets its moves, but the lift comes as `cancelled`.
//
// Scroll views. One above a taker in the tree, or a taker itself, is told of the whole touch through `onDrag`, besides
// any `onTouchEvent` of its own:
//   began      a finger went down on it or on something inside: stop gliding. True: it follows this finger. False (its
//              touch is off, there is nothing to scroll, it follows another finger): it hears no more of this one.
//   moved      false until the finger went `dragStart` points along its axis from `touch.start`; true from then on,
//              and it scrolls along. At the first true all takers inside it that swallow (buttons) get
//              cancelled, takers that do not swallow keep their whole touch, and other scroll views get cancelled. The
//              innermost one is asked first.
//   ended, cancelled   let go; glide on after `ended`, settle after `cancelled`.
// A widget that switches its swallowing on in mid-touch (`swallow`) takes the finger from all below it: they get
// cancelled, and the scroll views too, so that a cell can be dragged out of its list.
//
// A widget that runs handlers keeps a copy of the function while it runs, since the handler may set another one. Nodes
// need no such care: whatever leaves the tree lives until the end of the frame.
#include <memory>
#include <vector>

#include "event/Touch.h"

namespace eng {

class Node;

class Touches {
  public:
    /// The way in points after which a drag begins.
    static constexpr float dragStart = 10;

    // --- for widgets ---
    /// Its swallowing was switched on. Does nothing unless a finger is on it.
    static void swallow(Node* widget);
    /// It was disabled or its touch was switched off; harmless when no finger is on it.
    static void spoil(Node* widget);
    /// A finger is on it, and it will hear of the lift.
    static bool follows(const Node* widget);
    /// It was covered, hidden or disabled since a finger went down on it.
    static bool spoiled(const Node* widget);
    /// Where a finger went down last, and when in `Director::time`.
    struct Down {
        Vec2 at;
        double time;
        double rowBegan = time;  ///< of the quick taps, one after the other, to which it belongs
    };
    static constexpr double quick = 0.4;  ///< sooner after the last one nobody aims anew
    static const Down& lastDown();

    // --- for scripts and tests ---
    static std::vector<Node*> under(Vec2 at);      ///< all who are asked when a finger goes down here, in their order
    static std::vector<Node*> takers(int finger);  ///< who follow it, topmost first

    // --- for the tree and the main loop ---
    static void hidden(Node* branch);  ///< spoils everybody in it
    static void left(Node* branch);    ///< it was taken out of the scene
    static void handle(int finger, TouchPhase phase, Vec2 at);
    static void cancelAll();  ///< the scene is covered, or the game goes to the background
    static void loseAll();    ///< the scene dies
    static bool any();

  private:
    struct Taker;
    struct Finger;
    static std::vector<std::shared_ptr<Finger>>& fingers();
    static std::shared_ptr<Finger> find(int number);
    static void collect(Node* node, Vec2 at, std::vector<Node*>& found);
    static void keepMeant(std::vector<Node*>& found, Vec2 at);
    static void begin(int number, Vec2 at);
    static void findScrollers(Finger& finger);
    static void move(Finger& finger, Vec2 at);
    static void end(const std::shared_ptr<Finger>& finger, bool lifted);
    static void tell(Finger& finger, size_t taker, TouchPhase phase);
    static void spoil(Taker& taker);
    static void keepScroller(Finger& finger, Node* scroller);
    static bool isOn(const Taker& taker, const Touch& touch);
};

}  // namespace eng
