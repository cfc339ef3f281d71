#pragma once
// The gift box that comes by in the garden, again and again until it is taken, and then after fifty seconds. For a
// video it holds gems; every third one, and each while no video is ready, is to be won in a mini-game. It belongs to
// the HUD and lives in a corner of it.
#include "ui/Widgets.h"

class ControlMenuForm;

class GiftBox {
  public:
    GiftBox(ControlMenuForm* hud, eng::Panel* panel);
    /// Shows the box if it is time for it, and comes again later. Outside the garden that is the end of it.
    void pass();

  private:
    void appear();
    void hide();
    void offer();
    void taken();  ///< the next one comes when it is time
    void play();
    void watch();
    static void pay(eng::Vec2 from);

    ControlMenuForm* hud_;
    eng::Panel* panel_;
    bool game_ = false;  // it offers a mini-game
};
