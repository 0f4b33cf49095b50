// Reforging: one attribute or one affix of a piece of equipment gives way to another.
#pragma once

#include <string>
#include <string_view>

#include "game/goods/CangKu.h"
#include "game/player/Action.h"
#include "model/Fwd.h"

namespace GoodsManager {

bool CanGaiZao(const Goods& gObj);  // whether it can be reforged; it may be worn

OrderedMap<float> GetGaiZaoShuXing(const Goods& gObj);  // its attributes that can be reset, by name
// Chance decides what comes in its place; `gained` names it.
Action ChongZhiShuXing(std::string_view gId, std::string_view shuXingName);

List<Ref<Skill_BeiDong>> GetGaiZaoCiZhui(const Goods& gObj);  // its affixes, each by itself
bool CanChongZhi(const Skill_BeiDong& ciZhui);
// It pays for three affixes, drawn then, one of which may take this one's place (ReplaceCiZhui).
Action ChongZhiCiZhui(std::string_view gId, const Ref<Skill_BeiDong>& ciZhui);
List<Ref<Skill_BeiDong>> GetChongZhiCiZhuiList(const Goods& gObj, const Skill_BeiDong& ciZhui);

}  // namespace GoodsManager
