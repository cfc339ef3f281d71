// A name that nothing uses is in the way of whoever looks for the right one.
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <regex>
#include <set>
#include <sstream>

#include "store/Files.h"

namespace {

using Words = std::multiset<std::string>;

/// What the code says, comments left out: "name", and "space::name", too.
void addWords(const std::string& code, Words& words) {
    // The qualifier is optional, so "a::b" is one match with "a" in group 1, and a plain word
    // leaves that group unmatched.
    static const std::regex word(R"((?:(\w+)::)?(\w+))");
    std::istringstream lines(code);
    for (std::string line; std::getline(lines, line);) {
        // Without "//", find gives npos, the largest value, and min keeps the whole line.
        line.resize(std::min(line.size(), line.find("//")));
        for (std::sregex_iterator it(line.begin(), line.end(), word), end; it != end; ++it) {
            // "VideoId::X" goes in as "X" and as "VideoId::X", never as "VideoId" alone.
            words.insert((*it)[2]);
            if ((*it)[1].matched) words.insert(it->str());
        }
    }
}

// The unused names must equal the expected set exactly, so the test also fails when one of the
// expected names gets a user.
TEST(NamesTest, EachHasAUser) {
    const char* const lists[] = {"MessageId", "VideoId", "PurchaseId", "ItemId", "Moment", "SaveKeys", "ProfileKeys"};
    Words used;
    for (const auto& file : std::filesystem::recursive_directory_iterator(eng::Files::base() + "/Classes")) {
        const auto isOne = [&](const char* list) { return file.path().stem() == list; };
        // The lists themselves are skipped, header and source alike, or a declaration would count
        // as its own use.
        if (file.is_regular_file() && std::ranges::none_of(lists, isOne))
            addWords(eng::Files::readText(file.path()), used);
    }

    std::set<std::string> unused;
    // A namespace, a number, a function that counts on from one, a moment, a key
    const std::regex naming(R"(namespace (\w+) \{|\b(\w+)(?: = \d{3}|\(int |\{(?:adjust|um|event)\()|_KEY\((\w+)\);)");
    for (const char* list : lists) {
        std::string code = eng::Files::readText("Classes/data/" + std::string(list) + ".h");
        code.resize(std::min(code.size(), code.find("// Taken names")));
        // Words of the list itself, counted with repeats: one is the declaration, a second means
        // that the list uses the name too.
        Words own;
        addWords(code, own);
        std::string space;
        for (std::sregex_iterator it(code.begin(), code.end(), naming), end; it != end; ++it) {
            const std::smatch& found = *it;
            // The prefix holds for the names that follow, until the next namespace. On this match
            // the name stays empty and is passed over below.
            if (found[1].matched) space = found[1].str() + "::";
            const std::string name = found[2].matched ? found[2].str() : found[3].str();
            // Names in _KEY(...) are looked for without their namespace.
            const std::string whole = found[2].matched ? space + name : name;
            if (!name.empty() && !used.contains(whole) && own.count(name) < 2) unused.insert(whole);
        }
    }
    const std::string sounds = eng::Files::readText("Classes/ui/frame/SoundManage.h");
    std::smatch list;
    // Takes the macro's words up to a blank line. Without a match the test ends here, before
    // list[1] is read.
    ASSERT_TRUE(std::regex_search(sounds, list, std::regex(R"(define VT_SOUNDS([\w\s,\\]+)\n\n)")));
    Words names;
    addWords(list[1], names);
    for (const std::string& name : names)
        if (!used.contains("RES_SOUND_ID::" + name)) unused.insert(name);

    // These are files that nobody plays.
    EXPECT_EQ(unused, (std::set<std::string>{"store_bgm", "changeclothes_effect", "modelfinish_effect"}));
}

}  // namespace
