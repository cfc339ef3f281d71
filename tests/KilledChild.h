#pragma once
// A copy of the test program that works until it is killed, to see what outlives it. It tells how far it has come.
#include <csignal>
#include <functional>
#include <stdexcept>

#include <sys/wait.h>
#include <unistd.h>

/// Kills the child after `count` numbers that it told; gives the last one, or `before` when there was none.
inline int lastToldByKilledChild(int count, int before,
                                 const std::function<void(std::function<void(int)> tell)>& work) {
    int line[2];
    if (::pipe(line) != 0) throw std::runtime_error("no pipe");
    const pid_t child = ::fork();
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
