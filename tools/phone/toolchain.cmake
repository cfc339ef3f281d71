# The compiler of a phone, as near as Debian has it. See `build`.
find_program(CMAKE_C_COMPILER NAMES clang-16 clang)
find_program(CMAKE_CXX_COMPILER NAMES clang++-16 clang++)
set(CMAKE_C_FLAGS_INIT "-m32 -idirafter /usr/include/x86_64-linux-gnu -Wall -Wextra -Werror")  # the kernel's headers are for both
set(CMAKE_CXX_FLAGS_INIT "${CMAKE_C_FLAGS_INIT} -stdlib=libc++")
set(CMAKE_TRY_COMPILE_TARGET_TYPE STATIC_LIBRARY)
set(CMAKE_CXX_CREATE_SHARED_LIBRARY
  "<CMAKE_CXX_COMPILER> -m32 -fuse-ld=lld -nostdlib -shared <LINK_FLAGS> -o <TARGET> <OBJECTS>")
