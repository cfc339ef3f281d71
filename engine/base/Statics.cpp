// Nothing static is ever destroyed. A process may end while the game still plays: a phone's activity calls System.exit
// on a thread of its own, a desktop's screen goes with its user. What the game would find half gone then is whole to
// the last moment, and the system takes all of it at once. Whoever has something to finish does so when a life of the
// game ends (`GameLife`).

/// Where the compiler registers the destructors of statics: these stand for the system's, in this library only. GCC
/// calls the second one on 32-bit ARM.
extern "C" {
__attribute__((visibility("hidden"))) int __cxa_atexit(void (*)(void*), void*, void*) { return 0; }
__attribute__((visibility("hidden"))) int __aeabi_atexit(void*, void (*)(void*), void*) { return 0; }
}
