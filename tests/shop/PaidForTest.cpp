// What is paid for is had: the game is killed at each commit of a purchase, and the next run finds price and goods, or
// neither.
#include <sys/resource.h>
#include <sys/stat.h>

#include <atomic>
#include <chrono>
#include <csignal>
#include <filesystem>
#include <thread>
#include <tuple>

#include "GameTest.h"
#include "KilledChild.h"
#include "app/HostReports.h"
#include "data/SaveKeys.h"
#include "desktop/StandInHost.h"
#include "garden/LandControlForm.h"
#include "garden/LandForm.h"
#include "garden/LandItem.h"
#include "host/HostCallbacks.h"
#include "shop/Orders.h"
#include "shop/Purchase.h"
#include "ui/Widgets.h"

namespace {

namespace fs = std::filesystem;
using eng::Store;

/// No file grows beyond this.
class DiskLimit {
  public:
    explicit DiskLimit(rlim_t size) {
        ::signal(SIGXFSZ, SIG_IGN);
        ::getrlimit(RLIMIT_FSIZE, &before_);
        const rlimit now{size, before_.rlim_max};
        ::setrlimit(RLIMIT_FSIZE, &now);
    }
    ~DiskLimit() { ::setrlimit(RLIMIT_FSIZE, &before_); }

  private:
    rlimit before_{};
};

class PaidForDeathTest : public GameTest {
  protected:
    PaidForDeathTest() {
        standIn<LandControlForm>();
        fs::remove_all(folder_);
        open("before");
        Store::setBool(DrelkYinSiHaveShow, true);  // or the store is asked for nothing
    }
    ~PaidForDeathTest() override {
        open("");
        fs::remove_all(folder_);
    }
    static Player& player() { return Player::get(); }
    static LandPlantInfoStruct plot(int id) { return player().getLandPlantInfo(id); }

    /// Saves the player as he is now, lets copies of the game do something and die on the way, each a commit later, and
    /// looks at what they left. Answers after how many commits it was done.
    int killAtEachCommit(const std::function<void(std::function<void()> begin)>& play,
                         const std::function<void(int commits)>& look) {
        for (int commits = 1;; ++commits) {
            SCOPED_TRACE("before commit " + std::to_string(commits));
            open("");
            fs::copy_file(folder_ / "before", folder_ / "run", fs::copy_options::overwrite_existing);
            const bool killed = killedAtCommit(commits, [&](const auto& begin) {
                open("run");
                play(begin);
            });
            EXPECT_TRUE(expectInChild([&] {
                open("run");
                look(commits);
            }));
            if (killed) continue;
            open("run");
            return commits - 1;
        }
    }
    /// In the garden: taps a plot's button and then one in the window that it opens.
    static auto buying(int plot, const char* button, const char* answer) {
        return [=](const std::function<void()>& begin) {
            enterGame();
            scenes().onGameGoToGameForm(EGameFormId::garden);
            run(0.1f);
            tap(UIManager::find<LandControlForm>()->field()->plot(plot)->descendant(button));
            run(1);
            begin();
            tap(UIManager::find<LandControlForm>()->descendant(answer));
            run(3);
        };
    }

    void open(const std::string& file) {
        Store::close();
        for (const char* part : {"-wal", "-shm"})
            if (file.empty()) fs::remove(folder_ / ("run" + std::string(part)));
        Store::open(file.empty() ? ":memory:" : (folder_ / file).string());
        EntityMgr::get().reload();
    }

    const fs::path folder_ = fs::temp_directory_path() / ("paid" + std::to_string(::getpid()));
};

// However far it came, the store has the last word: it names what was paid for as often as it likes.
TEST_F(PaidForDeathTest, APaidOrderIsDeliveredOnce) {
    Edition::versionType = Edition::kGooglePlay;  // where any first purchase brings a suit
    HostReports::listen();
    const auto buyTwo = [](const std::function<void()>& begin) {
        const auto host = std::make_shared<StandInHost>();
        eng::HostCalls::use(host);
        enterGame();
        begin();
        host->answer("purchaseItem", "never");
        Purchase::buy(1003, MainForm::current(), {});
        run(31);
        host->answer("purchaseItem", "paid");
        Purchase::buy(1002, MainForm::current(), {});
        run(1);
    };
    const auto look = [](int) {
        for (int i = 0; i < 2; ++i) {
            eng::HostCallbacks::call("purchaseLouDan");
            for (const char* item : {"vellumtide.1002", "vellumtide.1003"}) {
                eng::HostCallbacks::call("purchaseItemComplete", {0, item});
                eng::HostCallbacks::call("checkItemComplete", {0, item});
            }
            run(0.2f);
        }
        constexpr int firstPurchase = 1048, forTheWholeSuit = 50;
        EXPECT_TRUE(player().isSuitPartAllGet(firstPurchase));
        EXPECT_EQ(player().getPlayerZsh(), 185 + 470 + forTheWholeSuit);
    };
    EXPECT_GE(killAtEachCommit(buyTwo, look), 3) << "two orders and a delivery";
}

// The store's page lay above the game, and the system ended it there; or the disk was full. The store takes the payment
// for settled once it is reported: the next start brings what is missing, once.
TEST_F(PaidForDeathTest, AReportOutlivesTheGame) {
    Store::setBool(DataSave_XinRenTeHuiState, true);
    const auto listen = [this] { HostReports::listen(folder_ / "receipts.txt"); };
    const auto report = [](int code) { eng::HostCallbacks::call("purchaseItemComplete", {code, "1001"}); };
    const auto order = [=, this] {
        fs::remove(folder_ / "receipts.txt");
        const auto host = std::make_shared<StandInHost>();
        host->answer("purchaseItem", "never");
        eng::HostCalls::use(host);
        listen();
        enterGame();
        Purchase::buy(1001, MainForm::current(), {});
    };
    const auto look = [=](int) {
        listen();
        run(0.2f);
        EXPECT_EQ(player().getPlayerZsh(), 60);
    };
    const auto refusedThenPaid = [=, this](const std::function<void()>& begin) {
        order();
        report(1);
        run(0.2f);
        Purchase::buy(1001, MainForm::current(), {});
        begin();
        report(0);
        run(0.2f);
    };
    EXPECT_GE(killAtEachCommit(refusedThenPaid, look), 1);

    open("");
    fs::copy_file(folder_ / "before", folder_ / "run", fs::copy_options::overwrite_existing);
    EXPECT_TRUE(killedAtCommit(0, [&](const auto&) {
        open("run");
        order();
        const DiskLimit noMoreThanNow(fs::file_size(folder_ / "run-wal"));
        report(0);
        run(0.2f);
        EXPECT_EQ(player().getPlayerZsh(), 60) << "until the game ends";
        ::kill(::getpid(), SIGKILL);
    }));
    for (int next = 0; next < 2; ++next)
        EXPECT_TRUE(expectInChild([&] {
            open("run");
            look(0);
        }));
}

// Its receipt lies on room that was set aside before: however full the disk is by then, each payment finds some.
TEST_F(PaidForDeathTest, NothingIsSoldWithoutRoomForItsReceipt) {
    EXPECT_TRUE(expectInChild([&] {
        open("run");
        const fs::path receipts = folder_ / "receipts.txt";
        fs::remove(receipts);
        fs::create_directory(receipts);  // no file can be there
        HostReports::listen(receipts);
        enterGame();
        EXPECT_FALSE(Orders::place(1001));
        fs::remove(receipts);
        for (int i = 0; i < 3; ++i) EXPECT_TRUE(Orders::place(1001));
        const auto room = [&] {
            struct stat info{};
            ::stat(receipts.c_str(), &info);
            return std::tuple(info.st_ino, info.st_size, info.st_blocks);
        };
        const auto before = room();
        for (int i = 0; i < 3; ++i) {
            eng::HostCallbacks::call("purchaseItemComplete", {0, "1001"});
            EXPECT_EQ(room(), before);
        }
    }));
}

// The store answers on a thread of its own, also while one life of the game ends and the next one begins.
TEST_F(PaidForDeathTest, ReportsComeFromAnyThreadAtAnyMoment) {
    Store::setBool(DataSave_XinRenTeHuiState, true);
    constexpr int orders = 40;
    EXPECT_TRUE(expectInChild([this] {
        open("run");
        HostReports::listen(folder_ / "receipts.txt");
        enterGame();
        for (int i = 0; i < orders; ++i) EXPECT_TRUE(Orders::place(1001));
        std::atomic<bool> done = false;
        std::thread store([&] {
            for (int i = 0; i < orders; ++i) {
                eng::HostCallbacks::call("purchaseItemComplete", {0, "1001"});
                std::this_thread::sleep_for(std::chrono::milliseconds(1));
            }
            done = true;
        });
        for (bool last = false; !last;) {
            last = done;
            run(0.1f);
            eng::Director::end();
            open("run");
            HostReports::listen(folder_ / "receipts.txt");
            enterGame();
        }
        store.join();
        run(0.1f);
        EXPECT_EQ(player().getPlayerZsh(), 60 * orders);
    }));
}

// Slow kinds of payment are refused first and paid after all, perhaps in the next run.
TEST_F(PaidForDeathTest, ARefusedOrderIsRemembered) {
    Store::setBool(DataSave_XinRenTeHuiState, true);
    Store::setText(DeliveredItemIds, "1001");  // bought before
    HostReports::listen();
    const auto refused = [](const std::function<void()>& begin) {
        const auto host = std::make_shared<StandInHost>();
        eng::HostCalls::use(host);
        enterGame();
        host->answer("purchaseItem", "refused");
        begin();
        Purchase::buy(1001, MainForm::current(), {});
        run(1);
    };
    const auto look = [](int commits) {
        for (int i = 0; i < 2; ++i) eng::HostCallbacks::call("purchaseItemComplete", {0, "1001"});
        run(0.2f);
        EXPECT_EQ(player().getPlayerZsh(), commits == 1 ? 0 : 60) << "the first one is the order";
    };
    EXPECT_GE(killAtEachCommit(refused, look), 2) << "the order and its refusal";
}

TEST_F(PaidForDeathTest, ACallTakesItsPriceAndTheFlowerAndGivesTheGarment) {
    LandPlantInfoStruct rose = plot(1003);
    rose.PlantId = 1001;
    rose.PlantState = 5;
    rose.PlantGetReward = true;
    player().setLandPlantInfo(1003, rose);
    player().setPlayerJb(1000);
    constexpr int garment = 10104;
    const auto look = [](int) {
        const bool had = player().getDressHaveGet(garment);
        EXPECT_EQ(player().getPlayerJb() < 1000, had);
        EXPECT_EQ(plot(1003).PlantId == 0, had);
    };
    EXPECT_GE(killAtEachCommit(buying(1003, "Btn_over", "btn_call_jb"), look), 1);
    EXPECT_TRUE(player().getDressHaveGet(garment));
}

TEST_F(PaidForDeathTest, APlotOpensForItsPrice) {
    player().setPlayerJb(500);
    const auto look = [](int) { EXPECT_EQ(player().getPlayerJb() == 0, plot(1005).UnlockPraNum == 0); };
    EXPECT_GE(killAtEachCommit(buying(1005, "landTouchRect", "Btn_use"), look), 1);
    EXPECT_EQ(player().getPlayerJb(), 0);
}

TEST_F(PaidForDeathTest, GemsFinishAStage) {
    LandPlantInfoStruct rose = plot(1003);
    rose.PlantId = 1001;
    rose.PlantState = 2;
    rose.PlantGetReward = true;
    rose.PlantStartTime = "2021:5:1:12:0:0";
    player().setLandPlantInfo(1003, rose);
    player().setPlayerZsh(1000);
    Store::setBool("haveShowVideoReduceTimeGuide", true);  // its bubble would lie over the buttons
    const auto look = [](int) { EXPECT_EQ(player().getPlayerZsh() < 1000, plot(1003).PlantState == 3); };
    EXPECT_GE(killAtEachCommit(buying(1003, "Btn_pro", "Btn_quick"), look), 1);
    EXPECT_LT(player().getPlayerZsh(), 1000);
}

}  // namespace
