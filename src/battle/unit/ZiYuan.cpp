// What a unit has besides its hit points: a shield, and rage, energy or mana by its profession.
#include <algorithm>

#include "battle/Blows.h"
#include "battle/Fire.h"
#include "battle/Formulas.h"
#include "model/ZhiYe.h"

namespace {

constexpr int kFull = 100;  // of rage and energy

void FloatChange(const Unit& unit, int change, std::string_view text, bool isShown, std::string_view gain = "#003D79",
                 std::string_view loss = "#A23400") {
    if (!isShown || change == 0) return;
    const std::string_view grey = text.empty() ? "" : " <color=#4F4F4F>", end = text.empty() ? "" : "</color>";
    Float(unit, "<color=", change > 0 ? gain : loss, change > 0 ? ">+" : ">", change, "</color>", grey, text, end);
}

// Pious prayers add to whatever their side gains.
int WithDaoGao(const Unit& me, int change) {
    const float more = change > 0 ? me.GetGongGongBeiDongValueBySkillName(B::虔诚祷告) : 0;
    return more > 0 ? change + Round(more) : change;
}

// Cuts a bar of rage or energy to what it holds. A full one may go into a whirlwind at once.
void Fill(Unit& me, int& bar) {
    bar = std::min(bar, kFull);
    if (bar < kFull || me[B::小旋风] <= 0) return;
    bar = 0;
    me.DoGongJi_SKill_ForOther(NewChuFaSkill(me, Z::旋风之击, 10));
}

// Mana that is gone comes back: when it runs out, and for every 500.
void AfterLoss(Unit& me, int before, int loss) {
    const int most = me[A::最大蓝量];
    if (me.JiSuanFaLiBaiFenBi() <= 19 && 5 * before >= most && Passes(me[B::星界转换]))
        me.AddLan(Round(0.1f * float(most)), "星界转换");
    int& lost = me.counters.totVal_monengchongqi;
    lost += loss;
    if (me[B::魔能重启] <= 0 || lost < 500 || me.CheckNeiZhiCD(B::魔能重启)) return;
    lost -= 500;
    me.SetNeiZhiCD(B::魔能重启, 0.5f);
    me.TryDoGongJi_SKill_ForOtherByName(Z::奥术爆炸, 10);
    me.AddDun(Percent(me[B::魔能重启], most), "魔能重启");
}

}  // namespace

int Unit::AddLan(int addValue, std::string_view text, bool isShown) {
    if (addValue == 0) return 0;
    addValue = WithDaoGao(*this, addValue);
    const int before = lan;
    const int came = std::max(addValue, -before);
    lan += addValue;
    FloatChange(*this, came, text, isShown);
    if (addValue < 0) AfterLoss(*this, before, -addValue);
    lan = std::clamp(lan, 0, std::max((*this)[A::最大蓝量], 0));
    Changed();
    return came;
}

int Unit::AddNuQi(int addValue, std::string_view text, bool isShown) {
    if (addValue == 0) return 0;
    addValue = WithDaoGao(*this, addValue);
    const int came = std::max(addValue, -nuQi);
    nuQi += addValue;
    FloatChange(*this, came, text, isShown);
    if (addValue > 0) {
        Fill(*this, nuQi);
    } else if (registry[B::打磨武技·套] > 0 && ZhiYe() == ZhiYe::战士 && IsReady(B::打磨武技·套, 0.5f)) {
        DoGongJi_PuTong();
        counters.totCount_damowuji = std::min(counters.totCount_damowuji - float(addValue) / 30, 15.f);
    }
    nuQi = std::max(nuQi, 0);
    Changed();
    return came;
}

int Unit::AddNengLiang(int addValue, std::string_view text, bool isShown) {
    if (addValue == 0) return 0;
    addValue = WithDaoGao(*this, addValue);
    const int came = std::max(addValue, -nengLiang);
    nengLiang = std::max(nengLiang + addValue, 0);
    FloatChange(*this, came, text, isShown);
    if (addValue > 0) {
        Fill(*this, nengLiang);
        if (nengLiang == kFull && registry[B::天赋·冲动] > 0 && IsReady("刀扇", 3))
            TryDoGongJi_SKill_ForOtherByName(Z::刀扇, 10);
    }
    Changed();
    return came;
}

int Unit::AddDun(int addValue, std::string_view text, bool isShown, bool tuPoXianDing) {
    if (addValue == 0) return 0;
    const int came = std::max(addValue, -dun);
    dun += came;
    FloatChange(*this, came, text, isShown, "#930093", "#743A3A");
    if (addValue > 0) {
        const int most = Round(0.8f * float((*this)[A::最大血量]));
        if (!tuPoXianDing && dun > most) {
            dun = most;
            DoNengLiangChongJi();
        }
        if (isShown) fire.view.Shields(*this, addValue);
    }
    Changed();
    return came;
}

int Unit::AddZiYuan(int addValue, std::string_view text, bool isShown) {
    const std::string_view name = zhiye::ZiYuanOf(ZhiYe());
    const auto add = name == "怒气" ? &Unit::AddNuQi : name == "能量" ? &Unit::AddNengLiang : &Unit::AddLan;
    return (this->*add)(addValue, text, isShown);
}

std::string Unit::AddXiaoHaoByAuto(int addValue, std::string_view text, bool isShown, bool isGetLog) {
    const int change = AddZiYuan(addValue, text, isShown);
    if (addValue == 0 || !isGetLog) return {};
    const std::string_view name = zhiye::ZiYuanOf(ZhiYe()), word = name == "蓝量" ? "法力" : name;
    return addValue < 0 ? Str(label, "损失了", Red(-change), "点", word)
                        : Str(label, "获得了", Blue(change), "点", word);
}
