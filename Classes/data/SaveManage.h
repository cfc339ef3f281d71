/*
 * Gives typed access to stored values, by switch or by the text of a key. The overloads that take
 * a SAVE_ID fetch its key from SaveMapping::getSaveKey and pass it to the overload of the same
 * name that takes a string. Both ways therefore reach the same entry, and a change to how values
 * are read or written belongs in the string overloads.
 */
#pragma once
// The settings switches, read from and written through to the store.
#include <string>

#include "basics/Singleton.h"

enum SAVE_ID : int { SAVE_ADFREE_ON = 0, SAVE_MUSIC_ON = 1, SAVE_SOUND_ON = 2 };

// The key comes back by reference, so the string behind it has to outlive the call.
struct SaveMapping {
    static const std::string& getSaveKey(SAVE_ID id);
};

class SaveManage : public tov::Singleton<SaveManage> {
  public:
    // By switch, or by the text of a key.
    bool getBoolSave(SAVE_ID id, bool absent) const { return getBoolSave(SaveMapping::getSaveKey(id), absent); }
    int getIntSave(SAVE_ID id, int absent) const { return getIntSave(SaveMapping::getSaveKey(id), absent); }
    float getFloatSave(SAVE_ID id, float absent) const { return getFloatSave(SaveMapping::getSaveKey(id), absent); }
    bool getBoolSave(const std::string& key, bool absent) const;
    int getIntSave(const std::string& key, int absent) const;
    float getFloatSave(const std::string& key, float absent) const;

    // Written at once.
    void setBoolSave(SAVE_ID id, bool value) { setBoolSave(SaveMapping::getSaveKey(id), value); }
    void setIntSave(SAVE_ID id, int value) { setIntSave(SaveMapping::getSaveKey(id), value); }
    void setFloatSave(SAVE_ID id, float value) { setFloatSave(SaveMapping::getSaveKey(id), value); }
    void setBoolSave(const std::string& key, bool value);
    void setIntSave(const std::string& key, int value);
    void setFloatSave(const std::string& key, float value);
};
