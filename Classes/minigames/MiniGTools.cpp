#include "minigames/MiniGTools.h"

#include <utility>

#include "audio/Audio.h"
#include "platform/TovSDK.h"
#include "scene/Director.h"

MiniGTools& MiniGTools::getInstance() {
    static MiniGTools* const it = new MiniGTools;
    return *it;
}

void MiniGTools::returnGameMainScene(int result) {
    eng::Audio::stopAllEffects();
    eng::Audio::stopMusic();
    TovSDK::get().hideBannerAD();
    if (const auto call = std::exchange(resultCallback, nullptr)) call(result);
    eng::Director::pop();
}
