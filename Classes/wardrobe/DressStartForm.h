#pragma once
// What the dress room does by itself when it opens: a chain of steps, each of which shows its window or passes on. The
// news of the season and the arena's reward lead on when they close; sign-in, rating and gift packs end the chain, and
// what else waits comes when they have gone. A window that does not open is passed over.
#include "ui/MainForm.h"

class DressStartForm : public MainForm {
  public:
    using MainForm::MainForm;

    // --- the steps, in their order; gift packs and waiting notices follow ---
    void showSD2021Info();  ///< Christmas, or the season pass
    void judgeShowJingJiChangReward();
    void showSign() override;
    void showWuXingHaoPingForm();  ///< the rating

    using Step = void (DressStartForm::*)();
    /// For the end of a popup: this step comes when its toasts have gone, and what the player opened meanwhile.
    void goOnLater(Step step) { later_ = step; }
    void showLvUpCon() override;

    // --- what the first step is in other seasons ---
    void showHuoDongInfo() { showSD2021Info(); }
    void showChunJie2021Info();  ///< Spring Festival, then its red packet (hongbao)
    void showHongBaoForm();
    void showWuYiAllInfo2021();    ///< May Day
    void showDuanWuAllInfo2021();  ///< Dragon Boat festival
    void showXRJAllInfo2021();     ///< summer festival
    void showShiYiAllInfo2021();   ///< National Day
    void showWS2021Info();         ///< Halloween
    void showGanEn2021Info();      ///< Thanksgiving

    // --- more to show, without a next step ---
    void showWanShengJieInfo();  ///< the capsule machine's rules, once a run
    void showShopLiBaoForm();    ///< one of the shop's packs, now and then
    void showUnlockMenuBtnGuide() { showSuitColectComplete(true); }

  private:
    /// One window of this kind a run, while its season lasts; then, or without it, the next step.
    void openInfo(bool season, WINDOW_ID window, Step next = &DressStartForm::judgeShowJingJiChangReward);
    void openAndGoOn(WINDOW_ID window, Step next);

    Step later_ = nullptr;
};
