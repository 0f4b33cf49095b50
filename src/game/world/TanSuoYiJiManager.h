// Ruins: the sites that the player has found, and the board of cells that a run is played on.
#pragma once

#include <string_view>

#include "model/TanSuoYiJi.h"

namespace TanSuoYiJiManager {

// --- Sites ---
Ref<YiJiDiDianModel> GetYiJiDiDianModelById(std::string_view dId);  // null: none
void AddOneYiJiDiDianModel(const Ref<YiJiDiDianModel>& currDiDian);
void DelOneYiJiDiDianModel(std::string_view dId);
Ref<YiJiDiDianModel> CreateYiJiDiDianBySuiJi(int gPinJie);  // somewhere in the wild; not yet found

// --- Runs. Bonuses: names joined by "," ---
void JinRu(const YiJiDiDianModel& currDiDian);  // the party goes in, and the site is gone
void LiKai();                                   // and comes out with what it has found
Ref<TanSuoYiJi> CreateTanSuoYiJiByLevel(int currLevel, std::string_view str_jiacheng);
// 12 rows of 10 cells, with the entrance in the first.
List<Ref<YaoSuModel>> CreateTanSuoYaoSuModelListForYiJi(int yLevel, const List<Text>& list_jiacheng);
Ref<YaoSuModel> CreateYaoSuModelByName(std::string_view yName);                     // null: no such kind of cell
Ref<TanSuoYiJi::JiaChengModel> CreateJiaChengModelByJName(std::string_view jName);  // null: no such bonus
List<Ref<TanSuoYiJi::NPCModel>> CreateNPCListAll();

}  // namespace TanSuoYiJiManager
