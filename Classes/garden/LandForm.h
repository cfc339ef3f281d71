#pragma once
// The garden's field: the chosen scene with what moves in it, the player's pet, and the eight plots. It passes the
// points of a dragged seed or potion to the plots.
#include <functional>
#include <vector>

#include "ui/Form.h"

class LandItem;
class PetNode;
struct SeedData;
struct YaoShuiData;

class LandForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::LandForm;
    LandForm() : Form(ID) {}
    bool init() override;
    /// Has its large pictures drawn while another screen is up.
    static void drawAhead();

    /// One that would take it now, or null.
    LandItem* plotFor(const SeedData& seed) const;
    LandItem* plotFor(const YaoShuiData& potion) const;
    LandItem* plot(int id) const { return plots_[static_cast<std::size_t>(id - 1001)]; }  ///< 1001 to 1008

    // --- drags, with points on the screen: meant is the foremost plot there that can use it, as for taps ---
    /// Every free plot that the seed passes is planted.
    void onSeedMoveEndCall(const SeedData& seed, eng::Vec2 at);
    /// Marks the plot that would be dug up.
    void onYaoShuiMoveCall(const YaoShuiData& potion, eng::Vec2 at);
    /// Uses it on the plot there, if that needs it.
    void onYaoShuiMoveEndCall(const YaoShuiData& potion, eng::Vec2 at);
    void hideMarks();  ///< the potion is no longer held

    void refreshFormBG();
    void onPetChangeCall();

  private:
    LandItem* plotUnder(eng::Vec2 at, const std::function<bool(const LandItem*)>& takes) const;
    LandItem* plotUnder(eng::Vec2 at, const YaoShuiData& potion) const;
    void useHeight();
    void yunRandAct();                          // a cloud (yun), and the next one later
    void xiaoChuanRandAct(eng::Node* picture);  // a boat (xiaochuan)

    std::vector<LandItem*> plots_;
    PetNode* pet_ = nullptr;
    eng::ImageView* background_ = nullptr;
    eng::Node* effects_ = nullptr;
};
