// A skill that hits has reached one of its targets.
#include <algorithm>

#include "battle/Blows.h"
#include "battle/Formulas.h"
#include "battle/Roles.h"

namespace {

using ZhuDong = Skill_ZhuDong;

int ShanBiOf(const Unit& me, const Cast& cast, const Unit& to) {
    const int above = me.Level() - to.Level();
    if (cast.school != School::物) return -above;
    if (cast[B::英勇打击·压制] > 0) return -above;
    return to[A::闪避] + std::max(-above, 0) - Round(me[B::组合·忽视闪避]) - Round(cast[B::技·忽视闪避]) - above;
}

// Some units throw the next skill back: its target casts it at its caster.
bool TryFanShe(Unit& me, const Cast& cast, Unit& to) {
    Counters& counters = to.counters;
    if (cast.school != School::物 && counters.currCount_FanShe_yuansu > 0) --counters.currCount_FanShe_yuansu;
    else if (counters.currCount_FanShe > 0) --counters.currCount_FanShe;
    else return false;
    to.DoGongJi_Skill_now(cast.skill, {me.id}, false);
    return true;
}

// What single passives make of the damage of single skills.
int Strengthen(const Unit& me, const Cast& cast, int damage) {
    const ZhuDong& skill = *cast.skill;
    const int count = int(cast.targets.size());
    if (skill.SName == Z::暴风雪 && count == 1 && me[B::天赋·风暴之眼] > 0) damage *= Round(me[B::天赋·风暴之眼]);
    if (skill.SName == Z::九天雷狱 && count <= 7)
        damage = Round(float(damage) * (1 + me[B::雷劫] * float(8 - count) / 100));
    if (skill.STime_shifa > 0 && !cast.isChuFaSkill) damage = Round(float(damage) * (1 + me[B::厚积薄发] / 100));
    return damage;
}

// After a critical hit on the main target.
void AfterBaoJi(Unit& me, const Cast& cast, Unit& to, int damage, std::string* log) {
    const ZhuDong& skill = *cast.skill;
    GainKuiZeng(me);
    if (me[B::黎明曙光] > 0 && skill.STime_shifa > 0) me.AddDun(Percent(me[B::黎明曙光], damage), "黎明曙光");
    if (me[B::天赋·烧尽] > 0 && skill.SName == Z::火球术 && me.IsReady(B::天赋·烧尽, 1.5f))
        me.TryDoGongJi_SKill_ForOtherByName(Z::烈焰风暴, 10);
    if (me[B::天赋·飘忽不定] > 0 && skill.SWay == "逆位")
        if (const auto own = me.GetSkillZhuDongByName(skill.SName)) ShortenCD(*own, 1.5f);
    if (me[B::暴力美学·套] > 0 && cast.school != School::物 && me.ZhiYe() == ZhiYe::法师) {
        int& more = me.counters.totVal_baolimeixue;
        more = std::min(more + 10, Round(1.5f * float(me[A::暴击])));
    }
    Write(log, me.ChuLiBaoJiFuJiaXiaoGuo(to, damage, cast.school, 0, false));
}

void Strike(Unit& me, Cast& cast, Unit& to, bool isMain, std::string* log) {
    const ZhuDong& skill = *cast.skill;
    const float factor = skill.SValue + 0.2f * float(std::max(me.GuaiWuType(), 0));
    const float baoJi = cast[B::重击·暴发] + cast[B::顺劈斩·残忍];
    const float baoShang = cast[B::技·暴伤增强] + cast[B::重击·致命];
    auto [damage, isBaoJi] = me.GetShangHaiVal(to, cast.school, Round(baoJi), Round(baoShang), factor, &skill);
    damage = Strengthen(me, cast, damage);
    if (me.counters.lastGongJi == to.id) ++me.counters.leiJiGongJiCount;
    bool isGeDang = false;
    if (to.GetStateCountByStateType(K::昏迷) == 0 && cast[B::拍击·破盾] == 0 && !Passes(cast[B::技·忽视格挡]))
        damage = me.ChuLiGeDangVal(damage, cast.school, to, isGeDang);
    if (cast.first == 0) cast.first = damage;

    const JiaXueResult result = to.AddXue(-damage, {.name = skill.SName,
                                                    .school = cast.school,
                                                    .from = me.id,
                                                    .text = isGeDang ? "<color=#5B5B5B>格挡</color>" : "",
                                                    .isBaoJi = isBaoJi});
    if (me[B::异变之牙] > 0 && result.IsSiWang && skill.SName.find("撕咬") != std::string::npos)
        me.DoZhaoHuan({.ZZhaoHuanStr = roles::kWenYiZhanShi, .ZShiChang_chixu = 30, .ZCount_DieJia = 3});
    if (isBaoJi && isMain) AfterBaoJi(me, cast, to, damage, log);
    LogHit(log, me, to, damage, isBaoJi, isGeDang, result);
    if (!cast.isChuFaSkill)
        Write(log, me.ChuLiMingZhongFuJiaXiaoGuo(to, damage, cast.school, cast.skill, isBaoJi, true));
    if (HasFallen(me, to)) return;
    to.ChuLiBeiGongJiFuJiaXiaoGuo(me, damage, cast.school, false);
    if (!isMain) return;
    if (cast[B::技·忽视反伤] == 0) to.ChuLiFanShangFuJiaXiaoGuo(me, cast.school);
    if (cast[B::技·忽视反击] == 0) to.ChuLiFanJiCheck(me);
    if (isBaoJi || Passes(me[B::残忍追击])) me.ChuLiZhuiJiCheck(Unit::After::暴击);
}

}  // namespace

void SkillArrives(Unit& me, Cast& cast, Unit* to, bool isMain) {
    ++cast.arrived;
    std::string* log = me.bol_canHasLog ? &cast.line : nullptr;
    if (to) {
        int mingZhong = MingZhongOn(me, *to, cast.mingZhong, B::无实体);
        mingZhong -= 2 * std::max(to->Level() - me.Level(), 0);
        const Aim aim{.isPuGong = false, .mingZhong = mingZhong, .shanBi = ShanBiOf(me, cast, *to), .paoSha = 2};
        if (Strikes(me, *to, aim, log)) {
            if (TryFanShe(me, cast, *to)) Write(log, "技能被反弹了");
            else Strike(me, cast, *to, isMain, log);
        }
    }
    if (to && isMain) {
        const int count = int(cast.targets.size());
        Write(log, me.ChuLiSkillFuJiaXiaoGuo(cast.skill, *to, cast.first, count, !cast.isChuFaSkill));
        if (!cast.isChuFaSkill) Write(log, me.ChuLiGongJiFuJiaXiaoGuo(*to, cast.first, cast.school, false, true));
        me.counters.lastGongJi = to->id;
    }
    cast.Arrived(me, cast.skill->SName);
}
