#pragma once
// The breeding centre (peiyu): its shop, the greenhouse that grows rare seeds in the hour of a ticket, and the blending
// of two seeds. The HUD opens it. Now and then a gift pack comes along.
#include "breeding/Greenhouse.h"
#include "ui/PopupForm.h"
#include "ui/TabPages.h"
#include "ui/frame/TimeController.h"

class PeiYuGrowNode;

class PeiYuCenterForm : public PopupForm, public TimeController {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::PeiYuCenterForm;
    enum class Tab { shop = 1, greenhouse, blending };
    explicit PeiYuCenterForm(Tab first = Tab::shop) : PopupForm(ID), first_(first) {}
    bool init() override;
    void onEnter() override;
    void refreshData() override { refreshTicket(); }

    Greenhouse& greenhouse() { return greenhouse_; }
    /// The seed is ripe, or some of its time is gone: gives and shows what there is.
    void onGrowthChanged();

    void onTimeUpdateDo(float) override { pass(1); }
    void onTimeResumeEnterForeground(float seconds, bool) override { pass(static_cast<int>(seconds)); }

  protected:
    ~PeiYuCenterForm() override = default;
    void dismiss() override;

  private:
    void onTurned(Tab tab);
    void useTicket();
    void pass(int seconds);
    void refreshTicket();
    void refreshTime();

    const Tab first_;
    Greenhouse greenhouse_;
    TabPages tabs_{this};
    PeiYuGrowNode* growth_ = nullptr;
};
