// Skills: active, passive and legion skills, what they summon, and the states that they leave.
#pragma once

#include "model/Fwd.h"

struct Skill {};

// One source of a skill.
struct Skill_ChuChu_Record {
    Text CType;              // "聚集点" (a monster gathering point of a region) or "副本"
    Text TQuYuName;          // region where the monster is met (region key)
    Text TGuaiWuName;        // shown name of the monster
    Text TGuaiWuName_model;  // hero-catalogue key of the monster (for its portrait)
    int TGuaiLevel = 0;      // level of the monster there
};

struct Skill_ChuChu {
    Text SType;  // "主动" (active skill), "被动" (passive skill) or "军团" (legion skill)
    Text SName;  // skill name
    List<Ref<Skill_ChuChu_Record>> SList_record;  // where monsters that carry the skill can be met
};

enum class StateType {
    生命流失,
    护盾流失,
    法力流失,
    伤害,
    物伤,
    元素伤,
    护甲,
    抗性,
    韧性,
    命中,
    暴击,
    暴伤,
    暴抗,
    反伤,
    反击,
    追击,
    闪避,
    格挡,
    格挡加成,
    法术格挡,
    法术格挡加成,
    速度,
    技能CD,
    施法速度,
    火盾,
    闪电之盾,
    生命护盾,
    无敌,
    神佑,
    暴走,
    隐身,
    昏迷,
    混乱,
    禁锢,
    封印,
    嘲讽,
    抗拒,
    寒冷,
    不灭,
    电感,
    脆弱,
    衰老
};

// One active skill of one hero, at one level.
struct Skill_ZhuDong {
    Text SId;                     // identity of this skill instance
    Text SId_goods;               // GId of the worn item whose socket gives this skill
    int SIsJinYong = 0;           // 1: disabled
    Text SType;                   // "普通" (takes enhancements) or "特殊"
    Text SSort;                   // SkillSort: what the skill does
    Text SName;                   // catalogue key and shown name (without the "!" prefix)
    int SLevel = 0;               // skill level, 1 and up
    Text SType_shanghai;          // ShangHaiType: its school
    int SXiaoHao = 0;             // resource cost of one cast, in the caster's resource
    float SValue = 0;             // fixed amount of the effect at this level
    float SJiaCheng = 0;          // amount added per level above 1
    float SJiaCheng_ShuXing = 0;  // attribute coefficient
    float STime_CD = 0;           // cooldown in seconds (shown rounded to 2 decimals with "秒冷却")
    float STime_CD_curr = 0;      // remaining cooldown in seconds
    float STime_shifa = 0;        // cast time in seconds
    Text SDuiXiang;               // whom it works on: "自身" (the caster), "己方" or "敌方"
    Text SWay;                    // how the first target is picked: "顺位" (in board order), "逆位" or "随机"
    Text SManYan;                 // how it spreads from there: "四周" (around), "横排", "竖排" or "叉状"
    int SMuBiaoCount_min = 0;     // least number of targets
    int SMuBiaoCount_max = 0;     // most targets
    int SYouXianJi = 0;           // priority of the automatic skill choice, shown as "技能优先级为" n
    Text SXianDingWuQi;           // weapon type the skill needs
    Text SXianDingZhiYe;          // the one profession that may learn and use the skill
    Ref<SKill_ZhaoHuan> SZhaoHuanObj;                 // what the skill summons
    List<Ref<Skill_Stat>> SState_list;                // the states the skill puts on its targets or on the caster
    List<Ref<Skill_BeiDong>> SBeiDongList_ZengQiang;  // enhancement passives attached to this skill
    Text SImg_no;                                     // icon name
    YinXiao SSoundYinXiao{};                          // sound effect played when the skill is cast
    Text SDesc;                                       // extra description appended to the generated one
    int SIsBossZhuanShu = 0;                          // 1: boss-exclusive
    Text SFuJiaMsg;                                   // "伪瞬发": what its level or its caster has made instant
};

// One passive skill at one level.
struct Skill_BeiDong {
    Text SId;                        // identity (GUID text)
    Text SId_goods;                  // GId of the worn item whose affix or socket gives this passive
    Text SType;                      // SkillType
    Text SXianDing_skill;            // active skills this passive enhances
    Text SXianDing_other;            // further fit rule when SXianDing_skill is empty
    Text SName;                      // catalogue key and shown name
    Text SFuJiaMsg;                  // fill-in text of the description
    int SLevel = 0;                  // level
    Text SkillDesc;                  // description template
    float SValue = 0;                // effect value at this level, in the unit the description gives
    float SValue_LevelJiaCheng = 0;  // value gained per level
    int SLevel_min = 0;              // lowest level of the item that may have it as an affix
    int SXianZhiType = 0;            // 1: counts once per hero, 2: once per side
    int SXiYouDu = 0;                // rarity; nothing sets it
    int SIsJinYong = 0;              // 1: disabled (never applied)
    int SIsJiaCheng = 0;             // 1: a bonus-only passive
    int SIsBossZhuanShu = 0;         // 1: boss-exclusive, shown as "[不可获取]"
    int SCanZhaiLu = 0;              // 1: the affix can be taken off its item
    int SCount_XianDing = 0;         // 1: limited triggers, shown as "[限制次数]"
};

// A legion skill, used from the battle's legion bar.
struct Skill_JunTuan {
    Text SId;                        // identity (GUID text)
    Text SName;                      // catalogue key and shown name
    int SLevel = 0;                  // level
    int SCount_qi = 0;               // points of the side's legion gauge that one use costs
    float STime_cd_curr = 0;         // remaining cooldown in seconds
    int STime_cd_tot = 0;            // cooldown in seconds after a use
    float SValue = 0;                // effect value
    float SValue_LevelJiaCheng = 0;  // value gained per level
    int SIsJinYong = 0;              // 1: disabled
    Text SDesc;                      // description template
    int SIsBossZhuanShu = 0;         // 1: boss-exclusive, shown as "[不可获取]"
};

// What an active skill summons.
struct SKill_ZhaoHuan {
    Text ZZhaoHuanStr;           // who may come: model, name and weight, "鬣狗_大黄_50", joined by ","
    int ZPinJie = 0;             // rank of the summoned unit (1 to 6)
    int ZShiChang_chixu = 0;     // lifetime of the summoned unit in seconds
    int ZShiChang_daochang = 0;  // delay in seconds before the unit arrives
    float ZZiZhi_ewai_xue = 0;   // extra hit-point aptitude of the unit
    float ZZiZhi_ewai_lan = 0;   // extra mana aptitude
    float ZZiZhi_ewai_gong = 0;  // extra attack aptitude
    float ZZiZhi_ewai_fang = 0;  // extra defence aptitude
    int ZLevel_ewai = 0;         // levels added to the summoned unit's level
    int ZSkillLevel = 0;         // level of the skill that summoned, set when it is cast
    int ZCount_DieJia = 0;       // how many units of the same name may stand at once
};
inline SKill_ZhaoHuan WithZiZhi(float more, SKill_ZhaoHuan summons) {  // so much more of each aptitude
    for (float* ziZhi :
         {&summons.ZZiZhi_ewai_xue, &summons.ZZiZhi_ewai_lan, &summons.ZZiZhi_ewai_gong, &summons.ZZiZhi_ewai_fang})
        *ziZhi += more;
    return summons;
}

// A state.
struct Skill_Stat {
    Text SId;                                // identity (GUID text), new for every live state
    ::StateType StateType{};                 // kind of state
    Text StateName;                          // shown name of the state
    Text ShangHaiType;                       // school of the state's damage or healing
    float StateVal = 0;                      // value of the state
    int StateSeconds_tot = 0;                // duration in seconds
    float StateSeconds_curr = 0;             // seconds left
    int StateGaiLv = 0;                      // chance in percent that the skill applies this state
    Text SDuiXiang;                          // "自身" = the state goes on the caster
    std::nullptr_t SStateGameObj = nullptr;  // the visual effect shown on the unit while the state lasts
    Text SFromId;                            // identity of the battle unit that applied the state
    Text SImage_Name;                        // icon name
    OrderedMap<float> SFuJiaMsgList;         // extra modifiers attached to the state by passives
};

struct Skill_ZhuDong_save {
    Text SId;                                         // identity, kept across saves
    Text SName;                                       // skill name, without "!"
    int SLevel = 0;                                   // level
    Text SPosition;                                   // position label given when the entry is made from a skill object
    int SIsJinYong = 0;                               // 1 when the entry began with "!"
    List<Ref<Skill_ZengQiang_save>> SZengQiang_list;  // the skill's enhancement passives
};

struct Skill_ZengQiang_save {
    Text SId;        // the passive's identity, or a new GUID when it has none
    Text SName;      // passive name
    int SLevel = 0;  // passive level
};

// A skill combination.
struct Skill_ZuHe {
    Text ZId;                      // identity (GUID text)
    Text ZName;                    // shown name
    Text ZSkillName_jiacheng;      // name of the bonus passive (a passive of kind "加成"), or empty
    int ZSkillLevel_jiacheng = 0;  // its level
    Text ZSkillName_zhandou;       // name of the combat passive (kind "战斗"), or empty
    int ZSkillLevel_zhandou = 0;   // its level
    Text ZSkillName_teshu;         // name of the special passive, or empty
    int ZSkillLevel_teshu = 0;     // its level
    Text HId;                      // HId of the hero the combination is assigned to
};

// An assembled active skill of the skill-assembly test screen, kept in "list_SkillZuZhuang".
struct Skill_ZuZhuang {
    Text SId;                         // identity (GUID text)
    Text SName_re;                    // name given by the player
    Ref<Skill_ZhuDong> SObj_zhudong;  // the whole active skill
};
