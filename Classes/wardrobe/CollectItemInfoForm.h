#pragma once
// Tells about one thing of the collection: a flower, a suit or a scene. The collection book opens it, and the dress
// room for the suit of a garment. From a suit the player may go to the seed that gives it.
#include "ui/SlidingForm.h"
#include "wardrobe/CollectPicture.h"

// What the book hears.
inline constexpr char Notice_HideCollectItemInfo[] = "Notice_HideCollectItemInfo";  // it has been read
inline constexpr char Notice_CollectItemBuy[] = "Notice_CollectItemBuy";            // the player leaves for the shop

class CollectItemInfoForm : public SlidingForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::CollectItemInfoForm;
    static constexpr Place PLACE{Place::lower};
    CollectItemInfoForm(EUICollectType kind, int id) : SlidingForm(ID), kind_(kind), id_(id) {}
    bool init() override;

  protected:
    void dismiss() override;

  private:
    void showPlantInfo();
    void showDressInfo();
    void showSelInfo();
    void toShowShop(int seed);

    EUICollectType kind_;
    int id_;
};
