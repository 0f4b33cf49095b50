// Formations.
#pragma once

#include "model/Fwd.h"

// An owned formation.
struct ZhenFa {
    Text ZId;                      // identity, a new GUID when made
    Text ZName;                    // name
    Text ZPosition_str;            // the cells the formation needs
    Text ZShuXingName_zhu;         // main bonus attribute, or empty
    int ZShuXing_zhu = 0;          // its base value
    Text ZShuXingName_fu;          // secondary bonus attribute, or empty
    int ZShuXing_fu = 0;           // its base value (rolled with the factor lowered by 0.2)
    Text ZShuXingName_ciyao;       // minor bonus attribute, or empty
    int ZShuXing_ciyao = 0;        // its base value (rolled with the factor lowered by 0.4)
    int ZJiaCheng_SkillXiShu = 0;  // skill coefficient bonus in hundredths
    int ZJiaCheng_RenXing = 0;     // toughness bonus
    Text ZSkillName1;              // first passive, or empty
    Text ZSkillName2;              // second passive, or empty
    Text ZSkillName3;              // third passive, or empty
    int ZLevel = 0;                // level, 1 when made
    int ZPinJie = 0;               // grade 1 to 6; colours the name
    float ZQianLi = 0;             // potential, 0.05 to 0.2
    int ZIsLock = 0;               // 1: locked by the player
};

// The battle form of a formation, made from a ZhenFa when a battle starts.
struct ZhenFaForFire {
    Text ZId;
    Text ZName;
    List<Ref<ZuoBiao>> ZList_ZuoBiao;  // the cells
    Text ZShuXingName_zhu;             // the attributes, and how much they gain
    Text ZShuXingName_fu;
    Text ZShuXingName_ciyao;
    int ZShuXing_zhu = 0;
    int ZShuXing_fu = 0;
    int ZShuXing_ciyao = 0;
    int ZJiaCheng_SkillXiShu = 0;
    int ZJiaCheng_RenXing = 0;
    Ref<Skill_BeiDong> ZSkillObj1;  // the passives at the formation's level, or null
    Ref<Skill_BeiDong> ZSkillObj2;
    Ref<Skill_BeiDong> ZSkillObj3;
    int ZLevel = 0;
    int ZPinJie = 0;
    float ZQianLi = 0;
};
