// What the guides tell an engineer to open, to run or to look up is there.
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <fstream>
#include <regex>
#include <string>
#include <vector>

#include "store/Files.h"

namespace fs = std::filesystem;

/// The end of the file or folder that a word of a guide means, as "ui/Form.h". Of programs and tests ".cpp" is left
/// away. Empty for other words.
static std::string meant(std::string word) {
    while (word.ends_with('/') || word.ends_with('.')) word.pop_back();
    while (word.starts_with("../")) word.erase(0, 3);
    if (word.starts_with("build/")) return word.substr(6);
    if (word.ends_with("Test") && word != "GoogleTest") return word;
    static const std::regex ours("(bench|Classes|engine|host|tests|tools)/.*|.*\\.(cpp|h|java|md|py)");
    return std::regex_match(word, ours) ? word : "";
}

TEST(GuidesTest, WhatTheyNameIsThere) {
    const fs::path home = eng::Files::base();
    std::vector<std::string> all, guides;
    for (auto file = fs::recursive_directory_iterator(home); file != fs::end(file); ++file) {
        const std::string name = file->path().lexically_relative(home);
        if (name.starts_with("build") || name == ".git")
            file.disable_recursion_pending();
        else
            all.push_back("/" + name);
        if (name.ends_with(".md")) guides.push_back(name);
    }
    EXPECT_FALSE(guides.empty());
    for (const std::string& guide : guides) {
        std::ifstream in(home / guide);
        const std::string text{std::istreambuf_iterator<char>(in), {}};
        static const std::regex words("[\\w./-]+");
        for (std::sregex_iterator word(text.begin(), text.end(), words), end; word != end; ++word) {
            const std::string name = "/" + meant(word->str()), source = name + ".cpp";
            const auto isIt = [&](const std::string& file) { return file.ends_with(name) || file.ends_with(source); };
            EXPECT_TRUE(name == "/" || std::ranges::any_of(all, isIt)) << guide << " names " << word->str();
        }
    }
}
