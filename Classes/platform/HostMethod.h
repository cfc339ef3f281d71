#pragma once
// Calls one method of the host with C++ values. The Java signature follows from their types, so that no caller writes
// one:
//
//     bool ready = ask<"hasRewardAd">(true, tag);  // true when the host has no such method
//     bool asked = tell<"playRewardAd">(tag);      // false when the host has no such method
//
// Before the player's consent it has only a few, see `Consent`.
#include <algorithm>
#include <string>
#include <type_traits>
#include <vector>

#include "host/HostCalls.h"
#include "platform/Consent.h"

namespace host_method {

template <std::size_t N>
struct Name {
    char text[N];
    constexpr Name(const char (&name)[N]) { std::copy_n(name, N, text); }  // NOLINT: stands for the text
};

template <class T>
constexpr const char* javaType() {
    if constexpr (std::is_void_v<T>) return "V";
    if constexpr (std::is_same_v<T, bool>) return "Z";
    if constexpr (std::is_same_v<T, int>) return "I";
    if constexpr (std::is_same_v<T, float>) return "F";
    if constexpr (std::is_same_v<T, std::string>) return "Ljava/lang/String;";
}

/// Every method that the game may call, as "hasRewardAd(Ljava/lang/String;)Z".
inline std::vector<std::string>& all() {
    static std::vector<std::string> methods;
    return methods;
}

template <Name name, class Result, class... A>
struct Method {
    static inline const std::string signature = [] {
        std::string types = "(" + (std::string() + ... + javaType<A>()) + ")" + javaType<Result>();
        all().push_back(name.text + types);
        return types;
    }();
    static std::optional<eng::HostValue> call(const A&... arguments) {
        if (!Consent::allows(name.text)) return {};
        return eng::HostCalls::current().call(name.text, signature, {eng::HostValue(arguments)...});
    }
};

}  // namespace host_method

template <host_method::Name name, class Result, class... A>
Result ask(Result absent, const A&... arguments) {
    const auto answer = host_method::Method<name, Result, A...>::call(arguments...);
    const Result* value = answer ? std::get_if<Result>(&*answer) : nullptr;  // a text may be null
    return value ? *value : absent;
}

template <host_method::Name name, class... A>
bool tell(const A&... arguments) {
    return host_method::Method<name, void, A...>::call(arguments...).has_value();
}
