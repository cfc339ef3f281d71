// The real-name check lets nobody pass without an answer, and keeps nothing but the birth date.
#include "GameTest.h"
#include "data/SaveKeys.h"
#include "platform/TovSDK.h"
#include "ui/DrelkIosShiMingForm.h"
#include "ui/Widgets.h"

using namespace eng;

namespace {

class RealNameTest : public GameTest {
  protected:
    RealNameTest() {
        // The form is opened over a dress room, and the second that follows gives it time to
        // appear before a test touches it.
        DrelkIosShiMingForm::showShiMingRenZheng_drelk1(enterGame()->getThirdBaseNode());
        window = UIManager::find<DrelkIosShiMingForm>();
        run(1);
    }
    static void write(Node* ground, const char* text) {
        // The text field is searched for below its own background, as the name and the number both
        // use a field called "TextField_name".
        static_cast<TextField*>(ground->descendant("TextField_name"))->setText(text);
    }
    void submit(const char* name, const char* number) {
        write(window->descendant("bg_name"), name);
        write(window->descendant("bg_zheng"), number);
        tap(window->descendant("Btn_renzheng"));
        run(0.6f);
    }
    bool shows(const char* panel) { return window->descendant(panel)->visible(); }

    Form* window = nullptr;
};

TEST_F(RealNameTest, OnlyAPassedCheckLeadsOn) {
    back();
    submit("  ", "11010519491231002X");
    EXPECT_TRUE(shows("err_name"));
    submit("Wang Fang", "110105194912310021");
    EXPECT_TRUE(shows("err_zheng"));
    EXPECT_FALSE(shows("Node_wait"));

    submit("Wang Fang", "11010519491231002X");
    EXPECT_TRUE(shows("Node_wait"));
    run(20);  // nobody answers
    EXPECT_TRUE(shows("Node_timeOut"));
    // The wait has already ended in a timeout, so even a passed check must change nothing: the age
    // stays at -1, which means unknown.
    TovSDK::get().onShiMingResult_drelk(true);  // too late
    EXPECT_EQ(Player::get().getShiMingAge(), -1);

    tap(window->descendant("Node_timeOut")->descendant("Btn_reset"));
    run(0.6f);
    submit("Wang Fang", "11010519491231002X");
    TovSDK::get().onShiMingResult_drelk(false);
    EXPECT_TRUE(shows("Node_renzhengFail"));
    tap(window->descendant("Btn_reset"));
    run(0.6f);
    submit("Wang Fang", "11010519491231002X");
    TovSDK::get().onShiMingResult_drelk(true);
    // Born on 31 December 1949, a player is 71 from 31 December 2020 to 30 December 2021, so this
    // number depends on the date the test's clock shows.
    EXPECT_EQ(Player::get().getShiMingAge(), 71);
    EXPECT_EQ(Store::getText(DataSave_DrelkShiMing_Born), "1949_12_31");
    for (const char* key : {DataSave_DrelkShiMing_Name, DataSave_DrelkShiMing_Zheng}) EXPECT_FALSE(Store::has(key));

    back();
    EXPECT_NE(UIManager::find<DrelkIosShiMingForm>(), nullptr);
    tap(window->descendant("Btn_game"));
    run(1);
    EXPECT_EQ(UIManager::find<DrelkIosShiMingForm>(), nullptr);

    // The next run knows the age without asking.
    Player::get().setShiMingAge(-1);
    DrelkIosShiMingForm::showShiMingRenZheng_drelk1(UIManager::find<PlainDressRoom>());
    EXPECT_EQ(UIManager::find<DrelkIosShiMingForm>(), nullptr);
    EXPECT_EQ(Player::get().getShiMingAge(), 71);
}

}  // namespace
