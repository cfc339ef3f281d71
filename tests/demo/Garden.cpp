// The game for play scripts of the garden while the dress room is not built: a bare one, with the way into the garden.
// Whatever the game has by itself is left alone.
#include "GameApp.h"
#include "SceneManager.h"
#include "desktop/Game.h"
#include "ui/MainForm.h"
#include "ui/UIFactory.h"

using namespace eng;
using W = WINDOW_ID;

namespace {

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
        addChild(UIFactory::show(W::ControlMenuForm, {0}), -1);
        return true;
    }
    void showSign() override {}
    void onPetChangeCall() override {}
};

template <class Window>
void standInFor() {
    const UIFactory::Opener own =
        UIFactory::standIn(Window::ID, [](std::initializer_list<int>) -> Form* { return UIFactory::show<Window>(); });
    if (own) UIFactory::standIn(Window::ID, own);
}

}  // namespace

int main(int count, char** words) {
    return runDesktop(count, words, [] {
        standInFor<BareDressRoom>();
        startVellumtide(nullptr);
    });
}
