#pragma once
// The bar at the bottom of the garden: a list of the player's seeds, a list of potions (yaoshui), and a tab for each.
// Cells are dragged onto the plots; the picture that follows the finger belongs to the bar. `LandControlForm` owns it
// and binds its buttons.
#include <functional>
#include <vector>

#include "garden/DragCell.h"

namespace eng {
class ImageView;
class ListView;
class Text;
}  // namespace eng
class LandControlForm;
class PlantBar;
struct SeedData;
struct YaoShuiData;

/// A seed with its number in stock, or (without a seed) the way to get more.
class LandSeedShowItem : public DragCell {
  public:
    LandSeedShowItem(PlantBar* bar, const SeedData* seed) : bar_(bar), seed_(seed) {}
    bool init() override;
    const SeedData* getSeedData() const { return seed_; }
    void refreshSeedCount();
    /// None is left. The finger may still be on it: then it goes when that is lifted.
    void removeWhenFree();

  protected:
    bool mayTouch() override;
    void onPress() override;
    bool onDragTo(eng::Vec2 at) override;
    void onDrop(eng::Vec2 at) override;
    void onTap() override;
    void onLift() override;

  private:
    PlantBar* bar_;
    const SeedData* seed_;
    eng::Widget* icon_ = nullptr;
    eng::Text* number_ = nullptr;
    bool removed_ = false;
};

/// A potion; it stays when none is left, and sells more.
class LandYaoShuiShowItem : public DragCell {
  public:
    LandYaoShuiShowItem(PlantBar* bar, const YaoShuiData& potion) : bar_(bar), potion_(potion) {}
    bool init() override;
    const YaoShuiData& getYaoShuiData() const { return potion_; }
    void refreshYaoShuiCount();
    void showBuyYaoShuiBuyForm();

  protected:
    bool mayTouch() override;
    void onPress() override;
    bool onDragTo(eng::Vec2 at) override;
    void onDrop(eng::Vec2 at) override;
    void onTap() override;
    void onLift() override;

  private:
    PlantBar* bar_;
    const YaoShuiData& potion_;
    eng::Text* number_ = nullptr;
};

class PlantBar {
  public:
    PlantBar(LandControlForm* garden, eng::Node* bar);

    enum class Tab { seeds, potions };
    void show();
    void hide();
    void open(Tab tab);
    Tab tab() const { return tab_; }
    bool shown() const { return shown_; }
    void refreshSeedShowList();
    void refreshYaoShuiList();
    eng::Node* cellOf(int seedOrPotion) const;  ///< null when there is none

    // --- for the cells ---
    LandControlForm* garden() const { return garden_; }
    /// The seed's or the potion's picture follows the finger; hidden when none is left.
    void dragTo(const std::string& picture, bool left, eng::Vec2 at);
    void endDrag();
    /// It was tapped, but wants to be dragged there: the guide's hand shows how. Without a plot a toast says so.
    static void showDrag(const eng::Node* cell, const eng::Node* plot);
    void moveSeed(const SeedData& seed, eng::Vec2 at);
    void movePotion(const YaoShuiData& potion, eng::Vec2 at);
    void dropPotion(const YaoShuiData& potion, eng::Vec2 at);

  private:
    void fillWidth();
    void widen(eng::ListView* list, float width);

    LandControlForm* garden_;
    eng::Node* bar_;
    eng::Vec2 shownAt_, hiddenAt_;
    eng::ListView *seedList_, *potionList_;
    std::vector<LandSeedShowItem*> seeds_;
    std::vector<LandYaoShuiShowItem*> potions_;
    eng::ImageView* dragged_ = nullptr;
    Tab tab_ = Tab::seeds;
    bool shown_ = false;
};
