#pragma once
// The base of the small dialogs with a single offer: a video brings what was just won once more, or gems to who has too
// few. A member is its values:
//
//     class ChunJie2021VideoZShForm : public VideoOfferForm {
//       public:
//         static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021VideoZShForm;
//         ChunJie2021VideoZShForm()
//             : VideoOfferForm(ID, {.layout = "huodong/…", .video = video::springGems, .gems = 5}) {}
//     };
//
// One that brings something else says so in `gift`, as `DoubleRewardForm` does.
#include "data/Moment.h"
#include "ui/PopupForm.h"
#include "ui/Video.h"

struct VideoOffer {
    const char* layout;
    int video;  ///< its placement
    int gems = 0;
    bool doubles = false;                ///< it is given when the dialog opens, and again for the video
    bool oneTry = false;                 ///< a video that was broken off ends the offer
    bool nowOrNever = false;             ///< and so does it that none is ready
    Moment shown{}, taken{}, watched{};  ///< it comes up, its video is asked for, and that was watched
    Video::Saying saying = {Video::Say::box, Video::Say::box};  ///< how the player hears that there is no video
};

class VideoOfferForm : public PopupForm {
  public:
    bool init() override;
    /// For whoever opened it: the video was watched and its gift is the player's; or the player went without. A slow
    /// video may still come after that.
    void setBtnClickLisner(std::function<void()> watched, std::function<void()> refused = {});

  protected:
    VideoOfferForm(WINDOW_ID id, const VideoOffer& offer) : PopupForm(id), offer_(offer) {}
    /// What it brings. The video may end when the dialog has long gone, so this knows only values.
    struct Gift {
        std::function<void()> give;           ///< saved at once
        std::function<void(int times)> tell;  ///< says what came: once, or doubled
    };
    virtual Gift gift() const;
    void dismiss() override;

    const VideoOffer offer_;

  private:
    void watch();
    void leave();
    std::function<void()> watched_, refused_;
};
