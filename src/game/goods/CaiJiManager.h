// What the company gathers: which trade works what, and what comes of it.
#pragma once

#include <string>
#include <string_view>

#include "game/Kinds.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace CaiJiManager {

struct ZhuanYe {
    std::string_view name, gType;  // a trade, and the type of goods that it gathers
    std::string_view title, tool;
};
inline constexpr ZhuanYe kZhuanYe[] = {{"采药", GoodsType::草药, "采 药", "镰刀"},
                                       {"采矿", GoodsType::矿物, "采 矿", "镐"},
                                       {"钓鱼", GoodsType::鱼货, "钓 鱼", "鱼竿"},
                                       {"开锁", GoodsType::宝箱, "打开宝箱", "开锁器"}};
inline constexpr int kJingLi = 10;  // the energy that one gathering takes
inline constexpr int kXueHui = 2;   // the trade points that it teaches

// Null: none does.
const ZhuanYe* FindByType(std::string_view gType);
const ZhuanYe* FindByName(std::string_view zhuanYe);

// Who works a place that takes so many trade points: the least skilled who is good enough, or the best where it takes
// none. Null: nobody, and the second one names those who are too tired.
Ref<Hero_save> GetCaiJiRen(std::string_view zhuanYe, int level);
std::string GetPiLao(std::string_view zhuanYe);

// What somebody with so many trade points brings home from one place, or out of so many chests.
List<Ref<Goods>> GetCaiJiList(const Ref<Goods_Base>& resource, int zhuanYeLevel, int chests = 1);
// What lies deeper than level 55 beside herbs and ores. Empty: nothing.
std::string_view GetXiYouCaiLiao(const Goods_Base& resource);

Action ZiDongCaiJi();  // the fee of each gathering that is done by itself

}  // namespace CaiJiManager
