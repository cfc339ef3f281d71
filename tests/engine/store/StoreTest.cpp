#include "store/Store.h"

#include <gtest/gtest.h>
#include <sqlite3.h>
#include <sys/resource.h>
#include <unistd.h>

#include <csignal>
#include <filesystem>
#include <fstream>

#include "KilledChild.h"
#include "base/Log.h"
#include "store/Files.h"

using eng::Store;
namespace fs = std::filesystem;

namespace {

class StoreTest : public testing::Test {
  protected:
    StoreTest() : folder(fs::temp_directory_path() / ("store" + std::to_string(::getpid()))), file(folder / "save.db") {
        fs::remove_all(folder);
        fs::create_directories(folder);
    }
    ~StoreTest() override {
        Store::close();
        fs::remove_all(folder);
    }
    int setAside() const {
        int count = 0;
        for (const auto& entry : fs::directory_iterator(folder)) {
            const std::string name = entry.path().filename();
            count += name.find(".damaged") != name.npos && !name.ends_with("-wal");
        }
        return count;
    }

    const fs::path folder, file;
};

TEST_F(StoreTest, KeepsEveryKindAndWritesOnlyWhatWasSet) {
    ASSERT_TRUE(Store::open(file));
    EXPECT_EQ(Store::getInt("missing", 7), 7);
    EXPECT_FALSE(Store::has("missing"));
    Store::setBool("bool", true);
    Store::setInt("int", -2147483647);
    Store::setFloat("float", 0.1f);
    Store::setText("text", "花 ' ; DROP TABLE saved");
    Store::setText("empty", "");
    Store::setInt("gone", 1);
    Store::flush();
    Store::remove("gone");
    EXPECT_EQ(Store::getInt("gone", 5), 5);
    Store::setInt("back", 1);
    Store::remove("back");
    Store::setInt("back", 2);

    ASSERT_TRUE(Store::open(file));  // closes and reads again
    EXPECT_TRUE(Store::getBool("bool"));
    EXPECT_EQ(Store::getInt("int"), -2147483647);
    EXPECT_EQ(Store::getFloat("float"), 0.1f);
    EXPECT_EQ(Store::getText("text"), "花 ' ; DROP TABLE saved");
    EXPECT_EQ(Store::getText("empty", "absent"), "");
    EXPECT_FALSE(Store::has("gone"));
    EXPECT_EQ(Store::getInt("back"), 2);
    EXPECT_EQ(Store::getText("int"), "-2147483647");
    EXPECT_EQ(Store::getInt("text", 3), 0);
}

// The child changes two keys together and says when the flush has returned. GoogleTest runs "DeathTest"s first, while
// the program has one thread and can be copied safely.
using StoreDeathTest = StoreTest;
TEST_F(StoreDeathTest, AKilledProcessLosesNothingThatWasFlushed) {
    int told = 0;
    for (int round = 0; round < 8; round++) {
        const auto work = [this, told](const auto& tell) {
            if (!Store::open(file)) ::_exit(1);
            for (int i = told + 1;; i++) {
                Store::setInt("a", i);
                Store::setText("b" + std::to_string(i % 50), std::string(static_cast<size_t>(i % 700), 'x'));
                Store::setInt("c", i);
                Store::flush();
                tell(i);
            }
        };
        told = lastToldByKilledChild(100 + round * 13, told, work);

        ASSERT_TRUE(Store::open(file));
        EXPECT_GE(Store::getInt("a"), told);
        EXPECT_EQ(Store::getInt("a"), Store::getInt("c"));
        EXPECT_EQ(Store::getText("b" + std::to_string(told % 50)).size(), static_cast<size_t>(told % 700));
        told = Store::getInt("a");
        Store::close();
    }
    EXPECT_EQ(setAside(), 0);
}

TEST_F(StoreTest, ADamagedFileIsSetAsideAndReported) {
    const auto fill = [&] {
        ASSERT_TRUE(Store::open(file));
        for (int i = 0; i < 3000; i++) Store::setText("key" + std::to_string(i), "some words of the player");
        Store::close();
    };
    const std::pair<const char*, std::function<void()>> damages[] = {
        {"emptied", [&] { fs::resize_file(file, 0); }},
        {"cut off", [&] { fs::resize_file(file, fs::file_size(file) / 2); }},
        {"not a store", [&] { std::ofstream(file) << std::string(5000, '?'); }},
        {"holes in the middle",
         [&] {
             std::fstream bytes(file, std::ios::in | std::ios::out | std::ios::binary);
             bytes.seekp(8192);
             bytes << std::string(20000, '\xff');
         }},
        {"somebody else's",
         [&] {
             fs::remove(file);
             sqlite3* other = nullptr;
             sqlite3_open(file.c_str(), &other);
             sqlite3_exec(other, "CREATE TABLE saved(a, b, c)", nullptr, nullptr, nullptr);
             sqlite3_close(other);
         }},
    };
    int count = 0;
    for (const auto& [name, damage] : damages) {
        SCOPED_TRACE(name);
        fill();
        damage();
        const auto size = fs::file_size(file);
        const int warnings = eng::warningCount();
        ASSERT_TRUE(Store::open(file));
        EXPECT_GT(eng::warningCount(), warnings);
        EXPECT_EQ(setAside(), ++count);
        const std::string aside = file.string() + ".damaged" + (count > 1 ? std::to_string(count) : "");
        EXPECT_EQ(fs::file_size(aside), size);
        EXPECT_FALSE(Store::has("key1"));
        Store::setInt("new", 1);
        ASSERT_TRUE(Store::open(file));
        EXPECT_EQ(Store::getInt("new"), 1);
        Store::close();
        fs::remove(file);
    }
}

TEST_F(StoreTest, ALockedOrUnwritableFileLeavesTheGameRunning) {
    ASSERT_TRUE(Store::open(file));
    Store::setInt("coins", 50);
    Store::close();
    sqlite3* other = nullptr;
    sqlite3_open(file.c_str(), &other);
    ASSERT_EQ(sqlite3_exec(other, "BEGIN EXCLUSIVE", nullptr, nullptr, nullptr), SQLITE_OK);
    const fs::path below = file / "no" / "folder.db";
    for (const fs::path& path : {file, below}) {
        const int warnings = eng::warningCount();
        EXPECT_FALSE(Store::open(path));
        EXPECT_GT(eng::warningCount(), warnings);
        Store::setInt("coins", 1);
        EXPECT_FALSE(Store::flush());
        EXPECT_EQ(Store::getInt("coins"), 1);
    }
    sqlite3_close(other);
    EXPECT_EQ(setAside(), 0);
    ASSERT_TRUE(Store::open(file));
    EXPECT_EQ(Store::getInt("coins"), 50);
}

// No file of this process may grow any more: as on a full disk, every write fails.
TEST_F(StoreTest, AFullDiskIsToldAndTheNextFlushTriesAgain) {
    ASSERT_TRUE(Store::open(file));
    Store::setInt("coins", 50);
    ASSERT_TRUE(Store::flush());
    rlimit usual;
    ::getrlimit(RLIMIT_FSIZE, &usual);
    const auto before = std::signal(SIGXFSZ, SIG_IGN);
    const rlimit full = {1024, usual.rlim_max};
    ::setrlimit(RLIMIT_FSIZE, &full);
    Store::setInt("coins", 70);
    const bool first = Store::flush(), second = Store::flush();
    ::setrlimit(RLIMIT_FSIZE, &usual);
    std::signal(SIGXFSZ, before);
    EXPECT_FALSE(first || second);
    EXPECT_TRUE(Store::flush());
    ASSERT_TRUE(Store::open(file));
    EXPECT_EQ(Store::getInt("coins"), 70);
}

TEST_F(StoreTest, FilesAreFoundInOrderAndWrittenWhole) {
    using eng::Files;
    const std::string base = Files::base(), writable = Files::writable();
    Files::setWritable(folder / "goods");
    ASSERT_TRUE(Files::write("a.txt", "inner"));
    ASSERT_TRUE(Files::write("deep/b.txt", "b"));
    ASSERT_TRUE(Files::write((folder / "a.txt").string(), "outer"));
    EXPECT_FALSE(Files::write("deep", "a folder stands there"));
    Files::setBase(folder);
    EXPECT_EQ(Files::readText("deep/b.txt"), "");
    Files::addSearchPath("goods");
    EXPECT_EQ(Files::readText("deep/b.txt"), "b");
    EXPECT_EQ(Files::readText("a.txt"), "outer");
    EXPECT_EQ(Files::find("deep"), "");
    EXPECT_EQ(Files::find(""), "");
    Files::setBase(base);
    Files::setWritable(writable);
}

}  // namespace
