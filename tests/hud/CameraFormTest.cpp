// The photo in the real dress room: what is saved is what the player saw, and nothing is called saved that is not.
#include <SDL_image.h>
#include <unistd.h>

#include <cstdlib>
#include <filesystem>

#include "GameTest.h"
#include "app/HostReports.h"
#include "data/ProfileKeys.h"
#include "desktop/StandInHost.h"
#include "draw/Renderer.h"
#include "hud/CameraForm.h"

#include "store/Files.h"
#include "wardrobe/DressForm.h"

using namespace eng;

namespace {

// Sets up the real dress room for each test. The fields below are initialised before the
// constructor body runs, so `host` and `own` are ready when the body uses them.
class CameraFormTest : public GameTest {
  protected:
    CameraFormTest() {
        HostCalls::use(host);
        host->answer("getCaptureImgPath", "photo" + own);
        HostReports::listen();
        // The opener that was there before is kept, since the destructor has to put it back for
        // the tests that follow.
        before = standIn<DressForm>();
        Store::setBool(DataSave_XinShouYinDaoHaveDone, true);
        Store::setText(DataSave_SignLastTime, "2021:05:01:09:00:00");
        scenes().onStatusChanged(ESceneID::game);
        run(3);
    }
    ~CameraFormTest() override {
        UIFactory::standIn(WINDOW_ID::DressForm, before);
        HostCalls::use(nullptr);
        // Removing a file that was never written is no error, so a test that saves nothing can end
        // here too.
        std::filesystem::remove(photo);
        std::filesystem::remove(screen);
    }

    std::shared_ptr<StandInHost> host = std::make_shared<StandInHost>();
    UIFactory::Opener before;
    const std::string own = std::to_string(getpid()) + ".png";  // other tests run at the same time
    // Both names are built from `own`, so they have to be declared after it.
    const std::string photo = Files::writable() + "photo" + own, screen = Files::writable() + "screen" + own;
};

/// The largest difference of a colour where the model stands.
int difference(const std::string& one, const std::string& other) {
    SDL_Surface* pictures[2] = {};
    int i = 0;
    for (const std::string& file : {one, other}) {
        SDL_Surface* loaded = IMG_Load(file.c_str());
        pictures[i++] = loaded ? SDL_ConvertSurfaceFormat(loaded, SDL_PIXELFORMAT_RGBA32, 0) : nullptr;
        SDL_FreeSurface(loaded);
    }
    // A picture that can't be loaded gives 1000, more than two bytes can differ (255), and the
    // loop is skipped. `x` counts bytes, four to a pixel: columns 200 to 439 and rows 300 to 779
    // are compared, so both pictures must be at least 440 by 780.
    int most = pictures[0] && pictures[1] ? 0 : 1000;
    for (int y = 300; most < 1000 && y < 780; ++y)
        for (int x = 200 * 4; x < 440 * 4; ++x) {
            const auto at = [&](SDL_Surface* s) { return static_cast<const uint8_t*>(s->pixels)[y * s->pitch + x]; };
            most = std::max(most, std::abs(at(pictures[0]) - at(pictures[1])));
        }
    for (SDL_Surface* picture : pictures) SDL_FreeSurface(picture);
    return most;
}

TEST_F(CameraFormTest, SavesWhatThePlayerSaw) {
    // Taken before the window opens, so that nothing of the window is in the picture to compare
    // with.
    ASSERT_TRUE(Renderer::get().saveScene(screen));
    auto* window = UIFactory::open<CameraForm>();
    ASSERT_TRUE(window);
    run(2);
    Renderer::get().contextLost();  // the player was away, and the phone has forgotten every picture
    tap(window->descendant("Btn_save"));
    run(1);
    EXPECT_TRUE(UIManager::findForm(WINDOW_ID::TipForm));
    EXPECT_LE(difference(photo, screen), 3);
}

// Each channel has a Chinese logo; whoever plays in English reads the name all the same.
TEST_F(CameraFormTest, TheFrameHasALogoInThePlayersLanguage) {
    // Walks the editions as plain numbers, from the first named to the last.
    for (int edition = Edition::kGooglePlay; edition <= Edition::kAppStore; ++edition)
        for (bool chinese : {true, false}) {
            Edition::versionType = edition;
            Edition::chinese = chinese;
            auto* window = UIFactory::open<CameraForm>();
            EXPECT_EQ(window->descendant("Image_logo_cn")->visible(), chinese) << edition;
            EXPECT_EQ(window->descendant("Image_logo_en")->visible(), !chinese) << edition;
            window->removeFromParent();
        }
    Edition::chinese = true;
}

TEST_F(CameraFormTest, AFailureIsCalledOne) {
    // /dev/null is no folder, so no file can be made below it.
    host->answer("getCaptureImgPath", "/dev/null/photo.png");
    // Drops the calls made so far; what is taken later comes from this window alone.
    host->takeCalls();
    auto* window = UIFactory::open<CameraForm>();
    run(2);
    tap(window->descendant("Btn_share"));
    run(2);
    const std::string calls = host->takeCalls();
    EXPECT_EQ(calls.find("flushCameraEnviroment"), std::string::npos) << calls;
    EXPECT_EQ(calls.find("sendEmail"), std::string::npos) << calls;
    // A good save opens this form too, so the host calls and the gems are what tell the two cases
    // apart.
    EXPECT_TRUE(UIManager::findForm(WINDOW_ID::TipForm));
    EXPECT_EQ(Player::get().getPlayerZsh(), 0);
}

}  // namespace
