/*
 * Fills in the SeasonPass records and binds each window to one of them. The two FlowPass records
 * share the accessors that flowPass builds around a getter of PlayerPasses, while the Christmas
 * record reads and writes the player and the store directly. The records are static, so the
 * references that the windows hold stay valid, and their lambdas ask for the player when called,
 * not when the records are built.
 */
#include "events/pass/SeasonPasses.h"

#include "data/SaveKeys.h"
#include "player/Player.h"
#include "store/Store.h"

using eng::Store;

static Player& player() { return Player::get(); }

/// The later ones are saved alike.
template <FlowPass& (PlayerPasses::*get)()>
static SeasonPass flowPass(SeasonPass values) {
    // The getter is a template argument, so these lambdas capture nothing and convert to the plain
    // function pointers of SeasonPass.
    static constexpr auto pass = []() -> FlowPass& { return (player().*get)(); };
    static constexpr auto rewards = [](SeasonPass::Track track) -> SavedRecord::Numbers& {
        return (track == SeasonPass::free ? pass().free : pass().paid).states;
    };
    values.level = []() -> int { return pass().progress.level; };
    values.exp = []() -> int { return pass().progress.exp; };
    values.setExp = [](int exp) { pass().setExp(exp); };
    values.bought = [] { return pass().progress.bought == 1; };
    values.buy = [] { pass().progress.bought.set(1); };
    // The level number itself is the index into the track's states, and 1 means taken.
    values.taken = [](SeasonPass::Track track, int level) { return rewards(track)[level] == 1; };
    values.take = [](SeasonPass::Track track, int level) { rewards(track).set(level, 1); };
    return values;
}

static const SeasonPass autumn = flowPass<&PlayerPasses::getFlowPass_21_3>(
    {.layout = "huodong/FlowPass/21_3/FlowPass_21_3.csb",
     .levelLayout = "huodong/FlowPass/21_3/FlowPassItem_21_3.csb",
     .table = []() -> const PassDataList& { return player().getFlowPass_21_3DataList(); },
     .current = true});

static const SeasonPass summer = flowPass<&PlayerPasses::getFlowPass_21_2>(
    {.layout = "huodong/FlowPass/21_2/FlowPass_21_2.csb",
     .levelLayout = "huodong/FlowPass/21_2/FlowPassItem_21_2.csb",
     .table = []() -> const PassDataList& { return player().getFlowPass_21_2DataList(); }});

/// The first pass has a key of its own for each reward.
static std::string rewardKey(SeasonPass::Track track, int level) {
    // The track chooses the key's stem and the level completes it, so no two rewards share a flag.
    return savedKey(track == SeasonPass::free ? DataSave_TXNorRewardGetState : DataSave_TXPassRewardGetState, level);
}

// Buying and taking use firstTime to set the same flags that bought and taken read back; its
// result isn't needed. As current stays false, the strip doesn't follow the level and the window
// doesn't close with the season.
static const SeasonPass christmas{
    .layout = "form/NewShengDan/ShengDanTongXing.csb",
    .levelLayout = "form/NewShengDan/ShengDanTongXingItem.csb",
    .table = []() -> const PassDataList& { return player().getTongXingDataList(); },
    .gemsShort = WINDOW_ID::TipGemNotEnoughForm,
    .reported = false,
    .level = [] { return player().getTongXingLv(); },
    .exp = [] { return player().getTongXingExp(); },
    .setExp = [](int exp) { player().setTongXingExp(exp); },
    .bought = [] { return Store::getBool(DataSave_TXPassRewardBuyState); },
    .buy = [] { firstTime(DataSave_TXPassRewardBuyState); },
    .taken = [](SeasonPass::Track track, int level) { return Store::getBool(rewardKey(track, level)); },
    .take = [](SeasonPass::Track track, int level) { firstTime(rewardKey(track, level)); },
};

FlowPass_21_3Form::FlowPass_21_3Form() : SeasonPassForm(ID, autumn) {}
FlowPass_21_2Form::FlowPass_21_2Form() : SeasonPassForm(ID, summer) {}
TongXingForm::TongXingForm() : SeasonPassForm(ID, christmas) {}
