/*
 * Drives the saved-value store against real files: plain use, killed processes, damaged bytes,
 * locked, unwritable and full disks, and at the end the lookup of files. A case sets values,
 * flushes or closes, and opens the file again, because only a new open shows what reached the
 * disk. Store is used through static calls, so its state passes from case to case and the fixture
 * closes it after each. What an open found is read from Store::state(), and eng::warningCount() is
 * compared before and after to see whether a fault was reported.
 */
#include "store/Store.h"

#include <gtest/gtest.h>
#include <sqlite3.h>
#include <sys/resource.h>
#include <unistd.h>

#include <algorithm>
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
    // Counts the damaged files that were put aside, without their logs: save.db.damaged and
    // save.db.damaged-wal together make one.
    int setAside() const {
        int count = 0;
        for (const auto& entry : fs::directory_iterator(folder)) {
            const std::string name = entry.path().filename();
            count += name.find(".damaged") != name.npos && !name.ends_with("-wal");
        }
        return count;
    }

    // The order matters: members are initialised as declared, and file is built from folder.
    const fs::path folder, file;
};

TEST_F(StoreTest, KeepsEveryKindAndWritesOnlyWhatWasSet) {
    ASSERT_TRUE(Store::open(file));
    EXPECT_EQ(Store::getInt("missing", 7), 7);
    EXPECT_FALSE(Store::has("missing"));
    Store::setBool("bool", true);
    Store::setInt("int", -1900000000);
    Store::setFloat("float", 0.1f);
    Store::setText("text", "花 ' ; DROP TABLE saved");
    Store::setText("empty", "");
    Store::setInt("gone", 1);
    // The flush puts "gone" into the file, so its removal has to delete a saved row. "back"
    // changes three times with no flush between, and the last change counts.
    Store::flush();
    Store::remove("gone");
    EXPECT_EQ(Store::getInt("gone", 5), 5);
    Store::setInt("back", 1);
    Store::remove("back");
    Store::setInt("back", 2);

    ASSERT_TRUE(Store::open(file));  // closes and reads again
    EXPECT_TRUE(Store::getBool("bool"));
    EXPECT_EQ(Store::getInt("int"), -1900000000);
    EXPECT_EQ(Store::getFloat("float"), 0.1f);
    EXPECT_EQ(Store::getText("text"), "花 ' ; DROP TABLE saved");
    EXPECT_EQ(Store::getText("empty", "absent"), "");
    EXPECT_FALSE(Store::has("gone"));
    EXPECT_EQ(Store::getInt("back"), 2);
    // A value can be read as another kind: a number as its digits, and a text that is no number as
    // 0, not as the fallback 3, because the key exists.
    EXPECT_EQ(Store::getText("int"), "-1900000000");
    EXPECT_EQ(Store::getInt("text", 3), 0);
}

// The child changes two keys together and says when the flush has returned. GoogleTest runs "DeathTest"s first, while
// the program has one thread and can be copied safely.
using StoreDeathTest = StoreTest;
TEST_F(StoreDeathTest, AKilledProcessLosesNothingThatWasFlushed) {
    int told = 0;
    for (int round = 0; round < 8; round++) {
        const auto work = [this, told](const auto& tell) {
            // _exit runs no destructors, so the child cannot delete the folder that the parent
            // still needs.
            if (!Store::open(file)) ::_exit(1);
            for (int i = told + 1;; i++) {
                Store::setInt("a", i);
                // Fifty keys are rewritten in turn with texts of changing length: i = 1234 puts
                // 534 letters into b34.
                Store::setText("b" + std::to_string(i % 50), std::string(static_cast<size_t>(i % 700), 'x'));
                Store::setInt("c", i);
                Store::flush();
                tell(i);
            }
        };
        told = lastToldByKilledChild(100 + round * 13, told, work);

        ASSERT_TRUE(Store::open(file));
        // More than told is allowed, as the child may die after a flush has returned but before it
        // could tell.
        EXPECT_GE(Store::getInt("a"), told);
        // Both keys went into the same flush, so a flush cut short must leave both old or both
        // new.
        EXPECT_EQ(Store::getInt("a"), Store::getInt("c"));
        EXPECT_EQ(Store::getText("b" + std::to_string(told % 50)).size(), static_cast<size_t>(told % 700));
        told = Store::getInt("a");
        // An SQLite connection must not be carried into a forked child, so the parent closes
        // before the next round.
        Store::close();
    }
    EXPECT_EQ(setAside(), 0);
}

TEST_F(StoreTest, OfADamagedFileTheSoundRowsAreKeptAndTheRestComesFromTheCopy) {
    // The word shows which writing a value came from, and the length depends on the key: value(5,
    // "new") has 3 + 5 = 8 characters, as has the old one, which is the size checked at the end of
    // each round.
    const auto value = [](int i, const char* when) { return when + std::string(static_cast<size_t>(i % 400), 'x'); };
    const auto write = [&](const char* when) {
        ASSERT_TRUE(Store::open(file));
        for (int i = 0; i < 900; i++) Store::setText("key" + std::to_string(i), value(i, when));
        Store::close();
    };
    const fs::path copy = file.string() + ".copy";
    // Opening for reading as well as writing keeps the other bytes; opening for writing alone
    // would empty the file.
    const auto overwrite = [&](size_t place, const std::string& with) {
        std::fstream bytes(file, std::ios::in | std::ios::out | std::ios::binary);
        bytes.seekp(static_cast<std::streamoff>(place));
        bytes << with;
    };
    const struct {
        const char* name;
        std::function<void()> damage;
        int newest;  // at least so many of the 900
    } cases[] = {
        {"gone", [&] { fs::remove(file); }, 0},
        {"emptied", [&] { fs::resize_file(file, 0); }, 0},
        {"cut off", [&] { fs::resize_file(file, fs::file_size(file) / 2); }, 300},
        {"not a store", [&] { std::ofstream(file) << std::string(5000, '?'); }, 0},
        {"its header", [&] { overwrite(0, std::string(60, '?')); }, 900},
        {"the byte that lets it be written", [&] { overwrite(18, "\3"); }, 900},
        {"the root of its tree", [&] { overwrite(1024, std::string(1024, '?')); }, 800},
        {"the name of the table", [&] { overwrite(1000, std::string(24, '?')); }, 900},
        {"holes in the middle", [&] { overwrite(8192, std::string(20000, '\xff')); }, 700},
    };
    int count = 0;
    for (const auto& [name, damage, newest] : cases) {
        SCOPED_TRACE(name);
        write("old");
        // The copy left by the old writing is laid by and put back after the new one. File and
        // copy then differ in every value, so each value read later shows where it came from.
        fs::copy_file(copy, folder / "old");
        write("new");
        fs::rename(folder / "old", copy);
        damage();
        const bool kept = fs::exists(file);
        const auto size = kept ? fs::file_size(file) : 0;
        const int warnings = eng::warningCount();
        ASSERT_TRUE(Store::open(file));
        EXPECT_EQ(Store::state(), Store::mended);
        EXPECT_GT(eng::warningCount(), warnings);
        int fresh = 0;
        for (int i = 0; i < 900; i++) {
            const std::string saved = Store::getText("key" + std::to_string(i));
            fresh += saved == value(i, "new");
            EXPECT_TRUE(saved == value(i, "new") || saved == value(i, "old")) << i;
        }
        EXPECT_GE(fresh, newest);
        EXPECT_EQ(setAside(), count += kept);
        // The first file put aside has no number, later ones do: .damaged, .damaged2 and so on up
        // to .damaged8. The nine cases make eight, since "gone" leaves nothing to put aside.
        const std::string aside = file.string() + ".damaged" + (count > 1 ? std::to_string(count) : "");
        if (kept) {
            EXPECT_EQ(fs::file_size(aside), size);
        }
        ASSERT_TRUE(Store::open(file));  // the new file is sound
        EXPECT_EQ(Store::state(), Store::sound);
        EXPECT_EQ(Store::getText("key5").size(), 8u);
    }
    Store::close();
    // With the copy gone as well there is nothing to take rows from, so the state is lost and not
    // mended.
    fs::remove(copy);
    std::ofstream(file) << std::string(5000, '?');
    ASSERT_TRUE(Store::open(file));
    EXPECT_EQ(Store::state(), Store::lost);
}

// Each row is sound, and so is each page; but the next change of a value would not find the one before.
TEST_F(StoreTest, PagesThatChangedTheirPlacesAreNoticed) {
    ASSERT_TRUE(Store::open(file));
    for (int i = 0; i < 900; i++) Store::setInt("key" + std::to_string(i), i);
    Store::close();
    std::string bytes(fs::file_size(file), ' ');
    std::ifstream(file, std::ios::binary).read(bytes.data(), static_cast<std::streamsize>(bytes.size()));
    // Exchanges the 1024 bytes from 10240 with the 1024 bytes from 11264; each block stays whole
    // and only its place is wrong.
    std::swap_ranges(&bytes[10240], &bytes[11264], &bytes[11264]);
    std::ofstream(file, std::ios::binary) << bytes;
    ASSERT_TRUE(Store::open(file));
    EXPECT_EQ(Store::state(), Store::mended);
    // Changing every value after the repair shows that a change reaches the row that is read back:
    // key7 goes from 7 to 14.
    for (int i = 0; i < 900; i++) Store::setInt("key" + std::to_string(i), 2 * i);
    ASSERT_TRUE(Store::open(file));
    for (int i = 0; i < 900; i++) EXPECT_EQ(Store::getInt("key" + std::to_string(i)), 2 * i);
}

// Killed before its table was made: a new player, and nothing that is worth a word.
TEST_F(StoreTest, AFileOfTheVeryFirstMomentIsSimplyBegunAgain) {
    const auto left = [&](const char* sql) {
        sqlite3* begun = nullptr;
        sqlite3_open(file.c_str(), &begun);
        sqlite3_exec(begun, sql, nullptr, nullptr, nullptr);
        sqlite3_close(begun);
    };
    for (const char* sql : {"", "PRAGMA page_size=1024; PRAGMA journal_mode=WAL"}) {
        SCOPED_TRACE(sql);
        Store::close();
        for (const auto& entry : fs::directory_iterator(folder)) fs::remove(entry.path());
        std::ofstream(file).close();
        left(sql);
        ASSERT_EQ(fs::file_size(file), *sql ? 1024u : 0u);
        if (!*sql) {  // and the journal of what was to be its first page
            const char begun[] =
                "\xd9\xd5\x05\xf9\x20\xa1\x63\xd7\xff\xff\xff\xff\xd8\x4e\xe4\x2d\0\0\0\0\0\0\2\0\0\0\4";
            std::ofstream(file.string() + "-journal", std::ios::binary)
                << std::string(begun, sizeof begun) + std::string(512 - sizeof begun, '\0');
        }
        const int warnings = eng::warningCount();
        ASSERT_TRUE(Store::open(file));
        EXPECT_EQ(Store::state(), Store::sound);
        Store::setInt("coins", 5);
        EXPECT_TRUE(Store::flush());
        EXPECT_EQ(eng::warningCount(), warnings);
        EXPECT_EQ(setAside(), 0);
    }
}

// Wherever one byte has changed, in the file or in the log of a killed game, at most a page of rows is older or gone,
// and never is a value wrong.
TEST_F(StoreDeathTest, OneChangedByteCostsAlmostNothing) {
    const fs::path killed = folder / "killed.db", both[] = {file, file.string() + "-wal"};
    lastToldByKilledChild(1, 0, [&](const auto& tell) {
        Store::open(killed);
        for (int i = 0; i < 300; i++) Store::setInt("key" + std::to_string(i), 1000 + i);
        Store::flush();
        Store::settle();
        fs::remove(killed.string() + ".copy");
        // Keys 150 to 299 are written again with the value they had, 300 to 449 for the first
        // time, so a key has one right value whichever of its rows survives. The flush after every
        // tenth key falls on 449 too, so nothing is left unflushed.
        for (int i = 150; i < 450; i++) {
            Store::setInt("key" + std::to_string(i), 1000 + i);
            if (i % 10 == 9) Store::flush();
        }
        // The child dies with the store still open, so the log stays beside the file, and both can
        // be copied below.
        tell(1);
    });
    for (const fs::path& damaged : both) {
        const auto size = fs::file_size(killed.string() + (damaged == file ? "" : "-wal"));
        // The beginning is tried every 31 bytes, the rest in strides of 2511: 0, 31 and so on to
        // 1209, then 3720.
        for (size_t place = 0; place < size; place += place < 1200 ? 31 : 2511) {
            SCOPED_TRACE(damaged.string() + " " + std::to_string(place));
            Store::close();
            // Each round starts from the two killed files alone; a copy left by the round before
            // could supply rows that the damaged pair has lost.
            for (const auto& entry : fs::directory_iterator(folder))
                if (!entry.path().filename().string().starts_with("killed")) fs::remove(entry.path());
            fs::copy_file(killed, file);
            fs::copy_file(killed.string() + "-wal", both[1]);
            std::fstream bytes(damaged, std::ios::in | std::ios::out | std::ios::binary);
            bytes.seekg(static_cast<std::streamoff>(place));
            const char byte = static_cast<char>(bytes.get() ^ 0x15);
            // A file stream needs a seek between reading and writing, and get() has moved the
            // place on by one.
            bytes.seekp(static_cast<std::streamoff>(place));
            bytes.put(byte);
            bytes.close();
            ASSERT_TRUE(Store::open(file));
            int there = 0;
            for (int i = 0; i < 450; i++) {
                const int saved = Store::getInt("key" + std::to_string(i));
                there += saved == 1000 + i;
                // A missing key reads as 0, so a row may be lost, but a value other than the one
                // written fails the test.
                EXPECT_TRUE(saved == 1000 + i || saved == 0) << i << " is " << saved;
            }
            EXPECT_GE(there, 400);
        }
    }
}

// --- what cannot be written ---

TEST_F(StoreTest, ALockedOrUnwritableFileLeavesTheGameRunning) {
    ASSERT_TRUE(Store::open(file));
    Store::setInt("coins", 50);
    Store::close();
    sqlite3* other = nullptr;
    sqlite3_open(file.c_str(), &other);
    ASSERT_EQ(sqlite3_exec(other, "BEGIN EXCLUSIVE", nullptr, nullptr, nullptr), SQLITE_OK);
    // A regular file stands where a folder would be needed, so this path can never be opened.
    const fs::path below = file / "no" / "folder.db";
    EXPECT_FALSE(Store::open(file));
    EXPECT_EQ(Store::state(), Store::inUse);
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
    // The 1 that was set while the file was locked has not reached it.
    EXPECT_EQ(Store::getInt("coins"), 50);
}

// As the system's own user, which may write everywhere, the test steps back for a moment.
TEST_F(StoreTest, AFileThatCannotBeWrittenIsStillRead) {
    ASSERT_TRUE(Store::open(file));
    Store::setInt("coins", 50);
    Store::setText("long", std::string(3000, 'x'));
    Store::close();
    // allow(0) takes the right to write from file and folder, and allow(0200) returns it to the
    // owner. The folder counts too, because SQLite creates its journal or log beside the file.
    const auto allow = [&](unsigned writing) {
        fs::permissions(file, fs::perms(0444 | writing));
        fs::permissions(folder, fs::perms(0555 | writing));
    };
    allow(0);
    const uid_t user = ::geteuid();
    ASSERT_TRUE(user != 0 || ::seteuid(65534) == 0);
    // The results are only judged after the user and the permissions are restored; the fixture
    // needs both to delete the folder.
    const bool opened = Store::open(file), flushed = Store::flush();
    ASSERT_TRUE(user != 0 || ::seteuid(user) == 0);
    allow(0200);
    EXPECT_FALSE(opened || flushed);
    EXPECT_EQ(Store::state(), Store::unsaved);
    EXPECT_EQ(Store::getInt("coins"), 50);
    EXPECT_EQ(Store::getText("long").size(), 3000u);
}

/// No file of this process may grow any more: as on a full disk, every write fails.
struct FullDisk {
    explicit FullDisk(rlim_t room) {
        ::getrlimit(RLIMIT_FSIZE, &usual);
        // Only the soft limit is lowered. An ordinary process could not raise the hard one again.
        const rlimit full = {room, usual.rlim_max};
        ::setrlimit(RLIMIT_FSIZE, &full);
    }
    // The limit is lifted first, so no write can run into it once the signal has its former effect
    // again.
    ~FullDisk() {
        ::setrlimit(RLIMIT_FSIZE, &usual);
        std::signal(SIGXFSZ, before);
    }
    rlimit usual{};
    // A write beyond the limit raises SIGXFSZ, which by default ends the process; when it is
    // ignored, the write fails with an error instead. Members are initialised before the
    // constructor's body, so this holds before the limit is set.
    void (*const before)(int) = std::signal(SIGXFSZ, SIG_IGN);
};

TEST_F(StoreTest, AFullDiskIsToldAndTheNextFlushTriesAgain) {
    ASSERT_TRUE(Store::open(file));
    Store::setInt("coins", 50);
    ASSERT_TRUE(Store::flush());
    {
        const FullDisk full(1024);
        Store::setInt("coins", 70);
        EXPECT_FALSE(Store::flush());
        // Failing a second time shows that the change is still waiting. The flush after this block
        // then saves the 70 without another set.
        EXPECT_FALSE(Store::flush());
    }
    EXPECT_TRUE(Store::flush());
    ASSERT_TRUE(Store::open(file));
    EXPECT_EQ(Store::getInt("coins"), 70);
}

// The player is told to make some room, and does.
TEST_F(StoreTest, AFileThatFoundNoRoomAtTheStartIsBegunAsSoonAsThereIsSome) {
    // found is the state expected once there is room and the delayed start has taken place; until
    // then it is unsaved in every case.
    const struct {
        const char* name;
        std::function<void()> damage;
        Store::State found;
    } cases[] = {
        {"sound", [] {}, Store::sound},
        {"damaged", [&] { std::fstream(file).seekp(1500) << std::string(900, '?'); }, Store::mended},
        {"gone", [&] { fs::remove(file); }, Store::mended},
        {"a new player", [&] { fs::remove_all(folder); }, Store::sound},
    };
    // With room 0 no file can take a byte, with 1024 the first kilobyte still succeeds, so the
    // start fails at different points.
    for (const rlim_t room : {0, 1024})
        for (const auto& [name, damage, found] : cases) {
            SCOPED_TRACE(name + std::string(", room for ") + std::to_string(room));
            ASSERT_TRUE(Store::open(file));
            Store::setInt("coins", 50);
            Store::setText("long", std::string(3000, 'x'));
            Store::close();
            damage();
            {
                const FullDisk full(room);
                Store::open(file);
                Store::setInt("gems", 7);
                EXPECT_FALSE(Store::flush());
                EXPECT_EQ(Store::state(), Store::unsaved);
            }
            Store::setInt("gems", 8);
            EXPECT_TRUE(Store::flush());
            EXPECT_EQ(Store::state(), found);
            ASSERT_TRUE(Store::open(file));
            EXPECT_EQ(Store::state(), Store::sound);
            EXPECT_EQ(Store::getInt("gems"), 8);
            // A damaged or missing file gets its coins back, but for the new player the whole
            // folder went, and the copy with it.
            EXPECT_EQ(Store::getInt("coins"), std::string(name) == "a new player" ? 0 : 50);
        }
}

TEST_F(StoreTest, FilesAreFoundInOrderAndWrittenWhole) {
    using eng::Files;
    // These folders are settings shared by the whole program, so the former ones are put back at
    // the end.
    const std::string base = Files::base(), writable = Files::writable();
    Files::setWritable(folder / "goods");
    ASSERT_TRUE(Files::write("a.txt", "inner"));
    ASSERT_TRUE(Files::write("deep/b.txt", "b"));
    ASSERT_TRUE(Files::write((folder / "a.txt").string(), "outer"));
    EXPECT_FALSE(Files::write("deep", "a folder stands there"));
    Files::setBase(folder);
    // The file lies in goods, which is the writable folder but is not searched until it is added
    // as a path.
    EXPECT_EQ(Files::readText("deep/b.txt"), "");
    Files::addSearchPath("goods");
    EXPECT_EQ(Files::readText("deep/b.txt"), "b");
    // a.txt is in both places, and the base comes before the added path.
    EXPECT_EQ(Files::readText("a.txt"), "outer");
    EXPECT_EQ(Files::find("deep"), "");
    EXPECT_EQ(Files::find(""), "");
    Files::setBase(base);
    Files::setWritable(writable);
}

}  // namespace
