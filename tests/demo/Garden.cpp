// The game for play scripts of the garden while its neighbours are not built: a bare dress room and a bare HUD, with
// the buttons that lead into the garden and to its seeds. Whatever the game has by itself is left alone.
#include "GameApp.h"
#include "SceneManager.h"
#include "desktop/Game.h"
#include "garden/LandControlForm.h"
#include "ui/Hud.h"
#include "ui/UIFactory.h"

using namespace eng;
using W = WINDOW_ID;

namespace {

void addButton(Node* parent, const char* name, const char* picture, Vec2 at, std::function<void()> call) {
    Button* button = Button::create(picture);
    button->setName(name);
    button->setPosition(at);
    button->onClick([call = std::move(call)](Widget*) { call(); });
    parent->addChild(button);
}

class BareDressRoom : public MainForm {
  public:
    static constexpr W ID = W::DressForm;
    BareDressRoom() : MainForm(ID) {}
    bool init() override {
        if (!Form::init()) return false;
        for (const char* name : {"secondBaseNode", "thirdBaseNode"}) {
            Node* layer = Node::create();
            layer->setName(name);
            addChild(layer);
        }
        initLayers();
        addButton(this, "Btn_land", "res/pic/ui/icon_garden.png", {560, 800},
                  [] { SceneManager::get().switchTo(EGameFormId::garden); });
        return true;
    }
    void showSign() override {}
    void onPetChangeCall() override {}
};

class BareHud : public Hud {
  public:
    static constexpr W ID = W::ControlMenuForm;
    BareHud() : Hud(ID) {}
    bool init() override {
        if (!Form::init()) return false;
        addButton(this, "Btn_plant", "res/pic/ui/icon_seed.png", {320, 70}, [this] {
            hideCBNode();
            if (auto* garden = UIManager::find<LandControlForm>()) garden->showPlantList();
        });
        addButton(this, "Btn_dress", "res/pic/ui/icon_dress.png", {560, 800},
                  [] { SceneManager::get().switchTo(EGameFormId::dressRoom); });
        return true;
    }
    void hideCBNode() override { child("Btn_plant")->setVisible(false); }
    void showCBNode() override { child("Btn_plant")->setVisible(true); }
    void showShowSeedGuide() override { SceneManager::get().showGuideHitAnim(child("Btn_plant")->position()); }
    void showGoToLandGuide() override {}
    void onGuidCompleteCall() override {}
    void showBoxSelectBtn() override {}
    void showAddJbForm(int, Vec2) override {}
    void showAddZuanShiForm(int, Vec2) override {}
    void refreshDotVisible() override {}
    void refreshOnLineDot() override {}
    void refreshLuckyDot() override {}
    void refreshSurpiseDot() override {}
    void refreshBtnShowOnLvUp() override {}
    void hideAllScrol() override {}
    void setHuoDongShow(bool) override {}
};

template <class Window>
void standInFor() {
    const UIFactory::Opener own = UIFactory::standIn(
        Window::ID, [](std::initializer_list<int>) -> Form* { return UIFactory::show<Window>(); });
    if (own) UIFactory::standIn(Window::ID, own);
}

}  // namespace

int main(int count, char** words) {
    return runDesktop(count, words, [] {
        standInFor<BareDressRoom>();
        standInFor<BareHud>();
        startVellumtide(nullptr);
    });
}
