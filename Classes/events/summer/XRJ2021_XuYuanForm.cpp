/*
 * Runs the wish flower: each wish costs one paper, and each second paper brings the next garment
 * until all nine are given; the other wishes open the gem dialog. The counts of papers held and
 * used live in the event centre, not in the form, and refreshData() derives the bar, the marks and
 * the three pictures from them. So a change of the counts has to be followed by refreshData().
 */
#include "events/summer/XRJ2021_XuYuanForm.h"

#include <algorithm>
#include <cstdlib>
#include <iterator>

#include "anim/Skeleton.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "data/WardrobeTables.h"
#include "events/GreatPrize.h"
#include "events/SuitReport.h"
#include "player/Earn.h"
#include "player/EventCenterMgr.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/RulesForm.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/Widgets.h"

using namespace eng;

// The order is the order of giving: papers 2, 4 and 6 bring the first three, paper 18 the last.
// The first one is also shown as the great prize.
static constexpr int kGarments[] = {17308, 17309, 17305, 17307, 17306, 17303, 17301, 17302, 17304};
static constexpr int kGarmentCount = static_cast<int>(std::size(kGarments)),
                     kPapersForAll = XRJ2021_XuYuanForm::papersForGarment * kGarmentCount;

bool XRJ2021_XuYuanForm::init() {
    if (!Form::init() || !load("huodong/XRJ2021/XRJ2021_xuyuan.csb")) return false;
    auto* flower = Skeleton::create("res/spine/xuyuanhua/mofahua.json", "res/spine/xuyuanhua/mofahua.atlas");
    flower->play("idle", true);
    node("Node_flower")->addChild(flower);
    GreatPrize::show(root(), kGarments[0]);
    refreshData();
    onClick("Image_get", [this] { wish(); });
    onClick("Image_video", [this] { watch(); });
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::XRJ2021_XuYuanInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    RulesForm::showOnce(events().getXRJ2021XuYuanHaveShowInfo(), WINDOW_ID::XRJ2021_XuYuanInfoForm);
    open();
    return true;
}

/// The bar leads to the next three garments, and stays full after the last one.
void XRJ2021_XuYuanForm::refreshData() {
    text("bianqian_count")->setText(events().getXRJ2021XuYuanPaperNum());
    constexpr int papersForThree = 3 * papersForGarment;
    const int used = events().getXRJ2021XuYuanPaperUseNum();
    // With 7 papers used the bar stands at 1 of 6 and the fourth to sixth garments are shown. At
    // 18 the remainder would be 0, so the full bar is set by hand.
    const int way = used >= kPapersForAll ? papersForThree : used % papersForThree;
    node<LoadingBar>("bar_jindu")->setPercent(static_cast<float>(way) * 100 / papersForThree);
    // The cap keeps the last three in place: 18 / 6 * 3 would be 9, past the end of the list, and
    // becomes 6.
    const int shown = std::min(used / papersForThree * 3, kGarmentCount - 3);
    for (int mark = 1; mark <= 3; ++mark) {
        const std::string number = std::to_string(mark);
        node("tag_jinbu_" + number)->setColor(way >= papersForGarment * mark ? Color::white() : Color(154, 116, 116));
        const int garment = kGarments[shown + mark - 1];
        image("Image_garment_" + number)
            ->setPicture(Player::get().getDressDataList().getDressDataByID(garment)->iconRes);
    }
}

void XRJ2021_XuYuanForm::wish() {
    const int papers = events().getXRJ2021XuYuanPaperNum();
    if (papers < 1) return Tell::toast(msg::wishPaperShort);
    const Store::Together paidOnce;
    const int used = events().getXRJ2021XuYuanPaperUseNum() + 1;
    // The reward comes before the payment: when the gem dialog can't open, the method leaves here
    // and the paper is kept. Paper 7 gives 0, gems; paper 8 gives garment 4; from paper 19 on it
    // is gems again.
    if (!getReward(used <= kPapersForAll && used % papersForGarment == 0 ? used / papersForGarment : 0)) return;
    events().setXRJ2021XuYuanPaperNum(papers - 1);
    events().setXRJ2021XuYuanPaperUseNum(used);
    refreshData();
    report(moment::wish);
}

/// The first to the ninth; 0: gems.
bool XRJ2021_XuYuanForm::getReward(int garment) {
    if (garment == 0)
        return UIFactory::open(WINDOW_ID::DoubleRewardForm, {std::rand() % 3 + 1, 0, video::wishGemsAgain});
    // Garments count from 1 here because 0 means gems, hence the step back for the index.
    const int id = kGarments[garment - 1];
    if (garment == kGarmentCount) report(moment::wishSuitComplete);
    SuitReport::garment(moment::wishPiece, id, garment);
    Rewards::showGarment(id);
    report(moment::wishGarment);
    return true;
}

void XRJ2021_XuYuanForm::watch() {
    const auto pay = [] {
        events().setXRJ2021XuYuanPaperNum(Earn::sum(events().getXRJ2021XuYuanPaperNum(), 1));
        Tell::toast(msg::wishPaperGot);
        report(moment::wishPaperWatched);
    };
    // The payment captures nothing of the form; the refresh does, and is handed over separately.
    Video::play(video::wish, this, pay, [this] { refreshData(); });
}
