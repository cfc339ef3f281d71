#pragma once
// The names of the game's messages, for `Tell` and whoever writes a text: `Tell::inform(msg::noVideo)`. Their texts
// stand in tools/tables/rows/Message.txt, which also says what each is joined with. A "+" here tells what is put before
// or behind it; nothing stands between the two.
namespace msg {

// --- money and purchases ---
constexpr int coinsShort = 101002;
constexpr int gemsShort = 101003;
constexpr int getSomeInTheShop = 101093;  ///< coinsShort +
constexpr int coins = 101033;
constexpr int gems = 101034;
constexpr int free = 101067;
constexpr int cannotPay = 101110;
constexpr int notForSale = 105106;
constexpr int bought = 105109;
constexpr int purchaseFailed = 101006;
constexpr int nothingNewInPack = 101053;
constexpr int newcomerPackBought = 104018;
constexpr int firstPurchaseBonus = 104024;
constexpr int noCode = 101111;
constexpr int spendMoreForNoAds = 101112;  ///< + the missing sum +
constexpr int spendMoreForNoAdsEnd = 101113;

// --- gains and rewards ---
constexpr int questionMark = 101119;  ///< a tool's name +
constexpr int youGot = 101032;        ///< + what
constexpr int exp = 101035;
constexpr int somePiecesTraded = 101036;
constexpr int garmentTraded = 101052;
constexpr int tradedFor = 101095;     ///< garment's name + … + currency
constexpr int suitComplete = 101085;  ///< suit's name +
constexpr int onlineGiftsTaken = 101047;
constexpr int notThatDayYet = 104005;
constexpr int todaysGiftFirst = 105039;
constexpr int signedToday = 105021;
constexpr int taskOpen = 105037;
constexpr int garmentsFirst = 105126;
constexpr int noPlotForIt = 105127;
constexpr int rewardTaken = 105038;
constexpr int wheelFromLevel8 = 101092;
constexpr int wheelSpinsUsed = 105015;

// --- videos ---
constexpr int noVideo = 101114;
constexpr int videoLoading = 101096;
constexpr int videoBrokenOff = 101009;
constexpr int giftBoxForVideo = 101065;
constexpr int giftBoxForGame = 101066;
constexpr int seedVideosUsed = 104010;

// --- levels, titles and the fame of seeds ---
constexpr int levelUp = 101051;
constexpr int nextTitleAtLevel = 101039;  ///< names "level"
constexpr int highestTitle = 101040;
constexpr int titleName(int title) { return 102000 + title; }
constexpr int achievementsOpen = 101077;
constexpr int scenesOpen = 101078;
constexpr int lookAtAchievements = 101105;
constexpr int lookAtScenes = 101106;
constexpr int fame = 101068;  ///< seed's name + … + "+5"
constexpr int fameLevel(int level) { return 101068 + level; }
constexpr int fameBrings(int level) { return 101079 + level; }  ///< 2 to 4
constexpr int fameRoseTo = 101084;                              ///< seed's name + … + fame level
constexpr int titleToUnlock = 101094;                           ///< title + …; names "level"

// --- the garden ---
constexpr int use = 101008;
constexpr int water = 101013;
constexpr int nextStageAtOnce = 101117;
constexpr int plotTitleTooLow = 101098;  ///< names "level"
constexpr int plotStaysLocked = 101099;
constexpr int plotCoinsShort = 101100;
constexpr int plotGemsShort = 101101;
constexpr int callFailed = 101027;
constexpr int calledGarment = 101028;  ///< + its name + calledGarmentEnd
constexpr int calledGarmentEnd = 101029;
constexpr int ownedGarment = 101030;  ///< + its name + ownedGarmentEnd
constexpr int ownedGarmentEnd = 101031;
constexpr int pieceOfSuit = 101018;  ///< suit's name +
constexpr int anySuit = 104004;
constexpr int mutated = 101048;  ///< + seed's name + mutatedEnd
constexpr int mutatedEnd = 101049;
constexpr int payForPotion = 104001;  ///< + the price + payForPotionEnd
constexpr int payForPotionEnd = 104002;
constexpr int diceFound = 105121;  // each says what it is for
constexpr int wishPaperFound = 105122;
constexpr int cardFlipFound = 105123;
constexpr int courageFound = 105124;  ///< names "courage"
constexpr int keyFound = 105125;
constexpr int keysFromHarvest = 105022;
constexpr int moreKeysTomorrow = 105023;
constexpr int keysWait = 105128;  ///< while she holds three, no flower has another one
constexpr int noKey = 105019;

// --- the newcomer's guide and tour ---
constexpr int guideWelcome = 103001;
constexpr int guidePlant = 103002;
constexpr int guideWater = 103003;
constexpr int guideCoins = 103004;
constexpr int guideRipe = 103005;
constexpr int guideFirstGarment = 103006;
constexpr int guidePutOn = 103007;
constexpr int guideCall = 103009;
constexpr int guideVideo = 103010;
constexpr int guideWeeds = 103011;
constexpr int guidePests = 103012;
constexpr int tourShop = 101102;
constexpr int tourTasks = 101103;
constexpr int tourBook = 101116;
constexpr int tourPresent = 103008;
constexpr int aboutBook = 101086;
constexpr int aboutAchievements = 101087;
constexpr int aboutScenes = 101088;
constexpr int aboutWheel = 101089;

// --- photos, sharing, contact ---
constexpr int photoSaved = 101073;
constexpr int photoNotSaved = 101074;
constexpr int sharedText = 101097;
constexpr int contactFailed = 101115;
constexpr int savePhotosTitle = 105042;
constexpr int savePhotosInfo = 105043;
constexpr int savePhotosGoOn = 105044;
constexpr int noAccessTitle = 105045;
constexpr int noAccessInfo = 105046;
constexpr int noAccessNotNow = 105047;
constexpr int noAccessAskAgain = 105048;
constexpr int noAccessForGood = 105049;
constexpr int noAccessSettings = 105050;

// --- breeding (peiyu) and synthesis (hecheng) ---
constexpr int nextSeedInHalfTheTime = 101118;
constexpr int chooseTwoPlants = 105003;
constexpr int breedingTicketShort = 105004;
constexpr int materialShort = 105005;
constexpr int chooseTwoSeeds = 105107;
constexpr int materialIsIn = 105006;
constexpr int magicSeedShort = 105007;
constexpr int magicSeedIsIn = 105008;
constexpr int breedingTicket = 105009;
constexpr int magicSeed = 105010;
constexpr int dew = 105011;
constexpr int sunDust = 105012;
constexpr int moonstone = 105013;
constexpr int combiningFailed = 105014;

// --- capsule machine (niudan), season pass (tongxing) ---
constexpr int capsuleTokensShort = 104014;
constexpr int capsuleToken = 104039;
constexpr int passPaid = 104026;
constexpr int passExp = 104027;  ///< + "+2000"
constexpr int passAtTop = 104028;
constexpr int passPaidLate = 104038;

// --- the events ---
constexpr int eventRunsAgain = 105073;
constexpr int lastDay = 105129;  ///< names "month" and "day"
constexpr int months = 105130;   ///< a word each
constexpr int ticketsShort = 104006;
constexpr int pointsShort = 105029;
constexpr int points = 105030;  ///< + " x300"
// Spring Festival
constexpr int chocolate = 104017;
constexpr int chocolateCalled = 104013;
constexpr int lionPartName(int part) { return 104028 + part; }  ///< 1 head, 2 body, 3 tail
constexpr int lionPartsShort = 104032;
constexpr int lionPart = 104033;
constexpr int lionPartCalled = 104034;
constexpr int jigsawPieceGot = 104035;
constexpr int jigsawComplete = 104036;
constexpr int jigsawPiecesShort = 104037;
// May Day
constexpr int noDice = 105016;
constexpr int needsMayDayPack = 105018;
// Dragon Boat festival
constexpr int leaves = 104016;
constexpr int leavesShort = 104009;
constexpr int leavesCalled = 105026;
constexpr int leavesCalledLate = 104011;
constexpr int cardTurnGot = 105024;
constexpr int cardTurnsShort = 105025;
// summer festival
constexpr int wishPaperGot = 105027;
constexpr int wishPaperShort = 105028;
constexpr int nets = 105031;  ///< + " x3"
constexpr int netsShort = 105032;
constexpr int shootingGames = 105033;  ///< + " x3"
constexpr int shootingGamesShort = 105034;
constexpr int cards = 105035;  ///< + " x3"
constexpr int cardsShort = 105036;
// National Day
constexpr int courageShort = 105052;
constexpr int courage = 105053;  ///< + "+10"
constexpr int energyShort = 105054;
constexpr int freeStep = 105055;  ///< + "x5"
constexpr int chooseStepsFirst = 105056;
// Halloween
constexpr int petInCapsules = 105065;
constexpr int aPumpkin = 105066;                                 ///< youGot +
constexpr int pumpkinCalled(int days) { return 105068 + days; }  ///< -1 before Halloween, 0 during it, 1 after it
constexpr int candyShort = 105070;
constexpr int pumpkinsShort = 105071;
constexpr int candy = 105072;
// Christmas
constexpr int carolPlacesEmpty = 104021;
constexpr int carolPlacesTaken = 104022;

// --- where nothing is left, or nothing is there yet (`Tell::insteadOf`) ---
constexpr int allFound = 105101;
constexpr int seeYouTomorrow = 105102;
constexpr int noGarmentYet = 105103;
constexpr int keepAFlower = 105104;
constexpr int noSeeds = 105105;
constexpr int notToBeHad = 105108;

// --- the phone, the player's age, the save ---
constexpr int noNetwork = 105057;
constexpr int youAre = 105058;  ///< + age + one of the next
constexpr int playTimeOver = 105059;
constexpr int tooYoungToPay = 105060;  ///< up to 7
constexpr int payLimitTo15 = 105061;
constexpr int payLimitTo17 = 105062;
constexpr int saveMended = 105081;
constexpr int saveLost = 105082;
constexpr int cannotSave = 105083;
constexpr int openTwice = 105084;
constexpr int arenaPlace(int place) { return 105110 + place; }

}  // namespace msg
