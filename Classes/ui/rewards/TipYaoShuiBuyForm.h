#pragma once
// Sells potions (yaoshui), up to 99 at once. The garden's potion bar, which opens it, puts them into stock while the
// price is being paid.
#include "ui/PopupForm.h"

struct YaoShuiData;

struct YaoShuiBuyResultStruct {
    bool success;
    int quantity;
};

class TipYaoShuiBuyForm : public PopupForm {
  public:
    static constexpr WINDOW_ID ID = WINDOW_ID::TipYaoShuiBuyForm;
    static constexpr Place PLACE{Place::upper, 100};
    explicit TipYaoShuiBuyForm(int potion);
    bool init() override;
    /// Once, when the player has agreed.
    void setBtnClickLisner(std::function<void(YaoShuiBuyResultStruct)> call) { bought_ = std::move(call); }
    void showTip();

  private:
    void change(int by);
    void refreshBuyData();
    void buy();

    const YaoShuiData* potion_;
    int quantity_ = 1;
    std::function<void(YaoShuiBuyResultStruct)> bought_ = [](YaoShuiBuyResultStruct) {};
};
