// Targets that stay: each region keeps its resources and gathering points in the save. `list_QuYuMuBiao` holds those
// of one region.
#pragma once

#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace MapManager {

void ReadQuYuMuBiaoList();                                 // of the player's region, which is filled on the first visit
void TryShuaXinQuYuMuBiaoList(const QuYu& qObj);           // adds what has come since the last time
void AddQuYuMuBiao(const Ref<QuYuMuBiao>& currMuBiaoObj);  // in place of one with the same name
void DelQuYuMuBiao(std::string_view mId);
Ref<QuYuMuBiao> GetQuYuMuBiaoById(std::string_view mId);  // null: not there
constexpr int kGreat = 4;                                 // packs of this size and above are fought once
Ref<QuYuMuBiao> DrawYuGuai();                             // who waylays the party, by chance; null: nobody
Ref<QuYuMuBiao> TryGetYuGuaiMuBiao();                     // the same, as the party walks in: towns are safe
void ChongZhiMuBiaoListAllForQuYu(const QuYu& currQuYu);  // new gathering points only; not in settlements
Action GouMaiChongZhi(const Ref<QuYu>& currQuYu);         // the same, for gold

}  // namespace MapManager
