// What makes an owned hero more than it was, for goods of the bag. The screen tells what was `gained`, if anything.
#pragma once

#include <string_view>

#include "game/player/Action.h"

namespace HeroManager {

// Whether a hero's sheet offers it. Some who join stand higher than anybody rises.
bool CanTiShengPinJie(const auto& hObj) { return hObj.HIsGuYongBing != 1 && hObj.HPinJie < 4; }
bool CanTiShengXueMai(const Hero_save& hObj);
int GetMaxXueMaiKeTiSheng(const Hero_save& hObj);
Action TiShengXueMai(std::string_view hId);              // its bloodline
Action DoHeroJinJi(std::string_view hId);                // a rank more, and what that brings
Action TiShengZhuanYe(std::string_view hId, int count);  // its trade, by so many broths
int GetMostBaiWeiTang(const Hero_save& hObj);            // that still teach it something; 0: none
Action ShiYongJingYan(std::string_view hId, const Ref<Goods>& scroll, int count);
Action YiWangQiaoJian(std::string_view hId);  // forgets with whom it fights a rank higher

}  // namespace HeroManager
