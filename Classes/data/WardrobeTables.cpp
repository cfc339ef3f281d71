/*
 * Builds the rows of the dress room's tables: garments, suits, model slots, styles, scenes and
 * pets. The constructors do the work once, adding folders to file names, splitting joined cells
 * and turning percentages into factors, so later readers get values ready for use. Language texts
 * are kept as LangText and resolved when they are asked for.
 */
#include "data/WardrobeTables.h"

#include "basics/TovUtils.h"
#include "data/ItemId.h"

using tov::TovUtils;

// `slotName` and `slotRes` are comma lists that run in parallel: the picture at an index belongs
// to the slot at the same index.
DressData::DressData(const Cells& row)
    : id(row.number("id")),
      suitId(row.number("suitId")),
      partTag(row.number("partTag")),
      aniType(row.number("aniType")),
      iconRes("res/pic/dress/dressIcon/" + row.text("iconRes")),
      slotName(TovUtils::SplitString(row.text("slotName"), ",")),
      slotRes(TovUtils::SplitString(row.text("slotRes"), ",")),
      fame(row.number("fame")),
      rare(row.number("rare")),
      sellType(row.number("sellType")),
      sellPrice(row.number("sellPrice")),
      buytype(row.number("buytype")),
      price(row.number("price")),
      name(row.lang("name")),
      themeStyle(row.joinedInts("themeStyle")) {
    // Pictures and slots belong together: none without the other.
    slotRes.resize(slotName.size());
    // Comes after the resize, so pictures beyond the last slot are already dropped when the folder
    // is put in front.
    for (std::string& picture : slotRes) picture.insert(0, "res/pic/dress/dressPic/");
}

// The two name columns end differently from what `lang` expects by default, so their endings are
// passed along.
SuitData::SuitData(const Cells& row)
    : id(row.number("id")),
      seedId(row.number("seedId")),
      showPic("res/pic/dress/suitShowPic/" + row.text("showPic")),
      dressIds(row.ints("dressIds")),
      fame(row.number("fame")),
      name(row.lang("name", "CN", "EN")),
      getpath(row.lang("getpath")),
      ways(row.ints("ways")) {}

std::string SuitData::getFullName() const { return getSuitName() + (Edition::chinese ? "" : " Suit"); }

PersonSpineData::PersonSpineData(const Cells& row)
    : id(row.number("id")), slotName(row.text("slotName")), attachName(row.text("attachName")) {}

ThemeModelData::ThemeModelData(const Cells& row)
    : id(row.number("id")), name(row.lang("name")), bgResPath("res/pic/thememodel/" + row.text("bgResPath")) {
    // One cell holds five numbers: the first four make the colour of the outline, the fifth is its
    // width.
    const auto colour = row.joinedInts<5>("wordColore");
    wordStrokeColor = eng::Color(colour[0], colour[1], colour[2], colour[3]);
    outLineWidth = colour[4];
}

ThemeRewardData::ThemeRewardData(const Cells& row)
    : id(row.number("id")), compNum(row.number("compNum")), rewardJbNum(row.number("rewardJbNum")) {}

SceneSelData::SceneSelData(const Cells& row)
    : id(row.number("id")),
      sceneType(row.number("sceneType")),
      unlockType(row.number("unlockType")),
      unlockNum(row.number("unlockNum")),
      name(row.lang("name")),
      info(row.lang("info")),
      getPath(row.lang("getPath")) {
    // The scene type picks the folder for the icon, the picture and the layers behind, so garden
    // and dress room files stay apart.
    const std::string folder = sceneType == 1 ? "res/pic/land/" : "res/pic/dress/";
    iconRes = folder + row.text("iconRes");
    picRes = folder + row.text("picRes");
    // Two scenes have layers of their own and the rest keep an empty list. The order matters, with
    // the farthest first.
    if (id == scene::fields) behind = {folder + "scene_1001_sky.png"};
    if (id == scene::waterside) behind = {folder + "bg_1.png", folder + "bg_2.png"};
    // The name follows from the id: a garden scene 1234 would get
    // "res/pic/land/scene_1234_pond.png". Dress room scenes leave it empty, as the Glass House
    // does.
    if (sceneType == 1 && id != scene::glassHouse) pond = folder + "scene_" + std::to_string(id) + "_pond.png";
}

// The size is given in percent, so 80 becomes 0.8, while the position is taken over as it stands.
PetData::PetData(const Cells& row)
    : id(row.number("id")),
      petName(row.lang("petName")),
      petPath1(row.text("petPath1")),
      petPath2(row.text("petPath2")),
      petIcon(row.text("petIcon")),
      petPriceType(row.number("petPriceType")),
      petPrice(row.number("petPrice")),
      conditionSuitId(row.number("conditionSuitId")),
      petNormalAnim(row.text("petNormalAnim")),
      petActiveAnim1(row.text("petActiveAnim1")),
      petActiveAnim2(row.text("petActiveAnim2")),
      petActiveAnim3(row.text("petActiveAnim3")),
      petActiveAnim4(row.text("petActiveAnim4")),
      scale(row.number("scale") / 100.0f),
      petInfo(row.lang("petInfo")),
      petUnlockInfo(row.lang("petUnlockInfo")),
      petTalk(row.lang("petTalk")),
      petPos(row.number("petPosx"), row.number("petPosy")) {}
