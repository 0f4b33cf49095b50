// One run: everything that an encounter needs while it is fought. It lives in memory alone.
#pragma once

#include "model/Fwd.h"

struct TanSuo {
    // The battle log.
    struct FireLog {
        Text FGuanQianName;                                  // name of the encounter
        OrderedMap<Ref<Hero>> FHeroDicList;                  // the heroes whose actions are logged
        List<Ref<ShangHaiTongJiModel>> FShangHaiTongJiList;  // damage tallies
        List<Ref<FireLogRecord>> FRecordList_shanghai;       // log lines of damage and effects dealt
        List<Ref<FireLogRecord>> FRecordList_shoushanghai;   // log lines of damage taken, deaths and other events
    };

    // One run bonus.
    struct JiaChengModel {
        Text JType;      // source of the bonus: "使用物品" for goods used on the wave screen
        Text JName;      // bonus name (for example "经验符", "雷印符", "兽甲符", "致命毒雾")
        int JValue = 0;  // strength of the bonus (the goods' effect value)
        Text JDesc;      // description
    };

    Ref<GuanQia> TGuanQiaObj;                    // the encounter being fought, with its kind
    Ref<QuYuMuBiao> TMuBiaoObj;                  // the map target the encounter came from
    int TJinDu_curr = 0;                         // index of the current wave in GRecordList
    List<Ref<Hero>> THeroList_wo;                // the player's side
    List<Text> THeroIdList_chushi;               // identities of the heroes that started the run
    List<Ref<Hero>> THeroList_di;                // the enemies of the current wave
    Ref<FireLog> TFireLogObj;                    // the battle log of the run
    List<Ref<JiShaModel>> THeroList_JiSha;       // every enemy defeated in the run, in order
    List<Ref<JiShaModel>> THeroList_JiSha_temp;  // enemies defeated in the current wave
    List<Text> TSiWangLogList;                   // how heroes of the party fell; the player's log gets it at the end
    List<Ref<JiShaForFire>> TListWorkNeed;       // what of the player's works it can advance
    OrderedMap<Ref<ComModel>> TZhuanYeDicList;   // trade professions present in the party, keyed by profession name
    int TMoney_get = 0;                          // gold gained in the run so far
    int TMoney_get_temp = 0;                     // gold of the current wave, added to TMoney_get when the wave is won
    List<Ref<Goods>> TListZhanLiPin;             // loot gained in the run so far (stacks merged)
    List<Ref<Goods>> TListZhanLiPin_temp;        // loot of the current wave
    List<Ref<JiaChengModel>> TJiaChengList;      // bonuses active for the run
    OrderedMap<int> TJunTuanSkillDicListAutoUsing;         // legion skills to cast automatically
    OrderedMap<Ref<HeroJingYan>> TDicList_HeroJingYan;     // experience per hero identity
    OrderedMap<List<Text>> TSkillNameDicList_QuanJuWeiYi;  // side-unique passive skills
    OrderedMap<int> TDic_quanjucount;                      // counters that last across the waves of the run
    OrderedMap<Text> TDicList_Msg;   // "所在地图名称", "战斗日志记录方式", and the factors of a dungeon
    OrderedMap<int> TDicList_YuYan;  // language points earned in the run by race name
    int TTime_tot = 0;               // seconds of battle time over all waves so far
    int TTime_once = 0;              // seconds of battle time of the last wave
    int TSuDu_curr = 0;              // battle speed 1 to 4
    int THeroShowType = 0;           // 0: portraits, 1: names
    int TSkillShowType = 0;          // 0: icons, 1: names
    int TJunTuanSkillYanShi = 0;     // seconds before a ready legion skill is used by itself
    int TIsZhiLiaoZhaoHuan = 0;      // 1: heals reach summoned units
    enum Result { 未分, 胜利, 撤退, 战败 };
    int TResult = 未分;          // of the last battle; 撤退: the run was left between two
    Text TJieSuanMsg;            // what the settlement of the last battle reports; null: it isn't settled
    bool TIsUsingGoods = false;  // the plan's goods have been used
    bool TIsUsingHuanDingFu = false;
    int TXuePing_tot = 0;           // capacity of the potion; 0: there is none
    int TXuePing_curr = 0;          // its charge
    bool TAutoUseXuePing = false;   // the user setting "自动使用血瓶" is "开启"
    int TPaiChuYiJiGaiLv = 0;       // chance in percent of the factor "副本·排除异己"
    List<Text> TFuBenZhongZuList;   // races of the encounter's enemies
    int TFuBenJiaCheng = 0;         // mastery of the dungeon, 0 to 20
    Ref<ZhenFaForFire> TZhenFa_di;  // the enemy formation
    Ref<ZhenFaForFire> TZhenFa_wo;  // the player's formation from the current battle plan
};

// One tally.
struct ShangHaiTongJiModel {
    Text SHId;               // the unit
    Text SShangHaiName;      // kind of damage or source
    int SShangHaiValue = 0;  // the sum
};

// One defeated enemy.
struct JiShaModel {
    Ref<Hero> JHeroObj;  // the enemy
    Text JFromHeroId;    // identity of the unit that dealt the final hit
    int JIsSiWang = 0;   // 1: killed, 0: left alive
};

// One log line.
struct FireLogRecord {
    int FGuanQiaNum = 0;  // wave number, TJinDu_curr + 1
    int FOrder = 0;       // the list's length after the line is added
    Text HId;             // identity of the unit the line belongs to
    Text FSort;           // kind of line (for example "消亡" for a unit that perished)
    Text FResult;         // the line (rich text)
};

// Idle battling on one target.
struct GuaJiModel {
    Text GType;                  // "聚集点" for a gathering point chosen on the main screen
    Ref<QuYuMuBiao> GMuBiaoObj;  // the target fought again and again
    int GCount_tot = 0;          // victories so far
    bool GIsGuaJi = false;       // true while idling runs
    int GIsXiPing = 0;           // 1: screen-saving mode
};

// Idle battling in the illusion dungeon.
struct GuaJiModel_mishihuanjing {
    int GQiangDu = 0;       // strength chosen when idling started
    int GCount_tot = 0;     // victories
    bool GIsGuaJi = false;  // running
    int GIsXiPing = 0;      // screen-saving mode
};
