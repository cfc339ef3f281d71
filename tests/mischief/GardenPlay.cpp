/*
 * Plays the garden at random from a seed and compares three things whenever it rests: the living
 * plot, a plant loaded afresh from what was saved, and the nodes that are visible. Play draws the
 * steps, sends them to the game as script lines and keeps them in its diary. The garden may be
 * closed by a step, so rest opens it again before it looks at the plots.
 */
#include "mischief/GardenPlay.h"

#include <cstdio>
#include <random>
#include <string>
#include <vector>

#include "data/ItemId.h"
#include "data/ProfileKeys.h"
#include "garden/LandControlForm.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "mischief/Visits.h"
#include "player/Player.h"
#include "ui/MainForm.h"
#include "ui/UIManager.h"

using std::string;
using std::to_string;

namespace {

using State = LandPlant::State;

struct Play {
    Game& game;
    std::mt19937 chance;
    string diary;

    // From 0 to count - 1, and count must be above 0. The remainder is taken directly from the
    // generator, whose numbers the standard fixes for each seed; it leaves those of the library's
    // distributions open.
    int below(int count) { return static_cast<int>(chance() % static_cast<unsigned>(count)); }
    template <class List>
    auto one(const List& list) {
        return list[static_cast<std::size_t>(below(static_cast<int>(std::size(list))))];
    }
    // Whatever is played must pass through here: the diary is printed after a fault, and a line
    // missing in it would make the play impossible to repeat.
    void say(const string& lines) {
        diary += lines + "\n";
        Visits::say(game, lines);
    }
    string plot() { return "LandItemNode_" + to_string(1 + below(8)); }

    void fillPockets() {
        string lines;
        // Each seed comes 0, 20 or 40 times, so about a third of them are lacking and the empty
        // pocket is played, too.
        for (int seed = 1001; seed <= 1050; ++seed)
            lines += "set " + savedKey(DataSave_HaveSeedNum_, seed) + " int " + to_string(below(3) * 20) + "\n";
        for (int potion = 1001; potion <= 1003; ++potion)
            lines += "set " + savedKey(DataSave_YaoShuiNum_, potion) + " int " + to_string(below(20)) + "\n";
        for (int number = 1001; number <= 1008; ++number)
            lines += "set " + savedKey(DataSave_LandUnlockPraNum_, number) + " int 0\n";
        say(lines + "set DataSave_PlayerJBNum int 90000\nset DataSave_PlayerZSHNum int 900");
    }

    // The finger passes over none to eight plots, perhaps the same one twice. One time in eight it
    // isn't lifted, so that the next steps meet a drag that still goes on.
    string drag(const string& cell) {
        string lines = "press " + cell + "#" + to_string(1 + below(5)) + "/Image_icon\nmove 212,140\n";
        for (int i = below(9); i > 0; --i) lines += "move " + plot() + "/landTouchRect\n";
        return below(8) ? lines + "release" : lines;
    }

    // Cases and repeated entries are weights. Of ten steps two drag a seed, one a potion, three
    // tap a sign on a plot, two a choice in a window, one opens the plants and one is taken from
    // others, where four of the nineteen entries wait 30 seconds. What is tapped needn't be there.
    string step() {
        static constexpr const char* signs[] = {"Btn_water", "Btn_jb", "Btn_over",      "Btn_pro",
                                                "Btn_water", "Btn_jb", "landTouchRect", "Btn_over"};
        static constexpr const char* choices[] = {"Btn_quick",   "Btn_video",    "btn_call_jb",  "btn_call_zsh",
                                                  "Btn_reward",  "Btn_water",    "Btn_close",    "btn_toHeCheng",
                                                  "Btn_later",   "Btn_continue", "Btn_sell",     "Btn_yes",
                                                  "btn_call_jb", "Btn_quick",    "btn_toHeCheng"};
        static constexpr const char* others[] = {"finger 1",
                                                 "finger 0",
                                                 "release",
                                                 "back",
                                                 "host playRewardAd never",
                                                 "host playRewardAd watched",
                                                 "host playRewardAd skipped",
                                                 "host-call finishWatchView 0 x",
                                                 "wait 30",
                                                 "wait 30",
                                                 "wait 30",
                                                 "wait 30",
                                                 "host-call finishWatchView 1 x",
                                                 "pause 0\nwait 0.1",
                                                 "pause 20\nwait 0.1",
                                                 "pause 4000\nwait 0.1",
                                                 "pause 100000\nwait 0.1",
                                                 "tap Btn_dress\nwait 5\ntap Btn_land\nwait 5",
                                                 "tap Btn_dress\nwait 0.3\ntap Btn_land\nwait 7"};
        switch (below(10)) {
            case 0: return "tap Btn_plant";
            case 1:
            case 2: return drag("LandSeedShowItem");
            case 3: return "tap Image_yaoji1\nwait 0.3\n" + drag("LandYaoShuiShowItem");
            case 4:
            case 5:
            case 6: return "tap " + plot() + "/" + one(signs);
            case 7:
            case 8: return string("tap ") + one(choices);
            default: return one(others);
        }
    }

    // Answers what is wrong with one plot, or nothing. The garden must be open, as the form is
    // used without a question. The second plant is loaded from the saved values, just as a new
    // start would find them, and must agree in state, stage, seed and troubles; its seconds may
    // differ by up to 3.
    string look(int number) {
        const auto* garden = UIManager::find<LandControlForm>();
        const LandItem* item = garden->field()->plot(number);
        const LandPlant& plant = item->plant();
        LandPlant saved(number);
        saved.load();
        const auto kind = [](const LandPlant& one) {
            return to_string(static_cast<int>(one.state())) + " stage " + to_string(one.stage()) + " seed " +
                   to_string(one.planted() ? one.record().PlantId : 0) + " weeds " +
                   to_string(one.has(LandTrouble::weeds)) + " pests " + to_string(one.has(LandTrouble::pests));
        };
        string fault;
        constexpr int fewTicks = 3;  // between two starts of the clock
        if (kind(plant) != kind(saved)) fault += " is " + kind(plant) + ", saved " + kind(saved);
        if (std::abs(plant.secondsLeft() - saved.secondsLeft()) > fewTicks)
            fault += " has " + to_string(plant.secondsLeft()) + " s left, saved " + to_string(saved.secondsLeft());
        const struct {
            const char* name;
            bool shown;
        } parts[] = {{"Btn_water", plant.state() == State::thirsty},
                     {"Btn_jb", plant.state() == State::paying},
                     {"Btn_over", plant.state() == State::grown},
                     {"Btn_pro", plant.state() == State::growing},
                     {"Node_plant", plant.planted()},
                     {"Node_cao", plant.has(LandTrouble::weeds)}};
        // Each sign must be visible exactly in its own state: a growing plot that shows Btn_over
        // is as wrong as a grown one that hides it.
        for (const auto& [name, shown] : parts)
            if (item->descendant(name)->visible() != shown)
                fault += string(shown ? " hides " : " shows ") + name + " in state " +
                         to_string(static_cast<int>(plant.state()));
        if ((item->descendant("Node_chong")->childCount() > 0) != plant.has(LandTrouble::pests))
            fault += " shows its pests wrongly";
        return fault;
    }

    bool comesToGarden() {
        // A window or a half-finished step may keep the button from being reached, so each of up
        // to ten tries empties both upper layers and walks in anew. If the garden is open already,
        // nothing is touched.
        for (int i = 0; i < 10 && !UIManager::find<LandControlForm>(); ++i) {
            if (MainForm* room = MainForm::current())
                for (eng::Node* layer : {room->getSecondBaseNode(), room->getThirdBaseNode()})
                    layer->removeAllChildren();
            Visits::walkIn(game);
            say("tap Btn_land\nwait 7");
        }
        if (UIManager::find<LandControlForm>()) return true;
        std::fprintf(stderr, "the garden can't be entered\n");
        return false;
    }

    int rest() {
        // Both fingers are lifted, since a drag may have left either of them down, and what is
        // still moving gets four seconds to end.
        say("finger 1\nrelease\nfinger 0\nrelease\nwait 4");
        if (!comesToGarden()) return 1;
        int faults = 0;
        for (int number = plot::first; number <= plot::last; ++number)
            if (string fault = look(number); !fault.empty()) {
                // Only a fault that outlasts another four seconds counts.
                say("wait 4");  // something was about to happen
                if ((fault = look(number)).empty()) continue;
                std::fprintf(stderr, "plot %d%s\n", number, fault.c_str());
                ++faults;
            }
        return faults;
    }
};

}  // namespace

int GardenPlay::visit(Game& game, unsigned seed, int steps) {
    Play play{game, std::mt19937(seed), ""};
    Visits::enter(game);
    play.fillPockets();  // the player begins anew with it
    if (!play.comesToGarden()) return 1;
    for (int i = 0; i < steps; ++i) {
        play.say(play.step());
        if (play.below(3) == 0) play.say("wait " + to_string(play.below(30) * 0.1f));
        // Looks after steps 20, 40 and so on; steps beyond the last full twenty are played but not
        // looked at. The first rest with a fault ends the visit with 1, while the diary still ends
        // near its cause.
        if (i % 20 != 19) continue;
        if (play.rest() == 0) continue;
        std::fprintf(stderr, "%s", play.diary.c_str());
        return 1;
    }
    return 0;
}
