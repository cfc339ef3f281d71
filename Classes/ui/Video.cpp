#include "ui/Video.h"

#include <algorithm>
#include <string>
#include <utility>
#include <vector>

#include "data/MessageId.h"
#include "data/RewardData.h"
#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "player/PlayerNotices.h"
#include "scene/Director.h"
#include "scene/Node.h"
#include "ui/Awaited.h"
#include "ui/Rewards.h"
#include "ui/Tell.h"
#include "ui/frame/SceneManager.h"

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
    Video::Wish wish;
    Weak<Node> owner;
    Video::Call pay;  // as it was promised first
    double asked;
    Awaited* end;  // null: an earlier life of the game asked, and only the promise is left

    bool expected() const { return end && Director::time() - asked < 30; }
};
static std::vector<Request> requests;  // the latest last
static bool askedInThisLife = false;

bool Video::comes(const Wish& wish) {
    const bool comes = underWay(wish) > 0;
    if (comes) Tell::toast(msg::videoLoading);
    return comes;
}

int Video::underWay(const Wish& wish) {
    return static_cast<int>(
        std::ranges::count_if(requests, [&](const Request& one) { return one.expected() && one.wish == wish; }));
}

void Video::forgetWhoWaits() {
    for (Request& one : requests)
        if (Awaited* end = std::exchange(one.end, nullptr)) end->giveUp();
    askedInThisLife = false;
}

bool Video::awaited() {
    return std::ranges::any_of(requests, [](const Request& one) { return one.end != nullptr; });
}

/// The place whose video has ended: of the latest with this tag, or else of the latest of all. An earlier life's comes
/// last, and without its tag only when this life has not asked for any.
static int placeOf(const std::string& tag) {
    const TovSDK& sdk = TovSDK::get();
    const auto latest = [](bool ofThisLife, const auto& fits) {
        const auto found = std::find_if(requests.rbegin(), requests.rend(), [&](const Request& one) {
            return (one.end != nullptr) == ofThisLife && fits(one.wish.placement);
        });
        return found == requests.rend() ? 0 : found->wish.placement;
    };
    for (const bool ofThisLife : {true, false})
        if (const int place = latest(ofThisLife, [&](int place) { return sdk.videoTag(place) == tag; })) return place;
    return latest(askedInThisLife || sdk.isVideoTag(tag), [](int) { return true; });
}

bool Video::ended(bool ok, const std::string& tag) {
    SceneManager::get().onGameResumeCall();
    const int place = placeOf(tag);
    if (place) TovSDK::get().onPlayRewardAdCall(ok, place);
    return place != 0;
}

void Video::payGems(int count) { Rewards::showMoney(REWARD_GEMS, count); }

/// The latest that is on its way for this wish, when nothing more is left to ask for.
static auto findSame(const Video::Wish& wish, const Node* owner) {
    const auto same = [&](const Request& one) {
        return one.expected() && one.wish == wish && (!wish.which.empty() || (owner && one.owner.get() == owner));
    };
    if (std::ranges::count_if(requests, same) < std::max(1, wish.left)) return requests.end();
    return std::find_if(requests.rbegin(), requests.rend(), same).base() - 1;
}

/// An end belongs to the last who asked at its place.
static void hear(const std::string& placement, bool ok) {
    const auto last = std::find_if(requests.rbegin(), requests.rend(),
                                   [&](const Request& one) { return placement == std::to_string(one.wish.placement); });
    if (last == requests.rend()) return;
    const Request own = std::move(*last);
    requests.erase(std::next(last).base());
    if (own.end)
        own.end->end(ok);
    else if (ok && own.pay)
        own.pay();
    if (ok && !own.owner) Notices::post(Notice_Goods_Came);
}

static void listen() {
    static const struct Ear : Ref {
        Ear() {
            Notices::observe(this, Notice_PlayVideo_Suc, [](const std::string& id) { hear(id, true); });
            Notices::observe(this, Notice_PlayVideo_Fail, [](const std::string& id) { hear(id, false); });
        }
    } ear;
}

bool Video::play(const Wish& wish, Node* owner, Call pay, Call show, Call failed, Saying saying) {
    Request request{wish, owner, std::move(pay), Director::time(), nullptr};
    const auto earlier = findSame(wish, owner);
    const bool waits = earlier != requests.end();
    if (waits) {  // for what was promised then; he who asked last hears of it
        request.pay = earlier->pay;
        request.asked = earlier->asked;
        earlier->end->giveUp();
        requests.erase(earlier);
    } else if (!ready(wish.placement)) {
        tell(msg::noVideo, saying.notReady);
        return false;
    }
    const auto here = [owner](Call call) { return owner ? owner->whileHere(std::move(call)) : Call{}; };
    const auto watched = [pay = request.pay, show = here(std::move(show))] {
        if (pay) pay();
        if (show) show();
    };
    const auto brokenOff = [how = saying.brokenOff, failed = here(std::move(failed))] {
        tell(msg::videoBrokenOff, how);
        if (failed) failed();
    };
    constexpr float untilItCovers = 5;
    request.end = Awaited::create(untilItCovers, watched, brokenOff);
    listen();
    requests.push_back(std::move(request));
    askedInThisLife = true;
    if (!waits) TovSDK::get().playVideo(wish.placement);
    return true;
}
