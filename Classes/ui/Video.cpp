#include "ui/Video.h"

#include <algorithm>
#include <string>
#include <utility>
#include <vector>

#include "data/MessageId.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "scene/Node.h"
#include "time/Schedule.h"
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

/// Somebody who waits. Nobody believes in his video any more after half a minute, but it may still come.
struct Request {
    int placement;
    Weak<Node> owner;
    Awaited* end;
    bool expected = true;
};
static std::vector<Request> requests;  // the latest last

static auto findRequest(const Awaited* end) { return std::ranges::find(requests, end, &Request::end); }

bool Video::comes(int placement) {
    const bool comes =
        std::ranges::any_of(requests, [&](const Request& one) { return one.expected && one.placement == placement; });
    if (comes) Tell::toast(msg::videoLoading);
    return comes;
}

void Video::forget() {
    for (const Request& one : std::exchange(requests, {})) one.end->giveUp();
}

/// He waits for the same video, now with what he wants now.
static void replaceEarlier(int placement, const Node* owner) {
    const auto earlier = std::ranges::find_if(
        requests, [&](const Request& one) { return owner && one.owner.get() == owner && one.placement == placement; });
    if (earlier == requests.end()) return;
    earlier->end->giveUp();
    requests.erase(earlier);
}

/// An end belongs to the last who asked at its place. The earlier ones hear of it first.
static void hear(Awaited* end, const char* notice, bool ok) {
    Notices::observe(end, notice, [end, ok](const std::string& id) {
        const auto own = findRequest(end);
        const auto ofSamePlace = [&](const Request& one) { return one.placement == own->placement; };
        if (id != std::to_string(own->placement) || std::any_of(own + 1, requests.end(), ofSamePlace)) return;
        requests.erase(own);
        end->end(ok);
    });
}

bool Video::play(int placement, Node* owner, Call pay, Call show, Call failed, Saying saying) {
    if (!ready(placement)) {
        tell(msg::noVideo, saying.notReady);
        return false;
    }
    const auto here = [owner](Call call) { return owner ? owner->whileHere(std::move(call)) : Call{}; };
    const auto watched = [pay = std::move(pay), show = here(std::move(show))] {
        if (pay) pay();
        if (show) show();
    };
    const auto brokenOff = [how = saying.brokenOff, failed = here(std::move(failed))] {
        tell(msg::videoBrokenOff, how);
        if (failed) failed();
    };
    constexpr float untilItCovers = 5, patience = 30;
    replaceEarlier(placement, owner);
    Awaited* end = Awaited::create(untilItCovers, watched, brokenOff);
    requests.push_back({placement, owner, end});
    Schedule::after(end, "patience", patience, [end] { findRequest(end)->expected = false; });
    hear(end, Notice_PlayVideo_Suc, true);
    hear(end, Notice_PlayVideo_Fail, false);
    TovSDK::get().playVideo(placement);
    return true;
}
