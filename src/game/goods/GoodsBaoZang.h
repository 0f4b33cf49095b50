// What lies in chests, where a treasure map leads, and behind a rift.
#pragma once

#include <string_view>

#include "game/goods/CangKu.h"
#include "model/Fwd.h"

namespace GoodsManager {

GoodsList GetGoodsListByKaiBaoXiang(int gLevel, int currCount);  // in so many chests, the gold first
GoodsList GetGoodsListByCangBaoTu();                             // where a map leads
GoodsList GetGoodsListByFuHuaLieXie(int currQiangDu);            // behind a rift; nothing where it has no strength
List<Text> GetZhuangBeiCiZhuiList();     // the special affixes that treasure maps and exchanges give
List<Text> GetTeShuJiNengShiNameList();  // the skills on the stones that lie behind rifts

}  // namespace GoodsManager
