// The steps of a settlement, for DoJieSuan. Texts are lines of its report, each after a line break.
#pragma once

#include <string>

#include "model/Fwd.h"

// --- What a victory at the end brings into the loot (JiangLi.cpp) ---
void GetTongGuanJiangLi(TanSuo& run);

// --- What the company does afterwards (ZhanHou.cpp) ---
std::string ChuLiZhanHouShiXiang(TanSuo& run);

// --- Battles that belong to something larger (TeShuZhanDou.cpp) ---
void TryChuLiXueMaiShiLianJieSuan(const TanSuo& run);
void TryChuLiPKJieSuan(const TanSuo& run);
