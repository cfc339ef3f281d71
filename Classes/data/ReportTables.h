#pragma once
// What the ad and report services call the game's videos, ads and reported moments. "null" means that an edition does
// not have it. Only the platform bridge reads these.
#include "data/DataTable.h"

/// A video that the player watches for a reward.
struct RewardVideoData {
    explicit RewardVideoData(const Cells& row);

    int adId;
    EditionText adTag;
};

class RewardVideoDataList : public DataTable<RewardVideoData> {
  public:
    using DataTable::DataTable;
    const RewardVideoData* getRewardVideoDataByID(int id) const { return find(id); }
};

/// An ad between two screens.
struct PopAdData {
    explicit PopAdData(const Cells& row);
    /// 1 a picture, 2 a video, else none
    int getPlayTypeByVersionType(int versionType) const { return playType.of(versionType); }

    int adId;
    EditionInt playType;
    EditionText adTag;
};

class PopAdDataList : public DataTable<PopAdData> {
  public:
    using DataTable::DataTable;
    const PopAdData* getPopAdDataByID(int id) const { return find(id); }
};

/// A moment reported to Umeng: a name, or a name and two values.
struct UmTokenData {
    explicit UmTokenData(const Cells& row);
    std::vector<std::string> getMap(int versionType) const;
    std::vector<std::string> getMap_Drelk_TF_Normal() const { return getMap(Edition::kDrelkNormal); }
    std::vector<std::string> getMap_Drelk_TF_QV() const { return getMap(Edition::kDrelkQv); }
    std::vector<std::string> getMap_Drelk_TF_JR() const { return getMap(Edition::kDrelkZk); }
    std::vector<std::string> getMap_Drelk_Ios() const { return getMap(Edition::kDrelkIos); }

    int umId;
    EditionText umToken;
};

class UmTokenDataList : public DataTable<UmTokenData> {
  public:
    using DataTable::DataTable;
    const UmTokenData* getUmTokenDataByID(int id) const { return find(id); }
};

/// A moment reported to Adjust.
struct AdjustTokenData {
    explicit AdjustTokenData(const Cells& row);
    std::string getAdjustToken(int versionType) const { return token.of(versionType); }

    int adjustId;
    EditionText token;
};

class AdjustTokenDataList : public DataTable<AdjustTokenData> {
  public:
    using DataTable::DataTable;
    const AdjustTokenData* getAdjustTokenDataByID(int id) const { return find(id); }
};
