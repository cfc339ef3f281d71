#pragma once
// Asks and tells the player, in one call each. Texts come from the message table by their names (data/MessageId.h).
// Boxes stand on the main form that is up; without one nothing is shown and no answer comes. The player may answer when
// the window that asked has gone:
//
//     Tell::ask(msg::plotCoinsShort, whileHere([this] { buy(); }));
#include <functional>
#include <initializer_list>
#include <string>

namespace eng {
class Node;
}
class Form;

class Tell {
  public:
    static std::string message(int id);

    /// Runs at once in garden or dress room, else in the next one that the player enters. What it tells of is hers
    /// already.
    static void inARoom(std::function<void()> call);
    /// A line that rises and fades. On the way between two screens it waits for a room.
    static void toast(const std::string& text);
    static void toast(int messageId) { toast(message(messageId)); }
    /// The same once no window lies over the room: what that shows is to be seen first.
    static void toastAfterwards(const std::string& text);
    static void toastAfterwards(int messageId) { toastAfterwards(message(messageId)); }
    static void nothingLiesOver();  ///< says the room
    /// Some couldn't be read yet: what comes up by itself waits.
    static bool toasting();
    /// "Coins x15"
    static std::string counted(const std::string& what, int count);
    /// "You got Coins x15". The things are named by a message, or by their own name.
    static void gain(const std::string& what, int count);
    static void gain(int messageId, int count) { gain(message(messageId), count); }
    /// The same for `REWARD_COINS` or `REWARD_GEMS` that were given, and they fly to their counter.
    static void money(int currency, int count);
    /// One button. Nobody gets around what it leads to: then there is no cross.
    static void inform(const std::string& text, std::function<void()> then = {});
    static void inform(int messageId, std::function<void()> then = {}) { inform(message(messageId), std::move(then)); }
    /// Says why a list is empty, or that buttons in a row have nothing left to offer: the words stand in their place. 0
    /// brings the parts back.
    static void insteadOf(std::initializer_list<eng::Node*> parts, int messageId);
    static void insteadOf(eng::Node* part, int messageId) { insteadOf({part}, messageId); }
    /// "The last day is June 24", for an event that ends: else nothing.
    static std::string lastDay(int event);
    /// What happened to the saved values, if anything, once: a damaged file was mended, or nothing can be saved.
    static void aboutSaving();
    static void forget();  ///< the game begins anew: the player hears it again
    /// Whenever something is refused because nothing can be saved.
    static void notSaving();
    /// Yes or no; the back key means no, the cross only closes the box.
    static void ask(const std::string& text, std::function<void()> yes, std::function<void()> no = {});
    static void ask(int messageId, std::function<void()> yes, std::function<void()> no = {}) {
        ask(message(messageId), std::move(yes), std::move(no));
    }
    /// The same with the badge of a video on its yes.
    static void askVideo(const std::string& text, std::function<void()> yes, std::function<void()> no = {});
    /// The same with "Play" for its yes.
    static void askMini(const std::string& text, std::function<void()> yes, std::function<void()> no = {});
    /// "Not enough …, get some in the shop?", and the way there. The window that sells makes room for the shop.
    static void coinsShort(Form* seller = nullptr);
    static void gemsShort(Form* seller = nullptr);
};
