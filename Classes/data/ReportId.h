/*
 * Gives names to the numbers under which moments are reported, as compile-time constants without
 * any state. The two namespaces number separately: capsuleTokens is 1082 in `um` and 1042 in
 * `adjust`, so a number must go to the service of its own namespace. Where a moment comes in
 * several kinds, a small function adds the level, day or id to a base. These functions check no
 * range, and their results lie close to neighbouring constants, so an argument that is too high or
 * too low reports a different moment.
 */
#pragma once
// What the game counts, for its makers. Most things are counted by one of two services: `TovSDK::ShowUmEvent` takes the
// numbers of `um`, `TovSDK::StatisticsCustomEventADJust` those of `adjust`. A window's own numbers belong here, too.
// What a purchase reports stands with its goods, what a HUD button reports in the table of these buttons.

namespace um {

// Level 1 gives 1001 and level 30 gives 1030. Nothing stops a higher level: 49 would give 1049,
// the number of the first online gift.
constexpr int level(int reached) { return 1000 + reached; }  ///< up to 30
// Id 1001 gives 1049. Ids up to 1006, which gives 1054, stay below allTasksDone.
constexpr int onlineGift(int id) { return id + 48; }         ///< from 1001
constexpr int allTasksDone = 1055;
// Day 1 gives 1102 and day 9 gives 1110; the base 1101 itself belongs to no day.
constexpr int springSign(int day) { return 1101 + day; }  ///< 1 to 9
constexpr int redPacketVideo = 1114;
// Offers count from 1, so they give 1116 and 1117. A third would give 1118, which already means
// that the first was bought.
constexpr int springOffer(int offer) { return 1115 + offer; }  ///< seen: 1 or 2
// Gives 1118 and 1119, directly after the two numbers for offers seen.
constexpr int springOfferBought(int offer) { return 1117 + offer; }
constexpr int firstCover = 1121;
constexpr int lastCover = 1122;
constexpr int firstLion = 1124;
constexpr int lionPartVideo = 1125;
constexpr int lionSuit = 1126;
constexpr int signedIn = 1056;
constexpr int plotOpened = 1057;
constexpr int giftBoxVideo = 1060;
constexpr int openScenesVideo = 1062;
// Takes the id of the completed suit, not a count as `adjust::suits` does. Subtracting the first
// id leaves a place from 0: 1039 gives 1063 + 1 = 1064. Suit 1041 would run into plantInfo.
constexpr int suit(int complete) { return 1063 + complete - 1038; }  ///< 1038 to 1040
constexpr int plantInfo = 1066;
constexpr int callShown = 1067;
constexpr int callAgainVideo = 1068;
constexpr int tourDone = 1069;
constexpr int passOpened = 1070;
constexpr int passExpVideo = 1071;
constexpr int gemsVideoOffered = 1072;
constexpr int gemsVideo = 1073;
constexpr int freeSeedsOffered = 1074;
constexpr int freeSeedsVideo = 1075;
// The three elf functions share one block of six numbers, two for each moment. Pet 1002 gives 1077
// here, 1079 when offered and 1081 when bought. A pet 1003 would give 1078, the offer of pet 1001,
// so another pet needs new bases.
constexpr int elfTapped(int pet) { return pet + 75; }  ///< pets 1001 and 1002
constexpr int elfOffered(int pet) { return pet + 77; }
constexpr int elfBought(int pet) { return pet + 79; }
constexpr int capsuleTokens = 1082;
constexpr int oneTokenVideo = 1083;
constexpr int fiveTokensVideo = 1084;
constexpr int wheelVideo = 1085;
constexpr int shopToolVideo = 1086;
constexpr int shopWithoutPaying = 1087;
constexpr int shopGemsVideo = 1088;
constexpr int rewardShown = 1089;
constexpr int moreCoinsVideo = 1090;
constexpr int unlockTold = 1091;
constexpr int levelUpGemsVideo = 1092;
constexpr int potionOffered = 1093;
constexpr int potionVideo = 1094;
constexpr int breedingTried = 1149;
constexpr int autoTapOffered = 1169;
constexpr int autoTapVideo = 1170;
constexpr int doubleOffered = 1171;
constexpr int doubleVideo = 1172;
constexpr int lureOffered = 1173;
constexpr int lureVideo = 1174;
constexpr int mayDayRoad = 1175;
constexpr int mayDayRollVideo = 1176;
constexpr int synthesis = 1188;
constexpr int shopFromHud = 1190;
constexpr int diceFound = 1206;
constexpr int wishPaperFound = 1228;
constexpr int waveStarted = 1215;
constexpr int autoTap = 1216;
constexpr int doubleDamage = 1217;
constexpr int starLight = 1218;
// Flower 1 gives 1219 and flower 9 gives 1227, just below wishPaperFound. Flowers must count from
// 1, because 0 would give starLight.
constexpr int flowerBeaten(int flower) { return 1218 + flower; }  ///< 1 to 9
constexpr int wishPaperWatched = 1229;
constexpr int wish = 1230;
constexpr int wishGarment = 1231;
constexpr int wishSuitComplete = 1232;
constexpr int fishCaught = 1233;
constexpr int shootingEnded = 1234;
constexpr int cardTurned = 1235;
constexpr int passFreeTaken = 1255;
constexpr int passPaidTaken = 1256;
constexpr int endedEventShown = 1177;
constexpr int eventAgainVideo = 1178;
// The caller adds the event's id less 1002, so event 1003 reports 1196 here, 1199 for
// eventAgainAsked and 1202 for eventAgain. Each block has room for three events; a fourth would
// run into the next one.
constexpr int eventEntered = 1195;  ///< + 0 to 2 for the events 1002 to 1004, as the next two
constexpr int eventAgainAsked = 1198;
constexpr int eventAgain = 1201;
constexpr int harvest = 1257;
constexpr int halloweenNews = 1258;
constexpr int halloweenFromNews = 1259;
constexpr int halloween = 1260;
constexpr int halloweenPlant = 1261;
// Integer division moves the number on at every fifth plant: 5 gives 1262, 10 gives 1263 and 15
// gives 1264. Fewer than 5 give 1261, the same as halloweenPlant, and 20 would reach
// halloweenSuit.
constexpr int halloweenPlants(int planted) { return 1261 + planted / 5; }  ///< every fifth
constexpr int halloweenSuit = 1265;
constexpr int halloweenDay = 1266;
constexpr int halloweenDemon = 1267;
constexpr int halloweenGarmentEarned = 1268;
constexpr int halloweenGarmentBought = 1269;
constexpr int halloweenRoseSuit = 1270;

// the breeding centre (peiyu)
constexpr int breedingShop = 1143;
constexpr int breedingShopVideo = 1144;
constexpr int breedingPage = 1145;
constexpr int breedFasterVideo = 1146;
constexpr int recipes = 1147;
constexpr int recipeVideo = 1148;
// Places 0 to 7 fit here, as 1150 + 8 is breedingTicketUsed.
constexpr int breedingGoodsPaid = 1150;  ///< + the offer's place, without the ticket's
constexpr int breedingTicketUsed = 1158;
constexpr int seedsBlended = 1159;
constexpr int recipesOpened = 1160;
constexpr int recipeWatched = 1161;
constexpr int blendedWell = 1162;
constexpr int blended = 1163;
constexpr int seedBred = 1164;
constexpr int breedingBegun = 1165;
constexpr int breedingFinishedForGems = 1166;
constexpr int breedingHalved = 1167;
constexpr int breedingFinishedForVideo = 1168;
// seed synthesis (hecheng)
constexpr int synthesisForGems = 1135;
constexpr int synthesisWatched = 1136;
constexpr int synthesisFailed = 1137;
constexpr int synthesisSeed = 1138;
constexpr int synthesisGoodSeed = 1139;
constexpr int synthesisGarment = 1140;
constexpr int synthesisOpened = 1141;
constexpr int synthesisVideo = 1142;

}  // namespace um

namespace adjust {

constexpr int topLevel = 1001;
constexpr int level10 = 1002;
constexpr int level20 = 1003;
// Level 1 gives 1219 and level 6 gives 1224, the last number before onlineGifts. Level 0 would
// give 1218, which is eventSign of day 15.
constexpr int levelLeft(int level) { return 1218 + level; }  ///< up to 6
constexpr int giftBoxOffered = 1004;
constexpr int openScenesOffered = 1005;
constexpr int callAgainOffered = 1007;
constexpr int giftBoxVideo = 1008;
constexpr int openScenesVideo = 1010;
constexpr int finishPlantOffered = 1011;
constexpr int finishPlantWatched = 1012;
constexpr int callAgainWatched = 1013;
constexpr int potionsWithVideo = 1014;
constexpr int plantInfo = 1015;
constexpr int callShown = 1016;
constexpr int callAgainVideo = 1017;
constexpr int dressRoom = 1018;
constexpr int tourDone = 1019;
// First place gives 1020 and fourth place 1023. Fifth would give 1024, which is newcomerBoard, so
// a caller has to leave out lower places.
constexpr int arenaPlace(int place) { return 1019 + place; }
constexpr int newcomerBoard = 1024;
constexpr int firstPurchaseBonus = 1026;
constexpr int passOpened = 1027;
constexpr int passExpVideo = 1028;
constexpr int gemsVideoOffered = 1029;
constexpr int gemsVideo = 1030;
constexpr int firstSign = 1031;
constexpr int thirdSign = 1032;
constexpr int seventhSign = 1033;
constexpr int freeSeedsOffered = 1034;
constexpr int freeSeedsWatched = 1035;
constexpr int freeSeedsVideo = 1036;
// Tells a single draw from the rest: 1 gives 1037, and any other count gives 1038.
constexpr int capsules(int drawn) { return drawn == 1 ? 1037 : 1038; }
constexpr int tokenBought = 1039;
constexpr int oneTokenWatched = 1040;
constexpr int fiveTokensWatched = 1041;
constexpr int capsuleTokens = 1042;
constexpr int oneTokenVideo = 1043;
constexpr int fiveTokensVideo = 1044;
constexpr int wheelVideo = 1045;
constexpr int firstSmallPackOffered = 1046;
constexpr int secondSmallPackOffered = 1047;
constexpr int giftBoxWatched = 1050;
constexpr int shopGems = 1050;
constexpr int shopPacks = 1051;
constexpr int shopToolVideo = 1052;
constexpr int shopGemsWatched = 1053;
constexpr int shopWithoutPaying = 1054;
constexpr int shopGemsVideo = 1055;
constexpr int moreCoinsStarted = 1058;
constexpr int levelUpGemsOffered = 1059;
constexpr int levelUpGemsStarted = 1060;
constexpr int rewardShown = 1061;
constexpr int moreCoinsVideo = 1062;
constexpr int unlockTold = 1063;
constexpr int levelUpGemsVideo = 1064;
constexpr int potionOffered = 1065;
constexpr int potionVideo = 1066;
constexpr int videoWatched = 1085;
constexpr int moreCoinsOffered = 1090;
// The same number as sceneWatched and passExpWatched, so the three are counted together. Changing
// one doesn't move the others.
constexpr int moneyDoubled = 1098;
constexpr int sceneWatched = 1098;
constexpr int passExpWatched = 1098;
constexpr int lionPartWatched = 1097;
constexpr int redPacketWatched = 1099;
constexpr int jigsawWatched = 1101;
constexpr int lionMade = 1104;
constexpr int redPacket = 1105;
constexpr int redPacketVideo = 1106;
constexpr int lionSeeds = 1107;
constexpr int lionSeedVideo = 1108;
constexpr int lionDance = 1109;
constexpr int lionPartVideo = 1110;
constexpr int jigsaw = 1111;
constexpr int jigsawVideo = 1112;
constexpr int springGemsOffered = 1113;
constexpr int springGemsVideo = 1114;
constexpr int finishPlantVideo = 1115;
constexpr int bonusVideo = 1116;
constexpr int synthesis = 1119;
constexpr int synthesised = 1120;
constexpr int firstFlowerBeaten = 1150;
constexpr int thirdFlowerBeaten = 1151;
constexpr int flowerGarment = 1152;
constexpr int autoTapVideo = 1153;
constexpr int doubleVideo = 1154;
constexpr int autoTap = 1161;
constexpr int doubleDamage = 1162;
constexpr int autoTapOffered = 1165;
constexpr int autoTapVideoStarted = 1166;
constexpr int doubleOffered = 1167;
constexpr int doubleVideoStarted = 1168;
constexpr int lureOffered = 1169;
constexpr int lureVideo = 1170;
constexpr int mayDayRollVideo = 1155;
constexpr int mayDayRoll = 1156;
constexpr int mayDayBoard = 1157;
constexpr int mayDayGame = 1158;
constexpr int mayDayFreeRoll = 1163;
constexpr int mayDayRoad = 1171;
constexpr int mayDayRollVideoStarted = 1172;
constexpr int yetMoreCoins = 1175;
constexpr int yetMoreCoinsWatched = 1176;
constexpr int boxKeysWatched = 1177;
constexpr int surpriseGems = 1178;
constexpr int surpriseGemsLast = 1179;
constexpr int surpriseGemsSecond = 1180;
constexpr int leavesSeedBought = 1183;
constexpr int leavesSeedWatched = 1184;
constexpr int leavesSpinVideo = 1185;
constexpr int leavesTicket = 1186;
constexpr int cardTurnFound = 1191;
constexpr int cardTurnWatched = 1192;
constexpr int cardSuit = 1193;
constexpr int eventCentre = 1160;
constexpr int endedEventShown = 1173;
constexpr int eventAgainVideo = 1159;
constexpr int eventAgainAsked = 1174;
constexpr int eventAgain = 1164;
constexpr int harvest = 1203;
constexpr int cardGemsDoubled = 1194;
constexpr int wishPaperWatched = 1195;
constexpr int wishGemsDoubled = 1196;
constexpr int summerPlays = 1197;
constexpr int netCast = 1198;
constexpr int shootingStarted = 1199;
constexpr int cardTurned = 1200;
constexpr int summerPoints = 1201;
// Day 1 gives 1204 and day 15 gives 1218, which fills the gap between harvest and the first number
// of levelLeft.
constexpr int eventSign(int day) { return 1203 + day; }  ///< 1 to 15
constexpr int onlineGifts = 1225;
// Uses the same gift ids as `um::onlineGift` with another offset: 1001 gives 1226 here and 1049
// there.
constexpr int onlineGift(int id) { return id + 225; }
// Id 1001 gives 1232. Ids up to 1015, which gives 1246, stay below eventTask.
constexpr int task(int id) { return id + 231; }
constexpr int eventTask = 1247;
// Pets 1001 and 1002 give 1248 and 1249, the two numbers between eventTask and openScenesWatched.
constexpr int elfBought(int pet) { return pet + 247; }
constexpr int openScenesWatched = 1250;
constexpr int plantedToday = 1251;
constexpr int plantedMuchToday = 1252;
// Takes how many suits are complete: 10 gives 1253 and 20 gives 1254. The division rounds down, so
// 10 to 19 give the same number, and fewer than 10 give 1252, which is plantedMuchToday.
constexpr int suits(int complete) { return 1252 + complete / 10; }  ///< every tenth

// the breeding centre (peiyu)
constexpr int blendingPage = 1107;
constexpr int breedingShop = 1132;
constexpr int breedingShopVideo = 1133;
constexpr int breedingPage = 1134;
constexpr int breedFasterVideo = 1135;
constexpr int recipes = 1136;
constexpr int recipeVideo = 1137;
constexpr int breedingTicketWatched = 1141;
constexpr int breedingTicketsWatched = 1142;
constexpr int magicSeedWatched = 1143;
constexpr int materialWatched = 1144;
constexpr int breedingTicketUsed = 1145;
constexpr int breedFasterWatched = 1146;
constexpr int seedsBlended = 1147;
constexpr int recipesOpened = 1148;
constexpr int recipeWatched = 1149;
// seed synthesis (hecheng)
constexpr int synthesisOpened = 1117;
constexpr int synthesisVideo = 1118;
constexpr int synthesisForGems = 1121;
constexpr int synthesisWatched = 1122;

}  // namespace adjust
