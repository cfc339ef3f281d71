#pragma once
// The player's saved values: everything in memory, written by `flush` in one transaction. A value that was set reads
// back at once. A process killed after a flush finds every flushed key again.
//
// The file is checked when it is opened. Of a damaged one every sound row is kept, and what is missing then comes from
// an older copy that stands beside it; the damaged file stays under another name. One that cannot be written is read,
// and the game runs on without saving.
#include <string>
#include <string_view>

namespace eng {

class Store {
  public:
    /// Opens or makes the file. Called before the game starts; opening another one closes this. False when nothing will
    /// be saved.
    static bool open(const std::string& path);
    static void close();  ///< flushes first

    /// What the player should know.
    enum State {
        sound,
        mended,   ///< the file was damaged; some values may be older
        lost,     ///< it was beyond repair: a new player
        unsaved,  ///< nothing can be written at the moment
        inUse,    ///< another game has it open: nothing was read, nothing will be saved
    };
    static State state();

    /// No whole number reads as more than this, or less than its opposite: whoever counts may add to what was saved.
    static constexpr int kMost = 2000000000;

    /// A value of another kind is converted: 1, 1.0, "1" and true read alike.
    static bool getBool(std::string_view key, bool absent = false);
    static int getInt(std::string_view key, int absent = 0);
    static float getFloat(std::string_view key, float absent = 0);
    static std::string getText(std::string_view key, std::string_view absent = "");
    static bool has(std::string_view key);

    static void setBool(std::string_view key, bool value);
    static void setInt(std::string_view key, int value);
    static void setFloat(std::string_view key, float value);
    static void setText(std::string_view key, std::string_view value);
    static void remove(std::string_view key);

    /// Makes everything set so far outlive a kill. Cheap: only what changed is written. False when it could not be
    /// written (a full disk, a read-only folder): whoever takes money asks, after setting what a kill must not lose.
    static bool flush();
    /// For changes that belong together: flushes wait for the end of the outermost block, so that a kill finds all of
    /// them or none.
    struct Together {
        Together();
        ~Together();
        Together(const Together&) = delete;
        Together& operator=(const Together&) = delete;
    };
    /// For a moment when nobody watches (the background): brings the file into order on the disk itself, so that it
    /// also outlives a dead battery. Takes some milliseconds.
    static void settle();
};

}  // namespace eng
