#pragma once
// What the profile tells open windows: `eng::Notices::observe(this, Notice_Gold_Change, …)`. The setters of the profile
// post them after the change is saved.

#define NOTICE(name) inline constexpr char name[] = #name

NOTICE(Notice_New_Day);      // the date changed, and the day's numbers are reset: a window that shows some redraws
NOTICE(Notice_Goods_Came);   // a purchase has brought something, or a video whose window had gone: others show it, too
NOTICE(Notice_Gold_Change);  // coins or gems, when the setter is told to notify
NOTICE(Notice_Player_LvExp_Change);    // level or exp
NOTICE(Notice_SeedNum_Change);         // seeds in stock, when the setter is told to notify
NOTICE(Notice_DressClothNumChange);    // garments: new ones, lost ones, their red dots
NOTICE(Notice_XinShouRenWuChange);     // newcomer tasks; carries "all"
NOTICE(Notice_RenWuChange);            // the daily tasks went on; one may be reached
NOTICE(Notice_AchiveChange);           // the same for achievements
NOTICE(Notice_KeyBoxChange);           // keys held or found today: the HUD's three keys and their hint
NOTICE(Notice_JingJiHuaNumberChange);  // flowers won for the arena
NOTICE(Notice_YaoShuiNumChangeCall);   // potions: one was used or came
NOTICE(Notice_SceneSel_Change);        // another scene was chosen for garden or dress room

#undef NOTICE
