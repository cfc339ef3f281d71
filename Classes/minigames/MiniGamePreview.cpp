/*
 * Shows the start screen for one row of `miniGameDatas` and builds that game's scene when the
 * button is clicked. Meanwhile the game's layout is loaded and given to the renderer ahead of its
 * use. Both ways out replace this scene instead of pushing another, so a single pop later uncovers
 * the main game.
 */
#include "minigames/MiniGamePreview.h"

#include "data/SaveKeys.h"
#include "draw/Renderer.h"
#include "minigames/MiniFindCatScene.h"
#include "minigames/MiniFishingScene.h"
#include "minigames/MiniGTools.h"
#include "minigames/MiniGame.h"
#include "minigames/MiniHitMouseScene.h"
#include "scene/Director.h"
#include "store/Store.h"
#include "ui/Layout.h"

using namespace eng;

bool MiniGamePreview::init() {
    if (!Layer::init()) return false;
    load("Mini_UI_Select.json");
    fill("Image_Bg");
    toTheRight(node("Button_Start"), 10);
    onClick(node<Widget>("Button_Start"), [this] { onStartGameClick(); });
    node("Image_Preview")->setPosition(width() / 2, (height() - node("Panel_Top")->size().height) / 2);
    // `at` throws for an index outside the list, so a wrong one does not get as far as the button.
    const MiniGameData& game = miniGameDatas.at(static_cast<size_t>(gameIndex));
    node<ImageView>("Image_Game")->setPicture(MiniGTools::path(game.previewPicture));
    node<ImageView>("Image_Name_Title")->setPicture(MiniGTools::wordPicture(game.namePicture));
    // Kept in a member, so the nodes live as long as this screen; they are not added to it.
    soon = Layout::load(MiniGTools::path(std::string("Mini_Game_") + game.name + ".json"));
    Renderer::get().drawAhead(soon);
    return true;
}

void MiniGamePreview::onStartGameClick() {
    Layer* game = nullptr;
    switch (gameIndex) {
        case 0: game = make<MiniHitMouseScene>(); break;
        case 1: game = make<MiniFindCatScene>(); break;
        case 2: game = make<MiniFishingScene>(); break;
        default: break;
    }
    // Leaves before the flag is set, so a visit without a game still counts as none played.
    if (!game) return;
    MiniGTools::getInstance().preloadAllEffect();
    Store::setBool(HAS_RUN_MINIGAME, true);
    Director::replace(sceneWith(game));
}

void MiniGamePreview::onBack() { Director::replace(MiniGame::createScene()); }
