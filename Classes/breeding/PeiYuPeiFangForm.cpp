/*
 * Lists the recipes with their parents hidden and uncovers one drawn name for a watched video.
 * known_ holds what has been uncovered and is lost with the form; askForHint() plays the video,
 * then tellName() sets a flag and refreshShow() redraws.
 */
#include "breeding/PeiYuPeiFangForm.h"

#include <algorithm>
#include <string>
#include <vector>

#include "breeding/Recipes.h"
#include "data/GardenTables.h"
#include "data/Moment.h"
#include "data/VideoId.h"
#include "player/Player.h"
#include "ui/Tell.h"
#include "ui/UIFactory.h"
#include "ui/Video.h"

bool PeiYuPeiFangForm::init() {
    if (!Form::init() || !load("huodong/peiyu/PeiYuPeiFang.csb")) return false;
    onClick("Btn_TipVideo", [this] { askForHint(); });
    onClick("Btn_close", [this] { dismiss(); });
    refreshShow();
    report(moment::recipes);
    open();
    return true;
}

void PeiYuPeiFangForm::refreshShow() {
    for (std::size_t i = 0; i < known_.size(); ++i) {
        // Two flags belong to a recipe: i = 3 is recipes[1].parents[1], seed 1026, in row
        // Node_peifang_2 at place 2.
        const SeedData* seed = Player::get().getSeedDataList().getSeedDataByID(recipes[i / 2].parents[i % 2]);
        eng::Node* row = node("Node_peifang_" + std::to_string(i / 2 + 1));
        const std::string place = std::to_string(i % 2 + 1);
        text("Text_seedName" + place, row)->setText(known_[i] ? seed->getSeedName() : "? ? ?");
        if (known_[i]) image("Image_seed" + place, row)->setPicture(seed->iconRes);
    }
    node("Btn_TipVideo")->setVisible(std::ranges::count(known_, false) > 0);
}

void PeiYuPeiFangForm::askForHint() {
    report(moment::recipeVideo);
    // Captures nothing and looks the form up again, since the one that asked may be gone when the
    // video ends.
    const auto tell = [] {
        auto* book = UIManager::find<PeiYuPeiFangForm>();
        if (!book) book = UIFactory::open<PeiYuPeiFangForm>();  // it was closed meanwhile
        if (book) book->tellName();
        report(moment::recipeWatched);
    };
    const int hidden = static_cast<int>(std::ranges::count(known_, false));
    Video::play({video::recipe, hidden}, this, [tell] { Tell::inARoom(tell); });
}

void PeiYuPeiFangForm::tellName() {
    std::vector<int> hidden;
    for (std::size_t i = 0; i < known_.size(); ++i)
        if (!known_[i]) hidden.push_back(static_cast<int>(i));
    // drawId() picks among the indices still hidden; with none left, the flags stay as they are.
    if (!hidden.empty()) known_[static_cast<std::size_t>(drawId(hidden))] = true;
    refreshShow();
}
