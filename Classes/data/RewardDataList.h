#pragma once
// The rewards of one offer, in order. A plain value: copy it, keep it, hand it on.
#include <string>
#include <vector>

#include "data/RewardData.h"

class RewardDataList {
  public:
    RewardDataList() = default;
    RewardDataList(const RewardData& only) : rewards_{only} {}
    RewardDataList(std::initializer_list<RewardData> all) : rewards_(all) {}
    /// As tables write them: the kinds, "[1,8]", and their parameters, "[[500],[1048,1]]". A kind without parameters,
    /// or parameters without a kind, are left out.
    RewardDataList(const std::string& types, const std::string& pras);

    int count() const { return static_cast<int>(rewards_.size()); }
    /// By its place from 0; null beyond the end.
    const RewardData* getRewardDataByTag(int place) const;
    void add(const RewardData& reward) { rewards_.push_back(reward); }
    /// Marks every reward as part of a gift pack of the shop, or not.
    void setIsShopLiBao(bool is);

    auto begin() const { return rewards_.begin(); }
    auto end() const { return rewards_.end(); }

  private:
    std::vector<RewardData> rewards_;
};
