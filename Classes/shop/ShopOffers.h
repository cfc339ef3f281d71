#pragma once
// The three offers below the shop's seeds, which renew by the clock: a seed at a discount every half hour, gems for a
// video every ten minutes, tools for a video every quarter. One that was taken comes back when its countdown ends,
// whether the shop is open then or not.
#include "ui/Video.h"
#include "ui/Widgets.h"

class ShopOffers : public eng::Node {
  public:
    static ShopOffers* create(eng::Node* page) { return eng::make<ShopOffers>(page); }
    using Node::init;
    bool init(eng::Node* page);
    void refresh();  ///< after the shop opened, and after the app was away

  private:
    enum Which { seed, gems, tools, count };
    struct Offer {
        int period;         // seconds
        const char* taken;  // its saved flag
        eng::ImageView* picture;
        eng::Node *open, *done;  // shown while it can be taken, and afterwards
        eng::Text* time;
        int round = 0;  // seen last
    };
    void add(Which which, int period, const char* taken, const char* node, void (ShopOffers::*take)());
    void countDown();
    void renew(Which which);
    void show(const Offer& offer);
    void showSeed();
    void drawSeed();
    void buySeed();
    static Video::Wish once(int placement, const Offer& offer);
    static std::function<void()> taking(const Offer& offer);
    void watchForGems();
    void watchForTools();

    eng::Node* page_ = nullptr;
    Offer offers_[count] = {};
};
