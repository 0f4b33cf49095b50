// A summon while it is made: its hero is built and not yet on the board.
#pragma once

#include "battle/Unit.h"
#include "model/Hero.h"

struct ZhaoHuanWu {
    Unit& me;                           // who summons it
    const SKill_ZhaoHuan& wish;         // what was asked for
    const Skill_ZhuDong* skill;         // null: not by a skill
    Hero& hero;                         // rules add to its extra block, which later joins the base one
    float xue = 0, gong = 0, fang = 0;  // percent more hit points, attack and defence

    bool Is(std::string_view hSort) const { return hero.HSort == hSort; }
    void YingYongBeiDong();  // what the summoner's passives make of it (rules/ZhaoHuan.cpp)
    bool TryRongRu();        // 残酷法则: it goes into a summon that is already there
};
