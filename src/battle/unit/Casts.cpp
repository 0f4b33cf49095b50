// Casts: the cost, the cast bar, and what a skill does at once. Skills that hit arrive in JiNengMingZhong.cpp.
#include <algorithm>

#include "battle/Blows.h"
#include "battle/Formulas.h"
#include "battle/Roles.h"
#include "catalogues/Skill_BaseManager.h"
#include "game/heroes/HeroGuaiWu.h"
#include "game/skills/SkillNames.h"
#include "game/skills/SkillStrings.h"
#include "model/Hero.h"

namespace {

using ZhuDong = Skill_ZhuDong;

std::string NameOfSkill(const ZhuDong& skill) { return SkillManager::GetSkill_SkillZhuDongShowName(skill, false); }

// --- The start ---

// One of the two talents that make the next skill of a kind instant. It is spent.
bool IsShunFa(Counters& counters, const ZhuDong& skill) {
    if (skill.SName == Z::星火术 && std::exchange(counters.isShunFa_xinghuo, false)) return true;
    return skill.SType_shanghai == ShangHaiType::冰 && std::exchange(counters.bol_binglengzhizhua, false);
}

bool TryLianFa(Unit& me) { return me[B::连发] > 0 && me.IsReady(B::连发, 6); }

// Instant skills follow each other at an interval.
float Interval(const Unit& me, const Cast& cast) {
    if (cast.skill->SName == Z::爪击 && cast[B::爪击·影击] > 0) return 0.5f;
    if (cast.skill->SFuJiaMsg == "伪瞬发") return 0;
    return (me[B::天赋·狂化] > 0 ? 0.5f : 1) + (me[B::天赋·蓄势待发] > 0 ? 1 : 0) + (me[B::天赋·战术掌握] > 0 ? 1 : 0);
}

void Show(const Unit& me, const ZhuDong& skill) {
    me.fire.view.Sounds(skill.SSoundYinXiao);
    me.fire.view.Casts(me, skill);
    if (skill.SSort == SkillSort::伤害 || skill.SSort == SkillSort::减益) me.fire.view.Strikes(me);
}

// --- What can spoil it ---

bool IsGanRao(const Unit& me, const ZhuDong& skill) {
    int& charges = me.fire.xuePing.count_ganrao[size_t(Other(me.side))];
    if (skill.SSort != SkillSort::伤害 || skill.SMuBiaoCount_min < 2 || charges <= 0) return false;
    --charges;
    FloatBrief(me, Tinted("#8600FF", "被干扰"));
    return true;
}

bool IsShiWu(const Unit& me, const Cast& cast) {
    if (cast.skill->SName == Z::心灵震爆 && cast[B::心灵震爆·暗影集中] > 0) return false;
    const float chance = float(10 - me[A::精准] + (me[B::醉酒怒气] > 0 ? 20 : 0)) +
                         me.GetGongGongBeiDong_Di(B::法术瓦解光环) + me.GetGongGongBeiDong_Di(B::深渊凝视);
    if (!Passes(chance)) return false;
    Float(me, Brown("失误"));
    return true;
}

// --- What it does to one target ---

// A cast's critical chance and what it adds; shields and mana know no more than that.
struct BaoJi {
    float chance, more;
};
BaoJi BaoJiOf(const Unit& me, const Cast& cast) {
    const float ofSkill = cast.skill->SName == Z::圣光术 ? me[B::天赋·神圣强化] : cast[B::治疗波·心灵专注];
    const int more = Round(cast[B::技·暴击增强]) + Round(cast[B::顺劈斩·残忍]) + Round(ofSkill);
    return {float(me[A::暴击] + more), float(me[A::暴伤] + Round(cast[B::技·暴伤增强])) / 100 + 0.5f};
}

// What makes a heal larger, as a factor.
float HealingOf(const Unit& me, const Cast& cast, const Unit& to) {
    const int xue = to.JiSuanXueLiangBaiFenBi();
    float factor = (me[B::治疗增幅] + me[B::天赋·治愈之光] + me[B::流放者] * (to.Is(ZhongZu::其它) ? 1 : -1)) / 100;
    if (to.GetStateCountByStateType(K::生命护盾) > 0) factor += 0.15f;
    const Unit* linked = me.fire.board.Find(me.counters.class_buyuandusheng);
    if (linked && linked->JiSuanXueLiangBaiFenBi() <= 60) factor += me[B::不愿独活];
    if (xue < 50) factor += (me[B::天赋·赐福] + cast[B::圣光术·救赎]) / 100;
    if (xue < 10 && cast[B::圣光术·神恩术] > 0) factor += 5;
    if (me.ZhiYe() == ZhiYe::牧师 && me[B::解除危机·套] > 100) factor += float(100 - xue) / 300;
    return factor;
}

void ZhiLiao(Unit& me, Cast& cast, Unit& to, std::string* log) {
    const ZhuDong& skill = *cast.skill;
    const int percentBefore = me.JiSuanXueLiangBaiFenBi();
    const BaoJi baoJi = BaoJiOf(me, cast);
    const bool isBaoJi = Passes(baoJi.chance);
    float factor = 1 + HealingOf(me, cast, to);
    if (isBaoJi) {
        factor += baoJi.more + (skill.SName == Z::圣光术 ? me[B::天赋·神恩术] / 100 : 0);
        GainKuiZeng(me);
    }
    int heal = Round(factor * float(me.JiSuanSkillShangHaiBase(skill)));
    if (me[B::生命灌注] > 0) heal += Percent(me[B::生命灌注], me.GetAddXueLiangZiRan());
    const bool yiChuZhuanDun = (me[B::流放者] > 0 && to.Is(ZhongZu::其它)) || me[B::圣光的化身] > 0 ||
                               (skill.SName == Z::圣光术 && me[B::黎明之光] > 0);
    const JiaXueResult result = to.AddXue(heal, {.name = skill.SName,
                                                 .school = cast.school,
                                                 .from = me.id,
                                                 .text = isBaoJi ? "暴击" : "",
                                                 .isBaoJi = isBaoJi,
                                                 .yiChuZhuanDun = yiChuZhuanDun});
    if (isBaoJi) {
        Write(log, me.ChuLiBaoJiFuJiaXiaoGuo(to, heal, cast.school, 1, false));
        if (const School best = me.GetMaxGong(); me[B::梦境苏醒] > 0)
            to.AddState({.type = K::生命流失,
                         .name = "梦境苏醒",
                         .seconds = 6,
                         .value = float(Percent(me[B::梦境苏醒], me.GetGong(best))),
                         .school = best,
                         .from = me.id,
                         .duiXiang = "己方",
                         .icon = "梦境苏醒"});
    }
    Write(log, ",", to, "获得了 ", Green(isBaoJi ? "[暴击]" : "", heal), " 点治疗", result.LogStr);
    if (cast.first == 0) cast.first = heal;
    Write(log, me.ChuLiZhiLiaoFuJiaXiaoGuo(to, cast.skill, heal, percentBefore));
    Write(log, me.ChuLiSkillForDuiYouXiaoGuo(to, cast.skill, heal));
    me.fire.view.Heals(to, heal);
}

// A shield, or mana: a base times the skill's factor.
int Amount(const Unit& me, const Cast& cast, int base, bool& isBaoJi) {
    const BaoJi baoJi = BaoJiOf(me, cast);
    isBaoJi = Passes(baoJi.chance);
    return Round((cast.skill->SJiaCheng_ShuXing + (isBaoJi ? baoJi.more : 0)) * float(base));
}

void GiveLog(std::string* log, const Unit& me, const Unit& to, bool isBaoJi, int amount, std::string_view what) {
    Write(log, ",", NameFor(me, to), "获得了 ", Green(isBaoJi ? "[暴击]" : "", amount), " 点", what);
}

void HuDun(Unit& me, Cast& cast, Unit& to, std::string* log) {
    const ZhuDong& skill = *cast.skill;
    const bool isZhenYan = skill.SName == Z::真言术盾;
    bool isBaoJi;
    int amount = Amount(me, cast, me.JiSuanSkillShangHaiBase(skill), isBaoJi);
    if (isZhenYan) amount += Percent(cast[B::真言术盾·心灵之力], to[A::最大血量]);
    if (amount <= 0) return;
    const int came = to.AddDun(amount, skill.SName, true, isZhenYan && me[B::光明守护] > 0);
    const std::string more = me.ChuLiSkillForDuiYouXiaoGuo(to, cast.skill, amount);
    GiveLog(log, me, to, isBaoJi, came, "护盾");
    Write(log, more);
}

void FaLi(Unit& me, Cast& cast, Unit& to, std::string* log) {
    bool isBaoJi;
    const int amount = Amount(me, cast, Round(cast.skill->SValue), isBaoJi);
    if (amount <= 0) return;
    const int came = to.AddLan(amount, cast.skill->SName, true);
    const std::string more = me.ChuLiSkillForDuiYouXiaoGuo(to, cast.skill, amount);
    GiveLog(log, me, to, isBaoJi, came, "法力");
    Write(log, more);
}

void ZengYi(Unit& me, Cast& cast, Unit& to, std::string* log) {
    Write(log, me.ChuLiSkillForDuiYouXiaoGuo(to, cast.skill, 0));
}

constexpr std::pair<std::string_view, void (*)(Unit&, Cast&, Unit&, std::string*)> kSorts[] = {
    {SkillSort::治疗, ZhiLiao}, {SkillSort::护盾, HuDun}, {SkillSort::法力, FaLi}, {SkillSort::增益, ZengYi}};

void Reach(Unit& me, const std::shared_ptr<Cast>& cast, const Units& targets, std::string* log) {
    const ZhuDong& skill = *cast->skill;
    for (Unit* target : targets) {
        if (skill.SSort == SkillSort::伤害) {
            ++cast->sent;
            me.fire.Fly(me, *target, cast->school, [&me, cast, isMain = target == targets.front()](Unit* to) {
                SkillArrives(me, *cast, to, isMain);
            });
        }
        for (const auto& [sort, act] : kSorts)
            if (skill.SSort == sort) Guard(skill.SName, [&] { act(me, *cast, *target, log); });
        // States land at once, whatever becomes of the hit.
        Guard(skill.SName, [&] {
            for (const auto& state : List<Ref<Skill_Stat>>(skill.SState_list)) PutState(me, *target, *state, log);
        });
    }
}

void ZhaoHuan(Unit& me, const Cast& cast, std::string* log) {
    const ZhuDong& skill = *cast.skill;
    const int least = skill.SMuBiaoCount_min, most = skill.SMuBiaoCount_max;
    const int count = least == most ? least : Random::Rules().Between(least, most);
    const auto copy = SkillManager::CloneSkill_SkillZhuDong(skill);
    auto& summons = *copy->SZhaoHuanObj;
    summons.ZSkillLevel = skill.SLevel;
    if (summons.ZPinJie == 0) summons.ZPinJie = me.GetZhaoHuanPinJie();
    summons = WithZiZhi(0.01f * float(skill.SLevel), summons);
    Write(log, "，数量 ", Blue(count));
    if (summons.ZShiChang_daochang > 0) Write(log, ",", Blue(summons.ZShiChang_daochang), " 秒后到场");
    me.DoZhaoHuan(summons, count, &*copy);
}

}  // namespace

void Unit::DoGongJi_Skill(const Ref<ZhuDong>& skill) {
    if (!skill) return;
    // A field of frost: nothing is instant there but to its lord.
    const bool isHanBing = fire.FuBen("副本·寒冰领域") && Name() != roles::kBingLong;
    skill->STime_CD_curr = GetSkillCD(*skill) + (isHanBing ? fire.FuBenValue("副本·寒冰领域") : 0);
    currCD_GongGong = JiSuanGongGongCD();
    const int cost = GetSkillXiaoHao(*skill);
    const bool isInstant = (!isHanBing && (skill->STime_shifa == 0 || IsShunFa(counters, *skill))) || TryLianFa(*this);
    if (isInstant) {
        DoGongJi_Skill_now(skill, casting.targets, false);
        if (cost > 0) AddXiaoHaoByAuto(-cost);
        return;
    }

    casting.skill = SkillManager::CloneSkill_SkillZhuDong(*skill);
    float& seconds = casting.skill->STime_shifa;
    if (seconds == 0) seconds = 2;
    const float faster = float(GetStateShuXingValByType(K::施法速度)) - GetGongGongBeiDong_Di(B::恶魔低语) -
                         GetGongGongBeiDong_Di(B::法术干扰光环);
    seconds /= std::max(1 + faster / 100, 0.2f);
    casting.isRunning = true;
    casting.seconds = 0;
    if (cost > 0) AddXiaoHaoByAuto(-cost);
    for (const UnitId target : casting.targets)
        if (const Unit* unit = fire.board.Find(target)) fire.view.Aims(*this, *unit, 0.5f);
    Changed();
}

Ref<ZhuDong> NewChuFaSkill(const Unit& me, std::string_view name, int level) {
    const auto skill = Skill_BaseManager::CreateSkill_ZhuDongByName(name, level);
    if (skill) HeroManager::Weaken(*skill, me.hero->HGong_share);
    return skill;
}

bool Unit::TryDoGongJi_SKill_ForOtherByName(std::string_view skillName, int tibuLevel, bool isChuFa) {
    auto skill = GetSkillZhuDongByName(skillName);
    if (!skill && tibuLevel > 0)
        skill = NewChuFaSkill(*this, skillName, tibuLevel + (registry[B::异种进化] > 0 ? 1 : 0));
    if (skill) DoGongJi_SKill_ForOther(skill, {}, isChuFa);
    return bool(skill);
}

bool Unit::DoGongJi_SKill_ForOther(const Ref<ZhuDong>& skill, const Units& given, bool isChuFaSkill) {
    if (!skill || CheckIsShiFa() || GetStateCountByStateType(K::封印) > 0) return false;
    if (Passes(fire.FuBenValue("副本·蛛网重重"))) {
        FloatBrief(*this, Grey("失误"));
        return false;
    }
    std::vector<UnitId> targets;
    for (const Unit* target : given.empty() ? GetClassHeroListBySkillZhuDong(*skill) : given)
        targets.push_back(target->id);
    if (targets.empty()) return false;
    const auto copy = SkillManager::CloneSkill_SkillZhuDong(*skill);
    copy->SJiaCheng_ShuXing += registry[B::触发技能增幅] / 100;
    return DoGongJi_Skill_now(copy, targets, isChuFaSkill);
}

bool Unit::DoGongJi_Skill_now(const Ref<ZhuDong>& skill, const std::vector<UnitId>& chosen, bool isChuFaSkill) {
    const Fire::Nesting nesting(fire);
    if (chosen.empty() || GetStateCountByStateType(K::封印) > 0 || nesting.IsTooDeep()) return false;
    if (!CheckSkillCanDo(*skill, chosen)) {
        CheXiaoGongJi_Skill();
        return false;
    }

    const auto cast = std::make_shared<Cast>();
    cast->skill = skill;
    cast->school = SchoolOf(skill->SType_shanghai);
    cast->isChuFaSkill = isChuFaSkill;
    Show(*this, *skill);
    if (skill->STime_shifa == 0) currCD_Skill = Interval(*this, *cast);
    counters.currCount_chufa = 0;
    ++counters.currCount_skill;
    fire.log.AddCount("技能使用次数_", HId(), 1);
    fire.legion.AddJunTuanQiLi(*this, Round(4 * (1 + (*cast)[B::技·伏笔] / 100)));

    if (IsGanRao(*this, *skill)) return true;
    std::string* log = bol_canHasLog ? &cast->line : nullptr;
    if (IsShiWu(*this, *cast)) {
        if (log) Write(log, NameFor(*this, *this), "在释放", NameOfSkill(*skill), "时出现了失误");
        cast->Arrived(*this, skill->SName);
        return true;
    }
    if (log) Write(log, NameFor(*this, *this), "释放了", NameOfSkill(*skill));

    Units targets;
    for (const UnitId target : chosen)
        if (Unit* unit = fire.board.Find(target)) targets.push_back(unit);
    if (skill->SSort == SkillSort::特殊) {
        Guard(skill->SName, [&] { DoTeShuJiNeng(*this, *cast, targets, log); });
    } else {
        cast->Begin(*this, targets);
        cast->mingZhong = (*this)[A::命中] + Round((*cast)[B::技·命中增强]);
        Reach(*this, cast, targets, log);
        if (skill->SZhaoHuanObj) Guard(skill->SName, [&] { ZhaoHuan(*this, *cast, log); });
    }
    if (skill->SSort != SkillSort::伤害 && !isChuFaSkill) {
        const bool hasMain = skill->SSort != SkillSort::特殊 && !targets.empty();
        Unit& main = hasMain ? *targets.front() : *this;
        Write(log, ChuLiSkillFuJiaXiaoGuo(skill, main, cast->first, int(targets.size()), true));
    }
    if (skill->SSort == SkillSort::治疗) counters.currValue_zhiliaozhuandun = 0;
    if (cast->sent == 0) cast->Arrived(*this, skill->SName);
    return true;
}
