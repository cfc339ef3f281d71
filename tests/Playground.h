#pragma once
// Where those play who try the game by the thousand (`mischief`, `year`): a folder that begins empty, and a process
// that nobody has to look for afterwards.
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <string>

#include <sys/prctl.h>
#include <unistd.h>

namespace playground {

/// Makes the folder, or empties it. Only one that was made here: in `./play` the same --profile holds somebody's save.
inline void clear(const std::filesystem::path& folder) {
    namespace fs = std::filesystem;
    const fs::path mark = folder / "made-for-tests";
    if (fs::exists(folder) && !fs::exists(mark) && !(fs::is_directory(folder) && fs::is_empty(folder))) {
        std::fprintf(stderr, "%s was not made for tests: it stays as it is\n", folder.c_str());
        std::exit(2);
    }
    fs::create_directories(folder);
    std::ofstream(mark).flush();  // first, and it stays: whoever is stopped under way can begin again
    for (const auto& entry : fs::directory_iterator(folder))
        if (entry.path() != mark) fs::remove_all(entry);
}

/// The same in memory, where the system has a place for that; what a killed one left there goes.
inline std::filesystem::path inMemory(const std::filesystem::path& otherwise) {
    namespace fs = std::filesystem;
    const std::string name = "made-for-tests-";
    const fs::path memory = "/dev/shm";
    const fs::path folder = (fs::is_directory(memory) ? memory : otherwise) / (name + std::to_string(::getpid()));
    for (const auto& entry : fs::directory_iterator(folder.parent_path()))
        if (const std::string other = entry.path().filename(); other.starts_with(name))
            if (!fs::exists("/proc/" + other.substr(name.size()))) fs::remove_all(entry);
    clear(folder);
    return folder;
}

/// fork(), and the child ends with its parent, whatever ends that.
inline pid_t fork() {
    const pid_t parent = ::getpid(), child = ::fork();
    if (child != 0) return child;
    ::prctl(PR_SET_PDEATHSIG, SIGKILL);
    if (::getppid() != parent) ::_exit(1);
    return 0;
}

}  // namespace playground
