#pragma once
// The garden, one of the two main forms: the field with its eight plots (`LandForm`), the HUD, and the bar at the
// bottom with seeds and potions to drag onto the plots (`PlantBar`). It also leads a new player through the first
// plant.
#include <memory>
#include <string>

#include "ui/MainForm.h"

class LandForm;
class LandItem;
class PlantBar;

class LandControlForm : public MainForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::LandControlForm;
    LandControlForm();
    ~LandControlForm() override;
    bool init() override;

    // --- the bar with seeds and potions ---
    void showPlantList();
    void hidePlantList();
    LandForm* field() const { return field_; }

    // --- notices and the key box ---
    /// After a harvest that brought the third key its box comes first.
    void showLvUpCon() override;
    /// The next plant that changed (bianyi), then the notices that both main forms have.
    void showPlantBianYi() override;
    /// A plant changed: remembered until its popup was seen, here or at the next visit.
    static void showPlantBianYi1(int plot, int seed, int mutated);
    /// The key box if its three keys are together, else the offer that is due.
    void showKeyBoxForm();
    void showSign() override;

    // --- the newcomer's guide ---
    void showSeedMeiGuiGuide();  ///< the hand drags a rose (meigui) seed to the third plot
    /// The plot has weeds (1) or pests (2): leads to the potion.
    void showYaoShuiGuide(LandItem* plot, int trouble);
    void showYaoShuiGuide2();         ///< the hand drags the weed killer there
    void showYaoShuiGuide3();         ///< the insecticide
    void showYaoShuiGuide4();         ///< done: on to the coins
    int getYaoShuiGuideStep() const;  ///< the potion to use now: 1 or 2; 0 for none

    void onPetChangeCall() override;

  protected:
    std::vector<eng::Node*> photoParts() const override;

  private:
    bool openKeyBox();
    void addHud();
    void initBar();
    void beginGuide();

    LandForm* field_ = nullptr;
    LandItem* guidePlot_ = nullptr;  // where the potions are practised
    std::unique_ptr<PlantBar> bar_;
};
