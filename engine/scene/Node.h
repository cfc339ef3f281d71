#pragma once
// A place in the picture: it holds children, moves them along, runs actions and schedules, and draws nothing itself.
// y goes up, the origin is the lower-left corner. Children are placed from the lower-left corner of their parent's
// size, whatever its anchor. While any handler runs, the node it belongs to stays alive, so that a window may remove
// itself, its parent or its scene from its own button and go on working.
#include <functional>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "base/Geometry.h"
#include "base/Ref.h"
#include "event/Touch.h"

namespace eng {

class Action;
class Renderer;
class SpriteFrame;
struct NodeTasks;

class Node : public Ref {
  public:
    static Node* create() { return make<Node>(); }
    Node();
    virtual bool init() { return true; }

    // --- the tree ---
    /// A node that still has a parent is moved, its actions kept. Equal z-orders draw in the order of adding.
    void addChild(Node* child) { addChild(child, child->z()); }
    void addChild(Node* child, int z) { addChild(child, z, child->tag()); }
    virtual void addChild(Node* child, int z, int tag);
    /// At once; all actions and schedules of the branch end. Who holds it can put it back.
    void removeFromParent();
    /// Takes it out and leaves its actions and schedules waiting for the next parent.
    void detach();
    /// To another parent, at the same place on the screen.
    void moveTo(Node* parent);
    /// What the game added: a scroll view empties its inner container and keeps its bar.
    virtual void removeAllChildren();
    Node* parent() const { return parent_; }
    virtual const std::vector<Hold<Node>>& children() const { return children_; }
    int childCount() const { return static_cast<int>(children().size()); }
    Node* childByTag(int tag) const;

    // --- nodes by name: a missing one is reported, and an unseen one stands in, so that the caller need not ask ---
    /// The direct child of that name. Names repeat in a layout, so state the parent.
    Node* child(std::string_view name) const {
        Node* found = maybeChild(name);
        return found ? found : standIn<Node>(name);
    }
    /// The nearest node of that name below this one: a direct child first.
    Node* descendant(std::string_view name) const { return find<Node>(name); }
    /// `find<Button>("Btn_ok")`
    template <class T>
    T* find(std::string_view name) const {
        T* found = maybe<T>(name);
        return found ? found : standIn<T>(name);
    }
    /// The same for what a layout may leave out: null when it is missing or of another kind.
    Node* maybeChild(std::string_view name) const;
    Node* maybe(std::string_view name) const;
    template <class T>
    T* maybe(std::string_view name) const {
        return dynamic_cast<T*>(maybe(name));
    }

    /// Every node of the branch, itself too, what is drawn last first.
    void eachFromTop(const std::function<void(Node*)>& call);
    bool isRunning() const { return running_; }  ///< in the running scene, and entered

    // --- identity ---
    const std::string& name() const { return name_; }
    void setName(std::string name) { name_ = std::move(name); }
    int tag() const { return tag_; }
    void setTag(int tag) { tag_ = tag; }

    // --- place and look ---
    Vec2 position() const { return position_; }
    float x() const { return position_.x; }
    float y() const { return position_.y; }
    void setPosition(Vec2 at);
    void setPosition(float x, float y) { setPosition(Vec2{x, y}); }
    void setX(float x) { setPosition(Vec2{x, position_.y}); }
    void setY(float y) { setPosition(Vec2{position_.x, y}); }
    float scaleX() const { return scaleX_; }
    float scaleY() const { return scaleY_; }
    float scale() const { return scaleX_; }
    void setScale(float scale) { setScale(scale, scale); }
    void setScale(float scaleX, float scaleY);
    void setScaleX(float scale) { setScale(scale, scaleY_); }
    void setScaleY(float scale) { setScale(scaleX_, scale); }
    float rotation() const { return rotation_; }  ///< degrees clockwise
    void setRotation(float degrees);
    Vec2 anchor() const { return anchor_; }  ///< 0…1 of the size
    void setAnchor(Vec2 anchor);
    Size size() const { return size_; }
    virtual void setSize(Size size);
    int z() const { return z_; }
    void setZ(int z);
    bool visible() const { return visible_; }
    virtual void setVisible(bool visible);
    bool seen() const;  ///< visible, with all its parents
    int opacity() const { return opacity_; }
    virtual void setOpacity(int opacity);
    /// Its opacity reaches the whole branch below, whatever the flags there.
    void setCascadeOpacity(bool on) { cascade_ = on; }
    bool cascadeOpacity() const { return cascade_; }
    /// A tint; does not reach the children.
    Color color() const { return color_; }
    virtual void setColor(Color color) { color_ = color; }
    /// For frame animations; sprites and images show it, others don't care.
    virtual void setFrame(SpriteFrame*) {}
    /// Its position is that of its lower-left corner, and the anchor only says about which point it turns and scales.
    void setPlacedByCorner(bool on);

    // --- points, also while hidden or outside a scene ---
    Vec2 toWorld(Vec2 inNode) const { return worldPlacing().apply(inNode); }
    Vec2 toNode(Vec2 inWorld) const;
    const Affine& placing() const;  ///< within the parent
    Affine worldPlacing() const;    ///< on the screen
    Rect bounds() const;            ///< within the parent
    Rect worldBounds() const;
    bool hit(Vec2 inWorld) const;  ///< the point lies in its size, as the node is turned, scaled and mirrored

    // --- actions ---
    Action* run(Action* action);
    Action* run(Action* action, int tag);
    /// Touches this node alone, not its children.
    void stopActions();
    void stopAction(int tag);
    void stopAction(Action* action);
    bool runsAction(int tag) const;
    int actionCount() const;  ///< paused ones included

    // --- schedules: the first call comes after one interval, missed ones are made up ---
    /// Asking again for a running key only sets its interval.
    void every(float seconds, const std::string& key, std::function<void(float dt)> call);
    /// A nameless one; `every(0, key, …)` is a call for each frame that can be ended.
    void eachFrame(std::function<void(float dt)> call);
    void after(float seconds, std::function<void()> call);
    void after(float seconds, const std::string& key, std::function<void()> call);
    void unschedule(const std::string& key);
    void unscheduleAll();
    /// Its own actions and schedules; the children go on.
    void pause();
    void resume();
    bool paused() const;

    // --- listening ---
    /// Until the node dies or `ignore` is called.
    void observe(const std::string& notice, std::function<void(const std::string&)> call);
    void ignore(const std::string& notice);
    /// One listener a node; it goes with the node.
    void listenTouches(TouchListener listener);
    void ignoreTouches();
    const TouchListener* touchListener() const { return listener_.get(); }
    /// For a call that uses this node and that somebody else keeps, such as a box with its answers: the same call,
    /// which does nothing once the node has gone.
    std::function<void()> whileHere(std::function<void()> call);
    /// Runs whenever the node leaves the running scene.
    void setExitCall(std::function<void()> call);

    // --- touches, for widgets and scroll views; scene/Touches.h tells how they play together ---
    virtual bool takesTouch(Vec2 /*inWorld*/) const { return false; }
    virtual bool swallowsTouch() const { return true; }
    virtual bool isButton() const { return false; }
    virtual bool isAimedAt() const { return false; }
    static constexpr float notMeant = 2;
    virtual float missedBy(Vec2 /*inWorld*/) const { return notMeant; }
    virtual void onTouchEvent(TouchPhase, const Touch&) {}
    virtual void onTouchLost() {}
    virtual bool clips(Vec2 /*inWorld*/) const { return false; }
    virtual bool clipsTouch(Vec2 inWorld) const { return clips(inWorld); }
    virtual bool onDrag(TouchPhase, const Touch&) { return false; }

    // --- hooks ---
    virtual void onEnter() {}  ///< it came into the running scene, or the scene was uncovered
    virtual void onExit() {}
    /// Draws this node alone, in its own units. Children follow, those below z 0 came before.
    virtual void draw(Renderer&) {}
    /// Draws the whole branch (in draw/Renderer.cpp); masks and clips override it.
    virtual void visit(Renderer& renderer);

  protected:
    ~Node() override;

  private:
    friend class Director;
    friend class Tasks;
    friend class Touches;
    void enter();
    void exit();
    void eachChild(bool in, void (Node::*step)());
    template <class T>
    T* standIn(std::string_view name) const {
        T* node = T::create();
        takeStandIn(name, node);
        return node;
    }
    void takeStandIn(std::string_view name, Node* node) const;
    void takeOut();
    void leaveParent(bool end);
    void endTasks(bool gone);
    void returned();
    void sortChildren();
    bool within(const Node* branch) const;
    bool heldByParentOnly() const { return refs_ - pooled_ == 1; }

    std::string name_;
    Vec2 position_, anchor_;
    Size size_;
    float scaleX_ = 1, scaleY_ = 1, rotation_ = 0;
    int z_ = 0, tag_ = -1, opacity_ = 255;
    Color color_;
    bool visible_ = true, cascade_ = false, running_ = false;
    bool unsorted_ = false, byCorner_ = false;
    mutable bool moved_ = true;
    mutable Affine placing_;
    Node* parent_ = nullptr;
    std::vector<Hold<Node>> children_;
    std::unique_ptr<NodeTasks> tasks_;  // actions and schedules, made when first needed
    std::shared_ptr<TouchListener> listener_;
    std::unique_ptr<std::function<void()>> exitCall_;
};

}  // namespace eng
