/*
 * Stands in for the Java side of the game: finds each call by its name in a table of answers that
 * can be changed while the game runs. StandInHost::call writes the request down, looks up the
 * method and runs its answer. An answer either returns a value at once or, for purchases, adverts
 * and the like, returns an empty one and posts the callback that tells how it ended. That callback
 * goes through the main queue, not straight out of the game's own call.
 */
#include "desktop/StandInHost.h"

#include <cstdio>
#include <cstdlib>
#include <utility>

#include "base/Log.h"
#include "host/HostCallbacks.h"
#include "host/MainQueue.h"

using eng::HostValue;

/// How something that the game started comes to its end. The first one of a method is the usual one.
struct StandInHost::Ending {
    const char* method;
    const char* word;  // "*" is any other: a product, which the callback gets
    const char* callback;
    int code;  // -1: the callback takes none
    // What follows the code in the callback: nothing, the first argument of the game's call, or
    // the word that chose this ending.
    enum { nothing, itsArgument, theWord } text;
};

const std::vector<StandInHost::Ending>& StandInHost::endings() {
    // The first row that fits wins, so "*" must stand below the plain words of its method. The
    // answers keep references to these rows, so the list has to last and stay as it is.
    static const std::vector<Ending> all = {
        {"purchaseItem", "paid", "purchaseItemComplete", 0, Ending::itsArgument},
        {"purchaseItem", "refused", "purchaseItemComplete", 1, Ending::itsArgument},
        {"playRewardAd", "watched", "finishWatchView", 0, Ending::itsArgument},
        {"playRewardAd", "skipped", "finishWatchView", 1, Ending::itsArgument},
        {"checkPay", "nothing", "checkItemComplete", 1, Ending::nothing},
        {"checkPay", "*", "checkItemComplete", 0, Ending::theWord},
        {"exchange", "refused", "exchangeFaild", 1, Ending::itsArgument},
        {"exchange", "*", "exchangeSuccess", -1, Ending::theWord},
        {"callCameraPermission", "granted", "onRequestPermissionsSucCall", -1, Ending::nothing},
        {"callCameraPermission", "refused", "onRequestPermissionsFailCall", -1, Ending::nothing},
        {"callCameraPermission", "settings", "onRequestPermissionsSet", -1, Ending::nothing},
        {"gotoShopMarket", "returned", "gotoShopMarketReward", -1, Ending::nothing},
        {"queryGoogleShop", "priced", "onPurchasePriceRefrsh", -1, Ending::nothing},
    };
    return all;
}

static std::string show(const HostValue& value) {
    char number[32];
    // The quotes tell the text "1" from the number 1 in the record of calls.
    if (const auto* text = std::get_if<std::string>(&value)) return "\"" + *text + "\"";
    if (const auto* whole = std::get_if<int>(&value)) return std::to_string(*whole);
    if (const auto* yes = std::get_if<bool>(&value)) return *yes ? "true" : "false";
    if (const auto* fraction = std::get_if<float>(&value))
        return std::snprintf(number, sizeof number, "%g", static_cast<double>(*fraction)), number;
    return "null";
}

// Tries the narrowest reading first: "5" is a whole number, "5.0" stops strtol at the point and
// becomes a fraction, and "yes" stays text.
HostValue readValue(const std::string& word) {
    if (word == "true" || word == "false") return word == "true";
    char* end = nullptr;
    const long whole = std::strtol(word.c_str(), &end, 10);
    if (!word.empty() && !*end) return static_cast<int>(whole);
    const float fraction = std::strtof(word.c_str(), &end);
    if (!word.empty() && !*end) return fraction;
    return word;
}

/// What the game expects, by the last letters of the Java signature.
static HostValue convert(const std::string& word, const std::string& signature) {
    // "(Ljava/lang/String;)Z" gives "Z". Without a ")" rfind returns npos, adding 1 wraps to 0,
    // and the whole signature is taken as the kind.
    const std::string kind = signature.substr(signature.rfind(')') + 1);
    if (kind == "Z") return word == "true" || word == "1" || word == "yes";
    if (kind == "I") return std::atoi(word.c_str());
    if (kind == "F") return std::strtof(word.c_str(), nullptr);
    if (kind == "V") return {};
    return word;
}

StandInHost::StandInHost() {
    answer("purchaseItem", "paid");
    answer("playRewardAd", "watched");
    answer("checkPay", "nothing");
    answer("exchange", "refused");
    answer("callCameraPermission", "granted");
    answer("gotoShopMarket", "returned");
    answer("canPayEstimate", "true");
    answer("checkCanSaveImg", "true");
    answer("getCaptureImgPath", "photo.png");
    // Remembers the consent: from this call on, getAgreePrivacyPolicy is answered with true.
    answer("setAgreePrivacyPolicy", [this](const Arguments&) {
        answer("getAgreePrivacyPolicy", "true");
        return HostValue();
    });
}

std::optional<HostValue> StandInHost::call(const std::string& method, const std::string& signature,
                                           const Arguments& arguments) {
    // Written down before the lookup, so calls that nobody answers show up too.
    calls_ += method;
    for (const HostValue& argument : arguments) calls_ += " " + show(argument);
    calls_ += "\n";
    const auto place = methods_.find(method);
    // No value at all says that the method does not exist; an empty HostValue says that it does
    // and has nothing to return.
    if (place == methods_.end()) return std::nullopt;
    const auto how = place->second;  // the answer may change the table
    return how(signature, arguments);
}

void StandInHost::answer(const std::string& method, Method how) {
    methods_[method] = [how = std::move(how)](const std::string&, const Arguments& arguments) {
        return how(arguments);
    };
}

// Tries the words in turn as "missing", as "never", as an ending and last as a plain value. For
// exchange, "gold" passes the row for "refused", fits "*" and leads to exchangeSuccess with
// "gold". For canPayEstimate no row fits, so "true" is converted by the signature of each call.
void StandInHost::answer(const std::string& method, const std::string& words) {
    if (words == "missing") {
        methods_.erase(method);
        return;
    }
    // The method is there and returns, but the callback that the game waits for does not come.
    if (words == "never") return answer(method, [](const Arguments&) { return HostValue(); });
    for (const Ending& ending : endings()) {
        if (method != ending.method || (words != ending.word && std::string("*") != ending.word)) continue;
        return answer(method, [&ending, words](const Arguments& asked) {
            // Arguments go in the order of code, then text: a paid purchase calls
            // purchaseItemComplete with 0 and the game's own first argument.
            Arguments told;
            if (ending.code >= 0) told.emplace_back(ending.code);
            if (ending.text == Ending::itsArgument) told.push_back(asked.empty() ? HostValue() : asked[0]);
            if (ending.text == Ending::theWord) told.emplace_back(words);
            callLater(ending.callback, std::move(told));
            return HostValue();
        });
    }
    methods_[method] = [words](const std::string& signature, const Arguments&) { return convert(words, signature); };
}

// Empties the record as well, so the next look shows only what was called since.
std::string StandInHost::takeCalls() { return std::exchange(calls_, ""); }

void StandInHost::callLater(const std::string& callback, Arguments arguments, float delay) {
    eng::MainQueue::post(
        [callback, arguments = std::move(arguments)] {
            // Looked up when its turn comes, not when it is posted; a callback that the game lacks
            // by then is only logged.
            if (!eng::HostCallbacks::call(callback, arguments))
                eng::logWarn("the game has no callback %s", callback.c_str());
        },
        delay);
}
