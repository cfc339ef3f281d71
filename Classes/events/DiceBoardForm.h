#pragma once
// A dice board: a ring road of 32 tiles on eight pages. A die from the garden, or a video, moves the girl, and the
// tile where it stops pays, once in a player's life. The boards of the seasons differ in a record of values:
//
//     static const DiceBoardValues board = {.layout = "huodong/wuyi2021/wuyiXHXL.csb", …};
//     WuYi_XHXL_2021Form::WuYi_XHXL_2021Form() : DiceBoardForm(ID, board) {}
//
// What else a new one takes, EVENT.md says.
//
// The girl walks there in what she wears, and behind the road stands the suit whose garments lie along it. She hops on
// her place: each step pulls the road back by one tile. Where she stops, what she finds there and what the throw has
// cost are saved together before the die rolls (`Form::beginSuspense`).
#include <vector>

#include "data/Moment.h"
#include "data/VideoId.h"
#include "ui/PopupForm.h"

struct DiceBoard;
class TipRewardForm;
namespace eng {
class Skeleton;
}

struct DiceBoardValues {
    const char* layout;
    WINDOW_ID rules;        ///< opens by itself the first time
    DiceBoard& (*board)();  ///< its tiles, and what is saved
    int video;              ///< the placement of the free throw

    // --- the road ---
    float tileWidth;  ///< four are a page
    float firstPage;  ///< where the first page begins
    float modelY = 175;
    bool sound = false;  ///< it opens with one

    // --- what is counted, on some boards more than on others ---
    Moment roll{}, freeRoll{}, garment{};
    struct Counted {
        const char* firstRollKey;  ///< saved, so that the first throw is told once
        const Moment& firstRoll;
        Moment (*prize)(int kind);  ///< coins, gems, potions, seeds, tickets and garments, from 0
    };
    const Counted* counted = nullptr;
};

class DiceBoardForm : public PopupForm {
  public:
    static constexpr Place PLACE{Place::lower};
    static constexpr int freeSteps = 3;  ///< at most, for a video
    DiceBoardForm(WINDOW_ID id, const DiceBoardValues& values) : PopupForm(id, ad::eventCloses), values_(values) {}
    bool init() override;

  protected:
    /// A throw. Whoever takes something for it does so in the same commit. Without the window, or while the model
    /// walks, what it brings comes by itself.
    static void throwDie(const DiceBoardValues& values, DiceBoardForm* window, int points);
    /// Every tile has paid: says so. Then nothing is taken for a throw any more.
    bool tellIfAllFound() const;
    /// The buttons below the road. When nothing is left to find, that is said in place of the video's one.
    virtual void refreshButtons();

  private:
    void buildRoad();
    void refreshRewardItem();
    void showInfo(int tile);

    // --- the road: eight pages that follow the model round the ring ---
    float page() const { return 4 * values_.tileWidth; }
    void refreshRoadNodePos();
    void turnPage(int by, float seconds, float wait, std::function<void()> then);
    void moveRoad(float by, float seconds);

    // --- a throw ---
    void roll();
    void rollFree();
    static void reportRoll(const DiceBoardValues& values, bool free);
    /// Back to the first page, the die shows its points, and the model walks as far.
    void startPlayTouZi(int points);
    void touziPlayAnim(int points);
    void doRoleMove(int steps);
    void onRoleMoveEnd();
    static TipRewardForm* stopAt(const DiceBoardValues& values, int tile);
    static TipRewardForm* payTile(const DiceBoardValues& values, int tile);

    const DiceBoardValues& values_;
    std::vector<eng::Node*> roads_, cells_;
    eng::Node* role_ = nullptr;
    eng::Skeleton* die_ = nullptr;
    int step_ = 1, page_ = 1;
};
