#pragma once
// Texts and pictures that code asks for by number.
#include "base/Geometry.h"
#include "data/DataTable.h"

/// `Player::getMessageById` answers the text.
struct MessageData {
    explicit MessageData(const Cells& row);

    int id;
    LangText info;
};

class MessageDataList : public DataTable<MessageData> {
  public:
    using DataTable::DataTable;
    const MessageData* getMessageDataByID(int id) const { return find(id); }
};

enum LoadDataType : int { LOAD_BACKGROUND = 1 };

/// A picture of the loading screen.
struct LoadData {
    explicit LoadData(const Cells& row);

    int id;
    LoadDataType type;
    LangText resPath;
};

class LoadDataList : public DataTable<LoadData> {
  public:
    using DataTable::DataTable;
    const LoadData* getLoadDataByID(int id) const { return find(id); }
    std::vector<const LoadData*> getLoadTypeIdsByType(LoadDataType type) const;
};

/// A widget's picture in both languages, with a size and place of its own where the flags say so.
struct UITextureData {
    explicit UITextureData(const Cells& row);

    int id;
    LangText imgPath;
    bool shouldScale, shouldPos;
    float scale;
    eng::Vec2 pos;
};

class UITextureDataList : public DataTable<UITextureData> {
  public:
    using DataTable::DataTable;
    const UITextureData* getUITextureDataByID(int id) const { return find(id); }
};
