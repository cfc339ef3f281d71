/*
 * Covers the running scene while an answer is awaited. The object holds itself until `end` or
 * `giveUp`, whereas the cover and the block on the back key may go earlier, when the time is up.
 */
#include "ui/Awaited.h"

#include <utility>

#include "event/Notices.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "scene/Touches.h"
#include "time/Schedule.h"
#include "ui/Haste.h"
#include "ui/UIFactory.h"
#include "ui/UIMask.h"
#include "ui/VideoWaitForm.h"
#include "ui/frame/SceneManager.h"

using namespace eng;

Awaited* Awaited::create(float longest, Call yes, Call no) {
    auto* awaited = new Awaited;
    awaited->self_ = awaited;
    awaited->autorelease();
    awaited->yes_ = std::move(yes);
    awaited->no_ = std::move(no);
    awaited->cover(longest);
    return awaited;
}

void Awaited::cover(float longest) {
    constexpr int aboveEverything = 100000;
    Scene* scene = Director::running();
    // Without a scene there is neither cover nor time limit, but the answer is still taken.
    if (!scene) return;
    Touches::hidden(scene);  // another finger may hold the close button
    UIMask* mask = UIMask::create();
    scene->addChild(mask, aboveEverything);
    cover_ = mask;
    constexpr float noticed = 0.5f;
    // An answer within half a second comes before the waiting window is shown.
    mask->after(noticed, [mask] {
        if (Form* wait = UIFactory::show<VideoWaitForm>()) mask->addChild(wait);
    });
    last_ = this;
    SceneManager::get().backKeyBlocked = true;
    Schedule::after(this, "uncover", longest, [this] { uncover(); });
}

void Awaited::uncover() {
    if (Node* mask = cover_.get()) {
        mask->removeFromParent();
        Haste::hasChanged();  // who tapped on the cover didn't mean what lies below it
    }
    // A newer wait may have begun, and the key stays blocked for that one.
    if (last_ == this) SceneManager::get().backKeyBlocked = false;
}

void Awaited::end(bool yes) {
    if (!self_.get()) return;
    // `giveUp` drops the object's hold on itself, and the callback called afterwards is a member.
    const Hold<Awaited> here = self_;
    giveUp();
    if (const Call& call = yes ? yes_ : no_) call();
}

void Awaited::giveUp() {
    const Hold<Awaited> last = std::exchange(self_, {});
    Notices::ignoreAll(this);
    Schedule::cancelAll(this);
    uncover();
}
