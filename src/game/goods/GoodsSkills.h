// What equipment gives to its wearer.
#pragma once

#include <string_view>

#include "model/Fwd.h"

namespace GoodsManager {

// Affixes, gems, what their colours make together, and the enchantment; or affixes only.
inline constexpr bool kOnlyCiZhui = true;
List<Ref<Skill_BeiDong>> GetBeiDongListFromZhuangBei(const Ref<Goods>& gObj, bool isOnlyCiZhui = false);
List<Ref<Skill_ZhuDong>> GetZhuDongListFromZhuangBei(const Ref<Goods>& gObj, int skillLevel_ewai = 0);
void JinYongZhuangBeiSkill(std::string_view gId, std::string_view skillName);  // off when it is on, and back

}  // namespace GoodsManager
