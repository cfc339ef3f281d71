#pragma once
// Knows every open window by its id. A window registers itself when it is made and leaves when it closes or dies, so
// that the next of its id can open at once, and whatever comes late finds none that nobody will see any more.
#include <array>
#include <initializer_list>

#include "base/Ref.h"
#include "basics/Singleton.h"
#include "ui/WindowId.h"

class Form;

class UIManager : public tov::Singleton<UIManager> {
  public:
    /// The open window, or null. Who finds none skips his step.
    static Form* findForm(WINDOW_ID id);
    /// `UIManager::find<ShopForm>()`: the same with its class.
    template <class W>
    static W* find() {
        return dynamic_cast<W*>(findForm(W::ID));
    }
    /// Makes this call on those of them that are open, in that order: `tell({…}, &Form::refreshData)`.
    static void tell(std::initializer_list<WINDOW_ID> ids, void (Form::*call)());

    /// Only for `Form`. The newest window of an id holds the slot.
    static void createForm(WINDOW_ID id, Form* form);
    static void removeForm(WINDOW_ID id, const Form* form);

  private:
    std::array<eng::Weak<Form>, WINDOW_COUNT> forms_;
};
