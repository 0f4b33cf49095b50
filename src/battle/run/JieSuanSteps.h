// The steps of a settlement, for DoJieSuan. Texts are lines of its report, each after a line break.
#pragma once

#include <string>

#include "model/Fwd.h"

std::string GetSpent(const TanSuo& run);  // what it took at its start, and nobody gives back: on a line
void SaveDuiWu(const TanSuo& run);        // as the heroes came out of it; the living recover to half their life

// The escort that this companion of the road belongs to. Null: he is none.
Ref<Work> FindHuSong(const Hero& hero);

// --- What a victory at the end brings into the loot (JiangLi.cpp) ---
void GetTongGuanJiangLi(TanSuo& run);

// --- What the company does afterwards (ZhanHou.cpp) ---
std::string ChuLiZhanHouShiXiang(TanSuo& run);
std::string ReviveAfterFire(TanSuo& run);  // who gets up again, by luck or by holy water

// --- Battles that belong to something larger (TeShuZhanDou.cpp) ---
void ChuLiXueMaiShiLian(const TanSuo& run);
void ChuLiPK(const TanSuo& run);
