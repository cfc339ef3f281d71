#include "host/HostCallbacks.h"

#include <cstdlib>
#include <map>
#include <mutex>

namespace eng {

using Call = std::function<void(const HostCallbacks::Arguments&)>;

static std::mutex door;
static std::map<std::string, Call>& calls() {
    static std::map<std::string, Call> all;
    return all;
}

void HostCallbacks::addAny(const std::string& name, Call call) {
    const std::lock_guard lock(door);
    calls()[name] = std::move(call);
}

bool HostCallbacks::call(const std::string& name, const Arguments& arguments) {
    Call found;
    {
        const std::lock_guard lock(door);
        const auto place = calls().find(name);
        if (place == calls().end()) return false;
        found = place->second;
    }
    found(arguments);
    return true;
}

std::string HostCallbacks::asText(const HostValue& value) {
    if (const auto* text = std::get_if<std::string>(&value)) return *text;
    if (const auto* number = std::get_if<int>(&value)) return std::to_string(*number);
    return "";
}

double HostCallbacks::asNumber(const HostValue& value) {
    if (const auto* text = std::get_if<std::string>(&value)) return std::atof(text->c_str());
    if (const auto* number = std::get_if<int>(&value)) return *number;
    if (const auto* number = std::get_if<float>(&value)) return *number;
    if (const auto* yes = std::get_if<bool>(&value)) return *yes;
    return 0;
}

}  // namespace eng
