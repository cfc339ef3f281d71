#pragma once
// A main form that is played in: the garden or the dress room. Here stands the one list of what comes up by itself, in
// its order, for both rooms. Whenever nothing lies above the room, the first thing that waits comes up; whoever closes
// a window, raises a level or leads to the other room need not think of it.
//
// First comes what a visit brings: the season's news, the arena's reward, the jigsaw that she has pieces for, and then
// one of sign-in, rating and gift pack. A visit begins in the dress room; what wasn't seen there comes in the garden,
// which itself brings a gift pack at most. A midnight in the dress room brings the new day's sign-in there. Then comes
// what the profile keeps until it was told.
#include <functional>

#include "ui/MainForm.h"

enum class EGameFormId : int;

class RoomForm : public MainForm {
  public:
    explicit RoomForm(WINDOW_ID id);

    // --- what a visit brings; each tells whether its window came up ---
    bool showSD2021Info();  ///< Christmas, or the season pass
    bool judgeShowJingJiChangReward();
    bool showPinTu();  ///< the Spring Festival's jigsaw: nothing else leads there
    bool showSign();
    bool showWuXingHaoPingForm();  ///< the rating
    bool showNewAddLiBao();        ///< the gift pack that is due after so many openings

    // --- what waits until it was told: one popup at a time ---
    bool showGiftBoxes();   ///< a mini-game was won
    bool showKeyBoxForm();  ///< its three keys are together
    bool showLvUpCon();
    bool showPlantBianYi();  ///< a plant changed
    bool showSuitColectComplete();
    bool showSeedShengWangUp();
    bool showWholePinTu();  ///< all that the jigsaw lacked was bought, or came with a code

    // --- the news of other seasons ---
    bool showHuoDongInfo() { return showSD2021Info(); }
    bool showChunJie2021Info();  ///< Spring Festival, then its red packet (hongbao)
    bool showHongBaoForm();
    bool showWuYiAllInfo2021();    ///< May Day
    bool showDuanWuAllInfo2021();  ///< Dragon Boat festival
    bool showXRJAllInfo2021();     ///< summer festival
    bool showShiYiAllInfo2021();   ///< National Day
    bool showWS2021Info();         ///< Halloween
    bool showGanEn2021Info();      ///< Thanksgiving

    // --- more to show, for nobody just now ---
    bool showWanShengJieInfo();  ///< the capsule machine's rules, once a run
    bool showShopLiBaoForm();    ///< one of the shop's packs, now and then

    void refreshData() override { mayBeNewDay_ = true; }
    /// A visit begins, with all that it brings.
    void greet();
    /// Leads to the garden or the dress room, or stays there. `then` runs in it before anything else comes up.
    static void go(EGameFormId room, std::function<void()> then);

  protected:
    /// Once at each opening: it decides whether an offer is due.
    void countVisit();
    bool offerDue() const { return newcomerOffer_ || packOffer_; }
    /// Of what a visit brings, only a gift pack.
    void greetWithOffer();

  private:
    bool isFree() const;
    bool showNext();
    bool showNewDay();
    bool showPackOffer();
    /// One window of this kind a run, while its season lasts.
    static Form* openInfo(bool season, WINDOW_ID window);

    bool newcomerOffer_ = false, packOffer_ = false;
    bool mayBeNewDay_ = false;  // while the room was open; goods may have come as well
    std::function<void()> arrived_;
};
