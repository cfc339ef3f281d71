#pragma once
// The few functions of the Java Native Interface that the game needs. They are called by their fixed places in the
// tables that Java hands over, so that the library is built where no Java is installed, and runs without one. Where one
// is, tests/platform/java/run.cpp compares the places with Java's own header.
#include <cstdint>
#include <string>

namespace eng::java {

/// What Java calls JNIEnv and JavaVM: each begins with its table of functions.
struct Env {
    void* const* functions;
};
struct Vm {
    void* const* functions;
};
using Object = void*;  ///< objects, classes, strings and arrays
using Method = void*;
union Value {
    std::uint8_t z;
    std::int32_t i;
    float f;
    Object l;
    std::int64_t j;
};

enum EnvPlace : int {
    FindClass = 6,
    ExceptionDescribe = 16,
    ExceptionClear = 17,
    PushLocalFrame = 19,
    PopLocalFrame = 20,
    NewGlobalRef = 21,
    DeleteGlobalRef = 22,
    NewObjectA = 30,
    GetMethodID = 33,
    CallObjectMethodA = 36,
    GetStaticMethodID = 113,
    CallStaticObjectMethodA = 116,
    CallStaticBooleanMethodA = 119,
    CallStaticIntMethodA = 131,
    CallStaticFloatMethodA = 137,
    CallStaticVoidMethodA = 143,
    NewStringUTF = 167,
    GetArrayLength = 171,
    GetObjectArrayElement = 173,
    NewByteArray = 176,
    GetByteArrayRegion = 200,
    SetByteArrayRegion = 208,
    GetJavaVM = 219,
    ExceptionCheck = 228,
};
enum VmPlace : int { AttachCurrentThread = 4, DetachCurrentThread = 5, GetEnv = 6 };

template <class Result, class Table, class Place, class... A>
Result call(Table* table, Place place, A... arguments) {
    return reinterpret_cast<Result (*)(Table*, A...)>(table->functions[place])(table, arguments...);
}

constexpr std::int32_t version = 0x00010006;

/// Between UTF-8 and Java's strings; null gives "".
std::string toText(Env* env, Object string);
Object toString(Env* env, const std::string& text);

/// Clears what a Java method threw, after printing it. True when there was something.
bool threw(Env* env, bool print = true);

}  // namespace eng::java
