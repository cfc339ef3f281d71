#pragma once
// What a called flower turned into: after the summoning a garment (new, or owned and sold at once), a thing for one of
// the events, or nothing. Everything is given when the window opens, whichever way the player leaves it. `SeedCall`
// opens it.
#include <functional>

#include "ui/Form.h"

struct DressData;

class PlantCallDressForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PlantCallDressForm;
    static constexpr Place PLACE{Place::upper, 0};
    /// Results below the garments' ids. The lion has three parts, 3001 to 3003.
    enum Result { failed = 0, leaves = 1000, chocolate = 2000, lionPart = 3001, pumpkin = 4000 };
    static constexpr int leavesOfAPlant = 2;
    PlantCallDressForm(int result, bool offerRetry) : Form(ID), result_(result), offerRetry_(offerRetry) {}
    bool init() override;
    /// Leaves, once the result was seen. The guide leads on with its own button.
    bool onKeyBackPressedCall() override;

    /// Plays a video and calls once more.
    void setVideoCall(std::function<void()> call) { videoCall_ = std::move(call); }

  private:
    void showPart(const char* name) { (buttons_ = node(name))->setVisible(true); }
    void bindButtons();
    void showDress();
    void showPrize();
    void showFailure();
    void summon();
    void give(const DressData& dress);
    void giveLionPart();

    bool leadsOn() const;  ///< there is a window where the prize is used
    void leave();
    void onGo();
    void callAgain();

    int result_;
    bool offerRetry_;
    const DressData* dress_ = nullptr;
    bool sold_ = false;  // the player had it already
    eng::Node* buttons_ = nullptr;
    std::function<void()> videoCall_;
};
