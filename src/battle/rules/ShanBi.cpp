// A blow was dodged, struck back, thrown back, or followed by another.
#include <algorithm>
#include <ranges>

#include "battle/Formulas.h"
#include "battle/Rules.h"

namespace {

const Rules<Hit> dodging(Hit::闪避, [](auto& on) {
    on[B::闪电反射] = [](Hit& h) { h.me.currCD_PuGong = 0; };
    on[B::月夜之舞] = [](Hit& h) {
        h.me.AddDun(h.Percent(h.me[A::奥伤]), "月夜之舞", false, true);
        if (h.me[B::月影重重] <= 0 || !h.IsReady(B::月影重重, 0.5f)) return;
        h.Release(Z::奥术爆炸, 8);
        h.me.AddShuXingValueByName(A::奥伤, 50);
    };
    on[B::天赋·仓促布置] = [](Hit& h) { h.Release(Z::冰冻陷阱, Round(h.v)); };
    on[B::天赋·还击] = [](Hit& h) { h.me.DoFanJi(h.to); };
    on[B::圆舞之击] = [](Hit& h) {
        if (h.Chance(h.v)) h.Release(Z::旋风斩, 10);
    };
    on[B::翩翩起舞] = [](Hit& h) {
        if (h.Chance(50) && h.IsReady(1)) h.Release(Z::旋风斩, 8);
    };
});

const Rules<Hit> countering(Hit::反击, [](auto& on) {
    on[B::圣光之怒] = [](Hit& h) {
        if (const auto skill = h.me.GetSkillZhuDongByName(Z::神圣之芒)) skill->STime_CD_curr = 0;
    };
    on[B::父爱指引] = [](Hit& h) { h.Heal(h.me, Round(h.v), School::神圣); };
    on[B::奋起反抗] = [](Hit& h) { h.me.AddShuXingValueByName(A::物伤, Round(h.v)); };
    on[B::熊祖的报复] = [](Hit& h) {
        if (h.Chance(h.v)) h.Release(Z::狂乱锤击, 8);
    };
});

// --- What is thrown back ---

int FanShangOf(const Unit& me, const Unit& attacker) {
    const int quills = Round((1 + me[B::鬃毛似针] / 100) * float(me[A::反伤]));
    const bool isSharp = me.Is(ZhongZu::野猪人) && me[B::打磨尖刺·套] > 0;
    const int damage = formulas::Wu(quills, attacker[A::护甲] / (isSharp ? 2 : 1), attacker.Level());
    return std::min(damage, 2000) + Percent(me[B::血岩冲击], me[A::最大血量]);
}

void RuMaoYinXue(Unit& me, int damage) {
    const int heal = std::min(Percent(me[B::茹毛饮血], damage), 1000);
    if (heal <= 0) return;
    me.AddXue(heal, {.name = "茹毛饮血", .school = School::物, .from = me.id});
    if (me[B::太爷爷的庇护] > 0) me.AddDun(Percent(me[B::太爷爷的庇护], heal));
    if (!me.Is(ZhongZu::野猪人) || me[B::豪猪之怒·套] <= 0) return;
    int& stored = me.counters.totVal_rumaoyinxue;
    stored += heal;
    if (stored < 1000) return;
    stored -= 1000;
    const Units targets = me.GetKeGongJiHeroClassList(Way::随机, 5);
    for (Unit* unit : targets | std::views::reverse)
        unit->AddXue(-1000, {.name = "豪猪之怒·套", .school = School::自然, .from = me.id});
}

}  // namespace

void Unit::ChuLiShanBiFuJiaXiaoGuo(Unit& class_gongji) {
    Hit hit{.me = *this, .to = class_gongji};
    hit.RunBeiDong(Hit::闪避);
}

void Unit::ChuLiFanJiCheck(Unit& class_gongji) {
    if (class_gongji.GetStateCountByStateType(K::隐身) > 0) return;
    int chance = GetShuXingValueByName(A::反击) - Round(class_gongji[B::抽身]);
    if (class_gongji[B::天赋·战斗直觉] > 0) chance -= 100;
    if (chance < 1 || !Passes(float(chance) + registry[B::痛快反击])) return;
    ChuLiFanJiFuJiaXiaoGuo();
    DoFanJi(class_gongji);
}

void Unit::ChuLiFanJiFuJiaXiaoGuo() {
    ++counters.currCount_fanji;
    Hit hit{.me = *this, .to = *this};
    hit.RunSummed(Hit::反击);
}

void Unit::ChuLiFanShangFuJiaXiaoGuo(Unit& class_gongji, School school) {
    if (class_gongji[B::武器·远攻] > 0 || Passes(class_gongji.model[B::规避]) || GetShuXingValueByName(A::反伤) < 1)
        return;
    const int damage = FanShangOf(*this, class_gongji);
    class_gongji.AddXue(-damage, {.name = "反伤", .school = school, .from = id});
    RuMaoYinXue(*this, damage);
    if (Passes(registry[B::浸血尖刺])) class_gongji.AddState_ShiXue(*this, N::流血, 8, -0.3f, School::物);
}

void Unit::ChuLiZhuiJiCheck(After after) {
    if (after == After::暴击 && Roll() > 50) return;
    if (!Passes(after == After::必定 ? 100.f : float(GetShuXingValueByName(A::追击)))) return;
    if (registry[B::疯狂撕咬] > 0)
        if (const auto bite = GetSkillZhuDongByName(Z::撕咬)) DoGongJi_SKill_ForOther(bite, {}, false);
    DoZhuiJi();
}
