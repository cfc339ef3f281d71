#pragma once
// The player's saved values: everything in memory, written by `flush` in one transaction. A value that was set reads
// back at once. A process killed after a flush finds every flushed key again. A damaged file is set aside under
// another name, reported, and replaced by a new one.
#include <string>

namespace eng {

class Store {
  public:
    /// Opens or makes the file. Called before the game starts; opening another one closes this.
    static bool open(const std::string& path);
    static void close();

    static bool getBool(const std::string& key, bool absent = false);
    static int getInt(const std::string& key, int absent = 0);
    static float getFloat(const std::string& key, float absent = 0);
    static std::string getText(const std::string& key, const std::string& absent = "");
    static bool has(const std::string& key);

    static void setBool(const std::string& key, bool value);
    static void setInt(const std::string& key, int value);
    static void setFloat(const std::string& key, float value);
    static void setText(const std::string& key, const std::string& value);
    static void remove(const std::string& key);

    /// Makes everything set so far outlive a kill. Cheap: only what changed is written.
    static void flush();
};

}  // namespace eng
