// A hit has landed: more of what passives put on the target, deal to it, and take from it.
#include <algorithm>
#include <ranges>

#include "battle/Rules.h"

namespace {

// --- States on the target ---

void LiuXue(Hit& h) {
    if (!h.Fires(h.v)) return;
    h.LogFired(h.PutShiXue(N::流血, h.name == B::恐怖利刃 ? 10 : 8, -0.5f, School::物));
}

const Rules<Hit> states(Hit::命中, [](auto& on) {
    on[B::束缚生魂] = [](Hit& h) {
        if (!h.me.GetPanDingResult(K::封印, h.v, h.to)) return;
        h.Counts();
        h.LogFired(h.Put(K::封印, N::封印, 5, School::暗));
    };
    on[B::麻痹] = [](Hit& h) {
        if (!h.me.GetPanDingResult(K::禁锢, h.v, h.to)) return;
        h.Counts();
        h.LogFired(h.Put(K::禁锢, N::禁锢, 8, School::暗));
    };
    on[B::冰冷之爪] = [](Hit& h) {
        if (!h.Chance(h.v)) return;
        h.LogFired(h.Put(K::寒冷, N::寒冷, 10, School::冰));
    };
    on[B::攻击寒冷] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.LogFired(h.Put(K::寒冷, N::寒冷, 8, School::冰));
    };
    for (const BeiDong name : {B::恐怖利刃, B::武器·撕裂}) on[name] = LiuXue;
    on[B::组合·攻击中毒] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.LogFired(h.PutShiXue(N::中毒, 8, -0.5f, School::自然));
    };
    on[B::传播瘟疫] = [](Hit& h) {
        if (h.Fires(h.v)) h.PutShiXue(N::中毒, 8, -0.5f, School::自然);
    };
    on[B::梦境腐蚀] = [](Hit& h) {
        if (!h.skill || !h.Fires(h.v)) return;
        h.LogFired(h.PutShiXue(N::腐蚀, 8, -0.8f, School::暗));
    };
});

// --- Damage ---

void AnYingZhiYao(Hit& h) {
    const auto wounds = std::ranges::count_if(
        h.to.states, [](const Ref<State>& state) { return state->StateType == K::生命流失 && state->StateVal < 0; });
    if (wounds == 0) return;
    const int damage = h.Fa(h.to, School::暗, Round(h.v * float(wounds)));
    if (damage < 1) return;
    h.Counts();
    const auto result = h.Deal(h.to, damage, School::暗);
    h.Log("，因暗影之咬对", h.to, "造成了", Red(damage), "点伤害", result.LogStr);
}

void QunTiChongJi(Hit& h) {
    const Units around = h.ZhouWei();
    if (!h.skill || around.empty()) return;
    h.Counts();
    const int attack = h.Percent(h.me[A::物伤]);
    for (Unit* unit : around | std::views::reverse) {
        const int damage = h.Wu(*unit, attack);
        const auto result = h.Deal(*unit, damage, School::物, Hit::kShown);
        h.Log("，因群体冲击对", *unit, "造成了", Blue(damage), "点物伤", result.LogStr);
    }
}

void ShiZiJunShenPan(Hit& h) {
    if (!h.IsSkill({Z::审判})) return;
    h.Counts();
    const int damage = h.Percent(h.damage);
    const Units targets = h.me.GetKeGongJiHeroClassList(Way::顺位, 8);
    for (Unit* unit : targets | std::views::reverse) {
        const auto result = h.Deal(*unit, damage, School::神圣);
        h.Log("，因天赋·十字军审判对", *unit, "造成了", Blue(damage), "点伤害", result.LogStr);
    }
}

void YangJiChiYu(Hit& h) {
    if (!h.Fires(h.v)) return;
    const int attack = Round(0.5f * float(h.damage));
    const Units around = h.ZhouWei();
    for (Unit* unit : around | std::views::reverse) {
        const int damage = h.school == School::物 ? h.Wu(*unit, attack) : h.Fa(*unit, h.school, attack);
        const auto result = h.Deal(*unit, damage, h.school, Hit::kShown);
        h.Log("，因殃及池鱼对", *unit, "造成了", Red(damage), "点伤害", result.LogStr);
    }
}

void ChaoXiZhiNu(Hit& h) {
    h.Counts();
    const int damage = h.Fa(h.to, School::冰, Round(0.2f * float(h.me[A::冰伤])));
    if (damage < 1) return;
    h.Deal(h.to, damage, School::冰);
    if (h.me[B::潮汐之力·套] > 0) h.me.AddShuXingValueByName(A::冰伤, 2);
}

// Rids itself of what harms it, and hides.
void DunShen(Hit& h) {
    if (!h.IsReady("遁身之术", 5)) return;
    h.Log("，触发了遁身之术");
    const auto states = h.me.states;
    for (const auto& state : states | std::views::reverse)
        if (IsJianYi(state)) h.me.DelState(state, false);
    h.me.PutOnSelf(K::隐身, N::隐身, 5, School::物);
}

void HuanYingZhiWu(Hit& h) {
    if (h.skill) return;
    int damage = 0, count = 0;
    for (const int phantom : h.me.counters.list_huanyingzhici) {
        if (!h.Chance(h.isBaoJi ? 2 * h.v : h.v)) continue;
        damage += phantom;
        ++count;
    }
    if (damage < 1) return;
    const auto result = h.Deal(h.to, damage, School::物);
    h.Log("，因幻影之舞(", Blue(count), "次)对", h.to, "造成", Red(damage), "点物伤", result.LogStr);
    if (count >= 3) DunShen(h);
}

const Rules<Hit> damage(Hit::命中, [](auto& on) {
    on[B::暗影之咬] = AnYingZhiYao;
    on[B::群体冲击] = QunTiChongJi;
    on[B::天赋·十字军审判] = ShiZiJunShenPan;
    on[B::殃及池鱼] = YangJiChiYu;
    on[B::潮汐之怒·套] = ChaoXiZhiNu;
    on[B::幻影之舞] = HuanYingZhiWu;
    on[B::附加火伤] = [](Hit& h) { h.fuJiaShang[size_t(School::火)] += h.v; };
    on[B::附加自然伤] = [](Hit& h) { h.fuJiaShang[size_t(School::自然)] += h.v; };
});

// --- Hit points, mana and attributes ---

void FaLiTouQu(Hit& h) {
    h.Counts();
    const int taken = Round(h.v);
    if (h.to[A::蓝量] >= taken) {
        h.to.AddLan(-taken, "法力偷取");
        h.me.AddLan(taken, "法力偷取");
        h.Log("，因法力偷取从", h.to, "身上偷取了", Blue(taken), "点法力");
    } else {
        const auto result = h.Deal(h.to, 10 * taken, School::无);
        h.Log("，因法力偷取对", h.to, "造成了", Red(10 * taken), "伤害", result.LogStr);
    }
}

// The quicker one takes strength from the slower.
void GuiMeiZhiZi(Hit& h) {
    const float gap = h.to.GetCurrSuDu() - h.me.GetCurrSuDu();
    const int taken = Round(2 * gap);
    if (gap < 0.5f || h.to[A::物伤] < taken) return;
    h.Counts();
    h.to.AddShuXingValueByName(A::物伤, -taken);
    const int gain = h.me.AddShuXingValueByName(A::物伤, taken);
    Float(h.me, Tinted("#D200D2", "物伤+", gain));
    h.Log("，因鬼魅之姿从", h.to, "身上吸收了", Blue(gain), "点物伤");
}

const Rules<Hit> gains(Hit::命中, [](auto& on) {
    on[B::生命转化] = [](Hit& h) {
        if (!h.Fires(30)) return;
        const auto result = h.Deal(h.to, Round(h.v), School::暗);
        h.me.AddDun(Round(h.v), "生命转化", true);
        h.Log("，因触发生命转化从", h.to, "身上吸收了", Blue(h.v), "点生命", result.LogStr, "转为自身护盾");
    };
    on[B::生命夺取] = [](Hit& h) {
        const int taken = std::min(h.Percent(h.to.xue), 1000);
        if (taken < 1) return;
        h.Counts();
        const auto result = h.Deal(h.to, taken, School::暗);
        h.Heal(h.me, taken, School::暗);
        h.Log("，因生命夺取从", h.to, "身上夺取了", Blue(taken), "点生命", result.LogStr);
    };
    on[B::血盆大口] = [](Hit& h) {
        if (h.IsSkill({Z::撕咬})) h.Heal(h.me, h.Percent(h.damage), School::自然);
    };
    on[B::天灾打击] = [](Hit& h) {
        if (h.to.Is(ZhongZu::亡灵) || !h.IsReady(0.5f)) return;
        for (const auto& skill : h.me.Skills()) ShortenCD(*skill, h.v);
    };
    on[B::天赋·寒冰护体] = [](Hit& h) {
        if (!h.IsSkill({Z::寒冰箭})) return;
        h.Counts();
        const int gain = h.me.AddDun(h.Percent(h.damage));
        h.Log("，因天赋·寒冰护体获得了", Blue(gain), "点护盾");
    };
    on[B::法力偷取] = FaLiTouQu;
    on[B::幻影滋养] = [](Hit& h) {
        const int heal = h.Percent(h.damage);
        if (!h.to.owner || heal < 1) return;
        h.Counts();
        const auto result = h.Heal(h.me, heal, School::无);
        h.Log("，因触发幻影滋养恢复了", Blue(heal), "点生命", result.LogStr);
    };
    on[B::望星之力] = [](Hit& h) {
        if (h.skill) return;
        h.Counts();
        h.Heal(h.me, Round(h.v), School::物);
    };
    on[B::深海领域] = [](Hit& h) {
        if (!h.IsSkill({Z::冰封球})) return;
        h.Counts();
        const int gain = h.me.AddShuXingValueByName(A::冰伤, Round(h.v));
        h.Log("，因深海领域获得了", Blue(gain), "点冰伤");
    };
    on[B::鬼魅之姿] = GuiMeiZhiZi;
});

// --- Cooldowns, buffs and marks ---

void LanJie(Hit& h) {
    if (!h.skill || h.skill->SSort != SkillSort::伤害 || !h.Fires(h.v)) return;
    h.LogFired();
    if (!h.to.TryDaDuanShiFa()) return;
    const auto own = h.me.GetSkillZhuDongByName(h.skill->SName);
    if (!own) return;
    own->STime_CD_curr = 0;
    h.Log("，因拦截成功清除了", own->SName, "的CD");
}

void DunPaiMengJi(Hit& h) {
    if (!h.IsSkill({Z::盾击})) return;
    h.Counts();
    const auto first = std::ranges::find_if(h.to.states, IsZengYi);
    if (first == h.to.states.end()) return;
    const Ref<State> state = *first;
    h.to.DelState(state, true);
    h.Log("，因天赋·盾牌猛击清除了", h.to, "的", state->StateName, "状态");
}

const Rules<Hit> others(Hit::命中, [](auto& on) {
    on[B::双头连击] = [](Hit& h) {
        if (!h.IsSkill({Z::撕咬, Z::剧毒撕咬}) || !h.Fires(h.v)) return;
        h.me.currCD_PuGong = 0;
        h.Log("，因触发双头连击清除了普攻CD");
    };
    on[B::天赋·拦截] = LanJie;
    on[B::天赋·盾牌猛击] = DunPaiMengJi;
    on[B::元素沉淀·套] = [](Hit& h) {
        if (h.me.Is(ZhongZu::元素) && h.school != School::物) h.to.AddYuanSuChenDianCount(h.school);
    };
});

}  // namespace
