#pragma once
// Stands in for the activity that hosts the game on a phone: a table from method to answer. It notes every call. A
// purchase or video that the game starts is answered once, a moment later, on the game's thread, with success. What is
// not in the table is missing, and the game then uses its own fixed answer. Scripts and tests change the table;
// `Desk` fills in what a player at a desk expects.
#include <functional>
#include <map>
#include <string>
#include <vector>

#include "host/HostCalls.h"

class StandInHost : public eng::HostCalls {
  public:
    using Arguments = std::vector<eng::HostValue>;
    using Method = std::function<eng::HostValue(const Arguments&)>;

    StandInHost();
    std::optional<eng::HostValue> call(const std::string& method, const std::string& signature,
                                       const Arguments& arguments) override;

    void answer(const std::string& method, Method how);
    /// "missing", "never"; for what is started, how it ends (see the table in the .cpp): "watched", "refused", …;
    /// anything else is the value that comes back.
    void answer(const std::string& method, const std::string& words);

    /// What the game asked for since the last time, one a line: purchaseItem "com.…" "…" 6
    std::string takeCalls();
    /// Calls the game a moment later, on its thread.
    static void callLater(const std::string& callback, Arguments arguments, float delay = 0.4f);

  private:
    struct Ending;
    static const std::vector<Ending>& endings();
    std::map<std::string, std::function<eng::HostValue(const std::string& signature, const Arguments&)>> methods_;
    std::string calls_;
};

/// A number, true, false, or a text.
eng::HostValue readValue(const std::string& word);
