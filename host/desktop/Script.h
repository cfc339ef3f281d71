#pragma once
// The script console: one command a line, "#" begins a comment, and the first failing line ends the run. README.md has
// an example; `Script.cpp` has the commands in one table. A first line that begins with "# --" holds options for the
// run, so that a script always meets the same day and player.
#include <fstream>
#include <string>
#include <vector>

class Game;

class Script {
  public:
    /// "-" is standard input. What is wrong, or "".
    std::string open(const std::string& file);
    const std::vector<std::string>& options() const { return options_; }
    /// The exit status: 1 when a line failed.
    int run(Game& game);
    /// All of these lines, also after one that fails. What went wrong, or "".
    static std::string execute(Game& game, const std::string& lines);

  private:
    bool next(std::string& line);
    std::string name_, first_;
    std::ifstream file_;
    std::vector<std::string> options_;
    bool begun_ = false;
    int number_ = 0;
};
