// A battle's opening: formations, every unit's own, and the fog that a run brings along.
#include <algorithm>

#include "battle/Fire.h"
#include "battle/Rules.h"
#include "model/Hero.h"
#include "model/Map.h"
#include "model/ShuXing.h"
#include "model/TanSuo.h"
#include "model/ZhenFa.h"

namespace {

// All its cells are taken, by whomever.
bool CheckZhenFaIsJiHuo(const ZhenFaForFire& zhenFa, const Units& units) {
    return std::ranges::all_of(zhenFa.ZList_ZuoBiao, [&](const auto& cell) {
        return std::ranges::any_of(
            units, [&](const Unit* unit) { return unit->row == cell->RowNum && unit->column == cell->ColNum; });
    });
}

void YingYongZhenFaJiaCheng(const ZhenFaForFire& zhenFa, Unit& unit) {
    struct Bonus {
        const Text& name;
        int value;
    };
    for (const auto& [name, value] :
         {Bonus{zhenFa.ZShuXingName_zhu, zhenFa.ZShuXing_zhu}, Bonus{zhenFa.ZShuXingName_fu, zhenFa.ZShuXing_fu},
          Bonus{zhenFa.ZShuXingName_ciyao, zhenFa.ZShuXing_ciyao}})
        if (const auto* shuXing = shuxing::Find(name); shuXing && value > 0) {
            if (shuXing->inBattle) unit.AddShuXingValueByName(*shuXing->inBattle, value);
            else shuXing->Add(*unit.hero->HShuXingObj_EWai, value);
        }
    for (const auto& skill : unit.Skills()) skill->SJiaCheng_ShuXing += float(zhenFa.ZJiaCheng_SkillXiShu) / 100;
    unit.AddShuXingValueByName(A::韧性, zhenFa.ZJiaCheng_RenXing);
    for (const auto& passive : {zhenFa.ZSkillObj1, zhenFa.ZSkillObj2, zhenFa.ZSkillObj3}) {
        if (passive) unit.AddBeiDongForFire(passive);
    }
}

}  // namespace

void Fire::DoKaiZhanEvent() {
    const Units units = board.All();  // who is summoned meanwhile has had its own opening
    for (const auto& [zhenFa, side] : {std::pair{run.TZhenFa_di, Side::敌}, std::pair{run.TZhenFa_wo, Side::我}}) {
        if (!zhenFa || !CheckZhenFaIsJiHuo(*zhenFa, units)) continue;
        for (Unit* unit : units)
            if (unit->side == side) YingYongZhenFaJiaCheng(*zhenFa, *unit);
    }
    for (Unit* unit : units)
        if (unit->IsActive()) Guard(unit->label, [&] { unit->DoKaiZhanEvent(); });
}

void Fire::CheckAndAddStateJiaCheng() {
    for (const auto& bonus : run.TJiaChengList) {
        if (bonus->JName != "致命毒雾") continue;
        for (Unit* unit : board.Getone_hero_prefabListByGuanXi(Side::我))
            unit->AddState({.type = K::生命流失,
                            .name = N::中毒,
                            .seconds = 99,
                            .value = -float(bonus->JValue),
                            .school = School::自然,
                            .duiXiang = "自身"});
    }
}
