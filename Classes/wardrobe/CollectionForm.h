#pragma once
// The collection book: every flower, suit and scene of the game, four on a page, with what the player has of them. It
// makes room for the window that tells about one (`CollectItemInfoForm`), and goes for good when the player leaves for
// the shop there. The HUD opens it.
#include <array>
#include <memory>
#include <vector>

#include "ui/PageStrip.h"
#include "ui/SlidingForm.h"
#include "wardrobe/CollectionItem.h"

class CollectionForm : public SlidingForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::CollectionForm;
    static constexpr Place PLACE{Place::lower};
    explicit CollectionForm(EUICollectType first) : SlidingForm(ID), kind_(first) {}
    bool init() override;
    bool onKeyBackPressedCall() override;
    void refreshData() override;

    void showCollectionForm(float delay);
    void hideCollectionForm();  ///< it waits outside

  protected:
    ~CollectionForm() override;
    void dismiss() override;

  private:
    struct Kind {
        std::unique_ptr<PageStrip> pages;
        std::vector<int> ids;                // read when the kind is first shown
        std::vector<CollectionItem*> cells;  // made when their page comes near; null before
    };
    Kind& current() { return kinds_[static_cast<std::size_t>(kind_) - 1]; }
    void refreshContentShow();
    void fill();
    void addCells(int page);
    void onPage(int page);

    EUICollectType kind_;
    std::array<Kind, 3> kinds_;
    bool shown_ = false;
};
