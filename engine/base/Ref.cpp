/*
 * Counts the owners of objects, links the living ones in a list and empties the release pool.
 * release() deletes an object when its count reaches zero, and the destructor then tells the
 * farewells and unlinks it. Counts, list and pool have no lock, so they belong to one thread.
 */
#include "base/Ref.h"

#include <cxxabi.h>

#include <algorithm>
#include <cstdlib>
#include <map>
#include <typeinfo>

namespace eng {

namespace {

Ref* newest = nullptr;

std::vector<Ref*>& pool() {
    static std::vector<Ref*> objects;
    return objects;
}

std::string className(const Ref& object) {
    const char* raw = typeid(object).name();
    int status = 0;
    char* plain = abi::__cxa_demangle(raw, nullptr, nullptr, &status);
    std::string name = status == 0 ? plain : raw;
    std::free(plain);
    return name;
}

}  // namespace

Ref::Ref() : next_(newest), previous_(nullptr) {
    if (newest) newest->previous_ = this;
    newest = this;
}

Ref::~Ref() {
    // The derived parts are already destroyed here, so a farewell may use the pointer as an
    // address to forget, not as a whole object.
    if (life_)
        for (const Farewell forget : life_->farewells) forget(this);
    (previous_ ? previous_->next_ : newest) = next_;
    if (next_) next_->previous_ = previous_;
    if (!life_) return;
    life_->over = true;
    if (life_->watchers == 0) delete life_;
}

void Ref::release() {
    if (--refs_ > 0) return;
    gone_ = true;
    refs_ = 1 << 30;  // a destructor may still hand the object around
    delete this;
}

void Ref::beforeItDies(Farewell forget) {
    if (!life_) life_ = new Life;
    if (std::ranges::find(life_->farewells, forget) == life_->farewells.end()) life_->farewells.push_back(forget);
}

void Ref::autorelease() { ReleasePool::add(this); }

std::vector<std::pair<std::string, int>> Ref::living() {
    std::map<std::string, int> counts;
    for (const Ref* object = newest; object; object = object->next_) ++counts[className(*object)];
    return {counts.begin(), counts.end()};
}

void ReleasePool::add(Ref* object) {
    ++object->pooled_;
    pool().push_back(object);
}

void ReleasePool::drain() {
    // Destructors may give more objects to the pool.
    static std::vector<Ref*> dying;
    while (!pool().empty()) {
        dying.clear();
        std::swap(dying, pool());
        for (Ref* object : dying) {
            // Has to come before release(), which may delete the object. The swap above keeps this
            // loop's list unchanged while destructors add to the pool.
            --object->pooled_;
            object->release();
        }
    }
    dying.clear();
}

}  // namespace eng
