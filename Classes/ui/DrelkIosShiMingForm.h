#pragma once
// The channel's real-name check (shiming): takes the player's name and identity number, waits for the service, and says
// how it ended. Only a passed check leads into the game, the back key does not. Of what the player enters only the
// birth date is kept.
#include <string>
#include <string_view>

#include "ui/Form.h"

class DrelkIosShiMingForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::DrelkIosShiMingForm;
    enum Show : int { enter = 1, passed = 2, refused = 3, timeOver = 4, payLimit = 5 };
    explicit DrelkIosShiMingForm(int show) : Form(ID), show_(show) {}
    /// Before the game is played: asks there who the player is, unless that is known.
    static void showShiMingRenZheng_drelk1(eng::Node* parent);
    bool init() override;
    bool onKeyBackPressedCall() override { return true; }

    void setShowType(int show);
    void closeDrelkIosShiMingForm() { close(); }

  private:
    struct Entry {
        eng::TextField* field = nullptr;
        eng::Node* error = nullptr;
    };
    Entry entry(std::string_view ground, std::string_view error);
    void refreshShowType();
    void submit();
    void wait(bool on);
    void onResult(bool ok);
    void startAgain();
    void play();

    int show_;
    Entry name_, number_;
};
