/*
 * Opens a config file, keeping its name and key column for later.
 */
#include "data/ConfigDataCenter.h"

#include "data/JsonReader.h"

TableSource ConfigDataCenter::open(const char* file, const char* key) {
    return {JsonReader::get().open(std::string("res/config/") + file), file, key};
}
