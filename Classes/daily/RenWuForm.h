#pragma once
// The daily tasks (renwu): how far each is, the way to where it is done, and its reward. The last row of the table is
// the reward for all the others; it has a place of its own above the list. The HUD opens it.
#include <vector>

#include "ui/PopupForm.h"

struct RenWuData;

class RenWuForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::RenWuForm;
    static constexpr Place PLACE{Place::lower};
    RenWuForm() : PopupForm(ID) {}
    bool init() override;
    void refreshData() override;

  private:
    void addItems();
    void showReward(eng::Node* item, const RenWuData& task);
    void onItemDoBtnClick(const RenWuData& task);
    void onPlayerGetRewardCall(const RenWuData& task);

    struct Item {
        const RenWuData* task;
        eng::Node* row;
    };
    std::vector<Item> items_;
    const RenWuData* all_ = nullptr;
};
