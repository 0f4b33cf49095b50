// How a state leaves a unit, and what its end sets off.
#include <algorithm>

#include "battle/Fire.h"

namespace {

using Ended = const State&;

// The same once more, on somebody else.
NewState Copy(Ended state) {
    return {.type = state.StateType,
            .name = state.StateName,
            .seconds = state.StateSeconds_tot,
            .value = state.StateVal,
            .school = state.school,
            .from = state.from,
            .duiXiang = state.SDuiXiang,
            .icon = state.SImage_Name};
}

void KongJuShu(Unit& me, Ended state, float v) {
    if (!me.GetPanDingResult(K::混乱, 100, me)) return;
    me.AddState({.type = K::混乱,
                 .name = N::混乱,
                 .seconds = Round(v),
                 .school = School::暗,
                 .from = state.from,
                 .icon = "混乱"});
}

void WuQingYanShen(Unit& me, Ended state, float) {
    const Units next = me.GetKeGongJiHeroClassList(Way::随机, 1, ManYan::四周, false);
    if (!next.empty()) next.front()->AddState(Copy(state));
}

void ZheMoDaShi(Unit& me, Ended state, float v) {
    if (!Passes(v)) return;
    const Units around = Draw(me.GetHeroClassListZhouWei(me), 1);
    if (around.empty()) return;
    NewState copy = Copy(state);
    copy.duiXiang = "敌方";
    copy.fuJia = &state.SFuJiaMsgList;
    copy.canHasFuJia = false;
    around.front()->AddState(copy);
}

void ZuZhouDaShi(Unit& me, Ended state, float) {
    struct Curse {
        std::string_view name;
        K type;
        float value;
    };
    static constexpr Curse kCurses[] = {{"语言诅咒", K::速度, -50},
                                        {"虚弱诅咒", K::物伤, -100},
                                        {"元素诅咒", K::元素伤, -100},
                                        {"衰老诅咒", K::衰老, 50}};
    const Curse& curse = kCurses[Random::Rules().Between(0, 3)];
    me.AddState({.type = curse.type,
                 .name = curse.name,
                 .seconds = 10,
                 .value = curse.value,
                 .school = School::暗,
                 .from = state.from});
}

// By what a state carries with it, in this order.
struct Row {
    BeiDong name;
    void (*act)(Unit& me, Ended state, float v);
};
constexpr Row kRows[] = {{B::痛苦诅咒·恐惧术, KongJuShu},
                         {B::天赋·无情延伸, WuQingYanShen},
                         {B::折磨大师, ZheMoDaShi},
                         {B::诅咒大师, ZuZhouDaShi}};

}  // namespace

bool Unit::DelState(const Ref<State>& currState, bool isQiangZhi) {
    const Ref<State> state = currState;  // the caller's may be a place in the list
    if (!state || std::ranges::count(states, state) == 0) return false;
    if (!isQiangZhi && IsKept(state)) return false;

    const K type = state->StateType;
    if (type >= K::昏迷 && type <= K::封印) {  // whoever comes out of a control is safe from it for a moment
        const auto mark = std::ranges::find(dic_kongzhiState, type, &std::pair<K, int>::first);
        if (mark == dic_kongzhiState.end()) dic_kongzhiState.emplace_back(type, 5);
        else mark->second += 5;
    }
    if (type == K::嘲讽 && fire.sides.IsChaoFeng(*this)) fire.sides.SetChaoFeng(side, {});
    if (type == K::隐身 && registry[B::天赋·预谋] > 0) AddLianJiDian(Round(registry[B::天赋·预谋]));

    std::erase(states, state);  // before its end sets anything off: that may ask for its place, and end it again
    ZhaiLuStateDicList();
    for (const Row& row : kRows)
        if (const float* v = state->SFuJiaMsgList.Find(NameOf(row.name)))
            Guard(NameOf(row.name), [&] { row.act(*this, *state, *v); });

    const float plague = fire.FuBenValue("副本·瘟疫肆虐");
    if (plague != 0 && side == Side::敌 && state->school == School::自然 && state->StateVal < 0)
        AddXue(Round(state->StateVal * state->StateSeconds_curr * 0.5f) * Round(plague),
               {.name = "副本·瘟疫肆虐", .school = School::自然, .from = state->from, .isShown = false});
    Changed();
    return true;
}
