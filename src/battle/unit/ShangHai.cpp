// The damage of one hit.
#include <algorithm>

#include "battle/Formulas.h"
#include "battle/Rules.h"

Unit::ShangHai Unit::GetShangHaiVal(Unit& target, School school, int baoJi_ewai, int baoShang_ewai, float beiLv,
                                    const Skill::Skill_ZhuDong* skill) {
    Damage hit{*this, target, school, skill};
    hit.ATK = GetGong(school);
    hit.DEF = target.GetFang(school);
    hit.BASE = skill ? JiSuanSkillShangHaiBase(*skill) : Round(float(hit.ATK) * beiLv);
    hit.UP = float(counters.val_zengshang_temp);
    hit.DOWN = float(counters.val_jianshang_temp);
    hit.UP += float(5 * (hero->HLevel - target.hero->HLevel) + 15 * (hero->HPinJie - target.hero->HPinJie));
    hit.UP -= float((100 - hero->HJingLi) / 5);
    hit.Run(Damage::攻击者);
    hit.Run(Damage::防御者);
    hit.OUT = formulas::JiSuanShangHai_Base(hit.BASE, hit.UP, hit.UPX, hit.DOWN, 0);
    hit.OUT = IsFaShang(school) ? formulas::Fa(hit.OUT, hit.DEF, (*this)[A::法穿], (*this)[A::法穿百分比])
                                : formulas::Wu(hit.OUT, hit.DEF, target.hero->HLevel);
    const bool isBaoJi = Roll() <= std::min((*this)[A::暴击] + baoJi_ewai, 70);
    if (isBaoJi) {
        const float more = float(std::min((*this)[A::暴伤] + baoShang_ewai, 150) - std::min(target[A::暴抗], 70));
        hit.OUT = Round(float(hit.OUT) * (1.5f + more / 100));
    }
    hit.Run(Damage::额外伤害);
    return {hit.OUT, isBaoJi};
}
