// A hit has landed: attributes that passives raise and lower, for the rest of the battle.
#include "battle/Rules.h"

namespace {

// Dust that blinds; other passives mix more into it.
void MiLuanFenChen(Hit& h) {
    const bool isArrow = h.skill && h.skill->SXianDingWuQi == GoodsType::弓;
    if (!h.Chance(h.v + (isArrow ? h.me[B::花粉箭矢] : 0))) return;
    h.to.AddShuXingValueByName(A::命中, -1);
    h.LogFired();
    if (h.me[B::毒性粉尘] > 0) {
        const std::string_view refused = h.PutShiXue(N::中毒, 10, -0.8f, School::自然);
        h.Log("，因毒性粉尘附加了中毒状态", refused);
    }
    if (h.me[B::爆裂粉尘] > 0)
        for (Unit* unit : h.ZhouWei()) {
            unit->AddShuXingValueByName(A::命中, -1);
            h.Log("，触发了爆裂粉尘");
        }
    if (h.me[B::吸收粉尘] > 0) {
        const int gain = h.me.AddShuXingValueByName(A::自然伤, Round(h.me[B::吸收粉尘]));
        h.Log("，通过吸收粉尘获得了", Blue(gain), "点自然伤");
    }
}

// "12点暗伤和", and as much mana; "4点暗伤和12点" where a limit keeps them apart.
std::string HuoDeAnShang(Hit& h) {
    const int mana = h.me.AddLan(Round(h.v), NameOf(h.name));
    const int gain = h.me.AddShuXingValueByName(A::暗伤, Round(h.v));
    return Str(Blue(gain), "点暗伤和", gain == mana ? "" : Str(Blue(mana), "点"));
}

const Rules<Hit> rules(Hit::命中, [](auto& on) {
    on[B::迷乱粉尘] = MiLuanFenChen;
    on[B::暗星坠落] = [](Hit& h) {
        if (!h.IsSkill({Z::心灵震爆})) return;
        h.Counts();
        h.Log("，因暗星坠落获得了", HuoDeAnShang(h), "法力");
    };
    on[B::罪恶审判] = [](Hit& h) {
        if (h.IsSkill({Z::审判})) h.Log("，因罪恶审判获得", HuoDeAnShang(h), "蓝量");
    };
    on[B::天赋·火焰侵蚀] = [](Hit& h) {
        if (!h.skill || h.skill->SType_shanghai != ShangHaiType::火) return;
        h.Counts();
        const int loss = -h.to.AddShuXingValueByName(A::护甲, -Round(h.v));
        h.Log("，因天赋·火焰侵蚀摧毁目标", Blue(loss), "点护甲");
    };
    on[B::天赋·精神鞭笞] = [](Hit& h) {
        if (!h.IsSkill({Z::暗言术痛, Z::心灵震爆})) return;
        h.Counts();
        const int loss = -h.to.AddShuXingValueByName(A::暗抗, -Round(h.v));
        h.Log("，因天赋·精神鞭笞削减了", h.to, " ", Blue(loss), "点暗抗");
    };
    on[B::邪恶成长] = [](Hit& h) {
        if (Round(h.v) <= 0) return;
        h.Counts();
        h.me.AddGong(h.school, Round(h.v));
    };
});

}  // namespace
