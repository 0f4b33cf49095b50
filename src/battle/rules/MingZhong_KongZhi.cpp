// A hit has landed: more states that passives put, and those they take away.
#include <algorithm>

#include "battle/Roles.h"
#include "battle/Rules.h"
#include "game/skills/SkillStates.h"

namespace {

// A control that the target can withstand.
void PutIfTaken(Hit& h, K type, std::string_view name, int seconds, School school, float chance) {
    if (!h.me.GetPanDingResult(type, chance, h.to)) return;
    h.Counts();
    h.LogFired(h.Put(type, name, seconds, school));
}
void YunMi(Hit& h) { PutIfTaken(h, K::昏迷, N::昏迷, 4, School::物, h.v); }

// A hellhound seals better if its owner has taught it.
void FengYin(Hit& h) {
    const Unit* owner = h.me.Model() == roles::kDiYuQuan ? h.me.GetFrom() : nullptr;
    const float more = owner ? std::max((*owner)[B::天赋·强化地狱犬], 0.f) : 0;
    PutIfTaken(h, K::封印, N::封印, 5, School::暗, h.v + more);
}

void PutShiXueIfFires(Hit& h, std::string_view name, int seconds, float ratio, School school) {
    if (!h.Fires(h.v)) return;
    h.LogFired(h.PutShiXue(name, seconds, ratio, school));
}
void RanShao(Hit& h) { PutShiXueIfFires(h, N::燃烧, 8, -0.4f, School::火); }

const Rules<Hit> controls(Hit::命中, [](auto& on) {
    for (const BeiDong name : {B::攻击昏迷, B::武器·震荡}) on[name] = YunMi;
    on[B::撼地] = [](Hit& h) {
        if (!h.skill) PutIfTaken(h, K::昏迷, N::昏迷, 3, School::物, h.v);
    };
    on[B::攻击禁锢] = [](Hit& h) { PutIfTaken(h, K::禁锢, N::禁锢, 5, School::暗, h.v); };
    on[B::麻痹之刺] = [](Hit& h) { PutIfTaken(h, K::禁锢, N::禁锢, 5, School::自然, h.v); };
    on[B::攻击封印] = FengYin;
    on[B::虚空锁链] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.LogFired(h.Put(K::禁锢, N::禁锢, 10, School::暗));
    };
    on[B::附魔·屠魔] = [](Hit& h) {
        if (!h.to.Is(ZhongZu::恶魔) || !h.Fires(10)) return;
        const std::string_view refused = h.Put(K::封印, N::封印, 6, School::自然);
        h.Log("，因触发附魔·屠魔给", h.to, "施加了封印状态", refused);
    };
    on[B::灭绝生机] = [](Hit& h) {
        if (h.isBaoJi && h.Counts()) h.Put(K::抗拒, "抗拒", 10, School::暗);
    };
    on[B::天赋·猎人印记] = [](Hit& h) {
        if (h.skill || h.me.wuQiType != GoodsType::弓) return;
        h.Counts();
        const std::string_view refused = h.Put(K::脆弱, "脆弱", 5, School::物, 10);
        h.Log("，因天赋·猎人印记为", h.to, "附加了脆弱状态", refused);
    };
    on[B::海盗] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        const std::string_view refused = h.Put(K::寒冷, N::寒冷, 8, School::冰);
        h.Log("，因触发海盗给目标施加了寒冷状态", refused);
    };
});

const Rules<Hit> wounds(Hit::命中, [](auto& on) {
    for (const BeiDong name : {B::攻击燃烧, B::组合·攻击燃烧}) on[name] = RanShao;
    on[B::熔岩侵染] = [](Hit& h) { PutShiXueIfFires(h, N::燃烧, 8, -0.6f, School::火); };
    on[B::熔岩侵袭] = [](Hit& h) { PutShiXueIfFires(h, N::燃烧, 8, -0.8f, School::火); };
    on[B::血肉切割] = [](Hit& h) { PutShiXueIfFires(h, N::流血, 12, -0.6f, School::物); };
    on[B::毒源] = [](Hit& h) {
        h.Counts();
        h.LogFired(h.PutShiXue(N::中毒, 8, -0.5f, School::自然));
    };
    on[B::复仇圣印] = [](Hit& h) {
        if (!h.IsSkill({Z::奉献}) || !h.Fires(50)) return;
        const std::string_view refused = h.PutShiXue("神圣灼烧", 10, -0.6f, School::神圣, h.skill->SImg_no);
        h.Log("，因复仇圣印为", h.to, "施加了神圣灼烧状态", refused);
    };
});

const Rules<Hit> removals(Hit::命中, [](auto& on) {
    on[B::清算] = [](Hit& h) {
        if (h.school != School::神圣) return;
        const auto state = h.to.FindLastZengYi();
        if (!state) return;
        h.Counts();
        h.Log("，因触发清算移除了", h.to, "的状态", state->StateName);
        h.to.DelState(state, true);
    };
    on[B::天赋·驱散射击] = [](Hit& h) {
        if (!h.isBaoJi || !h.skill || h.skill->SXianDingWuQi != GoodsType::弓) return;
        h.Counts();
        const auto state = h.to.FindLastZengYi();
        if (!state) return;
        if (h.to.DelState(state, false) && h.log)
            h.Log("，因天赋·驱散射击驱散了", h.to, "身上的", SkillManager::GetStateShowName(*state, true), "状态");
    };
});

}  // namespace
