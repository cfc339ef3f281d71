// Makes SDL find "res/" as it does in a phone's package: no folder holds it, nobody but SDL can read it, and what is
// packed tight (all but sounds) is read from its beginning to its end, for each look back would unpack it anew. A font
// lies there, too. Loaded before SDL, with the place of the real folder in PACKAGE.
#include <SDL_rwops.h>
#include <dlfcn.h>

#include <algorithm>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <string>

namespace {

struct Packed {
    std::string bytes;
    size_t at = 0;
};
Packed& packed(SDL_RWops* file) { return *static_cast<Packed*>(file->hidden.unknown.data1); }

Sint64 seek(SDL_RWops* file, Sint64 offset, int from) {
    if (offset == 0 && from == RW_SEEK_CUR) return static_cast<Sint64>(packed(file).at);
    std::fprintf(stderr, "Somebody looks back in a packed file: it takes minutes on a phone.\n");
    std::abort();
}

size_t read(SDL_RWops* file, void* to, size_t size, size_t count) {
    Packed& from = packed(file);
    const size_t whole = std::min(count, (from.bytes.size() - from.at) / size);
    std::memcpy(to, from.bytes.data() + from.at, whole * size);
    from.at += whole * size;
    return whole;
}

SDL_RWops* pack(SDL_RWops* plain) {
    if (!plain) return nullptr;
    auto* one = new Packed;
    one->bytes.resize(static_cast<size_t>(plain->size(plain)));
    plain->read(plain, one->bytes.data(), 1, one->bytes.size());
    plain->close(plain);
    auto* file = new SDL_RWops{};
    file->hidden.unknown.data1 = one;
    file->size = [](SDL_RWops* of) { return static_cast<Sint64>(packed(of).bytes.size()); };
    file->seek = seek;
    file->read = read;
    file->write = [](SDL_RWops*, const void*, size_t, size_t) { return size_t{0}; };
    file->close = [](SDL_RWops* of) {
        delete &packed(of);
        delete of;
        return 0;
    };
    return file;
}

}  // namespace

SDL_RWops* SDL_RWFromFile(const char* file, const char* mode) {
    static const auto real =
        reinterpret_cast<decltype(&SDL_RWFromFile)>(dlsym(dlopen("libSDL2-2.0.so.0", RTLD_LAZY), "SDL_RWFromFile"));
    const std::string name = file;
    if (name == "res/font.ttf") return pack(real("/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc", mode));
    if (!name.starts_with("res/")) return real(file, mode);
    SDL_RWops* found = real((std::getenv("PACKAGE") + ("/" + name)).c_str(), mode);
    return name.ends_with(".ogg") ? found : pack(found);
}
