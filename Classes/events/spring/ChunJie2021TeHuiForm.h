#pragma once
// The Spring Festival's two offers (tehui), each a suit with coins that also completes the jigsaw. They are sold for
// money, and for gems where nothing can be paid. The start-up offers and the jigsaw open it; the argument is the offer.
#include "shop/PackForm.h"
#include "ui/TabPages.h"

class ChunJie2021TeHuiForm : public PackForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::ChunJie2021TeHuiForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit ChunJie2021TeHuiForm(int offer = 1);
    static bool sold();
    bool init() override;
    void turnTo(int offer) override { tabs_.turnTo(offer); }

  protected:
    /// With both of them the player has no more to do here.
    void bought(int purchaseItemId) override;

  private:
    template <int offer>
    class Offer;
    void buyForGems(int offer);

    const int first_;
    TabPages tabs_{this};
};
