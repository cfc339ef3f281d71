// The check of what the game shows: every picture that a table names is drawn, every layout and skeleton fits together,
// and the skeletons have what the tables ask of them.
#include <SDL.h>
#include <gtest/gtest.h>

#include <filesystem>
#include <fstream>
#include <map>
#include <regex>
#include <set>
#include <sstream>

#include "anim/Skeleton.h"
#include "base/Log.h"
#include "basics/TovLayout.h"
#include "data/EventData.h"
#include "data/GameTables.h"
#include "draw/Art.h"
#include "minigames/MiniGTools.h"
#include "store/Files.h"
#include "ui/Layout.h"
#include "ui/frame/SoundManage.h"

namespace {

namespace fs = std::filesystem;

/// Files below a folder of the game with this ending, without it, from "res/" on.
std::vector<std::string> filesBelow(const std::string& folder, const std::string& ending) {
    // Paths are made relative to the base and get forward slashes, so they can be handed to the
    // engine as names. With the ending ".csb.json", "res/ui/a.csb.json" becomes "res/ui/a".
    std::vector<std::string> found;
    for (const auto& file : fs::recursive_directory_iterator(eng::Files::base() + "/" + folder)) {
        const std::string path = file.path().lexically_relative(eng::Files::base()).generic_string();
        if (path.ends_with(ending)) found.push_back(path.substr(0, path.size() - ending.size()));
    }
    return found;
}

/// One line a fault, so that the whole list is seen at once.
std::string lines(const std::vector<std::string>& faults) {
    // Each fault begins with a line break, so the list starts below the text that comes before it.
    // Without faults the result is empty.
    std::string all;
    for (const std::string& fault : faults) all += "\n  " + fault;
    return all;
}

// Gathers picture paths first and looks them up in one go, so a picture that many rows name is
// looked up and reported once.
class Pictures {
  public:
    // An empty path is kept like any other, so callers leave out a field that may be empty before
    // they add it.
    void add(const std::string& path) { paths_.insert(path); }
    void add(const LangText& path) {
        // Tiles of a dice board without a reward have none.
        if (!path.cn.empty() || !path.en.empty()) add(path.cn), add(path.en);
    }
    // Besides the list that it returns, this raises the warning count through svg(). A test that
    // compares the count must call it first.
    std::vector<std::string> missing() const {
        std::vector<std::string> out;
        for (const std::string& path : paths_) {
            if (!eng::Art::get().exists(path)) out.push_back(path);
            eng::Art::get().svg(path);  // warns of a template's words that nothing fills
        }
        return out;
    }

  private:
    std::set<std::string> paths_;
};

TEST(ResourcesTest, EveryPictureOfATableIsDrawn) {
    const GameTables t;
    const EventDataList events(ConfigDataCenter::get().EventConfig());
    // Taken after the tables are made, so that only warnings from the pictures count, not those
    // from the tables' constructors.
    const int warnings = eng::warningCount();
    Pictures pictures;
    for (const auto& [id, row] : t.seeds.rows()) pictures.add(row.iconRes);
    for (const auto& [id, row] : t.resPaths.rows()) pictures.add(row.path);
    for (const auto& [id, row] : t.yaoshuis.rows()) pictures.add(row.iconRes);
    for (const auto& [id, row] : t.suits.rows()) pictures.add(row.showPic);
    for (const auto& [id, row] : t.themeModels.rows()) pictures.add(row.bgResPath);
    for (const auto& [id, row] : t.pets.rows()) pictures.add(row.petIcon);
    for (const auto& [id, row] : t.achives.rows()) pictures.add(row.iconRes);
    for (const auto& [id, row] : t.renwus.rows()) pictures.add(row.iconRes);
    for (const auto& [id, row] : t.onLines.rows()) pictures.add(row.rewardPicPath);
    for (const auto& [id, row] : t.signs.rows()) pictures.add(row.rewardRes);
    for (const auto& [id, row] : t.loads.rows()) pictures.add(row.resPath);
    for (const auto& [id, row] : events.rows()) pictures.add(row.eventPicPath);
    for (const auto& [id, row] : t.dresses.rows()) {
        pictures.add(row.iconRes);
        for (const std::string& picture : row.slotRes) pictures.add(picture);
    }
    for (const auto& [id, row] : t.scenes.rows()) {
        pictures.add(row.iconRes);
        // A scene may do without a pond, and an empty path would be looked up like a real one.
        if (!row.pond.empty()) pictures.add(row.pond);
        // The scene's own picture joins the layers behind it, because each of them needs a second
        // picture, the one that besideOf names.
        std::vector<std::string> layers = row.behind;
        layers.push_back(row.picRes);
        for (const std::string& layer : layers) pictures.add(layer), pictures.add(TovLayout::besideOf(layer));
    }
    // The three boards have the same row type, so pointers to them fit into one list and no table
    // is copied.
    for (const auto* board : {&t.xhxlRewards.rows(), &t.xrj2021XCRewards.rows(), &t.shiYi2021SweetRewards.rows()}) {
        for (const auto& [id, row] : *board) pictures.add(row.rewardIcon);
    }
    // The getters are asked once under each edition, so the pictures of both are gathered in one
    // run. The flag is global and stays true after the loop.
    for (bool chinese : {false, true}) {
        Edition::chinese = chinese;
        for (const auto& [id, row] : t.libaos.rows()) {
            pictures.add(row.getTitlePicRes1());
            pictures.add(row.getTitlePicRes2());
            pictures.add(row.getIconRes());
            pictures.add(row.getIconRes2());
        }
    }
    // Must come before the warnings are compared, since the templates are filled in here.
    const std::vector<std::string> missing = pictures.missing();
    EXPECT_TRUE(missing.empty()) << missing.size() << " missing:" << lines(missing);
    EXPECT_EQ(eng::warningCount(), warnings);
}

TEST(ResourcesTest, NoRuleHidesADrawing) {
    for (const std::string& picture : filesBelow("res/pic", ".svg")) {
        // Without a "{" the text that Art gives must be the file's own text, byte for byte. A
        // drawing with "{" is a template and may come out different.
        const std::string drawing = eng::Files::readText(picture + ".svg"), shown = eng::Art::get().svg(picture);
        EXPECT_TRUE(shown == drawing || drawing.find('{') != drawing.npos) << picture;
    }
}

/// How many points of its outermost rows and columns are drawn.
int drawnAtTheEdge(const std::string& picture) {
    // The surface belongs to this function, which frees it after counting.
    SDL_Surface* drawn = eng::Art::get().draw(picture, 1);
    const auto covered = [drawn](int x, int y) {
        // The fourth byte of a point is its alpha. Rows are pitch bytes apart, which may be more
        // than 4 * w. Faint points of a smoothed edge, up to 150 of 255, do not count.
        return static_cast<const Uint8*>(drawn->pixels)[y * drawn->pitch + 4 * x + 3] > 150;
    };
    int points = 0;
    // Corners belong to a row and a column and count twice: a fully covered picture of 10 by 10
    // gives 20 + 20 = 40, though its edge has 36 points.
    for (int x = 0; x < drawn->w; x++) points += covered(x, 0) + covered(x, drawn->h - 1);
    for (int y = 0; y < drawn->h; y++) points += covered(0, y) + covered(drawn->w - 1, y);
    SDL_FreeSurface(drawn);
    return points;
}

TEST(ResourcesTest, GarmentsAndFlowersAreWholeAndNotCut) {
    const GameTables t;
    const int warnings = eng::warningCount();
    std::vector<std::string> things, cut;
    for (const auto& [id, row] : t.dresses.rows()) things.push_back(row.iconRes);
    for (const auto& [id, row] : t.seeds.rows()) things.push_back(row.iconRes);
    // Of the general paths only those with "/seed/10" in the English path are tested; other
    // pictures may well reach their edge.
    for (const auto& [id, row] : t.resPaths.rows())
        if (row.path.en.find("/seed/10") != std::string::npos) things.push_back(row.path.en);
    // A few points may touch the edge: 6 still pass, 7 mean that the drawing is cut off. A covered
    // corner uses up two of them.
    for (const std::string& thing : things)
        if (drawnAtTheEdge(thing) > 6) cut.push_back(thing);
    // Guards against tables that come out empty or short, with which the check for cut drawings
    // would pass without having looked at much.
    EXPECT_GT(things.size(), 800u);
    EXPECT_TRUE(cut.empty()) << lines(cut);
    EXPECT_EQ(eng::warningCount(), warnings) << "a word is missing, or a part";
}

// A slot stretches what it gets into its own place: pictures of another size would sit askew.
TEST(ResourcesTest, PicturesOfASlotShareTheirSize) {
    // For each slot name, the size of the first picture met for it; the later ones are measured
    // against that.
    std::map<std::string, eng::Size> sizes;
    const GameTables t;
    for (const auto& [id, row] : t.dresses.rows()) {
        // Names and pictures belong together by their index. The shorter list sets the end, so
        // neither is read past its last entry.
        for (size_t i = 0; i < row.slotName.size() && i < row.slotRes.size(); i++) {
            const eng::Size size = eng::Art::get().size(row.slotRes[i]);
            // try_emplace stores the size only if the slot is new and otherwise hands back the
            // stored one. So the first picture is compared with itself. If a slot has 100 x 200
            // and a later picture has 100 x 210, the later one is reported.
            EXPECT_EQ(sizes.try_emplace(row.slotName[i], size).first->second, size) << row.slotRes[i];
        }
    }
}

TEST(ResourcesTest, EveryLayoutFits) {
    for (const std::string& layout : filesBelow("res/ui", ".csb.json")) {
        if (layout.starts_with("res/ui/blocks/")) continue;  // checked where they are used
        // The files end in ".csb.json", but the engine is asked for a layout by its name with
        // ".csb", so that ending is put back.
        const std::vector<std::string> faults = eng::Layout::check(layout + ".csb");
        EXPECT_TRUE(faults.empty()) << lines(faults);
    }
    // The names are separated by white space, so no name in this file may contain a blank.
    std::istringstream ahead(eng::Files::readText("res/ui/layouts.txt"));
    for (std::string layout; ahead >> layout;) EXPECT_TRUE(eng::Layout::exists(layout)) << layout;
}

/// Words that children stumbled over, or that name a second time what has a name already: see tools/tables/words.md.
TEST(ResourcesTest, OneThingHasOneName) {
    // On the left is a piece of a regular expression, on the right the advice that goes into the
    // message. The expressions see bytes, not signs, so the row with \xe4-\xe9 spells out a
    // Chinese sign as three bytes, followed by a Latin mark.
    const std::pair<const char*, const char*> names[] = {
        {"garments?", "clothes, or a piece"},
        {"breed\\w*", "greenhouse, grow"},
        {"take it|taken", "collect"},
        {"arena", "Flower Show"},
        {"竞技场", "花展"},
        {"许愿笺", "许愿卡"},
        {"载入", "加载"},
        {"翻牌次数", "翻牌机会"},
        {"鲜花展", "花展"},
        {"(金秋|夏日|圣诞)通行证", "赛季通行证"},
        {"渔网", "纸网"},
        {"任意步卡", "步数卡"},
        {"植物(?!学家)", "花"},
        {"“关于”", "关于和客服"},
        {"[0-9]+钻石", "颗钻石"},
        {"获得|获取", "得到, or 领"},
        {"不足", "不够"},
        {"即可", "就能"},
        {"任意", "任何"},
        {"充值|消费", "用真钱买"},
        {"首次", "第一次"},
        {"累计", "一共"},
        {"前往", "去"},
        {"观看", "看"},
        {"拥有", "有"},
        {"变异", "新的花"},
        {"福利", "礼物"},
        {"无法|未能", "不能"},
        {"出售", "卖"},
        {"剩余", "还剩"},
        {"当前", "现在"},
        {"[\xe4-\xe9][\x80-\xbf]{2}[,.!?:;]", "a Chinese mark"},
        {"[a-z]+ ?…", "three dots: in English the sign hangs in the air"}};
    // Takes a quoted text that begins with a capital or has a byte outside ASCII: "Play again" is
    // tested, "btn_close" is not.
    const std::regex text(R"re("([A-Z][^"]*|[^"]*[\x80-\xff][^"]*)")re");  // no names of nodes and files
    // The word must stand alone: "taken" is found in "is taken." but not in "mistaken". The bytes
    // of Chinese signs are no word characters in the C locale, so a Chinese word is also found in
    // the middle of a sentence. The brackets keep alternatives such as "take it|taken" together.
    const auto wrong = [](const std::string& words) {
        return std::regex("(^|[^\\w])(" + words + ")([^\\w]|$)", std::regex::icase);
    };
    std::string all;
    for (const auto& [word, better] : names) all += (all.empty() ? "" : "|") + std::string(word);
    // All words in one expression, built once. Only a text that it hits goes through the single
    // words below, where an expression is built for each word and would be slow for all texts.
    const std::regex any = wrong(all);
    std::vector<std::string> faults;
    for (const char* folder : {"res/ui", "res/config"}) {
        for (const std::string& name : filesBelow(folder, ".json")) {
            if (name.starts_with("res/ui/drelk/")) continue;  // in the words of the law
            const std::string file = eng::Files::readText(name + ".json");
            for (std::sregex_iterator it(file.begin(), file.end(), text), end; it != end; ++it) {
                const std::string said = (*it)[1];
                if (!std::regex_search(said, any)) continue;
                // There is no stop at the first hit, so a text with two wrong words is reported
                // twice, each time with its own advice.
                for (const auto& [word, better] : names)
                    if (std::regex_search(said, wrong(word))) faults.push_back(name + ": \"" + said + "\": " + better);
            }
        }
    }
    EXPECT_TRUE(faults.empty()) << lines(faults);
}

// What the code writes in quotes: whole names, and folders or beginnings that it completes.
TEST(ResourcesTest, EverythingThatTheCodeNamesIsThere) {
    // Asks for at least one folder and a known ending: "a/b.png" is found, "b.png" is not, nor is
    // a name that the code puts together from pieces.
    const std::regex quoted("\"((?:[A-Za-z0-9_]+/)+[A-Za-z0-9_-]+\\.(?:png|jpg|plist|atlas|json|csb|ogg))\"");
    std::set<std::string> missing;
    for (const auto& file : fs::recursive_directory_iterator(eng::Files::base() + "/Classes")) {
        if (file.path().extension() != ".cpp") continue;
        std::ifstream in(file.path());
        const std::string code{std::istreambuf_iterator<char>(in), {}};
        for (std::sregex_iterator found(code.begin(), code.end(), quoted), end; found != end; ++found) {
            std::string name = (*found)[1];
            // Has to come before the two lines that add "res/ui/" or "res/pic/": with "res/" in
            // front, the name is left as it is there.
            if (file.path().parent_path().filename() == "minigames" && !name.starts_with("res/"))
                name = "res/Minigames_ch/" + name;  // theirs all lie there
            const auto is = [&](const char* ending) { return name.ends_with(ending); };
            // A name without "res/" is completed by its kind: "a/b.csb" is looked for as
            // "res/ui/a/b.csb" and "a/b.png" as "res/pic/a/b.png".
            const std::string layout = name.starts_with("res/") ? name : "res/ui/" + name;
            const std::string picture = name.starts_with("res/") ? name : "res/pic/" + name;
            // Layouts and pictures are asked of the engine, because their files have other names
            // than the code writes. A ".plist" lies there as ".plist.json". What is left, such as
            // ".ogg" or ".atlas", must be found under the very name.
            const bool there = is(".csb")                 ? eng::Layout::exists(layout)
                               : is(".plist")             ? !eng::Files::find(name + ".json").empty()
                               : is(".png") || is(".jpg") ? eng::Art::get().exists(picture)
                                                          : !eng::Files::find(name).empty();
            // Reported with the source file that names it. The set keeps a name that stands twice
            // in one file from being listed twice.
            if (!there) missing.insert(file.path().filename().string() + ": " + name);
        }
    }
    EXPECT_TRUE(missing.empty()) << lines({missing.begin(), missing.end()});
}

TEST(ResourcesTest, ParticlesSoundsAndMoodsHaveAllTheirFiles) {
    std::vector<std::string> missing;
    const int warnings = eng::warningCount();
    for (const std::string& particles : filesBelow("res", ".plist.json")) {
        const std::string text = eng::Files::readText(particles + ".plist.json");
        // Any quoted text in a particle file that begins with "res/" is taken for a picture.
        const std::regex picture("\"(res/[^\"]+)\"");
        for (std::sregex_iterator found(text.begin(), text.end(), picture), end; found != end; ++found)
            if (!eng::Art::get().exists((*found)[1])) missing.push_back(particles + ": " + (*found)[1].str());
    }
    // The sounds are numbered from 0 without a gap, and the first empty path is the end. An empty
    // path in the middle would leave the later sounds unchecked.
    for (int id = 0; !SoundMapping::getSoundPath(static_cast<RES_SOUND_ID>(id)).empty(); ++id) {
        const std::string sound = SoundMapping::getSoundPath(static_cast<RES_SOUND_ID>(id));
        if (eng::Files::find(sound).empty()) missing.push_back(sound);
    }
    for (const char* mood :
         {"spring", "may", "boat", "summer", "autumn", "halloween", "christmas", "shop", "daily", "breeding"}) {
        for (const std::string& piece : filesBelow("res/art/mood", ".svg")) {
            const std::string name = fs::path(piece).filename().string();
            // Only a piece that also has a drawing in res/pic/ui can be asked for as a picture of
            // a mood.
            if (!fs::exists(eng::Files::base() + "/res/pic/ui/" + name + ".png.svg")) continue;  // an ornament
            // The text itself is not needed. The call is made for the warnings that it may give,
            // which are compared at the end. A piece "x" in the mood "may" is asked for as
            // "res/pic/mood/may/x.png".
            eng::Art::get().svg("res/pic/mood/" + std::string(mood) + "/" + name + ".png");
        }
    }
    EXPECT_TRUE(missing.empty()) << lines(missing);
    EXPECT_EQ(eng::warningCount(), warnings);
}

TEST(ResourcesTest, EverySkeletonFits) {
    const std::vector<std::string> skeletons = filesBelow("res/spine", ".atlas");
    // If the folder were empty or had moved, the loop would check nothing and the test would pass.
    EXPECT_GT(skeletons.size(), 10u);
    for (const std::string& skeleton : skeletons) {
        // The two files of a skeleton are paired by name, so an atlas whose .json is called
        // otherwise does not fit.
        const std::vector<std::string> faults = eng::Skeleton::faults(skeleton + ".json", skeleton + ".atlas");
        EXPECT_TRUE(faults.empty()) << lines(faults);
    }
}

TEST(ResourcesTest, EveryMiniGameFits) {
    const int warnings = eng::warningCount();
    for (const std::string& layout : filesBelow("res/Minigames_ch", ".json")) {
        // The folder holds other .json files too, such as the armatures below, which are no
        // layouts.
        if (!fs::path(layout).filename().string().starts_with("Mini_")) continue;
        const std::vector<std::string> faults = eng::Layout::check(layout + ".json");
        EXPECT_TRUE(faults.empty()) << lines(faults);
    }
    Pictures names;
    for (const bool chinese : {false, true}) {
        Edition::chinese = chinese;
        // The picture with a game's name depends on the edition, so both are gathered before they
        // are looked up.
        for (const MiniGameData& game : miniGameDatas) names.add("res/" + MiniGTools::wordPicture(game.namePicture));
    }
    const std::vector<std::string> missing = names.missing();
    EXPECT_TRUE(missing.empty()) << lines(missing);

    // First the sheet with the pictures, then the armature that is drawn from it.
    const std::pair<std::string, std::string> armatures[] = {{"HitMouse/hitmouse", "HitMouse/HitMouseAni"},
                                                             {"FindCat/FindCatAni", "FindCat/FindCatAni"}};
    for (const auto& [sheet, armature] : armatures) {
        // The sheet has to be there before the armature is checked. It is removed afterwards, so
        // that the second armature cannot pass with pictures from the first one's sheet.
        eng::SpriteSheets::add("res/Minigames_ch/" + sheet + ".plist");
        const std::vector<std::string> faults = eng::Skeleton::faults("res/Minigames_ch/" + armature + ".json", "");
        EXPECT_TRUE(faults.empty()) << lines(faults);
        eng::SpriteSheets::remove("res/Minigames_ch/" + sheet + ".plist");
    }
    // Drained before the count is compared, so that a warning given on release counts as well.
    eng::ReleasePool::drain();
    EXPECT_EQ(eng::warningCount(), warnings);
}

TEST(ResourcesTest, ModelAndPetsHaveWhatTheTablesName) {
    const GameTables t;
    std::vector<std::string> missing;
    // Nothing here deletes the skeletons; the pool is drained at the very end, after their last
    // use.
    const eng::Skeleton* model =
        eng::Skeleton::create("res/spine/person/pemtiora.json", "res/spine/person/pemtiora.atlas");
    // A slot that the table names but the model lacks would leave nowhere to put a garment.
    for (const auto& [id, row] : t.personSpines.rows()) {
        if (!model->hasSlot(row.slotName)) missing.push_back("slot " + row.slotName);
    }
    for (const char* animation : {"idle", "duanqun", "changqun", "jinshenyi"}) {
        if (!model->hasAnimation(animation)) missing.push_back(animation);
    }
    for (const auto& [id, pet] : t.pets.rows()) {
        // The skeleton comes first and the atlas second, as for the model above. In the table the
        // numbers run the other way: petPath2 is the skeleton, petPath1 the atlas.
        const eng::Skeleton* skeleton = eng::Skeleton::create(pet.petPath2, pet.petPath1);
        for (const std::string& animation :
             {pet.petNormalAnim, pet.petActiveAnim1, pet.petActiveAnim2, pet.petActiveAnim3, pet.petActiveAnim4}) {
            // The skeleton's path goes into the message, because pets may share the names of their
            // animations.
            if (!skeleton->hasAnimation(animation)) missing.push_back(pet.petPath2 + " " + animation);
        }
    }
    EXPECT_TRUE(missing.empty()) << lines(missing);
    eng::ReleasePool::drain();
}

}  // namespace
