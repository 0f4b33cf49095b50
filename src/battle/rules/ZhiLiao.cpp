// A heal has landed, or another skill has reached an ally: what variants and passives add.
#include <algorithm>
#include <ranges>

#include "battle/Rules.h"
#include "catalogues/Skill_BaseManager.h"
#include "model/ZhiYe.h"

namespace {

// --- States that are taken off ---

bool IsRemovableJianYi(const Ref<State>& state) { return IsJianYi(state) && !IsKept(state); }
bool IsPoison(const Ref<State>& state) {
    return state->StateType == K::生命流失 && state->school == School::自然 && state->StateVal < 0 && !IsKept(state);
}

// Takes the first of them off, or the last when the list comes in reverse. Null: there is none, or it stays.
template <class States>
Ref<State> Remove(Unit& unit, States&& states, bool (*test)(const Ref<State>&), bool isQiangZhi = false) {
    const auto found = std::ranges::find_if(states, test);
    if (found == std::ranges::end(states)) return {};
    const Ref<State> state = *found;
    return unit.DelState(state, isQiangZhi) ? state : Ref<State>();
}

bool IsShengGuangShu(const Hit& h) { return h.IsSkill({Z::圣光术}); }

// --- Variants of the heal ---

const Rules<Hit> healVariants(Hit::治疗变体, [](auto& on) {
    on[B::圣光术·清洁术] = [](Hit& h) {
        if (h.to.GetJianYiStateCount() == 0) return;
        h.Counts();
        if (const auto state = Remove(h.to, h.to.states, IsJianYi))
            h.Log("，因圣光术·清洁术清除了状态", state->StateName);
    };
    on[B::圣光术·圣疗术] = [](Hit& h) {
        if (h.Fires(h.v)) h.Heal(h.to, h.to[A::最大血量] - h.to.xue, School::神圣, Hit::kShown);
    };
    on[B::治疗术·绝望祷言] = [](Hit& h) {
        const int gain = h.Percent(h.damage);
        if (h.percentBefore > 49 || gain < 1) return;
        h.Counts();
        const int came = h.to.AddDun(gain, "绝望祷言");
        h.Log("，因治疗术·绝望祷言为", h.to, "恢复了", came, "点护盾");
    };
    on[B::治疗术·神恩回复] = [](Hit& h) {
        const int gain = h.Percent(h.me[A::最大蓝量]);
        if (h.to.JiSuanXueLiangBaiFenBi() < 98 || gain < 1) return;
        h.Counts();
        const int came = h.me.AddLan(gain, "神恩回复");
        h.Log("，因治疗术·神恩回复恢复了", came, "点法力");
    };
    on[B::治疗波·潮汐掌握] = [](Hit& h) {
        h.Counts();
        h.Log("，因治疗波·潮汐掌握", h.to.AddXiaoHaoByAuto(Round(h.v), {}, false, h.log != nullptr));
    };
    on[B::自愈术·命疗] = [](Hit& h) {
        const int heal = h.Percent(h.to[A::最大血量]);
        if (h.percentBefore > 29 || heal < 1) return;
        h.Counts();
        const auto result = h.Heal(h.to, heal, School::物);
        h.Log("，因自愈术·命疗为", h.to, "恢复了", heal, "点血量", result.LogStr);
    };
});

// --- Passives of the healer ---

void GiveDun(Hit& h, int amount, std::string_view text) {
    const int came = h.to.AddDun(amount, text);
    h.Log("，因", NameOf(h.name), "为", h.to, "恢复了", came, "点护盾");
}
void AddDun(Hit& h, int amount) {
    const int came = h.to.AddDun(amount);
    h.Log("，因", NameOf(h.name), "为", h.to, "添加了", Blue(came), "点护盾");
}

const Rules<Hit> healShields(Hit::治疗, [](auto& on) {
    on[B::圣光守护·套] = [](Hit& h) {
        if (h.me.ZhiYe() == ZhiYe::圣骑士 && IsShengGuangShu(h)) AddDun(h, Round(0.5f * float(h.damage)));
    };
    on[B::女巫守护] = [](Hit& h) { AddDun(h, h.Percent(h.damage)); };
    on[B::仓促庇护] = [](Hit& h) {
        h.Counts();
        const int came = h.to.AddDun(Round(h.v), "仓促庇护");
        h.Log("，因仓促庇护为", h.to, "恢复了", Blue(came), "点护盾");
    };
    on[B::天赋·强化纯洁圣印] = [](Hit& h) {
        const int gain = h.Percent(h.damage);
        if (gain < 1) return;
        const int came = h.me.AddDun(gain, "强化纯洁圣印");
        h.Log("，因天赋·强化纯洁圣印获得了", came, "点护盾");
    };
    on[B::天赋·圣光庇护] = [](Hit& h) {
        const int every = std::max(Round(h.v), 1);
        if (IsShengGuangShu(h) && h.me.counters.totCount_shengguangshu % every == 0) GiveDun(h, h.damage, "圣光庇护");
    };
    on[B::纯洁圣印] = [](Hit& h) {
        if (!IsShengGuangShu(h) || !std::exchange(h.me.counters.isChunJieShengYin, false)) return;
        GiveDun(h, h.Percent(h.damage), "纯洁圣印");
    };
});

void RongYaoShengLing(Hit& h) {
    if (!IsShengGuangShu(h)) return;
    const auto state = Remove(h.to, h.to.states, IsJianYi, true);
    h.me.AddLan(Round(h.v), "荣耀圣令");
    h.me.AddShuXingValueByName(A::神圣伤, Round(h.v));
    if (state) h.Log("，因荣耀圣令清除了状态", state->StateName);
}

void LogRemoved(const Hit& h, const Ref<State>& state) {
    if (state) h.Log("，因", NameOf(h.name), "移除了", h.to, "的", state->StateName, "状态");
}

const Rules<Hit> heals(Hit::治疗, [](auto& on) {
    on[B::天赋·启发] = [](Hit& h) {
        if (!IsShengGuangShu(h)) return;
        const int came = h.to.AddLan(Round(h.v), "天赋·启发");
        h.Log("，因天赋·启发为", h.to, "恢复了", came, "点蓝量");
    };
    on[B::滋养万物·套] = [](Hit& h) {
        if (h.me.ZhiYe() != ZhiYe::萨满) return;
        h.Counts();
        h.to.AddShuXingValueByName(A::血恢复, 20);
        h.Log("，因滋养万物·套使血量自然恢复提高了", Blue("20"), "点");
    };
    on[B::天赋·潮汐滋养] = [](Hit& h) {
        if (!h.IsSkill({Z::治疗波})) return;
        const int came = h.to.AddZiYuan(Round(h.v), "天赋·潮汐滋养");
        h.Log("，因天赋·潮汐滋养为", h.to, "恢复了", came, "点", zhiye::ZiYuanOf(h.to.ZhiYe()));
    };
    on[B::天赋·圣洁之光] = [](Hit& h) {
        if (IsShengGuangShu(h) && h.me.counters.totCount_shengguangshu % 3 == 0)
            LogRemoved(h, Remove(h.to, h.to.states, IsJianYi));
    };
    on[B::荣耀圣令] = RongYaoShengLing;
    on[B::神圣祈福] = [](Hit& h) {
        if (h.Chance(h.v)) h.Release(Z::群体驱散, 8);
    };
    on[B::天赋·潮汐洗礼] = [](Hit& h) {
        const auto state = Remove(h.to, h.to.states, IsRemovableJianYi);
        if (!state) return;
        h.Counts();
        h.Log("，因天赋·潮汐洗礼清除了状态", state->StateName);
    };
    on[B::天赋·祛毒术] = [](Hit& h) {
        if (h.IsSkill({Z::宁静})) LogRemoved(h, Remove(h.to, h.to.states, IsPoison));
    };
    on[B::巫毒爆破] = [](Hit& h) {
        if (!h.IsSkill({Z::治疗波}) || h.to[B::海盗] <= 0 || h.to.side != h.me.side) return;
        static const float kShare = Skill_BaseManager::CreateSkill_BeiDongByName("血爆", 8)->SValue;
        h.to.DoXueBao(kShare, h.me.id);
        h.LogFired();
    };
});

// --- An ally is reached: variants of the skill ---

const Rules<Hit> allyVariants(Hit::助友变体, [](auto& on) {
    on[B::真言术盾·神圣之灵] = [](Hit& h) {
        const auto state = Remove(h.to, h.to.states, IsRemovableJianYi);
        if (!state) return;
        h.Counts();
        h.Log("，因真言术盾·神圣之灵清除了", h.to, "身上的", state->StateName, "状态");
    };
    on[B::真言术盾·心灵之火] = [](Hit& h) {
        const int heal = h.Percent(h.to[A::最大血量]);
        if (heal < 1) return;
        h.Counts();
        const auto result =
            h.to.AddXue(heal, {.name = "心灵之火", .school = School::神圣, .from = h.me.id, .isShown = false});
        h.Log("，因真言术盾·心灵之火为", h.to, "恢复了", Blue(heal), "点生命", result.LogStr);
    };
    on[B::真言术盾·坚定意志] = [](Hit& h) {
        if (!h.Fires(h.v)) return;
        h.to.AddState({.type = K::暴走,
                       .name = "暴走",
                       .seconds = 5,
                       .school = School::神圣,
                       .from = h.me.id,
                       .duiXiang = "己方"});
        h.Log("，因真言术盾·坚定意志为", h.to, "附加了暴走状态");
    };
    on[B::真言术盾·能量灌注] = [](Hit& h) {
        h.Counts();
        h.Log("，因真言术盾·能量灌注", h.to.AddXiaoHaoByAuto(Round(h.v), {}, false, h.log != nullptr));
    };
    on[B::狼嚎·出击] = [](Hit& h) {
        h.Counts();
        h.to.currCD_PuGong = 0;
        h.Log("，因狼嚎·出击清除了", h.to, "的普攻CD");
    };
    on[B::生命守护·滋养] = [](Hit& h) {
        h.Counts();
        h.to.AddShuXingValueByName(A::血恢复, Round(h.v));
        h.Heal(h.to, std::max(20, Round(0.03f * float(h.to[A::最大血量]))), School::自然);
        h.Log("，因生命守护·滋养使", h.to, "的血量恢复提高了", Blue(Round(h.v)), "点");
    };
});

// --- …and passives ---

// The second edition of a protocol holds for all races.
bool HasXieYi(const Hit& h) {
    const bool isForAll = h.name == B::防护协议Ⅱ || h.name == B::充能协议Ⅱ;
    return IsShengGuangShu(h) && (isForAll || h.to.Is(ZhongZu::虫) || h.to.Is(ZhongZu::机械) || h.to.Is(ZhongZu::元素));
}
void FangHuXieYi(Hit& h) {
    if (HasXieYi(h)) h.to.AddDun(h.Percent(h.damage), "防护协议");
}
void ChongNengXieYi(Hit& h) {
    if (HasXieYi(h)) h.me.AddShuXingValueByName(A::神圣伤, Round(h.v));
}

void QingSeDaoYan(Hit& h) {
    if (h.skill->SSort != SkillSort::治疗) return;
    const int gain = h.to.AddDun(int(h.v * float(h.damage) / 100), "青涩祷言");
    h.Log("，因青涩祷言为", h.to, "添加了", Blue(gain), "点护盾");
    if (const auto state = Remove(h.to, h.to.states | std::views::reverse, IsJianYi))
        h.Log("，并且移除了", state->StateName, "状态");
}

const Rules<Hit> allies(Hit::助友, [](auto& on) {
    for (const BeiDong name : {B::防护协议, B::防护协议Ⅱ}) on[name] = FangHuXieYi;
    for (const BeiDong name : {B::充能协议, B::充能协议Ⅱ}) on[name] = ChongNengXieYi;
    on[B::洗涤心灵] = [](Hit& h) {
        if (!h.IsSkill({Z::治疗术, Z::恢复, Z::真言术盾})) return;
        const auto states = h.to.states;  // the end of one can bring others
        for (const auto& state : states | std::views::reverse)
            if (IsRemovableJianYi(state)) h.to.DelState(state, false);
    };
    on[B::青涩祷言] = QingSeDaoYan;
    on[B::天赋·狂热出击] = [](Hit& h) {
        if (!h.IsSkill({Z::嗜血})) return;
        for (const auto& skill : h.to.Skills())
            if (skill->STime_CD_curr <= 5) skill->STime_CD_curr = 0;
    };
    on[B::天赋·狂热并进] = [](Hit& h) {
        if (h.IsSkill({Z::嗜血})) h.to.currCD_PuGong = 0;
    };
    on[B::天赋·智慧祝福] = [](Hit& h) {
        if (h.IsSkill({Z::力量祝福})) h.me.AddXiaoHaoByAuto(Round(h.v), "天赋·智慧祝福");
    };
    // Also what else can't be taken off, and nothing follows its end.
    on[B::天赋·圣光壁垒] = [](Hit& h) {
        if (!h.IsSkill({Z::真言术盾}) || std::erase_if(h.to.states, IsJianYi) == 0) return;
        h.to.ZhaiLuStateDicList();
        h.to.Changed();
    };
    on[B::净化协议] = [](Hit& h) {
        if (Remove(h.to, h.to.states | std::views::reverse, IsPoison)) h.Release(Z::圣光之雨, 8);
    };
});

}  // namespace

std::string Unit::ChuLiZhiLiaoFuJiaXiaoGuo(Unit& target, const Ref<Skill_ZhuDong>& skill, int heal, int percentBefore) {
    std::string log;
    Hit hit{.me = *this,
            .to = target,
            .damage = heal,
            .skill = skill ? &*skill : nullptr,
            .percentBefore = percentBefore,
            .log = bol_canHasLog ? &log : nullptr};
    hit.RunVariants(Hit::治疗变体);
    hit.RunBeiDong(Hit::治疗);
    return log;
}

std::string Unit::ChuLiSkillForDuiYouXiaoGuo(Unit& target, const Ref<Skill_ZhuDong>& skill, int amount) {
    std::string log;
    Hit hit{.me = *this, .to = target, .damage = amount, .skill = &*skill, .log = bol_canHasLog ? &log : nullptr};
    hit.RunVariants(Hit::助友变体);
    hit.RunBeiDong(Hit::助友);
    if (skill->SSort == SkillSort::治疗 && Passes(fire.sides.GetGongGongBeiDongValueBySkillName(B::梦境指引, side)))
        Remove(target, target.states | std::views::reverse, IsJianYi, true);
    return log;
}
