/*
 * Turns the touches on a garment's icon into wishes sent through `call_`; the cell puts nothing on
 * by itself. `press` starts a half-second timer, `onIconTouch` notes movement, and `lift` decides
 * from `moved_`, `previewing_` and `worn_` what the touch meant. While the newcomer's guide runs,
 * other garments do not react and holding opens no preview. The two preview nodes fill their
 * layouts from the garment's data.
 */
#include "wardrobe/DressListItem.h"

#include <algorithm>

#include "action/Action.h"
#include "data/WardrobeTables.h"
#include "player/Player.h"
#include "ui/GuideHand.h"
#include "ui/Layout.h"
#include "ui/Widgets.h"
#include "ui/frame/SoundManage.h"

using namespace eng;

static bool guideRuns() { return Player::get().isYinDaoRunning(); }

bool DressListItem::init() {
    Node* root = Layout::load("res/ui/dress/DressListItem.csb");
    addChild(root);
    mark_ = root->descendant("tag_select");
    dot_ = root->descendant("Image_Dot");
    auto* icon = root->find<ImageView>("icon");
    icon->setPicture(garment_.iconRes);
    icon->setTouchShouldScale(true);
    icon->onTouch([this](Widget*, TouchPhase phase) { onIconTouch(phase); });
    icon_ = icon;
    refreshSelectState();
    return true;
}

void DressListItem::refreshSelectState() {
    const Player& player = Player::get();
    // `lift` chooses between wear and tell by this stored flag, so the cell must be refreshed
    // whenever the worn garment changes.
    worn_ = player.getRoleDressIdByPart(garment_.partTag) == garment_.id;
    mark_->setVisible(worn_);
    dot_->setVisible(!player.getDressHaveBeUsed(garment_.id));
}

void DressListItem::playShowAnim(float delay) {
    stopActions();
    setCascadeOpacity(true);
    setOpacity(0);
    run(act::sequence(act::delay(delay), act::fadeIn(0.5f)));
}

void DressListItem::setIconTouchEnable(bool on) { icon_->setTouchEnabled(on); }
void DressListItem::showGuideHand() { GuideHand::tap(this); }
bool DressListItem::isGuideDress() const { return Player::get().getYinDaoDressId() == garment_.id; }

// --- touches. They also reach the list below, which scrolls with them ---

void DressListItem::onIconTouch(TouchPhase phase) {
    if (guideRuns() && !isGuideDress()) return;
    constexpr float stillATap = 20;
    switch (phase) {
        case TouchPhase::began: return press();
        case TouchPhase::moved:
            // Distance counts from where the finger came down: (12, 16) is 20 long and still a
            // tap, (15, 20) is 25 and sets `moved_` until the next press. In the guide movement is
            // ignored, so an unsteady tap still counts.
            if (!guideRuns() && (icon_->touch().point - icon_->touch().start).length() > stillATap) moved_ = true;
            return;
        case TouchPhase::ended: return lift(true);
        case TouchPhase::cancelled: return lift(false);
    }
}

void DressListItem::press() {
    SoundManage::get().playSound(RES_SOUND_ID::click_common);
    // Reset before the guide's early return, since `lift` reads both flags there too.
    moved_ = previewing_ = false;
    if (guideRuns()) {
        GuideHand::hide();
        return Player::get().onGuideStep(GuideStep::garmentTouched);
    }
    after(0.5f, "hold", [this] {
        if (moved_) return;
        previewing_ = true;
        icon_->setSwallow(true);  // the list stands still below the preview
        call_(DressWish::preview);
    });
}

void DressListItem::lift(bool lifted) {
    // Without this a short tap would still open a preview after the finger has left.
    unschedule("hold");
    icon_->setSwallow(false);
    // A shown preview ends here whether the finger was lifted or the touch was cancelled, so
    // holding does not put the garment on.
    if (previewing_) return call_(DressWish::previewed);
    if (lifted && !moved_) return call_(worn_ ? DressWish::tell : DressWish::wear);
    // A cancelled touch gets here in the guide; `press` hid the hand, so it comes back.
    if (guideRuns()) showGuideHand();
}

// --- previews ---

static Node* addPreview(Node* to, const char* layout, const DressData& garment) {
    Node* root = Layout::load(layout);
    to->addChild(root);
    root->find<ImageView>("Image_fame")->setPicture(Player::getFameResByFame(garment.fame));
    root->find<Text>("lab_name")->setText(garment.getDressName());
    return root;
}

bool ThemeModelDressScanNode::init() {
    Node* root = addPreview(this, "res/ui/dress/ThemeModelScanNode.csb", garment_);
    const std::vector<int>& styles = garment_.getThemeStyle();
    for (std::size_t i = 0; i < 2; ++i) {
        const std::string number = std::to_string(i + 1);
        // Style 3, for example, is row 10003. A missing second style, or a style without a row,
        // leaves null, and that place is hidden.
        const ThemeModelData* theme =
            i < styles.size() ? Player::get().getThemeModelDataList().getThemeModelDataByID(10000 + styles[i])
                              : nullptr;
        auto* ground = root->find<ImageView>("bg_style_" + number);
        auto* name = root->find<Text>("Text_style_" + number);
        ground->setVisible(theme);
        name->setVisible(theme);
        if (!theme) continue;
        ground->setPicture(theme->getBgResPath());
        name->setText(theme->getThemeModelName());
        name->setOutline(theme->getWordStrokeColor(), static_cast<float>(theme->getOutLineWidth()));
    }
    return true;
}

bool DressScanNode::init() {
    Node* root = addPreview(this, "res/ui/dress/DressScanNode.csb", garment_);
    for (int star = 1; star <= 5; ++star) {
        // With `rare` 3, stars 1 to 3 get the first picture, 4 and 5 the second.
        const char* const picture = star <= garment_.rare ? "tag_rare_01.png" : "tag_rare_02.png";
        root->find<ImageView>("rare_" + std::to_string(star))->setPicture(std::string("res/pic/common/") + picture);
    }
    return true;
}
