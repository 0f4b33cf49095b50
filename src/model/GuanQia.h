// Encounters: their waves, enemies and drops.
#pragma once

#include "model/Fwd.h"

// An encounter.
struct GuanQia {
    Text GId;               // identity
    Text GType;             // GuanQiaType, "任务点", or the kind of the target that it was built from
    Text GQuYuName;         // the region the encounter belongs to
    Text GName;             // name
    int GLevel = 0;         // level of the encounter, 1 to 60 and a few above
    int GNanDu = 0;         // difficulty used to build the enemies
    int GNanDu_real = 0;    // the difficulty grade the player chose for a dungeon, 1 to 6
    int GQiangDu = 0;       // strength, 0 and up
    Text GRuChangQuanName;  // goods name of the entry ticket the dungeon requires
    List<Ref<GuanQiaRecordModel>> GRecordList;   // the waves, fought in list order
    List<Ref<DiaoLuoModel>> GuanQiaDiaoLuoList;  // drops of the whole encounter
    Text GDesc;                                  // description shown to the player (dungeons and special encounters)
    Text GXianDingCanZhanSortStr;                // race names joined by ","
    List<Text> GYaoSuList;                       // dungeon elements
};

// A drop.
struct DiaoLuoModel {
    Text DName;              // goods or named equipment, "配方_" and a recipe, or "任务|" and a work
    int DGaiLv = 0;          // chance in percent
    int DNanDu_min = 0;      // lowest dungeon grade (GNanDu_real) at which it drops
    int DJiFen_duihuan = 0;  // price in dungeon points
};

// A wave.
struct GuanQiaRecordModel {
    int ROrder = 0;                              // wave number, 1 for the first
    List<Ref<HeroFenBuModel>> RGuaiWuFenBuList;  // the enemy slots of the wave
    List<Ref<DiaoLuoModel>> GDiaoLuoList;        // extra drops of this wave
};

// An enemy slot.
struct HeroFenBuModel {
    Text HName_Base;             // model name of the template
    Text HName;                  // shown name
    int HPinZhi = 0;             // grade 1 to 6 of the units
    int HCount = 0;              // how many units the slot puts on the board (each a separate hero)
    int HLevel = 0;              // level of the units
    float HJiaCheng = 0;         // boost of the units' extra aptitudes
    Text HSkillNameStr_BeiDong;  // passive pool, as in Hero_base
    Text HSkillNameStr_ZhuDong;  // active pool
    Text HSkillNameStr_JunTuan;  // legion pool
    Text HSkillZhuDong_one;      // first phase skill: its name, "_" and a level
    Text HSkillZhuDong_two;      // second phase skill
    Text HSkillZhuDong_three;    // third phase skill
    Text HImg_no;                // portrait key
    int HGuaiWuType = 0;         // among monsters: GuaiWu.h
    int HGaiLv = 0;              // chance in percent that each unit of the slot comes; 0: all do
    Text HDialog_str;            // what it says, and "_" and after how many seconds
    float HXue_share = 1;        // of its model's life and attacks: companions of the model keep the whole
    float HGong_share = 1;
};

// The player's record of one dungeon.
struct FuBenModel {
    Text FName;                // dungeon name (the key)
    int FSource = 0;           // dungeon points
    int FTongGuanCount_1 = 0;  // clears at grade 1 ("简单")
    int FTongGuanCount_2 = 0;  // clears at grade 2 ("普通")
    int FTongGuanCount_3 = 0;  // clears at grade 3 ("困难")
    int FTongGuanCount_4 = 0;  // clears at grade 4 ("恐怖")
    int FTongGuanCount_5 = 0;  // clears at grade 5 ("绝望")
    int FTongGuanCount_6 = 0;  // clears at grade 6 ("地狱")
};
