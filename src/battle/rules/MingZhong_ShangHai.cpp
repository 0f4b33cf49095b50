// A hit has landed: damage that passives add, to the target and around it.
#include <ranges>

#include "battle/Rules.h"

namespace {

// An attack of a school that the attacker has, any of them.
void YuanSuLuanLiu(Hit& h) {
    if (h.school != School::物 || !h.Fires(h.v)) return;
    std::vector<School> schools;
    for (const School school : {School::冰, School::火, School::暗, School::奥, School::自然})
        if (h.me.GetGong(school) >= 1) schools.push_back(school);
    if (schools.empty()) return;
    const School school = schools[size_t(Random::Rules().Between(0, int(schools.size()) - 1))];
    const int damage = h.Fa(h.to, school, h.me.GetGong(school));
    if (damage <= 0) return;
    const auto result = h.Deal(h.to, damage, school);
    h.Log("，因元素乱流对", h.to, "造成了", Blue(damage), "点", NameOf(school), "伤", result.LogStr);
}

void LeiDianChengJie(Hit& h) {
    if (!h.Fires(h.v)) return;
    Units struck = h.me.GetHeroClassListZhouWei(h.to, ManYan::叉状);
    struck.push_back(&h.to);
    for (Unit* unit : struck) {
        const int damage = h.Fa(*unit, School::自然, 5 * h.me.Level());
        const auto result = h.Deal(*unit, damage, School::自然, Hit::kShown);
        h.Log("，因触发雷电惩戒对", *unit, "造成了", damage, "点自然伤害", result.LogStr);
    }
}

void CuiHuiFaLi(Hit& h) {
    h.Counts();
    const int burnt = Round(h.v);
    if (h.to[A::蓝量] >= burnt) {
        h.to.AddLan(-burnt, "摧毁法力");
        h.Log("，因摧毁法力扣除了", h.to, " ", Blue(burnt), "点法力");
        return;
    }
    const auto result = h.Deal(h.to, 5 * burnt, School::自然);
    h.Log("，因摧毁法力对", h.to, "造成了", Red(5 * burnt), "点伤害", result.LogStr);
}

void AnYingZhiBo(Hit& h) {
    if (!h.IsSkill({Z::暗言术痛, Z::心灵震爆})) return;
    h.Counts();
    const int attack = h.Percent(h.me[A::暗伤]);
    for (Unit* unit : h.ZhouWei() | std::views::reverse) {
        const int damage = h.Fa(*unit, School::暗, attack);
        const auto result = h.Deal(*unit, damage, School::暗, Hit::kShown);
        h.Log("，因天赋·暗影之波对", *unit, "造成了", Blue(damage), "点暗伤", result.LogStr);
    }
}

void AnYingBaoDan(Hit& h) {
    if (!h.isBaoJi || !h.IsSkill({Z::暗影箭})) return;
    h.Counts();
    const int attack = h.Percent(h.damage);
    for (Unit* unit : h.ZhouWei() | std::views::reverse) {
        const int damage = h.Fa(*unit, School::暗, attack);
        if (damage < 1) continue;
        const auto result = h.Deal(*unit, damage, School::暗, Hit::kShown);
        h.Log("，因暗影爆弹对", *unit, "造成了", Red(damage), "点伤害", result.LogStr);
    }
    if (h.me[B::缩地] <= 0) return;
    for (const auto& skill : h.me.Skills())
        if (skill->SName == Z::暗影箭) {
            skill->STime_CD_curr = 0;
            return;
        }
}

void BaiGuZhiCi(Hit& h) {
    if (!h.Chance(29) || !h.IsReady(0.5f)) return;
    const Units found = h.me.GetKeGongJiHeroClassList(Way::随机);
    if (found.empty()) return;
    Unit& unit = *found.front();
    const int damage = h.Wu(unit, h.Percent(h.me[A::物伤]));
    const auto result = h.Deal(unit, damage, School::物, Hit::kShown);
    h.Log("，因触发白骨之刺对", unit, "造成了", Red(damage), "物伤", result.LogStr);
}

void XingGuangCuiCan(Hit& h) {
    if (!h.IsSkill({Z::星火术}) || h.me.ZhiYe() != ZhiYe::德鲁伊) return;
    if (h.to.GetStateCountByName(N::月火) == 0 || !h.Fires(50)) return;
    const int attack = Round(0.8f * float(h.me[A::奥伤]));
    Units struck = h.ZhouWei();
    struck.push_back(&h.to);
    for (Unit* unit : struck | std::views::reverse) {
        const int damage = h.Fa(*unit, School::奥, attack);
        if (damage < 1) continue;
        const auto result = unit->AddXue(-damage, {.name = "星辰坠落", .school = School::奥, .from = h.me.id});
        h.Log("，因星辰坠落对", *unit, "造成了", damage, "点奥术伤害", result.LogStr);
    }
}

void JuKouPenQuan(Hit& h) {
    int damage = h.Fa(h.to, School::冰, h.Percent(h.me[A::冰伤]));
    if (damage <= 0) return;
    h.Counts();
    if (h.to.GetStateCountByName(N::寒冷) > 0) damage *= 2;
    const auto result = h.Deal(h.to, damage, School::冰);
    h.Log("，因巨口喷泉对", h.to, "造成了", Blue(damage), "点冰伤", result.LogStr);
}

const Rules<Hit> rules(Hit::命中, [](auto& on) {
    on[B::元素乱流] = YuanSuLuanLiu;
    on[B::雷电惩戒] = LeiDianChengJie;
    on[B::摧毁法力] = CuiHuiFaLi;
    on[B::天赋·暗影之波] = AnYingZhiBo;
    on[B::暗影爆弹] = AnYingBaoDan;
    on[B::白骨之刺] = BaiGuZhiCi;
    on[B::星光璀璨·套] = XingGuangCuiCan;
    on[B::巨口喷泉] = JuKouPenQuan;
    on[B::天赋·暗影冲击] = [](Hit& h) {
        if (!h.IsSkill({Z::献祭, Z::暗影箭})) return;
        const int damage = h.Fa(h.to, School::暗, h.Percent(h.me[A::暗伤]));
        if (damage <= 0) return;
        h.Counts();
        const auto result = h.Deal(h.to, damage, School::暗);
        h.Log("，因天赋·暗影冲击对", h.to, "造成到了", Blue(damage), "点伤害", result.LogStr);
    };
    on[B::铁马冲锋] = [](Hit& h) {
        if (h.skill || !h.Fires(0.2f * float(h.to.Level()) + 2)) return;
        const int damage = 3 * h.damage;
        const auto result = h.Deal(h.to, damage, h.school);
        h.Log("，因铁马冲锋对", h.to, "造成了", Blue(damage), "点", NameOf(h.school), "伤", result.LogStr);
    };
    on[B::天赋·命令圣印] = [](Hit& h) {
        if (h.skill && !h.IsSkill({Z::审判})) return;
        const int damage = h.Percent(h.me[A::神圣伤]);
        if (damage <= 0) return;
        h.Counts();
        const auto result = h.Deal(h.to, damage, School::神圣);
        h.Log("，因天赋·命令圣印对", h.to, "造成了", damage, "点神圣伤害", result.LogStr);
    };
    on[B::生命偷取] = [](Hit& h) {
        h.Counts();
        const int stolen = Round(h.v);
        const auto result = h.Deal(h.to, stolen, School::无);
        h.me.AddXue(stolen, {.name = "生命偷取+", .from = h.me.id, .text = "生命偷取", .isShown = false});
        h.Log("，因生命偷取从", h.to, "身上偷取了", Blue(stolen), "点生命", result.LogStr);
    };
    // More damage of a school comes at the hit's end
    on[B::附加冰伤] = [](Hit& h) { h.fuJiaShang[size_t(School::冰)] += h.v; };
    on[B::附加奥伤] = [](Hit& h) { h.fuJiaShang[size_t(School::奥)] += h.v; };
    on[B::附加暗伤] = [](Hit& h) { h.fuJiaShang[size_t(School::暗)] += h.v; };
});

}  // namespace
