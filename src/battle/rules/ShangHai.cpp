// Passives that raise and lower the damage of a hit.
#include <algorithm>

#include "battle/Rules.h"

namespace {

void Up(Damage& h) { h.UP += h.v; }
void Down(Damage& h) { h.DOWN += h.v; }

const Rules<Damage> attacker(Damage::攻击者, {
    {B::怪力, Up},
    {B::种族克制, [](Damage& h) { if (h.d.Is(h.argument)) h.UP += h.v; }},
});

const Rules<Damage> defender(Damage::防御者, {
    {B::伤害减免, Down},
});

const Rules<Damage> extra(Damage::额外伤害, {
    {B::生命之力, [](Damage& h) { h.OUT += std::min(Round(h.v * float(h.a[A::最大血量]) / 100), 500); }},
});

}  // namespace
