#pragma once
// Too few gems for an offer of the Spring Festival: a video brings five (zsh: zuanshi, gems).
#include "data/Moment.h"
#include "data/VideoId.h"
#include "ui/VideoOfferForm.h"

class ChunJie2021VideoZShForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021VideoZShForm;
    static constexpr Place PLACE{Place::upper, 100};
    ChunJie2021VideoZShForm()
        : VideoOfferForm(ID, {.layout = "huodong/chunjie2021/chunjieTipGemNotEnough.csb",
                              .video = video::springGems,
                              .gems = 5,
                              .oneTry = true,
                              .shown = moment::springGemsOffered,
                              .taken = moment::springGemsVideo}) {}
};
