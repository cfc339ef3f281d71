#pragma once
// The usual window over garden and dress room. It comes with a sound, and its close button, the back key and whatever
// else means "enough" go through `dismiss`.
//
//     class TheSetForm : public PopupForm {
//       public:
//         static constexpr WINDOW_ID ID = WINDOW_ID::TheSetForm;
//         static constexpr Place PLACE{Place::lower};  // left out: upper layer, z 10
//         TheSetForm() : PopupForm(ID) {}
//         bool init() override;
//     };
//     bool TheSetForm::init() {
//         if (!Form::init() || !load("form/set.csb")) return false;
//         showTitle(1);
//         onClick("Btn_close", [this] { dismiss(); });
//         open();
//         return true;
//     }
//
// With its line in app/Windows.cpp everybody opens it by `UIFactory::open(WINDOW_ID::TheSetForm)`.
#include <initializer_list>
#include <optional>
#include <vector>

#include "ui/Form.h"

enum class RES_SOUND_ID : int;

class PopupForm : public Form {
  public:
    /// `ad`: the interstitial that follows its end, 0 for none.
    explicit PopupForm(WINDOW_ID id, int ad = 0) : Form(id), ad_(ad) {}
    void onEnter() override;
    bool onKeyBackPressedCall() override;

  protected:
    /// The player wants it to go. A window with something left to do then overrides it.
    virtual void dismiss();
    /// Parts of the window that lie over the rest of it while they are seen: they come and go as windows do, and the
    /// back key takes them away first. They are hidden now.
    void layOver(std::initializer_list<eng::Node*> parts);
    static void showOver(eng::Node* part);
    static void hideOver(eng::Node* part);

    void showNews() override;

    /// As `Form::load`, with the sound of a popup or another one.
    bool load(const std::string& path);
    bool load(const std::string& path, RES_SOUND_ID sound);
    /// The moving banner and, a moment later, the title on it: 1 settings, 2 congratulations, 3 shop.
    void showTitle(int banner);

  private:
    int ad_;
    std::vector<eng::Node*> over_;
    std::optional<RES_SOUND_ID> sound_;  // it comes with the window, which may have been made long before
};
