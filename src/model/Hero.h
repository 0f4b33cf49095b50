// Heroes, and what hangs on them.
#pragma once

#include "model/Fwd.h"

// A hero at run time, built from a saved hero and its template whenever a screen or a battle needs it.
struct Hero {
    struct NPCModel {
        Text NQuYuName;
        Text NName;
        Text NImgNo;
    };

    Text HId;                        // the saved hero's identity
    Text HSort;                      // race
    Text HZhiYe;                     // profession
    Text HName;                      // shown name
    Text HName_model;                // model name of the template
    Text HZhuanYe;                   // trade profession, from the save
    int HZhuanYeLevel = 0;           // trade skill level, from the save
    int HIsSiWang = 0;               // 1: dead
    int HZhanWei = 0;                // standing row 1 to 4, from the template
    int HLingDaoLi = 0;              // leadership cost in a battle plan
    int HPinJie = 0;                 // grade 1 to 6
    int HXueMai = 0;                 // bloodline
    int HLevel = 0;                  // level
    int HJingYan = 0;                // experience towards the next level, from the save
    int HZhuanSheng = 0;             // rebirth count
    float HZiZhi_xue = 0;            // life aptitude
    float HZiZhi_fa = 0;             // mana aptitude ("分配的法力资质点数" for the main character, as above)
    float HZiZhi_gong = 0;           // attack aptitude ("分配的攻击资质点数")
    float HZiZhi_fang = 0;           // defence aptitude ("分配的防御资质点数")
    Ref<HShuXing> HShuXingObj;       // base attributes
    Ref<HShuXing> HShuXingObj_EWai;  // extra attributes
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
    int HPrecent_xue = 0;
    int HPrecent_lan = 0;   // mana in percent, likewise
    int HJingLi = 0;        // energy 0 to 100, from the save
    int HGuaiWuType = 0;    // monster kind (see the vocabulary)
    int HIsGuYongBing = 0;  // 1: mercenary
    Text HSkillOrderStr;    // the player's active-skill order, from the save
    Text HChongWuId;        // a hunter's bound pet, from the save
    Text HQiShuStr;         // riding skills
};

struct ZuoQiPeiYangModelRecord {
    Text RGoodsName;     // the food this step asks for (fixed by the beast's model)
    Text RResult;        // the result line shown after feeding
    int RIsDaCheng = 0;  // 1: this step is done
};

struct HYiShouModel {
    Text YType;
    Text YName;
    Text YQuYuName;
    Text YChuChu;
    Text YDesc;
    int YIsJiHuo = 0;
};

struct HModelJiaCheng {
    Text MHeroNameBase;
    int HXueMai = 0;
    Ref<::HShuXing> HShuXing;
};

struct BianShenModel {
    Text HZhiYe;
    Ref<HShuXing> HShuXing_ewai;
    Text HSkillStr_zhudong;
    Text HSkillStr_beidong;
    Text HImgNo;
};

// A template of the hero catalogue. Every request builds a fresh one, so callers may change what they get.
struct Hero_base {
    int HXueMai = 0;          // bloodline of the model: 1 to 12 in the catalogue
    Text HSort;               // race
    Text HZhiYe;              // profession
    Text HName_model;         // model name
    Text HName_model_chushi;  // initial model
    int HZhanWei = 0;         // standing row, 1 to 4
    int HLingDaoLi = 0;       // base leadership cost of one hero of this model in a battle plan
    float HZiZhi_xue_max = 0;
    float HZiZhi_lan_max = 0;   // ceiling of the mana aptitude
    float HZiZhi_gong_max = 0;  // ceiling of the attack aptitude
    float HZiZhi_fang_max = 0;  // ceiling of the defence aptitude
    Ref<HShuXing> HShuXingObj;  // base attributes before level, grade and aptitude scaling
    Text HSkill_ZhuDongStr;     // active-skill pool
    Text HSkill_BeiDoneStr;     // passive-skill pool, same form
    Text HSkill_JunTuanStr;     // legion-skill pool, same form (legion skill names begin with "团·")
    Text HImg_face;             // portrait key
    Text HDiaoLuo;              // drop list of a defeated unit of this model
    int HCanBoPi = 0;
    int HRongHeCount = 0;  // how many fusions lie behind a fused model: 0 for catalogue models
};

// An owned hero as the save keeps it. Its attributes and skills follow from it each time it is built.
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
    int HLingDaoLi_EWai = 0;              // extra leadership the player assigned on the pet-binding screen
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
    Text HShengJieQiaoJian;               // a grade-boost condition
    int HCount_YuYanBaoZhu = 0;           // how many language orbs the hero has used
    Text HSkill_BeiDongWangLing;          // an extra passive from spirit fusion, one entry of a skill name
    Text HSkill_JunTuanStr;               // the hero's legion skills, packed
    Text HImg_face;                       // portrait key
    int HIsJinYongPuGong = 0;             // 1: the player switched the hero's normal attack off
    int HIsLock = 0;                      // 1: locked by the player
    int HIsGuYongBing = 0;                // 1: a hired mercenary
    Text HSkillOrderStr;                  // the player's order of the active skills
    Text HChongWuId;                      // for a hunter ("猎人"): HId of the beast
    Text HQiShuStr;                       // riding skills the hero knows, names joined by ","
    int HRowNum = 0;                      // for a pet
    int HColNum = 0;                      // for a pet
    int HZhuangBeiFangAnOrder = 0;        // which of the hero's five equipment sets is current
};

// A rare monster.
struct HXiYouModel {
    Text XQuYuName;          // region where it stands now
    Text XHeroName_model;    // model name of its template
    Text XHeroName;          // its name
    Text XHeroNo;            // portrait key ("Hero_Face/" + key)
    Text XSkillStr_zhudong;  // active-skill pool in template form
    Text XSkillStr_beidong;  // passive-skill pool, same form
    Text XSKillStr_juntuan;  // legion-skill pool, same form
    int XIsMove = 0;         // 1: the moving rare monster
};

// A bestiary entry.
struct HTuJianModel {
    Text MSort;      // race of the model
    Text MName;      // model name (the key)
    Text MPlaceStr;  // regions where it was met, joined by ","
};

// A mercenary.
struct GuYongBing {
    Ref<Hero_save> GHObj;    // the hero on offer, complete with identity and packed skills
    Text GType;              // "临时"
    int GMoney = 0;          // hiring price in gold, fixed when the offer is made:
    float GDays_GenSui = 0;  // days of service left, 120 for a new offer
};

// Intimacy with an NPC.
struct NPCQinMiDuModel {
    Text NPCName;        // the NPC's name (the key)
    int NPCQinMiDu = 0;  // intimacy, at most 5000; below 0 for whoever was let down
    Text NPCPostion;     // where the NPC stands, shown as "地点"
    Text NPCImgNo;       // portrait
};

// Mount training.
struct ZuoQiPeiYangModel {
    Text HId;                                     // HId of the beast in training
    int ZPeiYangDu = 0;                           // training points collected
    List<Ref<ZuoQiPeiYangModelRecord>> ZList_re;  // the feeding steps, one record per step
};

// Food for army rations.
struct ShiWuDuiHuanModel {
    Text NPCQuYuName;       // region of the NPC
    Text NPCName;           // the NPC
    Text ShiWuName;         // goods name of the food handed out
    int JunLiang_need = 0;  // army rations per unit of food: 2 in every row
};

// A dispatch.
struct PaiQianModel {
    Text PId;          // identity (GUID text)
    Text PType;        // "采集" (gathering) or "历练" (training)
    Text PHId;         // HId of the dispatched hero
    Text PMuBiao;      // the chosen target
    int PTotDays = 0;  // length in days: 30, 60 or 90
};

// An equipment set.
struct ZhuangBeiFangAn {
    Text HId;                  // the hero
    int FOrder = 0;            // 1 to 5
    Text FName;                // shown name: "方案" followed by the order
    List<Text> FZhuangBeiIds;  // GIds of the equipment items of the set
};

// Model evolution.
struct ModelJinHua {
    Text HName_base;          // model name (the key)
    float HZiZhi_xue = 0;     // bonus to the life aptitude ceiling, at most 0.1 ("生命")
    float HZiZhi_gong = 0;    // bonus to the attack aptitude ceiling, at most 0.1 ("攻击")
    float HZiZhi_fang = 0;    // bonus to the defence aptitude ceiling, at most 0.1 ("防御")
    int HXue_base_add = 0;    // added to the base hit points, at most 20 ("血量")
    int HGong_base_add = 0;   // added to every non-zero base attack, at most 10 ("攻击")
    int HHuJia_base_add = 0;  // added to the base armour, at most 15 ("护甲")
    int HFang_base_add = 0;   // added to each of the five base resistances, at most 5 ("抗性")
    Text HSkill_beidong_str;  // a passive skill name
    Text HSkill_zhudong_str;  // an active skill name, likewise
    int HSocre = 0;           // evolution points of the model
};

// Battle shouts of a portrait.
struct TouXiangHanHua {
    Text ImgNo;           // portrait key (the key)
    Text HanHua_jisha;    // shout on a kill
    Text HanHua_siwang;   // shout on death
    Text HanHua_chuzhan;  // shout on entering the battle
};

// A hero bond.
struct LianXieModel {
    Text LId;                    // identity (GUID text)
    Text LName;                  // name the player typed
    List<Text> LHSortName;       // four different races ("类别名称不能重复" when the player picks one twice)
    Text LShuXing_Name_zhu;      // main attribute: "增伤" or "减伤" (one coin flip)
    int LShuXing_Value_zhu = 0;  // its value
    Text LShuXing_Name_fu;       // secondary attribute
    int LShuXing_Value_fu = 0;   // its value
    Text LShuXing_Name_ci;       // tertiary attribute
    int LShuXing_Value_ci = 0;   // its value
    int LIsJiHuo = 0;            // 1: the active bond
};
