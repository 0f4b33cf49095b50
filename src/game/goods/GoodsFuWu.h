// What people sell, and what some give for what the player has: goods, or a companion.
#pragma once

#include <span>
#include <string_view>

#include "game/player/Action.h"

struct FuWuDuiHuan {
    const char* target;
    int price;
    int guaiwuType = -1;  // of a companion; below 0: goods
};

namespace GoodsManager {

OrderedMap<int> GetHuoJia(std::string_view building);  // what every "旅店" or "工匠大厅" sells, and how many of each

std::span<const FuWuDuiHuan> GetFuWuDuiHuanList(std::string_view service);  // "收礼盒" or "收芯片"
Ref<Hero_save> CreateSuiCong(const FuWuDuiHuan& exchange);                  // the companion who would come
// For so many times the price in `goods`. A companion is the roster's last one then.
Action DuiHuanFuWu(const Text& goods, const FuWuDuiHuan& exchange, int count);

// --- Warm food for rations ---
List<Ref<ShiWuDuiHuanModel>> GetJunLiangDuiHuanList(std::string_view quYuName, std::string_view npcName);
Action DuiHuanJunLiang(const ShiWuDuiHuanModel& exchange, int count);

// --- Moon-cloth, washed in tree houses ---
void XuanYueBuShiWu();    // chooses the food that it takes, if none is asked for
Action ZhuanHuanYueBu();  // the next time it takes another one

}  // namespace GoodsManager
