#pragma once
// The achievements (achive): long goals with their progress. Who reached one takes its coins and gems here. The HUD
// opens it from level 3 on.
#include <vector>

#include "ui/PopupForm.h"

struct AchiveData;

class AchiveItem : public eng::Node {
  public:
    explicit AchiveItem(int id);
    bool init() override;
    void refresh();

  private:
    void take();

    const AchiveData* row_;
    eng::Widget* take_ = nullptr;
};

class AchiveForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::AchiveForm;
    static constexpr Place PLACE{Place::lower};
    AchiveForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    std::vector<AchiveItem*> items_;
};
