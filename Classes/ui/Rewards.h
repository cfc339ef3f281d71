#pragma once
// Gives a list of rewards, or a single one, to the player, for whoever pays something out:
//
//     const Store::Together paidOnce;  // no kill of the game pays it twice, or not at all
//     player.setAchiveGetState(id, 2);
//     Rewards::show(row->rewardDataList, whileHere([this] { refresh(); }));
//
// Everything is the player's at once. The popup shows it; when it is closed the gains are told, coins and gems fly to
// their counters, the notices about money, seeds and garments are posted, finished suits come up, and the call runs.
// Without a room to show it in, the call runs at once, and the popup waits for the next room.
#include <functional>
#include <string>
#include <vector>

#include "data/RewardDataList.h"

class RewardGiver;
class TipRewardForm;
enum class RewardOffer : int;

class Rewards {
  public:
    /// What was won: a video is offered for 100 coins more. `message`: the number of a text below the rewards.
    static void show(const RewardDataList& rewards, std::function<void()> closed = {}, int message = 0);
    /// What was paid for: nothing is offered.
    static void showBought(const RewardDataList& rewards, std::function<void()> closed = {}, int message = 0);
    /// What came in an earlier step: the player has it, whether the popup is ever seen or not.
    static void showGiven(RewardGiver given, RewardOffer offer, int message, std::function<void()> closed = {});
    /// Wins `REWARD_COINS` or `REWARD_GEMS`.
    static void showMoney(int currency, int count, std::function<void()> closed = {});
    static void showGarment(int garment);
    /// Money for something that pays once ever; `key` remembers it. False when it was paid before.
    static bool showMoneyOnce(const char* key, int currency, int count);
    /// Gems for the first time that something was shared with others, when the phone's page has gone; wherever the
    /// player is by then. `paid` follows.
    static void showForSharing(const char* key, int gems, std::function<void()> paid = {});
    /// What the caller has given already and without a notice, as one picture: a seed, a potion. A garment has no
    /// number: `count` is 0.
    static void showItem(const std::string& picture, const std::string& name, int count,
                         std::function<void()> closed = {});
    /// Gives everything and tells it in passing, without a popup.
    static void toast(const RewardDataList& rewards);
    /// Gives everything and shows nothing; the notices follow at once.
    static void grant(const RewardDataList& rewards);

    /// Given and ready to be shown. For windows with wishes of their own: they add them and call `showTip`.
    static TipRewardForm* popup(const RewardDataList& rewards, RewardOffer offer);
    /// The same for `showItem`.
    static TipRewardForm* popup(const std::string& picture, const std::string& name, int count);
    /// What a popup of one's own gave: toasts, coins and gems that fly, and the notice about money.
    static void tell(const RewardGiver& given);
    /// "You got …", a toast for each line.
    static void tell(const std::vector<std::string>& lines);
};
