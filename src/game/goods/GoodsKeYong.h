// What the player's goods can be spent on, and what there is room for.
#pragma once

#include <functional>
#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

// What a price, a battle or the game itself may take: it lies free, and the player has not locked it. All that takes,
// counts or offers goods asks this.
bool CanSpend(const Goods& gObj);
// Where what nobody can spend lies, and how to get at it: "在仓库里，先去取", "锁着，先解锁",
// "穿在顾清河身上，他没上阵". The empty text: nowhere.
std::string GetZaiNa(const std::function<bool(const Goods& gObj)>& isMeant, int missing = 1);
// The same of a book, a recipe or a scroll that waits to be used: it may be at hand, too.
std::string GetWeiYong(const std::function<bool(const Goods& gObj)>& isMeant);
// "开孔石有 90 个锁着，先解锁", when so many pieces are there only with these, or where else they lie; else what is
// said otherwise.
std::string AskJieSuo(std::string_view gName, int needed = 1, std::string_view otherwise = "");
// Whether the player is asked before a piece is gone for good: it is enchanted, set with stones, or kept in a set that
// its owner doesn't wear now.
bool IsAskedAbout(const Goods& gObj);

// --- What there is room for ---
// How many free places of the bag goods take that come in once a price is paid (by name): none where they join a stack.
int GetSlotsFor(const GoodsList& coming, const OrderedMap<int>& price = {});
bool HasRoom(const GoodsList& coming);

}  // namespace GoodsManager
