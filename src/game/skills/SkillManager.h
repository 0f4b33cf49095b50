// What the game does with skills: stored strings to skills and back, the passives that come from who a hero is, and
// how passives change active skills.
#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/BaseClass.h"
#include "model/Skill.h"

class SkillManager : public BaseClass<SkillManager> {
public:
    using BeiDongList = List<Ref<Skill::Skill_BeiDong>>;
    using ZhuDongSaveList = List<Ref<Skill::Skill_ZhuDong_save>>;

    // --- Skill strings (SkillStrings.cpp; their form: catalogues/SkillEntry.h) ---
    // One entry. Null for what is no entry, or a skill that the catalogues lack.
    Ref<Skill::Skill_ZhuDong> CreateSkill_SkillZhuDongByNameStr(std::string_view skillNameStr,
                                                                std::string_view skillBeiDongStr = {},
                                                                int level_ewai = 0);
    Ref<Skill::Skill_BeiDong> CreateSkill_SkillBeiDongByNameStr(std::string_view skillNameStr);
    Ref<Skill::Skill_JunTuan> CreateSkill_SkillJunTuanByNameStr(std::string_view skillNameStr);

    BeiDongList JieXiSkillBeiDongStr(std::string_view skill_beidong_str);
    std::string GetSkillBeiDongStrByBeiDongObj(const Skill::Skill_BeiDong& beidongObj);
    std::string GetSkillBeiDongStrByBeiDongList(const BeiDongList& list_beidong);

    ZhuDongSaveList CreateSkillZhuDongSaveListBySkillStr(std::string_view skillStr);
    std::string CreateSKillZhuDongStrBySkillZhuDongSaveList(const ZhuDongSaveList& list_zhudong);

    Ref<Skill::Skill_ZhuDong> CreateSkillZhuDongBySaveModel(const Ref<Skill::Skill_ZhuDong_save>& currSaveModel,
                                                            int level_zengfu);
    Ref<Skill::Skill_ZhuDong_save> CreateSkillZhuDong_SaveBySObj(const Skill::Skill_ZhuDong& currSkillObj,
                                                                 std::string_view sPostion);
    Ref<Skill::Skill_ZengQiang_save> CreateSkill_ZengQiang_saveBySkillBeiDong(const Skill::Skill_BeiDong& currBeiDong);
    Ref<Skill::Skill_BeiDong> CreateSkill_beidongListByZengQiangObj(const Skill::Skill_ZengQiang_save& currZObj_save);

    // The string with every level changed, none below 1.
    std::string SkillStrShengJie(std::string_view str, int addLevel);
    // Bare names as a template has them, made entries of this level.
    std::string GetSkillStrByBaseSkillStr(std::string_view str, int skillLevel);

    // The levels at which an ordinary active skill gains a place for a rank-up.
    std::vector<int> GetSkillTiShengLevelList() { return {1, 4, 7, 10, 13, 16, 19, 22, 25}; }
    int GetBeiDongTiShengPinJieNeed(int currLevel);  // the grade that raising a passive of this level asks for

    // Copies that share nothing with their source.
    Ref<Skill::Skill_ZhuDong> CloneSkill_SkillZhuDong(const Skill::Skill_ZhuDong& skillObj);
    Ref<Skill::Skill_BeiDong> CloneSkill_SkillBeiDong(const Skill::Skill_BeiDong& skillObj);
    Ref<Skill::Skill_JunTuan> CloneSkill_SkillJunTuan(const Skill::Skill_JunTuan& skillObj);
    Ref<Skill::Skill_Stat> CloneStateObj(const Skill::Skill_Stat& stateObj);

    // --- Passives that come from who a hero is, and fixed lists (SkillLists.cpp) ---
    // Null where there is none.
    Ref<Skill::Skill_BeiDong> CreateSkill_SkillBeiDongByZhongZu(std::string_view hZhongZuName, int currLevel);
    Ref<Skill::Skill_BeiDong> CreateSkill_SkillBeiDongByZhiYeTeSe(std::string_view hZhiYeName, int currLevel);
    Ref<Skill::Skill_BeiDong> CreateSkill_SkillBeiDongByWuXing(std::string_view hWuXing, int currLevel);

    // The skills of a profession of which a hero has one at most, and a passive string without the others.
    List<Text> GetZhiYeWeiYiSkillList(std::string_view currZhiYe);
    std::string XiuZhengSkillWeiYi(std::string_view skill_str, std::string_view zhiYeName);

    List<Text> GetHunLuanTeShuSkillList();     // the special passives that random draws give
    List<Text> GetSkillListWithOutZhaoHuan();  // what a summoned unit does not keep
    bool CheckSkillIsZhaoHuan(const Skill::Skill_ZhuDong& currSkillObj);

    List<Text> GetZhuanYeListAll();  // the trade professions
    std::string GetZhuanYeImgNoByName(std::string_view zName);

    // --- Battle states (SkillStates.cpp) ---
    List<Text> GetKongZhiStateType();  // the kinds that take control of a unit
    // Adds the value to what the first state of this name holds under the key.
    void AddStatFuJiaMsg(Skill::Skill_ZhuDong& currZhuDong, std::string_view statName, std::string_view key,
                         float value);

    // --- Skill combinations and assemblies (SkillZuHe.cpp) ---
    void ReadSkillZuHeList();
    void SaveSkillZuHeList();
    Ref<Skill::Skill_ZuHe> GetSkillZuHeObjByHId(std::string_view hId);  // null: the hero has none
    void ReadSkillZuZhuangList();

    // --- Passives that change active skills (SkillRules.cpp) ---
    // The skill as battles use it. Keep what comes back: a skill whose level rises is built anew.
    Ref<Skill::Skill_ZhuDong> YingYongSkillBeiDongJiaCheng(Ref<Skill::Skill_ZhuDong> sObj_zhudong,
                                                           const BeiDongList& list_beidong, std::string_view currZhiYe);
};
