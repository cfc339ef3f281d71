#pragma once
// How far the newcomer's guide has come, in its order. `GardenGuide` and `DressGuide` lead through it.

enum class GuideStep : int {
    none,

    // from the dress room to the garden
    welcomed,
    leftForGarden,

    // a rose on its plot, and the first coins
    plantingTold,
    seedsOpen,
    planted,
    waterTold,
    coinsGrown,
    coinsTold,
    thirstyAgain,

    // weeds, then pests
    weedsCame,
    weedsTold,
    weedKillerShown,
    weedsGone,
    thirstyAfterWeeds,
    moreCoins,
    thirstyBeforePests,
    pestsCame,
    pestsTold,
    pestsGone,

    // in bloom: the first call
    inBloom,
    bloomTold,
    callOpen,
    callTold,
    called,
    garmentTold,
    leftForDressRoom,

    // the garment is put on; a few words about the rest
    puttingOnTold,
    garmentTouched,
    shopTold,
    tasksTold,
    bookTold
};
