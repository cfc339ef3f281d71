#include "ui/Rewards.h"

#include "data/RewardDataList.h"
#include "data/WardrobeTables.h"
#include "event/Notices.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "store/Store.h"
#include "ui/Pending.h"

using eng::Notices;

// Until the reward popup is there: money and suits, and no word of it.
static void give(const RewardData& reward) {
    Player& player = Player::get();
    switch (reward.type) {
        case REWARD_COINS: player.setPlayerJb(player.getPlayerJb() + reward.count, false); break;
        case REWARD_GEMS: player.setPlayerZsh(player.getPlayerZsh() + reward.count, false); break;
        case REWARD_SUIT:
            if (const SuitData* suit = player.getSuitDataList().getSuitDataByID(reward.suitId))
                for (int garment : suit->dressIds) player.setDressHaveGet(garment, true);
            break;
        default: Pending::service("granting this kind of reward");
    }
}

void Rewards::grant(const RewardDataList& rewards) {
    {
        const eng::Store::Together together;
        for (const RewardData& reward : rewards) give(reward);
    }
    Notices::post(Notice_SeedNum_Change);
    Notices::post(Notice_Gold_Change);
    Notices::post(Notice_DressClothNumChange);
}

void Rewards::show(const RewardDataList& rewards, std::function<void()> closed, int) {
    grant(rewards);
    if (closed) closed();
}
