/*
 * Keeps the state of the cards in `events()` and draws the board from it. A flip changes and saves
 * flips, cards and prize at once; then the board stays as it is for a second so that the player
 * can look, and refreshData lays it out from the saved states. A prize's window is held back by
 * the suspense until that second is over.
 */
#include "events/dragonboat/DW2021XXLForm.h"

#include <algorithm>

#include "basics/TovActions.h"
#include "daily/DoubleRewardForm.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardDataList.h"
#include "data/VideoId.h"
#include "events/SuitReport.h"
#include "garden/HarvestDrops.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/MainForm.h"
#include "ui/Rewards.h"
#include "ui/RulesForm.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/rewards/TipRewardForm.h"

using namespace eng;

static constexpr int kGems = 30;
/// Garments, and twice the gems.
static constexpr int kPrizes[] = {17207, 17203, 17204, 17205, 17209, 17208, kGems, 17202, kGems, 17201,
                                  17206, 17201, 17206, 17204, 17208, 17209, 17202, 17205, 17207, 17203};
// A card is known by its place in kPrizes: the saved states and the names of the nodes go by it,
// so reordering the table would put other prizes under cards already turned. The check below sees
// only the total, not that each prize stands there twice.
static constexpr int kCards = static_cast<int>(std::size(kPrizes));
static_assert(kCards == 2 * DW2021XXLForm::pairs);
using enum DW2021State::PairCard;

// The layout counts from 1: card 0 is rewardItem_1.
static std::string cardName(int card) { return "rewardItem_" + std::to_string(card + 1); }

bool DW2021XXLForm::init() {
    if (!Form::init() || !load("huodong/duanwu2021/DW2021XXL.csb")) return false;
    for (int card = 0; card < kCards; ++card)
        onClick(node<Widget>("cover", node(cardName(card))), [this, card] { flip(card); });
    onClick("Image_2", [this] { watch(); });
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::DW2021XXLInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    refreshData();
    RulesForm::showOnce(events().getDW2021XXLFirstOpenTag(), WINDOW_ID::DW2021XXLInfoForm);
    open();
    return true;
}

void DW2021XXLForm::refreshData() {
    text("Text_count")->setText(events().getDW2021XXLLastCount());
    const int toEarn = std::clamp(events().getDW2021XXLDayTimes(), 0, HarvestDrops::flipsADay);
    text("info_2")->setText(std::to_string(toEarn) + "/" + std::to_string(HarvestDrops::flipsADay));
    const std::vector<int> states = events().getDW2021XXLItemStateArr();
    // Only `covered` cards get their cover, so a card that waits for its partner lies open when
    // the window is opened again.
    for (int card = 0; card < kCards; ++card) node("cover", node(cardName(card)))->setVisible(states[card] == covered);
    Tell::insteadOf(node("Image_2"), events().areAllPairsFound() ? msg::allFound : 0);
}

void DW2021XXLForm::flip(int card) {
    const int flips = events().getDW2021XXLLastCount();
    if (flips < 1) return Tell::toast(msg::cardTurnsShort);
    const Store::Together together;  // flip, cards and prize
    events().setDW2021XXLLastCount(flips - 1);
    std::vector<int> states = events().getDW2021XXLItemStateArr();
    // Looked up before this card is marked as waiting, or the search could find the card itself.
    // At most one card waits at a time.
    const auto open = std::ranges::find(states, waiting);
    const bool second = open != states.end();
    const bool pair = second && kPrizes[open - states.begin()] == kPrizes[card];
    states[card] = waiting;
    // Settles both cards, so none is left waiting. With card 0 open, card 18 has the same 17207
    // and both become matched; card 1 has 17203 and both are covered again.
    if (second) *open = states[card] = pair ? matched : covered;
    events().setDW2021XXLItemStateArr(states);
    report(moment::pairTurned);

    Node* picture = node(cardName(card));
    text("Text_count")->setText(flips - 1);
    node("cover", picture)->setVisible(false);
    tov::TovActions::Sparkle(picture, {picture->size().width / 2, picture->size().height / 2});
    // A first card just stays open until the next flip.
    if (!second) return;
    // Time to look at them: then they lie face down again, or their prize comes up.
    setBusy(true);
    delayExecute(this, 1, [this] {
        setBusy(false);
        refreshData();
        endSuspense();
    });
    // Runs right away, not after the pause, so that the prize is saved together with the flip.
    // Only its window waits for endSuspense.
    if (pair) win(kPrizes[card]);
}

void DW2021XXLForm::win(int prize) {
    if (prize == kGems) {
        const Hold<Form> popup = makeWith<DoubleRewardForm>(kGems, 0, video::cardGemsAgain);
        return beginSuspense([popup] { MainForm::attachToCurrent(popup, DoubleRewardForm::PLACE); });
    }
    if (SuitReport::garment(moment::pairGarment, prize)) report(moment::pairSuit);
    const RewardData garment(REWARD_DRESS, {prize, 1});
    const Hold<TipRewardForm> popup = Rewards::popup(garment, RewardOffer::none);
    beginSuspense([popup] { popup->showTip(); });
}

void DW2021XXLForm::watch() {
    // Takes nothing from the window, and the refresh is passed separately. Whether pairs are left
    // is asked when the video pays; with all found a flip would be of no use, so it pays gems.
    const auto pay = [] {
        if (events().areAllPairsFound()) return Video::payGems();  // with the flips that she had
        events().setDW2021XXLLastCount(events().getDW2021XXLLastCount() + 1);
        Tell::toast(msg::cardTurnGot);
        report(moment::pairWatched);
    };
    Video::play(video::cardTurns, this, pay, [this] { refreshData(); });
}
