/*
 * Builds the list of mini-games and turns a touch on an item into that game's start screen. One
 * row of the layout is the pattern; its clones are filled from `miniGameDatas`, and each item's
 * tag carries the game index to the preview. The stored `HAS_RUN_MINIGAME` is cleared when a visit
 * begins from outside and set when a game starts; leaving from here reads it to choose the result.
 */
#include "minigames/MiniGame.h"

#include "data/SaveKeys.h"
#include "minigames/MiniGTools.h"
#include "minigames/MiniGamePreview.h"
#include "minigames/MiniLoadingLayer.h"
#include "scene/Director.h"
#include "store/Store.h"
#include "ui/ScrollView.h"

using namespace eng;

Scene* MiniGame::loadMiniGame(bool fromOutside) {
    if (fromOutside) {
        Store::setBool(HAS_RUN_MINIGAME, false);
        Store::flush();
    }
    return MiniLoadingLayer::createScene();
}

bool MiniGame::init() {
    if (!Layer::init()) return false;
    load("Mini_UI_List.json");
    fill("Image_Bg");
    node("Image_CoinBg")->setVisible(false);
    toTheRight(node("Button_Close"), 10);
    onClick(node<Widget>("Button_Close"), [this] { onBack(); });
    node("Img_Title")->setX(width() / 2);

    auto* list = node<ListView>("ListView_Items");
    list->setSize({width(), height() - node("Panel_Top")->size().height});
    // Held, because the row has to outlive its removal from the layout while it is cloned.
    const Hold<Widget> pattern = node<Widget>("Panel_Row");
    pattern->removeFromParent();
    for (int row = 0; row < 3; ++row) {
        Widget* copy = pattern->clone();
        fillRow(copy, row);
        list->addRow(copy);
    }
    MiniGTools::getInstance().showNormalPopAd();
    return true;
}

void MiniGame::fillRow(Widget* row, int number) {
    constexpr int columns = 3;
    constexpr float places[columns] = {0.2f, 0.5f, 0.8f};
    for (int column = 0; column < columns; ++column) {
        auto* item = row->find<ImageView>("Item_" + std::to_string(column + 1));
        // Row 0 holds games 0 to 2. Row 1, column 2 gives 3 * 1 + 2 = 5, which is past a list of
        // three, so that item is taken out.
        const size_t game = static_cast<size_t>(columns * number + column);
        if (game >= miniGameDatas.size()) {
            item->removeFromParent();
            continue;
        }
        item->setPicture(MiniGTools::path(miniGameDatas[game].listPicture));
        item->setX(width() * places[column]);
        item->setTag(static_cast<int>(game));
        item->setTouchEnabled(true);
        item->onTouch([this](Widget* sender, TouchPhase phase) { onListItemClick(sender, phase); });
    }
}

void MiniGame::onListItemClick(Widget* item, TouchPhase phase) {
    // Each phase but `began` sets the scale back, so a cancelled touch leaves no enlarged item.
    item->setScale(phase == TouchPhase::began ? 1.1f : 1);
    if (phase != TouchPhase::ended) return;
    MiniGTools::getInstance().playEffect(EFFECT_BUTTON);
    Director::replace(MiniGamePreview::createScene(item->tag()));
}

void MiniGame::onBack() {
    constexpr int played = 0, nonePlayed = 2;
    // A reached target is not reported from the list: it tells 0 or 2, never 1.
    MiniGTools::getInstance().returnGameMainScene(Store::getBool(HAS_RUN_MINIGAME) ? played : nonePlayed);
}
