#include "ui/Video.h"

#include <string>
#include <utility>

#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "ui/Awaited.h"
#include "ui/Tell.h"

using namespace eng;

bool Video::ready(int placement) { return TovSDK::get().canPlayVideo(placement); }

bool Video::play(int placement, Node* owner, std::function<void()> watched, std::function<void()> failed,
                 int notReady) {
    if (!ready(placement)) {
        Tell::toast(notReady);
        return false;
    }
    constexpr float untilItCovers = 5;
    Awaited* end = Awaited::create(owner, untilItCovers, std::move(watched), std::move(failed));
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
