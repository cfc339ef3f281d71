#pragma once
// What others already call and nobody has built yet, refused in the plainest way. It shrinks to nothing.
#include "ui/WindowId.h"

class Form;

class Pending {
  public:
    /// A window that does not open. Says so in the log, once for each.
    static Form* window(WINDOW_ID id);
    /// A service that does nothing.
    static void service(const char* name);
};
