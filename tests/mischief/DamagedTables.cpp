/*
 * Runs the whole game with one of its tables damaged and tells whether it survived. A number
 * stands for one table and one kind of damage. `play` forks, and the child builds a folder that
 * links to the real files except for the damaged table, starts the game there and makes all
 * visits. The parent learns the outcome from how the child ended.
 */
#include "mischief/DamagedTables.h"

#include <rapidjson/document.h>
#include <rapidjson/stringbuffer.h>
#include <rapidjson/writer.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <cctype>
#include <cstdio>
#include <filesystem>
#include <fstream>
#include <functional>
#include <sstream>
#include <vector>

#include "Playground.h"
#include "app/GameApp.h"
#include "desktop/Game.h"
#include "mischief/Visits.h"

namespace fs = std::filesystem;
using std::string;

static string rewrite(const string& text, const std::function<void(rapidjson::Document&)>& change) {
    rapidjson::Document table;
    table.Parse(text.c_str());
    if (!table.HasParseError() && table.IsArray()) change(table);
    rapidjson::StringBuffer out;
    rapidjson::Writer<rapidjson::StringBuffer> writer(out);
    table.Accept(writer);
    return out.GetString();
}

static string withoutHalfOfItsRows(const string& text) {
    return rewrite(text, [](rapidjson::Document& table) {
        // `kept` is worked out once, before rows go: of five rows two stay.
        for (rapidjson::SizeType kept = table.Size() / 2; table.Size() > kept;) table.PopBack();
    });
}

/// Each row keeps its first column, which is its id.
static string emptyRows(const string& text) {
    return rewrite(text, [](rapidjson::Document& table) {
        for (auto& row : table.GetArray())
            while (row.IsObject() && row.MemberCount() > 1) row.EraseMember(row.MemberEnd() - 1);
    });
}

/// Every second number of a row, also of those that stand in texts, but for its id.
static string hugeNumbers(const string& text) {
    // Works on the text and not on parsed values, to reach numbers within strings. `inRow` counts
    // whole numbers since the last brace and every second one is replaced by the largest 32-bit
    // int: {"id":1001,"a":5,"b":7} gets a huge `a` and keeps `id` and `b`.
    string out;
    int inRow = 0;
    for (std::size_t i = 0; i < text.size();) {
        const bool begins = std::isdigit(static_cast<unsigned char>(text[i])) && i > 0 &&
                            string("[,: ").find(text[i - 1]) != string::npos;
        if (text[i] == '{') inRow = 0;
        if (!begins) {
            out += text[i++];
            continue;
        }
        const std::size_t end = text.find_first_not_of("0123456789", i);
        // A number with a fraction is not whole; it is copied as it stands and not counted.
        const bool whole = end != string::npos && string("],} \"\n").find(text[end]) != string::npos;
        out += whole && ++inRow % 2 == 0 ? "2147483647" : text.substr(i, end - i);
        i = std::min(end, text.size());
    }
    return out;
}

static constexpr struct {
    const char* name;
    string (*change)(const string&);
} kDamages[] = {{"cut off", [](const string& text) { return text.substr(0, text.size() / 2); }},
                {"without half of its rows", withoutHalfOfItsRows},
                {"with empty rows", emptyRows},
                {"with huge numbers", hugeNumbers}};
static constexpr int kKinds = static_cast<int>(std::size(kDamages));

// Read once and sorted, as a folder lists its files in no fixed order. So a number keeps its
// meaning, also after the child has changed its folder.
static const std::vector<fs::path>& tables() {
    static const std::vector<fs::path> all = [] {
        std::vector<fs::path> found;
        for (const auto& file : fs::directory_iterator("res/config")) found.push_back(file.path().filename());
        std::ranges::sort(found);
        return found;
    }();
    return all;
}

int DamagedTables::count() { return static_cast<int>(tables().size()) * kKinds; }

string DamagedTables::describe(int number) {
    // With four kinds, number 6 is the second table (6 / 4 = 1) with empty rows (6 % 4 = 2).
    return tables()[static_cast<std::size_t>(number / kKinds)].string() + " " + kDamages[number % kKinds].name;
}

/// The game's folder once more: links to everything but the damaged table.
static void makeFolder(int number, const fs::path& place) {
    // Absolute, because the links are followed from another folder.
    const fs::path real = fs::absolute("res"), config = place / "res" / "config";
    playground::clear(place);
    fs::create_directories(config);
    for (const auto& each : fs::directory_iterator(real))
        if (each.path().filename() != "config") fs::create_symlink(each.path(), place / "res" / each.path().filename());
    const fs::path& damaged = tables()[static_cast<std::size_t>(number / kKinds)];
    for (const fs::path& table : tables())
        if (table != damaged) fs::create_symlink(real / "config" / table, config / table);
    std::stringstream text;
    text << std::ifstream(real / "config" / damaged).rdbuf();
    // The stream is a temporary, so the file is written out and closed when this line ends.
    std::ofstream(config / damaged) << kDamages[number % kKinds].change(text.str());
}

bool DamagedTables::play(int number, const string& place) {
    // A crash ends only the child, and the next number can still be played.
    const pid_t child = playground::fork();
    if (child == 0) {
        makeFolder(number, place);
        // `place` is used again below, so it must be an absolute path.
        fs::current_path(place);
        Options options;
        options.read({"--drive", "-", "--now", "2021:5:1:12:0:0", "--profile", place + "/profile"});
        {
            // The block destroys the game before `_exit`, which runs no destructors; a crash while
            // closing counts too.
            Game game(options, [] { startVellumtide(nullptr); });
            if (!game.ready()) ::_exit(1);
            // One who has everything: what can't be paid for is never tried.
            Visits::enter(game,
                          "set DataSave_PlayerJBNum int 900000\nset DataSave_PlayerZSHNum int 90000\n"
                          "set DataSave_TokenNum int 90");
            for (int seed = 1001; seed <= 1050; ++seed)
                Visits::say(game, "set DataSave_HaveSeedNum_" + std::to_string(seed) + " int 9");
            for (const string& visit : Visits::all()) Visits::make(game, visit);
        }
        ::_exit(0);
    }
    int status = 0;
    ::waitpid(child, &status, 0);
    // False for a child ended by a signal as well as for one that never got ready.
    return WIFEXITED(status) && WEXITSTATUS(status) == 0;
}
