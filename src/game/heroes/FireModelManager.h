// Heroes as they stand on the board.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace FireModelManager {

// The hero becomes part of the unit and is changed: give one that was built for this battle.
// Some passives count once for a side (`currGuanXi`: "我" or "敌"), unless that is to be ignored. The hero's extra
// attributes join the base ones, unless they have done so before.
Ref<FireModel> CreateFireModelByHObj(const Ref<Hero>& hObj, std::string_view currGuanXi, bool huShiTaoZhuangWeiYi,
                                     bool isHeBingShuXing = true);
// What enemies of a map leave besides their own. No name: of any map.
List<Ref<MapDiaoLuoModel>> CreateMapDiaoLuoListByMapName(std::string_view mapName);

}  // namespace FireModelManager
