/*
 * Describes things worth counting as constant data and sends them out through one function
 * pointer. `adjust`, `um` and `event` each fill one `Count`; a `Moment` holds up to three, either
 * as a constant or as the result of a function that works a number out from a level, day or id.
 * `report` walks the slots and calls `Moment::hear` with the same value for each filled one.
 * `hear` is shared by the whole program and does nothing until it is assigned. Only `achievement`
 * and the functions built on `oneEvent` check their argument.
 */
#pragma once
// What the makers of the game count. Each moment has one name here, whoever counts it:
//
//     report(moment::wheelVideo);
//     report(moment::taskPaid(id), id - 1000);  // the value goes with the named event
//
// `adjust` and `um` are two services; tables turn their numbers into what each edition calls them. The third takes
// names as they are. A moment lists them in the order in which they hear of it.
#include <string>

namespace moment {

// `nobody` is zero and the default of `Count`, so an unfilled slot of a moment carries it, and
// `report` passes over such slots.
enum class Service : char { nobody, adjust, um, event };
struct Count {
    Service service = Service::nobody;
    int id = 0;
    // Set for named events alone, otherwise an empty string and not null. Only the pointer is
    // kept, so the text must outlive the moment, as literals do.
    const char* name = "";
};
constexpr Count adjust(int id) { return {Service::adjust, id}; }
constexpr Count um(int id) { return {Service::um, id}; }
constexpr Count event(const char* name) { return {Service::event, 0, name}; }

}  // namespace moment

struct Moment {
    // No length is kept beside the slots. A fourth count needs a larger array and another
    // constructor parameter with its initialiser; the loop in `report` follows the array's size by
    // itself.
    moment::Count counts[3];

    constexpr Moment() = default;
    // Being implicit, it lets the functions below write `return {um(...)}`; with `explicit` those
    // returns would no longer compile. Counts left out become `nobody`.
    constexpr Moment(moment::Count first, moment::Count second = {}, moment::Count third = {})
        : counts{first, second, third} {}

    /// The gateway to the host carries it out; without it nobody counts.
    static inline void (*hear)(const moment::Count& count, const std::string& value) = [](const auto&, const auto&) {};
};

void report(const Moment& moment, const std::string& value = {});
// Turns the number into decimal text, so `hear` deals with strings alone. A literal 0 picks this
// version too, since int is its exact type, and arrives as "0".
inline void report(const Moment& moment, int value) { report(moment, std::to_string(value)); }

namespace moment {

// --- the player ---
inline constexpr Moment firstStart{event("thefirst_open")};
inline constexpr Moment plantedToday{adjust(1251)}, plantedMuchToday{adjust(1252)};
inline constexpr Moment tourDone{adjust(1019), um(1069)};
// The `um` numbers are packed closely: level 30 gives 1030, and 1031 already belongs to
// `achievement(1004)`.
constexpr Moment level(int reached) { return {um(1000 + reached)}; }  ///< up to 30
inline constexpr Moment levelUp{event("rank_act")};
inline constexpr Moment level10{adjust(1002)}, level20{adjust(1003)}, topLevel{adjust(1001)};
// Levels 1 to 6 give `adjust` 1219 to 1224. The neighbours are taken: 0 would count as day 15 of
// `eventSign`, 7 as `onlineGifts`.
constexpr Moment levelLeft(int level) { return {adjust(1218 + level)}; }  ///< up to 6
inline constexpr Moment garments{event("clothing_act")}, suits{event("suit_act")};
// Whole-number division: 10 gives 1253 and 20 gives 1254, but 25 gives 1254 again, so the caller
// must choose when to report. Below 10 the result is 1252, which is `plantedMuchToday`.
constexpr Moment everyTenthSuit(int complete) { return {adjust(1252 + complete / 10)}; }
// Maps 1038, 1039 and 1040 to 1063, 1064 and 1065. Just outside lie `openScenesVideo` with 1062
// and `plantInfo` with 1066, so any other value would land on foreign numbers.
constexpr Moment suit(int complete) { return {um(1063 + complete - 1038)}; }  ///< 1038 to 1040

// --- garden ---
inline constexpr Moment plotOpened{um(1057)}, plotUnlocked{event("unlock_land")}, planted{event("plant_daily")};
inline constexpr Moment harvest{um(1257), adjust(1203)};
inline constexpr Moment plantInfo{um(1066), adjust(1015)};
inline constexpr Moment finishPlantOffered{adjust(1011)}, finishPlantVideo{adjust(1115)};
inline constexpr Moment finishPlantWatched{adjust(1012), event("ad_plant")}, finishPlantForGems{event("gem_plant")};
inline constexpr Moment callShown{um(1067), adjust(1016)};
inline constexpr Moment callAgainOffered{adjust(1007)}, callAgainVideo{um(1068), adjust(1017)};
inline constexpr Moment callAgainWatched{adjust(1013)};
inline constexpr Moment potionsWithVideo{adjust(1014)};
inline constexpr Moment potionOffered{um(1093), adjust(1065)}, potionVideo{um(1094), adjust(1066)};
inline constexpr Moment potionTaken{event("gem_buytool")};
inline constexpr Moment diceFound{um(1206)}, wishPaperFound{um(1228)}, cardTurnFound{adjust(1191)};

// --- seed synthesis (hecheng) ---
inline constexpr Moment synthesisFromHud{adjust(1119)}, synthesisFromCall{adjust(1119), um(1188)};
inline constexpr Moment keptForSynthesis{adjust(1120)};
inline constexpr Moment synthesisOpened{adjust(1117), um(1141)}, synthesisVideo{adjust(1118), um(1142)};
inline constexpr Moment synthesisForGems{adjust(1121), um(1135), event("Mix_gem_Mixcenter")};
inline constexpr Moment synthesisWatched{adjust(1122), um(1136), event("Mix_AD_Mixcenter")};
inline constexpr Moment synthesisFailed{um(1137)}, synthesisSeed{um(1138)}, synthesisGoodSeed{um(1139)};
inline constexpr Moment synthesisGarment{um(1140)};

// --- the breeding centre (peiyu) ---
inline constexpr Moment breedingTried{um(1149)};
inline constexpr Moment blendingPage{adjust(1107)};
inline constexpr Moment breedingShop{adjust(1132), um(1143)}, breedingPage{adjust(1134), um(1145)};
inline constexpr Moment breedingTicketUsed{event("in_growcenter"), adjust(1145), um(1158)};
inline constexpr Moment breedingBegun{um(1165)}, seedBred{um(1164)}, breedingFinishedForGems{um(1166)};
inline constexpr Moment breedFasterVideo{adjust(1135), um(1146)};
inline constexpr Moment breedFasterWatched{adjust(1146), event("material_AD_growcenter")};
inline constexpr Moment breedingHalved{um(1167)}, breedingFinishedForVideo{um(1168)};
inline constexpr Moment seedsBlended{adjust(1147), um(1159)}, blended{um(1163)}, blendedWell{um(1162)};
inline constexpr Moment recipesOpened{adjust(1148), um(1160)}, recipes{adjust(1136), um(1147)};
inline constexpr Moment recipeVideo{adjust(1137), um(1148)};
inline constexpr Moment recipeWatched{event("mix_AD_growcenter"), adjust(1149), um(1161)};
inline constexpr Moment breedingShopVideo{adjust(1133), um(1144)};
// This and the three moments below share one named event; only the `adjust` numbers, 1141 to 1144,
// tell them apart.
inline constexpr Moment breedingTicketWatched{event("ticket_AD_growcenter"), adjust(1141)};
inline constexpr Moment breedingTicketsWatched{event("ticket_AD_growcenter"), adjust(1142)};
inline constexpr Moment magicSeedWatched{event("ticket_AD_growcenter"), adjust(1143)};
inline constexpr Moment materialWatched{event("ticket_AD_growcenter"), adjust(1144)};
// The numbers 1150 to 1157 are free for it, between `breedingTried` with 1149 and
// `breedingTicketUsed` with 1158, so `offer` has to stay within 0 to 7.
constexpr Moment breedingGoodsPaid(int offer) { return {um(1150 + offer)}; }  ///< by its place, without the ticket's

// --- the buttons around the screen ---
inline constexpr Moment benefitsDrawer{um(1182)}, controlDrawer{um(1186)}, shopsDrawer{um(1189)};
inline constexpr Moment playerButton{um(1179)}, eventsButton{um(1180)}, onlineGiftsButton{um(1185)};
inline constexpr Moment freeSeedsButton{um(1183)}, synthesisButton{um(1188)}, petsButton{um(1191)};
inline constexpr Moment albumButton{um(1187)}, wheelButton{um(1184)}, scenesButton{um(1192)};
inline constexpr Moment capsulesButton{um(1193)}, passButton{um(1194)}, shopButton{um(1190)};
inline constexpr Moment newSuitButton{event("new_clothes_banner")};
inline constexpr Moment giftBoxOffered{adjust(1004)}, giftBoxVideo{adjust(1008), um(1060)},
    giftBoxWatched{adjust(1050)};

// --- rewards ---
inline constexpr Moment videoWatched{adjust(1085)};
inline constexpr Moment rewardShown{um(1089), adjust(1061)}, bonusVideo{adjust(1116)};
inline constexpr Moment moreCoinsOffered{adjust(1090)}, moreCoinsVideo{um(1090), adjust(1062)};
inline constexpr Moment moreCoinsStarted{adjust(1058)}, yetMoreCoins{adjust(1175), event("double_AD")};
inline constexpr Moment yetMoreCoinsWatched{adjust(1176), event("double_AD")};
inline constexpr Moment moneyDoubled{adjust(1098), event("double_AD")}, doubled{event("double_AD")};
inline constexpr Moment unlockTold{adjust(1063), um(1091)};
inline constexpr Moment levelUpGemsOffered{adjust(1059)}, levelUpGemsVideo{adjust(1064), um(1092)};
inline constexpr Moment levelUpGemsStarted{adjust(1060)};
inline constexpr Moment gemsVideoOffered{adjust(1029), um(1072)}, gemsVideo{adjust(1030), um(1073)};

// --- wardrobe ---
inline constexpr Moment dressRoom{adjust(1018)};
// Place 1 gives 1020. Place 0 would repeat the `adjust` number of `tourDone` and place 5 that of
// `newcomerBoard`, so only 1 to 4 have numbers of their own.
constexpr Moment arenaPlace(int place) { return {adjust(1019 + place)}; }
inline constexpr Moment openScenesOffered{adjust(1005)}, openScenesVideo{adjust(1010), um(1062)};
inline constexpr Moment openScenesWatched{adjust(1250)}, sceneWatched{adjust(1098), event("store_AD")};
inline constexpr Moment petShopOpened{event("store_open_rabbit")};
// The three elf functions use neighbouring `um` pairs: tapped 1076 and 1077, offered 1078 and
// 1079, bought 1080 and 1081. A pet 1003 would be tapped as 1078, the number for offering pet
// 1001.
constexpr Moment elfTapped(int pet) { return {um(pet + 75)}; }  ///< pets 1001 and 1002
constexpr Moment elfOffered(int pet) { return {um(pet + 77)}; }
// Any pet but 1001 gets the second name. Pet 1002 gives `um` 1081 and `adjust` 1249; the next
// numbers belong to `capsuleTokens` and `openScenesWatched`.
constexpr Moment elfBought(int pet) {
    return {event(pet == 1001 ? "store_sunfiowerElves" : "store_CherryElves"), um(pet + 79), adjust(pet + 247)};
}

// --- daily ---
inline constexpr Moment surpriseOpened{event("signin_open")};
// The days fill `adjust` 1204 to 1218, between `harvest` with 1203 and `levelLeft(1)` with 1219.
// The named event is the same on each day, so only the value passed to `report` can tell the days
// apart there.
constexpr Moment eventSign(int day) { return {adjust(1203 + day), event("daily15_reward")}; }  ///< 1 to 15
inline constexpr Moment eventTask{adjust(1247), event("daily_reward")};
inline constexpr Moment surpriseGems{adjust(1178)}, surpriseGemsSecond{adjust(1180)}, surpriseGemsLast{adjust(1179)};
inline constexpr Moment surpriseGemsTaken{event("fiowergift_reward")};
inline constexpr Moment signedIn{event("signin_day_sign"), um(1056)};
inline constexpr Moment firstSign{adjust(1031)}, thirdSign{adjust(1032)}, seventhSign{adjust(1033)};
// Id 1001 gives 1232, right after the numbers of `onlineGift`, and 1015 gives 1246, right before
// `eventTask`; ids beyond these run into their neighbours.
constexpr Moment taskPaid(int id) { return {adjust(id + 231), event("Daily_tasks_reward")}; }
inline constexpr Moment allTasksDone{um(1055)};
inline constexpr Moment newcomerTaskPaid{event("Novice_task_reward")}, newcomerBoard{adjust(1024)};
inline constexpr Moment onlineGifts{adjust(1225)};
// Gift 1001 gives `um` 1049 and `adjust` 1226, gift 1006 gives 1054 and 1231. A seventh would take
// the numbers of `allTasksDone` and `taskPaid(1001)`.
constexpr Moment onlineGift(int id) { return {um(id + 48), adjust(id + 225), event("ontime_reward")}; }  ///< from 1001
inline constexpr Moment wheelVideo{um(1085), adjust(1045)}, wheelWatched{event("gem_AD")};
inline constexpr Moment boxKeysWatched{adjust(1177)};
inline constexpr Moment freeSeedsOffered{adjust(1034), um(1074)}, freeSeedsVideo{um(1075), adjust(1036)};
inline constexpr Moment freeSeedsWatched{adjust(1035)}, freeSeedsTaken{event("freestore_reward")};
// The ids left out come in gaps of three, and the offset falls by three after each, so the `um`
// numbers run on without a break: 1006 gives 1033, 1010 gives 1034, 1015 gives 1039, 1019 gives
// 1040.
constexpr Moment achievement(int id) {  ///< only some are counted
    if (id >= 1004 && id <= 1006) return {um(id + 27)};
    if (id >= 1010 && id <= 1015) return {um(id + 24)};
    // Both branches name `Moment`, since a bare brace list can't stand in a conditional
    // expression. The empty one may be reported and reaches nobody.
    return id >= 1019 && id <= 1027 ? Moment{um(id + 21)} : Moment{};
}

// --- shop ---
inline constexpr Moment shopGems{adjust(1050)}, shopPacks{adjust(1051)};
inline constexpr Moment shopGemsVideo{adjust(1055), um(1088)}, shopGemsWatched{adjust(1053)};
inline constexpr Moment shopToolVideo{adjust(1052), um(1086)}, shopWithoutPaying{adjust(1054), um(1087)};
inline constexpr Moment shopSeedBought{event("store_buyseed")};
inline constexpr Moment firstPurchaseBonus{adjust(1026)};
inline constexpr Moment firstSmallPackOffered{adjust(1046)}, secondSmallPackOffered{adjust(1047)};
inline constexpr Moment capsuleTokens{um(1082), adjust(1042)}, tokenBought{adjust(1039)};
inline constexpr Moment oneCapsule{adjust(1037), event("Gacha_once")},
    fiveCapsules{adjust(1038), event("Gacha_fivetimes")};
inline constexpr Moment oneTokenVideo{um(1083), adjust(1043)}, oneTokenWatched{adjust(1040), event("Gacha_AD")};
inline constexpr Moment fiveTokensVideo{um(1084), adjust(1044)}, fiveTokensWatched{adjust(1041), event("Gacha_AD")};

// --- event centre ---
inline constexpr Moment eventCentre{adjust(1160)}, endedEventShown{adjust(1173), um(1177)};
// Holds two `adjust` counts. `report` goes by slots, not by services, so `adjust` hears this
// moment twice under different numbers. `diceRollVideo`, `autoTapVideo` and `doubleVideo` do the
// same.
inline constexpr Moment eventAgainVideo{adjust(1159), adjust(1174), um(1178)};
inline constexpr Moment eventAgain{event("History_AD_act"), adjust(1164)};
// `um` counts the events 1002 to 1004 one by one, too.
constexpr Moment oneEvent(int first, int id) {
    // `first` is the number for event 1002 and the others follow: `oneEvent(1195, 1003)` is 1195 +
    // 1003 - 1002 = 1196. Other ids give an empty moment, so callers may report without checking
    // the id.
    return id >= 1002 && id <= 1004 ? Moment{um(first + id - 1002)} : Moment{};
}
// The three starts lie three apart, just enough for three events. Admitting 1005 above would make
// entering it 1198, the video of event 1002, so a wider range needs new starts.
constexpr Moment eventEntered(int id) { return oneEvent(1195, id); }
constexpr Moment thisEventAgainVideo(int id) { return oneEvent(1198, id); }
constexpr Moment thisEventAgain(int id) { return oneEvent(1201, id); }

// --- season pass ---
inline constexpr Moment passOpened{adjust(1027), um(1070)}, passExpVideo{adjust(1028), um(1071)};
inline constexpr Moment passExpWatched{adjust(1098)}, passExpTaken{event("pass_AD_EXP")};
inline constexpr Moment passFreeTaken{um(1255)}, passPaidTaken{um(1256)};

// --- Spring Festival ---
inline constexpr Moment lionSeeds{adjust(1107)}, lionSeedVideo{adjust(1108)}, lionDance{adjust(1109)};
inline constexpr Moment lionMade{adjust(1104)}, firstLion{um(1124)}, lionSuit{um(1126)};
inline constexpr Moment lionPartVideo{adjust(1110)}, lionPartWatched{adjust(1097), um(1125)};
inline constexpr Moment redPacket{adjust(1105)}, redPacketVideo{adjust(1106)}, redPacketWatched{adjust(1099), um(1114)};
inline constexpr Moment jigsaw{adjust(1111)}, jigsawVideo{adjust(1112)}, jigsawWatched{adjust(1101)};
inline constexpr Moment firstCover{um(1121)}, lastCover{um(1122)};
inline constexpr Moment springGemsOffered{adjust(1113)}, springGemsVideo{adjust(1114)};
constexpr Moment springSign(int day) { return {um(1101 + day)}; }       ///< 1 to 9
// Offers 1 and 2 are seen as 1116 and 1117 and bought as 1118 and 1119. A third offer seen would
// count as the first one bought.
constexpr Moment springOffer(int offer) { return {um(1115 + offer)}; }  ///< seen: 1 or 2
constexpr Moment springOfferBought(int offer) { return {um(1117 + offer)}; }

// --- dice boards ---
inline constexpr Moment diceBoard{adjust(1171), um(1175)}, diceRoll{adjust(1156)}, diceFreeRoll{adjust(1163)};
inline constexpr Moment diceRollVideo{adjust(1155), adjust(1172), um(1176)};
inline constexpr Moment trailFirstRoll{um(1205)}, trailRoll{event("Fland_Roll"), um(1207)};
inline constexpr Moment trailFreeRoll{event("Fland_Dice_AD"), um(1208)}, trailGarment{event("Fland_clothes")};
// Kinds start at 0, so the base is itself the first number: 0 to 5 give 1209 to 1214, and 1215 is
// `waveStarted`. `snackPrize` works alike and ends before `passFreeTaken`.
constexpr Moment trailPrize(int kind) { return {um(1209 + kind)}; }  ///< 0 to 5, as the boards count them
inline constexpr Moment snackFirstRoll{um(1246)}, snackRoll{event("party_Dice"), um(1247)};
inline constexpr Moment snackFreeRoll{event("party_AD"), um(1248)}, snackGarment{event("party_clothes")};
constexpr Moment snackPrize(int kind) { return {um(1249 + kind)}; }
inline constexpr Moment sweetRoll{event("walkfiower_dice")}, sweetFreeRoll{event("walkfiower_AD")};
inline constexpr Moment sweetGarment{event("adventurer_clothes")};
inline constexpr Moment sweetCardWatched{event("watch_anypointcard")}, sweetCardUsed{event("use_anypointcard")};

// --- May Day ---
inline constexpr Moment mayDayBoard{adjust(1157)}, mayDayGame{adjust(1158)};
inline constexpr Moment waveStarted{um(1215)}, starLight{um(1218), event("Dland_star")};
inline constexpr Moment lureOffered{adjust(1169), um(1173)}, lureVideo{adjust(1170), um(1174)};
inline constexpr Moment autoTapOffered{adjust(1165), um(1169)}, doubleOffered{adjust(1167), um(1171)};
inline constexpr Moment autoTapVideo{adjust(1153), adjust(1166), um(1170)}, autoTap{adjust(1161), um(1216)};
inline constexpr Moment doubleVideo{adjust(1154), adjust(1168), um(1172)}, doubleDamage{adjust(1162), um(1217)};
inline constexpr Moment boosterWatched{event("Dland_AD")};
// Flower 1 gives 1219 and flower 9 gives 1227; 0 would be `starLight` and 10 would be
// `wishPaperFound`.
constexpr Moment flowerBeaten(int flower) { return {um(1218 + flower)}; }  ///< 1 to 9
inline constexpr Moment firstFlowerBeaten{adjust(1150)}, thirdFlowerBeaten{adjust(1151)};
inline constexpr Moment flowerGarment{adjust(1152)}, jungleGarment{event("Dland_clothes")};

// --- Dragon Boat Festival ---
inline constexpr Moment leavesSeedBought{adjust(1183)}, leavesSeedWatched{adjust(1184), event("Dragon_AD")};
inline constexpr Moment leavesSpin{event("Dragon_Dice")}, leavesSpinVideo{adjust(1185)}, leavesTicket{adjust(1186)};
inline constexpr Moment leavesGarment{event("Dragon_clothes")}, leavesGems{adjust(1190)};
// The numbers fall as the pieces rise, and there is no moment for a piece 3, so the number can't
// be worked out by adding the piece to a base.
inline constexpr Moment leavesPiece1{adjust(1189)}, leavesPiece2{adjust(1188)}, leavesPiece4{adjust(1187)};
inline constexpr Moment pairTurned{event("Picture_Dice")}, pairGarment{event("Picture_clothes")},
    pairSuit{adjust(1193)};
inline constexpr Moment pairWatched{event("Picture_AD"), adjust(1192)};

// --- summer ---
inline constexpr Moment wish{event("wish_Dice"), um(1230)}, wishGarment{um(1231)}, wishSuitComplete{um(1232)};
inline constexpr Moment wishPiece{event("wish_clothes")};
inline constexpr Moment wishPaperWatched{event("wish_AD"), adjust(1195), um(1229)};
inline constexpr Moment cardGemsDoubled{adjust(1194), event("double_AD")};
inline constexpr Moment wishGemsDoubled{adjust(1196), event("double_AD")};
inline constexpr Moment netCast{event("summerparty_fish"), um(1233), adjust(1198)};
inline constexpr Moment shootingStarted{event("summerparty_bloom"), adjust(1199)}, shootingEnded{um(1234)};
inline constexpr Moment cardTurned{event("summerparty_tarot"), adjust(1200)}, cardShown{um(1235)};
inline constexpr Moment summerVideo{event("summerparty_AD")};
inline constexpr Moment summerPlays{adjust(1197)}, summerPoints{adjust(1201)};
inline constexpr Moment summerGarment{event("summerparty_clothes")};
// Place 1 gives 1236 and place 10 gives 1245, which exactly fills the gap between `cardShown` and
// `snackFirstRoll`.
constexpr Moment summerGood(int place) { return {um(1235 + place)}; }  ///< 1 to 10 on the points shop's shelf

// --- National Day ---
inline constexpr Moment guarded{event("plant_encourage")}, guardWatched{event("chance_plant_encourage")};
inline constexpr Moment guardGarment{event("sweettime_clothes")};

// --- Halloween ---
inline constexpr Moment halloween{event("Halloween_icon"), um(1260)};
inline constexpr Moment halloweenNews{um(1258)}, halloweenFromNews{um(1259)};
// Whole-number division: 1 gives 1261, 5 gives 1262, 15 gives 1264. As 2 to 4 give 1261 again, the
// caller must report only at the steps; 20 would already be 1265, the number of `halloweenSuit`.
constexpr Moment halloweenPlants(int planted) { return {um(1261 + planted / 5)}; }  ///< the first, and every fifth
inline constexpr Moment halloweenSuit{event("Halloween_witch_suit"), um(1265)};
inline constexpr Moment halloweenTask{event("Halloween_task_X")}, halloweenDay{event("Halloween_day_X"), um(1266)};
inline constexpr Moment halloweenDemon{event("Halloween_demon"), um(1267)};
inline constexpr Moment halloweenGarmentEarned{um(1268)}, halloweenGarmentBought{um(1269)};
inline constexpr Moment halloweenRoseSuit{um(1270)}, halloweenRosePiece{event("Halloween_rose_suit")};

// --- Christmas ---
inline constexpr Moment treeSeedOpened{event("christmas_party_open")};
inline constexpr Moment treeSeedWatched{event("christmas_party_ad"), event("tree_seed_get")};
inline constexpr Moment suitShopOpened{event("store_clothes_open")}, blindBoxesOpened{event("blind_box_open")};
inline constexpr Moment carolWatched{event("christmas_carol_ad")}, carolPiece{event("christmas_carol_clothes")};

// --- rules that are counted ---
inline constexpr Moment arenaRules{event("flowerarena_reward")};

}  // namespace moment
