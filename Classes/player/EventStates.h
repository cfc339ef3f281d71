#pragma once
// What the player reached in each event of 2021, an event season a class. `EventCenterMgr` is all of them together, and
// the way to their calls. Every setter saves at once; flags are 0 or 1. What belongs to a day returns with the next
// one: at each start and each midnight `EventCenterMgr` makes the calls named "NewDayCall", which do nothing while
// their day is not over.
#include <vector>

#include "player/SavedRecord.h"
#include "player/SavedValue.h"

class Player;
struct DiceTileData;

/// A dice board: where the model stands, from 1 to 32, and which tiles have paid.
struct DiceBoard : SavedRecord {
    using Tile = const DiceTileData* (*)(int number);
    DiceBoard(const char* key, Tile tile, bool withCards = false)
        : SavedRecord(key), tile(tile), cards(this, withCards) {}
    bool pays(int number) const;  ///< something lies there, which the player hasn't found
    bool allFound() const;

    const Tile tile;  ///< what the table has for each, from 1
    Number step{this, 1, always, 1, 32}, rulesShown{this};
    Numbers cards;  ///< none or one number: the throws of one's choice that the player has
    Numbers rewards{this, 32};
};

/// May Day (wuyi): the dice board, and the dice (touzi) that all three boards share.
class WuYi2021State {
  public:
    int getEventTouZiNum() const { return dice_; }
    void setEventTouZiNum(int dice) { dice_.set(dice); }

    DiceBoard& getWuYi2021Board() { return board_; }
    int getWuYi2021XHXLStepNum() const { return board_.step; }
    void setWuYi2021XHXLStepNum(int step) { board_.step.set(step); }
    int getWuYi2021XHXLHaveShowInfo() const { return board_.rulesShown; }
    void setWuYi2021XHXLHaveShowInfo(int shown) { board_.rulesShown.set(shown); }
    std::vector<int> getWuYi2021XHXLRewardStateArr() const { return board_.rewards.all(); }
    void setWuYi2021XHXLRewardStateArr(const std::vector<int>& states) { board_.rewards.set(states); }
    void setWuYi2021XHXLRewardStateByTag(int step, int state) { board_.rewards.set(step - 1, state); }

  protected:
    WuYi2021State();

  private:
    void resetWuYi2021XHXLDate();

    SavedValue<int> dice_{DataSave_EventTouZiNum};
    DiceBoard board_;
};

/// Dragon Boat festival (duanwu): the game of pairs (XXL), and the wheel with its seed shop.
class DW2021State {
  public:
    // --- pairs ---
    void onDW2021XXLNewDayCall() { pairs_.renewDay(); }
    SavedRecord::Number& getDW2021XXLFirstOpenTag() { return pairs_.opened; }
    int getDW2021XXLLastCount() const { return pairs_.flips; }  ///< flips left
    void setDW2021XXLLastCount(int flips) { pairs_.flips.set(flips); }
    int getDW2021XXLDayTimes() const { return pairs_.toEarn; }  ///< flips still to earn today
    void setDW2021XXLDayTimes(int flips) { pairs_.toEarn.set(flips); }
    int getDW2021XXLDayPlantNum() const { return pairs_.planted; }  ///< harvests towards the next flip
    void setDW2021XXLDayPlantNum(int harvests) { pairs_.planted.set(harvests); }
    std::vector<int> getDW2021XXLItemStateArr() const { return pairs_.cards.all(); }  ///< 20 cards
    void setDW2021XXLItemStateArr(const std::vector<int>& states) { pairs_.cards.set(states); }
    enum PairCard : int { covered, waiting /* for its twin */, matched };
    bool areAllPairsFound() const;
    std::vector<int> getDW2021XXLLastOpenDay() const { return pairs_.day.all(); }
    void setDW2021XXLLLastOpenDay(const std::vector<int>& day) { pairs_.day.set(day); }

    // --- wheel and seed shop ---
    void onDW2021EventNewDayCall() { wheel_.renewDay(); }
    SavedRecord::Number& getDW2021InfoShowTag() { return wheel_.rulesShown; }
    int getDW2021RuoZhuVideoNum() const { return wheel_.videos; }  ///< videos for seeds, today
    void setDW2021RuoZhuVideoNum(int videos) { wheel_.videos.set(videos); }
    int getDW2021EventLunPanPlayNum() const { return wheel_.spins; }  ///< since the last ticket
    void setDW2021EventLunPanPlayNum(int spins) { wheel_.spins.set(spins); }
    int getDW2021EventRuoYeNum() const { return wheel_.leaves; }  ///< they pay for spins
    void setDW2021EventRuoYeNum(int leaves) { wheel_.leaves.set(leaves); }
    int getDW2021TicketNum() const { return tickets_; }  ///< the wheel brings them; they buy garments
    void setDW2021TicketNum(int tickets) { tickets_.set(tickets); }
    std::vector<int> getDW2021EventLastOpenDay() const { return wheel_.day.all(); }
    void setDW2021EventLastOpenDay(const std::vector<int>& day) { wheel_.day.set(day); }

  protected:
    DW2021State() = default;

  private:
    struct Pairs : SavedRecord {
        Pairs() : SavedRecord(DataSave_DW2021XXLDate) {}
        Number opened{this}, flips{this}, toEarn{this, 3, today}, planted{this, 0, today};
        Numbers cards{this, 20};
        Day day{this};
    } pairs_;
    struct Wheel : SavedRecord {
        Wheel() : SavedRecord(DataSave_DW2021EventDate) {}
        Number rulesShown{this}, videos{this, 0, today}, spins{this}, leaves{this};
        Day day{this};
    } wheel_;
    SavedValue<int> tickets_{DataSave_WuYiTicketNum};
};

/// Summer festival (xiariji): the wish flower (xuyuan), the snack street's dice board (xiaochi), the mini-games.
class XRJ2021State {
  public:
    static constexpr int playsADay = 3;  ///< of each mini-game

    // --- wish flower ---
    int getXRJ2021XuYuanPaperNum() const { return wishes_.papers; }
    void setXRJ2021XuYuanPaperNum(int papers) { wishes_.papers.set(papers); }
    int getXRJ2021XuYuanPaperUseNum() const { return wishes_.used; }
    void setXRJ2021XuYuanPaperUseNum(int papers) { wishes_.used.set(papers); }
    SavedRecord::Number& getXRJ2021XuYuanHaveShowInfo() { return wishes_.rulesShown; }

    // --- snack street ---
    DiceBoard& getXRJ2021Board() { return snacks_; }
    int getXRJ2021XiaoChiRoleStep() const { return snacks_.step; }
    void setXRJ2021XiaoChiRoleStep(int step) { snacks_.step.set(step); }
    int getXRJ2021XiaoChiHaveShowInfo() const { return snacks_.rulesShown; }
    void setXRJ2021XiaoChiHaveShowInfo(int shown) { snacks_.rulesShown.set(shown); }
    std::vector<int> getXRJ2021XiaoChiRewardStateArr() const { return snacks_.rewards.all(); }
    void setXRJ2021XiaoChiRewardStateArr(const std::vector<int>& states) { snacks_.rewards.set(states); }
    void setXRJ2021XiaoChiRewardStateByTag(int step, int state) { snacks_.rewards.set(step - 1, state); }

    // --- mini-games: points, and the plays of each that are left today ---
    void onXRJ2021MiniGameNewDayCall() { games_.renewDay(); }
    int getXRJ2021MiniGameJiFenNum() const { return games_.points; }
    void setXRJ2021MiniGameJiFenNum(int points) { games_.points.set(points); }
    int getXRJ2021MiniGameYuWangNum() const { return games_.net; }
    void setXRJ2021MiniGameYuWangNum(int plays) { games_.net.set(plays); }
    int getXRJ2021MiniGameShootNum() const { return games_.shooting; }
    void setXRJ2021MiniGameShootNum(int plays) { games_.shooting.set(plays); }
    int getXRJ2021MiniGamePokerNum() const { return games_.cards; }
    void setXRJ2021MiniGamePokerNum(int plays) { games_.cards.set(plays); }
    std::vector<int> getXRJ2021MiniGameShopItemStateArr() const { return games_.goods.all(); }  ///< 11, 1 bought
    void setXRJ2021MiniGameShopItemStateArr(const std::vector<int>& states) { games_.goods.set(states); }
    std::vector<int> getXRJ2021MiniGameLastOpenDay() const { return games_.day.all(); }
    void setXRJ2021MiniGameLastOpenDay(const std::vector<int>& day) { games_.day.set(day); }

  protected:
    XRJ2021State();

  private:
    struct Wishes : SavedRecord {
        Wishes() : SavedRecord(DataSave_XRJ2021XuYuanEventDate) {}
        Number papers{this}, used{this}, rulesShown{this};
    } wishes_;
    DiceBoard snacks_;
    struct Games : SavedRecord {
        Games() : SavedRecord(DataSave_XRJ2021MiniGameDate) {}
        Number points{this}, net{this, playsADay, today}, shooting{this, playsADay, today},
            cards{this, playsADay, today};
        Numbers goods{this, 11};
        Day day{this};
    } games_;
};

/// National Day (shiyi): guarding the garden (shouwei) with courage (yongqi), and the sweet dice board (tianmi).
class ShiYi2021State {
  public:
    // --- guarding ---
    void onShiYi2021ShouWeiNewDayCall() { guard_.renewDay(); }
    SavedRecord::Number& getShiYi2021ShouWeiHaveShowInfo() { return guard_.rulesShown; }
    int getShiYi2021ShouWeiYongQiCount() const { return guard_.courage; }
    void setShiYi2021ShouWeiYongQiCount(int courage) { guard_.courage.set(courage); }
    int getShiYi2021ShouWeiPlantNum() const { return guard_.planted; }  ///< towards the next courage
    void setShiYi2021ShouWeiPlantNum(int harvests) { guard_.planted.set(harvests); }
    int getShiYi2021ShouWeiPlantYongQiTimes() const { return guard_.earned; }  ///< by harvests, today
    void setShiYi2021ShouWeiPlantYongQiTimes(int times) { guard_.earned.set(times); }
    int getShiYi2021ShouWeiJiFenCount() const { return guard_.points; }
    void setShiYi2021ShouWeiJiFenCount(int points) { guard_.points.set(points); }
    int getShiYi2021ShouWeiGetJiFenCount() const { return guard_.hits; }  ///< since the last offer to double
    void setShiYi2021ShouWeiGetJiFenCount(int hits) { guard_.hits.set(hits); }
    int getShiYi2021ShouWeiRewardStateByIndex(int place) const { return guard_.goods[place]; }  ///< 0 to 10
    void setShiYi2021ShouWeiRewardStateByIndex(int place, int state) { guard_.goods.set(place, state); }
    std::vector<int> getShiYi2021ShouWeiLastOpenDay() const { return guard_.day.all(); }
    void setShiYi2021ShouWeiLastOpenDay(const std::vector<int>& day) { guard_.day.set(day); }

    // --- sweet board ---
    DiceBoard& getShiYi2021Board() { return sweets_; }
    int getShiYi2021TianMiStepNum() const { return sweets_.step; }
    void setShiYi2021TianMiStepNum(int step) { sweets_.step.set(step); }
    int getShiYi2021TianMiHaveShowInfo() const { return sweets_.rulesShown; }
    void setShiYi2021TianMiHaveShowInfo(int shown) { sweets_.rulesShown.set(shown); }
    int getShiYi2021TianMiCardNum() const { return sweets_.cards[0]; }  ///< each a throw of one's choice
    void setShiYi2021TianMiCardNum(int cards) { sweets_.cards.set(0, cards); }
    int getShiYi2021TianMiRewardStateByIndex(int place) const { return sweets_.rewards[place]; }  ///< 0 to 31
    void setShiYi2021TianMiRewardStateByIndex(int place, int state) { sweets_.rewards.set(place, state); }
    std::vector<int> getShiYi2021TianMiRewardStateArr() const { return sweets_.rewards.all(); }
    void setShiYi2021TianMiRewardStateArr(const std::vector<int>& states) { sweets_.rewards.set(states); }

  protected:
    ShiYi2021State();

  private:
    struct Guard : SavedRecord {
        Guard() : SavedRecord(DataSave_ShiYi2021ShouWeiData) {}
        Number rulesShown{this}, courage{this}, planted{this, 0, today}, earned{this, 0, today}, points{this},
            hits{this};
        Numbers goods{this, 11};
        Day day{this};
    } guard_;
    DiceBoard sweets_;
};

/// Halloween (wansheng): seven days of six tasks, the witch suit for planting, the candy shop, pumpkins (nangua) and
/// the demon pet (emo).
class WS2021State {
  public:
    void onWS2021NewDayCall();
    int getWS2021SignPlantCount() const { return state_.planted; }  ///< for the witch suit, 0 to 20
    void setWS2021SignPlantCount(int plantings) { state_.planted.set(plantings); }
    int getWS2021SignRewardState() const { return state_.suit; }
    void setWS2021SignRewardState(int state) { state_.suit.set(state); }
    int getWS2021RenWuShowDay() const { return state_.taskDay; }  ///< 1 to 7
    void setWS2021RenWuShowDay(int day) { state_.taskDay.set(day); }
    std::vector<int> getWS2021RenWuRewardState() const { return state_.dayRewards.all(); }  ///< 0 open, 1 done, 2 taken
    void setWS2021RenWuRewardState(const std::vector<int>& states) { state_.dayRewards.set(states); }
    std::vector<int> getWS2021DayRenWuCompCount() const { return state_.counts.all(); }  ///< six tasks, today
    void setWS2021DayRenWuCompCount(const std::vector<int>& counts) { state_.counts.set(counts); }
    int getWS2021DuiHuanRewardState(int place) const { return state_.goods[place]; }  ///< 0 to 7
    void setWS2021DuiHuanRewardState(int place, int state) { state_.goods.set(place, state); }
    int getWS2021NanGuaGuoShiCount() const { return state_.pumpkins; }
    /// The same number as the harvests held of the pumpkin seed; the profile passes true when it sets that.
    void setWS2021NanGuaGuoShiCount(int pumpkins, bool fromSeed = false);
    int getWS2021EMoGetState() const { return state_.demon; }
    void setWS2021EMoGetState(int owned) { state_.demon.set(owned); }
    int getWS2021EMoFreeNiuDanState() const { return state_.freeDraw; }  ///< 1 waits, 2 used
    void setWS2021EMoFreeNiuDanState(int state) { state_.freeDraw.set(state); }
    int getWS2021CandyCount() const { return state_.candy; }
    void setWS2021CandyCount(int candy) { state_.candy.set(candy); }

  protected:
    explicit WS2021State(Player& player);

  private:
    Player& player_;
    struct State : SavedRecord {
        State() : SavedRecord(DataSave_WS2021Date) {}
        Number planted{this}, suit{this}, taskDay{this, 1, always, 1, 7};
        Day day{this};
        Numbers dayRewards{this, 7}, counts{this, 6, today}, goods{this, 8};
        Number pumpkins{this}, demon{this}, freeDraw{this}, candy{this};
    } state_;
};
