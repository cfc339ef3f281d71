/*
 * Finds the opener of a window number in a table that is filled on first use, lets it make the
 * window and hands that to the current main form. `show` stops after the making, `open` also does
 * the placing.
 */
#include "ui/UIFactory.h"

#include <utility>

#include "store/Store.h"
#include "ui/MainForm.h"

using Opener = UIFactory::Opener;

static UIFactory::Openers& openers() {
    static UIFactory::Openers all = UIFactory::allWindows();
    return all;
}

static Opener openerOf(WINDOW_ID id) {
    // A negative id becomes a huge index here and fails the range check; the empty opener then
    // leads to null in `show`.
    const auto i = static_cast<std::size_t>(id);
    return i < openers().size() ? openers()[i] : Opener{};
}

Form* UIFactory::show(WINDOW_ID id, std::initializer_list<int> arguments) {
    const auto make = openerOf(id).make;
    return make ? make(arguments) : nullptr;
}

Form* UIFactory::open(WINDOW_ID id, std::initializer_list<int> arguments) {
    const eng::Store::Together beginsItsDay;  // and shows its rules the first time
    Form* window = hasRoom() ? show(id, arguments) : nullptr;
    return put(window, openerOf(id).place) ? window : nullptr;
}

bool UIFactory::hasRoom() { return MainForm::current(); }
bool UIFactory::put(Form* window, Place place) { return MainForm::attachToCurrent(window, place); }

UIFactory::Opener UIFactory::standIn(WINDOW_ID id, Opener opener) {
    // Unlike `openerOf` this doesn't check the range, so the id must lie within the table.
    return std::exchange(openers()[static_cast<std::size_t>(id)], opener);
}
