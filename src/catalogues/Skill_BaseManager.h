// The active, passive and legion skills by name, and the lists that screens and rewards draw them from.
//
// Each call builds fresh records, which belong to the caller. The rows stand in content/.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace Skill_BaseManager {

using BeiDongList = List<Ref<Skill_BeiDong>>;

// --- Active skills ---
// Null for an unknown name. A leading "!" builds the skill disabled. An ordinary skill takes those passives of the
// packed text that fit it.
Ref<Skill_ZhuDong> CreateSkill_ZhuDongByName(std::string_view sName, int sLevel,
                                             std::string_view skill_beidong_str = {});
// By type: "普通", "特殊", "职业" or "全部". The first list is what players can get, the second what they can read
// of.
List<Text> CreateSkill_ZhuDongNameListByType(std::string_view sType);
List<Text> CreateSkill_ZhuDongNameListByType_OnlyShow(std::string_view sType);

// --- Legion skills ---
Ref<Skill_JunTuan> CreateSkill_JunTuanByName(std::string_view sName, int sLevel);  // null: unknown
List<Text> CreateSkill_JunTuanNameList();

// --- Passive skills ---
// Null for an unknown name, which is logged unless it is asked quietly.
inline constexpr bool kQuietly = false;
Ref<Skill_BeiDong> CreateSkill_BeiDongByName(std::string_view sName, int sLevel, bool isWaring = true);
// One entry of a packed skill string ("#痛苦压制_3_identity_extra"), and a whole string. Unknown ones are left out.
Ref<Skill_BeiDong> CreateSkill_SkillBeiDongByNameStr(std::string_view skillNameStr);
BeiDongList JieXiSkillBeiDongStr(std::string_view skill_beidong_str);

// Lists what players can get, and what they can read of, by category or "全部". A spread varies the levels.
BeiDongList CreateSkill_BeiDongListBySType(std::string_view sType, int sLevel = 1, int sLevel_fudong = 0);
BeiDongList CreateSkill_BeiDongListBySType_OnlyShow(std::string_view sType, int sLevel, int sLevel_fudong);
List<Text> CreateSkill_BeiDongNameListByType_OnlyShow(std::string_view sType);  // the names alone
int GetRealLevelByFuDong(int sLevel, int sLevel_fudong);
// The 45 talents of a profession: three trees, five tiers each, three to a tier. They stay at the first level.
BeiDongList CreateSkill_BeiDongListForTianFu(std::string_view zhiYe);

// --- Passives that enhance an active skill ---
bool CheckSkill_BeiDongZengQiangIsShiPei(const Skill_ZhuDong& skillObj_zhudong, const Skill_BeiDong& skillObj_beidong);
// Merges the second list into the first: passives of one name become one, with the sum of their values.
BeiDongList& HeBingBeiDongList(BeiDongList& list_beidong1, const BeiDongList& list_beidong2);
BeiDongList CreateSkill_BeiDongListBySkillZhuDong(const Skill_ZhuDong& skillObj);
// Whether a set affix counts only once for a side.
bool CheckTaoZhuangCiZhuiIsWeiYi(std::string_view cName);

}  // namespace Skill_BaseManager
