// With checks of memory nothing is unloaded. What a library keeps for itself, such as the graphics driver, is no leak
// then: its own statics still hold it when leaks are looked for. So no list names the drivers of this year, and all
// that is found is lost indeed.

/// The checks ask for the next `dlclose` after their own.
extern "C" int dlclose(void*) { return 0; }
