#pragma once
// The game's tables: everybody reads them here. They are built with the first profile and stay for the whole run. Who
// uses a table includes its header from `data/`. Also looks up texts and pictures by number, in the player's language.
#include <string>

namespace eng {
class Button;
class ImageView;
}  // namespace eng
struct GameTables;

class AchiveDataList;
class AdjustTokenDataList;
class ClothShopDataList;
class DressDataList;
class FlowPass_21_2DataList;
class FlowPass_21_3DataList;
class LandDataList;
class LevelDataList;
class LiBaoDataList;
class LoadDataList;
class LuckyDataList;
class MangHeShopDataList;
class OnLineDataList;
class PersonSpineDataList;
class PetDataList;
class PopAdDataList;
class PurchaseItemDataList;
class PurchaseItemPriceDataList;
class RenWuDataList;
class ResPathDataList;
class RewardVideoDataList;
class SceneSelDataList;
class SeedDataList;
class ShiYi2021SweetRewardDataList;
class SignDataList;
class StroeDataList;
class SuitDataList;
class ThemeModelDataList;
class TongXingDataList;
class UmTokenDataList;
class XHXLRewardDataList;
class XRJ2021XCRewardDataList;
class YaoShuiDataList;

class PlayerTables {
  public:
    static void read();  ///< ahead, on any thread

    // --- garden ---
    const SeedDataList& getSeedDataList() const;
    const LandDataList& getLandDataList() const;
    const YaoShuiDataList& getYaoShuiDataList() const;
    // --- wardrobe ---
    const DressDataList& getDressDataList() const;
    const SuitDataList& getSuitDataList() const;
    const PersonSpineDataList& getPersonSpineDataList() const;
    const ThemeModelDataList& getThemeModelDataList() const;
    const SceneSelDataList& getSceneSelDataList() const;
    const PetDataList& getPetDataList() const;
    // --- progress and daily gifts ---
    const LevelDataList& getLevelDataList() const;
    const AchiveDataList& getAchiveDataList() const;
    const RenWuDataList& getRenWuDataList() const;
    const LuckyDataList& getLuckyDataList() const;
    const OnLineDataList& getOnLineDataList() const;
    const SignDataList& getSignDataList() const;
    // --- shop ---
    const StroeDataList& getStroeDataList() const;
    const LiBaoDataList& getLiBaoDataList() const;
    const PurchaseItemDataList& getPurchaseItemDataList() const;
    const PurchaseItemPriceDataList& getPurchaseItemPriceDataList() const;
    const ClothShopDataList& getClothShopDataList() const;
    const MangHeShopDataList& getMangHeShopDataList() const;
    // --- season passes and dice boards ---
    const TongXingDataList& getTongXingDataList() const;
    const FlowPass_21_2DataList& getFlowPass_21_2DataList() const;
    const FlowPass_21_3DataList& getFlowPass_21_3DataList() const;
    const XHXLRewardDataList& getXHXLRewardDataList() const;
    const XRJ2021XCRewardDataList& getXRJ2021XCRewardDataList() const;
    const ShiYi2021SweetRewardDataList& getShiYi2021SweetRewardDataList() const;
    // --- texts, pictures, reports ---
    const LoadDataList& getLoadDataList() const;
    const RewardVideoDataList& getRewardVideoDataList() const;
    const PopAdDataList& getPopAdDataList() const;
    const UmTokenDataList& getUmTokenDataList() const;
    const AdjustTokenDataList& getAdjustTokenDataList() const;

    // --- by number; "" for one that no table knows ---
    const std::string& getMessageById(int id) const;
    const std::string& getResPathById(int id) const;
    /// The picture of a widget, with its scale and place where the table has them.
    void loadTextureById(eng::ImageView* view, int id) const;
    /// The pressed picture is the normal one unless it has its own; 0 for none.
    void loadTextureById(eng::Button* button, int normal, int pressed = 0, int disabled = 0) const;

    // --- small pictures ---
    static std::string getRewardIconByType(int kind);  ///< coins, gems or exp
    static std::string getFameResByFame(int grade);    ///< the letter of a grade: 1 to 6, 10

  protected:
    PlayerTables();
    const GameTables& tables() const { return tables_; }

  private:
    const GameTables& tables_;
};
