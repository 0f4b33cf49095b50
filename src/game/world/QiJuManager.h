// The board game: ten stages with a purse of coins, cards to buy and a boss to beat. A run lives in memory only.
#pragma once

#include <string>
#include <string_view>

#include "model/Fwd.h"

namespace QiJuManager {

using CardList = List<Ref<CarModel>>;
using HeroModelList = List<Ref<HeroModel>>;

void CreateQiJuObj();       // a new run, in place of the one before
bool AddMoney(int addVal);  // false, and nothing changed, without the coins

// --- Cards. A card of a follower bears its name, one of a passive "被动_" and the passive's ---
CardList GetCarModelListCurr();  // the followers on offer at this stage, four at most
CardList CreateCarModelListAllForGoods();
CardList CreateCarModelListAllForSkill();
std::string GetCardModelShowName(const CarModel& card);
std::string GetCardModelXiaoGuo(const CarModel& card);

// --- Followers ---
HeroModelList CreateHeroModelListAll();
Ref<HeroModel> CreateHeroModelByName(std::string_view name);  // null: no such follower
// Of these races, by chance: the later the stage, the rarer those of the first ones.
HeroModelList GetHeroModelLIstByCurrIndex(int currIndex, std::string_view zhongZuStr, int getCount);
// With what it has won in this run, if asked. Null: no such model.
Ref<Hero> CreateHeroObjByHeroModel(const HeroModel& heroModel, bool hasJiaCheng);

Ref<GuanQia> CreateGuanQiaByBOSS();  // the boss of this stage

}  // namespace QiJuManager
