#pragma once
// Gives a list of rewards to the player, for whoever pays something out: grant, show, announce, fly the coins, post the
// notices, in that order.
#include <functional>

class RewardDataList;

class Rewards {
  public:
    /// Gives everything at once and shows nothing; then seeds, money and garments are announced as changed.
    static void grant(const RewardDataList& rewards);
    /// Gives everything at once and shows it in the reward popup, with a line of text (a message number) if there is
    /// one. When the player closes it the gains are told and announced, and `closed` runs. Without a main form that
    /// could show it this is `grant`, and `closed` runs at once.
    static void show(const RewardDataList& rewards, std::function<void()> closed = {}, int message = 0);
};
