#pragma once
// What is sold for real money, for `Purchase::buy`. Goods, prices and product ids stand in the tables,
// and what isn't a reward in shop/Goods.cpp. The suits of the Christmas shop have no names here: its table has them.
namespace purchase {

// gems, the smallest first
constexpr int gems1 = 1001;
constexpr int gems2 = 1002;
constexpr int gems3 = 1003;
constexpr int gems4 = 1004;
constexpr int gems5 = 1005;
constexpr int gems6 = 1019;
constexpr int gems7 = 1020;
// packs, as their titles call them
constexpr int firstBloom = 1006;
constexpr int greenThumb = 1007;
constexpr int flowerMarket = 1008;
constexpr int luckyWardrobe = 1009;  ///< a suit that is drawn when it is offered
constexpr int goldenGarden = 1010;
constexpr int gardenersGift = 1011;  ///< one yuan (yiyuan) in the channels
constexpr int stylistsGift = 1012;   ///< three (sanyuan)
constexpr int seedBasket = 1021;
constexpr int breedingKit = 1022;
constexpr int botanist = 1023;
// events
constexpr int seasonPass = 1015;
constexpr int springSuit1 = 1016;
constexpr int springSuit2 = 1017;
constexpr int redPacket = 1018;
constexpr int mayDayPack = 1024;
constexpr int dragonBoatPack = 1025;
constexpr int summerPack = 1026;
constexpr int stepCards = 1027;
constexpr int twilightPack = 1028;
constexpr int luckyStarPack = 1029;
constexpr int blindBox = 1038;
constexpr int threeBlindBoxes = 1039;
constexpr int christmasPack = 1040;
// not for sale
constexpr int noAds1 = 1013;
constexpr int noAds2 = 1014;
constexpr int welcomeGift = 101;  ///< for a redeem code

}  // namespace purchase
