#pragma once
// A window onto a larger inner container. Children go into the inner container, lookups and "remove all children" mean
// it. With its own touch off it neither scrolls nor blocks what lies below, its children still take touches, and actions
// may move the inner container freely.
#include "ui/Widgets.h"

namespace eng {

class ScrollView : public Panel {
  public:
    enum class Direction { vertical, horizontal, both };
    static ScrollView* create(Size size = {}, Direction direction = Direction::vertical);
    bool init() override;

    Node* inner() const { return inner_; }
    void setInnerSize(Size size);  ///< never smaller than the view; keeps the position
    Size innerSize() const { return inner_->size(); }
    void setDirection(Direction direction) { direction_ = direction; }
    void setBounce(bool on) { bounce_ = on; }
    void setScrollBar(bool on) { bar_ = on; }
    void toTop();  ///< a horizontal one: to its left
    void glideToTop(float seconds);
    void toPercent(float percent);  ///< 0 top or left, 100 bottom or right
    /// While the player or the glide moves the content.
    void onScroll(std::function<void()> call) { scrollCall_ = std::move(call); }

    using Node::addChild;
    void addChild(Node* child, int z, int tag) override;
    void removeAllChildren() override;
    const std::vector<Hold<Node>>& children() const override { return inner_->children(); }
    void setSize(Size size) override;
    void visit(Renderer& renderer) override;

  protected:
    Widget* makeSame() const override;
    Node* inner_ = nullptr;
    Direction direction_ = Direction::vertical;
    bool bounce_ = true, bar_ = false;
    std::function<void()> scrollCall_;
};

/// Lays out the rows that are appended as rows; cells added as children stay where the code puts them.
class ListView : public ScrollView {
  public:
    static ListView* create(Size size = {}, Direction direction = Direction::vertical);
    void addRow(Widget* row);
    void removeRow(int index);
    void clearRows();
    int rowCount() const { return static_cast<int>(rows_.size()); }
    Widget* row(int index) const { return rows_[index]; }
    void setGap(float gap);

  protected:
    Widget* makeSame() const override;

  private:
    void layOut();
    std::vector<Hold<Widget>> rows_;
    float gap_ = 0;
};

}  // namespace eng
