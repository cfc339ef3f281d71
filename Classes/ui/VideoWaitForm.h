#pragma once
// A turning flower, and that it is still loading, while the game waits for a video or the store. `Awaited` shows it
// when the wait gets long, and takes it away with its end.
#include "ui/Form.h"

class VideoWaitForm : public Form {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::VideoWaitForm;
    VideoWaitForm() : Form(ID) {}
    bool init() override;
};
