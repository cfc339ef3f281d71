#pragma once
// Garments: which the player owns and has worn, what the model wears, and which suits are complete. A garment is new
// until it is worn; the numbers of new ones and of whole suits are kept up to date, so that red dots cost nothing.
#include <array>
#include <string>
#include <unordered_map>
#include <vector>

#include "player/SavedValue.h"

class PlayerTasks;
struct DressData;
struct GameTables;

class PlayerDresses {
  public:
    bool getDressHaveGet(int garment) const { return owned_.get(garment); }
    /// A garment that completes its suit is counted, brings the suit's gems and is announced.
    void setDressHaveGet(int garment, bool owned);
    /// Makes it the player's. What a second one is worth when it was that already, else 0.
    int giveDress(const DressData& garment);
    /// Of the nine garments of a suit, which begin with this one.
    std::vector<int> getMissingDresses(int first) const;
    int giveSuit(int suit);  ///< its missing garments; answers how many were there already
    bool getDressHaveBeUsed(int garment) const { return used_.get(garment); }
    void setDressHaveBeUsed(int garment, bool used);
    int getNewDressNum() const { return new_[0]; }  ///< owned and never worn
    int getNewDressNumByPart(int part) const { return part >= 1 && part <= 9 ? new_[part] : 0; }

    // --- suits ---
    bool isSuitPartAllGet(int suit) const;  ///< also for a suit without garments
    int getSuitPartGetNum(int suit) const;  ///< garments owned of it
    int getSuitCompCount() const { return complete_; }
    static int gemsForSuit(int grade);  ///< the player's with the last garment
    /// Completed suits whose popup waits.
    std::vector<int> getSuitCompleteArr() const { return announced_; }
    void setSuitCompleteArr(const std::vector<int>& suits) { announced_ = suits; }
    void addSuitCompleteArrItem(int suit) { announced_.push_back(suit); }

    // --- the outfit, parts 1 to 9: hair, head ornament, eyes, clothes, shoes, bag, circle, earrings, necklace ---
    std::vector<int> getRoleDressIds() const;  ///< nine garments, 0 for a bare part
    int getRoleDressIdByPart(int part) const;
    /// Some bags and circles exclude each other: answers the garment that this one took off, or 0.
    int changeRoleDressId(int part, int garment);
    void changeRoleDressIds(const std::vector<int>& garments);  ///< exactly nine

    // --- suits to give ---
    static std::vector<int> getStaticFameSuit1(int grade);  ///< what the season pass gives by grade
    /// Draws the suit of the shop's suit pack, an untouched one if there is any, and remembers it; 0 when the player
    /// has them all.
    int getShopLiBaoSuitRandId1();
    int getShopLiBaoSuitRandId2() const { return drawn_; }  ///< the last one drawn

    static std::string getDressPartIconByPartTag(int part);

  protected:
    PlayerDresses(const GameTables& tables, PlayerTasks& tasks);

  private:
    bool count(const DressData& garment, int change);
    void countNew(int part, int change);

    const GameTables& tables_;
    PlayerTasks& tasks_;
    SavedById<bool> owned_{DataSave_DressGetState_}, used_{DataSave_DressHaveBeUsed_};
    SavedById<int> worn_{DataSave_RoleDressId_};
    std::unordered_map<int, int> ownedOfSuit_;
    int ownedCount_ = 0, complete_ = 0;
    std::array<int, 10> new_{};  // by part; [0] all
    std::vector<int> announced_;
    int drawn_ = 0;
};
