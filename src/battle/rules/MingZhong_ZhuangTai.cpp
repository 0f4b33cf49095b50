// A hit has landed: states that passives put.
#include "battle/Rules.h"

namespace {

void Put(Hit& h, K type, std::string_view name, int seconds, School school) {
    h.LogFired(h.Put(type, name, seconds, school));
}
void PutIfFires(Hit& h, K type, std::string_view name, int seconds, School school) {
    if (h.Fires(h.v)) Put(h, type, name, seconds, school);
}
// A control that the target can withstand.
void PutIfTaken(Hit& h, K type, std::string_view name, School school) {
    if (h.me.GetPanDingResult(type, h.v, h.to) && h.Counts()) Put(h, type, name, 5, school);
}
void PutShiXueIfFires(Hit& h, std::string_view name, float ratio, School school) {
    if (!h.Fires(h.v)) return;
    h.LogFired(h.PutShiXue(name, 8, ratio, school));
}

void HanLeng(Hit& h) { PutIfFires(h, K::寒冷, N::寒冷, 8, School::冰); }
void FuShi(Hit& h) { PutShiXueIfFires(h, N::腐蚀, -0.5f, School::暗); }
void LiuXue(Hit& h) { PutShiXueIfFires(h, N::流血, -0.4f, School::物); }

const Rules<Hit> control(Hit::命中, [](auto& on) {
    for (const BeiDong name : {B::冰冷, B::组合·攻击寒冷}) on[name] = HanLeng;
    on[B::恐怖之影] = [](Hit& h) { PutIfFires(h, K::混乱, N::混乱, 5, School::暗); };
    on[B::天赋·闷棍] = [](Hit& h) {
        if (h.me.GetStateCountByStateType(K::隐身) > 0) PutIfFires(h, K::昏迷, N::昏迷, 4, School::物);
    };
    on[B::击晕] = [](Hit& h) { PutIfTaken(h, K::昏迷, N::昏迷, School::物); };
    on[B::禁锢生魂] = [](Hit& h) { PutIfTaken(h, K::禁锢, N::禁锢, School::暗); };
    on[B::攻击混乱] = [](Hit& h) { PutIfTaken(h, K::混乱, N::混乱, School::暗); };
    on[B::天赋·锤精通] = [](Hit& h) {
        if (!h.skill || !h.Chance(h.v) || h.me.wuQiType != GoodsType::锤 || !h.IsReady(1)) return;
        h.Counts();
        const std::string_view refused = h.Put(K::昏迷, N::昏迷, 3, School::物);
        h.Log("，因天赋·锤精通为", h.to, "附加了昏迷状态", refused);
    };
    on[B::附魔·屠龙] = [](Hit& h) {
        if (!h.to.Is(ZhongZu::龙) || !h.Fires(10)) return;
        const std::string_view refused = h.Put(K::禁锢, N::禁锢, 6, School::自然);
        h.Log("，因触发附魔·屠龙给", h.to, "施加了禁锢状态", refused);
    };
    on[B::天赋·抗拒] = [](Hit& h) {
        if (!h.skill || !h.Fires(h.v)) return;
        const std::string_view refused = h.Put(K::抗拒, "抗拒", 5, School::物);
        h.Log("，因天赋·抗拒为", h.to, "附加了抗拒状态", refused);
    };
    on[B::附魔·十字军] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.me.PutOnSelf(K::伤害, "十字军", 6, School::神圣, 100, "十字军");
        h.LogFired();
    };
});

const Rules<Hit> wounds(Hit::命中, [](auto& on) {
    for (const BeiDong name : {B::攻击腐蚀, B::组合·攻击腐蚀}) on[name] = FuShi;
    for (const BeiDong name : {B::攻击流血, B::组合·攻击流血}) on[name] = LiuXue;
    on[B::攻击中毒] = [](Hit& h) { PutShiXueIfFires(h, N::中毒, -0.5f, School::自然); };
    on[B::黑寡妇行动·套] = [](Hit& h) {
        if (!h.IsSkill({Z::剔骨})) return;
        h.LogFired(h.PutShiXue(N::中毒, 8, -0.5f, School::自然));
    };
    on[B::附魔·瘟疫] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        const std::string_view refused = h.PutShiXue("瘟疫", 10, -0.8f, School::暗, "瘟疫");
        h.Log("，因触发附魔·瘟疫给", h.to, "施加了瘟疫状态", refused);
    };
    on[B::暴虐] = [](Hit& h) {
        if (!h.isBaoJi || !h.Fires(h.v)) return;
        const std::string_view refused =
            h.Put(K::生命流失, N::流血, 10, School::物, -float(Round(0.4f * float(h.me[A::物伤]))));
        h.Log("，因暴虐对", h.to, "施加了10秒的流血状态", refused);
    };
});

}  // namespace
