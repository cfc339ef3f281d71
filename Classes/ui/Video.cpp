#include "ui/Video.h"

#include <string>
#include <utility>

#include "data/MessageId.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "ui/Awaited.h"
#include "ui/Tell.h"

using namespace eng;

bool Video::ready(int placement) { return TovSDK::get().canPlayVideo(placement); }

static void tell(int message, Video::Say how) {
    switch (how) {
        case Video::Say::box: return Tell::inform(message);
        case Video::Say::toast: return Tell::toast(message);
        case Video::Say::stillLoading: return Tell::toast(msg::videoLoading);
        case Video::Say::nothing: return;
    }
}

bool Video::play(int placement, Node* owner, std::function<void()> watched, std::function<void()> failed,
                 Saying saying) {
    if (!ready(placement)) {
        tell(msg::noVideo, saying.notReady);
        return false;
    }
    const auto brokenOff = [how = saying.brokenOff, failed = std::move(failed)] {
        tell(msg::videoBrokenOff, how);
        if (failed) failed();
    };
    constexpr float untilItCovers = 5;
    Awaited* end = Awaited::create(owner, untilItCovers, std::move(watched), brokenOff);
    const auto hear = [end, own = std::to_string(placement)](const char* notice, bool ok) {
        Notices::observe(end, notice, [end, own, ok](const std::string& id) {
            if (id == own) end->end(ok);
        });
    };
    hear(Notice_PlayVideo_Suc, true);
    hear(Notice_PlayVideo_Fail, false);

    static Weak<Awaited> current;
    const Weak<Awaited> before = std::exchange(current, end);
    if (before) before.get()->end(false);
    TovSDK::get().playVideo(placement);
    return true;
}
