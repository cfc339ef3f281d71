#pragma once
// The HUD: it lies over garden and dress room, shows level, coins and gems, and its buttons open nearly every other
// window. Each main form makes its own. The buttons stand in four groups at the edges of the screen, which keep the red
// dots; what a button opens stands in one table, `HudButton`.
//
// The rest of the game asks it through `Hud::current()`.
#include <memory>
#include <vector>

#include "data/Moment.h"
#include "hud/HudDrawer.h"
#include "ui/Hud.h"

class BtnNode_CBNode;
class BtnNode_CTNode;
class BtnNode_LTNode;
class BtnNode_RTNode;
class ControlBtnBaseNode;
class GiftBox;
enum class Money : int;
struct HudButton;

class ControlMenuForm : public Hud {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ControlMenuForm;
    /// The groups slide in after so many seconds.
    explicit ControlMenuForm(float showDelay);
    bool init() override;
    void refreshData() override;           ///< what the season shows, and the red dots
    bool onKeyBackPressedCall() override;  ///< folds the open drawer in

    BtnNode_CTNode* getBtnNode_CT() const { return topCentre_; }  ///< with coins and gems

    // --- what others ask, see `Hud` ---
    void showAddJbForm(int amount, eng::Vec2 from) override;
    void showAddZuanShiForm(int amount, eng::Vec2 from) override;
    void refreshDotVisible() override;
    void refreshOnLineDot() override;
    void refreshLuckyDot() override;
    void refreshSurpiseDot() override;
    void refreshBtnShowOnLvUp() override;
    void hideAllScrol() override;
    void setHuoDongShow(bool shown) override;
    void hideCBNode() override;
    void showCBNode() override;
    void pointAt(const char* button) override;
    void onGuidCompleteCall() override;
    void showBoxSelectBtn() override;

    // --- for its groups ---
    using Form::node;
    /// Does this when it is tapped. During the newcomer's guide only what the guide needs can be tapped.
    void onButton(eng::Widget* button, std::function<void()> call, bool alsoInGuide = false);
    /// Opens the window of this button. Null, and the button shakes its head, when it can't.
    Form* openWindow(const char* button);
    /// The sign that a button was never used.
    void refreshNewTag(const char* button, bool unlocked);

  protected:
    ~ControlMenuForm() override;

  private:
    template <class Group>
    Group* addGroup();
    void initButtons();
    void initDrawers();
    void toggleDrawer(HudDrawer& drawer, const Moment& opened);
    void fly(Money money, eng::Vec2 from);
    void payRating();

    float showDelay_;
    std::vector<ControlBtnBaseNode*> groups_;
    BtnNode_CBNode* bottom_ = nullptr;
    BtnNode_CTNode* topCentre_ = nullptr;
    BtnNode_LTNode* topLeft_ = nullptr;
    BtnNode_RTNode* topRight_ = nullptr;
    std::vector<HudDrawer> drawers_;
    std::vector<eng::Widget*> waiting_;  // for the end of the newcomer's guide
    std::unique_ptr<GiftBox> giftBox_;
    eng::Node* sky_ = nullptr;  // where coins and gems fly
};
