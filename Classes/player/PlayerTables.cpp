/*
 * Builds one set of game tables for the whole run and hands out const references into it, so
 * reading a table copies nothing. The set is made by the first call that needs it, be it `read` or
 * the constructor, and later calls share it. Lookups by number go through the same set and end in
 * an empty text, or an untouched widget, when the number has no row. The two picture helpers at
 * the end use no table, just fixed paths.
 */
#include "player/PlayerTables.h"

#include "data/GameTables.h"
#include "data/RewardData.h"
#include "ui/Widgets.h"

// The language lets one thread build a local static while others that arrive meanwhile wait for
// it. So `read` may run on a loading thread while the first profile is constructed.
static const GameTables& allTables() {
    static const GameTables all;
    return all;
}

PlayerTables::PlayerTables() : tables_(allTables()) {}

// Called for its effect alone: the reference is dropped, but the tables stay built. Without it the
// first constructor does this work on its own thread.
void PlayerTables::read() { allTables(); }

const SeedDataList& PlayerTables::getSeedDataList() const { return tables_.seeds; }
const LandDataList& PlayerTables::getLandDataList() const { return tables_.lands; }
const YaoShuiDataList& PlayerTables::getYaoShuiDataList() const { return tables_.yaoshuis; }
const DressDataList& PlayerTables::getDressDataList() const { return tables_.dresses; }
const SuitDataList& PlayerTables::getSuitDataList() const { return tables_.suits; }
const PersonSpineDataList& PlayerTables::getPersonSpineDataList() const { return tables_.personSpines; }
const ThemeModelDataList& PlayerTables::getThemeModelDataList() const { return tables_.themeModels; }
const SceneSelDataList& PlayerTables::getSceneSelDataList() const { return tables_.scenes; }
const PetDataList& PlayerTables::getPetDataList() const { return tables_.pets; }
const LevelDataList& PlayerTables::getLevelDataList() const { return tables_.levels; }
const AchiveDataList& PlayerTables::getAchiveDataList() const { return tables_.achives; }
const RenWuDataList& PlayerTables::getRenWuDataList() const { return tables_.renwus; }
const LuckyDataList& PlayerTables::getLuckyDataList() const { return tables_.luckys; }
const OnLineDataList& PlayerTables::getOnLineDataList() const { return tables_.onLines; }
const SignDataList& PlayerTables::getSignDataList() const { return tables_.signs; }
const StroeDataList& PlayerTables::getStroeDataList() const { return tables_.stroes; }
const LiBaoDataList& PlayerTables::getLiBaoDataList() const { return tables_.libaos; }
const PurchaseItemDataList& PlayerTables::getPurchaseItemDataList() const { return tables_.purchaseItems; }
const PurchaseItemPriceDataList& PlayerTables::getPurchaseItemPriceDataList() const {
    return tables_.purchaseItemPrices;
}
const ClothShopDataList& PlayerTables::getClothShopDataList() const { return tables_.clothShops; }
const MangHeShopDataList& PlayerTables::getMangHeShopDataList() const { return tables_.mangHeShops; }
const TongXingDataList& PlayerTables::getTongXingDataList() const { return tables_.tongXings; }
const FlowPass_21_2DataList& PlayerTables::getFlowPass_21_2DataList() const { return tables_.flowPass_21_2s; }
const FlowPass_21_3DataList& PlayerTables::getFlowPass_21_3DataList() const { return tables_.flowPass_21_3s; }
const XHXLRewardDataList& PlayerTables::getXHXLRewardDataList() const { return tables_.xhxlRewards; }
const XRJ2021XCRewardDataList& PlayerTables::getXRJ2021XCRewardDataList() const { return tables_.xrj2021XCRewards; }
const ShiYi2021SweetRewardDataList& PlayerTables::getShiYi2021SweetRewardDataList() const {
    return tables_.shiYi2021SweetRewards;
}
const LoadDataList& PlayerTables::getLoadDataList() const { return tables_.loads; }
const RewardVideoDataList& PlayerTables::getRewardVideoDataList() const { return tables_.rewardVideos; }
const PopAdDataList& PlayerTables::getPopAdDataList() const { return tables_.popAds; }
const UmTokenDataList& PlayerTables::getUmTokenDataList() const { return tables_.umTokens; }
const AdjustTokenDataList& PlayerTables::getAdjustTokenDataList() const { return tables_.adjustTokens; }

// Needs static life because it is returned by reference. With a literal "" in the conditionals
// below, the result would be a temporary that is gone when the caller reads it.
static const std::string kNothing;

const std::string& PlayerTables::getMessageById(int id) const {
    const MessageData* message = tables_.messages.getMessageDataByID(id);
    return message ? message->info.text() : kNothing;
}

const std::string& PlayerTables::getResPathById(int id) const {
    const ResPathData* picture = tables_.resPaths.getResPathDataByID(id);
    return picture ? picture->path.text() : kNothing;
}

// Scale and place are independent: without its flag, each stays as the widget already has it.
static void arrange(eng::Node* widget, const UITextureData& row) {
    if (row.shouldScale) widget->setScale(row.scale);
    if (row.shouldPos) widget->setPosition(row.pos);
}

void PlayerTables::loadTextureById(eng::ImageView* view, int id) const {
    const UITextureData* row = tables_.uiTextures.getUITextureDataByID(id);
    if (!view || !row) return;
    view->setPicture(row->imgPath.text());
    arrange(view, *row);
}

// The row of `normal` decides: without it nothing changes, even if the other two numbers have
// rows. Scale and place come from that row, too.
void PlayerTables::loadTextureById(eng::Button* button, int normal, int pressed, int disabled) const {
    const UITextureData* row = tables_.uiTextures.getUITextureDataByID(normal);
    if (!button || !row) return;
    // The return type is spelled out because a plain lambda would return a copy of the path.
    // Number 0 isn't looked up, and an unknown number is treated like 0.
    const auto path = [&](int id, const std::string& otherwise) -> const std::string& {
        const UITextureData* own = id ? tables_.uiTextures.getUITextureDataByID(id) : nullptr;
        return own ? own->imgPath.text() : otherwise;
    };
    const std::string& usual = row->imgPath.text();
    // The fallbacks differ: with pressed and disabled both 0, the button gets the normal path, the
    // normal path again and "".
    button->setPictures(usual, path(pressed, usual), path(disabled, kNothing));
    arrange(button, *row);
}

std::string PlayerTables::getRewardIconByType(int kind) {
    switch (kind) {
        case REWARD_COINS: return "res/pic/common/tag_jb.png";
        case REWARD_GEMS: return "res/pic/common/tag_zsh.png";
        case REWARD_EXP: return Edition::chinese ? "res/pic/common/cn/tag_exp.png" : "res/pic/common/tag_exp.png";
        default: return "";
    }
}

// Grade 4 takes letters[3] and gives "res/pic/common/tag_s.png". Grade 10 has to be asked for
// before the range check, which turns away 0, 7 and whatever else would index outside the six
// letters.
std::string PlayerTables::getFameResByFame(int grade) {
    static const char* const letters[] = {"c", "b", "a", "s", "ss", "sp"};
    if (grade == 10) return Edition::chinese ? "res/pic/newAdd/tag_l_cn.png" : "res/pic/newAdd/tag_l.png";
    if (grade < 1 || grade > 6) return "";
    return std::string("res/pic/common/tag_") + letters[grade - 1] + ".png";
}
