// A hit has landed: states that passives put on the target.
#include "battle/Rules.h"

namespace {

const Rules<Hit> rules(Hit::命中, [](auto& on) {
    on[B::冰冷] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.Put(K::寒冷, N::寒冷, 8, School::冰);
        h.LogFired();
    };
    on[B::攻击腐蚀] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.PutShiXue(N::腐蚀, 8, -0.5f, School::暗);
        h.LogFired();
    };
});

}  // namespace
