#pragma once
// The pages behind the tabs of a window. One is seen at a time, and its tab can't be pressed. Each page is a class of
// its own around a node of the window's layout, and reads its saved state whenever it is turned to:
//
//     class WS2021GamePetNode : public TabPage {
//       public:
//         explicit WS2021GamePetNode(Form* window) : TabPage(window, "Node_pet") {}
//         bool init() override;             // binds its nodes: onClick("Btn_get", [this] { … });
//         void refreshShowData() override;  // shows what is saved
//     };
//
// The window has a `TabPages tabs_{this};` and fills it in its `init`:
//
//     tabs_.add<WS2021GameSuitNode>("Btn_suit");
//     tabs_.add<WS2021GamePetNode>("Btn_pet");
//     tabs_.turnTo(1);
#include <vector>

#include "ui/Form.h"

class TabPage : public eng::Node {
  public:
    /// When it is turned to, when a new day has begun, whether it is seen or not, and when goods have come.
    virtual void refreshShowData() {}
    virtual void showNode();  ///< it is turned to
    virtual void hideNode();

    eng::Node* panel() const { return panel_; }

  protected:
    TabPage(Form* window, const char* panel);

    // --- the page's part of the layout, as `Form` finds it ---
    template <class T = eng::Node>
    T* node(std::string_view name, eng::Node* parent = nullptr) {
        return window_->node<T>(name, parent ? parent : panel_);
    }
    eng::Text* text(std::string_view name, eng::Node* parent = nullptr) { return node<eng::Text>(name, parent); }
    eng::ImageView* image(std::string_view name, eng::Node* parent = nullptr) {
        return node<eng::ImageView>(name, parent);
    }
    eng::Widget* onClick(std::string_view name, std::function<void()> call) {
        return Form::onClick(node<eng::Widget>(name), std::move(call));
    }

    Form* const window_;

  private:
    eng::Node* const panel_;
};

class TabPages {
  public:
    /// A tab acts when the finger is lifted, or as soon as it goes down.
    enum Tap { lifted, pressed };
    explicit TabPages(Form* window, Tap tap = lifted) : window_(window), tap_(tap) {}
    /// The next one, behind this button.
    template <class Page>
    Page* add(std::string_view button) {
        auto* page = eng::makeWith<Page>(window_);
        add(button, page);
        return page;
    }
    /// Pages count from 1. The one that is seen already is shown anew.
    void turnTo(int page);
    int current() const { return current_; }
    /// After each turn, also the first one.
    void onTurn(std::function<void(int page)> call) { turned_ = std::move(call); }
    void refresh();  ///< all pages, seen or not
    /// A tab as the one that is open, which can't be pressed, or as one to choose; for windows with pages of their own.
    static void showTab(Form* window, eng::Widget* tab, bool open);

  private:
    struct Tab {
        eng::Widget* button;
        TabPage* page;
    };
    void add(std::string_view button, TabPage* page);

    Form* const window_;
    const Tap tap_;
    std::vector<Tab> tabs_;
    int current_ = 0;
    std::function<void(int)> turned_;
};
