/*
 * Hands printf-style messages to SDL's log and counts the warnings. The counter is atomic, so
 * warnings from several threads add up, and it rises before the message goes out.
 */
#include "base/Log.h"

#include <SDL_log.h>

#include <atomic>
#include <cstdarg>

namespace eng {

static std::atomic<int> warnings{0};

void logInfo(const char* format, ...) {
    va_list arguments;
    va_start(arguments, format);
    SDL_LogMessageV(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_INFO, format, arguments);
    va_end(arguments);
}

void logWarn(const char* format, ...) {
    ++warnings;
    va_list arguments;
    va_start(arguments, format);
    SDL_LogMessageV(SDL_LOG_CATEGORY_APPLICATION, SDL_LOG_PRIORITY_WARN, format, arguments);
    va_end(arguments);
}

int warningCount() { return warnings; }

}  // namespace eng
