#include "mischief/EveryWindow.h"

#include <algorithm>
#include <cstdio>
#include <regex>
#include <string>
#include <vector>

#include "base/Log.h"
#include "desktop/Script.h"
#include "mischief/RandomPlay.h"
#include "scene/Director.h"
#include "scene/Scene.h"
#include "ui/MainForm.h"
#include "ui/UIManager.h"
#include "ui/Widgets.h"

static Form* anyWindow() {
    for (const std::string& name : RandomPlay::windows())
        if (Form* form = UIManager::findForm(windowId(name.c_str())); form && form->isRunning()) return form;
    return nullptr;
}

/// A text that names a number of the game, "[day]", which nobody has put in.
static std::string withoutNumber() {
    static const std::regex name("\\[[a-z]+\\]");
    std::string found;
    eng::Director::running()->eachFromTop([&](eng::Node* node) {
        if (const auto* text = dynamic_cast<eng::Text*>(node);
            text && std::regex_search(text->text(), name) && node->seen())
            found = text->text();
    });
    return found;
}

int EveryWindow::visit(Game& game) {
    const auto say = [&](const std::string& line) { return Script::execute(game, line); };
    const auto closeAll = [&] {
        const eng::Size screen = eng::Director::windowSize();
        for (int i = 0; i < 12 && anyWindow(); ++i) {
            if (UIManager::findForm(WINDOW_ID::PlantCallDressForm) &&
                !UIManager::findForm(WINDOW_ID::GuideDialogForm))  // the only one that the key doesn't close
                for (const char* button : RandomPlay::callButtons) say(std::string("tap ") + button);
            else
                say("back");
            say("wait 2.5");
            if (i % 4 >= 2)
                say("tap " + RandomPlay::written(
                                 {screen.width / 2, i % 4 == 2 ? screen.height / 2 : 60}));  // a few wait for a finger
        }
        return !anyWindow();
    };
    for (const char* line : {"host getAgreePrivacyPolicy true", "set DataSave_XinShouYinDaoHaveDone bool true",
                             "set DataSave_PlayerLevel int 12", "wait 6", "tap 320,170", "wait 8"})
        say(line);
    closeAll();
    const auto comeBack = [&] {
        if (!MainForm::current()) say("wait 6");  // on the way to the other room
        if (MainForm::current()) return false;
        say("tap 320,170");
        say("wait 8");
        closeAll();
        return true;
    };

    // They show what has just happened, and refuse to come without it.
    const std::vector<std::string> notAlone = {"LandPlantInfoForm", "ChunJie2021HongBaoRewardForm",
                                               "SD2021MangHeRewardForm"};
    int faults = 0;
    for (const std::string& name : RandomPlay::windows()) {
        say("set DataSave_SignLastTime text 0");  // the sign-in opens once a day
        const int warnings = eng::warningCount();
        const std::string refused = say("open " + name + " " + RandomPlay::argumentsOf(name).front());
        say("wait 1.5");
        const std::string unfilled = withoutNumber();
        const bool closed = refused.empty() ? closeAll() : true;
        const bool left = comeBack();
        const bool alone = std::ranges::count(notAlone, name) == 0;
        const char* fault = !refused.empty() && alone         ? "does not open"
                            : !closed                         ? "does not close"
                            : left                            ? "leads out of the game"
                            : warnings != eng::warningCount() ? "complains"
                            : !unfilled.empty()               ? "doesn't say a number"
                                                              : nullptr;
        if (fault) std::fprintf(stderr, "%s %s %s\n", name.c_str(), fault, (refused + unfilled).c_str());
        faults += fault != nullptr;
        if (!closed) return faults;
    }
    return faults;
}
