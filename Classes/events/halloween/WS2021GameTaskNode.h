#pragma once
// Halloween's tasks: six of them on each of seven days, and a reward for each day. The next day's come when all were
// done.
#include "events/halloween/WS2021GameForm.h"

class SwipedPages;

class WS2021GameTaskNode : public WS2021GamePage {
  public:
    explicit WS2021GameTaskNode(Form* window) : WS2021GamePage(window, "Node_task", "Node_reward_task") {}
    bool init() override;
    void refreshShowData() override;

  private:
    void showDay(int day);
    void showTasks(int day);
    void take();

    SwipedPages* days_ = nullptr;
};
