// What some people give for what nobody else wants: goods, or a companion.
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

std::span<const FuWuDuiHuan> GetFuWuDuiHuanList(std::string_view service);  // "收礼盒" or "收芯片"
// For so many times the price in `goods`. A companion is the roster's last one then.
Action DuiHuanFuWu(const Text& goods, const FuWuDuiHuan& exchange, int count);

}  // namespace GoodsManager
