#pragma once
// Opens windows. A window whose id is open already is refused: then there is null, and the caller does nothing more.
//
//     UIFactory::open(WINDOW_ID::SignForm);                             // without its header, with whole numbers
//     if (auto* land = UIFactory::open<UnLockLandInfoForm>(plot)) land->setUnlockLandCall(…);
//
// It stands on the main form that is up, at the place that its class names beside its ID (`PLACE`, see `Form`).
#include <array>
#include <initializer_list>

#include "base/Ref.h"
#include "ui/Form.h"
#include "ui/UIManager.h"

class UIFactory {
  public:
    /// Makes a window and puts it in its place; null when it was refused or no main form is up.
    template <class W, class... A>
    static W* open(A... arguments) {
        W* window = hasRoom() ? show<W>(arguments...) : nullptr;
        return put(window, W::PLACE) ? window : nullptr;
    }
    /// By number, for callers of another house. Takes the constructor's arguments as whole numbers, in their order. One
    /// without a line in app/Windows.cpp is refused.
    static Form* open(WINDOW_ID id, std::initializer_list<int> arguments = {});

    // --- only makes it: for whoever adds it to a scene or a window of his own ---
    template <class W, class... A>
    static W* show(A... arguments) {
        if (UIManager::findForm(W::ID)) return nullptr;
        return eng::makeWith<W>(arguments...);
    }
    static Form* show(WINDOW_ID id, std::initializer_list<int> arguments = {});

    struct Opener {
        Form* (*make)(std::initializer_list<int> arguments) = nullptr;
        Place place{};
    };
    using Openers = std::array<Opener, WINDOW_COUNT>;
    static Openers allWindows();  ///< in app/Windows.cpp, since it knows every room
    /// Opens something else under that number from now on; gives back who did so before. For tests.
    static Opener standIn(WINDOW_ID id, Opener opener);

  private:
    static bool hasRoom();
    static bool put(Form* window, Place place);
};
