#pragma once
// A plot of the garden as the player sees it: the soil, the plant, the sign of what it wants, and all taps and drops on
// it. What grows there and by which rules knows `LandPlant`. `LandForm` makes the eight of them.
#include <functional>

#include "base/Ref.h"
#include "garden/LandPlant.h"
#include "scene/Node.h"
#include "ui/frame/TimeController.h"

class LandPlantInfoForm;
struct YaoShuiData;

namespace eng {
class Skeleton;
class Widget;
}  // namespace eng

class LandItem : public eng::Node, public TimeController {
  public:
    explicit LandItem(int plot) : plant_(plot) {}
    static LandItem* create(int plot) { return eng::makeWith<LandItem>(plot); }
    bool init() override;
    void onEnter() override;

    const LandPlant& plant() const { return plant_; }
    /// Opens the window with everything about it.
    void showPlant();
    void onJiaSuBtnTouched();  ///< the running stage ends at once (jiasu)
    /// The same for a video, also when the garden is not on the screen.
    static void finishPaidStage(int plot);

    // --- drags: `LandForm` finds the plot that is meant ---
    bool covers(eng::Vec2 at) const;  ///< its soil or its flower is seen at this point of the screen
    bool busy() const { return busy_; }
    void onLandBeSeed(const SeedData& seed);
    void onLandBeYaoJi(int potion);  ///< a potion (yaoji) is used here
    void mark();                     ///< something would be dug up here, or the guide waits for a seed
    void hideMark();

    // --- the game's clock ---
    void onTimeUpdateDo(float) override { pass(1); }
    void onTimeResumeEnterForeground(float seconds, bool newDay) override;

  private:
    // what the player does
    void onLandClick();
    void onBtnClick(eng::Widget* button, std::function<void()> call);
    void onJiaoShuiBtnTouched();  // water (jiaoshui)
    void onJinBiBtnTouched();     // coins (jinbi)
    void onBloom();
    void onProBtnTouched();    // the window with everything about the plant
    void onKongLandTouched();  // free soil (kong)
    void showLockLandInfo();
    void pluck();
    void digUp();
    void changed(const LandPlant::News& news);

    // what is seen
    void refreshItemData(bool quiet);
    void refreshItemPlantShow();
    void showBtn(bool quiet);
    void hideButtons();
    void changePlantImg();
    void playPlantAni();
    void showTrouble(LandTrouble::Kind kind);
    void flash(float seconds);
    void playOn(eng::Node* holder, eng::Node* animation, float seconds, std::function<void()> then = {});
    void clearShow();

    void pass(int seconds);

    LandPlant plant_;
    eng::Weak<LandPlantInfoForm> info_;
    bool busy_ = false;  // something is played that nobody may disturb

    eng::Node* root_ = nullptr;
    eng::Node *mark_ = nullptr, *plantNode_ = nullptr;
    eng::Widget *area_ = nullptr, *plantArea_ = nullptr;
    eng::Widget *water_ = nullptr, *coin_ = nullptr, *bloom_ = nullptr, *growing_ = nullptr;
    eng::Skeleton* plantPicture_ = nullptr;
};
