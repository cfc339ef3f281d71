#pragma once
// The narrow door to the activity that hosts the game: static methods called by name. The program around the library
// says who answers: the desktop program, the script console, or a Java activity.
#include <memory>
#include <optional>
#include <string>
#include <variant>
#include <vector>

namespace eng {

/// What goes to the host and comes back; monostate is "nothing" (a method without a result, or a null text).
using HostValue = std::variant<std::monostate, bool, int, float, std::string>;

class HostCalls {
  public:
    virtual ~HostCalls() = default;
    /// Nothing when the host has no such method; the caller then uses its own fixed answer. `signature` is the Java
    /// one, such as "(Ljava/lang/String;I)V".
    virtual std::optional<HostValue> call(const std::string& method, const std::string& signature,
                                          const std::vector<HostValue>& arguments) = 0;

    static void use(std::shared_ptr<HostCalls> host);
    static HostCalls& current();  ///< a host without any method until `use`
};

}  // namespace eng
