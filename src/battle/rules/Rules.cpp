// How the tables are walked, and what their rows can do.
#include "battle/Rules.h"

#include <algorithm>

#include "battle/Blows.h"

void Hit::RunBeiDong(When at) {
    when = at;
    const bool isLimited = when != 闪避 && when != 助友;
    for (size_t i = 0; i < me.held.size(); ++i) {  // a row can add to the list
        const Held each = me.held[i];
        const auto act = Rules<Hit>::Of(when, each.name);
        const bool isSpent = isLimited && each.skill->SCount_XianDing == 1 && ChuFa() > Counters::totCount_chufa;
        if (!act || each.skill->SIsJinYong == 1 || isSpent) continue;
        name = each.name;
        v = each.skill->SValue;
        fuJia = each.skill->SFuJiaMsg;
        Guard(NameOf(name), [&] { act(*this); });
    }
}

void Hit::RunSummed(When at) {
    when = at;
    for (size_t i = 0; i < me.summed.size(); ++i) {
        const Summed& each = me.summed[i];
        const auto act = Rules<Hit>::Of(when, each.name);
        if (!act || !each.argument.empty()) continue;
        name = each.name;
        v = each.value;
        Guard(NameOf(name), [&] { act(*this); });
    }
}

void Hit::RunVariants(When at) {
    when = at;
    if (!skill) return;
    const auto variants = skill->SBeiDongList_ZengQiang;
    const int most = mayTrigger ? Counters::totCount_chufa : Counters::totCount_chufa / 2;
    for (const auto& variant : variants) {
        const BeiDong found = BeiDongOf(variant->SName);
        const auto act = Rules<Hit>::Of(when, found);
        if (!act || (variant->SCount_XianDing == 1 && ChuFa() > most)) continue;
        name = found;
        v = variant->SValue;
        fuJia = variant->SFuJiaMsg;
        Guard(NameOf(name), [&] { act(*this); });
    }
}

bool Hit::IsSkill(std::initializer_list<std::string_view> names) const {
    return skill && std::ranges::count(names, std::string_view(skill->SName)) > 0;
}

int& Hit::ChuFa() { return when == 被攻击 ? me.counters.currCount_chufa_beidongji : me.counters.currCount_chufa; }

bool Hit::Counts() {
    ++ChuFa();
    return true;
}

JiaXueResult Hit::Deal(Unit& target, int amount, School of, Shown shown) {
    return target.AddXue(-amount, {.name = NameOf(name), .school = of, .from = me.id, .isShown = shown == kShown});
}
JiaXueResult Hit::Heal(Unit& target, int amount, School of, Shown shown) { return Deal(target, -amount, of, shown); }

std::string_view Hit::Put(K type, std::string_view stateName, int seconds, School of, float value) {
    return to.AddState(
        {.type = type, .name = stateName, .seconds = seconds, .value = value, .school = of, .from = me.id});
}
std::string_view Hit::PutShiXue(std::string_view stateName, int seconds, float ratio, School of,
                                std::string_view icon) {
    return to.AddState_ShiXue(me, stateName, seconds, ratio, of, icon);
}

int Hit::Summon(std::string_view zhaoHuanStr, int seconds, int dieJia) {
    return me.DoZhaoHuan({.ZZhaoHuanStr = zhaoHuanStr, .ZShiChang_chixu = seconds, .ZCount_DieJia = dieJia}, 1, skill);
}

void Hit::Call(std::string_view zhaoHuanStr, int seconds, int dieJia) {
    me.DoZhaoHuan({.ZZhaoHuanStr = zhaoHuanStr, .ZShiChang_chixu = seconds, .ZCount_DieJia = dieJia});
}

bool Hit::Improve(std::string_view skillName) const {
    const auto own = me.GetSkillZhuDongByName(skillName);
    if (own) own->SJiaCheng_ShuXing += v / 100;
    return bool(own);
}
bool Hit::ResetCD(std::string_view skillName) const {
    const auto own = me.GetSkillZhuDongByName(skillName);
    if (own) own->STime_CD_curr = 0;
    return bool(own);
}
bool Hit::ShortenCD(std::string_view skillName, float seconds) const {
    const auto own = me.GetSkillZhuDongByName(skillName);
    if (!own || own->STime_CD_curr <= 0) return false;
    ::ShortenCD(*own, seconds);
    return true;
}

bool Hit::Release(Unit& unit, std::string_view skillName, int level) {
    const int before = unit.counters.currCount_skill;
    unit.TryDoGongJi_SKill_ForOtherByName(skillName, level);
    return unit.counters.currCount_skill > before;
}
bool Hit::ReleaseNew(std::string_view skillName, int level, bool isChuFaSkill) {
    const int before = me.counters.currCount_skill;
    me.DoGongJi_SKill_ForOther(NewChuFaSkill(me, skillName, level), {}, isChuFaSkill);
    return me.counters.currCount_skill > before;
}

bool Hit::Pursue(Unit& unit) {
    const int before = unit.counters.currCount_pugong;
    unit.DoZhuiJi();
    return unit.counters.currCount_pugong > before;
}

Skill_ZhuDong* FirstInCD(const Unit& unit, float most) {
    for (const auto& skill : unit.Skills())
        if (skill->STime_CD_curr > 0 && skill->STime_CD_curr <= most) return &*skill;
    return nullptr;
}
void ResetFirstInCD(const Unit& unit, float most) {
    if (auto* skill = FirstInCD(unit, most)) skill->STime_CD_curr = 0;
}

void Damage::Run(When when) {
    const auto run = [&](BeiDong passive, float value) {
        const auto act = Rules<Damage>::Of(when, passive);
        if (!act) return;
        name = passive;
        v = value;
        Guard(NameOf(name), [&] { act(*this); });
    };
    if (when == 变体) {
        if (!skill) return;
        for (const auto& variant : skill->SBeiDongList_ZengQiang) run(BeiDongOf(variant->SName), variant->SValue);
        return;
    }
    const auto& walked = when == 防御者 ? d.summed : a.summed;
    for (size_t i = 0; i < walked.size(); ++i) {  // a row can add to the list
        if (!walked[i].argument.empty() && when != 攻击者) continue;
        argument = walked[i].argument;
        run(walked[i].name, walked[i].value);
    }
}

bool Damage::IsSkill(std::initializer_list<std::string_view> names) const {
    return skill && std::ranges::count(names, std::string_view(skill->SName)) > 0;
}

void Damage::Pay(int amount) {
    a.AddXue(-amount, {.name = NameOf(name), .school = School::自然, .from = a.id, .isShown = false});
}

bool Opening::IsFirst(Key family) {
    if (std::ranges::find(done, family) != done.end()) return false;
    done.push_back(family);
    return true;
}

Talents::List& Talents::ListOf(int period) {
    static std::array<List, 16> lists;
    return lists.at(size_t(period));
}

Talents::Row& Talents::List::Add(float delay, BeiDong name) {
    return *rows.insert(std::ranges::upper_bound(rows, delay, {}, &Row::delay), {delay, name, nullptr});
}

void Talents::Do(Unit& me, int period, BeiDong name) {
    const float v = me[name] > 0 ? me[name] : me.model[name];
    if (v <= 0) return;
    for (const Row& talent : Of(period))
        if (talent.name == name) talent.act(me, v);
}
