// What the attacker's passives add to a hit after armour and the critical hit.
#include <algorithm>

#include "battle/Rules.h"

namespace {

const Rules<Damage> rules(Damage::额外伤害, [](auto& on) {
    on[B::天赋·法力灌注] = [](Damage& h) {
        if (h.skill) h.OUT += h.Percent(h.a.lan);
    };
    on[B::原始凶性] = [](Damage& h) {
        if (h.skill) h.OUT += Round(h.v * float(h.a.counters.currCount_pugong));
    };
    on[B::痛苦之力] = [](Damage& h) { h.OUT += std::min(h.Percent(h.a[A::最大血量] - h.a[A::血量]), 500); };
    on[B::生命之力] = [](Damage& h) { h.OUT += std::min(h.Percent(h.a[A::最大血量]), 500); };
    on[B::天赋·愤怒掌握] = [](Damage& h) { h.OUT += Round(h.v * float(h.a.nuQi)); };
    on[B::焚烧灵魂] = [](Damage& h) {
        if (h.school == School::火 && Passes(h.v)) h.OUT *= 3;
    };
    on[B::透支生命Ⅱ] = [](Damage& h) {
        const int paid = std::min(h.Percent(h.a[A::最大血量]), 2000);
        h.OUT += paid;
        h.Pay(paid);
    };
    on[B::透支生命] = [](Damage& h) {
        const int paid = Round(h.v);
        h.OUT += paid;
        h.Pay(paid);
    };
    on[B::空间之锤] = [](Damage& h) {
        if (!h.skill || h.a[B::空间之锤] <= 0) return;
        const int roll = Roll();
        const float times = roll <= 5 ? 3 : roll <= 15 ? 2 : roll <= 35 ? 1 : 0.5f;
        h.OUT += Round(times * float(h.a[A::奥伤]));
    };
});

}  // namespace
