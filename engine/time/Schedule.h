#pragma once
// Calls that come by frame time. Those of a node wait, pause and end with it (`Node::every`, `Node::after`,
// `Node::eachFrame`); those here belong to any address and live through scene changes.
#include <functional>
#include <string>
#include <type_traits>

#include "base/Ref.h"

namespace eng {

class Schedule {
  public:
    /// Calls once after `seconds`. The same key on the same target starts anew.
    template <class T>
    static void after(const T* target, const std::string& key, float seconds, std::function<void()> call) {
        if (const Ref* ref = asRef(target)) const_cast<Ref*>(ref)->beforeItDies(forget);
        add(address(target), key, seconds, std::move(call));
    }
    template <class T>
    static void cancel(const T* target, const std::string& key) {
        drop(address(target), &key);
    }
    /// Drops every call of this target. Reference-counted ones do it by themselves when they die.
    template <class T>
    static void cancelAll(const T* target) {
        drop(address(target), nullptr);
    }
    static void step(float dt);  ///< the main loop's
    static void clear();

  private:
    template <class T>
    static const Ref* asRef(const T* target) {
        if constexpr (std::is_base_of_v<Ref, T>) {
            return target;
        } else if constexpr (std::is_polymorphic_v<T>) {
            return dynamic_cast<const Ref*>(target);
        }
        return nullptr;
    }
    /// A window with a second base class is one target, whichever of the two the caller has in hand.
    template <class T>
    static const void* address(const T* target) {
        const Ref* ref = asRef(target);
        return ref ? static_cast<const void*>(ref) : target;
    }
    static void add(const void* target, const std::string& key, float seconds, std::function<void()> call);
    static void drop(const void* target, const std::string* key);
    static void forget(Ref* target) { drop(target, nullptr); }
};

}  // namespace eng
