/*
 * Matches calls from the host with functions of the game by name. A call that comes before its
 * function waits in `early`, and `addAny` runs it once the function is there. One mutex guards
 * both maps, and functions run outside it, so they may add or call others.
 */
#include "host/HostCallbacks.h"

#include <cmath>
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
static std::multimap<std::string, HostCallbacks::Arguments>& early() {
    static std::multimap<std::string, HostCallbacks::Arguments> all;
    return all;
}

void HostCallbacks::addAny(const std::string& name, Call call) {
    std::vector<Arguments> waited;
    {
        const std::lock_guard lock(door);
        calls()[name] = call;
        // Equal keys of a multimap keep the order in which they came, so waiting calls run in that
        // order.
        const auto [first, last] = early().equal_range(name);
        for (auto one = first; one != last; ++one) waited.push_back(std::move(one->second));
        early().erase(first, last);
    }
    for (const Arguments& arguments : waited) call(arguments);
}

bool HostCallbacks::call(const std::string& name, const Arguments& arguments) {
    Call found;
    {
        // Looking up and storing under one lock keeps a call from slipping in between the two
        // halves of `addAny` and being left waiting.
        const std::lock_guard lock(door);
        const auto place = calls().find(name);
        if (place == calls().end()) {
            early().emplace(name, arguments);
            return false;
        }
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

int HostCallbacks::asWhole(const HostValue& value) {
    const double number = asNumber(value);
    // Cut towards zero: "12.9" gives 12. "3000000000" is beyond an int and gives -1, as does NaN,
    // for which the comparison is false.
    return std::abs(number) < 2147483648.0 ? static_cast<int>(number) : -1;
}

}  // namespace eng
