#pragma once
// The base of every window: a layer with a number, under which `UIManager` knows it while it lives. It does the
// routine, so that a window's `init` reads like a table of contents. It also holds the game's whole handling of the
// back key. Windows that the player opens and closes derive from `PopupForm`.
#include <functional>
#include <string>
#include <string_view>
#include <utility>

#include "scene/Layer.h"
#include "ui/Haste.h"
#include "ui/Widgets.h"
#include "ui/WindowId.h"

/// Where a window stands on the main form: on one of its two dialog layers, and how high there.
struct Place {
    enum Layer {
        lower,  ///< big windows
        upper   ///< tips, rules, reward popups and the tutorial, above the big windows
    };
    Layer layer = upper;
    int z = 10;
};

class Form : public eng::Layer {
  public:
    /// The usual place. A window that belongs elsewhere has its own beside its ID, see `PopupForm`.
    static constexpr Place PLACE{};

    explicit Form(WINDOW_ID id);
    WINDOW_ID windowId() const { return id_; }
    /// The window that holds this node; null outside any.
    static Form* of(eng::Node* node);

    // --- the back key: it closes what lies on top, and leaves a room only when nothing does ---
    /// Everything on the screen is asked from the top down until one returns true: it acted, or it wants to stay.
    /// `PopupForm` closes; a room, asked last, folds its bar in. When nobody wants the key, it leads home.
    virtual bool onKeyBackPressedCall() { return false; }
    void onKeyReleased(eng::Key key) override;

    // --- what the clock and the app's life tell open windows ---
    /// Shows its data anew. Every window is asked when a new day has begun, whatever it shows of it, when a purchase
    /// has brought its goods, be it above it or late, and when a video has paid whose window was closed: it may be open
    /// again. `TabPage`s are, too. The clock asks the event tasks each second.
    virtual void refreshData() {}
    /// Shows another of its pages. `MainForm::showShopForm` asks it of a shop that is open already.
    virtual void turnTo(int /*page*/) {}
    /// The app left the screen, and came back. Asked of garden, dress room and shop.
    virtual void onGamePauseCall() {}
    virtual void onGameResumeCall() {}

    // --- opening and closing ---
    /// The panel springs up after `delay` seconds.
    static void openFormScaleNode(eng::Node* panel, float delay = 0.1f);
    /// The panel shrinks in 0.1 s and is hidden, then `then` runs. Removes nothing.
    static void closeFormScaleNode(eng::Node* panel, std::function<void()> then);
    /// Closes for good with the shared animation, whatever else still asks for it. When the window has gone and its id
    /// is free, the close call runs, and then `then`.
    void close(std::function<void()> then = {});
    bool closing() const { return closing_; }
    /// A new window rests for a moment: see `Haste`.
    void onEnter() override { Haste::hasChanged(); }
    /// While it closes or rests it takes every finger itself: nothing in it can be pressed any more, and nothing below
    /// it yet.
    bool takesTouch(eng::Vec2 at) const override { return closing_ || Haste::isTooSoon(at); }
    bool clipsTouch(eng::Vec2 at) const override { return takesTouch(at); }
    /// Nothing in it can be pressed meanwhile, not even by a finger that is down already; the back key leads out. For
    /// layouts with a "Panel_stopTouch".
    void setBusy(bool busy);
    /// For prizes that are drawn: a wheel turns, a die rolls, until the player sees what she has won. By then it is
    /// hers. Price and prize were saved in one commit before anything moved, so that nobody can refuse a prize by
    /// leaving, or draw again. `reveal` shows it: when `endSuspense` says that all stands still, or when the window
    /// closes before.
    void beginSuspense(std::function<void()> reveal) { reveal_ = std::move(reveal); }
    void endSuspense();
    bool inSuspense() const { return reveal_ != nullptr; }
    /// For whoever opened the window and waits for its end.
    void setCloseCall(std::function<void()> call) { closeCall_ = std::move(call); }

    // --- small helps for widgets, also those of a window's cells ---
    /// Click sound when the finger goes down, press scaling, a lock of `lock` seconds, and nothing once the window
    /// closes.
    static eng::Widget* onClick(eng::Widget* widget, std::function<void()> call, float lock = 0.5f);
    /// The same as soon as the finger goes down, for what is pressed many times in a row.
    static eng::Widget* onPress(eng::Widget* widget, std::function<void()> call);
    /// No touches for so long.
    static void delayEnableWidget(eng::Widget* widget, float seconds = 0.5f);
    static void delayExecute(eng::Node* node, float seconds, std::function<void()> call);
    /// Bobs up and down for ever; asking twice starts one loop.
    static void widgetRunPiaoFuAnim(eng::Node* node, float distance = 20, float period = 2);

  protected:
    ~Form() override = default;

    // --- the routine of `init` ---
    /// Loads "res/ui/" + path in the player's language, stretches "Panel_shadow" over the screen and centres
    /// "contentNode".
    bool load(const std::string& path);
    eng::Node* root() const { return root_; }        ///< the layout; the window itself when it loads none
    eng::Node* content() const { return content_; }  ///< its "contentNode", or the root when it has none
    /// The named node below `parent`, or of the whole layout; see `Node::find`.
    template <class T = eng::Node>
    T* node(std::string_view name, eng::Node* parent = nullptr) {
        return (parent ? parent : root_)->template find<T>(name);
    }
    eng::Text* text(std::string_view name, eng::Node* parent = nullptr) { return node<eng::Text>(name, parent); }
    eng::ImageView* image(std::string_view name, eng::Node* parent = nullptr) {
        return node<eng::ImageView>(name, parent);
    }
    /// The same by the widget's name.
    eng::Widget* onClick(std::string_view name, std::function<void()> call, float lock = 0.5f) {
        return onClick(node<eng::Widget>(name), std::move(call), lock);
    }
    /// Springs "contentNode" up.
    void open(float delay = 0.1f);
    /// A day has begun, or goods have come.
    virtual void showNews() { refreshData(); }
    /// How `close` takes it off the screen; then `gone` runs.
    virtual void moveOut(std::function<void()> gone) { closeFormScaleNode(content_, std::move(gone)); }

  private:
    friend class TabPage;
    friend class TabPages;
    WINDOW_ID id_;
    eng::Node* root_ = this;
    eng::Node* content_ = this;
    bool closing_ = false;
    std::function<void()> closeCall_, reveal_;
};
