/*
 * Turns a call by name into a call of a static Java method and brings the result back as a plain
 * C++ value. `call` fetches the thread's `Env`, looks the method up, converts the arguments with
 * `toJava`, lets `callStatic` pick the JNI function by the signature's result letter, and clears
 * what was thrown. All threads share `machine`, which the constructor must have filled before
 * `environment` is used.
 */
#include "host/JavaHost.h"

#include "base/Log.h"

namespace eng {

namespace java {

bool threw(Env* env, bool print) {
    if (!call<std::uint8_t>(env, ExceptionCheck)) return false;
    if (print) call<void>(env, ExceptionDescribe);
    call<void>(env, ExceptionClear);
    return true;
}

// Through bytes: Java's own short cuts write letters beyond the basic plane in a way of their own.
std::string toText(Env* env, Object string) {
    if (!string) return "";
    const Object type = call<Object>(env, FindClass, "java/lang/String");
    const Method getBytes = call<Method>(env, GetMethodID, type, "getBytes", "(Ljava/lang/String;)[B");
    const Value charset{.l = call<Object>(env, NewStringUTF, "utf-8")};
    const Object bytes = call<Object>(env, CallObjectMethodA, string, getBytes, &charset);
    // A pending exception has to be cleared before further JNI calls, so this comes before the
    // array is touched.
    if (threw(env) || !bytes) return "";
    std::string text(static_cast<std::size_t>(call<std::int32_t>(env, GetArrayLength, bytes)), '\0');
    call<void>(env, GetByteArrayRegion, bytes, std::int32_t{0}, static_cast<std::int32_t>(text.size()), text.data());
    return text;
}

Object toString(Env* env, const std::string& text) {
    const auto length = static_cast<std::int32_t>(text.size());
    const Object bytes = call<Object>(env, NewByteArray, length);
    call<void>(env, SetByteArrayRegion, bytes, std::int32_t{0}, length, text.data());
    const Object type = call<Object>(env, FindClass, "java/lang/String");
    const Method create = call<Method>(env, GetMethodID, type, "<init>", "([BLjava/lang/String;)V");
    const Value arguments[] = {{.l = bytes}, {.l = call<Object>(env, NewStringUTF, "utf-8")}};
    return call<Object>(env, NewObjectA, type, create, arguments);
}

}  // namespace java

using namespace java;

static Vm* machine = nullptr;

/// Java's own threads have one. Any other gets one here, and gives it back when it ends: Android insists.
static Env* environment() {
    // A thread that gets as far as `guest` was attached here, so the destructor detaches it when
    // the thread ends. Java's own threads return earlier and stay attached.
    struct Guest {
        ~Guest() { java::call<std::int32_t>(machine, DetachCurrentThread); }
    };
    void* env = nullptr;
    if (java::call<std::int32_t>(machine, GetEnv, &env, version) == 0) return static_cast<Env*>(env);
    if (java::call<std::int32_t>(machine, AttachCurrentThread, &env, static_cast<void*>(nullptr)) != 0) return nullptr;
    thread_local const Guest guest;
    return static_cast<Env*>(env);
}

// A local class reference would die when the native method returns; the global one lasts until the
// destructor and serves other threads too. An `Env` belongs to one thread, so the machine is kept
// instead.
JavaHost::JavaHost(Env* env, Object activityClass) : activity_(java::call<Object>(env, NewGlobalRef, activityClass)) {
    java::call<std::int32_t>(env, GetJavaVM, &machine);
}

JavaHost::~JavaHost() {
    if (Env* env = environment()) java::call<void>(env, DeleteGlobalRef, activity_);
}

static Value toJava(Env* env, const HostValue& value) {
    // Clearing the widest member clears the whole union, so `monostate` goes over as null.
    Value out{.j = 0};
    if (const auto* yes = std::get_if<bool>(&value)) out.z = *yes;
    if (const auto* number = std::get_if<int>(&value)) out.i = *number;
    if (const auto* number = std::get_if<float>(&value)) out.f = *number;
    if (const auto* text = std::get_if<std::string>(&value)) out.l = toString(env, *text);
    return out;
}

static HostValue callStatic(Env* env, Object type, Method method, char result, const Value* arguments) {
    switch (result) {
        case 'Z': return java::call<std::uint8_t>(env, CallStaticBooleanMethodA, type, method, arguments) != 0;
        case 'I': return static_cast<int>(java::call<std::int32_t>(env, CallStaticIntMethodA, type, method, arguments));
        case 'F': return java::call<float>(env, CallStaticFloatMethodA, type, method, arguments);
        case 'V': java::call<void>(env, CallStaticVoidMethodA, type, method, arguments); return {};
        default: break;
    }
    const Object text = java::call<Object>(env, CallStaticObjectMethodA, type, method, arguments);
    // The exception stays pending for `call` to report, and no text may be read until it is
    // cleared.
    if (!text || java::call<std::uint8_t>(env, ExceptionCheck)) return {};
    return toText(env, text);
}

/// A tool that shrinks the app throws away what only the game calls, if nobody tells it to keep it.
void JavaHost::miss(const std::string& method) {
    const std::lock_guard lock(door_);
    if (missed_.insert(method).second) logWarn("the host has no static method %s", method.c_str());
}

std::optional<HostValue> JavaHost::call(const std::string& method, const std::string& signature,
                                        const std::vector<HostValue>& arguments) {
    Env* env = environment();
    // The frame frees the local references made during this call. A thread attached from native
    // code doesn't return to Java between calls, so they would pile up there.
    if (!env || java::call<std::int32_t>(env, PushLocalFrame, std::int32_t{32}) != 0) return std::nullopt;
    std::optional<HostValue> answer;
    const Method found = java::call<Method>(env, GetStaticMethodID, activity_, method.c_str(), signature.c_str());
    if (threw(env, false) || !found) {
        miss(method + signature);
    } else {
        std::vector<Value> values;
        for (const HostValue& argument : arguments) values.push_back(toJava(env, argument));
        // In "(Ljava/lang/String;I)V" the last ')' is at 20, so the result letter is the 'V' at
        // 21.
        answer = callStatic(env, activity_, found, signature[signature.rfind(')') + 1], values.data());
        if (threw(env)) {
            logWarn("the host's method %s failed", method.c_str());
            answer.reset();
        }
    }
    // `answer` already holds C++ copies, so no reference has to outlive the frame.
    java::call<Object>(env, PopLocalFrame, Object{});
    return answer;
}

}  // namespace eng
