// The normal attack, from its choice of targets to its hits. Counters and pursuits are normal attacks with a label.
#include <algorithm>
#include <limits>

#include "battle/Blows.h"
#include "battle/Formulas.h"
#include "game/skills/SkillLists.h"
#include "model/YinXiao.h"

namespace {

using Label = Unit::Label;

struct Attack : Blow {
    Label label = Label::普攻;
    Way way = Way::顺位;
    bool isMoHua = false;  // every third of a bewitched weapon strikes critically
};

struct Labelled {
    std::string_view name, log, picture;
};
constexpr Labelled kLabels[] = {{"普攻", "执行了普攻", "Img_Skill/大宝剑"},
                                {"反击", "执行了反击", "Img_Skill/大战斧"},
                                {"追击", "执行了追击", "Img_Skill/大战斧"}};

// --- Before the blow ---

Way ChooseWay(Unit& me) {
    if (me[B::反其之道] > 0) return Way::逆位;
    if (me[B::乱中取胜] > 0) return Way::随机;
    if (!Passes(me[B::空中之舞])) return me.gongjiWay_pugong;
    if (me[B::旋风之舞] > 0 && me.IsReady(B::旋风之舞, 0.5f)) me.TryDoGongJi_SKill_ForOtherByName(Z::旋风之击, 8);
    return Way::随机;
}

int ChooseCount(const Unit& me) {
    struct More {
        BeiDong name;
        int count;
        bool isSure = false;
    };
    constexpr More kMore[] = {{B::战舞, 1},           {B::武器·贪婪, 1},         {B::弹幕, 5},
                              {B::乱舞, 1},           {B::副手·连发, 1},         {B::天赋·横扫攻击, 1},
                              {B::天赋·剑刃乱舞, 1},  {B::狂乱之舞·套, 1, true}, {B::天赋·乱舞, 1, true},
                              {B::嗜血狂乱, 4, true}, {B::肢体改造, 1, true},    {B::元素乱舞, 2, true}};
    int count = 1;
    for (const More& more : kMore)
        if (more.isSure ? me[more.name] > 0 : Passes(me[more.name])) count += more.count;
    return count;
}

School ChooseSchool(const Unit& me) {
    for (const auto& [name, school] : SkillManager::kZhuanHuan)
        if (me[name] > 0) return SchoolOf(school);
    return School::物;
}

bool IsWithoutCD(const Unit& me) {
    for (const BeiDong name : {B::蛮力, B::副手·利刃, B::迅疾如风})
        if (Passes(me[name])) return true;
    return (me[B::火箭速度] > 0 && me.counters.currCount_pugong <= 5) ||
           Passes(float(Round(me.GetGongGongBeiDongValueBySkillName(B::风怒武器)))) || Passes(me[B::风之祝福]);
}

void StartCD(Unit& me) {
    me.currCD_GongGong = me.JiSuanGongGongCD();
    if (!IsWithoutCD(me)) me.currCD_PuGong += me.GetCurrSuDu();
    me.currCD_PuGong += me.GetGongGongBeiDong_Di(B::群体残废) + (me[B::大大大] > 0 ? 2 : 0);
    if (Passes(me[B::剑意])) me.currCD_PuGong = 0;
}

// --- The hit ---

// Of the attack, as a factor.
float Strength(const Unit& me, Way way) {
    float strength = 0.8f + 0.1f * float(std::max(me.GuaiWuType(), 0));
    if (me[B::特色·疾风骤雨] > 0) strength += 0.2f;
    if (me[B::天赋·技击之术] > 0) strength -= 0.2f;
    float percent = me[B::天赋·武器增强] + me.GetGongGongBeiDongValueBySkillName(B::石化武器) +
                    me.counters.val_pugong_beilvjiacheng;
    if (way == Way::逆位) percent += me[B::天赋·伺机而动];
    return strength + percent / 100;
}

int Strengthen(Unit& me, Label label, bool isBaoJi, int damage) {
    const Counters& counters = me.counters;
    float percent = me[B::强化普攻] + 10 * std::max(counters.totCount_damowuji, 0.f);
    if (label == Label::反击)
        percent += me[B::复仇怒火] + me[B::天赋·报复] + me[B::复仇之刃] * float(counters.totCount_fuchouzhiren);
    if (percent > 0) damage = Round(float(damage) * (1 + percent / 100));
    damage += int(counters.val_jiandaoleiji);
    if (!Passes(me[B::开膛破肚] * (isBaoJi ? 2 : 1))) return damage;
    if (me[B::肢解狂欢] > 0)
        for (const auto& skill : me.Skills())
            if (skill->STime_CD_curr <= 5) {
                skill->STime_CD_curr = 0;
                break;
            }
    return 3 * damage;
}

void StealLife(Unit& me, Label label, int damage, std::string* log) {
    struct Steal {
        Label label;
        BeiDong name;
        int wuShang = 0;
        int most = std::numeric_limits<int>::max();
    };
    constexpr Steal kSteals[] = {
        {Label::反击, B::反咬一口}, {Label::追击, B::嗜血追击, 0, 1000}, {Label::追击, B::嗜血追击Ⅱ, 10}};
    for (const Steal& steal : kSteals) {
        if (label != steal.label || me[steal.name] <= 0) continue;
        const int heal = std::min(Percent(me[steal.name], damage), steal.most);
        if (heal < 1) continue;
        const auto result = me.AddXue(heal, {.name = NameOf(steal.name), .school = School::物, .from = me.id});
        Write(log, ",因触发", NameOf(steal.name), LogName{me, false}, "恢复了", Green(heal), "点生命", result.LogStr);
        if (steal.wuShang == 0) continue;
        const int gain = me.AddShuXingValueByName(A::物伤, steal.wuShang);
        Write(log, "并获得", gain, "点物伤");
    }
}

void Strike(Unit& me, Attack& attack, Unit& to, bool isMain, std::string* log) {
    auto [damage, isBaoJi] =
        me.GetShangHaiVal(to, attack.school, attack.isMoHua ? 100 : 0, 0, Strength(me, attack.way), nullptr);
    damage = Strengthen(me, attack.label, isBaoJi, damage);
    if (me.counters.lastGongJi == to.id) ++me.counters.leiJiGongJiCount;
    if (isBaoJi) Write(log, me.ChuLiBaoJiFuJiaXiaoGuo(to, damage, attack.school, 1, true));
    bool isGeDang = false;
    if (to.GetStateCountByStateType(K::昏迷) == 0) damage = me.ChuLiGeDangVal(damage, attack.school, to, isGeDang);
    me.fire.view.Sounds(isGeDang ? YinXiao::攻击格挡 : YinXiao::攻击通用);
    if (attack.first == 0) attack.first = damage;

    const JiaXueResult result = to.AddXue(-damage, {.name = kLabels[size_t(attack.label)].name,
                                                    .school = attack.school,
                                                    .from = me.id,
                                                    .text = isGeDang ? "[<color=#5B5B5B>格挡</color>]" : "",
                                                    .isBaoJi = isBaoJi});
    LogHit(log, me, to, damage, isBaoJi, isGeDang, result);
    for (size_t i = 0; i < me.list_stat_pugongchufa.size(); ++i) {
        const Skill_Stat state = me.list_stat_pugongchufa[i];  // it can bring others
        Guard("普攻状态", [&] { PutState(me, to, state, log); });
    }
    StealLife(me, attack.label, damage, log);
    Write(log, me.ChuLiMingZhongFuJiaXiaoGuo(to, damage, attack.school, {}, isBaoJi, true));
    if (HasFallen(me, to)) return;
    to.ChuLiBeiGongJiFuJiaXiaoGuo(me, damage, attack.school, true);
    if (!isMain) return;
    to.ChuLiFanJiCheck(me);
    to.ChuLiFanShangFuJiaXiaoGuo(me, attack.school);
    if (isBaoJi || Passes(me[B::残忍追击])) me.ChuLiZhuiJiCheck(Unit::After::暴击);
}

void Arrive(Unit& me, Attack& attack, Unit* to, bool isMain) {
    ++attack.arrived;
    std::string* log = me.bol_canHasLog ? &attack.line : nullptr;
    if (to) {
        const int shanBi = (*to)[A::闪避] - Round(me[B::组合·忽视闪避]);
        const Aim aim{.isPuGong = true,
                      .mingZhong = MingZhongOn(me, *to, attack.mingZhong, B::飞行),
                      .shanBi = shanBi >= 1 ? shanBi - me.Level() + to->Level() : 0,
                      .paoSha = 5};
        if (Strikes(me, *to, aim, log)) Strike(me, attack, *to, isMain, log);
        if (isMain) Write(log, me.ChuLiGongJiFuJiaXiaoGuo(*to, attack.first, attack.school, true, true));
    }
    attack.Arrived(me, kLabels[size_t(attack.label)].name);
    if (to && isMain) me.counters.lastGongJi = to->id;
}

}  // namespace

void Unit::DoFanJi(Unit& class_gongji) {
    if (registry[B::复仇之刃] > 0) counters.totCount_fuchouzhiren = std::min(counters.totCount_fuchouzhiren + 1, 20);
    DoGongJi_PuTong(Label::反击, {&class_gongji});
}
void Unit::DoZhuiJi() { DoGongJi_PuTong(Label::追击); }

void Unit::DoGongJi_PuTong(Label label, const Units& given, bool isWuXiaoHao) {
    if (GetStateCountByStateType(K::禁锢) > 0) return;
    counters.currCount_chufa = 0;
    const Way way = ChooseWay(*this);
    const Units aimedAt = given.empty() ? GetKeGongJiHeroClassList(way, ChooseCount(*this)) : given;
    if (aimedAt.empty()) return;

    const Labelled& labelled = kLabels[size_t(label)];
    fire.view.Strikes(*this);
    fire.view.Flashes(*this, labelled.picture);
    ++counters.currCount_pugong;
    if (label == Label::普攻) {
        if (!isWuXiaoHao) StartCD(*this);
        fire.legion.AddJunTuanQiLi(*this, 2 + Round(registry[B::团队精神]) + Round(registry[B::行动调度]));
    }
    const auto attack = std::make_shared<Attack>();
    attack->label = label;
    attack->way = way;
    attack->mingZhong = (*this)[A::命中];
    attack->school = ChooseSchool(*this);
    attack->isMoHua = registry[B::魔化武器] > 0 && counters.currCount_pugong % 3 == 0;
    std::string* log = bol_canHasLog ? &attack->line : nullptr;
    Write(log, NameFor(*this, *this), labelled.log);

    const int shiWu = (registry[B::醉酒怒气] > 0 ? 30 : 10) - (*this)[A::精准];
    if (Passes(float(shiWu))) {
        Float(*this, Brown("失误"));
        Write(log, "，但出现了失误");
        return attack->Arrived(*this, labelled.name);
    }
    attack->Begin(*this, aimedAt);
    attack->sent = int(aimedAt.size());
    for (Unit* target : aimedAt)
        fire.Fly(*this, *target, attack->school,
                 [this, attack, isMain = target == aimedAt.front()](Unit* to) { Arrive(*this, *attack, to, isMain); });
}
