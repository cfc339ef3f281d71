/*
 * Runs one offer from opening to its end: the buttons lead to `watch` or `leave`, and both close
 * through `dismiss`. The gift is given and told in separate steps, because a doubled one is saved
 * at opening but announced only when the player leaves or the video has paid.
 */
#include "ui/VideoOfferForm.h"

#include <utility>

#include "data/RewardData.h"
#include "player/Earn.h"
#include "ui/Tell.h"

using eng::Weak;

bool VideoOfferForm::init() {
    if (!Form::init() || !load(offer_.layout)) return false;
    const bool asks = offer_.gems > 0;  // with buttons for yes and no; the others show a reward and a cross
    onClick(asks ? "Btn_video_ok" : "Btn_video", [this] { watch(); });
    onClick(asks ? "Btn_video_no" : "Btn_close", [this] { leave(); });
    if (offer_.doubles) gift().give();
    report(offer_.shown);
    open();
    return true;
}

void VideoOfferForm::setBtnClickLisner(std::function<void()> watched, std::function<void()> refused) {
    watched_ = std::move(watched);
    refused_ = std::move(refused);
}

VideoOfferForm::Gift VideoOfferForm::gift() const {
    return {[gems = offer_.gems] { Earn::gems(gems); },
            [gems = offer_.gems](int times) { Tell::money(REWARD_GEMS, times * gems); }};
}

void VideoOfferForm::watch() {
    report(offer_.taken);
    const auto pay = [gift = gift(), offer = offer_, watched = watched_, dialog = Weak<VideoOfferForm>(this)] {
        gift.give();
        // With 5 gems doubled, a dialog still open announces 10 at once. After `leave` has
        // announced the first 5, a late video announces only its own 5.
        const bool untold = dialog && !dialog.get()->closing();  // who has closed it was told of the first one
        gift.tell(offer.doubles && untold ? 2 : 1);
        if (watched) watched();
        report(offer.watched);
    };
    const auto done = [this] {
        // Cleared first, or `dismiss` would report a refusal after a watched video.
        refused_ = {};
        dismiss();
    };
    const auto brokenOff = [this] {
        if (offer_.oneTry && !closing()) leave();
    };
    // With 1 left to win, a second tap joins the video already under way. On false none of the
    // three callbacks runs, so the offer has to be ended here.
    if (!Video::play({offer_.video, 1}, this, pay, done, brokenOff, offer_.saying) && offer_.nowOrNever) leave();
}

void VideoOfferForm::leave() {
    if (offer_.doubles) gift().tell(1);
    dismiss();
}

void VideoOfferForm::dismiss() {
    // Emptied before the call, so that a second `dismiss` can't report the refusal again.
    if (const auto call = std::exchange(refused_, {})) call();
    PopupForm::dismiss();
}
