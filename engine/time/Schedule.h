#pragma once
// Calls that come by frame time. Those of a node wait, pause and end with it (`Node::every`, `Node::after`,
// `Node::eachFrame`); those here belong to any address and live through scene changes.
#include <functional>
#include <string>

namespace eng {

class Schedule {
  public:
    /// Calls once after `seconds`. The same key on the same target starts anew.
    static void after(const void* target, const std::string& key, float seconds, std::function<void()> call);
    static void cancel(const void* target, const std::string& key);
    /// For destructors: drops every call of this target.
    static void cancelAll(const void* target);
};

}  // namespace eng
