# Compiles the library as for a phone, with clang, its own standard library and 32 bits, and links nothing:
#     cmake -G Ninja -S . -B build/phone -DCMAKE_TOOLCHAIN_FILE=tools/phone.cmake
#     cmake --build build/phone --target libvellumtide
set(CMAKE_C_COMPILER clang-16)
set(CMAKE_CXX_COMPILER clang++-16)
set(CMAKE_C_FLAGS_INIT -m32)
set(CMAKE_CXX_FLAGS_INIT "-m32 -stdlib=libc++")
set(CMAKE_BUILD_TYPE None)
set(CMAKE_TRY_COMPILE_TARGET_TYPE STATIC_LIBRARY)
set(CMAKE_CXX_CREATE_SHARED_LIBRARY "<CMAKE_COMMAND> -E touch <TARGET>")
