#pragma once
// The application object: builds the view, the profile and the first screen, and tells the scenes when the app leaves
// the screen and comes back.
#include "host/Application.h"

class GameApp : public eng::Application {
  public:
    static void openView();  ///< where the host makes none
    void wantContext() override;
    bool launch() override;
    void background() override;
    void foreground() override;
    void uncovered() override;
    void resized() override;
    void savedAnew() override;
    std::vector<OpenWindow> openWindows() const override;
    bool openWindow(const std::string& name, const std::vector<int>& arguments) override;

  private:
    bool sentAway_ = false;  // the game itself has begun this absence
};

/// The start hook: makes the application. The platform calls it once after it loaded the library, and hands over its
/// native environment. `GameLife` then plays; the settings in `Edition` hold from its beginning on.
extern "C" void startVellumtide(void* environment);
