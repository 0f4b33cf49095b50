// Battles for trying things out. Their heroes are made up, and nothing of them reaches the save.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace CeShi {

inline constexpr std::string_view kMoNi = "测试战斗", kKuaiSu = "测试关卡";  // their encounters
bool IsCeShi(const GuanQia& guanQia);

// --- The simulator: its heroes stand in currCunDang.list_test_di and list_test_wo ---

struct DuiWu {  // what the heroes of a side have in common
    Text zhiYe = "战士", modelType = "测试模型";
    int level = 60, pinJie = 4;
};
Text GetModelNameByZhiYe(std::string_view currZhiYe, std::string_view currModelType);  // empty: no such profession
// New ones, without skills: those that a hero of their model would have shape only what they can bear.
void CreateHeroList(int count, const DuiWu& di, const DuiWu& wo);

using ZhuDongList = List<Ref<Skill_ZhuDong>>;
using BeiDongList = List<Ref<Skill_BeiDong>>;
ZhuDongList SuiJiChouQuSkillList(int chouQuCount, std::string_view currZhiYe);  // of the assembled skills, not copied
BeiDongList SuiJiChouQuSkillList_beidong(int chouQuCount);
void AutoSkill(Hero& hero, std::string_view currZhiYe);  // draws three active skills and four passives
void AutoSkill_all(const DuiWu& di, const DuiWu& wo);
void ClearSkill(Hero& hero);  // legion skills stay
void ClearSkill_all();

// What can stand in a place: the skill that is there, and what the hero hasn't got yet.
ZhuDongList GetSkillZhuDongList(const Hero& hero, size_t place);
BeiDongList GetSkillBeiDongList();
// In the first free place, or instead of what is there: then the hero's passives act on it.
void SetSkill(Hero& hero, size_t place, const Skill_ZhuDong& skill);
void SetSkill(Hero& hero, size_t place, const Skill_BeiDong& skill);

Ref<TanSuo> CreateRun(const DuiWu& di, const DuiWu& wo);  // becomes the current run
// All of that at once, filled at random. After the same seed of the rules it is the same battle.
Ref<TanSuo> CreateRun_auto(int count, const DuiWu& di, const DuiWu& wo);

// --- The quick test: random monsters against random monsters ---

struct KuaiSu {
    int count = 5, level = 1, pinJie = 1, nanDu = 1;
    List<Text> models_di, models_wo;
};
Ref<TanSuo> CreateRun(const KuaiSu& test);  // becomes the current run

}  // namespace CeShi
