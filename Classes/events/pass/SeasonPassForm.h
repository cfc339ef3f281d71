#pragma once
// A season pass: exp climbs its levels, and each level pays a free reward and one for who bought the pass. Each pass is
// a record of values; the three that there were stand in SeasonPasses.h.
#include <vector>

#include "data/EventTables.h"
#include "ui/PopupForm.h"

namespace eng {
class ScrollView;
}

struct SeasonPass {
    enum Track : bool { free, paid };

    const char *layout, *levelLayout;
    const PassDataList& (*table)();
    WINDOW_ID gemsShort = WINDOW_ID::ZshBuZuVideoForm;  ///< opens when there are too few gems for it
    bool current = false;  ///< of this season: the strip follows the level, and the window goes with it (`isPassOpen`)
    bool reported = true;  ///< to Umeng and Firebase, what is taken and watched

    // --- what the player has of it ---
    int (*level)() = nullptr;
    int (*exp)() = nullptr;
    void (*setExp)(int exp) = nullptr;
    bool (*bought)() = nullptr;
    void (*buy)() = nullptr;
    bool (*taken)(Track track, int level) = nullptr;
    void (*take)(Track track, int level) = nullptr;  ///< saves at once
};

/// A level's column in the strip, with its two rewards.
class PassLevel : public eng::Node {
  public:
    static PassLevel* create(const SeasonPass& pass, const PassLevelData& row) {
        return eng::make<PassLevel>(pass, row);
    }
    using Node::init;
    bool init(const SeasonPass& pass, const PassLevelData& row);
    void refreshItemShow();

  private:
    void take(SeasonPass::Track track);
    const std::optional<RewardDataList>& rewards(SeasonPass::Track track) const;

    const SeasonPass* pass_ = nullptr;
    const PassLevelData* row_ = nullptr;
    eng::Node* layout_ = nullptr;
};

class SeasonPassForm : public PopupForm {
  public:
    static constexpr Place PLACE{Place::lower, 100};
    SeasonPassForm(WINDOW_ID id, const SeasonPass& pass) : PopupForm(id), pass_(pass) {}
    bool init() override;
    void refreshData() override;

  private:
    int topLevel() const { return pass_.table().getLvCount(); }
    void buildStrip();
    void refreshUIShow();
    void showLevel(float seconds);
    void buyForGems();
    void watchForExp();

    const SeasonPass& pass_;
    eng::ScrollView* view_ = nullptr;
    std::vector<PassLevel*> levels_;
};
