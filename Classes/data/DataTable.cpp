#include "data/DataTable.h"

#include <rapidjson/document.h>

#include "base/Log.h"

void eachRow(const TableSource& source, const std::function<void(int key, const Cells& cells)>& each) {
    if (!source.rows || !source.rows->IsArray()) return;
    for (const Json& row : source.rows->GetArray()) {
        if (!row.IsObject()) {
            eng::logWarn("res/config/%s: an element is no row", source.file);
            continue;
        }
        const int key = Cells(row, source.file, 0).number(source.key);
        each(key, Cells(row, source.file, key));
    }
}
