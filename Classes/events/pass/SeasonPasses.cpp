#include "events/pass/SeasonPasses.h"

#include "player/Player.h"
#include "store/Store.h"

using eng::Store;

static Player& player() { return Player::get(); }

static const SeasonPass autumn{
    .layout = "huodong/FlowPass/21_3/FlowPass_21_3.csb",
    .levelLayout = "huodong/FlowPass/21_3/FlowPassItem_21_3.csb",
    .table = []() -> const PassDataList& { return player().getFlowPass_21_3DataList(); },
    .gemsShort = WINDOW_ID::ZshBuZuVideoForm,
    .current = true,
    .level = [] { return player().getFlowPass_21_3Lv(); },
    .exp = [] { return player().getFlowPass_21_3Exp(); },
    .setExp = [](int exp) { player().setFlowPass_21_3Exp(exp); },
    .bought = [] { return player().getFlowPass_21_3ZhengGetState() == 1; },
    .buy = [] { player().setFlowPass_21_3ZhengGetState(1); },
    .taken =
        [](SeasonPass::Track track, int level) {
            return (track == SeasonPass::free ? player().getFlowPass_21_3NorRewardState(level)
                                              : player().getFlowPass_21_3PassRewardState(level)) == 1;
        },
    .take =
        [](SeasonPass::Track track, int level) {
            track == SeasonPass::free ? player().setFlowPass_21_3NorRewardState(level, 1)
                                      : player().setFlowPass_21_3PassRewardState(level, 1);
        },
};

static const SeasonPass summer{
    .layout = "huodong/FlowPass/21_2/FlowPass_21_2.csb",
    .levelLayout = "huodong/FlowPass/21_2/FlowPassItem_21_2.csb",
    .table = []() -> const PassDataList& { return player().getFlowPass_21_2DataList(); },
    .gemsShort = WINDOW_ID::ZshBuZuVideoForm,
    .level = [] { return player().getFlowPass_21_2Lv(); },
    .exp = [] { return player().getFlowPass_21_2Exp(); },
    .setExp = [](int exp) { player().setFlowPass_21_2Exp(exp); },
    .bought = [] { return player().getFlowPass_21_2ZhengGetState() == 1; },
    .buy = [] { player().setFlowPass_21_2ZhengGetState(1); },
    .taken =
        [](SeasonPass::Track track, int level) {
            return (track == SeasonPass::free ? player().getFlowPass_21_2NorRewardState(level)
                                              : player().getFlowPass_21_2PassRewardState(level)) == 1;
        },
    .take =
        [](SeasonPass::Track track, int level) {
            track == SeasonPass::free ? player().setFlowPass_21_2NorRewardState(level, 1)
                                      : player().setFlowPass_21_2PassRewardState(level, 1);
        },
};

/// The first pass has a key of its own for each reward.
static std::string rewardKey(SeasonPass::Track track, int level) {
    return savedKey(track == SeasonPass::free ? DataSave_TXNorRewardGetState : DataSave_TXPassRewardGetState, level);
}

static void setFlag(const std::string& key) {
    Store::setBool(key, true);
    Store::flush();
}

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
    .buy = [] { setFlag(DataSave_TXPassRewardBuyState); },
    .taken = [](SeasonPass::Track track, int level) { return Store::getBool(rewardKey(track, level)); },
    .take = [](SeasonPass::Track track, int level) { setFlag(rewardKey(track, level)); },
};

FlowPass_21_3Form::FlowPass_21_3Form() : SeasonPassForm(ID, autumn) {}
FlowPass_21_2Form::FlowPass_21_2Form() : SeasonPassForm(ID, summer) {}
TongXingForm::TongXingForm() : SeasonPassForm(ID, christmas) {}
