#pragma once
// Too few gems for a purchase (zuanshi buzu): a video brings five. The season passes open it.
#include "ui/VideoOfferForm.h"

class ZshBuZuVideoForm : public VideoOfferForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ZshBuZuVideoForm;
    static constexpr Place PLACE{Place::upper, 100};
    ZshBuZuVideoForm()
        : VideoOfferForm(ID, {.layout = "huodong/ZshBuZuVideo/ZshBuZuVideo.csb",
                              .video = 1007,
                              .gems = 5,
                              .shownEvent = 1029,
                              .takenEvent = 1030}) {}
};
