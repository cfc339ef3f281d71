/*
 * Runs the game frame by frame and keeps the stack of scenes, all in one `state`. Requests don't
 * take effect at once: `replace`, `push` and `pop` alter a list that `changeScene` puts in force
 * at the start of the next frame, and player input is queued by `give` until `handleInputs`.
 * `frame` then runs posted jobs, input, actions, timers, scheduled calls and sound, and draws
 * last. `stop` and `start` bracket the time in the background, and `end` takes everything down.
 */
#include "scene/Director.h"

#include <algorithm>
#include <variant>
#include <vector>

#include "audio/Audio.h"
#include "base/Log.h"
#include "scene/Layer.h"
#include "scene/Scene.h"
#include "scene/Tasks.h"
#include "scene/Touches.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "time/MainQueue.h"
#include "time/Schedule.h"

namespace eng {

namespace {

constexpr float usualFrame = 1.0f / 60;

struct Finger {
    int finger;
    TouchPhase phase;
    Vec2 at;
};
struct Press {
    Key key;
    bool pressed;
};
using Input = std::variant<Finger, Press, std::string>;

struct {
    std::vector<Hold<Scene>> scenes;  // the last one runs
    std::vector<Hold<Scene>> next;    // what the list will be, while a change waits
    Scene* running = nullptr;
    bool changing = false, popping = false;

    Size design, device{640, 960};
    float interval = usualFrame;
    bool stopped = false, inFrame = false, first = true, letGo = false;
    long frames = 0;
    double time = 0;

    std::vector<Input> inputs;
    std::function<void()> draw;
    std::function<void(const std::string&)> typing;
    std::vector<std::function<void()>> afterDrawing;
} state;

/// The list of scenes as it will be after the next change, to be altered.
std::vector<Hold<Scene>>& coming() {
    // The first request copies the current list and later ones alter the copy, so several requests
    // before one change add up.
    if (!state.changing) {
        state.changing = true;
        state.popping = false;
        state.next = state.scenes;
    }
    return state.next;
}

/// Layers that close under way get nothing, those that open then don't hear this key.
void sendKey(Key key, bool pressed) {
    if (!state.running) return;
    std::vector<Layer*> layers;
    state.running->eachFromTop([&layers](Node* node) {
        if (auto* layer = dynamic_cast<Layer*>(node); layer && layer->keyboard()) layers.push_back(layer);
    });
    for (Layer* layer : layers) {
        // Asked again, since a layer called earlier in this loop may have closed this one or
        // switched its keys off.
        if (!layer->isRunning() || !layer->keyboard()) continue;
        pressed ? layer->onKeyPressed(key) : layer->onKeyReleased(key);
    }
}

void handle(const Input& input) {
    if (auto* finger = std::get_if<Finger>(&input)) {
        Touches::handle(finger->finger, finger->phase, finger->at);
    } else if (auto* press = std::get_if<Press>(&input)) {
        sendKey(press->key, press->pressed);
    } else if (state.typing) {
        // A copy, because the function may call `setTyping` and so replace itself while it runs.
        const auto into = state.typing;
        into(std::get<std::string>(input));
    }
}

void handleInputs() {
    if (std::exchange(state.letGo, false)) Touches::cancelAll();
    std::vector<Input> inputs;
    // Taken out before the loop: a handler may cause new input, and adding to the vector being
    // walked would break the iteration. Such input waits for the next frame, and what remains once
    // a scene change is asked for is dropped.
    inputs.swap(state.inputs);
    for (const Input& input : inputs)
        if (!state.changing) handle(input);
    if (state.inputs.empty()) {  // keep the memory for the next frame
        inputs.clear();
        inputs.swap(state.inputs);
    }
}

void give(Input input) {
    // Input meant for a scene that is about to go, or for a stopped game, is not kept.
    if (!state.changing && !state.stopped) state.inputs.push_back(std::move(input));
}

}  // namespace

// --- scenes ---

void Director::replace(Scene* scene) {
    if (!scene) return;
    auto& next = coming();
    if (!next.empty()) next.pop_back();
    next.emplace_back(scene);
}

void Director::push(Scene* scene) {
    if (scene) coming().emplace_back(scene);
}

void Director::pop() {
    auto& next = coming();
    // One step back for each change, so a double tap doesn't leave two scenes. From A, B, C the
    // first `pop` leaves A, B, and a second before the change just warns.
    if (next.size() < 2 || std::exchange(state.popping, true)) {
        logWarn("there is no covered scene to go back to, or the way back is already under way");
        return;
    }
    next.pop_back();
}

Scene* Director::running() { return state.running; }

bool Director::changing() { return state.changing; }

void Director::changeScene() {
    if (!state.changing) return;
    // Cleared first, so that what `exit`, `enter` or a destructor asks for starts a new change,
    // made in a later frame.
    state.changing = false;
    std::vector<Hold<Scene>> old = std::move(state.scenes);
    state.scenes = std::move(state.next);
    state.next.clear();

    const auto stays = [](Scene* scene) {
        return std::find(state.scenes.begin(), state.scenes.end(), scene) != state.scenes.end();
    };
    Scene* next = state.scenes.empty() ? nullptr : state.scenes.back().get();
    if (next != state.running) {
        if (state.running) {
            // A scene that is merely covered by a pushed one is still in the list, while a
            // replaced or popped one is not.
            stays(state.running) ? Touches::cancelAll() : Touches::loseAll();
            state.running->exit();
        }
        state.running = next;
    }
    // The old ones are gone before the new one enters: destructors stop sounds that the new scene starts.
    while (!old.empty()) {
        if (!stays(old.back())) old.back()->endTasks(old.back()->heldByParentOnly());
        old.pop_back();
    }
    // When just the covered scenes changed, the top one is still running and must not enter twice.
    if (!next || next->isRunning()) return;
    next->returned();
    next->enter();
}

// --- sizes ---

Size Director::windowSize() { return state.design.width > 0 ? state.design : state.device; }

Size Director::deviceSize() { return state.device; }

void Director::setDesignSize(Size size) { state.design = size; }

void Director::setDeviceSize(Size size) { state.device = size; }

// --- frames ---

void Director::setInterval(float seconds) { state.interval = seconds; }

float Director::interval() { return state.interval; }

void Director::frame(float dt) {
    // `inFrame` keeps something called within a frame from starting another inside it.
    if (state.stopped || state.inFrame) return;
    state.inFrame = true;
    // The first frame, also after `start`, counts 1/60 second, whatever time loading or the
    // absence took.
    if (std::exchange(state.first, false)) dt = usualFrame;
    ++state.frames;
    Tasks::beginFrame();
    state.time += dt;
    Clock::advance(dt);

    changeScene();
    MainQueue::run(dt);
    handleInputs();
    Tasks::stepActions(dt);
    Tasks::stepTimers(dt);
    Schedule::step(dt);
    Audio::step(dt);
    ReleasePool::drain();
    if (state.draw) state.draw();

    std::vector<std::function<void()>> jobs;
    // A job that asks for another one adds to the emptied list, so that one runs after the next
    // drawing.
    jobs.swap(state.afterDrawing);
    for (const auto& job : jobs) job();
    state.inFrame = false;
}

void Director::stop() {
    state.stopped = true;
    state.inputs.clear();
    // Noted here and acted on by the next `handleInputs`, which cancels the touches before it
    // hands on new input.
    state.letGo = Touches::any();  // the host takes the fingers away without a word
    Audio::pauseAll();
    Store::settle();  // nobody watches, and the system may end a game in the background
}

void Director::start() {
    // Without a `stop` before it nothing happens, so repeated calls neither resume the sound nor
    // reset the frame's length.
    if (!state.stopped) return;
    state.stopped = false;
    state.first = true;
    Audio::resumeAll();
}

bool Director::stopped() { return state.stopped; }

long Director::frameCount() { return state.frames; }
double Director::time() { return state.time; }

void Director::setDrawing(std::function<void()> draw) { state.draw = std::move(draw); }

void Director::afterDrawing(std::function<void()> job) { state.afterDrawing.push_back(std::move(job)); }

void Director::end() {
    Touches::loseAll();
    MainQueue::settle();
    MainQueue::clear();
    // An empty coming list makes `changeScene` exit the running scene and let go of all the
    // others, with no scene to enter. The queues are cleared again further down, because the
    // destructors may have posted new work.
    coming().clear();
    changeScene();
    Schedule::clear();
    state.inputs.clear();
    state.typing = nullptr;
    state.draw = nullptr;
    state.afterDrawing.clear();
    ReleasePool::drain();
    // Whatever the last destructors asked for.
    state.next.clear();
    // Back to the starting values, so a game begun later in the same process isn't held up by a
    // change or a stop left over from this one.
    state.changing = state.popping = state.stopped = state.letGo = false;
    state.first = true;
    MainQueue::clear();
    Schedule::clear();
    ReleasePool::drain();
}

// --- what the player does ---

void Director::touch(int finger, TouchPhase phase, Vec2 at) { give(Finger{finger, phase, at}); }

void Director::key(Key key, bool pressed) { give(Press{key, pressed}); }

void Director::type(const std::string& text) { give(text); }

void Director::setTyping(std::function<void(const std::string&)> into) { state.typing = std::move(into); }

}  // namespace eng
