// A hit has landed: hit points, shields, mana and the like that passives bring.
#include "battle/Rules.h"

namespace {

const Rules<Hit> healing(Hit::命中, [](auto& on) {
    on[B::血食补给] = [](Hit& h) {
        if (h.to.GetStateCountByStateType(K::禁锢) == 0 || !h.Chance(h.v) || !h.IsReady(1)) return;
        h.Heal(h.me, h.Percent(h.me[A::最大血量]), School::自然, Hit::kShown);
    };
    on[B::军团勇士] = [](Hit& h) {
        h.Counts();
        h.Heal(h.me, Round(0.15f * float(h.damage)), School::自然);
    };
    on[B::巨口触须] = [](Hit& h) {
        Unit* owner = h.me.GetFrom();
        if (!owner) return;
        h.Counts();
        h.Heal(*owner, h.damage, School::自然, Hit::kShown);
    };
});

const Rules<Hit> resources(Hit::命中, [](auto& on) {
    on[B::法力馈赠] = [](Hit& h) {
        const int gain = h.me.AddLan(Round(h.v), "法力馈赠");
        h.Log("，因法力馈赠恢复了", Blue(gain), "点法力");
    };
    on[B::冰冷反馈] = [](Hit& h) {
        if (!h.skill || h.skill->SType_shanghai != ShangHaiType::冰) return;
        h.Counts();
        const int gain = h.me.AddLan(Round(h.v), "冰冷反馈");
        h.Log("，因冰冷反馈获得了", Blue(gain), "点法力");
    };
    on[B::奥术馈赠] = [](Hit& h) {
        if (h.school != School::奥) return;
        h.Counts();
        const int gain = h.me.AddLan(Round(h.v), "奥术馈赠");
        h.Log("，因奥术馈赠恢复了", Blue(gain), "点法力");
    };
    on[B::野性怒火] = [](Hit& h) {
        if (h.skill || !h.Fires(h.v)) return;
        h.me.AddXiaoHaoByAuto(10, "野性怒火");
        h.LogFired();
    };
    on[B::疲惫之殇] = [](Hit& h) {
        h.Counts();
        h.me.AddXiaoHaoByAuto(-Round(h.v));
        h.LogFired();
    };
});

const Rules<Hit> shields(Hit::命中, [](auto& on) {
    on[B::公正圣印] = [](Hit& h) {
        if (!h.IsSkill({Z::审判})) return;
        h.Counts();
        const int gain = h.me.AddDun(h.Percent(h.damage), "公正圣印");
        h.Log("，因公正圣印获得了", Blue(gain), "点护盾");
    };
    on[B::魔法屏障] = [](Hit& h) {
        h.Counts();
        const int gain = h.me.AddDun(h.Percent(h.damage), "魔法屏障", false, true);
        h.Log("，因魔法屏障获得了", Blue(gain), "点护盾");
    };
    on[B::护盾分离] = [](Hit& h) {
        if (!h.Chance(h.v) || h.to.dun <= 0) return;
        h.to.AddDun(-h.to.dun, "护盾分离");
        h.Log("，因护盾分离清除了目标身上的护盾");
    };
});

}  // namespace
