// What the passives of whoever puts a state on somebody add to it.
#include <algorithm>

#include "battle/Rules.h"

namespace {

bool IsWound(const State& state) { return state.StateType == K::生命流失 && state.StateVal < 0; }
bool IsWound(const State& state, School school) { return IsWound(state) && state.school == school; }

void HanQiRuTi(Hit& h) {
    if (h.state->StateName != N::寒冷) return;
    const int of = h.me.model[B::寒气血咒·套] > 0 ? h.to[A::最大血量] : h.to.xue;
    h.Deal(h.to, Round(0.01f * float(of)), School::冰);
}

void ZhuanHuanYangFen(Hit& h) {
    if (!IsWound(*h.state) || !h.IsReady(0.5f)) return;
    for (Unit* ally :
         h.me.GetClassListByTiaoJian_Wo({.pick = Pick::最低血量百分比, .count = 2, .isPaiChuZhaoHuanWu = true}))
        ally->AddState({.type = K::生命流失,
                        .name = Z::回春术,
                        .seconds = h.state->StateSeconds_tot,
                        .value = -h.state->StateVal,
                        .school = School::自然,
                        .from = h.me.id,
                        .duiXiang = "己方",
                        .icon = "回春术"});
}

void XianXueRongHe(Hit& h) {
    if (!IsWound(*h.state, School::物)) return;
    const auto heal = h.me.GetSkillZhuDongByName(Z::自愈术);
    if (!h.IsReady(heal && heal->SDuiXiang != "自身" ? 5 : 2)) return;
    if (h.Fires(h.v)) h.me.TryDoGongJi_SKill_ForOtherByName(Z::自愈术, 6);
}

void DuXingHuiShou(Hit& h) {
    if (h.state->StateName != N::中毒) return;
    for (Unit* unit : {&h.me, h.me.TryGetChongWuObj()}) {
        if (!unit) continue;
        unit->AddLan(Round(h.v));
        h.Heal(*unit, Round(h.v * 10), School::自然, Hit::kShown);
    }
    if (const auto bow = h.me.Skills().Find(&Skill_ZhuDong::SXianDingWuQi, GoodsType::弓)) bow->STime_CD_curr = 0;
}

void DuHuaFanYing(Hit& h) {
    if (!IsWound(*h.state, School::自然)) return;
    for (const auto& poison : h.to.states)
        if (IsWound(*poison, School::自然)) poison->StateSeconds_curr += float(Round(h.v));
}

void DuoLuoZhiXue(Hit& h) {
    if (h.state->StateName != N::流血 || !h.Chance(h.v)) return;
    const int amount = Round(0.3f * float(h.me[A::暗伤]));
    if (amount < 1) return;
    h.to.AddState({.type = K::生命流失,
                   .name = N::腐蚀,
                   .seconds = 8,
                   .value = -float(amount),
                   .school = School::暗,
                   .from = h.me.id,
                   .icon = "腐蚀术"});
}

const Rules<Hit> rules(Hit::上状态, [](auto& on) {
    on[B::寒气入体] = HanQiRuTi;
    on[B::转换养分] = ZhuanHuanYangFen;
    on[B::毒性麻痹] = [](Hit& h) {
        if (IsWound(*h.state, School::自然)) h.to.currCD_GongGong += 3;
    };
    on[B::痛快虐杀] = [](Hit& h) {
        if (!IsWound(*h.state) || h.to.side == h.me.side) return;
        h.Counts();
        h.Heal(h.me, h.Percent(h.me[A::最大血量]), School::自然);
    };
    on[B::鲜血融合] = XianXueRongHe;
    on[B::致命穿刺] = [](Hit& h) {
        if (!IsWound(*h.state, School::物)) return;
        h.Counts();
        h.Deal(h.to, std::min(h.Percent(h.to.xue), 1000), School::物);
    };
    on[B::毒性回收] = DuXingHuiShou;
    on[B::食人毒株] = [](Hit& h) {
        if (h.state->StateName != N::中毒) return;
        h.to.AddShuXingValueByName(A::命中, -Round(h.v));
        h.me.AddShuXingValueByName(A::自然伤, 10 * Round(h.v));
    };
    on[B::血槽] = [](Hit& h) {
        if (!IsWound(*h.state, School::物)) return;
        h.Counts();
        h.to.AddXiaoHaoByAuto(-Round(h.v), "血槽", true);
    };
    on[B::撕裂伤口] = [](Hit& h) {
        if (!IsWound(*h.state, School::物)) return;
        h.Counts();
        h.Deal(h.to, h.Wu(h.to, Round(h.v)), School::物);
    };
    on[B::毒化反应] = DuHuaFanYing;
    on[B::凝聚风雷] = [](Hit& h) {
        if (h.state->StateType != K::电感) return;
        h.me.AddShuXingValueByName(A::物伤, Round(h.v));
        h.me.AddShuXingValueByName(A::自然伤, Round(h.v));
    };
    on[B::麻痹毒株] = [](Hit& h) { h.to.currCD_GongGong += h.v; };
    on[B::堕落之血] = DuoLuoZhiXue;
    on[B::早课守护] = [](Hit& h) {
        if (h.state->StateType != K::生命流失 || h.state->StateVal <= 0) return;
        h.Counts();
        h.to.AddDun(Round(h.v), "早课守护");
    };
});

// Somebody of the side lives on the wounds that it deals.
void TongKuHuiShou(const Unit& me, const State& wound) {
    Unit* holder = me.fire.sides.GetTeShuLeiObj(B::痛苦回收, me.side);
    if (!holder) return;
    int& store = holder->counters.val_tongkuhuishou;
    store = std::min(store - int(wound.StateVal), 5000);
    const float share = holder->model[B::痛苦回收];
    holder->AddLan(int(share), "痛苦回收");
    if (share > 0) holder->AddDun(int(share * wound.StateVal / -100));
}

}  // namespace

void Unit::DoAddStateXiaoGuo(Unit& target, State& state) {
    Hit hit{.me = *this, .to = target, .school = state.school, .state = &state};
    hit.RunBeiDong(Hit::上状态);
    if (IsWound(state)) TongKuHuiShou(*this, state);
}
