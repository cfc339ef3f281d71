/*
 * Adds to what the profile holds by reading the amount, capping the sum and setting it again, so
 * nothing here overflows or falls below 0.
 */
#include "player/Earn.h"

#include "data/RewardData.h"
#include "event/Notices.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"

void Earn::money(int type, int count, bool notify) {
    Player& player = Player::get();
    if (type == REWARD_COINS)
        player.setPlayerJb(sum(player.getPlayerJb(), count), notify);
    else
        player.setPlayerZsh(sum(player.getPlayerZsh(), count), notify);
}

void Earn::seeds(int seedId, int count, bool notify) {
    Player& player = Player::get();
    player.setSeedNum(seedId, sum(player.getSeedNum(seedId), count), notify);
}

void Earn::potions(int potionId, int count) {
    Player& player = Player::get();
    player.setYaoShuiNumById(potionId, sum(player.getYaoShuiNumById(potionId), count));
    // Potions have no notify choice, so the notice goes out on every call.
    eng::Notices::post(Notice_YaoShuiNumChangeCall);
}
