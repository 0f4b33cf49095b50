// What the game does with skills: stored strings to skills and back, the passives that come from who a hero is, and
// how passives change active skills.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "model/Fwd.h"

namespace SkillManager {

using BeiDongList = List<Ref<Skill_BeiDong>>;
using ZhuDongSaveList = List<Ref<Skill_ZhuDong_save>>;

// --- Skill strings (SkillStrings.cpp; their form: catalogues/SkillEntry.h) ---
// One entry. Null for what is no entry, or a skill that the catalogues lack.
Ref<Skill_ZhuDong> CreateSkill_SkillZhuDongByNameStr(std::string_view skillNameStr,
                                                     std::string_view skillBeiDongStr = {}, int level_ewai = 0);
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByNameStr(std::string_view skillNameStr);
Ref<Skill_JunTuan> CreateSkill_SkillJunTuanByNameStr(std::string_view skillNameStr);

BeiDongList JieXiSkillBeiDongStr(std::string_view skill_beidong_str);
std::string GetSkillBeiDongStrByBeiDongObj(const Skill_BeiDong& beidongObj);
std::string GetSkillBeiDongStrByBeiDongList(const BeiDongList& list_beidong);

ZhuDongSaveList CreateSkillZhuDongSaveListBySkillStr(std::string_view skillStr);
std::string CreateSKillZhuDongStrBySkillZhuDongSaveList(const ZhuDongSaveList& list_zhudong);

Ref<Skill_ZhuDong> CreateSkillZhuDongBySaveModel(const Ref<Skill_ZhuDong_save>& currSaveModel, int level_zengfu);
Ref<Skill_ZhuDong_save> CreateSkillZhuDong_SaveBySObj(const Skill_ZhuDong& currSkillObj, std::string_view sPostion);
Ref<Skill_ZengQiang_save> CreateSkill_ZengQiang_saveBySkillBeiDong(const Skill_BeiDong& currBeiDong);
Ref<Skill_BeiDong> CreateSkill_beidongListByZengQiangObj(const Skill_ZengQiang_save& currZObj_save);

// The string with every level changed, none below 1.
std::string SkillStrShengJie(std::string_view str, int addLevel);
// Bare names as a template has them, made entries of this level.
std::string GetSkillStrByBaseSkillStr(std::string_view str, int skillLevel);

// The levels at which an ordinary active skill gains a place for a rank-up.
inline std::vector<int> GetSkillTiShengLevelList() { return {1, 4, 7, 10, 13, 16, 19, 22, 25}; }
int GetBeiDongTiShengPinJieNeed(int currLevel);  // the grade that raising a passive of this level asks for

// Copies that share nothing with their source.
Ref<Skill_ZhuDong> CloneSkill_SkillZhuDong(const Skill_ZhuDong& skillObj);
Ref<Skill_BeiDong> CloneSkill_SkillBeiDong(const Skill_BeiDong& skillObj);
Ref<Skill_JunTuan> CloneSkill_SkillJunTuan(const Skill_JunTuan& skillObj);
Ref<Skill_Stat> CloneStateObj(const Skill_Stat& stateObj);

// --- Passives that come from who a hero is, and fixed lists (SkillLists.cpp) ---
// Null where there is none.
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByZhongZu(std::string_view hZhongZuName, int currLevel);
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByZhiYeTeSe(std::string_view hZhiYeName, int currLevel);
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByWuXing(std::string_view hWuXing, int currLevel);

// The skills of a profession of which a hero has one at most, and a passive string without the others.
List<Text> GetZhiYeWeiYiSkillList(std::string_view currZhiYe);
std::string XiuZhengSkillWeiYi(std::string_view skill_str, std::string_view zhiYeName);

List<Text> GetHunLuanTeShuSkillList();     // the special passives that random draws give
List<Text> GetSkillListWithOutZhaoHuan();  // what a summoned unit does not keep
bool CheckSkillIsZhaoHuan(const Skill_ZhuDong& currSkillObj);

List<Text> GetZhuanYeListAll();  // the trade professions
std::string GetZhuanYeImgNoByName(std::string_view zName);

// --- Battle states (SkillStates.cpp) ---
// Without an icon it takes the one of its kind.
Ref<Skill_Stat> CreateStateObjByTiaoJian(StateType statType, std::string_view statDuiXiang, std::string_view statName,
                                         int seconds, float val_ShangHai, std::string_view type_ShangHai,
                                         std::string_view fromId, std::string_view img_Name = {});
std::string GetStateImageByStateType(StateType currType, float val_stat);
int GetStateDieJiaCountByStatType(StateType statType);  // how many of a kind a unit carries at once
int GetStateDieJiaCountByStatType(std::string_view statType);
bool CheckStateIsZengYi(const Skill_Stat& state);  // whether it helps its bearer
bool CheckStateIsZengYi(StateType statType, float val_stat);
std::string GetStateXiaoGuoByStateType(StateType statType);
List<Text> GetKongZhiStateType();  // the kinds that take control of a unit
bool CheckStateHasDongHua(StateType statType);
std::string GetStateShowName(const Skill_Stat& currState, bool isShowShuoMing);
// Adds the value to what the first state of this name holds under the key.
void AddStatFuJiaMsg(Skill_ZhuDong& currZhuDong, std::string_view statName, std::string_view key, float value);

// --- Names and descriptions as players read them (SkillNames.cpp) ---
std::string GetSkill_SkillZhuDongShowName(const Skill_ZhuDong& sObj, bool showDesc);
std::string GetSkill_SkillZhuDongDescBySObj(const Skill_ZhuDong& sObj);
std::string GetSkill_SkillBeiDongShowName(const Skill_BeiDong& sObj, bool showDesc);
std::string GetSkill_SkillBeiDongDescBySObj(const Skill_BeiDong& sObj);
std::string GetSkill_SkillJunTuanShowName(const Skill_JunTuan& sObj, bool showDesc);
std::string GetSkill_SkillJunTuanDescBySObj(const Skill_JunTuan& sObj);
// Fills "[主动技能]", "[种族]" and the like in with a skill's attached text.
std::string GetChuLiSkillTiHuan(std::string_view str, std::string_view strFuJia);

// --- Skill combinations and assemblies (SkillZuHe.cpp) ---
void ReadSkillZuHeList();
void SaveSkillZuHeList();
Ref<Skill_ZuHe> GetSkillZuHeObjById(std::string_view zId);   // null: no such combination
Ref<Skill_ZuHe> GetSkillZuHeObjByHId(std::string_view hId);  // null: the hero has none
// A combination of two passives, bound to nobody yet: at random, or these. A refusal, or the empty text.
std::string AddSkill_ZuHe_SuiJi(int nanDu, int qiangDu);
std::string AddSkill_ZuHe(std::string_view skill_jiacheng, int level_jiacheng, std::string_view skill_fire,
                          int level_fire, std::string_view skill_teshu = {}, int level_teshu = 0);
int GetSkillLevelByNanDuAndQiangDu(int nandu, int qiangdu);  // 5 to 15, by chance
void ReName_SkillZuHe(std::string_view zId, std::string_view newName);
void PeiZhi_SkillZuHe(std::string_view zId, std::string_view hId);  // binds it to a hero
void DelSkill_ZuHe(std::string_view zId);
void ReadSkillZuZhuangList();
void SaveSkillZuZhuangList();

// --- Where monsters that carry a skill are met (SkillChuChu.cpp) ---
using ChuChuList = List<Ref<Skill_ChuChu>>;
ChuChuList ReadSkillChuChuList();  // as the player had it gathered last; null: never
void SaveSkillChuChuList(const ChuChuList& list_all);
ChuChuList ZhaiLuSkillChuChuAll();  // walks through the whole world

// --- Passives that change active skills (SkillRules.cpp) ---
// The skill as battles use it. Keep what comes back: a skill whose level rises is built anew.
Ref<Skill_ZhuDong> YingYongSkillBeiDongJiaCheng(Ref<Skill_ZhuDong> sObj_zhudong, const BeiDongList& list_beidong,
                                                std::string_view currZhiYe);

}  // namespace SkillManager
