// Passives that raise and lower the damage of a hit.
#include <algorithm>

#include "battle/Rules.h"

namespace {

void Up(Damage& h) { h.UP += h.v; }
void Down(Damage& h) { h.DOWN += h.v; }

const Rules<Damage> attacker(Damage::攻击者, [](auto& on) {
    for (const BeiDong name : {B::军团勇士, B::怪力, B::首领之威, B::醉酒怒气, B::鲁莽, B::天赋·死亡之愿, B::军团之威})
        on[name] = Up;
    on[B::种族克制] = [](Damage& h) {
        if (h.d.Is(h.argument)) Up(h);
    };
});

const Rules<Damage> defender(Damage::防御者, [](auto& on) { on[B::伤害减免] = Down; });

const Rules<Damage> extra(Damage::额外伤害, [](auto& on) {
    on[B::生命之力] = [](Damage& h) { h.OUT += std::min(Round(h.v * float(h.a[A::最大血量]) / 100), 500); };
});

}  // namespace
