#pragma once
// What the player, or a script, said when the program was started.
#include <optional>
#include <string>
#include <vector>

#include "base/Geometry.h"
#include "time/Clock.h"

struct Options {
    std::string profile;  ///< the folder of the saved state; "" is the user's data folder
    std::string drive;    ///< a script, "-" for standard input
    std::optional<eng::DateTime> now;
    std::optional<unsigned> seed;
    int edition = 2;
    std::string language;                      ///< "cn", "en", or "" for the usual one
    eng::Size size;                            ///< nothing for the usual one
    bool festival = false, halloween = false;  ///< these seasons run, which this build leaves out
    bool window = false;                       ///< to watch a script
    bool help = false;

    /// Takes the words over what is there. What is wrong with them, or "".
    std::string read(const std::vector<std::string>& words);
    static const char* usage();
};

/// "Y:M:D:h:m:s"
std::optional<eng::DateTime> readDateTime(const std::string& text);
