/*
 * Turns table rows into numbered texts and pictures, and lists loading pictures by type.
 */
#include "data/TextTables.h"

MessageData::MessageData(const Cells& row) : id(row.number("id")), info(row.lang("info")) {}

LoadData::LoadData(const Cells& row)
    : id(row.number("id")), type(static_cast<LoadDataType>(row.number("type"))), resPath(row.lang("resPath")) {}

std::vector<const LoadData*> LoadDataList::getLoadTypeIdsByType(LoadDataType type) const {
    std::vector<const LoadData*> out;
    for (const auto& [id, row] : rows()) {
        if (row.type == type) out.push_back(&row);
    }
    return out;
}

// `scale` is worked out from `shouldScale`, which must stay declared before it. With the flag set,
// 150 becomes 1.5; without it the scale is 0.
UITextureData::UITextureData(const Cells& row)
    : id(row.number("id")),
      imgPath(row.lang("imgPath", "_CN", "_EN")),
      shouldScale(row.number("shouldScale") >= 1),
      shouldPos(row.number("shouldPos") != 0),
      scale(shouldScale ? row.number("scale") / 100.0f : 0) {
    if (!shouldPos) return;
    // Positions are hundredths: 250 becomes 2.5.
    const auto at = row.ints<2>("pos");
    pos = eng::Vec2(at[0] / 100.0f, at[1] / 100.0f);
}
