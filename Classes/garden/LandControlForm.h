#pragma once
// The garden, one of the two main forms: the field with its eight plots (`LandForm`), the HUD, and the bar at the
// bottom with seeds and potions to drag onto the plots (`PlantBar`). It also leads a new player through the first
// plant.
#include <memory>
#include <string>

#include "ui/MainForm.h"

class GardenGuide;
class LandForm;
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

    GardenGuide* guide() const { return guide_.get(); }  ///< while the newcomer's guide runs

    void onPetChangeCall() override;

  protected:
    std::vector<eng::Node*> photoParts() const override;

  private:
    bool openKeyBox();
    void addHud();
    void initBar();

    LandForm* field_ = nullptr;
    std::unique_ptr<PlantBar> bar_;
    std::unique_ptr<GardenGuide> guide_;
};
