// Runs made of templates' names, for tests of battles.
#pragma once

#include <string_view>
#include <vector>

#include "core/CunDangManager.h"
#include "game/heroes/HeroManager.h"
#include "model/TanSuo.h"

using Party = std::vector<std::string_view>;

// Creates one hero for each name, in the order given, with the template's name as his own. An
// empty party gives an empty list.
inline List<Ref<Hero>> CreateHeroes(const Party& party, int level) {
    auto heroes = List<Ref<Hero>>::Empty();
    for (const std::string_view model : party) {
        const auto hero = HeroManager::GetInstrance().CreateHeroObjByHName_base(model, model, 3, level, {1, 1, 1, 1});
        // Everybody starts with 100 percent of health and mana and with full energy.
        hero->HPrecent_xue = hero->HPrecent_lan = hero->HJingLi = 100;
        heroes.push_back(hero);
    }
    return heroes;
}

// A bout: both sides are given, and nothing of the save counts.
inline Ref<TanSuo> CreateRun(const Party& own, const Party& enemies, int speed, int level = 30) {
    const auto run = New<TanSuo>({.TGuanQiaObj = New<GuanQia>({.GType = "PK", .GName = "比武", .GLevel = level}),
                                  .THeroList_wo = CreateHeroes(own, level),
                                  .THeroList_di = CreateHeroes(enemies, level),
                                  .TSuDu_curr = speed});
    // Makes it the current run as well, for code that asks the save for it. A second call replaces
    // the first run there.
    currCunDang.currTanSuoObj = run;
    return run;
}
