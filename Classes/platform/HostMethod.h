#pragma once
// Calls one method of the host with C++ values. The Java signature follows from their types, so that no caller writes
// one:
//
//     bool ready = ask("hasRewardAd", true, tag);  // true when the host has no such method
//     bool asked = tell("playRewardAd", tag);      // false when the host has no such method
#include <string>
#include <type_traits>

#include "host/HostCalls.h"

namespace host_method {

template <class T>
constexpr const char* javaType() {
    if constexpr (std::is_void_v<T>) return "V";
    if constexpr (std::is_same_v<T, bool>) return "Z";
    if constexpr (std::is_same_v<T, int>) return "I";
    if constexpr (std::is_same_v<T, float>) return "F";
    if constexpr (std::is_same_v<T, std::string>) return "Ljava/lang/String;";
}

template <class Result, class... A>
std::optional<eng::HostValue> call(const char* method, const A&... arguments) {
    const std::string signature = "(" + (std::string() + ... + javaType<A>()) + ")" + javaType<Result>();
    return eng::HostCalls::current().call(method, signature, {eng::HostValue(arguments)...});
}

}  // namespace host_method

template <class Result, class... A>
Result ask(const char* method, Result absent, const A&... arguments) {
    const auto answer = host_method::call<Result>(method, arguments...);
    const Result* value = answer ? std::get_if<Result>(&*answer) : nullptr;  // a text may be null
    return value ? *value : absent;
}

template <class... A>
bool tell(const char* method, const A&... arguments) {
    return host_method::call<void>(method, arguments...).has_value();
}
