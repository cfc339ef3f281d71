#pragma once
// The rules or the news of an event: one page, or several with buttons between them, whose last one closes it. A window
// of this kind is its layout, its name in ui/WindowId.h and a row in app/AllRules.h:
//
//     {W::ChunJie2021PinTuInfoForm,
//      {.layout = "huodong/chunjie2021/chunjiePinTuInfo.csb", .figures = {{"cards", Player::allPinTuPieces}}}},
//
// The layout stands on `blocks/rules`, or at least has "Btn_close". It writes no number itself: its texts name them in
// brackets, and the row's `figures` take them from where the game does. Pages are "Image_bg_1", "Image_bg_2" … with
// "Btn_next" and "Btn_front". Opened with the argument 1, a window that leads somewhere also shows its "Btn_go".
#include <vector>

#include "basics/Figures.h"
#include "data/Moment.h"
#include "player/SavedRecord.h"
#include "ui/PopupForm.h"

struct Rules {
    const char* layout;
    int ad = 0;                                ///< the interstitial that follows its end
    void (*go)() = nullptr;                    ///< opens what the rules are about
    Moment opened{};                           ///< counted
    std::pair<const char*, int> figures[5]{};  ///< the numbers that its texts name
    Figures (*chances)() = nullptr;            ///< more of them, which are worked out
    bool (*runs)() = nullptr;                  ///< what `go` opens; without it, for good
    int event = 0;                             ///< the one that they are about: "Text_lastDay" says when it ends

    Figures allFigures() const;
};

class RulesForm : public PopupForm {
  public:
    static constexpr Place PLACE{Place::upper, 100};  // over whatever has the "i" that opens it
    RulesForm(WINDOW_ID id, const Rules& rules, bool withGo) : PopupForm(id, rules.ad), rules_(rules), withGo_(withGo) {
        setName(windowName(id));  // they are one class; scripts and the log tell them apart by it
    }
    bool init() override;
    void refreshData() override;  ///< its season may have ended at midnight
    /// They come up by themselves the first time; the saved key remembers it, or a number of the event's record.
    static void showOnce(const char* savedFlag, WINDOW_ID rules);
    static void showOnce(SavedRecord::Number& shown, WINDOW_ID rules);

  private:
    void showPage(int page);

    const Rules& rules_;
    bool withGo_;
    std::vector<eng::Node*> pages_;
    int page_ = 1;
};

/// The row of this window, in app/AllRules.h: the rules tell numbers of all rooms.
const Rules& rulesOf(WINDOW_ID id);

/// The class of each such window: `UIFactory::open(WINDOW_ID::WuYi_XHXLInfo_2021Form)`.
template <WINDOW_ID id>
class RulesWindow : public RulesForm {
  public:
    static constexpr WINDOW_ID ID = id;
    explicit RulesWindow(bool withGo = false) : RulesForm(id, rulesOf(id), withGo) {}
};
