// What states give and take every two seconds.
#include <algorithm>

#include "battle/Rules.h"

namespace {

// What a wound brings to whoever dealt it, by what it carries with it.
void Drain(Unit& me, const State& wound, int lost) {
    const auto carried = [&](std::string_view key) {
        const float* value = wound.SFuJiaMsgList.Find(key);
        return value ? *value : 0;
    };
    me.AddXiaoHaoByAuto(-Round(carried("毒蛇钉刺·蝰蛇")));
    Unit* from = me.fire.board.FindActive(wound.from);
    if (!from) return;
    const auto share = [&](std::string_view key) { return Percent(carried(key), lost); };
    const auto heal = [&](std::string_view key, std::string_view name) {
        from->AddXue(share(key), {.name = name, .school = School::暗, .from = from->id});
    };
    from->AddLan(Round(carried("天赋·吸取法力")), "吸取法力", true);
    heal("天赋·生命虹吸", "生命虹吸");
    from->AddShuXingValueByName(A::暗伤, Round(carried("天赋·灵魂抽取")));
    heal("痛苦诅咒·吸取生命", "吸取生命");
    heal("噬灵瘟疫", "噬灵瘟疫");
    from->AddLan(share("痛苦诅咒·吸取法力"), "吸取法力", true);
}

void LiuShi(Unit& me, const State& state) {
    const std::string_view name = state.StateName;
    const int amount = Round(state.StateVal);
    if (state.StateType == K::法力流失) me.AddLan(amount, name, true);
    if (state.StateType == K::护盾流失) me.AddDun(amount, name, true);
    if (state.StateType != K::生命流失) return;
    me.AddXue(amount, {.name = name, .school = state.school, .from = state.from});
    if (amount < 0 && !state.SFuJiaMsgList.empty()) Drain(me, state, -amount);
}

// All act together, every two seconds, as long as they last: one that ends before the next beat gives and takes
// nothing.
void ChuLiStateShengMingLiuShi(Unit& me, float) {
    for (size_t i = 0; i < me.states.size(); ++i) {  // one can end or bring others
        const auto state = me.states[i];
        Guard("流失", [&] { LiuShi(me, *state); });
    }
    for (size_t i = me.list_chixukouxue.size(); i-- > 0;) {
        if (i >= me.list_chixukouxue.size()) continue;
        const int amount = Round(me.list_chixukouxue[i].StateVal);
        const UnitId from = me.list_chixukouxue[i].from;
        me.AddXue(amount, {.name = amount < 0 ? "扣血" : "回血", .school = School::自然, .from = from});
    }
}
const Talents every2(2, [](auto& after) { after(0.04f, B::无) = ChuLiStateShengMingLiuShi; });

}  // namespace
