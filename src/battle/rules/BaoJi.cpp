// A critical hit or heal, in a fixed order: what it brings.
#include <algorithm>

#include "battle/Rules.h"

namespace {

enum Of : uint8_t { kPuGong = 1, kJiNeng = 2, kZhiLiao = 4, kAll = 7 };  // normal attacks, damaging skills, heals

void Stealth(Hit& h) { h.me.PutOnSelf(K::隐身, N::隐身, 3, School::自然); }

constexpr struct {
    BeiDong name;
    uint8_t of;
    void (*act)(Hit&);
} kRules[] = {
    {B::狂暴恢复, kJiNeng,
     [](Hit& h) {
         const int heal = std::min(h.Percent(h.damage), 500);
         const auto result = h.Heal(h.me, heal, h.school, Hit::kShown);
         h.Log("，因狂暴恢复获得了", Blue(heal), "点血量", result.LogStr);
     }},
    {B::丛林之怒, kAll,
     [](Hit& h) {
         if (h.Chance(h.v)) h.Summon("树人_丛林守护者_100", 15, 1);
     }},
    {B::月光滋养, kAll,
     [](Hit& h) {
         if (!h.Chance(h.v)) return;
         h.me.AddXiaoHaoByAuto(15, "月光滋养", true);
         h.LogFired();
     }},
    {B::冰冷侵蚀·套, kAll, [](Hit& h) { h.Put(K::寒冷, N::寒冷, 10, School::冰); }},
    {B::天赋·野性本能, kJiNeng | kZhiLiao, Stealth},
    {B::天赋·鬼魅攻击, kJiNeng | kZhiLiao,
     [](Hit& h) {
         if (h.IsReady(0.5f)) Stealth(h);
     }},
    {B::天赋·封印命运, kJiNeng,
     [](Hit& h) {
         if (h.Chance(h.v)) h.Release(Z::背刺, 10);
     }},
    {B::天赋·圣光涌动, kZhiLiao,
     [](Hit& h) {
         if (h.Chance(h.v)) h.Release(Z::神圣新星, 10);
     }},
    {B::天赋·狂乱, kAll,
     [](Hit& h) {
         if (Unit* pet = h.me.TryGetChongWuObj())
             pet->AddState({.type = K::伤害,
                            .name = "狂乱",
                            .seconds = Round(h.v),
                            .value = 100,
                            .school = School::物,
                            .from = h.me.id,
                            .duiXiang = "己方"});
     }},
};

// Where one beast strikes hard, another bites.
void LingDiYiShi(const Unit& me) {
    Unit* holder = me.Is(ZhongZu::野兽) ? me.fire.sides.GetTeShuLeiObj(B::领地意识·套, me.side) : nullptr;
    if (!holder || !holder->Is(ZhongZu::野兽) || !holder->IsReady(B::领地意识·套, 1)) return;
    holder->TryDoGongJi_SKill_ForOtherByName(Z::撕咬, 10);
}

}  // namespace

std::string Unit::ChuLiBaoJiFuJiaXiaoGuo(Unit& target, int damage, School school, int currType, bool isPuGong) {
    const Of of = currType == 0 ? kJiNeng : isPuGong ? kPuGong : kZhiLiao;
    std::string log;
    Hit hit{.me = *this,
            .to = target,
            .damage = damage,
            .school = school,
            .isBaoJi = true,
            .isPuGong = isPuGong,
            .log = bol_canHasLog ? &log : nullptr};
    for (const auto& rule : kRules) {
        hit.name = rule.name;
        hit.v = registry[rule.name];
        if ((rule.of & of) != 0 && hit.v > 0) Guard(NameOf(rule.name), [&] { rule.act(hit); });
    }
    if (of != kPuGong) LingDiYiShi(*this);
    return log;
}
