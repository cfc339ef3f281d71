#pragma once
// What the profile wants of the world outside the game. The gateway to the host answers, see `TovSDK`.

struct Outside {
    /// The channel sold the game without ads.
    static inline bool (*noAds)() = [] { return false; };
    /// Videos can be watched on this phone, sooner or later.
    static inline bool (*videos)() = [] { return true; };
};
