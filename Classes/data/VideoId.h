#pragma once
// The places that show ads. Which ad each shows, the tables of videos and interstitials say.

/// Rewarded videos, for `Video::play`.
namespace video {

// HUD, garden and dress room
constexpr int openScenes = 1001;
constexpr int giftBox = 1003;
constexpr int giftBoxAgain = 1039;
constexpr int callAgain = 1004;
constexpr int finishPlant = 1005;
constexpr int potion = 1018;
constexpr int scene = 1037;
// reward popups
constexpr int moreCoins = 1020;
constexpr int bonus = 1021;  ///< the caller's own
constexpr int levelUpGems = 1022;
constexpr int yetMoreCoins = 1045;
// shop and season pass
constexpr int gemsShort = 1007;
constexpr int passExp = 1008;
constexpr int freeSeeds = 1009;  ///< + 0 to 3: the offer
constexpr int oneCapsuleToken = 1013;
constexpr int fiveCapsuleTokens = 1014;
constexpr int shopGems = 1016;
constexpr int shopTool = 1017;
// daily games and tasks
constexpr int wheel = 1038;
constexpr int boxKey = 1046;
constexpr int surpriseGems = 1047;
constexpr int taskAgain = 1048;
constexpr int signAgain = 1049;
// breeding (peiyu) and synthesis (hecheng)
constexpr int combine = 1028;
constexpr int breedFaster = 1029;
constexpr int recipe = 1036;
constexpr int breedingTicket = 1030;
constexpr int breedingTickets = 1031;
constexpr int magicSeed = 1032;
constexpr int moonstone = 1035;
// events
constexpr int eventAgain = 1040;  ///< opens one that is over
constexpr int springSeed = 1023;
constexpr int lionPart = 1024;
constexpr int jigsawPiece = 1025;
constexpr int redPacket = 1026;
constexpr int springGems = 1027;
constexpr int mayDayRoll = 1041;
constexpr int attractMonsters = 1042;
constexpr int autoTap = 1043;
constexpr int doubleDamage = 1044;
constexpr int leaves = 1015;
constexpr int cardTurns = 1050;
constexpr int leavesSeed = 1051;
constexpr int cardGemsAgain = 1052;
constexpr int wish = 1053;
constexpr int wishGemsAgain = 1054;
constexpr int summerRoll = 1055;
constexpr int summerPoints = 1056;
constexpr int nets = 1057;
constexpr int shootingGames = 1058;
constexpr int cards = 1059;
constexpr int catchAgain = 1060;
constexpr int shootingAgain = 1061;
constexpr int cardAgain = 1062;
constexpr int courage = 1063;
constexpr int guardPoints = 1064;
constexpr int nationalDayRoll = 1065;
constexpr int carol = 1066;
constexpr int christmasSeed = 1067;

}  // namespace video

/// Interstitials, for `TovSDK::showInterstitialAd`. They come when this happens.
namespace ad {

constexpr int miniGameOpens = 1001;
constexpr int miniGameRests = 1002;
constexpr int miniGamePaused = 1003;
constexpr int miniGameOver = 1004;
constexpr int loading = 1005;
constexpr int backInTheGame = 1006;
constexpr int leaving = 1007;
constexpr int gardenOpens = 1008;
constexpr int photoSaved = 1010;
constexpr int cameraCloses = 1011;
constexpr int newcomerRewardTaken = 1012;
constexpr int freeSeedsClose = 1013;
constexpr int taskRewardTaken = 1014;
constexpr int onlineGiftsClose = 1015;
constexpr int onlineGiftTaken = 1016;
constexpr int bookCloses = 1017;
constexpr int shopCloses = 1018;
constexpr int openingPackCloses = 1019;
constexpr int eventCloses = 1020;  ///< also offers and the event centre
constexpr int levelUpCloses = 1021;

}  // namespace ad
