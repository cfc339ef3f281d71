#include "ui/Pending.h"

#include <set>
#include <string>

#include "base/Log.h"

// Where the windows belong that aren't built yet. Each takes it along as its PLACE; all others: upper layer, z 10.
//   lower, 10    the events' boards, shops and games

static void sayOnce(const std::string& what) {
    static std::set<std::string> said;
    if (said.insert(what).second) eng::logInfo("%s is not built yet", what.c_str());
}

Form* Pending::window(WINDOW_ID id) {
    sayOnce(windowName(id));
    return nullptr;
}

void Pending::service(const char* name) { sayOnce(name); }
