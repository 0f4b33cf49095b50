// What a player does about his goods: he dresses his company, makes, sells and orders.
#pragma once

#include <string_view>

#include "model/Fwd.h"

class Diary;

namespace Outfit {

void Enlarge();  // the bag: the largest containers, in as many slots as one can buy
void Craft();    // the main hero makes equipment of what the battles bring
void Sell();     // what nobody wears; materials, too, when the bag gets full
void BuyWood();  // for the armouries, from the master craftsman of a capital

void Fetch(std::string_view gem, int needed);  // out of the gem box: only what lies in the bag pays

// Out of the gem box, for the points of dungeons, or from who takes goods for goods.
void Redeem(const Text& goods, int needed);

// What an armoury makes to order, for everybody whose piece is worth less.
void Order(const Text& faction, const List<Ref<DuiHuanZhuangBei>>& wares, Diary& diary);

}  // namespace Outfit
