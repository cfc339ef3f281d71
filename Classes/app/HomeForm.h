#pragma once
// The title screen: cover, the edition's logo, the great start button and a few small entries. It also makes the
// profile ready for a new player. Start leads through the loading screen into the game.
#include "ui/Form.h"

namespace eng {
class Skeleton;
}

class HomeForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::HomeForm;
    HomeForm() : Form(ID) {}
    bool init() override;
    /// Has its large pictures drawn while another screen is up.
    static void drawAhead();

  protected:
    ~HomeForm() override;

  private:
    // --- what one sees ---
    void placeNodes();
    void showNoticeLine();
    void showCover();
    void showEntries();
    void showPrivacyTexts();
    void showIconAd();
    void offerPrivacyNotice();
    static void beginServices();

    // --- the profile ---
    void resetHuoDongData();  ///< the Spring Festival's sign-in (huodong: event), once
    void giveStarterSeeds();
    void prepareGuide();
    void judgeNewcomerTasks();
    void judgeContinueOpen();  ///< days opened in a row

    // --- start ---
    void onTouchBeginListener(eng::Vec2 at);
    void onStartAnimEnd();
    void enterGame();

    eng::Skeleton* startAnim = nullptr;
    eng::Button* iconButton = nullptr;
    bool startPressed = false;
    bool offlineStartSeen = false;  ///< a start was refused for lack of network
};
