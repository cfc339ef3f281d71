/*
 * Loads and parses a file at its first `open` and answers later calls from the map, failures
 * included. The pointers handed out belong to the reader and stay valid until their file is
 * purged.
 */
#include "data/JsonReader.h"

#include <rapidjson/document.h>
#include <rapidjson/error/en.h>

#include "base/Log.h"
#include "store/Files.h"

struct JsonReader::File {
    std::string text;  // the document's texts lie in here
    rapidjson::Document root;
};

JsonReader::JsonReader() = default;
// Defined here because deleting the map's entries needs the complete `File`.
JsonReader::~JsonReader() = default;

const Json* JsonReader::open(const std::string& path) {
    if (auto it = files_.find(path); it != files_.end()) return it->second ? &it->second->root : nullptr;
    auto file = std::make_unique<File>();
    file->text = eng::Files::readText(path);
    // Parsing in place overwrites the buffer and leaves the strings in it, so `text` must live
    // unchanged as long as `root`.
    file->root.ParseInsitu(file->text.data());
    if (file->root.HasParseError()) {
        eng::logWarn("%s: %s at byte %zu", path.c_str(),
                     file->text.empty() ? "missing or empty" : GetParseError_En(file->root.GetParseError()),
                     file->root.GetErrorOffset());
        file.reset();
    }
    // A failed file is kept as null, which spares further attempts until a purge.
    const auto& kept = files_[path] = std::move(file);
    return kept ? &kept->root : nullptr;
}

bool JsonReader::purge(const std::string& path) { return files_.erase(path) > 0; }

void JsonReader::purgeAll() { files_.clear(); }
