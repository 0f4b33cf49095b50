// What follows when a hit has landed: the skill's variants, the attacker's passives, then what these have gathered.
#include "battle/Rules.h"

void FinishMingZhong(Hit& hit);  // MingZhong_YuanSu.cpp

std::string Unit::ChuLiMingZhongFuJiaXiaoGuo(Unit& target, int damage, School school, const Ref<Skill_ZhuDong>& skill,
                                             bool isBaoJi, bool mayTrigger) {
    std::string log;
    Hit hit{.me = *this,
            .to = target,
            .damage = damage,
            .school = school,
            .skill = skill ? &*skill : nullptr,
            .isBaoJi = isBaoJi,
            .isPuGong = !skill,
            .mayTrigger = mayTrigger,
            .log = bol_canHasLog ? &log : nullptr};
    hit.RunVariants(Hit::命中变体);
    if (mayTrigger) hit.RunBeiDong(Hit::命中);
    FinishMingZhong(hit);
    return log;
}
