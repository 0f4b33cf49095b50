// A beast of the company is fed until it becomes a mount.
#pragma once

#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace HeroManager {

inline constexpr size_t kWeiShi = 7;  // meals
inline constexpr const char* kEgg = "白色蛀虫卵";
inline constexpr const char* kStrange = "通用坐骑Ⅱ";  // what an egg makes of a beast

Ref<Hero_save> GetPeiYangYeShou();                     // the beast in training; null: none
bool CheckCanPeiYang(const Hero_save& hObj);           // who could be: a free one that wears nothing
Action KaiShiPeiYang(std::string_view hId);            // in place of a training that was begun
std::string_view GetZuoQiOf(std::string_view zName);   // the mount that such a beast becomes; empty: a common one
Text GetGoodsNameByZuoQiName(std::string_view zName);  // what such a beast wants to eat next
Action DoPeiYangZuoQi(bool isGaoJi);                   // one meal, with a jade pearl if asked
Action YuanChengDuiHuan();                             // the food that it waits for, for rations and gold
bool CheckPeiYangIsDone();                             // all meals were eaten
Action DownPeiYang();  // the beast becomes a mount, a stranger one by an egg of the bag: `gained`

// The passives that a beast hands on to the mount, and the undead to others.
List<Ref<Skill_BeiDong>> GetSkillNameListByHeroSave(const Hero_save& hObj);

}  // namespace HeroManager
