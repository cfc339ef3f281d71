#pragma once
// The speech bubble of the tutorials: it slides in from the right over a shade, waits for a tap anywhere and tells who
// opened it. In keep mode it stays after the tap, for the next step's text.
#include "ui/Form.h"

class GuideDialogForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::GuideDialogForm;
    static constexpr Place PLACE{Place::upper, 100};
    /// So long, in seconds, a first garment is hers alone to look at, before the guide darkens the room and speaks.
    static constexpr float ADMIRING = 2;
    /// Also while another one is open.
    static GuideDialogForm* create() { return eng::makeWith<GuideDialogForm>(); }
    /// The usual step: says this message, and when it was tapped away `then` runs.
    static GuideDialogForm* say(int messageId, std::function<void()> then = {});
    /// Explains a window when it is opened for the first time ever; `key` remembers that.
    static void sayOnce(Form* window, const char* key, int messageId);
    GuideDialogForm() : Form(ID) {}
    bool init() override;

    void setContentStr(const std::string& text);
    /// After the tap: 0.5 s later, when the bubble has left, or at once in keep mode.
    void setBgClickLisner(std::function<void()> call) { bgClickListener = std::move(call); }
    void setTouchBgShouldRemove(bool remove) { touchBgShouldRemove = remove; }  ///< false: keep mode
    void setTouchLayerTouchEnable(bool on);

    /// On the garden or the dress room; nowhere else.
    void showGuideForm();
    void hideGuideForm();   ///< as a tap does
    void closeGuideForm();  ///< at once, without telling anybody
    /// As a tap does, also while it slides in. Between two texts the key rests.
    bool onKeyBackPressedCall() override;

  private:
    void settle();

    eng::Widget* touchPanel = nullptr;
    eng::Node *bgImage = nullptr, *infoText = nullptr;
    eng::Vec2 contentPos, bgPos;  // where they rest
    std::function<void()> bgClickListener;
    bool unread = true;  // its text waits for a tap, or is on its way
    bool touchBgShouldRemove = true;
};
