/*
 * Answers on a desktop what the game asks of its host: purchases are practised against a text
 * file, pages open through SDL, and much of the rest gets fixed words. `furnish` registers an
 * answer under each method name, either a ready string or a function that runs at the call and
 * reads its arguments by position. Where an outcome has to follow, the function returns at once
 * and sends it with `callLater`. Payments and consent are kept in files of the writable folder, so
 * they outlast a run. Screenshots and photos get their file names from the same place,
 * `newPicture`.
 */
#include "desktop/Desk.h"

#include <SDL.h>

#include <cstdio>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <utility>

#include "base/Log.h"
#include "data/Edition.h"
#include "desktop/StandInHost.h"
#include "draw/Renderer.h"
#include "host/View.h"
#include "store/Files.h"
#include "time/Clock.h"

using namespace eng;
using Arguments = StandInHost::Arguments;

/// As the system's settings name it, else "Pictures" in the home folder.
static std::filesystem::path picturesFolder() {
    // Without a home the current folder takes its place.
    const char* home = std::getenv("HOME");
    const std::filesystem::path own = home ? home : ".";
    const char* settings = std::getenv("XDG_CONFIG_HOME");
    std::ifstream lines((settings ? std::filesystem::path(settings) : own / ".config") / "user-dirs.dirs");
    const std::string key = "XDG_PICTURES_DIR=\"", relative = "$HOME/";
    for (std::string line; std::getline(lines, line);) {
        if (!line.starts_with(key)) continue;
        // Cuts out what stands between the quotes: `XDG_PICTURES_DIR="$HOME/Bilder"` gives
        // `$HOME/Bilder`, and from that `Bilder` in the home folder. An absolute path is taken as
        // it is; anything else is passed over. If the settings cannot be read, the loop does not
        // run at all.
        std::string place = line.substr(key.size(), line.rfind('"') - key.size());
        if (place.starts_with(relative)) return own / place.substr(relative.size());
        if (place.starts_with('/')) return place;
    }
    return own / "Pictures";
}

// Only finds a free name and creates nothing, so two calls before the first file is written can
// give the same one.
std::string Desk::newPicture(const char* kind) {
    const DateTime t = Clock::now();
    char name[96];
    std::snprintf(name, sizeof name, "%s %04d-%02d-%02d %02d.%02d.%02d", kind, t.year, t.month, t.day, t.hour, t.minute,
                  t.second);
    const std::filesystem::path folder = picturesFolder() / "Vellumtide";
    std::filesystem::path file = folder / (std::string(name) + ".png");
    // A second picture within the same second gets " 2" before the ending, the next " 3".
    for (int i = 2; std::filesystem::exists(file); ++i)
        file = folder / (std::string(name) + " " + std::to_string(i) + ".png");
    return file;
}

void Desk::takePicture() {
    const std::string file = newPicture("Vellumtide");
    if (Renderer::get().saveScene(file, Renderer::get().density())) logInfo("saved %s", file.c_str());
}

// A failure is only logged; the caller does not learn of it.
static void openPage(const std::string& address) {
    if (SDL_OpenURL(address.c_str()) != 0) logWarn("%s cannot be opened: %s", address.c_str(), SDL_GetError());
}

// A missing argument and one of another type both give an empty text, so the answers need no
// checks of their own.
static std::string text(const Arguments& arguments, size_t i) {
    const auto* words = i < arguments.size() ? std::get_if<std::string>(&arguments[i]) : nullptr;
    return words ? *words : "";
}

// The functions run after this has returned, so they must not refer to anything local here.
void Desk::furnish(StandInHost& host) {
    // What was "paid" in the practice store counts for the offers that look at it.
    host.answer("purchaseItem", [](const Arguments& item) -> HostValue {
        // The price is taken only if it is a whole number; otherwise the purchase goes through and
        // adds 0.
        const auto* price = item.size() > 3 ? std::get_if<int>(&item[3]) : nullptr;
        const float paid = std::strtof(Files::readText(Files::writable() + "practice-store.txt").c_str(), nullptr);
        // Adds to the sum of all earlier runs: 6 paid and a price of 30 write "36.000000". `write`
        // takes the bare name, while reading needs the writable folder in front.
        Files::write("practice-store.txt", std::to_string(paid + static_cast<float>(price ? *price : 0)));
        logInfo("practice store: %s, nothing is charged", text(item, 1).c_str());
        StandInHost::callLater("purchaseItemComplete", {0, text(item, 0)}, 1);
        return {};
    });
    // Reads the file at each call, so a purchase counts at once. A text without a number is 0.
    host.answer("getPayAmount", [](const Arguments&) -> HostValue {
        return std::strtof(Files::readText(Files::writable() + "practice-store.txt").c_str(), nullptr);
    });

    // Every order counts as paid here, also one that a closed game did not wait for.
    host.answer("checkPay", [](const Arguments&) -> HostValue {
        StandInHost::callLater("purchaseLouDan", {});
        StandInHost::callLater("checkItemComplete", {1, HostValue()});
        return {};
    });
    // No code is ever accepted; the refusal repeats it in the language of the edition.
    host.answer("exchange", [](const Arguments& code) -> HostValue {
        StandInHost::callLater("exchangeFaild",
                               {1, (Edition::chinese ? "兑换码无效：" : "Unknown code: ") + text(code, 0)});
        return {};
    });

    host.answer("getCaptureImgPath", [](const Arguments&) -> HostValue { return newPicture("Photo"); });
    // Writes nothing itself, just logs the path it is given.
    host.answer("flushCameraEnviroment", [](const Arguments& photo) -> HostValue {
        logInfo("saved %s", text(photo, 0).c_str());
        return {};
    });

    // Several methods share a page; the second word is the name of its file without the ending.
    const std::pair<const char*, const char*> pages[] = {{"showUserProtocolDetail", "agreement"},
                                                         {"showPrivacyPolicyDetail", "privacy"},
                                                         {"showPrivacyPolicy", "privacy"},
                                                         {"showChildUserProtocolDetail", "agreement"},
                                                         {"showChildPrivacyPolicyDetail", "privacy"},
                                                         {"onAboutCall", "about"}};
    for (const auto& [method, page] : pages) {
        // Keeps the page's name as a string of its own, since the table is gone when the call
        // comes.
        host.answer(method, [page = std::string(page)](const Arguments&) -> HostValue {
            // A file address needs the full path; `lexically_normal` then takes out detours, so
            // "/a/./b/../c" becomes "/a/c".
            const auto file = std::filesystem::absolute(Files::shipped("host/desktop/pages/" + page + ".html"));
            openPage("file://" + file.lexically_normal().string());
            return {};
        });
    }

    // No ads, no channel's own services, and no other games to show.
    for (const char* method :
         {"canShowRemoveAd", "shouldShowAdTip", "isNoAdGet", "hasNativeAd", "isHuaWeiChannel", "isVivoChannel",
          "canShowKeFu", "canShowqqgroup", "shouldShowGengDuoJingCai", "shouldShowPrivacyPolicy"})
        host.answer(method, "false");
    // The answers are words, not bools, here and in the lists around it.
    for (const char* method : {"canShowShareTip", "isIncludeAd", "canPlayRewardAd", "hasRewardAd", "shouldShowAgeTip"})
        host.answer(method, "true");
    for (const char* method :
         {"hideBannerAD", "showBannerAD", "showLoadBanner", "hideNativeAd", "showNativeAd", "showInterstitialAd",
          "showInterstitialVideoAd", "stopAllNotRewardAd", "loadRewardAd", "UMOneventId", "UMOneventMap",
          "gameUiShowEvent", "showGengDuoJingCai", "skipQQChat", "joinQQGroup", "callPhone", "callCameraPermissionSet"})
        host.answer(method, "never");
    host.answer("getAdAmount", "0");

    // The table's prices hold.
    host.answer("queryGoogleShop", "priced");
    host.answer("getTheGooglePriceArrStr", "");

    // A text goes to the clipboard, a picture to whatever shows pictures.
    host.answer("share", [](const Arguments& words) -> HostValue {
        SDL_SetClipboardText(text(words, 0).c_str());
        return {};
    });
    host.answer("sendEmail", [](const Arguments& picture) -> HostValue {
        openPage("file://" + text(picture, 0));
        return {};
    });

    // Consent is the host's to remember.
    host.answer("setAgreePrivacyPolicy", [](const Arguments&) -> HostValue {
        Files::write("consent.txt", "agreed\n");
        return {};
    });
    // That the file exists is the whole answer; its content is not read. Deleting it takes the
    // consent back.
    host.answer("getAgreePrivacyPolicy", [](const Arguments&) -> HostValue {
        return std::filesystem::exists(Files::writable() + "consent.txt");
    });
    host.answer("ExitAD", [](const Arguments&) -> HostValue {
        View::current()->leave();
        return {};
    });
}
