#include "shop/ShopForm.h"

#include "data/Moment.h"
#include "draw/Renderer.h"
#include "platform/TovSDK.h"
#include "shop/Purchase.h"
#include "shop/ShopPages.h"
#include "shop/ShopSeedsPage.h"

using eng::Renderer;

bool ShopForm::init() {
    if (!Form::init() || !load("form/shop/shop.csb")) return false;
    TovSDK& sdk = TovSDK::get();
    sdk.queryGoogleShop();
    showTitle(3);
    onClick("Btn_close", [this] { dismiss(); });

    // In the order of EUIShopType.
    seeds_ = tabs_.add<ShopSeedsPage>("Btn_seed");
    auto* gems = tabs_.add<ShopGemsPage>("Btn_chongzhi");
    auto* packs = tabs_.add<ShopPacksPage>("Btn_libao");
    auto* coins = tabs_.add<ShopCoinsPage>("Btn_duihuan");
    if (!Purchase::possible()) {
        for (const char* tab : {"Btn_chongzhi", "Btn_libao"}) node(tab)->setVisible(false);
        node("Btn_seed")->setX(node("Btn_chongzhi")->x());
        node("Btn_duihuan")->setX(node("Btn_libao")->x());
        report(moment::shopWithoutPaying);
    }
    turnTo(static_cast<int>(firstPage_));
    if (firstSeed_) seeds_->select(firstSeed_);
    if (Edition::isChannel()) sdk.showBannerAD("main");
    open();

    // While the player looks at the first page, the others get ready one by one, so that none of them stutters.
    after(0.6f, [coins] { Renderer::get().drawAhead(coins->panel()); });
    after(0.8f, [gems] {
        gems->fill();
        Renderer::get().drawAhead(gems->panel());
    });
    after(1, [packs] {
        packs->fill();
        Renderer::get().drawAhead(packs->panel());
    });
    return true;
}

ShopForm::~ShopForm() { TovSDK::get().hideBannerAD(); }

/// Without a store there are still seeds, gems for a video beside them, and coins for gems.
void ShopForm::turnTo(int page) {
    const bool open = Purchase::possible() || page == static_cast<int>(EUIShopType::coins);
    tabs_.turnTo(open ? page : static_cast<int>(EUIShopType::seeds));
}

void ShopForm::onGameResumeCall() { seeds_->refreshOffers(); }
