/*
 * Draws a prize for a tapped card, gives it at once and brings up its dialog after the card has
 * shown it for a second. turn saves prize and play in one commit and passes the function from give
 * to the window's beginSuspense; showReward turns the card over and calls endSuspense when the
 * second is up. A prize is either one of the four Prize values or a garment's id, and give and
 * showReward tell them apart by that.
 */
#include "events/summer/XRJ2021_MiniGamePokerNode.h"

#include <cstdlib>
#include <vector>

#include "action/Action.h"
#include "daily/DoubleRewardForm.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/Rewards.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

static const SummerPlays flips{&XRJ2021State::getXRJ2021MiniGamePokerNum,
                               &XRJ2021State::setXRJ2021MiniGamePokerNum,
                               video::cards,
                               msg::cards,
                               msg::cardsShort,
                               "4"};

/// Or the id of a garment.
enum Prize : int { points50 = 1, points100, gems, coins };

// One roll of 0 to 99 splits into 15% for 100 points, 10% for gems, 15% for coins, 10% for a
// garment and 50% for 50 points. The garment's share is 40 to 49, what the tests leave over; when
// none is missing it goes to the 50 points, which then have 60%.
static int drawPrize() {
    const int chance = std::rand() % 100;
    if (chance < 15) return points100;
    if (chance < 25) return gems;
    if (chance < 40) return coins;
    if (chance >= 50) return points50;
    const std::vector<int> missing = Player::get().getMissingDresses(17601);
    return missing.empty() ? points50 : drawId(missing);
}

XRJ2021_MiniGamePokerNode::XRJ2021_MiniGamePokerNode(Form* window)
    : XRJ2021_MiniGamePage(window, "Node_poker", flips) {}

bool XRJ2021_MiniGamePokerNode::init() {
    for (int i = 1; i <= 6; ++i) {
        const std::string card = "bg_poker_" + std::to_string(i);
        onClick(card, [this, card] { turn(node(card)); });
    }
    node("bg_reward")->setVisible(false);
    return XRJ2021_MiniGamePage::init();
}

void XRJ2021_MiniGamePokerNode::refreshShowData() {
    XRJ2021_MiniGamePage::refreshShowData();
    text("lab_lastCount")->setText(plays());
}

void XRJ2021_MiniGamePokerNode::turn(Node* card) {
    // The suspense lasts while a card is face up, so a second card can't be turned meanwhile.
    if (window_->inSuspense() || !hasPlay()) return;
    const int prize = drawPrize();
    {
        // give already pays, as a points dialog does so when it is made. It must stay in one block
        // with usePlay, or the prize could be saved without the play.
        const Store::Together paidOnce;
        window_->beginSuspense(give(prize));
        usePlay();
    }
    report(moment::cardTurned);
    showReward(card, prize);
}

/// What comes back shows it.
std::function<void()> XRJ2021_MiniGamePokerNode::give(int prize) {
    const auto dialog = [](Form* form) {
        // The dialog is not on screen yet, so the returned function holds it until it is attached.
        return [form = Hold<Form>(form)] { MainForm::attachToCurrent(form, DoubleJiFenForm::PLACE); };
    };
    constexpr auto coin = DoubleJiFenForm::coin;
    switch (prize) {
        case points50: return dialog(makeWith<DoubleJiFenForm>(50, coin, video::cardAgain));
        case points100: return dialog(makeWith<DoubleJiFenForm>(100, coin, video::cardAgain));
        case gems: return dialog(makeWith<DoubleRewardForm>(5, 0, video::cardAgain));
        case coins: return dialog(makeWith<DoubleRewardForm>(0, 1000, video::cardAgain));
        default: break;
    }
    const Hold<TipRewardForm> popup = Rewards::popup(RewardData(REWARD_DRESS, {prize, 1}), RewardOffer::coins);
    return [popup] { popup->showTip(); };
}

void XRJ2021_MiniGamePokerNode::showReward(Node* card, int prize) {
    Node* face = node("bg_reward");
    face->setPosition(card->position());
    // The order follows Prize: index 3 is gems, and 0 stands for a garment, whose id lies above
    // coins.
    const char* pictures[] = {"reward_dress", "reward_jf_50", "reward_jf_100", "reward_zsh", "reward_jb"};
    const int shown = prize > coins ? 0 : prize;
    for (int i = 0; i <= coins; ++i) node(pictures[i], face)->setVisible(i == shown);
    if (const DressData* garment = Player::get().getDressDataList().getDressDataByID(prize))
        image(pictures[0], face)->setPicture(garment->iconRes);

    // Copied into the action below, since it runs again after showReward has returned.
    const auto turnBack = [this, card, face](bool back) {
        card->setVisible(back);
        face->setVisible(!back);
        window_->setBusy(!back);
    };
    turnBack(false);
    face->run(act::sequence(act::delay(1), act::call([this, turnBack] {
                                // The window stops being busy first; then the suspense ends and
                                // the prize's dialog can come.
                                turnBack(true);
                                window_->endSuspense();
                                report(moment::cardShown);
                            })));
}
