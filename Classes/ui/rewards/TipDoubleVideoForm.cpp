/*
 * Fills in the amount and its icon, and supplies the gift for the video; `setRewardTypeAndCount`
 * has to come before `gift`, which reads both fields.
 */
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

VideoOfferForm::Gift TipDoubleVideoForm::gift() const {
    const int told = currency_ == REWARD_GEMS ? 2 * count_ : count_;  // gems together with those that came before
    // Both closures hold copies, not `this`. 5 gems pay 5 more and are told as 10.
    return {[currency = currency_, count = count_] { Earn::money(currency, count); },
            [currency = currency_, told](int) { Tell::money(currency, told); }};
}
