#include "store/Store.h"

#include <sqlite3.h>
#include <sys/stat.h>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <limits>
#include <unordered_map>
#include <utility>
#include <vector>

#include "base/Log.h"
#include "store/Remains.h"

namespace eng {
namespace {

struct Value {
    SavedCell::Kind kind = SavedCell::none;  // none once it was removed
    bool changed = false;                    // since the last flush
    int number = 0;
    float fraction = 0;
    std::string words;

    SavedCell cell() const { return {kind, number, fraction, words}; }
};

struct Hash {
    using is_transparent = void;
    size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};
using Values = std::unordered_map<std::string, Value, Hash, std::equal_to<>>;

// The log beside the file grows with each flush and is folded into the file while nobody watches. Only a very long
// session reaches this many pages and pays for it in a frame.
constexpr int kLongestLog = 16000;

bool isDamage(int result) {
    result &= 0xff;
    return result == SQLITE_CORRUPT || result == SQLITE_NOTADB || result == SQLITE_ERROR || result == SQLITE_SCHEMA;
}

template <class Number>
Number clamped(double number) {
    using Limits = std::numeric_limits<Number>;
    if (std::isnan(number)) return 0;
    if (number <= static_cast<double>(Limits::lowest())) return Limits::lowest();
    return number < static_cast<double>(Limits::max()) ? static_cast<Number>(number) : Limits::max();
}

void take(Values& values, std::string_view key, const SavedCell& cell) {
    if (cell.kind == SavedCell::none) {
        values.erase(std::string(key));
        return;
    }
    Value& value = values[std::string(key)];
    value.kind = cell.kind;
    value.number = clamped<int>(static_cast<double>(cell.number));
    value.fraction = clamped<float>(cell.fraction);
    value.words = cell.words;
}

bool exists(const std::string& path) {
    std::error_code hidden;
    return std::filesystem::exists(path, hidden);
}

std::uintmax_t sizeOf(const std::string& path) {
    std::error_code missing;
    const std::uintmax_t size = std::filesystem::file_size(path, missing);
    return missing ? 0 : size;
}

/// One SQLite file with its log, open or not.
class Connection {
  public:
    ~Connection() { close(); }
    bool isOpen() const { return db_; }
    int log() const { return log_; }  // pages not yet folded into the file

    int open(const std::string& path) {
        int result = sqlite3_open_v2(path.c_str(), &db_, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr);
        if (result != SQLITE_OK) return result;
        const bool mayWrite = sqlite3_db_readonly(db_, "main") == 0;
        sqlite3_busy_timeout(db_, 500);
        // One process at a time, which also saves the shared index beside the file. A commit is handed to the system
        // and not awaited: that outlives the process, and `settle` cares for the machine. Small pages make short
        // commits. What was removed leaves no trace that could pass for a value in a damaged file.
        const std::string size = "PRAGMA page_size=" + std::to_string(kPageSize);
        for (const char* setting :
             {"PRAGMA locking_mode=EXCLUSIVE", size.c_str(), "PRAGMA journal_mode=WAL", "PRAGMA synchronous=OFF",
              "PRAGMA wal_autocheckpoint=0", "PRAGMA cache_size=-4096", "PRAGMA secure_delete=ON"}) {
            if ((result = run(setting)) != SQLITE_OK) break;
        }
        // A changed byte in its header makes a file read-only that the system lets us write.
        if (sqlite3_db_readonly(db_, "main") == 1) return mayWrite ? SQLITE_CORRUPT : SQLITE_READONLY;
        if (result != SQLITE_OK) return result;
        sqlite3_db_config(db_, SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);  // a damaged file stays as it is
        log_ = static_cast<int>(sizeOf(path + "-wal") / kPageSize);
        sqlite3_wal_hook(
            db_,
            [](void* log, sqlite3*, const char*, int pages) {
                *static_cast<int*>(log) = pages;
                return SQLITE_OK;
            },
            &log_);
        return SQLITE_OK;
    }

    int makeTable() { return run("CREATE TABLE saved(key TEXT PRIMARY KEY, value, sum) WITHOUT ROWID"); }

    /// All rows, if the file is in perfect order.
    int read(Values& values) {
        const auto check = [](void*, int, char** answer, char**) {
            return answer[0] && std::string_view(answer[0]) == "ok" ? 0 : 1;
        };
        int result = sqlite3_exec(db_, "PRAGMA quick_check(1)", check, nullptr, nullptr);
        if (result != SQLITE_OK) return result == SQLITE_ABORT ? SQLITE_CORRUPT : result;
        sqlite3_stmt* rows = nullptr;
        result = sqlite3_prepare_v2(db_, "SELECT key, value, sum FROM saved", -1, &rows, nullptr);
        std::string last;  // they come in their order, or a page stands where it doesn't belong
        while (result == SQLITE_OK || result == SQLITE_ROW) {
            result = sqlite3_step(rows);
            if (result != SQLITE_ROW) break;
            const std::string_view key = words(rows, 0);
            SavedCell cell;
            switch (sqlite3_column_type(rows, 1)) {
                case SQLITE_INTEGER: cell = {SavedCell::whole, sqlite3_column_int64(rows, 1), 0, {}}; break;
                case SQLITE_NULL: break;
                case SQLITE_FLOAT: cell = {SavedCell::real, 0, sqlite3_column_double(rows, 1), {}}; break;
                default: cell = {SavedCell::text, 0, 0, words(rows, 1)};
            }
            if (sqlite3_column_int64(rows, 2) != cell.sum(key)) result = SQLITE_CORRUPT;
            if (!last.empty() && key <= last) result = SQLITE_CORRUPT;
            last = key;
            take(values, key, cell);
        }
        sqlite3_finalize(rows);
        return result == SQLITE_DONE ? SQLITE_OK : result;
    }

    /// In one transaction. What was removed leaves its key: it must not come back from the older copy when the file is
    /// damaged, see `forgetRemoved`.
    template <class Entries>
    int write(const Entries& entries) {
        int result = prepare();
        const bool many = entries.size() > 1;
        if (result == SQLITE_OK && many) result = step(begin_);
        for (const auto& each : entries) {
            if (result != SQLITE_OK) break;
            const auto& [key, value] = entry(each);
            const SavedCell cell = value.cell();
            bind(put_, 1, key);
            if (cell.kind == SavedCell::none) sqlite3_bind_null(put_, 2);
            if (cell.kind == SavedCell::whole) sqlite3_bind_int64(put_, 2, cell.number);
            if (cell.kind == SavedCell::real) sqlite3_bind_double(put_, 2, cell.fraction);
            if (cell.kind == SavedCell::text) bind(put_, 2, cell.words);
            sqlite3_bind_int64(put_, 3, cell.sum(key));
            result = step(put_);
        }
        if (many && result == SQLITE_OK) result = step(commit_);
        if (result != SQLITE_OK && !sqlite3_get_autocommit(db_)) run("ROLLBACK");
        return result;
    }

    /// The copy has none of them any more.
    void forgetRemoved() { run("DELETE FROM saved WHERE value IS NULL"); }

    /// Folds the log into the file and waits for the disk.
    int settle() {
        run("PRAGMA synchronous=FULL");
        const int result = run("PRAGMA wal_checkpoint(TRUNCATE)");
        run("PRAGMA synchronous=OFF");
        log_ = 0;
        return result;
    }

    void close() {
        for (sqlite3_stmt** each : {&put_, &begin_, &commit_}) {
            sqlite3_finalize(*each);
            *each = nullptr;
        }
        sqlite3_close(db_);
        db_ = nullptr;
        log_ = 0;
    }

  private:
    int run(const char* sql) { return sqlite3_exec(db_, sql, nullptr, nullptr, nullptr); }

    static std::string_view words(sqlite3_stmt* row, int column) {
        const void* words = sqlite3_column_blob(row, column);
        return {static_cast<const char*>(words), words ? static_cast<size_t>(sqlite3_column_bytes(row, column)) : 0};
    }
    static void bind(sqlite3_stmt* statement, int place, std::string_view words) {
        sqlite3_bind_text(statement, place, words.data() ? words.data() : "", static_cast<int>(words.size()),
                          SQLITE_STATIC);
    }
    static int step(sqlite3_stmt* statement) {
        const int result = sqlite3_step(statement);
        sqlite3_reset(statement);
        return result == SQLITE_DONE ? SQLITE_OK : result;
    }
    static const Values::value_type& entry(const Values::value_type& one) { return one; }
    static const Values::value_type& entry(const Values::value_type* one) { return *one; }

    int prepare() {
        const std::pair<sqlite3_stmt**, const char*> statements[] = {
            {&put_, "REPLACE INTO saved VALUES(?1,?2,?3)"}, {&begin_, "BEGIN IMMEDIATE"}, {&commit_, "COMMIT"}};
        for (const auto& [statement, sql] : statements) {
            if (*statement) continue;
            const int result = sqlite3_prepare_v3(db_, sql, -1, SQLITE_PREPARE_PERSISTENT, statement, nullptr);
            if (result != SQLITE_OK) return result;
        }
        return SQLITE_OK;
    }

    sqlite3* db_ = nullptr;
    sqlite3_stmt *put_ = nullptr, *begin_ = nullptr, *commit_ = nullptr;
    int log_ = 0;
};

class File {
  public:
    Values values;
    std::vector<Values::value_type*> changed;
    Store::State state = Store::unsaved;

    bool open(const std::string& path) {
        path_ = path;
        copy_ = path + ".copy";
        std::error_code none;
        std::filesystem::create_directories(std::filesystem::path(path).parent_path(), none);
        state = Store::sound;
        const bool isNew = !exists(path_) && !exists(copy_);
        int result = connect(isNew);
        if (isDamage(result)) result = mend(result);
        if (result == SQLITE_OK) return true;
        db_.close();
        found_ = state;
        state = (result & 0xff) == SQLITE_BUSY ? Store::inUse : Store::unsaved;
        if (state == Store::unsaved && values.empty() && salvage(path_) == 0) salvage(copy_);
        // A full disk. Of a file that nobody could read there is nothing to begin it with.
        result &= 0xff;
        wantsRoom_ = (isNew || !values.empty()) &&
                     (result == SQLITE_FULL || result == SQLITE_IOERR || result == SQLITE_CANTOPEN);
        if (isNew && wantsRoom_) removeFile();
        logWarn("%s: cannot be %s (%s); the game runs without saving", path.c_str(),
                values.empty() ? "opened" : "written", sqlite3_errstr(result));
        return false;
    }

    bool isOpen() const { return db_.isOpen(); }

    bool flush() {
        if (wantsRoom_ && renew() == SQLITE_OK) {
            wantsRoom_ = false;
            state = found_;
        }
        if (!isOpen()) {
            dropChanges();
            return false;
        }
        if (changed.empty()) return state != Store::unsaved;
        int result = db_.write(changed);
        if (isDamage(result) && (result = renew()) == SQLITE_OK) result = db_.write(changed);
        if (result != SQLITE_OK) {  // a full disk: the next flush tries again
            if (state != Store::unsaved) logWarn("%s: cannot be written: %s", path_.c_str(), sqlite3_errstr(result));
            state = Store::unsaved;
            return false;
        }
        if (state == Store::unsaved) state = Store::sound;
        copied_ = false;
        dropChanges();
        if (db_.log() > kLongestLog) db_.settle();
        return true;
    }

    void settle() {
        if (!isOpen() || path_ == ":memory:") return;
        if (db_.log() > 0) db_.settle();
        if (copied_ || state == Store::unsaved || writeCopy() != SQLITE_OK) return;
        copied_ = true;
        db_.forgetRemoved();
    }

    void close() {
        db_.close();
        changed.clear();
        values.clear();
        state = Store::unsaved;
        wantsRoom_ = false;
    }

  private:
    /// Opens the file and reads it; a new one gets its table.
    int connect(bool isNew) {
        if (!isNew && sizeOf(path_) == 0) return SQLITE_NOTADB;
        const int result = db_.open(path_);
        if (result != SQLITE_OK) return result;
        if (logIsDamaged(path_)) return SQLITE_CORRUPT;
        return isNew ? db_.makeTable() : db_.read(values);
    }

    size_t salvage(const std::string& path) {
        size_t rows = 0;
        eachSoundRow(path, [&](std::string_view key, const SavedCell& cell) {
            take(values, key, cell);
            ++rows;
        });
        return rows;
    }

    /// The file is damaged or gone: takes each row that is sound, and from the older copy what is missing then.
    int mend(int why) {
        db_.close();
        values.clear();
        const size_t older = salvage(copy_), newer = salvage(path_);
        const std::uintmax_t size = sizeOf(path_);
        if (values.empty() && (size == 0 || (size == kPageSize && why == SQLITE_ERROR))) {
            // Without a table: the game was killed in its very first moment. Nothing was lost, nothing is worth
            // keeping.
            removeFile();
            return renew();
        }
        logWarn("%s: is damaged (%s): %zu values were read from it, %zu from its older copy", path_.c_str(),
                sqlite3_errstr(why), newer, older);
        state = values.empty() ? Store::lost : Store::mended;
        return renew();
    }

    void removeFile() const {
        std::error_code none;
        std::filesystem::remove(path_ + "-wal", none);
        std::filesystem::remove(path_, none);
    }

    /// Begins a new file with all that is in the memory. A kill on the way leaves the copy, from which the next start
    /// makes it.
    int renew() {
        db_.close();
        if (const int result = writeCopy(); result != SQLITE_OK) return result;
        std::string aside = path_ + ".damaged";
        for (int i = 2; exists(aside); i++) aside = path_ + ".damaged" + std::to_string(i);
        std::error_code none;
        std::filesystem::rename(path_ + "-wal", aside + "-wal", none);
        std::filesystem::rename(path_, aside, none);
        if (!none) logWarn("%s: was kept as %s", path_.c_str(), aside.c_str());
        std::filesystem::remove(path_ + "-journal", none);  // of a kill before there was a log
        if (!std::filesystem::copy_file(copy_, path_, none)) {
            removeFile();
            return SQLITE_FULL;
        }
        return db_.open(path_);
    }

    int writeCopy() {
        const std::string fresh = copy_ + ".part";
        std::error_code error;
        std::filesystem::remove(fresh, error);
        Connection copy;
        int result = copy.open(fresh);
        if (result == SQLITE_OK) result = copy.makeTable();
        if (result == SQLITE_OK) result = copy.write(values);
        if (result == SQLITE_OK) result = copy.settle();
        copy.close();
        std::filesystem::remove(fresh + "-wal", error);
        if (result == SQLITE_OK) std::filesystem::rename(fresh, copy_, error);
        return error ? SQLITE_CANTOPEN : result;
    }

    void dropChanges() {
        for (auto* entry : changed) {
            entry->second.changed = false;
            if (entry->second.kind == SavedCell::none) values.erase(values.find(entry->first));
        }
        changed.clear();
    }

    std::string path_, copy_;
    Connection db_;
    bool copied_ = false;     // the copy holds everything
    bool wantsRoom_ = false;  // the file could not be begun or mended; each flush tries again
    Store::State found_ = Store::sound;
};

File& file() {
    static File file;
    return file;
}

const Value* find(std::string_view key) {
    const Values& values = file().values;
    const auto found = values.find(key);
    return found == values.end() || found->second.kind == SavedCell::none ? nullptr : &found->second;
}

double numberIn(const std::string& words) {
    return words == "true" ? 1 : std::strtod(words.c_str(), nullptr);  // 0 for what is no number
}

// Changes the value only if `same` does not hold, so that a flush writes nothing needlessly.
template <class Same, class Change>
void set(std::string_view key, Same same, Change change) {
    File& all = file();
    auto found = all.values.find(key);
    if (found == all.values.end()) found = all.values.emplace(key, Value()).first;
    Value& value = found->second;
    if (same(value)) return;
    change(value);
    if (value.changed) return;
    value.changed = true;
    all.changed.push_back(&*found);
}

}  // namespace

bool Store::open(const std::string& path) {
    close();
    return file().open(path);
}

void Store::close() {
    File& all = file();
    all.flush();
    all.settle();
    all.close();
}

Store::State Store::state() { return file().state; }

bool Store::getBool(std::string_view key, bool absent) {
    const Value* value = find(key);
    if (!value) return absent;
    if (value->kind == SavedCell::whole) return value->number != 0;
    return value->kind == SavedCell::real ? value->fraction != 0 : numberIn(value->words) != 0;
}

int Store::getInt(std::string_view key, int absent) {
    const Value* value = find(key);
    if (!value) return absent;
    if (value->kind == SavedCell::whole) return std::clamp(value->number, -kMost, kMost);
    const double number = value->kind == SavedCell::real ? value->fraction : numberIn(value->words);
    return std::clamp(clamped<int>(number), -kMost, kMost);
}

float Store::getFloat(std::string_view key, float absent) {
    const Value* value = find(key);
    if (!value) return absent;
    if (value->kind == SavedCell::real) return value->fraction;
    return static_cast<float>(value->kind == SavedCell::whole ? value->number : numberIn(value->words));
}

std::string Store::getText(std::string_view key, std::string_view absent) {
    const Value* value = find(key);
    if (!value) return std::string(absent);
    if (value->kind == SavedCell::text) return value->words;
    char digits[32];
    char* end = value->kind == SavedCell::whole ? std::to_chars(digits, digits + sizeof digits, value->number).ptr
                                                : std::to_chars(digits, digits + sizeof digits, value->fraction).ptr;
    return std::string(digits, end);
}

bool Store::has(std::string_view key) { return find(key); }

void Store::setBool(std::string_view key, bool value) { setInt(key, value); }

void Store::setInt(std::string_view key, int value) {
    set(
        key, [&](const Value& old) { return old.kind == SavedCell::whole && old.number == value; },
        [&](Value& now) { now.kind = SavedCell::whole, now.number = value; });
}

void Store::setFloat(std::string_view key, float value) {
    if (std::isnan(value)) value = 0;  // the file has no such number
    set(
        key, [&](const Value& old) { return old.kind == SavedCell::real && old.fraction == value; },
        [&](Value& now) { now.kind = SavedCell::real, now.fraction = value; });
}

void Store::setText(std::string_view key, std::string_view value) {
    set(
        key, [&](const Value& old) { return old.kind == SavedCell::text && old.words == value; },
        [&](Value& now) { now.kind = SavedCell::text, now.words = value; });
}

void Store::remove(std::string_view key) {
    if (!find(key)) return;
    set(
        key, [](const Value&) { return false; },
        [](Value& now) {
            now.kind = SavedCell::none;
            now.words.clear();
        });
}

// Blocks of `Together` that are open, and whether somebody wanted to flush meanwhile.
static int together = 0;
static bool wanted = false;

bool Store::flush() {
    if (together == 0) return file().flush();
    wanted = true;
    return file().state != unsaved;
}

Store::Together::Together() { ++together; }
Store::Together::~Together() {
    if (--together == 0 && std::exchange(wanted, false)) file().flush();
}

void Store::settle() { file().settle(); }

}  // namespace eng
