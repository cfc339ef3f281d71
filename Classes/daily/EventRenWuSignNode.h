#pragma once
// The second page of the event tasks: a sign-in over fifteen days. A missed day does not count, and after the last gift
// it stays complete for good.
#include "ui/TabPages.h"

class EventRenWuSignNode : public TabPage {
  public:
    explicit EventRenWuSignNode(Form* window) : TabPage(window, "Node_Sign") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void onItemBgClicked(int day);
    static void getReward(int day);
};
