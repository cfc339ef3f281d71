/*
 * Reads the rows of the report and ad tables, keeping the texts of all editions side by side until
 * a caller asks for one.
 */
#include "data/ReportTables.h"

#include "basics/TovUtils.h"

RewardVideoData::RewardVideoData(const Cells& row) : adId(row.number("adId")), adTag(row.editionTexts("adTag")) {}

PopAdData::PopAdData(const Cells& row)
    : adId(row.number("adId")), playType(row.editionInts("playType")), adTag(row.editionTexts("adTag")) {}

UmTokenData::UmTokenData(const Cells& row) : umId(row.number("umId")), umToken(row.editionTexts("umToken")) {}

// An empty list means that this edition doesn't report the moment; otherwise the name comes first.
std::vector<std::string> UmTokenData::getMap(int versionType) const {
    const std::string cell = umToken.of(versionType);
    return cell == "null" ? std::vector<std::string>{} : tov::TovUtils::SplitString(cell, ",");
}

AdjustTokenData::AdjustTokenData(const Cells& row)
    : adjustId(row.number("adjustId")), token(row.editionTexts("token")) {}
