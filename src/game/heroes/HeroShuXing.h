// Attributes and leadership.
#pragma once

#include "game/heroes/ZiZhi.h"
#include "model/Fwd.h"

namespace HeroManager {

void YingYongShuXingJiaCheng(Hero& hObj, const ZiZhi& list_zizhi_ewai);  // once for each hero that is built
// An attribute's raw value raised by aptitude, level and grade. What restores life and mana stays as it is.
enum class JiaCheng { 血量, 血恢复, 蓝量, 蓝恢复, 伤害, 护甲, 抗性 };
int JiSuanShuXingJiaCheng(int val_base, float currZiZhi, int currLevel, int currPinJie, JiaCheng jType);
// What a hero costs in a battle plan.
int JiSuanLingDaoLi(const Hero_base& hObj_base, int hPinZhi);
int JiSuanLingDaoLi(const Hero_save& hObj_save);

}  // namespace HeroManager
