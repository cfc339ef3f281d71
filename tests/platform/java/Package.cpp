// Makes SDL find "res/" as it does in a phone's package: no folder holds it, and nobody but SDL can read it. Loaded
// before SDL, with the place of the real folder in PACKAGE.
#include <SDL_rwops.h>
#include <dlfcn.h>

#include <cstdlib>
#include <string>

SDL_RWops* SDL_RWFromFile(const char* file, const char* mode) {
    static const auto real =
        reinterpret_cast<decltype(&SDL_RWFromFile)>(dlsym(dlopen("libSDL2-2.0.so.0", RTLD_LAZY), "SDL_RWFromFile"));
    const std::string name = file;
    return real(name.starts_with("res/") ? (std::getenv("PACKAGE") + ("/" + name)).c_str() : file, mode);
}
