/*
 * Draws nine garment buttons from two saved values, the number of days signed and whether today's
 * is done, and lets the player take the next one. refreshData derives every button from these two,
 * so sign only has to change them and call it again. After today's sign-in the garments still to
 * come can be pressed, but only bring a message.
 */
#include "events/spring/ChunJie2021SignForm.h"

#include "data/MessageId.h"
#include "data/Moment.h"
#include "player/Player.h"
#include "store/Store.h"
#include "ui/Layout.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"

using namespace eng;

static constexpr int kGarments[] = {15708, 15709, 15701, 15703, 15702, 15707, 15704, 15706, 15705};
static constexpr int kDays = static_cast<int>(std::size(kGarments));

bool ChunJie2021SignForm::init() {
    if (!Form::init() || !load("huodong/chunjie2021/chunjieSign.csb")) return false;
    frame_ = Layout::loadPlaying("res/ui/huodong/chunjie2021/chunjieSignAnim.csb", "animation", true);
    node("Node_Item")->addChild(frame_, 100);
    for (int day = 1; day <= kDays; ++day) onClick("Btn_Item_" + std::to_string(day), [this, day] { sign(day); });
    onClick("Btn_close", [this] { dismiss(); });
    refreshData();
    open();
    return true;
}

void ChunJie2021SignForm::refreshData() {
    const int signedDays = Player::get().getHuoDongSignDays();
    const bool done = Player::get().getHuoDongSignState() == 1;
    frame_->setVisible(false);
    for (int day = 1; day <= kDays; ++day) {
        auto* item = node<Widget>("Btn_Item_" + std::to_string(day));
        // With 3 days signed and today's open, buttons 1 to 3 are taken and 4 is today's. Once
        // today's is done no button is, and the frame stays hidden.
        const bool taken = day <= signedDays, today = !done && day == signedDays + 1;
        node("tag_get", item)->setVisible(taken);
        item->setColor(taken ? Color{215, 215, 215} : Color{255, 255, 255});
        item->setTouchEnabled(today || (done && !taken));
        if (!today) continue;
        frame_->setVisible(true);
        frame_->setPosition(item->position());
    }
}

void ChunJie2021SignForm::sign(int day) {
    Player& player = Player::get();
    if (player.getHuoDongSignState() == 1) return Tell::inform(msg::notThatDayYet);
    // Only the next day in the row counts, so the index into kGarments stays within 0 to 8.
    if (day != player.getHuoDongSignDays() + 1) return;
    const Store::Together together;
    player.setHuoDongSignState(1);
    player.setHuoDongSignDays(day);
    Rewards::showGarment(kGarments[day - 1]);
    refreshData();
    report(moment::springSign(day));
}
