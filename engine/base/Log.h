#pragma once
// The debug log: one line a message, on standard error or where a phone shows it. A fault in the resources names its
// file and place.

namespace eng {

void logInfo(const char* format, ...) __attribute__((format(printf, 1, 2)));
void logWarn(const char* format, ...) __attribute__((format(printf, 1, 2)));
/// Warnings so far; tests and the resource check look at it.
int warningCount();

}  // namespace eng
