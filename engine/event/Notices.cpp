/*
 * Keeps, for each name, a list of observers in the order they came, and calls them when that name
 * is posted. `post` walks a copy of the list that shares its entries, so callbacks may observe,
 * ignore or post again meanwhile; `drop` clears `who` in the shared entry, which the walk then
 * skips.
 */
#include "event/Notices.h"

#include <algorithm>
#include <memory>
#include <unordered_map>
#include <vector>

#include "base/Ref.h"

namespace eng {

namespace {

struct Observer {
    Ref* who;  // null when it stopped observing
    Notices::Call call;
};

using Observers = std::vector<std::shared_ptr<Observer>>;

std::unordered_map<std::string, Observers>& all() {
    static std::unordered_map<std::string, Observers> byName;
    return byName;
}

/// A post that is under way still holds the entry, so it is marked too.
void drop(Observers& observers, const Ref* who) {
    std::erase_if(observers, [who](const auto& observer) {
        if (observer->who != who) return false;
        observer->who = nullptr;
        return true;
    });
}

}  // namespace

void Notices::observe(Ref* observer, const std::string& name, Call call) {
    Observers& observers = all()[name];
    for (const auto& known : observers)
        if (known->who == observer) return;
    // `who` is a bare pointer, so the object must be taken out of all lists before it dies.
    observer->beforeItDies(ignoreAll);
    observers.push_back(std::make_shared<Observer>(Observer{observer, std::move(call)}));
}

void Notices::ignore(Ref* observer, const std::string& name) {
    const auto place = all().find(name);
    if (place != all().end()) drop(place->second, observer);
}

void Notices::ignoreAll(Ref* observer) {
    for (auto& [name, observers] : all()) drop(observers, observer);
}

void Notices::post(const std::string& name, const std::string& text) {
    const auto place = all().find(name);
    if (place == all().end()) return;
    const Observers now = place->second;  // who comes later does not get this one
    for (const auto& observer : now) {
        if (!observer->who || observer->who->gone_) continue;
        // The callback may let go of the last reference to its own observer; this keeps it until
        // the call returns.
        const Hold<Ref> alive(observer->who);
        observer->call(text);
    }
}

void Notices::post(const std::string& name, int id) { post(name, std::to_string(id)); }

}  // namespace eng
