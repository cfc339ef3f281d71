#pragma once
// Too few gems for a season pass (zuanshi buzu): a video brings five.
#include "data/Moment.h"
#include "data/VideoId.h"
#include "ui/VideoOfferForm.h"

class ZshBuZuVideoForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ZshBuZuVideoForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit ZshBuZuVideoForm(WINDOW_ID id = ID, const char* layout = "huodong/ZshBuZuVideo/ZshBuZuVideo.csb")
        : VideoOfferForm(id, {.layout = layout,
                              .video = video::gemsShort,
                              .gems = 5,
                              .shown = moment::gemsVideoOffered,
                              .taken = moment::gemsVideo}) {}
};
