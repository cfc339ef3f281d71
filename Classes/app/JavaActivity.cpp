// How a Java activity reaches the game: the start hook, the 14 reports and the one question of its class
// `vellumtide.GameActivity`. Java finds them by their names when it has loaded the library.
#include <cstdint>

#include "app/GameApp.h"
#include "app/HostReports.h"
#include "host/HostCallbacks.h"
#include "host/JavaHost.h"

using eng::HostCallbacks;
using eng::JavaHost;
using namespace eng::java;

// Java looks a native method up by its exported symbol, built from package, class and method.
// `ANSWER(void, start)` pastes `Java_vellumtide_GameActivity_start`; `extern "C"` keeps C++ from
// mangling it, and the visibility attribute keeps it findable in the library.
#define ANSWER(type, name) extern "C" __attribute__((visibility("default"))) type Java_vellumtide_GameActivity_##name
#define NATIVE(name) ANSWER(void, name)

// The host is set before the game starts, so that code run by `startVellumtide` already has a
// `JavaHost` to call.
NATIVE(start)(Env* env, Object activityClass) {
    eng::HostCalls::use(std::make_shared<JavaHost>(env, activityClass));
    startVellumtide(env);
}

/// A result: a code of 0 is success.
static void report(const char* name, Env* env, std::int32_t code, Object text) {
    // The text becomes a C++ string here, because a Java local reference ends when the native
    // method returns and the report is acted on later.
    HostCallbacks::call(name, {static_cast<int>(code), toText(env, text)});
}

NATIVE(purchaseItemComplete)(Env* env, Object, std::int32_t code, Object product) {
    report("purchaseItemComplete", env, code, product);
}
NATIVE(checkItemComplete)(Env* env, Object, std::int32_t code, Object product) {
    report("checkItemComplete", env, code, product);
}
NATIVE(finishWatchView)(Env* env, Object, std::int32_t code, Object tag) { report("finishWatchView", env, code, tag); }
// The spelling is half of the link to Java: changing it here alone leaves the activity's method
// without a body.
NATIVE(exchangeFaild)(Env* env, Object, std::int32_t code, Object message) {
    report("exchangeFaild", env, code, message);
}
NATIVE(exchangeSuccess)(Env* env, Object, Object product) {
    HostCallbacks::call("exchangeSuccess", {toText(env, product)});
}
// A code without a text, so it can't go through `report`, which sends two values.
NATIVE(qqCallFail)(Env*, Object, std::int32_t code) { HostCallbacks::call("qqCallFail", {static_cast<int>(code)}); }
NATIVE(purchaseLouDan)(Env*, Object) { HostCallbacks::call("purchaseLouDan"); }
NATIVE(onPurchasePriceRefrsh)(Env*, Object) { HostCallbacks::call("onPurchasePriceRefrsh"); }
NATIVE(closeVideoCall)(Env*, Object) { HostCallbacks::call("closeVideoCall"); }
NATIVE(gotoShopMarketReward)(Env*, Object) { HostCallbacks::call("gotoShopMarketReward"); }
NATIVE(onRequestPermissionsSucCall)(Env*, Object) { HostCallbacks::call("onRequestPermissionsSucCall"); }
NATIVE(onRequestPermissionsFailCall)(Env*, Object) { HostCallbacks::call("onRequestPermissionsFailCall"); }
NATIVE(onRequestPermissionsSet)(Env*, Object) { HostCallbacks::call("onRequestPermissionsSet"); }
NATIVE(onRemoteConfigNetSucCall)(Env*, Object) { HostCallbacks::call("onRemoteConfigNetSucCall"); }

// JNI's boolean is an unsigned byte, hence the type; the `bool` arrives as 0 or 1. Unlike the
// reports, this one answers at once on the caller's thread.
ANSWER(std::uint8_t, isSoldOnce)(Env* env, Object, Object product) {
    return HostReports::isSoldOnce(toText(env, product));
}
