/*
 * Keeps one weak slot for each window id and answers null for an id out of range.
 */
#include "ui/UIManager.h"

#include "ui/Form.h"

static bool valid(WINDOW_ID id) { return static_cast<int>(id) >= 0 && static_cast<int>(id) < WINDOW_COUNT; }

Form* UIManager::findForm(WINDOW_ID id) { return valid(id) ? get().forms_[static_cast<int>(id)].get() : nullptr; }

void UIManager::tell(std::initializer_list<WINDOW_ID> ids, void (Form::*call)()) {
    // Each form is looked up just before its call, so one that an earlier call closed is skipped.
    for (WINDOW_ID id : ids)
        if (Form* form = findForm(id)) (form->*call)();
}

void UIManager::createForm(WINDOW_ID id, Form* form) {
    if (valid(id)) get().forms_[static_cast<int>(id)] = form;
}

// An older window that leaves late must not clear the slot of a newer one.
void UIManager::removeForm(WINDOW_ID id, const Form* form) {
    if (findForm(id) == form) get().forms_[static_cast<int>(id)] = {};
}
