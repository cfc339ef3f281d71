#pragma once
// Copies of the test program that work until they are killed, to see what outlives them. Only for "DeathTest"s, which
// run first, while there is one thread.
#include <csignal>
#include <cstdio>
#include <functional>
#include <stdexcept>

#include <gtest/gtest.h>
#include <sqlite3.h>
#include <sys/wait.h>
#include <unistd.h>

#include "Playground.h"

/// Kills the child after `count` numbers that it told; gives the last one, or `before` when there was none.
inline int lastToldByKilledChild(int count, int before,
                                 const std::function<void(std::function<void(int)> tell)>& work) {
    int line[2];
    if (::pipe(line) != 0) throw std::runtime_error("no pipe");
    const pid_t child = playground::fork();
    if (child == 0) {
        work([&line](int number) {
            if (::write(line[1], &number, sizeof number) != sizeof number) ::_exit(1);
        });
        ::close(line[1]);  // nobody waits for more
        for (;;) ::pause();
    }
    ::close(line[1]);
    int told = before;
    for (int i = 0; i < count && ::read(line[0], &told, sizeof told) == sizeof told; ++i) continue;
    ::kill(child, SIGKILL);
    int status = 0;
    ::waitpid(child, &status, 0);
    if (!WIFSIGNALED(status)) throw std::runtime_error("the child ended by itself");
    while (::read(line[0], &told, sizeof told) == sizeof told) continue;
    ::close(line[0]);
    return told;
}

/// The child kills itself right before so many commits of its saved values, counted from the moment that `work` calls
/// `begin`. False: it came to the end of its work first.
inline bool killedAtCommit(int commits, const std::function<void(std::function<void()> begin)>& work) {
    static int left;
    const pid_t child = playground::fork();
    if (child == 0) {
        left = -1;
        const auto watch = [](sqlite3* file, const char**, const sqlite3_api_routines*) {
            const auto commit = [](void*) { return left > 0 && --left == 0 ? ::kill(::getpid(), SIGKILL) : 0; };
            sqlite3_commit_hook(file, commit, nullptr);
            return SQLITE_OK;
        };
        sqlite3_auto_extension(reinterpret_cast<void (*)()>(+watch));
        work([commits] { left = commits; });
        ::_exit(0);
    }
    int status = 0;
    ::waitpid(child, &status, 0);
    if (WIFSIGNALED(status) && WTERMSIG(status) == SIGKILL) return true;
    if (!WIFEXITED(status) || WEXITSTATUS(status) != 0) throw std::runtime_error("the child failed");
    return false;
}

/// A copy that lives to its end, for tests that fork again: what the game starts (sound, the reader of pictures) would
/// leave threads behind, and a later copy could wait for them forever. False when an expectation failed in it.
inline bool expectInChild(const std::function<void()>& work) {
    std::fflush(nullptr);
    const pid_t child = playground::fork();
    if (child == 0) {
        work();
        std::fflush(nullptr);
        ::_exit(testing::Test::HasFailure());
    }
    int status = 0;
    ::waitpid(child, &status, 0);
    return WIFEXITED(status) && WEXITSTATUS(status) == 0;
}
