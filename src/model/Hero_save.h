// An owned hero as the save keeps it. Its attributes and skills follow from it each time it is built.
#pragma once

#include "model/Fwd.h"

struct Hero_save {
    Text HId;                             // identity (GUID text), kept for the hero's whole life
    Text HSort;                           // race
    Text HZhiYe;                          // profession
    Text HName;                           // the hero's shown name
    Text HName_base;                      // model name of the hero's template (its HName_model)
    Text HZhuanYe;                        // trade profession, empty for none
    int HZhuanYeLevel = 0;                // trade skill level
    int HIsSiWang = 0;                    // 1: dead
    int HPinJie = 0;                      // grade, 1 to 6
    int HXueMai = 0;                      // bloodline
    int HLingDaoLi_EWai = 0;              // extra leadership, from the pet-binding screen
    int HLevel = 0;                       // level, 1 to 60; raised as experience reaches each threshold
    int HJingYan = 0;                     // experience collected towards the next level
    int HZhuanSheng = 0;                  // rebirth count
    float HZiZhi_xue = 0;                 // life aptitude
    float HZiZhi_fa = 0;                  // mana aptitude
    float HZiZhi_gong = 0;                // attack aptitude
    float HZiZhi_fang = 0;                // defence aptitude
    int HCurrPrecent_Xue = 0;             // hit points the hero has left, in percent of its maximum
    int HCurrPrecent_Lan = 0;             // mana left, in percent (100 for a new hero)
    int HJingLi = 0;                      // energy, 0 to 100 (100 for a new hero)
    Text HSkill_ZhuDongStr;               // the hero's active skills as a packed skill string
    Text HSkill_BeiDoneStr;               // the hero's passive skills, packed
    Text HSkill_BeiDongMengJing;          // an extra passive of the "dream" feature, packed as one entry
    Text HSkill_BeiDongMengJing_Replace;  // the candidate passives offered to replace the dream passive
    Text HShengJieQiaoJian;               // two races: beside both of them it fights one grade higher
    int HCount_YuYanBaoZhu = 0;           // how many language orbs the hero has used
    Text HSkill_BeiDongWangLing;          // an extra passive from spirit fusion, one entry of a skill name
    Text HSkill_JunTuanStr;               // the hero's legion skills, packed
    Text HImg_face;                       // portrait key
    int HIsJinYongPuGong = 0;             // 1: the player switched the hero's normal attack off
    int HIsLock = 0;                      // 1: locked by the player
    int HIsGuYongBing = 0;                // 1: a hired mercenary
    Text HSkillOrderStr;                  // the player's order of the active skills
    Text HChongWuId;                      // a hunter's pet: HId of the beast
    Text HQiShuStr;                       // riding skills the hero knows, names joined by ","
    int HRowNum = 0;                      // where a pet stands; 0: not placed
    int HColNum = 0;
    int HZhuangBeiFangAnOrder = 0;  // which of the hero's five equipment sets is current

    // Special portraits, "q001" and on: after each battle its whole party stands up again.
    bool BringsLuck() const { return HImg_face.starts_with('q'); }
};
