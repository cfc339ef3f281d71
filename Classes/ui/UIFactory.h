#pragma once
// Opens windows. A window whose id is open already is refused: then there is null, and the caller does nothing more.
// What comes back belongs to nobody yet: the caller adds it to a scene, a window, or a dialog layer of the main form.
//
//     if (auto* shop = UIFactory::show<ShopForm>(EUIShopType::seeds)) form->attach(shop, MainForm::lower, 10);
//     if (auto* sign = UIFactory::show(WINDOW_ID::SignForm)) …          // without its header, with whole numbers
#include <initializer_list>

#include "base/Ref.h"
#include "ui/Form.h"
#include "ui/UIManager.h"

class UIFactory {
  public:
    /// Each window class says its number: `static constexpr WINDOW_ID ID = WINDOW_ID::ShopForm;`
    template <class W, class... A>
    static W* show(A... arguments) {
        if (UIManager::findForm(W::ID)) return nullptr;
        return eng::makeWith<W>(arguments...);
    }
    /// By number, for callers of another house. Takes the constructor's arguments as whole numbers, in their order. A
    /// window that nobody has built yet is refused in Pending.cpp.
    static Form* show(WINDOW_ID id, std::initializer_list<int> arguments = {});

    using Opener = Form* (*)(std::initializer_list<int> arguments);
    /// Opens something else under that number from now on; gives back who did so before. For tests.
    static Opener standIn(WINDOW_ID id, Opener opener);
};
