#pragma once
// Named notices between parts of the game that don't know each other. Posting calls all observers at once, in the
// order in which they began to observe; posts may nest. An observer added during a post does not get that post, one
// that has gone during a post is not called any more.
#include <functional>
#include <string>

namespace eng {

class Ref;

class Notices {
  public:
    /// The text that the notice carries, "" when it carries nothing.
    using Call = std::function<void(const std::string& text)>;

    /// Observing a name again from the same object changes nothing: it counts once and keeps its place.
    static void observe(Ref* observer, const std::string& name, Call call);
    static void ignore(Ref* observer, const std::string& name);
    /// Every node does this by itself when it dies.
    static void ignoreAll(Ref* observer);

    static void post(const std::string& name, const std::string& text = "");
    static void post(const std::string& name, int id);  ///< carries the id written as "%d"
};

}  // namespace eng
