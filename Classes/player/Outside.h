#pragma once
// What the profile wants of the world outside the game: somebody who counts (the numbers stand in data/ReportId.h), and
// a channel's word on ads. The gateway to the host answers, see `TovSDK`; without it nobody counts.
#include <string>

struct Outside {
    static inline void (*um)(int id) = [](int) {};
    static inline void (*adjust)(int id) = [](int) {};
    static inline void (*event)(const std::string& name, const std::string& value) = [](const auto&, const auto&) {};
    /// The channel sold the game without ads.
    static inline bool (*noAds)() = [] { return false; };
};
