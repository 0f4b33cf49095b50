// Two units face to face before the battle's opening: they do nothing by themselves, and what a test starts lands.
#pragma once

#include <gtest/gtest.h>

#include "battle/Bout.h"
#include "battle/Rules.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/Hero.h"
#include "model/TanSuo.h"

class Duel : public testing::Test {
protected:
    Duel() {
        for (Unit* unit : fire.board.All()) {
            unit->hero->HShuXingObj_EWai->HMingZhong = 200;  // nothing is left to the dice but what a test asks for
            unit->hero->HShuXingObj_EWai->HJingZhun = 200;
            unit->hero->HShuXingObj_EWai->HShanBi = -200;
            unit->hero->HShuXingObj->HRenXing = unit->hero->HShuXingObj_EWai->HRenXing = 0;  // blows hurt whole
            unit->hero->HSkillList_JunTuan.clear();
            unit->registry.Clear();
            unit->summed.clear();
        }
    }

    // A passive, for the unit and in the sum of its side.
    void Give(Unit& unit, BeiDong name, float value) {
        unit.registry.Set(name, value);
        unit.model.Set(name, value);
        unit.summed.push_back({name, "", value});
        fire.sides.ZhaiLuGongGongBeiDongList(unit.side);
    }
    static Ref<Skill_ZhuDong> Create(std::string_view name, int level = 1) {
        return Skill_BaseManager::CreateSkill_ZhuDongByName(name, level);
    }
    // What lasting states give and take every two seconds.
    static void Beat(Unit& unit) {
        for (const auto& row : Talents::Of(2))
            if (row.name == B::无 && row.delay == 0.04f) row.act(unit, 0);
    }
    void Land() {  // twice at most: then they begin to act
        for (int i = 0; i < 20; ++i) fire.Tick();
    }

    Ref<TanSuo> run = CreateRun({.own = "人类战士", .enemies = "人类盗贼"});
    FireView nobody;
    Fire fire{*run, 1, nobody};
    const Random::Instead draws{fire.dice};
    Unit& me = *fire.board.Getone_hero_prefabListByGuanXi(Side::我).front();
    Unit& to = *fire.board.Getone_hero_prefabListByGuanXi(Side::敌).front();
};
