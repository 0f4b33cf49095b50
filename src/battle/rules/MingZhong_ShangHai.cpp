// A hit has landed: damage that passives add.
#include "battle/Rules.h"

namespace {

const Rules<Hit> rules(Hit::命中, [](auto& on) {
    on[B::天赋·命令圣印] = [](Hit& h) {
        const int damage = h.Percent(h.me[A::神圣伤]);
        if (damage <= 0 || (h.skill && !h.IsSkill({Z::审判}))) return;
        h.Counts();
        const auto result = h.Deal(h.to, damage, School::神圣);
        h.Log("，因天赋·命令圣印对", h.to, "造成了", damage, "点神圣伤害", result.LogStr);
    };
});

}  // namespace
