// A template of the hero catalogue. Every request builds a fresh one, so callers may change what they get.
#pragma once

#include "model/Fwd.h"

struct Hero_base {
    int HXueMai = 0;            // bloodline of the model: 1 to 12 in the catalogue
    Text HSort;                 // race
    Text HZhiYe;                // profession
    Text HName_model;           // model name
    Text HName_model_chushi;    // initial model
    int HZhanWei = 0;           // standing row, 1 to 4
    int HLingDaoLi = 0;         // base leadership cost of one hero of this model in a battle plan
    float HZiZhi_xue_max = 0;   // ceiling of the life aptitude
    float HZiZhi_lan_max = 0;   // ceiling of the mana aptitude
    float HZiZhi_gong_max = 0;  // ceiling of the attack aptitude
    float HZiZhi_fang_max = 0;  // ceiling of the defence aptitude
    Ref<HShuXing> HShuXingObj;  // base attributes before level, grade and aptitude scaling
    Text HSkill_ZhuDongStr;     // active-skill pool
    Text HSkill_BeiDoneStr;     // passive-skill pool
    Text HSkill_JunTuanStr;     // legion-skill pool (their names begin with "团·")
    Text HImg_face;             // portrait key
    Text HDiaoLuo;              // drop list of a defeated unit of this model
    int HCanBoPi = 0;           // 1: leaves a hide to whoever can skin
    int HRongHeCount = 0;       // how many fusions lie behind a fused model: 0 for catalogue models
};
