// The board game.
#pragma once

#include "model/Fwd.h"

struct QiJuModel {
    int QIndex = 0;                               // current stage, 0 at the start
    int QIndex_max = 0;                           // last stage: 10
    int QResult = 0;                              // outcome of the run
    int QIsLockShangDian = 0;                     // 1 when the shop is locked
    Text QXianDingZhongZu;                        // race words whose heroes may be offered, joined by ","
    int QMoney = 0;                               // coins of the run, 6 at the start
    List<Ref<CarModel>> QCardList_shangdian;      // cards in the shop
    List<Ref<CarModel>> QCardList_cangku;         // cards held in store
    List<Ref<CarModel>> QCardList_yiji;           // relic cards held
    List<Ref<HeroModel>> QHeroModelList;          // heroes on the board
    OrderedMap<Ref<HShuXing>> QHeroShuXing;       // extra attributes won per hero
    OrderedMap<List<Text>> QHeroBeiDongList;      // passive names won per hero
    OrderedMap<List<Ref<Goods>>> QHeroGoodsList;  // equipment worn per hero
};

struct YiJiModel {
    Text YName;
    Text YXiaoGuo;  // its effect, as shown
    Text YImg_no;   // its picture
};

struct HeroModel {
    Text HId;          // identity
    Text HName;        // name shown on the hero's card
    Text HName_model;  // key of the hero template
    int HPinJie = 0;   // grade of the built hero, which is built at level 60
    int HXueMai = 0;   // bloodline of the built hero
    int HRowNum = 0;   // board cell
    int HColNum = 0;
    Text HSkill_zhudong;  // skills, packed as in hero saves
    Text HSkill_beidong;
    Text HSkill_juntuan;
    int HGuanQiaIndex = 0;  // first stage at which the hero may be offered
};

struct CarModel {
    Text KId;              // identity, a new GUID text
    Text KSort;            // card sort: "随从" (a hero), "装备" (an equipment piece), "法术"
    Text KName;            // the hero's name, the equipment's goods key
    int KHuaFei = 0;       // price in coins: 3 for every card made
    int KIndex_begin = 0;  // starting index of the card: 0 or 14 to 17 on equipment cards
};
