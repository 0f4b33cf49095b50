// Models that the player fuses and improves.
#pragma once

#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "game/player/Action.h"
#include "model/Fwd.h"

namespace HeroManager {

void ReadModelRongHeList();
void ClearFeiQiModel();  // removes the fused models that no hero is built from
// Of two parents, the first that of the hero who takes it over. It is not in the list yet. Null: no name is free.
Ref<Hero_base> GetModelRongHeResult(const Hero_base& hObj_base_1, const Hero_base& hObj_base_2);
// Its attributes, a line each: between which values they will lie, and what has become of them.
std::string GetRongHePingGuResult(const Hero_base& hObj_base_zhu, const Hero_base& hObj_base_fu);
std::string GetRongHeResult(const Hero_base& hObj_base_result, const Hero_base& hObj_base_old);
std::string GetModelNameSuiJi(std::string_view modelName);          // a free one; empty: there is none
List<Text> CreateKeYongModelNameList();                             // the models that can be improved
Ref<ModelJinHua> GetModelJinHuaObjByMName(std::string_view mName);  // begun now if need be
// Points earned or spent. False, and nothing changed, without the points.
bool AddModelJinHuaJiFen(std::string_view mName, int addSocre);
// "生命", "攻击" or "防御"; "血量", "护甲", "攻击" or "抗性". Each has a limit.
void AddModelJinHuaZiZhi(std::string_view mName, std::string_view zizhiName, float addValue);
void AddModelJinHuaShuXing(std::string_view mName, std::string_view shuxingName, int addValue);

// --- What a model's points buy: goods, or growth where chance wills ---
inline constexpr const char *kZiZhiTiSheng = "资质提升0.01", *kShuXingTiSheng = "属性提升1";
inline constexpr std::pair<const char*, int> kJinHuaDuiHuan[] = {{"不稳定的激发器", 50}, {"封印之石", 10},
                                                                 {"深渊号角", 5},        {"高级经验卷轴", 10},
                                                                 {kZiZhiTiSheng, 20},    {kShuXingTiSheng, 5}};
struct TiSheng {
    std::string_view name, label;
    float value, most;  // how far it has come, and where it ends
};
std::vector<TiSheng> GetTiSheng(const ModelJinHua& model, std::string_view ware);  // empty for goods
Action DuiHuanJinHua(std::string_view mName, std::string_view ware, int count);

}  // namespace HeroManager
