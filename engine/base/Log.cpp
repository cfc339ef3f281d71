#include "base/Log.h"

#include <atomic>
#include <cstdarg>
#include <cstdio>
#include <string>

namespace eng {

namespace {

std::atomic<int> warnings{0};

/// In one piece, so that lines of several threads don't mix.
void write(const char* mark, const char* format, va_list arguments) {
    va_list again;
    va_copy(again, arguments);
    const int length = std::vsnprintf(nullptr, 0, format, again);
    va_end(again);
    if (length < 0) return;
    std::string line(length + 1, '\0');
    std::vsnprintf(line.data(), line.size(), format, arguments);
    line.back() = '\n';
    line.insert(0, mark);
    std::fwrite(line.data(), 1, line.size(), stderr);
}

}  // namespace

void logInfo(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    write("", format, arguments);
    va_end(arguments);
}

void logWarn(const char* format, ...) {
    ++warnings;
    va_list arguments;
    va_start(arguments, format);
    write("warning: ", format, arguments);
    va_end(arguments);
}

int warningCount() { return warnings; }

}  // namespace eng
