/*
 * Remembers the application object made last, and forgets it when that one is destroyed.
 */
#include "host/Application.h"

namespace eng {

static Application* newest = nullptr;

Application* Application::current() { return newest; }

Application::Application() { newest = this; }

Application::~Application() {
    if (newest == this) newest = nullptr;
}

}  // namespace eng
