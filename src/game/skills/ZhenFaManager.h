// Formations: cells that a party takes up, and what it gains by that.
#pragma once

#include <string>
#include <string_view>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace ZhenFaManager {

constexpr int kLevel = 30;  // of the main hero: from here on a party has one

Ref<ZhenFa> GetZhenFaObjById(std::string_view zId);                 // null: no such formation
List<Ref<ZuoBiao>> GetZuoBiaoList(std::string_view zPosition_str);  // "2_3,4_3": row and column
// As it counts in a battle, at its level.
Ref<ZhenFaForFire> CreateZhenFaForFireByZhenFaObj(const Ref<ZhenFa>& currZhenFaObj);

// --- Changes ---
void AddZhenFa(const Ref<ZhenFa>& zObj);        // unless one of that name is there
Action ShengJi(std::string_view zId);           // a level more
Action GetShengJiPrice(int level);              // from this level on
std::string CheckName(std::string_view zName);  // why none can be called so; the empty text: it can
void UpdateZhenFa_Name(std::string_view zId, std::string_view name);
void SetZhenFaLockOrNot(std::string_view zId, int isLock);
void DelZhenFa(std::string_view zId);

// --- Texts ---
std::string GetZhenFaShowName(const ZhenFa& zObj, bool bol_getLevel);
std::string GetZhenFaShowMsg(const Ref<ZhenFa>& zObj);

int JiSuanZhenFaShuXing(int val_base, int currLevel, float currQianLi);

}  // namespace ZhenFaManager
