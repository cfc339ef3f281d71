#pragma once
// Files that the game ships with, found through the search paths, and the one folder that it may write to.
#include <string>

namespace eng {

class Files {
  public:
    /// The folder that holds "res/"; "" is where the program runs, or a phone's package. Asked first, always.
    static void setBase(const std::string& folder);
    static const std::string& base();
    /// Where this file lies if it is there, also for other threads.
    static std::string shipped(const std::string& path);
    /// Adds a folder below the base ("res"): "pic/a.png" is then also found as "res/pic/a.png". Twice is once.
    static void addSearchPath(const std::string& folder);

    /// The place where SDL opens the file, or "" when it is missing. Remembered: files do not come and go.
    static std::string find(const std::string& path);
    /// The whole file, or "" when it is missing.
    static std::string readText(const std::string& path);
    /// How many files this thread has looked for so far. A phone takes its time over each.
    static int opened();

    /// The writable folder for the store and photos; made when it is missing. Ends in "/".
    static void setWritable(const std::string& folder);
    static const std::string& writable();
    /// Writes a whole file below the writable folder, or at a full path, so that it is there entirely or not at all.
    static bool write(const std::string& path, const std::string& bytes);
    /// The same place, but over the beginning of the file that lies there, and on the disk when the call returns: where
    /// the file has room already, a full disk refuses nothing.
    static bool overwrite(const std::string& path, const std::string& bytes);
};

}  // namespace eng
