/*
 * Plays a text script against a Game and stops at the first line that fails. Script::run takes
 * lines from next, strips their comments and gives each to the free execute, which makes a
 * Console, lets it look up the command and turns a thrown Fault into a message. Commands that
 * touch or type step the game themselves, so the next line meets their effect. The chosen finger,
 * the finger positions and the mark for unread settings are shared by the whole process and
 * outlive each Console.
 */
#include "desktop/Script.h"

#include <sys/resource.h>

#include <algorithm>
#include <cmath>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <iostream>
#include <map>
#include <sstream>

#include "desktop/Game.h"
#include "desktop/StandInHost.h"
#include "draw/Renderer.h"
#include "host/Application.h"
#include "host/Driver.h"
#include "host/HostCallbacks.h"
#include "scene/Director.h"
#include "scene/Touches.h"
#include "store/Store.h"
#include "time/Clock.h"
#include "ui/Widgets.h"

using namespace eng;

namespace {

/// What makes a line fail.
struct Fault {
    std::string why;
};

// Leaves whatever command is running, a repeat with all its rounds included, and ends in the free
// execute, which catches Fault and nothing else.
[[noreturn]] void fail(std::string why) { throw Fault{std::move(why)}; }

/// The rest of a line, taken word by word.
class Words {
  public:
    explicit Words(std::string line) : rest_(std::move(line)) { trim(); }
    bool empty() const { return rest_.empty(); }
    std::string next() {
        if (rest_.empty()) fail("something is missing at the end of the line");
        const size_t end = rest_.find_first_of(" \t");
        std::string word = rest_.substr(0, end);
        rest_ = end == rest_.npos ? "" : rest_.substr(end);
        trim();
        return word;
    }
    // Empties the line as it hands it over, so that the check for words left over at the end of
    // Console::execute finds none.
    std::string rest() { return std::exchange(rest_, ""); }
    /// Seconds: a number from 0 up.
    float seconds() {
        const std::string word = next();
        char* end = nullptr;
        const float number = std::strtof(word.c_str(), &end);
        // *end refuses trailing letters, as in "2s". The comparison is turned round so that NaN,
        // which is not >= 0 either, is refused as well.
        if (*end || !(number >= 0)) fail("\"" + word + "\" is no time in seconds");
        return number;
    }

  private:
    // Keeps the rule that rest_ neither begins nor ends with a blank. So empty() really means that
    // no word is left, and next() can cut at the first blank it finds. The "\r" goes too, for
    // scripts with Windows line ends.
    void trim() {
        const size_t from = rest_.find_first_not_of(" \t\r");
        rest_ = from == rest_.npos ? "" : rest_.substr(from, rest_.find_last_not_of(" \t\r") + 1 - from);
    }
    std::string rest_;
};

constexpr int fingers = 5;
int finger = 0;      // the one that plays
Vec2 at[fingers]{};  // where they are

bool unread = false;  // something was set

/// Once for all that was set, before whatever else happens.
void readSaved() {
    // The mark is cleared first, so a second call does nothing. The store is flushed before the
    // application is told of the new settings.
    if (!std::exchange(unread, false)) return;
    Store::flush();
    Application::current()->savedAnew();
}

// The commands, one method each, all taking the rest of their line. A Console lives for one line;
// its position is a reference into the shared array, bound to the finger that is chosen when the
// Console is made.
struct Console {
    Game& game;
    Vec2& at = ::at[finger];

    // Each phase of a touch gets a frame of its own, so the game has dealt with one before the
    // next arrives.
    void send(TouchPhase phase) {
        Director::touch(finger, phase, at);
        game.frame();
    }

    // --- fingers ---
    void press(const std::string& place) {
        while (Director::changing())
            game.frame();  // a new scene is on its way, and takes no touches before it is there
        Node* node = nullptr;
        // With "@" only a position is looked up and node stays null, so nobody checks below who
        // took the touch.
        const bool whoever = place.starts_with('@');  // a thing in a game whose lawn listens for it
        if (const std::string why = whoever ? Driver::locate(place.substr(1), at) : Driver::reach(place, at, node);
            !why.empty())
            fail(why);
        // Holds on to the node across send, since the frame in there may take it out of its scene,
        // and the lines below still ask it questions.
        const Hold<Node> wanted(node);
        send(TouchPhase::began);
        // A node that stopped running during that frame is not asked for its touch any more; the
        // press counts as done.
        if (!node || !node->isRunning()) return;
        // The wanted node has to be among the takers, not necessarily the first. If it is not, the
        // line fails and names the first taker, which helps to find what lies on top.
        const std::vector<Node*> takers = Touches::takers(finger);
        if (std::find(takers.begin(), takers.end(), node) != takers.end()) return;
        const std::string taker = takers.empty() ? "it let it go" : Driver::describe(takers.front()) + " took it";
        fail(Driver::describe(node) + " did not take the touch: " + taker);
    }
    void press(Words& words) { press(words.next()); }
    void move(Words& words) {
        if (const std::string why = Driver::locate(words.next(), at); !why.empty()) fail(why);
        send(TouchPhase::moved);
    }
    void release(Words&) { send(TouchPhase::ended); }
    void tap(Words& words) {
        press(words.next());
        send(TouchPhase::ended);
    }
    void drag(Words& words) {
        const std::string from = words.next(), to = words.next();
        const float seconds = words.empty() ? 0.3f : words.seconds();
        Vec2 end;
        // The goal is looked up before the finger goes down, so a wrong name fails without leaving
        // a touch behind.
        if (const std::string why = Driver::locate(to, end); !why.empty()) fail(why);
        press(from);
        const Vec2 start = at;
        // The default of 0.3 s makes 18 steps, a frame each. A drag of 0 s still gets one, which
        // also keeps the division below from dividing by zero.
        const int steps = std::max(1, static_cast<int>(std::lround(seconds * 60)));
        for (int i = 1; i <= steps; ++i) {
            // Counted from the start each time instead of adding up small moves, so rounding does
            // not pile up and the last step, where the fraction is 1, arrives at the goal.
            at = start + (end - start) * (static_cast<float>(i) / static_cast<float>(steps));
            send(TouchPhase::moved);
        }
        send(TouchPhase::ended);
    }

    /// Who plays from now on; the others stay where they are.
    void choose(Words& words) {
        const int number = std::atoi(words.next().c_str());
        if (number < 0 || number >= fingers) fail("fingers count from 0 to " + std::to_string(fingers - 1));
        finger = number;
    }

    // --- keys, time, the host ---
    void type(Words& words) {
        if (!TextField::opened()) fail("no text field is open");
        Director::type(words.rest());
        game.frame();
    }
    void back(Words&) {
        while (Director::changing()) game.frame();
        if (TextField::opened()) {  // it closes the keyboard first, as on a phone
            Director::type("\n");
            return game.frame();
        }
        // Key down and key up come in separate frames, as with a real key.
        for (bool pressed : {true, false}) {
            Director::key(Key::back, pressed);
            game.frame();
        }
    }
    void wait(Words& words) { game.run(words.seconds()); }
    // "repeat 3 tap a; wait 1" runs six commands. The list is cut at each ";", so none of its
    // commands can have one in an argument. A count of 0 or less runs nothing, and the first
    // failure ends all rounds.
    void repeat(Words& words) {
        const int times = std::atoi(words.next().c_str());
        const std::string commands = words.rest();
        for (int i = 0; i < times; ++i) {
            std::istringstream each(commands);
            for (std::string command; std::getline(each, command, ';');) execute(command);
        }
    }
    void pause(Words& words) { game.pause(words.seconds()); }
    void clock(Words& words) {
        const std::string time = words.next();
        // A sign means a move relative to now: "+3600" is an hour ahead. There is a first
        // character to look at, because next() fails rather than return an empty word.
        if (time[0] == '+' || time[0] == '-') return Clock::move(std::strtod(time.c_str(), nullptr));
        const auto moment = readDateTime(time);
        if (!moment) fail("\"" + time + "\" is neither +S nor Y:M:D:h:m:s");
        Clock::set(*moment);
    }
    /// The next chances, for a line that needs one of them.
    void seed(Words& words) { std::srand(static_cast<unsigned>(std::atoi(words.next().c_str()))); }
    void host(Words& words) {
        const std::string method = words.next();
        // "host purchaseItem refused" changes how later purchases end; it holds until another
        // answer is given for that method.
        game.host().answer(method, words.rest());
    }
    void hostCall(Words& words) {
        // The arguments get their types from how they are written, see readValue: "host-call
        // purchaseItemComplete 0 x" passes the number 0 and the text x.
        const std::string callback = words.next();
        std::vector<HostValue> arguments;
        while (!words.empty()) arguments.push_back(readValue(words.next()));
        if (!HostCallbacks::call(callback, arguments)) fail("the game has no callback " + callback);
        game.frame();
    }
    /// "full": no file takes another byte, until it is "free" again.
    void disk(Words& words) {
        std::signal(SIGXFSZ, SIG_IGN);  // writing fails instead
        rlimit size{};
        ::getrlimit(RLIMIT_FSIZE, &size);
        // Only the soft limit moves. The hard one stays as it was, since an ordinary process could
        // not raise it again, and "free" goes back up to it.
        size.rlim_cur = words.next() == "full" ? 0 : size.rlim_max;
        ::setrlimit(RLIMIT_FSIZE, &size);
    }
    void calls(Words&) { std::cout << game.host().takeCalls(); }

    // --- looking ---
    void shot(Words& words) {
        const std::string file = std::filesystem::absolute(words.rest());
        if (!Renderer::get().saveScene(file)) fail(file + " cannot be written");
    }
    void tree(Words& words) {
        if (words.empty()) {
            std::cout << Driver::tree();
            return;
        }
        const std::string name = words.next();
        const std::vector<Node*> found = Driver::find(name);
        if (found.empty()) fail("there is no " + name);
        // Of several nodes with this name, the last one found is shown.
        std::cout << Driver::tree(found.back());
    }
    void windows(Words&) {
        for (const auto& window : Application::current()->openWindows())
            std::cout << window.id << " " << window.name << "\n";
    }

    void openWindow(Words& words) {
        const std::string name = words.next();
        std::vector<int> numbers;
        while (!words.empty()) numbers.push_back(std::atoi(words.next().c_str()));
        if (!Application::current()->openWindow(name, numbers)) fail(name + " does not open here");
        game.frame();
    }

    // --- the store ---
    void get(Words& words) {
        const std::string key = words.next();
        if (Store::has(key))
            std::cout << key << " = " << Store::getText(key) << "\n";
        else
            std::cout << key << " is not set\n";
    }
    void set(Words& words) {
        const std::string key = words.next(), kind = words.next(), value = words.rest();
        if (kind == "bool")
            Store::setBool(key, value == "true" || value == "1");
        else if (kind == "int")
            Store::setInt(key, std::atoi(value.c_str()));
        else if (kind == "float")
            Store::setFloat(key, std::strtof(value.c_str(), nullptr));
        else if (kind == "text")
            Store::setText(key, value);
        else
            fail("\"" + kind + "\" is none of bool, int, float, text");
        unread = true;
    }

    // --- expecting ---
    void expect(Words& words) {
        std::string what = words.next();
        const bool no = what == "no";
        if (no) what = words.next();
        const std::string wanted = words.rest();
        // The name may contain blanks, as it is the whole rest of the line. An empty one would
        // make the question pointless, so it fails.
        if (wanted.empty()) fail("something is missing at the end of the line");
        bool there = false;
        if (what == "window") {
            const auto open = Application::current()->openWindows();
            there = std::any_of(open.begin(), open.end(), [&](const auto& window) { return window.name == wanted; });
        } else if (what == "node") {
            there = !Driver::find(wanted).empty();
        } else if (what == "text") {
            there = Driver::shows(wanted);
        } else if (!no && (wanted == "=" || wanted.starts_with("= "))) {
            // Here the first word was a key: "expect coins = 5" leaves "= 5", and the value starts
            // after two characters. Trimming shortens "= " to "=", which expects an empty text.
            // Keys called window, node or text never get here.
            return expectSaved(what, wanted.size() > 2 ? wanted.substr(2) : "");
        } else {
            fail("expect takes [no] window, node or text and a name, or KEY = VALUE");
        }
        // Fails when the finding and the wish disagree: a window that is open (there is true)
        // under "no" (no is true), or one that is missing without it.
        if (there == no) fail((no ? "there is a " : "there is no ") + what + " " + wanted);
    }
    static void expectSaved(const std::string& key, const std::string& wanted) {
        const std::string saved = Store::getText(key);
        // Three comparisons, of which a later one overrules an earlier: as text, as a switch, then
        // as numbers. So a saved "0.500000" satisfies a wanted "0.5".
        bool same = saved == wanted;
        if (wanted == "true" || wanted == "false") same = Store::getBool(key) == (wanted == "true");
        char *end = nullptr, *savedEnd = nullptr;
        const float a = std::strtof(wanted.c_str(), &end), b = std::strtof(saved.c_str(), &savedEnd);
        // Both must be numbers to the last character. The tests for empty texts are needed because
        // strtof reads "" as 0 without complaint, and an unset key would then equal 0.
        if (!wanted.empty() && !saved.empty() && !*end && !*savedEnd) same = std::abs(a - b) < 1e-4f;
        if (!same) fail(key + (Store::has(key) ? " = " + saved : " is not set"));
    }

    void execute(const std::string& line) {
        using Command = void (Console::*)(Words&);
        // A new command needs a method of this shape and a row here; the name in the row is what
        // scripts write.
        static const std::map<std::string, Command> commands = {
            {"wait", &Console::wait},     {"tap", &Console::tap},         {"press", &Console::press},
            {"move", &Console::move},     {"release", &Console::release}, {"drag", &Console::drag},
            {"type", &Console::type},     {"back", &Console::back},       {"pause", &Console::pause},
            {"clock", &Console::clock},   {"host", &Console::host},       {"host-call", &Console::hostCall},
            {"shot", &Console::shot},     {"tree", &Console::tree},       {"windows", &Console::windows},
            {"get", &Console::get},       {"set", &Console::set},         {"calls", &Console::calls},
            {"expect", &Console::expect}, {"seed", &Console::seed},       {"open", &Console::openWindow},
            {"repeat", &Console::repeat}, {"disk", &Console::disk},       {"finger", &Console::choose},
        };
        Words words(line);
        const std::string name = words.next();
        const auto command = commands.find(name);
        if (command == commands.end()) fail("there is no command " + name);
        // Lines with set gather until some other command comes, so two of them before a wait reach
        // the application together, ahead of the wait.
        if (name != "set") readSaved();
        (this->*command->second)(words);
        // Every command has to take all the words it understands. What is left fails the line,
        // though the command itself has already run by then.
        if (!words.empty()) fail("\"" + words.rest() + "\" is too much");
    }
};

/// Without a comment, which begins the line or follows a space; "#2" belongs to a name.
std::string withoutComment(const std::string& line) {
    // In "tap a#2 # go" the first "#" follows a letter and is passed over; the second follows a
    // blank, and "tap a#2 " remains.
    for (size_t i = line.find('#'); i != line.npos; i = line.find('#', i + 1))
        if (i == 0 || line[i - 1] == ' ' || line[i - 1] == '\t') return line.substr(0, i);
    return line;
}

/// What went wrong, or "".
std::string execute(Game& game, const std::string& line) {
    try {
        Console{game}.execute(line);
    } catch (const Fault& fault) {
        return fault.why;
    }
    // A closed window counts as a failure even if the command succeeded, which ends the run
    // instead of playing on unseen.
    return game.left() ? "the window was closed" : "";
}

}  // namespace

std::string Script::open(const std::string& file) {
    name_ = file == "-" ? "line" : file;
    if (file == "-") return "";
    file_.open(file);
    // Some systems open a folder like a file and fail only when it is read, so folders are asked
    // for separately.
    if (!file_ || std::filesystem::is_directory(file)) return file + " cannot be read";
    begun_ = static_cast<bool>(std::getline(file_, first_));
    if (!first_.starts_with("# --")) return "";
    // Cuts off "# " alone: "# --seed 4" becomes the words "--seed" and "4", just as a command line
    // would have them.
    std::istringstream words(first_.substr(2));
    for (std::string word; words >> word;) options_.push_back(word);
    return "";
}

// Hands out the line that open read ahead, then reads on. The number goes up for blank and comment
// lines too, so messages name the line as an editor counts it.
bool Script::next(std::string& line) {
    ++number_;
    if (std::exchange(begun_, false)) {
        line = first_;
        return true;
    }
    return static_cast<bool>(std::getline(file_.is_open() ? static_cast<std::istream&>(file_) : std::cin, line));
}

std::string Script::execute(Game& game, const std::string& lines) {
    std::istringstream all(lines);
    std::string faults;
    for (std::string line; std::getline(all, line);) faults += ::execute(game, line);
    // Settings from the last lines have no later command that would bring them to the application.
    readSaved();
    return faults;
}

int Script::run(Game& game) {
    game.frame();
    std::string fault;
    for (std::string line; fault.empty() && next(line);) {
        line = withoutComment(line);
        if (line.find_first_not_of(" \t\r") == line.npos) continue;
        fault = ::execute(game, line);
        // Pushes out what the command printed before its failure goes to stderr, so the two appear
        // in order.
        std::cout.flush();
        if (!fault.empty())
            std::fprintf(stderr, "%s:%d: %s\n    %s\n", name_.c_str(), number_, fault.c_str(), line.c_str());
    }
    readSaved();
    return fault.empty() ? 0 : 1;
}
