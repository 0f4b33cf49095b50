// Records around heroes: mercenaries, mounts, bonds, dispatches, rare monsters and the like.
#pragma once

#include "model/Fwd.h"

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

// A rare monster.
struct HXiYouModel {
    Text XQuYuName;          // region where it stands now
    Text XHeroName_model;    // model name of its template
    Text XHeroName;          // its name
    Text XHeroNo;            // portrait key ("Hero_Face/" + key)
    Text XSkillStr_zhudong;  // active-skill pool, as in Hero_base
    Text XSkillStr_beidong;  // passive-skill pool
    Text XSKillStr_juntuan;  // legion-skill pool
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
    Text GType;              // "临时" (joins for a while) or "永久" (for good)
    int GMoney = 0;          // hiring price in gold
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
    Text HSkill_beidong_str;  // a passive skill
    Text HSkill_zhudong_str;  // an active skill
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
