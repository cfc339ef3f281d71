#include "ui/rewards/TipDoubleVideoForm.h"

#include "data/RewardData.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "ui/Tell.h"

void TipDoubleVideoForm::setRewardTypeAndCount(int currency, int count) {
    currency_ = currency;
    count_ = count;
    text("Text_Content")->setText("x " + std::to_string(count));
    image("Image_tag")->setPicture(Player::getRewardIconByType(currency));
}

void TipDoubleVideoForm::give() { Earn::money(currency_, count_); }

/// Gems are told together with those that came before.
void TipDoubleVideoForm::tell(int) { Tell::money(currency_, currency_ == REWARD_GEMS ? 2 * count_ : count_); }
