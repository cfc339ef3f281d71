#pragma once
// The machinery behind the actions and schedules of nodes: `Node` gives them, `Director` steps them. One list holds the
// nodes whose tasks may go on now (in the running scene, not paused), so a frame costs nothing for all others.
//
// Whatever is stopped goes to the release pool, not away at once: the function that stops itself runs to its end.
#include <cstdint>
#include <string>
#include <vector>

#include "time/Timer.h"

namespace eng {

class Action;
class Node;

struct NodeTasks {
    enum class State : uint8_t { waiting, begun, steady };
    struct Run {
        Action* action;  // ours, null when it ended
        uint32_t frame;  // the last one that it counted, or in which it was given
        float late;      // how long ago it should have begun
        State state = State::waiting;
        uint8_t chain = 0;  // begun by a call of an action that was itself begun at the same moment, …
    };
    explicit NodeTasks(Node* n) : node(n) {}
    ~NodeTasks();

    Node* node;
    std::vector<Run> runs;
    std::vector<Timer*> timers;  // ours, null when it ended
    int slot = -1;               // in the list of those that go on
    bool paused = false;
};

class Tasks {
  public:
    static void beginFrame() { ++Timer::now; }
    static void stepActions(float dt);
    static void stepTimers(float dt);

    // --- for nodes ---
    static NodeTasks& of(Node* node);
    static Action* run(Node* node, Action* action);
    template <class F>
    static void stopRuns(NodeTasks& tasks, F which);
    static void setTimer(Node* node, Timer* timer);
    static void stopTimers(NodeTasks& tasks, const std::string* key);
    static void entered(Node* node);
    static void halted(NodeTasks& tasks);  ///< the node left the running scene or was paused
    static void goOn(NodeTasks& tasks);    ///< if nothing is in its way

    // --- for actions ---
    /// While a step calls the game: it was due `late` seconds ago, and actions given now begin then.
    class Due {
      public:
        explicit Due(float late) { late_ = late; }
        ~Due() { late_ = -1; }
    };
    /// The step that just ran stopped its own action, or its node left the scene or was paused.
    static bool interrupted();

  private:
    static void stepNode(NodeTasks& tasks, float dt, bool onlyNew);
    static void mark(NodeTasks::Run& run);
    static void compact();

    static float late_;
    friend struct NodeTasks;
};

}  // namespace eng
