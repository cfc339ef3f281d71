// The window, or the script, around the game when a Java activity is its host: the desktop program without its own
// answers. Scripts may also buy without a window that sells (`host-call buy 1002`) and ask for what no host
// has, twice, from a thread that Java did not make (`host-call aside`).
#include <dlfcn.h>
#include <jni.h>

#include <cstddef>
#include <string>
#include <thread>
#include <vector>

#include "base/Log.h"
#include "desktop/Game.h"
#include "host/HostCallbacks.h"
#include "host/Java.h"
#include "platform/HostMethod.h"
#include "shop/Orders.h"

using namespace eng::java;

#define SAME(table, name) static_assert(offsetof(table, name) == name * sizeof(void*))
SAME(JNINativeInterface_, FindClass);
SAME(JNINativeInterface_, ExceptionDescribe);
SAME(JNINativeInterface_, ExceptionClear);
SAME(JNINativeInterface_, PushLocalFrame);
SAME(JNINativeInterface_, PopLocalFrame);
SAME(JNINativeInterface_, NewGlobalRef);
SAME(JNINativeInterface_, DeleteGlobalRef);
SAME(JNINativeInterface_, NewObjectA);
SAME(JNINativeInterface_, GetMethodID);
SAME(JNINativeInterface_, CallObjectMethodA);
SAME(JNINativeInterface_, GetStaticMethodID);
SAME(JNINativeInterface_, CallStaticObjectMethodA);
SAME(JNINativeInterface_, CallStaticBooleanMethodA);
SAME(JNINativeInterface_, CallStaticIntMethodA);
SAME(JNINativeInterface_, CallStaticFloatMethodA);
SAME(JNINativeInterface_, CallStaticVoidMethodA);
SAME(JNINativeInterface_, NewStringUTF);
SAME(JNINativeInterface_, GetArrayLength);
SAME(JNINativeInterface_, GetObjectArrayElement);
SAME(JNINativeInterface_, NewByteArray);
SAME(JNINativeInterface_, GetByteArrayRegion);
SAME(JNINativeInterface_, SetByteArrayRegion);
SAME(JNINativeInterface_, GetJavaVM);
SAME(JNINativeInterface_, ExceptionCheck);
SAME(JNIInvokeInterface_, AttachCurrentThread);
SAME(JNIInvokeInterface_, DetachCurrentThread);
SAME(JNIInvokeInterface_, GetEnv);

extern "C" std::int32_t Java_vellumtide_HostTest_run(Env* env, Object, Object options) {
    std::vector<std::string> words{"HostTest"};
    const auto count = call<std::int32_t>(env, GetArrayLength, options);
    for (std::int32_t i = 0; i < count; ++i)
        words.push_back(toText(env, call<Object>(env, GetObjectArrayElement, options, i)));
    std::vector<char*> pointers;
    for (std::string& word : words) pointers.push_back(word.data());

    eng::HostCallbacks::add("buy", [](int item) {
        if (Orders::place(item)) Orders::purchaseItem(item);
    });
    eng::HostCallbacks::add("aside", [] {
        std::thread([] {
            for (int i = 0; i < 2; ++i) eng::HostCalls::current().call("whatNobodyHas", "()V", {});
        }).join();
    });
    return runDesktop(static_cast<int>(pointers.size()), pointers.data(), {});
}

extern "C" std::uint8_t Java_vellumtide_HostTest_hasFunction(Env* env, Object, Object name) {
    return dlsym(RTLD_DEFAULT, toText(env, name).c_str()) != nullptr;
}

/// Warnings in the log so far.
extern "C" std::int32_t Java_vellumtide_HostTest_warnings(Env*, Object) { return eng::warningCount(); }

/// What the game may call, one a line.
extern "C" Object Java_vellumtide_HostTest_wanted(Env* env, Object) {
    std::string all;
    for (const std::string& method : host_method::all()) all += method + "\n";
    return toString(env, all);
}
