#pragma once
// The newcomer's guide in the dress room: first the way to the garden; later, with the first garment, how to put it on,
// a few words about shop, tasks and book, and a present. The room keeps one while the guide runs.
class DressBar;
class DressForm;
class DressListItem;
class GuideDialogForm;

class DressGuide {
  public:
    DressGuide(DressForm* room, DressBar* bar);
    void dressed();  ///< the first garment was put on

  private:
    void beginDressing();
    DressListItem* firstDress() const;
    void gotoLandGuidePosShow();
    void showShopInfoGuide();
    void showRenWuInfoGuide(GuideDialogForm* bubble);
    void showCollecInfoGuide(GuideDialogForm* bubble);
    void showPresent();
    void completeGuideCall();

    DressForm* room_;
    DressBar* bar_;
};
