#pragma once
// The popup that shows what the player just received: up to eight pictures with their numbers, a line of text, what an
// owned garment was traded for, and perhaps the offer of a video. It gives nothing by itself. Whoever pays something
// out calls `Rewards`, which does both for the usual case; windows with wishes of their own build one and call
// `showTip` last:
//
//     Earn::seeds(seed->id, 3);
//     auto* popup = TipRewardForm::create(RewardOffer::none);
//     popup->addRewardItem(seed->iconRes, 3);
//     popup->setBtnClickLisner(whileHere([this] { refresh(); }));
//     popup->showTip();
//
// Finished suits come up when the player closes it, levels after it has gone.
#include "ui/rewards/CelebrationForm.h"
#include "ui/rewards/RewardGiver.h"

enum class RewardOffer : int {
    coins = 0,  ///< 100 coins for a video
    none = 1,
    bonus = 2,  ///< the caller's own for a video: `setVideoClickLisner`
};

/// One picture with its number.
class TipRewardItem : public eng::Node {
  public:
    /// Without a number when `count` is 0.
    static TipRewardItem* createInst(const std::string& icon, float scale, int count) {
        return eng::make<TipRewardItem>(icon, scale, count);
    }
    using Node::init;
    bool init(const std::string& icon, float scale, int count);
    enum Style { beside = 1, below = 2, atFixedPlace = 3 };
    void showNumberDirect(Style style);
    /// Springs up after so long.
    void appear(float delay);

  private:
    eng::Node *content_ = nullptr, *picture_ = nullptr, *number_ = nullptr, *numberPlace_ = nullptr;
};

class TipRewardForm : public CelebrationForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipRewardForm;
    static constexpr Place PLACE{Place::upper, 100};
    /// Also while another one is open.
    static TipRewardForm* create(RewardOffer offer) { return eng::makeWith<TipRewardForm>(offer); }
    explicit TipRewardForm(RewardOffer offer, WINDOW_ID id = ID) : CelebrationForm(id), offer_(offer) {}
    bool init() override;

    // --- what it shows ---
    void setGiven(RewardGiver given) { given_ = std::move(given); }
    void addRewardItem(const std::string& icon, int count, float scale = 0.8f);
    void addRewardNode(eng::Node* node);
    void setTipWord(const std::string& text) { tipWord_ = text; }
    eng::Button* getOkBtn() { return node<eng::Button>("Btn_ok"); }
    const RewardGiver& given() const { return given_; }

    // --- who hears of its end, in this order; finished suits were celebrated before ---
    void setBtnMoveUpTipCallFunc(std::function<void()> call) { dismissed_ = std::move(call); }  ///< the toasts
    void setBtnClickLisner(std::function<void()> call) { closed_ = std::move(call); }
    void setVideoClickLisner(std::function<void()> call) { bonus_ = std::move(call); }  ///< what the bonus video brings

    /// With nothing to show its end comes at once; without a room it waits for the next one.
    void showTip();
    void closeTipRewardForm();

    static eng::Vec2 getItemPos(int index, int total);

  protected:
    void dismiss() override;

  private:
    void tellClosed();
    void layOut();
    void showTraded();
    void moreCoins();

    RewardOffer offer_;
    RewardGiver given_;
    std::vector<eng::Node*> nodes_;
    std::string tipWord_;
    std::function<void()> dismissed_, closed_, bonus_;
    bool ending_ = false;
};
