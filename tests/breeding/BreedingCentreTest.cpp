// The breeding centre: what blends into what, and at which visits its gift packs come along.
#include <algorithm>
#include <memory>
#include <set>

#include "GameTest.h"
#include "breeding/PeiYuHeChengNode.h"
#include "breeding/Recipes.h"
#include "data/GardenTables.h"
#include "data/SaveKeys.h"
#include "desktop/StandInHost.h"

using namespace eng;
using W = WINDOW_ID;

namespace {

class BreedingCentreTest : public GameTest {
  protected:
    // The member host_ is built before this body runs, so a finished host is handed over. The
    // destructor withdraws it before the member goes.
    BreedingCentreTest() { HostCalls::use(host_); }
    ~BreedingCentreTest() override { HostCalls::use(nullptr); }
    std::shared_ptr<StandInHost> host_ = std::make_shared<StandInHost>();
};

TEST_F(BreedingCentreTest, TwoSeedsBlendByRecipeElseIntoAGradeBetweenTheirs) {
    const SeedDataList& seeds = Player::get().getSeedDataList();
    const std::vector<int> all = seeds.getBtweenFameSeedIds(1, 9);
    // Both loops take all seeds, so each pair comes in both orders and each seed also meets
    // itself.
    for (const int a : all)
        for (const int b : all) {
            const int result = PeiYuHeChengNode::blend(a, b);
            // A recipe goes before the rule of grades, so its result may lie outside the grades of
            // the two seeds.
            const auto recipe = std::ranges::find_if(recipes, [&](const Recipe& one) { return one.makes(a, b); });
            if (recipe != std::end(recipes)) {
                EXPECT_EQ(result, recipe->result);
                continue;
            }
            // Given a list, std::minmax returns values and not references, so nothing dangles once
            // the list is gone.
            const auto [low, high] = std::minmax({seeds.row(a).grade(), seeds.row(b).grade()});
            ASSERT_TRUE(seeds.row(result).grade() >= low && seeds.row(result).grade() <= high) << a << " " << b;
        }
}

TEST_F(BreedingCentreTest, PacksComeAlongNowAndThen) {
    host_->answer("canPayEstimate", "true");
    Store::setBool(DataSave_PeiYuShopInfoHaveShow, true);
    enterGame();
    std::set<int> opening, closing;  // the visits
    // The pack is closed as soon as it is seen; otherwise the one from the opening would be
    // counted again at the closing.
    const auto offered = [] {
        Form* pack = UIManager::findForm(W::PeiYuOpenLiBaoForm);
        if (pack) pack->close();
        run(0.5f);
        return pack != nullptr;
    };
    for (int visit = 1; visit <= 13; ++visit) {
        ASSERT_TRUE(UIFactory::open(W::PeiYuCenterForm));
        run(0.5f);
        if (offered()) opening.insert(visit);
        back();
        run(0.5f);
        if (offered()) closing.insert(visit);
    }
    // Thirteen visits show the rhythm: every fifth opening from the second on, and every third
    // closing. At visit 12 both come.
    EXPECT_EQ(opening, (std::set{2, 7, 12}));
    EXPECT_EQ(closing, (std::set{3, 6, 9, 12}));
}

}  // namespace
