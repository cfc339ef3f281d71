/*
 * Runs a jigsaw whose covers are lifted one by one with pieces that the player has found. Pieces
 * found and covers lifted are two separate counts, and lifting doesn't lower the first; what can
 * still be spent is their difference. Videos add pieces, the offers window is the other way
 * offered here, and lifting the last cover pays a suit once.
 */
#include "events/spring/ChunJie2021PinTuForm.h"

#include <algorithm>

#include "basics/TovActions.h"
#include "data/MessageId.h"
#include "data/Moment.h"
#include "data/RewardDataList.h"
#include "data/VideoId.h"
#include "events/spring/ChunJie2021TeHuiForm.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

using namespace eng;

static constexpr int kCovers = Player::allPinTuPieces;

bool ChunJie2021PinTuForm::init() {
    if (!Form::init() || !load("huodong/chunjie2021/chunjiePinTu.csb")) return false;
    for (int cover = 1; cover <= kCovers; ++cover)
        onClick("cover_" + std::to_string(cover), [this, cover] { lift(cover); });
    onClick("Btn_ToBuy", [this] { openOffers(); });
    onClick("Btn_Video", [this] { watch(); });
    onClick("Btn_info", [] { UIFactory::open(WINDOW_ID::ChunJie2021PinTuInfoForm); });
    onClick("Btn_close", [this] { dismiss(); });
    refreshData();
    report(moment::jigsaw);
    open();
    return true;
}

void ChunJie2021PinTuForm::refreshData() {
    Player& player = Player::get();
    // Records the present number of pieces as seen, on each refresh.
    player.setPinTuShown(player.getPinTuSuiPianNum());
    for (int cover = 1; cover <= kCovers; ++cover)
        node("cover_" + std::to_string(cover))->setVisible(player.getPinTuPartState(cover) == 0);
    // With 5 pieces found and 3 covers lifted, 2 are left to use.
    text("Text_pintuNum")->setText(std::max(0, player.getPinTuSuiPianNum() - player.getPinTuGetPartNum()));
    const bool allFound = player.getPinTuSuiPianNum() >= kCovers;
    Tell::insteadOf({node("Btn_Video"), node("Btn_ToBuy")}, allFound ? msg::allFound : 0);
    // Where the offers aren't sold, the video button stands alone in the middle.
    if (allFound || ChunJie2021TeHuiForm::sold()) return;
    node("Btn_ToBuy")->setVisible(false);
    node("Btn_Video")->setX(0);
}

void ChunJie2021PinTuForm::lift(int cover) {
    Player& player = Player::get();
    const int lifted = player.getPinTuGetPartNum();
    // Each lifted cover has used up one piece, so equal counts mean none is left.
    if (player.getPinTuSuiPianNum() <= lifted) return Tell::toast(msg::jigsawPiecesShort);
    tov::TovActions::Sparkle(node("Node_cover"), node("cover_" + std::to_string(cover))->position());

    const Store::Together together;
    player.setPinTuPartState(cover, 1);
    // Comes after the cover's state is set, so the redraw hides it and it can't be tapped again.
    refreshData();
    if (lifted == 0) report(moment::firstCover);
    // lifted was read before this cover, hence the + 1. The saved state keeps the suit from being
    // paid twice.
    if (lifted + 1 < kCovers || player.getPinTuGetState() == 1) return;
    player.setPinTuGetState(1);
    // Closing after the reward is wrapped in whileHere because this window may be gone by then.
    Rewards::show(RewardData(REWARD_SUIT, {1058, 1}), whileHere([this] { dismiss(); }));
    report(moment::lastCover);
}

void ChunJie2021PinTuForm::watch() {
    report(moment::jigsawVideo);
    const int lacking = kCovers - Player::get().getPinTuSuiPianNum();
    if (lacking < 1) return Tell::toast(msg::jigsawComplete);
    const auto pay = [] {
        report(moment::jigsawWatched);
        // Read again when the video pays, since lacking dates from before it started.
        const int pieces = Player::get().getPinTuSuiPianNum();
        if (pieces >= kCovers) return Video::payGems();  // the last ones were bought meanwhile
        Player::get().setPinTuSuiPianNum(pieces + 1);
        Tell::toast(msg::jigsawPieceGot);
    };
    Video::play({video::jigsawPiece, lacking, {kCovers}}, this, pay, [this] { refreshData(); });
}

void ChunJie2021PinTuForm::openOffers() {
    // The second offer is shown once the state of the first is 1.
    const int offer = Player::get().getChunJie2021TeHuiState(1) == 1 ? 2 : 1;
    if (UIFactory::open(WINDOW_ID::ChunJie2021TeHuiForm, {offer})) close();
}
