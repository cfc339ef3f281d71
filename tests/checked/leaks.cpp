// With checks of memory, only what is lost counts as a leak, not what the graphics driver and other libraries hold for
// themselves. Only what drivers really lose is listed, in tests/leaks.txt.
#include <sanitizer/lsan_interface.h>

/// Nothing is unloaded: with a library its own statics would go, and what they hold would look lost. (The checks ask
/// for the next `dlclose` after their own.)
extern "C" int dlclose(void*) { return 0; }

/// And leaks are looked for before any library tidies up at the end: a process gives up what belongs to its thread
/// first.
static thread_local struct Look {
    ~Look() { __lsan_do_leak_check(); }
    void begin() {}
} look;

[[maybe_unused]] static const bool begun = (look.begin(), true);
