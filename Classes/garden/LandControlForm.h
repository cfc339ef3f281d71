#pragma once
// The garden, one of the two main forms: the field with its eight plots (`LandForm`), the HUD, and the bar at the
// bottom with seeds and potions to drag onto the plots (`PlantBar`). `GardenGuide` leads a new player through her first
// plant.
#include <memory>
#include <string>

#include "garden/LandPlant.h"
#include "ui/RoomForm.h"

class GardenGuide;
class LandForm;
class PlantBar;

class LandControlForm : public RoomForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::LandControlForm;
    LandControlForm();
    ~LandControlForm() override;
    bool init() override;

    // --- the bar with seeds and potions ---
    void showPlantList();
    void hidePlantList();
    /// The bar with the seeds, or the shop for a player who has none. Without a free plot a plant must grow first.
    void sow();
    /// Opens a flower in bloom, to call its garment. Without one it must be sown first, or grow.
    void call();
    LandForm* field() const { return field_; }

    /// A plant changed (bianyi): remembered until its popup was seen.
    static void showPlantBianYi1(int plot, int seed, int mutated);

    GardenGuide* guide() const { return guide_.get(); }  ///< while the newcomer's guide runs

    void onPetChangeCall() override;
    /// Folds the open bar in. While the guide runs, that needs it.
    bool onKeyBackPressedCall() override;

  protected:
    std::vector<eng::Node*> photoParts() const override;

  private:
    void addHud();
    void initBar();
    /// The window of the plant that has come furthest.
    void showFurthest();
    bool anyPlot(LandPlant::State state) const;

    LandForm* field_ = nullptr;
    std::unique_ptr<PlantBar> bar_;
    std::unique_ptr<GardenGuide> guide_;
};
