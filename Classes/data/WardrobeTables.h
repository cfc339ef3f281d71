#pragma once
// What the player collects for the dress room: garments, suits, the slots of the dressed model, styles (themes), scenes
// for both main forms, and pets.
#include "base/Geometry.h"
#include "data/DataTable.h"
#include "data/GradeLists.h"

/// Garment ids say where they belong: 10000 + 100 x suit number + part. Suit 1001 owns 10101 to 10109.
struct DressData {
    explicit DressData(const Cells& row);
    const std::string& getDressName() const { return name.text(); }
    /// Styles; the row of style n in `ThemeModelDataList` is 10000 + n.
    const std::vector<int>& getThemeStyle() const { return themeStyle; }
    int grade() const { return fame; }

    int id, suitId;
    int partTag;  ///< 1 hair, 2 head ornament, 3 eyes, 4 clothes, 5 shoes, 6 bag, 7 circle ornament, 8 earrings, 9
                  ///< necklace
    int aniType;  ///< how the model shows it: 1 short skirt, 2 long skirt, 3 tight dress
    std::string iconRes;
    std::vector<std::string> slotName, slotRes;  ///< slots of the model, and the picture for each
    int fame, rare;
    int sellType, sellPrice;  ///< what a second one is worth, in `REWARD_COINS` or `REWARD_GEMS`
    int buytype, price;
    LangText name;
    std::vector<int> themeStyle;
};

class DressDataList : public DataTable<DressData, GradeLists> {
  public:
    using DataTable::DataTable;
    /// The garments stand in two files.
    void addSecondDressData(const TableSource& source) { read(source); }
    const DressData* getDressDataByID(int garment) const { return find(garment); }
    std::vector<int> getFameDressIds(int grade) const { return ofGrade(grade); }
    std::vector<int> getBtweenFameDressIds(int from, int to) const { return ofGrades(from, to); }
    std::vector<int> getBtweenDressIds(int first, int last) const { return idsBetween(first, last); }
    std::vector<int> getRandDressIds(int count, const std::vector<int>& candidates,
                                     const std::vector<int>& not_) const {
        return drawIds(count, candidates, not_);
    }
    int getRandDressIdInArr(const std::vector<int>& ids) const { return drawId(ids); }
};

struct SuitData {
    static constexpr int pieces = 9;  ///< a garment of each part
    explicit SuitData(const Cells& row);
    const std::string& getSuitName() const { return name.text(); }
    std::string getFullName() const;  ///< with the word "Suit", which only the Chinese name holds
    const std::string& getSuitGetPath() const { return getpath.text(); }  ///< every way to it, each a line
    int grade() const { return fame; }

    int id;
    int seedId;  ///< the flower that gives it, 0 for none
    std::string showPic;
    std::vector<int> dressIds;  ///< in the order of their parts
    int fame;
    LangText name, getpath;
    std::vector<int> ways;  ///< when each line of `getpath` is true: see `Ways`
};

class SuitDataList : public DataTable<SuitData, GradeLists> {
  public:
    using DataTable::DataTable;
    const SuitData* getSuitDataByID(int suit) const { return find(suit); }
    int getSuitTotalCount() const { return count(); }
    std::vector<int> getFameSuitIds(int grade) const { return ofGrade(grade); }
    std::vector<int> getBtweenFameSuitIds(int from, int to) const { return ofGrades(from, to); }
    std::vector<int> getBtweenSuitIds(int first, int last) const { return idsBetween(first, last); }
    std::vector<int> getRandSuitIds(int count, const std::vector<int>& candidates, const std::vector<int>& not_) const {
        return drawIds(count, candidates, not_);
    }
    int getRandSuitIdInArr(const std::vector<int>& ids) const { return drawId(ids); }
};

/// A slot of the dressed model that garments fill, from 1001.
struct PersonSpineData {
    explicit PersonSpineData(const Cells& row);

    int id;
    std::string slotName, attachName;
};

class PersonSpineDataList : public DataTable<PersonSpineData> {
  public:
    using DataTable::DataTable;
    const PersonSpineData* getPersonSpineDataByID(int id) const { return find(id); }
    int getSpineSlotCount() const { return count(); }
};

/// A style of garments: 10000 + its number.
struct ThemeModelData {
    explicit ThemeModelData(const Cells& row);
    const std::string& getThemeModelName() const { return name.text(); }
    eng::Color getWordStrokeColor() const { return wordStrokeColor; }
    const std::string& getBgResPath() const { return bgResPath; }
    int getOutLineWidth() const { return outLineWidth; }

    int id;
    LangText name;
    eng::Color wordStrokeColor;  ///< the outline of its title
    std::string bgResPath;
    int outLineWidth;
};

class ThemeModelDataList : public DataTable<ThemeModelData> {
  public:
    using DataTable::DataTable;
    const ThemeModelData* getThemeModelDataByID(int id) const { return find(id); }
};

/// Coins for a number of styles completed. Nothing pays them out yet.
struct ThemeRewardData {
    explicit ThemeRewardData(const Cells& row);

    int id, compNum, rewardJbNum;
};

class ThemeRewardDataList : public DataTable<ThemeRewardData> {
  public:
    using DataTable::DataTable;
    const ThemeRewardData* getThemeRewardDataByID(int id) const { return find(id); }
};

/// A background of the garden (sceneType 1) or the dress room, from 1001.
struct SceneSelData {
    explicit SceneSelData(const Cells& row);
    const std::string& getSceneName() const { return name.text(); }
    const std::string& getSceneInfo() const { return info.text(); }
    const std::string& getSceneGetPath() const { return getPath.text(); }

    int id, sceneType;
    std::string iconRes, picRes;
    /// What lies behind its picture, the farthest first: clouds and boats pass between.
    std::vector<std::string> behind;
    std::string pond;           ///< for below the beds; empty in the Glass House, where the cat sits there
    int unlockType, unlockNum;  ///< 0 free, 1 coins, 2 gems
    LangText name, info, getPath;
};

class SceneSelDataList : public DataTable<SceneSelData> {
  public:
    using DataTable::DataTable;
    const SceneSelData* getSceneSelDataByID(int scene) const { return find(scene); }
};

struct PetData {
    explicit PetData(const Cells& row);
    const std::string& getPetName() const { return petName.text(); }
    eng::Vec2 getPetPos() const { return petPos; }

    int id;
    LangText petName;
    std::string petPath1, petPath2, petIcon;  ///< atlas, skeleton, picture
    int petPriceType, petPrice;               ///< `REWARD_COINS` or `REWARD_GEMS`
    int conditionSuitId;                      ///< the suit to complete first; below 1000 none
    std::string petNormalAnim, petActiveAnim1, petActiveAnim2, petActiveAnim3, petActiveAnim4;
    float scale;
    LangText petInfo, petUnlockInfo, petTalk;
    eng::Vec2 petPos;
};

class PetDataList : public DataTable<PetData> {
  public:
    using DataTable::DataTable;
    const PetData* getPetDataByID(int pet) const { return find(pet); }
    int getPetTotalCount() const { return count(); }
};
