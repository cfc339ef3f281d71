#pragma once
// Reads JSON files of the game, each once, and keeps them parsed for the rest of the run.
#include <map>
#include <memory>
#include <string>

#include "basics/Singleton.h"
#include "data/Columns.h"

class JsonReader : public tov::Singleton<JsonReader> {
  public:
    /// The file's root, or null when it is missing or malformed (that is remembered as well).
    const Json* open(const std::string& path);
    /// Frees one file; the next `open` reads it again. False when it was not open.
    bool purge(const std::string& path);
    void purgeAll();

  private:
    friend class tov::Singleton<JsonReader>;
    struct File;
    JsonReader();
    ~JsonReader();
    std::map<std::string, std::unique_ptr<File>> files_;
};
