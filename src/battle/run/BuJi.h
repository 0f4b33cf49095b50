// What is done between two waves of a run: supplies, potions and scrolls, holy water, places. The wave screen calls
// these one by one, a run without a window PrepareWave.
#pragma once

#include <string>
#include <string_view>
#include <utility>

#include "model/Fwd.h"

// What a consumable adds to the run. Empty: it is none for this.
std::string_view GetJiaChengNameByGoodsName(std::string_view gName);
// Spends one piece: it takes the place of its like, or, as the fifth, of the oldest. A refusal, or the empty text.
std::string UseingGoods(TanSuo& run, const Goods& gObj);
// Uses what the battle plan names, once a run. What was used, as players read it, and why the last one wasn't.
std::pair<List<Text>, std::string> DoAutoUseingGoods(TanSuo& run);

// Up to 20 percent of life and mana for everyone who stands, from level 20 on out of the reserve pools. Whether anybody
// needed it.
bool DoBuJi(TanSuo& run);

inline constexpr const char* kHolyWater = "神圣之水";
void FuHuo(TanSuo& run, Hero& hObj);                   // what a drop of it does
bool TryUseShenShengZhiShui(TanSuo& run, Hero& hObj);  // false: no holy water left
// The fallen in their order, where the player has it so. Who got up again.
List<Ref<Hero>> ReviveWithShenShengZhiShui(TanSuo& run);
// Heroes of the plan who had fallen before the run began: they lie where they would stand.
void AddFallenHeroes(TanSuo& run);

void PrepareWave(TanSuo& run);
