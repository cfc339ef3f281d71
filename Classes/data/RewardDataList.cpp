/*
 * Builds an offer's rewards by pairing two JSON lists by place: "[1,8]" with "[[500],[1048,1]]"
 * gives 500 coins and suit 1048 once. Unreadable parameters leave it empty.
 */
#include "data/RewardDataList.h"

#include <rapidjson/document.h>

#include "basics/TovUtils.h"

using tov::TovUtils;

RewardDataList::RewardDataList(const std::string& types, const std::string& pras) {
    const std::vector<int> kinds = TovUtils::getIntArrByJsonStr(types);
    rapidjson::Document lists;
    lists.Parse(pras.data(), pras.size());
    if (lists.HasParseError() || !lists.IsArray()) return;
    for (rapidjson::SizeType i = 0; i < lists.Size() && i < kinds.size(); ++i)
        rewards_.emplace_back(kinds[i]).initWithPra(TovUtils::getIntArr(lists[i]));
}

// The pointer leads into the list itself, so a later `add` can make it invalid.
const RewardData* RewardDataList::getRewardDataByTag(int place) const {
    return place >= 0 && place < count() ? &rewards_[place] : nullptr;
}

void RewardDataList::setIsShopLiBao(bool is) {
    for (RewardData& reward : rewards_) reward.isShopLiBao = is;
}
