// The bloodline trial.
#pragma once

#include "model/Fwd.h"

// One bloodline trial, made when the player pays to start it and kept until the trial ends.
struct XueMaiJinHuaModel {
    Text HId;                            // identity of the trial hero, a new GUID
    Text HeroModelName;                  // hero-catalogue key of the trial hero
    int HRowNum = 0;                     // board row of the trial hero
    int HColNum = 0;                     // board column of the trial hero
    int LiLianJinDu = 0;                 // battles won; with the last of its dungeons the trial ends
    OrderedMap<int> DicList_FuBenName;   // the trial's dungeons in order, each with its level
    OrderedMap<int> DicList_ZhuDong;     // active skills of the trial hero, name to level
    bool IsPaiXu = false;                // the player has put them in order: it uses them as they stand
    OrderedMap<int> DicList_BeiDong;     // passive skills of the trial hero, name to level
    OrderedMap<int> DicList_ZhuDong_Ku;  // pool of active skills gained after battles, name to level
    OrderedMap<int> DicList_BeiDong_Ku;  // pool of passive skills gained after battles, name to level
    // Places that skills have left in these four: the next one that comes takes the last of them.
    List<int> KongWei_ZhuDong, KongWei_BeiDong, KongWei_ZhuDong_Ku, KongWei_BeiDong_Ku;
    List<Text> List_XianDingZhongZu;     // 5 race names drawn at random when the trial is made
    List<Ref<Goods>> List_ZhuangBei;     // equipment carried in the trial
    List<Ref<Hero_save>> List_Hero;      // the followers
    List<Ref<Hero>> List_Hero_lastFire;  // the enemy heroes killed in the last trial battle won
    List<Ref<YiBaoModel>> List_YiBao;    // relics gained
    enum Result { 未分, 胜利, 落败 };
    int CurrResult = 未分;             // of the last battle
    int IsKaiQiLiLian = 0;             // 0 until the trial screen first opens the trial, then 1
    OrderedMap<int> LDicList_TiSheng;  // upgrades gained, relic name to count
};

struct YiBaoModel {
    Text YType;              // "普通", "稀有" or "特殊"
    Text YName;              // relic name and key
    int YValue = 0;          // the relic's amount
    Text YDesc;              // description
    int YXianDingCount = 0;  // how many times the relic may be gained in one trial
    int YGetJinDu_min = 0;   // least trial progress (LiLianJinDu) before the relic can be offered
};
