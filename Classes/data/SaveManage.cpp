/*
 * Passes the game's saved values through to the store, with `absent` as the answer for a missing
 * key. Every setter flushes after its one value, so saving many values flushes as many times.
 */
#include "data/SaveManage.h"

#include "store/Store.h"

const std::string& SaveMapping::getSaveKey(SAVE_ID id) {
    // The id is the index, so these names must stand in the order of SAVE_ID.
    static const std::string em_save_mapping[] = {"IS_ADFREE_ON", "IS_MUSIC_ON", "IS_SOUND_ON"};
    return em_save_mapping[id];
}

bool SaveManage::getBoolSave(const std::string& key, bool absent) const { return eng::Store::getBool(key, absent); }
int SaveManage::getIntSave(const std::string& key, int absent) const { return eng::Store::getInt(key, absent); }
float SaveManage::getFloatSave(const std::string& key, float absent) const { return eng::Store::getFloat(key, absent); }

void SaveManage::setBoolSave(const std::string& key, bool value) {
    eng::Store::setBool(key, value);
    eng::Store::flush();
}

void SaveManage::setIntSave(const std::string& key, int value) {
    eng::Store::setInt(key, value);
    eng::Store::flush();
}

void SaveManage::setFloatSave(const std::string& key, float value) {
    eng::Store::setFloat(key, value);
    eng::Store::flush();
}
