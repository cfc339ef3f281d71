#pragma once
// Pages that lie side by side in a holder and are seen through a panel, one at a time. A finger draws them along; when
// it moved them by more than 100 the next page comes, or the one before.
//
//     pages_ = std::make_unique<PageStrip>(node<Panel>("Panel_01"), node("Node_content"), 510);
//     pages_->onTurn([this](int page) { … });
//     pages_->setCount(12);
//
// What can be tapped on a page takes its handler by `PageStrip::onTap`. Where all pages are one node with other data
// each time, it is `SwipedPages`.
#include <functional>

#include "base/Geometry.h"

namespace eng {
class Node;
class Widget;
enum class TouchPhase;
struct Touch;
}  // namespace eng

class PageStrip {
  public:
    PageStrip(eng::Widget* panel, eng::Node* holder, float width);
    PageStrip(const PageStrip&) = delete;
    PageStrip& operator=(const PageStrip&) = delete;

    void setCount(int pages) { count_ = pages > 1 ? pages : 1; }
    int count() const { return count_; }
    int page() const { return page_; }  ///< from 1
    void show(int page);                ///< at once
    void turnTo(int page);              ///< it slides there
    /// Another page is on the screen and rests.
    void onTurn(std::function<void(int page)> call) { turned_ = std::move(call); }

    /// With click sound and press scaling. A finger that moves on turns pages and taps nothing.
    static void onTap(eng::Widget* widget, std::function<void()> call);

  private:
    void drag(const eng::Touch& finger, eng::TouchPhase phase);
    eng::Vec2 placeOf(int page) const { return {static_cast<float>(1 - page) * width_, 0}; }

    eng::Node* holder_;
    float width_, dragStart_ = 0;
    int page_ = 1, count_ = 1;
    bool moving_ = false;  // a page slides to its place
    bool held_ = false;    // by the finger that is down; one that came while it slid moves nothing
    std::function<void(int)> turned_;
};
