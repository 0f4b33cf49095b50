// A hero at run time, built from a saved hero and its template whenever a screen or a battle needs it.
#pragma once

#include "model/Fwd.h"

struct Hero {
    struct NPCModel {
        Text NQuYuName;
        Text NName;
        Text NImgNo;
    };

    Text HId;                                     // the saved hero's identity
    Text HSort;                                   // race
    Text HZhiYe;                                  // profession
    Text HName;                                   // shown name
    Text HName_model;                             // model name of the template
    Text HZhuanYe;                                // trade profession, from the save
    int HZhuanYeLevel = 0;                        // trade skill level, from the save
    int HIsSiWang = 0;                            // 1: dead
    int HZhanWei = 0;                             // standing row 1 to 4, from the template
    int HLingDaoLi = 0;                           // leadership cost in a battle plan
    int HPinJie = 0;                              // grade 1 to 6
    int HXueMai = 0;                              // bloodline
    int HLevel = 0;                               // level
    int HJingYan = 0;                             // experience towards the next level, from the save
    int HZhuanSheng = 0;                          // rebirth count
    float HZiZhi_xue = 0;                         // life aptitude; of the main character with allotted points
    float HZiZhi_fa = 0;                          // mana aptitude
    float HZiZhi_gong = 0;                        // attack aptitude
    float HZiZhi_fang = 0;                        // defence aptitude
    Ref<HShuXing> HShuXingObj;                    // base attributes
    Ref<HShuXing> HShuXingObj_EWai;               // extra attributes
    List<Ref<Skill_ZhuDong>> HSkillList_ZhuDong;  // active skills
    List<Ref<Skill_BeiDong>> HSkillList_BeiDong;  // passive skills
    List<Ref<Skill_JunTuan>> HSkillList_JunTuan;  // legion skills
    Ref<Skill_ZhuDong> HSkillZhuDong_one;         // first phase skill of an encounter monster
    Ref<Skill_ZhuDong> HSkillZhuDong_two;         // second phase skill, cast once at 50 % or less
    Ref<Skill_ZhuDong> HSkillZhuDong_three;       // third phase skill, cast once at 30 % or less
    List<Ref<Goods>> HZhuangBeiList;              // worn equipment
    Text HImg_face;                               // portrait key
    int HIsJinYongPuGong = 0;                     // 1: normal attack switched off
    int HRowNum = 0;                              // board row 1 to 8 (own heroes 5 to 8, enemies 1 to 4)
    int HColNum = 0;                              // board column 1 to 5; 0 = not yet placed
    int HPrecent_xue = 0;                         // life in percent, with which it enters the next battle
    int HPrecent_lan = 0;                         // mana, likewise
    int HJingLi = 0;                              // energy 0 to 100, from the save
    int HGuaiWuType = 0;                          // among monsters: GuaiWu.h
    float HXue_share = 1;                         // how much of its life its encounter leaves it
    float HGong_share = 1;                        // and of all that it deals; whom it calls is as weak
    int HIsGuYongBing = 0;                        // 1: mercenary
    Text HSkillOrderStr;                          // the player's active-skill order, from the save
    Text HChongWuId;                              // a hunter's bound pet, from the save
    Text HQiShuStr;                               // riding skills
};
