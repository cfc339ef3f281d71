#pragma once
// Which game this is: the language of its texts and the edition (version type) that it is sold in. Everything that
// differs by either asks here, each time anew. The application sets both before it starts; the platform bridge answers
// its own queries from here.

struct Edition {
    static constexpr int kGooglePlay = 1, kDrelkNormal = 2, kDrelkQv = 3, kDrelkJr = 4, kDrelkIos = 5, kAppStore = 6;

    static inline bool chinese = true;
    static inline int versionType = kDrelkNormal;
    static inline bool springFestival = false;  ///< its events run in this build
    static inline int halloween = 1;            ///< -1 to come, 0 runs, 1 over

    /// Sold in the international stores, or by a channel with its own splash, logo and rules.
    static bool isStore() { return versionType == kGooglePlay || versionType == kAppStore; }
    static bool isChannel() { return versionType >= kDrelkNormal && versionType <= kDrelkIos; }
};
