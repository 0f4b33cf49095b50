// Legion spirit, the charges that it becomes, and the legion skills that spend them.
#pragma once

#include <array>

#include "battle/Unit.h"

class Legion {
public:
    struct JunTuanSkill {
        UnitId from;  // who carries it
        Ref<Skill_JunTuan> skill;
    };
    struct OneSide {
        int qiLi = 0;   // spirit: 100 make a charge
        int count = 0;  // charges, 0 to 5
        std::vector<JunTuanSkill> skills;
    };

    explicit Legion(Fire& fire) : fire(fire) {}

    const OneSide& Of(Side side) const { return sides[size_t(side)]; }
    void ZhaiLuJunTuanSkill(Side);                  // anew: at the start, and when a unit falls
    void AddJunTuanQiLi(Unit& from, int addValue);  // with what the unit's passives add
    void AddJunTuanQiLiByGuanXi(Side, int addValue);
    void CountDown();  // cooldowns, each second
    // The player taps one. It may be on cooldown, too dear, or without a carrier: then nothing happens.
    void DoJunTuanSkill(std::string_view sName);
    bool CanUse(const JunTuanSkill& own) const;  // one of the player's
    bool CheckHasZhenWangHero() const;           // whether somebody of the run has fallen

private:
    void TryAutoUseJunTuanJi_di();
    void TryAutoUseJunTuanJi_wo();
    void DoJunTuanSkill(const JunTuanSkill&);
    static void DoXiaoGuo(Unit& from, const Skill_JunTuan&, float strength);  // fire/JunTuanSkills.cpp
    void DoHouXu(Unit& from);

    Fire& fire;
    std::array<OneSide, 2> sides;
};
