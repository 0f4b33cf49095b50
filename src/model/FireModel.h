// What stands on the board, and what may still come to it.
#pragma once

#include "model/Fwd.h"

// A unit in battle.
struct FireModel {
    Text HGuanXi;                          // side: "我" or "敌"
    Text HWuQiType;                        // type (GType) of the weapon the hero wears
    int HRowNum = 0;                       // board row 1 to 8 (own side 5 to 8, enemy 1 to 4)
    int HColNum = 0;                       // board column 1 to 5; 0 = not placed
    Text HZuoBiaoStr;                      // the cell: row, "_", column
    int HXue_curr = 0;                     // current hit points
    int HXue_ChuShi = 0;                   // maximum hit points before it first split; 0: it never did
    int HDun_curr = 0;                     // current shield
    int HLan_curr = 0;                     // current mana
    int HNuQi_curr = 0;                    // current rage (profession "战士")
    int HNengLiang_curr = 0;               // current energy
    float HShiChang_cunhuo = 0;            // lifetime in seconds of a summoned or temporary unit
    float HShiChang_cunhuo_curr = 0;       // seconds the unit has lived so far (one per battle second)
    Text HFromHeroId;                      // HId of the unit that made this one
    OrderedMap<float> FDicList_BeiDong;    // the unit's passives as name to summed value
    OrderedMap<float> FDicList_GuangHuan;  // aura values
    List<Ref<Skill_Stat>> FStateList;      // live states on the unit
    OrderedMap<float> FStateDicList;       // the sum of the live states of a kind
    Text FHanHua_chuchang;                 // shout when entering the battle
    Text FHanHua_siwang;                   // shout on death, likewise
    Text FHanHua_jisha;                    // shout on a kill, likewise
    Ref<Hero> HObj;                        // the unit's runtime hero (attributes, skills, equipment)
};

struct XieDaiHeroModel {
    Text XGuanXi;
    Text XSkillName;
    Text XHeroNo;
    int XHeroPinJie = 0;
};

// A legion skill on the battle bar.
struct JunTuanSkillModel {
    Text JFromHeroId;                     // HId of the hero that brings the skill
    Ref<Skill_JunTuan> JJunTuanSkillObj;  // the skill with its live cooldown
};

// Experience of one hero over a run.
struct HeroJingYan {
    Text HId;                 // the hero
    int HJingYan_all = 0;     // experience gathered over all battles of the run
    int HJingYan_single = 0;  // experience gathered in the latest battle
};

// A queued reinforcement.
struct YuanBingModel {
    Ref<FireModel> FObj;  // the unit that will enter
    int FSeconds = 0;     // seconds until it enters
};

// An extra drop of a map.
struct MapDiaoLuoModel {
    Text MName;       // the map
    Text MGoodsName;  // goods name of the special equipment item
    int MGaiLv = 0;   // chance in per mille
};
