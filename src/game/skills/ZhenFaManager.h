// Formations: cells that a party takes up, and what it gains by that.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace ZhenFaManager {

Ref<ZhenFa> GetZhenFaObjById(std::string_view zId);  // null: no such formation
// As it counts in a battle, at its level.
Ref<ZhenFaForFire> CreateZhenFaForFireByZhenFaObj(const Ref<ZhenFa>& currZhenFaObj);

// --- New ones, not yet owned. Cells: "2_3,4_3", row and column ---
Ref<ZhenFa> CreateOneZhenFa(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                            const List<Text>& list_shuxingName, const List<Text>& list_skillName,
                            float shuxingJiaCheng);
Ref<ZhenFa> CreateOneZhenFa_SuiJi(std::string_view zName, int zPinJie, std::string_view zZuoBiao,
                                  const List<Text>& list_shuxingName);  // with passives by chance
void AddZhenFa(const Ref<ZhenFa>& zObj);                                // unless one of that name is there
// One of the four that everybody can buy, by its grade.
Action GouMaiTongYongZhenFa(std::string_view zName, int zPinJie, int money_need);

// --- Changes of owned ones; the texts tell what became different ---
std::string ChongZhiZhenFa(std::string_view zId, const ZhenFa& zObj_new);
void UpdateZhenFa_Level(std::string_view zId, int level);
void UpdateZhenFa_Name(std::string_view zId, std::string_view name);
void SetZhenFaLockOrNot(std::string_view zId, int isLock);
void DelZhenFa(std::string_view zId);

// --- Texts ---
std::string GetZhenFaShowName(const ZhenFa& zObj, bool bol_getLevel);
std::string GetZhenFaShowMsg(const Ref<ZhenFa>& zObj);

int JiSuanZhenFaShuXing(int val_base, int currLevel, float currQianLi);

}  // namespace ZhenFaManager
