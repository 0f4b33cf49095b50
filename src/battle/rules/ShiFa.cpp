// A skill has been cast, once for the whole cast: its variants, the caster's passives, then what every cast brings.
#include <algorithm>
#include <ranges>

#include "battle/Rules.h"

namespace {

// --- The wrath of the four lords: every fifth cast of its kind that a lord's side makes ---

void Strike(const Hit& h, Unit& lord, int targets) {
    const int attack = h.Percent(lord.GetGong(h.school));
    for (Unit* to : h.me.GetKeGongJiHeroClassList(Way::随机, targets) | std::views::reverse) {
        const int damage = lord.GetJiSuanResult_fa(*to, h.school, attack);
        to->AddXue(-damage, {.name = NameOf(h.name), .school = h.school, .from = lord.id});
    }
}
Units LeastShielded(const Hit& h) {
    Units allies = h.me.GetClassListByTiaoJian_Wo({.pick = Pick::最少护盾, .count = 5});
    std::ranges::reverse(allies);
    return allies;
}

struct Wrath {
    Sides::TeShu passive;
    std::string_view sort;
    School school;  // 无: any
    void (*act)(const Hit&, Unit& lord);
};
constexpr Wrath kWraths[] = {
    {B::火神之怒, SkillSort::伤害, School::火, [](const Hit& h, Unit& lord) { Strike(h, lord, 5); }},
    {B::雷神之怒, SkillSort::伤害, School::自然, [](const Hit& h, Unit& lord) { Strike(h, lord, 1); }},
    {B::水神之怒, SkillSort::治疗, School::无,
     [](const Hit& h, Unit& lord) {
         for (Unit* ally : LeastShielded(h)) ally->AddDun(h.Percent(lord[A::冰伤]), "水神之怒", true);
     }},
    {B::风神之怒, SkillSort::增益, School::无,
     [](const Hit& h, Unit&) {
         for (const Unit* ally : LeastShielded(h)) ResetFirstInCD(*ally);
     }},
};

void DoShenNu(Hit& h) {
    Sides& sides = h.me.fire.sides;
    for (const Wrath& wrath : kWraths) {
        if (h.skill->SSort != wrath.sort || (wrath.school != School::无 && h.school != wrath.school)) continue;
        const BeiDong name = wrath.passive.name;
        Unit* lord = sides.GetTeShuLeiObj(wrath.passive, h.me.side);
        if (!lord || sides.AddTempData(h.me.side, name, 1) < 5) continue;
        sides.ClearTempData(h.me.side, name);
        h.name = name;
        h.v = lord->model[name];
        wrath.act(h, *lord);
        const float calm = (*lord)[B::收敛怒气];
        if (calm > 0) lord->AddDun(Percent(calm, (*lord)[A::冰伤]), "收敛怒气");
    }
}

// --- What else every cast brings ---

void ShouQunBiHu(Hit& h) {
    Unit* holder = h.me.fire.sides.GetTeShuLeiObj(B::兽群庇护·套, h.me.side);
    if (holder && holder->Is(ZhongZu::野兽) && h.me.Is(ZhongZu::野兽)) holder->AddDun(20, "兽群庇护·套");
}

void HuoDu(Hit& h) {
    if (h.school != School::火 || h.skill->SSort != SkillSort::伤害 || !h.me.registry.Has(B::火毒)) return;
    for (const float chance : {h.me[B::火毒], 100.f})
        if (!h.me.GetPanDingResult(K::昏迷, chance, h.to)) return;
    const std::string_view refused = h.Put(K::昏迷, N::昏迷, 5, School::火);
    h.Log("，因火毒为", h.to, "施加了昏迷状态", refused);
}

void LianJi(Hit& h) {
    if (Passes(h.me[B::连击])) h.me.DoZhuiJi();
}

void LianJiDian(Hit& h) {
    if (h.me.ZhiYe() != ZhiYe::盗贼) return;
    const bool isWuQing = h.IsSkill({Z::毁伤}) && Passes(Unit::GetSkillZengQiangValueBySName(h.skill, B::毁伤·无情));
    h.me.AddLianJiDian((isWuQing ? 2 : 1) + (Passes(h.me[B::天赋·侵略]) ? 1 : 0));
}

constexpr std::pair<std::string_view, void (*)(Hit&)> kAlways[] = {
    {"兽群庇护·套", ShouQunBiHu}, {"火毒", HuoDu}, {"连击", LianJi}, {"连击点", LianJiDian}, {"四神之怒", DoShenNu}};

}  // namespace

std::string Unit::ChuLiSkillFuJiaXiaoGuo(const Ref<Skill_ZhuDong>& currSkillObj, Unit& target, int damage, int count,
                                         bool mayTrigger) {
    const auto skill = currSkillObj;  // the caller's may be replaced by what follows
    std::string log;
    Hit hit{.me = *this,
            .to = target,
            .damage = damage,
            .school = SchoolOf(skill->SType_shanghai),
            .skill = &*skill,
            .mayTrigger = mayTrigger,
            .targets = count,
            .log = bol_canHasLog ? &log : nullptr};
    hit.RunVariants(Hit::施法变体);
    if (mayTrigger) hit.RunBeiDong(Hit::施法);
    for (const auto& [name, act] : kAlways) Guard(name, [&] { act(hit); });
    return log;
}
