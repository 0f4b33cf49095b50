// What a map, a region, a dungeon or a faction is called: something else while the player has names converted.
//     ShownName(mName, Map_BaseManager::GetZhuanHuanDicList_map)
#pragma once

#include <string>
#include <string_view>

#include "core/CunDang.h"
#include "model/User.h"

template <class GetConverted, class... Of>
std::string ShownName(std::string_view name, GetConverted getConverted, const Of&... of) {
    if (!currCunDang.currUserObj || currCunDang.currUserObj->UIsZhuanHuan != 1) return std::string(name);
    const OrderedMap<Text> converted = getConverted(of...);
    const Text* other = converted.Find(name);
    return std::string(other ? std::string_view(*other) : name);
}
