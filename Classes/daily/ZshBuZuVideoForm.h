#pragma once
// Too few gems for a purchase (zuanshi buzu): a video brings five. The season passes open it.
#include "data/ReportId.h"
#include "data/VideoId.h"
#include "ui/VideoOfferForm.h"

class ZshBuZuVideoForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ZshBuZuVideoForm;
    static constexpr Place PLACE{Place::upper, 100};
    ZshBuZuVideoForm()
        : VideoOfferForm(ID, {.layout = "huodong/ZshBuZuVideo/ZshBuZuVideo.csb",
                              .video = video::gemsShort,
                              .gems = 5,
                              .shownEvent = adjust::gemsVideoOffered,
                              .takenEvent = adjust::gemsVideo}) {}
};
