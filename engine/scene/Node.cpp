/*
 * Keeps the tree of nodes, brings branches into the running scene and out of it, and works out
 * where a node lies on the screen. A parent holds its children, while `parent_` is a bare pointer
 * that `addChild`, `takeOut` and the destructor keep right. Hooks run in the middle of these
 * changes and may change the tree again, so the code looks anew after them. Setters only mark the
 * matrix or the order of children as stale; `placing` and `sortChildren` renew them when asked.
 */
#include "scene/Node.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "base/Log.h"
#include "event/Notices.h"
#include "scene/Tasks.h"
#include "scene/Touches.h"

namespace eng {

namespace {
// Counts additions and removals in all trees together, so that `eachChild` can tell whether a hook
// has changed a list.
long treeChanges = 0;
}

Node::Node() = default;

Node::~Node() {
    // A child that somebody else holds outlives its parent and must not point back to it.
    for (Hold<Node>& child : children_) child->parent_ = nullptr;
}

// --- the tree ---

void Node::addChild(Node* child, int z, int tag) {
    // `within` is true for the node itself as well as its parents, so this keeps the tree free of
    // loops.
    if (!child || within(child)) {
        logWarn("'%s' can't take %s as a child", name_.c_str(), child ? "itself or a parent" : "nothing");
        return;
    }
    // `takeOut` drops the old parent's hold, which may be the last one.
    const Hold<Node> kept(child);
    const bool moved = child->parent_;
    if (moved) child->takeOut();
    child->returned();
    // A child with the highest z so far, or an equal one, already stands in its right place.
    if (!children_.empty() && z < children_.back()->z_) unsorted_ = true;
    child->z_ = z;
    child->tag_ = tag;
    child->parent_ = this;
    children_.emplace_back(child);
    ++treeChanges;
    if (running_) child->enter();
    if (moved && !child->running_) Touches::left(child);
}

/// Out of its parent's list. The leave hooks still see the parent; they may change the tree themselves.
void Node::takeOut() {
    // Remembered because `exit` runs hooks. If they moved the node, the inner call has done the
    // work and this one must not touch the new parent.
    Node* parent = parent_;
    if (running_) exit();
    if (parent_ != parent) return;
    auto& list = parent->children_;
    const auto place = std::find_if(list.begin(), list.end(), [this](const Hold<Node>& c) { return c.get() == this; });
    // Takes over the hold before the erase, so that the node lives until `parent_` is cleared.
    const Hold<Node> kept = std::move(*place);
    list.erase(place);
    ++treeChanges;
    parent_ = nullptr;
}

void Node::leaveParent(bool end) {
    if (!parent_) return;
    // Asked before `takeOut`, which drops the parent's hold that is counted here.
    const bool unheld = heldByParentOnly();
    retain();
    autorelease();  // handlers of the branch may be running
    takeOut();
    if (parent_) return;  // a leave hook has put it elsewhere
    Touches::left(this);
    if (end) endTasks(unheld);
}

void Node::removeFromParent() { leaveParent(true); }

void Node::detach() { leaveParent(false); }

void Node::removeAllChildren() {
    // A copy, since removing changes the list. A child that a hook has meanwhile put elsewhere
    // stays there.
    const std::vector<Node*> all(children_.begin(), children_.end());
    for (Node* child : all)
        if (child->parent_ == this) child->removeFromParent();
}

// Ends the tasks of the whole branch, but passes `gone` down only to children that nobody else
// holds. A child kept elsewhere stays unmarked, and so does all below it.
void Node::endTasks(bool gone) {
    gone_ = gone;
    stopActions();
    unscheduleAll();
    for (const Hold<Node>& child : children_) child->endTasks(gone && child->heldByParentOnly());
}

/// It was removed and put back before the end of the frame.
void Node::returned() {
    // `endTasks` marks a child only below a marked parent, so the walk may stop at the first
    // unmarked node.
    if (!gone_) return;
    gone_ = false;
    for (const Hold<Node>& child : children_) child->returned();
}

void Node::moveTo(Node* parent) {
    if (!parent || parent == parent_) return;
    // Read before the move, while the old parent still counts. Only the position is carried over;
    // scale and rotation then act within the new parent.
    const Vec2 place = parent_ ? parent_->toWorld(position_) : position_;
    parent->addChild(this);
    if (parent_) setPosition(parent_->toNode(place));
}

bool Node::within(const Node* branch) const {
    for (const Node* node = this; node; node = node->parent_)
        if (node == branch) return true;
    return false;
}

Node* Node::childByTag(int tag) const {
    for (const Hold<Node>& child : children())
        if (child->tag_ == tag) return child;
    return nullptr;
}

Node* Node::maybeChild(std::string_view name) const {
    for (const Hold<Node>& child : children())
        if (child->name_ == name) return child;
    return nullptr;
}

Node* Node::maybe(std::string_view name) const {
    // Level by level. The lists are searched before anything below them, so a direct child costs no more than `child`.
    static std::vector<const Node*> level;
    // The list keeps its memory between calls and is shared by them all, so nothing in the loop
    // may call `maybe` again.
    level.assign(1, this);
    for (size_t i = 0; i < level.size(); ++i) {
        if (Node* found = level[i]->maybeChild(name)) return found;
        for (const Hold<Node>& child : level[i]->children())
            if (!child->children().empty()) level.push_back(child);
    }
    return nullptr;
}

void Node::takeStandIn(std::string_view name, Node* node) const {
    std::string place = name_;
    for (const Node* above = parent_; above && place.find(".csb") == place.npos; above = above->parent_)
        if (!above->name_.empty()) place = above->name_ + "/" + place;
    logWarn("%s %s \"%.*s\"", place.c_str(), maybe(name) ? "has another kind of" : "lacks",
            static_cast<int>(name.size()), name.data());
    node->setName(std::string(name));
    node->setVisible(false);
    const_cast<Node*>(this)->addChild(node);
}

// --- entering and leaving the running scene ---

void Node::enter() {
    // Set before the children enter, as `eachChild` goes on only while it holds. Children get
    // `onEnter` before their parent, and if one of their hooks takes this node out, its own
    // `onEnter` is left out.
    running_ = true;
    Tasks::entered(this);
    eachChild(true, &Node::enter);
    if (running_) onEnter();
}

// The reverse of `enter`: the node stops its tasks and hears `onExit` first, its children
// afterwards.
void Node::exit() {
    running_ = false;
    if (tasks_) Tasks::halted(*tasks_);
    onExit();
    if (exitCall_) {
        // A copy, because the call may set another exit call and so destroy the one that runs.
        const std::function<void()> call = *exitCall_;
        call();
    }
    eachChild(false, &Node::exit);
}

/// For the children that are not in yet, or not out. Their hooks may change the list; whoever is done is passed over.
void Node::eachChild(bool in, void (Node::*step)()) {
    // Starts over after a change of the tree. If B in A, B, C removes A, the walk returns to 0,
    // passes over B, which is done, and goes on to C. It ends early when this node itself changes
    // sides.
    for (size_t i = 0; running_ == in && i < children_.size();) {
        const long before = treeChanges;
        if (children_[i]->running_ != in) (children_[i]->*step)();
        i = before == treeChanges ? i + 1 : 0;
    }
}

void Node::setExitCall(std::function<void()> call) {
    exitCall_ = call ? std::make_unique<std::function<void()>>(std::move(call)) : nullptr;
}

// --- place and look ---

void Node::setPosition(Vec2 at) {
    position_ = at;
    moved_ = true;
}

void Node::setScale(float scaleX, float scaleY) {
    scaleX_ = scaleX;
    scaleY_ = scaleY;
    moved_ = true;
}

void Node::setRotation(float degrees) {
    rotation_ = degrees;
    moved_ = true;
}

void Node::setAnchor(Vec2 anchor) {
    anchor_ = anchor;
    moved_ = true;
}

void Node::setSize(Size size) {
    size_ = size;
    moved_ = true;
}

void Node::setPlacedByCorner(bool on) {
    byCorner_ = on;
    moved_ = true;
}

void Node::setZ(int z) {
    if (z_ == z) return;
    z_ = z;
    // Only marked here; the list is sorted once before it is walked, however many children
    // changed.
    if (parent_) parent_->unsorted_ = true;
}

void Node::sortChildren() {
    if (!unsorted_) return;
    unsorted_ = false;
    std::stable_sort(children_.begin(), children_.end(),
                     [](const Hold<Node>& a, const Hold<Node>& b) { return a->z_ < b->z_; });
}

// With children at z -1, 0 and 5 the order is 5, 0, the node itself, -1. The call must not add or
// remove children, since the walk counts down by index.
void Node::eachFromTop(const std::function<void(Node*)>& call) {
    sortChildren();
    size_t i = children_.size();
    for (; i > 0 && children_[i - 1]->z_ >= 0; --i) children_[i - 1]->eachFromTop(call);
    call(this);
    for (; i > 0; --i) children_[i - 1]->eachFromTop(call);
}

void Node::setVisible(bool visible) {
    if (visible_ == visible) return;
    visible_ = visible;
    if (!visible) Touches::hidden(this);
}

bool Node::seen() const {
    for (const Node* node = this; node; node = node->parent_)
        if (!node->visible_) return false;
    return true;
}

void Node::setOpacity(int opacity) { opacity_ = std::clamp(opacity, 0, 255); }

// --- points ---

const Affine& Node::placing() const {
    // Builds the matrix only after a setter has marked it. The pivot is the anchor in units of the
    // size: 100 x 50 with anchor (0.5, 0.5) gives (50, 25), and that point lands on the position.
    if (!moved_) return placing_;
    moved_ = false;
    const Vec2 pivot{anchor_.x * size_.width, anchor_.y * size_.height};
    float sine = 0, cosine = 1;
    if (rotation_ != 0) {
        const float angle = rotation_ * std::numbers::pi_v<float> / 180;
        sine = std::sin(angle);
        cosine = std::cos(angle);
    }
    Affine& p = placing_;
    p.a = scaleX_ * cosine;
    // y goes up and degrees run clockwise, hence the minus: at 90 degrees the point (1, 0) goes to
    // (0, -1).
    p.b = -scaleX_ * sine;
    p.c = scaleY_ * sine;
    p.d = scaleY_ * cosine;
    p.tx = position_.x - p.a * pivot.x - p.c * pivot.y;
    p.ty = position_.y - p.b * pivot.x - p.d * pivot.y;
    // Adding the pivot back puts the unscaled corner on the position. With pivot (50, 25),
    // position (200, 100) and scale 2, tx is 200 - 100 + 50 = 150, and the middle stays at x =
    // 250.
    if (byCorner_) {
        p.tx += pivot.x;
        p.ty += pivot.y;
    }
    return p;
}

Affine Node::worldPlacing() const {
    Affine placing = this->placing();
    // The parent's matrix stands on the left, so it is applied after the child's.
    for (const Node* node = parent_; node; node = node->parent_) placing = node->placing() * placing;
    return placing;
}

Vec2 Node::toNode(Vec2 inWorld) const {
    const Affine world = worldPlacing();
    // With a scale of 0 somewhere above there is no way back, and the origin is returned.
    return world.invertible() ? world.inverse().apply(inWorld) : Vec2{};
}

Rect Node::bounds() const { return placing().bounds({{}, size_}); }

Rect Node::worldBounds() const { return worldPlacing().bounds({{}, size_}); }

bool Node::hit(Vec2 inWorld) const {
    const Affine world = worldPlacing();
    return world.invertible() && Rect{{}, size_}.contains(world.inverse().apply(inWorld));
}

// --- listening ---

void Node::observe(const std::string& notice, std::function<void(const std::string&)> call) {
    Notices::observe(this, notice, std::move(call));
}

void Node::ignore(const std::string& notice) { Notices::ignore(this, notice); }

std::function<void()> Node::whileHere(std::function<void()> call) {
    if (!call) return {};
    // Holds the node only weakly, so a kept call does not keep it alive; `here` does so just while
    // the call runs.
    return [self = Weak<Node>(this), call = std::move(call)] {
        if (const Hold<Node> here = self.get()) call();
    };
}

void Node::listenTouches(TouchListener listener) { listener_ = std::make_shared<TouchListener>(std::move(listener)); }

void Node::ignoreTouches() { listener_.reset(); }

}  // namespace eng
