/*
 * Finds the game's files by relative path, reads them, and writes files below a writable folder.
 * Lookups go through `search`, which tries the base and then the search paths, and remembers the
 * outcome, failures included, until one of these changes. The lock guards the search paths and the
 * remembered places; `base` and `writable` are read without it, so they are to be set before other
 * threads read files. Writing neither searches nor changes what is remembered.
 */
#include "store/Files.h"

#include <SDL_rwops.h>
#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstring>
#include <filesystem>
#include <mutex>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "base/Log.h"

namespace eng {
namespace {

// Together with `equal_to<>` this allows lookups by `string_view` without building a string.
struct Hash {
    using is_transparent = void;
    size_t operator()(std::string_view text) const { return std::hash<std::string_view>()(text); }
};

struct Places {
    std::string base = ".", writable = "./";
    std::mutex lock;                   // for the rest: threads that draw pictures read files, too
    std::vector<std::string> folders;  // search paths, asked after the base
    std::unordered_map<std::string, std::string, Hash, std::equal_to<>> remembered;  // "" where there is none
};

Places& places() {
    static Places& places = *new Places;  // a thread may still read while the program ends
    return places;
}

bool isFull(std::string_view path) { return path.starts_with('/'); }

// "data//" becomes "data", while "/" alone stays.
std::string trimmed(std::string folder) {
    while (folder.size() > 1 && folder.ends_with('/')) folder.pop_back();
    return folder;
}

// Gives the first place where `take` accepts the file.
template <class Take>
std::string search(const std::string& path, Take take) {
    if (path.empty()) return "";
    if (isFull(path)) return take(path) ? path : "";  // photos come and go, so these are not remembered
    Places& all = places();
    std::unique_lock guard(all.lock);
    if (const auto known = all.remembered.find(path); known != all.remembered.end()) {
        // Copied under the lock, since another thread may clear the map right after it.
        std::string full = known->second;
        guard.unlock();
        // A remembered miss ends here without touching the disk. A known place that `take` now
        // refuses gives "" as well, with no new search.
        return full.empty() || take(full) ? full : "";
    }
    // With a copy the slow file access below runs unlocked.
    const std::vector<std::string> folders = all.folders;
    guard.unlock();
    std::string full = Files::shipped(path);
    if (!take(full)) {
        full.clear();
        for (const std::string& folder : folders) {
            // With the folder "img", the path "img/a.png" is not tried as "img/img/a.png".
            if (path.starts_with(folder + "/")) continue;
            std::string there = Files::shipped(folder + "/" + path);
            if (!take(there)) continue;
            full = std::move(there);
            break;
        }
    }
    guard.lock();
    // If the search paths changed meanwhile, the result may be out of date and is only returned.
    // `emplace` leaves an entry that another thread made first.
    if (all.folders == folders) all.remembered.emplace(path, full);
    return full;
}

// Counts per thread, and counts attempts, so a file found in the third place adds three.
thread_local int opened = 0;

/// SDL also finds what lies packed in a phone's app. It would open a folder, too.
SDL_RWops* open(const std::string& full) {
    ++opened;
    struct stat info;
    // A failing `stat` is no refusal: packed files have no path on the disk, so SDL must still be
    // asked.
    if (::stat(full.c_str(), &info) == 0 && !S_ISREG(info.st_mode)) return nullptr;
    return SDL_RWFromFile(full.c_str(), "rb");
}

bool isFile(const std::string& full) {
    SDL_RWops* file = open(full);
    return file && SDL_RWclose(file) == 0;
}

// `write` may take only part of the bytes, so each round goes on behind what is done. An
// interrupted call is repeated; a result of 0 counts as failure, or the loop might never end.
bool writeAll(int file, const std::string& bytes) {
    for (size_t done = 0; done < bytes.size();) {
        const ssize_t wrote = ::write(file, bytes.data() + done, bytes.size() - done);
        if (wrote < 0 && errno == EINTR) continue;
        if (wrote <= 0) return false;
        done += static_cast<size_t>(wrote);
    }
    return true;
}

}  // namespace

void Files::setBase(const std::string& folder) {
    Places& all = places();
    std::lock_guard guard(all.lock);
    all.base = trimmed(folder);
    // The remembered places contain the old base.
    all.remembered.clear();
}

const std::string& Files::base() { return places().base; }

std::string Files::shipped(const std::string& path) { return base().empty() ? path : base() + "/" + path; }

void Files::addSearchPath(const std::string& folder) {
    const std::string name = trimmed(folder);
    Places& all = places();
    std::lock_guard guard(all.lock);
    // A folder given twice keeps its first rank in the order.
    if (std::ranges::find(all.folders, name) != all.folders.end()) return;
    all.folders.push_back(name);
    // What was missing may exist in the new folder.
    all.remembered.clear();
}

std::string Files::find(const std::string& path) {
    {
        Places& all = places();
        std::lock_guard guard(all.lock);
        // Answers without opening the file again, unlike `search`, which has `take` check a known
        // place.
        if (const auto known = all.remembered.find(path); known != all.remembered.end()) return known->second;
    }
    return search(path, isFile);
}

std::string Files::readText(const std::string& path) {
    std::string text;
    // Reading happens inside `take`, so the file is opened once, and the first place that opens
    // supplies the text. A missing file and an empty one both give "".
    search(path, [&](const std::string& full) {
        SDL_RWops* file = open(full);
        if (!file) return false;
        // SDL reports an unknown size as a negative number, which becomes 0 here.
        text.resize(static_cast<size_t>(std::max<Sint64>(0, SDL_RWsize(file))));
        const size_t got = SDL_RWread(file, text.data(), 1, text.size());
        if (got < text.size()) logWarn("%s: only %zu of %zu bytes could be read", full.c_str(), got, text.size());
        text.resize(got);
        SDL_RWclose(file);
        return true;
    });
    return text;
}

int Files::opened() { return eng::opened; }

void Files::setWritable(const std::string& folder) {
    std::error_code error;
    std::filesystem::path full = std::filesystem::absolute(folder.empty() ? "." : folder, error);
    std::filesystem::create_directories(full, error);
    if (error) logWarn("%s: cannot be made: %s", full.c_str(), error.message().c_str());
    places().writable = trimmed(full.lexically_normal().string()) + "/";
}

const std::string& Files::writable() { return places().writable; }

/// Its folder is there then.
static std::string placeToWrite(const std::string& path) {
    std::string full = isFull(path) ? path : Files::writable() + path;
    std::error_code none;
    // An error is ignored here because opening the file then fails and is logged by the caller.
    std::filesystem::create_directories(std::filesystem::path(full).parent_path(), none);
    return full;
}

// The bytes go to a ".part" file beside the target, which then replaces it in one step. Until then
// the old file stays whole, also when something fails.
bool Files::write(const std::string& path, const std::string& bytes) {
    const std::string full = placeToWrite(path), fresh = full + ".part";
    const int file = ::open(fresh.c_str(), O_WRONLY | O_CREAT | O_TRUNC | O_CLOEXEC, 0644);
    bool ok = file >= 0 && writeAll(file, bytes);
    // Some write errors only show up on closing.
    if (file >= 0 && ::close(file) != 0) ok = false;
    ok = ok && ::rename(fresh.c_str(), full.c_str()) == 0;
    if (ok) return true;
    logWarn("%s: cannot be written: %s", full.c_str(), std::strerror(errno));
    if (file >= 0) ::unlink(fresh.c_str());
    return false;
}

// Writes in place and does not shorten the file: 100 bytes over 300 leave the last 200 as they
// were. True comes only after `fdatasync` succeeded.
bool Files::overwrite(const std::string& path, const std::string& bytes) {
    const std::string full = placeToWrite(path);
    const int file = ::open(full.c_str(), O_WRONLY | O_CREAT | O_CLOEXEC, 0644);
    const bool ok = file >= 0 && writeAll(file, bytes) && ::fdatasync(file) == 0;
    if (!ok) logWarn("%s: cannot be written: %s", full.c_str(), std::strerror(errno));
    if (file >= 0) ::close(file);
    return ok;
}

}  // namespace eng
