/*
 * Turns words from the command line or from a script's first line into the fields of Options, and
 * reads moments in time. Options::read touches only the fields whose options are named, so
 * repeated calls lay one source over another. It stops at the first word that is wrong and returns
 * the complaint, while what it took before stays. readDateTime serves both --now and the clock
 * command of scripts.
 */
#include "desktop/Options.h"

#include <cstdio>
#include <cstdlib>

const char* Options::usage() {
    return "./play [--profile DIR] [--now Y:M:D:h:m:s] [--seed N] [--edition 1..6] [--language cn|en] [--size WxH]\n"
           "       [--festival] [--halloween] [--drive FILE|- [--window]] [--bench]\n"
           "  --profile   where the saved state lives; a new folder is a new player\n"
           "  --festival, --halloween  the Spring Festival runs, or Halloween\n"
           "  --drive     plays from a script, unseen and as fast as it can; see README.md\n";
}

std::optional<eng::DateTime> readDateTime(const std::string& text) {
    eng::DateTime t;
    int end = 0;
    // %n stores how many characters were used and does not count in read. Comparing it with the
    // length refuses anything after the seconds, such as "2024:1:1:0:0:0x".
    const int read = std::sscanf(text.c_str(), "%d:%d:%d:%d:%d:%d%n", &t.year, &t.month, &t.day, &t.hour, &t.minute,
                                 &t.second, &end);
    const bool sound = read == 6 && end == static_cast<int>(text.size()) && t.month >= 1 && t.month <= 12 &&
                       t.day >= 1 && t.day <= 31 && t.hour >= 0 && t.hour < 24 && t.minute >= 0 && t.minute < 60 &&
                       t.second >= 0 && t.second < 60;
    return sound ? std::optional(t) : std::nullopt;
}

std::string Options::read(const std::vector<std::string>& words) {
    for (size_t i = 0; i < words.size(); ++i) {
        const std::string& name = words[i];
        if (name == "--window") {
            window = true;
            continue;
        }
        if (name == "--festival") {
            festival = true;
            continue;
        }
        if (name == "--halloween") {
            halloween = true;
            continue;
        }
        if (name == "--help" || name == "-h") {
            help = true;
            continue;
        }
        // The switches above take no value and have gone on to the next word. From here each
        // option needs the word after it; a missing one becomes "" and is refused.
        const std::string value = i + 1 < words.size() ? words[i + 1] : "";
        bool sound = !value.empty();
        if (name == "--profile") {
            profile = value;
        } else if (name == "--drive") {
            drive = value;
        } else if (name == "--now") {
            now = readDateTime(value);
            sound = now.has_value();
        } else if (name == "--seed") {
            seed = static_cast<unsigned>(std::strtoul(value.c_str(), nullptr, 10));
        } else if (name == "--edition") {
            edition = std::atoi(value.c_str());
            sound = edition >= 1 && edition <= 6;
        } else if (name == "--language") {
            language = value;
            sound = value == "cn" || value == "en";
        } else if (name == "--size") {
            sound = std::sscanf(value.c_str(), "%fx%f", &size.width, &size.height) == 2 && size.width >= 64 &&
                    size.height >= 64 && size.width <= 8192 && size.height <= 8192;
        } else {
            return "there is no option " + name;
        }
        if (!sound) return name + " does not take \"" + value + "\"";
        // Steps over the value, which would otherwise be read as the next option.
        ++i;
    }
    return "";
}
