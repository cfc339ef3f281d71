// The window, or the script, around the game when a Java activity is its host: the desktop program without its own
// answers. Scripts may also buy without a window that sells: `host-call buy 1002`.
#include <string>
#include <vector>

#include "desktop/Game.h"
#include "host/HostCallbacks.h"
#include "host/Java.h"
#include "shop/Orders.h"

using namespace eng::java;

extern "C" void Java_vellumtide_GameActivity_start(Env* env, Object activityClass);

extern "C" std::int32_t Java_vellumtide_GameActivity_run(Env* env, Object activityClass, Object options) {
    std::vector<std::string> words{"GameActivity"};
    const auto count = call<std::int32_t>(env, GetArrayLength, options);
    for (std::int32_t i = 0; i < count; ++i)
        words.push_back(toText(env, call<Object>(env, GetObjectArrayElement, options, i)));
    std::vector<char*> pointers;
    for (std::string& word : words) pointers.push_back(word.data());

    eng::HostCallbacks::add("buy", [](int item) {
        if (Orders::place(item)) Orders::purchaseItem(item);
    });
    return runDesktop(static_cast<int>(pointers.size()), pointers.data(),
                      [=] { Java_vellumtide_GameActivity_start(env, activityClass); });
}
