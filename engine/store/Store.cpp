#include "store/Store.h"

#include <sqlite3.h>
#include <sys/stat.h>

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

namespace eng {
namespace {

struct Value {
    enum Kind : char { gone, whole, real, text };
    Kind kind = gone;
    bool changed = false;  // since the last flush
    int number = 0;
    float fraction = 0;
    std::string words;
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

class File {
  public:
    Values values;
    std::vector<Values::value_type*> changed;

    bool open(const std::string& path) {
        path_ = path;
        std::error_code none;
        std::filesystem::create_directories(std::filesystem::path(path).parent_path(), none);
        struct stat info;
        int result = ::stat(path.c_str(), &info) == 0 && info.st_size == 0 ? SQLITE_NOTADB : connect();
        if (isDamage(result)) {
            values.clear();
            if (!setAside(result)) return false;
            result = connect();
        }
        if (result == SQLITE_OK) return true;
        logWarn("%s: cannot be %s (%s); the game runs without saving", path.c_str(),
                values.empty() ? "opened" : "written", sqlite3_errstr(result));
        disconnect();
        return false;
    }

    bool isOpen() const { return db_; }

    bool flush() {
        if (!db_) {
            dropChanges();
            return false;
        }
        if (changed.empty()) return true;
        int result = write();
        if (isDamage(result)) {  // everything is in memory: a new file holds it all again
            if (setAside(result) && (result = connect(false)) == SQLITE_OK) {
                changed.clear();
                for (auto& entry : values) {
                    entry.second.changed = true;
                    changed.push_back(&entry);
                }
                result = write();
            }
        }
        if (result != SQLITE_OK) {  // a full disk: the next flush tries again
            if (!told_) logWarn("%s: cannot be written: %s", path_.c_str(), sqlite3_errstr(result));
            told_ = true;
            return false;
        }
        told_ = false;
        dropChanges();
        if (log_ > kLongestLog) settle();
        return true;
    }

    void settle() {
        if (!db_ || log_ == 0) return;
        run("PRAGMA synchronous=FULL");
        run("PRAGMA wal_checkpoint(TRUNCATE)");
        run("PRAGMA synchronous=OFF");
        log_ = 0;
    }

    void disconnect() {
        for (sqlite3_stmt** each : {&put_, &drop_, &begin_, &commit_}) {
            sqlite3_finalize(*each);
            *each = nullptr;
        }
        sqlite3_close(db_);
        db_ = nullptr;
        log_ = 0;
    }

  private:
    int run(const char* sql) { return sqlite3_exec(db_, sql, nullptr, nullptr, nullptr); }

    int connect(bool read = true) {
        int result = sqlite3_open_v2(path_.c_str(), &db_, SQLITE_OPEN_READWRITE | SQLITE_OPEN_CREATE, nullptr);
        if (result != SQLITE_OK) return result;
        sqlite3_busy_timeout(db_, 500);
        // One process at a time, which also saves the shared index beside the file. A commit is handed to the system
        // and not awaited: that outlives the process, and `settle` cares for the machine. Small pages make short
        // commits.
        for (const char* setting : {"PRAGMA locking_mode=EXCLUSIVE", "PRAGMA page_size=1024", "PRAGMA journal_mode=WAL",
                                    "PRAGMA synchronous=OFF", "PRAGMA wal_autocheckpoint=0", "PRAGMA cache_size=-4096",
                                    "CREATE TABLE IF NOT EXISTS saved(key TEXT PRIMARY KEY, value) WITHOUT ROWID"}) {
            if ((result = run(setting)) != SQLITE_OK) break;
        }
        if (result == SQLITE_OK || (result & 0xff) == SQLITE_READONLY) {
            const int got = read ? load() : SQLITE_OK;
            if (got != SQLITE_OK) result = got;
        }
        if (result != SQLITE_OK) return result;
        sqlite3_wal_hook(
            db_,
            [](void* log, sqlite3*, const char*, int pages) {
                *static_cast<int*>(log) = pages;
                return SQLITE_OK;
            },
            &log_);
        const std::pair<sqlite3_stmt**, const char*> statements[] = {{&put_, "REPLACE INTO saved VALUES(?1,?2)"},
                                                                     {&drop_, "DELETE FROM saved WHERE key=?1"},
                                                                     {&begin_, "BEGIN IMMEDIATE"},
                                                                     {&commit_, "COMMIT"}};
        for (const auto& [statement, sql] : statements) {
            result = sqlite3_prepare_v3(db_, sql, -1, SQLITE_PREPARE_PERSISTENT, statement, nullptr);
            if (result != SQLITE_OK) return result;
        }
        return SQLITE_OK;
    }

    int load() {
        sqlite3_stmt* rows = nullptr;
        int result = sqlite3_prepare_v2(db_, "SELECT key, value FROM saved", -1, &rows, nullptr);
        while (result == SQLITE_OK || result == SQLITE_ROW) {
            result = sqlite3_step(rows);
            if (result != SQLITE_ROW) break;
            const auto* key = reinterpret_cast<const char*>(sqlite3_column_text(rows, 0));
            Value& value = values[std::string(key ? key : "", static_cast<size_t>(sqlite3_column_bytes(rows, 0)))];
            switch (sqlite3_column_type(rows, 1)) {
                case SQLITE_INTEGER:
                    value.kind = Value::whole;
                    value.number = sqlite3_column_int(rows, 1);
                    break;
                case SQLITE_FLOAT:
                    value.kind = Value::real;
                    value.fraction = static_cast<float>(sqlite3_column_double(rows, 1));
                    break;
                default:
                    value.kind = Value::text;
                    if (const void* words = sqlite3_column_blob(rows, 1)) {
                        value.words.assign(static_cast<const char*>(words),
                                           static_cast<size_t>(sqlite3_column_bytes(rows, 1)));
                    }
            }
        }
        sqlite3_finalize(rows);
        return result == SQLITE_DONE ? SQLITE_OK : result;
    }

    bool setAside(int why) {
        disconnect();
        std::string aside = path_ + ".damaged";
        for (int i = 2; std::filesystem::exists(aside); i++) aside = path_ + ".damaged" + std::to_string(i);
        std::error_code error, none;
        std::filesystem::rename(path_, aside, error);
        std::filesystem::rename(path_ + "-wal", aside + "-wal", none);
        if (error) {
            logWarn("%s: is damaged (%s) and cannot be set aside: %s; the game runs without saving", path_.c_str(),
                    sqlite3_errstr(why), error.message().c_str());
            return false;
        }
        logWarn("%s: is damaged (%s); it was kept as %s, and a new one is begun", path_.c_str(), sqlite3_errstr(why),
                aside.c_str());
        return true;
    }

    static int step(sqlite3_stmt* statement) {
        const int result = sqlite3_step(statement);
        sqlite3_reset(statement);
        return result == SQLITE_DONE ? SQLITE_OK : result;
    }

    int write() {
        const bool many = changed.size() > 1;
        int result = many ? step(begin_) : SQLITE_OK;
        for (auto* entry : changed) {
            if (result != SQLITE_OK) break;
            const auto& [key, value] = *entry;
            sqlite3_stmt* statement = value.kind == Value::gone ? drop_ : put_;
            sqlite3_bind_text(statement, 1, key.data(), static_cast<int>(key.size()), SQLITE_STATIC);
            if (value.kind == Value::whole) sqlite3_bind_int(statement, 2, value.number);
            if (value.kind == Value::real) sqlite3_bind_double(statement, 2, value.fraction);
            if (value.kind == Value::text) {
                sqlite3_bind_text(statement, 2, value.words.data(), static_cast<int>(value.words.size()),
                                  SQLITE_STATIC);
            }
            result = step(statement);
        }
        if (many && result == SQLITE_OK) result = step(commit_);
        if (result != SQLITE_OK && !sqlite3_get_autocommit(db_)) run("ROLLBACK");
        return result;
    }

    void dropChanges() {
        for (auto* entry : changed) {
            entry->second.changed = false;
            if (entry->second.kind == Value::gone) values.erase(values.find(entry->first));
        }
        changed.clear();
    }

    std::string path_;
    sqlite3* db_ = nullptr;
    sqlite3_stmt *put_ = nullptr, *drop_ = nullptr, *begin_ = nullptr, *commit_ = nullptr;
    int log_ = 0;  // pages not yet folded into the file
    bool told_ = false;
};

File& file() {
    static File file;
    return file;
}

const Value* find(std::string_view key) {
    const Values& values = file().values;
    const auto found = values.find(key);
    return found == values.end() || found->second.kind == Value::gone ? nullptr : &found->second;
}

double numberIn(const std::string& words) {
    return words == "true" ? 1 : std::strtod(words.c_str(), nullptr);  // 0 for what is no number
}

int toInt(double number) {
    if (!(number > std::numeric_limits<int>::min())) return std::isnan(number) ? 0 : std::numeric_limits<int>::min();
    return number < std::numeric_limits<int>::max() ? static_cast<int>(number) : std::numeric_limits<int>::max();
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
    all.disconnect();
    all.changed.clear();
    all.values.clear();
}

bool Store::getBool(std::string_view key, bool absent) {
    const Value* value = find(key);
    if (!value) return absent;
    if (value->kind == Value::whole) return value->number != 0;
    return value->kind == Value::real ? value->fraction != 0 : numberIn(value->words) != 0;
}

int Store::getInt(std::string_view key, int absent) {
    const Value* value = find(key);
    if (!value) return absent;
    if (value->kind == Value::whole) return value->number;
    return toInt(value->kind == Value::real ? value->fraction : numberIn(value->words));
}

float Store::getFloat(std::string_view key, float absent) {
    const Value* value = find(key);
    if (!value) return absent;
    if (value->kind == Value::real) return value->fraction;
    return static_cast<float>(value->kind == Value::whole ? value->number : numberIn(value->words));
}

std::string Store::getText(std::string_view key, std::string_view absent) {
    const Value* value = find(key);
    if (!value) return std::string(absent);
    if (value->kind == Value::text) return value->words;
    char digits[32];
    char* end = value->kind == Value::whole ? std::to_chars(digits, digits + sizeof digits, value->number).ptr
                                            : std::to_chars(digits, digits + sizeof digits, value->fraction).ptr;
    return std::string(digits, end);
}

bool Store::has(std::string_view key) { return find(key); }

void Store::setBool(std::string_view key, bool value) { setInt(key, value); }

void Store::setInt(std::string_view key, int value) {
    set(
        key, [&](const Value& old) { return old.kind == Value::whole && old.number == value; },
        [&](Value& now) { now.kind = Value::whole, now.number = value; });
}

void Store::setFloat(std::string_view key, float value) {
    if (std::isnan(value)) value = 0;  // the file has no such number
    set(
        key, [&](const Value& old) { return old.kind == Value::real && old.fraction == value; },
        [&](Value& now) { now.kind = Value::real, now.fraction = value; });
}

void Store::setText(std::string_view key, std::string_view value) {
    set(
        key, [&](const Value& old) { return old.kind == Value::text && old.words == value; },
        [&](Value& now) { now.kind = Value::text, now.words = value; });
}

void Store::remove(std::string_view key) {
    if (!find(key)) return;
    set(
        key, [](const Value&) { return false; },
        [](Value& now) {
            now.kind = Value::gone;
            now.words.clear();
        });
}

// Blocks of `Together` that are open, and whether somebody wanted to flush meanwhile.
static int together = 0;
static bool wanted = false;

bool Store::flush() {
    if (together == 0) return file().flush();
    wanted = true;
    return file().isOpen();
}

Store::Together::Together() { ++together; }
Store::Together::~Together() {
    if (--together == 0 && std::exchange(wanted, false)) file().flush();
}

void Store::settle() { file().settle(); }

}  // namespace eng
