/*
 * Walks the elements of a table file and passes on those that are objects with a usable key; a bad
 * element is logged and skipped, so the rest still load.
 */
#include "data/DataTable.h"

#include <rapidjson/document.h>

#include "base/Log.h"

void eachRow(const TableSource& source, const std::function<void(int key, const Cells& cells)>& each) {
    if (!source.rows) return;  // `JsonReader` said why
    if (!source.rows->IsArray()) return eng::logWarn("res/config/%s: is no table", source.file);
    for (const Json& row : source.rows->GetArray()) {
        if (!row.IsObject()) {
            eng::logWarn("res/config/%s: an element is no row", source.file);
            continue;
        }
        // The key is not known yet, so a fault in the key cell itself is logged as row 0.
        const int key = Cells(row, source.file, 0).number(source.key);
        constexpr int greatest = 999999;  // code counts from id to id
        if (key < 0 || key > greatest) {
            eng::logWarn("res/config/%s: a row has the absurd %s %d", source.file, source.key, key);
            continue;
        }
        each(key, Cells(row, source.file, key));
    }
}

const Cells& noCells() {
    // `Cells` keeps a reference to its row, so both must live equally long.
    static const Json row(rapidjson::kObjectType);
    static const Cells cells(row, "", 0);
    return cells;
}
