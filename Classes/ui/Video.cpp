#include "ui/Video.h"

#include <string>
#include <utility>

#include "event/Notices.h"
#include "platform/TovSDK.h"
#include "scene/Node.h"
#include "ui/Tell.h"

using namespace eng;

namespace {

/// The one video under way. It lives until its own end is reported, whatever becomes of the window.
class Showing : public Ref {
  public:
    Showing(int placement, Node* owner, std::function<void()> watched, std::function<void()> failed)
        : owner_(owner), watched_(std::move(watched)), failed_(std::move(failed)) {
        const auto own = [this, wanted = std::to_string(placement)](bool ok) {
            return [this, wanted, ok](const std::string& id) {
                if (id == wanted) end(ok);
            };
        };
        Notices::observe(this, Notice_PlayVideo_Suc, own(true));
        Notices::observe(this, Notice_PlayVideo_Fail, own(false));
    }

    static void replace(Showing* next) {
        const Hold<Showing> before = std::exchange(current, Hold<Showing>(next));
        if (before.get()) before->end(false);
    }

  private:
    void end(bool ok) {
        Notices::ignoreAll(this);
        if (current.get() == this) current = {};
        const Hold<Node> owner(owner_.get());
        const auto& call = ok ? watched_ : failed_;
        if (owner.get() && call) call();
    }

    static inline Hold<Showing> current;
    Weak<Node> owner_;
    std::function<void()> watched_, failed_;
};

}  // namespace

bool Video::ready(int placement) { return TovSDK::get().canPlayVideo(placement); }

bool Video::play(int placement, Node* owner, std::function<void()> watched, std::function<void()> failed,
                 int notReady) {
    if (!ready(placement)) {
        Tell::toast(notReady);
        return false;
    }
    auto* next = new Showing(placement, owner, std::move(watched), std::move(failed));
    next->autorelease();
    Showing::replace(next);
    TovSDK::get().playVideo(placement);
    return true;
}
