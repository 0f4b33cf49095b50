// Recipes: those that the player has learned or can learn, and what they make. By name and by type: PeiFangCatalogue.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/GoodsZhuangBei.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

// Those of a type that the player has learned, in the order of learning.
List<Ref<PeiFangModel>> GetPeiFangListByTiaoJian(std::string_view currType);

// One piece of what it makes; `how` matters for equipment only. Null: there is no such thing.
Ref<Goods> CreateGoodsByPeiFang(const PeiFangModel& peiFang, const ZhuangBeiMaking& how = {});
Ref<Goods_Base> GetGoodsBaseByPeiFang(const PeiFangModel& peiFang);  // the row that it is made from, null as well

// Those that are only found on a map, and that the player doesn't know.
List<Text> GetPeiFangOfMap(std::string_view mapName);

// What it takes, by name.
OrderedMap<int> GetGoodsListNeedFromFeiFang(const PeiFangModel& peiFang, int count = 1);

// --- What churches teach ---
// Those of a type that the player is good enough for and hasn't learned.
List<Ref<PeiFangModel>> GetPeiFangListForXueXi(std::string_view currType);
int GetNextXueXiDengJi(std::string_view currType);  // from which the church teaches more of it. 0: never
int GetXueXiDengJi(const PeiFangModel& peiFang);    // the player's level from which it is taught
int GetHuaFei(const PeiFangModel& peiFang);
Action DoXueXiPeiFang(const PeiFangModel& peiFang);
Action DoXueXiPeiFang(const Goods& peiFang);  // or what is written on one that was found

}  // namespace GoodsManager
