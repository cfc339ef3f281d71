/*
 * Shows what the player has received as pictures with numbers, then tells the callers that it is
 * over. Cells and extra nodes are gathered until `showTip`, which waits for a room if need be,
 * attaches the window, lays everything out and opens it. `dismiss` lets finished suits be
 * celebrated first and then goes on to `closeTipRewardForm`, which tells the listeners before it
 * closes; `ending_` marks that this has begun. Each picture is sized by a style that depends on
 * how many there are.
 */
#include "ui/rewards/TipRewardForm.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "action/Action.h"
#include "data/Moment.h"
#include "data/RewardData.h"
#include "data/VideoId.h"
#include "event/Notices.h"
#include "player/Earn.h"
#include "player/Player.h"
#include "player/PlayerNotices.h"
#include "ui/Layout.h"
#include "ui/MainForm.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"
#include "ui/frame/SoundManage.h"
#include "ui/rewards/Announcer.h"

using namespace eng;
using Say = Video::Say;

// --- a picture and its number ---

bool TipRewardItem::init(const std::string& icon, float scale, int count) {
    addChild(Layout::load("res/ui/form/tip/tipRewardItem.csb"));
    content_ = descendant("contentNode");
    auto* picture = find<ImageView>("Image_icon");
    auto* number = find<Text>("Text_number");
    numberPlace_ = descendant("Node_pos2");
    // `showNumberDirect` measures the picture later, so the size has to be that of the image
    // itself.
    picture->setOwnSize(true);
    picture->setPicture(icon);
    picture->setScale(scale);
    number->setVisible(count > 0);
    number->setText("x" + std::to_string(count));
    picture_ = picture;
    number_ = number;
    return true;
}

// The fewer there are, the larger they are shown; suits keep out of the next row, and all else is as large as a coin.
void TipRewardItem::showNumberDirect(Style style) {
    // Indexed by `Style`, which starts at 1, hence the empty first row. A row holds the zoom and
    // the greatest height, zoom included, for a suit and for anything else.
    constexpr struct {
        float zoom, figure, thing;
    } looks[] = {{}, {1.8f, 400, 220}, {1.5f, 340, 150}, {1.2f, 130, 120}};
    const auto [zoom, figure, thing] = looks[style];
    content_->setScale(zoom);
    const Size size = picture_->size();
    // Told by shape alone: 200 wide and 320 high is a suit, 200 by 300 is not yet.
    const bool suit = size.height > 1.5f * size.width;
    // This only shrinks. A suit 800 high at scale 0.8 would stand 800 * 0.8 * 1.8 = 1152 high in
    // style `beside`, above 400, so its scale becomes 400 / (1.8 * 800), about 0.28.
    if (const float tallest = suit ? figure : thing; size.height * picture_->scale() * zoom > tallest)
        picture_->setScale(tallest / (zoom * size.height));
    if (suit && style == beside) picture_->setY(35 / zoom);  // its feet above what may be told below it
    if (!number_->visible()) return;

    const Size number = number_->size();
    const Size picture{picture_->size().width * picture_->scale(), picture_->size().height * picture_->scale()};
    constexpr float gap = 10;
    if (style == beside) {
        // Picture, gap and number are centred as one block. Widths of 100 and 50 make `half` 80:
        // the picture's middle goes to -30, its right edge to 20, and the number starts at 30.
        const float half = (picture.width + gap + number.width) / 2;
        number_->setAnchor({0, 0.5f});
        picture_->setPosition(picture.width / 2 - half, 0);
        number_->setPosition(half - number.width, 0);
    } else if (style == below) {
        // The same upright, without a gap: heights of 100 and 40 make `half` 70, put the middles
        // at 20 and -50, and the two meet at -30.
        const float half = (picture.height + number.height) / 2;
        number_->setAnchor({0.5f, 0.5f});
        picture_->setPosition(0, half - picture.height / 2);
        number_->setPosition(0, number.height / 2 - half);
    } else {
        number_->setAnchor({0.5f, 0});
        number_->setPosition(numberPlace_->position());
    }
}

// Overshoots to 1.2 times the scale, dips to 0.92 and settles. The scale it returns to is the one
// found on entry, so `showNumberDirect` has to run first.
void TipRewardItem::appear(float delay) {
    const float scale = content_->scale();
    content_->setScale(0.01f);
    content_->run(act::sequence(act::delay(delay), act::scaleTo(0.15f, scale * 1.2f),
                                act::scaleTo(0.08f, scale * 0.92f), act::scaleTo(0.08f, scale)));
}

// --- the popup ---

bool TipRewardForm::init() {
    // Does not open the window: the contents are added after creation, and `showTip` opens it.
    if (!Form::init() || !load("form/tip/tipGetReward.csb", RES_SOUND_ID::popup_common)) return false;
    node("Node_haveGetSuit")->setVisible(false);
    onClick("Btn_ok", [this] { moreCoins(); });
    // `bonus_` is read at the tap, so `setVideoClickLisner` may be called after `init`.
    onClick("Btn_video", [this] {
        report(moment::bonusVideo);
        const auto leave = [this] { dismiss(); };
        Video::play({video::bonus, 1}, this, bonus_, leave, leave, {.notReady = Say::toast});
    });

    const bool offers =
        (offer_ == RewardOffer::coins || offer_ == RewardOffer::bonus) && Video::ready(video::springGems);
    getOkBtn()->setVisible(offers && offer_ == RewardOffer::coins);
    node("Btn_video")->setVisible(offers && offer_ == RewardOffer::bonus);
    if (!offers) {
        closeByTap(0);
        return true;
    }
    // Now and then the button asks for attention.
    const auto breathe = act::repeat(3, act::sequence(act::scaleTo(0.5f, 0.95f), act::scaleTo(0.5f, 1.05f)));
    const auto shake = act::repeat(3, act::sequence(act::rotateTo(0.1f, 3), act::rotateTo(0.1f, -3)));
    // The shake ends at -3 degrees, so the turn back to 0 has to come before the pause.
    node("Node_offer")->run(act::forever(act::sequence(breathe, shake, act::rotateTo(0.1f, 0), act::delay(1))));
    closeByTap(2, [this] {
        if (getOkBtn()->visible() && Video::ready(video::moreCoins)) report(moment::moreCoinsOffered);
    });
    return true;
}

void TipRewardForm::addRewardItem(const std::string& icon, int count, float scale) {
    given_.cells.push_back({icon, count, scale});
}

void TipRewardForm::addRewardNode(Node* node) {
    // `this->` is needed because the parameter hides the method `node`.
    this->node("rewardNode")->addChild(node);
    nodes_.push_back(node);
}

// Places for up to eight, centred on 0; an index out of range gets the origin. Three stand at
// -150, 0 and 150. Of five, index 3 is the first of two in the lower row: 200 * (0 - 0.5) = -100,
// at height -80.
Vec2 TipRewardForm::getItemPos(int index, int total) {
    if (index < 0 || index >= total) return {};
    constexpr float upper = 80, lower = -80;
    if (total <= 3) return {total == 2 ? -100 + 200.0f * index : 150 * (index - (total - 1) / 2.0f), 0};
    // The upper row takes the odd one.
    const int above = (total + 1) / 2;
    const bool first = index < above;
    const int place = first ? index : index - above, inRow = first ? above : total - above;
    // A row of two is spread wider, and so are the three below four: -200, 0, 200 under a row that
    // runs from -225 to 225.
    const float step = inRow == 2 || (total == 7 && !first) ? 200 : 150;
    return {step * (static_cast<float>(place) - static_cast<float>(inRow - 1) / 2), first ? upper : lower};
}

// More than eight make a denser grid, in smaller pictures.
static Vec2 placeInGrid(int index, int total, float& scale) {
    // Rows are rounded up: 17 pictures take 6 columns and (17 + 5) / 6 = 3 rows, and the scale is
    // 3.2 / 6, about 0.53.
    const int columns = total <= 15 ? 5 : 6, rows = (total + columns - 1) / columns;
    scale = 3.2f / static_cast<float>(std::max(columns, rows + 1));
    // The last row may be shorter and is centred by its own count: of 17, it holds 17 - 12 = 5.
    const int row = index / columns, inRow = std::min(columns, total - row * columns);
    return Vec2{static_cast<float>(index % columns) - static_cast<float>(inRow - 1) / 2,
                0.85f * (static_cast<float>(rows - 1) / 2 - static_cast<float>(row))} *
           (160 * scale);
}

void TipRewardForm::layOut() {
    Node* area = node("rewardNode");
    const int pictures = static_cast<int>(given_.cells.size()), total = pictures + static_cast<int>(nodes_.size());
    // The style goes by the pictures alone, while the places count the callers' nodes as well.
    const auto style = pictures == 1  ? TipRewardItem::beside
                       : pictures < 4 ? TipRewardItem::below
                                      : TipRewardItem::atFixedPlace;
    const auto place = [total](Node* node, int index) {
        float scale = 1;
        node->setPosition(total <= 8 ? getItemPos(index, total) : placeInGrid(index, total, scale));
        // Scales the whole item, whereas `showNumberDirect` and `appear` scale the content inside
        // it, so neither overwrites the other.
        if (total > 8) node->setScale(scale);
    };
    int index = 0;
    for (const RewardGiver::Cell& cell : given_.cells) {
        TipRewardItem* item = TipRewardItem::createInst(cell.picture, cell.scale, cell.count);
        if (!item) continue;
        item->showNumberDirect(style);
        area->addChild(item);
        place(item, index);
        // Each one starts 0.08 seconds after the one before: the third waits 0.3 + 0.16 = 0.46.
        item->appear(0.3f + 0.08f * static_cast<float>(index++));
    }
    for (Node* node : nodes_) place(node, index++);
}

void TipRewardForm::showTraded() {
    const auto& traded = given_.traded;
    // Nothing was traded, so the node stays hidden as `init` left it.
    if (traded.amount == 0) return;
    text("Text_haveGetNum")->setText("x" + std::to_string(traded.amount));
    image("Image_haveGet_tag")->setPicture(Player::getRewardIconByType(traded.currency));
    if (traded.title) text("Text_title_haveGet")->setText(Tell::message(traded.title));
    node("Node_haveGetSuit")->setVisible(true);
}

void TipRewardForm::showTip() {
    const bool empty = given_.cells.empty() && nodes_.empty();
    // Comes before the report, so that a popup which has to wait is counted once, when `showTip`
    // runs again. The `Hold` keeps it alive until then.
    if (!empty && !MainForm::current()) return Tell::inARoom([popup = Hold<TipRewardForm>(this)] { popup->showTip(); });
    report(moment::rewardShown);
    // The listeners hear of the end even when nothing can be shown; a caller that goes on from its
    // callback would otherwise be stuck.
    if (empty || !MainForm::attachToCurrent(this, PLACE)) return tellClosed();
    layOut();
    showTraded();
    text("Text_tipword")->setText(tipWord_);
    text("Text_tipword")->setVisible(!tipWord_.empty());
    open();
}

// --- its end ---

void TipRewardForm::dismiss() {
    // Marks the end and tests for it in one step, so a second tap does not celebrate the suits or
    // call the listeners again.
    if (std::exchange(ending_, true)) return;
    hideTapPanel();
    const std::vector<int> suits = Announcer::finished(given_.suits);
    if (suits.empty()) return closeTipRewardForm();
    // Hidden, not closed, because the listeners are still to be told once the suits have been
    // shown.
    setVisible(false);
    Announcer::showSuits(suits, whileHere([this] { closeTipRewardForm(); }));
}

void TipRewardForm::tellClosed() {
    if (dismissed_) dismissed_();
    if (closed_) closed_();
    if (given_.seedsChanged) Notices::post(Notice_SeedNum_Change);
}

void TipRewardForm::closeTipRewardForm() {
    // Set here too, since this can be reached without `dismiss`; a later tap then does nothing.
    ending_ = true;
    tellClosed();
    hideTapPanel();
    close();
}

// --- 100 coins for a video, and a pointer that swings, for yet more ---

void TipRewardForm::moreCoins() {
    report(moment::moreCoinsVideo);
    // Captures nothing of the popup, which may have gone. The coins are paid first; if the second
    // window does not open, a plain message tells of them instead.
    const auto pay = [] {
        Earn::coins(100);
        Tell::inARoom([] {
            if (!UIFactory::open(WINDOW_ID::SecondVideoGoldForm)) return Tell::money(REWARD_COINS, 100);
            report(moment::yetMoreCoins);
        });
    };
    const auto leave = [this] {
        // The popup may have begun to end during the video, and a second call would tell the
        // listeners twice.
        if (!ending_) closeTipRewardForm();
    };
    const auto noMore = [this] { getOkBtn()->setVisible(false); };
    if (Video::play({video::moreCoins, 1}, this, pay, leave, noMore, {Say::stillLoading, Say::toast}))
        report(moment::moreCoinsStarted);
}
