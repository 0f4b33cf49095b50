// Factions.
#pragma once

#include "model/Fwd.h"

// The player's standing with one faction.
struct ShiLi {
    Text SName;             // the faction's key
    int SShengWang = 0;     // reputation with the faction, −999999 to 999999
    int SZhongChongDu = 0;  // loyalty points, 0 to 999999
    Text SDesc;             // background text of the faction, shown on the faction list
};

// One row of a faction's equipment exchange.
struct DuiHuanZhuangBei {
    Ref<Goods> DGObj;  // a sample: who buys gets new ones, each by chance
    int DNanDu = 0;    // difficulty and strength of each piece
    int DQiangDu = 0;
    int DShengWang = 0;              // reputation needed with the faction (not spent)
    int DMoney = 0;                  // gold spent
    List<Ref<Goods>> DList_cailiao;  // materials spent
};

// One row of an exchange or donation list.
struct DuiHuanModel {
    Ref<Goods> DGObj;
    int DShengWang = 0;
    int DZhongChengDian = 0;
    int DMoney = 0;
    Text DBiZhong;
    int DCount_Max = 0;
};
