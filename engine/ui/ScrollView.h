#pragma once
// A window onto a larger inner container. Children go into the inner container, lookups and "remove all children" mean
// it. With its own touch off it neither scrolls nor blocks what lies below, its children still take touches, and
// actions may move the inner container freely.
#include "ui/Widgets.h"

namespace eng {

class ScrollView : public Panel {
  public:
    enum class Direction { vertical, horizontal, both };
    static ScrollView* create(Size size = {}, Direction direction = Direction::vertical);
    bool init() override;

    Node* inner() const { return inner_; }
    /// Never smaller than the view. Keeps the horizontal position and what is seen at the top.
    void setInnerSize(Size size);
    Size innerSize() const { return inner_->size(); }
    void setDirection(Direction direction) { direction_ = direction; }
    bool isHorizontal() const { return direction_ == Direction::horizontal; }
    void setBounce(bool on) { bounce_ = on; }
    void setScrollBar(bool on) { bar_ = on; }
    void toTop();  ///< a horizontal one: to its left
    void glideToTop(float seconds);
    /// The mouse's wheel turned here: the list below it rolls on. Away from the player is up, and 1 a notch.
    static void wheel(Vec2 inWorld, float notches);
    void toPercent(float percent);  ///< 0 top or left, 100 bottom or right

    using Node::addChild;
    void addChild(Node* child, int z, int tag) override;
    void removeAllChildren() override { inner_->removeAllChildren(); }
    const std::vector<Hold<Node>>& children() const override;
    void setSize(Size size) override;
    void visit(Renderer& renderer) override;

    bool onDrag(TouchPhase phase, const Touch& touch) override;
    /// While it glides fast a finger only stops it, and nothing in it is pressed by mistake.
    bool clipsTouch(Vec2 inWorld) const override;

  protected:
    ~ScrollView() override;
    Widget* makeSame() const override;
    void copyScroll(const ScrollView& from);

  private:
    class Motion;
    void resize(Size view, Size inner);
    void glide(bool start);
    bool scrollsX() const { return direction_ != Direction::vertical && innerSize().width > size().width; }
    bool scrollsY() const { return direction_ != Direction::horizontal && innerSize().height > size().height; }
    Vec2 low() const;  ///< the inner container lies between this and (0, 0)
    Vec2 top() const;

    Node* inner_ = nullptr;
    Hold<Motion> motion_;  // runs on the inner container while it is dragged or glides
    Direction direction_ = Direction::vertical;
    bool bounce_ = true, bar_ = false;
};

/// Lays out the rows that are appended as rows; cells added as children stay where the code puts them.
class ListView : public ScrollView {
  public:
    static ListView* create(Size size = {}, Direction direction = Direction::vertical);
    void addRow(Widget* row);
    void removeRow(int index);
    int rowCount() const { return static_cast<int>(rows_.size()); }
    Widget* row(int index) const { return rows_[index]; }
    void setGap(float gap);
    void setSize(Size size) override;
    void removeAllChildren() override;

  protected:
    Widget* makeSame() const override;

  private:
    void layOut();
    std::vector<Hold<Widget>> rows_;
    float gap_ = 0;
};

}  // namespace eng
