#pragma once
// Which game this is: the language of its texts and the edition (version type) that it is sold in. Everything that
// differs by either asks here, each time anew. The application sets both before it starts; the platform bridge answers
// its own queries from here.

struct Edition {
    enum : int {
        kGooglePlay = 1,
        kDrelkNormal,  ///< the channels for Android: this one, …
        kDrelkQv,
        kDrelkZk,   ///< … and this, whose columns of the tables end in "_TF_JR"
        kDrelkIos,  ///< its pictures are called "jr"
        kAppStore
    };

    static inline bool chinese = true;
    static inline int versionType = kDrelkNormal;
    static inline bool springFestival = false;  ///< its events run in this build
    static inline int halloween = 1;            ///< -1 to come, 0 runs, 1 over

    /// Sold in the international stores, or by a channel with its own splash, logo and rules.
    static bool isStore() { return versionType == kGooglePlay || versionType == kAppStore; }
    static bool isChannel() { return versionType >= kDrelkNormal && versionType <= kDrelkIos; }
    static bool isAndroidChannel() { return versionType >= kDrelkNormal && versionType <= kDrelkZk; }
    /// Two channels ask for more patience with the first flowers, and offer a video where others are content.
    static bool isHarder() { return versionType == kDrelkQv || versionType == kDrelkZk; }

    /// What a channel's pictures are called: its splash, its logo on photos and beside ads.
    static const char* channelArt() { return versionType == kDrelkZk ? "zk" : versionType == kDrelkIos ? "jr" : "qv"; }
};
