// The tables of ruins: what lies on their cells, what makes a run easier or harder, and whom one meets there.
#pragma once

#include "catalogues/Table.h"
#include "model/TanSuoYiJi.h"

namespace tables {
extern const Table<YaoSuModel> ruinCells;
extern const Table<TanSuoYiJi::JiaChengModel> ruinBonuses;
extern const Table<TanSuoYiJi::NPCModel> ruinPeople;
}  // namespace tables
