#pragma once
// The newcomer's guide in the garden: a rose is planted, watered, rid of weeds and pests, harvested and called. The
// garden keeps one while the guide runs. Plot, bar and windows tell it what the player did, and it says what comes
// next; `DressGuide` begins and ends it in the dress room.
#include "garden/LandPlant.h"

namespace eng {
class Node;
class Widget;
}  // namespace eng
class LandControlForm;
class LandItem;
class PlantBar;
struct DressData;
struct YaoShuiData;

class GardenGuide {
  public:
    GardenGuide(LandControlForm* garden, PlantBar* bar);
    /// Null when no guide runs in the garden.
    static GardenGuide* current();
    /// For who leaves now. Later she would miss the rest of it, and the back key rests.
    bool beginsAnew() const { return !sown_; }

    // --- one thing at a time: what the player may do now ---
    bool mayPlant(const LandItem* plot) const { return plot == plot_; }
    bool mayDrag(const SeedData* seed) const;
    bool mayDrag(const YaoShuiData& potion) const;

    // --- what the player did, or sees now ---
    void seedsShown();
    void seedLetGo();
    void sown();
    void watered();
    void buttonShown(LandPlant::State state);  ///< what the plot wants now
    void potionsShown();
    void potionUsed();
    void potionLetGo();
    void callOpened(eng::Node* button);
    void called();
    void garmentShown(eng::Node* go);
    void goingToWear(const DressData& garment);

  private:
    void thirsty();
    void coinsGrown();
    void inBloom();

    void need(int potion);
    void showTrouble(int potion);
    void showDrag(int seedOrPotion);
    eng::Widget* button(const char* name) const;

    LandControlForm* garden_;
    PlantBar* bar_;
    LandItem* plot_;
    int needed_ = 0;  // before it was used there are no coins
    bool sown_ = false, waterTold_ = false, coinsTold_ = false;
};
