#pragma once
// The box that tells or asks the player something, above everything else on the garden or the dress room. `Tell` has a
// call for each usual case.
#include "ui/Form.h"

enum class EUITipType : int { ok = 1, yesNo = 2, miniOkNo = 3, video = 4 };

class TipForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipForm;
    static constexpr Place PLACE{Place::upper, 600};
    /// Also while another one is open: boxes lie above each other.
    static TipForm* create(EUITipType type) { return eng::makeWith<TipForm>(type); }
    explicit TipForm(EUITipType type) : Form(ID), tipType(type) {}
    bool init() override;

    void setContentStr(const std::string& text) { contentStr = text; }
    void setTitleStr(const std::string& text) { titleStr = text; }
    void setBtnClickLisner(std::function<void()> ok, std::function<void()> no);
    void hideColseBtn();
    eng::Button* getOkBtn() { return node<eng::Button>("btn_ok"); }
    eng::Button* getYesBtn() { return node<eng::Button>("Btn_yes"); }
    eng::Button* getNoBtn() { return node<eng::Button>("Btn_no"); }

    /// Nothing is shown without a text, nor outside the garden and the dress room.
    void showTip();
    void closeTipForm();
    /// Means no, or yes where nothing waits for a no.
    bool onKeyBackPressedCall() override;

  private:
    void answer(const std::function<void()>& callback);

    EUITipType tipType;
    std::string titleStr, contentStr;
    std::function<void()> okCallback, noCallback;
};
