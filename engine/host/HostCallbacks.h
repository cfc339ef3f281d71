#pragma once
// The way back from the activity that hosts the game: functions of the game that it calls by name. The game adds them
// once; the desktop program, the script console and the Java activity call them.
//
//     HostCallbacks::add("purchaseItemComplete", [](int code, const std::string& product) { … });
#include <functional>
#include <string>
#include <tuple>
#include <type_traits>
#include <utility>
#include <vector>

#include "host/HostCalls.h"

namespace eng {

class HostCallbacks {
  public:
    using Arguments = std::vector<HostValue>;

    /// The function's own parameters: int, float, bool and text; what the caller left out is 0, false or "".
    template <class F>
    static void add(const std::string& name, F call) {
        addAny(name, adapt(std::function(std::move(call))));
    }
    /// On the caller's thread. False while the game has no function of that name: it gets the call when it adds one,
    /// since the host's services may report before the game has begun.
    static bool call(const std::string& name, const Arguments& arguments = {});

  private:
    static void addAny(const std::string& name, std::function<void(const Arguments&)> call);

    template <class... A>
    static std::function<void(const Arguments&)> adapt(std::function<void(A...)> call) {
        return [call = std::move(call)](const Arguments& arguments) {
            [[maybe_unused]] size_t next = 0;
            // In braces, so that they are taken in their order.
            std::apply(call, std::tuple<std::decay_t<A>...>{take<std::decay_t<A>>(arguments, next)...});
        };
    }
    template <class T>
    static T take(const Arguments& arguments, size_t& next) {
        const HostValue none, &value = next < arguments.size() ? arguments[next] : none;
        ++next;
        if constexpr (std::is_same_v<T, std::string>) {
            return asText(value);
        } else if constexpr (std::is_same_v<T, int>) {
            return asWhole(value);
        } else {
            return static_cast<T>(asNumber(value));
        }
    }
    static std::string asText(const HostValue& value);
    static double asNumber(const HostValue& value);
    static int asWhole(const HostValue& value);  ///< -1 for what is too large
};

}  // namespace eng
