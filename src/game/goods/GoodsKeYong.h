// What the player's goods can be spent on, and what there is room for.
#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

struct Action;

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
std::string CheckSuo(const Goods& gObj);  // a refusal to use up what is locked

// --- What goes without the player having chosen it ---
int GetWantedCount(std::string_view gName);  // how many works in hand, a beast in training and moon-cloth wait for
// What would be lost with a piece, for the question before it goes: "附过魔，镶着四阶技能石". The empty text: nothing.
std::string GetBangDing(const Goods& gObj);
std::string GetWantedBy(std::string_view gName);  // "任务《…》还要用它". The empty text: no work does
std::string GetWantedBy(const Action& action);    // a line for each kind of which it doesn't leave works enough
int GetSpareCount(const Goods& gObj);             // how many pieces of a stack in the bag can go unasked

// --- What there is room for ---
// How many free places of the bag goods take that come in once a price is paid (by name): none where they join a stack.
int GetSlotsFor(const GoodsList& coming, const OrderedMap<int>& price = {});
bool HasRoom(const GoodsList& coming);
// Made before goods come in, it tells afterwards what a full bag had no room for: "背包满了，装不下的寄进了邮箱". What
// somebody waits for is named, as the player would go for it again. The empty text: nothing was sent.
class JiZou {
public:
    JiZou();
    std::string Get(const GoodsList& come = {}) const;      // for a report, which stands by itself
    std::string GetNews(const GoodsList& come = {}) const;  // for a notice: once, until there is room again

private:
    uint32_t letters;
};

}  // namespace GoodsManager
